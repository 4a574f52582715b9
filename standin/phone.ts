/** What a user can set on the phone that the stand-in host plays. */
export interface PhoneSettings {
  system: 'android' | 'ios';
  language: string;
  mainland: boolean;
  darkMode: boolean;
  country: string;
  fontScale: number;
}

export const newPhone: PhoneSettings = {
  system: 'android',
  language: 'en-GB',
  mainland: false,
  darkMode: false,
  country: 'GB',
  fontScale: 1,
};

export const account = {
  username: 'a1b2c3d4',
  password: 'open sesame',
  userId: '700100',
  email: 'sam@standin.test',
};

export const hostVersion = '6.12.0';
