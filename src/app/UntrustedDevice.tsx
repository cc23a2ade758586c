/*
 * Tells the customer, in the language of the app, that it won't run on a phone whose system was
 * modified. `App` returns it outside the store and safe-area providers, so nothing drawn here may
 * depend on them.
 */
import { Frame } from '@/commons/ui/Frame';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

/** Stands in place of the whole app. */
export function UntrustedDevice() {
  const { byLanguage } = useTranslation();
  return (
    <Frame style={{ justifyContent: 'center', padding: 32, backgroundColor: colors.white }}>
      <Text align="center">
        {byLanguage(
          'سیستم عامل این گوشی دستکاری شده است. برای حفظ امنیت حساب شما، همراه بانک روی آن اجرا نمی‌شود.',
          "This phone's operating system has been modified. To keep your accounts safe, the mobile bank doesn't run on it.",
        )}
      </Text>
    </Frame>
  );
}
