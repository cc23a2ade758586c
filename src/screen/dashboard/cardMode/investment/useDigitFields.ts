import { type ComponentRef, createRef, type RefObject, useState } from 'react';
import { digitsIn } from '@/bank/digits';
import { digitsField } from '@/commons/ktv/digitsField';
import type { TextInput } from '@/commons/ui/TextInput';

type Input = RefObject<ComponentRef<typeof TextInput> | null>;

/** Fields that take digits only, each up to its length. An error stands until its field is changed. */
export function useDigitFields<Name extends string>(lengths: Record<Name, number>) {
  type Errors = Partial<Record<Name, string | false>>;
  const [values, setValues] = useState(
    () => Object.fromEntries(Object.keys(lengths).map((name) => [name, ''])) as Record<Name, string>,
  );
  const [errors, setErrors] = useState<Errors>({});
  const [inputs] = useState(
    () => Object.fromEntries(Object.keys(lengths).map((name) => [name, createRef()])) as Record<Name, Input>,
  );

  return {
    values,
    isFilled: Object.values(values).every(Boolean),
    /** Shows these errors, and tells whether there is none. */
    mark(found: Errors) {
      setErrors(found);
      return !Object.values(found).some(Boolean);
    },
    /** The props of a field whose return key leads to `next`. */
    field: (name: Name, next?: Name) => ({
      ...digitsField(),
      textContentType: 'none' as const,
      input: values[name],
      maxLength: lengths[name],
      errorMessage: String(errors[name] || ''),
      Ref: inputs[name],
      next: next && inputs[next],
      onChangeText(text: string) {
        setValues((before) => ({ ...before, [name]: digitsIn(text) }));
        setErrors((before) => ({ ...before, [name]: false }));
      },
    }),
  };
}
