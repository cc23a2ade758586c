import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { Header } from '@/commons/components/Header';
import { InquiryView } from '@/commons/components/InquiryView';
import { CardScanner } from '@/commons/ktv/CardScanner';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { ProfileMenu } from '@/commons/ktv/ProfileMenu';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { AppNavigation } from '@/state/navigation';
import { profileActions } from '@/state/slices/profile';
import { plainStorage } from '@/storage';
import { componentsKit } from '../componentsKit';
import { Opens, type Samples, State } from '../samples';

const {
  DalviraRetrieverModal,
  BankBranches,
  UserProfilesPopOver,
  InputWithFloatingLable,
  ChequeReceiverCardBox,
  ChequeReceiverRow,
} = componentsKit;

const nothing = () => {};
const navigation = { navigate: nothing, isFocused: () => true } as unknown as AppNavigation;

const person = { username: 'maryam', fullName: 'مریم احمدی', isChakadActivated: true };
const customers = [
  { ...person, commercialCustomerId: null, title: 'مریم احمدی' },
  { ...person, commercialCustomerId: 17, title: 'شرکت بازرگانی نور' },
  { ...person, commercialCustomerId: 23, title: 'Kish Trading Co.' },
];

const customerTypes = [
  { value: '1', title: 'حقیقی ایرانی', placeHolder: 'کد ملی' },
  { value: '2', title: 'حقوقی ایرانی', placeHolder: 'شناسه ملی' },
];
const mappedCustomerTypes = Object.fromEntries(customerTypes.map((type) => [type.value, type]));

const branches = [
  {
    id: 1,
    branchCode: '1012',
    branchName: 'میدان ونک',
    address: 'تهران، میدان ونک، خیابان ملاصدرا، پلاک 12',
  },
  { id: 2, branchCode: '2040', branchName: 'بازار', address: 'تهران، خیابان 15 خرداد' },
  { id: 3, branchCode: '3155', branchName: 'شیراز، زند' },
  { id: 4, branchCode: '4400', branchName: 'کیش', address: 'بلوار فردوسی، روبه‌روی مجتمع تجاری' },
  { id: 5, branchCode: '4401', branchName: 'تبریز، آبرسان', address: 'چهارراه آبرسان' },
];

/** Puts into the store what the bank would have told. */
function Seeded({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    dispatch(profileActions.setUserProfile({ customers }));
    setReady(true);
  }, [dispatch]);
  return isReady && children;
}

function Receiver(props: Partial<ComponentProps<typeof ChequeReceiverCardBox>>) {
  const [idType, setIdType] = useState(props.idType);
  const [code, setCode] = useState(props.code);
  const [name, setName] = useState(props.name);
  return (
    <ChequeReceiverCardBox
      receiverNumber={1}
      idTypeOptions={customerTypes}
      mappedCustomerTypes={mappedCustomerTypes}
      {...props}
      idType={idType}
      onCustomerChange={setIdType}
      code={code}
      onCodeChange={setCode}
      name={name}
      onNameChange={setName}
    />
  );
}

export const samples: Samples = {
  CardScanner: () => {
    const { t } = useTranslation();
    const [card, setCard] = useState('');
    return (
      <View>
        <KTVTextInput placeholder={t('common.cardNumber')} input={card} onChangeText={setCard} />
        <CardScanner onScanned={setCard} />
      </View>
    );
  },
  DalviraRetrieverModal: () => {
    const [isReady, setReady] = useState(false);
    useEffect(() => {
      plainStorage.setItem('dalviraFingerPrintLogin', 'true').then(() => setReady(true));
    }, []);
    return (
      isReady && (
        <Opens name="DalviraRetrieverModal">
          {(isOpen, close) => (
            <DalviraRetrieverModal
              isOpen={isOpen}
              onCancel={close}
              cardNumber="9900111234567896"
              onOk={close}
              onFail={nothing}
            />
          )}
        </Opens>
      )
    );
  },
  Header: () => {
    const { t } = useTranslation();
    return (
      <View>
        <Header
          title={t('common.destination')}
          item={<InputWithFloatingLable placeholder={t('common.accountNumber')} />}
        />
      </View>
    );
  },
  ButtonsSection: () => {
    const { t } = useTranslation();
    const buttons = { onSubmit: nothing, onCancel: nothing };
    return (
      <View style={{ gap: 12 }}>
        <ButtonsSection {...buttons} />
        <ButtonsSection {...buttons} submitText={t('common.inquiry')} disabled />
        <ButtonsSection {...buttons} loading cancelLoading />
      </View>
    );
  },
  InquiryView: () => {
    const { t } = useTranslation();
    return (
      <View style={{ gap: 12 }}>
        <InquiryView number="6037991112345678" name="مریم احمدی" bankName="بانک ملی ایران" />
        <InquiryView
          number="0012345678901"
          name="Maryam Ahmadi"
          bankName={t('common.olvanaBank')}
          extraText={<Text>(2)</Text>}
        />
        <InquiryView errorMessage={t('Validation.cardNumber')} />
        <InquiryView isWithoutInquiry />
        <InquiryView loading />
      </View>
    );
  },
  BankBranches: () => {
    const [chosen, setChosen] = useState('');
    return (
      <Seeded>
        <View style={{ height: 480 }}>
          <BankBranches branches={branches} onSelectBranch={({ branchName = '' }) => setChosen(branchName)} />
        </View>
        <Text>{chosen}</Text>
      </Seeded>
    );
  },
  UserProfilesPopOver: () => {
    const { t } = useTranslation();
    const dispatch = useAppDispatch();
    return (
      <Seeded>
        <Pressable testID="opens" onPress={() => dispatch(profileActions.changeShowProfile(true))}>
          <Text>{t('common.profile')}</Text>
        </Pressable>
        <UserProfilesPopOver navigation={navigation} />
      </Seeded>
    );
  },
  ProfileMenu: () => (
    <Opens name="ProfileMenu">
      {(isOpen, close) => (
        <ProfileMenu
          modalVisible={isOpen}
          dissmis={close}
          userProfiles={{ customers }}
          currentCustomer={customers[1]}
          getUserProflles={() => new Promise((done) => setTimeout(done, 2000))}
          navigation={navigation}
        />
      )}
    </Opens>
  ),
  ChequeReceiverCardBox: () => {
    const { t } = useTranslation();
    return (
      <Seeded>
        <View style={{ gap: 16 }}>
          <Receiver />
          <Receiver receiverNumber={2} idType="1" hasClose />
          <Receiver
            receiverNumber={3}
            idType="2"
            code="14001234567"
            codeErrorText={t('Validation.cardNumber')}
            name="شرکت بازرگانی و صنعتی نور جنوب و شرکا (سهامی خاص)"
            hasClose
          />
          <State name="idTypeOptions: none">
            <Receiver receiverNumber={21} idTypeOptions={[]} code="0012345678" />
          </State>
        </View>
      </Seeded>
    );
  },
  ChequeReceiverRow: () => (
    <View>
      <ChequeReceiverRow value="حقیقی ایرانی" centered />
      <ChequeReceiverRow value="0012345678" label="کد ملی" />
      <ChequeReceiverRow value="مریم احمدی" label="نام و نام خانوادگی" />
    </View>
  ),
};
