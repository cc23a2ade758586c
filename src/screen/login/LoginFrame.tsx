import type { ComponentProps } from 'react';
import { Animated, type ViewStyle } from 'react-native';
import { IconWithText } from '../../commons/components/IconWithText';
import { KTVLogoContainer } from '../../commons/ktv/KTVLogoContainer';
import { ModalMessage } from '../../commons/ktv/ModalMessage';
import { Screen } from '../../commons/ktv/Screen';
import { useTranslation } from '../../i18n';
import { useKeyboard } from '../../platform/keyboard';

type Props = ComponentProps<typeof KTVLogoContainer> & {
  /** Why something went wrong; empty when nothing has. */
  failure: string;
  onFailureRead: () => void;
  contentStyle?: Animated.WithAnimatedValue<ViewStyle>;
};

export const formStyle = { marginTop: 24, marginHorizontal: 40, gap: 16 } as const;

/** What the steps of the login have in common: the bank's logo, and the dialog that reports a failure. */
export function LoginFrame({ failure, onFailureRead, contentStyle, ...props }: Props) {
  const { t } = useTranslation();
  const { shown: isKeyboardOpen } = useKeyboard();
  return (
    <Screen>
      <Animated.View style={[{ flex: 1 }, contentStyle]}>
        <KTVLogoContainer
          logoImage="LogoIcon"
          logoEllipse
          logoText={
            !isKeyboardOpen && (
              <IconWithText
                icon={null}
                text={t('LoginScreen.bankOlvana')}
                subText={t('LoginScreen.mobileBank')}
              />
            )
          }
          {...props}
        />
      </Animated.View>
      {Boolean(failure) && (
        <ModalMessage
          isModalVisible
          type="failure"
          title={t('main.OPFailed')}
          message={failure}
          onDismiss={onFailureRead}
        />
      )}
    </Screen>
  );
}
