import { useState } from 'react';
import { useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import type { ListedPerson } from '../../digitalChequeSlice';
import { setGuarantorsDetermination } from '../../operations';
import { usePersonForm } from '../../persons/usePersonForm';
import { inquiryByIssuer } from '../../reads';
import { useChequeOperation } from '../../useChequeOperation';
import { useLoadOrLeave } from '../useLoadOrLeave';

/** The list and the form outlast a step back to the cheque, which is inquired each time it is shown. */
export function useGuarantorDetermination() {
  const navigation = useAppNavigation();
  const sayyadId = useAppSelector(({ digitalCheque }) => digitalCheque.selectedChakadChequeSerial?.sayyadId);
  const {
    answer: cheque,
    failure,
    load: inquire,
  } = useLoadOrLeave(inquiryByIssuer, sayyadId ? { sayyadId } : undefined);
  const [step, setStep] = useState<'information' | 'guarantors'>('information');
  const [guarantors, setGuarantors] = useState<ListedPerson[]>([]);
  const form = usePersonForm();
  const operation = useChequeOperation({ onClose: () => navigation.goBack() });

  /** A person who stands in the form goes along without having been added; half a person holds all back. */
  function handleSubmitGuarantor() {
    const isListAlone = form.isEmpty && guarantors.length > 0;
    if (!cheque || !(isListAlone || form.validate())) return;
    void operation.send(
      setGuarantorsDetermination({
        sayyadId: cheque.sayadId,
        guarantors: isListAlone ? guarantors : [...guarantors, form.fields.values],
      }),
    );
  }

  function handleCancel() {
    if (operation.isSending) return;
    if (step === 'information') return navigation.goBack();
    setStep('information');
    void inquire();
  }

  return {
    hasLeaf: Boolean(sayyadId),
    cheque,
    failure,
    inquire,
    step,
    guarantors,
    form,
    operation,
    isRegisterButtonDisabled: operation.isShut || (!form.isComplete && guarantors.length === 0),
    handleContinue: () => setStep('guarantors'),
    handleAddPerson: (person: ListedPerson) => setGuarantors([...guarantors, person]),
    handleDeletePerson: ({ idCode }: ListedPerson) =>
      setGuarantors(guarantors.filter((other) => other.idCode !== idCode)),
    handleSubmitGuarantor,
    handleCancel,
  };
}
