import { useState } from 'react';
import { addCardSeprator, digitsIn } from '@/bank/digits';
import { CardScanner } from '@/commons/ktv/CardScanner';
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { useTranslation } from '@/i18n';
import { textOf } from '@/state/askBank';
import type { PageProps } from '@/state/navigation';
import { secureStorage } from '@/storage';
import { cardHolderInquiry } from '../dalviraActions';
import { FormPage } from '../FormPage';

type Props = PageProps<'dalviraAddNewCard', { setCardNumber: (cardNumber: string) => void }>;

/** By which the bank knows the token among those who ask. */
const APP_ID = 7;
const CARD_LENGTH = 16;

/** Without a login the card is typed or scanned, and the bank says whether it is this phone's owner's. */
export default function DalviraAddNewCard({ navigation, route }: Props) {
  const { t } = useTranslation();
  const [cardNumber, setCardNumber] = useState('');
  const [isLoading, setLoading] = useState(false);
  const [error, setError] = useState('');

  const goToConfirm = async (pan: string) => {
    setCardNumber(pan);
    setLoading(true);
    try {
      const nationalCode = await secureStorage.getItem('nationalCode');
      const customerCode = await secureStorage.getItem('customerCode');
      await cardHolderInquiry(pan, nationalCode, customerCode, APP_ID);
      if (!navigation.isFocused()) return;
      route.params?.setCardNumber?.(pan);
      navigation.goBack();
    } catch (failure) {
      setError(textOf(failure));
    } finally {
      setLoading(false);
    }
  };

  return (
    <FormPage
      title={t('Dalvira.addNewCard')}
      confirm={{
        disable: cardNumber.length < CARD_LENGTH,
        loading: isLoading,
        onPress: () => goToConfirm(cardNumber),
      }}
    >
      <KTVTextInput
        input={addCardSeprator(cardNumber)}
        onChangeText={(text) => setCardNumber(digitsIn(text))}
        placeholder={t('Dalvira.card')}
        keyboardType="numeric"
        maxLength={CARD_LENGTH}
      />
      <CardScanner onScanned={(text) => goToConfirm(digitsIn(text))} style={{ marginVertical: 0 }} />
      <FailureDialog text={error} onDismiss={() => setError('')} />
    </FormPage>
  );
}
