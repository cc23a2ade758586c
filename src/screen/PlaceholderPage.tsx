/*
 * Draws one and the same notice for any route, with only the toolbar's title depending on the
 * route's name. A name that the table lacks falls back to the bank's name, so a route can be led
 * here without an entry of its own. The table is typed by RouteName and TextKey, which lets the
 * compiler refuse a misspelt route or text. Nothing is read from the route's parameters.
 */
import { StyleSheet, View } from 'react-native';
import { Toolbar } from '../commons/components/Toolbar';
import { Screen } from '../commons/ktv/Screen';
import { Picture } from '../commons/ui/Picture';
import { Text } from '../commons/ui/Text';
import { colors } from '../commons/ui/theme';
import { type TextKey, useTranslation } from '../i18n';
import type { PageProps } from '../state/navigation';
import type { RouteName } from '../state/routes';

/** Of the pages that finished ones lead to; the others have the bank's name. */
const titles: { [Name in RouteName]?: TextKey } = {
  billPayment: 'dashboard.account.bill',
  chequeScreen: 'dashboard.pageTitles.cheque',
  conversations: 'Conversations.inbox',
  dashboardLogin: 'common.virtualCounter',
  dashboardPeopleList: 'common.contacts',
  dashboardReprint: 'common.transactionHistory',
  dashboardWelcome: 'common.virtualCounter',
  eCounter: 'OpenAccount.eCounter',
  etcCharge: 'ETC.etcCharge',
  newCardlessCash: 'CardLessCash.cardLessCash',
  otherServices: 'common.others',
  payLoan: 'Loan.payLoan',
  profilePage: 'common.profile',
  reports: 'common.reports',
  settings: 'common.settings',
  statement: 'dashboard.account.statement',
  transferScreen: 'dashboard.pageTitles.moneyTransfer',
  virtualCounter: 'common.virtualCounter',
};

/** Stands where a page is still to come, and accepts whatever is handed to that page. */
export default function PlaceholderPage({
  navigation,
  route,
}: PageProps<RouteName, Record<string, unknown>>) {
  // The notice is no entry of the translations: its two wordings stand in the page, and the
  // direction of the script chooses between them.
  const { t, isRtl } = useTranslation();
  return (
    <Screen>
      <Toolbar title={t(titles[route.name] ?? 'common.olvanaBank')} onBack={navigation.goBack} />
      <View style={styles.content}>
        <Picture name="SandClockIcon" size={56} color={colors.orangeTheme} />
        <Text align="center" color={colors.grayDarker}>
          {isRtl ? 'این بخش به‌زودی آماده می‌شود.' : 'This part of the app will be here soon.'}
        </Text>
      </View>
    </Screen>
  );
}

/**
 * The content takes the height that the toolbar leaves, so the picture and the text are centred in
 * that rest.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 32 },
});
