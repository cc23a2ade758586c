/*
 * Shows the toolbar in three looks and a standalone page inside a small box. The toolbar sample
 * writes notification counts to the app's store when it mounts, while the page sample gets a
 * minimal navigation object.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { SettingItem } from '@/commons/components/SettingItem';
import { StandalonePage } from '@/commons/components/StandalonePage';
import { Toolbar } from '@/commons/components/Toolbar';
import { Picture } from '@/commons/ui/Picture';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { AppNavigation } from '@/state/navigation';
import { messagesActions } from '@/state/slices/notificationCounts';
import { workflowActions } from '@/state/slices/workflow';
import { type Samples, State } from '../samples';

/**
 * Offers two methods only, hence the cast through unknown; calling another one, such as navigate,
 * would throw. addListener returns a function because callers expect one for unsubscribing.
 */
const navigation = { addListener: () => () => {}, isFocused: () => true } as unknown as AppNavigation;

export const samples: Samples = {
  Toolbar: () => {
    const { t } = useTranslation();
    const dispatch = useAppDispatch();
    // Runs after the first render, as a dispatch during render would update the store too early.
    // There is no cleanup, so the counts 3 and 120 stay in the store after the sample is gone.
    useEffect(() => {
      dispatch(workflowActions.getNotificationCount(3));
      dispatch(messagesActions.getNotificationCount(120));
    }, [dispatch]);
    return (
      <View style={{ gap: 16, marginHorizontal: -16 }}>
        <State name="main">
          <Toolbar theme="main" hasDrawer title={t('dashboard.pageTitles.moneyTransfer')} />
        </State>
        <State name="noBack">
          <Toolbar theme="noBack" title={t('common.virtualCounter')} />
        </State>
        <State name="login">
          <Toolbar hasDrawer title={t('common.changePasswordManagement')} />
        </State>
      </View>
    );
  },
  StandalonePage: () => {
    const { t } = useTranslation();
    // The fixed height and hidden overflow keep the page from spilling over the samples below it.
    return (
      <View style={{ height: 320, marginHorizontal: -16, overflow: 'hidden' }}>
        <StandalonePage
          title={t('common.changePasswordManagement')}
          navigation={navigation}
          hasTabs
          tabsComponent={<SettingItem label="tabsComponent" />}
        >
          <Picture name="ChangePasswordIcon" size={72} />
        </StandalonePage>
      </View>
    );
  },
};
