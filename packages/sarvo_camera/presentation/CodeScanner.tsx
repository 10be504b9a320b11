import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';
import type { CodeScannerProps } from './CodeScannerProps.ts';

/** What the camera behind the phone sees, and the QR codes in it. The camera must have been allowed. */
export function CodeScanner({ onCode, onFailed }: CodeScannerProps) {
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => onCode(data)}
      onMountError={onFailed}
    />
  );
}
