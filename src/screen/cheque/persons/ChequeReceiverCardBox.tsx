import { useState } from 'react';
import { ordinalInWords } from '@/bank/persianWords';
import { Input, OwnerCardFrame, TypeLine } from '@/commons/chequeKit/ownerCard';
import { Pressable } from '@/commons/ui/Pressable';
import type { CustomerType } from '@/domain/cheques/customerTypeSlice';
import { type TextKey, useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { SelectPersonTypeSheet } from './SelectPersonTypeSheet';
import { useNameInquiry } from './useNameInquiry';

type Props = {
  /** The position in the form, from 1. */
  receiverNumber: number;
  /** The `value` of the chosen type of person; empty while none is chosen. */
  idType?: string;
  /** The identifier: a national code, a company's code ... */
  code?: string;
  name?: string;
  /** Without any, no type can be chosen. */
  idTypeOptions?: CustomerType[];
  mappedCustomerTypes?: Record<string, CustomerType>;
  /** For each type, how the name is called and how long a full identifier is. */
  mappedNameAndCodeMaxLength?: Record<string, { name: TextKey; maxLength: number }>;
  onCustomerChange: (value: string) => void;
  onCodeChange?: (text: string) => void;
  /** Also takes the name that the bank knows for a full identifier. */
  onNameChange?: (text: string) => void;
  /** The bank is being asked for that name, or no longer. */
  onAsking?: (isAsking: boolean) => void;
  codeErrorText?: string;
  nameErrorText?: string;
  hasClose?: boolean;
  onClose?: () => void;
};

/** For a kind of person that only the bank knows. */
const LONGEST_CODE = 20;

/** The form for one receiver of a cheque. */
export function ChequeReceiverCardBox({
  receiverNumber,
  idType = '',
  code = '',
  name = '',
  idTypeOptions = [],
  mappedCustomerTypes = {},
  mappedNameAndCodeMaxLength = {},
  onCustomerChange,
  onCodeChange,
  onNameChange,
  onAsking,
  codeErrorText,
  nameErrorText,
  hasClose = false,
  onClose,
}: Props) {
  const { t, byLanguage } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const type: CustomerType | undefined = mappedCustomerTypes[idType];
  const rule = mappedNameAndCodeMaxLength[idType];

  const sayyadId = useAppSelector(({ digitalCheque }) => digitalCheque.chequeInfo.sayyadId);
  useNameInquiry({ idCode: code, idType, sayyadId }, rule?.maxLength, {
    name,
    onName: onNameChange,
    onAsking,
  });

  return (
    <OwnerCardFrame
      title={t('dashboard.cheque.receiverNumber', {
        number: byLanguage(ordinalInWords(receiverNumber), String(receiverNumber)),
      })}
      onClose={hasClose ? () => onClose?.() : undefined}
    >
      <Pressable disabled={!idTypeOptions.length} onPress={() => setOpen(true)}>
        <TypeLine text={type?.title} placeholder={t('dashboard.cheque.customerType')} />
      </Pressable>
      <Input
        label={type?.placeHolder ?? t('dashboard.cheque.nationalCodeCustomerCode')}
        value={code}
        onChangeText={onCodeChange}
        errorText={codeErrorText}
        editable={idType !== ''}
        keyboardType="numeric"
        maxLength={rule?.maxLength ?? LONGEST_CODE}
      />
      <Input
        label={t(rule?.name ?? 'dashboard.cheque.fullName')}
        value={name}
        onChangeText={onNameChange}
        errorText={nameErrorText}
        editable={idType !== ''}
      />
      <SelectPersonTypeSheet
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        onSelect={(value) => {
          onCustomerChange(value);
          setOpen(false);
        }}
      />
    </OwnerCardFrame>
  );
}
