/*
 * Formats the number of a card or account and draws the list row around it. The number's format is
 * shared with the item's sheet, so both show the same text.
 */
import type { DisplayItem } from '@/api/answers/display';
import { toFaDigit } from '@/bank/digits';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { numberOf } from './displayActions';

export const shownNumber = (item: DisplayItem) =>
  isolate(toFaDigit(numberOf(item), item.type === 'Card', '    ', 4));

/** A card or account in its list; a hidden one is pale. */
export function DisplayRow({ item, isEdited }: { item: DisplayItem; isEdited: boolean }) {
  // Being edited wins over being hidden, as white is needed on the salmon background. Otherwise
  // the colour follows the `show` of the item passed in.
  const color = isEdited ? colors.white : item.show ? colors.darkText : colors.extraXLight;
  return (
    <Row
      style={[{ flex: 1, paddingHorizontal: 16, gap: 16 }, isEdited && { backgroundColor: 'lightsalmon' }]}
    >
      <Picture name="olvana_icon" color={isEdited ? colors.white : undefined} />
      <Text numberOfLines={1} color={color} style={{ flex: 1 }}>
        {shownNumber(item)}
      </Text>
      <Picture name="BarsIcon" color={color} />
    </Row>
  );
}
