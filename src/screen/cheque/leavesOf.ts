import type { Cheque, Cheques } from '@/api/answers/cheques';
import { asText } from '@/bank/digits';

/** The leaves of a book, whose digits may come as numbers or not at all. */
export const leavesOf = ({ cheques }: Cheques): Cheque[] =>
  (cheques ?? []).map((cheque) => ({
    ...cheque,
    series: asText(cheque.series),
    serial: asText(cheque.serial),
    status: asText(cheque.status),
  }));
