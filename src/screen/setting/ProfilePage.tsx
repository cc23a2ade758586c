/*
 * Loads the details of a person or a company and shows them as labelled values. The kind follows
 * from the store and decides both what is requested and which pairs of fields are drawn. The
 * answer comes back through `drawerMenu.profileDetails`, while `usePageLoad` tells whether to show
 * the spinner, the retry or the details. The spinner is tested before the failure, so a new
 * attempt hides the old message.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { LoadAgain } from '@/commons/ktv/EmptyComponent';
import { Screen } from '@/commons/ktv/Screen';
import { isolateNumbers } from '@/commons/ui/isolate';
import { Row } from '@/commons/ui/Row';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { selectCId } from '@/state/selectors';
import { getProfileDetails } from '@/state/slices/drawerMenu';
import { rowList, whiteBox } from './SettingItem';

/**
 * Each inner pair makes one row: the first field is aligned to the start, the second to the end.
 * The first name of a pair is also the row's React key, so it must be unique within its kind. `as
 * const` lets the names index the details and build the `drawerMenu.` text keys. The e-mail and
 * postal address are drawn apart, since both kinds have them and they may be long.
 */
const pairs = {
  user: [
    ['nationalCode', 'customerCode'],
    ['birthDate', 'birthCertificateNumber'],
    ['mobileNumber', 'passportNumber'],
    ['phoneNumber1', 'phoneNumber2'],
  ],
  company: [
    ['registrationDate', 'businessCode'],
    ['registrationNo', 'registrationCity'],
    ['websiteAddress', 'faxAddress'],
    ['phoneNumber1', 'phoneNumber2'],
  ],
} as const;

/** What the bank knows of the person or company. Nothing of an earlier visit shows. */
export default function ProfilePage({ navigation }: PageProps<'profilePage'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Only null means a person; any other id, even 0, would count as a company.
  const kind = useAppSelector(selectCId) === null ? 'user' : 'company';
  const details = useAppSelector(({ drawerMenu }) => drawerMenu.profileDetails);
  // The thunk takes the kind of this render, so the request and the fields below agree. `load`
  // goes on to `LoadAgain` for another try.
  const { isLoading, failure, load, dialog } = usePageLoad(() => dispatch(getProfileDetails(kind)));
  // An empty or missing name gives way to the general title in the header.
  const name = kind === 'user' ? details.fullName : details.companyTitle;

  return (
    <Screen>
      <BackHeader title={name || t('drawerMenu.profileInformation')} onBack={navigation.goBack} />
      {isLoading ? (
        <Spinner style={{ flex: 1 }} />
      ) : failure ? (
        <LoadAgain {...{ failure, isLoading, load }} style={rowList} />
      ) : (
        <ScrollView contentContainerStyle={rowList}>
          {pairs[kind].map((pair) => (
            <Row key={pair[0]} style={[styles.box, { alignItems: 'flex-start' }]}>
              {pair.map((field, place) => (
                <View key={field} style={styles.field}>
                  <Label text={t(`drawerMenu.${field}`)} align={place ? 'end' : 'start'} />
                  <Value text={toFaDigit(details[field] ?? '')} align={place ? 'end' : 'start'} />
                </View>
              ))}
            </Row>
          ))}
          <View style={styles.box}>
            {(['emailAddress', 'address'] as const).map((field) => (
              <Row key={field} style={{ gap: 16 }}>
                <Label text={t(`drawerMenu.${field}`)} align="start" />
                <View style={{ flex: 1 }}>
                  <Value text={details[field]} align="end" />
                </View>
              </Row>
            ))}
          </View>
        </ScrollView>
      )}
      {dialog}
    </Screen>
  );
}

/**
 * `text` may be missing, as the e-mail and postal address are handed over just as the store has
 * them.
 */
type Line = { text?: string; align: 'start' | 'end' };

const Label = ({ text, align }: Line) => (
  <Text size={fonts.smallFont} color={colors.grayDarker} align={align}>
    {text}
  </Text>
);

/**
 * An empty text and a missing one end alike: the word for an error, in red. That is why the caller
 * can turn a missing field into an empty string before `toFaDigit`. With no details at all, a
 * person's page shows that word ten times: four pairs and the two addresses.
 */
function Value({ text, align }: Line) {
  const { t } = useTranslation();
  return (
    <Text selectable keepsDigits color={text ? colors.darkText : colors.redLabel} align={align}>
      {text ? isolateNumbers(text) : t('main.error')}
    </Text>
  );
}

/**
 * `flexGrow` and `flexShrink` let the two fields of a row share its width, and a long value gives
 * way instead of pushing its neighbour out.
 */
const styles = StyleSheet.create({
  box: { ...whiteBox, padding: 16, gap: 12 },
  field: { flexGrow: 1, flexShrink: 1, gap: 4 },
});
