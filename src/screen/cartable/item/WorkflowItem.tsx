/*
 * Draws one group of a workflow as a vertical band with a turned title beside a card for each
 * user. A user's numeric state is looked up in a table that gives the card's foot its icon, colour
 * and text, and an eye tells whether the user can see the progress.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { WorkflowUser } from '@/api/answers/cartable';
import { toFaDigit } from '@/bank/digits';
import { isolateNumbers } from '@/commons/ui/isolate';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { type TextKey, useTranslation } from '@/i18n';
import { card } from '../pieces';

type Props = {
  title: string;
  /**
   * Missing or empty, the group isn't drawn at all, band included. User names serve as keys, so
   * they must differ within a group.
   */
  users?: WorkflowUser[];
  /** Signatories follow the progress whatever their own right says. */
  seesAll?: boolean;
};

type Look = { icon: PictureName; color: string; text?: TextKey };

/**
 * Also the fallback for a state that the table lacks. It has no text, so such a card shows only
 * the blue icon.
 */
const undecided: Look = { icon: 'finger_up', color: colors.blue };

/**
 * Keyed by `user.state`: 0 gives a red finger down with the rejection text, 1 and 2 share the
 * green icon and differ only in wording. The texts are given the date of the decision, empty if
 * there is none.
 */
const decisions: Record<number, Look | undefined> = {
  [-1]: { ...undecided, text: 'Cartable.noDecision' },
  0: { icon: 'finger_down', color: colors.redLabel, text: 'Cartable.rejectedOn' },
  1: { icon: 'finger', color: colors.green, text: 'Cartable.confirmedOn' },
  2: { icon: 'finger', color: colors.green, text: 'Cartable.startedOn' },
};

/** One group of users, beside a band with its name. */
export function WorkflowItem({ title, users, seesAll = false }: Props) {
  if (!users?.length) return null;
  return (
    <Row style={{ alignItems: 'stretch', gap: 8 }}>
      <View style={styles.band}>
        <Text role="heading" size={fonts.smallFont} color={colors.white} align="center" style={styles.title}>
          {title}
        </Text>
      </View>
      <View style={{ flex: 1, gap: 8 }}>
        {users.map((user) => (
          <UserCard key={user.username} user={user} sees={seesAll || user.canSeeProgress} />
        ))}
      </View>
    </Row>
  );
}

/**
 * `sees` affects only the eye icon; the decision is shown either way.
 */
function UserCard({ user, sees }: { user: WorkflowUser; sees: boolean }) {
  const { t } = useTranslation();
  const { icon, color, text } = decisions[user.state] ?? undecided;
  return (
    <View style={[card, styles.user]}>
      <Row style={styles.person}>
        {user.imageUrl ? (
          <Image source={{ uri: user.imageUrl }} style={styles.photo} />
        ) : (
          <Picture name="profile" size={PHOTO} color={colors.silver} />
        )}
        <View style={{ flex: 1 }}>
          <Text weight="Bold" color={colors.blueDark} keepsDigits>
            {user.username}
          </Text>
          <Text size={fonts.smallFont} color={colors.grayZambezi}>
            {[user.firstName, user.lastName].filter(Boolean).join(' ')}
          </Text>
        </View>
      </Row>
      <Row style={styles.foot}>
        <Picture name={icon} size={18} color={color} />
        <Text size={fonts.smallFont} color={color} style={{ flex: 1 }}>
          {text && t(text, { date: isolateNumbers(toFaDigit(user.logDateCultured ?? '')) })}
        </Text>
        <Picture name={sees ? 'eye' : 'eye_off'} size={18} color={colors.grayDarkIcon} />
      </Row>
    </View>
  );
}

/**
 * Shared by the photo and the placeholder picture, so a card keeps its layout with or without an
 * image.
 */
const PHOTO = 44;
/** A group is at least as high as its turned title is long. */
const TITLE_LENGTH = 124;

/**
 * The title is turned by 90 degrees, so its width of 124 runs along the band's height. It is
 * positioned absolutely because it would otherwise not fit the band's width of 30. `flexGrow` lets
 * a lone card fill the height that the band sets.
 */
const styles = StyleSheet.create({
  band: {
    width: 30,
    minHeight: TITLE_LENGTH,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.grayHeader,
  },
  title: { position: 'absolute', width: TITLE_LENGTH, transform: [{ rotate: '-90deg' }] },
  user: { flexGrow: 1, paddingHorizontal: 12 },
  person: { flexGrow: 1, paddingVertical: 10, gap: 10 },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  foot: { minHeight: 38, gap: 8, borderTopWidth: 1, borderTopColor: colors.grayLightReceipt },
});
