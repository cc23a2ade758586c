import type { ReactNode } from 'react';
import { colors } from '../ui/theme';
import { KTVHeader } from './KTVHeader';
import { KTVIcon } from './KTVIcon';
import { KTVTextTilte } from './KTVTextTilte';

type Way = {
  onBack: () => void;
  /** Pages that cover the others are closed; the rest go back. */
  icon?: 'back' | 'close';
  /** The page can't be left for now. */
  isHeld?: boolean;
};

export const BackIcon = ({ onBack, icon = 'back', isHeld }: Way) => (
  <KTVIcon
    name={icon}
    color={isHeld ? colors.grayDark : colors.orangeTheme}
    onPress={isHeld ? undefined : onBack}
  />
);

type Props = Way & {
  title?: string;
  /** At the right. */
  end?: ReactNode;
};

/** The usual header of an older page: the way back at the left in both languages, and the title. */
export const BackHeader = ({ title, end, ...way }: Props) => (
  <KTVHeader
    rotate={false}
    style={{ backgroundColor: colors.grayHeader }}
    leftView={<BackIcon {...way} />}
    centerView={<KTVTextTilte text={title} numberOfLines={2} style={{ color: colors.white }} />}
    rightView={end}
  />
);
