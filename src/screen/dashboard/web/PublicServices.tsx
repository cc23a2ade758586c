/*
 * Shows the bank's web services as tiles under an information card, or a footer for trying again
 * while there are none. `usePublicServices` reads the list from the store and asks for it when it
 * is empty; the saga answers by storing the list together with its language. Meanwhile the saga
 * holds `appLoading` on, which the footer shows. A tap on a tile hands the service's address and
 * name to `webViewScreen`.
 */
import { useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getVersion } from '@/api/baseUrl';
import { CardPicture } from '@/commons/components/CardPicture';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { isolate } from '@/commons/ui/isolate';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useScreenWidth } from '@/platform/screen';
import { settings } from '@/platform/settings';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { virtualCounterActions } from '@/state/slices/virtualCounter';
import { DashboardItem, TileGrid } from '../home/DashboardItem';

/**
 * Keyed by the service's `key`, not by its translated name. A service that is missing here still
 * gets its tile, with `icon` undefined.
 */
const icons = new Map<string, PictureName>([
  ['PromissoryNote', 'SafteIcon'],
  ['delegatedAccount', 'CourtNumIcon'],
  ['CancelExtraAccounts', 'DeleteListIcon'],
  ['CardServicesRenew', 'CardServiceRenewIcon'],
  ['Iban', 'IbanIcon'],
  ['Installment', 'InstallmentIcon'],
  ['ChangePassword', 'ReportsIcon'],
  ['CardServicesGiftcard', 'gift_card'],
  ['OpenAccount', 'open_account'],
]);

/** The list is loaded once for each language: the bank names the services. */
function usePublicServices() {
  const { language } = useTranslation();
  const dispatch = useAppDispatch();
  const loaded = useAppSelector(({ virtualCounter }) => virtualCounter.eCounterPublicServices);
  // A list in another language counts as none: with 'fa' stored and 'en' chosen this is empty,
  // which sets off a new load.
  const services = loaded?.language === language ? loaded.list : [];
  // The effect below depends on this boolean and not on `services`, because `[]` is a new array at
  // each render and would start the load again and again.
  const isEmpty = services.length === 0;

  // Kept stable for the effect that depends on it. The `null` with `sagas: true` is the request;
  // the saga sends the same action with a real list and without that option.
  const load = useCallback(
    () => dispatch(virtualCounterActions.setECounterPublicServices(null, { sagas: true })),
    [dispatch],
  );
  // Runs at mounting and when `isEmpty` or `load` changes. A load that fails or brings no services
  // leaves `isEmpty` true, so it isn't repeated by itself; the footer's press calls `load` again.
  useEffect(() => {
    if (isEmpty) load();
  }, [isEmpty, load]);
  return { services, load };
}

/** The services that the bank runs as web pages. */
export function PublicServices() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { services, load } = usePublicServices();
  // The flag lies in `common` and not beside the list, so it isn't bound to this request alone.
  const isLoading = useAppSelector(({ common }) => common.appLoading);
  return (
    <ScrollView style={{ width: useScreenWidth() }}>
      <InfoCard />
      {services.length > 0 ? (
        <TileGrid>
          {services.map(({ key, name, address, isEnable }) => (
            <DashboardItem
              key={key}
              icon={icons.get(key)}
              text={name}
              disabled={!isEnable}
              onPress={() => navigation.navigate('webViewScreen', { link: address, title: name })}
            />
          ))}
        </TileGrid>
      ) : (
        <ListFooterComponent text={t('Dashboard.retry')} loading={isLoading} onPress={load} />
      )}
    </ScrollView>
  );
}

function InfoCard() {
  const { t } = useTranslation();
  // The 64 that the height subtracts is the card's side margin of 32, twice. A width of 364 leaves
  // a card of 300, and two thirds of that make it 200 high.
  const width = useScreenWidth();
  // Under 392 the version and the service number each move to a line below their label; from 392
  // on they stay beside it.
  const lineBreak = width < 392 ? '\n' : '';
  return (
    <CardPicture
      cardNumber={settings.ownCardPrefix}
      style={[styles.card, { height: ((width - 64) * 2) / 3 }]}
    >
      <Row>
        <Picture name="LogoWithTextIcon" size={40} />
      </Row>
      <View>
        <Text align="center" size={fonts.smallFont}>
          {t('virtualCounter.link')}
        </Text>
        <Text align="center" weight="Bold" size={fonts.largFont} keepsDigits>
          {settings.publicSite}
        </Text>
      </View>
      <Row style={styles.foot}>
        <Text size={fonts.xSmallFont}>{`${t('dashboard.appVersion')}: ${lineBreak}${getVersion()}`}</Text>
        <Text align="end" size={fonts.xSmallFont} style={{ flexShrink: 1 }}>
          {t('virtualCounter.clientServiceNumber', {
            num: lineBreak + isolate(settings.customerServiceNumber),
          })}
        </Text>
      </Row>
    </CardPicture>
  );
}

/**
 * A change of `marginHorizontal` must be carried over to the 64 in `InfoCard`, or the card loses
 * its proportions.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 32, marginVertical: 6 },
  foot: { justifyContent: 'space-between', gap: 8 },
});
