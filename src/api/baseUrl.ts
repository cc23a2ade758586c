import { os } from '@/platform/os';
import { settings } from '@/platform/settings';

/** The root of the bank's API host, without a path. */
export const getBaseURL = () => settings.apiHost;

/** What every path of the API follows directly. */
export const baseURL = `${getBaseURL()}/api/`;

/** As in `app.json`: the bank offers an update to every version that it counts as old. */
export const getVersion = () => '2.0';

/** How each request names the app that sends it. */
export const versionTag = `${os === 'android' ? 'KTA' : 'KTI'}-${getVersion()}`;
