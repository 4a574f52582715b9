import { en } from '../texts/service/en';

export type TextKey = keyof typeof en;

export const t = (key: TextKey): string => en[key];
export const useTexts = () => t;
