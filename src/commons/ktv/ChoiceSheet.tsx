/*
 * Shows the items as rows of a popup list and reports the pressed one. The texts and pictures come
 * from the caller's functions, so items can be of any type. The sheet keeps no state: the parent
 * opens it with `isOpen` and has to close it in `onClose`.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Picture, type PictureName } from '../ui/Picture';
import { Row } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';
import { DashedSeprator } from './DashedSeprator';
import { ItemSelector } from './ItemSelector';

type Props<Item> = {
  isOpen: boolean;
  header: string;
  items: readonly Item[];
  whenEmpty?: ReactElement;
  nameOf: (item: Item) => string;
  pictureOf?: (item: Item) => PictureName | undefined;
  /**
   * Compared with the result of `nameOf`, so two items with the same name would both be shown as
   * chosen.
   */
  chosenName?: string;
  onChoose: (item: Item) => void;
  /** Comes before a choice, too. */
  onClose: () => void;
};

/** A sheet with a short list of names, of which one is chosen. */
export function ChoiceSheet<Item>(props: Props<Item>) {
  const { isOpen, header, items, whenEmpty, nameOf, pictureOf, chosenName, onChoose, onClose } = props;
  return (
    <ItemSelector
      popup={isOpen}
      header={header}
      data={items}
      whenEmpty={whenEmpty}
      onDismiss={(item) => {
        // Closing first lets `onChoose` open something else without `onClose` undoing it
        // afterwards.
        onClose();
        // Only `undefined` means closed without a choice; items such as 0 or an empty string still
        // count.
        if (item !== undefined) onChoose(item);
      }}
      renderItem={(item, place) => {
        const [name, picture] = [nameOf(item), pictureOf?.(item)];
        return (
          <>
            {place > 0 && <DashedSeprator color="#c2c2c2" style={styles.rule} />}
            <Row style={styles.row}>
              {picture && <Picture name={picture} size={32} />}
              <Text
                align={pictureOf ? 'start' : 'center'}
                weight={name === chosenName ? 'Bold' : undefined}
                color={name === chosenName ? colors.black : '#707070'}
                style={{ flex: 1 }}
              >
                {name}
              </Text>
            </Row>
          </>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  rule: { height: 1, marginHorizontal: 20, marginBottom: 0 },
  row: { minHeight: 45, paddingHorizontal: 20, paddingVertical: 6, gap: 12 },
});
