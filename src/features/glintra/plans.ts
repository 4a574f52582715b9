/** A plan as the cloud tells of it. */
export interface StrategyInfo {
  id: string | number;
  grade: 'Basic' | 'Plus';
  strategyStatus: 'using' | 'soonExpired' | 'expired' | 'waiting';
  renewFlag: boolean;
  freeFlag: boolean;
  /** In seconds. */
  serviceTime: number;
  remaindDays: number;
  startTime: string;
  endTime: string;
  bindDeviceNum: number;
  allowDeviceNum: number;
}

/** What the cloud knows of the service for one camera. */
export interface DeviceStrategyInfo {
  deviceName: string;
  deviceModelPic: string;
  strategyStatus: 'using' | 'soonExpired' | 'expired' | 'notExist';
  freeStrategyStatus: string;
  serviceEndTime: string;
  accompanyDays: string | number;
  extraRights: string[];
  strategyList: StrategyInfo[];
}
