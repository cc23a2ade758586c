import { FieldLink } from '@/commons/ktv/FieldLink';
import { Row } from '@/commons/ui/Row';
import { useTranslation } from '@/i18n';
import { type RouteParams, useAppNavigation } from '@/state/navigation';

/** Leads to what a card or an account may pay for one service. */
export function LimitsLink(params: NonNullable<RouteParams<'cardAccountLimits'>>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <Row>
      <FieldLink
        icon="information-outline"
        text={t('Loan.showLimits')}
        disabled={!params.accountOrCardNumber}
        onPress={() => navigation.navigate('cardAccountLimits', params)}
      />
    </Row>
  );
}
