import { BackIcon } from '@/commons/ktv/BackHeader';
import { KTVHeader } from '@/commons/ktv/KTVHeader';
import { KTVTextTilte } from '@/commons/ktv/KTVTextTilte';
import { colors } from '@/commons/ui/theme';

/** In the grey of the login page, to which these pages belong. */
export const GateHeader = ({ title, onBack }: { title: string; onBack?: () => void }) => (
  <KTVHeader
    rotate={false}
    style={{ backgroundColor: colors.silver }}
    leftView={onBack && <BackIcon onBack={onBack} />}
    centerView={<KTVTextTilte text={title} numberOfLines={2} />}
  />
);
