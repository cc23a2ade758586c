import { useEffect, useState } from 'react';
import { onTokensChange, readTokens } from '@/domain/pin/token/tokenStore';
import type { DalviraTokenRecord } from '@/domain/pin/token/tokenTypes';
import { firstOfEach } from '@/state/firstOfEach';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { toLogin, useAppNavigation, useBackKey } from '@/state/navigation';
import { useBackgroundLogout } from '@/state/useBackgroundLogout';
import { plainStorage } from '@/storage';
import { dalviraActionCreators } from '../dalvira2Slice';
import { forgetTokenKey, getTabs, type Source } from '../dalviraActions';
import type { IsShown } from '../ownership';

const isAny = () => true;

/** The tabs, the tokens of this phone, and the ways on. A new token is offered for `cardNumber`. */
export function useTokenList(source: Source, cardNumber?: string, isShown: IsShown = isAny) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const listed = useAppSelector(({ dalvira }) => dalvira.tabs);
  const [shown, show] = useState(listed);
  const [tokens, setTokens] = useState<DalviraTokenRecord[]>();
  const [chosenId, chooseTab] = useState<number>();
  const [optionModal, setOptionModal] = useState(false);
  // Tabs on show keep their places, lest a tap delete another token: what the bank adds goes behind them.
  if (!tokens && shown !== listed) show(listed);
  const tabs = firstOfEach([...listed, ...shown].reverse(), 'id');
  const selected = tabs.find(({ id }) => id === chosenId) ?? tabs[0];
  const tokenType = selected.key;

  // The pages of the gate lie under this one; nobody shall return to them.
  const goBack = () => (source ? navigation.goBack() : navigation.reset(toLogin));
  useBackKey({ isHeld: !source, onPress: goBack });
  useBackgroundLogout();

  useEffect(() => void dispatch(getTabs()), [dispatch]);
  useEffect(() => {
    const refreshTokens = async () => setTokens((await readTokens()).filter(isShown));
    refreshTokens();
    return onTokensChange(refreshTokens);
  }, [isShown]);
  useEffect(() => {
    if (!source) plainStorage.setItem('isNotFirstTimeOpenDalvira', true).catch(() => {});
  }, [source]);

  const handleHaveToken = () => {
    setOptionModal(false);
    navigation.navigate('dalviraAddToken', { tokenType, source });
  };
  const handleNeedNewToken = () => {
    setOptionModal(false);
    dispatch(dalviraActionCreators.sendActivationCode(false));
    navigation.navigate('dalviraTokenActivation', { tokenType, source, cardNumber });
  };
  const handleFloatIconPress = () => {
    dispatch(forgetTokenKey());
    if (source && tokenType === 'pin2') setOptionModal(true);
    else handleHaveToken();
  };

  return {
    /** In reading order. */
    tabs,
    selected,
    chooseTab,
    /** Undefined until the phone has read them. */
    tokens,
    canAdd: Boolean(source) || tokenType !== 'account',
    handleFloatIconPress,
    sheet: {
      isOpen: optionModal,
      onClose: () => setOptionModal(false),
      haveToken: handleHaveToken,
      needNewToken: handleNeedNewToken,
    },
    goBack,
  };
}
