import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { getAmountError } from '@/bank/amounts';
import { IdentityPicker } from '@/commons/components/IdentityPicker';
import { TransactionRow } from '@/commons/components/TransactionRow';
import { AmountField } from '@/commons/ktv/AmountField';
import { InputPicker } from '@/commons/ktv/InputPicker';
import { Tabs } from '@/commons/ui/Tabs';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { SearchListItem } from '@/domain/branches/SearchListItem';
import { MobileNumberField } from '@/domain/people/MobileNumberField';
import { useTranslation } from '@/i18n';
import { type Samples, State } from '../samples';

const nothing = () => {};

function SampleTabs({ swipes }: { swipes: boolean }) {
  const { t } = useTranslation();
  const [selected, select] = useState('account');
  const titles = { account: t('common.account'), card: t('common.card'), iban: t('common.ibanNumber') };
  const tabs = Object.entries(titles).map(([key, title]) => ({
    key,
    title,
    content: (
      <View style={{ flex: 1, justifyContent: 'center', backgroundColor: colors.grayLightReceipt }}>
        <Text align="center">{title}</Text>
      </View>
    ),
  }));
  return (
    <View style={{ height: 110 }}>
      <Tabs tabs={tabs} selected={selected} onSelect={select} swipes={swipes} />
    </View>
  );
}

export const samples: Samples = {
  Tabs: () => (
    <View style={{ gap: 8 }}>
      <SampleTabs swipes={false} />
      <State name="swipes">
        <SampleTabs swipes />
      </State>
    </View>
  ),
  AmountField: () => {
    const [amount, setAmount] = useState('1250000');
    const error = amount && getAmountError(amount, { min: 10000, max: 200000, step: 10000 }, 'Voucher');
    return (
      <View style={{ gap: 8 }}>
        <AmountField value={amount} onChange={setAmount} errorMessage={error} />
        <AmountField value="" onChange={nothing} />
      </View>
    );
  },
  MobileNumberField: () => {
    const [number, setNumber] = useState('09120000006');
    return (
      <NavigationContainer>
        <MobileNumberField value={number} onChange={setNumber} />
      </NavigationContainer>
    );
  },
  InputPicker: () => {
    const { t } = useTranslation();
    const [value, setValue] = useState('');
    const field = {
      data: [t('common.account'), t('common.card'), t('common.ibanNumber')].map((value) => ({ value })),
      labelExtractor: (entry: { value: string }) => entry.value,
      onChangeValue: setValue,
      placeholder: t('common.destination'),
    };
    return (
      <View style={{ gap: 8 }}>
        <InputPicker {...field} input={value} />
        <State name="disable">
          <InputPicker {...field} input={t('common.card')} disable />
        </State>
        <State name="no data yet">
          <InputPicker {...field} data={[]} />
        </State>
      </View>
    );
  },
  IdentityPicker: () => (
    <View style={{ gap: 8 }}>
      <IdentityPicker selectedIdentity={{ identityType: 'source' }} onPress={nothing} />
      <IdentityPicker
        selectedIdentity={{ identityType: 'source', type: 'card', key: '9900111234567896' }}
        onPress={nothing}
        showClear
      />
      <IdentityPicker
        selectedIdentity={{ identityType: 'destination', type: 'iban', key: 'IR260120000000005519204471' }}
        onPress={nothing}
        showClear
        disabled
      />
    </View>
  ),
  TransactionRow: () => (
    <View>
      <TransactionRow
        type="heading"
        translateName
        item={{ name: 'common.cardNumber', value: '9900-1112-3456-7896' }}
      />
      <TransactionRow
        type="heading"
        translateName
        item={{ name: 'common.ibanNumber', value: 'IR260120000000005519204471' }}
      />
      <TransactionRow
        translateName
        translateSuffix
        item={{
          name: 'loan.loanStatusRows.totalDueDebt',
          value: '12,500,000',
          suffix: 'common.rial',
          valueStyles: { fontWeight: 'bold' },
        }}
      />
      <TransactionRow
        translateName
        item={{ name: 'loan.loanStatusRows.accountOwnerName', value: 'مریم رضایی' }}
      />
    </View>
  ),
  SearchListItem: () => (
    <View style={{ backgroundColor: colors.white }}>
      <SearchListItem
        item={{ branchCode: '1002', branchName: 'ونک', address: 'تهران، خیابان ملاصدرا، پلاک 19' }}
      />
      <SearchListItem
        item={{
          branchCode: 1003,
          BranchNameFa: 'بازار',
          BranchNameEn: 'Bazaar',
          AddressFa: 'تهران',
          AddressEn: 'Tehran',
        }}
        isLast
      />
    </View>
  ),
};
