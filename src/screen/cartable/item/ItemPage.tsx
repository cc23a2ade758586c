/*
 * Frames a page around one question to the bank: a spinner while it is open, then the content
 * built from the answer. The header and the content are functions of that answer, which is kept
 * here, and failures appear in a dialog of `useLookUp`. The return button is also exported for
 * pages with a frame of their own.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Screen } from '@/commons/ktv/Screen';
import { Spinner } from '@/commons/ui/Spinner';
import { useLookUp } from '@/domain/asking/useLookUp';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';

type Props<Answer> = {
  /** Asked once, when the page opens. */
  ask?: () => Promise<Answer>;
  /**
   * Also called while loading and after a failure, so it must cope with an undefined answer.
   */
  title: (answer?: Answer) => string;
  /** Gets nothing after a failure. */
  children: (answer?: Answer) => ReactNode;
  hasReturn?: boolean;
  /** The header's arrow waits for the answer. */
  holdsBack?: boolean;
};

/** A page that reads something about one item from the bank. */
export function ItemPage<Answer>({ ask, title, children, hasReturn, holdsBack }: Props<Answer>) {
  const navigation = useAppNavigation();
  const { run: open, failureDialog } = useLookUp();
  const [answer, setAnswer] = useState<Answer>();
  // Starts as true so that `children` isn't called before the question has been dealt with.
  const [isLoading, setLoading] = useState(true);

  useOnOpen(async () => {
    // The answer is stored before loading ends. Without `ask` the spinner goes at once and
    // `children` gets undefined.
    if (ask) await open(ask, setAnswer);
    setLoading(false);
  });

  return (
    <Screen>
      <BackHeader title={title(answer)} onBack={navigation.goBack} isHeld={holdsBack && isLoading} />
      {isLoading ? (
        <Spinner style={{ flex: 1 }} />
      ) : (
        <ScrollView tabIndex={0} contentContainerStyle={{ padding: 16, gap: 12 }}>
          {children(answer)}
        </ScrollView>
      )}
      {hasReturn && <ReturnButton />}
      {failureDialog}
    </Screen>
  );
}

export function ReturnButton() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <View style={{ padding: 16 }}>
      <KTVButton buttonText={t('main.return')} onPress={() => navigation.goBack()} />
    </View>
  );
}
