/*
 * Draws the page that adds an account, a card or an IBAN; `kind` brings what differs, and
 * `useAddDestination` the state and the handlers. Digits are typed or scanned, the inquiry gives a
 * `result`, and confirming hands that on. The confirm button needs a result whose owner the bank
 * could tell, so an IBAN without inquiry is shown but can't be confirmed. The switch for saving
 * appears just where `canSave` allows it, and a contact that already has the number is shown only
 * while the switch is on. While the destination is being added, the header is held.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { displayFormatNumber, getBankInfo } from '@/bank/bankDirectory';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { CardScanner } from '@/commons/ktv/CardScanner';
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Screen } from '@/commons/ktv/Screen';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Switch } from '@/commons/ui/Switch';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { ContactDestinationsListItem } from '../../contacts/ContactDestinationsListItem';
import type { AddParams, Kind } from './kinds';
import { useAddDestination } from './useAddDestination';

/** A new number is typed, its owner looked up, and it is handed to the form, saved or not. */
export function AddDestination({ kind, params = {} }: { kind: Kind; params?: Partial<AddParams> }) {
  const { t } = useTranslation();
  // The component has no state of its own. What is typed goes to the hook as it is, and comes back
  // as bare `digits`, which `kind.write` dresses for the field.
  const page = useAddDestination(kind, params);
  // `result` is separate from `page.digits`: name, logo and number below are read from the result,
  // so they stay true to the number that was inquired even when the field already holds another.
  const { result, shouldSave, savedContact } = page;
  // `group` is the start of keys that the three pages have alike, such as `${group}.Inquiry`.
  // `texts` holds whole keys, because some of them belong to another page's group.
  const { group, texts } = kind;
  // Runs before there is a result as well, then with undefined. The picture is left out where no
  // image is found.
  const logo = getBankInfo(result?.number).image;

  return (
    <Screen>
      <BackHeader title={t(texts.title)} onBack={page.goBack} isHeld={page.isAdding} />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text size={fonts.smallFont} color={colors.blueDark} align="center" style={styles.hint}>
          {t(texts.hint)}
        </Text>
        <KTVTextInput
          input={kind.write(page.digits)}
          keyboardType="numeric"
          maxLength={kind.digits.max}
          onChangeText={page.type}
          placeholder={t(texts.field)}
          textContentType="none"
        />
        {kind.isCard && <CardScanner onScanned={page.scan} style={{ marginVertical: 0 }} />}
        <KTVButton
          buttonText={t(`${group}.Inquiry`)}
          color={colors.blue}
          disable={!page.canInquire}
          loading={page.isInquiring}
          onPress={page.inquire}
        />
        {result && (
          <Row style={styles.result}>
            <View style={{ flex: 1, gap: 10 }}>
              <Row style={{ gap: 8 }}>
                {logo && <Picture name={logo} size={20} />}
                <Text weight="Bold" style={{ flexShrink: 1 }}>
                  {result.isWithoutInquiry
                    ? t('addNewDestinationIbanScreen.withoutInquiry')
                    : kind.heading(result)}
                </Text>
              </Row>
              <Text color={colors.grayDarker}>{isolate(displayFormatNumber(result.number))}</Text>
            </View>
            {page.canSave && (
              <View style={{ alignItems: 'center', gap: 10 }}>
                <Switch
                  accessibilityLabel={t(`${group}.shouldSave`)}
                  value={shouldSave}
                  onValueChange={page.setShouldSave}
                  thumbColor={shouldSave ? colors.green : colors.grayLightBrachItem}
                  trackColor={{ false: colors.grayDark, true: colors.greenReceipt }}
                />
                <Text
                  aria-hidden
                  size={fonts.smallFont}
                  color={shouldSave ? colors.green : colors.grayDarker}
                >
                  {t(`${group}.shouldSave`)}
                </Text>
              </View>
            )}
          </Row>
        )}
        {shouldSave && savedContact && (
          <View style={styles.saved}>
            <Text size={fonts.smallFont} color={colors.redLabel}>
              {t(texts.saved)}
            </Text>
            <ContactDestinationsListItem item={savedContact} />
          </View>
        )}
        <KTVButton
          buttonText={t(`${group}.confirm`)}
          disable={!result || result.isWithoutInquiry}
          loading={page.isAdding}
          onPress={page.confirm}
        />
      </ScrollView>
      <FailureDialog text={page.failure} onDismiss={page.dismiss} />
    </Screen>
  );
}

/**
 * `result` spreads the shared shadow first, so that its own padding, corners and background win
 * over any that come with it.
 */
const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  hint: { padding: 12, borderRadius: 3, backgroundColor: colors.lightBlueMalibu },
  result: { ...cardShadowStyle, padding: 14, gap: 10, borderRadius: 3, backgroundColor: colors.white },
  saved: { padding: 10, gap: 8, borderWidth: 1, borderRadius: 3, borderColor: colors.redLabel },
});
