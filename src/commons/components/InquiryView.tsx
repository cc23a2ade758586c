/*
 * Shows the outcome of an inquiry as one of four things: a spinner, a red message, the owner's
 * name with the bank, or nothing. The early returns set the precedence, so their order matters:
 * loading hides all else, and a name is reached only without an error.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getBankInfo } from '@/bank/bankDirectory';
import { useTranslation } from '@/i18n';
import { Picture } from '../ui/Picture';
import { Spinner } from '../ui/Spinner';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';

type Props = {
  /** The card, account or IBAN asked about. */
  number?: string;
  /** Its owner. */
  name?: string;
  bankName?: string;
  loading?: boolean;
  isWithoutInquiry?: boolean;
  errorMessage?: string;
  /** After the name. */
  extraText?: ReactNode;
};

/** What came of asking whose a destination is. */
export function InquiryView({
  number,
  name,
  bankName,
  loading,
  isWithoutInquiry,
  errorMessage,
  extraText,
}: Props) {
  const { t } = useTranslation();
  if (loading) return <Spinner size="small" />;
  // Must come before the next check, which would show the message for either prop alone.
  if (isWithoutInquiry && errorMessage) return null;
  if (isWithoutInquiry || errorMessage) {
    return (
      <Text color={colors.redError} style={{ textAlign: 'right' }}>
        {errorMessage || t('common.noInquiry')}
      </Text>
    );
  }
  // A bank without an owner's name is no result, so nothing is drawn.
  if (!name) return null;

  // The picture follows from the number, not from `bankName`, so either can appear without the
  // other.
  const { image } = getBankInfo(number);
  return (
    <View style={{ flexDirection: 'row-reverse', alignItems: 'center', gap: 6 }}>
      {image && <Picture name={image} size={22} />}
      <Text color={colors.blue} style={{ flexShrink: 1, textAlign: 'right' }}>
        {[name, bankName].filter(Boolean).join(' - ')}
      </Text>
      {extraText}
    </View>
  );
}
