/*
 * Lays out the form for a person's names, mobile number and e-mail, while the values and their
 * checks live in the `fields` that the caller made with `usePersonFields`. Pressing the button
 * runs `validate`, which stores the faults for the inputs to show, and `onSave` follows only if
 * there are none.
 */
import type { ReactNode } from 'react';
import { mobileIn } from '@/bank/digits';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { FormBody } from '@/commons/ktv/FormBody';
import { HintBand } from '@/commons/ktv/HintBand';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Screen } from '@/commons/ktv/Screen';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import type { usePersonFields } from './usePersonFields';

type Props = {
  /**
   * The caller owns this state, so its `onSave` can read the typed `contact` from the same object.
   */
  fields: ReturnType<typeof usePersonFields>;
  /**
   * Limits each of the two names by itself, not their sum; without it they have no limit.
   */
  longestName?: number;
  /** What the page asks beyond the two names. */
  isReady?: boolean;
  isBusy?: boolean;
  /** Called once all fields have passed. */
  onSave: () => void;
  /** Dialogs. */
  children?: ReactNode;
};

/** The page on which a person is added or edited. */
export function PersonForm({ fields, longestName, isReady = true, isBusy, onSave, children }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // `hasNames` only enables the button, and `validate` has the last word: a first name of one
  // space enables it, but is trimmed to nothing on the press and reported.
  const { field, hasNames, validate } = fields;

  return (
    <Screen>
      <BackHeader
        title={t('addContactDestinationList.addContactDestination')}
        onBack={navigation.goBack}
        isHeld={isBusy}
      />
      <HintBand text={t('addContactDestinationList.pleaseEnterInformation')} />
      <FormBody
        buttonText={t('addContactDestinationList.confirm')}
        isReady={hasNames && isReady}
        isLoading={isBusy}
        onConfirm={() => validate() && onSave()}
      >
        <KTVTextInput {...field('firstName')} align="start" maxLength={longestName} />
        <KTVTextInput {...field('lastName')} align="start" maxLength={longestName} />
        <KTVTextInput {...field('mobileNumber')} keyboardType="numeric" maxLength={11} reads={mobileIn} />
        <KTVTextInput {...field('email')} keyboardType="email-address" />
      </FormBody>
      {children}
    </Screen>
  );
}
