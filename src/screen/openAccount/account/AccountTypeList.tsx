/*
 * Lets the customer pick one of the account profiles that the opener of the page hands over in the
 * route, with a search by name. Nothing is loaded or stored here: a press on a card goes through
 * `choose`, which gives the profile to the route's callback and then closes the page.
 */
import { StyleSheet } from 'react-native';
import type { AccountProfile } from '@/api/answers/openAccount';
import { rials } from '@/bank/amounts';
import { holds, toFaDigit } from '@/bank/digits';
import { SearchPage } from '@/commons/ktv/SearchPage';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';

type Choice = { onSelect: (profile: AccountProfile) => void };
type Props = PageProps<'openAccountTypeList', Choice & { list: AccountProfile[] }>;

/**
 * Looks at the profile's name alone, so a rate or a minimum balance typed into the search finds
 * nothing by itself.
 */
const byName = (profiles: AccountProfile[], term: string) =>
  profiles.filter(({ accountProfileName }) => holds(accountProfileName, term));

export default function AccountTypeList({ navigation, route }: Props) {
  const { t } = useTranslation();
  // Route parameters may be absent: then the list is empty, no callback runs, and the page can
  // still close.
  const choose = (profile: AccountProfile) => {
    route.params?.onSelect?.(profile);
    navigation.goBack();
  };
  return (
    <SearchPage
      title={t('OpenAccount.accountInfo')}
      onBack={navigation.goBack}
      items={route.params?.list ?? []}
      search={byName}
      renderItem={(item) => <AccountTypeItem item={item} onSelect={choose} />}
    />
  );
}

function AccountTypeItem({ item, onSelect }: Choice & { item: AccountProfile }) {
  const { t } = useTranslation();
  // Worked out before it is known whether there is a minimum. The line that shows it is left out
  // for null or undefined, but a minimum of 0 is still drawn.
  const least = toFaDigit(String(rials(item.openingMinBalance)), true);
  return (
    <Pressable onPress={() => onSelect(item)} style={styles.card}>
      <Text weight="Bold" color={colors.grayText} align="center">
        {item.accountProfileName}
      </Text>
      {item.openingMinBalance != null && (
        <Text size={fonts.smallFont} color={colors.orangeTheme} align="center">
          {`(${t('OpenAccount.minBalance')} ${least}\u00a0${t('main.rial')})`}
        </Text>
      )}
      <Text size={fonts.smallFont} color={colors.grayZambezi} align="center">
        {`${toFaDigit(item.interestCalcRate ?? 0)}% ${t('OpenAccount.interestCalcRate')}`}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { ...cardShadowStyle, padding: 12, gap: 4, borderRadius: 3, backgroundColor: colors.white },
});
