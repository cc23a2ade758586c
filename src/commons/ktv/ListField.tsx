import { type ComponentProps, type ReactElement, useState } from 'react';
import { ChoiceField } from './ChoiceField';
import { ChoiceSheet } from './ChoiceSheet';

type Props<Item> = Pick<ComponentProps<typeof ChoiceField>, 'placeholder' | 'disabled' | 'hidesLabel'> & {
  header: string;
  items: readonly Item[];
  /** Stands in the sheet while there are none. */
  whenEmpty?: ReactElement;
  chosen?: Item;
  nameOf: (item: Item) => string;
  onChoose: (item: Item) => void;
  onOpen?: () => void;
};

/** A field whose value is chosen from a short list, with the sheet of that list. */
export function ListField<Item>({
  header,
  items,
  whenEmpty,
  chosen,
  nameOf,
  onChoose,
  onOpen,
  ...field
}: Props<Item>) {
  const [isOpen, setOpen] = useState(false);
  const value = chosen === undefined ? undefined : nameOf(chosen);
  const open = () => {
    setOpen(true);
    onOpen?.();
  };
  return (
    <>
      <ChoiceField {...field} value={value} icon="chevron-down" onPress={open} />
      <ChoiceSheet
        {...{ isOpen, header, items, whenEmpty, nameOf, onChoose }}
        chosenName={value}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
