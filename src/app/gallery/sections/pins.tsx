/*
 * Draws the card and account PIN inputs in several states for the gallery. Two small components
 * each call a PIN hook with example values and spread the fields it returns into the matching
 * input. The samples vary only the options, so hook and input are exercised together.
 */
import { View } from 'react-native';
import { TOKEN_TYPE } from '@/bank/appConstants';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { AccountPinField } from '@/domain/pin/AccountPinField';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { type AccountPinOptions, useAccountPin } from '@/domain/pin/useAccountPin';
import { type CardPinOptions, useCardPin } from '@/domain/pin/useCardPin';
import { useTranslation } from '@/i18n';
import { type Samples, State } from '../samples';

const gap = { gap: 12 };

/**
 * Takes hasButton out of the props, so the rest can go to the hook as its options.
 */
function Card({ hasButton, ...options }: Partial<CardPinOptions> & { hasButton?: boolean }) {
  const { t } = useTranslation();
  // The caller's options are spread last and win: with service="AccountSatnaOrCardShetabTransfer"
  // the card and the amount 50000 stay. An option passed as undefined would still replace its
  // default.
  const pin = useCardPin({ card: '9900111234567896', service: 'TransferMoney', amount: '50000', ...options });
  return (
    <View style={gap}>
      <CardPinFields {...pin.fields} />
      {hasButton && <KTVButton buttonText={t('main.confirm')} onPress={pin.validate} />}
    </View>
  );
}

function Account(account: NonNullable<AccountPinOptions['account']>) {
  // The number comes before the spread, so a sample can name just passwordType and tokenTypeId.
  const pin = useAccountPin({
    account: { number: '1234567890', ...account },
    service: 'BlockCheque',
    amount: 1,
  });
  return <AccountPinField {...pin.fields} />;
}

export const samples: Samples = {
  CardPinFields: () => (
    <View style={gap}>
      <Card />
      <State name="to another bank">
        <Card service="AccountSatnaOrCardShetabTransfer" hasButton />
      </State>
      <State name="atCounter">
        <Card atCounter />
      </State>
      <State name="atCounter, another bank's card">
        <Card atCounter card="6104337812045597" savedExpiry={{ year: '12', month: '12' }} />
      </State>
    </View>
  ),
  AccountPinField: () => (
    <View style={gap}>
      <State name="passwordType 3">
        <Account passwordType={3} />
      </State>
      <State name="passwordType 1, TMP">
        <Account passwordType={1} tokenTypeId={TOKEN_TYPE.TMP} />
      </State>
      <State name="passwordType 1, SFT">
        <Account passwordType={1} tokenTypeId={TOKEN_TYPE.SFT} />
      </State>
    </View>
  ),
};
