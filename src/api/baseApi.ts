import type { HttpConfig, HttpFailure } from './http';

export type Options = { suffix?: string; baseURL?: string; version?: string };

/** Answers come as their body; a failure's message is a text for the customer. */
export class BaseAPI {
  constructor(readonly options: Options = {}) {}

  httpService: {
    // biome-ignore lint/suspicious/noExplicitAny: the caller names the answer it expects
    get: <Answer = any>(path: string, config?: HttpConfig) => Promise<Answer>;
    // biome-ignore lint/suspicious/noExplicitAny: as above
    post: <Answer = any>(path: string, body?: unknown, config?: HttpConfig) => Promise<Answer>;
  } = {
    get: async () => Promise.reject(new Error('BaseAPI is not built yet')),
    post: async () => Promise.reject(new Error('BaseAPI is not built yet')),
  };
  /** The text for a 400 answer. */
  handleBadRequest(failure: HttpFailure): string {
    return failure.message;
  }
}
