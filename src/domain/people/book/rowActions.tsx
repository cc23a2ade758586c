/*
 * Offers the two actions of a row, and the question that can stand before a deletion. Neither part
 * deletes or remembers anything; both only call back.
 */
import { DropDown } from '@/commons/ktv/DropDown';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { type TextKey, useTranslation } from '@/i18n';

export function RowMenu({ onEdit, onDelete }: { onEdit: () => void; onDelete: () => void }) {
  const { t } = useTranslation();
  return (
    <DropDown
      icon="more"
      size={28}
      data={[
        { title: t('PeopleInfo.edit'), onPress: onEdit },
        { title: t('PeopleInfo.delete'), onPress: onDelete },
      ]}
    />
  );
}

type QuestionProps = {
  /** Whom or what the question is about; it is open as long as there is one. */
  name?: string;
  message?: TextKey;
  isBusy?: boolean;
  onYes: () => void;
  onNo: () => void;
};

/**
 * Only `undefined` closes the question, so an empty name still opens it. No answer closes it by
 * itself: the caller has to clear `name`.
 */
export function DeleteQuestion({
  name,
  message = 'PeopleInfo.doYouConfirmToDelete',
  isBusy,
  onYes,
  onNo,
}: QuestionProps) {
  const { t } = useTranslation();
  return (
    <ModalMessage
      type="confirm"
      isModalVisible={name !== undefined}
      title={name}
      message={t(message)}
      confirmLoading={isBusy}
      onPressYes={onYes}
      onPressNo={onNo}
    />
  );
}
