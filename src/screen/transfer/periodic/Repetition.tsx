/*
 * Lets the user say how often a standing order is paid, as a count, a period and a unit. It keeps
 * none of these values itself: edits go up through `change` and return in `form`. Its own state
 * just opens the list of units once the period has been entered.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { View } from 'react-native';
import { digitsIn } from '@/bank/digits';
import { numPadReturnType } from '@/bank/labels';
import { InputPicker } from '@/commons/ktv/InputPicker';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import type { TextInput } from '@/commons/ui/TextInput';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { type Form, units } from './standingOrder';

/**
 * Only the period has a message of its own here.
 */
type Props = { form: Form; change: (fields: Partial<Form>) => void; periodError?: string };

/** Reads as a sentence: so many times, once in so many days, weeks, months or years. */
export function Repetition({ form, change, periodError }: Props) {
  const { t, language, byLanguage } = useTranslation();
  const period = useRef<ComponentRef<typeof TextInput>>(null);
  // Submitting the period sets this to true, and focusing it sets it back. Without the reset a
  // second submission would change nothing, and the list wouldn't open again.
  const [opensUnits, setOpensUnits] = useState(false);
  const titleOf = (unit: (typeof units)[number]) => unit[language];
  // Undefined until a unit is chosen, in which case the picker shows its placeholder.
  const unit = units.find(({ value }) => value === form.periodTypeCode);

  const numberField = (field: 'periodCount' | 'period') =>
    ({
      input: form[field],
      // Kept as text in plain digits, so ۱۲ is stored as "12" and an emptied field as an empty
      // string, which stays distinct from "0". With at most three characters the largest number is
      // 999.
      onChangeText: (text: string) => change({ [field]: digitsIn(text) }),
      keyboardType: 'numeric',
      maxLength: 3,
      returnKeyType: numPadReturnType(),
      textContentType: 'none',
    }) as const;

  return (
    <>
      <KTVTextInput
        {...numberField('periodCount')}
        placeholder={t('common.count')}
        rightText={t('transferMoney.times')}
        next={period}
      />
      <Row style={{ gap: 8 }}>
        <Text color={colors.grayDarker}>{t('transferMoney.per')}</Text>
        <KTVTextInput
          {...numberField('period')}
          Ref={period}
          placeholder={t('transferMoney.frequency')}
          errorMessage={periodError}
          onFocus={() => setOpensUnits(false)}
          onSubmitEditing={() => setOpensUnits(true)}
          // On a narrow phone the word "Frequency" still has to fit beside its digits.
          style={{ flex: byLanguage(1, 1.3) }}
        />
        <View style={{ flex: 1.2 }}>
          <InputPicker
            data={units}
            labelExtractor={titleOf}
            input={unit && titleOf(unit)}
            placeholder={t('transferMoney.repetitiveUnit')}
            opens={opensUnits}
            onChangeValue={(periodTypeCode) => change({ periodTypeCode })}
          />
        </View>
        {language === 'fa' && <Text color={colors.grayDarker}>یکبار</Text>}
      </Row>
    </>
  );
}
