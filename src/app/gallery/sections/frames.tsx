import { View } from 'react-native';
import { FullScreenModal } from '@/commons/components/FullScreenModal';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { KTVHeader } from '@/commons/ktv/KTVHeader';
import { KTVIcon } from '@/commons/ktv/KTVIcon';
import { KTVLogoContainer } from '@/commons/ktv/KTVLogoContainer';
import { KTVMenuButton } from '@/commons/ktv/KTVMenuButton';
import { KTVTextTilte } from '@/commons/ktv/KTVTextTilte';
import { Screen } from '@/commons/ktv/Screen';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { AppNavigation } from '@/state/navigation';
import { type Samples, State } from '../samples';

const Phone = ({ height = 320, children }: { height?: number; children: React.ReactNode }) => (
  <View style={{ height, marginHorizontal: -16, overflow: 'hidden' }}>{children}</View>
);

export const samples: Samples = {
  'Screen, BackHeader, KTVHeader, KTVTextTilte, FloatIcon': () => {
    const { t } = useTranslation();
    return (
      <Phone>
        <Screen>
          <BackHeader
            title={t('LoginScreen.mobileBank')}
            onBack={() => {}}
            end={<KTVIcon name="search" color={colors.orangeTheme} onPress={() => {}} />}
          />
          <KTVHeader
            leftView={<KTVIcon name="back" onPress={() => {}} />}
            centerView={<KTVTextTilte text={t('main.connectionError')} />}
          />
          <FloatIcon badgeCount={3} />
          <FloatIcon icon="plus" position="right" disabled />
        </Screen>
      </Phone>
    );
  },
  KTVLogoContainer: () => {
    const { t } = useTranslation();
    return (
      <Phone height={640}>
        <KTVLogoContainer
          headerLeftView={<KTVIcon name="setting" onPress={() => {}} />}
          headerRightView={<KTVIcon name="globe" onPress={() => {}} accessibilityLabel="language" />}
          logoImage="LogoIcon"
          logoEllipse
          logoText={
            <>
              <Text weight="Bold" size={fonts.largFont} color={colors.orangeTheme} align="center">
                {t('LoginScreen.bankOlvana')}
              </Text>
              <Text align="center">{t('LoginScreen.mobileBank')}</Text>
            </>
          }
          firstText={<Text align="center">{t('LoginScreen.login')}</Text>}
          fingerPrintLogin={() => {}}
          biometryType="TouchID"
          leftMenuButton={<KTVMenuButton text={t('common.virtualCounter')} icon="card" onPress={() => {}} />}
          rigthMenuButton={<KTVMenuButton right text="Dalvira" icon="dalvira" onPress={() => {}} />}
        >
          <View style={{ height: 80 }} />
        </KTVLogoContainer>
      </Phone>
    );
  },
  FullScreenModal: () => {
    const { t } = useTranslation();
    const title = t('transferMoney.sourceAccountCard');
    return (
      <View style={{ gap: 16 }}>
        <State name="scrollY, submit, hasDrawer">
          <Phone>
            <FullScreenModal
              title={title}
              scrollY
              hasDrawer
              navigation={{} as AppNavigation}
              submit={{ name: t('common.next'), onPress: () => {} }}
            >
              <Text>{t('main.connectionError').repeat(12)}</Text>
            </FullScreenModal>
          </Phone>
        </State>
        <State name="tabOption, visibleFab">
          <Phone>
            <FullScreenModal
              title={title}
              visibleFab
              defaultIndex={1}
              tabOption={{
                routes: [
                  { key: 'card', title: t('transferMoney.card'), index: 0 },
                  { key: 'account', title: t('transferMoney.account'), index: 1 },
                ],
                renderScene: ({ route }) => <Text>{route.title}</Text>,
                onTabPress: () => {},
              }}
            />
          </Phone>
        </State>
        <State name="receipt, full, hideToolbar">
          <Phone height={80}>
            <FullScreenModal receipt full hideToolbar>
              <Text>{title}</Text>
            </FullScreenModal>
          </Phone>
        </State>
      </View>
    );
  },
};
