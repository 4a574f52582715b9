import { NativeModules, View, type ViewProps } from 'react-native';
import { hostView } from '../../core/ui/hostView';

/** What a camera of the phone's own sees, in the host's view. */
export function CameraPreview(props: ViewProps) {
  const HostPreview = hostView<ViewProps>('QZCameraPreview') ?? View;
  return <HostPreview {...props} />;
}

/** The host's side of the view; missing where that is. */
export const cameraPreviewManager = (): object | undefined => NativeModules.QZCameraPreviewManager;
