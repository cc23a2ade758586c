/*
 * Shows the details of one ticket as rows made by `detailRows`. The ticket comes whole in the
 * route's parameters, so nothing is loaded here.
 */
import { ScrollView } from 'react-native';
import type { CardlessTicket } from '@/api/answers/cardlessCash';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { Summary } from '@/domain/operation/Summary';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { detailRows } from './ticketRows';

export default function ReceiptInfo({
  navigation,
  route,
}: PageProps<'cardLessCashReceipt', { data: CardlessTicket }>) {
  const { t } = useTranslation();
  const ticket = route.params?.data;

  // Without a ticket the summary gets no rows, while the header still offers the way back.
  return (
    <Screen>
      <BackHeader title={t('CardLessCash.receiptInformation')} onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={{ padding: 16 }}>
        <Summary rows={ticket ? detailRows(ticket) : []} />
      </ScrollView>
    </Screen>
  );
}
