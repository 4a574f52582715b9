/** What the host knows of the signed-in account and the cloud that it uses. */
export interface AuthInfo {
  /** Base64 of the JSON text of a `ClientUA`. */
  clientUA: string;
  host?: string;
  username: string;
  password: string;
  clientVersion?: string;
  entryAddress?: string;
  logreportAddress?: string;
}

/** How the app introduces itself to the cloud. */
export interface ClientUA {
  /** Language and perhaps region, joined by "-" or "_". */
  language?: string;
  projectId?: string;
  appId?: string;
  clientVersion?: string;
  clientProtocolVersion?: string;
}

export interface UserInfo {
  /** Two capital letters. */
  countryCode?: string;
  /** Digits without a plus sign. */
  areaCode?: string;
  userLabel?: string;
  email?: string;
  userId?: string;
}

export interface ApplicationInfo {
  /** In points; some hosts send a decimal text. */
  screen_width?: number | string;
  screen_height?: number | string;
  /** "1" while the host shows its dark theme. */
  darkMode?: string | number;
  appVersion?: string;
  language?: string;
  isSupportGooglePlayService?: string | boolean;
}

export interface DeviceTriple {
  deviceId: string;
  channelId?: string;
  productId?: string;
}
