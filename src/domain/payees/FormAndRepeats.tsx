import { useState } from 'react';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { type Tab, Tabs } from '@/commons/ui/Tabs';
import { useAppNavigation } from '@/state/navigation';

type Props = {
  title: string;
  form: Omit<Tab, 'key'>;
  repeats: Omit<Tab, 'key'>;
  /** The repeats load as the page opens, not when their tab is first seen. */
  eager?: boolean;
};

/** The page of a payment that is filled in anew, or taken from those that the customer has kept. */
export function FormAndRepeats({ title, form, repeats, eager }: Props) {
  const navigation = useAppNavigation();
  const [selected, select] = useState<'form' | 'repeats'>('form');

  return (
    <Screen>
      <BackHeader title={title} onBack={navigation.goBack} />
      <Tabs
        tabs={[
          { key: 'form', ...form },
          { key: 'repeats', ...repeats },
        ]}
        selected={selected}
        onSelect={select}
        eager={eager}
      />
    </Screen>
  );
}
