import type { Envelope } from '../../api/rows';
import { askBank, shortReasonOf } from '../../state/askBank';

/** The answer, or in words why there is none. */
export const askReport = <Said extends Envelope>(ask: () => Promise<{ data: Said }>) =>
  askBank(ask, shortReasonOf);
