/*
 * Draws the map page: a search field and a locate button floating over the map, and a sheet for
 * the selected place. The hook holds the places, the search, the selection and the map's target;
 * the page component itself adds only whether the map has reported tiles. A row pressed in the
 * results calls `selectBranch` directly, while a pin reaches it through `onPressPin` among the
 * `map` props. Both change `selectedBranch`, from which the sheet is drawn.
 */
import { type ComponentProps, memo, useState } from 'react';
import { FlatList, Keyboard, StyleSheet, View } from 'react-native';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { EmptyComponent } from '@/commons/ktv/EmptyComponent';
import { Screen } from '@/commons/ktv/Screen';
import { SearchInput } from '@/commons/ktv/SearchInput';
import { BottomSheet } from '@/commons/ui/BottomSheet';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '@/commons/ui/theme';
import { SearchListItem } from '@/domain/branches/SearchListItem';
import { useTranslation } from '@/i18n';
import PinMap from '@/platform/map/PinMap';
import { settings } from '@/platform/settings';
import { type PageProps, useBackKey } from '@/state/navigation';
import type { Place } from './places';
import { SelectedBranchDetail } from './SelectedBranchDetail';
import { useBranchsScreen } from './useBranchsScreen';

/**
 * A constant outside the component, so that `start` is the same object on each drawing and the
 * shallow comparison of `memo` holds.
 */
const TEHRAN = { latitude: 35.6961, longitude: 51.4231 };

/**
 * On phones each drawing sends all pins to the web view: typing must cause none. Not `memo(PinMap)`, in which
 * React would leave the effect events with their first props.
 */
const StillMap = memo((props: ComponentProps<typeof PinMap>) => <PinMap {...props} />);
/**
 * Shared for the same reason: a literal in the JSX would be a new prop at each keystroke and would
 * redraw the map.
 */
const webView = { scrollEnabled: false, bounces: false };

/** The bank's branches, cash machines and kiosks on a map. Needs no login. */
export default function BranchsScreen({ navigation }: PageProps<'branchsScreen'>) {
  const { t, language } = useTranslation();
  // `map` itself is a new object on each drawing. That does no harm, because it is spread into
  // single props, and those keep their identity until their own data change.
  const { map, searchTerm, setSearchTerm, found, selectedBranch, selectBranch, dismissBranch, locate } =
    useBranchsScreen();
  // Starts as true, so the notice about missing tiles appears only after the map has reported
  // false through `onTiles`.
  const [hasTiles, setHasTiles] = useState(true);

  // Emptying the term also takes away the results and the layer over the map, since both are drawn
  // only while there is a term.
  const closeSearch = () => {
    Keyboard.dismiss();
    setSearchTerm('');
  };

  // `box-none` lets touches beside the search field and the results fall through to what lies
  // beneath. During a search that is the full-size Pressable, so a tap outside the results ends
  // the search instead of moving the map.
  return (
    <Screen>
      <BackHeader title={t('BranchesScreen.olvanaBankBranches')} onBack={navigation.goBack} />
      <View style={{ flex: 1 }}>
        <View pointerEvents="box-none" style={styles.top}>
          <SearchInput input={searchTerm} onChangeText={setSearchTerm} />
          {searchTerm ? (
            <Results found={found} onSelect={selectBranch} />
          ) : (
            !hasTiles && (
              <Text size={fonts.smallFont} color={colors.darkOrange} align="center" style={styles.notice}>
                {t('BranchesScreen.noTiles')}
              </Text>
            )
          )}
        </View>
        <Pressable accessibilityLabel={t('BranchesScreen.myPosition')} onPress={locate} style={styles.locate}>
          <Picture name="crosshairs-gps" color={colors.orangeTheme} />
        </Pressable>
        <StillMap
          {...map}
          tiles={settings.mapTiles}
          start={TEHRAN}
          language={language}
          name={t('BranchesScreen.map')}
          crowdName={t('BranchesScreen.places', { count: '#' })}
          onTiles={setHasTiles}
          dom={webView}
        />
        {!!searchTerm && (
          <Pressable
            accessibilityLabel={t('common.close')}
            onPress={closeSearch}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
      <BranchSheet branch={selectedBranch?.branchName ? selectedBranch : undefined} onClose={dismissBranch} />
    </Screen>
  );
}

/**
 * `branch` decides whether the sheet is open, `shown` what it contains: after closing, `branch` is
 * undefined while `shown` is still the last place. The page passes a place only if it has a
 * `branchName`. A row of the app's own table has none, so choosing it moves the map but opens no
 * sheet.
 */
function BranchSheet({ branch, onClose }: { branch?: Place; onClose: () => void }) {
  // The card keeps its branch while it slides away.
  const [shown, setShown] = useState(branch);
  // Setting state while rendering makes React render again at once, before the old card is
  // painted. The comparison ends this: in the second pass `shown` equals `branch`. Without it the
  // component would render endlessly.
  if (branch && branch !== shown) setShown(branch);
  // Tied to `branch` and not to `shown`, which stays set after closing and would keep the back key
  // held.
  useBackKey({ isHeld: !!branch, onPress: onClose });
  return (
    <BottomSheet
      isVisible={!!branch}
      onClose={onClose}
      shade="transparent"
      accessibilityLabel={shown?.branchName}
      style={styles.sheet}
    >
      {shown && <SelectedBranchDetail item={shown} />}
    </BottomSheet>
  );
}

/**
 * Tells three cases apart: undefined shows the spinner, an empty array the message, a filled one
 * the rows. An empty array is truthy, so a search without a match does not spin forever.
 */
function Results({ found, onSelect }: { found?: Place[]; onSelect: (place: Place) => void }) {
  const { t } = useTranslation();
  // Rows are keyed by index because a branch code can occur twice. With `handled`, a tap on a row
  // selects it while the keyboard is open, instead of merely closing the keyboard.
  return (
    <View style={styles.panel}>
      {found ? (
        <FlatList
          data={found}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item, index }) => (
            <SearchListItem item={item} onSelect={onSelect} isLast={index === found.length - 1} />
          )}
          ListEmptyComponent={
            <EmptyComponent text={t('TransferScreen.emptyFilterWarning')} style={{ marginTop: 16 }} />
          }
          keyboardShouldPersistTaps="handled"
          windowSize={5}
        />
      ) : (
        <Spinner size="small" style={{ margin: 20 }} />
      )}
    </View>
  );
}

/**
 * `top` and `locate` need their `zIndex` because the map and the closing layer come after them in
 * the tree and would otherwise cover them. The sheet is transparent because the card inside brings
 * its own white background and margin.
 */
const styles = StyleSheet.create({
  top: { position: 'absolute', zIndex: 1, top: 12, left: 16, right: 16, gap: 6 },
  panel: { ...cardShadowStyle, maxHeight: 300, borderRadius: 3, backgroundColor: colors.white },
  notice: { alignSelf: 'center', paddingVertical: 2, paddingHorizontal: 10, backgroundColor: colors.warning },
  locate: {
    ...cardShadowStyle,
    position: 'absolute',
    zIndex: 1,
    right: 16,
    bottom: 16,
    padding: 13,
    borderRadius: 25,
    backgroundColor: colors.white,
  },
  sheet: { backgroundColor: 'transparent' },
});
