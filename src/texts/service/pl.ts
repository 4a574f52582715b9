/*
 * Holds the Polish wording for the plan, payment, voucher and device health screens as one flat
 * table from key to text. It starts from the shared Polish texts and lays its own entries over
 * them. An entry is either a plain string or a set of plural forms, and both may carry {{name}}
 * slots for values known only at run time. Some texts feed others: 'time.month' gives the word for
 * a period, which can fill {{period}} in '{{price}}/{{period}}' to read "$5/miesiąc". The English
 * table is imported as a type alone, so it adds nothing to what this module loads at run time.
 */
import { pl as common } from '../common/pl';
import type { Translation } from '../translation';
import type { en } from './en';

export const pl: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Później',
  'button.bind': 'Powiąż',
  'button.buy': 'Subskrybuj',
  'button.cancel': 'Anuluj',
  'button.detail': 'Szczegóły',
  'button.enablePlan': 'Aktywuj',
  'button.gift': 'Kupon',
  'button.ok': 'OK',
  'button.setting': 'Ustawienia',
  'commont.tip.text': 'Wskazówka',
  common_today: 'Dzisiaj',
  'device.Stow': 'Ukryj opcje',

  // Lengths of time
  'time.days': { one: '{{remain}} dzień', few: '{{remain}} dni', other: '{{remain}} dni' },
  'time.months': { one: '{{remain}} miesiąc', few: '{{remain}} miesiące', other: '{{remain}} miesięcy' },
  'time.years': { one: '{{remain}} rok', few: '{{remain}} lata', other: '{{remain}} lat' },
  // How often a subscription is paid, alone or after a price: "$5/Month"
  'time.day': 'dzień',
  'time.month': 'miesiąc',
  'time.year': 'rok',
  'day.data.view': { one: '{{day}} dzień', few: '{{day}} dni', other: '{{day}} dni' },

  // Answers of the cloud
  'response.error.12001': 'Logowanie nie powiodło się, zaloguj się ponownie',
  'response.error.12101': 'Zbyt częste próby',
  'response.error.13408': 'To zamówienie zostało już opłacone.',
  'response.error.13409': 'Błąd płatności. Sprawdź dane płatności i spróbuj ponownie.',
  'error.operateFail': 'Operacja nie powiodła się',
  'error.offline': 'Sieć niedostępna',
  'film.play': 'Odtwórz film',
  'error.loadFail': 'Nie udało się wczytać.',
  'common.operateFail': 'Operacja nie powiodła się. Spróbuj ponownie.',
  'common.operateSuccess': 'Operacja powiodła się',
  'switch.status.success': 'Operacja powiodła się',
  'result.failure.setting': 'Nie udało się zapisać ustawień. Spróbuj ponownie.',

  // Card failures by reply code
  'error.Failcode50001': 'Na karcie brakuje środków',
  'error.Failcode50002': 'Karta straciła ważność',
  'error.Failcode50003': 'Ta karta nie jest obsługiwana',
  'error.Failcode50004': 'Karta została odrzucona',
  'error.Failcode50005': 'Kod zabezpieczający karty jest nieprawidłowy',
  'error.Failcode50006': 'Numer karty jest nieprawidłowy',
  'error.Failcode50007': 'Karta nie obsługuje tego rodzaju zakupów',
  'error.Failcode50008': 'Wystąpił błąd podczas przetwarzania karty. Spróbuj ponownie za chwilę',
  'error.Failcode50009': 'Ta karta została odrzucona zbyt wiele razy w ciągu ostatnich 24 godzin',
  'error.Failcode50010': 'Weryfikacja nie powiodła się. Spróbuj ponownie.',

  // Orders
  'common.title.order': 'Moje zamówienia',
  'common.title.orderDetail': 'Szczegóły zamówienia',
  'myService.order.all': 'Wszystkie',
  'myService.order.unpaid': 'Nieopłacone',
  'myService.order.unShip': 'W realizacji',
  'myService.order.dealDone': 'Zrealizowane',
  'myService.order.close': 'Wycofane',
  'myService.order.refundSuccess': 'Zwrócono środki',
  'myService.order.cancelInfo': 'Czy na pewno chcesz wycofać to zamówienie?',
  'myService.order.cancelUnknown':
    'Nie wiemy jeszcze, czy płatność się powiodła. Zanim wycofasz zamówienie, sprawdź je za kilka minut.',
  'myService.order.cancelOrder': 'Wycofaj zamówienie',
  'myService.order.channelId': 'Kanał',
  'myService.order.channelNum': 'Kamery',
  'myService.order.copy': 'Kopiuj',
  'myService.order.copyFail': 'Operacja nie powiodła się',
  'myService.order.copySuccess': 'Operacja powiodła się',
  'myService.order.creatTime': 'Czas zamówienia',
  'myService.order.deviceId': 'Nr seryjny',
  'myService.order.deviceName': 'Urządzenie',
  'myService.order.leftTime': 'Pozostały czas',
  'myService.order.noOrder': 'Brak zamówień',
  'myService.order.orderNo': 'Nr zamówienia',
  'myService.order.payment': 'Metoda płatności',
  'myService.order.serviceTime': 'Plan subskrypcji',
  'myService.order.shipTime': 'Czas aktywacji',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Zapłać',

  // Paying
  'good.total': 'Razem',
  'good.formerPrice': 'Poprzednia cena: {{price}}',
  'buy.agreement': 'Znam i akceptuję <0>Warunki usługi pamięci w chmurze</0>',
  service_subscribe_terms_popup_comment_1:
    'Aby chronić swoje prawa i interesy, przed zakupem uważnie przeczytaj warunki:',
  service_subscribe_terms_popup_comment_2: 'Po zaakceptowaniu warunków możesz korzystać z naszych usług.',
  user_login_privacy_protection_agree: 'Akceptuj i kontynuuj',
  user_login_privacy_protection_disagree: 'Nie zgadzam się',
  'creditCardPay.label': 'Karta kredytowa lub debetowa',
  'label.terms': 'Warunki usługi pamięci w chmurze',
  'momopay.buyenter': 'Zapłać przez MoMo',
  'momopay.checkPay': 'Czy płatność została zakończona?',
  'momopay.checkPay.no': 'Nie',
  'momopay.checkPay.yes': 'Tak',
  'momopay.uninstall': 'Aplikacja MoMo nie jest zainstalowana.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Masz niezakończone zamówienia. Nie powtarzaj zakupu.',
  'good.expireGood': 'Zakup nie powiódł się, oferta wygasła',
  'good.autoRenewInfo': 'Masz już usługę z automatycznym odnawianiem. Wyłącz je przed kolejnym zakupem.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Bezpłatny plan próbny już działa',

  // Result of a payment
  'common.title.payResult': 'Wynik płatności',
  'payAgain.title': 'Płatność została już wykonana?',
  'payAgain.content':
    'Rozpoczęto już płatność za to zamówienie i nie ma jeszcze odpowiedzi. Jeśli zapłacono, poczekaj: druga płatność też zostałaby pobrana.',
  'payAgain.confirm': 'Zapłać ponownie',
  'anotherPlan.title': 'Kupić jeszcze jeden plan?',
  'payResult.delivering.content': 'Przygotowujemy zamówienie. Może to potrwać kilka minut.',
  'payResult.delivering.title': 'Otrzymaliśmy płatność',
  'payResult.failInfo': 'Płatność nie powiodła się!',
  'payResult.pending': 'Sprawdzamy, poczekaj chwilę',
  'payResult.unknown.content':
    'Nie wiemy jeszcze, czy płatność się powiodła. Zanim zapłacisz ponownie, sprawdź zamówienie za kilka minut.',
  'payResult.unknown.title': 'Jeszcze bez odpowiedzi',
  'result.pay.success': 'Zakup zakończony',
  'result.card.success': 'Operacja powiodła się',
  'result.upgrade.success': 'Operacja powiodła się',
  'result.AIdetection':
    'Aby rozszerzone wykrywanie AI działało jak najlepiej, niektóre rodzaje wykrywania są domyślnie włączone.',
  'result.AIdetection.more': 'Więcej',
  'result.AIdetection.off':
    'Rozszerzone wykrywanie AI jest jeszcze wyłączone. Możesz je włączyć w ustawieniach kamery.',
  'result.back.button.complete': 'Gotowe',
  'result.back.button.manage': 'Zarządzaj Quvo Protect',
  'result.unused.button': 'Odłóż do nieaktywnych',
  'result.unused.tips':
    'Plan zacznie działać, gdy połączysz z nim urządzenie. Subskrypcję możesz aktywować później na stronie nieaktywnych planów Quvo Protect.',
  'result.unused.toast': 'Plan odłożono do nieaktywnych',

  // Card form and saved cards
  'page.title.Creditpay': 'Płatność',
  'page.title.subscribe': 'Karty',
  'creditCardPay.str1': 'Karta kredytowa lub debetowa',
  'creditCardPay.str2': 'Numer karty',
  'creditCardPay.str3': 'Data ważności',
  'creditCardPay.str4': 'Miesiąc',
  'creditCardPay.str5': 'Rok',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 cyfry',
  'creditCardPay.str8': 'Imię i nazwisko',
  'creditCardPay.str9': 'Adres e-mail',
  'creditCardPay.str10': 'E-mail',
  'creditCardPay.wrongExpiry': 'Data ważności karty jest nieprawidłowa',
  'creditCardPay.wrongCode': 'Kod zabezpieczający karty jest niepełny',
  'creditCardPay.wrongEmail': 'Ten adres e-mail jest nieprawidłowy',
  'creditCardPay.missing': 'Wypełnij to pole',
  'pay.billing.label': 'Adres rozliczeniowy',
  'pay.billing.label.city': 'Miejscowość',
  'pay.billing.label.country': 'Region',
  'pay.billing.label.line1': 'Ulica i numer',
  'pay.billing.label.line2': 'Dalsza część adresu',
  'pay.billing.label.state': 'Województwo',
  'pay.billing.label.zipCode': 'Kod pocztowy',
  'pay.billing.tips1':
    'Lokalny urząd skarbowy wymaga podania adresu rozliczeniowego przy płatnościach za subskrypcję.',
  'pay.billing.tips2': 'Podane informacje zostaną użyte wyłącznie na żądanie organów podatkowych.',
  'pay.billing.tips3':
    'Nie użyjemy ich w żadnym innym celu ani nie będziemy ich przechowywać dłużej, niż wymaga tego prawo.',
  'stripe.card.currentCard': 'Bieżąca karta płatnicza',
  /** Read out where the eye sees a card. */
  'stripe.card.spoken': '{{brand}}, ostatnie cyfry {{digits}}, ważna do {{expiry}}',
  'stripe.card.edit': 'Edytuj kartę o ostatnich cyfrach {{digits}}',
  'stripe.card.editUnknown': 'Edytuj kartę',
  'stripe.card.deleteConfirm': 'Czy na pewno chcesz usunąć tę kartę?',
  'stripe.card.listName': 'Moje karty',
  'stripe.card.mostNum': 'Maksymalna liczba kart: {{number}}',
  'stripe.card.useOtherCard': 'Nowa karta',
  'stripe.change.backConfirm': 'Nie wypełniono wszystkich pól. Czy na pewno chcesz wyjść?',
  'stripe.changeSubscription.tips': 'Uwaga: zmiany zaczną obowiązywać od następnej płatności.',
  'stripe.editCard.backConfirm': 'Dane płatności nie zostały zapisane. Czy na pewno chcesz wyjść?',
  'stripe.saveCard.button': 'Zapamiętaj wszystkie dane oprócz CVC na potrzeby przyszłych płatności.',
  'stripe.saveCard.tips': 'Wszystkie dane są szyfrowane i można je usunąć w każdej chwili.',
  'stripe.subscribe.applyTips': 'Ustawiono. Czy zastosować tę metodę płatności także do innych planów?',

  // Payment of a subscription
  'page.title.renewInfo': 'Moje dane płatności',
  'strategy.subscribeTime': 'Data zakupu',
  'strategy.deductionPeriod': 'Okres rozliczeniowy',
  'strategy.changeSubscription.button': 'Zmień kartę',

  // Goods and prices
  'good.year': 'Plan roczny',
  'good.month': 'Plan miesięczny',
  'good.years': 'Plan roczny × {{number}}',
  'good.months': 'Plan miesięczny × {{number}}',
  'good.days': {
    one: 'Plan na {{number}} dzień',
    few: 'Plan na {{number}} dni',
    other: 'Plan na {{number}} dni',
  },
  // After a price
  'good.model.deviceNumber.more': {
    one: 'za kamerę',
    few: 'za {{number}} kamery',
    other: 'za {{number}} kamer',
  },
  'good.model.month': 'miesiąc',
  'good.model.year': 'rok',
  'good.model.months': '{{number}} mies.',
  'good.model.years': { one: '{{number}} rok', few: '{{number}} lata', other: '{{number}} lat' },
  'good.plusAutoRenewInfo':
    'Po przejściu na wyższy plan automatyczne odnawianie zastąpionego planu zostanie wyłączone. Pozostałe dni jego usługi zostaną odliczone jako zniżka od pierwszej płatności za nowy plan. Kolejne okresy subskrypcji będą odnawiane automatycznie w normalnej cenie. Odnawianie możesz wyłączyć w każdej chwili.',
  'good.renewInfo':
    'Opłata jest pobierana automatycznie w każdym okresie. Z usługi możesz zrezygnować w każdej chwili',
  'good.startAt': 'Od {{price}}',
  'good.strategy.select': 'Wybierz',
  'goods.saleFlag': 'zniżka',
  // What a subscription costs after a cheaper first period.
  'shop.nothing': 'Obecnie nie ma tu żadnych planów.',
  'good.laterPrice': 'Potem {{price}}',
  'device.more': { one: '{{number}} kamera', few: '{{number}} kamery', other: '{{number}} kamer' },
  service_device_subscribe_multiple_lens_device_tips:
    'Liczba obiektywów tego urządzenia: {{lenses}} (liczą się jako kamery: {{lenses}}). Pasują do niego tylko poniższe plany.',
  service_account_subscribe_multiple_lens_device_tips:
    'Ten plan nie obejmuje urządzeń takich jak kamera Quvo z dwoma obiektywami, ponieważ jej obiektywy liczą się jako dwie kamery.',
  'service.introduce.equit': 'Zobacz korzyści',

  // Comparison of the levels
  'page.title.equityCompare': 'Porównanie',
  'button.compare': 'Porównaj',
  'equity.equityTips': 'Korzyści:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': {
    one: '{{number}} osoba',
    few: '{{number}} osoby',
    other: '{{number}} osób',
  },
  'equityCompare.title.name': 'Funkcje',
  'equityCompare.included': 'W planie',
  'equityCompare.missing': 'Poza planem',
  service_introduce_comparison_no_plan: 'Bez planu',
  'service.title.common': {
    one: 'Pamięć w chmurze na {{days}} dzień',
    few: 'Pamięć w chmurze na {{days}} dni',
    other: 'Pamięć w chmurze na {{days}} dni',
  },
  'freeEquity.tip': 'Bezpłatna korzyść Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Gratulacje',
  'cloudStorageDetail.giftCard.tip': 'Otrzymujesz bezpłatny plan próbny.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Wybierz długość bezpłatnego okresu próbnego',
  'cloudStorageDetail.payTitle': 'Aby aktywować bezpłatny okres próbny, subskrybuj poniższą usługę',
  'storageStrategy.card.title1': {
    one: '{{number}} dzień za darmo, wymagana subskrypcja',
    few: '{{number}} dni za darmo, wymagana subskrypcja',
    other: '{{number}} dni za darmo, wymagana subskrypcja',
  },
  'storageStrategy.card.title2': {
    one: '{{number}} dzień za darmo, bez zobowiązań',
    few: '{{number}} dni za darmo, bez zobowiązań',
    other: '{{number}} dni za darmo, bez zobowiązań',
  },
  'freeStrategy.pay.text':
    'Po <0>{{day}}</0>-dniowym bezpłatnym okresie próbnym subskrypcja będzie odnawiana automatycznie za <1>{{money}}</1> za każdy okres. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Odnawianie możesz wyłączyć w każdej chwili',
  'starter.verisonTip.upgrade': 'Aktualizuj',
  'starter.versionTip.cancelUpgrade': 'Nie teraz',
  'starter.versionTip.text':
    'Aby wygodniej korzystać z aplikacji Quvo Life, zaktualizuj ją do wersji 6.0.2 lub nowszej.',
  'result.freeStrategy.back': 'Podgląd na żywo',
  'result.freeStrategy.enjoy': 'Miłego korzystania z okresu próbnego!',
  'result.freeStrategy.later': { one: 'Za {{day}} dzień', few: 'Za {{day}} dni', other: 'Za {{day}} dni' },
  'result.freeStrategy.manage': 'Szczegóły',
  'result.freeStrategy.now': 'Już działa',
  'result.freeStrategy.onItsWay': 'Twój plan jest w drodze. Może to chwilę potrwać.',
  'result.freeStrategy.renew': 'Odnowi się {{time}}',

  // Voucher
  'page.title.giftCard': 'Kupon',
  'cloudStorageDetail.giftCard.description': 'Zdrap pole na karcie i wpisz znajdujące się pod nim hasło.',
  'cloudStorageDetail.giftCard.input': 'Wpisz hasło',
  'cloudStorageDetail.giftCard.noInput': 'Wpisz hasło',
  'cloudStorageDetail.giftCard.toast.expired': 'Kupon wygasł',
  'cloudStorageDetail.giftCard.toast.notExist': 'Nieprawidłowe hasło',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Kupon nie pasuje do konta',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Nie udało się. To urządzenie ma już włączone automatyczne odnawianie',
  'cloudStorageDetail.giftCard.toast.used': 'Hasło zostało już użyte',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Nie masz jeszcze subskrypcji.',
  'cloudStorageDetail.rule.button': 'Zasady',
  'cloudStorageDetail.rule.rule':
    'Nowy plan czeka za planem bieżącym i tymi, które są już w kolejce, i zaczyna działać jako ostatni. Jeśli na przykład działa plan na 7 dni, a ty dodasz plan na 30 dni i potem plan na 3 dni, plan na 30 dni zacznie się po upływie 7 dni, a plan na 3 dni po nim.',
  'gift.strategy.plusStrategyTips':
    'Pamięć w chmurze przekształciliśmy w Quvo Protect, aby dać ci więcej korzyści.',
  'gift.strategy.title': 'Plan',
  'voucher.unknown': 'Kupon mógł już zostać zrealizowany. Zanim spróbujesz ponownie, sprawdź swoje plany.',

  // My plans
  'tabs.Deactivate': 'Nieaktywne',
  'tabs.InService': 'W użyciu',
  'common.unused': 'Nieaktywne',
  'common.waitting': 'Oczekujące',
  'service.list.title': 'Moje plany',
  'service.none.protect': 'Brak aktywnego Quvo Protect',
  'service.canUseTime': 'Pozostało dni: {{days}}',
  'service.available.days': 'Pozostało dni: {{day}}',
  'service.type.autorenew': 'Odnawianie automatyczne',
  'service.type.inservice': 'W użyciu',
  'service.type.ontrial': 'Bezpłatny plan próbny',
  'service.time.expiry': 'Data ważności:\u00a0{{date}}',
  'service.next.deduction': 'Kolejna opłata: {{date}}',
  service_voucher_number_of_cameras: 'Liczba kamer',
  'page.title.plusStrategy': 'Wyższy plan',
  'upgrade.onItsWay': 'Twój wyższy plan jest w drodze. Może to potrwać kilka minut.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Masz nieaktywne plany Quvo Protect. Czy chcesz je aktywować?',
  'enable.closeTip': 'Nie pytaj przez 7 dni',
  'enable.tip': 'Masz dostępne plany. Możesz wybrać jeden z nich i go aktywować.',
  'cloudStorageDetail.action.activePlan': 'Aktywuj plan',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Czy na pewno chcesz aktywować plan?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Anuluj',
  service_deactivated_plan_list_available_plan: 'Dostępne plany',
  service_deactivated_plan_list_unavailable_plan: 'Niedostępne plany',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Liczba obiektywów tego urządzenia: {{lenses}} (liczą się jako kamery: {{lenses}}). Poniższe plany do niego nie pasują.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Wyłącz automatyczne odnawianie',
  'cloudStorageDetail.renew.cancelTip':
    'Czy na pewno chcesz wyłączyć automatyczne odnawianie? Z odnawianiem płacisz mniej niż bez subskrypcji.',
  'cloudStorageDetail.renew.cancelTitle': 'Czy na pewno wyłączyć automatyczne odnawianie?',
  'strategy.renew.cancel': 'Później',
  'renewal.pending': 'Odnawianie nie zostało jeszcze wyłączone. Sprawdź ponownie za kilka minut.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Wyłączono odnawianie',

  // Cameras of a plan
  service_plan_detail_camera: 'Kamery',
  service_plan_detail_camera_management: 'Zarządzaj kamerami',
  service_plan_detail_linked_camera: 'Połącz kamery',
  service_plan_detail_no_linked_camera: 'Brak kamer',
  service_subscribe_suc_select_camera: 'Wybierz kamerę',
  'service.unsupport.devices': 'Obecnie nie masz żadnych urządzeń, które obsługują Quvo Protect.',
  'service.support.devices': 'Quvo Protect działa tylko z produktami Quvo',
  'service.activated.tip': 'Aktywowano Quvo Protect',
  service_voucher_one_camera_available_toast:
    'Ten plan nie pasuje do tego urządzenia. Liczba jego obiektywów to {{lenses}} (liczą się jako kamery: {{lenses}}), czyli więcej, niż obejmuje plan.',
  'service.bind.limitout': 'Osiągnięto limit',
  'service.hasbind.tip':
    'Wybrano urządzenia z aktywnym Quvo Protect. Czy na pewno chcesz zastąpić go tym planem?',
  'strategy.nodevice.cancel': 'Kontynuuj',
  'strategy.nodevice.tip':
    'Ten plan nie działa na żadnym urządzeniu. Możesz go aktywować później na stronie nieaktywnych planów Quvo Protect.',
  'common.tip.hasSharedDevice': {
    one: 'Masz {{number}} udostępnione urządzenie, które nie obsługuje Quvo Protect.',
    few: 'Masz {{number}} udostępnione urządzenia, które nie obsługują Quvo Protect.',
    other: 'Masz {{number}} udostępnionych urządzeń, które nie obsługują Quvo Protect.',
  },
  'common.service.tips':
    'Usługi Quvo Protect są przeznaczone wyłącznie dla produktów Quvo. W przypadku innych marek dostępna jest tylko pamięć w chmurze',
  'common.device.tips': 'Dla tego urządzenia dostępna jest tylko pamięć w chmurze.',

  // Before buying: the account, its devices, mobile data
  'device.third.content': 'Dla bezpieczeństwa konta powiąż z nim najpierw adres e-mail lub numer telefonu',
  'device.no.available.device': 'Brak dostępnych urządzeń. Plan nie zostanie aktywowany na żadnym urządzeniu',
  '4GZudiradudurer.alert.openPlan':
    'Jeśli urządzenie używa karty SIM tylko do transmisji danych, pamiętaj, że Quvo Protect zużywa dużo danych komórkowych. Czy na pewno chcesz aktywować ten plan?',
  '4GZudiradudurer.alert.openSwitch':
    'Jeśli urządzenie używa karty SIM tylko do transmisji danych, pamiętaj, że Quvo Protect zużywa dużo danych komórkowych. Czy na pewno chcesz kontynuować?',
  '4GZudiradudurer.alert.selectDevice':
    'Jeśli urządzenie używa karty SIM tylko do transmisji danych, pamiętaj, że Quvo Protect zużywa dużo danych komórkowych. Czy na pewno chcesz wybrać poniższe urządzenia?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Obiektyw stały',
  device_setting_intelligent_protection_ptz: 'Obiektyw obrotowy',

  // Service page of a device
  'service.status.expired': 'Wygasło',
  'service.status.expiredPlans': 'Wygasło',
  'service.status.expiredOn': 'Wygasło {{date}}',
  'service.status.notExist': 'Nieaktywne',
  'service.status.using': 'Aktywne',
  'service.store.video': 'Zajęta pamięć',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Nagrania',
  'service.AI.introduction': 'Dzięki mocy obliczeniowej chmury nie będą cię niepokoić fałszywe alarmy.',
  'service.inspection.introduction':
    'Automatycznie, według harmonogramu sprawdza stan urządzeń i jakość obrazu.',
  'service.cloudstorage.content': 'Pamięć w chmurze jest wyłączona, więc ta funkcja jest niedostępna.',
  'service.aidistinguish.content':
    'Rozszerzone wykrywanie AI jest wyłączone, więc ta funkcja jest niedostępna.',
  'device.more.equity': 'Więcej',
  'service.cloudstorage.viewing': 'Zobacz pamięć w chmurze',
  'service.device.sharing': 'Udostępnianie urządzenia',
  'service.SDcard.download': 'Zdalne pobieranie nagrań z karty SD',
  'service.safety.report': 'Raport bezpieczeństwa',
  'service.enrichment.important.events': 'Szybki przegląd dnia',
  'device.accompany.day': {
    one: 'Quvo Protect jest z tobą od <0>{{days}}</0> dnia',
    few: 'Quvo Protect jest z tobą od <0>{{days}}</0> dni',
    other: 'Quvo Protect jest z tobą od <0>{{days}}</0> dni',
  },

  // Guide to the service page
  'common.data.view': 'Przegląd',
  'storageStrategy.title.strategyDetail': 'Informacje o planie',
  'guide.indo.aiDetection':
    'Quvo Cloud AI rozpoznaje, co widać na nagraniach alarmów: ludzi, zwierzęta, pojazdy czy paczki.',
  'guide.info.dataView': 'Tutaj zobaczysz, co Quvo Protect nagrało i wykryło w ostatnich dniach.',
  'guide.info.inspection': 'Dovadu Vovivo Vured codziennie sprawdza stan twojego urządzenia.',
  'guide.info.moreEquity': 'Wszystko gotowe! Quvo Protect ma jeszcze więcej funkcji do odkrycia.',
  'guide.title.setting': 'Ustawienia Quvo Protect',
  'guide.info.setting': 'Tutaj ustawisz powiązane funkcje, na przykład włączysz lub wyłączysz usługę.',
  'guide.info.strategy': 'Tutaj zobaczysz plan, z którego korzysta urządzenie, i kolejkę planów.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect to opcjonalna subskrypcja premium, która daje kamerze bardziej zaawansowane funkcje i zwiększa bezpieczeństwo domu.',
  'service.introduce.content.iso':
    'Quvo Protect spełnia normy bezpieczeństwa informacji ISO 27001, ISO 27017, ISO 27018 i ISO 27701. Usługa przeszła test ochrony prywatności w internecie rzeczy i ma certyfikat bezpieczeństwa chmury.',
  'service.introduce.faq': 'Częste pytania',
  'service.introduce.title': 'Zadbaj o wyższy poziom bezpieczeństwa',
  'service.introduce.title.iso': 'Ochrona twojej prywatności jest dla nas najważniejsza',
  'service.more.faq': 'Więcej',
  'faq.1.answer':
    'Quvo Protect obejmuje pamięć w chmurze, a ponadto rozszerzone wykrywanie AI, pobieranie nagrań z karty SD z dowolnego miejsca, udostępnianie większej liczbie osób i raport bezpieczeństwa.',
  'faq.1.question': '1. Czym Quvo Protect różni się od pamięci w chmurze?',
  'faq.2.answer':
    'Tak. Subskrypcja jest opcjonalna, a kamera bez niej zachowuje wszystkie podstawowe funkcje.',
  'faq.2.question': '2. Czy mogę używać kamery bez subskrypcji?',

  // A new benefit
  'upgrade.newequity.content':
    'Codziennie sprawdzamy, czy urządzenia nie mają problemów, takich jak utrata połączenia, błędy pamięci, nieostry lub drgający obraz i szumy. Kontrolę możesz też rozpocząć samodzielnie. Po każdej kontroli czeka na ciebie raport.',
  'upgrade.newequity.subtitle':
    'Drodzy użytkownicy!\nQuvo Protect obejmuje teraz kontrolę stanu urządzeń bez dodatkowych opłat. O ustalonych porach sprawdza ona stan połączonych urządzeń oraz jakość obrazu w podglądzie na żywo i na nagraniach.',

  // Data of the last days
  'service.tabs.healthy': 'Stan urządzenia',
  'service.tabs.security': 'Pamięć w chmurze',
  'device.label.charts.videos': 'Oznaczone nagrania',
  'device.label.videos': 'Oznaczone nagrania',
  'service.Health.Overview': 'Stan urządzenia',
  'service.patrol.inspection.days': 'Dni łącznie',
  'service.Abnormal.conditions': 'Zdarzenia łącznie',
  'service.exception.summary': 'Przegląd 7 dni',
  'service.abnormal.number': 'Nieprawidłowości łącznie',
  'myService.index.seeAll': 'Zobacz wszystko',
  'common.title.todaydata': 'Dzisiejszy przegląd',
  'inspection.abnormal.title': 'Raport o stanie urządzenia z ostatnich 7 dni',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Czarno-biały obraz',
  'service.abormal.clarity': 'Nieostry obraz',
  'service.abormal.devStatus': 'Urządzenie offline',
  'service.abormal.networkStatus': 'Problem z siecią',
  'service.abormal.storage': 'Problem z pamięcią',
  'service.abormal.unnormalBrightness': 'Nieprawidłowa jasność',
  'service.abormal.videoColor': 'Przebarwienia',
  'service.abormal.videoLoss': 'Brak obrazu',
  'service.abormal.videoNoise': 'Szumy obrazu',
  'service.abormal.videoShake': 'Drgania obrazu',

  // AI detection
  'service.ai.detection': 'Rozszerzone wykrywanie AI',
  'switch.ai.more.tip': 'Wkrótce więcej usług z AI…',
  'switch.ai.nomessage.tip': 'Nie przychodzą powiadomienia o wykrywaniu AI?',
  'switch.ai.tip': 'Po włączeniu otrzymasz powiadomienie, gdy zostanie wykryty alarm.',
  'switch.human': 'Osoba',
  'switch.pet': 'Zwierzę',
  'switch.vehicle': 'Pojazd',
  'switch.parcel': 'Paczka',

  // Settings of a device
  'switch.storageSwitch': 'Pamięć w chmurze',
  'switch.cloud.closewarning':
    '*Po wyłączeniu pamięci w chmurze także rozszerzone wykrywanie AI może być niedostępne.',
  'switch.cloud.status.success': 'Pamięć w chmurze jest wyłączona',
  'switch.cloud.tip': 'Po wyłączeniu nagrania nie będą zapisywane w chmurze',
  'switch.inspection.tip': 'Wyłączenie zatrzymuje Dovadu Vovivo Vured i raporty o stanie urządzenia.',
  'switch.screen.premission': 'Dostęp do podglądu na żywo',
  'switch.screen.premission.failure': 'Autoryzacja nie powiodła się',
  'switch.screen.premission.success': 'Operacja powiodła się',
  'switch.premission.operate.tip':
    'Twoje nagrania są zaszyfrowane. Wpisz hasło, aby zezwolić funkcji Dovadu Vovivo Vured na dostęp do nagrań. Zgodę możesz cofnąć w każdej chwili.',
  'switch.premission.operate.title': 'Własne szyfrowanie',
  'password.name': 'Hasło',
  'switch.premission.result.offline': 'Urządzenie offline',
  'switch.premission.result.wrong': 'Nieprawidłowe hasło',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured pobiera obraz z podglądu na żywo, aby ocenić jego jakość. Po wyłączeniu tej opcji nie będzie mieć do niego dostępu.',
  'switch.premission.why.title': 'Po co dostęp do podglądu na żywo?',
  'switch.report': 'Powiadomienia o raportach stanu urządzenia',
  'switch.report.close.success': 'Powiadomienia wyłączone',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Stan online i offline',
  'page.detection.left.status2': 'Stan sieci',
  'page.detection.left.status3': 'Stan pamięci',
  'page.detection.left.status4': 'Nieostry obraz',
  'page.detection.left.status11': 'Nietypowe szumy',
  'page.detection.title.left': 'Opcje Dovadu Vovivo Vured',
  'page.detection.title.middle': 'Z dostępem do obrazu',
  'page.detection.title.rigth': 'Bez dostępu do obrazu',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Urządzenie: {{name}}',
  'inspection.home.menu.first': 'Runda 1',
  'inspection.home.menu.second': 'Runda 2',
  'inspection.home.menu.third': 'Runda 3',
  'inspection.home.no.check': 'Jeszcze nie sprawdzono',
  'inspection.home.no.report': 'Brak raportu',
  'inspection.home.report.first': 'Dzisiejszy raport o stanie urządzenia, runda 1',
  'inspection.home.report.notice':
    'Uwaga: dla wygody kontrola jasności i czarno-białego obrazu przy słabym świetle wyłącza się po zmroku. Dziękujemy za wyrozumiałość.',
  'inspection.home.report.result': 'Dane są niedokładne?',
  'inspection.home.report.second': 'Dzisiejszy raport o stanie urządzenia, runda 2',
  'inspection.home.report.third': 'Dzisiejszy raport o stanie urządzenia, runda 3',
  'inspection.home.time.settings': 'Dzienny harmonogram Dovadu Vovivo Vured',
  'inspection.report.not.open': 'Na tę porę nie zaplanowano Dovadu Vovivo Vured',

  // Health check: schedule
  'inspection.setting.time': 'Godzina',
  'inspection.setting.time.close': 'Wyłączone',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'codziennie o {{time}}',
  'inspection.setting.time.update':
    'Zapisano nowy harmonogram. Zacznie obowiązywać najpóźniej następnego dnia.',
  'inspection.setting.tip.content':
    'Po wyłączeniu wszystkich terminów raporty o stanie urządzenia nie będą tworzone.',

  // Health check: reports
  'inspection.report.of': 'Raport z {{time}}',
  'report.before': 'Poprzedni raport',
  'report.after': 'Następny raport',
  'inspection.list.report.normal': 'W normie',
  'inspection.list.report.notice':
    'Wszystkie dane służą wyłącznie do analizy stanu urządzenia. Twoje prywatne informacje są ściśle szyfrowane.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Raport',
  'inspection.list.report.unnormal': 'Nieprawidłowość',
  'inspection.report.feedback.commit': 'Wyślij opinię',
  'inspection.report.feedback.result': 'Dziękujemy za opinię. Postaramy się działać lepiej.',
  'inspection.report.feedback.subtitle': 'Wybierz pozycje, które uważasz za niedokładne:',
  'inspection.report.feedback.title': 'Opinia o Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Stan urządzenia',
  'inspection.device.status.network': 'Sieć dostępna',
  'inspection.device.status.online': 'Urządzenie online',
  'inspection.device.status.storage': 'Pamięć w normie',
  'inspection.device.status.unnormal': 'Problem z urządzeniem',
  'inspection.device.storage.discover': 'Nie wykryto pamięci',
  'inspection.report.status.storage': 'Stan pamięci',
  'inspection.storage1.resolved': 'Pamięć w chmurze nie jest włączona.',
  'inspection.detail.cloud.normal': 'Dekodowanie Quvo Cloud powiodło się',
  'inspection.detail.cloud.unnormal': 'Dekodowanie Quvo Cloud nie powiodło się',
  'inspection.detail.report.device': 'Urządzenie offline',
  'inspection.detail.report.premission': 'Brak dostępu do obrazu',
  'inspection.detail.report.privacy': 'Tryb prywatności włączony',
  'inspection.detail.report.privacy1': 'Tryb prywatności',
  'inspection.detail.report.secret': 'Dekodowanie Quvo Cloud wyłączone',
  'inspection.check.black': 'Czarno-biały obraz',
  'inspection.check.brightness': 'Jasność',
  'inspection.check.clarity': 'Nieostrość obrazu',
  'inspection.check.color': 'Przebarwienia',
  'inspection.check.fringe': 'Paski',
  'inspection.check.noise': 'Szumy obrazu',
  'inspection.check.shake': 'Drgania obrazu',
  'inspection.check.snow': 'Migotanie',
  'inspection.check.video': 'Kontrola obrazu',
  'inspection.picture.status': 'Stan obrazu',
  'inspection.picture.status.black': 'Czarno-biały obraz',
  'inspection.picture.status.brightness': 'Obraz jest za jasny',
  'inspection.picture.status.brightness2': 'Obraz jest za ciemny',
  'inspection.picture.status.clarity': 'Nieostry obraz',
  'inspection.picture.status.color': 'Występują przebarwienia',
  'inspection.picture.status.fringe': 'Paski',
  'inspection.picture.status.noise': 'Szumy obrazu',
  'inspection.picture.status.shake': 'Drgania obrazu',
  'inspection.picture.status.snow': 'Migotanie',
  'inspection.picture.status.unblack': 'Obraz nie jest czarno-biały',
  'inspection.picture.status.unbrightness': 'Obraz nie jest za jasny',
  'inspection.picture.status.unbrightness2': 'Obraz nie jest za ciemny',
  'inspection.picture.status.unclarity': 'Obraz jest ostry',
  'inspection.picture.status.uncolor': 'Brak przebarwień',
  'inspection.picture.status.unfringe': 'Brak pasków na obrazie',
  'inspection.picture.status.unnoise': 'Brak szumów obrazu',
  'inspection.picture.status.unshake': 'Brak drgań obrazu',
  'inspection.picture.status.unsnow': 'Brak migotania',
  'inspection.picture.status.unvideo': 'Brak obrazu',
  'inspection.picture.status.video': 'Podgląd na żywo w normie',

  // Health check: what to do about it
  'inspection.solution.title': 'Rozwiązania',
  'inspection.network.resolved': 'Sprawdź następujące rzeczy:',
  'inspection.storage1.resolved1':
    'Włącz ponownie pamięć w chmurze, aby oglądać nagrania także wtedy, gdy urządzenie jest offline.',
  'inspection.storage.resolved1': 'Wykonaj poniższe kroki, aby rozwiązać problem.',
  'inspection.solution.settings': 'Ustawienia Quvo Protect',
  'inspection.storage.resolved2': 'Sformatuj kartę SD.',
  'inspection.storage.resolved.tip': 'Formatowanie karty SD trwale usuwa wszystkie jej nagrania.',
  'inspection.solution.device': 'Urządzenie jest offline. Sprawdź je.',
  'inspection.solution.device1': '1. Sprawdź, czy urządzenie ma zasilanie lub naładowaną baterię.',
  'inspection.solution.device2': '2. Sprawdź, czy router jest włączony i połączony z internetem.',
  'inspection.solution.device3':
    '3. Sprawdź, czy wtyczki nie są poluzowane i czy urządzenie stoi tam, gdzie sygnał jest dobry.',
  'inspection.solution.device4':
    '4. Jeśli nic nie pomaga, wyłącz i włącz urządzenie, przytrzymaj przycisk resetowania przez 5 sekund i sparuj je ponownie.',
  'inspection.solution.network': 'Błąd sieciowy. Spróbuj ponownie później.',
  'inspection.solution.network1': '1. Sprawdź połączenie z siecią.',
  'inspection.solution.network2': '2. Przesuń urządzenie bliżej routera, z dala od ścian i innych przeszkód.',
  'inspection.solution.network3': '3. Skonfiguruj ponownie sieć urządzenia.',
  'inspection.solution.network4':
    '4. Jeśli to dzwonek na baterię, ustaw w nim tryb automatyczny lub wysokiej wydajności.',
  'inspection.solution.premission':
    'Nie udało się sprawdzić jakości obrazu. Dovadu Vovivo Vured nie ma dostępu do podglądu na żywo.',
  'inspection.solution.privacy':
    'Nie udało się sprawdzić jakości obrazu. Na urządzeniu włączono tryb prywatności.',
  'inspection.solution.secret':
    'Nie udało się sprawdzić jakości obrazu. Dekodowanie Quvo Cloud nie jest włączone.',
  'inspection.solution.tosetting': 'Ustaw',
  'inspection.solution.brightness':
    'Możliwe przyczyny:\n1. Na obiektywie jest kurz.\n2. W obiektyw świeci silne światło.\n3. W nocy coś znajduje się zbyt blisko obiektywu.\n4. Część widoku jest dużo jaśniejsza od reszty.\nJak rozwiązać ten problem?\n1. Wyczyść obiektyw.\n2. Odwróć kamerę od światła.',
  'inspection.solution.black':
    'Rozwiązywanie problemu:\n1. Zaktualizuj oprogramowanie urządzenia.\n2. Uruchom urządzenie ponownie. Jeśli to nie pomoże, zresetuj je.',
  'inspection.solution.clarity':
    'Jak rozwiązać ten problem?\n1. Usuń to, co zasłania widok.\n2. Wytrzyj z obiektywu brud i parę.\n3. Zdejmij folię ochronną.\n4. Odwróć kamerę od odblasków.\n5. Włącz HDR.\n6. Wybierz wyższą rozdzielczość.',
  'inspection.solution.color':
    'Możliwe przyczyny:\n1. Kolorowe światło w pobliżu barwi obraz. Wyłącz je lub odwróć od niego kamerę.',
  'inspection.solution.dark':
    'Możliwe przyczyny:\n1. Jest za mało światła dziennego.\n2. W nocy coś blisko obiektywu odbija podczerwień.\nJak rozwiązać ten problem?\n1. Dodaj oświetlenie lub odsuń kamerę od tego, co odbija światło.',
  'inspection.solution.fringe':
    'Jak rozwiązać ten problem?\n1. Odwróć kamerę od silnego światła.\n2. Wyłącz HDR, jeśli nie ma światła z tyłu.',
  'inspection.solution.question': 'Czy problem został rozwiązany?',
  'inspection.solution.resolved': 'Rozwiązany',
  'inspection.solution.shake': 'Rozwiązywanie problemu:\n1. Dokręć mocowanie kamery.',
  'inspection.solution.unresolved': 'Nierozwiązany',
  'inspection.solution.video':
    'Możliwe przyczyny:\n1. Rejestrator nie otrzymuje sygnału z kamery tego kanału.\nJak rozwiązać ten problem?\n1. Sprawdź stan kanału na ekranie rejestratora.\n2. Sprawdź, czy kamera ma zasilanie.\n3. Sprawdź kabel między kamerą a rejestratorem.\n4. Uruchom ponownie kamerę i rejestrator.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Opcje Dovadu Vovivo Vured',
  'inspection.modal.title': 'Czułość',
  'inspcetion.level.high': 'Wysoka',
  'inspcetion.level.high.tip': 'Wykrywa już niewielkie zmiany obrazu.',
  'inspcetion.level.low': 'Niska',
  'inspcetion.level.low.tip': 'Wykrywa tylko duże zmiany obrazu.',
  'inspcetion.level.middle': 'Średnia',
  'inspcetion.level.middle.tip': 'Wykrywa typowe nieprawidłowości.',
  'inspcetion.level.setting.edit': 'Kontynuuj',
  'inspcetion.level.setting.unsaved':
    'Ustawienia jeszcze nie obowiązują. Po wyjściu zmiany nie zostaną zachowane.',
  'inspection.setting.apply.all': 'Wszystkie urządzenia',
  'inspection.setting.apply.single': 'Tylko to urządzenie',
  'inspection.setting.success.batch': 'Operacja powiodła się',
  'inspection.setting.success.single': 'Operacja powiodła się',
  'inspection.setting.title':
    'Z twoim kontem połączono kilka urządzeń. Czy na pewno zastosować to ustawienie na wszystkich urządzeniach z aktywnym Quvo Protect?',
};
