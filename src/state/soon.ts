import { PATIENCE } from '@/api/http';
import { secureStorage } from '@/storage';

/**
 * What comes soon, if anything: for what the app can do without. As with every answer, a logout leaves the caller
 * waiting.
 */
export async function soon<Value>(coming: Promise<Value>): Promise<Value | undefined> {
  const login = secureStorage.changesOf('guid');
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<undefined>((resolve) => {
    const giveUp = () => login === secureStorage.changesOf('guid') && resolve(undefined);
    timer = setTimeout(giveUp, PATIENCE);
  });
  return Promise.race([coming, late]).finally(() => clearTimeout(timer));
}
