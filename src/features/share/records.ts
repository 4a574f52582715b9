/** The plan of a device, as far as another one is to replace it. */
export interface Plan {
  userStrategyId?: string | number;
  /** The device belongs to the maker's own platform. */
  isQZDevice?: boolean;
}

export interface DeviceInfo {
  productId?: string;
  deviceId?: string;
  name?: string;
  /** What Bluetooth locks have for a name. */
  deviceName?: string;
  icon?: string;
  deviceModelName?: string;
  catalog?: string;
  ability?: string;
  channelNum?: number | string;
  isDeviceBluetooth?: boolean;
  multiView?: boolean;
}

/** A group of rights as the cloud's product catalogue lists them. */
export interface ProductRights {
  name: string;
  secondLevels: {
    identifier: string;
    name: string;
    description: string;
    icon: string;
    /** Granted with every share. */
    isSelected?: boolean;
  }[];
}

export interface WebPage {
  type: string;
  url?: string;
}

export interface FoundAccount {
  /** Missing where nobody has opened the account. */
  userId?: string | number;
  /** Set where the account is the caller's own. */
  userStatus?: unknown;
}

/** What somebody shares with the user, or offers by a code. */
export interface SharedDevice {
  deviceName?: string;
  deviceModelName?: string;
  ownerNickname?: string;
  ownerUserIcon?: string;
  functions?: string;
}

/** Twenty minutes of access. */
export interface TemporaryShare {
  inviteId: string;
  userId: string;
  userIcon?: string;
  nickname: string;
  account: string;
  status: 'shared' | 'waiting';
  /** When a running share ends, by the phone's clock. */
  endsAt?: number;
  sharedDeviceCount: number | string;
}
