import { View } from 'react-native';
import { KTVIcon } from '@/commons/ktv/KTVIcon';
import { KTVTextTilte } from '@/commons/ktv/KTVTextTilte';
import { formStyle, LogoFrame, type LogoFrameProps } from '@/commons/ktv/LogoFrame';
import { Text } from '@/commons/ui/Text';
import { colors, themeColors } from '@/commons/ui/theme';
import { useAppNavigation } from '@/state/navigation';

type Props = LogoFrameProps & {
  /** Gives the header this title and the way back. */
  title?: string;
  /** Between the logo and the form. */
  text?: string;
};

/** A page of a local gate that has the bank's logo over its form. */
export function GateFrame({ title, text, children, ...props }: Props) {
  const navigation = useAppNavigation();
  const titled = title && {
    headerRotate: false,
    headerLeftView: <KTVIcon name="back" color={themeColors.secondaryColor} onPress={navigation.goBack} />,
    headerCenterView: <KTVTextTilte text={title} numberOfLines={2} />,
  };
  return (
    <LogoFrame {...titled} {...props}>
      <View style={formStyle}>
        {!!text && (
          <Text align="center" color={colors.grayDarker} style={{ marginBottom: 16 }}>
            {text}
          </Text>
        )}
        {children}
      </View>
    </LogoFrame>
  );
}
