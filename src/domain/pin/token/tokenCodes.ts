import type { ChannelsInfo } from '@/api/answers/settings';
import { momentaryPins } from '@/api/momentaryPins';
import { resourcesI18n, type TextKey } from '@/i18n';
import { Dalvira } from '@/platform/dalviraApp';
import { toastService } from '@/platform/toastService';
import { secureStorage } from '@/storage';
import { calculateMovingFactor, encryptWithSHA256, generateOTP } from './otpGenerator';
import { judgeToken, readTokens } from './tokenStore';
import type { DalviraTokenRecord } from './tokenTypes';

/** The one-time code that a token shows now. */
export const otpMaker = (tokenSerial: string, activationCode: string, timeStep: number, digits: number) =>
  generateOTP(encryptWithSHA256(tokenSerial + activationCode), calculateMovingFactor(timeStep), digits);

type OtpChannel = ChannelsInfo['result']['channelPojoList'][number];

const ACCOUNTS = 2;
const CARDS = 9;
const defaultChannel = (channelId: number): OtpChannel => ({ channelId, otpDigitCount: 8, otpTimeStep: 30 });
export const defaultChannels = [ACCOUNTS, CARDS].map(defaultChannel);

/** The code of a token for accounts or for a second PIN, by the bank's settings for its kind. */
export async function codeOf({ tokenSerial, activationCode, type }: DalviraTokenRecord) {
  const channelId = type === 'account' ? ACCOUNTS : CARDS;
  const stored: OtpChannel[] | '' = await secureStorage.getItem('otpChannels');
  if (!stored) await secureStorage.setItem('otpChannels', defaultChannels).catch(() => {});
  const channel = (stored || []).find((one) => one.channelId === channelId) ?? defaultChannel(channelId);
  return otpMaker(tokenSerial, activationCode, channel.otpTimeStep, channel.otpDigitCount);
}

/** The newest one: it has voided those before it. */
const findToken = async (isWanted: (token: DalviraTokenRecord) => boolean) =>
  (await readTokens()).findLast(isWanted);

const toast = (key: TextKey) => toastService.show(resourcesI18n.t(key), 2000, 'failure');

/**
 * The code for a PIN field. It is void within a minute, and the customer may confirm later or sign first: so each
 * request that holds it takes the one of its own moment.
 */
async function offerCode(token: DalviraTokenRecord) {
  if (token.mayBeVoid) toast('Dalvira.mayBeVoid');
  const { tokenSerial } = token;
  const find = () => findToken((one) => one.tokenSerial === tokenSerial);
  const code = await codeOf(token);
  momentaryPins.add(code, {
    renew: () => find().then((latest) => latest && codeOf(latest)),
    judge: (isRight) => void find().then((latest) => latest && judgeToken(latest, isRight)),
  });
  return code;
}

/** The code of an account's token; empty when this phone has none with that serial. */
export async function inAppOTPMaker(tokenSerial: string): Promise<string | undefined> {
  const token = await findToken((one) => one.tokenSerial === tokenSerial);
  if (token) return token.type === 'account' ? offerCode(token) : undefined;
  toast('Dalvira.notRegisteredAccount');
  return '';
}

const unknownCard = ['NO_CARD_MATCHED', 'NO_CARD_DEFINED'];

/**
 * A card's second PIN, from its token on this phone or else from the one-time-password app. It tells the
 * customer why there is none, and then fails without a reason.
 */
export async function getDynamicPassFromDalvira(card?: string | { number?: string } | null): Promise<string> {
  const number = typeof card === 'string' ? card : card?.number;
  if (!number) {
    toast('TransferScreen.noCardSelected');
    throw undefined;
  }
  const token = await findToken(({ cardNumber }) => cardNumber === number);
  if (token?.type === 'pin2') return offerCode(token);
  return Dalvira.getPass(number).catch(({ code }) => {
    const isUnknown = unknownCard.includes(code);
    toast(`TransferScreen.${isUnknown ? 'noCardDeclaredInDalvira' : 'dalviraIsNotInstalled'}`);
    throw undefined;
  });
}
