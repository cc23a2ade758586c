/*
 * Asks for the customer's agreement before a toll tag is blocked or inactivated. The route name
 * picks an entry of ways, which supplies the texts and the action, and everything else is common
 * to both. Confirmation gets the rows to show and a send callback that dispatches the picked
 * action with the serial.
 */
import type { TollTag } from '@/api/answers/tollTags';
import { Confirmation } from '@/domain/operation/Confirmation';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { CarPlate } from '../CarPlate';
import { blockEtc, inactivationEtc } from '../etcActions';
import { serialRow } from '../tagRows';

/**
 * The keys are route names, because route.name is the index below. A further way needs the same
 * key among the registered screens.
 */
const ways = {
  etcBlock: {
    title: 'ETC.blockEtc',
    warning: 'ETC.blockEtcDes',
    agreement: 'ETC.iAgreeBlockEtc',
    stop: blockEtc,
  },
  etcInactivation: {
    title: 'ETC.etcInactivate',
    warning: 'ETC.inactivationEtcDes',
    agreement: 'ETC.iAgreeWithInactivationEtc',
    stop: inactivationEtc,
  },
} as const;

/** Blocks or inactivates a tag, by the route under which it is opened. */
export default function StopTag({
  route,
}: PageProps<keyof typeof ways, Pick<TollTag, 'etcSerial' | 'carPlate'>>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { title, warning, agreement, stop } = ways[route.name];
  // Without a serial the page still opens, but shows the error text in its place and passes
  // isReady as false.
  const { etcSerial = '', carPlate } = route.params ?? {};

  return (
    <Confirmation
      title={t(title)}
      leaveIcon="close"
      rows={[
        serialRow(etcSerial || t('main.error')),
        { label: t('ETC.carPlate'), view: <CarPlate carPlate={carPlate} size="small" /> },
      ]}
      // Its own line breaks fit one width of screen only.
      warning={t(warning).replace(/\s+/g, ' ')}
      agreement={t(agreement)}
      isReady={Boolean(etcSerial)}
      send={() => dispatch(stop(etcSerial))}
      onUnknown={null}
    />
  );
}
