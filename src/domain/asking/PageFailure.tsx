import { useIsFocused } from '@react-navigation/native';
import { FailureDialog, type FailureProps } from '@/commons/ktv/FailureDialog';

/** For a failure that pages beneath this one read too, as they do a stored one: only the page in front tells it. */
export function PageFailure({ text, onDismiss }: FailureProps) {
  const isInFront = useIsFocused();
  return <FailureDialog text={isInFront && text} onDismiss={onDismiss} />;
}
