import type { ComponentProps } from 'react';
import { SayadIdForm } from '../pieces/SayadIdForm';
import { Unanswered } from './Unanswered';

/** What shows until the answer is there. The id of a cheque that was handed over is not for editing. */
export function QuestionStep(props: ComponentProps<typeof SayadIdForm>) {
  const { isHandedOver, failure, inquire } = props.inquiry;
  return isHandedOver ? <Unanswered failure={failure} onRetry={inquire} /> : <SayadIdForm {...props} />;
}
