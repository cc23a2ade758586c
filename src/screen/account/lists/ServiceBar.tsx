/*
 * Draws a strip of five buttons for one account or card, and works out from the services listed on
 * the item which of them can be pressed. Asking for the balance and opening the list of further
 * services are left to callbacks of the parent, while statement, transfer and bill navigate from
 * here. The transfer also puts the item in the store before it navigates, so the source is chosen
 * by the time its page opens.
 */
import { StyleSheet } from 'react-native';
import { KTVIconButton } from '@/commons/ktv/KTVIconButton';
import type { PictureName } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { useSpin } from '@/commons/ui/useSpin';
import { chooseTransferSource } from '@/domain/pickers/chooseTransfer';
import { cardiTransferActions, selectAccountSource, selectHavaleSource } from '@/domain/pickers/selections';
import { hasOnlyEnabled, hasService } from '@/domain/records/records';
import { type TextKey, useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { ListItemProps } from './ListItem';

type Props = Pick<
  ListItemProps,
  'kind' | 'item' | 'navigation' | 'getBalanceLoading' | 'showServicesModal'
> & {
  /** Missing where the bank tells no balance. */
  askBalance?: () => void;
};

export const BAR_HEIGHT = 70;

type BarButton = { icon: PictureName; text: TextKey; enabled: boolean; onPress?: () => void };

/** What can be done with an account or a card, under its row. */
export function ServiceBar(props: Props) {
  const { kind, item, navigation, askBalance, getBalanceLoading, showServicesModal } = props;
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Spread into the style of the refresh icon alone, so the other four stay still while a balance
  // loads.
  const turning = useSpin(getBalanceLoading);

  // The order matters: chooseTransferSource begins the transfer anew, so the selections have to
  // follow it, and the navigation comes last. An account fills two selections, a card one. The
  // test of the list pages checks this sequence of actions.
  const transfer = () => {
    // The copy carries accountName as its name and lifts typeString out of the category, leaving
    // it undefined for an item without one. The item's own name travels separately, as the last
    // argument.
    const entity = { ...item, name: item.accountName, typeString: item.category?.typeString };
    chooseTransferSource(kind, entity, { dispatch }, item.name);
    if (kind === 'card') dispatch(cardiTransferActions.selectCardSource(item));
    else {
      dispatch(selectAccountSource(item));
      dispatch(selectHavaleSource(item));
    }
    navigation.navigate('transferScreen', { tabIndex: 'smartTransfer', type: kind });
  };

  // The icon doubles as the React key below, so no two buttons may share one.
  const buttons: BarButton[] = [
    {
      icon: 'refresh',
      text: 'listItem.balance',
      enabled: askBalance !== undefined && !getBalanceLoading,
      onPress: askBalance,
    },
    {
      icon: 'statement',
      text: 'listItem.factor',
      enabled: hasOnlyEnabled(item, 'Card_Statement', 'Account_Statement'),
      onPress: () => navigation.navigate('statement', { selectedAccount: item }),
    },
    {
      icon: 'hand_box',
      text: 'listItem.moneyTransfer',
      enabled: hasService(item, ...transfers),
      onPress: transfer,
    },
    {
      icon: 'payment',
      text: 'listItem.bill',
      enabled: hasOnlyEnabled(item, 'Card_BillPayment', 'Account_BillPayment'),
      onPress: () => navigation.navigate('billPayment', { item }),
    },
    {
      icon: 'dots',
      text: 'listItem.more',
      enabled: (item.services ?? []).length > 0,
      // Hands over the id alone, so the parent has to look the item up itself.
      onPress: () => showServicesModal(item.id),
    },
  ];

  return (
    <Row style={styles.bar}>
      {buttons.map(({ icon, text, enabled, onPress }) => (
        <KTVIconButton
          key={icon}
          icon={icon}
          text={t(text)}
          accessibilityLabel={t(text)}
          disable={!enabled}
          onPress={onPress}
          iconStyle={icon === 'refresh' ? { ...flat, ...turning } : flat}
          style={styles.button}
        />
      ))}
    </Row>
  );
}

/** The services that each allow a transfer. */
const transfers = [
  'Card_Transfer',
  'Card_ShetabTransfer',
  'Account_Transfer',
  'Self_Account_Transfer',
  'Account_ShetabTransfer',
  'Account_PayaTransfer',
  'Account_RegisterStandingOrder',
];

/** Leaves room for the label. */
const flat = { margin: 0 };

/**
 * Five buttons of 20% fill the row exactly; another button needs a smaller share for all of them.
 */
const styles = StyleSheet.create({
  bar: { height: BAR_HEIGHT },
  button: { width: '20%', height: 55 },
});
