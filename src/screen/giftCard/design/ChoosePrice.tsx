/*
 * Lists the amounts a gift card can hold and goes on with the pressed one. The body gathered in
 * the earlier steps is copied with the amount and its id added, and travels to the password step
 * in the route params.
 */
import { StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { amountText } from '../useOffer';
import type { Step, Styled } from './design';
import { GiftOptionRow } from './GiftOptionRow';

/** The fourth step: what the card holds. */
export default function ChoosePrice({ navigation, route }: PageProps<'giftCardChoosingPrice', Step<Styled>>) {
  const { t } = useTranslation();
  const { type, body } = route.params ?? {};
  const amounts = useAppSelector(({ gift }) => gift.amounts);
  // There is nothing to extend without a body. The check comes after the hooks, which React needs
  // in the same order at every render.
  if (!body) return null;

  return (
    <StepPage title={t('GiftCard.choosingPrice')}>
      {amounts.map(({ id, amount }) => (
        <GiftOptionRow
          key={id}
          icon="coins"
          label={amountText(amount)}
          onPress={() =>
            navigation.navigate('giftCardPassword', {
              type,
              body: { ...body, amount, giftCardProfileAmountId: id },
            })
          }
        />
      ))}
    </StepPage>
  );
}
