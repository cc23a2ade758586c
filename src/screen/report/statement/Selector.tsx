/*
 * Pairs a form field with a sheet for choosing its value. Pressing the field opens the sheet and
 * gives the parent a chance to load the items; closing the sheet reports an item if one was
 * picked. The chosen value stays with the parent, and only the open state is kept here.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { ChoiceField } from '../../../commons/ktv/ChoiceField';
import { DashedSeprator } from '../../../commons/ktv/DashedSeprator';
import { ItemSelector } from '../../../commons/ktv/ItemSelector';
import { Text } from '../../../commons/ui/Text';
import { colors } from '../../../commons/ui/theme';

type Props<Item> = Pick<ComponentProps<typeof ChoiceField>, 'placeholder' | 'disabled' | 'hidesLabel'> & {
  header: string;
  items: Item[];
  chosen?: Item;
  nameOf: (item: Item) => string;
  onChoose: (item: Item) => void;
  onOpen?: () => void;
};

/** A field of the request form, with the sheet on which its value is chosen. */
export function Selector<Item>({ header, items, chosen, nameOf, onChoose, onOpen, ...field }: Props<Item>) {
  const [isOpen, setOpen] = useState(false);
  // Undefined leaves the field without a value. The sheet marks the chosen row by comparing names,
  // not objects, so the mark survives a reload that builds new items; items with equal names would
  // both be marked.
  const value = chosen === undefined ? undefined : nameOf(chosen);
  return (
    <>
      <ChoiceField
        {...field}
        value={value}
        icon="down-bar"
        onPress={() => {
          setOpen(true);
          onOpen?.();
        }}
      />
      <ItemSelector
        popup={isOpen}
        header={header}
        data={items}
        onDismiss={(item) => {
          // The sheet closes by the same callback with or without a choice. The test is against
          // undefined, so an item such as 0 still counts as chosen.
          setOpen(false);
          if (item !== undefined) onChoose(item);
        }}
        renderItem={(item, index) => (
          <>
            <View style={{ height: 45, justifyContent: 'center' }}>
              <Text align="center" color={nameOf(item) === value ? colors.black : '#707070'}>
                {nameOf(item)}
              </Text>
            </View>
            {index < items.length - 1 && (
              <DashedSeprator color="#c2c2c2" style={{ height: 1, marginBottom: 0 }} />
            )}
          </>
        )}
      />
    </>
  );
}
