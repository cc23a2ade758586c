import type { CustomerTypes } from '@/api/answers/cheques';
import { GET_CUSTOMER_TYPES_SUCCESSFUL } from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

/** A kind of person; `placeHolder` names the identifier that such persons have. */
export type CustomerType = CustomerTypes['objects'][number];

const listed = (objects: CustomerType[]) => ({
  objects,
  /** The same by their `value`. */
  mappedCustomerTypes: Object.fromEntries(objects.map((type) => [type.value, type])),
});

/** They serve until the bank has told its own. */
const builtIn = listed([
  { value: '1', title: 'مشتری حقیقی', placeHolder: 'کد ملی' },
  { value: '2', title: 'مشتری حقوقی', placeHolder: 'شناسه شرکت' },
  { value: '3', title: 'اتباع بیگانه حقیقی', placeHolder: 'شماره فراگیر' },
  { value: '4', title: 'اتباع بیگانه حقوقی', placeHolder: 'شماره فراگیر' },
]);

/** The kinds of persons that may receive a cheque. */
export const customerType = sliceReducer(
  builtIn,
  { [GET_CUSTOMER_TYPES_SUCCESSFUL]: (_, objects: CustomerType[]) => listed(objects) },
  { lasts: 'login' },
);
