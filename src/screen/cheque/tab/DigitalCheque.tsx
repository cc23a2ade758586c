/*
 * Chooses what the digital section shows: a spinner while the profile loads, a retry after a
 * failure, the menu for an activated customer, or else the activation banner. The order matters,
 * because `activated` is also false while the customer is unknown, and an activation must not be
 * offered then. The sheets and the operation's `dialog` stand outside that choice, so they stay
 * mounted when the body changes. Pressing the banner's button only opens the signing modal, and
 * its `onOk` starts the activation itself.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SignModal } from '@/commons/chequeKit';
import { ActionButton } from '@/commons/components/ActionButton';
import { LoadAgain } from '@/commons/ktv/EmptyComponent';
import { Picture } from '@/commons/ui/Picture';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { guaranteeServiceList, inquiryServiceList } from '../chakadServiceLists';
import { BaseSelectSheet } from './BaseSelectSheet';
import { ChequeMenu } from './ChequeMenu';
import { useDigitalCheque } from './useDigitalCheque';

/** What can be done with digital cheques, once the profile has been activated for them. */
export function DigitalCheque() {
  const navigation = useAppNavigation();
  // `profile` is spread whole into `LoadAgain`, so its `failure` and `load` must keep the names
  // that component expects.
  const { profile, activated, loading, handleActivation, dialog } = useDigitalCheque();
  // One value for all the sheets, so two can't be open at once. Undefined means that none is.
  const [sheet, setSheet] = useState<'inquiry' | 'guarantee' | 'sign'>();
  const close = () => setSheet(undefined);

  return (
    <>
      {profile.isLoading ? (
        <Spinner size="small" style={{ flex: 1 }} />
      ) : profile.failure ? (
        <LoadAgain {...profile} style={{ padding: 16 }} />
      ) : activated ? (
        <ChequeMenu
          entries={[
            ['dashboard.cheque.chequeBook', 'ChequebookIcon', () => navigation.navigate('digitalChequeBook')],
            [
              'dashboard.cheque.myCheques',
              'MyChequesIcon',
              () => navigation.navigate('digitalChequeCartable'),
            ],
            ['dashboard.cheque.inquiryService', 'ChequeInquiryServiceIcon', () => setSheet('inquiry')],
            [
              'dashboard.cheque.chequeOperation',
              'ChequeOperationIcon',
              () => navigation.navigate('operationCheque'),
            ],
            ['dashboard.cheque.guaranteeService', 'ChequeInquiryServiceIcon', () => setSheet('guarantee')],
          ]}
        />
      ) : (
        <ActivationBanner loading={loading} handleActivation={() => setSheet('sign')} />
      )}
      <BaseSelectSheet
        family="inquiry"
        items={inquiryServiceList}
        isOpen={sheet === 'inquiry'}
        onClose={close}
      />
      <BaseSelectSheet
        family="guarantee"
        items={guaranteeServiceList}
        isOpen={sheet === 'guarantee'}
        onClose={close}
      />
      <SignModal isOpen={sheet === 'sign'} closeModal={close} onOk={handleActivation} />
      {dialog}
    </>
  );
}

/**
 * Its `handleActivation` isn't the one from `useDigitalCheque`: here it merely opens the signing
 * modal. The button is disabled while `loading`, so a second press can't reopen the modal during a
 * running activation.
 */
function ActivationBanner({ loading, handleActivation }: { loading: boolean; handleActivation: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.banner}>
      <Picture name="DigitalSignIcon" size={56} color={colors.orangeTheme} />
      <View style={{ gap: 4 }}>
        <Text align="center">{t('dashboard.cheque.activation.textFirst')}</Text>
        <Text align="center">{t('dashboard.cheque.activation.textSeconde')}</Text>
      </View>
      <View style={styles.button}>
        <ActionButton
          label={t('common.activation')}
          loading={loading}
          disabled={loading}
          onPress={handleActivation}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flex: 1, padding: 24, gap: 20, alignItems: 'center', justifyContent: 'center' },
  button: { width: '60%', flexDirection: 'row' },
});
