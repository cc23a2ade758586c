/*
 * Opens the `etcInfo` page for the serial in the form, marked as a destination, with `fromVC`
 * handed on unchanged. An empty serial disables the link whatever `disabled` says, because the
 * page is told of the tag by its serial alone.
 */
import { FieldLink } from '@/commons/ktv/FieldLink';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';

type Props = { etcSerial: string; fromVC?: boolean; disabled?: boolean };

/** Leads to whose tag is about to be charged. */
export function TagDetailsLink({ etcSerial, fromVC, disabled }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <FieldLink
      icon="etc_tag"
      text={t('ETC.showEtcDetails').trim()}
      disabled={disabled || !etcSerial}
      onPress={() => navigation.navigate('etcInfo', { etcSerial, isDest: true, fromVC })}
    />
  );
}
