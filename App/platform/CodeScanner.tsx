import { Camera, CameraView } from 'expo-camera';
import { useEffect, useRef, useState } from 'react';
import { AppState, type StyleProp, type ViewStyle } from 'react-native';
import { prepareCodeReader } from './codeReader';

interface CodeScannerProps {
  /** Called once, with the text of the first code. */
  onScan: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** Whether the app may use the camera: it is asked for at once, and again when the person comes back from the settings. */
export function useCamera(): boolean | undefined {
  const [isAllowed, setIsAllowed] = useState<boolean>();
  useEffect(() => {
    let isMounted = true;
    const look = async (ask: () => ReturnType<typeof Camera.getCameraPermissionsAsync>) => {
      const isGranted = await ask().then(
        ({ granted }) => granted,
        () => false,
      );
      if (isMounted) setIsAllowed(isGranted);
    };
    prepareCodeReader();
    look(Camera.requestCameraPermissionsAsync);
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active') look(Camera.getCameraPermissionsAsync);
    });
    return () => {
      isMounted = false;
      returns.remove();
    };
  }, []);
  return isAllowed;
}

/** The camera's picture, in which QR codes are read. */
export function CodeScanner({ onScan, style }: CodeScannerProps) {
  // The camera reports a code for as long as it sees it.
  const isRead = useRef(false);
  const [isReady, setIsReady] = useState(false);
  return (
    <CameraView
      style={style}
      facing="back"
      // An iPhone has no light yet while its camera starts.
      enableTorch={isReady}
      onCameraReady={() => setIsReady(true)}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => {
        if (isRead.current) return;
        isRead.current = true;
        onScan(data);
      }}
    />
  );
}
