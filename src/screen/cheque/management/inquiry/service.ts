import type { HandOver } from '../../reads';

/** What the frame gives to a service: the cheque, if My Cheques has handed one over, and the way out. */
export type ServiceProps = Partial<HandOver> & { goBack: () => void };
