import { nativeModule, onNativeEvent } from './nativeModule';

const native = () => nativeModule<{ initCameraOcr(): void }>('RnNuvakOcr');

export const canScanCard = () => native() !== undefined;

let stopListening = () => {};

/**
 * Opens the camera that reads a bank card's number and hands on what it reads, as it stands. Only the latest
 * caller gets the result, however late it comes. The answer ends the waiting.
 */
export function scanCard(onScanned: (cardNumber: string) => void): () => void {
  stopListening();
  const stop = onNativeEvent(native(), 'ocrResult', onScanned);
  stopListening = stop;
  native()?.initCameraOcr();
  return stop;
}
