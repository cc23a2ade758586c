/*
 * Shows a user's name, role and user name beside a picture, from its props alone. A commercial
 * user gets a second line with the company's title; at the virtual counter the role is left out
 * and the logo replaces the picture.
 */
import { StyleSheet, View } from 'react-native';
import { toPersian } from '@/bank/digits';
import { Picture } from '@/commons/ui/Picture';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

type Props = {
  fullName: string;
  userName: string;
  isCommercial: boolean;
  /** Of the company. */
  title: string;
  isVirtualCounter?: boolean;
};

/**
 * Without the dots: a name of 16 stays whole, one of 17 is cut to its first 16 and becomes 19
 * long.
 */
const LONGEST = 16;

/** Who has logged in, and for whom they act. */
export function UserSection({ fullName, userName, isCommercial, title, isVirtualCounter }: Props) {
  const { t } = useTranslation();
  // Empty parts are dropped before the join, so that they leave no blank line.
  const company = [t('dashboard.drawerMenu.legal'), toPersian(title)].filter(Boolean).join('\n');
  return (
    <View style={styles.section}>
      <View style={{ flexShrink: 1 }}>
        <Text weight="Bold" size={fonts.largFont} style={styles.text}>
          {fullName.length > LONGEST ? `${fullName.slice(0, LONGEST)}...` : fullName}
        </Text>
        {!isVirtualCounter && (
          <Text color={colors.grayZambezi} style={styles.text}>
            {isCommercial ? company : t('dashboard.drawerMenu.actual')}
          </Text>
        )}
        <Text color={colors.grayZambezi} style={styles.text}>
          {toPersian(userName)}
        </Text>
      </View>
      <Picture name={isVirtualCounter ? 'LogoIcon' : 'PictureIcon'} size={66} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { padding: 16, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
  text: { textAlign: 'right' },
});
