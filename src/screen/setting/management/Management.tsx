/*
 * Puts the management page together: two collapsible sections with draggable lists, the sheet for
 * a pressed item, and the busy overlay. The lists, the edited item and every request live in
 * `useManagement`; the page itself keeps only which section is open and whether a row is being
 * dragged. A press on a row sets the edited item, which opens the sheet, while a drop goes to
 * `reorder`.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { LoadAgain } from '@/commons/ktv/EmptyComponent';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { Screen } from '@/commons/ktv/Screen';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { rowList } from '../SettingItem';
import { CollapsibleItem } from './CollapsibleItem';
import { DisplayRow } from './DisplayRow';
import { DragList } from './DragList';
import type { Kind } from './displayActions';
import { ItemSheet, kindNames } from './ItemSheet';
import { useManagement } from './useManagement';

/** The customer orders cards and accounts, and hides those that are in the way. */
export default function Management({ navigation }: PageProps<'management'>) {
  const { t } = useTranslation();
  const page = useManagement(navigation);
  const { lists, edited } = page;
  // One value for both sections, so opening one closes the other; undefined means both are closed.
  const [openKind, setOpenKind] = useState<Kind | undefined>('Card');
  // Set by the list during a drag to stop the outer scroll view.
  const [isDragging, setDragging] = useState(false);

  const contentOf = (kind: Kind) => {
    // A failure comes first, even when an earlier load left lists behind, so old rows don't pass
    // for the current state.
    if (!lists || page.loading.failure) return <LoadAgain {...page.loading} style={{ padding: 16 }} />;
    // Reached only with loaded lists, so an empty one really means that the bank named no such
    // item.
    if (lists[kind].length === 0)
      return (
        <Text align="center" color={colors.grayDarker} style={{ padding: 16 }}>
          {t('Management.empty', { name: t(kindNames[kind]) })}
        </Text>
      );
    // The row is marked by kind and id together, as the id alone is not taken to tell a card from
    // an account.
    return (
      <DragList
        data={lists[kind]}
        keyOf={({ id }) => String(id)}
        renderItem={(item) => (
          <DisplayRow item={item} isEdited={edited?.type === kind && edited.id === item.id} />
        )}
        onPress={page.setEdited}
        onDragging={setDragging}
        onDrop={(from, to) => page.reorder(kind, from, to)}
      />
    );
  };

  return (
    <Screen>
      <BackHeader title={t('Management.header')} onBack={page.leave} />
      <ScrollView scrollEnabled={!isDragging} contentContainerStyle={rowList}>
        {(['Card', 'Account'] as const).map((kind) => (
          <CollapsibleItem
            key={kind}
            title={t(kindNames[kind])}
            isCollapsed={kind !== openKind}
            onPress={() => setOpenKind(kind === openKind ? undefined : kind)}
          >
            {contentOf(kind)}
          </CollapsibleItem>
        ))}
      </ScrollView>
      <ItemSheet
        edited={edited}
        onChange={page.setEdited}
        onPasswordPress={page.changePasswordRule}
        onConfirm={page.confirm}
        isConfirming={page.isConfirming}
      />
      <FullScreenLoading loading={page.isBusy} />
      {page.dialog}
    </Screen>
  );
}
