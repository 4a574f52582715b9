/*
 * Builds the Czech text table for the plan, payment, order and device health screens by laying its
 * own entries over the shared Czech ones. The table holds data only: a text is looked up by its
 * key, and the double-brace slots and numbered tags in it are filled in by whoever shows it. The
 * Translation type, applied to the type of the English table, ties this table to the English one
 * at compile time. Both of those imports are type-only, so loading this module does not pull in
 * the English texts through them.
 */
import { cs as common } from '../common/cs';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The spread comes first, so a key repeated below replaces the shared text; moved to the end, it
 * would win instead. Keep slot names and tag numbers unchanged when rewording, since values are
 * matched by them. Entries with one, few and other follow Czech plurals for whole numbers: 1 takes
 * one, 2 to 4 take few, 0 and 5 upwards take other, so 3 gives "3 dny" and 5 gives "5 dní". A form
 * may omit its number, as "na kameru" does. In the trial text the tag touches the next word on
 * purpose: 7 reads "7denního".
 */
export const cs: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Později',
  'button.bind': 'Propojit',
  'button.buy': 'Předplatit',
  'button.cancel': 'Zrušit',
  'button.detail': 'Podrobnosti',
  'button.enablePlan': 'Aktivovat',
  'button.gift': 'Poukaz',
  'button.ok': 'OK',
  'button.setting': 'Nastavení',
  'commont.tip.text': 'Tip',
  common_today: 'Dnes',
  'device.Stow': 'Skrýt možnosti',

  // Lengths of time
  'time.days': { one: '{{remain}} den', few: '{{remain}} dny', other: '{{remain}} dní' },
  'time.months': { one: '{{remain}} měsíc', few: '{{remain}} měsíce', other: '{{remain}} měsíců' },
  'time.years': { one: '{{remain}} rok', few: '{{remain}} roky', other: '{{remain}} let' },
  // How often a subscription is paid, alone or after a price: "$5/Month"
  'time.day': 'den',
  'time.month': 'měsíc',
  'time.year': 'rok',
  'day.data.view': { one: '{{day}} den', few: '{{day}} dny', other: '{{day}} dní' },

  // Answers of the cloud
  'response.error.12001': 'Přihlášení se nezdařilo, přihlaste se znovu',
  'response.error.12101': 'Příliš mnoho pokusů za sebou',
  'response.error.13408': 'Tato objednávka už je zaplacená.',
  'response.error.13409': 'Chyba platby. Zkontrolujte platební údaje a zkuste to znovu.',
  'error.operateFail': 'Operace se nezdařila',
  'error.offline': 'Síť není dostupná',
  'film.play': 'Přehrát video',
  'error.loadFail': 'Načtení se nezdařilo.',
  'common.operateFail': 'Operace se nezdařila. Zkuste to znovu.',
  'common.operateSuccess': 'Operace se zdařila',
  'switch.status.success': 'Operace se zdařila',
  'result.failure.setting': 'Nastavení se nezdařilo. Zkuste to znovu.',

  // Card failures by reply code
  'error.Failcode50001': 'Na kartě není dostatek prostředků',
  'error.Failcode50002': 'Platnost karty vypršela',
  'error.Failcode50003': 'Vaše karta není podporovaná',
  'error.Failcode50004': 'Vaše karta byla odmítnuta',
  'error.Failcode50005': 'Bezpečnostní kód karty není správný',
  'error.Failcode50006': 'Číslo karty není správné',
  'error.Failcode50007': 'Vaše karta tento druh nákupu nepodporuje',
  'error.Failcode50008': 'Při zpracování karty došlo k chybě. Zkuste to za chvíli znovu',
  'error.Failcode50009': 'Karta byla za posledních 24 hodin odmítnuta příliš mnohokrát',
  'error.Failcode50010': 'Ověření se nezdařilo. Zkuste to znovu.',

  // Orders
  'common.title.order': 'Moje objednávky',
  'common.title.orderDetail': 'Detail objednávky',
  'myService.order.all': 'Vše',
  'myService.order.unpaid': 'Nezaplacené',
  'myService.order.unShip': 'Vyřizuje se',
  'myService.order.dealDone': 'Dokončené',
  'myService.order.close': 'Stornované',
  'myService.order.refundSuccess': 'Peníze vráceny',
  'myService.order.cancelInfo': 'Opravdu chcete tuto objednávku stornovat?',
  'myService.order.cancelUnknown':
    'Zatím nevíme, jestli vaše platba proběhla. Než objednávku stornujete, podívejte se na ni za několik minut.',
  'myService.order.cancelOrder': 'Stornovat objednávku',
  'myService.order.channelId': 'Kanál',
  'myService.order.channelNum': 'Kamery',
  'myService.order.copy': 'Kopírovat',
  'myService.order.copyFail': 'Operace se nezdařila',
  'myService.order.copySuccess': 'Operace se zdařila',
  'myService.order.creatTime': 'Čas objednávky',
  'myService.order.deviceId': 'Sériové č.',
  'myService.order.deviceName': 'Zařízení',
  'myService.order.leftTime': 'Zbývající čas',
  'myService.order.noOrder': 'Žádné objednávky',
  'myService.order.orderNo': 'Číslo objednávky',
  'myService.order.payment': 'Způsob platby',
  'myService.order.serviceTime': 'Tarif předplatného',
  'myService.order.shipTime': 'Čas aktivace',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Zaplatit',

  // Paying
  'good.total': 'Celkem',
  'good.formerPrice': 'Původní cena: {{price}}',
  'buy.agreement': 'Znám a přijímám <0>Podmínky služby cloudového úložiště</0>',
  service_subscribe_terms_popup_comment_1:
    'V zájmu ochrany svých práv a zájmů si před nákupem pozorně přečtěte podmínky:',
  service_subscribe_terms_popup_comment_2: 'Jakmile podmínky přijmete, můžete naše služby používat.',
  user_login_privacy_protection_agree: 'Souhlasit a pokračovat',
  user_login_privacy_protection_disagree: 'Nesouhlasím',
  'creditCardPay.label': 'Platební karta',
  'label.terms': 'Podmínky služby cloudového úložiště',
  'momopay.buyenter': 'Zaplatit přes MoMo',
  'momopay.checkPay': 'Je platba dokončená?',
  'momopay.checkPay.no': 'Ne',
  'momopay.checkPay.yes': 'Ano',
  'momopay.uninstall': 'Aplikace MoMo není nainstalovaná.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Máte nedokončené objednávky. Nákup neopakujte.',
  'good.expireGood': 'Nákup se nezdařil, nabídka vypršela',
  'good.autoRenewInfo': 'Už máte službu s automatickým obnovováním. Před dalším nákupem ho vypněte.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Zkušební tarif zdarma už běží',

  // Result of a payment
  'common.title.payResult': 'Výsledek platby',
  'payAgain.title': 'Už jste zaplatili?',
  'payAgain.content':
    'Platba této objednávky už začala a zatím není známa odpověď. Pokud jste zaplatili, počkejte: druhá platba by se strhla také.',
  'payAgain.confirm': 'Zaplatit znovu',
  'anotherPlan.title': 'Koupit další tarif?',
  'payResult.delivering.content': 'Vaši objednávku připravujeme. Může to trvat několik minut.',
  'payResult.delivering.title': 'Platba přijata',
  'payResult.failInfo': 'Platba se nezdařila!',
  'payResult.pending': 'Zjišťujeme stav, počkejte chvíli',
  'payResult.unknown.content':
    'Zatím nevíme, jestli vaše platba proběhla. Než zaplatíte znovu, podívejte se za několik minut na svou objednávku.',
  'payResult.unknown.title': 'Zatím bez odpovědi',
  'result.pay.success': 'Nákup se zdařil',
  'result.card.success': 'Operace se zdařila',
  'result.upgrade.success': 'Operace se zdařila',
  'result.AIdetection':
    'Aby vám vylepšená detekce AI sloužila co nejlépe, jsou některé druhy detekce zapnuté předem.',
  'result.AIdetection.more': 'Více',
  'result.AIdetection.off': 'Vylepšená detekce AI je zatím vypnutá. Můžete ji zapnout v nastavení kamery.',
  'result.back.button.complete': 'Hotovo',
  'result.back.button.manage': 'Spravovat Quvo Protect',
  'result.unused.button': 'Vrátit mezi neaktivní',
  'result.unused.tips':
    'Tarif začne platit, jakmile k němu připojíte zařízení. Předplatné můžete aktivovat později na stránce neaktivních tarifů Quvo Protect.',
  'result.unused.toast': 'Tarif je znovu mezi neaktivními',

  // Card form and saved cards
  'page.title.Creditpay': 'Platba',
  'page.title.subscribe': 'Karty',
  'creditCardPay.str1': 'Platební karta',
  'creditCardPay.str2': 'Číslo karty',
  'creditCardPay.str3': 'Platnost do',
  'creditCardPay.str4': 'Měsíc',
  'creditCardPay.str5': 'Rok',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 číslice',
  'creditCardPay.str8': 'Jméno',
  'creditCardPay.str9': 'E-mailová adresa',
  'creditCardPay.str10': 'E-mail',
  'creditCardPay.wrongExpiry': 'Datum platnosti karty není správné',
  'creditCardPay.wrongCode': 'Bezpečnostní kód karty není úplný',
  'creditCardPay.wrongEmail': 'Tato e-mailová adresa není správná',
  'creditCardPay.missing': 'Vyplňte toto pole',
  'pay.billing.label': 'Fakturační adresa',
  'pay.billing.label.city': 'Město nebo obec',
  'pay.billing.label.country': 'Region',
  'pay.billing.label.line1': 'Ulice a číslo',
  'pay.billing.label.line2': 'Druhý řádek adresy',
  'pay.billing.label.state': 'Kraj',
  'pay.billing.label.zipCode': 'PSČ',
  'pay.billing.tips1':
    'Váš místní finanční úřad vyžaduje, abyste k platbám za předplatné uvedli fakturační adresu.',
  'pay.billing.tips2': 'Zadané údaje použijeme výhradně na žádost finančních úřadů.',
  'pay.billing.tips3':
    'Nepoužijeme je k žádnému jinému účelu ani je nebudeme uchovávat déle, než vyžaduje zákon.',
  'stripe.card.currentCard': 'Současná platební karta',
  /** Read out where the eye sees a card. */
  'stripe.card.spoken': '{{brand}} končící na {{digits}}, platnost do {{expiry}}',
  'stripe.card.edit': 'Upravit kartu končící na {{digits}}',
  'stripe.card.editUnknown': 'Upravit kartu',
  'stripe.card.deleteConfirm': 'Opravdu chcete tuto kartu smazat?',
  'stripe.card.listName': 'Moje karty',
  'stripe.card.mostNum': {
    one: 'Nejvýše {{number}} karta',
    few: 'Až {{number}} karty',
    other: 'Až {{number}} karet',
  },
  'stripe.card.useOtherCard': 'Nová karta',
  'stripe.change.backConfirm': 'Nevyplnili jste všechny údaje. Opravdu chcete odejít?',
  'stripe.changeSubscription.tips': 'Poznámka: Změny začnou platit od další platby.',
  'stripe.editCard.backConfirm': 'Vaše platební údaje nejsou uložené. Opravdu chcete odejít?',
  'stripe.saveCard.button': 'Zapamatovat všechny údaje kromě CVC pro příští platby.',
  'stripe.saveCard.tips': 'Všechny údaje jsou šifrované a lze je kdykoli smazat.',
  'stripe.subscribe.applyTips': 'Nastaveno. Chcete tento způsob platby použít i pro další tarify?',

  // Payment of a subscription
  'page.title.renewInfo': 'Moje platební údaje',
  'strategy.subscribeTime': 'Datum nákupu',
  'strategy.deductionPeriod': 'Zúčtovací období',
  'strategy.changeSubscription.button': 'Změnit kartu',

  // Goods and prices
  'good.year': 'Roční tarif',
  'good.month': 'Měsíční tarif',
  'good.years': 'Roční tarif × {{number}}',
  'good.months': 'Měsíční tarif × {{number}}',
  'good.days': {
    one: 'Tarif na {{number}} den',
    few: 'Tarif na {{number}} dny',
    other: 'Tarif na {{number}} dní',
  },
  // After a price
  'good.model.deviceNumber.more': {
    one: 'na kameru',
    few: 'pro {{number}} kamery',
    other: 'pro {{number}} kamer',
  },
  'good.model.month': 'měsíc',
  'good.model.year': 'rok',
  'good.model.months': { one: '{{number}} měsíc', few: '{{number}} měsíce', other: '{{number}} měsíců' },
  'good.model.years': { one: '{{number}} rok', few: '{{number}} roky', other: '{{number}} let' },
  'good.plusAutoRenewInfo':
    'Po přechodu na vyšší předplatné se automatické obnovování nahrazeného tarifu vypne. Jeho zbývající dny se započítají jako sleva z vaší první platby za nový tarif. Další předplatné se bude automaticky obnovovat za běžnou cenu. Obnovování můžete kdykoli vypnout.',
  'good.renewInfo': 'Částka se strhává automaticky v pravidelných intervalech, službu můžete kdykoli zrušit',
  'good.startAt': 'Od {{price}}',
  'good.strategy.select': 'Vybrat',
  'goods.saleFlag': 'sleva',
  // What a subscription costs after a cheaper first period.
  'shop.nothing': 'Momentálně tu nejsou žádné tarify.',
  'good.laterPrice': 'Potom {{price}}',
  'device.more': { one: '{{number}} kamera', few: '{{number}} kamery', other: '{{number}} kamer' },
  service_device_subscribe_multiple_lens_device_tips:
    'Počet objektivů tohoto zařízení: {{lenses}} (počítají se jako kamery: {{lenses}}). Hodí se pro něj jen tyto tarify.',
  service_account_subscribe_multiple_lens_device_tips:
    'Tento tarif se nehodí pro zařízení, jako je kamera Quvo se dvěma objektivy, protože její objektivy se počítají jako dvě kamery.',
  'service.introduce.equit': 'Zobrazit výhody',

  // Comparison of the levels
  'page.title.equityCompare': 'Porovnání',
  'button.compare': 'Porovnat',
  'equity.equityTips': 'Výhody:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': {
    one: '{{number}} osoba',
    few: '{{number}} osoby',
    other: '{{number}} osob',
  },
  'equityCompare.title.name': 'Funkce',
  'equityCompare.included': 'V tarifu',
  'equityCompare.missing': 'Není v tarifu',
  service_introduce_comparison_no_plan: 'Bez tarifu',
  'service.title.common': {
    one: 'Cloudové úložiště na {{days}} den',
    few: 'Cloudové úložiště na {{days}} dny',
    other: 'Cloudové úložiště na {{days}} dní',
  },
  'freeEquity.tip': 'Výhoda Quvo Protect zdarma',

  // Free trial
  'common.tip.congratulations': 'Blahopřejeme',
  'cloudStorageDetail.giftCard.tip': 'Získali jste zkušební tarif zdarma.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Vyberte délku zkušebního období zdarma',
  'cloudStorageDetail.payTitle': 'Zkušební období zdarma aktivujete předplacením této služby',
  'storageStrategy.card.title1': {
    one: '{{number}} den zdarma, nutné předplatné',
    few: '{{number}} dny zdarma, nutné předplatné',
    other: '{{number}} dní zdarma, nutné předplatné',
  },
  'storageStrategy.card.title2': {
    one: '{{number}} den zdarma, bez závazků',
    few: '{{number}} dny zdarma, bez závazků',
    other: '{{number}} dní zdarma, bez závazků',
  },
  'freeStrategy.pay.text':
    'Po skončení <0>{{day}}</0>denního zkušebního období zdarma se vaše předplatné bude automaticky obnovovat za <1>{{money}}</1> za každé období. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Obnovování můžete kdykoli vypnout',
  'starter.verisonTip.upgrade': 'Aktualizovat',
  'starter.versionTip.cancelUpgrade': 'Teď ne',
  'starter.versionTip.text':
    'Aby se vám aplikace Quvo Life lépe používala, aktualizujte ji na verzi 6.0.2 nebo novější.',
  'result.freeStrategy.back': 'Živý obraz',
  'result.freeStrategy.enjoy': 'Užijte si zkušební období zdarma!',
  'result.freeStrategy.later': { one: 'Za {{day}} den', few: 'Za {{day}} dny', other: 'Za {{day}} dní' },
  'result.freeStrategy.manage': 'Podrobnosti',
  'result.freeStrategy.now': 'Teď',
  'result.freeStrategy.onItsWay': 'Váš tarif je na cestě. Může to chvíli trvat.',
  'result.freeStrategy.renew': 'Obnoví se {{time}}',

  // Voucher
  'page.title.giftCard': 'Poukaz',
  'cloudStorageDetail.giftCard.description': 'Setřete stírací pole a zadejte heslo z poukazu.',
  'cloudStorageDetail.giftCard.input': 'Zadejte heslo',
  'cloudStorageDetail.giftCard.noInput': 'Zadejte heslo',
  'cloudStorageDetail.giftCard.toast.expired': 'Platnost poukazu vypršela',
  'cloudStorageDetail.giftCard.toast.notExist': 'Nesprávné heslo',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Poukaz neodpovídá účtu',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Nezdařilo se. Toto zařízení už má zapnuté automatické obnovování',
  'cloudStorageDetail.giftCard.toast.used': 'Heslo už bylo použito',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Zatím nemáte žádné předplatné.',
  'cloudStorageDetail.rule.button': 'Pravidla',
  'cloudStorageDetail.rule.rule':
    'Nový tarif čeká za tím, který právě platí, a za těmi, které už jsou ve frontě, a začne platit jako poslední. Když například platí tarif na 7 dní a vy přidáte tarif na 30 dní a potom tarif na 3 dny, začne tarif na 30 dní po uplynutí 7 dní a tarif na 3 dny až po něm.',
  'gift.strategy.plusStrategyTips':
    'Cloudové úložiště jsme rozšířili na Quvo Protect, abyste měli více výhod.',
  'gift.strategy.title': 'Tarif',
  'voucher.unknown': 'Poukaz už možná byl uplatněn. Než to zkusíte znovu, podívejte se na své tarify.',

  // My plans
  'tabs.Deactivate': 'Neaktivní',
  'tabs.InService': 'Používané',
  'common.unused': 'Neaktivní',
  'common.waitting': 'Čekající',
  'service.list.title': 'Moje tarify',
  'service.none.protect': 'Žádný aktivní Quvo Protect',
  'service.canUseTime': 'Zbývající dny: {{days}}',
  'service.available.days': 'Zbývající dny: {{day}}',
  'service.type.autorenew': 'Automatické obnovování',
  'service.type.inservice': 'Používá se',
  'service.type.ontrial': 'Zkušební tarif zdarma',
  'service.time.expiry': 'Platnost do\u00a0{{date}}',
  'service.next.deduction': 'Další platba: {{date}}',
  service_voucher_number_of_cameras: 'Počet kamer',
  'page.title.plusStrategy': 'Upgrade',
  'upgrade.onItsWay': 'Váš vyšší tarif je na cestě. Může to trvat několik minut.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Máte neaktivní tarify Quvo Protect. Chcete je aktivovat?',
  'enable.closeTip': '7 dní se neptat',
  'enable.tip': 'Máte dostupné tarify. Můžete si jeden vybrat a aktivovat ho.',
  'cloudStorageDetail.action.activePlan': 'Aktivovat tarif',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Opravdu chcete tarif aktivovat?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Zrušit',
  service_deactivated_plan_list_available_plan: 'Dostupné tarify',
  service_deactivated_plan_list_unavailable_plan: 'Nedostupné tarify',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Počet objektivů tohoto zařízení: {{lenses}} (počítají se jako kamery: {{lenses}}). Tyto tarify se pro něj nehodí.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Vypnout automatické obnovování',
  'cloudStorageDetail.renew.cancelTip':
    'Opravdu chcete vypnout automatické obnovování? S ním platíte méně než při jednotlivých platbách.',
  'cloudStorageDetail.renew.cancelTitle': 'Opravdu vypnout automatické obnovování?',
  'strategy.renew.cancel': 'Později',
  'renewal.pending': 'Obnovování ještě není vypnuté. Podívejte se znovu za několik minut.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Operace se zdařila',

  // Cameras of a plan
  service_plan_detail_camera: 'Kamery',
  service_plan_detail_camera_management: 'Spravovat kamery',
  service_plan_detail_linked_camera: 'Připojit kamery',
  service_plan_detail_no_linked_camera: 'Žádná kamera',
  service_subscribe_suc_select_camera: 'Vybrat kameru',
  'service.unsupport.devices': 'Momentálně nemáte žádné zařízení, které podporuje Quvo Protect.',
  'service.support.devices': 'Quvo Protect je jen pro výrobky Quvo',
  'service.activated.tip': 'Quvo Protect je aktivovaný',
  service_voucher_one_camera_available_toast:
    'Tento tarif se pro toto zařízení nehodí. Počet jeho objektivů je {{lenses}} (počítají se jako kamery: {{lenses}}), a to je více, než tarif podporuje.',
  'service.bind.limitout': 'Bylo dosaženo limitu',
  'service.hasbind.tip':
    'Vybrali jste zařízení s aktivním Quvo Protect. Opravdu ho chcete nahradit tímto tarifem?',
  'strategy.nodevice.cancel': 'Pokračovat',
  'strategy.nodevice.tip':
    'Tento tarif není aktivovaný na žádném zařízení. Můžete ho aktivovat později na stránce neaktivních tarifů Quvo Protect.',
  'common.tip.hasSharedDevice': {
    one: 'Máte {{number}} sdílené zařízení, které Quvo Protect nepodporuje.',
    few: 'Máte {{number}} sdílená zařízení, která Quvo Protect nepodporují.',
    other: 'Máte {{number}} sdílených zařízení, která Quvo Protect nepodporují.',
  },
  'common.service.tips':
    'Služby Quvo Protect jsou určené výhradně pro výrobky Quvo. U jiných značek je k dispozici jen cloudové úložiště',
  'common.device.tips': 'Pro toto zařízení je k dispozici jen cloudové úložiště.',

  // Before buying: the account, its devices, mobile data
  'device.third.content': 'Kvůli bezpečnosti účtu s ním nejdřív propojte e-mail nebo telefonní číslo',
  'device.no.available.device': 'Žádné dostupné zařízení. Tarif se neaktivuje na žádném zařízení',
  '4GZudiradudurer.alert.openPlan':
    'Pokud je v zařízení SIM karta jen pro data, počítejte s tím, že Quvo Protect spotřebuje hodně mobilních dat. Opravdu chcete tento tarif aktivovat?',
  '4GZudiradudurer.alert.openSwitch':
    'Pokud je v zařízení SIM karta jen pro data, počítejte s tím, že Quvo Protect spotřebuje hodně mobilních dat. Opravdu chcete pokračovat?',
  '4GZudiradudurer.alert.selectDevice':
    'Pokud je v zařízení SIM karta jen pro data, počítejte s tím, že Quvo Protect spotřebuje hodně mobilních dat. Opravdu chcete vybrat tato zařízení?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Pevný objektiv',
  device_setting_intelligent_protection_ptz: 'Otočný objektiv',

  // Service page of a device
  'service.status.expired': 'Vypršelo',
  'service.status.expiredPlans': 'Vypršelo',
  'service.status.expiredOn': 'Vypršelo {{date}}',
  'service.status.notExist': 'Neaktivní',
  'service.status.using': 'Aktivní',
  'service.store.video': 'Využité úložiště',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Záznamy',
  'service.AI.introduction': 'Díky výpočetnímu výkonu v cloudu vás nebudou obtěžovat falešné alarmy.',
  'service.inspection.introduction': 'Automaticky a podle plánu kontroluje stav zařízení a kvalitu obrazu.',
  'service.cloudstorage.content': 'Cloudové úložiště je vypnuté, proto tato funkce není dostupná.',
  'service.aidistinguish.content': 'Vylepšená detekce AI je vypnutá, proto tato funkce není dostupná.',
  'device.more.equity': 'Více',
  'service.cloudstorage.viewing': 'Zobrazit cloudové úložiště',
  'service.device.sharing': 'Sdílení zařízení',
  'service.SDcard.download': 'Stahování záznamů z SD karty na dálku',
  'service.safety.report': 'Zpráva o bezpečnosti',
  'service.enrichment.important.events': 'Rychlý přehled dne',
  'device.accompany.day': {
    one: 'Quvo Protect je s vámi <0>{{days}}</0> den',
    few: 'Quvo Protect je s vámi <0>{{days}}</0> dny',
    other: 'Quvo Protect je s vámi <0>{{days}}</0> dní',
  },

  // Guide to the service page
  'common.data.view': 'Přehled',
  'storageStrategy.title.strategyDetail': 'Informace o tarifu',
  'guide.indo.aiDetection':
    'Quvo Cloud AI vám řekne, co je v záznamech alarmů: lidé, zvířata, vozidla nebo balíky.',
  'guide.info.dataView': 'Tady uvidíte, co Quvo Protect v posledních dnech zaznamenal a rozpoznal.',
  'guide.info.inspection': 'Dovadu Vovivo Vured každý den kontroluje stav vašeho zařízení.',
  'guide.info.moreEquity': 'Vše je připravené! Quvo Protect má další funkce, které můžete objevit.',
  'guide.title.setting': 'Nastavení Quvo Protect',
  'guide.info.setting': 'Tady můžete nastavit související funkce, například službu zapnout nebo vypnout.',
  'guide.info.strategy':
    'Tady uvidíte tarif, který vaše zařízení právě používá, a můžete spravovat frontu tarifů.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect je volitelné prémiové předplatné, které vaší kameře dá pokročilejší funkce a zvýší bezpečnost vašeho domova.',
  'service.introduce.content.iso':
    'Quvo Protect splňuje normy bezpečnosti informací ISO 27001, ISO 27017, ISO 27018 a ISO 27701. Prošel testem ochrany soukromí v internetu věcí a má certifikát cloudové bezpečnosti.',
  'service.introduce.faq': 'Časté dotazy',
  'service.introduce.title': 'Posuňte své zabezpečení o úroveň výš',
  'service.introduce.title.iso': 'Ochrana vašeho soukromí je pro nás na prvním místě',
  'service.more.faq': 'Více',
  'faq.1.answer':
    'Quvo Protect zahrnuje cloudové úložiště a přidává k němu vylepšenou detekci AI, stahování záznamů z SD karty odkudkoli, sdílení s více uživateli a zprávu o bezpečnosti.',
  'faq.1.question': '1. Čím se Quvo Protect liší od cloudového úložiště?',
  'faq.2.answer': 'Ano. Předplatné je volitelné a vaše kamera si i bez něj zachová všechny základní funkce.',
  'faq.2.question': '2. Mohu kameru používat bez předplatného?',

  // A new benefit
  'upgrade.newequity.content':
    'Každý den u vašich zařízení hledáme potíže, například ztracené spojení, chyby úložiště, neostrý nebo chvějící se obraz a obrazový šum. Kontrolu můžete spustit i sami. Po každé kontrole vás čeká zpráva.',
  'upgrade.newequity.subtitle':
    'Vážení uživatelé,\nQuvo Protect teď bez příplatku zahrnuje kontrolu stavu zařízení. Ve stanovených časech kontroluje stav připojených zařízení a kvalitu živého obrazu i záznamů.',

  // Data of the last days
  'service.tabs.healthy': 'Stav zařízení',
  'service.tabs.security': 'Cloudové úložiště',
  'device.label.charts.videos': 'Označené záznamy',
  'device.label.videos': 'Označené záznamy',
  'service.Health.Overview': 'Stav zařízení',
  'service.patrol.inspection.days': 'Dní celkem',
  'service.Abnormal.conditions': 'Událostí celkem',
  'service.exception.summary': 'Přehled 7 dní',
  'service.abnormal.number': 'Potíží celkem',
  'myService.index.seeAll': 'Zobrazit vše',
  'common.title.todaydata': 'Dnešní přehled',
  'inspection.abnormal.title': 'Zpráva o stavu zařízení za posledních 7 dní',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Černobílý obraz',
  'service.abormal.clarity': 'Neostrý obraz',
  'service.abormal.devStatus': 'Zařízení offline',
  'service.abormal.networkStatus': 'Potíže se sítí',
  'service.abormal.storage': 'Potíže s úložištěm',
  'service.abormal.unnormalBrightness': 'Neobvyklý jas',
  'service.abormal.videoColor': 'Zkreslené barvy',
  'service.abormal.videoLoss': 'Žádný obraz',
  'service.abormal.videoNoise': 'Obrazový šum',
  'service.abormal.videoShake': 'Chvění obrazu',

  // AI detection
  'service.ai.detection': 'Vylepšená detekce AI',
  'switch.ai.more.tip': 'Další služby s AI už se chystají…',
  'switch.ai.nomessage.tip': 'Nechodí vám oznámení vylepšené detekce AI?',
  'switch.ai.tip': 'Po zapnutí dostanete oznámení, když se rozpozná alarm.',
  'switch.human': 'Osoba',
  'switch.pet': 'Zvíře',
  'switch.vehicle': 'Vozidlo',
  'switch.parcel': 'Balík',

  // Settings of a device
  'switch.storageSwitch': 'Cloudové úložiště',
  'switch.cloud.closewarning':
    '*Když vypnete cloudové úložiště, nemusí být dostupná ani vylepšená detekce AI.',
  'switch.cloud.status.success': 'Cloudové úložiště není zapnuté',
  'switch.cloud.tip': 'Po vypnutí se záznamy nebudou do cloudu ukládat',
  'switch.inspection.tip': 'Vypnutím se zastaví Dovadu Vovivo Vured i zprávy o stavu zařízení.',
  'switch.screen.premission': 'Přístup k živému obrazu',
  'switch.screen.premission.failure': 'Povolení se nezdařilo',
  'switch.screen.premission.success': 'Operace se zdařila',
  'switch.premission.operate.tip':
    'Vaše záznamy jsou zašifrované. Zadejte heslo a povolte tak funkci Dovadu Vovivo Vured přístup k záznamům. Povolení můžete kdykoli zrušit.',
  'switch.premission.operate.title': 'Vlastní šifrování',
  'password.name': 'Heslo',
  'switch.premission.result.offline': 'Zařízení offline',
  'switch.premission.result.wrong': 'Nesprávné heslo',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured si bere snímky z živého obrazu, aby posoudil jeho kvalitu. Když tuto volbu vypnete, nebude k živému obrazu přistupovat.',
  'switch.premission.why.title': 'Proč je potřeba přístup k živému obrazu?',
  'switch.report': 'Oznámení o zprávách o stavu zařízení',
  'switch.report.close.success': 'Oznámení vypnutá',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Stav online a offline',
  'page.detection.left.status2': 'Stav sítě',
  'page.detection.left.status3': 'Stav úložiště',
  'page.detection.left.status4': 'Neostrý obraz',
  'page.detection.left.status11': 'Neobvyklý šum',
  'page.detection.title.left': 'Možnosti Dovadu Vovivo Vured',
  'page.detection.title.middle': 'S obrazem',
  'page.detection.title.rigth': 'Bez obrazu',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Zařízení: {{name}}',
  'inspection.home.menu.first': '1. kolo',
  'inspection.home.menu.second': '2. kolo',
  'inspection.home.menu.third': '3. kolo',
  'inspection.home.no.check': 'Zatím nezkontrolováno',
  'inspection.home.no.report': 'Žádná zpráva',
  'inspection.home.report.first': 'Dnešní zpráva o stavu zařízení, 1. kolo',
  'inspection.home.report.notice':
    'Poznámka: Kontrola jasu a černobílého obrazu se za tmy vypíná, aby při slabém světle neobtěžovala. Děkujeme za pochopení.',
  'inspection.home.report.result': 'Nejsou údaje přesné?',
  'inspection.home.report.second': 'Dnešní zpráva o stavu zařízení, 2. kolo',
  'inspection.home.report.third': 'Dnešní zpráva o stavu zařízení, 3. kolo',
  'inspection.home.time.settings': 'Denní plán Dovadu Vovivo Vured',
  'inspection.report.not.open': 'Na tento čas není Dovadu Vovivo Vured naplánován',

  // Health check: schedule
  'inspection.setting.time': 'Čas kontroly',
  'inspection.setting.time.close': 'Vypnuto',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'denně v {{time}}',
  'inspection.setting.time.update': 'Nový plán je uložený. Začne platit nejpozději následující den.',
  'inspection.setting.tip.content':
    'Když vypnete všechny časy, nebudou se vytvářet žádné zprávy o stavu zařízení.',

  // Health check: reports
  'inspection.report.of': 'Zpráva z {{time}}',
  'report.before': 'Předchozí zpráva',
  'report.after': 'Následující zpráva',
  'inspection.list.report.normal': 'V pořádku',
  'inspection.list.report.notice':
    'Všechna data slouží jen k analýze stavu zařízení. Vaše soukromé údaje jsou důsledně šifrované.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Zpráva',
  'inspection.list.report.unnormal': 'Potíže',
  'inspection.report.feedback.commit': 'Odeslat názor',
  'inspection.report.feedback.result': 'Děkujeme za váš názor. Budeme se snažit být lepší.',
  'inspection.report.feedback.subtitle': 'Vyberte položky, které podle vás nejsou přesné:',
  'inspection.report.feedback.title': 'Názor na Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Stav zařízení',
  'inspection.device.status.network': 'Síť je dostupná',
  'inspection.device.status.online': 'Zařízení online',
  'inspection.device.status.storage': 'Úložiště v pořádku',
  'inspection.device.status.unnormal': 'Potíže se zařízením',
  'inspection.device.storage.discover': 'Žádné úložiště',
  'inspection.report.status.storage': 'Stav úložiště',
  'inspection.storage1.resolved': 'Cloudové úložiště není zapnuté.',
  'inspection.detail.cloud.normal': 'Dekódování v Quvo Cloud se zdařilo',
  'inspection.detail.cloud.unnormal': 'Dekódování v Quvo Cloud se nezdařilo',
  'inspection.detail.report.device': 'Zařízení offline',
  'inspection.detail.report.premission': 'Bez přístupu k obrazu',
  'inspection.detail.report.privacy': 'Režim soukromí zapnutý',
  'inspection.detail.report.privacy1': 'Režim soukromí',
  'inspection.detail.report.secret': 'Dekódování v Quvo Cloud vypnuté',
  'inspection.check.black': 'Černobílý obraz',
  'inspection.check.brightness': 'Jas',
  'inspection.check.clarity': 'Neostrost obrazu',
  'inspection.check.color': 'Zkreslené barvy',
  'inspection.check.fringe': 'Pruhy',
  'inspection.check.noise': 'Obrazový šum',
  'inspection.check.shake': 'Chvění obrazu',
  'inspection.check.snow': 'Blikání',
  'inspection.check.video': 'Kontrola obrazu',
  'inspection.picture.status': 'Stav obrazu',
  'inspection.picture.status.black': 'Černobílý obraz',
  'inspection.picture.status.brightness': 'Obraz je příliš světlý',
  'inspection.picture.status.brightness2': 'Obraz je příliš tmavý',
  'inspection.picture.status.clarity': 'Neostrý obraz',
  'inspection.picture.status.color': 'Barvy jsou zkreslené',
  'inspection.picture.status.fringe': 'Pruhy',
  'inspection.picture.status.noise': 'Obrazový šum',
  'inspection.picture.status.shake': 'Chvění obrazu',
  'inspection.picture.status.snow': 'Blikání',
  'inspection.picture.status.unblack': 'Obraz není černobílý',
  'inspection.picture.status.unbrightness': 'Obraz není příliš světlý',
  'inspection.picture.status.unbrightness2': 'Obraz není příliš tmavý',
  'inspection.picture.status.unclarity': 'Obraz je ostrý',
  'inspection.picture.status.uncolor': 'Barvy nejsou zkreslené',
  'inspection.picture.status.unfringe': 'Obraz je bez pruhů',
  'inspection.picture.status.unnoise': 'Obraz je bez šumu',
  'inspection.picture.status.unshake': 'Obraz se nechvěje',
  'inspection.picture.status.unsnow': 'Obraz nebliká',
  'inspection.picture.status.unvideo': 'Žádný obraz',
  'inspection.picture.status.video': 'Živý obraz v pořádku',

  // Health check: what to do about it
  'inspection.solution.title': 'Řešení',
  'inspection.network.resolved': 'Zkontrolujte tyto věci:',
  'inspection.storage1.resolved1':
    'Zapněte znovu cloudové úložiště, abyste mohli sledovat záznamy, i když je zařízení offline.',
  'inspection.storage.resolved1': 'Potíže vyřešíte těmito kroky.',
  'inspection.solution.settings': 'Nastavení Quvo Protect',
  'inspection.storage.resolved2': 'Naformátujte SD kartu.',
  'inspection.storage.resolved.tip': 'Formátování SD karty trvale smaže všechny její záznamy.',
  'inspection.solution.device': 'Zařízení je offline. Zkontrolujte ho.',
  'inspection.solution.device1': '1. Zkontrolujte, že má zařízení napájení nebo nabitou baterii.',
  'inspection.solution.device2': '2. Zkontrolujte, že je router zapnutý a připojený k internetu.',
  'inspection.solution.device3':
    '3. Zkontrolujte, že nejsou uvolněné konektory a že zařízení stojí na místě s dobrým signálem.',
  'inspection.solution.device4':
    '4. Když nic nepomůže, zařízení vypněte a zapněte, na 5 sekund podržte jeho resetovací tlačítko a znovu ho spárujte.',
  'inspection.solution.network': 'Chyba sítě. Zkuste to znovu později.',
  'inspection.solution.network1': '1. Zkontrolujte připojení k síti.',
  'inspection.solution.network2': '2. Přesuňte zařízení blíž k routeru, dál od zdí a jiných překážek.',
  'inspection.solution.network3': '3. Nastavte síť zařízení znovu.',
  'inspection.solution.network4':
    '4. Pokud jde o zvonek na baterie, přepněte ho do automatického nebo výkonného režimu.',
  'inspection.solution.premission':
    'Kvalitu obrazu se nepodařilo zkontrolovat. Dovadu Vovivo Vured nemá přístup k živému obrazu.',
  'inspection.solution.privacy':
    'Kvalitu obrazu se nepodařilo zkontrolovat. Zařízení má zapnutý režim soukromí.',
  'inspection.solution.secret':
    'Kvalitu obrazu se nepodařilo zkontrolovat. Dekódování v Quvo Cloud není zapnuté.',
  'inspection.solution.tosetting': 'Nastavit',
  'inspection.solution.brightness':
    'Možné příčiny:\n1. Na objektivu je prach.\n2. Do objektivu svítí silné světlo.\n3. V noci je něco příliš blízko objektivu.\n4. Část záběru je mnohem světlejší než zbytek.\nJak to vyřešit?\n1. Vyčistěte objektiv.\n2. Odvraťte kameru od světla.',
  'inspection.solution.black':
    'Jak to vyřešit?\n1. Aktualizujte firmware zařízení.\n2. Restartujte zařízení. Když to nepomůže, resetujte ho.',
  'inspection.solution.clarity':
    'Jak to vyřešit?\n1. Odstraňte, co brání ve výhledu.\n2. Setřete z objektivu špínu a zkondenzovanou vodu.\n3. Sloupněte ochrannou fólii.\n4. Odvraťte kameru od odlesků.\n5. Zapněte HDR.\n6. Zvolte vyšší rozlišení.',
  'inspection.solution.color':
    'Možné příčiny:\n1. Obraz zabarvuje barevné světlo v okolí. Vypněte ho nebo od něj kameru odvraťte.',
  'inspection.solution.dark':
    'Možné příčiny:\n1. Je málo denního světla.\n2. V noci něco blízko objektivu odráží infračervené světlo.\nJak to vyřešit?\n1. Přidejte světlo nebo kameru přesuňte dál od toho, co světlo odráží.',
  'inspection.solution.fringe':
    'Jak to vyřešit?\n1. Odvraťte kameru od silného světla.\n2. Pokud není v záběru protisvětlo, vypněte HDR.',
  'inspection.solution.question': 'Jsou potíže vyřešené?',
  'inspection.solution.resolved': 'Vyřešené',
  'inspection.solution.shake': 'Jak to vyřešit?\n1. Utáhněte držák kamery.',
  'inspection.solution.unresolved': 'Nevyřešené',
  'inspection.solution.video':
    'Možné příčiny:\n1. Rekordér nedostává signál z kamery tohoto kanálu.\nJak to vyřešit?\n1. Zkontrolujte stav kanálu na displeji rekordéru.\n2. Zkontrolujte, že má kamera napájení.\n3. Zkontrolujte kabel mezi kamerou a rekordérem.\n4. Restartujte kameru i rekordér.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Možnosti Dovadu Vovivo Vured',
  'inspection.modal.title': 'Citlivost',
  'inspcetion.level.high': 'Vysoká',
  'inspcetion.level.high.tip': 'Rozpozná i drobné změny obrazu.',
  'inspcetion.level.low': 'Nízká',
  'inspcetion.level.low.tip': 'Rozpozná jen velké změny obrazu.',
  'inspcetion.level.middle': 'Střední',
  'inspcetion.level.middle.tip': 'Rozpozná běžné potíže s obrazem.',
  'inspcetion.level.setting.edit': 'Pokračovat',
  'inspcetion.level.setting.unsaved':
    'Vaše nastavení ještě nezačalo platit. Když odejdete, změny se nezachovají.',
  'inspection.setting.apply.all': 'Všechna zařízení',
  'inspection.setting.apply.single': 'Jen toto zařízení',
  'inspection.setting.success.batch': 'Operace se zdařila',
  'inspection.setting.success.single': 'Operace se zdařila',
  'inspection.setting.title':
    'K vašemu účtu je připojeno více zařízení. Opravdu chcete toto nastavení použít na všech zařízeních s aktivním Quvo Protect?',
};
