/*
 * Draws the camera once its use is permitted, and passes the text of each code to `onRead`,
 * leaving out empty ones. A code that stays in view can be reported repeatedly, so the caller has
 * to cope with repeats.
 */
import { type BarcodeType, CameraView, useCameraPermissions } from 'expo-camera';
import { StyleSheet } from 'react-native';

/**
 * The camera looks for these kinds only: first the striped codes, then the square and stacked
 * ones.
 */
const barcodeTypes: BarcodeType[] = [
  ...(['code128', 'code39', 'code93', 'codabar', 'ean13', 'ean8', 'itf14', 'upc_e', 'upc_a'] as const),
  ...(['qr', 'pdf417', 'aztec', 'datamatrix'] as const),
];

export type BarcodeScannerProps = { isTorchOn: boolean; onRead: (text: string) => void };

/** The back camera's picture over the whole parent. Hands on every code that it sees. */
export function BarcodeScanner({ isTorchOn, onRead }: BarcodeScannerProps) {
  // Asks for permission when the component mounts. Until the answer is known `permission` is null,
  // and nothing is drawn then or after a refusal.
  const [permission] = useCameraPermissions({ request: true });
  return (
    permission?.granted && (
      <CameraView
        facing="back"
        enableTorch={isTorchOn}
        barcodeScannerSettings={{ barcodeTypes }}
        onBarcodeScanned={({ data }) => data && onRead(data)}
        style={StyleSheet.absoluteFill}
      />
    )
  );
}
