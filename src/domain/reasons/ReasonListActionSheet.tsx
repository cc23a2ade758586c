/*
 * Offers the payment reasons in a bottom sheet and hands the chosen one to its parent, which also
 * decides when the sheet is open. Mounting it sends the request for the bank's list; `useReasons`
 * supplies the rows, from that list or from the app's own codes, and the reason for transfers to
 * oneself is taken out unless the destination is the customer's own.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { BottomSheet } from '@/commons/ui/BottomSheet';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import type { Reason } from '@/domain/operation/transferMoney/transferMoneySlice';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { OWN_REASON_CODE, selectIsDestinationMine } from './ownDestination';
import { loadReasons, useReasons } from './useReasons';

type Props = {
  isOpen: boolean;
  /** Closes the sheet; also called after `onSelect`. */
  onCancel: () => void;
  onSelect: (reason: Reason) => void;
  /** Left out, the destination chosen in the picker decides. */
  isDestinationMine?: boolean;
};

/** What a payment is for. It loads the bank's list as its page opens. */
export function ReasonListActionSheet({ isOpen, onCancel, onSelect, isDestinationMine }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Passing `isOpen` freezes the rows while the sheet is on show, so a list that arrives then is
  // seen only after it has closed.
  const { reasons } = useReasons(isOpen);
  // `??` rather than `||`: a `false` from the page is an answer and must not fall through to the
  // picker's destination.
  const isMine = useAppSelector((state) => isDestinationMine ?? selectIsDestinationMine(state));

  useOnOpen(() => dispatch(loadReasons()));

  // Selecting comes first, so the parent has the reason by the time it is told to close.
  // `onCancel` therefore doesn't mean that nothing was chosen.
  const choose = (reason: Reason) => {
    onSelect(reason);
    onCancel();
  };

  return (
    <BottomSheet
      isVisible={isOpen}
      onClose={() => onCancel()}
      style={styles.sheet}
      accessibilityLabel={t('transferMoney.paymentReason')}
    >
      <View style={[styles.panel, styles.list]}>
        <ScrollView>
          {reasons
            .filter(({ code }) => isMine || code !== OWN_REASON_CODE)
            .map((reason) => (
              <Pressable
                key={reason.code}
                onPress={() => choose(reason)}
                style={[styles.entry, styles.ruled]}
              >
                <Text align="center">{reason.name}</Text>
              </Pressable>
            ))}
        </ScrollView>
      </View>
      <Pressable onPress={onCancel} style={[styles.panel, styles.entry]}>
        <Text align="center" weight="Bold">
          {t('common.cancel')}
        </Text>
      </Pressable>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { width: '95%', backgroundColor: 'transparent' },
  panel: { marginBottom: 10, borderRadius: 10, overflow: 'hidden', backgroundColor: colors.white },
  list: { height: 400, flexShrink: 1, justifyContent: 'center' },
  entry: { minHeight: 48, paddingVertical: 8, paddingHorizontal: 16, justifyContent: 'center' },
  ruled: { borderBottomWidth: 1, borderBottomColor: colors.grayLightReceipt },
});
