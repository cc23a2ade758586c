/*
 * Lays out a login page: a header, then a scrolling column with the logo, the texts, the form and
 * the biometric button, and two menu buttons at the foot. What it shows comes from its props and
 * from the keyboard, which hides the menu while it is up. The biometric button asks the phone by
 * itself and calls back after a yes; the login itself is left to the owner.
 */
import type { ReactNode } from 'react';
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  TouchableWithoutFeedback,
  View,
  type ViewStyle,
} from 'react-native';
import { getBiometryTypeName } from '@/bank/labels';
import { useTranslation } from '@/i18n';
import { type BiometryType, biometrics } from '@/platform/biometrics';
import { useKeyboard } from '@/platform/keyboard';
import { os } from '@/platform/os';
import { KeyboardScroll } from '../ui/KeyboardScroll';
import { Picture, type PictureName } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Row } from '../ui/Row';
import { Text } from '../ui/Text';
import { type Theme, themed } from '../ui/theme';
import { KTVHeader } from './KTVHeader';
import { KTVLogo } from './KTVLogo';

type Props = {
  /**
   * False drops the whole bar, and the other header props then have no effect.
   */
  header?: boolean;
  headerRotate?: boolean;
  headerLeftView?: ReactNode;
  headerCenterView?: ReactNode;
  headerRightView?: ReactNode;
  headerStyle?: StyleProp<ViewStyle>;
  logoImage?: PictureName;
  /** Under the logo; without one it isn't drawn. */
  logoText?: ReactNode;
  /** A spot of light behind the logo. */
  logoEllipse?: boolean;
  /**
   * Stands above the children, as `endText` does below them. Both go straight into a `View`, so a
   * plain string has to be wrapped in a text element first. An empty value leaves out the box with
   * its margins too.
   */
  firstText?: ReactNode;
  endText?: ReactNode;
  children?: ReactNode;
  /** Called when the phone has recognised its owner. Without it there is no such button. */
  fingerPrintLogin?: () => void;
  /**
   * Blocks the biometric button while it is true, against a second request during a running login.
   */
  fingerPrintLoading?: boolean;
  /**
   * Chooses the picture and the name in the label of the biometric button.
   */
  biometryType?: BiometryType | null;
  leftMenuButton?: ReactNode;
  rigthMenuButton?: ReactNode;
  theme?: Theme;
};

/**
 * The light is taken out of the column, so it moves nothing, and its negative offsets push it past
 * the top and the right edge.
 */
const styleConstructor = themed('stylesheet.container.commons.compoenent.KTVLogoContainer', {
  containerStyle: { flex: 1, backgroundColor: '#dbdbdb' },
  ellipseStyle: { position: 'absolute', top: -100, right: -65, width: 500, height: 500 },
});

/** The page that a form for the login stands on. It makes room for the keyboard. */
export function KTVLogoContainer({
  header = true,
  headerRotate = true,
  headerLeftView,
  headerCenterView,
  headerRightView,
  headerStyle,
  logoImage,
  logoText,
  logoEllipse = false,
  firstText,
  endText,
  children,
  fingerPrintLogin,
  fingerPrintLoading = false,
  biometryType = null,
  leftMenuButton,
  rigthMenuButton,
  theme,
}: Props) {
  const { shown: isKeyboardOpen } = useKeyboard();
  const { containerStyle, ellipseStyle } = styleConstructor(theme);

  // The touchable around the page is there for closing the keyboard alone. Were it accessible, a
  // screen reader would take the page for one element and not reach the fields inside. It accepts
  // a single child, hence the `View` that holds the header and the column together.
  return (
    <View style={containerStyle}>
      <TouchableWithoutFeedback
        accessible={false}
        focusable={false}
        touchSoundDisabled
        // A browser does so by itself, and counts a tap on a field as one on the page that holds it.
        onPress={os === 'web' ? undefined : () => Keyboard.dismiss()}
      >
        <View style={{ flex: 1 }}>
          {header && (
            <KTVHeader
              rotate={headerRotate}
              leftView={headerLeftView}
              centerView={headerCenterView}
              rightView={headerRightView}
              style={[{ backgroundColor: '#c5c5c5' }, headerStyle]}
            />
          )}
          <KeyboardScroll bounces={false}>
            <View style={{ flexGrow: 1 }}>
              {logoEllipse && (
                <View pointerEvents="none" style={ellipseStyle}>
                  <Picture name="Ellipse" />
                </View>
              )}
              {logoImage && (
                <KTVLogo logoImage={logoImage} style={{ marginTop: 38 }}>
                  {logoText}
                </KTVLogo>
              )}
              {Boolean(firstText) && <View style={styles.text}>{firstText}</View>}
              {children}
              {Boolean(endText) && <View style={styles.text}>{endText}</View>}
              {fingerPrintLogin && (
                <BiometricButton
                  type={biometryType}
                  disabled={fingerPrintLoading}
                  onRecognised={fingerPrintLogin}
                />
              )}
            </View>
            {!isKeyboardOpen && (
              <Row style={styles.menu}>
                <View>{rigthMenuButton}</View>
                <View>{leftMenuButton}</View>
              </Row>
            )}
          </KeyboardScroll>
        </View>
      </TouchableWithoutFeedback>
    </View>
  );
}

type ButtonProps = { type: BiometryType | null; disabled: boolean; onRecognised: () => void };

/**
 * Drawn only when the page was given `fingerPrintLogin`, so there is a callback for each yes.
 */
function BiometricButton({ type, disabled, onRecognised }: ButtonProps) {
  const { t } = useTranslation();

  // A rejected request counts as a no, so a failing sensor ends like an unknown finger: no login,
  // no message from here, and the button can be pressed again.
  const ask = async () => {
    if (await biometrics.ask().catch(() => false)) onRecognised();
  };

  // Android gets the fingerprint whatever the type. Elsewhere only "TouchID" does, so a type of
  // null shows the face.
  return (
    <Pressable disabled={disabled} onPress={ask} style={styles.biometric}>
      <Picture
        name={os === 'android' || type === 'TouchID' ? 'fingerprint' : 'faceid'}
        size={69}
        color="#707070"
        style={{ margin: 7 }}
      />
      <Text weight="Light" color="#707070" align="center">
        {t('LoginScreen.loginByFingerPrint', { type: getBiometryTypeName(type) })}
      </Text>
    </Pressable>
  );
}

/**
 * The menu pushes its two boxes to opposite ends. As an empty box is still drawn, a single button
 * keeps to its own side.
 */
const styles = StyleSheet.create({
  text: { marginVertical: 10, marginHorizontal: 40 },
  biometric: { marginTop: 42, alignSelf: 'center', alignItems: 'center' },
  // Its buttons are drawn 21 higher than their place.
  menu: { marginTop: 32, marginBottom: 21, justifyContent: 'space-between' },
});
