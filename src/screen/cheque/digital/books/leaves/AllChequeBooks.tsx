/*
 * Shows the groups of leaves that the store holds for a book, each in an accordion. It sends no
 * request itself and relies on the book having been loaded before.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Accordion } from '@/commons/components/Accordion';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { ChequePage, Step } from '../../../pieces/ChequePage';
import { LeafGrid, NoLeaves } from './Leaves';
import { GROUPS, groupTitles, type LeafGroup, selectLeafGroups } from './leafGroups';

/** All leaves of the open book, one group unfolded at a time. */
export default function AllChequeBooks() {
  const { t } = useTranslation();
  const groups = useAppSelector(selectLeafGroups);
  // One value for the whole page, so opening a group folds the former one. Pressing the open
  // group's title sets it to undefined, which leaves all of them folded.
  const [open, setOpen] = useState<LeafGroup | undefined>('notProcessed');

  return (
    <ChequePage title={t('dashboard.cheque.chequeBook')} hasTabs>
      <Step>
        <View style={{ gap: 8 }}>
          {GROUPS.map((type) => (
            <Accordion
              key={type}
              title={t(groupTitles[type])}
              isOpen={open === type}
              handleToggle={() => setOpen(open === type ? undefined : type)}
            >
              {groups[type].length ? <LeafGrid leaves={groups[type]} keepsZeros /> : <NoLeaves />}
            </Accordion>
          ))}
        </View>
      </Step>
    </ChequePage>
  );
}
