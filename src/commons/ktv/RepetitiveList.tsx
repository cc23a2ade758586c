import { type ReactElement, useState } from 'react';
import { ModalMessage } from './ModalMessage';
import { RefreshableList, type Refreshing } from './RefreshableList';

type Props<Item> = Refreshing & {
  data: Item[];
  renderItem: (item: Item, askToDelete: () => void) => ReactElement;
  deleteQuestion: string;
  isDeleting: boolean;
  onDelete: (id: number, closeQuestion: () => void) => Promise<unknown>;
  /** Called however a deletion has ended: another phone may have been quicker, or the answer lost. */
  reload: () => unknown;
  /** Tells a failure. */
  dialog?: ReactElement;
};

/** Operations that the customer has kept for another time. */
export function RepetitiveList<Item extends { id: number }>({
  renderItem,
  deleteQuestion,
  isDeleting,
  onDelete,
  reload,
  dialog,
  ...list
}: Props<Item>) {
  const [deletingId, setDeletingId] = useState<number>();
  const closeQuestion = () => setDeletingId(undefined);

  return (
    <>
      <RefreshableList
        {...list}
        keyOf={({ id }) => String(id)}
        renderItem={(item) => renderItem(item, () => setDeletingId(item.id))}
      />
      <ModalMessage
        isModalVisible={deletingId !== undefined}
        type="confirm"
        message={deleteQuestion}
        confirmLoading={isDeleting}
        onPressYes={() => deletingId !== undefined && onDelete(deletingId, closeQuestion).then(reload)}
        onPressNo={closeQuestion}
      />
      {dialog}
    </>
  );
}
