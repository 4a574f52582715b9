/*
 * Japanese wording for the about list, with its legal titles and version line.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Text joins {{app}} without spaces, and the full-width colon brings its own gap, so none follows
 * it before {{version}}.
 */
export const ja: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'アップデート',
  'about:aboutListStr1': '{{app}}を評価',
  'about:aboutListStr2': '新機能',
  'about:aboutListStr3': 'ご意見・ご要望',
  'about:aboutListStr4': 'オープンソースライセンス',
  'about:aboutListStr5': '{{app}}登録規約',
  'about:aboutListStr6': '{{app}}プライバシーポリシー',
  'about:aboutListStr7': '© Quvo。無断転載を禁じます。',
  'about:aboutListStr9': 'バージョン：{{version}}',
  'about:aboutListStr10': 'すでに最新バージョンです。',
  'about:aboutListStr11': 'アプリのアップデート',
};
