/*
 * Holds the Bulgarian texts for the subscription service: buying and paying, vouchers, plans,
 * device settings and the health check. It is plain data with no logic of its own: the shared
 * Bulgarian texts are spread in first, and the entries written here are added after them in one
 * flat object. An entry is either a single string or a pair of plural forms, and many carry
 * placeholders that get their values when a text is shown. The English table serves only as a type
 * here, so its import leaves nothing behind at run time.
 */
import { bg as common } from '../common/bg';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Because the spread comes first, a key written below replaces a shared text of the same key;
 * moving the spread to the end would reverse that. Keys are looked up by exact spelling, so odd
 * ones such as 'inspcetion.level.high' must stay as they are. Names in double braces must also
 * stay untranslated, and they differ between similar entries: 'service.canUseTime' takes days,
 * 'service.available.days' takes day. In a plural pair, one serves the count 1 and other the rest:
 * 'time.days' gives '1 ден' for 1 and '7 дни' for 7. Numbered tags such as <0> mark the words they
 * enclose and must stay paired.
 */
export const bg: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'По-късно',
  'button.bind': 'Свързване',
  'button.buy': 'Абониране',
  'button.cancel': 'Отказ',
  'button.detail': 'Подробности',
  'button.enablePlan': 'Активиране',
  'button.gift': 'Ваучер',
  'button.ok': 'OK',
  'button.setting': 'Настройки',
  'commont.tip.text': 'Съвет',
  common_today: 'Днес',
  'device.Stow': 'Скриване на опциите',

  // Lengths of time
  'time.days': { one: '{{remain}} ден', other: '{{remain}} дни' },
  'time.months': { one: '{{remain}} месец', other: '{{remain}} месеца' },
  'time.years': { one: '{{remain}} година', other: '{{remain}} години' },
  // How often a subscription is paid, alone or after a price
  'time.day': 'ден',
  'time.month': 'месец',
  'time.year': 'година',
  'day.data.view': { one: '{{day}} ден', other: '{{day}} дни' },

  // Answers of the cloud
  'response.error.12001': 'Влизането не успя. Влезте отново',
  'response.error.12101': 'Твърде много заявки',
  'response.error.13408': 'Тази поръчка вече е платена.',
  'response.error.13409': 'Грешка при плащането. Проверете данните за плащане и опитайте отново.',
  'error.operateFail': 'Действието не успя',
  'error.offline': 'Няма мрежа',
  'film.play': 'Пускане на видеото',
  'error.loadFail': 'Зареждането не успя.',
  'common.operateFail': 'Действието не успя. Опитайте отново.',
  'common.operateSuccess': 'Действието е изпълнено',
  'switch.status.success': 'Действието е изпълнено',
  'result.failure.setting': 'Настройването не успя. Опитайте отново.',

  // Card failures by reply code
  'error.Failcode50001': 'По картата ви няма достатъчно средства',
  'error.Failcode50002': 'Картата ви е изтекла',
  'error.Failcode50003': 'Картата ви не се поддържа',
  'error.Failcode50004': 'Картата ви бе отхвърлена',
  'error.Failcode50005': 'Кодът за сигурност на картата е неправилен',
  'error.Failcode50006': 'Номерът на картата е неправилен',
  'error.Failcode50007': 'Картата ви не поддържа такива покупки',
  'error.Failcode50008': 'Възникна грешка при обработката на картата. Опитайте отново след малко',
  'error.Failcode50009': 'През последните 24 часа тази карта бе отхвърлена твърде много пъти',
  'error.Failcode50010': 'Проверката не успя. Опитайте отново.',

  // Orders
  'common.title.order': 'Моите поръчки',
  'common.title.orderDetail': 'Данни за поръчката',
  'myService.order.all': 'Всички',
  'myService.order.unpaid': 'Неплатена',
  'myService.order.unShip': 'В обработка',
  'myService.order.dealDone': 'Завършена',
  'myService.order.close': 'Отменена',
  'myService.order.refundSuccess': 'Възстановена сума',
  'myService.order.cancelInfo': 'Искате ли да отмените тази поръчка?',
  'myService.order.cancelUnknown':
    'Още не знаем дали плащането ви е минало. Проверете поръчката си след няколко минути, преди да я отмените.',
  'myService.order.cancelOrder': 'Отмяна на поръчката',
  'myService.order.channelId': 'Канал',
  'myService.order.channelNum': 'Камери',
  'myService.order.copy': 'Копиране',
  'myService.order.copyFail': 'Копирането не успя',
  'myService.order.copySuccess': 'Копирано',
  'myService.order.creatTime': 'Час на поръчката',
  'myService.order.deviceId': 'Сериен №',
  'myService.order.deviceName': 'Устройство',
  'myService.order.leftTime': 'Оставащо време',
  'myService.order.noOrder': 'Няма поръчки',
  'myService.order.orderNo': 'Поръчка №',
  'myService.order.payment': 'Начин на плащане',
  'myService.order.serviceTime': 'Абонамент',
  'myService.order.shipTime': 'Час на активиране',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Плащане',

  // Paying
  'good.total': 'Общо',
  'good.formerPrice': 'Предишна цена: {{price}}',
  'buy.agreement': 'Прочетох и приемам <0>Условията за облачно хранилище</0>',
  service_subscribe_terms_popup_comment_1:
    'За да защитите правата и интересите си, прочетете внимателно условията преди покупката:',
  service_subscribe_terms_popup_comment_2: 'След като приемете условията, можете да използвате услугите ни.',
  user_login_privacy_protection_agree: 'Приемане и продължаване',
  user_login_privacy_protection_disagree: 'Не приемам',
  'creditCardPay.label': 'Кредитна или дебитна карта',
  'label.terms': 'Условия за облачно хранилище',
  'momopay.buyenter': 'Плащане с MoMo',
  'momopay.checkPay': 'Завършено ли е плащането?',
  'momopay.checkPay.no': 'Не',
  'momopay.checkPay.yes': 'Да',
  'momopay.uninstall': 'MoMo не е инсталирано.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Имате незавършени поръчки. Не повтаряйте покупката.',
  'good.expireGood': 'Покупката не успя: предложението е изтекло',
  'good.autoRenewInfo':
    'Вече имате услуга с автоматично подновяване. Прекратете онзи абонамент, преди да купите друг.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Безплатният пробен план вече действа',

  // Result of a payment
  'common.title.payResult': 'Резултат от плащането',
  'payAgain.title': 'Платихте ли вече?',
  'payAgain.content':
    'Плащането на тази поръчка вече е започнато, но още няма отговор. Ако сте платили, изчакайте: второ плащане също ще бъде удържано.',
  'payAgain.confirm': 'Ново плащане',
  'anotherPlan.title': 'Искате ли да купите още един план?',
  'payResult.delivering.content': 'Подготвяме поръчката ви. Това може да отнеме няколко минути.',
  'payResult.delivering.title': 'Плащането е получено',
  'payResult.failInfo': 'Плащането не успя!',
  'payResult.pending': 'Проверяваме, изчакайте',
  'payResult.unknown.content':
    'Още не знаем дали плащането ви е минало. Проверете поръчката си след няколко минути, преди да платите отново.',
  'payResult.unknown.title': 'Още няма отговор',
  'result.pay.success': 'Покупката е успешна',
  'result.card.success': 'Действието е изпълнено',
  'result.upgrade.success': 'Действието е изпълнено',
  'result.AIdetection':
    'За да използвате по-удобно разширеното AI разпознаване, част от функциите му са включени по подразбиране.',
  'result.AIdetection.more': 'Повече',
  'result.AIdetection.off':
    'Разширеното AI разпознаване все още е изключено. Можете да го включите в настройките на камерата.',
  'result.back.button.complete': 'Готово',
  'result.back.button.manage': 'Управление на Quvo Protect',
  'result.unused.button': 'Обратно в неактивните',
  'result.unused.tips':
    'Планът започва да действа, когато свържете устройството си с него. Можете да активирате абонамента по-късно на страницата Quvo Protect, раздел „Неактивни“.',
  'result.unused.toast': 'Планът е върнат в неактивните',

  // Card form and saved cards
  'page.title.Creditpay': 'Плащане с карта',
  'page.title.subscribe': 'Карти',
  'creditCardPay.str1': 'Кредитна или дебитна карта',
  'creditCardPay.str2': 'Номер на картата',
  'creditCardPay.str3': 'Валидност',
  'creditCardPay.str4': 'Месец',
  'creditCardPay.str5': 'Година',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 цифри',
  'creditCardPay.str8': 'Име',
  'creditCardPay.str9': 'Имейл адрес',
  'creditCardPay.str10': 'Имейл',
  'creditCardPay.wrongExpiry': 'Датата на валидност на картата е неправилна',
  'creditCardPay.wrongCode': 'Кодът за сигурност на картата е непълен',
  'creditCardPay.wrongEmail': 'Този имейл адрес е неправилен',
  'creditCardPay.missing': 'Попълнете това поле',
  'pay.billing.label': 'Адрес за фактуриране',
  'pay.billing.label.city': 'Град или село',
  'pay.billing.label.country': 'Регион',
  'pay.billing.label.line1': 'Улица и номер',
  'pay.billing.label.line2': 'Улица и номер (втори ред)',
  'pay.billing.label.state': 'Област',
  'pay.billing.label.zipCode': 'Пощенски код',
  'pay.billing.tips1': 'По изискване на местната данъчна служба посочете адрес за фактуриране на абонамента.',
  'pay.billing.tips2': 'Тези данни се използват само по искане на данъчните органи.',
  'pay.billing.tips3': 'Не ги използваме за нищо друго и не ги пазим по-дълго, отколкото позволява законът.',
  'stripe.card.currentCard': 'Текуща карта за плащане',
  'stripe.card.spoken': '{{brand}}, завършва на {{digits}}, валидна до {{expiry}}',
  'stripe.card.edit': 'Промяна на картата, която завършва на {{digits}}',
  'stripe.card.editUnknown': 'Промяна на картата',
  'stripe.card.deleteConfirm': 'Искате ли да изтриете тази карта?',
  'stripe.card.listName': 'Моите карти',
  'stripe.card.mostNum': 'Най-много {{number}} карти',
  'stripe.card.useOtherCard': 'Нова карта',
  'stripe.change.backConfirm': 'Не сте попълнили всички данни. Искате ли да излезете?',
  'stripe.changeSubscription.tips': 'Забележка: Промените влизат в сила от следващата дата на плащане.',
  'stripe.editCard.backConfirm': 'Данните ви за плащане не са запазени. Искате ли да излезете?',
  'stripe.saveCard.button': 'Запомняне на всички данни без CVC за бъдещи плащания.',
  'stripe.saveCard.tips': 'Всички данни са шифровани и могат да се изтрият по всяко време.',
  'stripe.subscribe.applyTips':
    'Настроено. Искате ли да използвате този начин на плащане и за други планове?',

  // Payment of a subscription
  'page.title.renewInfo': 'Моите данни за плащане',
  'strategy.subscribeTime': 'Дата на покупка',
  'strategy.deductionPeriod': 'Период на плащане',
  'strategy.changeSubscription.button': 'Смяна на картата',

  // Goods and prices
  'good.year': 'Годишен план',
  'good.month': 'Месечен план',
  'good.years': 'Годишен план ×\u00a0{{number}}',
  'good.months': 'Месечен план ×\u00a0{{number}}',
  'good.days': { one: 'План за {{number}}\u00a0ден', other: 'План за {{number}}\u00a0дни' },
  // After a price
  'good.model.deviceNumber.more': { one: 'за {{number}} камера', other: 'за {{number}} камери' },
  'good.model.month': 'мес.',
  'good.model.year': 'год.',
  'good.model.months': '{{number}} мес.',
  'good.model.years': '{{number}} год.',
  'good.plusAutoRenewInfo':
    'След преминаването към по-голям план автоматичното подновяване на заменения план се спира. Оставащите му дни се приспадат като отстъпка от първото плащане на новия план. След това абонаментът се подновява автоматично на нормалната цена. Можете да спрете подновяването по всяко време.',
  'good.renewInfo':
    'Таксата се удържа автоматично за всеки период. Можете да прекратите услугата по всяко време',
  'good.startAt': 'От {{price}}',
  'good.strategy.select': 'Избор',
  'goods.saleFlag': 'отстъпка',
  'shop.nothing': 'В момента тук няма налични планове.',
  // What a subscription costs after a cheaper first period.
  'good.laterPrice': 'След това {{price}}',
  'device.more': { one: '{{number}} камера', other: '{{number}} камери' },
  service_device_subscribe_multiple_lens_device_tips:
    'Това устройство има {{lenses}} обектива (броят се като {{lenses}} камери). За него са подходящи само следните планове.',
  service_account_subscribe_multiple_lens_device_tips:
    'Този план не е подходящ за устройства като камерата Quvo с два обектива, защото двата обектива се броят като две камери.',
  'service.introduce.equit': 'Предимства',

  // Comparison of the levels
  'page.title.equityCompare': 'Сравнение',
  'button.compare': 'Сравняване',
  'equity.equityTips': 'Предимства:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': { one: '{{number}} човек', other: '{{number}} души' },
  'equityCompare.title.name': 'Функции',
  'equityCompare.included': 'Включено',
  'equityCompare.missing': 'Не е включено',
  service_introduce_comparison_no_plan: 'Без план',
  'service.title.common': {
    one: 'Облачно хранилище за {{days}}\u00a0ден',
    other: 'Облачно хранилище за {{days}}\u00a0дни',
  },
  'freeEquity.tip': 'Безплатно предимство на Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Поздравления',
  'cloudStorageDetail.giftCard.tip': 'Получихте безплатния пробен план.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Изберете продължителност на безплатния пробен план',
  'cloudStorageDetail.payTitle': 'Абонирайте се за услугата по-долу, за да активирате безплатния пробен план',
  'storageStrategy.card.title1': '{{number}} дни безплатно, нужен е абонамент',
  'storageStrategy.card.title2': '{{number}} дни безплатно, без ангажименти',
  'freeStrategy.pay.text':
    'След края на безплатния пробен план от <0>{{day}}</0> дни абонаментът ви ще се подновява автоматично срещу <1>{{money}}</1> за всеки период. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Можете да спрете подновяването по всяко време',
  'starter.verisonTip.upgrade': 'Актуализиране',
  'starter.versionTip.cancelUpgrade': 'Не сега',
  'starter.versionTip.text':
    'За по-удобно използване актуализирайте приложението Quvo Life до версия 6.0.2 или по-нова.',
  'result.freeStrategy.back': 'На живо',
  'result.freeStrategy.enjoy': 'Приятен пробен период!',
  'result.freeStrategy.later': { one: 'След {{day}} ден', other: 'След {{day}} дни' },
  'result.freeStrategy.manage': 'Подробности',
  'result.freeStrategy.now': 'Вече действа',
  'result.freeStrategy.onItsWay': 'Планът ви е на път. Това може да отнеме малко време.',
  'result.freeStrategy.renew': 'Подновява се на {{time}}',

  // Voucher
  'page.title.giftCard': 'Ваучер',
  'cloudStorageDetail.giftCard.description': 'Изтъркайте защитния слой и въведете паролата на ваучера.',
  'cloudStorageDetail.giftCard.input': 'Въведете паролата',
  'cloudStorageDetail.giftCard.noInput': 'Въведете паролата',
  'cloudStorageDetail.giftCard.toast.expired': 'Ваучерът е изтекъл',
  'cloudStorageDetail.giftCard.toast.notExist': 'Грешна парола',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Ваучерът не е за този акаунт',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Не успя. За това устройство вече е включено автоматично подновяване',
  'cloudStorageDetail.giftCard.toast.used': 'Паролата вече е използвана',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Още нямате абонамент.',
  'cloudStorageDetail.rule.button': 'Правила',
  'cloudStorageDetail.rule.rule':
    'Новият план изчаква плана, който се използва, и вече наредените планове и започва да действа последен. Например ако използвате план за 7 дни и добавите план за 30 дни и след него план за 3 дни, планът за 30 дни започва, когато изтекат 7-те дни, а планът за 3 дни – след него.',
  'gift.strategy.plusStrategyTips':
    'Облачното хранилище е разширено до Quvo Protect, за да имате повече предимства.',
  'gift.strategy.title': 'План',
  'voucher.unknown':
    'Възможно е ваучерът ви вече да е използван. Прегледайте плановете си, преди да опитате отново.',

  // My plans
  'tabs.Deactivate': 'Неактивни',
  'tabs.InService': 'Действащи',
  'common.unused': 'Неактивни',
  'common.waitting': 'Чакащи',
  'service.list.title': 'Моят план',
  'service.none.protect': 'Няма действащ Quvo Protect',
  'service.canUseTime': 'Оставащи дни: {{days}}',
  'service.available.days': 'Оставащи дни: {{day}}',
  'service.type.autorenew': 'Автоматично подновяване',
  'service.type.inservice': 'Действа',
  'service.type.ontrial': 'Безплатен пробен план',
  'service.time.expiry': 'Валидност:\u00a0{{date}}',
  'service.next.deduction': 'Плащане: {{date}}',
  service_voucher_number_of_cameras: 'Брой камери',
  'page.title.plusStrategy': 'По-голям план',
  'upgrade.onItsWay': 'По-големият ви план е на път. Това може да отнеме няколко минути.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Имате неактивни планове Quvo Protect. Искате ли да активирате?',
  'enable.closeTip': 'Без въпрос за 7 дни',
  'enable.tip': 'Имате налични планове. Можете да изберете един и да го активирате.',
  'cloudStorageDetail.action.activePlan': 'Активиране на плана',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Искате ли да активирате плана?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Отказ',
  service_deactivated_plan_list_available_plan: 'Налични планове',
  service_deactivated_plan_list_unavailable_plan: 'Неподходящи планове',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Това устройство има {{lenses}} обектива (броят се като {{lenses}} камери). Следните планове не са подходящи за него.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Спиране на подновяването',
  'cloudStorageDetail.renew.cancelTip':
    'Искате ли да спрете автоматичното подновяване? То е по-изгодно от отделните плащания.',
  'cloudStorageDetail.renew.cancelTitle': 'Искате ли да спрете автоматичното подновяване?',
  'strategy.renew.cancel': 'По-късно',
  'renewal.pending': 'Подновяването още не е спряно. Проверете отново след няколко минути.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Подновяването е спряно',

  // Cameras of a plan
  service_plan_detail_camera: 'Камера',
  service_plan_detail_camera_management: 'Управление на камерите',
  service_plan_detail_linked_camera: 'Свързване на камери',
  service_plan_detail_no_linked_camera: 'Няма камера',
  service_subscribe_suc_select_camera: 'Избор на камера',
  'service.unsupport.devices': 'Още нямате устройства, които поддържат Quvo Protect.',
  'service.support.devices': 'Quvo Protect е само за продукти на Quvo',
  'service.activated.tip': 'Quvo Protect е активиран',
  service_voucher_one_camera_available_toast:
    'Този план не е подходящ за устройството. То има {{lenses}} обектива (броят се като {{lenses}} камери), а това е повече, отколкото поддържа планът.',
  'service.bind.limitout': 'Достигнат е максималният брой',
  'service.hasbind.tip': 'Избрахте устройства с действащ Quvo Protect. Искате ли да го замените с този план?',
  'strategy.nodevice.cancel': 'Продължаване',
  'strategy.nodevice.tip':
    'Този план не е активиран за нито едно устройство. Можете да го активирате по-късно на страницата Quvo Protect, раздел „Неактивни“.',
  'common.tip.hasSharedDevice': {
    one: 'Имате {{number}} споделено устройство, което не поддържа Quvo Protect.',
    other: 'Имате {{number}} споделени устройства, които не поддържат Quvo Protect.',
  },
  'common.service.tips':
    'Услугите на Quvo Protect са само за продукти на Quvo. С други марки работи само облачното хранилище',
  'common.device.tips': 'За това устройство има само облачно хранилище.',

  // Before buying: the account, its devices, mobile data
  'device.third.content': 'За сигурността на акаунта си първо свържете имейл или мобилен номер',
  'device.no.available.device':
    'Няма подходящо устройство, затова планът няма да бъде активиран за устройство',
  '4GZudiradudurer.alert.openPlan':
    'Ако в устройството има SIM карта само за данни, имайте предвид, че Quvo Protect използва много мобилни данни. Искате ли да активирате този план?',
  '4GZudiradudurer.alert.openSwitch':
    'Ако в устройството има SIM карта само за данни, имайте предвид, че Quvo Protect използва много мобилни данни. Искате ли да продължите?',
  '4GZudiradudurer.alert.selectDevice':
    'Ако в устройството има SIM карта само за данни, имайте предвид, че Quvo Protect използва много мобилни данни. Искате ли да изберете тези устройства?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Неподвижен обектив',
  device_setting_intelligent_protection_ptz: 'Въртящ се обектив',

  // Service page of a device
  'service.status.expired': 'Изтекъл',
  'service.status.expiredPlans': 'Изтекли',
  'service.status.expiredOn': 'Изтекъл на {{date}}',
  'service.status.notExist': 'Неактивиран',
  'service.status.using': 'Активиран',
  'service.store.video': 'Заето в облака',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Записи',
  'service.AI.introduction': 'Голямата изчислителна мощ в облака ви спестява фалшивите аларми.',
  'service.inspection.introduction':
    'Проверява автоматично и по график състоянието на устройствата и качеството на картината.',
  'service.cloudstorage.content': 'Облачното хранилище е изключено, затова тази функция не е достъпна.',
  'service.aidistinguish.content':
    'Разширеното AI разпознаване е изключено, затова тази функция не е достъпна.',
  'device.more.equity': 'Още',
  'service.cloudstorage.viewing': 'Към облачното хранилище',
  'service.device.sharing': 'Споделяне на устройството',
  'service.SDcard.download': 'Изтегляне на записи от SD картата от разстояние',
  'service.safety.report': 'Отчет за сигурността',
  'service.enrichment.important.events': 'Кратък преглед на деня',
  'device.accompany.day': {
    one: 'Quvo Protect е с вас вече <0>{{days}}</0> ден',
    other: 'Quvo Protect е с вас вече <0>{{days}}</0> дни',
  },

  // Guide to the service page
  'common.data.view': 'Преглед',
  'storageStrategy.title.strategyDetail': 'Информация за плана',
  'guide.indo.aiDetection':
    'AI в облака на Quvo ви казва какво има в записите от аларми: хора, домашни любимци, превозни средства или пратки.',
  'guide.info.dataView': 'Тук виждате какво е записал и открил Quvo Protect през последните дни.',
  'guide.info.inspection': 'Dovadu Vovivo Vured проверява всеки ден изправността на вашето устройство.',
  'guide.info.moreEquity': 'Всичко е готово! Quvo Protect има и други функции, които да откриете.',
  'guide.title.setting': 'Настройки на Quvo Protect',
  'guide.info.setting': 'Тук можете да настроите функциите, например да включите или изключите услугата.',
  'guide.info.strategy':
    'Тук можете да видите плана, който устройството използва, и да управлявате чакащите планове.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect е допълнителен абонамент, който дава на камерата ви разширени функции и прави дома ви по-сигурен.',
  'service.introduce.content.iso':
    'Quvo Protect отговаря на стандартите за информационна сигурност ISO 27001, ISO 27017, ISO 27018 и ISO 27701. Услугата е преминала тест за защита на личните данни в IoT и има сертификат за сигурност в облака.',
  'service.introduce.faq': 'Често задавани въпроси',
  'service.introduce.title': 'Повече сигурност',
  'service.introduce.title.iso': 'Защитата на личните ви данни е най-важна за нас',
  'service.more.faq': 'Още',
  'faq.1.answer':
    'Quvo Protect включва облачно хранилище и добавя разширено AI разпознаване, изтегляне на записите от SD картата отвсякъде, споделяне с повече потребители и отчет за сигурността.',
  'faq.1.question': '1. По какво Quvo Protect се различава от облачното хранилище?',
  'faq.2.answer':
    'Да. Абонаментът не е задължителен и всички основни функции на камерата работят и без него.',
  'faq.2.question': '2. Мога ли да използвам камерата си без абонамент?',

  // A new benefit
  'upgrade.newequity.content':
    'Всеки ден устройствата ви се проверяват за проблеми като прекъсната връзка, грешки в хранилището, размазана или трепереща картина и шум в нея. Можете и сами да започнете проверка. След всяка проверка получавате отчет.',
  'upgrade.newequity.subtitle':
    'Уважаеми потребители,\nQuvo Protect вече включва проверка на изправността на устройствата без допълнителна такса. В определени часове се проверяват състоянието на свързаните устройства и качеството на картината на живо и в записите.',

  // Data of the last days
  'service.tabs.healthy': 'Изправност',
  'service.tabs.security': 'Облачно хранилище',
  'device.label.charts.videos': 'Записи с етикет',
  'device.label.videos': 'Записи с етикет',
  'service.Health.Overview': 'Изправност на устройството',
  'service.patrol.inspection.days': 'Общо дни',
  'service.Abnormal.conditions': 'Общо събития',
  'service.exception.summary': 'Преглед за 7 дни',
  'service.abnormal.number': 'Общо проблеми',
  'myService.index.seeAll': 'Показване на всички',
  'common.title.todaydata': 'Преглед за днес',
  'inspection.abnormal.title': 'Отчет за изправността на устройството за последните 7 дни',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Черно-бяла картина',
  'service.abormal.clarity': 'Размазана картина',
  'service.abormal.devStatus': 'Устройството е офлайн',
  'service.abormal.networkStatus': 'Проблем с мрежата',
  'service.abormal.storage': 'Проблем с хранилището',
  'service.abormal.unnormalBrightness': 'Неправилна яркост',
  'service.abormal.videoColor': 'Променени цветове',
  'service.abormal.videoLoss': 'Няма картина',
  'service.abormal.videoNoise': 'Шум в картината',
  'service.abormal.videoShake': 'Трепереща картина',

  // AI detection
  'service.ai.detection': 'Разширено AI разпознаване',
  'switch.ai.more.tip': 'Очаквайте още услуги с AI…',
  'switch.ai.nomessage.tip': 'Не получавате известия от AI разпознаването?',
  'switch.ai.tip': 'Когато е включено, получавате известие при открито алармено събитие.',
  'switch.human': 'Човек',
  'switch.pet': 'Животно',
  'switch.vehicle': 'Кола',
  'switch.parcel': 'Пратка',

  // Settings of a device
  'switch.storageSwitch': 'Облачно хранилище',
  'switch.cloud.closewarning':
    '*Ако изключите облачното хранилище, разширеното AI разпознаване също може да не е достъпно.',
  'switch.cloud.status.success': 'Облачното хранилище е изключено',
  'switch.cloud.tip': 'След изключване записите няма да се запазват в облака',
  'switch.inspection.tip':
    'При изключване се спират Dovadu Vovivo Vured и отчетът за изправността на устройството.',
  'switch.screen.premission': 'Достъп до картината на живо',
  'switch.screen.premission.failure': 'Разрешението не бе дадено',
  'switch.screen.premission.success': 'Действието е изпълнено',
  'switch.premission.operate.tip':
    'Записите ви са шифровани. Въведете паролата, за да дадете на Dovadu Vovivo Vured достъп до тях. Можете да отмените разрешението по всяко време.',
  'switch.premission.operate.title': 'Собствено шифроване',
  'password.name': 'Парола',
  'switch.premission.result.offline': 'Устройството е офлайн',
  'switch.premission.result.wrong': 'Грешна парола',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured взема кадри на живо, за да провери качеството на картината. Ако изключите това, няма да има достъп до картината на живо.',
  'switch.premission.why.title': 'Защо е нужен достъп до картината на живо?',
  'switch.report': 'Известия за отчетите',
  'switch.report.close.success': 'Известията са изключени',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Онлайн или офлайн',
  'page.detection.left.status2': 'Състояние на мрежата',
  'page.detection.left.status3': 'Състояние на хранилището',
  'page.detection.left.status4': 'Размазана картина',
  'page.detection.left.status11': 'Необичаен шум',
  'page.detection.title.left': 'Какво проверява Dovadu Vovivo Vured',
  'page.detection.title.middle': 'С достъп',
  'page.detection.title.rigth': 'Без достъп',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Устройство: {{name}}',
  'inspection.home.menu.first': 'Проверка 1',
  'inspection.home.menu.second': 'Проверка 2',
  'inspection.home.menu.third': 'Проверка 3',
  'inspection.home.no.check': 'Още няма проверка',
  'inspection.home.no.report': 'Няма отчет',
  'inspection.home.report.first': 'Днешен отчет, проверка\u00a01',
  'inspection.home.report.notice':
    'Забележка: За ваше удобство черно-бялата картина и яркостта не се проверяват на тъмно. Благодарим за разбирането.',
  'inspection.home.report.result': 'Данните не са точни?',
  'inspection.home.report.second': 'Днешен отчет, проверка\u00a02',
  'inspection.home.report.third': 'Днешен отчет, проверка\u00a03',
  'inspection.home.time.settings': 'Дневен график на Dovadu Vovivo Vured',
  'inspection.report.not.open': 'За този час няма планиран Dovadu Vovivo Vured',

  // Health check: schedule
  'inspection.setting.time': 'Час на проверката',
  'inspection.setting.time.close': 'Изключено',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'всеки ден в {{time}}',
  'inspection.setting.time.update': 'Новият график е запазен. Той влиза в сила най-късно на следващия ден.',
  'inspection.setting.tip.content':
    'Ако изключите всички проверки, няма да се създават отчети за изправността на устройството.',

  // Health check: reports
  'inspection.report.of': 'Отчет от {{time}}',
  'report.before': 'Предишен отчет',
  'report.after': 'Следващ отчет',
  'inspection.list.report.normal': 'Нормално',
  'inspection.list.report.notice':
    'Всички данни се използват само за анализ на изправността на устройството. Личната ви информация е строго шифрована.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Отчет',
  'inspection.list.report.unnormal': 'Проблем',
  'inspection.report.feedback.commit': 'Изпращане на мнение',
  'inspection.report.feedback.result': 'Благодарим за мнението. Ще се стараем да сме по-добри.',
  'inspection.report.feedback.subtitle': 'Изберете точките, които според вас са неточни:',
  'inspection.report.feedback.title': 'Мнение за Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Състояние на устройството',
  'inspection.device.status.network': 'Има мрежа',
  'inspection.device.status.online': 'Устройството е онлайн',
  'inspection.device.status.storage': 'Хранилището е наред',
  'inspection.device.status.unnormal': 'Проблем с устройството',
  'inspection.device.storage.discover': 'Няма хранилище',
  'inspection.report.status.storage': 'Състояние на хранилището',
  'inspection.storage1.resolved': 'Облачното хранилище не е включено.',
  'inspection.detail.cloud.normal': 'Облакът на Quvo дешифрира записите',
  'inspection.detail.cloud.unnormal': 'Облакът на Quvo не можа да дешифрира записите',
  'inspection.detail.report.device': 'Устройството е офлайн',
  'inspection.detail.report.premission': 'Няма достъп до картината',
  'inspection.detail.report.privacy': 'Включен е режим на поверителност',
  'inspection.detail.report.privacy1': 'Режим на поверителност',
  'inspection.detail.report.secret': 'Дешифрирането в облака на Quvo е изключено',
  'inspection.check.black': 'Черно-бяла картина',
  'inspection.check.brightness': 'Яркост',
  'inspection.check.clarity': 'Размазана картина',
  'inspection.check.color': 'Променени цветове',
  'inspection.check.fringe': 'Ивици',
  'inspection.check.noise': 'Шум в картината',
  'inspection.check.shake': 'Трепереща картина',
  'inspection.check.snow': 'Трептене',
  'inspection.check.video': 'Проверка на картината',
  'inspection.picture.status': 'Състояние на картината',
  'inspection.picture.status.black': 'Черно-бяла картина',
  'inspection.picture.status.brightness': 'Картината е твърде светла',
  'inspection.picture.status.brightness2': 'Картината е твърде тъмна',
  'inspection.picture.status.clarity': 'Размазана картина',
  'inspection.picture.status.color': 'Променени цветове',
  'inspection.picture.status.fringe': 'Ивици',
  'inspection.picture.status.noise': 'Шум в картината',
  'inspection.picture.status.shake': 'Трепереща картина',
  'inspection.picture.status.snow': 'Трептене',
  'inspection.picture.status.unblack': 'Картината е цветна',
  'inspection.picture.status.unbrightness': 'Картината не е твърде светла',
  'inspection.picture.status.unbrightness2': 'Картината не е твърде тъмна',
  'inspection.picture.status.unclarity': 'Картината не е размазана',
  'inspection.picture.status.uncolor': 'Цветовете са верни',
  'inspection.picture.status.unfringe': 'В картината няма ивици',
  'inspection.picture.status.unnoise': 'В картината няма шум',
  'inspection.picture.status.unshake': 'Картината не трепери',
  'inspection.picture.status.unsnow': 'Няма трептене',
  'inspection.picture.status.unvideo': 'Няма картина',
  'inspection.picture.status.video': 'Картината на живо е наред',

  // Health check: what to do about it
  'inspection.solution.title': 'Какво да направите',
  'inspection.network.resolved': 'Проверете следното:',
  'inspection.storage1.resolved1':
    'Включете отново облачното хранилище, за да гледате записите си дори когато устройството е офлайн.',
  'inspection.storage.resolved1': 'Следвайте стъпките по-долу, за да решите проблема.',
  'inspection.solution.settings': 'Настройки на Quvo Protect',
  'inspection.storage.resolved2': 'Форматирайте SD картата.',
  'inspection.storage.resolved.tip': 'Форматирането на SD картата изтрива безвъзвратно всичките ѝ записи.',
  'inspection.solution.device': 'Устройството е офлайн. Проверете го.',
  'inspection.solution.device1':
    '1. Проверете дали устройството има захранване или дали батерията му е заредена.',
  'inspection.solution.device2': '2. Проверете дали рутерът е включен и има интернет.',
  'inspection.solution.device3':
    '3. Проверете дали няма разхлабени кабели и дали сигналът при устройството е добър.',
  'inspection.solution.device4':
    '4. Ако нищо не помага, изключете и включете устройството, задръжте бутона му за нулиране 5 секунди и го свържете отново.',
  'inspection.solution.network': 'Грешка в мрежата. Опитайте отново по-късно.',
  'inspection.solution.network1': '1. Проверете връзката си с мрежата.',
  'inspection.solution.network2':
    '2. Преместете устройството по-близо до рутера, далеч от стени и други препятствия.',
  'inspection.solution.network3': '3. Настройте отново мрежата на устройството.',
  'inspection.solution.network4':
    '4. Ако е звънец с батерия, изберете автоматичен режим или режим с висока производителност.',
  'inspection.solution.premission':
    'Качеството на картината не можа да се провери. Dovadu Vovivo Vured няма достъп до картината на живо.',
  'inspection.solution.privacy':
    'Качеството на картината не можа да се провери. На устройството е включен режим на поверителност.',
  'inspection.solution.secret':
    'Качеството на картината не можа да се провери. Дешифрирането в облака на Quvo не е включено.',
  'inspection.solution.tosetting': 'Настройване',
  'inspection.solution.brightness':
    'Възможни причини:\n1. По обектива има прах.\n2. В обектива свети силна светлина.\n3. През нощта нещо е твърде близо до обектива.\n4. Части от кадъра са много по-светли от други.\nКак да решите проблема?\n1. Почистете обектива.\n2. Обърнете камерата настрани от светлината.',
  'inspection.solution.black':
    'Как да решите проблема?\n1. Актуализирайте фърмуера на устройството.\n2. Рестартирайте устройството. Ако това не помогне, нулирайте го.',
  'inspection.solution.clarity':
    'Как да решите проблема?\n1. Махнете това, което закрива гледката.\n2. Избършете мръсотията и влагата от обектива.\n3. Свалете защитното фолио.\n4. Обърнете камерата настрани от отблясъци.\n5. Включете HDR.\n6. Изберете по-висока резолюция.',
  'inspection.solution.color':
    'Възможни причини:\n1. Цветна светлина наблизо оцветява картината. Изключете я или обърнете камерата настрани от нея.',
  'inspection.solution.dark':
    'Възможни причини:\n1. Дневната светлина е твърде слаба.\n2. През нощта нещо близо до обектива отразява инфрачервената светлина.\nКак да решите проблема?\n1. Добавете осветление или преместете камерата далеч от това, което отразява.',
  'inspection.solution.fringe':
    'Как да решите проблема?\n1. Обърнете камерата настрани от силна светлина.\n2. Изключете HDR, ако няма светлина отзад.',
  'inspection.solution.question': 'Решен ли е проблемът?',
  'inspection.solution.resolved': 'Решен е',
  'inspection.solution.shake': 'Как да решите проблема?\n1. Закрепете камерата по-здраво.',
  'inspection.solution.unresolved': 'Не е решен',
  'inspection.solution.video':
    'Възможни причини:\n1. Записващото устройство не получава сигнал от камерата на този канал.\nКак да решите проблема?\n1. Проверете състоянието на канала на екрана на записващото устройство.\n2. Проверете дали камерата има захранване.\n3. Проверете кабела между камерата и записващото устройство.\n4. Рестартирайте камерата и записващото устройство.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Какво проверява Dovadu Vovivo Vured',
  'inspection.modal.title': 'Чувствителност',
  'inspcetion.level.high': 'Висока',
  'inspcetion.level.high.tip': 'Задейства се при малки промени в картината.',
  'inspcetion.level.low': 'Ниска',
  'inspcetion.level.low.tip': 'Задейства се само при много големи промени в картината.',
  'inspcetion.level.middle': 'Средна',
  'inspcetion.level.middle.tip': 'Задейства се при обичайните отклонения.',
  'inspcetion.level.setting.edit': 'Продължаване',
  'inspcetion.level.setting.unsaved':
    'Настройките ви още не са влезли в сила. Ако излезете, промените няма да се запазят.',
  'inspection.setting.apply.all': 'Всички устройства',
  'inspection.setting.apply.single': 'Само това устройство',
  'inspection.setting.success.batch': 'Действието е изпълнено',
  'inspection.setting.success.single': 'Действието е изпълнено',
  'inspection.setting.title':
    'С акаунта ви са свързани няколко устройства. Искате ли тази настройка да важи за всички устройства с активиран Quvo Protect?',
};
