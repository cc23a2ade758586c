/** What the bank decides about the app while it runs. Amounts are in rials. */
export type Configs = {
  login2SmsNumber: string;
  harimCardSmsNumber: string;
  harimAccountSmsNumber: string;
  smsServerNumber: string;
  activationSmsNumber: string;
  /** Minutes in which `activationAllowedCount` activation requests may be sent. */
  activationAllowedDuration: number;
  activationAllowedCount: number;
  activationDisallowMessage: string;
  /** Milliseconds that the app may stay in the background. */
  loginDuration: number;
  /** Id 1 activates by SMS, id 2 by the face. */
  registerModels: { id: number; name: string; isEnable: boolean }[];
  voiceAssistantMessage?: string;
  isVoiceAssistantEnable?: boolean;
  giftCardImgBaseAddress?: string;
  cbiSurveyAvailable?: boolean;
  cbiSurveyMessage?: string;
  cbiSurveyLinkText?: string;
  cbiSurveyUrl?: string;
  facilityMinAmount?: number;
  openAccountMaxAmount?: number;
  openAccountFee?: number;
  instantPaymentEnabled?: boolean;
  instantPaymentMinAmount?: number;
  instantPaymentMaxAmount?: number;
  isChakadEnable?: boolean;
};

/** How the in-app token computes the codes of each channel. */
export type ChannelsInfo = {
  result: { channelPojoList: { channelId: number; otpDigitCount: number; otpTimeStep: number }[] };
};

export type VersionInfo = {
  /** The running version must be replaced. */
  currenVersionForceUpdate: boolean;
  /** There is a newer version. */
  canUpgradeCurrenVersion: boolean;
  newDownloadUrl: string;
  newVersionNo: string;
  newChangeDetailFa: string;
  newChangeDetailEn: string;
};

/** The answer to "BankBin" is a bare list of these. */
export type BankBin = { bin: string; farsiName: string; englishName: string; key: string };

/** Today, Jalali in Persian. */
export type CulturedDate = { year: number; month: number; day: number };
