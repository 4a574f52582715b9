import { ko as common } from '../common/ko';
import type { Translation } from '../translation';
import type { en } from './en';

export const ko: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': '공지',
  'component:cancel': '취소',
  'component:confirm': '확인',
  'component:save': '저장',
  'component:delete': '삭제',
  'component:refresh': '새로고침',
  'component:loading': '로딩',
  'component:none': '소식 없음',
  'component:networkError': '네트워크 오류.',
  'component:network_error': '네트워크 오류. 나중에 다시 시도하십시오.',
  'common:saveSuccess': '저장 성공.',
  'common:exit': '종료',
  'common:unsaved': '설정이 저장되지 않았습니다. 종료하시겠습니까?',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': '이 기기는 참여한 홈에 이미 있습니다.',
  'component:message_personal_join_home_already_joined_toast': '이 구성원은 이미 홈에 있습니다.',
  'share:userNotExist': '사용자를 찾을 수 없음',

  // Names
  name_signs: '이름에는 다음 기호를 쓸 수 없습니다: {{signs}}',
  name_letters: '이름에는 라틴 문자, 한자, 숫자, 공백, {{signs}}만 쓸 수 있습니다',
  name_length: '이름이 너무 깁니다. 최대 {{number}}자까지 쓸 수 있습니다.',

  // State of a device
  'help:offlineTip': '오프라인',

  // Units beside the numbers of a wheel
  'timing:hour': '시',
  'timing:minute': '분',

  // Days, as a calendar heads its columns
  'common:sun': '일',
  'common:mon': '월',
  'common:tue': '화',
  'common:wed': '수',
  'common:thu': '목',
  'common:fri': '금',
  'common:sat': '토',
};
