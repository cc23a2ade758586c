import { resourcesI18n } from '@/i18n';
import { secureStorage, TokenManager } from '@/storage';
import { getBaseURL, versionTag } from './baseUrl';
import { createHttp, type HttpConfig, type HttpFailure, type HttpRequest } from './http';
import { admit } from './rateLimit';

export const textConstants = {
  SYSTEM_ERROR: 'خطایی در سرور رخ داده است. لطفا مجدد تلاش کنید',
  TRY_AGAIN: 'تلاش مجدد',
  NOT_DATA_TO_DISPLAY: 'اطلاعاتی برای نمایش وجود ندارد',
  YES: 'بلی',
  NO: 'خیر',
  LOAD_MORE: 'بازخوانی بیشتر',
};

type Options = { suffix?: string; baseURL?: string; version?: string };

/**
 * What the services with an address of their own are made from. Answers come as their body; a failure's
 * message is a text for the customer. No answer logs anybody out.
 */
export class BaseAPI {
  readonly httpService: {
    // biome-ignore lint/suspicious/noExplicitAny: the caller names the answer it expects
    get: <Answer = any>(path: string, config?: HttpConfig) => Promise<Answer>;
    // biome-ignore lint/suspicious/noExplicitAny: as above
    post: <Answer = any>(path: string, body?: unknown, config?: HttpConfig) => Promise<Answer>;
  };

  constructor({ suffix, baseURL = getBaseURL(), version = 'api' }: Options = {}) {
    this.httpService = createHttp({
      baseURL: [baseURL, version, suffix].filter(Boolean).join('/'),
      timeout: 60_000,
      accepts: (status) => (status >= 200 && status < 400) || status === 409,
      around: async (request, send) => {
        await admit(request.url);
        const response = await send(await prepared(request)).catch((failure: HttpFailure) => {
          const isBadRequest = failure.response?.status === 400;
          failure.message = isBadRequest ? this.handleBadRequest(failure) : textConstants.SYSTEM_ERROR;
          throw failure;
        });
        return response.data || response;
      },
    });
  }

  /** The text for a 400 answer: its message, or one line for each field that the bank complains about. */
  handleBadRequest({ response }: HttpFailure): string {
    const message = response?.data?.message;
    const first = Array.isArray(message) ? message[0] : message;
    const texts = typeof first === 'string' ? [first] : Object.values(first ?? {});
    return texts.join('\n') || textConstants.SYSTEM_ERROR;
  }
}

const prepared = async ({ url, headers, params, ...request }: HttpRequest): Promise<HttpRequest> => ({
  ...request,
  url,
  headers: {
    'Content-Type': 'application/json',
    timeout: 100000,
    appversion: versionTag,
    activationTicket: (await secureStorage.getItem('activationTicket')) || undefined,
    Authorization: (await TokenManager.getToken()) || undefined,
    ...headers,
  },
  params: /[?&]lang=/.test(url) ? params : { lang: resourcesI18n.language, ...params },
});
