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

type QuestionProps = { isOpen: boolean; isBusy?: boolean; onYes: () => void; onNo: () => void };

export function DeleteQuestion({ isOpen, isBusy, onYes, onNo }: QuestionProps) {
  const { t } = useTranslation();
  return (
    <ModalMessage
      type="confirm"
      isModalVisible={isOpen}
      message={t('PeopleInfo.doYouConfirmToDelete')}
      confirmLoading={isBusy}
      onPressYes={onYes}
      onPressNo={onNo}
    />
  );
}
