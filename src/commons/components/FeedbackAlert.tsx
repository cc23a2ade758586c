import { useEffect, useState } from 'react';
import { timeoutFlag } from '../../api/timeoutFlag';
import { useTranslation } from '../../i18n';
import { commonActions } from '../../state/common';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { DialogCard } from '../ui/DialogCard';
import { Pressable } from '../ui/Pressable';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

/** The failure alert over the whole app, raised through the store's `showError` and `errorText`. */
export function FeedbackAlert({ title }: { title: string }) {
  const { showError, errorText } = useAppSelector((state) => state.common);
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const [timedOut, setTimedOut] = useState(false);

  useEffect(() => {
    if (!errorText) return;
    setTimedOut(timeoutFlag.showtimeoutd);
    timeoutFlag.showtimeoutd = false;
  }, [errorText]);

  const close = () => {
    dispatch(commonActions.setShowError(false));
    dispatch(commonActions.setErrorText(''));
  };

  return (
    <DialogCard isVisible={showError}>
      <Text size={fonts.largFont}>{title}</Text>
      <Text weight="Light" color={colors.extraLight}>
        {timedOut ? t('common.serverError') : errorText}
      </Text>
      <Pressable onPress={close}>
        <Text align="end" color={colors.grayDarkBackground}>
          {t('common.understood')}
        </Text>
      </Pressable>
    </DialogCard>
  );
}
