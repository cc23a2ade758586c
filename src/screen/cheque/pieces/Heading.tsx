import type { ComponentProps } from 'react';
import { ChequeInfoItem } from '@/commons/chequeKit';
import { Picture } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

export type HeadingProps = {
  title: string;
  icon?: ComponentProps<typeof Picture>['name'];
  /** Grey words at the line's other end. */
  caption?: string;
  /** Adds "Edit" to the line. */
  onEdit?: () => void;
};

/** The heading of a section of a cheque's page. */
export function Heading({ title, icon, caption, onEdit }: HeadingProps) {
  const { t } = useTranslation();
  return (
    <ChequeInfoItem
      title={title}
      icon={icon && <Picture name={icon} color={colors.orangeTheme} />}
      option={onEdit ? t('common.edit') : caption}
      optionColor={onEdit ? colors.orageNew : colors.grayDarker}
      onOptionPress={onEdit}
    />
  );
}
