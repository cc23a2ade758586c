/*
 * Offers the texts for a gift card and goes on with the pressed one. The list comes from the
 * store, and a text written in the sheet is dispatched with addText; it does not navigate by
 * itself, so the customer still presses its row. The body that the later steps extend begins here,
 * with the image id from the route and the chosen text.
 */
import { useState } from 'react';
import { FormSheet } from '@/commons/ktv/FormSheet';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { addText, type Mode } from '../giftCardActions';
import { GiftOptionRow } from './GiftOptionRow';

/**
 * The input takes no more than this. Card shrinks titles beyond 21 letters, so one of 26 is
 * written at about 81% of the full size.
 */
const MAX_LETTERS = 26;

type Params = { type: Mode; giftCardProfileImageId: number };

/** The second step: one of the bank's texts, or the customer's own. */
export default function ChooseText({ navigation, route }: PageProps<'giftCardChoosingText', Params>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { type, giftCardProfileImageId = 0 } = route.params ?? {};
  // With three texts the row keys are 3, 2, 1. One more at the top gets 4, and the old rows keep
  // theirs.
  const texts = useAppSelector(({ gift }) => gift.texts);
  const [isWriting, setWriting] = useState(false);
  const [ownText, setOwnText] = useState('');

  // An empty text adds nothing and just closes the sheet. The draft is cleared only here, so a
  // sheet closed in another way shows it again at the next opening.
  function add() {
    if (ownText) dispatch(addText(ownText));
    setOwnText('');
    setWriting(false);
  }

  return (
    <StepPage title={t('GiftCard.choosingText')}>
      <GiftOptionRow
        icon="pencil"
        iconColor={colors.orangeTheme}
        label={t('GiftCard.addOptionalText')}
        onPress={() => setWriting(true)}
      />
      {texts.map(({ text }, place) => (
        <GiftOptionRow
          // Counted from the end, since own texts come in at the top and may repeat.
          key={String(texts.length - place)}
          icon="mail"
          label={text}
          onPress={() =>
            navigation.navigate('giftCardColorAndFont', {
              type,
              body: { giftCardProfileImageId, giftCardProfileText: text },
            })
          }
        />
      ))}
      <FormSheet isOpen={isWriting} title={t('GiftCard.addOptionalText')} onClose={() => setWriting(false)}>
        <Text size={fonts.smallFont}>{t('GiftCard.optionalDesc')}</Text>
        <KTVTextInput
          placeholder={t('GiftCard.optionalText')}
          input={ownText}
          maxLength={MAX_LETTERS}
          returnKeyType="done"
          textContentType="none"
          onChangeText={setOwnText}
        />
        <KTVButton buttonText={t('main.confirm')} onPress={add} />
      </FormSheet>
    </StepPage>
  );
}
