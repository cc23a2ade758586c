/*
 * Draws the page on which a holder locks a digital cheque. HolderFlow inquires the cheque, and
 * `detourOf` turns one that is already locked over to the unlocking page. Otherwise ConfirmLocking
 * takes the choice about bouncing and an optional IBAN, and sends them with the data that the
 * inquiry brought, so nothing about the cheque is typed twice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { chakadCodes } from '@/bank/chakadCodes';
import { CheckboxItem } from '@/commons/components/CheckboxItem';
import { Picture } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { settings } from '@/platform/settings';
import type { PageProps } from '@/state/navigation';
import { setLockChequeForCashing } from '../../operations';
import { IbanField } from '../../pieces/fields';
import type { HandOver } from '../../reads';
import { ConfirmTransaction, type LastStepProps } from './ConfirmTransaction';
import { HolderFlow } from './HolderFlow';
import { useHolderIban } from './useHolderIban';

/** Locks a digital cheque for cashing. */
export default function ChequeLocking({ navigation, route }: PageProps<'chequeLocking', HandOver>) {
  // The detour is worked out from the bank's answer, so it can't appear before the inquiry is
  // done.
  return (
    <HolderFlow
      title="dashboard.cheque.chequeLocking"
      notice="dashboard.cheque.lockingChequeDescription"
      handedOver={route.params?.sayadId}
      detourOf={({ locked, sayadId }) =>
        locked === chakadCodes.lock.locked
          ? {
              text: 'dashboard.cheque.lockingChequeDescriptionErr',
              button: 'dashboard.cheque.chequeUnLocking',
              // `replace` puts the unlocking page in this one's place, so going back from there
              // doesn't return to a lock page that no longer fits. The id goes along, so that it
              // needn't be typed again.
              onPress: () => navigation.replace('chequeUnLocking', { sayadId }),
            }
          : undefined
      }
      LastStep={ConfirmLocking}
    />
  );
}

/**
 * The codes are what goes out as `bounceCheque`: 1 for the first choice and 0 for the second. `as
 * const` keeps labels and icon names as literal types instead of plain strings.
 */
const bounceChoices = [
  { code: 1, label: 'dashboard.cheque.chequeBounce', icon: 'ReturnChequeIcon' },
  { code: 0, label: 'dashboard.cheque.noChequeBounce', icon: 'ChequeConfirmIcon' },
] as const;

function ConfirmLocking({ cheque, onLeave }: LastStepProps) {
  const { t } = useTranslation();
  // The IBAN is optional here: no `isReady` is passed, and `validate` accepts an empty field, so
  // `holderIban` may go out as ''. A filled field must still pass the check before anything is
  // sent.
  const iban = useHolderIban();
  // Starting at 0 means that one choice is marked from the beginning and there is no unanswered
  // state to check. Pressing the marked choice again sets the same code and changes nothing.
  const [bounceCheque, setBounceCheque] = useState(0);
  return (
    <ConfirmTransaction
      cheque={cheque}
      notice="dashboard.cheque.management.lockingChequeDescription"
      rows={['sayadId', 'dueDate', ['amount', 'common.amount']]}
      button="dashboard.cheque.management.lock"
      validate={iban.validate}
      operation={() =>
        setLockChequeForCashing({
          sayyadId: cheque.sayadId,
          serialNo: cheque.serialNo,
          fromIban: cheque.fromIban,
          cashingAmount: cheque.amount,
          cashingDueDate: cheque.dueDate,
          chequeType: cheque.chequeType,
          chequeMedia: cheque.chequeMedia,
          holderIban: iban.digits,
          holders: cheque.holders,
          cashierBranchCode: settings.cashierBranchCode,
          bounceCheque,
        })
      }
      onLeave={onLeave}
    >
      <View role="radiogroup" style={styles.choices}>
        {bounceChoices.map(({ code, label, icon }) => (
          <CheckboxItem
            key={code}
            label={t(label)}
            icon={<Picture name={icon} color={colors.grayDarkIcon} />}
            value={code === bounceCheque}
            onPress={() => setBounceCheque(code)}
          />
        ))}
      </View>
      <IbanField takesLonger label={t('dashboard.cheque.destinationIbanOptional')} {...iban.field} />
    </ConfirmTransaction>
  );
}

const styles = StyleSheet.create({
  choices: {
    gap: 16,
    marginBottom: 12,
    paddingHorizontal: 10,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderColor: colors.grayLightBorder,
  },
});
