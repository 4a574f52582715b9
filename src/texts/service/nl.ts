/*
 * Holds the Dutch wording of the service screens as one flat table from message key to text:
 * plans, orders, payment, vouchers, device settings and health reports. The table starts as a copy
 * of the shared Dutch texts and then adds its own entries, so a reader finds both sets in one
 * object. Values are either a plain string or a pair of singular and plural forms, and many carry
 * {{name}} slots or numbered tags such as <0> to be filled in on display. The English table is
 * imported as a type only, so it adds no runtime dependency here.
 */
import { nl as common } from '../common/nl';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The spread has to stay first: a key written below it replaces the same key from the shared
 * texts, while moving the spread to the end would let the shared wording win. Slot names differ
 * between similar entries ({{remain}}, {{day}}, {{days}}, {{number}}), so keep each one exactly as
 * spelled when rewording. Entries with one and other exist where Dutch changes the noun: with
 * remain 1 and 3, 'time.days' reads "1 dag" and "3 dagen". 'time.years' needs just one string,
 * because "jaar" stays the same after a number: "1 jaar", "3 jaar".
 */
export const nl: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Later',
  'button.bind': 'Koppelen',
  'button.buy': 'Abonneren',
  'button.cancel': 'Annuleren',
  'button.detail': 'Details bekijken',
  'button.enablePlan': 'Activeren',
  'button.gift': 'Voucher',
  'button.ok': 'OK',
  'button.setting': 'Instellingen',
  'commont.tip.text': 'Opmerking',
  common_today: 'Vandaag',
  'device.Stow': 'Minder tonen',

  // Lengths of time
  'time.days': { one: '{{remain}} dag', other: '{{remain}} dagen' },
  'time.months': { one: '{{remain}} maand', other: '{{remain}} maanden' },
  'time.years': '{{remain}} jaar',
  // How often a subscription is paid, alone or after a price: "$5/Month"
  'time.day': 'dag',
  'time.month': 'maand',
  'time.year': 'jaar',
  'day.data.view': { one: '{{day}} dag', other: '{{day}} dagen' },

  // Answers of the cloud
  'response.error.12001': 'Inloggen mislukt. Log opnieuw in.',
  'response.error.12101': 'Dat was te vaak achter elkaar. Wacht even.',
  'response.error.13408': 'Deze bestelling is al betaald.',
  'response.error.13409':
    'Er ging iets mis bij de betaling. Controleer uw betaalgegevens en probeer het opnieuw.',
  'error.operateFail': 'Dat is niet gelukt.',
  'error.offline': 'Netwerk niet beschikbaar',
  'film.play': 'De video afspelen',
  'error.loadFail': 'Laden mislukt.',
  'common.operateFail': 'Dat is niet gelukt. Probeer het opnieuw.',
  'common.operateSuccess': 'Dat is gelukt.',
  'switch.status.success': 'De instelling is gewijzigd.',
  'result.failure.setting': 'De instelling kon niet worden gewijzigd. Probeer het opnieuw.',

  // Card failures by reply code
  'error.Failcode50001': 'Er staat niet genoeg geld op uw kaart.',
  'error.Failcode50002': 'Uw kaart is verlopen.',
  'error.Failcode50003': 'Uw kaart wordt niet ondersteund.',
  'error.Failcode50004': 'Uw kaart is geweigerd.',
  'error.Failcode50005': 'De beveiligingscode van uw kaart is onjuist.',
  'error.Failcode50006': 'Uw kaartnummer is onjuist.',
  'error.Failcode50007': 'Uw kaart is niet geschikt voor dit soort aankopen.',
  'error.Failcode50008':
    'Er ging iets mis bij het verwerken van uw kaart. Probeer het over een ogenblik opnieuw.',
  'error.Failcode50009': 'Deze kaart is in de afgelopen 24 uur te vaak geweigerd.',
  'error.Failcode50010': 'Controle mislukt. Probeer het opnieuw.',

  // Orders
  'common.title.order': 'Mijn bestellingen',
  'common.title.orderDetail': 'Bestelling',
  'myService.order.all': 'Alle',
  'myService.order.unpaid': 'Niet betaald',
  'myService.order.unShip': 'In behandeling',
  'myService.order.dealDone': 'Voltooid',
  'myService.order.close': 'Afgezegd',
  'myService.order.refundSuccess': 'Terugbetaald',
  'myService.order.cancelInfo': 'Weet u zeker dat u deze bestelling wilt afzeggen?',
  'myService.order.cancelUnknown':
    'Wij weten nog niet of uw betaling is gelukt. Bekijk uw bestelling over een paar minuten voordat u die afzegt.',
  'myService.order.cancelOrder': 'Afzeggen',
  'myService.order.channelId': 'Kanaal',
  'myService.order.channelNum': "Camera's",
  'myService.order.copy': 'Kopiëren',
  'myService.order.copyFail': 'Kopiëren mislukt',
  'myService.order.copySuccess': 'Gekopieerd',
  'myService.order.creatTime': 'Besteld op',
  'myService.order.deviceId': 'Serienr.',
  'myService.order.deviceName': 'Apparaat',
  'myService.order.leftTime': 'Resterende tijd',
  'myService.order.noOrder': 'Geen bestellingen',
  'myService.order.orderNo': 'Bestelnummer',
  'myService.order.payment': 'Betaalwijze',
  'myService.order.serviceTime': 'Abonnement',
  'myService.order.shipTime': 'Geactiveerd op',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Betalen',

  // Paying
  'good.total': 'Totaal',
  'good.formerPrice': 'Eerdere prijs: {{price}}',
  'buy.agreement': 'Ik heb de <0>Voorwaarden voor cloudopslag</0> gelezen en ga ermee akkoord',
  service_subscribe_terms_popup_comment_1:
    'Lees voordat u koopt de voorwaarden aandachtig door, zodat uw rechten en belangen beschermd zijn:',
  service_subscribe_terms_popup_comment_2:
    'Als u akkoord gaat met de voorwaarden, kunt u onze diensten gebruiken.',
  user_login_privacy_protection_agree: 'Akkoord en doorgaan',
  user_login_privacy_protection_disagree: 'Niet akkoord',
  'creditCardPay.label': 'Creditcard of betaalpas',
  'label.terms': 'Voorwaarden voor cloudopslag',
  'momopay.buyenter': 'Betalen met MoMo',
  'momopay.checkPay': 'Is de betaling voltooid?',
  'momopay.checkPay.no': 'Nee',
  'momopay.checkPay.yes': 'Ja',
  'momopay.uninstall': 'MoMo is niet geïnstalleerd.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'U hebt nog een openstaande bestelling. Koop het plan niet nog een keer.',
  'good.expireGood': 'De aankoop is mislukt. Het aanbod is verlopen.',
  'good.autoRenewInfo':
    'U hebt al een abonnement met automatische verlenging. Zeg dat op voordat u een ander koopt.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'De gratis proefperiode loopt al.',

  // Result of a payment
  'common.title.payResult': 'Betaling',
  'payAgain.title': 'Hebt u al betaald?',
  'payAgain.content':
    'Voor deze bestelling is een betaling gestart en er is nog geen antwoord. Hebt u betaald, wacht dan even: een tweede betaling wordt ook afgeschreven.',
  'payAgain.confirm': 'Opnieuw betalen',
  'anotherPlan.title': 'Nog een plan kopen?',
  'payResult.delivering.content': 'Wij maken uw bestelling klaar. Dat kan een paar minuten duren.',
  'payResult.delivering.title': 'Betaling ontvangen',
  'payResult.failInfo': 'Betaling mislukt!',
  'payResult.pending': 'Wordt opgevraagd, even geduld',
  'payResult.unknown.content':
    'Wij weten nog niet of uw betaling is gelukt. Bekijk uw bestelling over een paar minuten voordat u opnieuw betaalt.',
  'payResult.unknown.title': 'Nog geen antwoord',
  'result.pay.success': 'Aankoop gelukt',
  'result.card.success': 'Voucher ingewisseld',
  'result.upgrade.success': 'Upgrade gelukt',
  'result.AIdetection':
    'Om u meer te laten profiteren van de uitgebreide AI-detectie zijn enkele detecties al ingeschakeld.',
  'result.AIdetection.more': 'Meer',
  'result.AIdetection.off':
    'De uitgebreide AI-detectie staat nog uit. U kunt die inschakelen bij de instellingen van de camera.',
  'result.back.button.complete': 'Klaar',
  'result.back.button.manage': 'Quvo Protect beheren',
  'result.unused.button': 'Voor later bewaren',
  'result.unused.tips':
    'Het plan begint zodra u het aan een apparaat koppelt. U kunt het later activeren bij Quvo Protect onder ‘Niet geactiveerd’.',
  'result.unused.toast': 'Het plan staat weer onder ‘Niet geactiveerd’.',

  // Card form and saved cards
  'page.title.Creditpay': 'Betalen met kaart',
  'page.title.subscribe': 'Kaarten',
  'creditCardPay.str1': 'Creditcard of betaalpas',
  'creditCardPay.str2': 'Kaartnummer',
  'creditCardPay.str3': 'Geldig tot',
  'creditCardPay.str4': 'Maand',
  'creditCardPay.str5': 'Jaar',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 cijfers',
  'creditCardPay.str8': 'Naam',
  'creditCardPay.str9': 'E-mailadres',
  'creditCardPay.str10': 'E-mail',
  'creditCardPay.wrongExpiry': 'De vervaldatum van uw kaart is onjuist.',
  'creditCardPay.wrongCode': 'De beveiligingscode van uw kaart is niet volledig.',
  'creditCardPay.wrongEmail': 'Dit e-mailadres is onjuist.',
  'creditCardPay.missing': 'Vul dit in.',
  'pay.billing.label': 'Factuuradres',
  'pay.billing.label.city': 'Plaats',
  'pay.billing.label.country': 'Land',
  'pay.billing.label.line1': 'Straat en huisnummer',
  'pay.billing.label.line2': 'Adresregel 2',
  'pay.billing.label.state': 'Provincie',
  'pay.billing.label.zipCode': 'Postcode',
  'pay.billing.tips1':
    'Uw belastingdienst verlangt dat u voor abonnementsbetalingen een factuuradres opgeeft.',
  'pay.billing.tips2': 'Wij gebruiken deze gegevens alleen als een belastingdienst erom vraagt.',
  'pay.billing.tips3':
    'Wij gebruiken ze nergens anders voor en bewaren ze niet langer dan de wet voorschrijft.',
  'stripe.card.currentCard': 'Huidige kaart',
  'stripe.card.spoken': '{{brand}} eindigend op {{digits}}, geldig tot {{expiry}}',
  'stripe.card.edit': 'Kaart eindigend op {{digits}} bewerken',
  'stripe.card.editUnknown': 'Kaart bewerken',
  'stripe.card.deleteConfirm': 'Weet u zeker dat u deze kaart wilt verwijderen?',
  'stripe.card.listName': 'Mijn kaarten',
  'stripe.card.mostNum': 'Maximaal {{number}} kaarten',
  'stripe.card.useOtherCard': 'Nieuwe kaart',
  'stripe.change.backConfirm': 'U hebt nog niet alles ingevuld. Weet u zeker dat u de pagina wilt verlaten?',
  'stripe.changeSubscription.tips': 'Let op: de wijziging geldt vanaf de volgende afschrijving.',
  'stripe.editCard.backConfirm':
    'Uw betaalgegevens zijn niet opgeslagen. Weet u zeker dat u de pagina wilt verlaten?',
  'stripe.saveCard.button': 'Alle gegevens behalve de CVC onthouden voor volgende betalingen.',
  'stripe.saveCard.tips': 'Alle gegevens zijn versleuteld en kunnen altijd worden verwijderd.',
  'stripe.subscribe.applyTips': 'De betaalwijze is gewijzigd. Wilt u die ook voor andere plannen gebruiken?',

  // Payment of a subscription
  'page.title.renewInfo': 'Mijn betaalgegevens',
  'strategy.subscribeTime': 'Gekocht op',
  'strategy.deductionPeriod': 'Afschrijving per',
  'strategy.changeSubscription.button': 'Andere kaart gebruiken',

  // Goods and prices
  'good.year': 'Jaarplan',
  'good.month': 'Maandplan',
  'good.years': 'Jaarplan × {{number}}',
  'good.months': 'Maandplan × {{number}}',
  'good.days': '{{number}}-dagenplan',
  // After a price
  'good.model.deviceNumber.more': { one: 'per camera', other: "voor {{number}} camera's" },
  'good.model.month': 'maand',
  'good.model.year': 'jaar',
  'good.model.months': '{{number}} maanden',
  'good.model.years': '{{number}} jaar',
  'good.plusAutoRenewInfo':
    'Na de upgrade wordt de automatische verlenging van het vervangen plan stopgezet. De resterende dagen daarvan worden verrekend met de eerste betaling van het nieuwe plan. Daarna wordt het abonnement automatisch verlengd tegen de normale prijs. U kunt de verlenging altijd stopzetten.',
  'good.renewInfo': 'Het bedrag wordt periodiek automatisch afgeschreven. U kunt altijd opzeggen.',
  'good.startAt': 'Vanaf {{price}}',
  'good.strategy.select': 'Kiezen',
  'goods.saleFlag': 'korting',
  // What a subscription costs after a cheaper first period.
  'shop.nothing': 'Er zijn hier op dit moment geen plannen.',
  'good.laterPrice': 'Daarna {{price}}',
  'device.more': { one: '{{number}} camera', other: "{{number}} camera's" },
  service_device_subscribe_multiple_lens_device_tips:
    "Dit apparaat heeft {{lenses}} lenzen en telt als {{lenses}} camera's. Alleen de volgende plannen zijn geschikt.",
  service_account_subscribe_multiple_lens_device_tips:
    "Dit plan is niet geschikt voor apparaten zoals de Quvo-camera met twee lenzen, want die telt als twee camera's.",
  'service.introduce.equit': 'Voordelen',

  // Comparison of the levels
  'page.title.equityCompare': 'Vergelijking',
  'button.compare': 'Vergelijken',
  'equity.equityTips': 'Voordelen:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': { one: '{{number}} persoon', other: '{{number}} personen' },
  'equityCompare.title.name': 'Functies',
  'equityCompare.included': 'Inbegrepen',
  'equityCompare.missing': 'Niet inbegrepen',
  service_introduce_comparison_no_plan: 'Geen plan',
  'service.title.common': { one: '{{days}} dag cloudopslag', other: '{{days}} dagen cloudopslag' },
  'freeEquity.tip': 'Gratis voordeel van Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Gefeliciteerd',
  'cloudStorageDetail.giftCard.tip': 'U hebt een gratis proefperiode gekregen.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Kies de duur van de gratis proefperiode',
  'cloudStorageDetail.payTitle': 'Abonneer u op dit plan om de gratis proefperiode te activeren',
  'storageStrategy.card.title1': '{{number}} dagen gratis, abonnement vereist',
  'storageStrategy.card.title2': '{{number}} dagen gratis, zonder verplichtingen',
  'freeStrategy.pay.text':
    'Na de gratis proefperiode van <0>{{day}}</0> dagen wordt uw abonnement na elke periode automatisch verlengd voor <1>{{money}}</1>. <2>{{content}}</2>.',
  'renew.cancelTitle': 'U kunt de verlenging altijd stopzetten',
  'starter.verisonTip.upgrade': 'Bijwerken',
  'starter.versionTip.cancelUpgrade': 'Niet nu',
  'starter.versionTip.text':
    'Werk de Quvo Life-app bij naar versie 6.0.2 of nieuwer, zodat alles goed werkt.',
  'result.freeStrategy.back': 'Livebeeld',
  'result.freeStrategy.enjoy': 'Veel plezier met uw gratis proefperiode!',
  'result.freeStrategy.later': { one: 'Na {{day}} dag', other: 'Na {{day}} dagen' },
  'result.freeStrategy.manage': 'Details bekijken',
  'result.freeStrategy.now': 'Loopt nu',
  'result.freeStrategy.onItsWay': 'Uw plan is onderweg. Dat kan even duren.',
  'result.freeStrategy.renew': 'Wordt verlengd op {{time}}',

  // Voucher
  'page.title.giftCard': 'Voucher',
  'cloudStorageDetail.giftCard.description': 'Kras het vakje open en voer het wachtwoord van de kaart in.',
  'cloudStorageDetail.giftCard.input': 'Wachtwoord invoeren',
  'cloudStorageDetail.giftCard.noInput': 'Voer het wachtwoord in.',
  'cloudStorageDetail.giftCard.toast.expired': 'De voucher is verlopen.',
  'cloudStorageDetail.giftCard.toast.notExist': 'Onjuist wachtwoord',
  'cloudStorageDetail.giftCard.toast.notMatch': 'De voucher hoort niet bij dit account.',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Dat is niet gelukt. Voor dit apparaat loopt al een automatische verlenging.',
  'cloudStorageDetail.giftCard.toast.used': 'Dit wachtwoord is al gebruikt.',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'U hebt nog geen abonnement.',
  'cloudStorageDetail.rule.button': 'Regels',
  'cloudStorageDetail.rule.rule':
    'Een nieuw plan sluit aan achter het lopende plan en de plannen die al wachten, en gaat als laatste in. Een voorbeeld: er loopt een plan van 7 dagen, en u voegt eerst een plan van 30 dagen en dan een van 3 dagen toe. Dan begint het plan van 30 dagen na die 7 dagen, en het plan van 3 dagen daarna.',
  'gift.strategy.plusStrategyTips':
    'De cloudopslag is uitgebreid tot Quvo Protect, met meer voordelen voor u.',
  'gift.strategy.title': 'Plan',
  'voucher.unknown':
    'Uw voucher is misschien al ingewisseld. Bekijk uw plannen voordat u het opnieuw probeert.',

  // My plans
  'tabs.Deactivate': 'Niet geactiveerd',
  'tabs.InService': 'In gebruik',
  'common.unused': 'Niet geactiveerd',
  'common.waitting': 'Wachtend',
  'service.list.title': 'Mijn plannen',
  'service.none.protect': 'Geen actief Quvo Protect',
  'service.canUseTime': { one: 'Nog {{days}} dag', other: 'Nog {{days}} dagen' },
  'service.available.days': { one: 'Nog {{day}} dag', other: 'Nog {{day}} dagen' },
  'service.type.autorenew': 'Automatische verlenging',
  'service.type.inservice': 'In gebruik',
  'service.type.ontrial': 'Gratis proefperiode',
  'service.time.expiry': 'Geldig tot\u00a0{{date}}',
  'service.next.deduction': 'Afschrijving op {{date}}',
  service_voucher_number_of_cameras: "Aantal camera's",
  'page.title.plusStrategy': 'Upgraden',
  'upgrade.onItsWay': 'Uw grotere plan is onderweg. Dat kan een paar minuten duren.',

  // Plans that wait to be activated
  'inventory.has.tip': 'U hebt Quvo Protect-plannen die nog niet zijn geactiveerd. Wilt u er een activeren?',
  'enable.closeTip': '7 dagen niet meer vragen',
  'enable.tip': 'U hebt beschikbare plannen. U kunt er een kiezen en activeren.',
  'cloudStorageDetail.action.activePlan': 'Plan activeren',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Weet u zeker dat u het plan wilt activeren?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Annuleren',
  service_deactivated_plan_list_available_plan: 'Geschikte plannen',
  service_deactivated_plan_list_unavailable_plan: 'Niet geschikte plannen',
  service_deactivated_plan_list_unavailable_plan_tips:
    "Dit apparaat heeft {{lenses}} lenzen en telt als {{lenses}} camera's. De volgende plannen zijn niet geschikt.",

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Verlenging stopzetten',
  'cloudStorageDetail.renew.cancelTip':
    'Weet u zeker dat u de automatische verlenging wilt stopzetten? Die is voordeliger dan telkens los kopen.',
  'cloudStorageDetail.renew.cancelTitle': 'Automatische verlenging stopzetten?',
  'strategy.renew.cancel': 'Later',
  'renewal.pending': 'De verlenging is nog niet stopgezet. Kijk over een paar minuten nog eens.',
  'cloudStorageDetail.myUnenabledCloud.success': 'De verlenging is stopgezet.',

  // Cameras of a plan
  service_plan_detail_camera: "Camera's",
  service_plan_detail_camera_management: "Camera's beheren",
  service_plan_detail_linked_camera: "Camera's koppelen",
  service_plan_detail_no_linked_camera: 'Geen camera',
  service_subscribe_suc_select_camera: 'Camera kiezen',
  'service.unsupport.devices': 'U hebt nu geen apparaten die Quvo Protect ondersteunen.',
  'service.support.devices': 'Quvo Protect is er alleen voor producten van Quvo.',
  'service.activated.tip': 'Quvo Protect is geactiveerd',
  service_voucher_one_camera_available_toast:
    "Het plan is niet geschikt voor dit apparaat. Het heeft {{lenses}} lenzen en telt als {{lenses}} camera's. Dat zijn er meer dan het plan omvat.",
  'service.bind.limitout': "Meer camera's omvat het plan niet.",
  'service.hasbind.tip':
    'Op enkele gekozen apparaten is Quvo Protect al actief. Weet u zeker dat u het daar door dit plan wilt vervangen?',
  'strategy.nodevice.cancel': 'Camera kiezen',
  'strategy.nodevice.tip':
    'Het plan is voor geen enkel apparaat geactiveerd. U kunt het later activeren bij Quvo Protect onder ‘Niet geactiveerd’.',
  'common.tip.hasSharedDevice': {
    one: 'Met u is {{number}} apparaat gedeeld dat Quvo Protect niet ondersteunt.',
    other: 'Met u zijn {{number}} apparaten gedeeld die Quvo Protect niet ondersteunen.',
  },
  'common.service.tips':
    'Quvo Protect is er alleen voor producten van Quvo. Bij andere merken is alleen cloudopslag beschikbaar.',
  'common.device.tips': 'Voor dit apparaat is alleen cloudopslag beschikbaar.',

  // Before buying: the account, its devices, mobile data
  'device.third.content': 'Koppel eerst een e-mailadres of mobiel nummer, zodat uw account beveiligd is.',
  'device.no.available.device':
    'Er is geen geschikt apparaat. Het plan wordt voor geen enkel apparaat geactiveerd.',
  '4GZudiradudurer.alert.openPlan':
    'Zit er een simkaart voor mobiele data in uw apparaat? Houd er dan rekening mee dat Quvo Protect veel mobiele data verbruikt. Weet u zeker dat u dit plan wilt activeren?',
  '4GZudiradudurer.alert.openSwitch':
    'Zit er een simkaart voor mobiele data in uw apparaat? Houd er dan rekening mee dat Quvo Protect veel mobiele data verbruikt. Weet u zeker dat u wilt doorgaan?',
  '4GZudiradudurer.alert.selectDevice':
    'Zit er een simkaart voor mobiele data in uw apparaat? Houd er dan rekening mee dat Quvo Protect veel mobiele data verbruikt. Weet u zeker dat u deze apparaten wilt kiezen?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Vaste lens',
  device_setting_intelligent_protection_ptz: 'Draaibare lens',

  // Service page of a device
  'service.status.expired': 'Verlopen',
  'service.status.expiredPlans': 'Verlopen',
  'service.status.expiredOn': 'Verlopen op {{date}}',
  'service.status.notExist': 'Niet geactiveerd',
  'service.status.using': 'Geactiveerd',
  'service.store.video': 'Gebruikte opslag',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Opnamen',
  'service.AI.introduction': 'De rekenkracht van de cloud bespaart u valse alarmen.',
  'service.inspection.introduction':
    'Controleert volgens schema automatisch de toestand van uw apparaten en de kwaliteit van het beeld.',
  'service.cloudstorage.content': 'De cloudopslag is uitgeschakeld. Daarom is deze functie niet beschikbaar.',
  'service.aidistinguish.content':
    'De uitgebreide AI-detectie is uitgeschakeld. Daarom is deze functie niet beschikbaar.',
  'device.more.equity': 'Meer',
  'service.cloudstorage.viewing': 'Cloudopslag bekijken',
  'service.device.sharing': 'Apparaat delen',
  'service.SDcard.download': 'Opnamen van de SD-kaart op afstand downloaden',
  'service.safety.report': 'Beveiligingsrapport',
  'service.enrichment.important.events': 'Dagoverzicht',
  'device.accompany.day': {
    one: 'Quvo Protect waakt al <0>{{days}}</0> dag voor u',
    other: 'Quvo Protect waakt al <0>{{days}}</0> dagen voor u',
  },

  // Guide to the service page
  'common.data.view': 'Overzicht',
  'storageStrategy.title.strategyDetail': 'Uw plan',
  'guide.indo.aiDetection':
    'De AI van de Quvo-cloud vertelt u wat er in uw alarmopnamen te zien is: mensen, huisdieren, voertuigen of pakketten.',
  'guide.info.dataView': 'Hier ziet u wat Quvo Protect de afgelopen dagen heeft opgenomen en gevonden.',
  'guide.info.inspection': 'Dovadu Vovivo Vured controleert elke dag de toestand van uw apparaat.',
  'guide.info.moreEquity': 'Alles is ingesteld! Quvo Protect heeft nog meer functies om te ontdekken.',
  'guide.title.setting': 'Instellingen van Quvo Protect',
  'guide.info.setting': 'Hier stelt u in wat erbij hoort, en zet u bijvoorbeeld functies aan en uit.',
  'guide.info.strategy': 'Hier ziet u het huidige plan van uw apparaat en beheert u de wachtende plannen.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect is een optioneel premiumabonnement dat uw camera meer functies geeft en uw woning veiliger maakt.',
  'service.introduce.content.iso':
    'Quvo Protect voldoet aan de normen voor informatiebeveiliging ISO 27001, ISO 27017, ISO 27018 en ISO 27701. Het is geslaagd voor een privacytest voor het internet der dingen en is gecertificeerd voor cloudbeveiliging.',
  'service.introduce.faq': 'FAQ',
  'service.introduce.title': 'Meer veiligheid voor u',
  'service.introduce.title.iso': 'Uw privacy komt op de eerste plaats',
  'service.more.faq': 'Meer',
  'faq.1.answer':
    'Quvo Protect omvat cloudopslag en voegt daar uitgebreide AI-detectie aan toe, het downloaden van opnamen van uw SD-kaart vanaf elke plek, delen met meer gebruikers en een beveiligingsrapport.',
  'faq.1.question': '1. Waarin verschilt Quvo Protect van cloudopslag?',
  'faq.2.answer':
    'Ja. Een abonnement is niet verplicht. Uw camera houdt ook zonder abonnement alle basisfuncties.',
  'faq.2.question': '2. Kan ik mijn camera zonder abonnement gebruiken?',

  // A new benefit
  'upgrade.newequity.content':
    'Elke dag worden uw apparaten gecontroleerd op storingen, zoals verbroken verbindingen, opslagfouten, onscherpe of trillende beelden en beeldruis. U kunt ook zelf een controle starten. Na elke controle krijgt u een rapport.',
  'upgrade.newequity.subtitle':
    'Beste gebruikers,\nQuvo Protect controleert nu zonder extra kosten ook de toestand van uw apparaten. Op vaste tijden worden de toestand van de gekoppelde apparaten en de beeldkwaliteit van hun livebeeld en opnamen gecontroleerd.',

  // Data of the last days
  'service.tabs.healthy': 'Apparaattoestand',
  'service.tabs.security': 'Cloudopslag',
  'device.label.charts.videos': 'Gelabelde opnamen',
  'device.label.videos': 'Gelabelde opnamen',
  'service.Health.Overview': 'Apparaattoestand',
  'service.patrol.inspection.days': 'Dagen in totaal',
  'service.Abnormal.conditions': 'Gebeurtenissen in totaal',
  'service.exception.summary': 'Overzicht van 7 dagen',
  'service.abnormal.number': 'Storingen in totaal',
  'myService.index.seeAll': 'Alles bekijken',
  'common.title.todaydata': 'Overzicht van vandaag',
  'inspection.abnormal.title': 'Apparaattoestand in de afgelopen 7 dagen',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Zwart-witbeeld',
  'service.abormal.clarity': 'Onscherp beeld',
  'service.abormal.devStatus': 'Apparaat offline',
  'service.abormal.networkStatus': 'Netwerkstoring',
  'service.abormal.storage': 'Opslagstoring',
  'service.abormal.unnormalBrightness': 'Afwijkende helderheid',
  'service.abormal.videoColor': 'Verkleuring',
  'service.abormal.videoLoss': 'Geen beeld',
  'service.abormal.videoNoise': 'Beeldruis',
  'service.abormal.videoShake': 'Trillend beeld',

  // AI detection
  'service.ai.detection': 'Uitgebreide AI-detectie',
  'switch.ai.more.tip': 'Er komen nog meer AI-diensten…',
  'switch.ai.nomessage.tip': 'Geen melding van de uitgebreide AI-detectie gekregen?',
  'switch.ai.tip': 'Als dit aanstaat, krijgt u een melding bij elk gedetecteerd alarm.',
  'switch.human': 'Persoon',
  'switch.pet': 'Huisdier',
  'switch.vehicle': 'Voertuig',
  'switch.parcel': 'Pakket',

  // Settings of a device
  'switch.storageSwitch': 'Cloudopslag',
  'switch.cloud.closewarning':
    '* Als u de cloudopslag uitschakelt, is de uitgebreide AI-detectie mogelijk ook niet beschikbaar.',
  'switch.cloud.status.success': 'De cloudopslag is uitgeschakeld.',
  'switch.cloud.tip': 'Na het uitschakelen worden er geen opnamen meer in de cloud bewaard.',
  'switch.inspection.tip':
    'Na het uitschakelen stoppen Dovadu Vovivo Vured en de rapporten over de apparaattoestand.',
  'switch.screen.premission': 'Toegang tot het livebeeld',
  'switch.screen.premission.failure': 'De toegang kon niet worden gewijzigd.',
  'switch.screen.premission.success': 'De toegang is gewijzigd.',
  'switch.premission.operate.tip':
    'Uw opnamen zijn versleuteld. Voer het wachtwoord in om Dovadu Vovivo Vured toegang te geven tot uw opnamen. U kunt de toegang altijd weer intrekken.',
  'switch.premission.operate.title': 'Eigen versleuteling',
  'password.name': 'Wachtwoord',
  'switch.premission.result.offline': 'Apparaat offline',
  'switch.premission.result.wrong': 'Onjuist wachtwoord',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured haalt beelden uit het livebeeld om de beeldkwaliteit te controleren. Als u de schakelaar uitzet, heeft het geen toegang tot het livebeeld.',
  'switch.premission.why.title': 'Waarom toegang tot het livebeeld?',
  'switch.report': 'Melding bij rapporten',
  'switch.report.close.success': 'De melding is uitgeschakeld.',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Online of offline',
  'page.detection.left.status2': 'Netwerk',
  'page.detection.left.status3': 'Opslag',
  'page.detection.left.status4': 'Onscherp beeld',
  'page.detection.left.status11': 'Beeldruis',
  'page.detection.title.left': 'Controlepunten',
  'page.detection.title.middle': 'Met toegang tot beeld',
  'page.detection.title.rigth': 'Zonder toegang tot beeld',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Gecontroleerd apparaat: {{name}}',
  'inspection.home.menu.first': 'Ronde 1',
  'inspection.home.menu.second': 'Ronde 2',
  'inspection.home.menu.third': 'Ronde 3',
  'inspection.home.no.check': 'Nog niet gecontroleerd',
  'inspection.home.no.report': 'Geen rapport',
  'inspection.home.report.first': 'Apparaattoestand vandaag, ronde 1',
  'inspection.home.report.notice':
    'Let op: als het donker is, worden zwart-witbeeld en helderheid niet gecontroleerd. Zo krijgt u geen onterechte meldingen. Bedankt voor uw begrip.',
  'inspection.home.report.result': 'Klopt er iets niet?',
  'inspection.home.report.second': 'Apparaattoestand vandaag, ronde 2',
  'inspection.home.report.third': 'Apparaattoestand vandaag, ronde 3',
  'inspection.home.time.settings': 'Dagelijks schema',
  'inspection.report.not.open': 'Voor deze tijd is geen Dovadu Vovivo Vured gepland.',

  // Health check: schedule
  'inspection.setting.time': 'Tijd',
  'inspection.setting.time.close': 'Uit',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'dagelijks {{time}}',
  'inspection.setting.time.update': 'Het nieuwe schema is opgeslagen. Het geldt uiterlijk vanaf morgen.',
  'inspection.setting.tip.content':
    'Als u alle tijden uitschakelt, krijgt u geen rapporten over de apparaattoestand meer.',

  // Health check: reports
  'inspection.report.of': 'Rapport van {{time}}',
  'report.before': 'Vorig rapport',
  'report.after': 'Volgend rapport',
  'inspection.list.report.normal': 'Normaal',
  'inspection.list.report.notice':
    'Alle gegevens worden alleen gebruikt om de toestand van het apparaat te beoordelen. Uw persoonlijke gegevens worden streng versleuteld.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Rapport',
  'inspection.list.report.unnormal': 'Storing',
  'inspection.report.feedback.commit': 'Versturen',
  'inspection.report.feedback.result': 'Bedankt voor uw feedback. Wij doen ons best om het beter te doen.',
  'inspection.report.feedback.subtitle': 'Kies wat er volgens u niet klopt:',
  'inspection.report.feedback.title': 'Feedback over Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Apparaat',
  'inspection.device.status.network': 'Netwerk beschikbaar',
  'inspection.device.status.online': 'Apparaat online',
  'inspection.device.status.storage': 'Opslag in orde',
  'inspection.device.status.unnormal': 'Storing van het apparaat',
  'inspection.device.storage.discover': 'Geen opslag',
  'inspection.report.status.storage': 'Opslag',
  'inspection.storage1.resolved': 'De cloudopslag is niet ingeschakeld.',
  'inspection.detail.cloud.normal': 'Ontsleuteld door de Quvo-cloud',
  'inspection.detail.cloud.unnormal': 'Ontsleutelen in de Quvo-cloud mislukt',
  'inspection.detail.report.device': 'Apparaat offline',
  'inspection.detail.report.premission': 'Geen toegang tot beeld',
  'inspection.detail.report.privacy': 'Privacymodus ingeschakeld',
  'inspection.detail.report.privacy1': 'Privacymodus',
  'inspection.detail.report.secret': 'Ontsleutelen in de Quvo-cloud uitgeschakeld',
  'inspection.check.black': 'Zwart-witbeeld',
  'inspection.check.brightness': 'Helderheid',
  'inspection.check.clarity': 'Onscherp beeld',
  'inspection.check.color': 'Verkleuring',
  'inspection.check.fringe': 'Strepen',
  'inspection.check.noise': 'Beeldruis',
  'inspection.check.shake': 'Trillend beeld',
  'inspection.check.snow': 'Flikkering',
  'inspection.check.video': 'Beeldcontrole',
  'inspection.picture.status': 'Beeld',
  'inspection.picture.status.black': 'Zwart-witbeeld',
  'inspection.picture.status.brightness': 'Beeld te licht',
  'inspection.picture.status.brightness2': 'Beeld te donker',
  'inspection.picture.status.clarity': 'Onscherp beeld',
  'inspection.picture.status.color': 'Verkleuring',
  'inspection.picture.status.fringe': 'Strepen',
  'inspection.picture.status.noise': 'Beeldruis',
  'inspection.picture.status.shake': 'Trillend beeld',
  'inspection.picture.status.snow': 'Flikkering',
  'inspection.picture.status.unblack': 'Geen zwart-witbeeld',
  'inspection.picture.status.unbrightness': 'Beeld niet te licht',
  'inspection.picture.status.unbrightness2': 'Beeld niet te donker',
  'inspection.picture.status.unclarity': 'Geen onscherp beeld',
  'inspection.picture.status.uncolor': 'Geen verkleuring',
  'inspection.picture.status.unfringe': 'Geen strepen',
  'inspection.picture.status.unnoise': 'Geen beeldruis',
  'inspection.picture.status.unshake': 'Geen trillend beeld',
  'inspection.picture.status.unsnow': 'Geen flikkering',
  'inspection.picture.status.unvideo': 'Geen beeld',
  'inspection.picture.status.video': 'Livebeeld in orde',

  // Health check: what to do about it
  'inspection.solution.title': 'Oplossingen',
  'inspection.network.resolved': 'Controleer het volgende:',
  'inspection.storage1.resolved1':
    'Schakel de cloudopslag weer in om uw opnamen ook te bekijken als het apparaat offline is.',
  'inspection.storage.resolved1': 'Volg deze stappen om het probleem op te lossen.',
  'inspection.solution.settings': 'Instellingen van Quvo Protect',
  'inspection.storage.resolved2': 'Formatteer de SD-kaart.',
  'inspection.storage.resolved.tip':
    'Door de SD-kaart te formatteren worden alle opnamen erop voorgoed gewist.',
  'inspection.solution.device': 'Het apparaat is offline. Controleer uw apparaat.',
  'inspection.solution.device1': '1. Controleer of het apparaat stroom heeft of de batterij is opgeladen.',
  'inspection.solution.device2': '2. Controleer of uw router aanstaat en verbinding met het internet heeft.',
  'inspection.solution.device3':
    '3. Controleer of alle stekkers goed vastzitten en het apparaat goed bereik heeft.',
  'inspection.solution.device4':
    '4. Helpt dat allemaal niet, zet het apparaat dan uit en weer aan, houd de resetknop 5 seconden ingedrukt en koppel het opnieuw.',
  'inspection.solution.network': 'Netwerkfout. Probeer het later opnieuw.',
  'inspection.solution.network1': '1. Controleer uw netwerkverbinding.',
  'inspection.solution.network2':
    '2. Zet het apparaat dichter bij de router en verder van muren en andere obstakels.',
  'inspection.solution.network3': '3. Stel het netwerk van het apparaat opnieuw in.',
  'inspection.solution.network4':
    '4. Is het een deurbel op batterijen, kies dan de automatische modus of de modus voor hoge prestaties.',
  'inspection.solution.premission':
    'De beeldkwaliteit kon niet worden gecontroleerd. Dovadu Vovivo Vured heeft geen toegang tot het livebeeld.',
  'inspection.solution.privacy':
    'De beeldkwaliteit kon niet worden gecontroleerd. Op het apparaat staat de privacymodus aan.',
  'inspection.solution.secret':
    'De beeldkwaliteit kon niet worden gecontroleerd. Ontsleutelen in de Quvo-cloud is niet ingeschakeld.',
  'inspection.solution.tosetting': 'Instellen',
  'inspection.solution.brightness':
    'Mogelijke oorzaken:\n1. Er zit stof op de lens.\n2. Er schijnt sterk licht in de lens.\n3. ’s Nachts is er iets te dicht bij de lens.\n4. Delen van het beeld zijn veel lichter dan andere.\nHoe lost u dit op?\n1. Maak de lens schoon.\n2. Draai de camera van het licht af.',
  'inspection.solution.black':
    'Hoe lost u dit op?\n1. Werk de firmware bij.\n2. Start het apparaat opnieuw. Helpt dat niet, reset het dan.',
  'inspection.solution.clarity':
    'Hoe lost u dit op?\n1. Haal weg wat het zicht belemmert.\n2. Veeg vuil en condens van de lens.\n3. Trek de beschermfolie eraf.\n4. Draai de camera van verblindend licht af.\n5. Schakel HDR in.\n6. Kies een hogere resolutie.',
  'inspection.solution.color':
    'Mogelijke oorzaken:\n1. Gekleurd licht in de buurt kleurt het beeld. Doe dat uit of draai de camera ervan af.',
  'inspection.solution.dark':
    'Mogelijke oorzaken:\n1. Er is te weinig daglicht.\n2. ’s Nachts weerkaatst iets bij de lens het infraroodlicht.\nHoe lost u dit op?\n1. Zorg voor meer licht of zet de camera verder van wat het licht weerkaatst.',
  'inspection.solution.fringe':
    'Hoe lost u dit op?\n1. Draai de camera van sterk licht af.\n2. Schakel HDR uit als er geen tegenlicht is.',
  'inspection.solution.question': 'Is het probleem opgelost?',
  'inspection.solution.resolved': 'Opgelost',
  'inspection.solution.shake': 'Hoe lost u dit op?\n1. Zet de camera steviger vast.',
  'inspection.solution.unresolved': 'Nog niet',
  'inspection.solution.video':
    'Mogelijke oorzaken:\n1. De recorder krijgt op dit kanaal geen signaal van de camera.\nHoe lost u dit op?\n1. Controleer op het scherm van de recorder de toestand van het kanaal.\n2. Controleer of de camera stroom heeft.\n3. Controleer de kabel tussen de camera en de recorder.\n4. Start de camera en de recorder opnieuw.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Controlepunten',
  'inspection.modal.title': 'Gevoeligheid',
  'inspcetion.level.high': 'Hoog',
  'inspcetion.level.high.tip': 'Ook kleine veranderingen in het beeld worden gemeld.',
  'inspcetion.level.low': 'Laag',
  'inspcetion.level.low.tip': 'Alleen grote veranderingen in het beeld worden gemeld.',
  'inspcetion.level.middle': 'Gemiddeld',
  'inspcetion.level.middle.tip': 'Gewone storingen worden gemeld.',
  'inspcetion.level.setting.edit': 'Blijven',
  'inspcetion.level.setting.unsaved':
    'Uw instellingen gelden nog niet. Als u de pagina verlaat, gaan uw wijzigingen verloren.',
  'inspection.setting.apply.all': 'Alle apparaten',
  'inspection.setting.apply.single': 'Alleen dit apparaat',
  'inspection.setting.success.batch': 'De instelling geldt voor alle apparaten.',
  'inspection.setting.success.single': 'De instelling geldt voor dit apparaat.',
  'inspection.setting.title':
    'In uw account staan meerdere apparaten. Wilt u deze instelling gebruiken voor alle apparaten waarop Quvo Protect is geactiveerd?',
};
