/*
 * Picks the inquiry that belongs to the service code in the route and shows it on a common page.
 * The cheque's data from the route goes on to the chosen component, which does its own asking.
 * Codes without a component end at a plain message.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { Text } from '@/commons/ui/Text';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { ChequePage } from '../../pieces/ChequePage';
import type { HandOver } from '../../reads';
import { BouncedChequeInquiry } from './BouncedChequeInquiry';
import { InqueryBySayyadId } from './InqueryBySayyadId';
import { InquiryBasedOnCheckItems } from './InquiryBasedOnCheckItems';
import { TransferChainAndStakeholders } from './TransferChainAndStakeholders';
import { TransferStatusInquiry } from './TransferStatusInquiry';

/**
 * Kept out of the table below because its component draws a page of its own.
 */
const TRANSFER_STATUS = 1;

/** By their codes in `inquiryServiceList`. */
const services: Record<number, ComponentType<Partial<HandOver>> | undefined> = {
  2: InqueryBySayyadId,
  3: InquiryBasedOnCheckItems,
  5: TransferChainAndStakeholders,
  6: BouncedChequeInquiry,
};

export default function InquiryService({
  navigation,
  route,
}: PageProps<'digitalChequeInquiryService', HandOver & { service: number }>) {
  const { t } = useTranslation();
  // Without params the service is 0, which has no entry in the table and so leads to the message.
  // What remains after `service` is taken out is the handed-over cheque.
  const { service = 0, ...cheque } = route.params ?? {};
  // Opened anew for another service or cheque, the page keeps nothing of the former one.
  const key = `${service} ${cheque.sayadId}`;

  // This has to come before the common page: TransferStatusInquiry brings its own ChequePage,
  // whose back button follows the steps of the transfer, and would otherwise sit inside a second
  // one.
  if (service === TRANSFER_STATUS) return <TransferStatusInquiry key={key} {...cheque} />;
  // Code 4, for example, has no entry, so `??` puts the message in its place.
  const Service = services[service] ?? InquiryByDigitalCheque;
  return (
    <ChequePage title={t('dashboard.cheque.inquiryService')} onBack={navigation.goBack}>
      <Service key={key} {...cheque} />
    </ChequePage>
  );
}

/** Stands for a service that the bank doesn't offer. */
function InquiryByDigitalCheque() {
  const { t } = useTranslation();
  return (
    <View style={{ flex: 1, justifyContent: 'center' }}>
      <Text align="center">{t('dashboard.cheque.inquiryDigitalCheque')}</Text>
    </View>
  );
}
