/*
 * Shows a list of profiles over the page, with a row below it that loads them anew. The list comes
 * from the owner; only `isRefreshing` is kept here, which spins the picture and blocks the row
 * during a load. While `isThisFirstTimeShowProfile` is set, an opening starts the same `refresh`
 * as the row does. Choosing a profile asks the owner to close the menu, then sets the customer and
 * goes to the account list.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, View } from 'react-native';
import type { Profile } from '@/api/answers/profile';
import { conditionalCall } from '@/api/channel';
import { useTranslation } from '@/i18n';
import { whenIdle } from '@/platform/idle';
import { os } from '@/platform/os';
import type { AppNavigation } from '@/state/navigation';
import type { CurrentCustomer } from '@/state/slices/profile';
import { profileMenu } from '@/state/slices/profile';
import { Layer } from '../ui/Layer';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { ProfileList } from '../ui/ProfileList';
import { Row } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors, fonts, type Theme, themed } from '../ui/theme';
import { useSpin } from '../ui/useSpin';
import { DashedSeprator } from './DashedSeprator';

type Props = {
  modalVisible?: boolean;
  userProfiles?: { customers: Profile[] };
  currentCustomer?: CurrentCustomer;
  setCurrentCustomer?: (profile: Profile) => void;
  /**
   * Only asks the owner to close: the menu stays until `modalVisible` turns false.
   */
  dissmis: () => void;
  /** Loads the profiles anew. */
  getUserProflles: () => Promise<unknown>;
  navigation: AppNavigation;
  theme?: Theme;
};

const styleConstructor = themed('stylesheet.component.commons.components.ProfileMenu', {
  containerStyle: {
    position: 'absolute',
    top: os === 'ios' ? 90 : 66,
    width: '100%',
    paddingVertical: 8,
    backgroundColor: '#535665',
  },
  separatorStyle: { marginHorizontal: 16, marginBottom: 0 },
  refreshStyle: { minHeight: 44, paddingHorizontal: 16, gap: 10 },
});

/** Lets the customer act for somebody else, and load the list of those anew. */
export function ProfileMenu({
  modalVisible = false,
  userProfiles = { customers: [] },
  currentCustomer = { commercialCustomerId: null },
  setCurrentCustomer,
  dissmis,
  getUserProflles,
  navigation,
  theme,
}: Props) {
  const { t } = useTranslation();
  const [isRefreshing, setRefreshing] = useState(false);
  const turning = useSpin(isRefreshing);
  const styles = styleConstructor(theme);
  // Used twice: as the divider of the list and as the line above the refresh row.
  const line = <DashedSeprator color="white" style={styles.separatorStyle} />;

  // `stop` is given for success and failure alike, so a failed load frees the row too and its
  // rejection goes no further.
  const refresh = () => {
    setRefreshing(true);
    const stop = () => setRefreshing(false);
    getUserProflles().then(stop, stop);
  };
  // As an effect event it sees the latest props without being a dependency, so the effect below
  // runs when `modalVisible` changes and not whenever the owner passes a new `getUserProflles`.
  const refreshOnce = useEffectEvent(() => {
    if (!profileMenu.isThisFirstTimeShowProfile) return;
    // Cleared before the load, whatever becomes of it: a failure isn't followed by another
    // automatic load at the next opening, and the row is the way to try again.
    profileMenu.isThisFirstTimeShowProfile = false;
    conditionalCall(refresh);
  });
  useEffect(() => {
    if (modalVisible) refreshOnce();
  }, [modalVisible]);

  // The request to close goes out first, and the rest waits until the app is idle. The customer is
  // set before the navigation, so that the account list is opened after the change and not ahead
  // of it.
  const choose = (profile: Profile) => {
    dissmis();
    whenIdle(() => {
      setCurrentCustomer?.(profile);
      navigation.navigate('accountList');
    });
  };

  return (
    <Layer
      isVisible={modalVisible}
      onClose={() => dissmis()}
      accessibilityLabel={t('common.profile')}
      position="fill"
      shade="transparent"
    >
      <View style={styles.containerStyle}>
        <ProfileList
          customers={userProfiles.customers}
          currentCustomer={currentCustomer}
          onChoose={choose}
          icons={['user', 'bag']}
          iconSize={24}
          fontSize={fonts.smallFont}
          currentColor="#EC6B06"
          divider={line}
        />
        {line}
        <Pressable aria-busy={isRefreshing} disabled={isRefreshing} onPress={refresh}>
          <Row style={styles.refreshStyle}>
            <Animated.View style={turning}>
              <Picture name="refresh" color={colors.white} />
            </Animated.View>
            <Text size={fonts.smallFont} color={colors.white}>
              {t('ProfileList.refreshCompanyList')}
            </Text>
          </Row>
        </Pressable>
      </View>
    </Layer>
  );
}
