/*
 * Drives the page on which the customer picks an account profile, an amount and whether to have a
 * card. The profiles load with the page and are handed to a list page, whose choice comes back
 * into the store as seporde. The amount stays in local state until it has passed confirm and the
 * sheet has been accepted; only confirmData writes it to the store and moves on to the rules.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { AccountProfile } from '@/api/answers/openAccount';
import { findBrokenBound } from '@/bank/amounts';
import { addCommas } from '@/bank/digits';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { useAsking } from '@/commons/ktv/useAsking';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { getAccountType } from '../openAccountActions';
import { useSteps } from '../pieces/useSteps';
import { changeOpenAccount } from '../stepActions';
import { feesOf } from './costs';
import { useConfigs } from './useConfigs';

export function useAccountChoice() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const opening = useAppSelector(({ openAccount }) => openAccount);
  const max = useConfigs().configs?.openAccountMaxAmount;
  const steps = useSteps();
  const asking = useAsking();
  const [profiles, setProfiles] = useState<AccountProfile[]>();
  const [amount, setAmount] = useState('');
  const [isSheetOpen, setSheetOpen] = useState(false);
  const { seporde } = opening;

  async function loadProfiles() {
    // An answer without a list counts as an empty list that has loaded. Only a throw before
    // setProfiles leaves profiles undefined, and that is what makes pickProfile ask again.
    const list = (await dispatch(getAccountType()))?.accountProfileResult ?? [];
    setProfiles(list);
    return list;
  }
  const { isLoading, failure } = usePageLoad(loadProfiles);

  // The account is opened where its documents are fetched.
  useOnOpen(() => dispatch(changeOpenAccount({ deliveryBranch: { ...opening.docDeliveryBranch } })));

  const showProfiles = (list: AccountProfile[]) =>
    navigation.navigate('openAccountTypeList', {
      list,
      onSelect: (profile) => dispatch(changeOpenAccount({ seporde: profile })),
    });

  /** A list that has failed to load is asked for again. */
  function pickProfile() {
    Keyboard.dismiss();
    if (profiles) showProfiles(profiles);
    else
      asking.run(async () => {
        // Taken from the return value, because the profiles in this closure are still those from
        // before setProfiles.
        const list = await loadProfiles();
        // Asked after the wait, since the customer may have moved on while the list was loading.
        if (steps.isOpen()) showProfiles(list);
      });
  }

  // Worked out on each render, so that it follows the typing. confirm reads the same text as its
  // verdict, so an empty string has to keep meaning that the maximum is respected.
  const amountError = findBrokenBound(amount, { max })
    ? t('OpenAccount.openAccountMaxAmount', { openAccountMaxAmount: addCommas(max) })
    : '';

  function confirm() {
    Keyboard.dismiss();
    // The minimum belongs to the chosen profile and is undefined until there is one. The checks
    // run in the order minimum, maximum, profile, and only the first that fails is told.
    const min = seporde?.openingMinBalance;
    if (findBrokenBound(amount, { min }))
      asking.fail(t('OpenAccount.minAmountErr', { minAmount: String(min) }));
    else if (amountError) asking.fail(amountError);
    else if (!seporde?.accountProfileName) asking.fail(t('OpenAccount.emptyFormErr'));
    else setSheetOpen(true);
  }

  function confirmData() {
    setSheetOpen(false);
    // This is the sum of the profile's fees, not its openingMinBalance. feesOf adds in bigint,
    // which JSON.stringify refuses, so the store is given a plain number.
    const minAmount = Number(feesOf(opening).sum);
    dispatch(changeOpenAccount({ feeAmount: amount, minAmount, accountUsageId: seporde?.accountUsages }));
    navigation.navigate('openAccountRules', { type: 'acc' });
  }

  return {
    opening,
    amount,
    setAmount,
    amountError,
    pickProfile,
    whyNoProfiles: profiles ? '' : failure,
    askForCard: (getCard: boolean) => dispatch(changeOpenAccount({ getCard })),
    confirm,
    isSheetOpen,
    closeSheet: () => setSheetOpen(false),
    confirmData,
    toOverview: steps.toOverview,
    isLoading: isLoading || asking.isBusy,
    dialog: asking.dialog,
  };
}
