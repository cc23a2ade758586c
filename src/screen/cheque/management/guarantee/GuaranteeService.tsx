import type { ComponentType } from 'react';
import type { PageProps } from '@/state/navigation';
import type { HandOver } from '../../reads';
import { GuaranteeCheque } from './GuaranteeCheque';
import { RequestGuarantee, StopGuarantorSign } from './holderServices';
import { InquiryGuaranteeStatus } from './InquiryGuaranteeStatus';

/** By their codes in `guaranteeServiceList`. */
const services: Record<number, ComponentType<Partial<HandOver>> | undefined> = {
  1: GuaranteeCheque,
  2: InquiryGuaranteeStatus,
  3: RequestGuarantee,
  4: StopGuarantorSign,
};

export default function GuaranteeService({
  route,
}: PageProps<'digitalChequeGuaranteeService', HandOver & { service: number }>) {
  const { service = 0, sayadId } = route.params ?? {};
  const Service = services[service];
  return Service ? <Service key={sayadId} sayadId={sayadId} /> : null;
}
