import type { Rationale } from 'react-native';

export type PermissionName =
  'camera' | 'microphone' | 'location' | 'contacts' | 'phoneState' | 'gallery' | 'storage';

/**
 * Asks for all of them and answers whether all are granted. The rationale is shown to whoever has refused
 * before. Only Android is asked beforehand: iOS and browsers ask by themselves at the first use.
 */
export const askPermissions = async (_names: PermissionName[], _rationale?: Rationale): Promise<boolean> =>
  true;
