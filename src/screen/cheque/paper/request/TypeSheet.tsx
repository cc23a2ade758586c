/*
 * Offers the sizes of a cheque book in a sheet and hands the tapped one to `onSelect`. It keeps no
 * state: the parent opens it, stores the choice and closes it.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { SheetModalNew } from '@/commons/components/SheetModalNew';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { RequestChequeData } from '../chequeSlice';

/**
 * Taken from the stored order, so a choice fits into it unchanged.
 */
export type ChequeBookType = RequestChequeData['chequeBookType'];

type Props = { isOpen: boolean; onClose: () => void; onSelect: (type: ChequeBookType) => void };

/**
 * Kept as text because each size becomes the `key` that is sent to the bank.
 */
const SIZES = ['10', '25', '50', '100'];

/** How many cheques a book is to have. */
export function TypeSheet({ isOpen, onClose, onSelect }: Props) {
  const { t } = useTranslation();
  // '25' becomes the key '25' and the title '25' followed by the translated word for sheets.
  const types = SIZES.map((key) => ({ key, title: `${key} ${t('dashboard.cheque.sheets')}` }));
  // A rule precedes every row but the first, so four sizes get three rules.
  return (
    <SheetModalNew isOpen={isOpen} onClose={onClose}>
      {types.map((type, place) => (
        <Fragment key={type.key}>
          {place > 0 && <View style={styles.rule} />}
          <Pressable onPress={() => onSelect(type)} style={styles.row}>
            <Text align="center">{type.title}</Text>
          </Pressable>
        </Fragment>
      ))}
    </SheetModalNew>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', minHeight: 54, justifyContent: 'center' },
  rule: { width: '90%', height: 1, alignSelf: 'center', backgroundColor: colors.grayLightBorder },
});
