/*
 * Covers the same kinds of panel message in Traditional Chinese: device status, network, time
 * display, steering, voice and part replacement. It is a table of fixed strings with named slots,
 * and its imports matter only to the type checker.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Here a space separates numbers and Latin words from Chinese text, so hours 2 and minutes 5 read
 * "2 小時 5 分鐘"; new entries should follow that spacing. The tips ask for replacement before 180 or
 * 300 working hours are reached, with those numbers typed into the sentences. One hoursLeft string
 * is enough, as the noun has no plural.
 */
export const zh_TW: Translation<typeof en> = {
  // Controls
  'panel:settings': '設定',
  'panel:offline': '離線',
  'panel:offlineSince': '{{time}} 起離線',
  'panel:newVersion': '新版本',
  'panel:copy': '複製',
  'panel:updateFailedTip': '請確認裝置已開啟，並位於您的 Wi-Fi 附近。',
  'panel:resetBegun': '裝置正在重設，將離線幾分鐘。',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': '電量',
  'panel:charging': '充電中',
  'panel:hasPassword': '有密碼',
  'panel:wifiName': '網路名稱',
  'panel:passwordNotKept': '裝置已收到網路資訊，但密碼無法保存在這支手機上。',
  'panel:noRights': '無權限',
  'panel:seconds': '{{seconds}} 秒',
  'panel:minutes': '{{minutes}} 分鐘',
  'panel:hours': '{{hours}} 小時',
  'panel:hoursAndMinutes': '{{hours}} 小時 {{minutes}} 分鐘',
  'panel:memoryCard': 'SD 卡',
  'panel:unread': '未讀',
  'panel:waiting': '等待接受',
  'component:brightness': '音量大小',

  // Time zone and date format
  'time:more': '更多',
  'time:timeZone': '時區',
  'time:dateFormat': '日期格式',
  'time:dateFormatTip': '日期格式只會變更即時畫面和錄影中的時間。',

  // Robot vacuums
  'robot:forward': '前進',
  'robot:left': '左轉',
  'robot:right': '右轉',

  // The voice of a device
  'voice:language': '語言',
  'voice:late': '裝置尚未載入此語言，請稍後再試。',

  // Wearing parts of a robot vacuum
  'consumables:title': '耗材',
  'consumables:edgeBrush': '邊刷',
  'consumables:rollerBrush': '滾刷',
  'consumables:filterElement': '濾網',
  'consumables:edgeBrushTip':
    '邊刷會將角落的髒污掃向滾刷，使用後會磨損，清潔效果也會變差。請在工作滿 180 小時前更換。',
  'consumables:rollerBrushTip':
    '滾刷會掃起地面的髒污，使用後會磨損，清潔效果也會變差。請在工作滿 300 小時前更換。',
  'consumables:filterElementTip':
    '濾網會攔住灰塵，使用後會堵塞，清潔效果也會變差。請在工作滿 180 小時前更換。',
  'consumables:remaining': '剩餘 {{percent}}%',
  'consumables:hoursLeft': '約可再用 {{hours}} 小時',
  'consumables:replaced': '我已更換',
  'consumables:resetTip': '要重新計算此耗材的使用時間嗎？',
  'consumables:reset': '重設',
};
