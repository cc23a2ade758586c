import { settings } from './settings';

/** Scheme, host and port of a web address; nothing for any other text. */
export const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

/** Whether a page may be shown in the app: over https only, but for the sandbox bank's own pages. */
export const isSafePage = (address: string) =>
  /^https:\/\/./i.test(address) || (settings.isSandbox && originOf(address) === originOf(settings.apiHost));
