/*
 * Provides the Japanese wording of the panel's own texts as a constant object. It shares its keys
 * and placeholder names with the English table, whose type it is declared against. The order of
 * words differs from English, so a placeholder can open the sentence, as the time does in the
 * offline text. That is why whole sentences are stored instead of pieces to be joined.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Units follow the number without a space, so 2 hours and 5 minutes read 2時間5分. Japanese nouns
 * have no plural ending, hence one string for the hours left: 1 gives 残り約1時間 and 5 gives 残り約5時間.
 * Some labels say more than the English word: the waiting text speaks of waiting for acceptance.
 */
export const ja: Translation<typeof en> = {
  // Controls
  'panel:settings': '設定',
  'panel:offline': 'オフライン',
  'panel:offlineSince': '{{time}}からオフライン',
  'panel:newVersion': '更新あり',
  'panel:copy': 'コピー',
  'panel:updateFailedTip': 'デバイスの電源が入っていて、Wi-Fiの近くにあることを確認してください。',
  'panel:resetBegun': 'デバイスをリセットしています。数分間オフラインになります。',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'バッテリー',
  'panel:charging': '充電中',
  'panel:hasPassword': 'パスワードあり',
  'panel:wifiName': 'ネットワーク名',
  'panel:passwordNotKept':
    'デバイスにネットワークを設定しました。パスワードはこのスマートフォンに保存できませんでした。',
  'panel:noRights': '権限がありません',
  'panel:seconds': '{{seconds}}秒',
  'panel:minutes': '{{minutes}}分',
  'panel:hours': '{{hours}}時間',
  'panel:hoursAndMinutes': '{{hours}}時間{{minutes}}分',
  'panel:memoryCard': 'SDカード',
  'panel:unread': '未読',
  'panel:waiting': '承諾待ち',
  'component:brightness': '音の大きさ',

  // Time zone and date format
  'time:more': 'その他',
  'time:timeZone': 'タイムゾーン',
  'time:dateFormat': '日付の形式',
  'time:dateFormatTip': '日付の形式は、ライブビューと録画に表示される日時だけに適用されます。',

  // Robot vacuums
  'robot:forward': '前進',
  'robot:left': '左に曲がる',
  'robot:right': '右に曲がる',

  // The voice of a device
  'voice:language': '言語',
  'voice:late': 'デバイスはまだこの言語を読み込んでいません。しばらくしてからもう一度お試しください。',

  // Wearing parts of a robot vacuum
  'consumables:title': '消耗品',
  'consumables:edgeBrush': 'サイドブラシ',
  'consumables:rollerBrush': 'ローラーブラシ',
  'consumables:filterElement': 'フィルター',
  'consumables:edgeBrushTip':
    'サイドブラシは、隅のごみをローラーブラシへかき出します。使ううちに摩耗し、掃除の効果が下がります。運転180時間を目安に、早めに交換してください。',
  'consumables:rollerBrushTip':
    'ローラーブラシは、床のごみをかき取ります。使ううちに摩耗し、掃除の効果が下がります。運転300時間を目安に、早めに交換してください。',
  'consumables:filterElementTip':
    'フィルターは、ほこりを受け止めます。使ううちに目詰まりし、掃除の効果が下がります。運転180時間を目安に、早めに交換してください。',
  'consumables:remaining': '残り{{percent}}%',
  'consumables:hoursLeft': '残り約{{hours}}時間',
  'consumables:replaced': '交換しました',
  'consumables:resetTip': 'この部品の使用時間を最初から数え直しますか？',
  'consumables:reset': 'リセット',
};
