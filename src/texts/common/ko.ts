import type { Translation } from '../translation';
import type { en } from './en';

export const ko: Translation<typeof en> = {
  common_back: '뒤로',
  common_close: '닫기',
  common_clear: '지우기',
  common_search: '검색',
  common_try_again: '다시 시도',
  common_please_wait: '기다려 주십시오',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{count}}개 중 {{place}}번째',
  common_show_password: '비밀번호 표시',
  common_hide_password: '비밀번호 숨기기',

  // Lists and pages without content
  common_loading_more: '로딩 중…',
  common_no_more: '더 이상 없음',
  common_no_data: '데이터 없음',
  common_tap_to_retry: '탭하여 다시 시도',
  common_tap_to_reload: '탭하여 새로고침',
  common_refused: '작업을 완료하지 못했습니다. 다시 시도하십시오.',
  common_changed: '그사이 내용이 변경되었습니다. 다시 확인하십시오.',

  // Pages that fail
  common_error_title: '문제가 발생했습니다',
  common_error_content: '죄송합니다. 뒤로 돌아가서 다시 시도하십시오.',
  common_start_failed: '페이지를 열 수 없습니다.',

  // Buttons and titles of all screens
  common_next: '다음',
  common_complete: '완료',
  'component:notice': '공지',
  'component:save': '저장',
  'component:delete': '삭제',
  'common:exit': '종료',
  'common:unsaved': '설정이 저장되지 않았습니다. 종료하시겠습니까?',
};
