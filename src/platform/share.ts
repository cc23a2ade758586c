import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import { os } from './os';
import { openPhoneSheet } from './phoneSheet';

/** Opens the phone's share sheet and completes when it has closed, shared or not. */
export async function shareText(message: string): Promise<void> {
  await openPhoneSheet(() => Share.share({ message }, { dialogTitle: 'Share via' }));
}

/** Shares a file by its address. */
export async function shareFile(address: string): Promise<void> {
  if (os === 'android') await shareAsync(address, { dialogTitle: 'Share via' });
  else await openPhoneSheet(() => Share.share({ title: 'caption', message: 'message', url: address }));
}
