import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { convertNumberToEnglish, getNumber } from '../../bank/digits';
import { KTVTextInput } from '../../commons/ktv/KTVTextInput';
import { Picture, type PictureName } from '../../commons/ui/Picture';
import { Pressable } from '../../commons/ui/Pressable';
import { Row } from '../../commons/ui/Row';
import { Text } from '../../commons/ui/Text';
import { colors, fonts } from '../../commons/ui/theme';
import { useTranslation } from '../../i18n';
import { useAppNavigation } from '../../state/navigation';
import { pickPhoneNumber } from './pickPhoneNumber';

type Props = Omit<ComponentProps<typeof KTVTextInput>, 'input' | 'onChangeText'> & {
  value: string;
  /** Gets ASCII digits, whether they were typed or picked. */
  onChange: (number: string) => void;
};

/** A mobile number: typed, or taken from the customer's saved people or from the phone's contacts. */
export function MobileNumberField({ value, onChange, style, ...field }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const change = (text: string) => onChange(getNumber(convertNumberToEnglish(text)));
  return (
    <View style={style}>
      <KTVTextInput
        keyboardType="numeric"
        maxLength={11}
        placeholder={t('CardsListScreen.mobileNumber')}
        textContentType="telephoneNumber"
        {...field}
        input={value}
        onChangeText={change}
      />
      <Row style={styles.links}>
        <Link
          icon="phone_book"
          text={t('CardsListScreen.phoneBookInfo')}
          onPress={() =>
            navigation.navigate('peopleInfoList', { onSelect: ({ items }) => change(items[0].value) })
          }
        />
        <Link
          icon="contact"
          text={t('CardsListScreen.phoneBook')}
          onPress={() => pickPhoneNumber(onChange)}
        />
      </Row>
    </View>
  );
}

const Link = ({ icon, text, onPress }: { icon: PictureName; text: string; onPress: () => void }) => (
  <Pressable onPress={onPress}>
    <Row style={styles.link}>
      <Picture name={icon} size={18} color={colors.orangeTheme} />
      <Text size={fonts.smallFont} color={colors.blueDark}>
        {text}
      </Text>
    </Row>
  </Pressable>
);

const styles = StyleSheet.create({
  links: { justifyContent: 'space-between', flexWrap: 'wrap' },
  link: { minHeight: 44, paddingHorizontal: 4, gap: 6 },
});
