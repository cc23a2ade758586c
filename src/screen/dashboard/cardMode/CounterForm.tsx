import type { ComponentProps } from 'react';
import { FormBody } from '@/commons/ktv/FormBody';
import { SourceCard } from './SourceCard';

/** The card that pays, a service's fields below it, and the button at the foot. */
export const CounterForm = ({ children, ...form }: ComponentProps<typeof FormBody>) => (
  <FormBody {...form}>
    <SourceCard />
    {children}
  </FormBody>
);
