import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

export const isConnected = async () => Boolean((await getNetworkStateAsync()).isConnected);

/** Hears that the phone is online again; the answer ends it. */
export function onConnected(listener: () => void): () => void {
  const subscription = addNetworkStateListener((state) => {
    if (state.isConnected) listener();
  });
  return () => subscription.remove();
}
