/*
 * Shows the reason of a transfer in a field that can't be typed in. A press opens the sheet, what
 * is picked there goes to `choose`, and the new `reason` comes back through the props, so the
 * component itself keeps just whether the sheet is open. For an own destination the field is
 * disabled, greyed and without its arrow, as its reason is fixed. An error takes the place of the
 * note below and turns the border red.
 */
import { memo, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { ReasonListActionSheet } from '@/domain/reasons/ReasonListActionSheet';
import { useTranslation } from '@/i18n';
import type { useReason } from './useReason';

type Props = ReturnType<typeof useReason> & {
  errorMessage?: string;
  /** Under the field; unless given, it tells of an own destination why nothing can be chosen. */
  note?: string;
};

/** The field of `useReason`, with its sheet. */
export const ReasonField = memo(function ReasonField({
  reason,
  choose,
  isDestinationMine,
  errorMessage,
  note,
}: Props) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const label = t('transferMoney.paymentReason');
  // An empty note counts as given and so leaves the line out; with `||` the text about own
  // destinations would come back.
  const shownNote = note ?? (isDestinationMine ? t('transferMoney.paymentReasonInfo') : '');

  return (
    <View style={{ gap: 4 }}>
      <Pressable
        accessibilityLabel={[label, reason?.name, errorMessage].filter(Boolean).join(' ')}
        disabled={isDestinationMine}
        onPress={() => {
          // Another field of the form may still hold the keyboard, which would stay up along with
          // the sheet.
          Keyboard.dismiss();
          setOpen(true);
        }}
      >
        <KTVTextInput
          editable={false}
          placeholder={label}
          input={reason?.name}
          renderRight={() =>
            !isDestinationMine && <Picture name="down-bar" size={20} color={colors.grayDarkIcon} />
          }
          style={[
            isDestinationMine && { backgroundColor: colors.grayLightReceipt },
            !!errorMessage && { borderColor: colors.redError },
          ]}
        />
      </Pressable>
      {!!(errorMessage || shownNote) && (
        <Text size={fonts.smallFont} color={errorMessage ? colors.redError : colors.darkOrange}>
          {errorMessage || shownNote}
        </Text>
      )}
      <ReasonListActionSheet
        isOpen={isOpen}
        isDestinationMine={isDestinationMine}
        onCancel={() => setOpen(false)}
        onSelect={choose}
      />
    </View>
  );
});
