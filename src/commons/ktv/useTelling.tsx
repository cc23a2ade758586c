import { NavigationContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { FailureDialog } from './FailureDialog';

/** `tell` opens `dialog` with the failure of what was pressed, unless the customer has left the page by then. */
export function useTelling() {
  const page = useContext(NavigationContext);
  const [failure, setFailure] = useState('');
  return {
    tell: (text: string | undefined) => {
      if (text && page?.isFocused() !== false) setFailure(text);
    },
    dialog: <FailureDialog text={failure} onDismiss={() => setFailure('')} />,
  };
}
