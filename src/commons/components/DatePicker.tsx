export { KTVDatePicker as DatePicker } from './KTVDatePicker';
