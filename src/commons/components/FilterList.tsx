/*
 * Draws the sheet in which a page narrows its list, and two kinds of field to put in it. The sheet
 * holds no values: the fields arrive as children, and its buttons only call back to the page. The
 * picker field keeps just its open state and wheel position, and reports a value once the choice
 * is confirmed; the text field passes its input's props straight through. Both hang on
 * `FilterList` as properties, so a page needs a single import.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import { Keyboard, type StyleProp, View, type ViewStyle } from 'react-native';
import { truncateLongerThan } from '@/bank/digits';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { KTVButton } from '../ktv/KTVButton';
import { KTVTextInput } from '../ktv/KTVTextInput';
import { BottomSheet } from '../ui/BottomSheet';
import { Pressable } from '../ui/Pressable';
import { colors, type Theme, themed } from '../ui/theme';
import { Wheel } from '../ui/Wheel';
import { WheelPicker } from '../ui/WheelPicker';

export const styleConstructor = themed('stylesheet.commons.components.filterListModal.filterList', {
  containerStyle: {
    minHeight: 300,
    paddingVertical: 20,
    paddingHorizontal: 50,
    justifyContent: 'center',
    backgroundColor: '#707070',
  },
  fieldsStyle: { gap: 20, marginBottom: 28 },
  itemTypeInputStyle: { marginBottom: 22 },
  applyFilterButtonStyle: { marginBottom: 12 },
});

type Props = {
  isVisible: boolean;
  /** The fields. They show the page's values and report every change to it; nothing is kept here. */
  children?: ReactNode;
  /**
   * Holds the apply button only; filters can still be removed and the sheet can still be closed.
   */
  applyFilterDisable?: boolean;
  applyFilter: () => void;
  /**
   * Neither this nor `applyFilter` is followed by `closeModal` here, so a page that wants the
   * sheet gone after a press lowers `isVisible` itself.
   */
  removeFilter: () => void;
  closeModal: () => void;
  theme?: Theme;
};

/** The sheet with which a page narrows its list. */
export function FilterList({
  isVisible,
  children,
  applyFilterDisable = false,
  applyFilter,
  removeFilter,
  closeModal,
  theme,
}: Props) {
  const { t } = useTranslation();
  const styles = styleConstructor(theme);
  return (
    <BottomSheet isVisible={isVisible} onClose={() => closeModal()} canSwipe style={styles.containerStyle}>
      <View>
        <View style={styles.fieldsStyle}>{children}</View>
        <KTVButton
          buttonText={t('FilterModal.applyFilter')}
          disable={applyFilterDisable}
          onPress={() => applyFilter()}
          style={styles.applyFilterButtonStyle}
        />
        <KTVButton
          buttonText={t('FilterModal.removeFilters')}
          color="#EC6B06"
          onPress={() => removeFilter()}
        />
      </View>
    </BottomSheet>
  );
}

type FieldProps = {
  input?: string;
  placeholder?: string;
  /** A number stands at the left in Persian too. */
  numeric?: boolean;
};
type PickerProps = FieldProps & {
  pickerList: string[];
  /**
   * `position` is the index in `pickerList`, so a page can find the record behind a text even when
   * two texts are alike.
   */
  onChangeText: (value: string, position: number) => void;
  pickerTitleText?: string;
  pickerCancelBtnText?: string;
  pickerConfirmBtnText?: string;
  style?: StyleProp<ViewStyle>;
};

/** A field whose value is chosen on a wheel. */
function FilterPicker({
  pickerList,
  onChangeText,
  input,
  placeholder,
  numeric = false,
  pickerTitleText,
  pickerCancelBtnText,
  pickerConfirmBtnText,
  style,
}: PickerProps) {
  const { t, byLanguage } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  // Follows the wheel while it turns. The page hears nothing until `confirm`, so cancelling leaves
  // its value alone.
  const [position, setPosition] = useState(0);

  const showItemTypePicker = () => {
    if (!pickerList.length)
      return toastService.show(byLanguage('لیست خالی است', 'List is empty'), 2000, 'warning');
    // Starts the wheel at the current value: with the list A, B, C and input C that is 2, while an
    // unknown or missing input gives -1, raised to 0. This also drops a position left over from a
    // cancelled choice.
    setPosition(Math.max(0, pickerList.indexOf(input ?? '')));
    Keyboard.dismiss();
    setOpen(true);
  };
  const close = () => setOpen(false);
  // Takes the text from `pickerList`, not from the wheel, whose entries are shortened for display
  // when longer than 30 characters.
  const confirm = () => {
    close();
    onChangeText(pickerList[position] ?? '', position);
  };
  const title = pickerTitleText ?? t('FilterModal.choose');
  return (
    <>
      <Pressable hitSlop={10} onPress={showItemTypePicker}>
        <KTVTextInput
          editable={false}
          input={input}
          align={numeric ? undefined : 'start'}
          placeholder={placeholder}
          placeholderColor={colors.extraLight}
          style={style}
        />
      </Pressable>
      <WheelPicker
        isVisible={isOpen}
        title={title}
        confirmText={pickerConfirmBtnText ?? t('FilterModal.choose')}
        cancelText={pickerCancelBtnText ?? t('FilterModal.cancel')}
        onConfirm={confirm}
        onCancel={close}
        onClose={close}
      >
        <View style={{ flexDirection: 'row' }}>
          <Wheel
            items={pickerList.map((text) => truncateLongerThan(30, text))}
            label={title}
            onChange={setPosition}
            start={position}
          />
        </View>
      </WheelPicker>
    </>
  );
}

type TextProps = FieldProps & Omit<ComponentProps<typeof KTVTextInput>, keyof FieldProps>;

/**
 * `style` goes to the box around the input, not to the input. The spread comes first, so the
 * `align`, `keyboardType` and `placeholderColor` set here win over a caller's.
 */
function FilterTextInput({ numeric = false, style, ...props }: TextProps) {
  return (
    <View style={style}>
      <KTVTextInput
        {...props}
        align="start"
        keyboardType={numeric ? 'numeric' : 'default'}
        placeholderColor={colors.extraLight}
      />
    </View>
  );
}

FilterList.FilterPicker = FilterPicker;
FilterList.FilterTextInput = FilterTextInput;
