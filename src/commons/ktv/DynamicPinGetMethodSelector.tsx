/*
 * Offers a fixed list of methods in a popup and hands the pressed one to `onDismiss`. Choosing and
 * closing share that one callback, so the parent both hides the popup and stores the method there.
 */
import { StyleSheet, View } from 'react-native';
import { GET_DYNAMIC_PIN_METHODS } from '@/bank/appConstants';
import { useTranslation } from '@/i18n';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';
import { DashedSeprator } from './DashedSeprator';
import { ItemSelector } from './ItemSelector';

/**
 * Derived from the constant list, so a method added there is accepted here without a change.
 */
type DynamicPinMethod = (typeof GET_DYNAMIC_PIN_METHODS)[number];

/**
 * The method is optional: a handler must cope with a close that brings none, and not take it for a
 * choice.
 */
type Props = { isVisible: boolean; onDismiss: (method?: DynamicPinMethod) => void };

/** Lists the ways to get a dynamic PIN. */
export function DynamicPinGetMethodSelector({ isVisible, onDismiss }: Props) {
  const { t } = useTranslation();
  // The list is constant, so its length tells the last row, which gets no line below it: of three
  // rows, those at index 0 and 1 have one.
  return (
    <ItemSelector
      header={t('TransferScreen.selectDynamicPinGetMethod')}
      headerStyle={styles.header}
      popup={isVisible}
      onDismiss={onDismiss}
      contentContainerStyle={{ paddingHorizontal: 16 }}
      data={GET_DYNAMIC_PIN_METHODS}
      renderItem={({ name }, index) => (
        <>
          <View style={styles.row}>
            <Text align="center" color={colors.black} size={fonts.largFont}>
              {name}
            </Text>
          </View>
          {index < GET_DYNAMIC_PIN_METHODS.length - 1 && (
            <DashedSeprator color="#c2c2c2" style={styles.line} />
          )}
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  header: { height: 50, marginHorizontal: 8, borderBottomWidth: 1, borderColor: colors.black },
  row: { height: 45, justifyContent: 'center' },
  line: { height: 1, marginHorizontal: 24, marginBottom: 0 },
});
