import { isConnected } from '@/platform/network';
import { os } from '@/platform/os';
import type { RequestConfig } from './requestClient';
import { requestClient } from './requestClient';
import type { ViaSms } from './rows';

/** Every request travels over HTTPS; the question for the channel never has an answer. */
export const isThroughSMS = async () => {};

/** The HTTP wrapper for callers that hold the channel question's answer, which changes nothing. */
export const smartApiCall = {
  get: (url: string, config?: RequestConfig, _viaSms?: ViaSms) => requestClient.get(url, config),
  post: (url: string, body?: unknown, config?: RequestConfig, _viaSms?: ViaSms) =>
    requestClient.post(url, body, config),
};

/** Whether an Android phone is offline. Other phones count as connected. */
export const isSmsi = async () => os === 'android' && !(await isConnected());

export const conditionalCall = async (callback: () => unknown) => {
  if (!(await isSmsi())) callback();
};

export const conditionalCallSmsi = async (callback: () => unknown) => {
  if (!(await isSmsi())) throw undefined;
  callback();
};
