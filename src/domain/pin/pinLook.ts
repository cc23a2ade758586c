import type { ComponentRef, RefObject } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TextInput } from '@/commons/ui/TextInput';

/** What a form may say about the look of either kind of PIN field. */
export type PinLook = {
  placeholder?: string;
  /** Offers to ask for the code by voice. */
  virtualAssistant?: boolean;
  /** For a field before it that hands the focus on. */
  pinRef?: RefObject<ComponentRef<typeof TextInput> | null>;
  /** The field after it. */
  next?: PinLook['pinRef'];
  onSubmitEditing?: () => void;
  style?: StyleProp<ViewStyle>;
};
