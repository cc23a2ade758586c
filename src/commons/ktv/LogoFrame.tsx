import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n';
import { useKeyboard } from '@/platform/keyboard';
import { IconWithText } from '../components/IconWithText';
import { FlipView } from '../ui/useFlip';
import { KTVLogoContainer } from './KTVLogoContainer';
import { Screen } from './Screen';

export type LogoFrameProps = ComponentProps<typeof KTVLogoContainer> & {
  /** What the form leads to; it stands under the bank's name. */
  name: string;
  contentStyle?: ComponentProps<typeof FlipView>['style'];
};

export const formStyle = { marginTop: 24, marginHorizontal: 40, gap: 16 } as const;

/** A page that has the bank's logo over its form. The names make way for the keyboard. */
export function LogoFrame({ name, contentStyle, ...props }: LogoFrameProps) {
  const { t } = useTranslation();
  const { shown: isKeyboardOpen } = useKeyboard();
  return (
    <Screen>
      <FlipView style={[{ flex: 1 }, contentStyle]}>
        <KTVLogoContainer
          logoImage="LogoIcon"
          logoEllipse
          logoText={
            !isKeyboardOpen && <IconWithText icon={null} text={t('LoginScreen.bankOlvana')} subText={name} />
          }
          {...props}
        />
      </FlipView>
    </Screen>
  );
}
