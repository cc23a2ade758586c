import type { ComponentProps } from 'react';
import { SourceCard } from '../../../domain/counter/SourceCard';
import { FormBody } from './FormPage';

/** The card that pays, a service's fields below it, and the button at the foot. */
export const CounterForm = ({ children, ...form }: ComponentProps<typeof FormBody>) => (
  <FormBody {...form}>
    <SourceCard style={{ marginBottom: 8 }} />
    {children}
  </FormBody>
);
