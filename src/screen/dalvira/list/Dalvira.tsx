/*
 * Shows the phone's tokens in tabs by kind, with the dialogs for reading a code, adding a token
 * and deleting one. A source in the route stands for a login, and then TokenLock decides which
 * tokens appear; without one the list is drawn at once. TokenList joins two hooks: useTokenList
 * supplies the tabs, the tokens and the ways to add one, useDeletion the question and the failure
 * text. The list reads the store again whenever that reports a change, so a deletion needs no call
 * between the two.
 */
import { useState } from 'react';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { Screen } from '@/commons/ktv/Screen';
import { Spinner } from '@/commons/ui/Spinner';
import { Tabs } from '@/commons/ui/Tabs';
import { colors, themeColors } from '@/commons/ui/theme';
import { HelpIcon } from '@/domain/gate/headerIcons';
import type { DalviraTokenRecord } from '@/domain/pin/token/tokenTypes';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import type { PageProps } from '@/state/navigation';
import type { Source } from '../dalviraActions';
import { TokenLock } from '../gate/TokenLock';
import type { IsShown } from '../ownership';
import { CodeModal } from './CodeModal';
import { CreateTokenModal } from './CreateTokenModal';
import { DalviraTokens } from './DalviraTokens';
import { useDeletion } from './useDeletion';
import { useTokenList } from './useTokenList';

type Props = PageProps<'dalvira', { source: Source }>;

export default function Dalvira(props: Props) {
  const { t } = useTranslation();
  // Without a login the gate has asked for the password already.
  if (!props.route.params?.source) return <TokenList {...props} />;
  return (
    <TokenLock title={t('Dalvira.tokens')} tokens="own">
      {(isShown) => <TokenList {...props} isShown={isShown} />}
    </TokenLock>
  );
}

/** The tokens of this phone, by their kind: each shows its code, or is deleted. */
function TokenList({ navigation, route, isShown }: Props & { isShown?: IsShown }) {
  const { t, byLanguage } = useTranslation();
  const source = route.params?.source;
  /** Of the token whose code was opened last. */
  const [cardNumber, setCardNumber] = useState<string>();
  // The card goes along to the activation page if a new token is asked for. An isShown left
  // undefined lets all tokens through.
  const list = useTokenList(source, cardNumber, isShown);
  const deletion = useDeletion(source);
  // The code dialog is mounted while this is set. Closing unmounts it, which stops its timer, and
  // the next opening starts with an empty code.
  const [shownToken, setShownToken] = useState<DalviraTokenRecord>();

  const showCode = (token: DalviraTokenRecord) => {
    // Set before the kind is looked at, so a token whose code is refused below still becomes the
    // card for which a new one is offered.
    setCardNumber(token.cardNumber);
    // The bank has no settings for the codes of a first PIN.
    if (token.type === 'pin1') toastService.show(t('main.opFailure'), 2000, 'failure');
    else setShownToken(token);
  };

  // A tab without a key has no content, and a token whose type matches no tab's key appears
  // nowhere. Tabs works with text keys, so the ids become strings here and numbers again in
  // onSelect.
  const tabs = list.tabs.map(({ id, key, nameFa, nameEn }) => ({
    key: String(id),
    title: byLanguage(nameFa, nameEn),
    content: key && list.tokens && (
      <DalviraTokens
        tokens={list.tokens.filter(({ type }) => type === key)}
        onShowCode={showCode}
        onDelete={deletion.ask}
      />
    ),
  }));

  // A single tab is shown without a tab bar. The plus button waits for the tokens and for canAdd,
  // which is false on the account tab without a login.
  return (
    <Screen>
      <BackHeader
        title={t('Dalvira.tokens')}
        onBack={list.goBack}
        end={<HelpIcon color={colors.orangeTheme} onPress={() => navigation.navigate('dalviraHelp')} />}
      />
      {!list.tokens ? (
        <Spinner color={themeColors.secondaryColor} style={{ flex: 1 }} />
      ) : tabs.length === 1 ? (
        tabs[0].content
      ) : (
        <Tabs
          boxed
          tabs={tabs}
          selected={String(list.selected.id)}
          onSelect={(id) => list.chooseTab(Number(id))}
        />
      )}
      {list.tokens && list.canAdd && (
        <FloatIcon icon="plus" position="right" onPress={list.handleFloatIconPress} />
      )}
      {shownToken && <CodeModal token={shownToken} onClose={() => setShownToken(undefined)} />}
      <CreateTokenModal {...list.sheet} />
      <ModalMessage type="confirm" message={t('Dalvira.deleteToken')} {...deletion.question} />
      <FailureDialog {...deletion.failure} />
    </Screen>
  );
}
