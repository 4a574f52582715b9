/*
 * Supplies the Finnish wording for the cloud service screens, from buying and paying for a plan to
 * managing cameras and reading device health reports. The result is one flat object: the shared
 * Finnish texts are spread in first and the texts for these screens are added on top. The English
 * table comes in as a type only, so it shapes what the compiler accepts here without adding an
 * import at run time. The entries are plain data: strings, or pairs of singular and plural forms,
 * with named placeholders and numbered tags left for the code that displays them to fill.
 */
import { fi as common } from '../common/fi';
import type { Translation } from '../translation';
import type { en } from './en';

export const fi: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Myöhemmin',
  'button.bind': 'Liitä',
  'button.buy': 'Tilaa',
  'button.cancel': 'Peruuta',
  'button.detail': 'Näytä tiedot',
  'button.enablePlan': 'Ota käyttöön',
  'button.gift': 'Lahjakortti',
  'button.ok': 'OK',
  'button.setting': 'Asetukset',
  'commont.tip.text': 'Vihje',
  common_today: 'Tänään',
  'device.Stow': 'Näytä vähemmän',

  // Lengths of time
  'time.days': { one: '{{remain}} päivä', other: '{{remain}} päivää' },
  'time.months': { one: '{{remain}} kuukausi', other: '{{remain}} kuukautta' },
  'time.years': { one: '{{remain}} vuosi', other: '{{remain}} vuotta' },
  // How often a subscription is paid, alone or after a price: "$5/Month"
  'time.day': 'päivä',
  'time.month': 'kuukausi',
  'time.year': 'vuosi',
  'day.data.view': { one: '{{day}} päivä', other: '{{day}} päivää' },

  // Answers of the cloud
  'response.error.12001': 'Kirjautuminen epäonnistui, kirjaudu uudelleen',
  'response.error.12101': 'Liian monta yritystä. Odota hetki.',
  'response.error.13408': 'Tämä tilaus on jo maksettu.',
  'response.error.13409': 'Maksuvirhe, tarkista maksutietosi ja yritä uudelleen.',
  'error.operateFail': 'Toiminto epäonnistui',
  'error.offline': 'Verkko ei ole käytettävissä',
  'film.play': 'Toista video',
  'error.loadFail': 'Lataus epäonnistui.',
  'common.operateFail': 'Toiminto epäonnistui. Yritä uudelleen.',
  'common.operateSuccess': 'Toiminto onnistui',
  'switch.status.success': 'Toiminto onnistui',
  'result.failure.setting': 'Määritys epäonnistui. Yritä uudelleen.',

  // Card failures by reply code
  'error.Failcode50001': 'Kortillasi ei ole tarpeeksi katetta',
  'error.Failcode50002': 'Korttisi on vanhentunut',
  'error.Failcode50003': 'Korttiasi ei tueta',
  'error.Failcode50004': 'Korttisi hylättiin',
  'error.Failcode50005': 'Korttisi turvakoodi on virheellinen',
  'error.Failcode50006': 'Korttisi numero on virheellinen',
  'error.Failcode50007': 'Korttisi ei tue tällaisia ostoksia',
  'error.Failcode50008': 'Korttisi käsittelyssä tapahtui virhe. Yritä hetken kuluttua uudelleen',
  'error.Failcode50009': 'Korttisi on hylätty liian monta kertaa viimeisten 24 tunnin aikana',
  'error.Failcode50010': 'Vahvistus epäonnistui. Yritä uudelleen.',

  // Orders
  'common.title.order': 'Omat tilaukset',
  'common.title.orderDetail': 'Tilauksen tiedot',
  'myService.order.all': 'Kaikki',
  'myService.order.unpaid': 'Maksamatta',
  'myService.order.unShip': 'Käsittelyssä',
  'myService.order.dealDone': 'Valmis',
  'myService.order.close': 'Mitätöity',
  'myService.order.refundSuccess': 'Hyvitetty',
  'myService.order.cancelInfo': 'Haluatko varmasti mitätöidä tämän tilauksen?',
  'myService.order.cancelUnknown':
    'Emme vielä tiedä, onnistuiko maksusi. Tarkista tilauksesi muutaman minuutin kuluttua, ennen kuin mitätöit sen.',
  'myService.order.cancelOrder': 'Mitätöi',
  'myService.order.channelId': 'Kanava',
  'myService.order.channelNum': 'Kameroita',
  'myService.order.copy': 'Kopioi',
  'myService.order.copyFail': 'Kopiointi epäonnistui',
  'myService.order.copySuccess': 'Kopioitu',
  'myService.order.creatTime': 'Tilausaika',
  'myService.order.deviceId': 'Sarjanumero',
  'myService.order.deviceName': 'Laite',
  'myService.order.leftTime': 'Aikaa jäljellä',
  'myService.order.noOrder': 'Ei tilauksia',
  'myService.order.orderNo': 'Tilausnumero',
  'myService.order.payment': 'Maksutapa',
  'myService.order.serviceTime': 'Paketti',
  'myService.order.shipTime': 'Käyttöönottoaika',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Maksa',

  // Paying
  'good.total': 'Yhteensä',
  'good.formerPrice': 'Aiempi hinta: {{price}}',
  'buy.agreement': 'Olen lukenut ja hyväksyn <0>pilvitallennuspalvelun ehdot</0>',
  service_subscribe_terms_popup_comment_1:
    'Lue ehdot huolellisesti ennen ostamista oikeuksiesi ja etujesi suojaamiseksi:',
  service_subscribe_terms_popup_comment_2: 'Kun olet hyväksynyt ehdot, voit käyttää palvelujamme.',
  user_login_privacy_protection_agree: 'Hyväksy ja jatka',
  user_login_privacy_protection_disagree: 'En hyväksy',
  'creditCardPay.label': 'Luotto- ja pankkikortti',
  'label.terms': 'Pilvitallennuspalvelun ehdot',
  'momopay.buyenter': 'Maksa MoMolla',
  'momopay.checkPay': 'Onko maksu suoritettu?',
  'momopay.checkPay.no': 'Ei',
  'momopay.checkPay.yes': 'Kyllä',
  'momopay.uninstall': 'MoMoa ei ole asennettu.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Sinulla on keskeneräisiä tilauksia. Älä osta samaa uudelleen.',
  'good.expireGood': 'Osto epäonnistui, tuote on vanhentunut',
  'good.autoRenewInfo':
    'Sinulla on jo automaattisesti uusiutuva palvelu. Peru se kestotilaus ennen seuraavaa ostoa.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Ilmainen kokeilupaketti on voimassa',

  // Result of a payment
  'common.title.payResult': 'Maksun tulos',
  'payAgain.title': 'Oletko jo maksanut?',
  'payAgain.content':
    'Tämän tilauksen maksaminen on aloitettu, eikä vastausta ole vielä tullut. Jos olet maksanut, odota: myös toinen maksu veloitettaisiin.',
  'payAgain.confirm': 'Maksa uudelleen',
  'anotherPlan.title': 'Haluatko ostaa toisen paketin?',
  'payResult.delivering.content': 'Valmistelemme tilaustasi. Siihen voi mennä muutama minuutti.',
  'payResult.delivering.title': 'Maksu vastaanotettu',
  'payResult.failInfo': 'Maksu epäonnistui!',
  'payResult.pending': 'Tarkistetaan, odota hetki',
  'payResult.unknown.content':
    'Emme vielä tiedä, onnistuiko maksusi. Tarkista tilauksesi muutaman minuutin kuluttua, ennen kuin maksat uudelleen.',
  'payResult.unknown.title': 'Ei vielä vastausta',
  'result.pay.success': 'Osto onnistui',
  'result.card.success': 'Lahjakortti on käytetty',
  'result.upgrade.success': 'Paketti on laajennettu',
  'result.AIdetection':
    'Jotta saat parhaan hyödyn laajennetusta tekoälytunnistuksesta, osa tunnistuksista on otettu valmiiksi käyttöön.',
  'result.AIdetection.more': 'Lue lisää',
  'result.AIdetection.off':
    'Laajennettu tekoälytunnistus on vielä pois päältä. Voit ottaa sen käyttöön kameran asetuksissa.',
  'result.back.button.complete': 'Valmis',
  'result.back.button.manage': 'Hallitse Quvo Protectia',
  'result.unused.button': 'Siirrä takaisin käyttämättömiin',
  'result.unused.tips':
    'Paketti tulee voimaan, kun laitteesi on liitetty siihen. Voit ottaa sen käyttöön myöhemmin Quvo Protectin käyttämättömien pakettien sivulta.',
  'result.unused.toast': 'Paketti on siirretty takaisin käyttämättömiin',

  // Card form and saved cards
  'page.title.Creditpay': 'Korttimaksu',
  'page.title.subscribe': 'Kortit',
  'creditCardPay.str1': 'Luotto- tai pankkikortti',
  'creditCardPay.str2': 'Kortin nro',
  'creditCardPay.str3': 'Voimassa asti',
  'creditCardPay.str4': 'Kk',
  'creditCardPay.str5': 'Vuosi',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 numeroa',
  'creditCardPay.str8': 'Nimi',
  'creditCardPay.str9': 'Sähköpostiosoite',
  'creditCardPay.str10': 'Sähköposti',
  'creditCardPay.wrongExpiry': 'Kortin voimassaoloaika on virheellinen',
  'creditCardPay.wrongCode': 'Kortin turvakoodi on vajaa',
  'creditCardPay.wrongEmail': 'Tämä sähköpostiosoite on virheellinen',
  'creditCardPay.missing': 'Täytä tämä',
  'pay.billing.label': 'Laskutusosoite',
  'pay.billing.label.city': 'Kaupunki/kunta',
  'pay.billing.label.country': 'Alue',
  'pay.billing.label.line1': 'Katuosoite',
  'pay.billing.label.line2': 'Katuosoitteen toinen rivi',
  'pay.billing.label.state': 'Osavaltio/maakunta/lääni',
  'pay.billing.label.zipCode': 'Postinumero',
  'pay.billing.tips1':
    'Anna laskutusosoitteesi kestotilausten maksuja varten, kuten paikallinen veroviranomainen edellyttää.',
  'pay.billing.tips2': 'Annettuja tietoja käytetään vain veroviranomaisten pyynnöstä.',
  'pay.billing.tips3':
    'Emme käytä tietoja muihin tarkoituksiin emmekä säilytä niitä lain sallimaa aikaa pidempään.',
  'stripe.card.currentCard': 'Nykyinen maksukortti',
  /** Read out where the eye sees a card. */
  'stripe.card.spoken': '{{brand}}, loppunumerot {{digits}}, voimassa {{expiry}} asti',
  'stripe.card.edit': 'Muokkaa korttia, jonka loppunumerot ovat {{digits}}',
  'stripe.card.editUnknown': 'Muokkaa korttia',
  'stripe.card.deleteConfirm': 'Haluatko varmasti poistaa tämän kortin?',
  'stripe.card.listName': 'Omat kortit',
  'stripe.card.mostNum': { one: 'Enintään {{number}} kortti', other: 'Enintään {{number}} korttia' },
  'stripe.card.useOtherCard': 'Uusi kortti',
  'stripe.change.backConfirm': 'Et ole täyttänyt kaikkia tietoja. Haluatko varmasti poistua?',
  'stripe.changeSubscription.tips': 'Huomaa: muutokset tulevat voimaan seuraavana laskutuspäivänä.',
  'stripe.editCard.backConfirm': 'Maksutietojasi ei ole tallennettu. Haluatko varmasti poistua?',
  'stripe.saveCard.button': 'Muista kaikki tiedot CVC-koodia lukuun ottamatta tulevia maksuja varten.',
  'stripe.saveCard.tips': 'Kaikki tiedot salataan, ja ne voi poistaa milloin tahansa.',
  'stripe.subscribe.applyTips':
    'Määritys onnistui. Haluatko käyttää tätä maksutapaa myös muihin paketteihin?',

  // Payment of a subscription
  'page.title.renewInfo': 'Omat maksutiedot',
  'strategy.subscribeTime': 'Ostopäivä',
  'strategy.deductionPeriod': 'Laskutusjakso',
  'strategy.changeSubscription.button': 'Vaihda korttia',

  // Goods and prices
  'good.year': 'Vuosipaketti',
  'good.month': 'Kk-paketti',
  'good.years': 'Vuosipaketti ×\u00a0{{number}}',
  'good.months': 'Kk-paketti ×\u00a0{{number}}',
  'good.days': '{{number}} päivän paketti',
  // After a price
  'good.model.deviceNumber.more': { one: 'yhdelle kameralle', other: '{{number}} kameralle' },
  'good.model.month': 'kk',
  'good.model.year': 'v',
  'good.model.months': '{{number}} kk',
  'good.model.years': '{{number}} v',
  'good.plusAutoRenewInfo':
    'Kun laajennat kestotilausta, korvatun paketin automaattinen uusiminen perutaan. Sen jäljellä olevat palvelupäivät hyvitetään alennuksena uuden paketin ensimmäisestä maksusta. Sen jälkeen kestotilaus uusitaan automaattisesti normaalihintaan. Voit perua uusimisen milloin tahansa.',
  'good.renewInfo':
    'Maksu veloitetaan automaattisesti säännöllisin välein, ja voit perua palvelun milloin tahansa',
  'good.startAt': 'Alkaen {{price}}',
  'good.strategy.select': 'Valitse',
  'goods.saleFlag': 'alennus',
  // What a subscription costs after a cheaper first period.
  'shop.nothing': 'Täällä ei ole juuri nyt paketteja.',
  'good.laterPrice': 'Sitten {{price}}',
  'device.more': { one: '{{number}} kamera', other: '{{number}} kameraa' },
  service_device_subscribe_multiple_lens_device_tips:
    'Tässä laitteessa on {{lenses}} objektiivia (vastaa {{lenses}} kameraa), joten sille sopivat vain seuraavat paketit.',
  service_account_subscribe_multiple_lens_device_tips:
    'Tämä paketti ei sovi esimerkiksi Quvon kahden objektiivin kameralle, koska sen objektiivit lasketaan kahdeksi kameraksi.',
  'service.introduce.equit': 'Katso edut',

  // Comparison of the levels
  'page.title.equityCompare': 'Vertailu',
  'button.compare': 'Vertaile',
  'equity.equityTips': 'Edut:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': { one: '{{number}} käyttäjä', other: '{{number}} käyttäjää' },
  'equityCompare.title.name': 'Toiminnot',
  'equityCompare.included': 'Sisältyy',
  'equityCompare.missing': 'Ei sisälly',
  service_introduce_comparison_no_plan: 'Ei pakettia',
  'service.title.common': '{{days}} päivän pilvitallennus',
  'freeEquity.tip': 'Quvo Protectin ilmainen etu',

  // Free trial
  'common.tip.congratulations': 'Onnittelut',
  'cloudStorageDetail.giftCard.tip': 'Olet saanut ilmaisen kokeilupaketin.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Valitse ilmaisen kokeilun kesto',
  'cloudStorageDetail.payTitle': 'Ota ilmainen kokeilu käyttöön tilaamalla alla oleva palvelu',
  'storageStrategy.card.title1': {
    one: '{{number}} päivä ilmaiseksi, vaatii kestotilauksen',
    other: '{{number}} päivää ilmaiseksi, vaatii kestotilauksen',
  },
  'storageStrategy.card.title2': {
    one: '{{number}} päivä ilmaiseksi ilman sitoumuksia',
    other: '{{number}} päivää ilmaiseksi ilman sitoumuksia',
  },
  'freeStrategy.pay.text':
    'Kun <0>{{day}}</0> päivän ilmainen kokeilu päättyy, kestotilauksesi uusitaan automaattisesti jakson päättyessä hintaan <1>{{money}}</1> jaksolta. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Voit perua uusimisen milloin tahansa',
  'starter.verisonTip.upgrade': 'Päivitä',
  'starter.versionTip.cancelUpgrade': 'Ei nyt',
  'starter.versionTip.text':
    'Päivitä Quvo Life -sovellus versioon 6.0.2 tai uudempaan, niin sitä on mukavampi käyttää.',
  'result.freeStrategy.back': 'Livekuva',
  'result.freeStrategy.enjoy': 'Nauti ilmaisesta kokeilusta!',
  'result.freeStrategy.later': '{{day}} päivän kuluttua',
  'result.freeStrategy.manage': 'Näytä tiedot',
  'result.freeStrategy.now': 'Käytössä nyt',
  'result.freeStrategy.onItsWay': 'Pakettisi on tulossa. Siihen voi mennä hetki.',
  'result.freeStrategy.renew': 'Uusitaan {{time}}',

  // Voucher
  'page.title.giftCard': 'Lahjakortti',
  'cloudStorageDetail.giftCard.description': 'Raaputa peite pois ja kirjoita kortin koodi.',
  'cloudStorageDetail.giftCard.input': 'Kirjoita koodi',
  'cloudStorageDetail.giftCard.noInput': 'Kirjoita koodi',
  'cloudStorageDetail.giftCard.toast.expired': 'Lahjakortti on vanhentunut',
  'cloudStorageDetail.giftCard.toast.notExist': 'Väärä koodi',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Lahjakortti ei vastaa tiliä',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Epäonnistui. Nykyisellä laitteella on jo automaattinen uusiminen',
  'cloudStorageDetail.giftCard.toast.used': 'Koodi on jo käytetty',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Sinulla ei ole vielä kestotilausta.',
  'cloudStorageDetail.rule.button': 'Säännöt',
  'cloudStorageDetail.rule.rule':
    'Uusi paketti odottaa käytössä olevan ja jo jonossa olevien pakettien takana ja tulee voimaan viimeisenä. Jos käytössä on esimerkiksi 7 päivän paketti ja lisäät 30 päivän paketin ja sitten 3 päivän paketin, 30 päivän paketti alkaa, kun 7 päivää on kulunut, ja 3 päivän paketti sen jälkeen.',
  'gift.strategy.plusStrategyTips':
    'Pilvitallennus on laajennettu Quvo Protectiksi, jotta saat enemmän etuja.',
  'gift.strategy.title': 'Paketti',
  'voucher.unknown': 'Lahjakorttisi on ehkä jo käytetty. Katso pakettisi, ennen kuin yrität uudelleen.',

  // My plans
  'tabs.Deactivate': 'Käyttämättömät',
  'tabs.InService': 'Käytössä',
  'common.unused': 'Käyttämättömät',
  'common.waitting': 'Odottavat',
  'service.list.title': 'Omat paketit',
  'service.none.protect': 'Ei Quvo Protectia käytössä',
  'service.canUseTime': 'Päiviä jäljellä: {{days}}',
  'service.available.days': 'Päiviä jäljellä: {{day}}',
  'service.type.autorenew': 'Automaattinen uusiminen',
  'service.type.inservice': 'Käytössä',
  'service.type.ontrial': 'Ilmainen kokeilupaketti',
  'service.time.expiry': 'Voimassa {{date}}\u00a0asti',
  'service.next.deduction': 'Veloitetaan: {{date}}',
  service_voucher_number_of_cameras: 'Kameroiden määrä',
  'page.title.plusStrategy': 'Laajenna',
  'upgrade.onItsWay': 'Laajempi pakettisi on tulossa. Siihen voi mennä muutama minuutti.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Sinulla on käyttämättömiä Quvo Protect -paketteja. Haluatko ottaa paketin käyttöön?',
  'enable.closeTip': 'Älä kysy 7 päivään',
  'enable.tip': 'Sinulla on paketteja. Voit valita niistä yhden ja ottaa sen käyttöön.',
  'cloudStorageDetail.action.activePlan': 'Ota paketti käyttöön',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Haluatko varmasti ottaa paketin käyttöön?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Peruuta',
  service_deactivated_plan_list_available_plan: 'Sopivat paketit',
  service_deactivated_plan_list_unavailable_plan: 'Paketit, jotka eivät sovi',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Tässä laitteessa on {{lenses}} objektiivia (vastaa {{lenses}} kameraa), joten seuraavat paketit eivät sovi sille.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Peru uusiminen',
  'cloudStorageDetail.renew.cancelTip':
    'Automaattinen uusiminen on edullisempi kuin kertamaksut. Haluatko varmasti perua sen?',
  'cloudStorageDetail.renew.cancelTitle': 'Perutaanko automaattinen uusiminen?',
  'strategy.renew.cancel': 'Myöhemmin',
  'renewal.pending': 'Uusimisen peruminen on vielä kesken. Katso muutaman minuutin kuluttua uudelleen.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Automaattinen uusiminen on peruttu',

  // Cameras of a plan
  service_plan_detail_camera: 'Kamerat',
  service_plan_detail_camera_management: 'Hallitse kameroita',
  service_plan_detail_linked_camera: 'Liitä kameroita',
  service_plan_detail_no_linked_camera: 'Ei kameraa',
  service_subscribe_suc_select_camera: 'Valitse kamera',
  'service.unsupport.devices': 'Sinulla ei ole juuri nyt laitteita, jotka tukevat Quvo Protectia.',
  'service.support.devices': 'Quvo Protect on vain Quvo-tuotteille',
  'service.activated.tip': 'Quvo Protect otettu käyttöön',
  service_voucher_one_camera_available_toast:
    'Tämä paketti ei sovi tälle laitteelle. Laitteessa on {{lenses}} objektiivia (vastaa {{lenses}} kameraa), mikä ylittää paketin kameramäärän.',
  'service.bind.limitout': 'Enimmäismäärä on saavutettu',
  'service.hasbind.tip':
    'Valitsit laitteita, joilla Quvo Protect on jo käytössä. Haluatko varmasti korvata sen tällä paketilla?',
  'strategy.nodevice.cancel': 'Jatka',
  'strategy.nodevice.tip':
    'Tämä paketti ei ole käytössä millään laitteella. Voit ottaa sen käyttöön myöhemmin Quvo Protectin käyttämättömien pakettien sivulta.',
  'common.tip.hasSharedDevice': {
    one: 'Sinulla on {{number}} jaettu laite, joka ei tue Quvo Protectia.',
    other: 'Sinulla on {{number}} jaettua laitetta, jotka eivät tue Quvo Protectia.',
  },
  'common.service.tips':
    'Quvo Protect -palvelut ovat vain Quvo-tuotteille. Muiden merkkien laitteilla toimii vain pilvitallennus',
  'common.device.tips': 'Tällä laitteella toimii vain pilvitallennus.',

  // Before buying: the account, its devices, mobile data
  'device.third.content': 'Liitä tiliisi ensin sähköpostiosoite tai matkapuhelinnumero tilin suojaamiseksi',
  'device.no.available.device': 'Ei sopivaa laitetta, pakettia ei oteta käyttöön millään laitteella',
  '4GZudiradudurer.alert.openPlan':
    'Jos laitteessasi on pelkkä datan SIM-kortti, ota huomioon, että Quvo Protect kuluttaa paljon mobiilidataa. Haluatko varmasti ottaa tämän paketin käyttöön?',
  '4GZudiradudurer.alert.openSwitch':
    'Jos laitteessasi on pelkkä datan SIM-kortti, ota huomioon, että Quvo Protect kuluttaa paljon mobiilidataa. Haluatko varmasti jatkaa?',
  '4GZudiradudurer.alert.selectDevice':
    'Jos laitteessasi on pelkkä datan SIM-kortti, ota huomioon, että Quvo Protect kuluttaa paljon mobiilidataa. Haluatko varmasti valita seuraavat laitteet?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Kiinteä objektiivi',
  device_setting_intelligent_protection_ptz: 'Kääntyvä objektiivi',

  // Service page of a device
  'service.status.expired': 'Vanhentunut',
  'service.status.expiredPlans': 'Vanhentuneet',
  'service.status.expiredOn': 'Vanhentui {{date}}',
  'service.status.notExist': 'Ei käytössä',
  'service.status.using': 'Käytössä',
  'service.store.video': 'Tallennustilaa käytetty',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Tallenteet',
  'service.AI.introduction': 'Pilven laskentatehon ansiosta väärät hälytykset eivät häiritse sinua.',
  'service.inspection.introduction': 'Tarkastaa laitteiden tilan ja kuvanlaadun automaattisesti.',
  'service.cloudstorage.content': 'Pilvitallennus on pois päältä, joten tätä toimintoa ei voi käyttää.',
  'service.aidistinguish.content':
    'Laajennettu tekoälytunnistus on pois päältä, joten tätä toimintoa ei voi käyttää.',
  'device.more.equity': 'Lisää etuja',
  'service.cloudstorage.viewing': 'Katso pilvitallennusta',
  'service.device.sharing': 'Laitteen jakaminen',
  'service.SDcard.download': 'Lataa SD-kortin tallenteet etänä',
  'service.safety.report': 'Turvallisuusraportti',
  'service.enrichment.important.events': 'Päivän pikakatsaus',
  'device.accompany.day': {
    one: 'Quvo Protect on ollut kanssasi <0>{{days}}</0> päivän',
    other: 'Quvo Protect on ollut kanssasi <0>{{days}}</0> päivää',
  },

  // Guide to the service page
  'common.data.view': 'Yleiskuva',
  'storageStrategy.title.strategyDetail': 'Paketin tiedot',
  'guide.indo.aiDetection':
    'Quvo Cloudin tekoäly kertoo, mitä hälytystallenteissasi on: ihmisiä, lemmikkejä, ajoneuvoja vai lähetyksiä.',
  'guide.info.dataView': 'Tästä näet, mitä Quvo Protect on tallentanut ja löytänyt viime päivinä.',
  'guide.info.inspection': 'Dovadu Vovivo Vured tarkastaa laitteesi kunnon joka päivä.',
  'guide.info.moreEquity': 'Kaikki on valmista! Quvo Protectissa on lisää toimintoja löydettäväksi.',
  'guide.title.setting': 'Quvo Protectin asetukset',
  'guide.info.setting': 'Tästä voit määrittää palvelun toimintoja, kuten kytkeä palvelun päälle tai pois.',
  'guide.info.strategy': 'Tästä näet laitteesi käytössä olevan paketin ja voit hallita pakettijonoa.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect on valinnainen premium-kestotilaus, joka antaa Quvo-kamerallesi kehittyneempiä toimintoja ja tekee kodistasi turvallisemman.',
  'service.introduce.content.iso':
    'Quvo Protect täyttää tietoturvastandardit ISO 27001, ISO 27017, ISO 27018 ja ISO 27701. Se on läpäissyt IoT-tietosuojatestin, ja sillä on pilvitietoturvan sertifikaatti.',
  'service.introduce.faq': 'Usein kysyttyä',
  'service.introduce.title': 'Paranna turvallisuuttasi',
  'service.introduce.title.iso': 'Yksityisyytesi suojaaminen on meille tärkeintä',
  'service.more.faq': 'Näytä lisää',
  'faq.1.answer':
    'Quvo Protect sisältää pilvitallennuksen ja lisäksi laajennetun tekoälytunnistuksen, SD-kortin tallenteiden lataamisen mistä tahansa, jakamisen useammalle käyttäjälle ja turvallisuusraportin.',
  'faq.1.question': '1. Miten Quvo Protect eroaa pilvitallennuksesta?',
  'faq.2.answer': 'Kyllä. Kestotilaus on valinnainen, ja kamerasi perustoiminnot säilyvät ilman sitäkin.',
  'faq.2.question': '2. Voinko käyttää kameraani ilman kestotilausta?',

  // A new benefit
  'upgrade.newequity.content':
    'Laitteesi tarkastetaan joka päivä sellaisten ongelmien varalta kuin yhteyden katkeaminen, tallennusviat, epätarkka tai tärisevä kuva ja kuvakohina. Voit aloittaa tarkastuksen myös itse. Jokaisen tarkastuksen jälkeen saat raportin.',
  'upgrade.newequity.subtitle':
    'Hyvä käyttäjä,\nQuvo Protect sisältää nyt laitteiden kuntotarkastuksen ilman lisämaksua. Se tarkastaa määrättyinä aikoina liitettyjen laitteidesi tilan sekä livekuvan ja tallenteiden kuvanlaadun.',

  // Data of the last days
  'service.tabs.healthy': 'Laitteen kunto',
  'service.tabs.security': 'Pilvitallennus',
  'device.label.charts.videos': 'Merkityt tallenteet',
  'device.label.videos': 'Merkityt tallenteet',
  'service.Health.Overview': 'Laitteen kunto',
  'service.patrol.inspection.days': 'Päiviä yhteensä',
  'service.Abnormal.conditions': 'Tapahtumia yhteensä',
  'service.exception.summary': '7 päivän yleiskuva',
  'service.abnormal.number': 'Poikkeamia yhteensä',
  'myService.index.seeAll': 'Näytä kaikki',
  'common.title.todaydata': 'Päivän yleiskuva',
  'inspection.abnormal.title': 'Laitteen kuntoraportti viimeisiltä 7 päivältä',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Mustavalkoinen kuva',
  'service.abormal.clarity': 'Epätarkka kuva',
  'service.abormal.devStatus': 'Laite offline',
  'service.abormal.networkStatus': 'Verkkohäiriö',
  'service.abormal.storage': 'Tallennushäiriö',
  'service.abormal.unnormalBrightness': 'Kirkkauspoikkeama',
  'service.abormal.videoColor': 'Värivirheitä',
  'service.abormal.videoLoss': 'Ei kuvaa',
  'service.abormal.videoNoise': 'Kuvakohina',
  'service.abormal.videoShake': 'Kuvan tärinä',

  // AI detection
  'service.ai.detection': 'Laajennettu tekoälytunnistus',
  'switch.ai.more.tip': 'Lisää tekoälypalveluja on tulossa…',
  'switch.ai.nomessage.tip': 'Etkö saanut ilmoitusta laajennetusta tekoälytunnistuksesta?',
  'switch.ai.tip': 'Kun tämä on päällä, saat ilmoituksen havaitusta hälytystapahtumasta.',
  'switch.human': 'Ihminen',
  'switch.pet': 'Lemmikki',
  'switch.vehicle': 'Ajoneuvo',
  'switch.parcel': 'Lähetys',

  // Settings of a device
  'switch.storageSwitch': 'Pilvitallennus',
  'switch.cloud.closewarning':
    '*Jos poistat pilvitallennuksen käytöstä, myöskään laajennettu tekoälytunnistus ei ehkä ole käytettävissä.',
  'switch.cloud.status.success': 'Pilvitallennus ei ole käytössä',
  'switch.cloud.tip': 'Kun tämä on pois päältä, tallenteita ei tallenneta pilveen',
  'switch.inspection.tip':
    'Kun poistat tämän käytöstä, Dovadu Vovivo Vured ja laitteen kuntoraportti poistuvat käytöstä.',
  'switch.screen.premission': 'Oikeus livekuvaan',
  'switch.screen.premission.failure': 'Valtuutus epäonnistui',
  'switch.screen.premission.success': 'Toiminto onnistui',
  'switch.premission.operate.tip':
    'Tallenteesi on salattu. Anna salasana, jotta Dovadu Vovivo Vured voi käyttää tallenteitasi. Voit perua valtuutuksen milloin tahansa.',
  'switch.premission.operate.title': 'Oma salaus',
  'password.name': 'Salasana',
  'switch.premission.result.offline': 'Laite offline',
  'switch.premission.result.wrong': 'Väärä salasana',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured ottaa livekuvasta kuvan kuvanlaadun analysointia varten. Se ei käytä livekuvaa, jos poistat tämän käytöstä.',
  'switch.premission.why.title': 'Miksi livekuvaa tarvitaan?',
  'switch.report': 'Ilmoitus laitteen kuntoraportista',
  'switch.report.close.success': 'Ilmoitus poistettu käytöstä',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Online- ja offline-tila',
  'page.detection.left.status2': 'Verkon tila',
  'page.detection.left.status3': 'Tallennuksen tila',
  'page.detection.left.status4': 'Epätarkka kuva',
  'page.detection.left.status11': 'Poikkeava kohina',
  'page.detection.title.left': 'Kohteet',
  'page.detection.title.middle': 'Oikeus kuvaan',
  'page.detection.title.rigth': 'Ei oikeutta kuvaan',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Tarkastettu laite: {{name}}',
  'inspection.home.menu.first': 'Kierros 1',
  'inspection.home.menu.second': 'Kierros 2',
  'inspection.home.menu.third': 'Kierros 3',
  'inspection.home.no.check': 'Ei vielä tarkastettu',
  'inspection.home.no.report': 'Ei raporttia',
  'inspection.home.report.first': 'Laitteen kuntoraportti tänään, kierros 1',
  'inspection.home.report.notice':
    'Huomaa: käyttömukavuuden vuoksi mustavalkoisen kuvan ja kirkkauden tarkastukset ovat pois päältä, kun on pimeää. Kiitos ymmärryksestäsi.',
  'inspection.home.report.result': 'Eivätkö tiedot pidä paikkaansa?',
  'inspection.home.report.second': 'Laitteen kuntoraportti tänään, kierros 2',
  'inspection.home.report.third': 'Laitteen kuntoraportti tänään, kierros 3',
  'inspection.home.time.settings': 'Päivittäinen aikataulu',
  'inspection.report.not.open': 'Tälle ajalle ei ole ajoitettu Dovadu Vovivo Vured -tarkastusta',

  // Health check: schedule
  'inspection.setting.time': 'Kellonaika',
  'inspection.setting.time.close': 'Pois päältä',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'päivittäin {{time}}',
  'inspection.setting.time.update':
    'Uudet aikataulut on tallennettu. Ne tulevat voimaan viimeistään seuraavana päivänä.',
  'inspection.setting.tip.content':
    'Jos kaikki aikataulut ovat pois päältä, laitteen kuntoraportteja ei tehdä.',

  // Health check: reports
  'inspection.report.of': 'Raportti {{time}}',
  'report.before': 'Edellinen raportti',
  'report.after': 'Seuraava raportti',
  'inspection.list.report.normal': 'Normaali',
  'inspection.list.report.notice':
    'Kaikkia tietoja käytetään vain laitteen kunnon analysointiin. Yksityiset tietosi salataan tiukasti.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Raportti',
  'inspection.list.report.unnormal': 'Poikkeama',
  'inspection.report.feedback.commit': 'Lähetä palaute',
  'inspection.report.feedback.result': 'Kiitos palautteestasi. Pyrimme parantamaan.',
  'inspection.report.feedback.subtitle': 'Valitse kohdat, jotka eivät mielestäsi pidä paikkaansa:',
  'inspection.report.feedback.title': 'Dovadu Vovivo Vured -palaute',

  // Health check: what it checks and finds
  'inspection.device.status': 'Laitteen tila',
  'inspection.device.status.network': 'Verkko käytettävissä',
  'inspection.device.status.online': 'Laite online',
  'inspection.device.status.storage': 'Tallennus kunnossa',
  'inspection.device.status.unnormal': 'Laitepoikkeama',
  'inspection.device.storage.discover': 'Ei tallennustilaa',
  'inspection.report.status.storage': 'Tallennuksen tila',
  'inspection.storage1.resolved': 'Pilvitallennuspalvelu ei ole käytössä.',
  'inspection.detail.cloud.normal': 'Quvo Cloud purki salauksen',
  'inspection.detail.cloud.unnormal': 'Quvo Cloud ei voinut purkaa salausta',
  'inspection.detail.report.device': 'Laite offline',
  'inspection.detail.report.premission': 'Ei oikeutta kuvaan',
  'inspection.detail.report.privacy': 'Yksityisyystila on päällä',
  'inspection.detail.report.privacy1': 'Yksityisyystila',
  'inspection.detail.report.secret': 'Salauksen purku Quvo Cloudissa on pois päältä',
  'inspection.check.black': 'Mustavalkoinen kuva',
  'inspection.check.brightness': 'Kirkkaus',
  'inspection.check.clarity': 'Epätarkka kuva',
  'inspection.check.color': 'Värivirheet',
  'inspection.check.fringe': 'Raidat',
  'inspection.check.noise': 'Kuvakohina',
  'inspection.check.shake': 'Kuvan tärinä',
  'inspection.check.snow': 'Välkyntä',
  'inspection.check.video': 'Ei kuvaa',
  'inspection.picture.status': 'Kuvan tila',
  'inspection.picture.status.black': 'Kuva on mustavalkoinen',
  'inspection.picture.status.brightness': 'Kuva on liian kirkas',
  'inspection.picture.status.brightness2': 'Kuva on liian tumma',
  'inspection.picture.status.clarity': 'Epätarkka kuva',
  'inspection.picture.status.color': 'Värivirheitä',
  'inspection.picture.status.fringe': 'Raitoja',
  'inspection.picture.status.noise': 'Kuvakohinaa',
  'inspection.picture.status.shake': 'Kuva tärisee',
  'inspection.picture.status.snow': 'Välkyntää',
  'inspection.picture.status.unblack': 'Kuva ei ole mustavalkoinen',
  'inspection.picture.status.unbrightness': 'Kuva ei ole liian kirkas',
  'inspection.picture.status.unbrightness2': 'Kuva ei ole liian tumma',
  'inspection.picture.status.unclarity': 'Kuva on tarkka',
  'inspection.picture.status.uncolor': 'Ei värivirheitä',
  'inspection.picture.status.unfringe': 'Ei raitoja kuvassa',
  'inspection.picture.status.unnoise': 'Ei kuvakohinaa',
  'inspection.picture.status.unshake': 'Kuva ei tärise',
  'inspection.picture.status.unsnow': 'Ei välkyntää',
  'inspection.picture.status.unvideo': 'Ei kuvaa',
  'inspection.picture.status.video': 'Livekuva kunnossa',

  // Health check: what to do about it
  'inspection.solution.title': 'Ratkaisut',
  'inspection.network.resolved': 'Tarkista seuraavat kohdat:',
  'inspection.storage1.resolved1':
    'Ota pilvitallennus taas käyttöön, niin voit katsoa tallenteitasi silloinkin, kun laite on offline-tilassa.',
  'inspection.storage.resolved1': 'Ratkaise ongelma seuraavien vaiheiden mukaan.',
  'inspection.solution.settings': 'Quvo Protectin asetukset',
  'inspection.storage.resolved2': 'Alusta SD-kortti.',
  'inspection.storage.resolved.tip': 'SD-kortin alustaminen poistaa kaikki sen tallenteet pysyvästi.',
  'inspection.solution.device': 'Laite on offline-tilassa. Tarkista laitteesi.',
  'inspection.solution.device1': '1. Tarkista, että laite saa virtaa tai että sen akku on ladattu.',
  'inspection.solution.device2': '2. Tarkista, että reititin on päällä ja yhteydessä internetiin.',
  'inspection.solution.device3':
    '3. Tarkista, ettei mikään liitin ole löysällä ja että laite on paikassa, jossa signaali on hyvä.',
  'inspection.solution.device4':
    '4. Jos mikään ei auta, sammuta ja käynnistä laite, pidä sen palautuspainiketta painettuna 5 sekuntia ja muodosta laitepari uudelleen.',
  'inspection.solution.network': 'Verkkovirhe. Yritä myöhemmin uudelleen.',
  'inspection.solution.network1': '1. Tarkista verkkoyhteytesi.',
  'inspection.solution.network2':
    '2. Siirrä laite lähemmäs reititintä, kauemmas seinistä ja muista esteistä.',
  'inspection.solution.network3': '3. Määritä laitteen verkko uudelleen.',
  'inspection.solution.network4':
    '4. Jos laite on akkukäyttöinen ovikello, valitse automaattinen tila tai suuren suorituskyvyn tila.',
  'inspection.solution.premission':
    'Kuvanlaadun tarkastus epäonnistui. Dovadu Vovivo Vured ei saa käyttää livekuvaa.',
  'inspection.solution.privacy': 'Kuvanlaadun tarkastus epäonnistui. Laitteen yksityisyystila on päällä.',
  'inspection.solution.secret':
    'Kuvanlaadun tarkastus epäonnistui. Salauksen purku Quvo Cloudissa ei ole käytössä.',
  'inspection.solution.tosetting': 'Määritä',
  'inspection.solution.brightness':
    'Mahdollisia syitä:\n1. Objektiivissa on pölyä.\n2. Objektiiviin paistaa voimakas valo.\n3. Yöllä jokin on liian lähellä objektiivia.\n4. Osa näkymästä on paljon muuta kirkkaampi.\nMiten ongelman voi korjata?\n1. Puhdista objektiivi.\n2. Käännä kamera poispäin valosta.',
  'inspection.solution.black':
    'Vianetsintä:\n1. Päivitä laitteen laiteohjelmisto.\n2. Käynnistä laite uudelleen. Jos se ei auta, palauta laitteen alkuasetukset.',
  'inspection.solution.clarity':
    'Miten ongelman voi korjata?\n1. Poista näkymän edessä olevat esteet.\n2. Pyyhi lika ja kosteus objektiivista.\n3. Irrota suojakalvo.\n4. Käännä kamera poispäin häikäisystä.\n5. Ota HDR käyttöön.\n6. Valitse suurempi tarkkuus.',
  'inspection.solution.color':
    'Mahdollisia syitä:\n1. Lähellä oleva värillinen valo sävyttää kuvaa. Sammuta se tai käännä kamera poispäin siitä.',
  'inspection.solution.dark':
    'Mahdollisia syitä:\n1. Päivänvaloa on liian vähän.\n2. Yöllä jokin objektiivin lähellä heijastaa infrapunavaloa.\nMiten ongelman voi korjata?\n1. Lisää valoa tai siirrä kamera kauemmas heijastavasta kohteesta.',
  'inspection.solution.fringe':
    'Miten ongelman voi korjata?\n1. Käännä kamera poispäin voimakkaasta valosta.\n2. Poista HDR käytöstä, jos vastavaloa ei ole.',
  'inspection.solution.question': 'Onko ongelma ratkennut?',
  'inspection.solution.resolved': 'Ratkennut',
  'inspection.solution.shake': 'Vianetsintä:\n1. Kiristä kameran kiinnitys.',
  'inspection.solution.unresolved': 'Ei ratkennut',
  'inspection.solution.video':
    'Mahdollisia syitä:\n1. Tallennin ei saa signaalia tämän kanavan kamerasta.\nMiten ongelman voi korjata?\n1. Tarkista kanavan tila tallentimen näytöltä.\n2. Tarkista, että kamera saa virtaa.\n3. Tarkista kameran ja tallentimen välinen kaapeli.\n4. Käynnistä kamera ja tallennin uudelleen.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Tarkastuskohteet',
  'inspection.modal.title': 'Herkkyys',
  'inspcetion.level.high': 'Suuri',
  'inspcetion.level.high.tip': 'Havainto syntyy jo pienistä muutoksista kuvassa.',
  'inspcetion.level.low': 'Pieni',
  'inspcetion.level.low.tip': 'Havainto syntyy vain suurista muutoksista kuvassa.',
  'inspcetion.level.middle': 'Keskitaso',
  'inspcetion.level.middle.tip': 'Havainto syntyy tavanomaisista poikkeamista.',
  'inspcetion.level.setting.edit': 'Jatka',
  'inspcetion.level.setting.unsaved':
    'Asetuksesi eivät ole vielä voimassa. Muutokset eivät säily, jos poistut.',
  'inspection.setting.apply.all': 'Kaikki laitteet',
  'inspection.setting.apply.single': 'Vain nykyinen laite',
  'inspection.setting.success.batch': 'Toiminto onnistui',
  'inspection.setting.success.single': 'Toiminto onnistui',
  'inspection.setting.title':
    'Tiliisi on liitetty useita laitteita. Haluatko varmasti käyttää tätä asetusta kaikissa laitteissa, joilla Quvo Protect on käytössä?',
};
