/*
 * Collects the receivers on a list of cards, one box for each, with a button that adds another.
 * `useReceiverInformation` owns the cards, their messages and the requests behind them, and is
 * given `onSubmit` to lead on from here. The same component serves as a step of the registration
 * and, through the default export, as a screen of its own; the two differ in what `onSubmit` does.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { EmptyState } from '@/commons/components/EmptyState';
import { useTranslation } from '@/i18n';
import { type PageProps, useAppNavigation } from '@/state/navigation';
import { ChequeReceiverCardBox } from '../../persons/ChequeReceiverCardBox';
import { CreateNewPersonButton } from '../../persons/CreateNewPersonButton';
import { ChequePage, Step } from '../../pieces/ChequePage';
import { Waiting } from '../../pieces/Waiting';
import { useReceiverInformation } from './useReceiverInformation';

/** The second page of a registration: who may cash the cheque. */
export function ReceiverInformation({ onSubmit }: { onSubmit: () => void }) {
  const { t } = useTranslation();
  // Taken from the hook and not from props, as the registration renders this component without
  // handing it a `navigation`.
  const navigation = useAppNavigation();
  // `loading` covers the kinds of persons as well as a name being asked for a changed code, and
  // locks both buttons meanwhile. `showsErrors` is about messages on display: adding a card hides
  // them and frees the submit button until the next change.
  const { boxes, loading, showsErrors, handleAddNewReceiver, submit } = useReceiverInformation(onSubmit);

  return (
    <ChequePage title={t('dashboard.cheque.registerCheque')}>
      <Step
        followsEnd
        footer={
          <ButtonsSection
            submitText={t('dashboard.cheque.submitAndRegisterCheque')}
            disabled={loading || showsErrors}
            cancelDisabled={loading}
            onSubmit={submit}
            onCancel={() => navigation.goBack()}
          />
        }
      >
        <EmptyState type="info" description={t('dashboard.cheque.registerChequeReceiverDescription')} />
        <View style={styles.cards}>
          {boxes.map(({ id, ...box }) => (
            <ChequeReceiverCardBox key={id} {...box} hasClose />
          ))}
          <CreateNewPersonButton title={t('dashboard.cheque.newReceiver')} onPress={handleAddNewReceiver} />
        </View>
      </Step>
      <Waiting isOpen={loading} />
    </ChequePage>
  );
}

/** By itself it stores the receivers for the next registration, and closes. */
export default function ReceiverInformationScreen({ navigation }: PageProps<'receiverInformation'>) {
  return <ReceiverInformation onSubmit={() => navigation.goBack()} />;
}

const styles = StyleSheet.create({
  cards: { paddingTop: 12, gap: 12 },
});
