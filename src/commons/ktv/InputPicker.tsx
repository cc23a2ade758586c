import type { ComponentProps } from 'react';
import { Menu } from '../ui/Menu';
import { Picture } from '../ui/Picture';
import { colors, fonts } from '../ui/theme';
import { KTVTextInput } from './KTVTextInput';

type Props<Entry extends { value: unknown }> = ComponentProps<typeof KTVTextInput> & {
  /** Empty while the entries are still to come. */
  data: readonly Entry[];
  labelExtractor: (entry: Entry, index: number) => string;
  onChangeValue: (value: Entry['value'], index: number, data: readonly Entry[]) => void;
  /** The list also opens when this turns true. */
  opens?: boolean;
};

/** A field that shows its `input`, and drops a short list down when it is pressed. */
export function InputPicker<Entry extends { value: unknown }>({
  data,
  labelExtractor,
  onChangeValue,
  opens,
  disable = false,
  editable = false,
  ...field
}: Props<Entry>) {
  const canOpen = !disable && data.length > 0;
  return (
    <Menu
      disabled={!canOpen}
      items={data.map((entry, index) => ({
        title: labelExtractor(entry, index),
        onPress: () => onChangeValue(entry.value, index, data),
      }))}
      opens={opens}
      textStyle={{ fontSize: fonts.smallFont, textAlign: 'center' }}
    >
      <KTVTextInput
        isLoading={!disable && !data.length}
        renderRight={() => canOpen && <Picture name="down-bar" size={20} color={colors.grayDarkIcon} />}
        {...field}
        disable={disable}
        editable={editable}
      />
    </Menu>
  );
}
