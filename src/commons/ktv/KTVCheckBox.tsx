/*
 * Draws a tick or an empty circle beside a label and keeps no state: a press on either reports the
 * opposite of `isChecked`, and the picture follows once the owner passes the new value.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Row } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

type Props = {
  /**
   * When it is left out, the word "text" is drawn.
   */
  text?: string;
  isChecked?: boolean;
  /** Takes the wanted state; the owner passes it back as `isChecked`. */
  toggle?: (isChecked: boolean) => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Comes after the label's own style and so wins over it.
   */
  textStyle?: StyleProp<TextStyle>;
};

/**
 * Without `toggle` a press changes nothing.
 */
export const KTVCheckBox = ({ text = 'text', isChecked = false, toggle, style, textStyle }: Props) => (
  <Pressable role="checkbox" aria-checked={isChecked} onPress={() => toggle?.(!isChecked)}>
    <Row style={[{ justifyContent: 'center' }, style]}>
      <Picture
        name={isChecked ? 'check-circle' : 'circle-outline'}
        color={isChecked ? colors.green : '#A3A3A3'}
      />
      <Text
        align="center"
        color="#707070"
        size={fonts.smallFont}
        weight="Light"
        style={[{ marginHorizontal: 5 }, textStyle]}
      >
        {text}
      </Text>
    </Row>
  </Pressable>
);
