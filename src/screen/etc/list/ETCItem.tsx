/*
 * Shows one toll tag as a card with its serial, plate, status and balance. It keeps no state: the
 * tag, the loading flag and both handlers come from the list. Pressing the balance's loading
 * control asks for the balance, and the dots open the tag's menu.
 */
import type { TollTag } from '@/api/answers/tollTags';
import { toFaDigit } from '@/bank/digits';
import { KTVIcon } from '@/commons/ktv/KTVIcon';
import { ListCard } from '@/commons/ktv/ListCard';
import { LoadingComponent } from '@/commons/ktv/LoadingComponent';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useScreenWidth } from '@/platform/screen';
import { CarPlate } from '../CarPlate';

type Props = { tag: TollTag; loadingBalance: boolean; getItemBalance: () => void; onMorePress: () => void };

/**
 * The anchors matter: 'غیرفعال' contains 'فعال', so an inactive tag would turn green without them.
 * Case is ignored for the English word.
 */
const isActive = (status: string) => /^(فعال|active)$/i.test(status);

/**
 * The balance is compared with null and not tested for truth, so 0 shows as a figure. While it is
 * unknown, only the currency and the loading control stand there.
 */
export function ETCItem({ tag, loadingBalance, getItemBalance, onMorePress }: Props) {
  const { t } = useTranslation();
  const { etcSerial, status, balance, carPlate } = tag;
  // The serial and the plate don't fit side by side there.
  const isNarrow = useScreenWidth() < 360;
  // Made once and placed once: beside the serial from a width of 360 on, below it on anything
  // narrower, such as 359.
  const plate = <CarPlate carPlate={carPlate} />;
  return (
    <ListCard
      side={
        <>
          {!isNarrow && plate}
          <Pressable
            accessibilityLabel={[t('common.options'), etcSerial].filter(Boolean).join(' ')}
            hitSlop={8}
            onPress={onMorePress}
          >
            <KTVIcon
              name="more"
              size={28}
              color={colors.orangeTheme}
              touchable={false}
              style={{ margin: 0 }}
            />
          </Pressable>
        </>
      }
      foot={
        <>
          <Text color={isActive(status) ? colors.green : colors.blue} style={{ flexShrink: 1 }}>
            {status}
          </Text>
          <Row style={{ gap: 6 }}>
            {balance != null && (
              <Text weight="Bold" color={colors.blueDark}>
                {toFaDigit(String(balance), true)}
              </Text>
            )}
            <Text size={fonts.smallFont} color={colors.grayZambezi}>
              {t('main.rial')}
            </Text>
            <LoadingComponent loading={loadingBalance} onPress={getItemBalance} style={{ margin: 0 }} />
          </Row>
        </>
      }
    >
      <Text size={fonts.smallFont} color={colors.grayZambezi}>
        {t('ETC.serial')}
      </Text>
      <Text weight="Bold" color={colors.blueDark}>
        {toFaDigit(etcSerial)}
      </Text>
      {isNarrow && <Row>{plate}</Row>}
    </ListCard>
  );
}
