import type { ReactNode } from 'react';

type Props = {
  /** Before the login. */
  vc?: boolean;
  /** What it says first. */
  command: string;
  extraText: string;
  setError: (message: string) => void;
  /** Gets what was understood: how many entities are still missing, and the intent. */
  setVariables?: (entities: { name: string; value: string }[], missing: number, intent: string) => void;
  renderButton?: () => ReactNode;
  /** A microphone within a field. */
  smallIcon?: boolean;
  disabled?: boolean;
};

/**
 * Stands in for the voice assistant: the bank doesn't offer one yet. The login page draws it at start, so
 * whatever a conversation needs has to load at the first press.
 */
export const VirtualAssistant = (_: Props) => null;
