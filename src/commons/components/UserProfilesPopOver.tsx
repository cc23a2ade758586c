/*
 * Shows the customer's profiles in a transparent layer over the page, driven by the profile slice,
 * with no state of its own. Choosing a row may request a switch, then closes the list and goes on
 * to the accounts. The button below the list asks for the profiles again and gives way to a
 * spinner while the slice says loading.
 */
import { StyleSheet, View } from 'react-native';
import type { Profile } from '@/api/answers/profile';
import { useTranslation } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safeArea';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppNavigation } from '@/state/navigation';
import { profileActions } from '@/state/slices/profile';
import { DashedSeprator } from '../ktv/DashedSeprator';
import { Layer } from '../ui/Layer';
import { Pressable } from '../ui/Pressable';
import { ProfileList } from '../ui/ProfileList';
import { Spinner } from '../ui/Spinner';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

/** Under the toolbar: lets the customer act for somebody else. The store's `showProfiles` opens it. */
export function UserProfilesPopOver({ navigation }: { navigation: AppNavigation }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { customers, currentCustomer, loading, showProfiles } = useAppSelector(({ profile }) => profile);

  const close = () => dispatch(profileActions.changeShowProfile(false));
  const choose = (profile: Profile) => {
    // Profiles are told apart by this id alone: from null to 17 a switch is requested, from 17 to
    // 17 it isn't. The current profile still closes the list and leads to the accounts.
    if (profile.commercialCustomerId !== currentCustomer.commercialCustomerId) {
      dispatch(profileActions.setCurrentProfile(profile, { sagas: true }));
    }
    // Comes before the navigation because showProfiles is shared: left set, it would let another
    // page with such a list show it on gaining focus.
    close();
    navigation.navigate('accountList');
  };

  return (
    <Layer
      // Each page below this one has such a list too.
      isVisible={showProfiles && navigation.isFocused()}
      onClose={close}
      accessibilityLabel={t('common.profile')}
      position="fill"
      shade="transparent"
    >
      <View style={[styles.panel, { top: top + 63 }]}>
        <ProfileList
          customers={customers}
          currentCustomer={currentCustomer}
          onChoose={choose}
          icons={['account', 'briefcase']}
          iconSize={16}
          fontSize={fonts.mediumFont}
          currentColor={colors.orageNew}
          rowStyle={{ flexDirection: 'row-reverse' }}
        />
        <DashedSeprator color={colors.white} style={styles.line} />
        {loading ? (
          <Spinner size="small" style={styles.update} />
        ) : (
          <Pressable
            onPress={() => dispatch(profileActions.getUserProfile(null, { sagas: true }))}
            style={styles.update}
          >
            <Text color={colors.white} align="center">
              {t('dashboard.updateProfiles')}
            </Text>
          </Pressable>
        )}
      </View>
    </Layer>
  );
}

/**
 * The panel has no top here, since that depends on the safe area: an inset of 24 puts it at 24 +
 * 63 = 87.
 */
const styles = StyleSheet.create({
  panel: { position: 'absolute', width: '100%', paddingTop: 8, backgroundColor: colors.grayDarker },
  line: { marginHorizontal: '5%', marginBottom: 0, marginTop: 8 },
  update: { height: 48, justifyContent: 'center' },
});
