import { Linking } from 'react-native';

/** Hands an address ("https:", "tel:" ...) to the phone. Rejects when no app opens it. */
export const openLink = async (address: string): Promise<void> => {
  await Linking.openURL(address);
};
