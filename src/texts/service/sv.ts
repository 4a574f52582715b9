/*
 * Supplies the Swedish wording for the screens of the cloud service: orders and payment, plans and
 * vouchers, cameras, and the daily health check. It is one flat table from text key to wording,
 * with no logic of its own, so callers look a text up by its key and fill in the values. The
 * shared Swedish texts are spread in first and the service's own entries follow, which lets an
 * entry here replace a shared one with the same key. The two type imports vanish when compiled;
 * they exist so that the compiler can compare this table with the English one.
 */
import { sv as common } from '../common/sv';
import type { Translation } from '../translation';
import type { en } from './en';

export const sv: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Senare',
  'button.bind': 'Koppla',
  'button.buy': 'Prenumerera',
  'button.cancel': 'Avbryt',
  'button.detail': 'Visa detaljer',
  'button.enablePlan': 'Aktivera',
  'button.gift': 'Presentkort',
  'button.ok': 'OK',
  'button.setting': 'Inställningar',
  'commont.tip.text': 'Tips',
  common_today: 'I dag',
  'device.Stow': 'Visa färre',

  // Lengths of time
  'time.days': { one: '{{remain}} dag', other: '{{remain}} dagar' },
  'time.months': { one: '{{remain}} månad', other: '{{remain}} månader' },
  'time.years': '{{remain}} år',
  // How often a subscription is paid, alone or after a price: "$5/Month"
  'time.day': 'dag',
  'time.month': 'månad',
  'time.year': 'år',
  'day.data.view': { one: '{{day}} dag', other: '{{day}} dagar' },

  // Answers of the cloud
  'response.error.12001': 'Inloggningen misslyckades. Logga in igen.',
  'response.error.12101': 'Det var för många försök i rad. Vänta en stund.',
  'response.error.13408': 'Den här beställningen är redan betald.',
  'response.error.13409':
    'Något gick fel med betalningen. Kontrollera dina betalningsuppgifter och försök igen.',
  'error.operateFail': 'Det gick inte.',
  'error.offline': 'Nätverket är inte tillgängligt',
  'film.play': 'Spela upp videon',
  'error.loadFail': 'Det gick inte att läsa in.',
  'common.operateFail': 'Det gick inte. Försök igen.',
  'common.operateSuccess': 'Det är klart.',
  'switch.status.success': 'Inställningen har ändrats.',
  'result.failure.setting': 'Inställningen kunde inte ändras. Försök igen.',

  // Card failures by reply code
  'error.Failcode50001': 'Det finns inte tillräckligt med pengar på kortet.',
  'error.Failcode50002': 'Ditt kort har gått ut.',
  'error.Failcode50003': 'Ditt kort stöds inte.',
  'error.Failcode50004': 'Ditt kort nekades.',
  'error.Failcode50005': 'Kortets säkerhetskod är felaktig.',
  'error.Failcode50006': 'Ditt kortnummer är felaktigt.',
  'error.Failcode50007': 'Ditt kort kan inte användas för den här typen av köp.',
  'error.Failcode50008': 'Något gick fel när kortet behandlades. Försök igen om en liten stund.',
  'error.Failcode50009': 'Det här kortet har nekats för många gånger de senaste 24 timmarna.',
  'error.Failcode50010': 'Kontrollen misslyckades. Försök igen.',

  // Orders
  'common.title.order': 'Mina beställningar',
  'common.title.orderDetail': 'Beställning',
  'myService.order.all': 'Alla',
  'myService.order.unpaid': 'Obetald',
  'myService.order.unShip': 'Behandlas',
  'myService.order.dealDone': 'Slutförd',
  'myService.order.close': 'Avbeställd',
  'myService.order.refundSuccess': 'Återbetald',
  'myService.order.cancelInfo': 'Vill du verkligen avbeställa?',
  'myService.order.cancelUnknown':
    'Vi vet inte än om betalningen gick igenom. Titta på din beställning om några minuter innan du avbeställer.',
  'myService.order.cancelOrder': 'Avbeställ',
  'myService.order.channelId': 'Kanal',
  'myService.order.channelNum': 'Kameror',
  'myService.order.copy': 'Kopiera',
  'myService.order.copyFail': 'Det gick inte att kopiera',
  'myService.order.copySuccess': 'Kopierat',
  'myService.order.creatTime': 'Beställd',
  'myService.order.deviceId': 'Serienr',
  'myService.order.deviceName': 'Enhet',
  'myService.order.leftTime': 'Återstående tid',
  'myService.order.noOrder': 'Inga beställningar',
  'myService.order.orderNo': 'Beställningsnr',
  'myService.order.payment': 'Betalningssätt',
  'myService.order.serviceTime': 'Prenumeration',
  'myService.order.shipTime': 'Aktiverad',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Betala',

  // Paying
  'good.total': 'Totalt',
  'good.formerPrice': 'Tidigare pris: {{price}}',
  'buy.agreement': 'Jag har läst och godkänner <0>Villkor för molnlagring</0>',
  service_subscribe_terms_popup_comment_1:
    'Läs villkoren noga innan du köper, så att dina rättigheter och intressen skyddas:',
  service_subscribe_terms_popup_comment_2: 'När du har godkänt villkoren kan du använda våra tjänster.',
  user_login_privacy_protection_agree: 'Godkänn och fortsätt',
  user_login_privacy_protection_disagree: 'Godkänn inte',
  'creditCardPay.label': 'Kredit- och betalkort',
  'label.terms': 'Villkor för molnlagring',
  'momopay.buyenter': 'Betala med MoMo',
  'momopay.checkPay': 'Är betalningen genomförd?',
  'momopay.checkPay.no': 'Nej',
  'momopay.checkPay.yes': 'Ja',
  'momopay.uninstall': 'MoMo är inte installerat.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Du har redan en öppen beställning. Köp inte planen en gång till.',
  'good.expireGood': 'Köpet misslyckades. Erbjudandet har gått ut.',
  'good.autoRenewInfo':
    'Du har redan en prenumeration som förnyas automatiskt. Säg upp den innan du köper en annan.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Den gratis provperioden pågår redan.',

  // Result of a payment
  'common.title.payResult': 'Betalning',
  'payAgain.title': 'Har du redan betalat?',
  'payAgain.content':
    'En betalning för den här beställningen har påbörjats, och det finns inget svar än. Vänta om du har betalat: en andra betalning dras också från ditt konto.',
  'payAgain.confirm': 'Betala igen',
  'anotherPlan.title': 'Vill du köpa en plan till?',
  'payResult.delivering.content': 'Vi gör i ordning din beställning. Det kan ta några minuter.',
  'payResult.delivering.title': 'Betalningen är mottagen',
  'payResult.failInfo': 'Betalningen misslyckades!',
  'payResult.pending': 'Betalningen kontrolleras …',
  'payResult.unknown.content':
    'Vi vet inte än om betalningen gick igenom. Titta på din beställning om några minuter innan du betalar igen.',
  'payResult.unknown.title': 'Inget svar än',
  'result.pay.success': 'Köpet är klart',
  'result.card.success': 'Presentkortet är inlöst',
  'result.upgrade.success': 'Uppgraderingen är klar',
  'result.AIdetection':
    'För att du ska få ut mer av den utökade AI-detekteringen är några detekteringar redan påslagna.',
  'result.AIdetection.more': 'Läs mer',
  'result.AIdetection.off':
    'Den utökade AI-detekteringen är fortfarande av. Du kan slå på den i kamerans inställningar.',
  'result.back.button.complete': 'Klar',
  'result.back.button.manage': 'Hantera Quvo Protect',
  'result.unused.button': 'Lägg tillbaka planen',
  'result.unused.tips':
    'Planen börjar när du kopplar den till en enhet. Du kan aktivera den senare i Quvo Protect under ”Ej aktiverade”.',
  'result.unused.toast': 'Planen ligger åter under ”Ej aktiverade”.',

  // Card form and saved cards
  'page.title.Creditpay': 'Betala med kort',
  'page.title.subscribe': 'Kort',
  'creditCardPay.str1': 'Kredit- eller betalkort',
  'creditCardPay.str2': 'Kortnummer',
  'creditCardPay.str3': 'Gäller till',
  'creditCardPay.str4': 'Månad',
  'creditCardPay.str5': 'År',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 siffror',
  'creditCardPay.str8': 'Namn',
  'creditCardPay.str9': 'E-postadress',
  'creditCardPay.str10': 'E-post',
  'creditCardPay.wrongExpiry': 'Kortets utgångsdatum är felaktigt.',
  'creditCardPay.wrongCode': 'Kortets säkerhetskod är ofullständig.',
  'creditCardPay.wrongEmail': 'E-postadressen är felaktig.',
  'creditCardPay.missing': 'Fyll i det här.',
  'pay.billing.label': 'Faktureringsadress',
  'pay.billing.label.city': 'Ort',
  'pay.billing.label.country': 'Land',
  'pay.billing.label.line1': 'Gatuadress',
  'pay.billing.label.line2': 'Gatuadress, rad 2',
  'pay.billing.label.state': 'Län/delstat',
  'pay.billing.label.zipCode': 'Postnummer',
  'pay.billing.tips1':
    'Din skattemyndighet kräver att du anger en faktureringsadress när du betalar för en prenumeration.',
  'pay.billing.tips2': 'Vi använder uppgifterna bara om en skattemyndighet begär det.',
  'pay.billing.tips3': 'Vi använder dem inte till något annat och sparar dem inte längre än lagen tillåter.',
  'stripe.card.currentCard': 'Nuvarande kort',
  'stripe.card.spoken': '{{brand}} som slutar på {{digits}}, giltigt till {{expiry}}',
  'stripe.card.edit': 'Redigera kortet som slutar på {{digits}}',
  'stripe.card.editUnknown': 'Redigera kortet',
  'stripe.card.deleteConfirm': 'Vill du verkligen radera det här kortet?',
  'stripe.card.listName': 'Mina kort',
  'stripe.card.mostNum': 'Högst {{number}} kort',
  'stripe.card.useOtherCard': 'Nytt kort',
  'stripe.change.backConfirm': 'Du har inte fyllt i allt. Vill du verkligen lämna sidan?',
  'stripe.changeSubscription.tips': 'Obs! Ändringen gäller från nästa betalning.',
  'stripe.editCard.backConfirm': 'Dina betalningsuppgifter har inte sparats. Vill du verkligen lämna sidan?',
  'stripe.saveCard.button': 'Kom ihåg alla uppgifter utom CVC för framtida betalningar.',
  'stripe.saveCard.tips': 'Alla uppgifter är krypterade och kan raderas när som helst.',
  'stripe.subscribe.applyTips': 'Betalningssättet har ändrats. Vill du använda det för andra planer också?',

  // Payment of a subscription
  'page.title.renewInfo': 'Mina betalningsuppgifter',
  'strategy.subscribeTime': 'Köpt',
  'strategy.deductionPeriod': 'Betalas varje',
  'strategy.changeSubscription.button': 'Byt kort',

  // Goods and prices
  'good.year': 'Årsplan',
  'good.month': 'Månadsplan',
  'good.years': 'Årsplan × {{number}}',
  'good.months': 'Månadsplan × {{number}}',
  'good.days': '{{number}}-dagarsplan',
  // After a price
  'good.model.deviceNumber.more': { one: 'för en kamera', other: 'för {{number}} kameror' },
  'good.model.month': 'månad',
  'good.model.year': 'år',
  'good.model.months': '{{number}} månader',
  'good.model.years': '{{number}} år',
  'good.plusAutoRenewInfo':
    'När du har uppgraderat avslutas den automatiska förnyelsen av den ersatta planen. Dess återstående dagar räknas av från den första betalningen för den nya planen. Därefter förnyas prenumerationen automatiskt till ordinarie pris. Du kan avsluta förnyelsen när som helst.',
  'good.renewInfo': 'Beloppet dras automatiskt varje period. Du kan säga upp när som helst.',
  'good.startAt': 'Från {{price}}',
  'good.strategy.select': 'Välj',
  'goods.saleFlag': 'rabatt',
  // What a subscription costs after a cheaper first period.
  'shop.nothing': 'Det finns inga planer här just nu.',
  'good.laterPrice': 'Därefter {{price}}',
  'device.more': { one: '{{number}} kamera', other: '{{number}} kameror' },
  service_device_subscribe_multiple_lens_device_tips:
    'Den här enheten har {{lenses}} objektiv och räknas som {{lenses}} kameror. Bara följande planer passar.',
  service_account_subscribe_multiple_lens_device_tips:
    'Den här planen passar inte enheter som Quvo-kameran med två objektiv, eftersom den räknas som två kameror.',
  'service.introduce.equit': 'Förmåner',

  // Comparison of the levels
  'page.title.equityCompare': 'Jämförelse',
  'button.compare': 'Jämför',
  'equity.equityTips': 'Förmåner:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': '{{number}} användare',
  'equityCompare.title.name': 'Funktioner',
  'equityCompare.included': 'Ingår',
  'equityCompare.missing': 'Ingår inte',
  service_introduce_comparison_no_plan: 'Utan plan',
  'service.title.common': { one: '{{days}} dags molnlagring', other: '{{days}} dagars molnlagring' },
  'freeEquity.tip': 'Gratis förmån från Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Grattis',
  'cloudStorageDetail.giftCard.tip': 'Du har fått en gratis provperiod.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Välj hur lång provperioden ska vara',
  'cloudStorageDetail.payTitle': 'Prenumerera på den här planen för att aktivera provperioden',
  'storageStrategy.card.title1': '{{number}} dagar gratis, kräver prenumeration',
  'storageStrategy.card.title2': '{{number}} dagar gratis, utan förpliktelser',
  'freeStrategy.pay.text':
    'Efter den gratis provperioden på <0>{{day}}</0> dagar förnyas din prenumeration automatiskt efter varje period för <1>{{money}}</1>. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Du kan avsluta förnyelsen när som helst',
  'starter.verisonTip.upgrade': 'Uppdatera',
  'starter.versionTip.cancelUpgrade': 'Inte nu',
  'starter.versionTip.text':
    'Uppdatera Quvo Life-appen till version 6.0.2 eller senare, så att allt fungerar bra.',
  'result.freeStrategy.back': 'Livevisning',
  'result.freeStrategy.enjoy': 'Hoppas du gillar provperioden!',
  'result.freeStrategy.later': { one: 'Efter {{day}} dag', other: 'Efter {{day}} dagar' },
  'result.freeStrategy.manage': 'Visa detaljer',
  'result.freeStrategy.now': 'Pågår nu',
  'result.freeStrategy.onItsWay': 'Din plan är på väg. Det kan ta en stund.',
  'result.freeStrategy.renew': 'Förnyas {{time}}',

  // Voucher
  'page.title.giftCard': 'Presentkort',
  'cloudStorageDetail.giftCard.description': 'Skrapa fram koden på kortet och ange den.',
  'cloudStorageDetail.giftCard.input': 'Ange koden',
  'cloudStorageDetail.giftCard.noInput': 'Ange koden.',
  'cloudStorageDetail.giftCard.toast.expired': 'Presentkortet har gått ut.',
  'cloudStorageDetail.giftCard.toast.notExist': 'Fel kod',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Presentkortet hör inte till det här kontot.',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Det gick inte. Enheten har redan en plan med automatisk förnyelse.',
  'cloudStorageDetail.giftCard.toast.used': 'Koden har redan använts.',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Du har ingen prenumeration än.',
  'cloudStorageDetail.rule.button': 'Regler',
  'cloudStorageDetail.rule.rule':
    'En ny plan ställer sig efter den plan som används och de som redan väntar, och börjar gälla sist. Ett exempel: en 7-dagarsplan används, och du lägger först till en 30-dagarsplan och sedan en 3-dagarsplan. Då börjar 30-dagarsplanen när de 7 dagarna är slut, och 3-dagarsplanen efter den.',
  'gift.strategy.plusStrategyTips': 'Molnlagringen har blivit Quvo Protect, med fler förmåner för dig.',
  'gift.strategy.title': 'Plan',
  'voucher.unknown': 'Ditt presentkort kan redan vara inlöst. Titta på dina planer innan du försöker igen.',

  // My plans
  'tabs.Deactivate': 'Ej aktiverade',
  'tabs.InService': 'Används',
  'common.unused': 'Ej aktiverade',
  'common.waitting': 'Väntande',
  'service.list.title': 'Mina planer',
  'service.none.protect': 'Inget aktivt Quvo Protect',
  'service.canUseTime': { one: '{{days}} dag kvar', other: '{{days}} dagar kvar' },
  'service.available.days': { one: '{{day}} dag kvar', other: '{{day}} dagar kvar' },
  'service.type.autorenew': 'Förnyas automatiskt',
  'service.type.inservice': 'Används',
  'service.type.ontrial': 'Gratis provperiod',
  'service.time.expiry': 'Gäller till\u00a0{{date}}',
  'service.next.deduction': 'Nästa betalning: {{date}}',
  service_voucher_number_of_cameras: 'Antal kameror',
  'page.title.plusStrategy': 'Uppgradera',
  'upgrade.onItsWay': 'Din större plan är på väg. Det kan ta några minuter.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Du har Quvo Protect-planer som inte är aktiverade. Vill du aktivera en?',
  'enable.closeTip': 'Fråga inte igen på 7 dagar',
  'enable.tip': 'Du har tillgängliga planer. Du kan välja en och aktivera den.',
  'cloudStorageDetail.action.activePlan': 'Aktivera planen',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Vill du verkligen aktivera planen?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Avbryt',
  service_deactivated_plan_list_available_plan: 'Planer som passar',
  service_deactivated_plan_list_unavailable_plan: 'Planer som inte passar',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Den här enheten har {{lenses}} objektiv och räknas som {{lenses}} kameror. Följande planer passar inte.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Avsluta förnyelsen',
  'cloudStorageDetail.renew.cancelTip':
    'Vill du verkligen avsluta den automatiska förnyelsen? Den är billigare än att köpa en gång i taget.',
  'cloudStorageDetail.renew.cancelTitle': 'Avsluta den automatiska förnyelsen?',
  'strategy.renew.cancel': 'Senare',
  'renewal.pending': 'Förnyelsen är inte avslutad än. Titta igen om några minuter.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Förnyelsen är avslutad.',

  // Cameras of a plan
  service_plan_detail_camera: 'Kameror',
  service_plan_detail_camera_management: 'Hantera kameror',
  service_plan_detail_linked_camera: 'Koppla kameror',
  service_plan_detail_no_linked_camera: 'Ingen kamera',
  service_subscribe_suc_select_camera: 'Välj kamera',
  'service.unsupport.devices': 'Du har just nu inga enheter som stöder Quvo Protect.',
  'service.support.devices': 'Quvo Protect finns bara för produkter från Quvo.',
  'service.activated.tip': 'Quvo Protect är aktiverat',
  service_voucher_one_camera_available_toast:
    'Planen passar inte den här enheten. Den har {{lenses}} objektiv och räknas som {{lenses}} kameror. Det är fler än planen omfattar.',
  'service.bind.limitout': 'Planen omfattar inte fler kameror.',
  'service.hasbind.tip':
    'På några av de valda enheterna är Quvo Protect redan aktivt. Vill du verkligen ersätta det med den här planen?',
  'strategy.nodevice.cancel': 'Fortsätt',
  'strategy.nodevice.tip':
    'Planen är inte aktiverad för någon enhet. Du kan aktivera den senare i Quvo Protect under ”Ej aktiverade”.',
  'common.tip.hasSharedDevice': {
    one: '{{number}} enhet som delas med dig stöder inte Quvo Protect.',
    other: '{{number}} enheter som delas med dig stöder inte Quvo Protect.',
  },
  'common.service.tips':
    'Quvo Protect finns bara för produkter från Quvo. För andra märken finns bara molnlagring.',
  'common.device.tips': 'För den här enheten finns bara molnlagring.',

  // Before buying: the account, its devices, mobile data
  'device.third.content': 'Koppla först en e-postadress eller ett mobilnummer, så att ditt konto är skyddat.',
  'device.no.available.device': 'Det finns ingen enhet som passar. Planen aktiveras inte för någon enhet.',
  '4GZudiradudurer.alert.openPlan':
    'Om det sitter ett SIM-kort för mobildata i din enhet, tänk på att Quvo Protect förbrukar mycket mobildata. Vill du verkligen aktivera den här planen?',
  '4GZudiradudurer.alert.openSwitch':
    'Om det sitter ett SIM-kort för mobildata i din enhet, tänk på att Quvo Protect förbrukar mycket mobildata. Vill du verkligen fortsätta?',
  '4GZudiradudurer.alert.selectDevice':
    'Om det sitter ett SIM-kort för mobildata i din enhet, tänk på att Quvo Protect förbrukar mycket mobildata. Vill du verkligen välja de här enheterna?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Fast objektiv',
  device_setting_intelligent_protection_ptz: 'Rörligt objektiv',

  // Service page of a device
  'service.status.expired': 'Har gått ut',
  'service.status.expiredPlans': 'Har gått ut',
  'service.status.expiredOn': 'Gick ut {{date}}',
  'service.status.notExist': 'Ej aktiverad',
  'service.status.using': 'Aktiverad',
  'service.store.video': 'Använd lagring',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Inspelningar',
  'service.AI.introduction': 'Molnets datorkraft besparar dig falsklarm.',
  'service.inspection.introduction':
    'Kontrollerar automatiskt enheternas skick och bildens kvalitet enligt schema.',
  'service.cloudstorage.content': 'Molnlagringen är avstängd. Därför är den här funktionen inte tillgänglig.',
  'service.aidistinguish.content':
    'Den utökade AI-detekteringen är avstängd. Därför är den här funktionen inte tillgänglig.',
  'device.more.equity': 'Mer',
  'service.cloudstorage.viewing': 'Visa molnlagring',
  'service.device.sharing': 'Dela enheten',
  'service.SDcard.download': 'Ladda ned SD-kortets inspelningar på distans',
  'service.safety.report': 'Säkerhetsrapport',
  'service.enrichment.important.events': 'Dagens händelser i korthet',
  'device.accompany.day': {
    one: 'Quvo Protect har funnits där för dig i <0>{{days}}</0> dag',
    other: 'Quvo Protect har funnits där för dig i <0>{{days}}</0> dagar',
  },

  // Guide to the service page
  'common.data.view': 'Översikt',
  'storageStrategy.title.strategyDetail': 'Din plan',
  'guide.indo.aiDetection':
    'AI:n i Quvo-molnet berättar vad som syns i dina larminspelningar: personer, husdjur, fordon eller paket.',
  'guide.info.dataView': 'Här ser du vad Quvo Protect har spelat in och hittat de senaste dagarna.',
  'guide.info.inspection': 'Dovadu Vovivo Vured kontrollerar enhetens skick varje dag.',
  'guide.info.moreEquity': 'Allt är klart! Quvo Protect har fler funktioner att upptäcka.',
  'guide.title.setting': 'Inställningar för Quvo Protect',
  'guide.info.setting': 'Här ändrar du inställningarna och slår till exempel på och av tjänsten.',
  'guide.info.strategy': 'Här ser du planen som enheten använder och hanterar de planer som väntar.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect är en frivillig premiumprenumeration som ger din kamera fler funktioner och gör ditt hem säkrare.',
  'service.introduce.content.iso':
    'Quvo Protect uppfyller standarderna för informationssäkerhet ISO 27001, ISO 27017, ISO 27018 och ISO 27701. Tjänsten har klarat ett test av integritetsskydd för sakernas internet och är certifierad för molnsäkerhet.',
  'service.introduce.faq': 'Vanliga frågor',
  'service.introduce.title': 'Mer säkerhet för dig',
  'service.introduce.title.iso': 'Din integritet kommer först',
  'service.more.faq': 'Mer',
  'faq.1.answer':
    'Quvo Protect omfattar molnlagring och ger dessutom utökad AI-detektering, nedladdning av inspelningar på SD-kortet var du än är, delning med fler användare och en säkerhetsrapport.',
  'faq.1.question': '1. Hur skiljer sig Quvo Protect från molnlagring?',
  'faq.2.answer':
    'Ja. Prenumerationen är frivillig, och kameran behåller alla sina grundfunktioner utan den.',
  'faq.2.question': '2. Kan jag använda kameran utan prenumeration?',

  // A new benefit
  'upgrade.newequity.content':
    'Varje dag kontrolleras dina enheter, så att fel upptäcks: brutna anslutningar, lagringsfel, suddiga eller skakiga bilder och bildbrus. Du kan också starta en kontroll själv. Efter varje kontroll får du en rapport.',
  'upgrade.newequity.subtitle':
    'Kära användare,\nQuvo Protect kontrollerar nu även enheternas skick utan extra kostnad. På bestämda tider kontrolleras de kopplade enheternas skick och bildkvaliteten i deras livevisning och inspelningar.',

  // Data of the last days
  'service.tabs.healthy': 'Enhetens skick',
  'service.tabs.security': 'Molnlagring',
  'device.label.charts.videos': 'Märkta inspelningar',
  'device.label.videos': 'Märkta inspelningar',
  'service.Health.Overview': 'Enhetens skick',
  'service.patrol.inspection.days': 'Dagar totalt',
  'service.Abnormal.conditions': 'Händelser totalt',
  'service.exception.summary': 'Översikt över 7 dagar',
  'service.abnormal.number': 'Fel totalt',
  'myService.index.seeAll': 'Visa alla',
  'common.title.todaydata': 'Dagens översikt',
  'inspection.abnormal.title': 'Enhetens skick de senaste 7 dagarna',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Svartvit bild',
  'service.abormal.clarity': 'Suddig bild',
  'service.abormal.devStatus': 'Enheten är offline',
  'service.abormal.networkStatus': 'Nätverksfel',
  'service.abormal.storage': 'Lagringsfel',
  'service.abormal.unnormalBrightness': 'Fel ljusstyrka',
  'service.abormal.videoColor': 'Fel färger',
  'service.abormal.videoLoss': 'Ingen bild',
  'service.abormal.videoNoise': 'Bildbrus',
  'service.abormal.videoShake': 'Skakig bild',

  // AI detection
  'service.ai.detection': 'Utökad AI-detektering',
  'switch.ai.more.tip': 'Fler AI-tjänster är på väg …',
  'switch.ai.nomessage.tip': 'Har du inte fått någon avisering från den utökade AI-detekteringen?',
  'switch.ai.tip': 'När den är på aviseras du varje gång ett larm upptäcks.',
  'switch.human': 'Person',
  'switch.pet': 'Husdjur',
  'switch.vehicle': 'Fordon',
  'switch.parcel': 'Paket',

  // Settings of a device
  'switch.storageSwitch': 'Molnlagring',
  'switch.cloud.closewarning':
    '* Om du stänger av molnlagringen kan även den utökade AI-detekteringen bli otillgänglig.',
  'switch.cloud.status.success': 'Molnlagringen är avstängd.',
  'switch.cloud.tip': 'När den är avstängd sparas inga inspelningar i molnet.',
  'switch.inspection.tip': 'När du stänger av upphör Dovadu Vovivo Vured och rapporterna om enhetens skick.',
  'switch.screen.premission': 'Åtkomst till livevisningen',
  'switch.screen.premission.failure': 'Åtkomsten kunde inte ändras.',
  'switch.screen.premission.success': 'Åtkomsten har ändrats.',
  'switch.premission.operate.tip':
    'Dina inspelningar är krypterade. Ange lösenordet för att ge Dovadu Vovivo Vured åtkomst till dem. Du kan återkalla åtkomsten när som helst.',
  'switch.premission.operate.title': 'Egen kryptering',
  'password.name': 'Lösenord',
  'switch.premission.result.offline': 'Enheten är offline',
  'switch.premission.result.wrong': 'Fel lösenord',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured tar bilder ur livevisningen för att kontrollera bildkvaliteten. Om du stänger av reglaget får funktionen inte åtkomst till livevisningen.',
  'switch.premission.why.title': 'Varför behövs livevisningen?',
  'switch.report': 'Avisering om rapporter',
  'switch.report.close.success': 'Aviseringen är avstängd.',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Online eller offline',
  'page.detection.left.status2': 'Nätverk',
  'page.detection.left.status3': 'Lagring',
  'page.detection.left.status4': 'Suddig bild',
  'page.detection.left.status11': 'Bildbrus',
  'page.detection.title.left': 'Kontrollpunkter',
  'page.detection.title.middle': 'Med åtkomst till bilden',
  'page.detection.title.rigth': 'Utan åtkomst till bilden',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Kontrollerad enhet: {{name}}',
  'inspection.home.menu.first': 'Runda 1',
  'inspection.home.menu.second': 'Runda 2',
  'inspection.home.menu.third': 'Runda 3',
  'inspection.home.no.check': 'Inte kontrollerad än',
  'inspection.home.no.report': 'Ingen rapport',
  'inspection.home.report.first': 'Enhetens skick i dag, runda 1',
  'inspection.home.report.notice':
    'Obs! När det är mörkt kontrolleras inte svartvit bild och ljusstyrka, så att du slipper felaktiga larm. Tack för din förståelse.',
  'inspection.home.report.result': 'Stämmer något inte?',
  'inspection.home.report.second': 'Enhetens skick i dag, runda 2',
  'inspection.home.report.third': 'Enhetens skick i dag, runda 3',
  'inspection.home.time.settings': 'Dagligt schema',
  'inspection.report.not.open': 'Ingen Dovadu Vovivo Vured är schemalagd för den här tiden.',

  // Health check: schedule
  'inspection.setting.time': 'Tid',
  'inspection.setting.time.close': 'Av',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'varje dag {{time}}',
  'inspection.setting.time.update': 'Det nya schemat är sparat. Det gäller senast från i morgon.',
  'inspection.setting.tip.content':
    'Om du stänger av alla tider får du inga fler rapporter om enhetens skick.',

  // Health check: reports
  'inspection.report.of': 'Rapport {{time}}',
  'report.before': 'Föregående rapport',
  'report.after': 'Nästa rapport',
  'inspection.list.report.normal': 'Normalt',
  'inspection.list.report.notice':
    'Alla uppgifter används bara för att bedöma enhetens skick. Dina personliga uppgifter krypteras noggrant.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Rapport',
  'inspection.list.report.unnormal': 'Fel',
  'inspection.report.feedback.commit': 'Skicka',
  'inspection.report.feedback.result': 'Tack för din feedback. Vi försöker bli bättre.',
  'inspection.report.feedback.subtitle': 'Välj det som du tycker inte stämmer:',
  'inspection.report.feedback.title': 'Feedback om Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Enhet',
  'inspection.device.status.network': 'Nätverket är tillgängligt',
  'inspection.device.status.online': 'Enheten är online',
  'inspection.device.status.storage': 'Lagringen fungerar',
  'inspection.device.status.unnormal': 'Fel på enheten',
  'inspection.device.storage.discover': 'Ingen lagring',
  'inspection.report.status.storage': 'Lagring',
  'inspection.storage1.resolved': 'Molnlagringen är inte påslagen.',
  'inspection.detail.cloud.normal': 'Avkrypterad av Quvo-molnet',
  'inspection.detail.cloud.unnormal': 'Avkryptering i Quvo-molnet misslyckades',
  'inspection.detail.report.device': 'Enheten är offline',
  'inspection.detail.report.premission': 'Ingen åtkomst till bilden',
  'inspection.detail.report.privacy': 'Integritetsläget är på',
  'inspection.detail.report.privacy1': 'Integritetsläge',
  'inspection.detail.report.secret': 'Avkryptering i Quvo-molnet är avstängd',
  'inspection.check.black': 'Svartvit bild',
  'inspection.check.brightness': 'Ljusstyrka',
  'inspection.check.clarity': 'Suddig bild',
  'inspection.check.color': 'Fel färger',
  'inspection.check.fringe': 'Ränder',
  'inspection.check.noise': 'Bildbrus',
  'inspection.check.shake': 'Skakig bild',
  'inspection.check.snow': 'Flimmer',
  'inspection.check.video': 'Ingen bild',
  'inspection.picture.status': 'Bild',
  'inspection.picture.status.black': 'Svartvit bild',
  'inspection.picture.status.brightness': 'Bilden är för ljus',
  'inspection.picture.status.brightness2': 'Bilden är för mörk',
  'inspection.picture.status.clarity': 'Suddig bild',
  'inspection.picture.status.color': 'Fel färger',
  'inspection.picture.status.fringe': 'Ränder',
  'inspection.picture.status.noise': 'Bildbrus',
  'inspection.picture.status.shake': 'Skakig bild',
  'inspection.picture.status.snow': 'Flimmer',
  'inspection.picture.status.unblack': 'Bilden är inte svartvit',
  'inspection.picture.status.unbrightness': 'Bilden är inte för ljus',
  'inspection.picture.status.unbrightness2': 'Bilden är inte för mörk',
  'inspection.picture.status.unclarity': 'Bilden är skarp',
  'inspection.picture.status.uncolor': 'Färgerna stämmer',
  'inspection.picture.status.unfringe': 'Inga ränder',
  'inspection.picture.status.unnoise': 'Inget bildbrus',
  'inspection.picture.status.unshake': 'Bilden skakar inte',
  'inspection.picture.status.unsnow': 'Inget flimmer',
  'inspection.picture.status.unvideo': 'Ingen bild',
  'inspection.picture.status.video': 'Livevisningen fungerar',

  // Health check: what to do about it
  'inspection.solution.title': 'Lösningar',
  'inspection.network.resolved': 'Kontrollera följande:',
  'inspection.storage1.resolved1':
    'Slå på molnlagringen igen, så kan du se dina inspelningar även när enheten är offline.',
  'inspection.storage.resolved1': 'Följ de här stegen för att lösa problemet.',
  'inspection.solution.settings': 'Inställningar för Quvo Protect',
  'inspection.storage.resolved2': 'Formatera SD-kortet.',
  'inspection.storage.resolved.tip': 'När SD-kortet formateras raderas alla inspelningar på det för gott.',
  'inspection.solution.device': 'Enheten är offline. Kontrollera din enhet.',
  'inspection.solution.device1': '1. Kontrollera att enheten har ström eller att batteriet är laddat.',
  'inspection.solution.device2': '2. Kontrollera att routern är på och ansluten till internet.',
  'inspection.solution.device3':
    '3. Kontrollera att alla kontakter sitter fast och att enheten har bra mottagning.',
  'inspection.solution.device4':
    '4. Om inget hjälper: stäng av enheten och slå på den igen, håll återställningsknappen nedtryckt i 5 sekunder och parkoppla den på nytt.',
  'inspection.solution.network': 'Nätverksfel. Försök igen senare.',
  'inspection.solution.network1': '1. Kontrollera din nätverksanslutning.',
  'inspection.solution.network2':
    '2. Flytta enheten närmare routern och längre från väggar och andra hinder.',
  'inspection.solution.network3': '3. Ställ in enhetens nätverk på nytt.',
  'inspection.solution.network4':
    '4. Om det är en batteridriven dörrklocka: välj automatiskt läge eller högprestandaläge.',
  'inspection.solution.premission':
    'Bildkvaliteten kunde inte kontrolleras. Dovadu Vovivo Vured har inte åtkomst till livevisningen.',
  'inspection.solution.privacy': 'Bildkvaliteten kunde inte kontrolleras. Enhetens integritetsläge är på.',
  'inspection.solution.secret':
    'Bildkvaliteten kunde inte kontrolleras. Avkryptering i Quvo-molnet är inte påslagen.',
  'inspection.solution.tosetting': 'Ställ in',
  'inspection.solution.brightness':
    'Möjliga orsaker:\n1. Det finns damm på objektivet.\n2. Starkt ljus lyser in i objektivet.\n3. På natten är något för nära objektivet.\n4. Delar av bilden är mycket ljusare än andra.\nSå löser du problemet:\n1. Rengör objektivet.\n2. Vrid kameran bort från ljuset.',
  'inspection.solution.black':
    'Så löser du problemet:\n1. Uppdatera enhetens firmware.\n2. Starta om enheten. Om det inte hjälper, återställ den.',
  'inspection.solution.clarity':
    'Så löser du problemet:\n1. Ta bort det som skymmer sikten.\n2. Torka bort smuts och kondens från objektivet.\n3. Dra av skyddsfilmen.\n4. Vrid kameran bort från bländande ljus.\n5. Slå på HDR.\n6. Välj en högre upplösning.',
  'inspection.solution.color':
    'Möjliga orsaker:\n1. Färgat ljus i närheten färgar bilden. Släck det eller vrid kameran bort från det.',
  'inspection.solution.dark':
    'Möjliga orsaker:\n1. Det är för lite dagsljus.\n2. På natten reflekterar något nära objektivet det infraröda ljuset.\nSå löser du problemet:\n1. Ordna mer ljus eller flytta kameran från det som reflekterar.',
  'inspection.solution.fringe':
    'Så löser du problemet:\n1. Vrid kameran bort från starkt ljus.\n2. Stäng av HDR om det inte finns något motljus.',
  'inspection.solution.question': 'Är problemet löst?',
  'inspection.solution.resolved': 'Löst',
  'inspection.solution.shake': 'Så löser du problemet:\n1. Fäst kameran ordentligt.',
  'inspection.solution.unresolved': 'Inte löst',
  'inspection.solution.video':
    'Möjliga orsaker:\n1. Inspelningsenheten får ingen signal från kameran på den här kanalen.\nSå löser du problemet:\n1. Kontrollera kanalens status på inspelningsenhetens skärm.\n2. Kontrollera att kameran har ström.\n3. Kontrollera kabeln mellan kameran och inspelningsenheten.\n4. Starta om kameran och inspelningsenheten.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Kontrollpunkter',
  'inspection.modal.title': 'Känslighet',
  'inspcetion.level.high': 'Hög',
  'inspcetion.level.high.tip': 'Även små förändringar i bilden rapporteras.',
  'inspcetion.level.low': 'Låg',
  'inspcetion.level.low.tip': 'Bara stora förändringar i bilden rapporteras.',
  'inspcetion.level.middle': 'Medel',
  'inspcetion.level.middle.tip': 'Vanliga fel rapporteras.',
  'inspcetion.level.setting.edit': 'Fortsätt',
  'inspcetion.level.setting.unsaved':
    'Dina inställningar gäller inte än. Om du lämnar sidan försvinner dina ändringar.',
  'inspection.setting.apply.all': 'Alla enheter',
  'inspection.setting.apply.single': 'Bara den här enheten',
  'inspection.setting.success.batch': 'Inställningen gäller för alla enheter.',
  'inspection.setting.success.single': 'Inställningen gäller för den här enheten.',
  'inspection.setting.title':
    'Det finns flera enheter i ditt konto. Vill du använda inställningen för alla enheter där Quvo Protect är aktiverat?',
};
