/*
 * Lays out the three entries of a book request: size, branch and PIN. The entries themselves live
 * in the request passed in, and the form keeps only whether the sheet of sizes is open. A size
 * goes back through the request's setter. The branch is chosen on a page of its own and comes back
 * through the store, from which the request reads it.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { toPersian } from '@/bank/digits';
import { InputWithFloatingLable } from '@/commons/components/InputWithFloatingLable';
import { Picture } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import { AccountPinField } from '@/domain/pin/AccountPinField';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { Heading } from '../../../pieces/Heading';
import { TitledSheet } from '../../../pieces/TitledSheet';
import { ChequeBookBox } from '../ChequeBookBox';
import type { BookRequest } from './useBookRequest';

/**
 * These numbers are what the order carries as its page count; the text made from them is for
 * display alone.
 */
const PAGE_COUNTS = [10, 25, 50, 100];

/** The fields of a request for a further book. */
export function UpdateAccountForm({ request }: { request: BookRequest }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [showChequeTypeSelector, setShowChequeTypeSelector] = useState(false);
  // Used for the field and for the tiles, so a chosen size reads the same in both. Spaces around
  // the translated text are cut off.
  const sizeOf = (pageCount: number) => t('dashboard.cheque.pageCount', { pageCount }).trim();
  const edit = <Picture name="EditIcon" size={18} color={colors.orageNew} />;

  return (
    <>
      <Heading title={t('dashboard.cheque.unTitled')} />
      <View style={{ marginTop: 10, gap: 16 }}>
        <InputWithFloatingLable
          placeholder={t('dashboard.cheque.chequbookType')}
          value={request.pageCount ? sizeOf(request.pageCount) : ''}
          icon={<Picture name="TypeIcon" color={colors.grayDarkIcon} />}
          prefix={edit}
          onPress={() => {
            // The keyboard may still be up from the PIN field and would otherwise cover part of
            // the sheet.
            Keyboard.dismiss();
            setShowChequeTypeSelector(true);
          }}
        />
        <InputWithFloatingLable
          placeholder={t('branches.branch')}
          value={toPersian(request.branch?.branchName ?? '')}
          icon={<Picture name="BranchIcon" color={colors.grayDarkIcon} />}
          prefix={edit}
          onPress={() =>
            navigation.navigate('branchSelectorSheet', { title: t('dashboard.cheque.selectBranches') })
          }
        />
        <AccountPinField {...request.pin.fields} />
      </View>
      <TitledSheet
        isOpen={showChequeTypeSelector}
        onClose={() => setShowChequeTypeSelector(false)}
        title={t('dashboard.cheque.chequbookType')}
        icon="OptionsIcon"
      >
        <View style={styles.sizes}>
          {PAGE_COUNTS.map((pageCount) => (
            <ChequeBookBox
              key={pageCount}
              serie={sizeOf(pageCount)}
              style={styles.size}
              onPress={() => {
                // A press on a tile is the whole choice, with no further confirmation. Closing the
                // sheet in another way leaves the former size as it was.
                request.setPageCount(pageCount);
                setShowChequeTypeSelector(false);
              }}
            />
          ))}
        </View>
      </TitledSheet>
    </>
  );
}

/**
 * A basis of 40% lets two tiles share a row, as a third would need 120%, and growing fills the
 * remaining 20%. The four sizes thus form two rows, each starting from the right.
 */
const styles = StyleSheet.create({
  sizes: { flexDirection: 'row-reverse', flexWrap: 'wrap', gap: 10 },
  size: { flexGrow: 1, flexBasis: '40%' },
});
