/*
 * Builds the page on which a statement is requested: a source, a statement type, and one of
 * several modes that say which transactions are wanted. The form and its rules live in
 * useStatementForm, and this page turns its state into fields and sends each edit back through
 * change, chooseMode or chooseType. The allowed statement types and their loading state come from
 * the store. The fields follow an order: the type stays disabled until there is a source, and
 * sending waits until isComplete accepts the form.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { displayFormatNumber } from '@/bank/bankDirectory';
import { toFaDigit } from '@/bank/digits';
import { numPadReturnType } from '@/bank/labels';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { ChoiceField } from '@/commons/ktv/ChoiceField';
import { DateRangeFields } from '@/commons/ktv/DateRangeFields';
import { EmptyComponent, LoadAgain } from '@/commons/ktv/EmptyComponent';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVCheckBox } from '@/commons/ktv/KTVCheckBox';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { ListField } from '@/commons/ktv/ListField';
import { Screen } from '@/commons/ktv/Screen';
import { isolate } from '@/commons/ui/isolate';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { type TextKey, useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { OrderFields } from './OrderFields';
import { StatementFailure } from './StatementFailure';
import { type Form, INSTANT, isComplete, isOrderReport, QUICK } from './statementRequest';
import type { SelectedSource } from './statementSlice';
import { useStatementForm } from './useStatementForm';

const COUNTS = [10, 20, 30, 40, 50];

/**
 * The route may carry a selected account, which is handed to useStatementForm; without params it
 * gets undefined.
 */
export default function Statement({
  navigation,
  route,
}: PageProps<'statement', { selectedAccount: SelectedSource }>) {
  const { t } = useTranslation();
  const { source, form, isBusy, change, chooseMode, chooseType, loadTypes, send } = useStatementForm(
    route.params?.selectedAccount,
  );
  const {
    statementTypes,
    getAllowedStatementTypesLoading: areTypesLoading,
    getAllowedStatementTypesError: whyNoTypes,
  } = useAppSelector((state) => state.statement);
  // Undefined until a type is chosen. It decides whether the order fields and the activation code
  // mode appear.
  const serviceKey = form.selectedServiceType?.serviceKey;
  const isRange = form.type === 'timeRange';
  // Stands in for a missing end date. It is made anew on each render, and the date fields'
  // onChange compares with it by identity, so it must be the very object passed as "to". When only
  // the start is edited and "to" comes back as this object, endDate is stored as undefined and the
  // range goes on ending today; another Date object is stored as picked.
  const today = new Date();

  // A function that returns elements, not a component. A component declared inside the page would
  // be a new type on each render, and React would remount its fields, so a text input would lose
  // its focus while typing. The order fields appear under the checked mode alone, and not under
  // INSTANT. While a request runs, toggling does nothing.
  const mode = (type: Form['type'], title: TextKey, fields: ReactNode) => (
    <View style={styles.mode}>
      <KTVCheckBox
        text={t(title)}
        isChecked={form.type === type}
        toggle={() => !isBusy && chooseMode(type)}
        style={styles.check}
        textStyle={styles.checkText}
      />
      {fields}
      {form.type === type && type !== INSTANT && isOrderReport(serviceKey) && (
        <OrderFields form={form} change={change} isBusy={isBusy} />
      )}
    </View>
  );

  // A mode that isn't checked gets an empty value for its choice or dates, so a value left in the
  // form doesn't look active: with 'quick' checked, the count field shows nothing even if
  // form.count is 20. The statement types are loaded on opening the field if the list is still
  // empty, and an empty sheet tells a failure or a running load from a list that really has no
  // rows. INSTANT is both a service key and a mode name, and its mode is offered for that service
  // alone.
  return (
    <Screen>
      <BackHeader title={t('Statement.statementName')} onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <ChoiceField
          placeholder={t('Statement.account/card')}
          value={source && isolate(displayFormatNumber(source.number))}
          icon="search"
          onPress={() => navigation.navigate('selectStatementSource')}
        />
        <ListField
          placeholder={t('Statement.chooseStatementType')}
          header={t('Statement.chooseStatementType')}
          hidesLabel
          items={statementTypes}
          whenEmpty={
            whyNoTypes || areTypesLoading ? (
              <LoadAgain failure={whyNoTypes || ''} isLoading={areTypesLoading} load={loadTypes} />
            ) : (
              <EmptyComponent text={t('main.emptyWarning')} />
            )
          }
          chosen={form.selectedServiceType}
          nameOf={({ serviceName }) => serviceName}
          disabled={!source || isBusy}
          onOpen={() => statementTypes.length || loadTypes()}
          onChoose={chooseType}
        />
        {mode(
          'quick',
          'Statement.quickStatement',
          <QuickRanges
            chosen={form.type === 'quick' ? form.quickType : QUICK.none}
            disabled={isBusy || form.type !== 'quick'}
            onChoose={(quickType) => change({ quickType })}
          />,
        )}
        {mode(
          'timeRange',
          'Statement.date',
          <DateRangeFields
            from={isRange ? form.startDate : undefined}
            to={isRange ? (form.endDate ?? today) : undefined}
            disabled={isBusy || !isRange}
            onChange={({ from, to }) => change({ startDate: from, endDate: to === today ? undefined : to })}
          />,
        )}
        {mode(
          'recentTransections',
          'Statement.numberOfRecentTransactions',
          <ListField
            placeholder={t('Statement.number')}
            header={t('Statement.numberOfTransaction')}
            items={COUNTS}
            chosen={form.type === 'recentTransections' ? form.count : undefined}
            nameOf={(count) => toFaDigit(count)}
            disabled={isBusy || form.type !== 'recentTransections'}
            onChoose={(count) => change({ count })}
          />,
        )}
        {serviceKey === INSTANT &&
          mode(
            INSTANT,
            'Statement.baseOnActivationCode',
            <KTVTextInput
              placeholder={t('Statement.requestNumber')}
              input={form.requestNumber}
              editable={form.type === INSTANT}
              returnKeyType={numPadReturnType()}
              textContentType="none"
              onChangeText={(requestNumber) => change({ requestNumber })}
            />,
          )}
      </ScrollView>
      <View style={{ padding: 16, paddingTop: 8 }}>
        <KTVButton
          buttonText={t('Statement.send')}
          disable={!isComplete(form)}
          loading={isBusy}
          onPress={send}
        />
      </View>
      <FullScreenLoading loading={areTypesLoading} />
      <StatementFailure />
    </Screen>
  );
}

/**
 * The order here is the order on the screen. QUICK.none has no button, so passing it leaves the
 * whole group unchecked.
 */
const quickRanges: [number, TextKey][] = [
  [QUICK.lastThree, 'Statement.last3Transaction'],
  [QUICK.today, 'Statement.today'],
  [QUICK.month, 'Statement.currentMonth'],
];

type QuickProps = { chosen: number; disabled: boolean; onChoose: (quickType: number) => void };

/**
 * Draws the quick ranges as a radio group that holds no state. With chosen equal to QUICK.today,
 * the middle button is filled and the other two stay white. Disabled buttons get a grey border.
 */
function QuickRanges({ chosen, disabled, onChoose }: QuickProps) {
  const { t } = useTranslation();
  return (
    <Row role="radiogroup" style={{ gap: 8 }}>
      {quickRanges.map(([quickType, title]) => (
        <Pressable
          key={quickType}
          role="radio"
          aria-checked={quickType === chosen}
          disabled={disabled}
          onPress={() => onChoose(quickType)}
          style={[
            styles.quick,
            disabled && { borderColor: colors.gray },
            quickType === chosen && styles.chosen,
          ]}
        >
          <Text
            size={fonts.smallFont}
            weight="Bold"
            align="center"
            color={quickType === chosen ? colors.white : disabled ? '#AFAFAF' : '#707070'}
          >
            {t(title)}
          </Text>
        </Pressable>
      ))}
    </Row>
  );
}

/**
 * In a quick button's style array the later entry wins, so chosen has to come last to replace the
 * border and background set by quick.
 */
const styles = StyleSheet.create({
  page: { padding: 16, gap: 12 },
  mode: { gap: 10, marginTop: 8 },
  check: { justifyContent: 'flex-start' },
  checkText: { fontSize: fonts.mediumFont, color: colors.darkText },
  quick: {
    flex: 1,
    height: 41,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: '#707070',
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.orangeTheme, backgroundColor: colors.orangeTheme },
});
