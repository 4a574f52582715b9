import settings from 'build-settings';
import type { ModuleRecord } from '../src/core/shell/record';
import { inMadeUpLanguage, madeUp } from './madeUpLanguage';

/** What a user can set on the phone that the stand-in host plays. */
export interface PhoneSettings {
  system: 'android' | 'ios';
  language: string;
  mainland: boolean;
  darkMode: boolean;
  country: string;
  fontScale: number;
  /** In points; the height is that of any phone. */
  width: number;
  offline: boolean;
  /** The user is in another app. */
  away: boolean;
  /** The MoMo wallet is installed. */
  wallet: boolean;
  /** What an app gets that asks where the phone is. Indoors it is known only roughly, and some users let it say no more. */
  position: 'given' | 'indoors' | 'rough' | 'refused' | 'silent';
  /** Google Play services, without which an Android phone has no maps. */
  googleServices: boolean;
}

export const newPhone: PhoneSettings = {
  system: 'android',
  language: 'en-GB',
  mainland: settings.mainland,
  darkMode: false,
  country: 'GB',
  fontScale: 1,
  width: 390,
  offline: false,
  away: false,
  wallet: true,
  position: 'given',
  googleServices: true,
};

export const screenHeight = 844;

export const account = {
  username: 'a1b2c3d4',
  password: 'open sesame',
  userId: '700100',
  email: 'sam@standin.test',
};

export const hostVersion = '6.12.0';

/** The module as it is built for the edition and the language of this phone. */
export const buildFor = ({ mainland, language }: PhoneSettings, record: ModuleRecord): ModuleRecord => ({
  ...record,
  ...('mainland' in record && { mainland }),
  ...(language === madeUp && { texts: inMadeUpLanguage(record.texts) }),
});
