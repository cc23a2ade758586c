/*
 * A page that takes the number of a new destination card, typed or scanned, and asks the bank for
 * its owner. The state and the inquiry live in useNewDestCard, and the page can be confirmed only
 * while there is a result. A confirmed card closes the page and goes to the caller's onSelect.
 */
import { addCardSeprator } from '@/bank/digits';
import { CardScanner } from '@/commons/ktv/CardScanner';
import { digitsField } from '@/commons/ktv/digitsField';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { PeopleDestItem } from '@/domain/people/book/PeopleDestItem';
import { fullName } from '@/domain/people/book/persons';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { FormNotice, FormPage } from '../FormPage';
import { CardInquiryResult } from './CardItem';
import type { PickerParams } from './SavedCardPicker';
import { cardNameOf } from './savedCards';
import { useNewDestCard } from './useNewDestCard';

type Props = PageProps<'dashBoardAddNewDestCard', PickerParams & { isLoan: boolean }>;

export default function AddNewDestCard({ navigation, route }: Props) {
  const { t } = useTranslation();
  const form = useNewDestCard(route.params?.isLoan ?? false, (card) => {
    // The page takes presses while it slides away.
    if (!navigation.isFocused()) return;
    // Going back has to come first. When the saved card picker opened this page, onSelect is its
    // choose function, which ignores calls unless the picker is in front; in the other order the
    // card would be dropped.
    navigation.goBack();
    route.params?.onSelect?.(card);
  });
  // An empty cardNumberError means no fault, so the inquiry button needs a number and an empty
  // error.
  const { cardNumber, cardNumberError, cardResult, cardOwner, shouldSave, lookUp } = form;

  // The notice about a present owner needs three things at once: a result, the save switch turned
  // on, and a cardOwner. With the switch off nothing would be saved, so the notice stays away.
  return (
    <FormPage title={t('Dashboard.newCardTarget')} isReady={Boolean(cardResult)} onConfirm={form.confirm}>
      <FormNotice text={t('Dashboard.enterTargetCard')} />
      <KTVTextInput
        {...digitsField()}
        maxLength={20}
        placeholder={t('Dashboard.cardNumber')}
        textContentType="none"
        input={addCardSeprator(cardNumber)}
        errorMessage={cardNumberError}
        onChangeText={form.changeNumber}
        onSubmitEditing={form.inquire}
      />
      <CardScanner onScanned={form.changeNumber} style={{ marginVertical: 0 }} />
      <KTVButton
        buttonText={t('Dashboard.inquiry')}
        disable={!cardNumber || cardNumberError !== ''}
        loading={lookUp.isLoading}
        onPress={form.inquire}
      />
      {cardResult && (
        <CardInquiryResult
          number={cardNumber}
          owner={cardNameOf(cardNumber, cardResult.shownName)}
          shouldSave={shouldSave}
          onValueChange={form.setShouldSave}
        />
      )}
      {cardResult && shouldSave && cardOwner && (
        <>
          <Text color={colors.redError}>{t('Dashboard.thisAccountSaved')}</Text>
          <PeopleDestItem
            name={fullName(cardOwner)}
            mobileNumber={cardOwner.mobileNumber}
            email={cardOwner.email}
            marksMissing
          />
        </>
      )}
      {lookUp.dialog}
    </FormPage>
  );
}
