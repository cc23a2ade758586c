import { DropDown } from '@/commons/ktv/DropDown';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { useTranslation } from '@/i18n';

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
  isBusy?: boolean;
  onYes: () => void;
  onNo: () => void;
};

export function DeleteQuestion({ name, isBusy, onYes, onNo }: QuestionProps) {
  const { t } = useTranslation();
  return (
    <ModalMessage
      type="confirm"
      isModalVisible={name !== undefined}
      title={name}
      message={t('PeopleInfo.doYouConfirmToDelete')}
      confirmLoading={isBusy}
      onPressYes={onYes}
      onPressNo={onNo}
    />
  );
}
