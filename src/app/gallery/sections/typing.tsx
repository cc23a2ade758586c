/*
 * Shows the text inputs of the app: plain, floating-label, multi-line, one-time code and search
 * fields, and a menu. The inputs take their text from props, so small wrappers keep it in state
 * and make the samples editable. Samples that depend on Redux state for the code request are
 * wrapped in a Provider with a fixed store. The others read the store that surrounds the gallery.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { TOKEN_TYPE } from '@/bank/appConstants';
import { InputWithFloatingLable } from '@/commons/components/InputWithFloatingLable';
import { InputWithIcon } from '@/commons/components/InputWithIcon';
import { svgIcons } from '@/commons/components/svgIcons';
import { TextAreaWithFloatingLabel } from '@/commons/components/TextAreaWithFloatingLabel';
import { KTVOtpTextInput } from '@/commons/ktv/KTVOtpTextInput';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { SearchInput } from '@/commons/ktv/SearchInput';
import { Menu } from '@/commons/ui/Menu';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { AccountOtpInput } from '@/domain/pin/AccountOtpInput';
import { useTranslation } from '@/i18n';
import { type Samples, State } from '../samples';

/**
 * Here input is only the starting text: useState reads it on the first render, and later changes
 * of the prop are ignored. The wrapper's own input and onChangeText come after the spread, so an
 * onChangeText passed by a sample would never be called.
 */
function Field({ input = '', ...props }: ComponentProps<typeof KTVTextInput>) {
  const [text, setText] = useState(input);
  return <KTVTextInput {...props} input={text} onChangeText={setText} />;
}

/**
 * Works like Field, but for an input that names its text value. A sample whose text is changed
 * from outside can't use it, since the state keeps the first value.
 */
function Line({ value = '', ...props }: ComponentProps<typeof InputWithFloatingLable>) {
  const [text, setText] = useState(value);
  return <InputWithFloatingLable {...props} value={text} onChangeText={setText} />;
}

/**
 * Partial lets a sample leave out value and onChangeText, which are supplied here. It also lifts
 * the check on the other props, so the compiler won't report a required one that is missing.
 */
function Area({ value = '', ...props }: Partial<ComponentProps<typeof TextAreaWithFloatingLabel>>) {
  const [text, setText] = useState(value);
  return <TextAreaWithFloatingLabel {...props} value={text} onChangeText={setText} />;
}

/**
 * Without a value it starts empty; the token and account props pass through untouched.
 */
function Password({ value = '', ...props }: Partial<ComponentProps<typeof AccountOtpInput>>) {
  const [text, setText] = useState(value);
  return <AccountOtpInput {...props} value={text} onChangeText={setText} />;
}

/**
 * The reducer ignores state and action and returns the same values each time, so whatever the
 * input dispatches changes nothing and the sample keeps its look. Only accountOtp and timer exist;
 * an input that selects from another slice would find undefined there.
 */
const storeOf = (loading: boolean, isTimerDone: boolean) =>
  createStore(() => ({ accountOtp: { loading }, timer: { isTimerDone, displayedTimer: '00:45' } }));
/**
 * The code is being requested: loading is on and no timer runs. Both stores are made once at
 * module level, so a new render hands the Provider the same store.
 */
const asking = storeOf(true, true);
/**
 * The request is over and the timer is not done. The displayed time stays at 00:45, as nothing
 * counts it down.
 */
const waiting = storeOf(false, false);

const gap = { gap: 12 };
const longText = 'قسط سوم اجاره‌ی فروشگاه مرکزی بابت ماه‌های مهر و آبان و آذر، طبق قرارداد';

export const samples: Samples = {
  KTVTextInput: () => {
    const { t } = useTranslation();
    const amount = t('TransferScreen.mablagh');
    // Field keeps the text in nearly all of these. SearchInput is the exception: it gets a fixed
    // input and no handler. The fields with editable false sit in a Pressable, to show one inside
    // a touchable parent.
    return (
      <View style={gap}>
        <Field placeholder={amount} />
        <Field placeholder={amount} input="1,250,000" rightText={t('main.rial')} keyboardType="numeric" />
        <Field placeholder={t('LoginScreen.username')} icon="username" />
        <Field placeholder={t('LoginScreen.username')} icon="username" input="maryam" />
        <SearchInput input="مریم" />
        <Field placeholder={t('common.password')} input="123456" secureTextEntry />
        <State name="errorMessage">
          <Field
            placeholder={t('common.password')}
            input="12"
            errorMessage={t('Validation.lengthNewPasswordError')}
            secureTextEntry
          />
        </State>
        <State name="disable; editable: false, in a touchable">
          <Pressable>
            <Field
              placeholder={amount}
              input="1,250,000"
              rightText={t('main.rial')}
              editable={false}
              disable
            />
          </Pressable>
          <Pressable>
            <Field placeholder={t('ChequeScreen.branch')} editable={false} />
          </Pressable>
        </State>
        <State name="isLoading">
          <Field placeholder={amount} isLoading />
        </State>
        <State name="renderRight">
          <Field placeholder={t('common.password')} renderRight={() => <Picture name="fingerprint" />} />
        </State>
        <State name="multiline">
          <Field
            placeholder={t('ChequeScreen.explanation')}
            input={longText}
            multiline
            style={{ height: 90 }}
          />
        </State>
      </View>
    );
  },
  'KTVTextInput, dynamic PIN': () => {
    const { t } = useTranslation();
    // Date.now is passed uncalled, so React runs it once, on the first render. Calling it in the
    // JSX would give a new moment with every render, and the PIN would keep looking as if it had
    // just been accepted.
    const [now] = useState(Date.now);
    // Without as const, keyboardType would widen to string and no longer fit the prop's union
    // type.
    const field = {
      placeholder: t('TransferScreen.cardPassword'),
      secureTextEntry: true,
      keyboardType: 'numeric',
    } as const;
    // dynPinStatus takes either a word, init or loading, or a time in milliseconds, as in the
    // accepted sample. The last field passes tokenType in place of showDynPin.
    return (
      <View style={gap}>
        <Field {...field} showDynPin dynPinStatus="init" />
        <State name="loading">
          <Field {...field} showDynPin dynPinStatus="loading" />
        </State>
        <State name="accepted a moment ago">
          <Field {...field} showDynPin dynPinStatus={now} input="123456" />
        </State>
        <State name="dynPinDisabled">
          <Field {...field} showDynPin dynPinStatus="init" dynPinDisabled />
        </State>
        <State name="tokenType TMP">
          <Field {...field} tokenType={TOKEN_TYPE.TMP} dynPinStatus="init" />
        </State>
      </View>
    );
  },
  // The first has five inputs of one character each; the second sets only a length of 6 and leaves
  // the number of inputs to the component.
  KTVOtpTextInput: () => (
    <View style={gap}>
      <KTVOtpTextInput numberOfInputs={5} inputLength={1} />
      <KTVOtpTextInput inputLength={6} />
    </View>
  ),
  Menu: () => {
    const { t } = useTranslation();
    // Builds two entries from their titles; choosing one does nothing.
    const items = [t('common.edit'), t('main.delete')].map((title) => ({ title, onPress: () => {} }));
    return (
      <Menu
        testID="opens"
        accessibilityLabel={t('common.options')}
        items={items}
        offset={{ top: 24, left: 16 }}
        style={{ alignSelf: 'center' }}
      >
        <Picture name="more" />
      </Menu>
    );
  },
  InputWithFloatingLable: () => {
    const { t } = useTranslation();
    // Used by the onPress sample, where a press switches between empty and filled, to show the
    // label in both places. That sample uses the input directly, because Line would hold on to its
    // first value.
    const [picked, setPicked] = useState('');
    return (
      <View style={{ gap: 20 }}>
        <Line placeholder={t('common.accountNumber')} />
        <Line placeholder={t('common.accountNumber')} value="0012345678901" />
        <Line
          placeholder={t('common.description')}
          value="قسط سوم"
          icon={<Picture name="DescriptionIcon" />}
        />
        <Line
          placeholder={t('common.accountNumber')}
          icon={<Picture name="AccountIcon" />}
          prefix={
            <Pressable>
              <Text color={colors.orageNew}>{t('common.scan')}</Text>
            </Pressable>
          }
        />
        <State name="errorText">
          <Line placeholder={t('common.accountNumber')} value="12" errorText={t('Validation.cardNumber')} />
        </State>
        <State name="hasError">
          <Line placeholder={t('common.accountNumber')} hasError />
        </State>
        <State name="onPress">
          <InputWithFloatingLable
            placeholder={t('common.description')}
            icon={<Picture name="chevron-down" />}
            onPress={() => setPicked(picked ? '' : 'قسط سوم')}
            value={picked}
          />
        </State>
      </View>
    );
  },
  TextAreaWithFloatingLabel: () => {
    const { t } = useTranslation();
    return (
      <View style={{ gap: 20 }}>
        <Area placeholder={t('common.description')} />
        <Area placeholder={t('common.description')} value={longText} />
        <Area placeholder={t('common.description')} value="x" errorText={t('Validation.cardNumber')} />
      </View>
    );
  },
  InputWithIcon: () => {
    const { t } = useTranslation();
    const [text, setText] = useState('123');
    // These are components, not elements: InputWithIcon gets the types and creates the icons
    // itself.
    const icons = { Icon: svgIcons.SearchIcon, Suffix: svgIcons.ScanIDIcon };
    // The first input has neither value nor handler, so its text is not kept here. The second is
    // controlled and starts with 123.
    return (
      <View style={gap}>
        <InputWithIcon {...icons} placeholder={t('common.search')} />
        <InputWithIcon {...icons} placeholder={t('common.search')} value={text} onChangeText={setText} />
      </View>
    );
  },
  // A component reads the store of its nearest Provider. The last two samples therefore see the
  // fixed stores, while the first four use the app's store and can change with it. passwordType 2
  // appears three times: with the app's state, while loading, and while waiting with a code
  // already typed.
  AccountOtpInput: () => (
    <View style={{ gap: 20 }}>
      <State name="passwordType 3">
        <Password passwordType={3} />
      </State>
      <State name="passwordType 1, TMP">
        <Password
          passwordType={1}
          tokenTypeId={TOKEN_TYPE.TMP}
          service="ChequeBookRequest"
          accountNumber="1"
        />
      </State>
      <State name="passwordType 1, SMSOTP">
        <Password passwordType={1} tokenTypeId={TOKEN_TYPE.SMSOTP} />
      </State>
      <State name="passwordType 2">
        <Password passwordType={2} />
      </State>
      <State name="loading">
        <Provider store={asking}>
          <Password passwordType={2} />
        </Provider>
      </State>
      <State name="waiting for the code">
        <Provider store={waiting}>
          <Password passwordType={2} value="123456" />
        </Provider>
      </State>
    </View>
  ),
};
