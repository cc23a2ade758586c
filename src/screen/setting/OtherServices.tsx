/*
 * Draws a scrolling list of rows, each of which leads to one service. A table of name, icon and
 * action drives it: the name picks the caption and serves as the React key, the icon goes to the
 * row, and a press runs the action. The page keeps no state of its own.
 */
import { ScrollView } from 'react-native';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { openBranches } from '@/domain/branches/openBranches';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { rowList, SettingItem } from './SettingItem';

/** The services that have no tab of their own. */
export default function OtherServices({ navigation }: PageProps<'otherServices'>) {
  const { t } = useTranslation();
  // `as const` keeps the names literal, so `t` gets a definite key such as `OtherServices.ETC`
  // instead of any string. A new row therefore needs a unique name and a text of that name.
  const services = [
    ['cardLessCash', 'tickets', () => navigation.navigate('cardLessCash')],
    ['standingOrder', 'calender2', () => navigation.navigate('standingOrderList')],
    ['ETC', 'etc', () => navigation.navigate('etcList')],
    ['giftCard', 'gift_card', () => navigation.navigate('giftCardList', { type: 'login' })],
    ['bankBranches', 'map', () => openBranches(navigation)],
    ['phoneBookInfo', 'phone_book', () => navigation.navigate('peopleList')],
  ] as const;

  return (
    <Screen>
      <BackHeader title={t('OtherServices.otherServices')} onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={rowList}>
        {services.map(([name, icon, open]) => (
          <SettingItem key={name} icon={icon} label={t(`OtherServices.${name}`)} onPress={open} />
        ))}
      </ScrollView>
    </Screen>
  );
}
