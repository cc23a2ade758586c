import type { Bank } from './bank';
import { sentSms } from './books/sms';

type Headers = Record<string, string>;

/** Asks the bank in the same process, for tests: a POST where there is a body, else a GET. */
export const visitor =
  (bank: Bank, headers: Headers = {}) =>
  async (path: string, body?: unknown, more: Headers = {}) => {
    const sent = body === undefined ? {} : { method: 'POST', body: JSON.stringify(body) };
    const answer = await bank.app.request(`http://bank.test/api/${path}`, {
      ...sent,
      headers: { lang: 'en', ...headers, ...more },
    });
    const isJson = answer.headers.get('content-type')?.startsWith('application/json');
    return { status: answer.status, ...(isJson ? await answer.json() : {}) };
  };

/** The digits of the latest SMS. */
export const latestCode = (bank: Bank) => sentSms(bank)[0].text.match(/\d{6,}/)?.[0] ?? '';

/** A demo customer who has logged in; `company` is the one for which they act. */
export async function customer(bank: Bank, username: string, company = '') {
  const ask = visitor(bank);
  const first = await ask('Login/MobileLogin2', { username, password: 'demo1234' });
  const halfWay = { authorization: first.Token };
  const code = () => ({ username, password: latestCode(bank), ticket: first.Ticket });
  const login = first.GoToOTPPasswordPage ? await ask('MobileTwoFactorLogin/Login', code(), halfWay) : first;
  return visitor(bank, { authorization: login.Token, commercialCustomerId: company });
}
