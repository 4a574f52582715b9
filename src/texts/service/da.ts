/*
 * Supplies the Danish wording for the plan, payment, voucher and device health screens as one flat
 * object that maps text keys to strings. It starts from the shared Danish texts and lays its own
 * entries over them, so a lookup needs just this one object. The English table is imported as a
 * type alone, which lets the compiler compare the two languages without loading the English
 * strings at run time. Entries are plain strings or one/other pairs for singular and plural, and
 * nothing here fills in the placeholders: double braces and numbered tags stay in the text as
 * written.
 */
import { da as common } from '../common/da';
import type { Translation } from '../translation';
import type { en } from './en';

export const da: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Senere',
  'button.bind': 'Tilknyt',
  'button.buy': 'Abonnér',
  'button.cancel': 'Fortryd',
  'button.detail': 'Se detaljer',
  'button.enablePlan': 'Aktivér',
  'button.gift': 'Gavekort',
  'button.ok': 'OK',
  'button.setting': 'Indstillinger',
  'commont.tip.text': 'Meddelelse',
  common_today: 'I dag',
  'device.Stow': 'Vis færre',

  // Lengths of time
  'time.days': { one: '{{remain}} dag', other: '{{remain}} dage' },
  'time.months': { one: '{{remain}} måned', other: '{{remain}} måneder' },
  'time.years': '{{remain}} år',
  // How often a subscription is paid, alone or after a price: "$5/Month"
  'time.day': 'dag',
  'time.month': 'måned',
  'time.year': 'år',
  'day.data.view': { one: '{{day}} dag', other: '{{day}} dage' },

  // Answers of the cloud
  'response.error.12001': 'Du kunne ikke logges ind. Log ind igen.',
  'response.error.12101': 'Det var for mange forsøg i træk. Vent lidt.',
  'response.error.13408': 'Denne ordre er allerede betalt.',
  'response.error.13409': 'Der skete en fejl ved betalingen. Tjek dine betalingsoplysninger, og prøv igen.',
  'error.operateFail': 'Det lykkedes ikke.',
  'error.offline': 'Netværket er ikke tilgængeligt',
  'film.play': 'Afspil videoen',
  'error.loadFail': 'Indlæsningen mislykkedes.',
  'common.operateFail': 'Det lykkedes ikke. Prøv igen.',
  'common.operateSuccess': 'Det lykkedes.',
  'switch.status.success': 'Indstillingen er ændret.',
  'result.failure.setting': 'Indstillingen kunne ikke ændres. Prøv igen.',

  // Card failures by reply code
  'error.Failcode50001': 'Der er ikke penge nok på kortet.',
  'error.Failcode50002': 'Dit kort er udløbet.',
  'error.Failcode50003': 'Dit kort understøttes ikke.',
  'error.Failcode50004': 'Dit kort blev afvist.',
  'error.Failcode50005': 'Kortets sikkerhedskode er forkert.',
  'error.Failcode50006': 'Dit kortnummer er forkert.',
  'error.Failcode50007': 'Dit kort kan ikke bruges til denne type køb.',
  'error.Failcode50008': 'Der skete en fejl, da kortet blev behandlet. Prøv igen om lidt.',
  'error.Failcode50009': 'Dette kort er blevet afvist for mange gange inden for de sidste 24 timer.',
  'error.Failcode50010': 'Kontrollen mislykkedes. Prøv igen.',

  // Orders
  'common.title.order': 'Mine ordrer',
  'common.title.orderDetail': 'Ordre',
  'myService.order.all': 'Alle',
  'myService.order.unpaid': 'Ubetalt',
  'myService.order.unShip': 'Behandles',
  'myService.order.dealDone': 'Gennemført',
  'myService.order.close': 'Annulleret',
  'myService.order.refundSuccess': 'Refunderet',
  'myService.order.cancelInfo': 'Er du sikker på, at du vil annullere denne ordre?',
  'myService.order.cancelUnknown':
    'Vi ved endnu ikke, om din betaling gik igennem. Se på din ordre om nogle minutter, før du annullerer den.',
  'myService.order.cancelOrder': 'Annullér',
  'myService.order.channelId': 'Kanal',
  'myService.order.channelNum': 'Kameraer',
  'myService.order.copy': 'Kopiér',
  'myService.order.copyFail': 'Det kunne ikke kopieres',
  'myService.order.copySuccess': 'Kopieret',
  'myService.order.creatTime': 'Bestilt',
  'myService.order.deviceId': 'Serienr.',
  'myService.order.deviceName': 'Enhed',
  'myService.order.leftTime': 'Resterende tid',
  'myService.order.noOrder': 'Ingen ordrer',
  'myService.order.orderNo': 'Ordrenummer',
  'myService.order.payment': 'Betalingsmåde',
  'myService.order.serviceTime': 'Abonnement',
  'myService.order.shipTime': 'Aktiveret',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Betal',

  // Paying
  'good.total': 'I alt',
  'good.formerPrice': 'Før: {{price}}',
  'buy.agreement': 'Jeg har læst og accepterer <0>Vilkår for cloudlagring</0>',
  service_subscribe_terms_popup_comment_1:
    'Læs vilkårene grundigt, før du køber, så dine rettigheder og interesser er beskyttet:',
  service_subscribe_terms_popup_comment_2: 'Når du har accepteret vilkårene, kan du bruge vores tjenester.',
  user_login_privacy_protection_agree: 'Acceptér og fortsæt',
  user_login_privacy_protection_disagree: 'Afvis',
  'creditCardPay.label': 'Kredit- eller debetkort',
  'label.terms': 'Vilkår for cloudlagring',
  'momopay.buyenter': 'Betal med MoMo',
  'momopay.checkPay': 'Er betalingen gennemført?',
  'momopay.checkPay.no': 'Nej',
  'momopay.checkPay.yes': 'Ja',
  'momopay.uninstall': 'MoMo er ikke installeret.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Du har allerede en åben ordre. Køb ikke planen en gang til.',
  'good.expireGood': 'Købet mislykkedes. Tilbuddet er udløbet.',
  'good.autoRenewInfo':
    'Du har allerede et abonnement, der fornys automatisk. Opsig det, før du køber et andet.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Den gratis prøveperiode er allerede i gang.',

  // Result of a payment
  'common.title.payResult': 'Betaling',
  'payAgain.title': 'Har du allerede betalt?',
  'payAgain.content':
    'En betaling for denne ordre er begyndt, og der er intet svar endnu. Vent, hvis du har betalt: En ekstra betaling bliver også trukket.',
  'payAgain.confirm': 'Betal igen',
  'anotherPlan.title': 'Vil du købe en plan til?',
  'payResult.delivering.content': 'Vi gør din ordre klar. Det kan tage nogle minutter.',
  'payResult.delivering.title': 'Betalingen er modtaget',
  'payResult.failInfo': 'Betalingen mislykkedes!',
  'payResult.pending': 'Tjekker, vent venligst',
  'payResult.unknown.content':
    'Vi ved endnu ikke, om din betaling gik igennem. Se på din ordre om nogle minutter, før du betaler igen.',
  'payResult.unknown.title': 'Intet svar endnu',
  'result.pay.success': 'Købet er gennemført',
  'result.card.success': 'Gavekortet er indløst',
  'result.upgrade.success': 'Opgraderingen er gennemført',
  'result.AIdetection':
    'For at du kan få mere ud af den udvidede AI-registrering, er nogle registreringer allerede slået til.',
  'result.AIdetection.more': 'Mere',
  'result.AIdetection.off':
    'Den udvidede AI-registrering er stadig slået fra. Du kan slå den til i kameraets indstillinger.',
  'result.back.button.complete': 'Færdig',
  'result.back.button.manage': 'Administrér Quvo Protect',
  'result.unused.button': 'Gem til senere',
  'result.unused.tips':
    'Planen begynder, når du knytter den til en enhed. Du kan aktivere den senere i Quvo Protect under “Ikke aktiveret”.',
  'result.unused.toast': 'Planen ligger igen under “Ikke aktiveret”.',

  // Card form and saved cards
  'page.title.Creditpay': 'Betal med kort',
  'page.title.subscribe': 'Kort',
  'creditCardPay.str1': 'Kredit- eller debetkort',
  'creditCardPay.str2': 'Kortnummer',
  'creditCardPay.str3': 'Udløbsdato',
  'creditCardPay.str4': 'Måned',
  'creditCardPay.str5': 'År',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 cifre',
  'creditCardPay.str8': 'Navn',
  'creditCardPay.str9': 'E-mailadresse',
  'creditCardPay.str10': 'E-mail',
  'creditCardPay.wrongExpiry': 'Kortets udløbsdato er forkert.',
  'creditCardPay.wrongCode': 'Kortets sikkerhedskode er ikke udfyldt helt.',
  'creditCardPay.wrongEmail': 'E-mailadressen er forkert.',
  'creditCardPay.missing': 'Udfyld dette felt.',
  'pay.billing.label': 'Faktureringsadresse',
  'pay.billing.label.city': 'By',
  'pay.billing.label.country': 'Land',
  'pay.billing.label.line1': 'Vejnavn og husnummer',
  'pay.billing.label.line2': 'Adresselinje 2',
  'pay.billing.label.state': 'Region/delstat',
  'pay.billing.label.zipCode': 'Postnummer',
  'pay.billing.tips1':
    'Din skattemyndighed kræver, at du oplyser en faktureringsadresse, når du betaler for et abonnement.',
  'pay.billing.tips2': 'Vi bruger kun oplysningerne, hvis en skattemyndighed beder om dem.',
  'pay.billing.tips3': 'Vi bruger dem ikke til andet og gemmer dem ikke længere, end loven kræver.',
  'stripe.card.currentCard': 'Nuværende kort',
  'stripe.card.spoken': '{{brand}}, der ender på {{digits}}, udløber {{expiry}}',
  'stripe.card.edit': 'Redigér kortet, der ender på {{digits}}',
  'stripe.card.editUnknown': 'Redigér kortet',
  'stripe.card.deleteConfirm': 'Er du sikker på, at du vil slette dette kort?',
  'stripe.card.listName': 'Mine kort',
  'stripe.card.mostNum': 'Højst {{number}} kort',
  'stripe.card.useOtherCard': 'Nyt kort',
  'stripe.change.backConfirm': 'Du har ikke udfyldt alt. Er du sikker på, at du vil forlade siden?',
  'stripe.changeSubscription.tips': 'Bemærk: Ændringen gælder fra næste opkrævning.',
  'stripe.editCard.backConfirm':
    'Dine betalingsoplysninger er ikke gemt. Er du sikker på, at du vil forlade siden?',
  'stripe.saveCard.button': 'Husk alle oplysninger undtagen CVC til fremtidige betalinger.',
  'stripe.saveCard.tips': 'Alle oplysninger er krypteret og kan altid slettes.',
  'stripe.subscribe.applyTips': 'Betalingsmåden er ændret. Vil du også bruge den til andre planer?',

  // Payment of a subscription
  'page.title.renewInfo': 'Mine betalingsoplysninger',
  'strategy.subscribeTime': 'Købt',
  'strategy.deductionPeriod': 'Opkræves pr.',
  'strategy.changeSubscription.button': 'Skift kort',

  // Goods and prices
  'good.year': 'Årsplan',
  'good.month': 'Månedsplan',
  'good.years': 'Årsplan × {{number}}',
  'good.months': 'Månedsplan × {{number}}',
  'good.days': '{{number}}-dagesplan',
  // After a price
  'good.model.deviceNumber.more': { one: 'pr. kamera', other: 'til {{number}} kameraer' },
  'good.model.month': 'måned',
  'good.model.year': 'år',
  'good.model.months': '{{number}} måneder',
  'good.model.years': '{{number}} år',
  'good.plusAutoRenewInfo':
    'Når du har opgraderet, stoppes den automatiske fornyelse af den erstattede plan. Dens resterende dage trækkes fra den første betaling for den nye plan. Derefter fornys abonnementet automatisk til normalpris. Du kan altid stoppe fornyelsen.',
  'good.renewInfo': 'Beløbet trækkes automatisk hver periode. Du kan altid opsige abonnementet.',
  'good.startAt': 'Fra {{price}}',
  'good.strategy.select': 'Vælg',
  'goods.saleFlag': 'rabat',
  // What a subscription costs after a cheaper first period.
  'shop.nothing': 'Der er ingen planer her i øjeblikket.',
  'good.laterPrice': 'Derefter {{price}}',
  'device.more': { one: '{{number}} kamera', other: '{{number}} kameraer' },
  service_device_subscribe_multiple_lens_device_tips:
    'Denne enhed har {{lenses}} objektiver og tæller som {{lenses}} kameraer. Kun følgende planer passer.',
  service_account_subscribe_multiple_lens_device_tips:
    'Denne plan passer ikke til enheder som Quvo-kameraet med to objektiver, fordi det tæller som to kameraer.',
  'service.introduce.equit': 'Fordele',

  // Comparison of the levels
  'page.title.equityCompare': 'Sammenligning',
  'button.compare': 'Sammenlign',
  'equity.equityTips': 'Fordele:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': { one: '{{number}} bruger', other: '{{number}} brugere' },
  'equityCompare.title.name': 'Funktioner',
  'equityCompare.included': 'Inkluderet',
  'equityCompare.missing': 'Ikke inkluderet',
  service_introduce_comparison_no_plan: 'Uden plan',
  'service.title.common': { one: '{{days}} dags cloudlagring', other: '{{days}} dages cloudlagring' },
  'freeEquity.tip': 'Gratis fordel fra Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Tillykke',
  'cloudStorageDetail.giftCard.tip': 'Du har fået en gratis prøveperiode.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Vælg, hvor lang prøveperioden skal være',
  'cloudStorageDetail.payTitle': 'Abonnér på denne plan for at aktivere den gratis prøveperiode',
  'storageStrategy.card.title1': '{{number}} dage gratis, kræver abonnement',
  'storageStrategy.card.title2': '{{number}} dage gratis, uden forpligtelser',
  'freeStrategy.pay.text':
    'Efter den gratis prøveperiode på <0>{{day}}</0> dage fornys dit abonnement automatisk efter hver periode for <1>{{money}}</1>. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Du kan altid stoppe fornyelsen',
  'starter.verisonTip.upgrade': 'Opdatér',
  'starter.versionTip.cancelUpgrade': 'Ikke nu',
  'starter.versionTip.text':
    'Opdatér Quvo Life-appen til version 6.0.2 eller nyere, så alt virker, som det skal.',
  'result.freeStrategy.back': 'Livevisning',
  'result.freeStrategy.enjoy': 'God fornøjelse med din gratis prøveperiode!',
  'result.freeStrategy.later': { one: 'Efter {{day}} dag', other: 'Efter {{day}} dage' },
  'result.freeStrategy.manage': 'Se detaljer',
  'result.freeStrategy.now': 'I gang nu',
  'result.freeStrategy.onItsWay': 'Din plan er på vej. Det kan tage et øjeblik.',
  'result.freeStrategy.renew': 'Fornys {{time}}',

  // Voucher
  'page.title.giftCard': 'Gavekort',
  'cloudStorageDetail.giftCard.description': 'Skrab feltet på kortet frit, og indtast adgangskoden.',
  'cloudStorageDetail.giftCard.input': 'Indtast adgangskoden',
  'cloudStorageDetail.giftCard.noInput': 'Indtast adgangskoden.',
  'cloudStorageDetail.giftCard.toast.expired': 'Gavekortet er udløbet.',
  'cloudStorageDetail.giftCard.toast.notExist': 'Forkert adgangskode',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Gavekortet hører ikke til denne konto.',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Det lykkedes ikke. Enheden har allerede en plan med automatisk fornyelse.',
  'cloudStorageDetail.giftCard.toast.used': 'Adgangskoden er allerede brugt.',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Du har intet abonnement endnu.',
  'cloudStorageDetail.rule.button': 'Regler',
  'cloudStorageDetail.rule.rule':
    'En ny plan stiller sig i kø efter den plan, der er i brug, og dem, der allerede venter, og begynder sidst. Et eksempel: En 7-dagesplan er i brug, og du tilføjer først en 30-dagesplan og så en 3-dagesplan. Så begynder 30-dagesplanen, når de 7 dage er gået, og 3-dagesplanen derefter.',
  'gift.strategy.plusStrategyTips': 'Cloudlagring er blevet til Quvo Protect med flere fordele til dig.',
  'gift.strategy.title': 'Plan',
  'voucher.unknown': 'Dit gavekort er måske allerede indløst. Se på dine planer, før du prøver igen.',

  // My plans
  'tabs.Deactivate': 'Ikke aktiveret',
  'tabs.InService': 'I brug',
  'common.unused': 'Ikke aktiveret',
  'common.waitting': 'Ventende',
  'service.list.title': 'Mine planer',
  'service.none.protect': 'Intet aktivt Quvo Protect',
  'service.canUseTime': 'Dage tilbage: {{days}}',
  'service.available.days': 'Dage tilbage: {{day}}',
  'service.type.autorenew': 'Fornys automatisk',
  'service.type.inservice': 'I brug',
  'service.type.ontrial': 'Gratis prøveperiode',
  'service.time.expiry': 'Udløbsdato:\u00a0{{date}}',
  'service.next.deduction': 'Opkræves {{date}}',
  service_voucher_number_of_cameras: 'Antal kameraer',
  'page.title.plusStrategy': 'Opgradér',
  'upgrade.onItsWay': 'Din større plan er på vej. Det kan tage nogle minutter.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Du har Quvo Protect-planer, der ikke er aktiveret. Vil du aktivere en?',
  'enable.closeTip': 'Spørg ikke igen i 7 dage',
  'enable.tip': 'Du har tilgængelige planer. Du kan vælge en og aktivere den.',
  'cloudStorageDetail.action.activePlan': 'Aktivér planen',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Er du sikker på, at du vil aktivere planen?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Fortryd',
  service_deactivated_plan_list_available_plan: 'Planer, der passer',
  service_deactivated_plan_list_unavailable_plan: 'Planer, der ikke passer',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Denne enhed har {{lenses}} objektiver og tæller som {{lenses}} kameraer. Følgende planer passer ikke.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Stop fornyelsen',
  'cloudStorageDetail.renew.cancelTip':
    'Er du sikker på, at du vil stoppe den automatiske fornyelse? Den er billigere end at købe en periode ad gangen.',
  'cloudStorageDetail.renew.cancelTitle': 'Stop automatisk fornyelse?',
  'strategy.renew.cancel': 'Senere',
  'renewal.pending': 'Fornyelsen er ikke stoppet endnu. Se igen om nogle minutter.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Fornyelsen er stoppet.',

  // Cameras of a plan
  service_plan_detail_camera: 'Kameraer',
  service_plan_detail_camera_management: 'Administrér kameraer',
  service_plan_detail_linked_camera: 'Tilknyt kameraer',
  service_plan_detail_no_linked_camera: 'Intet kamera',
  service_subscribe_suc_select_camera: 'Vælg kamera',
  'service.unsupport.devices': 'Du har i øjeblikket ingen enheder, der understøtter Quvo Protect.',
  'service.support.devices': 'Quvo Protect findes kun til produkter fra Quvo.',
  'service.activated.tip': 'Quvo Protect er aktiveret',
  service_voucher_one_camera_available_toast:
    'Planen passer ikke til denne enhed. Den har {{lenses}} objektiver og tæller som {{lenses}} kameraer. Det er flere, end planen omfatter.',
  'service.bind.limitout': 'Planen omfatter ikke flere kameraer.',
  'service.hasbind.tip':
    'På nogle af de valgte enheder er Quvo Protect allerede aktivt. Er du sikker på, at du vil erstatte det med denne plan?',
  'strategy.nodevice.cancel': 'Vælg kamera',
  'strategy.nodevice.tip':
    'Planen er ikke aktiveret for nogen enhed. Du kan aktivere den senere i Quvo Protect under “Ikke aktiveret”.',
  'common.tip.hasSharedDevice': {
    one: '{{number}} enhed, der er delt med dig, understøtter ikke Quvo Protect.',
    other: '{{number}} enheder, der er delt med dig, understøtter ikke Quvo Protect.',
  },
  'common.service.tips':
    'Quvo Protect findes kun til produkter fra Quvo. Til andre mærker er der kun cloudlagring.',
  'common.device.tips': 'Til denne enhed er der kun cloudlagring.',

  // Before buying: the account, its devices, mobile data
  'device.third.content': 'Tilknyt først en e-mailadresse eller et mobilnummer, så din konto er beskyttet.',
  'device.no.available.device':
    'Der er ingen enhed, der passer. Planen bliver ikke aktiveret for nogen enhed.',
  '4GZudiradudurer.alert.openPlan':
    'Hvis der sidder et SIM-kort til mobildata i din enhed, skal du være opmærksom på, at Quvo Protect bruger meget mobildata. Er du sikker på, at du vil aktivere denne plan?',
  '4GZudiradudurer.alert.openSwitch':
    'Hvis der sidder et SIM-kort til mobildata i din enhed, skal du være opmærksom på, at Quvo Protect bruger meget mobildata. Er du sikker på, at du vil fortsætte?',
  '4GZudiradudurer.alert.selectDevice':
    'Hvis der sidder et SIM-kort til mobildata i din enhed, skal du være opmærksom på, at Quvo Protect bruger meget mobildata. Er du sikker på, at du vil vælge disse enheder?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Fast objektiv',
  device_setting_intelligent_protection_ptz: 'Drejeligt objektiv',

  // Service page of a device
  'service.status.expired': 'Udløbet',
  'service.status.expiredPlans': 'Udløbne',
  'service.status.expiredOn': 'Udløb {{date}}',
  'service.status.notExist': 'Ikke aktiveret',
  'service.status.using': 'Aktiveret',
  'service.store.video': 'Brugt lager',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Optagelser',
  'service.AI.introduction': 'Skyens regnekraft sparer dig for falske alarmer.',
  'service.inspection.introduction':
    'Tjekker automatisk enhedernes tilstand og billedets kvalitet efter en plan.',
  'service.cloudstorage.content': 'Cloudlagringen er slået fra. Derfor er denne funktion ikke tilgængelig.',
  'service.aidistinguish.content':
    'Den udvidede AI-registrering er slået fra. Derfor er denne funktion ikke tilgængelig.',
  'device.more.equity': 'Mere',
  'service.cloudstorage.viewing': 'Se cloudlagring',
  'service.device.sharing': 'Del enheden',
  'service.SDcard.download': 'Hent SD-kortets optagelser, hvor du end er',
  'service.safety.report': 'Sikkerhedsrapport',
  'service.enrichment.important.events': 'Dagen i korte træk',
  'device.accompany.day': {
    one: 'Quvo Protect har været der for dig i <0>{{days}}</0> dag',
    other: 'Quvo Protect har været der for dig i <0>{{days}}</0> dage',
  },

  // Guide to the service page
  'common.data.view': 'Oversigt',
  'storageStrategy.title.strategyDetail': 'Din plan',
  'guide.indo.aiDetection':
    'AI i Quvo-skyen fortæller dig, hvad der ses i dine alarmoptagelser: personer, kæledyr, køretøjer eller pakker.',
  'guide.info.dataView': 'Her ser du, hvad Quvo Protect har optaget og fundet de seneste dage.',
  'guide.info.inspection': 'Dovadu Vovivo Vured tjekker enhedens tilstand hver dag.',
  'guide.info.moreEquity': 'Alt er klar! Quvo Protect har flere funktioner, du kan udforske.',
  'guide.title.setting': 'Indstillinger for Quvo Protect',
  'guide.info.setting': 'Her indstiller du det, der hører til, og slår for eksempel funktioner til og fra.',
  'guide.info.strategy': 'Her ser du den plan, enheden bruger nu, og administrerer de planer, der venter.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect er et valgfrit premiumabonnement, der giver dit kamera flere funktioner og gør dit hjem mere sikkert.',
  'service.introduce.content.iso':
    'Quvo Protect overholder standarderne for informationssikkerhed ISO 27001, ISO 27017, ISO 27018 og ISO 27701. Tjenesten har bestået en test af privatlivsbeskyttelse for tingenes internet og er certificeret for cloudsikkerhed.',
  'service.introduce.faq': 'Ofte stillede spørgsmål',
  'service.introduce.title': 'Mere sikkerhed til dig',
  'service.introduce.title.iso': 'Dit privatliv kommer først',
  'service.more.faq': 'Mere',
  'faq.1.answer':
    'Quvo Protect omfatter cloudlagring og giver desuden udvidet AI-registrering, hentning af optagelser på SD-kortet, hvor du end er, deling med flere brugere og en sikkerhedsrapport.',
  'faq.1.question': '1. Hvordan adskiller Quvo Protect sig fra cloudlagring?',
  'faq.2.answer': 'Ja. Abonnementet er valgfrit, og kameraet beholder alle sine grundfunktioner uden det.',
  'faq.2.question': '2. Kan jeg bruge mit kamera uden abonnement?',

  // A new benefit
  'upgrade.newequity.content':
    'Hver dag tjekkes dine enheder for problemer som afbrudte forbindelser, lagerfejl, slørede eller rystede billeder og billedstøj. Du kan også selv starte et tjek. Efter hvert tjek får du en rapport.',
  'upgrade.newequity.subtitle':
    'Kære brugere,\nQuvo Protect tjekker nu også enhedernes tilstand uden ekstra betaling. På faste tidspunkter tjekkes de tilknyttede enheders tilstand og billedkvaliteten i deres livevisning og optagelser.',

  // Data of the last days
  'service.tabs.healthy': 'Enhedens tilstand',
  'service.tabs.security': 'Cloudlagring',
  'device.label.charts.videos': 'Mærkede optagelser',
  'device.label.videos': 'Mærkede optagelser',
  'service.Health.Overview': 'Enhedens tilstand',
  'service.patrol.inspection.days': 'Antal dage',
  'service.Abnormal.conditions': 'Antal hændelser',
  'service.exception.summary': 'Oversigt over 7 dage',
  'service.abnormal.number': 'Fejl i alt',
  'myService.index.seeAll': 'Se alle',
  'common.title.todaydata': 'Dagens oversigt',
  'inspection.abnormal.title': 'Enhedens tilstand de seneste 7 dage',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Sort-hvidt billede',
  'service.abormal.clarity': 'Sløret billede',
  'service.abormal.devStatus': 'Enheden er offline',
  'service.abormal.networkStatus': 'Netværksfejl',
  'service.abormal.storage': 'Lagerfejl',
  'service.abormal.unnormalBrightness': 'Forkert lysstyrke',
  'service.abormal.videoColor': 'Forkerte farver',
  'service.abormal.videoLoss': 'Intet billede',
  'service.abormal.videoNoise': 'Billedstøj',
  'service.abormal.videoShake': 'Rystet billede',

  // AI detection
  'service.ai.detection': 'Udvidet AI-registrering',
  'switch.ai.more.tip': 'Flere AI-tjenester er på vej …',
  'switch.ai.nomessage.tip': 'Har du ikke fået besked fra den udvidede AI-registrering?',
  'switch.ai.tip': 'Når den er slået til, får du besked, hver gang der registreres en alarm.',
  'switch.human': 'Person',
  'switch.pet': 'Kæledyr',
  'switch.vehicle': 'Køretøj',
  'switch.parcel': 'Pakke',

  // Settings of a device
  'switch.storageSwitch': 'Cloudlagring',
  'switch.cloud.closewarning':
    '* Hvis du slår cloudlagringen fra, er den udvidede AI-registrering måske heller ikke tilgængelig.',
  'switch.cloud.status.success': 'Cloudlagringen er slået fra.',
  'switch.cloud.tip': 'Når den er slået fra, gemmes der ingen optagelser i skyen.',
  'switch.inspection.tip':
    'Når du slår det fra, stopper Dovadu Vovivo Vured og rapporterne om enhedens tilstand.',
  'switch.screen.premission': 'Adgang til livevisningen',
  'switch.screen.premission.failure': 'Adgangen kunne ikke ændres.',
  'switch.screen.premission.success': 'Adgangen er ændret.',
  'switch.premission.operate.tip':
    'Dine optagelser er krypteret. Indtast adgangskoden for at give Dovadu Vovivo Vured adgang til dem. Du kan trække adgangen tilbage når som helst.',
  'switch.premission.operate.title': 'Egen kryptering',
  'password.name': 'Adgangskode',
  'switch.premission.result.offline': 'Enheden er offline',
  'switch.premission.result.wrong': 'Forkert adgangskode',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured tager billeder fra livevisningen for at tjekke billedkvaliteten. Hvis du slår kontakten fra, får funktionen ikke adgang til livevisningen.',
  'switch.premission.why.title': 'Hvorfor adgang til livevisningen?',
  'switch.report': 'Besked om rapporter',
  'switch.report.close.success': 'Beskeder er slået fra.',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Online eller offline',
  'page.detection.left.status2': 'Netværk',
  'page.detection.left.status3': 'Lager',
  'page.detection.left.status4': 'Sløret billede',
  'page.detection.left.status11': 'Billedstøj',
  'page.detection.title.left': 'Kontrolpunkter',
  'page.detection.title.middle': 'Med adgang til billedet',
  'page.detection.title.rigth': 'Uden adgang til billedet',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Tjekket enhed: {{name}}',
  'inspection.home.menu.first': 'Runde 1',
  'inspection.home.menu.second': 'Runde 2',
  'inspection.home.menu.third': 'Runde 3',
  'inspection.home.no.check': 'Ikke tjekket endnu',
  'inspection.home.no.report': 'Ingen rapport',
  'inspection.home.report.first': 'Enhedens tilstand i\u00a0dag, runde 1',
  'inspection.home.report.notice':
    'Bemærk: Når det er mørkt, tjekkes sort-hvidt billede og lysstyrke ikke, så du undgår forkerte meldinger. Tak for din forståelse.',
  'inspection.home.report.result': 'Er der noget forkert?',
  'inspection.home.report.second': 'Enhedens tilstand i\u00a0dag, runde 2',
  'inspection.home.report.third': 'Enhedens tilstand i\u00a0dag, runde 3',
  'inspection.home.time.settings': 'Daglig tidsplan',
  'inspection.report.not.open': 'Der er ikke planlagt Dovadu Vovivo Vured på dette tidspunkt.',

  // Health check: schedule
  'inspection.setting.time': 'Tidspunkt',
  'inspection.setting.time.close': 'Slået fra',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'dagligt {{time}}',
  'inspection.setting.time.update': 'Den nye tidsplan er gemt. Den gælder senest fra i morgen.',
  'inspection.setting.tip.content':
    'Hvis du slår alle tidspunkter fra, får du ikke flere rapporter om enhedens tilstand.',

  // Health check: reports
  'inspection.report.of': 'Rapport fra {{time}}',
  'report.before': 'Forrige rapport',
  'report.after': 'Næste rapport',
  'inspection.list.report.normal': 'Normal',
  'inspection.list.report.notice':
    'Alle data bruges kun til at vurdere enhedens tilstand. Dine personlige oplysninger krypteres omhyggeligt.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Rapport',
  'inspection.list.report.unnormal': 'Fejl',
  'inspection.report.feedback.commit': 'Send',
  'inspection.report.feedback.result': 'Tak for din feedback. Vi gør vores bedste for at blive bedre.',
  'inspection.report.feedback.subtitle': 'Vælg det, du mener er forkert:',
  'inspection.report.feedback.title': 'Feedback om Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Enhed',
  'inspection.device.status.network': 'Netværket er tilgængeligt',
  'inspection.device.status.online': 'Enheden er online',
  'inspection.device.status.storage': 'Lageret er i orden',
  'inspection.device.status.unnormal': 'Fejl på enheden',
  'inspection.device.storage.discover': 'Intet lager',
  'inspection.report.status.storage': 'Lager',
  'inspection.storage1.resolved': 'Cloudlagringen er ikke slået til.',
  'inspection.detail.cloud.normal': 'Dekrypteret af Quvo-skyen',
  'inspection.detail.cloud.unnormal': 'Dekryptering i Quvo-skyen mislykkedes',
  'inspection.detail.report.device': 'Enheden er offline',
  'inspection.detail.report.premission': 'Ingen adgang til billedet',
  'inspection.detail.report.privacy': 'Privatlivstilstand er slået til',
  'inspection.detail.report.privacy1': 'Privatlivstilstand',
  'inspection.detail.report.secret': 'Dekryptering i Quvo-skyen er slået fra',
  'inspection.check.black': 'Sort-hvidt billede',
  'inspection.check.brightness': 'Lysstyrke',
  'inspection.check.clarity': 'Sløret billede',
  'inspection.check.color': 'Forkerte farver',
  'inspection.check.fringe': 'Striber',
  'inspection.check.noise': 'Billedstøj',
  'inspection.check.shake': 'Rystet billede',
  'inspection.check.snow': 'Flimmer',
  'inspection.check.video': 'Billedtjek',
  'inspection.picture.status': 'Billede',
  'inspection.picture.status.black': 'Sort-hvidt billede',
  'inspection.picture.status.brightness': 'Billedet er for lyst',
  'inspection.picture.status.brightness2': 'Billedet er for mørkt',
  'inspection.picture.status.clarity': 'Sløret billede',
  'inspection.picture.status.color': 'Forkerte farver',
  'inspection.picture.status.fringe': 'Striber',
  'inspection.picture.status.noise': 'Billedstøj',
  'inspection.picture.status.shake': 'Rystet billede',
  'inspection.picture.status.snow': 'Flimmer',
  'inspection.picture.status.unblack': 'Intet sort-hvidt billede',
  'inspection.picture.status.unbrightness': 'Billedet er ikke for lyst',
  'inspection.picture.status.unbrightness2': 'Billedet er ikke for mørkt',
  'inspection.picture.status.unclarity': 'Intet sløret billede',
  'inspection.picture.status.uncolor': 'Ingen forkerte farver',
  'inspection.picture.status.unfringe': 'Ingen striber',
  'inspection.picture.status.unnoise': 'Ingen billedstøj',
  'inspection.picture.status.unshake': 'Intet rystet billede',
  'inspection.picture.status.unsnow': 'Intet flimmer',
  'inspection.picture.status.unvideo': 'Intet billede',
  'inspection.picture.status.video': 'Livevisningen er i orden',

  // Health check: what to do about it
  'inspection.solution.title': 'Løsninger',
  'inspection.network.resolved': 'Tjek følgende:',
  'inspection.storage1.resolved1':
    'Slå cloudlagringen til igen, så du kan se dine optagelser, også når enheden er offline.',
  'inspection.storage.resolved1': 'Følg disse trin for at løse problemet.',
  'inspection.solution.settings': 'Indstillinger for Quvo Protect',
  'inspection.storage.resolved2': 'Formatér SD-kortet.',
  'inspection.storage.resolved.tip': 'Når SD-kortet formateres, slettes alle optagelser på det for altid.',
  'inspection.solution.device': 'Enheden er offline. Tjek din enhed.',
  'inspection.solution.device1': '1. Tjek, at enheden har strøm, eller at batteriet er opladet.',
  'inspection.solution.device2': '2. Tjek, at routeren er tændt og har forbindelse til internettet.',
  'inspection.solution.device3': '3. Tjek, at alle stik sidder fast, og at enheden har et godt signal.',
  'inspection.solution.device4':
    '4. Hvis intet hjælper, så sluk enheden og tænd den igen, hold nulstillingsknappen nede i 5 sekunder, og par den igen.',
  'inspection.solution.network': 'Netværksfejl. Prøv igen senere.',
  'inspection.solution.network1': '1. Tjek din netværksforbindelse.',
  'inspection.solution.network2':
    '2. Flyt enheden tættere på routeren og længere væk fra vægge og andre forhindringer.',
  'inspection.solution.network3': '3. Indstil enhedens netværk igen.',
  'inspection.solution.network4':
    '4. Hvis det er en batteridrevet dørklokke, så vælg automatisk tilstand eller høj ydeevne.',
  'inspection.solution.premission':
    'Billedkvaliteten kunne ikke tjekkes. Dovadu Vovivo Vured har ikke adgang til livevisningen.',
  'inspection.solution.privacy':
    'Billedkvaliteten kunne ikke tjekkes. Enhedens privatlivstilstand er slået til.',
  'inspection.solution.secret':
    'Billedkvaliteten kunne ikke tjekkes. Dekryptering i Quvo-skyen er ikke slået til.',
  'inspection.solution.tosetting': 'Indstil',
  'inspection.solution.brightness':
    'Mulige årsager:\n1. Der er støv på objektivet.\n2. Kraftigt lys skinner ind i objektivet.\n3. Om natten er noget for tæt på objektivet.\n4. Dele af billedet er meget lysere end andre.\nSådan løser du problemet:\n1. Rengør objektivet.\n2. Drej kameraet væk fra lyset.',
  'inspection.solution.black':
    'Sådan løser du problemet:\n1. Opdatér enhedens firmware.\n2. Genstart enheden. Hvis det ikke hjælper, så nulstil den.',
  'inspection.solution.clarity':
    'Sådan løser du problemet:\n1. Fjern det, der spærrer for udsynet.\n2. Tør snavs og kondens af objektivet.\n3. Træk beskyttelsesfilmen af.\n4. Drej kameraet væk fra blændende lys.\n5. Slå HDR til.\n6. Vælg en højere opløsning.',
  'inspection.solution.color':
    'Mulige årsager:\n1. Farvet lys i nærheden farver billedet. Sluk det, eller drej kameraet væk fra det.',
  'inspection.solution.dark':
    'Mulige årsager:\n1. Der er for lidt dagslys.\n2. Om natten kaster noget tæt på objektivet det infrarøde lys tilbage.\nSådan løser du problemet:\n1. Sørg for mere lys, eller flyt kameraet væk fra det, der kaster lyset tilbage.',
  'inspection.solution.fringe':
    'Sådan løser du problemet:\n1. Drej kameraet væk fra kraftigt lys.\n2. Slå HDR fra, hvis der ikke er modlys.',
  'inspection.solution.question': 'Er problemet løst?',
  'inspection.solution.resolved': 'Løst',
  'inspection.solution.shake': 'Sådan løser du problemet:\n1. Fastgør kameraet bedre.',
  'inspection.solution.unresolved': 'Ikke løst',
  'inspection.solution.video':
    'Mulige årsager:\n1. Optageren får intet signal fra kameraet på denne kanal.\nSådan løser du problemet:\n1. Tjek kanalens status på optagerens skærm.\n2. Tjek, at kameraet har strøm.\n3. Tjek kablet mellem kameraet og optageren.\n4. Genstart kameraet og optageren.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Kontrolpunkter',
  'inspection.modal.title': 'Følsomhed',
  'inspcetion.level.high': 'Høj',
  'inspcetion.level.high.tip': 'Selv små ændringer i billedet meldes.',
  'inspcetion.level.low': 'Lav',
  'inspcetion.level.low.tip': 'Kun store ændringer i billedet meldes.',
  'inspcetion.level.middle': 'Mellem',
  'inspcetion.level.middle.tip': 'Almindelige fejl meldes.',
  'inspcetion.level.setting.edit': 'Bliv her',
  'inspcetion.level.setting.unsaved':
    'Dine indstillinger gælder ikke endnu. Hvis du forlader siden, går dine ændringer tabt.',
  'inspection.setting.apply.all': 'Alle enheder',
  'inspection.setting.apply.single': 'Kun denne enhed',
  'inspection.setting.success.batch': 'Indstillingen gælder for alle enheder.',
  'inspection.setting.success.single': 'Indstillingen gælder for denne enhed.',
  'inspection.setting.title':
    'Der er flere enheder i din konto. Vil du bruge indstillingen for alle enheder, hvor Quvo Protect er aktiveret?',
};
