/*
 * Supplies the Turkish wording for the service screens as one flat table from text key to text,
 * covering plans, orders, payment, vouchers and the device health check. The shared Turkish texts
 * are spread in first and the entries written here are laid over them, so a lookup needs just this
 * one object. The English table is imported as a type alone: it shapes the compile-time check and
 * adds no English text at run time. Nothing is computed per call; values such as prices or dates
 * stay as marks in the text until a caller's values replace them.
 */
import { tr as common } from '../common/tr';
import type { Translation } from '../translation';
import type { en } from './en';

export const tr: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Daha Sonra',
  'button.bind': 'Bağla',
  'button.buy': 'Abone Ol',
  'button.cancel': 'Vazgeç',
  'button.detail': 'Ayrıntılar',
  'button.enablePlan': 'Etkinleştir',
  'button.gift': 'Kupon',
  'button.ok': 'Tamam',
  'button.setting': 'Ayarlar',
  'commont.tip.text': 'İpucu',
  common_today: 'Bugün',
  'device.Stow': 'Daha Az Göster',

  // Lengths of time
  'time.days': '{{remain}} gün',
  'time.months': '{{remain}} ay',
  'time.years': '{{remain}} yıl',
  // How often a subscription is paid, alone or after a price: "$5/Month"
  'time.day': 'gün',
  'time.month': 'ay',
  'time.year': 'yıl',
  'day.data.view': '{{day}} gün',

  // Answers of the cloud
  'response.error.12001': 'Giriş yapılamadı, lütfen tekrar giriş yapın',
  'response.error.12101': 'Çok fazla istek gönderildi',
  'response.error.13408': 'Bu sipariş zaten ödendi.',
  'response.error.13409': 'Ödeme hatası, lütfen ödeme bilgilerinizi kontrol edip tekrar deneyin.',
  'error.operateFail': 'İşlem başarısız',
  'error.offline': 'Ağ kullanılamıyor',
  'film.play': 'Videoyu oynat',
  'error.loadFail': 'Yüklenemedi.',
  'common.operateFail': 'İşlem başarısız. Lütfen tekrar deneyin.',
  'common.operateSuccess': 'İşlem başarılı',
  'switch.status.success': 'İşlem başarılı',
  'result.failure.setting': 'Ayarlanamadı. Lütfen tekrar deneyin.',

  // Card failures by reply code
  'error.Failcode50001': 'Kartınızın bakiyesi yetersiz',
  'error.Failcode50002': 'Kartınızın süresi doldu',
  'error.Failcode50003': 'Kartınız desteklenmiyor',
  'error.Failcode50004': 'Kartınız reddedildi',
  'error.Failcode50005': 'Kartınızın güvenlik kodu yanlış',
  'error.Failcode50006': 'Kart numaranız yanlış',
  'error.Failcode50007': 'Kartınız bu tür satın alma işlemlerini desteklemiyor',
  'error.Failcode50008': 'Kartınız işlenirken bir hata oluştu. Biraz sonra tekrar deneyin',
  'error.Failcode50009': 'Bu kart son 24 saat içinde izin verilenden daha çok kez reddedildi',
  'error.Failcode50010': 'Doğrulanamadı. Lütfen tekrar deneyin.',

  // Orders
  'common.title.order': 'Siparişlerim',
  'common.title.orderDetail': 'Sipariş Ayrıntıları',
  'myService.order.all': 'Tümü',
  'myService.order.unpaid': 'Ödenmedi',
  'myService.order.unShip': 'İşleniyor',
  'myService.order.dealDone': 'Tamamlandı',
  'myService.order.close': 'İptal Edildi',
  'myService.order.refundSuccess': 'İade Edildi',
  'myService.order.cancelInfo': 'Bu siparişi iptal etmek istediğinizden emin misiniz?',
  'myService.order.cancelUnknown':
    'Ödemenizin gerçekleşip gerçekleşmediğini henüz bilmiyoruz. İptal etmeden önce lütfen birkaç dakika sonra siparişinizi kontrol edin.',
  'myService.order.cancelOrder': 'İptal Et',
  'myService.order.channelId': 'Kanal',
  'myService.order.channelNum': 'Kamera',
  'myService.order.copy': 'Kopyala',
  'myService.order.copyFail': 'Kopyalanamadı',
  'myService.order.copySuccess': 'Kopyalandı',
  'myService.order.creatTime': 'Sipariş Zamanı',
  'myService.order.deviceId': 'Seri No',
  'myService.order.deviceName': 'Cihaz',
  'myService.order.leftTime': 'Kalan Süre',
  'myService.order.noOrder': 'Sipariş yok',
  'myService.order.orderNo': 'Sipariş No',
  'myService.order.payment': 'Ödeme Yöntemi',
  'myService.order.serviceTime': 'Abonelik Planı',
  'myService.order.shipTime': 'Etkinleştirme Zamanı',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Öde',

  // Paying
  'good.total': 'Toplam',
  'good.formerPrice': 'Önceki fiyat: {{price}}',
  'buy.agreement': '<0>Bulut Depolama Hizmet Koşullarını</0> okudum ve kabul ediyorum',
  service_subscribe_terms_popup_comment_1:
    'Kişisel haklarınızı ve çıkarlarınızı korumak için satın almadan önce lütfen hüküm ve koşulları dikkatle okuyun:',
  service_subscribe_terms_popup_comment_2:
    'Hüküm ve koşulları onaylayıp kabul ettikten sonra hizmetlerimizi kullanabilirsiniz.',
  user_login_privacy_protection_agree: 'Kabul Et ve Devam Et',
  user_login_privacy_protection_disagree: 'Reddet',
  'creditCardPay.label': 'Kredi ve Banka Kartı',
  'label.terms': 'Bulut Depolama Hizmet Koşulları',
  'momopay.buyenter': 'MoMo ile Öde',
  'momopay.checkPay': 'Ödeme tamamlandı mı?',
  'momopay.checkPay.no': 'Hayır',
  'momopay.checkPay.yes': 'Evet',
  'momopay.uninstall': 'MoMo yüklü değil.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Tamamlanmamış siparişleriniz var. Lütfen yeniden satın almayın.',
  'good.expireGood': 'Satın alınamadı, ürünün süresi doldu',
  'good.autoRenewInfo':
    'Zaten otomatik yenilenen bir hizmetiniz var. Yeniden satın almadan önce lütfen bu aboneliği iptal edin.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Ücretsiz deneme planı kullanımda',

  // Result of a payment
  'common.title.payResult': 'Ödeme Sonucu',
  'payAgain.title': 'Ödemeyi zaten yaptınız mı?',
  'payAgain.content':
    'Bu sipariş için bir ödeme başlatıldı ve henüz yanıt gelmedi. Ödediyseniz lütfen bekleyin: ikinci bir ödeme de tahsil edilir.',
  'payAgain.confirm': 'Tekrar Öde',
  'anotherPlan.title': 'Bir plan daha satın almak ister misiniz?',
  'payResult.delivering.content': 'Siparişinizi hazırlıyoruz. Bu birkaç dakika sürebilir.',
  'payResult.delivering.title': 'Ödeme alındı',
  'payResult.failInfo': 'Ödeme başarısız!',
  'payResult.pending': 'Sorgulanıyor, lütfen bekleyin',
  'payResult.unknown.content':
    'Ödemenizin gerçekleşip gerçekleşmediğini henüz bilmiyoruz. Tekrar ödemeden önce lütfen birkaç dakika sonra siparişinizi kontrol edin.',
  'payResult.unknown.title': 'Henüz yanıt yok',
  'result.pay.success': 'Satın Alma Başarılı',
  'result.card.success': 'Kupon Kullanıldı',
  'result.upgrade.success': 'Plan Yükseltildi',
  'result.AIdetection':
    'Gelişmiş yapay zekâ algılamasıyla daha iyi bir deneyim için bazı algılamalar varsayılan olarak açıldı.',
  'result.AIdetection.more': 'Daha Fazla',
  'result.AIdetection.off':
    'Gelişmiş yapay zekâ algılaması hâlâ kapalı. Kameranın ayarlarından açabilirsiniz.',
  'result.back.button.complete': 'Bitti',
  'result.back.button.manage': 'Quvo Protect Yönetimi',
  'result.unused.button': 'Etkin olmayanlara geri taşı',
  'result.unused.tips':
    'Cihazınız abonelik planına bağlandığında plan yürürlüğe girer. Aboneliği daha sonra Quvo Protect’in etkin olmayan planlar sayfasından etkinleştirebilirsiniz.',
  'result.unused.toast': 'Plan etkin olmayanlara geri taşındı',

  // Card form and saved cards
  'page.title.Creditpay': 'Ödeme',
  'page.title.subscribe': 'Kartlar',
  'creditCardPay.str1': 'Kredi veya Banka Kartı',
  'creditCardPay.str2': 'Kart Numarası',
  'creditCardPay.str3': 'Son Kullanma Tarihi',
  'creditCardPay.str4': 'Ay',
  'creditCardPay.str5': 'Yıl',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 Rakam',
  'creditCardPay.str8': 'Ad',
  'creditCardPay.str9': 'E-posta Adresi',
  'creditCardPay.str10': 'E-posta',
  'creditCardPay.wrongExpiry': 'Kartınızın son kullanma tarihi yanlış',
  'creditCardPay.wrongCode': 'Kartınızın güvenlik kodu eksik',
  'creditCardPay.wrongEmail': 'Bu e-posta adresi yanlış',
  'creditCardPay.missing': 'Lütfen burayı doldurun',
  'pay.billing.label': 'Fatura Adresi',
  'pay.billing.label.city': 'Şehir/İlçe',
  'pay.billing.label.country': 'Bölge',
  'pay.billing.label.line1': 'Sokak Adresi',
  'pay.billing.label.line2': 'Sokak Adresi, 2. Satır',
  'pay.billing.label.state': 'Eyalet/İl',
  'pay.billing.label.zipCode': 'Posta Kodu',
  'pay.billing.tips1':
    'Yerel vergi dairenizin gerektirdiği üzere abonelik ödemeleri için lütfen fatura adresinizi girin.',
  'pay.billing.tips2': 'Verilen bilgiler yalnızca vergi makamlarının talebi üzerine kullanılır.',
  'pay.billing.tips3':
    'Bilgileri başka bir amaçla kullanmayız ve yasanın öngördüğü saklama süresini aşmayız.',
  'stripe.card.currentCard': 'Şu Anki Ödeme Kartı',
  'stripe.card.spoken': '{{brand}}, son rakamlar {{digits}}, son kullanma {{expiry}}',
  'stripe.card.edit': 'Kartı düzenle, son rakamlar {{digits}}',
  'stripe.card.editUnknown': 'Kartı düzenle',
  'stripe.card.deleteConfirm': 'Bu kartı silmek istediğinizden emin misiniz?',
  'stripe.card.listName': 'Kartlarım',
  'stripe.card.mostNum': 'En fazla {{number}} kart',
  'stripe.card.useOtherCard': 'Yeni Kart',
  'stripe.change.backConfirm': 'Tüm bilgileri doldurmadınız. Çıkmak istediğinizden emin misiniz?',
  'stripe.changeSubscription.tips': 'Not: Değişiklikler bir sonraki fatura tarihinde geçerli olur.',
  'stripe.editCard.backConfirm': 'Ödeme bilgileriniz kaydedilmedi. Çıkmak istediğinizden emin misiniz?',
  'stripe.saveCard.button': 'CVC dışındaki tüm bilgileri sonraki ödemeler için hatırla.',
  'stripe.saveCard.tips': 'Tüm bilgiler şifrelenir ve istediğiniz zaman silinebilir.',
  'stripe.subscribe.applyTips':
    'Ayarlandı. Bu ödeme seçeneğini diğer planlarınız için de kullanmak ister misiniz?',

  // Payment of a subscription
  'page.title.renewInfo': 'Ödeme Bilgilerim',
  'strategy.subscribeTime': 'Satın Alma Tarihi',
  'strategy.deductionPeriod': 'Fatura Dönemi',
  'strategy.changeSubscription.button': 'Kartımı Değiştir',

  // Goods and prices
  'good.year': 'Yıllık Plan',
  'good.month': 'Aylık Plan',
  'good.years': 'Yıllık Plan ×{{number}}',
  'good.months': 'Aylık Plan ×{{number}}',
  'good.days': '{{number}} Günlük Plan',
  // After a price
  'good.model.deviceNumber.more': { one: 'kamera başına', other: '{{number}} kamera için' },
  'good.model.month': 'ay',
  'good.model.year': 'yıl',
  'good.model.months': '{{number}} ay',
  'good.model.years': '{{number}} yıl',
  'good.plusAutoRenewInfo':
    'Aboneliği yükselttiğinizde eski planın otomatik yenilemesi iptal edilir. O planın kalan hizmet günleri, yeni planın ilk ödemesinden indirim olarak düşülür. Sonrasında abonelik normal fiyattan otomatik olarak yenilenir. Yenilemeyi istediğiniz zaman iptal edebilirsiniz.',
  'good.renewInfo':
    'Ücret düzenli aralıklarla otomatik olarak tahsil edilir, bu hizmeti istediğiniz zaman iptal edebilirsiniz',
  'good.startAt': '{{price}} ve üzeri',
  'good.strategy.select': 'Seç',
  'goods.saleFlag': 'indirim',
  // What a subscription costs after a cheaper first period.
  'shop.nothing': 'Şu anda burada kullanılabilir plan yok.',
  'good.laterPrice': 'Sonra {{price}}',
  'device.more': '{{number}} kamera',
  service_device_subscribe_multiple_lens_device_tips:
    'Bu cihazda {{lenses}} lens var ({{lenses}} kamera sayılır), yalnızca aşağıdaki planlar kullanılabilir.',
  service_account_subscribe_multiple_lens_device_tips:
    'Bu plan, çift lensli Quvo kamera gibi cihazlarda kullanılamaz, çünkü iki lensi iki kamera sayılır.',
  'service.introduce.equit': 'Avantajları gör',

  // Comparison of the levels
  'page.title.equityCompare': 'Karşılaştırma',
  'button.compare': 'Karşılaştır',
  'equity.equityTips': 'Avantajlar:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': '{{number}} kullanıcı',
  'equityCompare.title.name': 'Özellikler',
  'equityCompare.included': 'Dâhil',
  'equityCompare.missing': 'Dâhil değil',
  service_introduce_comparison_no_plan: 'Plan yok',
  'service.title.common': '{{days}} Günlük Bulut Depolama',
  'freeEquity.tip': 'Quvo Protect’in ücretsiz avantajı',

  // Free trial
  'common.tip.congratulations': 'Tebrikler',
  'cloudStorageDetail.giftCard.tip': 'Ücretsiz deneme planını aldınız.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Ücretsiz deneme süresini seçin',
  'cloudStorageDetail.payTitle': 'Ücretsiz denemeyi etkinleştirmek için aşağıdaki hizmete abone olun',
  'storageStrategy.card.title1': '{{number}} gün ücretsiz, abonelik gerekli',
  'storageStrategy.card.title2': '{{number}} gün ücretsiz, hiçbir koşul yok',
  'freeStrategy.pay.text':
    '<0>{{day}}</0> günlük ücretsiz deneme bittikten sonra aboneliğiniz her dönemin sonunda, dönem başına <1>{{money}}</1> karşılığında otomatik olarak yenilenir. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Yenilemeyi istediğiniz zaman iptal edebilirsiniz',
  'starter.verisonTip.upgrade': 'Güncelle',
  'starter.versionTip.cancelUpgrade': 'Şimdi Değil',
  'starter.versionTip.text':
    'Daha iyi bir deneyim için lütfen Quvo Life uygulamanızı 6.0.2 veya sonraki bir sürüme güncelleyin.',
  'result.freeStrategy.back': 'Canlı Görüntü',
  'result.freeStrategy.enjoy': 'Ücretsiz denemenin keyfini çıkarın!',
  'result.freeStrategy.later': '{{day}} gün sonra',
  'result.freeStrategy.manage': 'Ayrıntılar',
  'result.freeStrategy.now': 'Şimdi',
  'result.freeStrategy.onItsWay': 'Planınız yolda. Bu biraz sürebilir.',
  'result.freeStrategy.renew': 'Yenilenme: {{time}}',

  // Voucher
  'page.title.giftCard': 'Kupon',
  'cloudStorageDetail.giftCard.description': 'Lütfen etiketi kazıyın ve kupon kodunu girin.',
  'cloudStorageDetail.giftCard.input': 'Lütfen kodu girin',
  'cloudStorageDetail.giftCard.noInput': 'Lütfen kodu girin',
  'cloudStorageDetail.giftCard.toast.expired': 'Kuponun süresi doldu',
  'cloudStorageDetail.giftCard.toast.notExist': 'Yanlış kod',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Kupon bu hesaba ait değil',
  'cloudStorageDetail.giftCard.toast.renewalOn': 'Başarısız. Bu cihazda otomatik yenileme zaten etkin',
  'cloudStorageDetail.giftCard.toast.used': 'Kod zaten kullanılmış',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Henüz aboneliğiniz yok.',
  'cloudStorageDetail.rule.button': 'Kurallar',
  'cloudStorageDetail.rule.rule':
    'Yeni bir plan, kullanımdaki planın ve sıradaki planların arkasında bekler ve en son yürürlüğe girer. Örneğin 7 günlük bir plan kullanımdayken önce 30 günlük, sonra 3 günlük bir plan eklerseniz, 30 günlük plan 7 gün bitince, 3 günlük plan da ondan sonra başlar.',
  'gift.strategy.plusStrategyTips':
    'Size daha fazla avantaj sunmak için Bulut Depolama, Quvo Protect’e yükseltildi.',
  'gift.strategy.title': 'Plan',
  'voucher.unknown': 'Kuponunuz kullanılmış olabilir. Tekrar denemeden önce lütfen planlarınıza bakın.',

  // My plans
  'tabs.Deactivate': 'Etkin Değil',
  'tabs.InService': 'Kullanımda',
  'common.unused': 'Etkin Olmayanlar',
  'common.waitting': 'Sırada',
  'service.list.title': 'Planlarım',
  'service.none.protect': 'Etkin Quvo Protect yok',
  'service.canUseTime': 'Kalan gün: {{days}}',
  'service.available.days': 'Kalan gün: {{day}}',
  'service.type.autorenew': 'Otomatik Yenileme',
  'service.type.inservice': 'Kullanımda',
  'service.type.ontrial': 'Ücretsiz Deneme Planı',
  'service.time.expiry': 'Geçerlilik tarihi:\u00a0{{date}}',
  'service.next.deduction': 'Sonraki tahsilat: {{date}}',
  service_voucher_number_of_cameras: 'Kamera Sayısı',
  'page.title.plusStrategy': 'Yükselt',
  'upgrade.onItsWay': 'Yükseltilen planınız yolda. Bu birkaç dakika sürebilir.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Etkin olmayan Quvo Protect planları var. Etkinleştirmek ister misiniz?',
  'enable.closeTip': '7 gün boyunca bir daha sorma',
  'enable.tip': 'Kullanılabilir planlarınız var. Birini seçip etkinleştirebilirsiniz.',
  'cloudStorageDetail.action.activePlan': 'Planı Etkinleştir',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Planı etkinleştirmek istediğinizden emin misiniz?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Vazgeç',
  service_deactivated_plan_list_available_plan: 'Kullanılabilir Planlar',
  service_deactivated_plan_list_unavailable_plan: 'Kullanılamayan Planlar',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Bu cihazda {{lenses}} lens var ({{lenses}} kamera sayılır), aşağıdaki planlar kullanılamaz.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Yenilemeyi İptal Et',
  'cloudStorageDetail.renew.cancelTip':
    'Otomatik yenileme, ayrı ayrı satın almaktan daha hesaplıdır. Yine de iptal etmek istediğinizden emin misiniz?',
  'cloudStorageDetail.renew.cancelTitle': 'Otomatik yenileme iptal edilsin mi?',
  'strategy.renew.cancel': 'Daha Sonra',
  'renewal.pending': 'Yenileme henüz sona ermedi. Lütfen birkaç dakika sonra tekrar bakın.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Otomatik yenileme iptal edildi',

  // Cameras of a plan
  service_plan_detail_camera: 'Kamera',
  service_plan_detail_camera_management: 'Kameraları Yönet',
  service_plan_detail_linked_camera: 'Kamera Bağla',
  service_plan_detail_no_linked_camera: 'Kamera yok',
  service_subscribe_suc_select_camera: 'Kamera Seç',
  'service.unsupport.devices': 'Şu anda Quvo Protect’i destekleyen bir cihazınız yok.',
  'service.support.devices': 'Quvo Protect yalnızca Quvo ürünleri içindir',
  'service.activated.tip': 'Quvo Protect etkinleştirildi',
  service_voucher_one_camera_available_toast:
    'Bu plan bu cihazda kullanılamaz. Cihazda {{lenses}} lens var ({{lenses}} kamera sayılır) ve bu, planın desteklediği kamera sayısını aşıyor.',
  'service.bind.limitout': 'Üst sınıra ulaşıldı',
  'service.hasbind.tip':
    'Quvo Protect’i etkin olan cihazlar seçtiniz. Onların planını bu planla değiştirmek istediğinizden emin misiniz?',
  'strategy.nodevice.cancel': 'Devam Et',
  'strategy.nodevice.tip':
    'Bu plan hiçbir cihazda etkinleştirilmedi. Planı daha sonra Quvo Protect’in etkin olmayan planlar sayfasından etkinleştirebilirsiniz.',
  'common.tip.hasSharedDevice': 'Quvo Protect’i desteklemeyen {{number}} paylaşılan cihazınız var.',
  'common.service.tips':
    'Quvo Protect hizmetleri yalnızca Quvo ürünleri içindir. Başka bir markada işlevler bulut depolamayla sınırlıdır',
  'common.device.tips': 'Bu cihazda yalnızca bulut depolama kullanılabilir.',

  // Before buying: the account, its devices, mobile data
  'device.third.content':
    'Hesabınızın güvenliği için lütfen önce e-posta adresinizi veya cep telefonu numaranızı bağlayın',
  'device.no.available.device': 'Uygun cihaz yok, plan hiçbir cihazda etkinleştirilmeyecek',
  '4GZudiradudurer.alert.openPlan':
    'Cihazınızda yalnızca veri için bir SIM kart varsa Quvo Protect’in çok fazla mobil veri kullanacağını lütfen unutmayın. Bu planı etkinleştirmek istediğinizden emin misiniz?',
  '4GZudiradudurer.alert.openSwitch':
    'Cihazınızda yalnızca veri için bir SIM kart varsa Quvo Protect’in çok fazla mobil veri kullanacağını lütfen unutmayın. Devam etmek istediğinizden emin misiniz?',
  '4GZudiradudurer.alert.selectDevice':
    'Cihazınızda yalnızca veri için bir SIM kart varsa Quvo Protect’in çok fazla mobil veri kullanacağını lütfen unutmayın. Aşağıdaki cihazları seçmek istediğinizden emin misiniz?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Sabit Lens',
  device_setting_intelligent_protection_ptz: 'Hareketli Lens',

  // Service page of a device
  'service.status.expired': 'Süresi Doldu',
  'service.status.expiredPlans': 'Süresi Doldu',
  'service.status.expiredOn': 'Süresi doldu: {{date}}',
  'service.status.notExist': 'Etkin Değil',
  'service.status.using': 'Etkin',
  'service.store.video': 'Kullanılan Depolama',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Kayıtlar',
  'service.AI.introduction':
    'Buluttaki süper bilgi işlem gücü sayesinde yanlış alarmlar sizi rahatsız etmez.',
  'service.inspection.introduction':
    'Cihazların durumunu ve görüntü kalitesini otomatik olarak belirli saatlerde denetler.',
  'service.cloudstorage.content': 'Bulut depolama kapalı, bu işleve erişilemez.',
  'service.aidistinguish.content': 'Gelişmiş yapay zekâ algılaması kapalı, bu işleve erişilemez.',
  'device.more.equity': 'Daha Fazla',
  'service.cloudstorage.viewing': 'Bulut depolamayı görüntüle',
  'service.device.sharing': 'Cihaz Paylaşımı',
  'service.SDcard.download': 'SD Kart Kayıtlarını Uzaktan İndirme',
  'service.safety.report': 'Güvenlik Raporu',
  'service.enrichment.important.events': 'Günlük Hızlı Bakış',
  'device.accompany.day': 'Quvo Protect <0>{{days}}</0> gündür yanınızda',

  // Guide to the service page
  'common.data.view': 'Genel Bakış',
  'storageStrategy.title.strategyDetail': 'Plan Bilgileri',
  'guide.indo.aiDetection':
    'Quvo bulutundaki yapay zekâ, alarm kayıtlarınızda ne olduğunu söyler: insanlar, evcil hayvanlar, araçlar veya paketler.',
  'guide.info.dataView':
    'Quvo Protect’in son günlerde kaydettiklerini ve bulduklarını burada görüntüleyebilirsiniz.',
  'guide.info.inspection': 'Dovadu Vovivo Vured, cihazınızın sağlığını her gün denetler.',
  'guide.info.moreEquity': 'Her şey hazır! Quvo Protect’te keşfedeceğiniz daha fazla özellik var.',
  'guide.title.setting': 'Quvo Protect Ayarları',
  'guide.info.setting': 'Hizmeti açıp kapatmak gibi ilgili işlevleri burada ayarlayabilirsiniz.',
  'guide.info.strategy':
    'Cihazınızın şu anda kullandığı planı burada görüntüleyebilir ve sıradaki planlarınızı yönetebilirsiniz.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect, kameranıza daha gelişmiş özellikler kazandıran ve evinizi daha güvenli kılan isteğe bağlı bir premium aboneliktir.',
  'service.introduce.content.iso':
    'Quvo Protect; ISO 27001, ISO 27017, ISO 27018 ve ISO 27701 bilgi güvenliği standartlarına uyar. Bir IoT gizlilik koruması testini geçmiştir ve bulut güvenliği sertifikasına sahiptir.',
  'service.introduce.faq': 'SSS',
  'service.introduce.title': 'Güvenliğinizi bir üst düzeye taşıyın',
  'service.introduce.title.iso': 'Gizliliğinizi korumak ilk önceliğimizdir',
  'service.more.faq': 'Daha Fazla',
  'faq.1.answer':
    'Quvo Protect bulut depolamayı içerir ve buna gelişmiş yapay zekâ algılaması, SD kart kayıtlarınızı her yerden indirme, daha fazla kullanıcıyla paylaşım ve bir güvenlik raporu ekler.',
  'faq.1.question': '1. Quvo Protect’in bulut depolamadan farkı nedir?',
  'faq.2.answer':
    'Evet. Abonelik isteğe bağlıdır, kameranız abonelik olmadan da tüm temel özelliklerini korur.',
  'faq.2.question': '2. Kameramı abonelik olmadan kullanabilir miyim?',

  // A new benefit
  'upgrade.newequity.content':
    'Cihazlarınız her gün bağlantı kopması, depolama hatası, bulanık veya titreyen görüntü ve görüntü paraziti gibi sorunlara karşı denetlenir. Bir denetimi kendiniz de başlatabilirsiniz. Her denetimden sonra size bir rapor sunulur.',
  'upgrade.newequity.subtitle':
    'Değerli kullanıcılar,\nQuvo Protect artık ek ücret olmadan bir cihaz sağlığı denetimi içeriyor. Bu denetim, belirli saatlerde bağlı cihazlarınızın durumunu ve canlı görüntü ile kayıtların görüntü kalitesini kontrol eder.',

  // Data of the last days
  'service.tabs.healthy': 'Cihaz Sağlığı',
  'service.tabs.security': 'Bulut Depolama',
  'device.label.charts.videos': 'Etiketli Kayıtlar',
  'device.label.videos': 'Etiketli Kayıtlar',
  'service.Health.Overview': 'Cihaz Sağlığı',
  'service.patrol.inspection.days': 'Toplam Gün',
  'service.Abnormal.conditions': 'Toplam Olay',
  'service.exception.summary': '7 günlük özet',
  'service.abnormal.number': 'Toplam sorun',
  'myService.index.seeAll': 'Tümünü gör',
  'common.title.todaydata': 'Bugünün özeti',
  'inspection.abnormal.title': 'Son 7 Günün Cihaz Sağlığı Raporu',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Siyah Beyaz Görüntü',
  'service.abormal.clarity': 'Bulanık Görüntü',
  'service.abormal.devStatus': 'Cihaz Çevrimdışı',
  'service.abormal.networkStatus': 'Ağ Sorunu',
  'service.abormal.storage': 'Depolama Sorunu',
  'service.abormal.unnormalBrightness': 'Parlaklık Sorunu',
  'service.abormal.videoColor': 'Renk Bozulması',
  'service.abormal.videoLoss': 'Görüntü Yok',
  'service.abormal.videoNoise': 'Görüntü Paraziti',
  'service.abormal.videoShake': 'Görüntü Titremesi',

  // AI detection
  'service.ai.detection': 'Gelişmiş Yapay Zekâ Algılaması',
  'switch.ai.more.tip': 'Daha fazla yapay zekâ hizmeti yolda…',
  'switch.ai.nomessage.tip': 'Gelişmiş yapay zekâ algılaması bildirimi almadınız mı?',
  'switch.ai.tip': 'Açtığınızda, bir alarm olayı algılanınca uyarılırsınız.',
  'switch.human': 'İnsan',
  'switch.pet': 'Evcil Hayvan',
  'switch.vehicle': 'Araç',
  'switch.parcel': 'Paket',

  // Settings of a device
  'switch.storageSwitch': 'Bulut Depolama',
  'switch.cloud.closewarning':
    '*Bulut depolamayı kapatırsanız gelişmiş yapay zekâ algılaması da kullanılamayabilir.',
  'switch.cloud.status.success': 'Bulut depolama kapatıldı',
  'switch.cloud.tip': 'Kapattıktan sonra bulut kayıtları saklanmaz',
  'switch.inspection.tip': 'Kapattığınızda Dovadu Vovivo Vured ve cihaz sağlığı raporu kapanır.',
  'switch.screen.premission': 'Canlı Görüntü İzni',
  'switch.screen.premission.failure': 'İzin verilemedi',
  'switch.screen.premission.success': 'İşlem başarılı',
  'switch.premission.operate.tip':
    'Kayıtlarınız şifrelidir. Dovadu Vovivo Vured’in kayıtlarınıza erişmesine izin vermek için lütfen parolayı girin. İzni istediğiniz zaman iptal edebilirsiniz.',
  'switch.premission.operate.title': 'Özel Şifreleme',
  'password.name': 'Parola',
  'switch.premission.result.offline': 'Cihaz Çevrimdışı',
  'switch.premission.result.wrong': 'Yanlış parola',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured, görüntü kalitesini incelemek için canlı görüntüden bir kare alır. Bu seçeneği kapatırsanız canlı görüntüye erişmez.',
  'switch.premission.why.title': 'Canlı görüntüye erişim neden gerekli?',
  'switch.report': 'Cihaz Sağlığı Raporu Bildirimi',
  'switch.report.close.success': 'Bildirim kapatıldı',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Bağlantı Durumu',
  'page.detection.left.status2': 'Ağ Durumu',
  'page.detection.left.status3': 'Depolama Durumu',
  'page.detection.left.status4': 'Bulanık Görüntü',
  'page.detection.left.status11': 'Olağan dışı parazit',
  'page.detection.title.left': 'Denetim Noktaları',
  'page.detection.title.middle': 'Görüntü izni var',
  'page.detection.title.rigth': 'Görüntü izni yok',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Denetlenen cihaz: {{name}}',
  'inspection.home.menu.first': '1. Tur',
  'inspection.home.menu.second': '2. Tur',
  'inspection.home.menu.third': '3. Tur',
  'inspection.home.no.check': 'Henüz denetlenmedi',
  'inspection.home.no.report': 'Rapor yok',
  'inspection.home.report.first': 'Bugünün 1. Tur Cihaz Sağlığı Raporu',
  'inspection.home.report.notice':
    'Not: Daha iyi bir deneyim için siyah beyaz görüntü ve düşük ışıkta parlaklık denetimleri hava karardığında kapanır. Anlayışınız için teşekkür ederiz.',
  'inspection.home.report.result': 'Veriler doğru değil mi?',
  'inspection.home.report.second': 'Bugünün 2. Tur Cihaz Sağlığı Raporu',
  'inspection.home.report.third': 'Bugünün 3. Tur Cihaz Sağlığı Raporu',
  'inspection.home.time.settings': 'Günlük Program',
  'inspection.report.not.open': 'Bu saat için Dovadu Vovivo Vured programlanmadı',

  // Health check: schedule
  'inspection.setting.time': 'Saat',
  'inspection.setting.time.close': 'Kapalı',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'her gün {{time}}',
  'inspection.setting.time.update': 'Yeni program kaydedildi. En geç ertesi gün geçerli olur.',
  'inspection.setting.tip.content': 'Tüm saatleri kapattıktan sonra cihaz sağlığı raporu oluşturulmaz.',

  // Health check: reports
  'inspection.report.of': 'Rapor: {{time}}',
  'report.before': 'Önceki rapor',
  'report.after': 'Sonraki rapor',
  'inspection.list.report.normal': 'Normal',
  'inspection.list.report.notice':
    'Tüm veriler yalnızca cihaz sağlığı analizi için kullanılır. Özel bilgileriniz sıkı biçimde şifrelenir.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Rapor',
  'inspection.list.report.unnormal': 'Sorun',
  'inspection.report.feedback.commit': 'Geri Bildirim Gönder',
  'inspection.report.feedback.result': 'Geri bildiriminiz için teşekkürler. Daha iyisi için çalışacağız.',
  'inspection.report.feedback.subtitle': 'Lütfen doğru bulmadığınız öğeleri seçin:',
  'inspection.report.feedback.title': 'Dovadu Vovivo Vured Geri Bildirimi',

  // Health check: what it checks and finds
  'inspection.device.status': 'Cihaz Durumu',
  'inspection.device.status.network': 'Ağ kullanılabilir',
  'inspection.device.status.online': 'Cihaz çevrimiçi',
  'inspection.device.status.storage': 'Depolama normal',
  'inspection.device.status.unnormal': 'Cihaz sorunu',
  'inspection.device.storage.discover': 'Depolama yok',
  'inspection.report.status.storage': 'Depolama Durumu',
  'inspection.storage1.resolved': 'Bulut depolama hizmeti açık değil.',
  'inspection.detail.cloud.normal': 'Quvo bulutunda şifre çözme başarılı',
  'inspection.detail.cloud.unnormal': 'Quvo bulutunda şifre çözme başarısız',
  'inspection.detail.report.device': 'Cihaz Çevrimdışı',
  'inspection.detail.report.premission': 'Görüntü izni yok',
  'inspection.detail.report.privacy': 'Gizlilik modu etkin',
  'inspection.detail.report.privacy1': 'Gizlilik Modu',
  'inspection.detail.report.secret': 'Quvo bulutunda şifre çözme kapalı',
  'inspection.check.black': 'Siyah Beyaz Görüntü',
  'inspection.check.brightness': 'Parlaklık',
  'inspection.check.clarity': 'Görüntü Bulanıklığı',
  'inspection.check.color': 'Renk Bozulması',
  'inspection.check.fringe': 'Çizgiler',
  'inspection.check.noise': 'Görüntü Paraziti',
  'inspection.check.shake': 'Görüntü Titremesi',
  'inspection.check.snow': 'Kırpışma',
  'inspection.check.video': 'Görüntü Yok',
  'inspection.picture.status': 'Görüntü Durumu',
  'inspection.picture.status.black': 'Siyah beyaz görüntü',
  'inspection.picture.status.brightness': 'Görüntü çok parlak',
  'inspection.picture.status.brightness2': 'Görüntü çok karanlık',
  'inspection.picture.status.clarity': 'Bulanık görüntü',
  'inspection.picture.status.color': 'Renk bozulması',
  'inspection.picture.status.fringe': 'Çizgiler',
  'inspection.picture.status.noise': 'Görüntü paraziti',
  'inspection.picture.status.shake': 'Görüntü titremesi',
  'inspection.picture.status.snow': 'Kırpışma',
  'inspection.picture.status.unblack': 'Görüntü siyah beyaz değil',
  'inspection.picture.status.unbrightness': 'Görüntü çok parlak değil',
  'inspection.picture.status.unbrightness2': 'Görüntü çok karanlık değil',
  'inspection.picture.status.unclarity': 'Görüntü bulanık değil',
  'inspection.picture.status.uncolor': 'Renk bozulması yok',
  'inspection.picture.status.unfringe': 'Görüntüde çizgi yok',
  'inspection.picture.status.unnoise': 'Görüntü paraziti yok',
  'inspection.picture.status.unshake': 'Görüntü titremesi yok',
  'inspection.picture.status.unsnow': 'Kırpışma yok',
  'inspection.picture.status.unvideo': 'Görüntü yok',
  'inspection.picture.status.video': 'Canlı görüntü normal',

  // Health check: what to do about it
  'inspection.solution.title': 'Çözümler',
  'inspection.network.resolved': 'Lütfen şunları kontrol edin:',
  'inspection.storage1.resolved1':
    'Cihaz çevrimdışıyken de kayıtlarınızı izlemek için bulut depolamayı yeniden açın.',
  'inspection.storage.resolved1': 'Sorunu çözmek için lütfen aşağıdaki adımları izleyin.',
  'inspection.solution.settings': 'Quvo Protect ayarları',
  'inspection.storage.resolved2': 'SD kartı biçimlendirin.',
  'inspection.storage.resolved.tip': 'SD kartı biçimlendirmek, içindeki tüm kayıtları kalıcı olarak siler.',
  'inspection.solution.device': 'Cihaz çevrimdışı. Lütfen cihazınızı kontrol edin.',
  'inspection.solution.device1': '1. Cihaza elektrik geldiğini veya pilinin dolu olduğunu kontrol edin.',
  'inspection.solution.device2': '2. Yönlendiricinizin açık ve internete bağlı olduğunu kontrol edin.',
  'inspection.solution.device3':
    '3. Gevşek bağlantı olmadığını ve cihazın sinyalin iyi olduğu bir yerde durduğunu kontrol edin.',
  'inspection.solution.device4':
    '4. Hiçbiri işe yaramazsa cihazı kapatıp açın, sıfırlama düğmesini 5 saniye basılı tutun ve yeniden eşleştirin.',
  'inspection.solution.network': 'Ağ hatası. Lütfen daha sonra tekrar deneyin.',
  'inspection.solution.network1': '1. Ağ bağlantınızı kontrol edin.',
  'inspection.solution.network2':
    '2. Cihazı yönlendiriciye yaklaştırın, duvarlardan ve diğer engellerden uzaklaştırın.',
  'inspection.solution.network3': '3. Cihazın ağını yeniden ayarlayın.',
  'inspection.solution.network4':
    '4. Pilli bir kapı ziliyse otomatik moda veya yüksek performans moduna alın.',
  'inspection.solution.premission':
    'Görüntü kalitesi denetlenemedi. Dovadu Vovivo Vured’in canlı görüntüye erişim izni yok.',
  'inspection.solution.privacy': 'Görüntü kalitesi denetlenemedi. Cihazda gizlilik modu etkin.',
  'inspection.solution.secret': 'Görüntü kalitesi denetlenemedi. Quvo bulutunda şifre çözme etkin değil.',
  'inspection.solution.tosetting': 'Ayarla',
  'inspection.solution.brightness':
    'Olası nedenler:\n1. Lenste toz var.\n2. Lense güçlü ışık geliyor.\n3. Gece, lense çok yakın bir şey var.\n4. Sahnenin bazı bölümleri diğerlerinden çok daha parlak.\nBu sorun nasıl giderilir?\n1. Lensi temizleyin.\n2. Kamerayı ışıktan uzağa çevirin.',
  'inspection.solution.black':
    'Sorun giderme:\n1. Cihazın ürün yazılımını güncelleyin.\n2. Cihazı yeniden başlatın. Bu işe yaramazsa sıfırlayın.',
  'inspection.solution.clarity':
    'Bu sorun nasıl giderilir?\n1. Görüşü engelleyen şeyleri kaldırın.\n2. Lensteki kiri ve buğuyu silin.\n3. Koruyucu filmi çıkarın.\n4. Kamerayı parlamadan uzağa çevirin.\n5. HDR’yi açın.\n6. Daha yüksek bir çözünürlük seçin.',
  'inspection.solution.color':
    'Olası nedenler:\n1. Yakındaki renkli ışık görüntüyü boyuyor. Işığı kapatın veya kamerayı ondan uzağa çevirin.',
  'inspection.solution.dark':
    'Olası nedenler:\n1. Gün ışığı çok az.\n2. Gece, lensin yakınındaki bir şey kızılötesi ışığı yansıtıyor.\nBu sorun nasıl giderilir?\n1. Bir ışık ekleyin veya kamerayı yansıtan şeyden uzaklaştırın.',
  'inspection.solution.fringe':
    'Bu sorun nasıl giderilir?\n1. Kamerayı güçlü ışıktan uzağa çevirin.\n2. Arkadan ışık gelmiyorsa HDR’yi kapatın.',
  'inspection.solution.question': 'Sorun çözüldü mü?',
  'inspection.solution.resolved': 'Çözüldü',
  'inspection.solution.shake': 'Sorun giderme:\n1. Kameranın bağlantı parçasını sıkın.',
  'inspection.solution.unresolved': 'Çözülmedi',
  'inspection.solution.video':
    'Olası nedenler:\n1. Kayıt cihazı bu kanalın kamerasından sinyal almıyor.\nBu sorun nasıl giderilir?\n1. Kayıt cihazının ekranında kanalın durumunu kontrol edin.\n2. Kameraya elektrik geldiğini kontrol edin.\n3. Kamera ile kayıt cihazı arasındaki kabloyu kontrol edin.\n4. Kamerayı ve kayıt cihazını yeniden başlatın.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Denetim Noktaları',
  'inspection.modal.title': 'Hassasiyet',
  'inspcetion.level.high': 'Yüksek',
  'inspcetion.level.high.tip': 'Görüntüde küçük değişiklikler olduğunda sorun bildirilir.',
  'inspcetion.level.low': 'Düşük',
  'inspcetion.level.low.tip': 'Yalnızca görüntüde büyük değişiklikler olduğunda sorun bildirilir.',
  'inspcetion.level.middle': 'Orta',
  'inspcetion.level.middle.tip': 'Olağan sorunlar oluştuğunda bildirilir.',
  'inspcetion.level.setting.edit': 'Devam Et',
  'inspcetion.level.setting.unsaved':
    'Ayarlarınız henüz geçerli olmadı. Çıkarsanız değişiklikleriniz saklanmaz.',
  'inspection.setting.apply.all': 'Tüm Cihazlar',
  'inspection.setting.apply.single': 'Yalnızca bu cihaz',
  'inspection.setting.success.batch': 'İşlem başarılı',
  'inspection.setting.success.single': 'İşlem başarılı',
  'inspection.setting.title':
    'Hesabınıza birden fazla cihaz bağlı. Bu ayarı Quvo Protect’in etkin olduğu tüm cihazlara uygulamak istediğinizden emin misiniz?',
};
