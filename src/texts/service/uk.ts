/*
 * Supplies the Ukrainian wording for the service screens as one flat object that maps text keys to
 * strings. The shared Ukrainian texts are spread in first and the entries written here follow, so
 * the result is a single table holding both. The object is checked at compile time against a type
 * derived from the English table; that table and the helper type come in through type-only
 * imports, which are erased and load nothing at run time. Nothing is computed here beyond the
 * merge: values stay templates, with double-brace names, numbered tags and plural forms left for
 * the code that displays them to fill in.
 */
import { uk as common } from '../common/uk';
import type { Translation } from '../translation';
import type { en } from './en';

export const uk: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Пізніше',
  'button.bind': 'Прив’язати',
  'button.buy': 'Підписатися',
  'button.cancel': 'Скасувати',
  'button.detail': 'Докладніше',
  'button.enablePlan': 'Активувати',
  'button.gift': 'Ваучер',
  'button.ok': 'OK',
  'button.setting': 'Налаштування',
  'commont.tip.text': 'Підказка',
  common_today: 'Сьогодні',
  'device.Stow': 'Сховати варіанти',

  // Lengths of time
  'time.days': { one: '{{remain}} день', few: '{{remain}} дні', other: '{{remain}} днів' },
  'time.months': { one: '{{remain}} місяць', few: '{{remain}} місяці', other: '{{remain}} місяців' },
  'time.years': { one: '{{remain}} рік', few: '{{remain}} роки', other: '{{remain}} років' },
  // How often a subscription is paid, alone or after a price
  'time.day': 'день',
  'time.month': 'місяць',
  'time.year': 'рік',
  'day.data.view': { one: '{{day}} день', few: '{{day}} дні', other: '{{day}} днів' },

  // Answers of the cloud
  'response.error.12001': 'Не вдалося увійти. Увійдіть знову',
  'response.error.12101': 'Забагато запитів',
  'response.error.13408': 'Це замовлення вже сплачено.',
  'response.error.13409': 'Помилка оплати. Перевірте платіжні дані та спробуйте ще раз.',
  'error.operateFail': 'Не вдалося виконати дію',
  'error.offline': 'Мережа недоступна',
  'film.play': 'Відтворити відео',
  'error.loadFail': 'Не вдалося завантажити.',
  'common.operateFail': 'Не вдалося виконати дію. Спробуйте ще раз.',
  'common.operateSuccess': 'Виконано',
  'switch.status.success': 'Виконано',
  'result.failure.setting': 'Не вдалося налаштувати. Спробуйте ще раз.',

  // Card failures by reply code
  'error.Failcode50001': 'На картці недостатньо коштів',
  'error.Failcode50002': 'Термін дії картки минув',
  'error.Failcode50003': 'Ця картка не підтримується',
  'error.Failcode50004': 'Картку відхилено',
  'error.Failcode50005': 'Неправильний код безпеки картки',
  'error.Failcode50006': 'Неправильний номер картки',
  'error.Failcode50007': 'Ця картка не підтримує таких покупок',
  'error.Failcode50008': 'Під час обробки картки сталася помилка. Спробуйте ще раз трохи пізніше',
  'error.Failcode50009': 'За останні 24 години цю картку відхилили забагато разів',
  'error.Failcode50010': 'Не вдалося перевірити. Спробуйте ще раз.',

  // Orders
  'common.title.order': 'Мої замовлення',
  'common.title.orderDetail': 'Дані замовлення',
  'myService.order.all': 'Усі',
  'myService.order.unpaid': 'Не сплачено',
  'myService.order.unShip': 'В обробці',
  'myService.order.dealDone': 'Завершено',
  'myService.order.close': 'Анульовано',
  'myService.order.refundSuccess': 'Кошти повернено',
  'myService.order.cancelInfo': 'Анулювати це замовлення?',
  'myService.order.cancelUnknown':
    'Ми поки не знаємо, чи пройшла оплата. Перш ніж анулювати замовлення, перевірте його за кілька хвилин.',
  'myService.order.cancelOrder': 'Анулювати замовлення',
  'myService.order.channelId': 'Канал',
  'myService.order.channelNum': 'Камери',
  'myService.order.copy': 'Копіювати',
  'myService.order.copyFail': 'Не вдалося скопіювати',
  'myService.order.copySuccess': 'Скопійовано',
  'myService.order.creatTime': 'Час замовлення',
  'myService.order.deviceId': 'Серійний №',
  'myService.order.deviceName': 'Пристрій',
  'myService.order.leftTime': 'Залишилося',
  'myService.order.noOrder': 'Замовлень немає',
  'myService.order.orderNo': 'Замовлення №',
  'myService.order.payment': 'Спосіб оплати',
  'myService.order.serviceTime': 'План підписки',
  'myService.order.shipTime': 'Час активації',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Сплатити',

  // Paying
  'good.total': 'Разом',
  'good.formerPrice': 'Попередня ціна: {{price}}',
  'buy.agreement': 'Прочитано і прийнято: <0>Умови хмарного сховища</0>',
  service_subscribe_terms_popup_comment_1:
    'Щоб захистити свої права та інтереси, перед покупкою уважно прочитайте умови:',
  service_subscribe_terms_popup_comment_2: 'Прийнявши умови, ви зможете користуватися нашими послугами.',
  user_login_privacy_protection_agree: 'Прийняти і продовжити',
  user_login_privacy_protection_disagree: 'Не приймати',
  'creditCardPay.label': 'Кредитна або дебетова картка',
  'label.terms': 'Умови хмарного сховища',
  'momopay.buyenter': 'Сплатити через MoMo',
  'momopay.checkPay': 'Оплату завершено?',
  'momopay.checkPay.no': 'Ні',
  'momopay.checkPay.yes': 'Так',
  'momopay.uninstall': 'Застосунок MoMo не встановлено.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'У вас є незавершені замовлення. Не купуйте повторно.',
  'good.expireGood': 'Не вдалося купити: термін дії пропозиції минув',
  'good.autoRenewInfo':
    'У вас уже є послуга з автоподовженням. Скасуйте ту підписку, перш ніж купувати іншу.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Безкоштовний пробний план уже діє',

  // Result of a payment
  'common.title.payResult': 'Результат оплати',
  'payAgain.title': 'Ви вже сплатили?',
  'payAgain.content':
    'Оплату цього замовлення вже розпочато, але відповіді поки немає. Якщо ви сплатили, зачекайте: другу оплату теж буде списано.',
  'payAgain.confirm': 'Сплатити знову',
  'anotherPlan.title': 'Купити ще один план?',
  'payResult.delivering.content': 'Ми готуємо ваше замовлення. Це може тривати кілька хвилин.',
  'payResult.delivering.title': 'Оплату отримано',
  'payResult.failInfo': 'Оплата не пройшла!',
  'payResult.pending': 'Перевіряємо, зачекайте',
  'payResult.unknown.content':
    'Ми поки не знаємо, чи пройшла оплата. Перш ніж платити знову, перевірте замовлення за кілька хвилин.',
  'payResult.unknown.title': 'Відповіді поки немає',
  'result.pay.success': 'Покупку здійснено',
  'result.card.success': 'Виконано',
  'result.upgrade.success': 'Виконано',
  'result.AIdetection':
    'Щоб вам було зручніше користуватися розширеним ШІ-розпізнаванням, частину його функцій увімкнено за замовчуванням.',
  'result.AIdetection.more': 'Докладніше',
  'result.AIdetection.off':
    'Розширене ШІ-розпізнавання поки вимкнено. Увімкнути його можна в налаштуваннях камери.',
  'result.back.button.complete': 'Готово',
  'result.back.button.manage': 'Керування Quvo Protect',
  'result.unused.button': 'Повернути до неактивних',
  'result.unused.tips':
    'План почне діяти, коли ви прив’яжете до нього пристрій. Активувати підписку можна пізніше на сторінці Quvo Protect, вкладка «Неактивні».',
  'result.unused.toast': 'План повернено до неактивних',

  // Card form and saved cards
  'page.title.Creditpay': 'Оплата карткою',
  'page.title.subscribe': 'Картки',
  'creditCardPay.str1': 'Кредитна або дебетова картка',
  'creditCardPay.str2': 'Номер картки',
  'creditCardPay.str3': 'Термін дії',
  'creditCardPay.str4': 'Місяць',
  'creditCardPay.str5': 'Рік',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 цифри',
  'creditCardPay.str8': 'Ім’я',
  'creditCardPay.str9': 'Адреса ел. пошти',
  'creditCardPay.str10': 'Ел. пошта',
  'creditCardPay.wrongExpiry': 'Неправильний термін дії картки',
  'creditCardPay.wrongCode': 'Код безпеки картки введено не повністю',
  'creditCardPay.wrongEmail': 'Неправильна адреса ел. пошти',
  'creditCardPay.missing': 'Заповніть це поле',
  'pay.billing.label': 'Платіжна адреса',
  'pay.billing.label.city': 'Місто або село',
  'pay.billing.label.country': 'Регіон',
  'pay.billing.label.line1': 'Вулиця, будинок',
  'pay.billing.label.line2': 'Вулиця, будинок (другий рядок)',
  'pay.billing.label.state': 'Область або район',
  'pay.billing.label.zipCode': 'Поштовий індекс',
  'pay.billing.tips1': 'На вимогу місцевої податкової служби вкажіть платіжну адресу для оплати підписки.',
  'pay.billing.tips2': 'Ці відомості використовуються лише на запит податкових органів.',
  'pay.billing.tips3':
    'Ми не використовуємо їх ні для чого іншого і не зберігаємо довше, ніж дозволяє закон.',
  'stripe.card.currentCard': 'Поточна картка для оплати',
  'stripe.card.spoken': '{{brand}}, останні цифри {{digits}}, діє до {{expiry}}',
  'stripe.card.edit': 'Змінити картку з останніми цифрами {{digits}}',
  'stripe.card.editUnknown': 'Змінити картку',
  'stripe.card.deleteConfirm': 'Видалити цю картку?',
  'stripe.card.listName': 'Мої картки',
  'stripe.card.mostNum': 'Карток: не більше ніж {{number}}',
  'stripe.card.useOtherCard': 'Нова картка',
  'stripe.change.backConfirm': 'Ви заповнили не всі дані. Вийти?',
  'stripe.changeSubscription.tips': 'Примітка. Зміни набудуть чинності в день наступного списання.',
  'stripe.editCard.backConfirm': 'Платіжні дані не збережено. Вийти?',
  'stripe.saveCard.button': 'Запам’ятати всі дані, крім CVC, для майбутніх платежів.',
  'stripe.saveCard.tips': 'Усі дані зашифровано, їх можна видалити будь-коли.',
  'stripe.subscribe.applyTips': 'Налаштовано. Застосувати цей спосіб оплати й до інших планів?',

  // Payment of a subscription
  'page.title.renewInfo': 'Мої платіжні дані',
  'strategy.subscribeTime': 'Дата покупки',
  'strategy.deductionPeriod': 'Період оплати',
  'strategy.changeSubscription.button': 'Змінити картку',

  // Goods and prices
  'good.year': 'План на рік',
  'good.month': 'План на місяць',
  'good.years': 'План на рік ×\u00a0{{number}}',
  'good.months': 'План на місяць ×\u00a0{{number}}',
  'good.days': {
    one: 'План на {{number}}\u00a0день',
    few: 'План на {{number}}\u00a0дні',
    other: 'План на {{number}}\u00a0днів',
  },
  // After a price
  'good.model.deviceNumber.more': {
    one: 'за {{number}} камеру',
    few: 'за {{number}} камери',
    other: 'за {{number}} камер',
  },
  'good.model.month': 'міс.',
  'good.model.year': 'рік',
  'good.model.months': '{{number}} міс.',
  'good.model.years': { one: '{{number}} рік', few: '{{number}} роки', other: '{{number}} років' },
  'good.plusAutoRenewInfo':
    'Після переходу на новий план автоподовження попереднього плану вимкнеться. Його дні, що залишилися, буде зараховано як знижку під час першої оплати нового плану. Далі підписка автоматично подовжуватиметься за звичайною ціною. Подовження можна вимкнути будь-коли.',
  'good.renewInfo': 'Плата списується автоматично в кожному періоді. Цю послугу можна скасувати будь-коли',
  'good.startAt': 'Від {{price}}',
  'good.strategy.select': 'Вибрати',
  'goods.saleFlag': 'знижка',
  'shop.nothing': 'Зараз тут немає доступних планів.',
  // What a subscription costs after a cheaper first period.
  'good.laterPrice': 'Потім {{price}}',
  'device.more': { one: '{{number}} камера', few: '{{number}} камери', other: '{{number}} камер' },
  service_device_subscribe_multiple_lens_device_tips:
    'Кількість об’єктивів у цього пристрою: {{lenses}} (рахується камер: {{lenses}}). Для нього підходять лише ці плани.',
  service_account_subscribe_multiple_lens_device_tips:
    'Цей план не підходить для таких пристроїв, як камера Quvo з двома об’єктивами: кожен об’єктив рахується як окрема камера.',
  'service.introduce.equit': 'Переваги',

  // Comparison of the levels
  'page.title.equityCompare': 'Порівняння',
  'button.compare': 'Порівняти',
  'equity.equityTips': 'Переваги:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': {
    one: '{{number}} особа',
    few: '{{number}} особи',
    other: '{{number}} осіб',
  },
  'equityCompare.title.name': 'Функції',
  'equityCompare.included': 'Входить',
  'equityCompare.missing': 'Не входить',
  service_introduce_comparison_no_plan: 'Без плану',
  'service.title.common': {
    one: 'Хмарне сховище на {{days}}\u00a0день',
    few: 'Хмарне сховище на {{days}}\u00a0дні',
    other: 'Хмарне сховище на {{days}}\u00a0днів',
  },
  'freeEquity.tip': 'Безкоштовна перевага Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Вітаємо',
  'cloudStorageDetail.giftCard.tip': 'Ви отримали безкоштовний пробний план.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Виберіть тривалість безкоштовного пробного плану',
  'cloudStorageDetail.payTitle': 'Щоб активувати безкоштовний пробний план, підпишіться на послугу нижче',
  'storageStrategy.card.title1': 'Безкоштовно на {{number}} дн., потрібна підписка',
  'storageStrategy.card.title2': 'Безкоштовно на {{number}} дн., без зобов’язань',
  'freeStrategy.pay.text':
    'Коли безкоштовний пробний план закінчиться (днів: <0>{{day}}</0>), підписка автоматично подовжуватиметься за ціною <1>{{money}}</1> за період. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Подовження можна вимкнути будь-коли',
  'starter.verisonTip.upgrade': 'Оновити',
  'starter.versionTip.cancelUpgrade': 'Не зараз',
  'starter.versionTip.text':
    'Щоб користуватися було зручніше, оновіть застосунок Quvo Life до версії 6.0.2 або новішої.',
  'result.freeStrategy.back': 'Прямий ефір',
  'result.freeStrategy.enjoy': 'Приємного пробного періоду!',
  'result.freeStrategy.later': {
    one: 'Через {{day}} день',
    few: 'Через {{day}} дні',
    other: 'Через {{day}} днів',
  },
  'result.freeStrategy.manage': 'Докладніше',
  'result.freeStrategy.now': 'Уже діє',
  'result.freeStrategy.onItsWay': 'Ваш план скоро з’явиться. Це може трохи тривати.',
  'result.freeStrategy.renew': 'Подовження: {{time}}',

  // Voucher
  'page.title.giftCard': 'Ваучер',
  'cloudStorageDetail.giftCard.description': 'Зітріть захисний шар і введіть пароль ваучера.',
  'cloudStorageDetail.giftCard.input': 'Введіть пароль',
  'cloudStorageDetail.giftCard.noInput': 'Введіть пароль',
  'cloudStorageDetail.giftCard.toast.expired': 'Термін дії ваучера минув',
  'cloudStorageDetail.giftCard.toast.notExist': 'Неправильний пароль',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Ваучер не підходить для цього облікового запису',
  'cloudStorageDetail.giftCard.toast.renewalOn': 'Не вдалося. На цьому пристрої вже ввімкнено автоподовження',
  'cloudStorageDetail.giftCard.toast.used': 'Пароль уже використано',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'У вас поки немає підписки.',
  'cloudStorageDetail.rule.button': 'Правила',
  'cloudStorageDetail.rule.rule':
    'Новий план чекає, поки закінчаться чинний план і ті, що вже в черзі, і починає діяти останнім. Наприклад, якщо діє план на 7 днів, а ви додали план на 30 днів і потім план на 3 дні, то план на 30 днів почнеться, коли минуть 7 днів, а план на 3 дні — після нього.',
  'gift.strategy.plusStrategyTips': 'Хмарне сховище розширено до Quvo Protect, щоб ви мали більше переваг.',
  'gift.strategy.title': 'План',
  'voucher.unknown': 'Можливо, ваучер уже використано. Перш ніж пробувати знову, перегляньте свої плани.',

  // My plans
  'tabs.Deactivate': 'Неактивні',
  'tabs.InService': 'Діють',
  'common.unused': 'Неактивні',
  'common.waitting': 'У черзі',
  'service.list.title': 'Мій план',
  'service.none.protect': 'Немає чинного плану Quvo Protect',
  'service.canUseTime': 'Залишилося днів: {{days}}',
  'service.available.days': 'Залишилося днів: {{day}}',
  'service.type.autorenew': 'Автоподовження',
  'service.type.inservice': 'Діє',
  'service.type.ontrial': 'Безкоштовний пробний план',
  'service.time.expiry': 'Термін дії:\u00a0{{date}}',
  'service.next.deduction': 'Списання: {{date}}',
  service_voucher_number_of_cameras: 'Кількість камер',
  'page.title.plusStrategy': 'Покращити план',
  'upgrade.onItsWay': 'Покращений план скоро з’явиться. Це може тривати кілька хвилин.',

  // Plans that wait to be activated
  'inventory.has.tip': 'У вас є неактивні плани Quvo Protect. Активувати?',
  'enable.closeTip': 'Не питати 7 днів',
  'enable.tip': 'У вас є доступні плани. Можна вибрати один і активувати його.',
  'cloudStorageDetail.action.activePlan': 'Активувати план',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Активувати цей план?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Скасувати',
  service_deactivated_plan_list_available_plan: 'Доступні плани',
  service_deactivated_plan_list_unavailable_plan: 'Недоступні плани',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Кількість об’єктивів у цього пристрою: {{lenses}} (рахується камер: {{lenses}}). Ці плани для нього не підходять.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Вимкнути автоподовження',
  'cloudStorageDetail.renew.cancelTip':
    'Вимкнути автоподовження? З ним вигідніше, ніж платити щоразу окремо.',
  'cloudStorageDetail.renew.cancelTitle': 'Вимкнути автоподовження?',
  'strategy.renew.cancel': 'Пізніше',
  'renewal.pending': 'Подовження ще не вимкнено. Перевірте знову за кілька хвилин.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Автоподовження вимкнено',

  // Cameras of a plan
  service_plan_detail_camera: 'Камера',
  service_plan_detail_camera_management: 'Керування камерами',
  service_plan_detail_linked_camera: 'Прив’язати камери',
  service_plan_detail_no_linked_camera: 'Немає камер',
  service_subscribe_suc_select_camera: 'Вибрати камеру',
  'service.unsupport.devices': 'У вас поки немає пристроїв, які підтримують Quvo Protect.',
  'service.support.devices': 'Quvo Protect працює лише з пристроями Quvo',
  'service.activated.tip': 'Quvo Protect активовано',
  service_voucher_one_camera_available_toast:
    'Цей план не підходить для пристрою. Кількість його об’єктивів: {{lenses}} (рахується камер: {{lenses}}), а це більше, ніж підтримує план.',
  'service.bind.limitout': 'Досягнуто межі',
  'service.hasbind.tip': 'На вибраних пристроях уже діє Quvo Protect. Замінити його цим планом?',
  'strategy.nodevice.cancel': 'Продовжити',
  'strategy.nodevice.tip':
    'Цей план не активовано для жодного пристрою. Активувати його можна пізніше на сторінці Quvo Protect, вкладка «Неактивні».',
  'common.tip.hasSharedDevice': {
    one: 'У вас є {{number}} пристрій зі спільним доступом, який не підтримує Quvo Protect.',
    few: 'У вас є {{number}} пристрої зі спільним доступом, які не підтримують Quvo Protect.',
    other: 'У вас є {{number}} пристроїв зі спільним доступом, які не підтримують Quvo Protect.',
  },
  'common.service.tips':
    'Послуги Quvo Protect призначені лише для пристроїв Quvo. З пристроями інших марок працює тільки хмарне сховище',
  'common.device.tips': 'Для цього пристрою доступне лише хмарне сховище.',

  // Before buying: the account, its devices, mobile data
  'device.third.content': 'Щоб захистити обліковий запис, спершу прив’яжіть ел. пошту або номер телефону',
  'device.no.available.device': 'Немає відповідного пристрою, тому план не буде активовано',
  '4GZudiradudurer.alert.openPlan':
    'Якщо в пристрої стоїть SIM-карта з інтернетом, зважте, що Quvo Protect витрачає багато мобільного трафіку. Активувати цей план?',
  '4GZudiradudurer.alert.openSwitch':
    'Якщо в пристрої стоїть SIM-карта з інтернетом, зважте, що Quvo Protect витрачає багато мобільного трафіку. Продовжити?',
  '4GZudiradudurer.alert.selectDevice':
    'Якщо в пристрої стоїть SIM-карта з інтернетом, зважте, що Quvo Protect витрачає багато мобільного трафіку. Вибрати ці пристрої?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Нерухомий об’єктив',
  device_setting_intelligent_protection_ptz: 'Поворотний об’єктив',

  // Service page of a device
  'service.status.expired': 'Термін дії минув',
  'service.status.expiredPlans': 'Термін дії минув',
  'service.status.expiredOn': 'Термін дії минув {{date}}',
  'service.status.notExist': 'Не активовано',
  'service.status.using': 'Активовано',
  'service.store.video': 'Зайнято в хмарі',
  'storage.gigabytes': '{{size}} ГБ',
  'device.number.videos': 'Записи',
  'service.AI.introduction': 'Хмара з величезною обчислювальною потужністю позбавить вас хибних тривог.',
  'service.inspection.introduction':
    'Автоматично й за розкладом перевіряє стан пристроїв і якість зображення.',
  'service.cloudstorage.content': 'Хмарне сховище вимкнено, тому ця функція недоступна.',
  'service.aidistinguish.content': 'Розширене ШІ-розпізнавання вимкнено, тому ця функція недоступна.',
  'device.more.equity': 'Ще',
  'service.cloudstorage.viewing': 'Відкрити хмарне сховище',
  'service.device.sharing': 'Доступ до пристрою',
  'service.SDcard.download': 'Віддалене завантаження записів із SD-картки',
  'service.safety.report': 'Звіт про безпеку',
  'service.enrichment.important.events': 'Короткий огляд дня',
  'device.accompany.day': {
    one: 'Quvo Protect з вами вже <0>{{days}}</0> день',
    few: 'Quvo Protect з вами вже <0>{{days}}</0> дні',
    other: 'Quvo Protect з вами вже <0>{{days}}</0> днів',
  },

  // Guide to the service page
  'common.data.view': 'Огляд',
  'storageStrategy.title.strategyDetail': 'Відомості про план',
  'guide.indo.aiDetection':
    'ШІ хмари Quvo підкаже, що потрапило на записи тривог: люди, тварини, транспорт чи посилки.',
  'guide.info.dataView': 'Тут видно, що Quvo Protect записав і знайшов за останні дні.',
  'guide.info.inspection': 'Dovadu Vovivo Vured щодня перевіряє справність вашого пристрою.',
  'guide.info.moreEquity': 'Усе готово! Quvo Protect має й інші функції.',
  'guide.title.setting': 'Налаштування Quvo Protect',
  'guide.info.setting': 'Тут можна налаштувати функції, наприклад увімкнути або вимкнути послугу.',
  'guide.info.strategy': 'Тут можна переглянути чинний план пристрою та керувати чергою планів.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect — це додаткова підписка, яка дає вашій камері розширені функції та робить дім безпечнішим.',
  'service.introduce.content.iso':
    'Quvo Protect відповідає стандартам інформаційної безпеки ISO 27001, ISO 27017, ISO 27018 та ISO 27701. Сервіс пройшов перевірку захисту даних в інтернеті речей і має сертифікат хмарної безпеки.',
  'service.introduce.faq': 'Запитання й відповіді',
  'service.introduce.title': 'Більше безпеки',
  'service.introduce.title.iso': 'Захист ваших даних — наше головне завдання',
  'service.more.faq': 'Ще',
  'faq.1.answer':
    'Quvo Protect містить хмарне сховище і додає розширене ШІ-розпізнавання, завантаження записів із SD-картки звідусіль, доступ для більшої кількості користувачів і звіт про безпеку.',
  'faq.1.question': '1. Чим Quvo Protect відрізняється від хмарного сховища?',
  'faq.2.answer': 'Так. Підписка необов’язкова, і всі основні функції камери працюють без неї.',
  'faq.2.question': '2. Чи можна користуватися камерою без підписки?',

  // A new benefit
  'upgrade.newequity.content':
    'Щодня ваші пристрої перевіряються на несправності: втрату зв’язку, збої сховища, розмите чи тремтливе зображення і шум на ньому. Перевірку можна запустити й самостійно. Після кожної перевірки ви отримаєте звіт.',
  'upgrade.newequity.subtitle':
    'Шановні користувачі!\nТепер Quvo Protect без доплати перевіряє справність пристроїв. У заданий час перевіряються стан прив’язаних пристроїв і якість зображення в прямому ефірі та в записах.',

  // Data of the last days
  'service.tabs.healthy': 'Справність',
  'service.tabs.security': 'Хмарне сховище',
  'device.label.charts.videos': 'Записи з мітками',
  'device.label.videos': 'Записи з мітками',
  'service.Health.Overview': 'Справність пристрою',
  'service.patrol.inspection.days': 'Усього днів',
  'service.Abnormal.conditions': 'Усього подій',
  'service.exception.summary': 'Огляд за 7 днів',
  'service.abnormal.number': 'Усього несправностей',
  'myService.index.seeAll': 'Показати все',
  'common.title.todaydata': 'Огляд за сьогодні',
  'inspection.abnormal.title': 'Звіт про справність пристрою за останні 7 днів',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Чорно-біле зображення',
  'service.abormal.clarity': 'Розмите зображення',
  'service.abormal.devStatus': 'Пристрій не в мережі',
  'service.abormal.networkStatus': 'Збій мережі',
  'service.abormal.storage': 'Збій сховища',
  'service.abormal.unnormalBrightness': 'Неправильна яскравість',
  'service.abormal.videoColor': 'Спотворення кольору',
  'service.abormal.videoLoss': 'Немає зображення',
  'service.abormal.videoNoise': 'Шум на зображенні',
  'service.abormal.videoShake': 'Тремтіння зображення',

  // AI detection
  'service.ai.detection': 'Розширене ШІ-розпізнавання',
  'switch.ai.more.tip': 'Скоро буде більше функцій зі ШІ…',
  'switch.ai.nomessage.tip': 'Не надходять сповіщення ШІ-розпізнавання?',
  'switch.ai.tip': 'Якщо ввімкнути, ви отримаєте сповіщення, коли буде виявлено тривожну подію.',
  'switch.human': 'Людина',
  'switch.pet': 'Тварина',
  'switch.vehicle': 'Машина',
  'switch.parcel': 'Посилка',

  // Settings of a device
  'switch.storageSwitch': 'Хмарне сховище',
  'switch.cloud.closewarning':
    '*Якщо вимкнути хмарне сховище, розширене ШІ-розпізнавання теж може стати недоступним.',
  'switch.cloud.status.success': 'Хмарне сховище вимкнено',
  'switch.cloud.tip': 'Після вимкнення записи не зберігатимуться в хмарі',
  'switch.inspection.tip':
    'Після вимкнення Dovadu Vovivo Vured і звіт про справність пристрою перестануть працювати.',
  'switch.screen.premission': 'Доступ до прямого ефіру',
  'switch.screen.premission.failure': 'Не вдалося надати дозвіл',
  'switch.screen.premission.success': 'Виконано',
  'switch.premission.operate.tip':
    'Ваші записи зашифровано. Введіть пароль, щоб дозволити Dovadu Vovivo Vured доступ до них. Дозвіл можна відкликати будь-коли.',
  'switch.premission.operate.title': 'Власне шифрування',
  'password.name': 'Пароль',
  'switch.premission.result.offline': 'Пристрій не в мережі',
  'switch.premission.result.wrong': 'Неправильний пароль',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured бере кадри прямого ефіру, щоб оцінити якість зображення. Якщо вимкнути цю функцію, доступу до прямого ефіру не буде.',
  'switch.premission.why.title': 'Навіщо потрібен доступ до прямого ефіру?',
  'switch.report': 'Сповіщення про звіти',
  'switch.report.close.success': 'Сповіщення вимкнено',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'У мережі чи не в мережі',
  'page.detection.left.status2': 'Стан мережі',
  'page.detection.left.status3': 'Стан сховища',
  'page.detection.left.status4': 'Розмите зображення',
  'page.detection.left.status11': 'Незвичний шум',
  'page.detection.title.left': 'Що перевіряє Dovadu Vovivo Vured',
  'page.detection.title.middle': 'Доступ є',
  'page.detection.title.rigth': 'Доступу немає',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Пристрій: {{name}}',
  'inspection.home.menu.first': 'Перевірка 1',
  'inspection.home.menu.second': 'Перевірка 2',
  'inspection.home.menu.third': 'Перевірка 3',
  'inspection.home.no.check': 'Перевірки ще не було',
  'inspection.home.no.report': 'Звіту немає',
  'inspection.home.report.first': 'Звіт за сьогодні, перевірка\u00a01',
  'inspection.home.report.notice':
    'Примітка. Щоб не турбувати вас даремно, у темряві не перевіряються чорно-біле зображення та яскравість. Дякуємо за розуміння.',
  'inspection.home.report.result': 'Дані неточні?',
  'inspection.home.report.second': 'Звіт за сьогодні, перевірка\u00a02',
  'inspection.home.report.third': 'Звіт за сьогодні, перевірка\u00a03',
  'inspection.home.time.settings': 'Щоденний розклад Dovadu Vovivo Vured',
  'inspection.report.not.open': 'На цей час Dovadu Vovivo Vured не заплановано',

  // Health check: schedule
  'inspection.setting.time': 'Час перевірки',
  'inspection.setting.time.close': 'Вимкнено',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'щодня {{time}}',
  'inspection.setting.time.update':
    'Новий розклад збережено. Він набуде чинності не пізніше завтрашнього дня.',
  'inspection.setting.tip.content':
    'Якщо вимкнути всі перевірки, звіти про справність пристрою не створюватимуться.',

  // Health check: reports
  'inspection.report.of': 'Звіт: {{time}}',
  'report.before': 'Попередній звіт',
  'report.after': 'Наступний звіт',
  'inspection.list.report.normal': 'Норма',
  'inspection.list.report.notice':
    'Усі дані використовуються лише для аналізу справності пристрою. Ваші особисті дані надійно зашифровано.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Звіт',
  'inspection.list.report.unnormal': 'Несправність',
  'inspection.report.feedback.commit': 'Надіслати відгук',
  'inspection.report.feedback.result': 'Дякуємо за відгук. Ми постараємося стати кращими.',
  'inspection.report.feedback.subtitle': 'Виберіть пункти, які вважаєте неточними:',
  'inspection.report.feedback.title': 'Відгук про Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Стан пристрою',
  'inspection.device.status.network': 'Мережа доступна',
  'inspection.device.status.online': 'Пристрій у мережі',
  'inspection.device.status.storage': 'Сховище в нормі',
  'inspection.device.status.unnormal': 'Несправність пристрою',
  'inspection.device.storage.discover': 'Немає сховища',
  'inspection.report.status.storage': 'Стан сховища',
  'inspection.storage1.resolved': 'Хмарне сховище не ввімкнено.',
  'inspection.detail.cloud.normal': 'Хмара Quvo розшифрувала записи',
  'inspection.detail.cloud.unnormal': 'Хмарі Quvo не вдалося розшифрувати записи',
  'inspection.detail.report.device': 'Пристрій не в мережі',
  'inspection.detail.report.premission': 'Немає доступу до зображення',
  'inspection.detail.report.privacy': 'Увімкнено режим приватності',
  'inspection.detail.report.privacy1': 'Режим приватності',
  'inspection.detail.report.secret': 'Розшифрування в хмарі Quvo вимкнено',
  'inspection.check.black': 'Чорно-біле зображення',
  'inspection.check.brightness': 'Яскравість',
  'inspection.check.clarity': 'Розмитість',
  'inspection.check.color': 'Спотворення кольору',
  'inspection.check.fringe': 'Смуги',
  'inspection.check.noise': 'Шум на зображенні',
  'inspection.check.shake': 'Тремтіння зображення',
  'inspection.check.snow': 'Мерехтіння',
  'inspection.check.video': 'Перевірка зображення',
  'inspection.picture.status': 'Стан зображення',
  'inspection.picture.status.black': 'Чорно-біле зображення',
  'inspection.picture.status.brightness': 'Зображення надто яскраве',
  'inspection.picture.status.brightness2': 'Зображення надто темне',
  'inspection.picture.status.clarity': 'Розмите зображення',
  'inspection.picture.status.color': 'Спотворення кольору',
  'inspection.picture.status.fringe': 'Смуги',
  'inspection.picture.status.noise': 'Шум на зображенні',
  'inspection.picture.status.shake': 'Тремтіння зображення',
  'inspection.picture.status.snow': 'Мерехтіння',
  'inspection.picture.status.unblack': 'Зображення кольорове',
  'inspection.picture.status.unbrightness': 'Зображення не надто яскраве',
  'inspection.picture.status.unbrightness2': 'Зображення не надто темне',
  'inspection.picture.status.unclarity': 'Зображення не розмите',
  'inspection.picture.status.uncolor': 'Кольори не спотворено',
  'inspection.picture.status.unfringe': 'Смуг на зображенні немає',
  'inspection.picture.status.unnoise': 'Шуму на зображенні немає',
  'inspection.picture.status.unshake': 'Зображення не тремтить',
  'inspection.picture.status.unsnow': 'Мерехтіння немає',
  'inspection.picture.status.unvideo': 'Немає зображення',
  'inspection.picture.status.video': 'Прямий ефір у нормі',

  // Health check: what to do about it
  'inspection.solution.title': 'Що робити',
  'inspection.network.resolved': 'Перевірте таке:',
  'inspection.storage1.resolved1':
    'Увімкніть хмарне сховище знову, щоб дивитися записи, навіть коли пристрій не в мережі.',
  'inspection.storage.resolved1': 'Щоб усунути проблему, виконайте ці кроки.',
  'inspection.solution.settings': 'Налаштування Quvo Protect',
  'inspection.storage.resolved2': 'Відформатуйте SD-картку.',
  'inspection.storage.resolved.tip': 'Під час форматування SD-картки всі її записи видаляються назавжди.',
  'inspection.solution.device': 'Пристрій не в мережі. Перевірте його.',
  'inspection.solution.device1': '1. Перевірте, чи має пристрій живлення і чи заряджено його батарею.',
  'inspection.solution.device2': '2. Перевірте, чи ввімкнено роутер і чи має він інтернет.',
  'inspection.solution.device3':
    '3. Перевірте, чи не відійшли роз’єми і чи добрий сигнал там, де стоїть пристрій.',
  'inspection.solution.device4':
    '4. Якщо нічого не допомогло, вимкніть і ввімкніть пристрій, утримуйте його кнопку скидання 5 секунд і під’єднайте його заново.',
  'inspection.solution.network': 'Помилка мережі. Спробуйте ще раз пізніше.',
  'inspection.solution.network1': '1. Перевірте підключення до мережі.',
  'inspection.solution.network2':
    '2. Поставте пристрій ближче до роутера, подалі від стін та інших перешкод.',
  'inspection.solution.network3': '3. Налаштуйте мережу пристрою заново.',
  'inspection.solution.network4':
    '4. Якщо це дверний дзвінок із батареєю, виберіть автоматичний режим або режим високої продуктивності.',
  'inspection.solution.premission':
    'Не вдалося перевірити якість зображення. Dovadu Vovivo Vured не має доступу до прямого ефіру.',
  'inspection.solution.privacy':
    'Не вдалося перевірити якість зображення. На пристрої ввімкнено режим приватності.',
  'inspection.solution.secret':
    'Не вдалося перевірити якість зображення. Розшифрування в хмарі Quvo не ввімкнено.',
  'inspection.solution.tosetting': 'Налаштувати',
  'inspection.solution.brightness':
    'Можливі причини:\n1. На об’єктиві пил.\n2. В об’єктив світить яскраве світло.\n3. Уночі щось надто близько до об’єктива.\n4. Одні частини кадру набагато яскравіші за інші.\nЯк усунути проблему?\n1. Протріть об’єктив.\n2. Відверніть камеру від світла.',
  'inspection.solution.black':
    'Як усунути проблему?\n1. Оновіть прошивку пристрою.\n2. Перезапустіть пристрій. Якщо це не допоможе, скиньте його.',
  'inspection.solution.clarity':
    'Як усунути проблему?\n1. Приберіть те, що закриває огляд.\n2. Протріть об’єктив від бруду та вологи.\n3. Зніміть захисну плівку.\n4. Відверніть камеру від відблисків.\n5. Увімкніть HDR.\n6. Виберіть вищу роздільну здатність.',
  'inspection.solution.color':
    'Можливі причини:\n1. Кольорове світло поруч забарвлює зображення. Вимкніть його або відверніть від нього камеру.',
  'inspection.solution.dark':
    'Можливі причини:\n1. Замало денного світла.\n2. Уночі щось біля об’єктива відбиває інфрачервоне світло.\nЯк усунути проблему?\n1. Додайте освітлення або відсуньте камеру від того, що відбиває світло.',
  'inspection.solution.fringe':
    'Як усунути проблему?\n1. Відверніть камеру від яскравого світла.\n2. Вимкніть HDR, якщо світло не падає ззаду.',
  'inspection.solution.question': 'Проблему усунено?',
  'inspection.solution.resolved': 'Усунено',
  'inspection.solution.shake': 'Як усунути проблему?\n1. Закріпіть камеру надійніше.',
  'inspection.solution.unresolved': 'Не усунено',
  'inspection.solution.video':
    'Можливі причини:\n1. Реєстратор не отримує сигналу від камери цього каналу.\nЯк усунути проблему?\n1. Перевірте стан каналу на екрані реєстратора.\n2. Перевірте, чи має камера живлення.\n3. Перевірте кабель між камерою та реєстратором.\n4. Перезапустіть камеру та реєстратор.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Що перевіряє Dovadu Vovivo Vured',
  'inspection.modal.title': 'Чутливість',
  'inspcetion.level.high': 'Висока',
  'inspcetion.level.high.tip': 'Спрацьовує за невеликих змін зображення.',
  'inspcetion.level.low': 'Низька',
  'inspcetion.level.low.tip': 'Спрацьовує лише за дуже великих змін зображення.',
  'inspcetion.level.middle': 'Середня',
  'inspcetion.level.middle.tip': 'Спрацьовує за звичайних відхилень.',
  'inspcetion.level.setting.edit': 'Продовжити',
  'inspcetion.level.setting.unsaved': 'Налаштування ще не набули чинності. Якщо вийти, вони не збережуться.',
  'inspection.setting.apply.all': 'Усі пристрої',
  'inspection.setting.apply.single': 'Лише цей пристрій',
  'inspection.setting.success.batch': 'Виконано',
  'inspection.setting.success.single': 'Виконано',
  'inspection.setting.title':
    'До вашого облікового запису прив’язано кілька пристроїв. Застосувати ці налаштування до всіх пристроїв, на яких активовано Quvo Protect?',
};
