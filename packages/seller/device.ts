import { createContext, use, type ComponentType } from 'react';
import type { ViewProps } from 'react-native';

export interface PickedPhoto {
  uri: string;
  width: number;
  height: number;
  cropRect?: { x: number; y: number; width: number; height: number };
}

interface PhotoOptions {
  crop: { width: number; height: number };
  quality: number;
}
interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

/** Device functions that the app passes in: this package never calls the device directly. */
export interface SellerDevice {
  /** Null means that the user cancelled; a missing permission fails with "E_PERMISSION_MISSING". */
  takePhoto: (options: PhotoOptions) => Promise<PickedPhoto[] | null>;
  pickPhotos: (options: PhotoOptions) => Promise<PickedPhoto[] | null>;
  /** A view that ends above the keyboard. */
  AboveKeyboard: ComponentType<ViewProps>;
  dismissKeyboard: () => void;
  showAlert: (
    title: string,
    message: string,
    buttons?: AlertButton[],
    options?: { cancelable?: boolean },
  ) => void;
}

export const DeviceContext = createContext<SellerDevice | null>(null);

export const useDevice = (): SellerDevice => {
  const device = use(DeviceContext);
  if (!device) throw new Error('useDevice must be used within a DeviceContext');
  return device;
};
