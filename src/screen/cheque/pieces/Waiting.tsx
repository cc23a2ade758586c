import { useIsFocused } from '@react-navigation/native';
import { LoadingModal } from '@/commons/chequeKit';
import { ActionButton } from '@/commons/components/ActionButton';
import { EmptyState } from '@/commons/components/EmptyState';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';

/** Holds the page while the bank is asked. A page that lies beneath another holds nothing. */
export function Waiting({ isOpen }: { isOpen: boolean }) {
  const { t } = useTranslation();
  const isInFront = useIsFocused();
  return <LoadingModal isOpen={isOpen && isInFront} message={t('common.checkingYourRequestPleaseWait')} />;
}

type Failed = { text: string; onRetry: () => void };

/**
 * Stands in the place of what could not be read, or over its former rows. It says what is missing: beneath an operation
 * that has just ended, "try again" alone would pass for the operation's.
 */
export function LoadFailed({ text, onRetry }: Failed) {
  const { t } = useTranslation();
  return (
    <EmptyState
      type="warning"
      title={t('common.listNotLoaded')}
      description={text}
      haveButton
      buttonText={t('main.retry')}
      pressAction={() => onRetry()}
    />
  );
}

/** The foot of a page that is only read. */
export function BackButton() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return <ActionButton label={t('common.goBack')} onPress={() => navigation.goBack()} />;
}
