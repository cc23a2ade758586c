import { nativeModule } from './nativeModule';

/** False on a rooted or manipulated phone. A build without the check trusts every phone. */
export async function isDeviceTrusted(): Promise<boolean> {
  const check = nativeModule<{ isTrusted(): Promise<boolean> }>('DeviceIntegrity');
  return check ? check.isTrusted() : true;
}
