import { NativeModules } from 'react-native';

export const track = (record: object) => NativeModules.WYAnalytics?.track('Tracking', record);
