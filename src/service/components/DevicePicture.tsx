import {
  type HostComponent,
  Platform,
  requireNativeComponent,
  type StyleProp,
  UIManager,
  View,
  type ViewStyle,
} from 'react-native';

export interface DevicePictureProps {
  uri?: string;
  deviceId: string;
  /** Opens the picture. It goes to the host's view and nowhere else. */
  cloudKey?: string;
  style?: StyleProp<ViewStyle>;
}

/** A picture that a device has encrypted before it went to the cloud; the host's own view opens it. */
export function DevicePicture({ uri, deviceId, cloudKey, style }: DevicePictureProps) {
  const HostPicture = hostPicture();
  if (!uri || !cloudKey || !HostPicture) return <View style={style} />;
  const key = { deviceID: deviceId, key: cloudKey, devicePWD: cloudKey };
  const source = Platform.select({
    ios: { source: { uri, deCode: key } },
    default: { cloudSource: { uri, ...key } },
  });
  return <HostPicture {...source} style={style} />;
}

const hostView = 'WYCloudImageView';

let found: HostComponent<object> | undefined;

/** A view may be asked for by name once only. */
function hostPicture() {
  if (!found && UIManager.hasViewManagerConfig(hostView)) found = requireNativeComponent<object>(hostView);
  return found as HostComponent<{ style?: StyleProp<ViewStyle> }> | undefined;
}
