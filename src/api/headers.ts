/*
 * Builds the headers for three kinds of calls: with a login, without the login's token, and before
 * the login. All three end with the same lookup in secure storage, done anew at each call, so a
 * changed ticket or number counts from the next request on.
 */
import { resourcesI18n } from '@/i18n';
import { secureStorage } from '@/storage';
import { versionTag } from './baseUrl';
import type { HttpConfig } from './http';

export type Headers = NonNullable<HttpConfig['headers']>;

/** The bank knows the phone by its activation ticket; until there is one, by its number. */
const phone = async (): Promise<Headers> => {
  const activationTicket = await secureStorage.getItem('activationTicket');
  return activationTicket
    ? { activationTicket }
    : { MobileNumber: await secureStorage.getItem('mobileNumber') };
};

/**
 * A missing token or customer id may be passed as it is: `reach` leaves out headers that are
 * undefined or null.
 */
export const loggedInHeaders = async (token: string | undefined, customerId: unknown): Promise<Headers> => ({
  'Content-Type': 'application/json',
  authorization: token,
  commercialCustomerId: customerId as string | null,
  lang: resourcesI18n.language,
  AppVersion: versionTag,
  ...(await phone()),
});

export const counterHeaders = async (): Promise<Headers> => ({
  'Content-Type': 'application/json',
  lang: resourcesI18n.language,
  AppVersion: versionTag,
  ...(await phone()),
});

/**
 * `timeout` is a header here, sent as the text "100000"; it sets no time limit on the request.
 */
export const preLoginHeaders = async (): Promise<Headers> => ({
  'Content-Type': 'application/json',
  timeout: 100000,
  AppVersion: versionTag,
  ...(await phone()),
});
