/*
 * Draws one ticket with its card, mobile number, amount and status, and a menu of what can be done
 * with it. The details are on offer for each ticket, cancellation only for one whose cash has not
 * been taken. The same test gives the status text its colour.
 */
import type { CardlessTicket } from '@/api/answers/cardlessCash';
import { inRials } from '@/bank/amounts';
import { displayFormatNumber } from '@/bank/bankDirectory';
import { toFaDigit } from '@/bank/digits';
import { DropDown } from '@/commons/ktv/DropDown';
import { ListCard } from '@/commons/ktv/ListCard';
import { isolate } from '@/commons/ui/isolate';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

const NOT_TAKEN = '4';

/**
 * The row doesn't navigate by itself: the list page supplies both callbacks, already bound to the
 * ticket.
 */
type Props = { ticket: CardlessTicket; onPressInfo: () => void; onPressCancel: () => void };

export function ListItem({ ticket, onPressInfo, onPressCancel }: Props) {
  const { t } = useTranslation();
  // Compared as text, so 4 and '4' both give the menu with cancellation; any other status gives
  // the details alone.
  const canCancel = String(ticket.ticketStatus) === NOT_TAKEN;
  const info = { title: t('CardLessCash.receiptInfo'), onPress: onPressInfo };
  const cancel = { title: t('CardLessCash.cancel'), onPress: onPressCancel };

  return (
    <ListCard
      side={<DropDown icon="more" size={30} data={canCancel ? [info, cancel] : [info]} />}
      foot={
        <>
          <Text
            size={fonts.smallFont}
            color={canCancel ? colors.darkOrange : colors.grayZambezi}
            style={{ flexShrink: 1 }}
          >
            {ticket.ticketStatusDesc}
          </Text>
          <Text weight="Bold" color={colors.blueDark}>
            {inRials(ticket.ticketAmount)}
          </Text>
        </>
      }
    >
      <Text weight="Bold" color={colors.blueDark}>
        {isolate(displayFormatNumber(ticket.cardNumber))}
      </Text>
      <Text size={fonts.smallFont} color={colors.grayZambezi}>
        {t('CardLessCash.mobileNumber')}: {toFaDigit(ticket.phoneNumber)}
      </Text>
    </ListCard>
  );
}
