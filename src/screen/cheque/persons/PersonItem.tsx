/*
 * Shows one person as a card with two controls, and keeps for itself whether the card is open.
 * Opening adds the rows for type, identifier and name above the controls. Deleting is left to the
 * owner through onDelete.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ChakadPerson } from '@/api/answers/chakad';
import { RowItem } from '@/commons/chequeKit';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { FixedRow } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { usePersonLabels } from './usePersonLabels';

type Props = { person: ChakadPerson; onDelete: () => void };

/** A person on a list: the name alone, until the card is opened. */
export function PersonItem({ person, onDelete }: Props) {
  const { t } = useTranslation();
  // Each card has its own state and starts closed. It survives as long as the owner keeps the same
  // key for the person.
  const [isOpen, setOpen] = useState(false);
  // Called for closed cards too, since a hook has to run on every render.
  const { typeTitle, codeLabel, nameLabel } = usePersonLabels(person.idType);

  // The second control deletes in both states, though its text is the person's name while closed
  // and "remove" while open. Its accessibility label therefore names the action and the person
  // either way, and drops the name if there is none.
  return (
    <View style={styles.card}>
      {isOpen && (
        <>
          <RowItem label={t('dashboard.cheque.personType')} value={typeTitle} />
          <RowItem label={codeLabel} value={person.idCode} />
          <RowItem label={nameLabel} value={person.name} />
        </>
      )}
      <FixedRow style={styles.controls}>
        <Pressable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.control}>
          <Picture name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={colors.orageNew} />
          <Text color={colors.orageNew}>{t(isOpen ? 'common.close' : 'common.show')}</Text>
        </Pressable>
        <Pressable
          accessibilityLabel={[t('common.remove'), person.name].filter(Boolean).join(' ')}
          onPress={() => onDelete()}
          style={[styles.control, { flexShrink: 1 }]}
        >
          <Text weight={isOpen ? undefined : 'Bold'} numberOfLines={1} style={{ flexShrink: 1 }}>
            {isOpen ? t('common.remove') : person.name}
          </Text>
          <Picture name="close" size={18} color={colors.grayDarkIcon} />
        </Pressable>
      </FixedRow>
    </View>
  );
}

/**
 * Both controls share one row; only the second may shrink, so a long name is cut to one line and
 * the toggle keeps its width.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    marginBottom: 8,
    borderWidth: 1,
    borderColor: colors.grayLightBorder,
    borderRadius: 5,
    backgroundColor: colors.white,
  },
  controls: { justifyContent: 'space-between', paddingHorizontal: 10, gap: 16 },
  control: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
});
