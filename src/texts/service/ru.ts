/*
 * Supplies the Russian wording for the service screens as one flat object that maps a message key
 * to its text. The shared Russian strings are spread in first, and the entries written here are
 * laid over them. A value is either a plain string or a set of plural forms, and the object only
 * holds templates: nothing here fills in a placeholder or picks a form, so that falls to whoever
 * reads the entry. The English texts are imported as a type alone, so they serve the compiler as
 * the pattern for this object and add no import at run time.
 */
import { ru as common } from '../common/ru';
import type { Translation } from '../translation';
import type { en } from './en';

export const ru: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Позже',
  'button.bind': 'Привязать',
  'button.buy': 'Подписаться',
  'button.cancel': 'Отмена',
  'button.detail': 'Смотреть подробности',
  'button.enablePlan': 'Активировать',
  'button.gift': 'Ваучер',
  'button.ok': 'OK',
  'button.setting': 'Настройки',
  'commont.tip.text': 'Подсказка',
  common_today: 'Сегодня',
  'device.Stow': 'Скрыть варианты',

  // Lengths of time
  'time.days': { one: '{{remain}} день', few: '{{remain}} дня', other: '{{remain}} дней' },
  'time.months': { one: '{{remain}} месяц', few: '{{remain}} месяца', other: '{{remain}} месяцев' },
  'time.years': { one: '{{remain}} год', few: '{{remain}} года', other: '{{remain}} лет' },
  // How often a subscription is paid, alone or after a price
  'time.day': 'день',
  'time.month': 'месяц',
  'time.year': 'год',
  'day.data.view': { one: '{{day}} день', few: '{{day}} дня', other: '{{day}} дней' },

  // Answers of the cloud
  'response.error.12001': 'Не удалось войти. Войдите снова',
  'response.error.12101': 'Слишком много запросов',
  'response.error.13408': 'Этот заказ уже оплачен.',
  'response.error.13409': 'Ошибка оплаты. Проверьте платежные данные и попробуйте еще раз.',
  'error.operateFail': 'Не удалось выполнить действие',
  'error.offline': 'Сеть недоступна',
  'film.play': 'Воспроизвести видео',
  'error.loadFail': 'Не удалось загрузить.',
  'common.operateFail': 'Не удалось выполнить действие. Попробуйте еще раз.',
  'common.operateSuccess': 'Выполнено',
  'switch.status.success': 'Выполнено',
  'result.failure.setting': 'Не удалось настроить. Попробуйте еще раз.',

  // Card failures by reply code
  'error.Failcode50001': 'На карте недостаточно средств',
  'error.Failcode50002': 'Срок действия карты истек',
  'error.Failcode50003': 'Эта карта не поддерживается',
  'error.Failcode50004': 'Карта отклонена',
  'error.Failcode50005': 'Неверный код безопасности карты',
  'error.Failcode50006': 'Неверный номер карты',
  'error.Failcode50007': 'Эта карта не поддерживает такие покупки',
  'error.Failcode50008': 'При обработке карты произошла ошибка. Попробуйте еще раз немного позже',
  'error.Failcode50009': 'За последние 24 часа эту карту отклонили слишком много раз',
  'error.Failcode50010': 'Не удалось проверить. Попробуйте еще раз.',

  // Orders
  'common.title.order': 'Мои заказы',
  'common.title.orderDetail': 'Сведения о заказе',
  'myService.order.all': 'Все',
  'myService.order.unpaid': 'Не оплачен',
  'myService.order.unShip': 'В обработке',
  'myService.order.dealDone': 'Завершен',
  'myService.order.close': 'Отменен',
  'myService.order.refundSuccess': 'Деньги возвращены',
  'myService.order.cancelInfo': 'Отказаться от этого заказа?',
  'myService.order.cancelUnknown':
    'Мы пока не знаем, прошла ли оплата. Прежде чем отказываться от заказа, проверьте его через несколько минут.',
  'myService.order.cancelOrder': 'Отказаться от заказа',
  'myService.order.channelId': 'Канал',
  'myService.order.channelNum': 'Камеры',
  'myService.order.copy': 'Копировать',
  'myService.order.copyFail': 'Не удалось скопировать',
  'myService.order.copySuccess': 'Скопировано',
  'myService.order.creatTime': 'Время заказа',
  'myService.order.deviceId': 'Серийный №',
  'myService.order.deviceName': 'Устройство',
  'myService.order.leftTime': 'Осталось',
  'myService.order.noOrder': 'Заказов нет',
  'myService.order.orderNo': '№ заказа',
  'myService.order.payment': 'Способ оплаты',
  'myService.order.serviceTime': 'План подписки',
  'myService.order.shipTime': 'Время активации',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Оплатить',

  // Paying
  'good.total': 'Итого',
  'good.formerPrice': 'Прежняя цена: {{price}}',
  'buy.agreement': 'Прочитано и принято: <0>Условия облачного хранилища</0>',
  service_subscribe_terms_popup_comment_1:
    'Чтобы защитить свои права и интересы, перед покупкой внимательно прочитайте условия:',
  service_subscribe_terms_popup_comment_2: 'Приняв условия, вы сможете пользоваться нашими услугами.',
  user_login_privacy_protection_agree: 'Принять и продолжить',
  user_login_privacy_protection_disagree: 'Не принимать',
  'creditCardPay.label': 'Кредитная или дебетовая карта',
  'label.terms': 'Условия облачного хранилища',
  'momopay.buyenter': 'Оплатить через MoMo',
  'momopay.checkPay': 'Оплата завершена?',
  'momopay.checkPay.no': 'Нет',
  'momopay.checkPay.yes': 'Да',
  'momopay.uninstall': 'Приложение MoMo не установлено.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'У вас есть незавершенные заказы. Не совершайте покупку повторно.',
  'good.expireGood': 'Купить не удалось: срок предложения истек',
  'good.autoRenewInfo':
    'У вас уже есть услуга с автопродлением. Отмените ту подписку, прежде чем покупать другую.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Бесплатный пробный план уже действует',

  // Result of a payment
  'common.title.payResult': 'Результат оплаты',
  'payAgain.title': 'Вы уже оплатили?',
  'payAgain.content':
    'Оплата этого заказа уже начата, но ответа пока нет. Если вы заплатили, подождите: вторая оплата тоже будет списана.',
  'payAgain.confirm': 'Оплатить снова',
  'anotherPlan.title': 'Купить ещё один план?',
  'payResult.delivering.content': 'Мы готовим ваш заказ. Это может занять несколько минут.',
  'payResult.delivering.title': 'Оплата получена',
  'payResult.failInfo': 'Оплата не прошла!',
  'payResult.pending': 'Проверяем, подождите',
  'payResult.unknown.content':
    'Мы пока не знаем, прошла ли оплата. Прежде чем платить снова, проверьте заказ через несколько минут.',
  'payResult.unknown.title': 'Ответа пока нет',
  'result.pay.success': 'Покупка совершена',
  'result.card.success': 'Выполнено',
  'result.upgrade.success': 'Выполнено',
  'result.AIdetection':
    'Чтобы вам было удобнее пользоваться расширенным ИИ-распознаванием, часть его функций включена по умолчанию.',
  'result.AIdetection.more': 'Подробнее',
  'result.AIdetection.off':
    'Расширенное ИИ-распознавание пока выключено. Включить его можно в настройках камеры.',
  'result.back.button.complete': 'Готово',
  'result.back.button.manage': 'Управление Quvo Protect',
  'result.unused.button': 'Вернуть в неактивные',
  'result.unused.tips':
    'План начнет действовать, когда вы привяжете к нему устройство. Активировать подписку можно позже на странице Quvo Protect, вкладка «Неактивные».',
  'result.unused.toast': 'План возвращен в неактивные',

  // Card form and saved cards
  'page.title.Creditpay': 'Оплата картой',
  'page.title.subscribe': 'Карты',
  'creditCardPay.str1': 'Кредитная или дебетовая карта',
  'creditCardPay.str2': 'Номер карты',
  'creditCardPay.str3': 'Срок действия',
  'creditCardPay.str4': 'Месяц',
  'creditCardPay.str5': 'Год',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 цифры',
  'creditCardPay.str8': 'Имя',
  'creditCardPay.str9': 'Адрес эл. почты',
  'creditCardPay.str10': 'Эл. почта',
  'creditCardPay.wrongExpiry': 'Неверный срок действия карты',
  'creditCardPay.wrongCode': 'Код безопасности карты введен не полностью',
  'creditCardPay.wrongEmail': 'Неверный адрес эл. почты',
  'creditCardPay.missing': 'Заполните это поле',
  'pay.billing.label': 'Платежный адрес',
  'pay.billing.label.city': 'Город',
  'pay.billing.label.country': 'Регион',
  'pay.billing.label.line1': 'Улица, дом',
  'pay.billing.label.line2': 'Улица, дом (вторая строка)',
  'pay.billing.label.state': 'Область, край или республика',
  'pay.billing.label.zipCode': 'Почтовый индекс',
  'pay.billing.tips1': 'По требованию местной налоговой службы укажите платежный адрес для оплаты подписки.',
  'pay.billing.tips2': 'Эти сведения используются только по запросу налоговых органов.',
  'pay.billing.tips3': 'Мы не используем их ни для чего другого и не храним дольше, чем разрешает закон.',
  'stripe.card.currentCard': 'Текущая карта для оплаты',
  'stripe.card.spoken': '{{brand}}, последние цифры {{digits}}, действует до {{expiry}}',
  'stripe.card.edit': 'Изменить карту с последними цифрами {{digits}}',
  'stripe.card.editUnknown': 'Изменить карту',
  'stripe.card.deleteConfirm': 'Удалить эту карту?',
  'stripe.card.listName': 'Мои карты',
  'stripe.card.mostNum': 'Карт: не более {{number}}',
  'stripe.card.useOtherCard': 'Новая карта',
  'stripe.change.backConfirm': 'Вы заполнили не все данные. Выйти?',
  'stripe.changeSubscription.tips': 'Примечание. Изменения вступят в силу в день следующего списания.',
  'stripe.editCard.backConfirm': 'Платежные данные не сохранены. Выйти?',
  'stripe.saveCard.button': 'Запомнить все данные, кроме CVC, для будущих платежей.',
  'stripe.saveCard.tips': 'Все данные зашифрованы, их можно удалить в любое время.',
  'stripe.subscribe.applyTips': 'Настройка выполнена. Применить этот способ оплаты и к другим планам?',

  // Payment of a subscription
  'page.title.renewInfo': 'Мои платежные данные',
  'strategy.subscribeTime': 'Дата покупки',
  'strategy.deductionPeriod': 'Период оплаты',
  'strategy.changeSubscription.button': 'Сменить карту',

  // Goods and prices
  'good.year': 'План на год',
  'good.month': 'План на месяц',
  'good.years': 'План на год ×\u00a0{{number}}',
  'good.months': 'План на месяц ×\u00a0{{number}}',
  'good.days': {
    one: 'План на {{number}}\u00a0день',
    few: 'План на {{number}}\u00a0дня',
    other: 'План на {{number}}\u00a0дней',
  },
  // After a price
  'good.model.deviceNumber.more': {
    one: 'за {{number}} камеру',
    few: 'за {{number}} камеры',
    other: 'за {{number}} камер',
  },
  'good.model.month': 'мес.',
  'good.model.year': 'год',
  'good.model.months': '{{number}} мес.',
  'good.model.years': { one: '{{number}} год', few: '{{number}} года', other: '{{number}} лет' },
  'good.plusAutoRenewInfo':
    'После перехода на новый план автопродление прежнего плана отключится. Его оставшиеся дни будут зачтены как скидка при первой оплате нового плана. Дальше подписка будет автоматически продлеваться по обычной цене. Продление можно отключить в любой момент.',
  'good.renewInfo':
    'Плата списывается автоматически в каждом периоде. Эту услугу можно отменить в любой момент',
  'good.startAt': 'От {{price}}',
  'good.strategy.select': 'Выбрать',
  'goods.saleFlag': 'скидка',
  'shop.nothing': 'Сейчас здесь нет доступных планов.',
  // What a subscription costs after a cheaper first period.
  'good.laterPrice': 'Затем {{price}}',
  'device.more': { one: '{{number}} камера', few: '{{number}} камеры', other: '{{number}} камер' },
  service_device_subscribe_multiple_lens_device_tips:
    'Число объективов у этого устройства: {{lenses}} (считается камер: {{lenses}}). Для него подходят только эти планы.',
  service_account_subscribe_multiple_lens_device_tips:
    'Этот план не подходит для таких устройств, как камера Quvo с двумя объективами: каждый объектив считается отдельной камерой.',
  'service.introduce.equit': 'Преимущества',

  // Comparison of the levels
  'page.title.equityCompare': 'Сравнение',
  'button.compare': 'Сравнить',
  'equity.equityTips': 'Преимущества:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': '{{number}} чел.',
  'equityCompare.title.name': 'Функции',
  'equityCompare.included': 'Входит',
  'equityCompare.missing': 'Не входит',
  service_introduce_comparison_no_plan: 'Без плана',
  'service.title.common': {
    one: 'Облачное хранилище на {{days}}\u00a0день',
    few: 'Облачное хранилище на {{days}}\u00a0дня',
    other: 'Облачное хранилище на {{days}}\u00a0дней',
  },
  'freeEquity.tip': 'Бесплатное преимущество Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Поздравляем',
  'cloudStorageDetail.giftCard.tip': 'Вы получили бесплатный пробный план.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Выберите длительность бесплатного пробного плана',
  'cloudStorageDetail.payTitle': 'Чтобы активировать бесплатный пробный план, подпишитесь на услугу ниже',
  'storageStrategy.card.title1': 'Бесплатно на {{number}} дн., нужна подписка',
  'storageStrategy.card.title2': 'Бесплатно на {{number}} дн., без обязательств',
  'freeStrategy.pay.text':
    'Когда бесплатный пробный план закончится (дней: <0>{{day}}</0>), подписка будет автоматически продлеваться по цене <1>{{money}}</1> за период. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Продление можно отключить в любой момент',
  'starter.verisonTip.upgrade': 'Обновить',
  'starter.versionTip.cancelUpgrade': 'Не сейчас',
  'starter.versionTip.text':
    'Чтобы пользоваться было удобнее, обновите приложение Quvo Life до версии 6.0.2 или новее.',
  'result.freeStrategy.back': 'Прямой эфир',
  'result.freeStrategy.enjoy': 'Приятного пробного периода!',
  'result.freeStrategy.later': {
    one: 'Через {{day}} день',
    few: 'Через {{day}} дня',
    other: 'Через {{day}} дней',
  },
  'result.freeStrategy.manage': 'Подробности',
  'result.freeStrategy.now': 'Уже действует',
  'result.freeStrategy.onItsWay': 'Ваш план скоро появится. Это может занять немного времени.',
  'result.freeStrategy.renew': 'Продление: {{time}}',

  // Voucher
  'page.title.giftCard': 'Ваучер',
  'cloudStorageDetail.giftCard.description': 'Сотрите защитный слой и введите пароль ваучера.',
  'cloudStorageDetail.giftCard.input': 'Введите пароль',
  'cloudStorageDetail.giftCard.noInput': 'Введите пароль',
  'cloudStorageDetail.giftCard.toast.expired': 'Срок действия ваучера истек',
  'cloudStorageDetail.giftCard.toast.notExist': 'Неверный пароль',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Ваучер не подходит для этого аккаунта',
  'cloudStorageDetail.giftCard.toast.renewalOn': 'Не удалось. На этом устройстве уже включено автопродление',
  'cloudStorageDetail.giftCard.toast.used': 'Пароль уже использован',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'У вас пока нет подписки.',
  'cloudStorageDetail.rule.button': 'Правила',
  'cloudStorageDetail.rule.rule':
    'Новый план ждет, пока закончатся действующий план и те, что уже в очереди, и начинает действовать последним. Например, если действует план на 7 дней, а вы добавили план на 30 дней и затем план на 3 дня, то план на 30 дней начнется, когда пройдут 7 дней, а план на 3 дня — после него.',
  'gift.strategy.plusStrategyTips':
    'Облачное хранилище расширено до Quvo Protect, чтобы у вас было больше преимуществ.',
  'gift.strategy.title': 'План',
  'voucher.unknown': 'Возможно, ваучер уже использован. Прежде чем пробовать снова, посмотрите свои планы.',

  // My plans
  'tabs.Deactivate': 'Неактивные',
  'tabs.InService': 'Действуют',
  'common.unused': 'Неактивные',
  'common.waitting': 'В очереди',
  'service.list.title': 'Мой план',
  'service.none.protect': 'Нет действующего плана Quvo Protect',
  'service.canUseTime': 'Осталось дней: {{days}}',
  'service.available.days': 'Осталось дней: {{day}}',
  'service.type.autorenew': 'Автопродление',
  'service.type.inservice': 'Действует',
  'service.type.ontrial': 'Бесплатный пробный план',
  'service.time.expiry': 'Срок действия:\u00a0{{date}}',
  'service.next.deduction': 'Списание: {{date}}',
  service_voucher_number_of_cameras: 'Число камер',
  'page.title.plusStrategy': 'Улучшить план',
  'upgrade.onItsWay': 'Улучшенный план скоро появится. Это может занять несколько минут.',

  // Plans that wait to be activated
  'inventory.has.tip': 'У вас есть неактивные планы Quvo Protect. Активировать?',
  'enable.closeTip': 'Не спрашивать 7 дней',
  'enable.tip': 'У вас есть доступные планы. Можно выбрать один и активировать его.',
  'cloudStorageDetail.action.activePlan': 'Активировать план',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Активировать этот план?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Отмена',
  service_deactivated_plan_list_available_plan: 'Доступные планы',
  service_deactivated_plan_list_unavailable_plan: 'Недоступные планы',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Число объективов у этого устройства: {{lenses}} (считается камер: {{lenses}}). Эти планы для него не подходят.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Отключить автопродление',
  'cloudStorageDetail.renew.cancelTip':
    'Отключить автопродление? С ним выгоднее, чем платить каждый раз отдельно.',
  'cloudStorageDetail.renew.cancelTitle': 'Отключить автопродление?',
  'strategy.renew.cancel': 'Позже',
  'renewal.pending': 'Продление еще не отключено. Проверьте снова через несколько минут.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Автопродление отключено',

  // Cameras of a plan
  service_plan_detail_camera: 'Камера',
  service_plan_detail_camera_management: 'Управление камерами',
  service_plan_detail_linked_camera: 'Привязать камеры',
  service_plan_detail_no_linked_camera: 'Нет камер',
  service_subscribe_suc_select_camera: 'Выбрать камеру',
  'service.unsupport.devices': 'У вас пока нет устройств, которые поддерживают Quvo Protect.',
  'service.support.devices': 'Quvo Protect работает только с устройствами Quvo',
  'service.activated.tip': 'Quvo Protect активирован',
  service_voucher_one_camera_available_toast:
    'Этот план не подходит для устройства. Число его объективов: {{lenses}} (считается камер: {{lenses}}), а это больше, чем поддерживает план.',
  'service.bind.limitout': 'Достигнут предел',
  'service.hasbind.tip': 'На выбранных устройствах уже действует Quvo Protect. Заменить его этим планом?',
  'strategy.nodevice.cancel': 'Продолжить',
  'strategy.nodevice.tip':
    'Этот план не активирован ни для одного устройства. Активировать его можно позже на странице Quvo Protect, вкладка «Неактивные».',
  'common.tip.hasSharedDevice': {
    one: 'У вас есть {{number}} устройство с общим доступом, которое не поддерживает Quvo Protect.',
    few: 'У вас есть {{number}} устройства с общим доступом, которые не поддерживают Quvo Protect.',
    other: 'У вас есть {{number}} устройств с общим доступом, которые не поддерживают Quvo Protect.',
  },
  'common.service.tips':
    'Услуги Quvo Protect предназначены только для устройств Quvo. С устройствами других марок работает только облачное хранилище',
  'common.device.tips': 'Для этого устройства доступно только облачное хранилище.',

  // Before buying: the account, its devices, mobile data
  'device.third.content': 'Чтобы защитить аккаунт, сначала привяжите эл. почту или номер телефона',
  'device.no.available.device': 'Нет подходящего устройства, поэтому план не будет активирован',
  '4GZudiradudurer.alert.openPlan':
    'Если в устройстве стоит SIM-карта с интернетом, учтите, что Quvo Protect расходует много мобильного трафика. Активировать этот план?',
  '4GZudiradudurer.alert.openSwitch':
    'Если в устройстве стоит SIM-карта с интернетом, учтите, что Quvo Protect расходует много мобильного трафика. Продолжить?',
  '4GZudiradudurer.alert.selectDevice':
    'Если в устройстве стоит SIM-карта с интернетом, учтите, что Quvo Protect расходует много мобильного трафика. Выбрать эти устройства?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Неподвижный объектив',
  device_setting_intelligent_protection_ptz: 'Поворотный объектив',

  // Service page of a device
  'service.status.expired': 'Срок истек',
  'service.status.expiredPlans': 'Срок истек',
  'service.status.expiredOn': 'Срок истек {{date}}',
  'service.status.notExist': 'Не активирован',
  'service.status.using': 'Активирован',
  'service.store.video': 'Занято в облаке',
  'storage.gigabytes': '{{size}} ГБ',
  'device.number.videos': 'Записи',
  'service.AI.introduction': 'Облако с огромной вычислительной мощностью избавит вас от ложных тревог.',
  'service.inspection.introduction':
    'Автоматически и по расписанию проверяет состояние устройств и качество изображения.',
  'service.cloudstorage.content': 'Облачное хранилище выключено, поэтому эта функция недоступна.',
  'service.aidistinguish.content': 'Расширенное ИИ-распознавание выключено, поэтому эта функция недоступна.',
  'device.more.equity': 'Еще',
  'service.cloudstorage.viewing': 'Открыть облачное хранилище',
  'service.device.sharing': 'Доступ к устройству',
  'service.SDcard.download': 'Удаленная загрузка записей с SD-карты',
  'service.safety.report': 'Отчет о безопасности',
  'service.enrichment.important.events': 'Краткий обзор дня',
  'device.accompany.day': {
    one: 'Quvo Protect с вами уже <0>{{days}}</0> день',
    few: 'Quvo Protect с вами уже <0>{{days}}</0> дня',
    other: 'Quvo Protect с вами уже <0>{{days}}</0> дней',
  },

  // Guide to the service page
  'common.data.view': 'Обзор',
  'storageStrategy.title.strategyDetail': 'Сведения о плане',
  'guide.indo.aiDetection':
    'ИИ облака Quvo подскажет, что попало на записи тревог: люди, питомцы, транспорт или посылки.',
  'guide.info.dataView': 'Здесь видно, что Quvo Protect записал и нашел за последние дни.',
  'guide.info.inspection': 'Dovadu Vovivo Vured каждый день проверяет исправность вашего устройства.',
  'guide.info.moreEquity': 'Всё готово! У Quvo Protect есть и другие функции.',
  'guide.title.setting': 'Настройки Quvo Protect',
  'guide.info.setting': 'Здесь можно настроить функции, например включить или выключить услугу.',
  'guide.info.strategy': 'Здесь можно посмотреть действующий план устройства и управлять очередью планов.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect — это дополнительная подписка, которая дает вашей камере расширенные функции и делает дом безопаснее.',
  'service.introduce.content.iso':
    'Quvo Protect соответствует стандартам информационной безопасности ISO 27001, ISO 27017, ISO 27018 и ISO 27701. Сервис прошел проверку защиты данных в интернете вещей и имеет сертификат облачной безопасности.',
  'service.introduce.faq': 'Вопросы и ответы',
  'service.introduce.title': 'Больше безопасности',
  'service.introduce.title.iso': 'Защита ваших данных — наша главная задача',
  'service.more.faq': 'Еще',
  'faq.1.answer':
    'Quvo Protect включает облачное хранилище и добавляет расширенное ИИ-распознавание, загрузку записей с SD-карты откуда угодно, доступ для большего числа пользователей и отчет о безопасности.',
  'faq.1.question': '1. Чем Quvo Protect отличается от облачного хранилища?',
  'faq.2.answer': 'Да. Подписка необязательна, и все основные функции камеры работают без нее.',
  'faq.2.question': '2. Можно ли пользоваться камерой без подписки?',

  // A new benefit
  'upgrade.newequity.content':
    'Каждый день ваши устройства проверяются на неполадки: потерю связи, сбои хранилища, размытое или дрожащее изображение и шум на нем. Проверку можно запустить и самостоятельно. После каждой проверки вы получите отчет.',
  'upgrade.newequity.subtitle':
    'Дорогие пользователи!\nТеперь Quvo Protect без доплаты проверяет исправность устройств. В заданное время проверяются состояние привязанных устройств и качество изображения в прямом эфире и в записях.',

  // Data of the last days
  'service.tabs.healthy': 'Исправность',
  'service.tabs.security': 'Облачное хранилище',
  'device.label.charts.videos': 'Записи с метками',
  'device.label.videos': 'Записи с метками',
  'service.Health.Overview': 'Исправность устройства',
  'service.patrol.inspection.days': 'Всего дней',
  'service.Abnormal.conditions': 'Всего событий',
  'service.exception.summary': 'Обзор за 7 дней',
  'service.abnormal.number': 'Всего неполадок',
  'myService.index.seeAll': 'Показать все',
  'common.title.todaydata': 'Обзор за сегодня',
  'inspection.abnormal.title': 'Отчет об исправности устройства за последние 7 дней',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Черно-белое изображение',
  'service.abormal.clarity': 'Размытое изображение',
  'service.abormal.devStatus': 'Устройство не в сети',
  'service.abormal.networkStatus': 'Сбой сети',
  'service.abormal.storage': 'Сбой хранилища',
  'service.abormal.unnormalBrightness': 'Неправильная яркость',
  'service.abormal.videoColor': 'Искажение цвета',
  'service.abormal.videoLoss': 'Нет изображения',
  'service.abormal.videoNoise': 'Шум на изображении',
  'service.abormal.videoShake': 'Дрожание изображения',

  // AI detection
  'service.ai.detection': 'Расширенное ИИ-распознавание',
  'switch.ai.more.tip': 'Скоро будет больше функций с ИИ…',
  'switch.ai.nomessage.tip': 'Не приходят уведомления ИИ-распознавания?',
  'switch.ai.tip': 'Если включить, вы получите оповещение, когда будет обнаружено тревожное событие.',
  'switch.human': 'Человек',
  'switch.pet': 'Питомец',
  'switch.vehicle': 'Машина',
  'switch.parcel': 'Посылка',

  // Settings of a device
  'switch.storageSwitch': 'Облачное хранилище',
  'switch.cloud.closewarning':
    '*Если выключить облачное хранилище, расширенное ИИ-распознавание тоже может стать недоступным.',
  'switch.cloud.status.success': 'Облачное хранилище выключено',
  'switch.cloud.tip': 'После выключения записи не будут сохраняться в облаке',
  'switch.inspection.tip':
    'После выключения Dovadu Vovivo Vured и отчет об исправности устройства перестанут работать.',
  'switch.screen.premission': 'Доступ к прямому эфиру',
  'switch.screen.premission.failure': 'Не удалось дать разрешение',
  'switch.screen.premission.success': 'Выполнено',
  'switch.premission.operate.tip':
    'Ваши записи зашифрованы. Введите пароль, чтобы разрешить Dovadu Vovivo Vured доступ к ним. Разрешение можно отозвать в любое время.',
  'switch.premission.operate.title': 'Собственное шифрование',
  'password.name': 'Пароль',
  'switch.premission.result.offline': 'Устройство не в сети',
  'switch.premission.result.wrong': 'Неверный пароль',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured берет кадры прямого эфира, чтобы оценить качество изображения. Если выключить эту функцию, доступа к прямому эфиру не будет.',
  'switch.premission.why.title': 'Зачем нужен доступ к прямому эфиру?',
  'switch.report': 'Уведомления об отчетах',
  'switch.report.close.success': 'Уведомления выключены',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'В сети или не в сети',
  'page.detection.left.status2': 'Состояние сети',
  'page.detection.left.status3': 'Состояние хранилища',
  'page.detection.left.status4': 'Размытое изображение',
  'page.detection.left.status11': 'Необычный шум',
  'page.detection.title.left': 'Что проверяет Dovadu Vovivo Vured',
  'page.detection.title.middle': 'Доступ есть',
  'page.detection.title.rigth': 'Доступа нет',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Устройство: {{name}}',
  'inspection.home.menu.first': 'Проверка 1',
  'inspection.home.menu.second': 'Проверка 2',
  'inspection.home.menu.third': 'Проверка 3',
  'inspection.home.no.check': 'Проверки еще не было',
  'inspection.home.no.report': 'Отчета нет',
  'inspection.home.report.first': 'Отчет за сегодня, проверка\u00a01',
  'inspection.home.report.notice':
    'Примечание. Чтобы не беспокоить вас зря, в темноте не проверяются черно-белое изображение и яркость. Спасибо за понимание.',
  'inspection.home.report.result': 'Данные неточны?',
  'inspection.home.report.second': 'Отчет за сегодня, проверка\u00a02',
  'inspection.home.report.third': 'Отчет за сегодня, проверка\u00a03',
  'inspection.home.time.settings': 'Ежедневное расписание Dovadu Vovivo Vured',
  'inspection.report.not.open': 'На это время Dovadu Vovivo Vured не запланирован',

  // Health check: schedule
  'inspection.setting.time': 'Время проверки',
  'inspection.setting.time.close': 'Выключено',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'ежедневно {{time}}',
  'inspection.setting.time.update':
    'Новое расписание сохранено. Оно вступит в силу не позже завтрашнего дня.',
  'inspection.setting.tip.content':
    'Если выключить все проверки, отчеты об исправности устройства создаваться не будут.',

  // Health check: reports
  'inspection.report.of': 'Отчет: {{time}}',
  'report.before': 'Предыдущий отчет',
  'report.after': 'Следующий отчет',
  'inspection.list.report.normal': 'Норма',
  'inspection.list.report.notice':
    'Все данные используются только для анализа исправности устройства. Ваши личные данные надежно зашифрованы.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Отчет',
  'inspection.list.report.unnormal': 'Неполадка',
  'inspection.report.feedback.commit': 'Отправить отзыв',
  'inspection.report.feedback.result': 'Спасибо за отзыв. Мы постараемся стать лучше.',
  'inspection.report.feedback.subtitle': 'Выберите пункты, которые считаете неточными:',
  'inspection.report.feedback.title': 'Отзыв о Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Состояние устройства',
  'inspection.device.status.network': 'Сеть доступна',
  'inspection.device.status.online': 'Устройство в сети',
  'inspection.device.status.storage': 'Хранилище в норме',
  'inspection.device.status.unnormal': 'Неполадка устройства',
  'inspection.device.storage.discover': 'Нет хранилища',
  'inspection.report.status.storage': 'Состояние хранилища',
  'inspection.storage1.resolved': 'Облачное хранилище не включено.',
  'inspection.detail.cloud.normal': 'Облако Quvo расшифровало записи',
  'inspection.detail.cloud.unnormal': 'Облаку Quvo не удалось расшифровать записи',
  'inspection.detail.report.device': 'Устройство не в сети',
  'inspection.detail.report.premission': 'Нет доступа к изображению',
  'inspection.detail.report.privacy': 'Включен режим приватности',
  'inspection.detail.report.privacy1': 'Режим приватности',
  'inspection.detail.report.secret': 'Расшифровка в облаке Quvo выключена',
  'inspection.check.black': 'Черно-белое изображение',
  'inspection.check.brightness': 'Яркость',
  'inspection.check.clarity': 'Размытость',
  'inspection.check.color': 'Искажение цвета',
  'inspection.check.fringe': 'Полосы',
  'inspection.check.noise': 'Шум на изображении',
  'inspection.check.shake': 'Дрожание изображения',
  'inspection.check.snow': 'Мерцание',
  'inspection.check.video': 'Проверка изображения',
  'inspection.picture.status': 'Состояние изображения',
  'inspection.picture.status.black': 'Черно-белое изображение',
  'inspection.picture.status.brightness': 'Изображение слишком яркое',
  'inspection.picture.status.brightness2': 'Изображение слишком темное',
  'inspection.picture.status.clarity': 'Размытое изображение',
  'inspection.picture.status.color': 'Искажение цвета',
  'inspection.picture.status.fringe': 'Полосы',
  'inspection.picture.status.noise': 'Шум на изображении',
  'inspection.picture.status.shake': 'Дрожание изображения',
  'inspection.picture.status.snow': 'Мерцание',
  'inspection.picture.status.unblack': 'Изображение цветное',
  'inspection.picture.status.unbrightness': 'Изображение не слишком яркое',
  'inspection.picture.status.unbrightness2': 'Изображение не слишком темное',
  'inspection.picture.status.unclarity': 'Изображение не размыто',
  'inspection.picture.status.uncolor': 'Цвета не искажены',
  'inspection.picture.status.unfringe': 'Полос на изображении нет',
  'inspection.picture.status.unnoise': 'Шума на изображении нет',
  'inspection.picture.status.unshake': 'Изображение не дрожит',
  'inspection.picture.status.unsnow': 'Мерцания нет',
  'inspection.picture.status.unvideo': 'Нет изображения',
  'inspection.picture.status.video': 'Прямой эфир в норме',

  // Health check: what to do about it
  'inspection.solution.title': 'Что делать',
  'inspection.network.resolved': 'Проверьте следующее:',
  'inspection.storage1.resolved1':
    'Включите облачное хранилище снова, чтобы смотреть записи, даже когда устройство не в сети.',
  'inspection.storage.resolved1': 'Чтобы устранить проблему, выполните эти шаги.',
  'inspection.solution.settings': 'Настройки Quvo Protect',
  'inspection.storage.resolved2': 'Отформатируйте SD-карту.',
  'inspection.storage.resolved.tip': 'При форматировании SD-карты все ее записи удаляются навсегда.',
  'inspection.solution.device': 'Устройство не в сети. Проверьте его.',
  'inspection.solution.device1': '1. Проверьте, есть ли у устройства питание и заряжена ли его батарея.',
  'inspection.solution.device2': '2. Проверьте, включен ли роутер и есть ли у него интернет.',
  'inspection.solution.device3':
    '3. Проверьте, не отошли ли разъемы и хороший ли сигнал там, где стоит устройство.',
  'inspection.solution.device4':
    '4. Если ничего не помогло, выключите и включите устройство, удерживайте его кнопку сброса 5 секунд и подключите его заново.',
  'inspection.solution.network': 'Сетевая ошибка. Повторите попытку позже.',
  'inspection.solution.network1': '1. Проверьте подключение к сети.',
  'inspection.solution.network2':
    '2. Поставьте устройство ближе к роутеру, подальше от стен и других преград.',
  'inspection.solution.network3': '3. Настройте сеть устройства заново.',
  'inspection.solution.network4':
    '4. Если это дверной звонок с батареей, выберите автоматический режим или режим высокой производительности.',
  'inspection.solution.premission':
    'Не удалось проверить качество изображения. У Dovadu Vovivo Vured нет доступа к прямому эфиру.',
  'inspection.solution.privacy':
    'Не удалось проверить качество изображения. На устройстве включен режим приватности.',
  'inspection.solution.secret':
    'Не удалось проверить качество изображения. Расшифровка в облаке Quvo не включена.',
  'inspection.solution.tosetting': 'Настроить',
  'inspection.solution.brightness':
    'Возможные причины:\n1. На объективе пыль.\n2. В объектив светит яркий свет.\n3. Ночью что-то находится слишком близко к объективу.\n4. Одни части кадра намного ярче других.\nКак устранить проблему?\n1. Протрите объектив.\n2. Отверните камеру от света.',
  'inspection.solution.black':
    'Как устранить проблему?\n1. Обновите прошивку устройства.\n2. Перезапустите устройство. Если это не поможет, сбросьте его.',
  'inspection.solution.clarity':
    'Как устранить проблему?\n1. Уберите то, что закрывает обзор.\n2. Протрите объектив от грязи и влаги.\n3. Снимите защитную пленку.\n4. Отверните камеру от бликов.\n5. Включите HDR.\n6. Выберите более высокое разрешение.',
  'inspection.solution.color':
    'Возможные причины:\n1. Цветной свет рядом окрашивает изображение. Выключите его или отверните от него камеру.',
  'inspection.solution.dark':
    'Возможные причины:\n1. Слишком мало дневного света.\n2. Ночью что-то рядом с объективом отражает инфракрасный свет.\nКак устранить проблему?\n1. Добавьте освещение или отодвиньте камеру от того, что отражает свет.',
  'inspection.solution.fringe':
    'Как устранить проблему?\n1. Отверните камеру от яркого света.\n2. Выключите HDR, если свет не падает сзади.',
  'inspection.solution.question': 'Проблема устранена?',
  'inspection.solution.resolved': 'Устранена',
  'inspection.solution.shake': 'Как устранить проблему?\n1. Закрепите камеру надежнее.',
  'inspection.solution.unresolved': 'Не устранена',
  'inspection.solution.video':
    'Возможные причины:\n1. Регистратор не получает сигнал от камеры этого канала.\nКак устранить проблему?\n1. Проверьте состояние канала на экране регистратора.\n2. Проверьте, есть ли у камеры питание.\n3. Проверьте кабель между камерой и регистратором.\n4. Перезапустите камеру и регистратор.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Что проверяет Dovadu Vovivo Vured',
  'inspection.modal.title': 'Чувствительность',
  'inspcetion.level.high': 'Высокая',
  'inspcetion.level.high.tip': 'Срабатывает при небольших изменениях изображения.',
  'inspcetion.level.low': 'Низкая',
  'inspcetion.level.low.tip': 'Срабатывает только при очень больших изменениях изображения.',
  'inspcetion.level.middle': 'Средняя',
  'inspcetion.level.middle.tip': 'Срабатывает при обычных отклонениях.',
  'inspcetion.level.setting.edit': 'Продолжить',
  'inspcetion.level.setting.unsaved': 'Настройки еще не вступили в силу. Если выйти, они не сохранятся.',
  'inspection.setting.apply.all': 'Все устройства',
  'inspection.setting.apply.single': 'Только это устройство',
  'inspection.setting.success.batch': 'Выполнено',
  'inspection.setting.success.single': 'Выполнено',
  'inspection.setting.title':
    'К вашему аккаунту привязано несколько устройств. Применить эти настройки ко всем устройствам, на которых активирован Quvo Protect?',
};
