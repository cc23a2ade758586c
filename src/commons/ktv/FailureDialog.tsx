import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n';
import { ModalMessage } from './ModalMessage';

export type FailureProps = {
  text: string | false | null | undefined;
  onDismiss: () => void;
};

type Props = FailureProps & Pick<ComponentProps<typeof ModalMessage>, 'title' | 'forceMessage'>;

/** Tells of a failure for as long as there is a text. */
export function FailureDialog({ text, title, ...dialog }: Props) {
  const { t } = useTranslation();
  return (
    <ModalMessage
      isModalVisible={Boolean(text)}
      title={title ?? t('main.OPFailed')}
      message={text}
      {...dialog}
    />
  );
}
