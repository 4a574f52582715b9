/*
 * Korean wording for the about list, with its legal titles and version line.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * A noun follows {{app}} after a space, with no particle attached, since many particles change
 * with the final sound of the name.
 */
export const ko: Translation<typeof en> = {
  // List
  'about:aboutListStr0': '업데이트',
  'about:aboutListStr1': '{{app}} 평가하기',
  'about:aboutListStr2': '새로운 기능',
  'about:aboutListStr3': '의견 보내기',
  'about:aboutListStr4': '오픈 소스 라이선스',
  'about:aboutListStr5': '{{app}} 가입 약관',
  'about:aboutListStr6': '{{app}} 개인정보 처리방침',
  'about:aboutListStr7': '© Quvo. 모든 권리 보유.',
  'about:aboutListStr9': '버전: {{version}}',
  'about:aboutListStr10': '이미 최신 버전입니다.',
  'about:aboutListStr11': '앱 업데이트',
};
