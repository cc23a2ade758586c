import { FlatList, StyleSheet, View } from 'react-native';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { InputWithIcon } from '@/commons/components/InputWithIcon';
import { ScrollableBottemSheet } from '@/commons/components/ScrollableBottemSheet';
import { svgIcons } from '@/commons/components/svgIcons';
import { Picture } from '@/commons/ui/Picture';
import { Spinner } from '@/commons/ui/Spinner';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { SCREEN } from '@/platform/screen';
import { ChequeDetails } from '../../pieces/ChequeDetails';
import { ChequePage, Step } from '../../pieces/ChequePage';
import type { RowList, ShownCheque } from '../../pieces/chequeRows';
import { LoadFailed } from '../../pieces/Waiting';
import { CartableItem } from './CartableItem';
import { useDigitalCartable } from './useDigitalCartable';
import { WarningModal } from './WarningModal';

/** "My Cheques": the customer's cheques, and the way into what the bank allows for each. */
export default function DigitalChequeCartable() {
  const { t } = useTranslation();
  const { selectedCheque, ...cartable } = useDigitalCartable();

  return (
    <ChequePage title={t('dashboard.cheque.myCheques')} hasTabs={!selectedCheque}>
      {cartable.loading ? (
        <Spinner size="small" style={styles.body} />
      ) : cartable.failure ? (
        <LoadFailed text={cartable.failure} onRetry={cartable.reload} />
      ) : selectedCheque ? (
        <ViewInformation
          cheque={selectedCheque}
          openOperation={() => cartable.openOperationSheet(selectedCheque.sayadId)}
          onCancel={cartable.closeInformation}
        />
      ) : (
        <View style={styles.body}>
          <InputWithIcon
            placeholder={t('dashboard.cheque.sayyadId')}
            Suffix={svgIcons.SearchIcon}
            keyboardType="number-pad"
            value={cartable.query}
            onChangeText={cartable.onSearchChange}
          />
          <FlatList
            data={cartable.cartableFilter}
            keyExtractor={({ sayadId }, place) => `${sayadId} ${place}`}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{ gap: 12 }}
            renderItem={({ item }) => (
              <CartableItem
                cheque={item}
                openOperation={() => cartable.openOperationSheet(item.sayadId)}
                openInformation={() => cartable.openInformation(item.sayadId)}
              />
            )}
          />
        </View>
      )}
      <ScrollableBottemSheet
        isOpen={cartable.visibleSheet}
        onClose={cartable.closeOperationSheet}
        onSelect={cartable.selectOperation}
        height={SCREEN.height * 0.65}
        title={t('dashboard.cheque.chequeOperation')}
        icon={<Picture name="ChequeOperationIcon" color={colors.orangeTheme} />}
        list={cartable.operationList}
        back
      />
      <WarningModal />
    </ChequePage>
  );
}

const rows: RowList = [
  'sayadId',
  'seriesSerial',
  ['chequeMedia', 'dashboard.cheque.cartable.media'],
  'dueDate',
  ['chequeType', 'dashboard.account.accountType'],
  ['fromIban', 'common.ibanNumber'],
  'branchCode',
  ['amount', 'common.amount'],
  'chequeStatus',
  'blockStatus',
  'guaranteeStatus',
  'lock',
  'description',
  'shared',
];

type InformationProps = { cheque: ShownCheque; openOperation: () => void; onCancel: () => void };

function ViewInformation({ cheque, openOperation, onCancel }: InformationProps) {
  const { t } = useTranslation();
  return (
    <Step
      footer={
        <ButtonsSection
          submitText={t('dashboard.cheque.chequeOperation')}
          cancelText={t('common.goBack')}
          onSubmit={openOperation}
          onCancel={onCancel}
        />
      }
    >
      <ChequeDetails cheque={cheque} rows={rows} dashed={[]} />
    </Step>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, width: '100%', gap: 12 } });
