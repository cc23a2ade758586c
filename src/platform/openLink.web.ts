import { isSafePage } from './webAddress';

/** Opens a web page in a new tab that knows nothing of this one. Telephone numbers and the like go to the system. */
export async function openLink(address: string): Promise<void> {
  if (isSafePage(address)) window.open(address, '_blank', 'noopener');
  else if (/^(tel|mailto|sms):/i.test(address)) window.location.assign(address);
  else throw new Error('The address is not safe to open');
}
