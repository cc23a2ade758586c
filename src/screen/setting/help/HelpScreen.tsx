/*
 * Shows the bank's logo above a slider of round links, each of which opens a page of the public
 * site. The links stand in a fixed table of columns that `KTVSlider` lays out; a press hands the
 * path to `openHelp`, which builds the address. A link that cannot be opened fails silently, so a
 * press never leaves an unhandled rejection behind.
 */
import { StyleSheet, View } from 'react-native';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { DashedSeprator } from '@/commons/ktv/DashedSeprator';
import { Screen } from '@/commons/ktv/Screen';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { colors, fonts, themeColors } from '@/commons/ui/theme';
import { type TextKey, useTranslation } from '@/i18n';
import { openLink } from '@/platform/openLink';
import { settings } from '@/platform/settings';
import type { PageProps } from '@/state/navigation';
import { BankLogo } from '../BankLogo';
import { KTVSlider } from './KTVSlider';

/**
 * The path needs no slash in front: `openHelp` strips one from the end of the site and adds its
 * own. It must also be written unencoded, since `encodeURI` would turn an existing "%20" into
 * "%2520".
 */
type Link = [text: TextKey, icon: PictureName, path: string];

/**
 * Each inner list is one column with at most two links, as an item takes half the height. The text
 * key serves as the React key and must not repeat, while paths may: two links share 'call-center'.
 * In the path of the questions the Persian words get encoded, but the slashes and the "+" stay as
 * they are.
 */
const columns: Link[][] = [
  [
    ['HelpScreen.callCenter', 'call', 'call-center'],
    ['HelpScreen.contactUs', 'mail', 'call-center'],
  ],
  [
    ['HelpScreen.bankNews', 'newsPaper', 'latest-news'],
    ['HelpScreen.services', 'olvana_icon', 'banking-services'],
  ],
  [
    ['HelpScreen.FAQ', 'man_think', 'faq/-/faq/304/خدمات+الکترونیک'],
    ['HelpScreen.eServices', 'services', 'electronic-services'],
  ],
  [['HelpScreen.bondsPrice', 'bonds', 'bonds-price']],
  [['HelpScreen.guarantee', 'guarantee', 'guarantee-inquiry']],
  [['HelpScreen.bankMedia', 'advers', 'banking-services']],
];

/** An iPhone opens no address with Persian letters; the "+" must stay, which `encodeURI` lets it. */
const openHelp = (path: string) =>
  openLink(`${settings.publicSite.replace(/\/$/, '')}/${encodeURI(path)}`).catch(() => {});

/** Links to the bank's public site. */
export default function HelpScreen({ navigation }: PageProps<'helpScreen'>) {
  const { t } = useTranslation();
  return (
    <Screen>
      <BackHeader title={t('HelpScreen.help')} onBack={navigation.goBack} />
      <View style={styles.upper}>
        <View style={styles.ellipse}>
          <Picture name="Ellipse" />
        </View>
        <BankLogo bank={t('HelpScreen.olvana')} app={t('HelpScreen.mobileBank')} />
      </View>
      <DashedSeprator color={themeColors.secondaryColor} />
      <View style={{ flex: 3 }}>
        <KTVSlider
          data={columns}
          renderItem={([text, icon, path]) => (
            <CircleMenuItem key={text} text={t(text)} icon={icon} onPress={() => openHelp(path)} />
          )}
        />
      </View>
    </Screen>
  );
}

/**
 * The text arrives already translated, and `onPress` already knows its path, so the item itself
 * needs neither the table nor the site.
 */
type ItemProps = { text: string; icon: PictureName; onPress: () => void };

/**
 * The role is a link rather than a button, which tells a screen reader that a press opens an
 * address. The caption keeps to one line, so that all circles of a row stay at the same height.
 */
const CircleMenuItem = ({ text, icon, onPress }: ItemProps) => (
  <Pressable role="link" onPress={onPress} style={styles.item}>
    <View style={styles.circle}>
      <Picture name={icon} size={30} color={themeColors.secondaryColor} />
    </View>
    <Text numberOfLines={1} size={fonts.smallFont} color={colors.black} align="center" style={styles.caption}>
      {text}
    </Text>
  </Pressable>
);

/**
 * `upper` gets two parts of the height against three for the slider. The ellipse is placed
 * absolutely, so it takes no room from the logo, and starts 80 above the edge, where `overflow:
 * 'hidden'` cuts it off. A radius of 33 is half of 66 and makes the circle round; a caption of at
 * least 104 stands out by 19 on each side of it.
 */
const styles = StyleSheet.create({
  upper: { flex: 2, justifyContent: 'center', overflow: 'hidden' },
  ellipse: { position: 'absolute', top: -80, right: -10, width: 300, height: 300 },
  item: { height: '50%', alignItems: 'center', justifyContent: 'center', gap: 5 },
  circle: {
    width: 66,
    height: 66,
    borderRadius: 33,
    borderWidth: 0.8,
    borderColor: themeColors.darkBlue,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Wider than its column: the longest captions reach into the gaps.
  caption: { minWidth: 104 },
});
