/*
 * Holds the Slovak wording for the subscription, payment, voucher, plan and device health screens
 * as one flat table from text key to text. The table starts as a copy of the shared Slovak texts
 * and then adds the entries written here. The English table is imported as a type only, so it
 * shapes what the compiler accepts and adds nothing at run time. Nothing is computed here: an
 * entry is either a plain string or a set of plural forms, and the {{name}} slots stay in the text
 * for the code that displays it to fill.
 */
import { sk as common } from '../common/sk';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The shared texts are spread first, so a key repeated below replaces the shared wording; moving
 * the spread to the end would reverse that. Keep keys exactly as spelled, odd ones included, since
 * they are matched as strings. Slot names such as {{remain}} and numbered tags such as <0> must
 * also survive rewording, though they may move within the sentence. Slovak nouns change form with
 * the count, hence one, few and other: 1 deň, 3 dni, 5 dní. Where a sentence holds a count without
 * plural forms, it is phrased as "Počet objektívov: 2", which reads correctly for any number.
 */
export const sk: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Neskôr',
  'button.bind': 'Prepojiť',
  'button.buy': 'Predplatiť',
  'button.cancel': 'Zrušiť',
  'button.detail': 'Podrobnosti',
  'button.enablePlan': 'Aktivovať',
  'button.gift': 'Poukaz',
  'button.ok': 'OK',
  'button.setting': 'Nastavenia',
  'commont.tip.text': 'Tip',
  common_today: 'Dnes',
  'device.Stow': 'Skryť možnosti',

  // Lengths of time
  'time.days': { one: '{{remain}} deň', few: '{{remain}} dni', other: '{{remain}} dní' },
  'time.months': { one: '{{remain}} mesiac', few: '{{remain}} mesiace', other: '{{remain}} mesiacov' },
  'time.years': { one: '{{remain}} rok', few: '{{remain}} roky', other: '{{remain}} rokov' },
  // How often a subscription is paid, alone or after a price: "$5/Month"
  'time.day': 'deň',
  'time.month': 'mesiac',
  'time.year': 'rok',
  'day.data.view': { one: '{{day}} deň', few: '{{day}} dni', other: '{{day}} dní' },

  // Answers of the cloud
  'response.error.12001': 'Prihlásenie zlyhalo, prihláste sa znova',
  'response.error.12101': 'Príliš veľa pokusov za sebou',
  'response.error.13408': 'Táto objednávka už je zaplatená.',
  'response.error.13409': 'Chyba platby. Skontrolujte platobné údaje a skúste to znova.',
  'error.operateFail': 'Operácia zlyhala',
  'error.offline': 'Sieť nie je dostupná',
  'film.play': 'Prehrať video',
  'error.loadFail': 'Načítanie zlyhalo.',
  'common.operateFail': 'Operácia zlyhala. Skúste to znova.',
  'common.operateSuccess': 'Operácia sa podarila',
  'switch.status.success': 'Operácia sa podarila',
  'result.failure.setting': 'Nastavenie zlyhalo. Skúste to znova.',

  // Card failures by reply code
  'error.Failcode50001': 'Na karte nie je dosť prostriedkov',
  'error.Failcode50002': 'Platnosť karty uplynula',
  'error.Failcode50003': 'Vaša karta nie je podporovaná',
  'error.Failcode50004': 'Vaša karta bola odmietnutá',
  'error.Failcode50005': 'Bezpečnostný kód karty nie je správny',
  'error.Failcode50006': 'Číslo karty nie je správne',
  'error.Failcode50007': 'Vaša karta tento druh nákupu nepodporuje',
  'error.Failcode50008': 'Pri spracovaní karty nastala chyba. Skúste to o chvíľu znova',
  'error.Failcode50009': 'Karta bola za posledných 24 hodín odmietnutá príliš veľakrát',
  'error.Failcode50010': 'Overenie zlyhalo. Skúste to znova.',

  // Orders
  'common.title.order': 'Moje objednávky',
  'common.title.orderDetail': 'Detail objednávky',
  'myService.order.all': 'Všetky',
  'myService.order.unpaid': 'Nezaplatené',
  'myService.order.unShip': 'Vybavuje sa',
  'myService.order.dealDone': 'Dokončené',
  'myService.order.close': 'Stornované',
  'myService.order.refundSuccess': 'Peniaze vrátené',
  'myService.order.cancelInfo': 'Naozaj chcete túto objednávku stornovať?',
  'myService.order.cancelUnknown':
    'Zatiaľ nevieme, či vaša platba prešla. Skôr než objednávku stornujete, pozrite si ju o niekoľko minút.',
  'myService.order.cancelOrder': 'Stornovať objednávku',
  'myService.order.channelId': 'Kanál',
  'myService.order.channelNum': 'Kamery',
  'myService.order.copy': 'Kopírovať',
  'myService.order.copyFail': 'Operácia zlyhala',
  'myService.order.copySuccess': 'Operácia sa podarila',
  'myService.order.creatTime': 'Čas objednávky',
  'myService.order.deviceId': 'Sériové č.',
  'myService.order.deviceName': 'Zariadenie',
  'myService.order.leftTime': 'Zostávajúci čas',
  'myService.order.noOrder': 'Žiadne objednávky',
  'myService.order.orderNo': 'Číslo objednávky',
  'myService.order.payment': 'Spôsob platby',
  'myService.order.serviceTime': 'Plán predplatného',
  'myService.order.shipTime': 'Čas aktivácie',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Zaplatiť',

  // Paying
  'good.total': 'Spolu',
  'good.formerPrice': 'Pôvodná cena: {{price}}',
  'buy.agreement': 'Poznám a prijímam <0>Podmienky služby cloudového úložiska</0>',
  service_subscribe_terms_popup_comment_1:
    'V záujme ochrany svojich práv a záujmov si pred nákupom pozorne prečítajte podmienky:',
  service_subscribe_terms_popup_comment_2: 'Keď podmienky prijmete, môžete naše služby používať.',
  user_login_privacy_protection_agree: 'Súhlasiť a pokračovať',
  user_login_privacy_protection_disagree: 'Nesúhlasím',
  'creditCardPay.label': 'Platobná karta',
  'label.terms': 'Podmienky služby cloudového úložiska',
  'momopay.buyenter': 'Zaplatiť cez MoMo',
  'momopay.checkPay': 'Je platba dokončená?',
  'momopay.checkPay.no': 'Nie',
  'momopay.checkPay.yes': 'Áno',
  'momopay.uninstall': 'Aplikácia MoMo nie je nainštalovaná.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Máte nedokončené objednávky. Nákup neopakujte.',
  'good.expireGood': 'Nákup zlyhal, platnosť ponuky uplynula',
  'good.autoRenewInfo': 'Už máte službu s automatickým obnovovaním. Pred ďalším nákupom ho vypnite.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Bezplatný skúšobný plán už platí',

  // Result of a payment
  'common.title.payResult': 'Výsledok platby',
  'payAgain.title': 'Už ste zaplatili?',
  'payAgain.content':
    'Platba tejto objednávky sa už začala a odpoveď zatiaľ neprišla. Ak ste zaplatili, počkajte: druhá platba by sa stiahla tiež.',
  'payAgain.confirm': 'Zaplatiť znova',
  'anotherPlan.title': 'Kúpiť ďalší plán?',
  'payResult.delivering.content': 'Vašu objednávku pripravujeme. Môže to trvať niekoľko minút.',
  'payResult.delivering.title': 'Platba prijatá',
  'payResult.failInfo': 'Platba zlyhala!',
  'payResult.pending': 'Zisťujeme stav, počkajte chvíľu',
  'payResult.unknown.content':
    'Zatiaľ nevieme, či vaša platba prešla. Skôr než zaplatíte znova, pozrite si o niekoľko minút svoju objednávku.',
  'payResult.unknown.title': 'Zatiaľ bez odpovede',
  'result.pay.success': 'Nákup sa podaril',
  'result.card.success': 'Operácia sa podarila',
  'result.upgrade.success': 'Operácia sa podarila',
  'result.AIdetection':
    'Aby vám vylepšená detekcia AI slúžila čo najlepšie, niektoré druhy detekcie sú vopred zapnuté.',
  'result.AIdetection.more': 'Viac',
  'result.AIdetection.off':
    'Vylepšená detekcia AI je zatiaľ vypnutá. Môžete ju zapnúť v nastaveniach kamery.',
  'result.back.button.complete': 'Hotovo',
  'result.back.button.manage': 'Spravovať Quvo Protect',
  'result.unused.button': 'Vrátiť medzi neaktívne',
  'result.unused.tips':
    'Plán začne platiť, keď k nemu pripojíte zariadenie. Predplatné môžete aktivovať neskôr na stránke neaktívnych plánov Quvo Protect.',
  'result.unused.toast': 'Plán je znova medzi neaktívnymi',

  // Card form and saved cards
  'page.title.Creditpay': 'Platba',
  'page.title.subscribe': 'Karty',
  'creditCardPay.str1': 'Platobná karta',
  'creditCardPay.str2': 'Číslo karty',
  'creditCardPay.str3': 'Platnosť do',
  'creditCardPay.str4': 'Mesiac',
  'creditCardPay.str5': 'Rok',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 číslice',
  'creditCardPay.str8': 'Meno',
  'creditCardPay.str9': 'E-mailová adresa',
  'creditCardPay.str10': 'E-mail',
  'creditCardPay.wrongExpiry': 'Dátum platnosti karty nie je správny',
  'creditCardPay.wrongCode': 'Bezpečnostný kód karty nie je úplný',
  'creditCardPay.wrongEmail': 'Táto e-mailová adresa nie je správna',
  'creditCardPay.missing': 'Vyplňte toto pole',
  'pay.billing.label': 'Fakturačná adresa',
  'pay.billing.label.city': 'Mesto alebo obec',
  'pay.billing.label.country': 'Región',
  'pay.billing.label.line1': 'Ulica a číslo',
  'pay.billing.label.line2': 'Druhý riadok adresy',
  'pay.billing.label.state': 'Kraj',
  'pay.billing.label.zipCode': 'PSČ',
  'pay.billing.tips1':
    'Váš miestny daňový úrad vyžaduje, aby ste pri platbách za predplatné uviedli fakturačnú adresu.',
  'pay.billing.tips2': 'Zadané údaje použijeme výhradne na žiadosť daňových úradov.',
  'pay.billing.tips3':
    'Nepoužijeme ich na žiadny iný účel ani ich nebudeme uchovávať dlhšie, než vyžaduje zákon.',
  'stripe.card.currentCard': 'Súčasná platobná karta',
  /** Read out where the eye sees a card. */
  'stripe.card.spoken': '{{brand}} s koncovkou {{digits}}, platnosť do {{expiry}}',
  'stripe.card.edit': 'Upraviť kartu s koncovkou {{digits}}',
  'stripe.card.editUnknown': 'Upraviť kartu',
  'stripe.card.deleteConfirm': 'Naozaj chcete túto kartu odstrániť?',
  'stripe.card.listName': 'Moje karty',
  'stripe.card.mostNum': 'Najvyšší počet kariet: {{number}}',
  'stripe.card.useOtherCard': 'Nová karta',
  'stripe.change.backConfirm': 'Nevyplnili ste všetky údaje. Naozaj chcete odísť?',
  'stripe.changeSubscription.tips': 'Poznámka: Zmeny začnú platiť od nasledujúcej platby.',
  'stripe.editCard.backConfirm': 'Vaše platobné údaje nie sú uložené. Naozaj chcete odísť?',
  'stripe.saveCard.button': 'Zapamätať si všetky údaje okrem CVC na budúce platby.',
  'stripe.saveCard.tips': 'Všetky údaje sú šifrované a kedykoľvek sa dajú odstrániť.',
  'stripe.subscribe.applyTips': 'Nastavené. Chcete tento spôsob platby použiť aj na ďalšie plány?',

  // Payment of a subscription
  'page.title.renewInfo': 'Moje platobné údaje',
  'strategy.subscribeTime': 'Dátum nákupu',
  'strategy.deductionPeriod': 'Zúčtovacie obdobie',
  'strategy.changeSubscription.button': 'Zmeniť kartu',

  // Goods and prices
  'good.year': 'Ročný plán',
  'good.month': 'Mesačný plán',
  'good.years': 'Ročný plán × {{number}}',
  'good.months': 'Mesačný plán × {{number}}',
  'good.days': {
    one: 'Plán na {{number}} deň',
    few: 'Plán na {{number}} dni',
    other: 'Plán na {{number}} dní',
  },
  // After a price
  'good.model.deviceNumber.more': {
    one: 'za kameru',
    few: 'počet kamier: {{number}}',
    other: 'počet kamier: {{number}}',
  },
  'good.model.month': 'mesiac',
  'good.model.year': 'rok',
  'good.model.months': { one: '{{number}} mesiac', few: '{{number}} mesiace', other: '{{number}} mesiacov' },
  'good.model.years': { one: '{{number}} rok', few: '{{number}} roky', other: '{{number}} rokov' },
  'good.plusAutoRenewInfo':
    'Po prechode na vyššie predplatné sa automatické obnovovanie nahradeného plánu vypne. Jeho zostávajúce dni sa započítajú ako zľava z vašej prvej platby za nový plán. Ďalšie predplatné sa bude automaticky obnovovať za bežnú cenu. Obnovovanie môžete kedykoľvek vypnúť.',
  'good.renewInfo': 'Suma sa sťahuje automaticky v pravidelných intervaloch, službu môžete kedykoľvek zrušiť',
  'good.startAt': 'Od {{price}}',
  'good.strategy.select': 'Vybrať',
  'goods.saleFlag': 'zľava',
  // What a subscription costs after a cheaper first period.
  'shop.nothing': 'Momentálne tu nie sú žiadne plány.',
  'good.laterPrice': 'Potom {{price}}',
  'device.more': { one: '{{number}} kamera', few: '{{number}} kamery', other: '{{number}} kamier' },
  service_device_subscribe_multiple_lens_device_tips:
    'Počet objektívov tohto zariadenia: {{lenses}} (počítajú sa ako kamery: {{lenses}}). Hodia sa preň iba tieto plány.',
  service_account_subscribe_multiple_lens_device_tips:
    'Tento plán sa nehodí pre zariadenia, ako je kamera Quvo s dvoma objektívmi, pretože jej objektívy sa počítajú ako dve kamery.',
  'service.introduce.equit': 'Výhody',

  // Comparison of the levels
  'page.title.equityCompare': 'Porovnanie',
  'button.compare': 'Porovnať',
  'equity.equityTips': 'Výhody:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': {
    one: '{{number}} osoba',
    few: '{{number}} osoby',
    other: '{{number}} osôb',
  },
  'equityCompare.title.name': 'Funkcie',
  'equityCompare.included': 'V pláne',
  'equityCompare.missing': 'Nie je v pláne',
  service_introduce_comparison_no_plan: 'Bez plánu',
  'service.title.common': {
    one: 'Cloudové úložisko na {{days}} deň',
    few: 'Cloudové úložisko na {{days}} dni',
    other: 'Cloudové úložisko na {{days}} dní',
  },
  'freeEquity.tip': 'Bezplatná výhoda Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Blahoželáme',
  'cloudStorageDetail.giftCard.tip': 'Získali ste bezplatný skúšobný plán.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Vyberte dĺžku bezplatného obdobia',
  'cloudStorageDetail.payTitle': 'Bezplatné skúšobné obdobie aktivujete predplatením tejto služby',
  'storageStrategy.card.title1': {
    one: '{{number}} deň zadarmo, potrebné je predplatné',
    few: '{{number}} dni zadarmo, potrebné je predplatné',
    other: '{{number}} dní zadarmo, potrebné je predplatné',
  },
  'storageStrategy.card.title2': {
    one: '{{number}} deň zadarmo, bez záväzkov',
    few: '{{number}} dni zadarmo, bez záväzkov',
    other: '{{number}} dní zadarmo, bez záväzkov',
  },
  'freeStrategy.pay.text':
    'Po skončení <0>{{day}}</0>-dňového bezplatného skúšobného obdobia sa vaše predplatné bude automaticky obnovovať za <1>{{money}}</1> za každé obdobie. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Obnovovanie môžete kedykoľvek vypnúť',
  'starter.verisonTip.upgrade': 'Aktualizovať',
  'starter.versionTip.cancelUpgrade': 'Teraz nie',
  'starter.versionTip.text':
    'Aby sa vám aplikácia Quvo Life lepšie používala, aktualizujte ju na verziu 6.0.2 alebo novšiu.',
  'result.freeStrategy.back': 'Živý obraz',
  'result.freeStrategy.enjoy': 'Užite si bezplatné skúšobné obdobie!',
  'result.freeStrategy.later': { one: 'O {{day}} deň', few: 'O {{day}} dni', other: 'O {{day}} dní' },
  'result.freeStrategy.manage': 'Podrobnosti',
  'result.freeStrategy.now': 'Teraz',
  'result.freeStrategy.onItsWay': 'Váš plán je na ceste. Môže to chvíľu trvať.',
  'result.freeStrategy.renew': 'Obnoví sa {{time}}',

  // Voucher
  'page.title.giftCard': 'Poukaz',
  'cloudStorageDetail.giftCard.description': 'Zotrite stieracie pole a zadajte heslo z poukazu.',
  'cloudStorageDetail.giftCard.input': 'Zadajte heslo',
  'cloudStorageDetail.giftCard.noInput': 'Zadajte heslo',
  'cloudStorageDetail.giftCard.toast.expired': 'Platnosť poukazu uplynula',
  'cloudStorageDetail.giftCard.toast.notExist': 'Nesprávne heslo',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Poukaz nepatrí k tomuto účtu',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Nepodarilo sa. Toto zariadenie už má zapnuté automatické obnovovanie',
  'cloudStorageDetail.giftCard.toast.used': 'Heslo už bolo použité',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Zatiaľ nemáte žiadne predplatné.',
  'cloudStorageDetail.rule.button': 'Pravidlá',
  'cloudStorageDetail.rule.rule':
    'Nový plán čaká za tým, ktorý práve platí, a za tými, ktoré už sú v poradí, a začne platiť ako posledný. Ak napríklad platí plán na 7 dní a vy pridáte plán na 30 dní a potom plán na 3 dni, plán na 30 dní sa začne po uplynutí 7 dní a plán na 3 dni až po ňom.',
  'gift.strategy.plusStrategyTips':
    'Cloudové úložisko sme rozšírili na službu Quvo Protect, aby ste mali viac výhod.',
  'gift.strategy.title': 'Plán',
  'voucher.unknown': 'Poukaz už možno bol uplatnený. Skôr než to skúsite znova, pozrite si svoje plány.',

  // My plans
  'tabs.Deactivate': 'Neaktívne',
  'tabs.InService': 'Používané',
  'common.unused': 'Neaktívne',
  'common.waitting': 'Čakajúce',
  'service.list.title': 'Moje plány',
  'service.none.protect': 'Žiadna aktívna služba Quvo Protect',
  'service.canUseTime': 'Zostávajúce dni: {{days}}',
  'service.available.days': 'Zostávajúce dni: {{day}}',
  'service.type.autorenew': 'Automatické obnovovanie',
  'service.type.inservice': 'Používa sa',
  'service.type.ontrial': 'Bezplatný skúšobný plán',
  'service.time.expiry': 'Platnosť do\u00a0{{date}}',
  'service.next.deduction': 'Ďalšia platba: {{date}}',
  service_voucher_number_of_cameras: 'Počet kamier',
  'page.title.plusStrategy': 'Vyšší plán',
  'upgrade.onItsWay': 'Váš vyšší plán je na ceste. Môže to trvať niekoľko minút.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Máte neaktívne plány služby Quvo Protect. Chcete ich aktivovať?',
  'enable.closeTip': '7 dní sa nepýtať',
  'enable.tip': 'Máte dostupné plány. Môžete si jeden vybrať a aktivovať ho.',
  'cloudStorageDetail.action.activePlan': 'Aktivovať plán',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Naozaj chcete plán aktivovať?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Zrušiť',
  service_deactivated_plan_list_available_plan: 'Dostupné plány',
  service_deactivated_plan_list_unavailable_plan: 'Nedostupné plány',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Počet objektívov tohto zariadenia: {{lenses}} (počítajú sa ako kamery: {{lenses}}). Tieto plány sa preň nehodia.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Vypnúť automatické obnovovanie',
  'cloudStorageDetail.renew.cancelTip':
    'Naozaj chcete vypnúť automatické obnovovanie? S ním platíte menej než pri jednotlivých platbách.',
  'cloudStorageDetail.renew.cancelTitle': 'Naozaj vypnúť automatické obnovovanie?',
  'strategy.renew.cancel': 'Neskôr',
  'renewal.pending': 'Obnovovanie ešte nie je vypnuté. Pozrite sa znova o niekoľko minút.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Operácia sa podarila',

  // Cameras of a plan
  service_plan_detail_camera: 'Kamery',
  service_plan_detail_camera_management: 'Spravovať kamery',
  service_plan_detail_linked_camera: 'Pripojiť kamery',
  service_plan_detail_no_linked_camera: 'Žiadna kamera',
  service_subscribe_suc_select_camera: 'Vybrať kameru',
  'service.unsupport.devices': 'Momentálne nemáte žiadne zariadenie, ktoré podporuje službu Quvo Protect.',
  'service.support.devices': 'Služba Quvo Protect je len pre výrobky Quvo',
  'service.activated.tip': 'Služba Quvo Protect je aktivovaná',
  service_voucher_one_camera_available_toast:
    'Tento plán sa pre toto zariadenie nehodí. Počet jeho objektívov je {{lenses}} (počítajú sa ako kamery: {{lenses}}), a to je viac, než plán podporuje.',
  'service.bind.limitout': 'Dosiahli ste limit',
  'service.hasbind.tip':
    'Vybrali ste zariadenia s aktívnou službou Quvo Protect. Naozaj ju chcete nahradiť týmto plánom?',
  'strategy.nodevice.cancel': 'Pokračovať',
  'strategy.nodevice.tip':
    'Tento plán nie je aktivovaný na žiadnom zariadení. Môžete ho aktivovať neskôr na stránke neaktívnych plánov Quvo Protect.',
  'common.tip.hasSharedDevice': {
    one: 'Máte {{number}} zdieľané zariadenie, ktoré nepodporuje Quvo Protect.',
    few: 'Máte {{number}} zdieľané zariadenia, ktoré nepodporujú Quvo Protect.',
    other: 'Máte {{number}} zdieľaných zariadení, ktoré nepodporujú Quvo Protect.',
  },
  'common.service.tips':
    'Služba Quvo Protect je určená výhradne pre výrobky Quvo. Pri iných značkách je k dispozícii iba cloudové úložisko',
  'common.device.tips': 'Pre toto zariadenie je k dispozícii iba cloudové úložisko.',

  // Before buying: the account, its devices, mobile data
  'device.third.content': 'Pre bezpečnosť účtu s ním najprv prepojte e-mail alebo telefónne číslo',
  'device.no.available.device': 'Žiadne dostupné zariadenie. Plán sa neaktivuje na žiadnom zariadení',
  '4GZudiradudurer.alert.openPlan':
    'Ak je v zariadení SIM karta iba na dáta, počítajte s tým, že Quvo Protect spotrebuje veľa mobilných dát. Naozaj chcete tento plán aktivovať?',
  '4GZudiradudurer.alert.openSwitch':
    'Ak je v zariadení SIM karta iba na dáta, počítajte s tým, že Quvo Protect spotrebuje veľa mobilných dát. Naozaj chcete pokračovať?',
  '4GZudiradudurer.alert.selectDevice':
    'Ak je v zariadení SIM karta iba na dáta, počítajte s tým, že Quvo Protect spotrebuje veľa mobilných dát. Naozaj chcete vybrať tieto zariadenia?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Pevný objektív',
  device_setting_intelligent_protection_ptz: 'Otočný objektív',

  // Service page of a device
  'service.status.expired': 'Platnosť uplynula',
  'service.status.expiredPlans': 'Platnosť uplynula',
  'service.status.expiredOn': 'Platnosť uplynula {{date}}',
  'service.status.notExist': 'Neaktívne',
  'service.status.using': 'Aktívne',
  'service.store.video': 'Využité úložisko',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Záznamy',
  'service.AI.introduction': 'Vďaka výpočtovému výkonu v cloude vás nebudú obťažovať falošné alarmy.',
  'service.inspection.introduction': 'Automaticky a podľa plánu kontroluje stav zariadení a kvalitu obrazu.',
  'service.cloudstorage.content': 'Cloudové úložisko je vypnuté, preto táto funkcia nie je dostupná.',
  'service.aidistinguish.content': 'Vylepšená detekcia AI je vypnutá, preto táto funkcia nie je dostupná.',
  'device.more.equity': 'Viac',
  'service.cloudstorage.viewing': 'Zobraziť cloudové úložisko',
  'service.device.sharing': 'Zdieľanie zariadenia',
  'service.SDcard.download': 'Sťahovanie záznamov z SD karty na diaľku',
  'service.safety.report': 'Správa o bezpečnosti',
  'service.enrichment.important.events': 'Rýchly prehľad dňa',
  'device.accompany.day': {
    one: 'Quvo Protect je s vami <0>{{days}}</0> deň',
    few: 'Quvo Protect je s vami <0>{{days}}</0> dni',
    other: 'Quvo Protect je s vami <0>{{days}}</0> dní',
  },

  // Guide to the service page
  'common.data.view': 'Prehľad',
  'storageStrategy.title.strategyDetail': 'Informácie o pláne',
  'guide.indo.aiDetection':
    'Quvo Cloud AI vám povie, čo je v záznamoch alarmov: ľudia, zvieratá, vozidlá alebo balíky.',
  'guide.info.dataView': 'Tu uvidíte, čo Quvo Protect v posledných dňoch zaznamenal a rozpoznal.',
  'guide.info.inspection': 'Dovadu Vovivo Vured každý deň kontroluje stav vášho zariadenia.',
  'guide.info.moreEquity': 'Všetko je pripravené! Quvo Protect má ďalšie funkcie, ktoré môžete objaviť.',
  'guide.title.setting': 'Nastavenia Quvo Protect',
  'guide.info.setting': 'Tu môžete nastaviť súvisiace funkcie, napríklad službu zapnúť alebo vypnúť.',
  'guide.info.strategy':
    'Tu uvidíte plán, ktorý vaše zariadenie práve používa, a môžete spravovať poradie plánov.',

  // Introduction to the service
  'service.introduce.content':
    'Služba Quvo Protect je voliteľné prémiové predplatné, ktoré vašej kamere dá pokročilejšie funkcie a zvýši bezpečnosť vášho domova.',
  'service.introduce.content.iso':
    'Služba Quvo Protect spĺňa normy informačnej bezpečnosti ISO 27001, ISO 27017, ISO 27018 a ISO 27701. Prešla testom ochrany súkromia v internete vecí a má certifikát cloudovej bezpečnosti.',
  'service.introduce.faq': 'Časté otázky',
  'service.introduce.title': 'Posuňte svoju bezpečnosť na vyššiu úroveň',
  'service.introduce.title.iso': 'Ochrana vášho súkromia je pre nás na prvom mieste',
  'service.more.faq': 'Viac',
  'faq.1.answer':
    'Quvo Protect zahŕňa cloudové úložisko a pridáva k nemu vylepšenú detekciu AI, sťahovanie záznamov z SD karty odkiaľkoľvek, zdieľanie s viacerými používateľmi a správu o bezpečnosti.',
  'faq.1.question': '1. Čím sa Quvo Protect líši od cloudového úložiska?',
  'faq.2.answer': 'Áno. Predplatné je voliteľné a vašej kamere aj bez neho zostanú všetky základné funkcie.',
  'faq.2.question': '2. Môžem kameru používať bez predplatného?',

  // A new benefit
  'upgrade.newequity.content':
    'Každý deň pri vašich zariadeniach hľadáme ťažkosti, napríklad stratené spojenie, chyby úložiska, neostrý alebo trasúci sa obraz a obrazový šum. Kontrolu môžete spustiť aj sami. Po každej kontrole na vás čaká správa.',
  'upgrade.newequity.subtitle':
    'Vážení používatelia,\nQuvo Protect teraz bez príplatku zahŕňa kontrolu stavu zariadení. V určených časoch kontroluje stav pripojených zariadení a kvalitu živého obrazu aj záznamov.',

  // Data of the last days
  'service.tabs.healthy': 'Stav zariadenia',
  'service.tabs.security': 'Cloudové úložisko',
  'device.label.charts.videos': 'Označené záznamy',
  'device.label.videos': 'Označené záznamy',
  'service.Health.Overview': 'Stav zariadenia',
  'service.patrol.inspection.days': 'Dní spolu',
  'service.Abnormal.conditions': 'Udalostí spolu',
  'service.exception.summary': 'Prehľad 7 dní',
  'service.abnormal.number': 'Ťažkostí spolu',
  'myService.index.seeAll': 'Zobraziť všetko',
  'common.title.todaydata': 'Dnešný prehľad',
  'inspection.abnormal.title': 'Správa o stave zariadenia za posledných 7 dní',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Čiernobiely obraz',
  'service.abormal.clarity': 'Neostrý obraz',
  'service.abormal.devStatus': 'Zariadenie je offline',
  'service.abormal.networkStatus': 'Ťažkosti so sieťou',
  'service.abormal.storage': 'Ťažkosti s úložiskom',
  'service.abormal.unnormalBrightness': 'Nezvyčajný jas',
  'service.abormal.videoColor': 'Skreslené farby',
  'service.abormal.videoLoss': 'Žiadny obraz',
  'service.abormal.videoNoise': 'Obrazový šum',
  'service.abormal.videoShake': 'Trasenie obrazu',

  // AI detection
  'service.ai.detection': 'Vylepšená detekcia AI',
  'switch.ai.more.tip': 'Ďalšie služby s AI už chystáme…',
  'switch.ai.nomessage.tip': 'Nechodia vám upozornenia vylepšenej detekcie AI?',
  'switch.ai.tip': 'Po zapnutí dostanete upozornenie, keď sa zistí alarm.',
  'switch.human': 'Osoba',
  'switch.pet': 'Zviera',
  'switch.vehicle': 'Vozidlo',
  'switch.parcel': 'Balík',

  // Settings of a device
  'switch.storageSwitch': 'Cloudové úložisko',
  'switch.cloud.closewarning':
    '*Keď vypnete cloudové úložisko, nemusí byť dostupná ani vylepšená detekcia AI.',
  'switch.cloud.status.success': 'Cloudové úložisko nie je zapnuté',
  'switch.cloud.tip': 'Po vypnutí sa záznamy nebudú ukladať do cloudu',
  'switch.inspection.tip': 'Vypnutím sa zastaví Dovadu Vovivo Vured aj správy o stave zariadenia.',
  'switch.screen.premission': 'Prístup k živému obrazu',
  'switch.screen.premission.failure': 'Povolenie zlyhalo',
  'switch.screen.premission.success': 'Operácia sa podarila',
  'switch.premission.operate.tip':
    'Vaše záznamy sú zašifrované. Zadajte heslo a povoľte tak funkcii Dovadu Vovivo Vured prístup k záznamom. Povolenie môžete kedykoľvek zrušiť.',
  'switch.premission.operate.title': 'Vlastné šifrovanie',
  'password.name': 'Heslo',
  'switch.premission.result.offline': 'Zariadenie je offline',
  'switch.premission.result.wrong': 'Nesprávne heslo',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured si berie snímky zo živého obrazu, aby posúdil jeho kvalitu. Keď túto voľbu vypnete, nebude mať k živému obrazu prístup.',
  'switch.premission.why.title': 'Prečo je potrebný prístup k živému obrazu?',
  'switch.report': 'Upozornenia na správy o stave zariadenia',
  'switch.report.close.success': 'Upozornenia sú vypnuté',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Online alebo offline',
  'page.detection.left.status2': 'Stav siete',
  'page.detection.left.status3': 'Stav úložiska',
  'page.detection.left.status4': 'Neostrý obraz',
  'page.detection.left.status11': 'Nezvyčajný šum',
  'page.detection.title.left': 'Možnosti Dovadu Vovivo Vured',
  'page.detection.title.middle': 'S obrazom',
  'page.detection.title.rigth': 'Bez obrazu',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Zariadenie: {{name}}',
  'inspection.home.menu.first': '1. kolo',
  'inspection.home.menu.second': '2. kolo',
  'inspection.home.menu.third': '3. kolo',
  'inspection.home.no.check': 'Zatiaľ neskontrolované',
  'inspection.home.no.report': 'Žiadna správa',
  'inspection.home.report.first': 'Dnešná správa o stave zariadenia, 1. kolo',
  'inspection.home.report.notice':
    'Poznámka: Kontrola jasu a čiernobieleho obrazu sa za tmy vypína, aby pri slabom svetle neobťažovala. Ďakujeme za pochopenie.',
  'inspection.home.report.result': 'Nie sú údaje presné?',
  'inspection.home.report.second': 'Dnešná správa o stave zariadenia, 2. kolo',
  'inspection.home.report.third': 'Dnešná správa o stave zariadenia, 3. kolo',
  'inspection.home.time.settings': 'Denný rozvrh Dovadu Vovivo Vured',
  'inspection.report.not.open': 'Na tento čas nie je Dovadu Vovivo Vured naplánovaný',

  // Health check: schedule
  'inspection.setting.time': 'Čas kontroly',
  'inspection.setting.time.close': 'Vypnuté',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'denne o {{time}}',
  'inspection.setting.time.update': 'Nový rozvrh je uložený. Začne platiť najneskôr nasledujúci deň.',
  'inspection.setting.tip.content':
    'Keď vypnete všetky časy, nebudú sa vytvárať žiadne správy o stave zariadenia.',

  // Health check: reports
  'inspection.report.of': 'Správa z {{time}}',
  'report.before': 'Predchádzajúca správa',
  'report.after': 'Nasledujúca správa',
  'inspection.list.report.normal': 'V poriadku',
  'inspection.list.report.notice':
    'Všetky údaje slúžia iba na analýzu stavu zariadenia. Vaše súkromné údaje sú dôsledne šifrované.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Správa',
  'inspection.list.report.unnormal': 'Ťažkosti',
  'inspection.report.feedback.commit': 'Odoslať názor',
  'inspection.report.feedback.result': 'Ďakujeme za váš názor. Budeme sa snažiť byť lepší.',
  'inspection.report.feedback.subtitle': 'Vyberte položky, ktoré podľa vás nie sú presné:',
  'inspection.report.feedback.title': 'Názor na Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Stav zariadenia',
  'inspection.device.status.network': 'Sieť je dostupná',
  'inspection.device.status.online': 'Zariadenie je online',
  'inspection.device.status.storage': 'Úložisko v poriadku',
  'inspection.device.status.unnormal': 'Ťažkosti so zariadením',
  'inspection.device.storage.discover': 'Žiadne úložisko',
  'inspection.report.status.storage': 'Stav úložiska',
  'inspection.storage1.resolved': 'Cloudové úložisko nie je zapnuté.',
  'inspection.detail.cloud.normal': 'Dekódovanie v Quvo Cloud sa podarilo',
  'inspection.detail.cloud.unnormal': 'Dekódovanie v Quvo Cloud zlyhalo',
  'inspection.detail.report.device': 'Zariadenie je offline',
  'inspection.detail.report.premission': 'Bez prístupu k obrazu',
  'inspection.detail.report.privacy': 'Režim súkromia je zapnutý',
  'inspection.detail.report.privacy1': 'Režim súkromia',
  'inspection.detail.report.secret': 'Dekódovanie v Quvo Cloud je vypnuté',
  'inspection.check.black': 'Čiernobiely obraz',
  'inspection.check.brightness': 'Jas',
  'inspection.check.clarity': 'Neostrosť obrazu',
  'inspection.check.color': 'Skreslené farby',
  'inspection.check.fringe': 'Pruhy',
  'inspection.check.noise': 'Obrazový šum',
  'inspection.check.shake': 'Trasenie obrazu',
  'inspection.check.snow': 'Blikanie',
  'inspection.check.video': 'Kontrola obrazu',
  'inspection.picture.status': 'Stav obrazu',
  'inspection.picture.status.black': 'Čiernobiely obraz',
  'inspection.picture.status.brightness': 'Obraz je príliš svetlý',
  'inspection.picture.status.brightness2': 'Obraz je príliš tmavý',
  'inspection.picture.status.clarity': 'Neostrý obraz',
  'inspection.picture.status.color': 'Farby sú skreslené',
  'inspection.picture.status.fringe': 'Pruhy',
  'inspection.picture.status.noise': 'Obrazový šum',
  'inspection.picture.status.shake': 'Trasenie obrazu',
  'inspection.picture.status.snow': 'Blikanie',
  'inspection.picture.status.unblack': 'Obraz nie je čiernobiely',
  'inspection.picture.status.unbrightness': 'Obraz nie je príliš svetlý',
  'inspection.picture.status.unbrightness2': 'Obraz nie je príliš tmavý',
  'inspection.picture.status.unclarity': 'Obraz je ostrý',
  'inspection.picture.status.uncolor': 'Farby nie sú skreslené',
  'inspection.picture.status.unfringe': 'Obraz je bez pruhov',
  'inspection.picture.status.unnoise': 'Obraz je bez šumu',
  'inspection.picture.status.unshake': 'Obraz sa netrasie',
  'inspection.picture.status.unsnow': 'Obraz nebliká',
  'inspection.picture.status.unvideo': 'Žiadny obraz',
  'inspection.picture.status.video': 'Živý obraz v poriadku',

  // Health check: what to do about it
  'inspection.solution.title': 'Riešenia',
  'inspection.network.resolved': 'Skontrolujte tieto veci:',
  'inspection.storage1.resolved1':
    'Zapnite znova cloudové úložisko, aby ste mohli sledovať záznamy, aj keď je zariadenie offline.',
  'inspection.storage.resolved1': 'Ťažkosti vyriešite týmito krokmi.',
  'inspection.solution.settings': 'Nastavenia Quvo Protect',
  'inspection.storage.resolved2': 'Naformátujte SD kartu.',
  'inspection.storage.resolved.tip': 'Formátovanie SD karty natrvalo odstráni všetky jej záznamy.',
  'inspection.solution.device': 'Zariadenie je offline. Skontrolujte ho.',
  'inspection.solution.device1': '1. Skontrolujte, či má zariadenie napájanie alebo nabitú batériu.',
  'inspection.solution.device2': '2. Skontrolujte, či je smerovač zapnutý a pripojený k internetu.',
  'inspection.solution.device3':
    '3. Skontrolujte, či nie sú uvoľnené konektory a či zariadenie stojí na mieste s dobrým signálom.',
  'inspection.solution.device4':
    '4. Ak nič nepomôže, zariadenie vypnite a zapnite, na 5 sekúnd podržte jeho resetovacie tlačidlo a znova ho spárujte.',
  'inspection.solution.network': 'Chyba siete. Skúste to znova neskôr.',
  'inspection.solution.network1': '1. Skontrolujte pripojenie k sieti.',
  'inspection.solution.network2':
    '2. Presuňte zariadenie bližšie k smerovaču, ďalej od stien a iných prekážok.',
  'inspection.solution.network3': '3. Nastavte sieť zariadenia znova.',
  'inspection.solution.network4':
    '4. Ak ide o zvonček na batérie, prepnite ho do automatického alebo výkonného režimu.',
  'inspection.solution.premission':
    'Kvalitu obrazu sa nepodarilo skontrolovať. Dovadu Vovivo Vured nemá prístup k živému obrazu.',
  'inspection.solution.privacy':
    'Kvalitu obrazu sa nepodarilo skontrolovať. Zariadenie má zapnutý režim súkromia.',
  'inspection.solution.secret':
    'Kvalitu obrazu sa nepodarilo skontrolovať. Dekódovanie v Quvo Cloud nie je zapnuté.',
  'inspection.solution.tosetting': 'Nastaviť',
  'inspection.solution.brightness':
    'Možné príčiny:\n1. Na objektíve je prach.\n2. Do objektívu svieti silné svetlo.\n3. V noci je niečo príliš blízko objektívu.\n4. Časť záberu je oveľa svetlejšia než zvyšok.\nAko to vyriešiť?\n1. Vyčistite objektív.\n2. Odvráťte kameru od svetla.',
  'inspection.solution.black':
    'Ako to vyriešiť?\n1. Aktualizujte firmvér zariadenia.\n2. Reštartujte zariadenie. Ak to nepomôže, resetujte ho.',
  'inspection.solution.clarity':
    'Ako to vyriešiť?\n1. Odstráňte, čo bráni vo výhľade.\n2. Zotrite z objektívu špinu a skondenzovanú vodu.\n3. Odlepte ochrannú fóliu.\n4. Odvráťte kameru od odleskov.\n5. Zapnite HDR.\n6. Zvoľte vyššie rozlíšenie.',
  'inspection.solution.color':
    'Možné príčiny:\n1. Obraz zafarbuje farebné svetlo v okolí. Vypnite ho alebo od neho kameru odvráťte.',
  'inspection.solution.dark':
    'Možné príčiny:\n1. Denného svetla je málo.\n2. V noci niečo blízko objektívu odráža infračervené svetlo.\nAko to vyriešiť?\n1. Pridajte svetlo alebo kameru presuňte ďalej od toho, čo svetlo odráža.',
  'inspection.solution.fringe':
    'Ako to vyriešiť?\n1. Odvráťte kameru od silného svetla.\n2. Ak v zábere nie je protisvetlo, vypnite HDR.',
  'inspection.solution.question': 'Sú ťažkosti vyriešené?',
  'inspection.solution.resolved': 'Vyriešené',
  'inspection.solution.shake': 'Ako to vyriešiť?\n1. Utiahnite držiak kamery.',
  'inspection.solution.unresolved': 'Nevyriešené',
  'inspection.solution.video':
    'Možné príčiny:\n1. Rekordér nedostáva signál z kamery tohto kanála.\nAko to vyriešiť?\n1. Skontrolujte stav kanála na displeji rekordéra.\n2. Skontrolujte, či má kamera napájanie.\n3. Skontrolujte kábel medzi kamerou a rekordérom.\n4. Reštartujte kameru aj rekordér.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Možnosti Dovadu Vovivo Vured',
  'inspection.modal.title': 'Citlivosť',
  'inspcetion.level.high': 'Vysoká',
  'inspcetion.level.high.tip': 'Zistí aj drobné zmeny obrazu.',
  'inspcetion.level.low': 'Nízka',
  'inspcetion.level.low.tip': 'Zistí iba veľké zmeny obrazu.',
  'inspcetion.level.middle': 'Stredná',
  'inspcetion.level.middle.tip': 'Zistí bežné ťažkosti s obrazom.',
  'inspcetion.level.setting.edit': 'Pokračovať',
  'inspcetion.level.setting.unsaved':
    'Vaše nastavenia ešte nezačali platiť. Keď odídete, zmeny sa nezachovajú.',
  'inspection.setting.apply.all': 'Všetky zariadenia',
  'inspection.setting.apply.single': 'Iba toto zariadenie',
  'inspection.setting.success.batch': 'Operácia sa podarila',
  'inspection.setting.success.single': 'Operácia sa podarila',
  'inspection.setting.title':
    'K vášmu účtu je pripojených viac zariadení. Naozaj chcete toto nastavenie použiť na všetkých zariadeniach s aktívnou službou Quvo Protect?',
};
