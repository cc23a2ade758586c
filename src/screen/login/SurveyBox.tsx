/*
 * Draws a tinted box with a message and an underlined link, both taken from the settings in the
 * user slice. The bank's own texts and address win where they are set; an empty or absent one
 * falls back to a translated text or to the app's own address. A link that fails to open is
 * ignored silently.
 */
import { View } from 'react-native';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { openLink } from '@/platform/openLink';
import { settings } from '@/platform/settings';
import { useAppSelector } from '@/state/hooks';

/** Invites to the central bank's survey, while the bank wants that. */
export function SurveyBox() {
  const { t } = useTranslation();
  const { cbiSurveyAvailable, cbiSurveyMessage, cbiSurveyLinkText, cbiSurveyUrl } = useAppSelector(
    ({ user }) => user.configs,
  );
  // Until the settings have arrived the flag is absent, which hides the box just as false does.
  if (!cbiSurveyAvailable) return null;
  return (
    <View style={{ padding: 12, gap: 8, borderRadius: 3, backgroundColor: colors.grayLightReceipt }}>
      <Text size={fonts.smallFont} align="center">
        {cbiSurveyMessage || t('home.cbiSurveyMessage')}
      </Text>
      <Pressable role="link" onPress={() => openLink(cbiSurveyUrl || settings.surveyUrl).catch(() => {})}>
        <Text
          size={fonts.smallFont}
          weight="Bold"
          color={colors.blue}
          align="center"
          style={{ textDecorationLine: 'underline' }}
        >
          {cbiSurveyLinkText || t('home.cbiSurveyLinkText')}
        </Text>
      </Pressable>
    </View>
  );
}
