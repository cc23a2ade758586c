/*
 * Lists the two loan calculators as rows, and a press on a row opens the page of that calculator.
 */
import { SettingItem } from '@/commons/components/SettingItem';
import { Picture } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { FacilityPage } from './FacilityPage';

/**
 * These are route names and parts of text keys at once: 'morvakCalculator' opens that page and
 * takes its label from 'loan.morvakCalculatorTitle'. A new entry needs both, and `as const` lets
 * the compiler check them.
 */
const calculators = ['morvakCalculator', 'pelisaCalculator'] as const;

export default function FacilityCalculators({ navigation }: PageProps<'facilityCalculators'>) {
  const { t } = useTranslation();
  return (
    <FacilityPage title={t('loan.facilityScoreCalculation')} hint={t('loan.facilityScoreCalculationHint')}>
      {calculators.map((route) => (
        <SettingItem
          key={route}
          label={t(`loan.${route}Title`)}
          icon={<Picture name="DashboardFacilitiesIcon" color={colors.grayDarkIcon} />}
          onPress={() => navigation.navigate(route)}
        />
      ))}
    </FacilityPage>
  );
}
