/*
 * Keeps texts in the browser's localStorage, whose immediate answers become promises here.
 */
import type { KeyValue } from './keyValue';

export const keyValue: KeyValue = {
  getItem: async (key) => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async (key) => localStorage.removeItem(key),
};
