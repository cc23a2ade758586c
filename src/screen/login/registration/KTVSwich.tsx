/*
 * Shows a switch with a label at each end and marks the chosen side by weight and colour. The
 * component keeps the position itself and merely tells its parent that it has changed.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Switch } from '@/commons/ui/Switch';
import { Text } from '@/commons/ui/Text';
import { themeColors } from '@/commons/ui/theme';
import { os } from '@/platform/os';

type Props = {
  /** Whether the right one is chosen at first. */
  value?: boolean;
  /**
   * Gets no argument, so a parent that needs the side has to keep count itself, starting from
   * `value`.
   */
  onValueChange?: () => void;
  leftText: string;
  rightText: string;
  style?: StyleProp<ViewStyle>;
};

const GREY = '#EEEEEE';
/**
 * Both positions share one grey, since neither side means off. On Android the switch gets no track
 * colours from here.
 */
const track = os === 'android' ? undefined : { false: GREY, true: GREY };

/** A switch between two things that are named at its ends. */
export function KTVSwich({ value = true, onValueChange, leftText, rightText, style }: Props) {
  // `value` counts only at the first render; changing it later doesn't move the switch.
  const [isRight, setRight] = useState(value);

  const toggle = () => {
    setRight(!isRight);
    onValueChange?.();
  };

  return (
    <View style={[{ flexDirection: 'row', alignItems: 'center' }, style]}>
      <Label text={leftText} side="left" isChosen={!isRight} />
      <Switch
        value={isRight}
        onValueChange={toggle}
        thumbColor={themeColors.secondaryColor}
        trackColor={track}
        accessibilityLabel={rightText}
      />
      <Label text={rightText} side="right" isChosen={isRight} />
    </View>
  );
}

type LabelProps = { text: string; side: 'left' | 'right'; isChosen: boolean };

const Label = ({ text, side, isChosen }: LabelProps) => (
  <Text
    weight={isChosen ? 'Bold' : 'Medium'}
    color={isChosen ? themeColors.secondaryColor : themeColors.disable}
    // Equally wide, so that the switch stands in the middle.
    style={{ flex: 1, textAlign: side }}
  >
    {text}
  </Text>
);
