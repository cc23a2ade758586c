import type { ChannelsInfo } from '../../../api/answers/settings';
import { stringsI18n, type TextKey } from '../../../i18n';
import { Dalvira } from '../../../platform/dalviraApp';
import { toastService } from '../../../platform/toastService';
import { secureStorage } from '../../../storage';
import { calculateMovingFactor, encryptWithSHA256, generateOTP } from './otpGenerator';
import { readTokens } from './tokenStore';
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

/** The code of a token for accounts or for a second PIN, by the bank's settings for its kind. */
export async function codeOf({ tokenSerial, activationCode, type }: DalviraTokenRecord) {
  const channelId = type === 'account' ? ACCOUNTS : CARDS;
  const stored: OtpChannel[] | '' = await secureStorage.getItem('otpChannels');
  if (!stored) await secureStorage.setItem('otpChannels', defaultChannels).catch(() => {});
  const channels = [...(stored || []), ...defaultChannels];
  const channel = channels.find((one) => one.channelId === channelId) as OtpChannel;
  return otpMaker(tokenSerial, activationCode, channel.otpTimeStep, channel.otpDigitCount);
}

const findToken = async (isWanted: (token: DalviraTokenRecord) => boolean) =>
  (await readTokens()).find(isWanted);

const showFailure = (key: TextKey) => toastService.show(stringsI18n.t(key), 2000, 'failure');

/** The code of an account's token; empty when this phone has none with that serial. */
export async function inAppOTPMaker(tokenSerial: string): Promise<string | undefined> {
  const token = await findToken((one) => one.tokenSerial === tokenSerial);
  if (token) return token.type === 'account' ? codeOf(token) : undefined;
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
  if (token?.type === 'pin2') return codeOf(token);
  return Dalvira.getPass(number).catch(({ code }) => {
    const isUnknown = unknownCard.includes(code);
    showFailure(`TransferScreen.${isUnknown ? 'noCardDeclaredInDalvira' : 'dalviraIsNotInstalled'}`);
    throw undefined;
  });
}
