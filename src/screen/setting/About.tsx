/*
 * Shows the app's version above the facts the bank supplies. The load puts those facts into the
 * store, from where they are read and turned into rows of label and value. While loading, the rows
 * keep their places and show spinners instead of text; after a failure a way to load again appears
 * below them.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { getVersion } from '@/api/baseUrl';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { LoadAgain } from '@/commons/ktv/EmptyComponent';
import { Screen } from '@/commons/ktv/Screen';
import { isLatinWord } from '@/commons/ui/fontStyle';
import { isolateNumbers } from '@/commons/ui/isolate';
import { Row } from '@/commons/ui/Row';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { BankLogo } from './BankLogo';
import { rowList, whiteBox } from './SettingItem';
import { settingActions } from './settingActions';

/** The app's version, and what the bank tells about itself. */
export default function About({ navigation, route }: PageProps<'about', { isDashboardSetting: boolean }>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const itemsAboutUs = useAppSelector(({ setting }) => setting.itemsAboutUs);
  // The route may come without parameters, in which case the action receives undefined.
  const { isLoading, failure, load, dialog } = usePageLoad(() =>
    dispatch(settingActions.aboutUsSummary(route.params?.isDashboardSetting)),
  );

  // The version is put first and does not depend on the bank, so there is one row even when
  // itemsAboutUs is empty. A key 'Phone' becomes the label 'Phone:', while a missing key gives an
  // empty label, not a lone colon. The version keeps its digits as written; for the bank's values
  // isLatinWord decides, and a missing value is tested as empty text. Label and value together
  // form the React key, so they should differ from row to row.
  const rows = [
    { label: t('About.appVersion'), value: getVersion(), keepsDigits: true },
    ...itemsAboutUs.map(({ key, value }) => ({
      label: key ? `${key}:` : '',
      value: isolateNumbers(value),
      keepsDigits: isLatinWord(value ?? ''),
    })),
  ];

  return (
    <Screen>
      <BackHeader title={t('About.about')} onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={rowList}>
        <View style={[whiteBox, { paddingHorizontal: 16 }]}>
          <BankLogo
            bank={t('LoginScreen.bankOlvana')}
            app={t('LoginScreen.mobileBank')}
            style={{ paddingVertical: 24 }}
          />
          {rows.map(({ label, value, keepsDigits }) => (
            <Row key={label + value} style={styles.row}>
              {isLoading ? (
                <>
                  <Spinner silent size="small" />
                  <Spinner name={label} size="small" />
                </>
              ) : (
                <>
                  <Text numberOfLines={1} style={styles.label}>
                    {label}
                  </Text>
                  <Text
                    selectable
                    keepsDigits={keepsDigits}
                    align="end"
                    color={colors.grayDarker}
                    style={{ flex: 1 }}
                  >
                    {value}
                  </Text>
                </>
              )}
            </Row>
          ))}
        </View>
        {failure ? <LoadAgain {...{ failure, isLoading, load }} /> : null}
      </ScrollView>
      {dialog}
    </Screen>
  );
}

/**
 * The label's width is capped at 60% so that a long one, cut to a single line, leaves room for the
 * value, which may wrap. Rows have a minimum height, not a fixed one, and so grow with it.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 45,
    paddingVertical: 8,
    gap: 16,
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderColor: colors.grayLightReceipt,
  },
  label: { maxWidth: '60%' },
});
