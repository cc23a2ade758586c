/*
 * Draws the ways to an IBAN as a row of radio buttons, with a link to their rules beneath. The
 * choice is kept by the caller: `chosen` marks a button, `canChoose` switches buttons off, and a
 * press only reports its kind through `onChoose`. The user's configs decide whether 'pol' is
 * offered beside the other two.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { Link } from './Link';
import type { IbanState, IbanType } from './transferKind';

type Props = { chosen: IbanType; canChoose: IbanState['canChoose']; onChoose: (kind: IbanType) => void };

/** The choice between the ways to an IBAN. */
export function IbanKinds({ chosen, canChoose, onChoose }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Without configs this is undefined, which leaves just 'paya' and 'satna'.
  const hasPol = useAppSelector((state) => state.user.configs?.instantPaymentEnabled);
  const kinds: IbanType[] = hasPol ? ['paya', 'satna', 'pol'] : ['paya', 'satna'];

  return (
    <View>
      <Row role="radiogroup" style={{ gap: 8 }}>
        {kinds.map((kind) => {
          const isChosen = kind === chosen;
          // Being off is independent of being chosen: a kind can be both, and then keeps its
          // orange fill at reduced opacity while it ignores presses.
          const isOff = !canChoose[kind];
          return (
            <Pressable
              key={kind}
              role="radio"
              aria-checked={isChosen}
              disabled={isOff}
              onPress={() => onChoose(kind)}
              style={[styles.kind, isChosen && styles.chosen, isOff && { opacity: 0.45 }]}
            >
              <Text size={fonts.smallFont} weight="Bold" color={isChosen ? colors.white : colors.grayDarker}>
                {t(`transferMoney.${kind}`)}
              </Text>
            </Pressable>
          );
        })}
      </Row>
      <Row>
        <Link text={t('transferMoney.rules')} onPress={() => navigation.navigate('SatnaPayaPolRules')} />
      </Row>
    </View>
  );
}

/**
 * `chosen` stands after `kind` in the style array, so its two colours replace the grey border and
 * white background.
 */
const styles = StyleSheet.create({
  kind: {
    flex: 1,
    height: 41,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: colors.grayDarkIcon,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.orangeTheme, backgroundColor: colors.orangeTheme },
});
