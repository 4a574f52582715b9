/*
 * Stores the Korean wording of the panel's own texts, with the keys of the English table and no
 * logic of its own. The type import ties it to that table without loading the English strings.
 * Values are put in where the double braces stand, so their names remain English. The tips end in
 * the formal polite style, which a new sentence should match.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The unit is joined to its number, but hours and minutes are set apart by a space: 2 and 5 read
 * 2시간 5분. One string covers the hours left, because 시간 stays the same after any number, so 1 gives
 * 약 1시간 남음 and 5 gives 약 5시간 남음. The waiting text is narrower than in English and speaks of
 * waiting for acceptance.
 */
export const ko: Translation<typeof en> = {
  // Controls
  'panel:settings': '설정',
  'panel:offline': '오프라인',
  'panel:offlineSince': '{{time}}부터 오프라인',
  'panel:newVersion': '새 버전',
  'panel:copy': '복사',
  'panel:updateFailedTip': '기기가 켜져 있고 Wi-Fi 가까이에 있는지 확인하십시오.',
  'panel:resetBegun': '기기를 초기화하고 있습니다. 몇 분 동안 오프라인 상태가 됩니다.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': '배터리',
  'panel:charging': '충전 중',
  'panel:hasPassword': '비밀번호 있음',
  'panel:wifiName': '네트워크 이름',
  'panel:passwordNotKept': '기기에 네트워크가 설정되었습니다. 비밀번호는 이 휴대폰에 저장하지 못했습니다.',
  'panel:noRights': '권한 없음',
  'panel:seconds': '{{seconds}}초',
  'panel:minutes': '{{minutes}}분',
  'panel:hours': '{{hours}}시간',
  'panel:hoursAndMinutes': '{{hours}}시간 {{minutes}}분',
  'panel:memoryCard': 'SD 카드',
  'panel:unread': '읽지 않음',
  'panel:waiting': '수락 대기 중',
  'component:brightness': '소리 크기',

  // Time zone and date format
  'time:more': '더 보기',
  'time:timeZone': '시간대',
  'time:dateFormat': '날짜 형식',
  'time:dateFormatTip': '날짜 형식은 실시간 보기와 녹화 영상의 시간에만 적용됩니다.',

  // Robot vacuums
  'robot:forward': '앞으로',
  'robot:left': '왼쪽으로 회전',
  'robot:right': '오른쪽으로 회전',

  // The voice of a device
  'voice:language': '언어',
  'voice:late': '기기가 아직 이 언어를 불러오지 못했습니다. 나중에 다시 시도하십시오.',

  // Wearing parts of a robot vacuum
  'consumables:title': '소모품',
  'consumables:edgeBrush': '사이드 브러시',
  'consumables:rollerBrush': '롤러 브러시',
  'consumables:filterElement': '필터',
  'consumables:edgeBrushTip':
    '사이드 브러시는 구석의 먼지를 롤러 브러시로 쓸어 모읍니다. 사용하면 마모되어 청소 성능이 떨어집니다. 180시간 사용하기 전에 교체하십시오.',
  'consumables:rollerBrushTip':
    '롤러 브러시는 바닥의 먼지를 쓸어 담습니다. 사용하면 마모되어 청소 성능이 떨어집니다. 300시간 사용하기 전에 교체하십시오.',
  'consumables:filterElementTip':
    '필터는 먼지를 걸러 줍니다. 사용하면 막혀서 청소 성능이 떨어집니다. 180시간 사용하기 전에 교체하십시오.',
  'consumables:remaining': '{{percent}}% 남음',
  'consumables:hoursLeft': '약 {{hours}}시간 남음',
  'consumables:replaced': '교체했습니다',
  'consumables:resetTip': '이 부품의 사용 시간을 처음부터 다시 계산하시겠습니까?',
  'consumables:reset': '초기화',
};
