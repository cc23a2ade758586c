/*
 * Shows what is new in a version and lets `currenVersionForceUpdate` decide where the buttons and
 * the back key lead. An optional update can be put off; a forced one leaves only updating or
 * leaving the app.
 */
import { SettingModal } from '@/commons/ktv/SettingModal';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { exitApp } from '@/platform/exitApp';
import { downloadApkAndInstallIt, type UpdateDetails } from './appUpdate';

type Props = { details: UpdateDetails; onClose: () => void };

/** Offers a new version. Without a forced one the app can't be used, so that dialog stays open. */
export function UpdateDialog({ details, onClose }: Props) {
  const { t, byLanguage } = useTranslation();
  const isForced = details.currenVersionForceUpdate;

  const update = () => {
    // Not awaited: an optional dialog closes at once while the download goes on.
    downloadApkAndInstallIt(details.newDownloadUrl, details.newVersionNo);
    if (!isForced) onClose();
  };

  return (
    <SettingModal
      isModalVisible
      yesButtonText={t('Settings.update')}
      noButtonText={t('Settings.return')}
      onPressYes={update}
      onPressNo={isForced ? exitApp : onClose}
      onDismiss={isForced ? () => {} : onClose}
    >
      <Text color={colors.black}>{byLanguage(details.newChangeDetailFa, details.newChangeDetailEn)}</Text>
    </SettingModal>
  );
}
