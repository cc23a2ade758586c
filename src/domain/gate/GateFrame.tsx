import type { ComponentProps } from 'react';
import { Animated, View, type ViewStyle } from 'react-native';
import { IconWithText } from '../../commons/components/IconWithText';
import { KTVIcon } from '../../commons/ktv/KTVIcon';
import { KTVLogoContainer } from '../../commons/ktv/KTVLogoContainer';
import { KTVTextTilte } from '../../commons/ktv/KTVTextTilte';
import { Screen } from '../../commons/ktv/Screen';
import { Text } from '../../commons/ui/Text';
import { colors, themeColors } from '../../commons/ui/theme';
import { useTranslation } from '../../i18n';
import { useKeyboard } from '../../platform/keyboard';
import { useAppNavigation } from '../../state/navigation';

type Props = ComponentProps<typeof KTVLogoContainer> & {
  /** What lies behind the gate; it stands under the bank's name. */
  name: string;
  /** Gives the header this title and the way back. */
  title?: string;
  /** Between the logo and the form. */
  text?: string;
  contentStyle?: Animated.WithAnimatedValue<ViewStyle>;
};

/** A page of a local gate that has the bank's logo over its form. */
export function GateFrame({ name, title, text, contentStyle, children, ...props }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { shown: isKeyboardOpen } = useKeyboard();
  const titled = title && {
    headerRotate: false,
    headerLeftView: <KTVIcon name="back" color={themeColors.secondaryColor} onPress={navigation.goBack} />,
    headerCenterView: <KTVTextTilte text={title} numberOfLines={2} />,
  };
  return (
    <Screen>
      <Animated.View style={[{ flex: 1 }, contentStyle]}>
        <KTVLogoContainer
          logoImage="LogoIcon"
          logoEllipse
          logoText={
            !isKeyboardOpen && <IconWithText icon={null} text={t('main.olvanaBank')} subText={name} />
          }
          {...titled}
          {...props}
        >
          <View style={{ marginTop: 24, marginHorizontal: 40, gap: 16 }}>
            {!!text && (
              <Text align="center" color={colors.grayDarker} style={{ marginBottom: 16 }}>
                {text}
              </Text>
            )}
            {children}
          </View>
        </KTVLogoContainer>
      </Animated.View>
    </Screen>
  );
}
