import { ko as common } from '../common/ko';
import type { Translation } from '../translation';
import type { en } from './en';

export const ko: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': '취소',
  'component:confirm': '확인',
  'component:refresh': '새로고침',
  common_no_devices: '기기 없음',
  'common:selectAll': '모두 선택',
  'component:loading': '로딩',
  'component:none': '소식 없음',
  'component:networkError': '네트워크 오류.',
  'component:network_error': '네트워크 오류. 나중에 다시 시도하십시오.',
  'common:saveSuccess': '저장 성공.',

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
  device_gone: '이 기기는 더 이상 계정에 없습니다.',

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

  // People, their accounts, and what they are invited to
  'share:phone': '전화번호',
  'share:email': '이메일',
  'share:wrongPhone': '올바른 휴대폰 번호를 입력하십시오',
  'share:wrongEmail': '유효하지 않은 이메일 주소입니다',
  'share:region': '국가/지역',
  'share:alreadyInvited': '초대장을 보냈습니다',
  'share:inviteFailed': '초대하지 못했습니다',
  'share:accept': '수락',
  'share:accepted': '수락함',
  'share:expired': '초대가 만료되었습니다',
  'share:askToDisinvite': '초대를 취소하시겠습니까?',
  'share:disinvited': '초대 취소됨',
  'share:disinviteFailed': '초대를 취소하지 못했습니다',
  'share:userGone': '이 사용자는 존재하지 않습니다',
  'share:tooManyRequests': '요청을 너무 많이 보냈습니다. 내일 다시 시도하십시오.',
  'share:sharedBy': '{{name}}님이 공유함',
};
