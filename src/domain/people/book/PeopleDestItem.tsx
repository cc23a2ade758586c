/*
 * Draws one person as a boxed row: name and mobile number on a line that may wrap, the e-mail
 * below, and an optional menu at the side. The menu stands outside the pressable part, so opening
 * it does not also choose the person. Each detail goes through `CardFiledIcon`, which decides what
 * to show for an empty text.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { rowStyles } from './rowStyles';

type Props = {
  name: string;
  mobileNumber?: string;
  email?: string;
  /** What is missing is drawn in red. */
  marksMissing?: boolean;
  onPress?: () => void;
  menu?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A person of a people book. */
export function PeopleDestItem({ name, mobileNumber, email, marksMissing, onPress, menu, style }: Props) {
  // A colour, not a flag. It takes effect only where a text is empty; details that are present
  // keep the default colour.
  const missing = marksMissing ? colors.red : colors.grayDark;
  // Without `onPress` the row is a plain view, so it neither reacts to touch nor receives the
  // prop.
  const Face = onPress ? Pressable : View;
  return (
    <Row style={[rowStyles.box, style]}>
      <Face {...(onPress && { onPress })} style={rowStyles.face}>
        <Row style={styles.line}>
          <CardFiledIcon icon="account" text={name} missing={missing} style={styles.name} />
          <CardFiledIcon icon="mobile" text={toFaDigit(mobileNumber ?? '')} missing={missing} />
        </Row>
        <CardFiledIcon icon="email" text={email} missing={missing} />
      </Face>
      {menu}
    </Row>
  );
}

/**
 * `missing` is the colour for the dots. An absent text and an empty one are treated alike.
 */
type CardFiledIconProps = { icon: PictureName; text?: string; missing: string; style?: StyleProp<ViewStyle> };

/** One line of a person's card behind its icon; dots stand for what is missing. */
const CardFiledIcon = ({ icon, text, missing, style }: CardFiledIconProps) => (
  <Row style={[styles.detail, style]}>
    <Picture name={icon} size={18} color={colors.orangeTheme} />
    <Text
      numberOfLines={1}
      size={icon === 'account' ? fonts.mediumFont : fonts.smallFont}
      keepsDigits={icon === 'email'}
      color={text ? undefined : missing}
      style={styles.text}
    >
      {text || '...'}
    </Text>
  </Row>
);

const styles = StyleSheet.create({
  // On a narrow phone the number goes under a long name.
  line: { flexWrap: 'wrap', columnGap: 12, rowGap: 6 },
  name: { flexGrow: 1, maxWidth: '100%' },
  detail: { gap: 8 },
  text: { flexShrink: 1 },
});
