/*
 * Sets both names as bold, centred lines inside KTVLogo, the bank's in larggFont and the app's in
 * the default size of Text; style applies to the whole block, so callers set the spacing there.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { KTVLogo } from '@/commons/ktv/KTVLogo';
import { Text } from '@/commons/ui/Text';
import { fonts, themeColors } from '@/commons/ui/theme';

type Props = { bank: string; app: string; style?: StyleProp<ViewStyle> };

/** The logo over the names of bank and app. */
export const BankLogo = ({ bank, app, style }: Props) => (
  <KTVLogo logoImage="LogoIcon" style={style}>
    <Text size={fonts.larggFont} weight="Bold" color={themeColors.secondaryColor} align="center">
      {bank}
    </Text>
    <Text weight="Bold" color={themeColors.secondaryColor} align="center">
      {app}
    </Text>
  </KTVLogo>
);
