/*
 * Gives the app its settings: limits, SMS numbers, login methods, versions and contact details.
 * Nothing here reads or changes a customer's data. Figures that the books work with are taken from
 * their modules, so that what the app is told and what the bank does can't drift apart. Most paths
 * are open, since the app needs them before anybody has logged in.
 */
import type { AboutUs, BankNumbers } from '@/api/answers/profile';
import type { BankBin, ChannelsInfo, Configs, VersionInfo } from '@/api/answers/settings';
import { bankBins } from '../banks';
import { OPENING } from '../books/opening/products';
import { senders } from '../books/sms';
import { CODE_DIGITS, STEP_SECONDS } from '../books/tokens';
import { bounds } from '../bounds';
import { subject } from '../subject';

export const settings = subject((on) => {
  // The sender numbers are the ones that the SMS book uses, and the amounts come from OPENING and
  // bounds; change them there and not here. The base address follows the origin of the request, so
  // it fits wherever the app reached the bank.
  on.open.get<Configs>('Config/GetConfigs', ({ lang, origin }) => ({
    giftCardImgBaseAddress: `${origin}/giftcards/`,
    login2SmsNumber: senders.login,
    harimCardSmsNumber: senders.card,
    harimAccountSmsNumber: senders.account,
    smsServerNumber: '100099000',
    activationSmsNumber: senders.activation,
    activationAllowedDuration: 5,
    activationAllowedCount: 10,
    activationDisallowMessage:
      lang === 'fa'
        ? 'درخواست‌های شما بیش از اندازه است. چند دقیقه دیگر دوباره تلاش کنید.'
        : 'Too many requests. Please try again in a few minutes.',
    loginDuration: 180_000,
    registerModels: [
      { id: 1, name: lang === 'fa' ? 'پیامک' : 'SMS', isEnable: true },
      { id: 2, name: lang === 'fa' ? 'تشخیص چهره' : 'Face detection', isEnable: true },
    ],
    facilityMinAmount: 100_000_000,
    openAccountMaxAmount: OPENING.maxAmount,
    openAccountFee: OPENING.fee,
    instantPaymentEnabled: true,
    instantPaymentMinAmount: Number(bounds.InstantPayment.min),
    instantPaymentMaxAmount: Number(bounds.InstantPayment.max),
    isChakadEnable: true,
    isVoiceAssistantEnable: true,
    voiceAssistantMessage: 'سلام، چه کمکی از من برمی‌آید؟',
  }));

  // Both channels get the digits and time step of the token book. Other values here would make the
  // app produce codes of a different length or for a different span of time than the bank expects.
  on.open.get<ChannelsInfo>('GetChannelsInfo', () => ({
    result: {
      channelPojoList: [2, 9].map((channelId) => ({
        channelId,
        otpDigitCount: CODE_DIGITS,
        otpTimeStep: STEP_SECONDS,
      })),
    },
  }));

  // Both systems get the same answer, that no update is there or forced, so the texts about a new
  // version stay empty. The spelling of the keys belongs to the answer's type.
  for (const os of ['IosInfo', 'AndroidInfo'])
    on.open.get<VersionInfo>(`Version/${os}`, () => ({
      currenVersionForceUpdate: false,
      canUpgradeCurrenVersion: false,
      newDownloadUrl: '',
      newVersionNo: '',
      newChangeDetailFa: '',
      newChangeDetailEn: '',
    }));

  // Only the labels are translated; the values are the same in both languages.
  on.open.get<AboutUs>('AboutUs', ({ lang }) => ({
    items: [
      { fa: 'مرکز تماس', en: 'Call centre', value: '021-99001100' },
      { fa: 'وب‌سایت', en: 'Website', value: 'olvana.example' },
      { fa: 'پست الکترونیک', en: 'Email', value: 'info@olvana.example' },
    ].map((row) => ({ key: row[lang], value: row.value })),
  }));

  // The default number is also the smsServerNumber in the configs, so the two must be changed
  // together.
  on.get<BankNumbers>('mobilesettings/numbers', () => ({
    list: [
      { number: '100099000', isDefault: true },
      { number: '200099000', isDefault: false },
    ],
  }));

  on.get<BankBin[]>('BankBin', () => bankBins);
  // The same list as above, on a path that needs no login.
  on.open.get<BankBin[]>('VC_BankBin', () => bankBins);
});
