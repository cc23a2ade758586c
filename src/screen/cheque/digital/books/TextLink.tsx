import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { FixedRow } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';

/** Leads on from a heading. `about` tells a screen reader which of several like it this is. */
export const TextLink = ({ text, about, onPress }: { text: string; about?: string; onPress: () => void }) => (
  <Pressable accessibilityLabel={about && `${text} ${about}`} hitSlop={10} onPress={onPress}>
    <FixedRow>
      <Picture name="chevron-left" size={18} color={colors.orangeTheme} />
      <Text size={fonts.smallFont} color={colors.orangeTheme}>
        {text}
      </Text>
    </FixedRow>
  </Pressable>
);
