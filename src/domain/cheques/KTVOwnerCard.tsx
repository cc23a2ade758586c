/*
 * Draws the type, identifier and name of one person on a cheque, plus transfer and date rows when
 * given. It has no state: edits go out through the callbacks and show only once the owner passes
 * the new values back. The chosen type decides the identifier's label, length and check, and the
 * label of the name.
 */
import { ACCEPT_TRANSFER, labelOf } from '@/bank/chequeLabels';
import { getDateFromString } from '@/bank/dates';
import { digitsIn } from '@/bank/digits';
import { checkMeli } from '@/bank/nationalCode';
import { Input, OwnerCardFrame, TypeLine } from '@/commons/chequeKit/ownerCard';
import { Menu } from '@/commons/ui/Menu';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { mappedNameAndCodeMaxLength } from './idCodes';

type Props = {
  title: string;
  /** The `value` of the person's type. The card keeps nothing: its owner passes back what `setIdType` tells. */
  idType?: string | number | null;
  /** Names the type by its title instead; any other text stands in the type's line. */
  customerTypePlaceholder?: string;
  /** The identifier. */
  input1?: string | null;
  /** The name. */
  input2?: string | null;
  onChangeText1?: (code: string) => void;
  onChangeText2?: (name: string) => void;
  setIdType?: (value: string) => void;
  close?: () => void;
  /**
   * Shown under the name as it is given, whereas the identifier's error is worked out here.
   */
  error2?: string;
  /**
   * Takes away the menu and locks both fields, but a wrong identifier is still marked.
   */
  disable?: boolean;
  /** As the number 0 it shows no row, as the text "0" it does. */
  acceptTransfer?: string | number | null;
  lastActionDate?: string | null;
};

/**
 * Serves both as the least length for types other than 1 and 2 and as the input's limit where the
 * type has none of its own.
 */
const FOREIGN_CODE_LENGTH = 12;

/**
 * Type 1 has to pass `checkMeli`, type 2 just has to be filled in, and the others need the full
 * length: for type 3, 11 characters fail and 12 pass.
 */
function isCodeRight(type: number, code: string) {
  if (type === 1) return checkMeli(code);
  return type === 2 ? code !== '' : code.length >= FOREIGN_CODE_LENGTH;
}

/** One person on a paper cheque, to be entered or only read. A wrong identifier is marked, no more. */
export function KTVOwnerCard({
  title,
  idType,
  customerTypePlaceholder,
  input1,
  input2,
  onChangeText1,
  onChangeText2,
  setIdType,
  close,
  error2,
  disable = false,
  acceptTransfer,
  lastActionDate,
}: Props) {
  const { t, isRtl } = useTranslation();
  const customerTypes = useAppSelector(({ customerType }) => customerType.objects);
  // A matching title wins over `idType`. Values are compared as numbers, so "2" and 2 are the same
  // type. An undefined `idType` becomes NaN, which equals nothing, and leaves the type open.
  const client =
    customerTypes.find((type) => type.title === customerTypePlaceholder) ??
    customerTypes.find(({ value }) => Number(value) === Number(idType));
  // NaN while no type is found; the length lookup below then falls back to 12.
  const type = Number(client?.value);
  const code = input1 ?? '';
  // Nothing can be typed before the type is known, as the identifier's check depends on it.
  const editable = !disable && client !== undefined;

  // Built once for both cases: drawn bare on a disabled card, or as what opens the menu.
  const typeLine = (
    <TypeLine
      text={client?.title ?? customerTypePlaceholder}
      placeholder={t('ChequeScreen.clientType')}
      isFixed={disable}
    />
  );

  return (
    <OwnerCardFrame title={title} onClose={close} fromLeft={!isRtl}>
      {disable ? (
        typeLine
      ) : (
        <Menu
          items={customerTypes.map((one) => ({ title: one.title, onPress: () => setIdType?.(one.value) }))}
        >
          {typeLine}
        </Menu>
      )}
      <Input
        fromLeft={!isRtl}
        label={client?.placeHolder || t('ChequeScreen.nationalCode')}
        value={code}
        onChangeText={(text) => onChangeText1?.(digitsIn(text))}
        errorText={client && !isCodeRight(type, code) ? t('ChequeScreen.idCodeErr') : undefined}
        editable={editable}
        keyboardType="numeric"
        maxLength={mappedNameAndCodeMaxLength[type]?.maxLength ?? FOREIGN_CODE_LENGTH}
      />
      <Input
        fromLeft={!isRtl}
        label={t(type === 2 ? 'ChequeScreen.companyName' : 'ChequeScreen.name')}
        value={input2 ?? ''}
        onChangeText={onChangeText2}
        errorText={error2}
        editable={editable}
      />
      {!!acceptTransfer && (
        <Input
          fromLeft={!isRtl}
          label={t('ChequeScreen.acceptTransfer')}
          value={labelOf(ACCEPT_TRANSFER, acceptTransfer, t)}
        />
      )}
      {!!lastActionDate && (
        <Input
          fromLeft={!isRtl}
          label={t('ChequeScreen.lastActionDate')}
          value={getDateFromString(lastActionDate)}
        />
      )}
    </OwnerCardFrame>
  );
}
