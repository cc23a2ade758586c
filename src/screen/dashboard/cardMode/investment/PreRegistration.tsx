/*
 * Asks for a national code and a birth date, finds the shareholder they belong to, and takes the
 * answer on to the completion form. useDigitFields holds the values and the marks, useLookUp the
 * request, its loading state and its dialog. The checks come first, so the bank is asked only with
 * a code and a date that passed them.
 */
import { StyleSheet, View } from 'react-native';
import { checkMeli } from '@/bank/nationalCode';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useLookUp } from '@/domain/asking/useLookUp';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { FormNotice, FormPage } from '../FormPage';
import { findShareholder, isBirthDate } from './registration';
import { useDigitFields } from './useDigitFields';

const DATE_ERROR = 'خطا در درج تاریخ تولد \n نمونه قابل قبول ۱۳۷۰/۰۱/۰۱';

export default function PreRegistration({ navigation }: PageProps<'dashbaoardPreRegistration'>) {
  const { t } = useTranslation();
  // The numbers are the digits each field has room for. Fewer will do for a month or a day, such
  // as 4 for the fourth month.
  const { values, isFilled, field, mark } = useDigitFields({
    nationalCode: 10,
    birthYear: 4,
    birthMonth: 2,
    birthDay: 2,
  });
  const lookUp = useLookUp(values);

  function confirm() {
    // Runs before the date is tested, so a wrong code is marked even when the dialog about the
    // date opens as well. A right code gives false, which stands for no error.
    const isCodeRight = mark({
      nationalCode: !checkMeli(values.nationalCode) && t('ActivationScreen.notValidCustomerCodeError'),
    });
    // The date is spread over three fields, so its error goes to the look-up's dialog and marks
    // none of them.
    if (!isBirthDate(values)) lookUp.fail(DATE_ERROR);
    else if (isCodeRight)
      lookUp.run(
        () => findShareholder(values.nationalCode, values),
        (regParams) => navigation.navigate('dashbaoardInfoCompletion', { regParams }),
      );
  }

  return (
    <FormPage
      title={t('Investment.registration')}
      isReady={isFilled}
      isLoading={lookUp.isLoading}
      onConfirm={confirm}
    >
      <FormNotice text={t('Investment.enterInfo')} />
      <KTVTextInput {...field('nationalCode', 'birthYear')} placeholder={t('ActivationScreen.nationCode')} />
      <Text weight="Bold" color={colors.grayText}>
        {t('Investment.birthDate')}
      </Text>
      {/* A date runs from left to right in both languages. */}
      <View style={styles.date}>
        <KTVTextInput {...field('birthYear', 'birthMonth')} placeholder="سال" style={styles.year} />
        <KTVTextInput {...field('birthMonth', 'birthDay')} placeholder="ماه" style={styles.part} />
        <KTVTextInput {...field('birthDay')} placeholder="روز" style={styles.part} />
      </View>
      {lookUp.dialog}
    </FormPage>
  );
}

/**
 * The year has 1.5 of 3.5 shares, about 43 percent of the width left after the gaps.
 */
const styles = StyleSheet.create({
  date: { flexDirection: 'row', gap: 8 },
  year: { flex: 1.5 },
  part: { flex: 1 },
});
