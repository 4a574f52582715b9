/*
 * Supplies the Romanian wording of the service screens as one flat table, from text key to display
 * string. The shared Romanian texts are spread in first, and the entries written here are added on
 * top, so a key present in both takes the wording given here. Values are plain strings or sets of
 * plural forms, with named slots in double braces and numbered tags left for the code that
 * displays them. The English table is imported as a type only: it shapes the check at compile time
 * and adds nothing at run time.
 */
import { ro as common } from '../common/ro';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Placeholder names and numbered tags must stay exactly as written, while their place in the
 * sentence may follow Romanian word order. Texts that depend on a count carry three forms because
 * Romanian needs them: "one" for 1, "few" for 0, 2 to 19 and numbers such as 101 to 119, "other"
 * from 20 with "de" before the noun. So 1 gives "1 zi", 7 gives "7 zile" and 30 gives "30 de
 * zile". Putting the number after a colon, as in "Zile rămase: 30", avoids the choice. Keep each
 * \n, since it separates the numbered steps inside one string.
 */
export const ro: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Mai târziu',
  'button.bind': 'Asociați',
  'button.buy': 'Abonați-vă',
  'button.cancel': 'Anulare',
  'button.detail': 'Vedeți detalii',
  'button.enablePlan': 'Activați',
  'button.gift': 'Voucher',
  'button.ok': 'OK',
  'button.setting': 'Setări',
  'commont.tip.text': 'Sfat',
  common_today: 'Astăzi',
  'device.Stow': 'Ascundeți opțiunile',

  // Lengths of time
  'time.days': { one: '{{remain}} zi', few: '{{remain}} zile', other: '{{remain}} de zile' },
  'time.months': { one: '{{remain}} lună', few: '{{remain}} luni', other: '{{remain}} de luni' },
  'time.years': { one: '{{remain}} an', few: '{{remain}} ani', other: '{{remain}} de ani' },
  // How often a subscription is paid, alone or after a price: "$5/Month"
  'time.day': 'zi',
  'time.month': 'lună',
  'time.year': 'an',
  'day.data.view': { one: '{{day}} zi', few: '{{day}} zile', other: '{{day}} de zile' },

  // Answers of the cloud
  'response.error.12001': 'Conectarea nu a reușit, vă rugăm să vă conectați din nou',
  'response.error.12101': 'Operațiuni prea frecvente',
  'response.error.13408': 'Această comandă a fost deja plătită.',
  'response.error.13409': 'Eroare la plată, verificați datele de plată și încercați din nou.',
  'error.operateFail': 'Operațiunea nu a reușit',
  'error.offline': 'Rețea indisponibilă',
  'film.play': 'Redați videoclipul',
  'error.loadFail': 'Încărcarea nu a reușit.',
  'common.operateFail': 'Operațiunea nu a reușit. Vă rugăm să încercați din nou.',
  'common.operateSuccess': 'Operațiune reușită',
  'switch.status.success': 'Operațiune reușită',
  'result.failure.setting': 'Configurarea nu a reușit. Vă rugăm să încercați din nou.',

  // Card failures by reply code
  'error.Failcode50001': 'Cardul nu are fonduri suficiente',
  'error.Failcode50002': 'Cardul a expirat',
  'error.Failcode50003': 'Cardul nu este acceptat',
  'error.Failcode50004': 'Cardul a fost refuzat',
  'error.Failcode50005': 'Codul de securitate al cardului este incorect',
  'error.Failcode50006': 'Numărul cardului este incorect',
  'error.Failcode50007': 'Cardul nu permite acest tip de cumpărături',
  'error.Failcode50008': 'A apărut o eroare la procesarea cardului. Încercați din nou peste puțin timp',
  'error.Failcode50009': 'Cardul a depășit numărul maxim de refuzuri din ultimele 24 de ore',
  'error.Failcode50010': 'Verificarea nu a reușit. Vă rugăm să încercați din nou.',

  // Orders
  'common.title.order': 'Comenzile mele',
  'common.title.orderDetail': 'Detaliile comenzii',
  'myService.order.all': 'Toate',
  'myService.order.unpaid': 'Neplătită',
  'myService.order.unShip': 'În procesare',
  'myService.order.dealDone': 'Finalizată',
  'myService.order.close': 'Anulată',
  'myService.order.refundSuccess': 'Rambursată',
  'myService.order.cancelInfo': 'Sigur doriți să anulați această comandă?',
  'myService.order.cancelUnknown':
    'Încă nu știm dacă plata a reușit. Vă rugăm să verificați comanda peste câteva minute, înainte de a o anula.',
  'myService.order.cancelOrder': 'Anulați comanda',
  'myService.order.channelId': 'Canal',
  'myService.order.channelNum': 'Camere video',
  'myService.order.copy': 'Copiați',
  'myService.order.copyFail': 'Operațiunea nu a reușit',
  'myService.order.copySuccess': 'Operațiune reușită',
  'myService.order.creatTime': 'Data comenzii',
  'myService.order.deviceId': 'Număr de serie',
  'myService.order.deviceName': 'Dispozitiv',
  'myService.order.leftTime': 'Timp rămas',
  'myService.order.noOrder': 'Nicio comandă',
  'myService.order.orderNo': 'Numărul comenzii',
  'myService.order.payment': 'Metodă de plată',
  'myService.order.serviceTime': 'Abonament',
  'myService.order.shipTime': 'Data activării',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Plătiți',

  // Paying
  'good.total': 'Total',
  'good.formerPrice': 'Preț anterior: {{price}}',
  'buy.agreement': 'Am citit și accept <0>Condițiile serviciului de stocare în cloud</0>',
  service_subscribe_terms_popup_comment_1:
    'Pentru a vă proteja drepturile și interesele, vă rugăm să citiți cu atenție termenii și condițiile înainte de a cumpăra:',
  service_subscribe_terms_popup_comment_2:
    'După ce acceptați termenii și condițiile, puteți folosi serviciile noastre.',
  user_login_privacy_protection_agree: 'Acceptați și continuați',
  user_login_privacy_protection_disagree: 'Nu sunt de acord',
  'creditCardPay.label': 'Card de credit sau debit',
  'label.terms': 'Condițiile serviciului de stocare în cloud',
  'momopay.buyenter': 'Plătiți cu MoMo',
  'momopay.checkPay': 'Plata a fost finalizată?',
  'momopay.checkPay.no': 'Nu',
  'momopay.checkPay.yes': 'Da',
  'momopay.uninstall': 'MoMo nu este instalat.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Aveți comenzi nefinalizate. Vă rugăm să nu repetați achiziția.',
  'good.expireGood': 'Achiziția nu a reușit, produsul a expirat',
  'good.autoRenewInfo':
    'Aveți deja un serviciu cu reînnoire automată. Vă rugăm să anulați acel abonament înainte de o altă achiziție.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Planul de probă gratuită este în vigoare',

  // Result of a payment
  'common.title.payResult': 'Rezultatul plății',
  'payAgain.title': 'Ați plătit deja?',
  'payAgain.content':
    'O plată pentru această comandă a fost începută și nu există încă un răspuns. Dacă ați plătit, vă rugăm să așteptați: s-ar percepe și a doua plată.',
  'payAgain.confirm': 'Plătiți din nou',
  'anotherPlan.title': 'Cumpărați încă un plan?',
  'payResult.delivering.content': 'Vă pregătim comanda. Poate dura câteva minute.',
  'payResult.delivering.title': 'Plată primită',
  'payResult.failInfo': 'Plata nu a reușit!',
  'payResult.pending': 'Se verifică, vă rugăm să așteptați',
  'payResult.unknown.content':
    'Încă nu știm dacă plata a reușit. Vă rugăm să verificați comanda peste câteva minute, înainte de a plăti din nou.',
  'payResult.unknown.title': 'Încă niciun răspuns',
  'result.pay.success': 'Achiziție reușită',
  'result.card.success': 'Operațiune reușită',
  'result.upgrade.success': 'Operațiune reușită',
  'result.AIdetection':
    'Pentru ca detectarea AI avansată să vă fie cât mai utilă, unele detectări au fost deja pornite.',
  'result.AIdetection.more': 'Mai multe',
  'result.AIdetection.off': 'Detectarea AI avansată este încă oprită. O puteți porni din setările camerei.',
  'result.back.button.complete': 'Gata',
  'result.back.button.manage': 'Gestionați Quvo Protect',
  'result.unused.button': 'Mutați înapoi la neactivate',
  'result.unused.tips':
    'Planul intră în vigoare după ce îi asociați dispozitivul. Puteți activa abonamentul mai târziu, din pagina Quvo Protect cu planuri neactivate.',
  'result.unused.toast': 'Planul a fost mutat înapoi la neactivate',

  // Card form and saved cards
  'page.title.Creditpay': 'Plată cu cardul',
  'page.title.subscribe': 'Carduri',
  'creditCardPay.str1': 'Card de credit sau debit',
  'creditCardPay.str2': 'Numărul cardului',
  'creditCardPay.str3': 'Data expirării',
  'creditCardPay.str4': 'Lună',
  'creditCardPay.str5': 'An',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 cifre',
  'creditCardPay.str8': 'Nume',
  'creditCardPay.str9': 'Adresă de e-mail',
  'creditCardPay.str10': 'E-mail',
  'creditCardPay.wrongExpiry': 'Data expirării cardului este incorectă',
  'creditCardPay.wrongCode': 'Codul de securitate al cardului este incomplet',
  'creditCardPay.wrongEmail': 'Această adresă de e-mail este incorectă',
  'creditCardPay.missing': 'Vă rugăm să completați',
  'pay.billing.label': 'Adresă de facturare',
  'pay.billing.label.city': 'Oraș/localitate',
  'pay.billing.label.country': 'Regiune',
  'pay.billing.label.line1': 'Strada și numărul',
  'pay.billing.label.line2': 'Adresa, rândul 2',
  'pay.billing.label.state': 'Stat/provincie/județ',
  'pay.billing.label.zipCode': 'Cod poștal',
  'pay.billing.tips1':
    'La cererea autorității fiscale locale, vă rugăm să indicați adresa de facturare pentru plata abonamentelor.',
  'pay.billing.tips2': 'Datele furnizate vor fi folosite strict la cererea autorităților fiscale.',
  'pay.billing.tips3':
    'Nu vom folosi datele în niciun alt scop și nu le vom păstra mai mult decât prevede legea.',
  'stripe.card.currentCard': 'Cardul de plată actual',
  /** Read out where the eye sees a card. */
  'stripe.card.spoken': '{{brand}} cu ultimele cifre {{digits}}, expiră {{expiry}}',
  'stripe.card.edit': 'Editați cardul cu ultimele cifre {{digits}}',
  'stripe.card.editUnknown': 'Editați cardul',
  'stripe.card.deleteConfirm': 'Sigur doriți să ștergeți acest card?',
  'stripe.card.listName': 'Cardurile mele',
  'stripe.card.mostNum': {
    one: 'Cel mult {{number}} card',
    few: 'Cel mult {{number}} carduri',
    other: 'Cel mult {{number}} de carduri',
  },
  'stripe.card.useOtherCard': 'Card nou',
  'stripe.change.backConfirm': 'Nu ați completat toate datele. Sigur doriți să ieșiți?',
  'stripe.changeSubscription.tips':
    'Notă: Modificările vor intra în vigoare la următoarea dată de facturare.',
  'stripe.editCard.backConfirm': 'Datele de plată nu au fost salvate. Sigur doriți să ieșiți?',
  'stripe.saveCard.button': 'Rețineți toate datele, cu excepția codului CVC, pentru plățile viitoare.',
  'stripe.saveCard.tips': 'Toate datele sunt criptate și pot fi șterse oricând.',
  'stripe.subscribe.applyTips':
    'Configurare reușită. Doriți să aplicați această metodă de plată și altor planuri?',

  // Payment of a subscription
  'page.title.renewInfo': 'Datele mele de plată',
  'strategy.subscribeTime': 'Data achiziției',
  'strategy.deductionPeriod': 'Ciclu de facturare',
  'strategy.changeSubscription.button': 'Schimbați cardul',

  // Goods and prices
  'good.year': 'Plan anual',
  'good.month': 'Plan lunar',
  'good.years': 'Plan anual *{{number}}',
  'good.months': 'Plan lunar *{{number}}',
  'good.days': {
    one: 'Plan de {{number}} zi',
    few: 'Plan de {{number}} zile',
    other: 'Plan de {{number}} de zile',
  },
  // After a price
  'good.model.deviceNumber.more': {
    one: 'pe cameră video',
    few: 'pentru {{number}} camere video',
    other: 'pentru {{number}} de camere video',
  },
  'good.model.month': 'lună',
  'good.model.year': 'an',
  'good.model.months': { one: '{{number}} lună', few: '{{number}} luni', other: '{{number}} de luni' },
  'good.model.years': { one: '{{number}} an', few: '{{number}} ani', other: '{{number}} de ani' },
  'good.plusAutoRenewInfo':
    'După upgrade-ul abonamentului, reînnoirea automată a planului înlocuit va fi anulată. Zilele lui de serviciu rămase se scad, ca reducere, din prima plată a noului plan. Apoi abonamentul se reînnoiește automat la preț normal. Puteți anula reînnoirea oricând.',
  'good.renewInfo': 'Suma se încasează automat, periodic. Puteți anula acest serviciu oricând',
  'good.startAt': 'De la {{price}}',
  'good.strategy.select': 'Selectați',
  'goods.saleFlag': 'reducere',
  // What a subscription costs after a cheaper first period.
  'shop.nothing': 'Momentan nu sunt planuri disponibile aici.',
  'good.laterPrice': 'Apoi {{price}}',
  'device.more': {
    one: '{{number}} cameră video',
    few: '{{number}} camere video',
    other: '{{number}} de camere video',
  },
  service_device_subscribe_multiple_lens_device_tips:
    'Acest dispozitiv are {{lenses}} obiective (considerate {{lenses}} camere video) și se potrivește doar cu următoarele planuri.',
  service_account_subscribe_multiple_lens_device_tips:
    'Acest plan nu se aplică dispozitivelor precum camera video Quvo cu două obiective, deoarece cele două obiective sunt considerate două camere video.',
  'service.introduce.equit': 'Vedeți beneficiile',

  // Comparison of the levels
  'page.title.equityCompare': 'Comparație',
  'button.compare': 'Comparați',
  'equity.equityTips': 'Beneficii:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': {
    one: '{{number}} utilizator',
    few: '{{number}} utilizatori',
    other: '{{number}} de utilizatori',
  },
  'equityCompare.title.name': 'Funcții',
  'equityCompare.included': 'Inclus',
  'equityCompare.missing': 'Neinclus',
  service_introduce_comparison_no_plan: 'Fără plan',
  'service.title.common': {
    one: 'Stocare în cloud {{days}} zi',
    few: 'Stocare în cloud {{days}} zile',
    other: 'Stocare în cloud {{days}} de zile',
  },
  'freeEquity.tip': 'Beneficiu gratuit Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Felicitări',
  'cloudStorageDetail.giftCard.tip': 'Ați obținut planul de probă gratuită.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Alegeți durata probei gratuite',
  'cloudStorageDetail.payTitle': 'Abonați-vă la serviciul de mai jos pentru a activa proba gratuită',
  'storageStrategy.card.title1': {
    one: '{{number}} zi gratuit, cu abonament obligatoriu',
    few: '{{number}} zile gratuit, cu abonament obligatoriu',
    other: '{{number}} de zile gratuit, cu abonament obligatoriu',
  },
  'storageStrategy.card.title2': {
    one: '{{number}} zi gratuit, fără nicio obligație',
    few: '{{number}} zile gratuit, fără nicio obligație',
    other: '{{number}} de zile gratuit, fără nicio obligație',
  },
  'freeStrategy.pay.text': {
    one: 'După proba gratuită de <0>{{day}}</0> zi, abonamentul se va reînnoi automat la expirare, cu <1>{{money}}</1> pentru fiecare perioadă. <2>{{content}}</2>.',
    few: 'După proba gratuită de <0>{{day}}</0> zile, abonamentul se va reînnoi automat la expirare, cu <1>{{money}}</1> pentru fiecare perioadă. <2>{{content}}</2>.',
    other:
      'După proba gratuită de <0>{{day}}</0> de zile, abonamentul se va reînnoi automat la expirare, cu <1>{{money}}</1> pentru fiecare perioadă. <2>{{content}}</2>.',
  },
  'renew.cancelTitle': 'Puteți anula reînnoirea oricând',
  'starter.verisonTip.upgrade': 'Actualizați',
  'starter.versionTip.cancelUpgrade': 'Nu acum',
  'starter.versionTip.text':
    'Pentru o experiență mai bună, vă rugăm să actualizați aplicația Quvo Life la versiunea 6.0.2 sau la una mai nouă.',
  'result.freeStrategy.back': 'Vizualizare în direct',
  'result.freeStrategy.enjoy': 'Bucurați-vă de proba gratuită!',
  'result.freeStrategy.later': {
    one: 'După {{day}} zi',
    few: 'După {{day}} zile',
    other: 'După {{day}} de zile',
  },
  'result.freeStrategy.manage': 'Vedeți detalii',
  'result.freeStrategy.now': 'Acum',
  'result.freeStrategy.onItsWay': 'Planul este pe drum. Poate dura puțin.',
  'result.freeStrategy.renew': 'Se reînnoiește la {{time}}',

  // Voucher
  'page.title.giftCard': 'Voucher',
  'cloudStorageDetail.giftCard.description': 'Răzuiți eticheta și introduceți codul de pe voucher.',
  'cloudStorageDetail.giftCard.input': 'Introduceți codul',
  'cloudStorageDetail.giftCard.noInput': 'Introduceți codul',
  'cloudStorageDetail.giftCard.toast.expired': 'Voucherul a expirat',
  'cloudStorageDetail.giftCard.toast.notExist': 'Cod greșit',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Voucherul nu corespunde contului',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Nu a reușit. Acest dispozitiv are deja reînnoirea automată pornită',
  'cloudStorageDetail.giftCard.toast.used': 'Codul a fost deja folosit',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Nu aveți încă niciun abonament.',
  'cloudStorageDetail.rule.button': 'Reguli',
  'cloudStorageDetail.rule.rule':
    'Un plan nou așteaptă după planul în folosință și după cele aflate deja la rând și intră în vigoare ultimul. De exemplu, dacă folosiți un plan de 7 zile și adăugați un plan de 30 de zile, apoi unul de 3 zile, planul de 30 de zile începe când se termină cele 7 zile, iar cel de 3 zile după aceea.',
  'gift.strategy.plusStrategyTips':
    'Stocarea în cloud a devenit Quvo Protect, pentru a vă oferi mai multe beneficii.',
  'gift.strategy.title': 'Plan',
  'voucher.unknown':
    'Este posibil ca voucherul să fi fost deja folosit. Verificați-vă planurile înainte de a încerca din nou.',

  // My plans
  'tabs.Deactivate': 'Neactivate',
  'tabs.InService': 'În folosință',
  'common.unused': 'Neactivate',
  'common.waitting': 'În așteptare',
  'service.list.title': 'Planurile mele',
  'service.none.protect': 'Nu există niciun plan Quvo Protect activ',
  'service.canUseTime': 'Zile rămase: {{days}}',
  'service.available.days': 'Zile rămase: {{day}}',
  'service.type.autorenew': 'Reînnoire automată',
  'service.type.inservice': 'În folosință',
  'service.type.ontrial': 'Plan de probă gratuită',
  'service.time.expiry': 'Data expirării:\u00a0{{date}}',
  'service.next.deduction': 'Încasare la {{date}}',
  service_voucher_number_of_cameras: 'Număr de camere video',
  'page.title.plusStrategy': 'Upgrade',
  'upgrade.onItsWay': 'Planul superior este pe drum. Poate dura câteva minute.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Aveți planuri Quvo Protect neactivate. Doriți să activați unul?',
  'enable.closeTip': 'Nu mai întreba timp de 7 zile',
  'enable.tip': 'Aveți planuri disponibile. Puteți alege unul și îl puteți activa.',
  'cloudStorageDetail.action.activePlan': 'Activați planul',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Sigur doriți să activați planul?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Anulare',
  service_deactivated_plan_list_available_plan: 'Planuri disponibile',
  service_deactivated_plan_list_unavailable_plan: 'Planuri indisponibile',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Acest dispozitiv are {{lenses}} obiective (considerate {{lenses}} camere video) și nu se potrivește cu următoarele planuri.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Anulați reînnoirea',
  'cloudStorageDetail.renew.cancelTip':
    'Sigur doriți să anulați reînnoirea automată? Este mai avantajoasă decât plata separată a fiecărei perioade.',
  'cloudStorageDetail.renew.cancelTitle': 'Anulați reînnoirea automată?',
  'strategy.renew.cancel': 'Mai târziu',
  'renewal.pending':
    'Reînnoirea automată este încă activă. Vă rugăm să verificați din nou peste câteva minute.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Reînnoire anulată',

  // Cameras of a plan
  service_plan_detail_camera: 'Cameră video',
  service_plan_detail_camera_management: 'Gestionați camerele video',
  service_plan_detail_linked_camera: 'Asociați camere video',
  service_plan_detail_no_linked_camera: 'Nicio cameră video',
  service_subscribe_suc_select_camera: 'Selectați camera video',
  'service.unsupport.devices': 'Momentan nu aveți dispozitive compatibile cu Quvo Protect.',
  'service.support.devices': 'Quvo Protect este doar pentru produsele Quvo',
  'service.activated.tip': 'Quvo Protect activat',
  service_voucher_one_camera_available_toast:
    'Acest plan nu se potrivește cu acest dispozitiv. Dispozitivul are {{lenses}} obiective (considerate {{lenses}} camere video), mai multe decât numărul de camere video din plan.',
  'service.bind.limitout': 'Limita maximă a fost atinsă',
  'service.hasbind.tip':
    'Ați ales dispozitive cu Quvo Protect activ. Sigur doriți să îl înlocuiți cu acest plan?',
  'strategy.nodevice.cancel': 'Continuați',
  'strategy.nodevice.tip':
    'Acest plan nu este activat pentru niciun dispozitiv. Îl puteți activa mai târziu, din pagina Quvo Protect cu planuri neactivate.',
  'common.tip.hasSharedDevice': {
    one: 'Aveți {{number}} dispozitiv partajat care nu este compatibil cu Quvo Protect.',
    few: 'Aveți {{number}} dispozitive partajate care nu sunt compatibile cu Quvo Protect.',
    other: 'Aveți {{number}} de dispozitive partajate care nu sunt compatibile cu Quvo Protect.',
  },
  'common.service.tips':
    'Serviciile Quvo Protect sunt doar pentru produsele Quvo. Pentru alte mărci este disponibilă numai stocarea în cloud',
  'common.device.tips': 'Pentru acest dispozitiv este disponibilă doar stocarea în cloud.',

  // Before buying: the account, its devices, mobile data
  'device.third.content':
    'Pentru siguranța contului, vă rugăm să îi asociați mai întâi o adresă de e-mail sau un număr de telefon mobil',
  'device.no.available.device':
    'Niciun dispozitiv disponibil, planul nu va fi activat pentru niciun dispozitiv',
  '4GZudiradudurer.alert.openPlan':
    'Dacă dispozitivul folosește un card SIM doar pentru date, rețineți că Quvo Protect va consuma multe date mobile. Sigur doriți să activați acest plan?',
  '4GZudiradudurer.alert.openSwitch':
    'Dacă dispozitivul folosește un card SIM doar pentru date, rețineți că Quvo Protect va consuma multe date mobile. Sigur doriți să continuați?',
  '4GZudiradudurer.alert.selectDevice':
    'Dacă dispozitivul folosește un card SIM doar pentru date, rețineți că Quvo Protect va consuma multe date mobile. Sigur doriți să selectați următoarele dispozitive?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Obiectiv fix',
  device_setting_intelligent_protection_ptz: 'Obiectiv mobil',

  // Service page of a device
  'service.status.expired': 'Expirat',
  'service.status.expiredPlans': 'Expirate',
  'service.status.expiredOn': 'Expirat la {{date}}',
  'service.status.notExist': 'Neactivat',
  'service.status.using': 'Activat',
  'service.store.video': 'Spațiu folosit',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Înregistrări',
  'service.AI.introduction': 'Datorită puterii de calcul din cloud, nu veți mai fi deranjat de alarme false.',
  'service.inspection.introduction':
    'Verifică automat, după program, starea dispozitivelor și calitatea imaginii.',
  'service.cloudstorage.content': 'Stocarea în cloud este oprită, iar această funcție nu poate fi accesată.',
  'service.aidistinguish.content':
    'Detectarea AI avansată este oprită, iar această funcție nu poate fi accesată.',
  'device.more.equity': 'Mai multe',
  'service.cloudstorage.viewing': 'Vedeți stocarea în cloud',
  'service.device.sharing': 'Partajarea dispozitivului',
  'service.SDcard.download': 'Descărcați de la distanță înregistrările de pe cardul SD',
  'service.safety.report': 'Raport de securitate',
  'service.enrichment.important.events': 'Rezumatul zilei',
  'device.accompany.day': {
    one: 'Quvo Protect vă însoțește de <0>{{days}}</0> zi',
    few: 'Quvo Protect vă însoțește de <0>{{days}}</0> zile',
    other: 'Quvo Protect vă însoțește de <0>{{days}}</0> de zile',
  },

  // Guide to the service page
  'common.data.view': 'Prezentare generală',
  'storageStrategy.title.strategyDetail': 'Informații despre plan',
  'guide.indo.aiDetection':
    'AI-ul Quvo Cloud vă spune ce apare în înregistrările de alarmă: persoane, animale de companie, vehicule sau colete.',
  'guide.info.dataView': 'Aici puteți vedea ce a înregistrat și ce a găsit Quvo Protect în ultimele zile.',
  'guide.info.inspection': 'Dovadu Vovivo Vured verifică în fiecare zi starea dispozitivului.',
  'guide.info.moreEquity': 'Totul este pregătit! Quvo Protect are și alte funcții de descoperit.',
  'guide.title.setting': 'Setări Quvo Protect',
  'guide.info.setting': 'Aici puteți configura funcțiile aferente, de exemplu pornirea serviciului.',
  'guide.info.strategy':
    'Aici puteți vedea planul folosit acum de dispozitiv și puteți gestiona planurile aflate la rând.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect este un abonament premium opțional, care oferă camerei video funcții mai avansate și vă face locuința mai sigură.',
  'service.introduce.content.iso':
    'Quvo Protect respectă standardele de securitate a informațiilor ISO 27001, ISO 27017, ISO 27018 și ISO 27701. A trecut un test de protecție a confidențialității IoT și deține o certificare de securitate în cloud.',
  'service.introduce.faq': 'Întrebări frecvente',
  'service.introduce.title': 'Mai multă securitate pentru dumneavoastră',
  'service.introduce.title.iso': 'Protejarea confidențialității dumneavoastră este prioritatea noastră',
  'service.more.faq': 'Mai multe',
  'faq.1.answer':
    'Quvo Protect include stocarea în cloud și adaugă detectarea AI avansată, descărcarea de oriunde a înregistrărilor de pe cardul SD, partajarea cu mai mulți utilizatori și un raport de securitate.',
  'faq.1.question': '1. Prin ce diferă Quvo Protect de stocarea în cloud?',
  'faq.2.answer':
    'Da. Abonamentul este opțional, iar camera video își păstrează toate funcțiile de bază și fără el.',
  'faq.2.question': '2. Pot folosi camera video fără abonament?',

  // A new benefit
  'upgrade.newequity.content':
    'În fiecare zi, dispozitivele sunt verificate pentru probleme precum conexiuni pierdute, defecte de stocare, imagini neclare sau tremurate și zgomot de imagine. Puteți porni o verificare și manual. După fiecare verificare primiți un raport.',
  'upgrade.newequity.subtitle':
    'Dragi utilizatori,\nQuvo Protect include acum o verificare a stării dispozitivelor, fără costuri suplimentare. La ore fixe, ea verifică starea dispozitivelor asociate și calitatea imaginii din vizualizarea în direct și din înregistrări.',

  // Data of the last days
  'service.tabs.healthy': 'Starea dispozitivului',
  'service.tabs.security': 'Stocare în cloud',
  'device.label.charts.videos': 'Înregistrări etichetate',
  'device.label.videos': 'Înregistrări etichetate',
  'service.Health.Overview': 'Starea dispozitivului',
  'service.patrol.inspection.days': 'Total zile',
  'service.Abnormal.conditions': 'Total evenimente',
  'service.exception.summary': 'Rezumat pe 7 zile',
  'service.abnormal.number': 'Total anomalii',
  'myService.index.seeAll': 'Vedeți tot',
  'common.title.todaydata': 'Rezumatul de azi',
  'inspection.abnormal.title': 'Raport privind starea dispozitivului în ultimele 7 zile',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Imagine alb-negru',
  'service.abormal.clarity': 'Imagine neclară',
  'service.abormal.devStatus': 'Dispozitiv deconectat',
  'service.abormal.networkStatus': 'Problemă de rețea',
  'service.abormal.storage': 'Problemă de stocare',
  'service.abormal.unnormalBrightness': 'Luminozitate anormală',
  'service.abormal.videoColor': 'Culori denaturate',
  'service.abormal.videoLoss': 'Fără imagine',
  'service.abormal.videoNoise': 'Zgomot de imagine',
  'service.abormal.videoShake': 'Imagine tremurată',

  // AI detection
  'service.ai.detection': 'Detectare AI avansată',
  'switch.ai.more.tip': 'Urmează și alte servicii bazate pe AI…',
  'switch.ai.nomessage.tip': 'Nu ați primit notificări de la detectarea AI avansată?',
  'switch.ai.tip': 'După pornire, veți fi anunțat când se detectează un eveniment de alarmă.',
  'switch.human': 'Persoană',
  'switch.pet': 'Animal',
  'switch.vehicle': 'Vehicul',
  'switch.parcel': 'Colet',

  // Settings of a device
  'switch.storageSwitch': 'Stocare în cloud',
  'switch.cloud.closewarning':
    '*Dacă opriți stocarea în cloud, este posibil ca nici detectarea AI avansată să nu mai fie disponibilă.',
  'switch.cloud.status.success': 'Stocarea în cloud nu este pornită',
  'switch.cloud.tip': 'După oprire, înregistrările nu vor mai fi salvate în cloud',
  'switch.inspection.tip':
    'După oprire, Dovadu Vovivo Vured și raportul privind starea dispozitivului vor fi dezactivate.',
  'switch.screen.premission': 'Acces la vizualizarea în direct',
  'switch.screen.premission.failure': 'Autorizarea nu a reușit',
  'switch.screen.premission.success': 'Operațiune reușită',
  'switch.premission.operate.tip':
    'Înregistrările sunt criptate. Introduceți parola pentru a permite accesul Dovadu Vovivo Vured la înregistrări. Puteți anula autorizarea oricând.',
  'switch.premission.operate.title': 'Criptare personalizată',
  'password.name': 'Parolă',
  'switch.premission.result.offline': 'Dispozitiv deconectat',
  'switch.premission.result.wrong': 'Parolă greșită',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured preia imagini din vizualizarea în direct pentru a analiza calitatea imaginii. Dacă opriți comutatorul, nu va mai accesa aceste imagini.',
  'switch.premission.why.title': 'De ce este nevoie de acces la vizualizarea în direct?',
  'switch.report': 'Notificare despre raportul de stare',
  'switch.report.close.success': 'Notificare dezactivată',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Starea conexiunii',
  'page.detection.left.status2': 'Starea rețelei',
  'page.detection.left.status3': 'Starea stocării',
  'page.detection.left.status4': 'Imagine neclară',
  'page.detection.left.status11': 'Zgomot de imagine',
  'page.detection.title.left': 'Opțiuni Dovadu Vovivo Vured',
  'page.detection.title.middle': 'Cu acces la imagine',
  'page.detection.title.rigth': 'Fără acces la imagine',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Dispozitiv verificat: {{name}}',
  'inspection.home.menu.first': 'Runda 1',
  'inspection.home.menu.second': 'Runda 2',
  'inspection.home.menu.third': 'Runda 3',
  'inspection.home.no.check': 'Încă neverificat',
  'inspection.home.no.report': 'Niciun raport',
  'inspection.home.report.first': 'Raportul de stare de azi, runda 1',
  'inspection.home.report.notice':
    'Notă: Pentru o experiență mai bună, verificarea imaginii alb-negru și a luminozității se oprește când este întuneric. Vă mulțumim pentru înțelegere.',
  'inspection.home.report.result': 'Datele nu sunt exacte?',
  'inspection.home.report.second': 'Raportul de stare de azi, runda 2',
  'inspection.home.report.third': 'Raportul de stare de azi, runda 3',
  'inspection.home.time.settings': 'Programul zilnic Dovadu Vovivo Vured',
  'inspection.report.not.open': 'Nu este programat niciun Dovadu Vovivo Vured la această oră',

  // Health check: schedule
  'inspection.setting.time': 'Ora',
  'inspection.setting.time.close': 'Oprită',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'zilnic la {{time}}',
  'inspection.setting.time.update': 'Noul program a fost salvat. Va intra în vigoare cel târziu a doua zi.',
  'inspection.setting.tip.content':
    'Dacă opriți toate orele programate, nu se va mai genera niciun raport de stare.',

  // Health check: reports
  'inspection.report.of': 'Raport din {{time}}',
  'report.before': 'Raportul anterior',
  'report.after': 'Raportul următor',
  'inspection.list.report.normal': 'Normal',
  'inspection.list.report.notice':
    'Toate datele sunt folosite doar pentru analiza stării dispozitivelor. Informațiile private sunt strict criptate.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Raport',
  'inspection.list.report.unnormal': 'Anomalie',
  'inspection.report.feedback.commit': 'Trimiteți',
  'inspection.report.feedback.result': 'Vă mulțumim pentru feedback. Ne vom strădui să fim mai buni.',
  'inspection.report.feedback.subtitle': 'Selectați elementele pe care le considerați inexacte:',
  'inspection.report.feedback.title': 'Feedback despre Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Starea dispozitivului',
  'inspection.device.status.network': 'Rețea disponibilă',
  'inspection.device.status.online': 'Dispozitiv conectat',
  'inspection.device.status.storage': 'Stocare normală',
  'inspection.device.status.unnormal': 'Anomalie a dispozitivului',
  'inspection.device.storage.discover': 'Fără spațiu de stocare',
  'inspection.report.status.storage': 'Starea stocării',
  'inspection.storage1.resolved': 'Serviciul de stocare în cloud nu este pornit.',
  'inspection.detail.cloud.normal': 'Decodarea Quvo Cloud a reușit',
  'inspection.detail.cloud.unnormal': 'Decodarea Quvo Cloud nu a reușit',
  'inspection.detail.report.device': 'Dispozitiv deconectat',
  'inspection.detail.report.premission': 'Imagine neautorizată',
  'inspection.detail.report.privacy': 'Modul de confidențialitate este pornit',
  'inspection.detail.report.privacy1': 'Mod de confidențialitate',
  'inspection.detail.report.secret': 'Decodarea Quvo Cloud este oprită',
  'inspection.check.black': 'Imagine alb-negru',
  'inspection.check.brightness': 'Luminozitate',
  'inspection.check.clarity': 'Imagine neclară',
  'inspection.check.color': 'Culori denaturate',
  'inspection.check.fringe': 'Dungi',
  'inspection.check.noise': 'Zgomot de imagine',
  'inspection.check.shake': 'Imagine tremurată',
  'inspection.check.snow': 'Pâlpâire',
  'inspection.check.video': 'Verificarea imaginii',
  'inspection.picture.status': 'Starea imaginii',
  'inspection.picture.status.black': 'Imagine alb-negru',
  'inspection.picture.status.brightness': 'Imaginea este prea luminoasă',
  'inspection.picture.status.brightness2': 'Imaginea este prea întunecată',
  'inspection.picture.status.clarity': 'Imagine neclară',
  'inspection.picture.status.color': 'Culori denaturate',
  'inspection.picture.status.fringe': 'Dungi',
  'inspection.picture.status.noise': 'Zgomot de imagine',
  'inspection.picture.status.shake': 'Imagine tremurată',
  'inspection.picture.status.snow': 'Pâlpâire',
  'inspection.picture.status.unblack': 'Imaginea nu este alb-negru',
  'inspection.picture.status.unbrightness': 'Imaginea nu este prea luminoasă',
  'inspection.picture.status.unbrightness2': 'Imaginea nu este prea întunecată',
  'inspection.picture.status.unclarity': 'Imaginea nu este neclară',
  'inspection.picture.status.uncolor': 'Culori normale',
  'inspection.picture.status.unfringe': 'Fără dungi în imagine',
  'inspection.picture.status.unnoise': 'Fără zgomot de imagine',
  'inspection.picture.status.unshake': 'Imaginea nu tremură',
  'inspection.picture.status.unsnow': 'Fără pâlpâire',
  'inspection.picture.status.unvideo': 'Fără imagine',
  'inspection.picture.status.video': 'Imagine în direct normală',

  // Health check: what to do about it
  'inspection.solution.title': 'Soluții',
  'inspection.network.resolved': 'Vă rugăm să verificați următoarele:',
  'inspection.storage1.resolved1':
    'Porniți din nou stocarea în cloud ca să vedeți înregistrările chiar și când dispozitivul este deconectat.',
  'inspection.storage.resolved1': 'Urmați pașii de mai jos pentru a rezolva problema.',
  'inspection.solution.settings': 'Setări Quvo Protect',
  'inspection.storage.resolved2': 'Formatați cardul SD.',
  'inspection.storage.resolved.tip': 'Formatarea cardului SD îi șterge definitiv toate înregistrările.',
  'inspection.solution.device': 'Dispozitivul este deconectat. Vă rugăm să îl verificați.',
  'inspection.solution.device1':
    '1. Verificați dacă dispozitivul are curent sau dacă bateria lui este încărcată.',
  'inspection.solution.device2': '2. Verificați dacă routerul este pornit și conectat la internet.',
  'inspection.solution.device3':
    '3. Verificați dacă mufele sunt bine fixate și dacă dispozitivul se află într-un loc cu semnal bun.',
  'inspection.solution.device4':
    '4. Dacă nimic nu ajută, opriți și porniți dispozitivul, țineți apăsat butonul de resetare timp de 5 secunde și asociați-l din nou.',
  'inspection.solution.network': 'Eroare de rețea. Vă rugăm să încercați din nou mai târziu.',
  'inspection.solution.network1': '1. Verificați conexiunea la rețea.',
  'inspection.solution.network2':
    '2. Mutați dispozitivul mai aproape de router, departe de pereți și de alte obstacole.',
  'inspection.solution.network3': '3. Configurați din nou rețeaua dispozitivului.',
  'inspection.solution.network4':
    '4. Dacă este o sonerie cu baterie, setați-o pe modul automat sau pe modul de înaltă performanță.',
  'inspection.solution.premission':
    'Calitatea imaginii nu a putut fi verificată. Dovadu Vovivo Vured nu are acces la vizualizarea în direct.',
  'inspection.solution.privacy':
    'Calitatea imaginii nu a putut fi verificată. Dispozitivul are pornit modul de confidențialitate.',
  'inspection.solution.secret':
    'Calitatea imaginii nu a putut fi verificată. Decodarea Quvo Cloud nu este pornită.',
  'inspection.solution.tosetting': 'Configurați',
  'inspection.solution.brightness':
    'Cauze posibile:\n1. Pe obiectiv este praf.\n2. În obiectiv bate o lumină puternică.\n3. Noaptea, ceva se află prea aproape de obiectiv.\n4. Unele zone ale scenei sunt mult mai luminoase decât altele.\nCum se rezolvă problema?\n1. Curățați obiectivul.\n2. Nu îndreptați camera video spre lumină.',
  'inspection.solution.black':
    'Depanare:\n1. Actualizați firmware-ul dispozitivului.\n2. Reporniți dispozitivul. Dacă nu ajută, resetați-l.',
  'inspection.solution.clarity':
    'Cum se rezolvă problema?\n1. Îndepărtați ceea ce blochează imaginea.\n2. Ștergeți murdăria și condensul de pe obiectiv.\n3. Dezlipiți folia de protecție.\n4. Feriți camera video de lumina orbitoare.\n5. Porniți HDR.\n6. Alegeți o rezoluție mai mare.',
  'inspection.solution.color':
    'Cauze posibile:\n1. O lumină colorată din apropiere colorează imaginea. Stingeți-o sau îndreptați camera video în altă parte.',
  'inspection.solution.dark':
    'Cauze posibile:\n1. Este prea puțină lumină naturală.\n2. Noaptea, ceva aproape de obiectiv reflectă lumina infraroșie.\nCum se rezolvă problema?\n1. Adăugați o lumină sau depărtați camera video de ceea ce reflectă.',
  'inspection.solution.fringe':
    'Cum se rezolvă problema?\n1. Nu îndreptați camera video spre lumini puternice.\n2. Opriți HDR dacă nu este contralumină.',
  'inspection.solution.question': 'S-a rezolvat problema?',
  'inspection.solution.resolved': 'Rezolvată',
  'inspection.solution.shake': 'Depanare:\n1. Strângeți suportul camerei video.',
  'inspection.solution.unresolved': 'Nerezolvată',
  'inspection.solution.video':
    'Cauze posibile:\n1. Recorderul nu primește semnal de la camera video a acestui canal.\nCum se rezolvă problema?\n1. Verificați starea canalului pe ecranul recorderului.\n2. Verificați dacă ajunge curent la camera video.\n3. Verificați cablul dintre camera video și recorder.\n4. Reporniți camera video și recorderul.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Opțiuni Dovadu Vovivo Vured',
  'inspection.modal.title': 'Sensibilitate',
  'inspcetion.level.high': 'Ridicată',
  'inspcetion.level.high.tip': 'Detectarea se declanșează la schimbări mici ale imaginii.',
  'inspcetion.level.low': 'Scăzută',
  'inspcetion.level.low.tip': 'Detectarea se declanșează doar la schimbări foarte mari ale imaginii.',
  'inspcetion.level.middle': 'Medie',
  'inspcetion.level.middle.tip': 'Detectarea se declanșează la anomalii obișnuite.',
  'inspcetion.level.setting.edit': 'Continuați',
  'inspcetion.level.setting.unsaved':
    'Setările nu au intrat încă în vigoare. Modificările nu se păstrează după ieșire.',
  'inspection.setting.apply.all': 'Toate dispozitivele',
  'inspection.setting.apply.single': 'Doar acest dispozitiv',
  'inspection.setting.success.batch': 'Operațiune reușită',
  'inspection.setting.success.single': 'Operațiune reușită',
  'inspection.setting.title':
    'Contul are mai multe dispozitive asociate. Sigur doriți să aplicați această setare tuturor dispozitivelor cu Quvo Protect activat?',
};
