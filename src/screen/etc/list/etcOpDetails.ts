/*
 * Turns the operation keys that come with a toll tag into menu entries and into the navigation
 * that each of them starts. servicesOf walks the tag's keys and looks up a name in the asked
 * language; open, found in the map under the same key, navigates with just those fields of the tag
 * that the target route takes.
 */
import type { TollTag } from '@/api/answers/tollTags';
import type { AppNavigation } from '@/state/navigation';

type Operation = { en: string; fa: string; open: (navigation: AppNavigation, tag: TollTag) => void };

/**
 * The page behind these two routes shows the plate without looking it up, so the plate has to
 * travel along with the serial.
 */
const withPlate =
  (route: 'etcInactivation' | 'etcBlock'): Operation['open'] =>
  (navigation, { etcSerial, carPlate }) =>
    navigation.navigate(route, { etcSerial, carPlate });

const bySerial =
  (route: 'etcInfo' | 'etcCharge' | 'etcTransferCharge'): Operation['open'] =>
  (navigation, { etcSerial }) =>
    navigation.navigate(route, { etcSerial });

/** By the bank's keys. */
export const etcOpDetails = new Map<string, Operation>([
  ['EtcInfo', { en: 'ETC Information', fa: 'اطلاعات بر چسب', open: bySerial('etcInfo') }],
  ['EtcCharge', { en: 'Charge Tag', fa: 'شارژ برچسب', open: bySerial('etcCharge') }],
  [
    'EtcTransferCharge',
    { en: 'Transfer Charge', fa: 'انتقال شارژ برچسب', open: bySerial('etcTransferCharge') },
  ],
  ['EtcInactivation', { en: 'Inactivate', fa: 'غیر فعالسازی برچسب', open: withPlate('etcInactivation') }],
  ['EtcBlock', { en: 'Block Tag', fa: 'انسداد برچسب', open: withPlate('etcBlock') }],
]);

/** The menu of a tag: what the bank allows and the app knows, in the bank's order. */
export const servicesOf = ({ etcOperations }: TollTag, language: 'fa' | 'en') =>
  (etcOperations ?? []).flatMap((key) => {
    // A key that the map lacks gives undefined here, and the empty array below makes flatMap drop
    // it: ['EtcBlock', 'Other'] in English leaves one entry, Block Tag.
    const name = etcOpDetails.get(key)?.[language];
    return name ? { name, key, isEnabled: true } : [];
  });
