/*
 * Lays out the transfer page: both ends with their lines, the fields, and the confirmation sheet
 * and dialog. `useSmartTransfer` supplies the state and the actions, and this component hands each
 * part its share. The page around it can clear the form through `ref`, and can raise `hasIntent`
 * to have the destination picker opened as soon as a source is there.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { IdentityPicker } from '@/commons/components/IdentityPicker';
import { useAppNavigation } from '@/state/navigation';
import { ConfirmTransactionModal } from './ConfirmTransactionModal';
import { OwnerLine, SourceBalance } from './EndLines';
import { TransferFields } from './TransferFields';
import { useSmartTransfer } from './useSmartTransfer';

export type SmartTransferHandle = { clearSmartTransfer: () => void };

type Props = {
  ref: Ref<SmartTransferHandle>;
  /** A tile has sent the customer here to choose a destination for its account or card. */
  hasIntent: boolean;
  /**
   * The parent has to lower `hasIntent` here; if it stayed raised, clearing the source and
   * choosing another would open the picker again.
   */
  onIntentMet: () => void;
};

/** One form for every transfer: its two ends decide which kind it is. */
export function SmartTransfer({ ref, hasIntent, onIntentMet }: Props) {
  const navigation = useAppNavigation();
  const form = useSmartTransfer();
  const { ends, confirmation } = form;
  const { source, destination } = ends;

  // Without a dependency list the handle is renewed on each render, so it calls the current reset.
  useImperativeHandle(ref, () => ({ clearSmartTransfer: form.resetSmartTransferMoney }));

  const pickDestination = () => navigation.navigate('destinationTransferPicker');
  const meetIntent = useEffectEvent(() => {
    onIntentMet();
    pickDestination();
  });
  // The tile's source may come a moment after its intent.
  const isIntentDue = hasIntent && Boolean(source.entity);
  // Runs when the flag changes, so a different source entity under the same intent opens no second
  // picker.
  useEffect(() => {
    if (isIntentDue) meetIntent();
  }, [isIntentDue]);

  // The `key` on `SourceBalance` mounts it afresh for each source, which keeps one account's
  // failed balance from showing under another.
  return (
    <>
      <ScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
      >
        <IdentityPicker
          selectedIdentity={source}
          onPress={() => navigation.navigate('sourceTransferPicker')}
          showClear
          onClearPressed={form.handelClearSelectedSource}
        />
        <SourceBalance key={source.key} source={source} />
        <IdentityPicker
          selectedIdentity={destination}
          onPress={pickDestination}
          showClear
          onClearPressed={form.handelClearSelectedDestination}
        />
        <OwnerLine {...ends} />
        <TransferFields ref={form.fields} form={form} />
      </ScrollView>
      <ConfirmTransactionModal {...confirmation.sheet} />
      {confirmation.dialog}
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
});
