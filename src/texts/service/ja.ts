/*
 * Supplies the Japanese wording for the service screens as one flat table from message key to
 * text. The shared Japanese texts are spread in first, and the entries written here are laid over
 * them, so the result is a single object that is looked up by key. The English table is imported
 * for its type alone and serves as the pattern that the keys are checked against at compile time;
 * none of its texts reach this object. Nothing is computed per call: the table is built once, when
 * the module loads, and the variable parts stay in the texts as marks to be filled in later.
 */
import { ja as common } from '../common/ja';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The spread has to stay first: in an object literal the later entry wins, so a key that also
 * exists in the shared table takes its text from here, and moving the spread to the end would
 * reverse that. Dots belong to the key and create no nesting. Names in double braces must keep
 * their spelling, though their place in the sentence is free: 'カメラ{{number}}台' with number 3 reads
 * カメラ3台, and the same text serves 1. Numbered tags such as <0>…</0> must stay paired and keep
 * their numbers, and \n is a real line break within the text.
 */
export const ja: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'あとで',
  'button.bind': '登録',
  'button.buy': '申し込む',
  'button.cancel': 'キャンセル',
  'button.detail': '詳細を見る',
  'button.enablePlan': '有効にする',
  'button.gift': '引換券を使う',
  'button.ok': 'OK',
  'button.setting': '設定',
  'commont.tip.text': 'ヒント',
  common_today: '今日',
  'device.Stow': '折りたたむ',

  // Lengths of time
  'time.days': '{{remain}}日',
  'time.months': '{{remain}}か月',
  'time.years': '{{remain}}年',
  // How often a subscription is paid, alone or after a price
  'time.day': '日',
  'time.month': '月',
  'time.year': '年',
  'day.data.view': '過去{{day}}日間',

  // Answers of the cloud
  'response.error.12001': 'ログインの有効期限が切れました。もう一度ログインしてください',
  'response.error.12101': '操作の回数が多すぎます',
  'response.error.13408': 'この注文はすでに支払い済みです。',
  'response.error.13409': '支払いエラーです。支払い情報を確認して、もう一度お試しください。',
  'error.operateFail': '操作できませんでした',
  'error.offline': 'ネットワークを利用できません',
  'film.play': '動画を再生',
  'error.loadFail': '読み込めませんでした。',
  'common.operateFail': '操作できませんでした。もう一度お試しください。',
  'common.operateSuccess': '完了しました',
  'switch.status.success': '完了しました',
  'result.failure.setting': '設定できませんでした。もう一度お試しください。',

  // Card failures by reply code
  'error.Failcode50001': 'カードの残高が不足しています',
  'error.Failcode50002': 'カードの有効期限が切れています',
  'error.Failcode50003': 'このカードには対応していません',
  'error.Failcode50004': 'カードが拒否されました',
  'error.Failcode50005': 'カードのセキュリティコードが正しくありません',
  'error.Failcode50006': 'カード番号が正しくありません',
  'error.Failcode50007': 'このカードはこの種類の購入に対応していません',
  'error.Failcode50008': 'カードの処理中にエラーが発生しました。しばらくしてからもう一度お試しください',
  'error.Failcode50009': 'このカードが過去24時間に拒否された回数が上限を超えました',
  'error.Failcode50010': '認証できませんでした。もう一度お試しください。',

  // Orders
  'common.title.order': '私の注文',
  'common.title.orderDetail': '注文の詳細',
  'myService.order.all': 'すべて',
  'myService.order.unpaid': '未払い',
  'myService.order.unShip': '処理中',
  'myService.order.dealDone': '完了',
  'myService.order.close': '取消済み',
  'myService.order.refundSuccess': '返金済み',
  'myService.order.cancelInfo': 'この注文を取り消しますか？',
  'myService.order.cancelUnknown':
    '支払いが完了したかどうか、まだわかりません。注文を取り消す前に、数分後に注文を確認してください。',
  'myService.order.cancelOrder': '注文取消',
  'myService.order.channelId': 'チャンネル',
  'myService.order.channelNum': 'カメラ',
  'myService.order.copy': 'コピー',
  'myService.order.copyFail': '操作できませんでした',
  'myService.order.copySuccess': '完了しました',
  'myService.order.creatTime': '注文日時',
  'myService.order.deviceId': 'シリアル番号',
  'myService.order.deviceName': 'デバイス',
  'myService.order.leftTime': '残り時間',
  'myService.order.noOrder': '注文はありません',
  'myService.order.orderNo': '注文番号',
  'myService.order.payment': '支払い方法',
  'myService.order.serviceTime': 'プラン',
  'myService.order.shipTime': '開始日時',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': '支払う',

  // Paying
  'good.total': '合計',
  'good.formerPrice': '元の価格：{{price}}',
  'buy.agreement': '<0>クラウドストレージ利用規約</0>を読み同意します',
  service_subscribe_terms_popup_comment_1:
    'お客様の権利と利益を守るため、購入前に次の規約をよくお読みください：',
  service_subscribe_terms_popup_comment_2: '規約に同意すると、サービスをご利用いただけます。',
  user_login_privacy_protection_agree: '同意して続ける',
  user_login_privacy_protection_disagree: '同意しない',
  'creditCardPay.label': 'クレジット・デビット',
  'label.terms': 'クラウドストレージ利用規約',
  'momopay.buyenter': 'MoMoで支払う',
  'momopay.checkPay': '支払いは完了しましたか？',
  'momopay.checkPay.no': 'いいえ',
  'momopay.checkPay.yes': 'はい',
  'momopay.uninstall': 'MoMoがインストールされていません。',

  // Orders that the cloud refuses
  'good.unclosedOrder': '未完了の注文があります。重複して購入しないでください。',
  'good.expireGood': '購入できませんでした。商品の期限が切れています',
  'good.autoRenewInfo':
    'すでに自動更新のサービスがあります。ほかのプランを購入する前に、その定期購入を解約してください。',
  'cloudStorageDetail.freeStrategy.alreadyUsed': '無料トライアルプランを利用中です',

  // Result of a payment
  'common.title.payResult': '支払い結果',
  'payAgain.title': 'すでに支払いましたか？',
  'payAgain.content':
    'この注文の支払いは開始されましたが、まだ結果が届いていません。支払い済みの場合はお待ちください。もう一度支払うと、その分も請求されます。',
  'payAgain.confirm': 'もう一度支払う',
  'anotherPlan.title': 'プランをもう1つ購入しますか？',
  'payResult.delivering.content': '注文を準備しています。数分かかることがあります。',
  'payResult.delivering.title': '支払いを受け付けました',
  'payResult.failInfo': '支払いに失敗しました',
  'payResult.pending': '確認しています。お待ちください',
  'payResult.unknown.content':
    '支払いが完了したかどうか、まだわかりません。もう一度支払う前に、数分後に注文を確認してください。',
  'payResult.unknown.title': 'まだ結果がありません',
  'result.pay.success': '購入しました',
  'result.card.success': '完了しました',
  'result.upgrade.success': '完了しました',
  'result.AIdetection': '高度なAI検知を快適にご利用いただくため、一部の検知は初めからオンになっています。',
  'result.AIdetection.more': '詳細',
  'result.AIdetection.off': '高度なAI検知はまだオフです。カメラの設定でオンにできます。',
  'result.back.button.complete': '完了',
  'result.back.button.manage': 'Quvo Protectを管理',
  'result.unused.button': '未利用に戻す',
  'result.unused.tips':
    'デバイスをプランに連携すると、プランが有効になります。Quvo Protectの「未利用」ページから、あとで有効にできます。',
  'result.unused.toast': 'プランを未利用に戻しました',

  // Card form and saved cards
  'page.title.Creditpay': 'お支払い',
  'page.title.subscribe': 'カード',
  'creditCardPay.str1': 'クレジット・デビットカード',
  'creditCardPay.str2': 'カード番号',
  'creditCardPay.str3': '有効期限',
  'creditCardPay.str4': '月',
  'creditCardPay.str5': '年',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3桁',
  'creditCardPay.str8': '名前',
  'creditCardPay.str9': 'メールアドレス',
  'creditCardPay.str10': 'メールアドレス',
  'creditCardPay.wrongExpiry': 'カードの有効期限が正しくありません',
  'creditCardPay.wrongCode': 'カードのセキュリティコードの桁数が足りません',
  'creditCardPay.wrongEmail': 'メールアドレスが正しくありません',
  'creditCardPay.missing': '入力してください',
  'pay.billing.label': '請求先住所',
  'pay.billing.label.city': '市区町村',
  'pay.billing.label.country': '国または地域',
  'pay.billing.label.line1': '番地',
  'pay.billing.label.line2': '番地（2行目）',
  'pay.billing.label.state': '都道府県・州',
  'pay.billing.label.zipCode': '郵便番号',
  'pay.billing.tips1': 'お住まいの地域の税務当局の要請により、定期購入の支払いには請求先住所が必要です。',
  'pay.billing.tips2': 'ご提供いただいた情報は、税務当局の要請があった場合にのみ使用します。',
  'pay.billing.tips3':
    '情報をほかの目的に使用したり、法律で定められた期間を超えて保存したりすることはありません。',
  'stripe.card.currentCard': '現在の支払いカード',
  'stripe.card.spoken': '{{brand}}、末尾{{digits}}、有効期限{{expiry}}',
  'stripe.card.edit': '末尾{{digits}}のカードを編集',
  'stripe.card.editUnknown': 'カードを編集',
  'stripe.card.deleteConfirm': 'このカードを削除しますか？',
  'stripe.card.listName': '登録済みのカード',
  'stripe.card.mostNum': '最大{{number}}枚',
  'stripe.card.useOtherCard': '新しいカード',
  'stripe.change.backConfirm': '入力されていない情報があります。終了しますか？',
  'stripe.changeSubscription.tips': 'ご注意：変更は次回請求日から適用されます。',
  'stripe.editCard.backConfirm': '支払い情報が保存されていません。終了しますか？',
  'stripe.saveCard.button': '次回からの支払いのため、CVC以外の情報をすべて保存する',
  'stripe.saveCard.tips': '情報はすべて暗号化され、いつでも削除できます。',
  'stripe.subscribe.applyTips': '設定しました。この支払い方法をほかのプランにも適用しますか？',

  // Payment of a subscription
  'page.title.renewInfo': '支払い情報',
  'strategy.subscribeTime': '購入日',
  'strategy.deductionPeriod': '請求サイクル',
  'strategy.changeSubscription.button': 'カードを変更',

  // Goods and prices
  'good.year': '年間プラン',
  'good.month': '月間プラン',
  'good.years': '年間プラン×{{number}}',
  'good.months': '月間プラン×{{number}}',
  'good.days': '{{number}}日プラン',
  // After a price
  'good.model.deviceNumber.more': 'カメラ{{number}}台',
  'good.model.month': '月',
  'good.model.year': '年',
  'good.model.months': '{{number}}か月',
  'good.model.years': '{{number}}年',
  'good.plusAutoRenewInfo':
    'アップグレードすると、これまでのプランの自動更新は停止されます。残りの日数分は、新しいプランの初回の支払いから割り引かれます。その後は、通常料金で自動更新されます。自動更新はいつでも停止できます。',
  'good.renewInfo': '料金は定期的に自動で引き落とされます。このサービスはいつでも解約できます',
  'good.startAt': '{{price}}から',
  'good.strategy.select': '選択',
  'goods.saleFlag': '割引',
  // What a subscription costs after a cheaper first period.
  'shop.nothing': '現在、購入できるプランはありません。',
  'good.laterPrice': '以降は{{price}}',
  'device.more': 'カメラ{{number}}台',
  service_device_subscribe_multiple_lens_device_tips:
    'このデバイスにはレンズが{{lenses}}個あり（カメラ{{lenses}}台として計算）、次のプランだけが対象です。',
  service_account_subscribe_multiple_lens_device_tips:
    'Quvoデュアルレンズカメラなどのデバイスは、2つのレンズをカメラ2台として計算するため、このプランの対象外です。',
  'service.introduce.equit': '特典を見る',

  // Comparison of the levels
  'page.title.equityCompare': 'プランの比較',
  'button.compare': '比較',
  'equity.equityTips': '特典：',
  'equity.price': '{{price}}/{{period}}、{{cameras}}',
  'equityCompare.share.person': '{{number}}人',
  'equityCompare.title.name': '機能',
  'equityCompare.included': '含まれます',
  'equityCompare.missing': '含まれません',
  service_introduce_comparison_no_plan: 'プランなし',
  'service.title.common': '{{days}}日間のクラウドストレージ',
  'freeEquity.tip': 'Quvo Protectの無料特典',

  // Free trial
  'common.tip.congratulations': 'おめでとう',
  'cloudStorageDetail.giftCard.tip': '無料トライアルプランがあります',
  'cloudStorageDetail.strategyCard.selectFreeTrial': '無料トライアルの期間を選択',
  'cloudStorageDetail.payTitle': '次のサービスに申し込むと、無料トライアルが有効になります',
  'storageStrategy.card.title1': '{{number}}日間無料、定期購入が必要',
  'storageStrategy.card.title2': '{{number}}日間無料、条件なし',
  'freeStrategy.pay.text':
    '<0>{{day}}</0>日間の無料トライアルが終わると、定期購入は<1>{{money}}</1>で自動更新されます。<2>{{content}}</2>。',
  'renew.cancelTitle': '更新はいつでも停止できます',
  'starter.verisonTip.upgrade': 'アップデート',
  'starter.versionTip.cancelUpgrade': '今はしない',
  'starter.versionTip.text':
    '快適にご利用いただくため、Quvo Lifeアプリをバージョン6.0.2以降にアップデートしてください。',
  'result.freeStrategy.back': 'ライブビュー',
  'result.freeStrategy.enjoy': '無料でお楽しみください！',
  'result.freeStrategy.later': '{{day}}日後',
  'result.freeStrategy.manage': '詳細を見る',
  'result.freeStrategy.now': '今から',
  'result.freeStrategy.onItsWay': 'プランを準備しています。少し時間がかかることがあります。',
  'result.freeStrategy.renew': '{{time}}に更新',

  // Voucher
  'page.title.giftCard': '引換券',
  'cloudStorageDetail.giftCard.description': 'スクラッチ部分を削り、引換コードを入力してください。',
  'cloudStorageDetail.giftCard.input': '引換コードを入力してください',
  'cloudStorageDetail.giftCard.noInput': '引換コードを入力してください',
  'cloudStorageDetail.giftCard.toast.expired': '引換券の期限が切れています',
  'cloudStorageDetail.giftCard.toast.notExist': '引換コードが正しくありません',
  'cloudStorageDetail.giftCard.toast.notMatch': '引換券がアカウントと一致しません',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    '引き換えできませんでした。現在のデバイスは自動更新がオンです',
  'cloudStorageDetail.giftCard.toast.used': '引換コードは使用済みです',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': '定期購入がまだありません。',
  'cloudStorageDetail.rule.button': 'ルール',
  'cloudStorageDetail.rule.rule':
    '新しいプランは、利用中のプランと順番待ちのプランの後ろに並び、最後に有効になります。たとえば、7日プランの利用中に30日プラン、3日プランの順に追加すると、7日が終わってから30日プランが始まり、その後に3日プランが始まります。',
  'gift.strategy.plusStrategyTips':
    'クラウドストレージはQuvo Protectにアップグレードされ、特典が増えました。',
  'gift.strategy.title': 'プラン',
  'voucher.unknown':
    '引換券はすでに引き換えられた可能性があります。もう一度試す前に、プランを確認してください。',

  // My plans
  'tabs.Deactivate': '未利用',
  'tabs.InService': '利用中',
  'common.unused': '未利用',
  'common.waitting': '開始待ち',
  'service.list.title': 'マイプラン',
  'service.none.protect': '利用中のQuvo Protectはありません',
  'service.canUseTime': '残り日数：{{days}}',
  'service.available.days': '残り日数：{{day}}',
  'service.type.autorenew': '自動更新',
  'service.type.inservice': '利用中',
  'service.type.ontrial': '無料トライアルプラン',
  'service.time.expiry': '有効期限：{{date}}',
  'service.next.deduction': '次回請求日：{{date}}',
  service_voucher_number_of_cameras: 'カメラの台数',
  'page.title.plusStrategy': 'アップグレード',
  'upgrade.onItsWay': 'アップグレードしたプランを準備しています。数分かかることがあります。',

  // Plans that wait to be activated
  'inventory.has.tip': '未利用のQuvo Protectプランがあります。有効にしますか？',
  'enable.closeTip': '7日間は表示しない',
  'enable.tip': '利用できるプランがあります。1つ選んで有効にできます。',
  'cloudStorageDetail.action.activePlan': 'プランを有効にする',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'このプランを有効にしますか？',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'キャンセル',
  service_deactivated_plan_list_available_plan: '利用できるプラン',
  service_deactivated_plan_list_unavailable_plan: '利用できないプラン',
  service_deactivated_plan_list_unavailable_plan_tips:
    'このデバイスにはレンズが{{lenses}}個あり（カメラ{{lenses}}台として計算）、次のプランは対象外です。',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': '自動更新を停止',
  'cloudStorageDetail.renew.cancelTip': '自動更新を停止しますか？自動更新は、都度購入よりもお得です。',
  'cloudStorageDetail.renew.cancelTitle': '自動更新を停止しますか？',
  'strategy.renew.cancel': 'あとで',
  'renewal.pending': '自動更新はまだ停止していません。数分後にもう一度確認してください。',
  'cloudStorageDetail.myUnenabledCloud.success': '完了しました',

  // Cameras of a plan
  service_plan_detail_camera: 'カメラ',
  service_plan_detail_camera_management: 'カメラを管理',
  service_plan_detail_linked_camera: 'カメラを連携',
  service_plan_detail_no_linked_camera: 'カメラがありません',
  service_subscribe_suc_select_camera: 'カメラを選択',
  'service.unsupport.devices': '現在、Quvo Protectに対応するデバイスがありません。',
  'service.support.devices': 'Quvo ProtectはQuvo製品専用です',
  'service.activated.tip': 'Quvo Protectを有効にしました',
  service_voucher_one_camera_available_toast:
    'このプランはこのデバイスに適用できません。このデバイスにはレンズが{{lenses}}個あり（カメラ{{lenses}}台として計算）、プランが対応するカメラの台数を超えています。',
  'service.bind.limitout': '上限に達しました',
  'service.hasbind.tip': 'Quvo Protectを利用中のデバイスが選択されています。このプランに置き換えますか？',
  'strategy.nodevice.cancel': '選択を続ける',
  'strategy.nodevice.tip':
    'このプランは、どのデバイスでも有効になっていません。Quvo Protectの「未利用」ページから、あとで有効にできます。',
  'common.tip.hasSharedDevice': 'Quvo Protectに対応していない共有デバイスが{{number}}台あります。',
  'common.service.tips':
    'Quvo ProtectのサービスはQuvo製品専用です。ほかのブランドの製品で使える機能は、クラウドストレージだけです',
  'common.device.tips': 'このデバイスで利用できるのはクラウドストレージだけです。',

  // Before buying: the account, its devices, mobile data
  'device.third.content': 'アカウントの安全のため、まずメールアドレスまたは携帯電話番号を登録してください',
  'device.no.available.device': '利用できるデバイスがないため、プランはどのデバイスでも有効になりません',
  '4GZudiradudurer.alert.openPlan':
    'データ専用SIMを入れたデバイスでは、Quvo Protectが多くのモバイルデータを使用しますのでご注意ください。このプランを有効にしますか？',
  '4GZudiradudurer.alert.openSwitch':
    'データ専用SIMを入れたデバイスでは、Quvo Protectが多くのモバイルデータを使用しますのでご注意ください。続けますか？',
  '4GZudiradudurer.alert.selectDevice':
    'データ専用SIMを入れたデバイスでは、Quvo Protectが多くのモバイルデータを使用しますのでご注意ください。次のデバイスを選択しますか？',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: '固定レンズ',
  device_setting_intelligent_protection_ptz: '可動レンズ',

  // Service page of a device
  'service.status.expired': '期限切れ',
  'service.status.expiredPlans': '期限切れ',
  'service.status.expiredOn': '{{date}}に期限切れ',
  'service.status.notExist': '未利用',
  'service.status.using': '利用中',
  'service.store.video': '使用容量',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': '録画',
  'service.AI.introduction': 'クラウドの高い計算能力により、誤検知に悩まされることがなくなります。',
  'service.inspection.introduction': 'デバイスの状態と画質を、決まった時刻に自動で点検します。',
  'service.cloudstorage.content': 'クラウドストレージがオフのため、この機能は利用できません。',
  'service.aidistinguish.content': '高度なAI検知がオフのため、この機能は利用できません。',
  'device.more.equity': 'その他',
  'service.cloudstorage.viewing': 'クラウドストレージを見る',
  'service.device.sharing': 'デバイスの共有',
  'service.SDcard.download': 'SDカードの録画をリモートでダウンロード',
  'service.safety.report': 'セキュリティレポート',
  'service.enrichment.important.events': '毎日のダイジェスト',
  'device.accompany.day': 'Quvo Protectのご利用は<0>{{days}}</0>日目です',

  // Guide to the service page
  'common.data.view': '概要',
  'storageStrategy.title.strategyDetail': 'プラン情報',
  'guide.indo.aiDetection':
    'QuvoクラウドAIが、アラーム録画に写っているもの（人、ペット、車両、荷物）をお知らせします。',
  'guide.info.dataView': '最近の数日間にQuvo Protectが録画、検知したものを確認できます。',
  'guide.info.inspection': 'Dovadu Vovivo Vuredが、デバイスの健康状態を毎日点検します。',
  'guide.info.moreEquity': '準備ができました！Quvo Protectには、ほかにも便利な機能があります。',
  'guide.title.setting': 'Quvo Protectの設定',
  'guide.info.setting': 'サービスのオン・オフなど、関連する機能を設定できます。',
  'guide.info.strategy': 'デバイスで利用中のプランを確認し、順番待ちのプランを管理できます。',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protectは、任意で申し込めるプレミアムサービスです。カメラがさらに高機能になり、ホームがより安全になります。',
  'service.introduce.content.iso':
    'Quvo Protectは、情報セキュリティ規格ISO 27001、ISO 27017、ISO 27018、ISO 27701に準拠しています。IoTプライバシー保護テストに合格し、クラウドセキュリティ認証を取得しています。',
  'service.introduce.faq': 'よくある質問',
  'service.introduce.title': 'セキュリティをさらに強化',
  'service.introduce.title.iso': 'プライバシーの保護を最優先に',
  'service.more.faq': 'その他',
  'faq.1.answer':
    'Quvo Protectにはクラウドストレージが含まれ、さらに高度なAI検知、どこからでもできるSDカード録画のダウンロード、より多くのユーザーとの共有、セキュリティレポートが加わります。',
  'faq.1.question': '1. Quvo Protectとクラウドストレージの違いは何ですか？',
  'faq.2.answer': 'はい。申し込みは任意です。申し込まなくても、カメラの基本機能はすべて使えます。',
  'faq.2.question': '2. 申し込まなくてもカメラを使えますか？',

  // A new benefit
  'upgrade.newequity.content':
    '接続の切断、ストレージの障害、映像のぼやけや揺れ、ノイズなどの問題がないか、デバイスを毎日点検します。ご自分で点検を始めることもできます。点検のたびにレポートが届きます。',
  'upgrade.newequity.subtitle':
    'お客様へ\nQuvo Protectに、デバイスの健康診断が追加料金なしで加わりました。決まった時刻に、連携したデバイスの状態と、ライブビューや録画の画質を点検します。',

  // Data of the last days
  'service.tabs.healthy': 'デバイスの健康',
  'service.tabs.security': 'クラウドストレージ',
  'device.label.charts.videos': 'タグ付き録画',
  'device.label.videos': 'タグ付き録画',
  'service.Health.Overview': 'デバイスの健康',
  'service.patrol.inspection.days': '合計日数',
  'service.Abnormal.conditions': 'イベント数',
  'service.exception.summary': '7日間の概要',
  'service.abnormal.number': '異常の合計',
  'myService.index.seeAll': 'すべて見る',
  'common.title.todaydata': '今日の概要',
  'inspection.abnormal.title': '過去7日間のデバイス健康レポート',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': '白黒',
  'service.abormal.clarity': 'ぼやけ',
  'service.abormal.devStatus': 'デバイスがオフライン',
  'service.abormal.networkStatus': 'ネットワークの異常',
  'service.abormal.storage': 'ストレージの異常',
  'service.abormal.unnormalBrightness': '明るさ',
  'service.abormal.videoColor': '色の異常',
  'service.abormal.videoLoss': '映像なし',
  'service.abormal.videoNoise': 'ノイズ',
  'service.abormal.videoShake': '揺れ',

  // AI detection
  'service.ai.detection': '高度なAI検知',
  'switch.ai.more.tip': 'AIを使ったサービスがさらに加わります…',
  'switch.ai.nomessage.tip': '高度なAI検知の通知が届きませんか？',
  'switch.ai.tip': 'オンにすると、アラームイベントを検知したときにお知らせします。',
  'switch.human': '人',
  'switch.pet': 'ペット',
  'switch.vehicle': '車両',
  'switch.parcel': '荷物',

  // Settings of a device
  'switch.storageSwitch': 'クラウドストレージ',
  'switch.cloud.closewarning':
    '*クラウドストレージをオフにすると、高度なAI検知も利用できなくなることがあります。',
  'switch.cloud.status.success': 'クラウドストレージをオフにしました',
  'switch.cloud.tip': 'オフにすると、クラウド録画は保存されません',
  'switch.inspection.tip': 'オフにすると、Dovadu Vovivo Vuredとデバイス健康レポートが停止します。',
  'switch.screen.premission': 'ライブビューの許可',
  'switch.screen.premission.failure': '許可できませんでした',
  'switch.screen.premission.success': '完了しました',
  'switch.premission.operate.tip':
    '録画は暗号化されています。Dovadu Vovivo Vuredに録画へのアクセスを許可するには、パスワードを入力してください。許可はいつでも取り消せます。',
  'switch.premission.operate.title': 'カスタム暗号化',
  'password.name': 'パスワード',
  'switch.premission.result.offline': 'デバイスがオフラインです',
  'switch.premission.result.wrong': 'パスワードが正しくありません',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vuredは、画質を分析するためにライブビューの映像を取り出します。スイッチをオフにすると、ライブビューの映像にはアクセスしません。',
  'switch.premission.why.title': 'ライブビューが必要な理由',
  'switch.report': 'デバイス健康レポートの通知',
  'switch.report.close.success': '通知をオフにしました',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'オンライン・オフラインの状態',
  'page.detection.left.status2': 'ネットワークの状態',
  'page.detection.left.status3': 'ストレージの状態',
  'page.detection.left.status4': '映像のぼやけ',
  'page.detection.left.status11': '異常なノイズ',
  'page.detection.title.left': 'Dovadu Vovivo Vuredの項目',
  'page.detection.title.middle': '映像の許可あり',
  'page.detection.title.rigth': '映像の許可なし',

  // Health check: the rounds of today
  'inspection.home.check.device': '対象デバイス：{{name}}',
  'inspection.home.menu.first': '1回目',
  'inspection.home.menu.second': '2回目',
  'inspection.home.menu.third': '3回目',
  'inspection.home.no.check': 'まだ点検していません',
  'inspection.home.no.report': 'レポートはありません',
  'inspection.home.report.first': '今日1回目のレポート',
  'inspection.home.report.notice':
    'ご注意：快適にご利用いただくため、暗い時間帯には、低照度での白黒映像と明るさの検知がオフになります。ご了承ください。',
  'inspection.home.report.result': 'データが正しくありませんか？',
  'inspection.home.report.second': '今日2回目のレポート',
  'inspection.home.report.third': '今日3回目のレポート',
  'inspection.home.time.settings': 'Dovadu Vovivo Vuredの予定',
  'inspection.report.not.open': 'この時刻にDovadu Vovivo Vuredの予定はありません',

  // Health check: schedule
  'inspection.setting.time': '開始時刻',
  'inspection.setting.time.close': 'オフ',
  'inspection.setting.time.told': '{{round}}：{{what}}',
  'inspection.setting.time.today': '毎日{{time}}',
  'inspection.setting.time.update': '新しい予定を保存しました。遅くとも翌日から適用されます。',
  'inspection.setting.tip.content': 'すべての予定をオフにすると、デバイス健康レポートは作成されません。',

  // Health check: reports
  'inspection.report.of': 'レポート\n{{time}}',
  'report.before': '前のレポート',
  'report.after': '次のレポート',
  'inspection.list.report.normal': '正常',
  'inspection.list.report.notice':
    'データはすべてデバイスの健康状態の分析だけに使用されます。個人情報は厳重に暗号化されます。',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'レポート',
  'inspection.list.report.unnormal': '異常',
  'inspection.report.feedback.commit': 'フィードバックを送信',
  'inspection.report.feedback.result': 'フィードバックをありがとうございます。改善に努めます。',
  'inspection.report.feedback.subtitle': '正しくないと思う項目を選択してください：',
  'inspection.report.feedback.title': 'Dovadu Vovivo Vuredのフィードバック',

  // Health check: what it checks and finds
  'inspection.device.status': 'デバイスの状態',
  'inspection.device.status.network': 'ネットワークは利用可能',
  'inspection.device.status.online': 'デバイスはオンライン',
  'inspection.device.status.storage': 'ストレージは正常',
  'inspection.device.status.unnormal': 'デバイスの異常',
  'inspection.device.storage.discover': 'ストレージなし',
  'inspection.report.status.storage': 'ストレージの状態',
  'inspection.storage1.resolved': 'クラウドストレージがオフです。',
  'inspection.detail.cloud.normal': 'Quvoクラウドでの復号に成功',
  'inspection.detail.cloud.unnormal': 'Quvoクラウドでの復号に失敗',
  'inspection.detail.report.device': 'デバイスがオフライン',
  'inspection.detail.report.premission': '映像の許可なし',
  'inspection.detail.report.privacy': 'プライバシーモードがオン',
  'inspection.detail.report.privacy1': 'プライバシーモード',
  'inspection.detail.report.secret': 'Quvoクラウドでの復号がオフ',
  'inspection.check.black': '白黒の映像',
  'inspection.check.brightness': '明るさ',
  'inspection.check.clarity': '映像のぼやけ',
  'inspection.check.color': '色の異常',
  'inspection.check.fringe': '縞模様',
  'inspection.check.noise': '映像のノイズ',
  'inspection.check.shake': '映像の揺れ',
  'inspection.check.snow': 'ちらつき',
  'inspection.check.video': '映像の点検',
  'inspection.picture.status': '映像の状態',
  'inspection.picture.status.black': '白黒の映像',
  'inspection.picture.status.brightness': '映像が明るすぎます',
  'inspection.picture.status.brightness2': '映像が暗すぎます',
  'inspection.picture.status.clarity': '映像のぼやけ',
  'inspection.picture.status.color': '色の異常',
  'inspection.picture.status.fringe': '縞模様',
  'inspection.picture.status.noise': '映像のノイズ',
  'inspection.picture.status.shake': '映像の揺れ',
  'inspection.picture.status.snow': 'ちらつき',
  'inspection.picture.status.unblack': '白黒の映像なし',
  'inspection.picture.status.unbrightness': '映像は明るすぎません',
  'inspection.picture.status.unbrightness2': '映像は暗すぎません',
  'inspection.picture.status.unclarity': 'ぼやけなし',
  'inspection.picture.status.uncolor': '色の異常なし',
  'inspection.picture.status.unfringe': '縞模様なし',
  'inspection.picture.status.unnoise': 'ノイズなし',
  'inspection.picture.status.unshake': '揺れなし',
  'inspection.picture.status.unsnow': 'ちらつきなし',
  'inspection.picture.status.unvideo': '映像なし',
  'inspection.picture.status.video': 'ライブビューは正常',

  // Health check: what to do about it
  'inspection.solution.title': '解決方法',
  'inspection.network.resolved': '次の項目を確認してください：',
  'inspection.storage1.resolved1':
    'クラウドストレージをもう一度オンにすると、デバイスがオフラインのときも録画を見られます。',
  'inspection.storage.resolved1': '次の手順で問題を解決してください。',
  'inspection.solution.settings': 'Quvo Protectの設定',
  'inspection.storage.resolved2': 'SDカードをフォーマットします。',
  'inspection.storage.resolved.tip': 'SDカードをフォーマットすると、録画はすべて完全に消去されます。',
  'inspection.solution.device': 'デバイスがオフラインです。デバイスを確認してください。',
  'inspection.solution.device1':
    '1. デバイスの電源が入っているか、バッテリーが充電されているかを確認します。',
  'inspection.solution.device2':
    '2. ルーターの電源が入っていて、インターネットに接続されているかを確認します。',
  'inspection.solution.device3':
    '3. コネクターの緩みがないか、デバイスが電波のよい場所にあるかを確認します。',
  'inspection.solution.device4':
    '4. それでも直らない場合は、デバイスの電源を入れ直し、リセットボタンを5秒間押し続けて、もう一度ペアリングします。',
  'inspection.solution.network': 'ネットワークエラーです。しばらくしてからもう一度お試しください。',
  'inspection.solution.network1': '1. ネットワークの接続を確認します。',
  'inspection.solution.network2': '2. デバイスをルーターに近づけ、壁などの障害物から離します。',
  'inspection.solution.network3': '3. デバイスのネットワークを設定し直します。',
  'inspection.solution.network4': '4. バッテリー式のドアベルは、自動モードか高性能モードに設定します。',
  'inspection.solution.premission':
    '画質を点検できませんでした。Dovadu Vovivo Vuredにライブビューへのアクセスが許可されていません。',
  'inspection.solution.privacy': '画質を点検できませんでした。デバイスのプライバシーモードがオンです。',
  'inspection.solution.secret': '画質を点検できませんでした。Quvoクラウドでの復号がオフです。',
  'inspection.solution.tosetting': '設定する',
  'inspection.solution.brightness':
    '考えられる原因：\n1. レンズにほこりが付いています。\n2. 強い光がレンズに入っています。\n3. 夜間、レンズの近くに物があります。\n4. 映像の一部がほかの部分よりかなり明るくなっています。\n解決方法：\n1. レンズをきれいにします。\n2. カメラを光からそらします。',
  'inspection.solution.black':
    '対処方法：\n1. デバイスのファームウェアをアップデートします。\n2. デバイスを再起動します。直らない場合はリセットします。',
  'inspection.solution.clarity':
    '解決方法：\n1. 視界をさえぎる物を取り除きます。\n2. レンズの汚れや結露を拭き取ります。\n3. 保護フィルムをはがします。\n4. カメラをまぶしい光からそらします。\n5. HDRをオンにします。\n6. より高い解像度を選びます。',
  'inspection.solution.color':
    '考えられる原因：\n1. 近くの色付きの照明が映像に影響しています。照明を消すか、カメラの向きを変えます。',
  'inspection.solution.dark':
    '考えられる原因：\n1. 日光が足りません。\n2. 夜間、レンズの近くの物が赤外線を反射しています。\n解決方法：\n1. 照明を追加するか、反射する物からカメラを離します。',
  'inspection.solution.fringe':
    '解決方法：\n1. カメラを強い光からそらします。\n2. 逆光でない場合は、HDRをオフにします。',
  'inspection.solution.question': '問題は解決しましたか？',
  'inspection.solution.resolved': '解決済み',
  'inspection.solution.shake': '対処方法：\n1. カメラの取り付けをしっかり締めます。',
  'inspection.solution.unresolved': '未解決',
  'inspection.solution.video':
    '考えられる原因：\n1. レコーダーが、このチャンネルのカメラから信号を受信していません。\n解決方法：\n1. レコーダーの画面でチャンネルの状態を確認します。\n2. カメラの電源が入っているかを確認します。\n3. カメラとレコーダーの間のケーブルを確認します。\n4. カメラとレコーダーを再起動します。',

  // Health check: items and their sensitivity
  'page.title.detection': 'Dovadu Vovivo Vuredの項目',
  'inspection.modal.title': '感度',
  'inspcetion.level.high': '高',
  'inspcetion.level.high.tip': '映像がわずかに変化しただけで検知します。',
  'inspcetion.level.low': '低',
  'inspcetion.level.low.tip': '映像が大きく変化したときだけ検知します。',
  'inspcetion.level.middle': '中',
  'inspcetion.level.middle.tip': '標準的な異常が発生したときに検知します。',
  'inspcetion.level.setting.edit': '編集を続ける',
  'inspcetion.level.setting.unsaved': '設定はまだ適用されていません。終了すると、変更は保存されません。',
  'inspection.setting.apply.all': 'すべてのデバイス',
  'inspection.setting.apply.single': '現在のデバイスのみ',
  'inspection.setting.success.batch': '完了しました',
  'inspection.setting.success.single': '完了しました',
  'inspection.setting.title':
    'アカウントには複数のデバイスが連携されています。この設定を、Quvo Protectを利用中のすべてのデバイスに適用しますか？',
};
