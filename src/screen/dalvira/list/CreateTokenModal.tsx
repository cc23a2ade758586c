/*
 * Offers two ways to a new token in a sheet: entering a serial and code already at hand, or asking
 * for new ones. It keeps no state of its own; useTokenList decides when it is open and where each
 * choice leads.
 */
import { View } from 'react-native';
import { SheetModalNew } from '@/commons/components/SheetModalNew';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

/**
 * haveToken and needNewToken have to close the sheet themselves, as the handlers in useTokenList
 * do: pressing a row does not call onClose.
 */
type Props = { isOpen: boolean; onClose: () => void; haveToken: () => void; needNewToken: () => void };

/** Asks whether the customer holds a serial and an activation code already. */
export function CreateTokenModal({ isOpen, onClose, haveToken, needNewToken }: Props) {
  const { t } = useTranslation();
  return (
    <SheetModalNew isOpen={isOpen} onClose={onClose}>
      <View style={{ width: '100%', paddingHorizontal: 20, paddingVertical: 8 }}>
        <Pressable onPress={haveToken} style={{ paddingVertical: 18 }}>
          <Text style={{ textAlign: 'right' }}>{t('dalvira.haveToken')}</Text>
        </Pressable>
        <View style={{ height: 1, backgroundColor: colors.grayBorder }} />
        <Pressable onPress={needNewToken} style={{ paddingVertical: 18 }}>
          <Text style={{ textAlign: 'right' }}>{t('dalvira.needNewToken')}</Text>
        </Pressable>
      </View>
    </SheetModalNew>
  );
}
