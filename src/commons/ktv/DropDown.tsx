/*
 * Wraps an icon in a menu that opens from it. The icon itself takes no touches, so a press belongs
 * to the menu around it. Entries and what they do come in with `data`; nothing is kept here.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { Menu, type MenuItem } from '../ui/Menu';
import type { PictureName } from '../ui/Picture';
import { KTVIcon } from './KTVIcon';

type Props = {
  icon?: PictureName;
  data?: MenuItem[];
  size?: number;
  disable?: boolean;
  iconColor?: string;
  /** Opens the list towards the other side. */
  revert?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: ViewStyle;
  pickerStyle?: StyleProp<ViewStyle>;
  dropdownTopOffset?: number;
  dropdownLeftOffset?: number;
};

/** An icon that opens a short menu. */
export function DropDown({
  icon = 'setting',
  data = [],
  size = 20,
  disable = false,
  iconColor = '#EC6B06',
  revert = false,
  textStyle,
  style,
  pickerStyle,
  dropdownTopOffset = 32,
  dropdownLeftOffset = 0,
}: Props) {
  const { t, isRtl } = useTranslation();
  const face = (
    <KTVIcon
      name={icon}
      size={size}
      color={iconColor}
      touchable={false}
      style={{ margin: 0, width: size, height: size, ...style }}
    />
  );
  // A disabled one is the bare icon without a menu, so there is nothing to press.
  if (disable) return face;
  // Without `revert` the list is shifted by -140 in a left-to-right language and by 16 in a
  // right-to-left one; `revert` swaps the two. The default top offset comes to 32 - 8 = 24.
  return (
    <Menu
      accessibilityLabel={t('common.options')}
      items={data}
      offset={{ top: dropdownTopOffset - 8, left: dropdownLeftOffset + (isRtl === revert ? -140 : 16) }}
      listStyle={pickerStyle}
      textStyle={textStyle}
    >
      {face}
    </Menu>
  );
}
