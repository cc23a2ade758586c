/*
 * Opens a sheet with two lines, one for each way of sharing, and calls the handler of the line
 * that was pressed. It does no sharing itself; `SheetOption` is exported so that other sheets can
 * have the same lines.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Picture, type PictureName } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';
import { SheetModalNew } from './SheetModalNew';

type Props = { isOpen: boolean; onClose: () => void; onShareText: () => void; onShareImage: () => void };

/** Offers to share a receipt as text or as an image. */
export function ShareOptionsSheet({ isOpen, onClose, onShareText, onShareImage }: Props) {
  const { t } = useTranslation();
  // `as const` keeps the icon names as literal types, which `PictureName` needs. The icon is the
  // key of its row too, so no two rows may have the same one.
  const rows = [
    { label: t('common.sendText'), icon: 'text', share: onShareText },
    { label: t('common.sendImage'), icon: 'ShareIcon', share: onShareImage },
  ] as const;
  return (
    <SheetModalNew isOpen={isOpen} onClose={onClose}>
      <View style={{ padding: 16 }}>
        {rows.map(({ label, icon, share }) => (
          <SheetOption
            key={icon}
            label={label}
            icon={icon}
            onPress={() => {
              // The parent is asked to close the sheet before the sharing starts, so `share` must
              // not count on the sheet still being open.
              onClose();
              share();
            }}
          />
        ))}
      </View>
    </SheetModalNew>
  );
}

/**
 * The line doesn't close its sheet; `onPress` has to do that where it is wanted.
 */
type OptionProps = { label: string; icon: PictureName; onPress: () => void };

/** One line of such a sheet. */
export const SheetOption = ({ label, icon, onPress }: OptionProps) => (
  <Pressable
    onPress={onPress}
    style={{ flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 }}
  >
    <Text style={{ flex: 1, textAlign: 'right' }}>{label}</Text>
    <Picture name={icon} size={20} color={colors.grayDarkIcon} />
  </Pressable>
);
