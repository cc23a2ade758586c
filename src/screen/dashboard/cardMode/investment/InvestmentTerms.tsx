/*
 * Shows the agreement as a web page within the form's frame, and goes on once it is agreed to. The
 * terms are replaced rather than covered, so a step back from the pre-registration does not return
 * here. The confirmation page relies on this when it counts the pages to pop.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { WebPage } from '@/platform/WebPage';
import type { PageProps } from '@/state/navigation';
import { FormPage } from '../FormPage';
import { agr } from './agr';

export default function InvestmentTerms({ navigation }: PageProps<'dashbaoardInvestmentTerms'>) {
  const { t } = useTranslation();
  return (
    <FormPage
      title={t('Investment.terms')}
      buttonText={t('Investment.agree')}
      cancelText={t('Investment.cancel')}
      onConfirm={() => navigation.replace('dashbaoardPreRegistration')}
    >
      <View style={styles.sheet}>
        <WebPage html={agr} />
      </View>
    </FormPage>
  );
}

/**
 * The hidden overflow clips the web page to the rounded corners.
 */
const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.grayLightBorder,
    backgroundColor: colors.white,
  },
});
