/*
 * Shows a bottom sheet for one card or account, with its settings as checkboxes and a button to
 * confirm. The parent owns the edited item: ticking the display box hands back a changed copy, and
 * closing hands back undefined. The password checkbox changes nothing here but calls
 * `onPasswordPress`, and it appears for accounts only.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { DisplayItem } from '@/api/answers/display';
import { KTVButton } from '@/commons/components/KTVButton';
import { CheckboxItem } from '@/commons/ktv/CheckboxItem';
import { BottomSheet } from '@/commons/ui/BottomSheet';
import { Text } from '@/commons/ui/Text';
import { fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { shownNumber } from './DisplayRow';

/**
 * Translation keys, which also title the sections of the page.
 */
export const kindNames = { Card: 'Management.card', Account: 'Management.account' } as const;

type Props = {
  /** The sheet is open while there is one. */
  edited?: DisplayItem;
  /**
   * Gets a new object for each tick and never alters the old one, so the list's own item stays
   * untouched.
   */
  onChange: (edited?: DisplayItem) => void;
  onPasswordPress: () => void;
  onConfirm: () => void;
  isConfirming: boolean;
};

/** Whether one card or account is listed, and whether the account asks for its password. */
export function ItemSheet({ edited, onChange, onPasswordPress, onConfirm, isConfirming }: Props) {
  const { t } = useTranslation();
  // The last item stays in the sheet while that slides away.
  const [item, setItem] = useState(edited);
  // Setting state while rendering makes React render again at once with the new item. The
  // comparison is by identity, which stops the loop after one round and still picks up every
  // changed copy. Undefined is skipped, so closing keeps the last content.
  if (edited && edited !== item) setItem(edited);

  return (
    <BottomSheet
      isVisible={edited !== undefined}
      canSwipe
      onClose={() => onChange(undefined)}
      style={{ borderTopLeftRadius: 12, borderTopRightRadius: 12 }}
    >
      {item && (
        <View style={{ padding: 24, gap: 24 }}>
          <Text size={fonts.largFont} weight="Bold" align="center">
            {shownNumber(item)}
          </Text>
          {item.type === 'Account' && (
            <CheckboxItem
              label={t('Management.getAccountPass')}
              value={item.passwordType === 1 || item.passwordType === 3}
              onPress={onPasswordPress}
            />
          )}
          <CheckboxItem
            label={t('Management.display', { type: t(kindNames[item.type]) })}
            value={item.show}
            onPress={() => onChange({ ...item, show: !item.show })}
          />
          <KTVButton
            buttonText={t('OpenAccount.confirm')}
            loading={isConfirming}
            disable={isConfirming}
            onPress={onConfirm}
          />
        </View>
      )}
    </BottomSheet>
  );
}
