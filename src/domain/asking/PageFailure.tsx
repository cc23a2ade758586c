import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FailureDialog, type FailureProps } from '@/commons/ktv/FailureDialog';

type Props = FailureProps & {
  /** Clears a failure that came while the customer was elsewhere. Unless given, `onDismiss`. */
  onMissed?: () => void;
};

/**
 * For a failure that pages beneath this one read too, as they do a stored one: only the page in front tells it. One
 * that is there already when the page comes to the front is old, and goes untold.
 */
export function PageFailure({ text, onDismiss, onMissed = onDismiss }: Props) {
  const isInFront = useIsFocused();
  const [known, setKnown] = useState({ isInFront: false, isOld: false });
  if (known.isInFront !== isInFront) setKnown({ isInFront, isOld: isInFront && Boolean(text) });
  else if (known.isOld && !text) setKnown({ isInFront, isOld: false });

  const drop = useEffectEvent(onMissed);
  useEffect(() => {
    if (known.isOld) drop();
  }, [known.isOld]);

  return <FailureDialog text={isInFront && !known.isOld && text} onDismiss={onDismiss} />;
}
