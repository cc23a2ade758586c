/*
 * Draws one workflow item as a card for either the current list or the history. The list and the
 * item's `state` together select an outcome, which colours the borders and supplies the text of
 * the foot, while `isSign` decides whether the foot holds buttons instead. Presses are passed up
 * with the whole item, so the card itself changes nothing.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WorkflowItem } from '@/api/answers/cartable';
import { toFaDigit } from '@/bank/digits';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { isolateNumbers } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { FixedRow, Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { type TextKey, useTranslation } from '@/i18n';
import { card, Line, Link } from '../pieces';

/**
 * Each handler gets the item as an argument, so a list can share one set of handlers among its
 * cards.
 */
export type ItemPresses = Record<
  'onSignPress' | 'onCancelPress' | 'onDetailPress' | 'onWorkflowPress',
  (item: WorkflowItem) => void
>;

type Props = ItemPresses & { item: WorkflowItem; isHistory: boolean };

/**
 * Compared after `Number()`, so a state that arrives as the text '5' matches too.
 */
const WAITS_FOR_ME = 5;

/** By `state`, which means something else in each list. */
const outcomes: Record<
  'current' | 'history',
  Record<number, { text: TextKey; color: string } | undefined>
> = {
  current: {
    2: { text: 'Cartable.signedByYou', color: colors.green },
    3: { text: 'Cartable.rejectedByYou', color: colors.redLabel },
  },
  history: {
    1: { text: 'Cartable.successTransaction', color: colors.green },
    2: { text: 'Cartable.failedTransaction', color: colors.redLabel },
  },
};

/**
 * `memo` compares properties by identity: a handler created anew on each render of the list would
 * make the card render again each time.
 */
export const CartableItem = memo(function CartableItem({ item, isHistory, ...on }: Props) {
  const { t } = useTranslation();
  const { isSign, state, accountNumber, endDateTimeCultured: end } = item;
  // State 2 is a green 'signed by you' in the current list but a red failure in the history. A
  // state without an entry, such as 5, gives undefined: the border keeps the card's usual colour
  // and the foot has no outcome text.
  const outcome = outcomes[isHistory ? 'history' : 'current'][state];
  const border = { borderColor: outcome?.color ?? card.borderColor };

  // The history is checked first, so its cards are titled as a result whatever `isSign` says.
  function title() {
    if (isHistory) return t('Cartable.result');
    if (!isSign) return t('Cartable.waitsForOthers');
    return Number(state) === WAITS_FOR_ME ? t('Cartable.waitsForMe') : 'ERROR';
  }

  // The outcome text and the end time appear only where `isSign` is false, as the buttons take
  // their place; the coloured border doesn't depend on it. With an end time the two texts move to
  // opposite sides, without one the outcome is centred.
  return (
    <View testID="cartableItem" style={[card, border]}>
      <View style={[styles.top, border]}>
        <Row style={{ gap: 8 }}>
          <Picture name="account" size={20} color={colors.orangeTheme} />
          <Text weight="Bold" color={colors.blueDark} style={{ flex: 1 }}>
            {title()}
          </Text>
        </Row>
        <Row style={styles.apart}>
          <Link text={t('Cartable.showDetail')} onPress={() => on.onDetailPress(item)} />
          <Link text={t('Cartable.showWorkFlow')} onPress={() => on.onWorkflowPress(item)} />
        </Row>
      </View>
      <View style={styles.body}>
        {Boolean(accountNumber) && (
          <Line label={t('Cartable.fromAccount')} value={toFaDigit(accountNumber)} />
        )}
        <Line label={t('Cartable.initiator')} value={item.initiatorUser ?? ''} />
        <Line label={t('Cartable.transactionType')} value={item.serviceName ?? ''} />
        <Line label={t('Cartable.startedAt')} value={toFaDigit(item.initiateDateTimeCultured ?? '')} />
      </View>
      {isSign ? (
        <FixedRow style={styles.foot}>
          <KTVButton
            buttonText={t('Cartable.cancel')}
            color={colors.redLabel}
            onPress={() => on.onCancelPress(item)}
            style={{ flex: 1 }}
          />
          <KTVButton
            buttonText={t('Cartable.sign')}
            onPress={() => on.onSignPress(item)}
            style={{ flex: 1 }}
          />
        </FixedRow>
      ) : (
        <Row style={[styles.foot, end ? styles.apart : { justifyContent: 'center' }]}>
          {outcome && (
            <Text weight="Bold" size={fonts.smallFont} color={outcome.color}>
              {t(outcome.text)}
            </Text>
          )}
          {end ? <Text size={fonts.smallFont}>{isolateNumbers(toFaDigit(end))}</Text> : null}
        </Row>
      )}
    </View>
  );
});

/**
 * `top` draws only its bottom border, as the line between head and body, and takes its colour from
 * the same `border` as the card.
 */
const styles = StyleSheet.create({
  top: { paddingTop: 12, paddingHorizontal: 14, borderBottomWidth: 1 },
  apart: { justifyContent: 'space-between' },
  body: { paddingVertical: 8, paddingHorizontal: 14 },
  foot: { paddingBottom: 12, paddingHorizontal: 14, gap: 12 },
});
