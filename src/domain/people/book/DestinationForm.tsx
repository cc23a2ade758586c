/*
 * Provides the form for adding or changing a saved destination, and the hook that holds its two
 * texts. The editor around it calls `useDestinationFields`, passes the result in as `fields`, and
 * so can read the same number and name in `findFault` and `onSave`. The form itself keeps only the
 * number's error: confirming asks for a fault first, then either shows it or saves.
 */
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { digitsIn, getNumber } from '@/bank/digits';
import { CardScanner } from '@/commons/ktv/CardScanner';
import { FormBody } from '@/commons/ktv/FormBody';
import { HintBand } from '@/commons/ktv/HintBand';
import { KTVIcon } from '@/commons/ktv/KTVIcon';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Screen } from '@/commons/ktv/Screen';
import type { TextInput } from '@/commons/ui/TextInput';
import { colors } from '@/commons/ui/theme';
import { type TextKey, useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { type Kind, looks } from './kinds';

/** What a destination's editor is opened with. */
export type EditorParams<Type extends Kind> = {
  type: Type;
  isAdd: boolean;
  defaultNumber: string;
  defaultName: string;
  isLoan: boolean;
};

/**
 * The defaults count only on the first render, as initial state. Later changes to them do not
 * overwrite what the customer has typed.
 */
export function useDestinationFields({ defaultNumber, defaultName }: Partial<EditorParams<Kind>>) {
  // A stored IBAN may carry its "IR".
  const [number, setNumber] = useState(getNumber(defaultNumber));
  const [name, setName] = useState(defaultName ?? '');
  return { number, setNumber, name, setName };
}

type Props = {
  kind: Kind;
  /**
   * The caller owns this state, because the check and the save happen there and need the current
   * texts.
   */
  fields: ReturnType<typeof useDestinationFields>;
  maxDigits: number;
  /** Why the number can't be saved; asked at the press. */
  findFault: () => TextKey | undefined;
  onSave: () => void;
  isBusy?: boolean;
  /** Stands above the number. */
  choice?: ReactNode;
  /** Dialogs. */
  children?: ReactNode;
};

/** The page on which a destination is added or changed. */
export function DestinationForm({
  kind,
  fields,
  maxDigits,
  findFault,
  onSave,
  isBusy,
  choice,
  children,
}: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const nameField = useRef<ComponentRef<typeof TextInput>>(null);
  const [numberError, setNumberError] = useState<TextKey>();
  const { number, setNumber, name, setName } = fields;

  // Serves typing and the card scanner alike. `inField` may shape the number for display, so the
  // text is reduced to digits again before it is kept. The old error goes at once, since it was
  // about the previous number.
  function changeNumber(text: string) {
    setNumber(digitsIn(text));
    setNumberError(undefined);
  }

  // Setting the result even when it is undefined clears an earlier error. With a fault, `onSave`
  // is not called and the form is no longer ready until the number is edited; a number of the
  // wrong length, if `findFault` reports it, would thus show its text under the field.
  function onPressConfirm() {
    const fault = findFault();
    setNumberError(fault);
    if (!fault) onSave();
  }

  // While busy, the close icon turns gray and loses its handler, so the page can't be left by it
  // during a save. A name of spaces alone does not make the form ready, though the name is kept
  // untrimmed.
  return (
    <Screen>
      <HintBand text={t(looks[kind].formHint)}>
        <KTVIcon
          name="close"
          color={isBusy ? colors.grayDark : colors.blueDark}
          onPress={isBusy ? undefined : navigation.goBack}
        />
      </HintBand>
      <FormBody
        isReady={Boolean(name.trim() && number && !numberError)}
        isLoading={isBusy}
        onConfirm={onPressConfirm}
      >
        {choice}
        <KTVTextInput
          placeholder={t(`PeopleInfo.${kind}`)}
          input={looks[kind].inField(number)}
          onChangeText={changeNumber}
          errorMessage={numberError && t(numberError)}
          keyboardType="numeric"
          maxLength={maxDigits}
          returnKeyType="next"
          next={nameField}
        />
        <KTVTextInput
          Ref={nameField}
          placeholder={t('addContactDestinationList.firstName')}
          input={name}
          onChangeText={setName}
          align="start"
        />
        {kind === 'card' && <CardScanner onScanned={changeNumber} />}
      </FormBody>
      {children}
    </Screen>
  );
}
