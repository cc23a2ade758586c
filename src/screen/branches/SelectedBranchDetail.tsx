/*
 * Turns one place into a card whose rows and buttons depend on what the bank has filled in. The
 * helpers in `places` supply the telephone, the position and the shared text, and an empty result
 * from them leaves out the matching control. Each press runs through `trying`, so a failed action
 * ends in the same failure toast.
 */
import { StyleSheet, View } from 'react-native';
import { digitsIn, toFaDigit } from '@/bank/digits';
import { isolate } from '@/commons/ui/isolate';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { copyText } from '@/platform/clipboard';
import { openMapApp } from '@/platform/mapApps';
import { openLink } from '@/platform/openLink';
import { shareText } from '@/platform/share';
import { toastService } from '@/platform/toastService';
import { branchToString, type Place, phoneOf, positionOf } from './places';

/** The card of a branch: copy its address, call it, share it, or start a route to it. */
export function SelectedBranchDetail({ item }: { item: Place }) {
  const { t } = useTranslation();
  const { address } = item;
  // Holds the area code and the number as separate parts, or nothing if there is no number. City
  // code 21 with 88001234-6 gives 021 and 88001234-6: joined by a hyphen for the eye, but joined
  // directly and cut down to digits for the `tel:` link.
  const phone = phoneOf(item, item.bankingServicesPhone);
  // Undefined for a coordinate that is missing, zero, not a number or out of range; the route
  // button is then left out.
  const position = positionOf(item);

  // Returns a handler, so the deed starts on the press and not while drawing. Only a rejected
  // promise is caught here, which is why each deed has to return its promise.
  const trying = (deed: () => Promise<void>) => () =>
    deed().catch(() => toastService.show(t('main.opFailure'), 2000, 'failure'));
  // The success toast waits for the copying. If that rejects, the line is skipped and the error
  // goes on to `trying`. The address is copied as the bank wrote it, although the card shows it
  // through `toFaDigit`.
  const copy = async (text: string) => {
    await copyText(text);
    toastService.show(t('BranchesScreen.copySuccessFul'), 1000, 'success', 'tick');
  };

  // The view around the telephone keeps `flex: 1` even when it is empty, so that share and route
  // stay at the end of the row for a place without a number.
  return (
    <View style={styles.card}>
      <Row style={styles.title}>
        <Text role="heading" weight="Bold" color={colors.white} style={{ flex: 1 }}>
          {item.branchName}
        </Text>
        <Text weight="Bold" color={colors.white}>
          {toFaDigit(item.branchCode)}
        </Text>
      </Row>
      {!!address && (
        <Line
          icon="AddressIcon"
          deed={t('BranchesScreen.copyAddress')}
          text={toFaDigit(address)}
          onPress={trying(() => copy(address))}
        />
      )}
      <Row>
        <View style={{ flex: 1 }}>
          {phone.length > 0 && (
            <Line
              icon="call"
              deed={t('BranchesScreen.call')}
              text={isolate(toFaDigit(phone.join('-')))}
              onPress={trying(() => openLink(`tel:${digitsIn(phone.join(''))}`))}
            />
          )}
        </View>
        <Pressable
          accessibilityLabel={t('common.share')}
          onPress={trying(() => shareText(toFaDigit(branchToString(item))))}
          style={styles.button}
        >
          <Picture name="share" color={colors.orangeTheme} />
        </Pressable>
        {position && (
          <Pressable
            accessibilityLabel={t('BranchesScreen.route')}
            onPress={trying(() => openMapApp(position))}
            style={styles.button}
          >
            <Picture name="directions" color={colors.orangeTheme} />
          </Pressable>
        )}
      </Row>
    </View>
  );
}

/**
 * `deed` is not drawn. It goes before the text in the accessibility label, so that a screen reader
 * says what a press does.
 */
type LineProps = { icon: PictureName; deed: string; text: string; onPress: () => void };

/**
 * The visible text is cut after two lines, whereas the label carries it whole.
 */
const Line = ({ icon, deed, text, onPress }: LineProps) => (
  <Pressable accessibilityLabel={`${deed}: ${text}`} onPress={onPress}>
    <Row style={styles.line}>
      <Picture name={icon} size={20} />
      <Text numberOfLines={2} style={{ flex: 1 }}>
        {text}
      </Text>
    </Row>
  </Pressable>
);

/**
 * The title rounds its own top corners to match the card. The card does not clip its content, so a
 * square title would stick out over the rounded corners.
 */
const styles = StyleSheet.create({
  card: { ...cardShadowStyle, margin: 16, borderRadius: 6, backgroundColor: colors.white },
  title: {
    minHeight: 40,
    paddingHorizontal: 12,
    gap: 8,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    backgroundColor: colors.orangeTheme,
  },
  line: { minHeight: 47, paddingHorizontal: 12, gap: 8 },
  button: { padding: 12 },
});
