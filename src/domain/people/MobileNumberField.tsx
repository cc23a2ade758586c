/*
 * Combines a numeric input with two links that can fill it, all three reporting to the same
 * `onChange`. The parent holds the number, so a picked one shows only once it comes back as
 * `value`. The first link opens the `peopleInfoList` page with a callback, and a given `link`
 * replaces it; the second always hands `onChange` to `pickPhoneNumber`.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { mobileIn } from '@/bank/digits';
import { FieldLink } from '@/commons/ktv/FieldLink';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Row } from '@/commons/ui/Row';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { pickPhoneNumber } from './pickPhoneNumber';

/**
 * Props spread into the input may replace the keyboard, length or placeholder. `input`,
 * `onChangeText` and `reads` come after the spread, so the value's path stays the same for every
 * caller.
 */
type Props = Omit<ComponentProps<typeof KTVTextInput>, 'input' | 'onChangeText' | 'style'> & {
  value: string;
  /** Gets ASCII digits, whether they were typed or picked. */
  onChange: (number: string) => void;
  /** In place of the link to the saved people. */
  link?: ReactNode;
};

/** A mobile number: typed, or taken from the customer's saved people or from the phone's contacts. */
export function MobileNumberField({ value, onChange, link, ...field }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <View>
      <KTVTextInput
        keyboardType="numeric"
        maxLength={11}
        placeholder={t('CardsListScreen.mobileNumber')}
        textContentType="telephoneNumber"
        {...field}
        input={value}
        onChangeText={onChange}
        reads={mobileIn}
      />
      <Row style={styles.links}>
        {link ?? (
          <FieldLink
            icon="phone_book"
            text={t('CardsListScreen.phoneBookInfo')}
            onPress={() =>
              navigation.navigate('peopleInfoList', {
                // Takes the person's first entry, the same one that the list shows beside the
                // name, and passes it through `mobileIn` as the saved form may differ from what
                // the field expects.
                onSelect: ({ items }) => onChange(mobileIn(items[0].value)),
              })
            }
          />
        )}
        <FieldLink
          icon="contact"
          text={t('CardsListScreen.phoneBook')}
          onPress={() => pickPhoneNumber(onChange)}
        />
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  links: { justifyContent: 'space-between', flexWrap: 'wrap' },
});
