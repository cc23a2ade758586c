import { ReloadBar } from '../ui/ReloadBar';
import { cardShadowStyle, colors, fonts } from '../ui/theme';

type Props = { description?: string; loading?: boolean; onPress?: () => void };

/** The box at the end of a list that loads it again. */
export const UpdateBox = ({ description, loading, onPress }: Props) => (
  <ReloadBar
    text={description}
    loading={loading}
    loadingColor={colors.gray}
    alternates
    onPress={onPress}
    style={cardShadowStyle}
    textStyle={{ fontSize: fonts.mediumFont }}
  />
);
