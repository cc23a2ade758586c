/*
 * Stacks an icon over two centred lines of orange text, the second one smaller, and keeps no
 * state.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

/**
 * Without `subText` the second text element is still drawn, just with nothing in it.
 */
type Props = { icon: ReactNode; text: string; subText?: string };

export const IconWithText = ({ icon, text, subText }: Props) => (
  <View style={{ alignItems: 'center', justifyContent: 'center' }}>
    {icon}
    <Text weight="Bold" color={colors.orangeTheme} align="center">
      {text}
    </Text>
    <Text size={fonts.smallFont} weight="Bold" color={colors.orangeTheme} align="center">
      {subText}
    </Text>
  </View>
);
