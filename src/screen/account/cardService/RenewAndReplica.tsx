/*
 * Draws the form that orders a renewal or a replica of a card: mobile number, branch, kind of
 * request, a reason where one is asked, and the card's PIN. The state and the submitting live in
 * useRenewAndReplica, and the page passes each change to it as a partial form. The branch is
 * picked on another page, which hands it back through onSelect. Kind and reason are picked in
 * sheets, through the local Choice.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { handleBranchInput } from '@/bank/labels';
import { EmptyState } from '@/commons/components/EmptyState';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { ChoiceSheet } from '@/commons/ktv/ChoiceSheet';
import { DashedSeprator } from '@/commons/ktv/DashedSeprator';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Picker } from '@/commons/ktv/Picker';
import { Screen } from '@/commons/ktv/Screen';
import { colors } from '@/commons/ui/theme';
import { MobileNumberField } from '@/domain/people/MobileNumberField';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import type { OwnCard } from './ownCard';
import { type RequestType, useRenewAndReplica } from './useRenewAndReplica';

type Props = PageProps<'renewAndReplica', { selectedCard: OwnCard }>;

/** Orders a new card for one that ends, or for one that is lost or broken. */
export default function RenewAndReplica({ navigation, route }: Props) {
  const { t } = useTranslation();
  const { form, change, asksReason, isFilled, pin, reasons, submit } = useRenewAndReplica(
    route.params?.selectedCard?.number,
  );
  // The key later selects the operation in renewAndReplica, while the title is what the customer
  // reads, here and on the confirmation page.
  const requestTypes: RequestType[] = [
    { key: 'renew', title: t('CardsListScreen.renew') },
    { key: 'replica', title: t('CardsListScreen.replica') },
  ];

  // The dynamic PIN stays disabled until the form is filled, and the button waits for both the
  // form and the PIN. A change of the mobile number also removes its old error, so the message
  // does not outlive the text it was about.
  return (
    <Screen>
      <BackHeader title={t('CardsListScreen.renewAndReplicaCard')} onBack={navigation.goBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <EmptyState description={t('CardsListScreen.info')} />
        <MobileNumberField
          value={form.mobileNumber}
          errorMessage={form.mobileNumberError}
          onChange={(mobileNumber) => change({ mobileNumber, mobileNumberError: undefined })}
        />
        <DashedSeprator color={colors.gray} style={styles.dashes} />
        <Picker
          placeholder={t('CardsListScreen.branch')}
          input={handleBranchInput(form.selectedBranch)}
          onPress={() =>
            navigation.navigate('branchesList', { onSelect: (selectedBranch) => change({ selectedBranch }) })
          }
        />
        <Choice
          placeholder={t('CardsListScreen.requestType')}
          options={requestTypes}
          chosen={form.requestType}
          onChoose={(requestType) => change({ requestType })}
        />
        {asksReason && (
          <Choice
            placeholder={t('CardsListScreen.reason')}
            header={t('CardsListScreen.reasonHeader')}
            options={reasons.list}
            chosen={form.reason}
            onChoose={(reason) => change({ reason })}
            onLack={reasons.load}
          />
        )}
        <DashedSeprator color={colors.gray} style={styles.dashes} />
        <CardPinFields {...pin.fields} dynPinDisabled={!isFilled} />
      </ScrollView>
      <View style={styles.foot}>
        <KTVButton buttonText={t('main.confirm')} disable={!isFilled || !pin.isComplete} onPress={submit} />
      </View>
      {reasons.dialog}
    </Screen>
  );
}

/**
 * An option needs a title and nothing else. The sheet is told the chosen one by that title, so two
 * options of one list should not share it.
 */
type ChoiceProps<Option> = {
  placeholder: string;
  header?: string;
  options: Option[];
  chosen?: Option;
  onChoose: (option: Option) => void;
  /** The field was pressed while there is nothing to choose. The sheet opens once there is. */
  onLack?: () => void;
};

/** A field whose options open in a sheet. */
function Choice<Option extends { title: string }>(props: ChoiceProps<Option>) {
  // The sheet is headed by the placeholder unless a header is given, as the request type does
  // without one.
  const { placeholder, header = placeholder, options, chosen, onChoose, onLack } = props;
  // This holds the wish to open, not what is seen: the sheet shows only while there are options as
  // well.
  const [isOpen, setOpen] = useState(false);

  function open() {
    // With an empty list the press asks for the options, and the wish to open is still set. When a
    // load turns [] into three reasons, the sheet appears without a second press. If the load
    // fails, the list is still empty, so the next press asks again.
    if (!options.length) onLack?.();
    setOpen(true);
  }

  return (
    <View>
      <Picker placeholder={placeholder} input={chosen?.title} onPress={open} />
      <ChoiceSheet
        isOpen={isOpen && options.length > 0}
        header={header}
        items={options}
        nameOf={({ title }) => title}
        chosenName={chosen?.title}
        onChoose={onChoose}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { padding: 16, gap: 14 },
  dashes: { marginHorizontal: 0, marginBottom: 0 },
  foot: { padding: 16 },
});
