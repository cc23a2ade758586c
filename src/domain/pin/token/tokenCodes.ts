import type { ChannelsInfo } from '../../../api/answers/settings';
import { stringsI18n, type TextKey } from '../../../i18n';
import { Dalvira } from '../../../platform/dalviraApp';
import { toastService } from '../../../platform/toastService';
import { secureStorage } from '../../../storage';
import { calculateMovingFactor, encryptWithSHA256, generateOTP } from './otpGenerator';
import type { DalviraTokenRecord } from './tokenTypes';

/** The one-time code that a token shows now. */
export const otpMaker = (tokenSerial: string, activationCode: string, timeStep: number, digits: number) =>
  generateOTP(encryptWithSHA256(tokenSerial + activationCode), calculateMovingFactor(timeStep), digits);

type OtpChannel = ChannelsInfo['result']['channelPojoList'][number];

const ACCOUNTS = 2;
const CARDS = 9;
export const defaultChannels: OtpChannel[] = [ACCOUNTS, CARDS].map((channelId) => ({
  channelId,
  otpDigitCount: 8,
  otpTimeStep: 30,
}));

async function codeOf({ tokenSerial, activationCode }: DalviraTokenRecord, channelId: number) {
  const stored: OtpChannel[] | '' = await secureStorage.getItem('otpChannels');
  if (!stored) await secureStorage.setItem('otpChannels', defaultChannels);
  const channels = [...(stored || []), ...defaultChannels];
  const channel = channels.find((one) => one.channelId === channelId) as OtpChannel;
  return otpMaker(tokenSerial, activationCode, channel.otpTimeStep, channel.otpDigitCount);
}

async function findToken(isWanted: (token: DalviraTokenRecord) => boolean) {
  const stored: { dalvira?: DalviraTokenRecord[] } | null = await secureStorage.getItem('dalviraTokens');
  return stored?.dalvira?.find(isWanted);
}

const showFailure = (key: TextKey) => toastService.show(stringsI18n.t(key), 2000, 'failure');

/** The code of an account's token; empty when this phone has none with that serial. */
export async function inAppOTPMaker(tokenSerial: string): Promise<string | undefined> {
  const token = await findToken((one) => one.tokenSerial === tokenSerial);
  if (token) return token.type === 'account' ? codeOf(token, ACCOUNTS) : undefined;
  showFailure('Dalvira.notRegisteredAccount');
  return '';
}

const unknownCard = ['NO_CARD_MATCHED', 'NO_CARD_DEFINED'];

/** A card's second PIN, from its token on this phone or else from the one-time-password app. */
export async function getDynamicPassFromDalvira(card?: string | { number?: string } | null): Promise<string> {
  const number = typeof card === 'string' ? card : card?.number;
  if (!number) {
    showFailure('TransferScreen.noCardSelected');
    throw undefined;
  }
  const token = await findToken(({ cardNumber }) => cardNumber === number);
  if (token?.type === 'pin2') return codeOf(token, CARDS);
  return Dalvira.getPass(number).catch(({ code }) => {
    const isUnknown = unknownCard.includes(code);
    showFailure(`TransferScreen.${isUnknown ? 'noCardDeclaredInDalvira' : 'dalviraIsNotInstalled'}`);
    throw undefined;
  });
}
