import { RefreshControl } from 'react-native';

export const PullToRefresh = RefreshControl;
