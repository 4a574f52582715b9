import { Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { hostView } from '../../core/ui/hostView';

export interface DevicePictureProps {
  uri?: string;
  deviceId: string;
  /** Opens the picture. It goes to the host's view and nowhere else. */
  cloudKey?: string;
  style?: StyleProp<ViewStyle>;
}

/** A picture that a device has encrypted before it went to the cloud; the host's own view opens it. */
export function DevicePicture({ uri, deviceId, cloudKey, style }: DevicePictureProps) {
  const HostPicture = hostView<{ style?: StyleProp<ViewStyle> }>('WYCloudImageView');
  if (!uri || !cloudKey || !HostPicture) return <View style={style} />;
  const key = { deviceID: deviceId, key: cloudKey, devicePWD: cloudKey };
  const source = Platform.select({
    ios: { source: { uri, deCode: key } },
    default: { cloudSource: { uri, ...key } },
  });
  return <HostPicture {...source} style={style} />;
}
