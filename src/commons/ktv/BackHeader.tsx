import { KTVHeader } from './KTVHeader';
import { KTVIcon } from './KTVIcon';
import { KTVTextTilte } from './KTVTextTilte';

/** The usual header of an older page: the way back at the left in both languages, and the title. */
export const BackHeader = ({ title, onBack }: { title: string; onBack: () => void }) => (
  <KTVHeader
    rotate={false}
    leftView={<KTVIcon name="back" onPress={onBack} />}
    centerView={<KTVTextTilte text={title} />}
  />
);
