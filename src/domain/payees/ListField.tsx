/*
 * Draws a field with the chosen item's text and the popup list behind it. The parent owns both the
 * choice and the open state: a press only calls `onOpen`, and the list reports back through
 * `onClose`, so nothing changes until new props arrive. Field and rows get their wording from the
 * same `look`.
 */
import { StyleSheet } from 'react-native';
import { ChoiceField } from '../../commons/ktv/ChoiceField';
import { DashedSeprator } from '../../commons/ktv/DashedSeprator';
import { ItemSelector } from '../../commons/ktv/ItemSelector';
import { Picture, type PictureName } from '../../commons/ui/Picture';
import { Row } from '../../commons/ui/Row';
import { Text } from '../../commons/ui/Text';
import { colors } from '../../commons/ui/theme';

type Props<Item> = {
  placeholder: string;
  header: string;
  /**
   * While this is empty the field is disabled, whatever `disabled` says.
   */
  items: Item[];
  chosen?: Item;
  /**
   * The key has to be unique within the list, as rows sharing the chosen one's key would all be
   * marked.
   */
  look: (item: Item) => { key: string; text: string; picture?: PictureName };
  disabled?: boolean;
  isOpen: boolean;
  onOpen: () => void;
  /** Gets nothing where the list was closed without a choice. */
  onClose: (item?: Item) => void;
};

/** A field whose value is chosen from a short list. */
export function ListField<Item>({ items, chosen, look, isOpen, onOpen, onClose, ...field }: Props<Item>) {
  // Stays undefined while nothing is chosen, which leaves the field without a value.
  const shown = chosen && look(chosen);
  return (
    <>
      <ChoiceField
        placeholder={field.placeholder}
        value={shown?.text}
        icon="chevron-down"
        disabled={field.disabled || !items.length}
        onPress={onOpen}
      />
      <ItemSelector
        popup={isOpen}
        header={field.header}
        data={items}
        onDismiss={onClose}
        renderItem={(item, place) => {
          const { key, text, picture } = look(item);
          // Compared by key, not by object, so the mark survives a list that was loaded anew.
          const isChosen = key === shown?.key;
          return (
            <>
              {place > 0 && <DashedSeprator color={colors.gray} style={styles.rule} />}
              <Row style={styles.row}>
                {picture && <Picture name={picture} size={32} />}
                <Text
                  weight={isChosen ? 'Bold' : 'Medium'}
                  color={isChosen ? colors.black : colors.grayZambezi}
                >
                  {text}
                </Text>
              </Row>
            </>
          );
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  rule: { height: 1, marginHorizontal: 20, marginBottom: 0 },
  row: { minHeight: 54, paddingHorizontal: 20, gap: 12 },
});
