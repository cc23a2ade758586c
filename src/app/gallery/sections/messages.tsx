import { useEffect } from 'react';
import { View } from 'react-native';
import { FeedbackAlert } from '@/commons/components/FeedbackAlert';
import { Toast } from '@/commons/components/Toast';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVToast } from '@/commons/ktv/KTVToast';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { Toast as OlderToast } from '@/commons/ktv/Toast';
import { Layer } from '@/commons/ui/Layer';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { useAppDispatch } from '@/state/hooks';
import { commonActions } from '@/state/slices/common';
import { Opens, type Samples, State } from '../samples';

export const samples: Samples = {
  ModalMessage: () => {
    const { t } = useTranslation();
    return (
      <View>
        {(['success', 'confirm', 'retry', 'failure', 'message'] as const).map((type) => (
          <Opens key={type} name={type}>
            {(isOpen, close) => (
              <ModalMessage
                isModalVisible={isOpen}
                type={type}
                title={t(type === 'success' ? 'common.opSuccessful' : 'main.OPFailed')}
                message={t('GiftCard.pin2Success')}
                onDismiss={close}
                onRetry={close}
                onPressYes={close}
                onPressNo={close}
              />
            )}
          </Opens>
        ))}
        <Opens name="confirm, loading">
          {(isOpen, close) => (
            <ModalMessage
              isModalVisible={isOpen}
              type="confirm"
              confirmLoading
              message={t('main.pleaseWait')}
              onPressNo={close}
            />
          )}
        </Opens>
        <Opens name="default">
          {(isOpen, close) => (
            <ModalMessage
              isModalVisible={isOpen}
              title={t('main.OPFailed')}
              message="default"
              onDismiss={close}
            />
          )}
        </Opens>
      </View>
    );
  },
  FeedbackAlert: () => {
    const { t } = useTranslation();
    return (
      <Opens name="error">
        {(isOpen, close) => (
          <FeedbackAlert
            title={t('common.failedProcess')}
            text="default"
            showError={isOpen}
            onCancel={close}
          />
        )}
      </Opens>
    );
  },
  FullScreenLoading: () => (
    <Opens name="loading">
      {(isOpen, close) => (
        <>
          <FullScreenLoading loading={isOpen} />
          {isOpen && <After delay={4000} run={close} />}
        </>
      )}
    </Opens>
  ),
  KTVToast: () => {
    const { t } = useTranslation();
    return (
      <View>
        {(['success', 'failure', 'warning'] as const).map((type) => (
          <View key={type} style={{ height: 90 }}>
            <KTVToast
              type={type}
              icon={type === 'success' ? 'tick' : type === 'failure' ? 'close' : undefined}
              text={t('main.connectionError')}
              style={{ bottom: 0, width: '100%' }}
            />
          </View>
        ))}
      </View>
    );
  },
  'Toasts over the page and over a dialog': () => {
    const { t } = useTranslation();
    const dispatch = useAppDispatch();
    const showOlder = () => toastService.show(t('Harim.success'), 6000, 'success', 'tick');
    const showNewer = () =>
      dispatch(
        commonActions.setShowToast({ showToast: true, message: t('common.opSuccessful'), duration: 6000 }),
      );
    return (
      <View style={{ gap: 12 }}>
        <State name="toastService">
          <KTVButton buttonText={t('common.next')} onPress={showOlder} />
        </State>
        <State name="setShowToast">
          <KTVButton buttonText={t('common.next')} onPress={showNewer} />
        </State>
        <Opens name="dialog">
          {(isOpen, close) => (
            <Layer isVisible={isOpen} onClose={close}>
              {isOpen && <After delay={0} run={showOlder} />}
              <View style={{ backgroundColor: 'white', padding: 24, width: '90%' }}>
                <KTVButton buttonText={t('main.close')} onPress={close} />
              </View>
            </Layer>
          )}
        </Opens>
        <OlderToast />
        <Toast />
      </View>
    );
  },
};

function After({ delay, run }: { delay: number; run: () => void }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    const timer = setTimeout(run, delay);
    return () => clearTimeout(timer);
  }, []);
  return null;
}
