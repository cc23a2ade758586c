import { colors } from '../ui/theme';
import { KTVHeader } from './KTVHeader';
import { KTVIcon } from './KTVIcon';
import { KTVTextTilte } from './KTVTextTilte';

type Way = {
  onBack: () => void;
  /** The page can't be left for now. */
  isHeld?: boolean;
};

export const BackIcon = ({ onBack, isHeld }: Way) => (
  <KTVIcon name="back" color={isHeld ? colors.grayDark : undefined} onPress={isHeld ? undefined : onBack} />
);

/** The usual header of an older page: the way back at the left in both languages, and the title. */
export const BackHeader = ({ title, ...way }: Way & { title: string }) => (
  <KTVHeader
    rotate={false}
    leftView={<BackIcon {...way} />}
    centerView={<KTVTextTilte text={title} numberOfLines={2} />}
  />
);
