import type { ComponentProps } from 'react';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';

/** A local password is taken exactly as typed: any characters, no digit converted, nothing trimmed. */
export const PasswordField = (props: ComponentProps<typeof KTVTextInput>) => (
  <KTVTextInput icon="password" secureTextEntry {...props} />
);
