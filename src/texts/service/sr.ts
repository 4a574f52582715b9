/*
 * Supplies the Serbian (Latin script) wording for the service screens as one flat table from text
 * key to string or to a set of plural forms. The shared Serbian texts are copied in first and the
 * entries written here are laid over them, so one object answers for both. The English table is
 * imported as a type, which gives the compiler its shape to check against without loading the
 * English strings at run time. Nothing is computed here: placeholders in double braces and
 * numbered tags stay as plain text in the strings until whoever displays them fills them in.
 */
import { sr as common } from '../common/sr';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The spread must stay first: a key that is also in the shared table takes its value from here,
 * and moving the spread down would reverse that. Keys, placeholder names and numbered tags are not
 * Serbian text and must survive rewording; names differ between entries, such as remain, day, days
 * and number. Plural entries follow Serbian number rules, not a singular and plural pair: 1 and 21
 * take one (21 mesec), 2 and 24 take few (24 meseca), 5, 11 and 12 take other (12 meseci).
 * Sentences with one form put the count after a colon, which avoids agreement.
 */
export const sr: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Kasnije',
  'button.bind': 'Poveži',
  'button.buy': 'Pretplati se',
  'button.cancel': 'Otkaži',
  'button.detail': 'Detalji',
  'button.enablePlan': 'Aktiviraj',
  'button.gift': 'Vaučer',
  'button.ok': 'U redu',
  'button.setting': 'Podešavanja',
  'commont.tip.text': 'Savet',
  common_today: 'Danas',
  'device.Stow': 'Sakrij opcije',

  // Lengths of time
  'time.days': { one: '{{remain}} dan', few: '{{remain}} dana', other: '{{remain}} dana' },
  'time.months': { one: '{{remain}} mesec', few: '{{remain}} meseca', other: '{{remain}} meseci' },
  'time.years': { one: '{{remain}} godina', few: '{{remain}} godine', other: '{{remain}} godina' },
  // How often a subscription is paid, alone or after a price: "$5/Month"
  'time.day': 'dan',
  'time.month': 'mesec',
  'time.year': 'godina',
  'day.data.view': { one: '{{day}} dan', few: '{{day}} dana', other: '{{day}} dana' },

  // Answers of the cloud
  'response.error.12001': 'Prijava nije uspela, prijavite se ponovo',
  'response.error.12101': 'Previše čestih pokušaja',
  'response.error.13408': 'Ova narudžbina je već plaćena.',
  'response.error.13409': 'Greška pri plaćanju. Proverite podatke o plaćanju i pokušajte ponovo.',
  'error.operateFail': 'Radnja nije uspela',
  'error.offline': 'Mreža nije dostupna',
  'film.play': 'Pusti video',
  'error.loadFail': 'Učitavanje nije uspelo.',
  'common.operateFail': 'Radnja nije uspela. Pokušajte ponovo.',
  'common.operateSuccess': 'Radnja je uspela',
  'switch.status.success': 'Radnja je uspela',
  'result.failure.setting': 'Podešavanje nije uspelo. Pokušajte ponovo.',

  // Card failures by reply code
  'error.Failcode50001': 'Na kartici nema dovoljno sredstava',
  'error.Failcode50002': 'Kartica je istekla',
  'error.Failcode50003': 'Vaša kartica nije podržana',
  'error.Failcode50004': 'Vaša kartica je odbijena',
  'error.Failcode50005': 'Bezbednosni kôd kartice nije tačan',
  'error.Failcode50006': 'Broj kartice nije tačan',
  'error.Failcode50007': 'Vaša kartica ne podržava ovu vrstu kupovine',
  'error.Failcode50008': 'Došlo je do greške pri obradi kartice. Pokušajte ponovo malo kasnije',
  'error.Failcode50009': 'Kartica je previše puta odbijena u poslednja 24 sata',
  'error.Failcode50010': 'Provera nije uspela. Pokušajte ponovo.',

  // Orders
  'common.title.order': 'Moje narudžbine',
  'common.title.orderDetail': 'Detalji narudžbine',
  'myService.order.all': 'Sve',
  'myService.order.unpaid': 'Neplaćeno',
  'myService.order.unShip': 'U obradi',
  'myService.order.dealDone': 'Završeno',
  'myService.order.close': 'Poništeno',
  'myService.order.refundSuccess': 'Novac vraćen',
  'myService.order.cancelInfo': 'Da li ste sigurni da želite da poništite ovu narudžbinu?',
  'myService.order.cancelUnknown':
    'Još ne znamo da li je vaše plaćanje prošlo. Pre nego što poništite narudžbinu, pogledajte je za nekoliko minuta.',
  'myService.order.cancelOrder': 'Poništi narudžbinu',
  'myService.order.channelId': 'Kanal',
  'myService.order.channelNum': 'Kamere',
  'myService.order.copy': 'Kopiraj',
  'myService.order.copyFail': 'Radnja nije uspela',
  'myService.order.copySuccess': 'Radnja je uspela',
  'myService.order.creatTime': 'Vreme narudžbine',
  'myService.order.deviceId': 'Serijski br.',
  'myService.order.deviceName': 'Uređaj',
  'myService.order.leftTime': 'Preostalo vreme',
  'myService.order.noOrder': 'Nema narudžbina',
  'myService.order.orderNo': 'Broj narudžbine',
  'myService.order.payment': 'Način plaćanja',
  'myService.order.serviceTime': 'Plan pretplate',
  'myService.order.shipTime': 'Vreme aktiviranja',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Plati',

  // Paying
  'good.total': 'Ukupno',
  'good.formerPrice': 'Ranija cena: {{price}}',
  'buy.agreement': 'Poznajem i prihvatam <0>Uslove usluge skladišta u oblaku</0>',
  service_subscribe_terms_popup_comment_1:
    'Da biste zaštitili svoja prava i interese, pre kupovine pažljivo pročitajte uslove:',
  service_subscribe_terms_popup_comment_2: 'Kada prihvatite uslove, možete da koristite naše usluge.',
  user_login_privacy_protection_agree: 'Prihvati i nastavi',
  user_login_privacy_protection_disagree: 'Ne slažem se',
  'creditCardPay.label': 'Platna kartica',
  'label.terms': 'Uslovi usluge skladišta u oblaku',
  'momopay.buyenter': 'Plati preko MoMo',
  'momopay.checkPay': 'Da li je plaćanje završeno?',
  'momopay.checkPay.no': 'Ne',
  'momopay.checkPay.yes': 'Da',
  'momopay.uninstall': 'Aplikacija MoMo nije instalirana.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Imate nezavršene narudžbine. Ne ponavljajte kupovinu.',
  'good.expireGood': 'Kupovina nije uspela, ponuda je istekla',
  'good.autoRenewInfo': 'Već imate uslugu sa automatskim obnavljanjem. Isključite ga pre nove kupovine.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Besplatan probni plan već važi',

  // Result of a payment
  'common.title.payResult': 'Rezultat plaćanja',
  'payAgain.title': 'Da li ste već platili?',
  'payAgain.content':
    'Plaćanje ove narudžbine je započeto i još nema odgovora. Ako ste platili, sačekajte: i drugo plaćanje bi bilo naplaćeno.',
  'payAgain.confirm': 'Plati ponovo',
  'anotherPlan.title': 'Želite li još jedan plan?',
  'payResult.delivering.content': 'Pripremamo vašu narudžbinu. To može da potraje nekoliko minuta.',
  'payResult.delivering.title': 'Uplata je primljena',
  'payResult.failInfo': 'Plaćanje nije uspelo!',
  'payResult.pending': 'Proveravamo, sačekajte',
  'payResult.unknown.content':
    'Još ne znamo da li je vaše plaćanje prošlo. Pre nego što ponovo platite, pogledajte narudžbinu za nekoliko minuta.',
  'payResult.unknown.title': 'Još nema odgovora',
  'result.pay.success': 'Kupovina je uspela',
  'result.card.success': 'Radnja je uspela',
  'result.upgrade.success': 'Radnja je uspela',
  'result.AIdetection':
    'Da bi vam poboljšana AI detekcija što bolje služila, neke vrste detekcije su unapred uključene.',
  'result.AIdetection.more': 'Više',
  'result.AIdetection.off':
    'Poboljšana AI detekcija je još isključena. Možete je uključiti u podešavanjima kamere.',
  'result.back.button.complete': 'Gotovo',
  'result.back.button.manage': 'Otvori Quvo Protect',
  'result.unused.button': 'Vrati u neaktivne',
  'result.unused.tips':
    'Plan počinje da važi kada s njim povežete uređaj. Pretplatu možete da aktivirate kasnije na stranici neaktivnih planova Quvo Protect.',
  'result.unused.toast': 'Plan je vraćen u neaktivne',

  // Card form and saved cards
  'page.title.Creditpay': 'Plaćanje',
  'page.title.subscribe': 'Kartice',
  'creditCardPay.str1': 'Platna kartica',
  'creditCardPay.str2': 'Broj kartice',
  'creditCardPay.str3': 'Važi do',
  'creditCardPay.str4': 'Mesec',
  'creditCardPay.str5': 'Godina',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 cifre',
  'creditCardPay.str8': 'Ime i prezime',
  'creditCardPay.str9': 'Adresa e-pošte',
  'creditCardPay.str10': 'E-pošta',
  'creditCardPay.wrongExpiry': 'Datum isteka kartice nije tačan',
  'creditCardPay.wrongCode': 'Bezbednosni kôd kartice nije potpun',
  'creditCardPay.wrongEmail': 'Ova adresa e-pošte nije tačna',
  'creditCardPay.missing': 'Popunite ovo polje',
  'pay.billing.label': 'Adresa za račun',
  'pay.billing.label.city': 'Grad ili mesto',
  'pay.billing.label.country': 'Region',
  'pay.billing.label.line1': 'Ulica i broj',
  'pay.billing.label.line2': 'Drugi red adrese',
  'pay.billing.label.state': 'Okrug ili pokrajina',
  'pay.billing.label.zipCode': 'Poštanski broj',
  'pay.billing.tips1': 'Vaša poreska uprava zahteva da za plaćanje pretplate navedete adresu za račun.',
  'pay.billing.tips2': 'Podatke ćemo koristiti isključivo na zahtev poreskih organa.',
  'pay.billing.tips3': 'Nećemo ih koristiti ni u koju drugu svrhu niti čuvati duže nego što zakon nalaže.',
  'stripe.card.currentCard': 'Trenutna platna kartica',
  /** Read out where the eye sees a card. */
  'stripe.card.spoken': '{{brand}} koja se završava na {{digits}}, važi do {{expiry}}',
  'stripe.card.edit': 'Izmeni karticu koja se završava na {{digits}}',
  'stripe.card.editUnknown': 'Izmeni karticu',
  'stripe.card.deleteConfirm': 'Da li ste sigurni da želite da obrišete ovu karticu?',
  'stripe.card.listName': 'Moje kartice',
  'stripe.card.mostNum': 'Najveći broj kartica: {{number}}',
  'stripe.card.useOtherCard': 'Nova kartica',
  'stripe.change.backConfirm': 'Niste popunili sve podatke. Da li ste sigurni da želite da izađete?',
  'stripe.changeSubscription.tips': 'Napomena: Promene važe od sledeće naplate.',
  'stripe.editCard.backConfirm':
    'Vaši podaci o plaćanju nisu sačuvani. Da li ste sigurni da želite da izađete?',
  'stripe.saveCard.button': 'Zapamti sve podatke osim CVC za buduća plaćanja.',
  'stripe.saveCard.tips': 'Svi podaci su šifrovani i mogu da se obrišu u svakom trenutku.',
  'stripe.subscribe.applyTips': 'Podešeno. Želite li da ovaj način plaćanja primenite i na druge planove?',

  // Payment of a subscription
  'page.title.renewInfo': 'Moji podaci o plaćanju',
  'strategy.subscribeTime': 'Datum kupovine',
  'strategy.deductionPeriod': 'Obračunski period',
  'strategy.changeSubscription.button': 'Promeni karticu',

  // Goods and prices
  'good.year': 'Godišnji plan',
  'good.month': 'Mesečni plan',
  'good.years': 'Godišnji plan × {{number}}',
  'good.months': 'Mesečni plan × {{number}}',
  'good.days': {
    one: 'Plan za {{number}} dan',
    few: 'Plan za {{number}} dana',
    other: 'Plan za {{number}} dana',
  },
  // After a price
  'good.model.deviceNumber.more': {
    one: 'za {{number}} kameru',
    few: 'za {{number}} kamere',
    other: 'za {{number}} kamera',
  },
  'good.model.month': 'mesec',
  'good.model.year': 'godina',
  'good.model.months': { one: '{{number}} mesec', few: '{{number}} meseca', other: '{{number}} meseci' },
  'good.model.years': { one: '{{number}} godina', few: '{{number}} godine', other: '{{number}} godina' },
  'good.plusAutoRenewInfo':
    'Kada pređete na višu pretplatu, automatsko obnavljanje zamenjenog plana se isključuje. Njegovi preostali dani se računaju kao popust na vašu prvu uplatu za novi plan. Pretplata se zatim automatski obnavlja po redovnoj ceni. Obnavljanje možete da isključite u svakom trenutku.',
  'good.renewInfo':
    'Iznos se naplaćuje automatski i periodično, a uslugu možete da otkažete u svakom trenutku',
  'good.startAt': 'Od {{price}}',
  'good.strategy.select': 'Izaberi',
  'goods.saleFlag': 'popust',
  // What a subscription costs after a cheaper first period.
  'shop.nothing': 'Trenutno ovde nema planova.',
  'good.laterPrice': 'Zatim {{price}}',
  'device.more': { one: '{{number}} kamera', few: '{{number}} kamere', other: '{{number}} kamera' },
  service_device_subscribe_multiple_lens_device_tips:
    'Broj objektiva ovog uređaja: {{lenses}} (računaju se kao kamere: {{lenses}}). Za njega važe samo sledeći planovi.',
  service_account_subscribe_multiple_lens_device_tips:
    'Ovaj plan ne važi za uređaje kao što je kamera Quvo sa dva objektiva, jer se njeni objektivi računaju kao dve kamere.',
  'service.introduce.equit': 'Pogodnosti',

  // Comparison of the levels
  'page.title.equityCompare': 'Poređenje',
  'button.compare': 'Uporedi',
  'equity.equityTips': 'Pogodnosti:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': {
    one: '{{number}} osoba',
    few: '{{number}} osobe',
    other: '{{number}} osoba',
  },
  'equityCompare.title.name': 'Funkcije',
  'equityCompare.included': 'U planu',
  'equityCompare.missing': 'Nije u planu',
  service_introduce_comparison_no_plan: 'Bez plana',
  'service.title.common': {
    one: 'Skladište u oblaku za {{days}} dan',
    few: 'Skladište u oblaku za {{days}} dana',
    other: 'Skladište u oblaku za {{days}} dana',
  },
  'freeEquity.tip': 'Besplatna pogodnost Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Čestitamo',
  'cloudStorageDetail.giftCard.tip': 'Dobili ste besplatan probni plan.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Izaberite trajanje besplatnog perioda',
  'cloudStorageDetail.payTitle': 'Pretplatite se na sledeću uslugu da aktivirate besplatni probni period',
  'storageStrategy.card.title1': {
    one: '{{number}} dan besplatno, potrebna je pretplata',
    few: '{{number}} dana besplatno, potrebna je pretplata',
    other: '{{number}} dana besplatno, potrebna je pretplata',
  },
  'storageStrategy.card.title2': {
    one: '{{number}} dan besplatno, bez obaveza',
    few: '{{number}} dana besplatno, bez obaveza',
    other: '{{number}} dana besplatno, bez obaveza',
  },
  'freeStrategy.pay.text':
    'Kada se završi besplatni probni period (broj dana: <0>{{day}}</0>), vaša pretplata se automatski obnavlja po ceni od <1>{{money}}</1> za svaki period. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Obnavljanje možete da isključite u svakom trenutku',
  'starter.verisonTip.upgrade': 'Ažuriraj',
  'starter.versionTip.cancelUpgrade': 'Ne sada',
  'starter.versionTip.text':
    'Da bi vam aplikacija Quvo Life bolje radila, ažurirajte je na verziju 6.0.2 ili noviju.',
  'result.freeStrategy.back': 'Prikaz uživo',
  'result.freeStrategy.enjoy': 'Uživajte u besplatnom probnom periodu!',
  'result.freeStrategy.later': { one: 'Za {{day}} dan', few: 'Za {{day}} dana', other: 'Za {{day}} dana' },
  'result.freeStrategy.manage': 'Detalji',
  'result.freeStrategy.now': 'Sada',
  'result.freeStrategy.onItsWay': 'Vaš plan stiže. To može malo da potraje.',
  'result.freeStrategy.renew': 'Obnavlja se {{time}}',

  // Voucher
  'page.title.giftCard': 'Vaučer',
  'cloudStorageDetail.giftCard.description': 'Ogrebite polje na vaučeru i unesite lozinku ispod njega.',
  'cloudStorageDetail.giftCard.input': 'Unesite lozinku',
  'cloudStorageDetail.giftCard.noInput': 'Unesite lozinku',
  'cloudStorageDetail.giftCard.toast.expired': 'Vaučer je istekao',
  'cloudStorageDetail.giftCard.toast.notExist': 'Pogrešna lozinka',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Vaučer ne odgovara nalogu',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Nije uspelo. Ovaj uređaj već ima uključeno automatsko obnavljanje',
  'cloudStorageDetail.giftCard.toast.used': 'Lozinka je već iskorišćena',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Još nemate pretplatu.',
  'cloudStorageDetail.rule.button': 'Pravila',
  'cloudStorageDetail.rule.rule':
    'Novi plan čeka iza plana koji je u upotrebi i onih koji su već na redu, i počinje da važi poslednji. Na primer, ako je u upotrebi plan za 7 dana, a vi dodate plan za 30 dana i zatim plan za 3 dana, plan za 30 dana počinje kada prođe 7 dana, a plan za 3 dana posle njega.',
  'gift.strategy.plusStrategyTips':
    'Skladište u oblaku je prošireno u Quvo Protect da biste imali više pogodnosti.',
  'gift.strategy.title': 'Plan',
  'voucher.unknown':
    'Vaučer je možda već iskorišćen. Pre nego što pokušate ponovo, pogledajte svoje planove.',

  // My plans
  'tabs.Deactivate': 'Neaktivni',
  'tabs.InService': 'U upotrebi',
  'common.unused': 'Neaktivni',
  'common.waitting': 'Na čekanju',
  'service.list.title': 'Moji planovi',
  'service.none.protect': 'Nema aktivnog Quvo Protect',
  'service.canUseTime': 'Preostalo dana: {{days}}',
  'service.available.days': 'Preostalo dana: {{day}}',
  'service.type.autorenew': 'Automatsko obnavljanje',
  'service.type.inservice': 'U upotrebi',
  'service.type.ontrial': 'Besplatan probni plan',
  'service.time.expiry': 'Važi do\u00a0{{date}}',
  'service.next.deduction': 'Sledeća naplata: {{date}}',
  service_voucher_number_of_cameras: 'Broj kamera',
  'page.title.plusStrategy': 'Viši plan',
  'upgrade.onItsWay': 'Vaš viši plan stiže. To može da potraje nekoliko minuta.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Imate neaktivne planove Quvo Protect. Želite li da ih aktivirate?',
  'enable.closeTip': 'Ne pitaj 7 dana',
  'enable.tip': 'Imate dostupne planove. Možete da izaberete jedan i da ga aktivirate.',
  'cloudStorageDetail.action.activePlan': 'Aktiviraj plan',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Da li ste sigurni da želite da aktivirate plan?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Otkaži',
  service_deactivated_plan_list_available_plan: 'Dostupni planovi',
  service_deactivated_plan_list_unavailable_plan: 'Nedostupni planovi',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Broj objektiva ovog uređaja: {{lenses}} (računaju se kao kamere: {{lenses}}). Sledeći planovi ne važe za njega.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Isključi automatsko obnavljanje',
  'cloudStorageDetail.renew.cancelTip':
    'Da li ste sigurni da želite da isključite automatsko obnavljanje? Povoljnije je od pojedinačnog plaćanja.',
  'cloudStorageDetail.renew.cancelTitle': 'Isključiti automatsko obnavljanje?',
  'strategy.renew.cancel': 'Kasnije',
  'renewal.pending': 'Obnavljanje još nije isključeno. Pogledajte ponovo za nekoliko minuta.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Radnja je uspela',

  // Cameras of a plan
  service_plan_detail_camera: 'Kamere',
  service_plan_detail_camera_management: 'Upravljaj kamerama',
  service_plan_detail_linked_camera: 'Poveži kamere',
  service_plan_detail_no_linked_camera: 'Nema kamera',
  service_subscribe_suc_select_camera: 'Izaberi kameru',
  'service.unsupport.devices': 'Trenutno nemate nijedan uređaj koji podržava Quvo Protect.',
  'service.support.devices': 'Quvo Protect je samo za proizvode Quvo',
  'service.activated.tip': 'Quvo Protect je aktiviran',
  service_voucher_one_camera_available_toast:
    'Ovaj plan ne važi za ovaj uređaj. Broj njegovih objektiva je {{lenses}} (računaju se kao kamere: {{lenses}}), a to je više nego što plan podržava.',
  'service.bind.limitout': 'Dostignuta je granica',
  'service.hasbind.tip':
    'Izabrali ste uređaje sa aktivnim Quvo Protect. Da li ste sigurni da želite da ga zamenite ovim planom?',
  'strategy.nodevice.cancel': 'Nastavi',
  'strategy.nodevice.tip':
    'Ovaj plan nije aktiviran ni na jednom uređaju. Možete da ga aktivirate kasnije na stranici neaktivnih planova Quvo Protect.',
  'common.tip.hasSharedDevice': {
    one: 'Imate {{number}} deljeni uređaj koji ne podržava Quvo Protect.',
    few: 'Imate {{number}} deljena uređaja koja ne podržavaju Quvo Protect.',
    other: 'Imate {{number}} deljenih uređaja koji ne podržavaju Quvo Protect.',
  },
  'common.service.tips':
    'Usluge Quvo Protect su isključivo za proizvode Quvo. Za druge marke dostupno je samo skladište u oblaku',
  'common.device.tips': 'Za ovaj uređaj dostupno je samo skladište u oblaku.',

  // Before buying: the account, its devices, mobile data
  'device.third.content': 'Radi bezbednosti naloga prvo povežite e-poštu ili broj telefona',
  'device.no.available.device': 'Nema dostupnih uređaja. Plan neće biti aktiviran ni na jednom uređaju',
  '4GZudiradudurer.alert.openPlan':
    'Ako je u uređaju SIM kartica samo za prenos podataka, imajte na umu da Quvo Protect troši mnogo mobilnih podataka. Da li ste sigurni da želite da aktivirate ovaj plan?',
  '4GZudiradudurer.alert.openSwitch':
    'Ako je u uređaju SIM kartica samo za prenos podataka, imajte na umu da Quvo Protect troši mnogo mobilnih podataka. Da li ste sigurni da želite da nastavite?',
  '4GZudiradudurer.alert.selectDevice':
    'Ako je u uređaju SIM kartica samo za prenos podataka, imajte na umu da Quvo Protect troši mnogo mobilnih podataka. Da li ste sigurni da želite da izaberete sledeće uređaje?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Nepokretni objektiv',
  device_setting_intelligent_protection_ptz: 'Pokretni objektiv',

  // Service page of a device
  'service.status.expired': 'Isteklo',
  'service.status.expiredPlans': 'Isteklo',
  'service.status.expiredOn': 'Isteklo {{date}}',
  'service.status.notExist': 'Neaktivno',
  'service.status.using': 'Aktivno',
  'service.store.video': 'Zauzeto skladište',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Snimci',
  'service.AI.introduction': 'Zahvaljujući računarskoj snazi u oblaku, lažni alarmi vas neće uznemiravati.',
  'service.inspection.introduction': 'Automatski i po rasporedu proverava stanje uređaja i kvalitet slike.',
  'service.cloudstorage.content': 'Skladište u oblaku je isključeno, pa ova funkcija nije dostupna.',
  'service.aidistinguish.content': 'Poboljšana AI detekcija je isključena, pa ova funkcija nije dostupna.',
  'device.more.equity': 'Više',
  'service.cloudstorage.viewing': 'Pogledaj skladište u oblaku',
  'service.device.sharing': 'Deljenje uređaja',
  'service.SDcard.download': 'Daljinsko preuzimanje snimaka sa SD kartice',
  'service.safety.report': 'Izveštaj o bezbednosti',
  'service.enrichment.important.events': 'Brzi pregled dana',
  'device.accompany.day': {
    one: 'Quvo Protect je s vama <0>{{days}}</0> dan',
    few: 'Quvo Protect je s vama <0>{{days}}</0> dana',
    other: 'Quvo Protect je s vama <0>{{days}}</0> dana',
  },

  // Guide to the service page
  'common.data.view': 'Pregled',
  'storageStrategy.title.strategyDetail': 'Informacije o planu',
  'guide.indo.aiDetection':
    'Quvo Cloud AI vam govori šta je na snimcima alarma: ljudi, životinje, vozila ili paketi.',
  'guide.info.dataView': 'Ovde možete da vidite šta je Quvo Protect snimio i otkrio poslednjih dana.',
  'guide.info.inspection': 'Dovadu Vovivo Vured svakog dana proverava stanje vašeg uređaja.',
  'guide.info.moreEquity': 'Sve je spremno! Quvo Protect ima još funkcija koje možete da otkrijete.',
  'guide.title.setting': 'Podešavanja za Quvo Protect',
  'guide.info.setting':
    'Ovde možete da podesite povezane funkcije, na primer da uključite ili isključite uslugu.',
  'guide.info.strategy':
    'Ovde možete da vidite plan koji vaš uređaj trenutno koristi i da upravljate redosledom planova.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect je opciona premijum pretplata koja vašoj kameri daje naprednije funkcije, a vaš dom čini bezbednijim.',
  'service.introduce.content.iso':
    'Quvo Protect ispunjava standarde bezbednosti informacija ISO 27001, ISO 27017, ISO 27018 i ISO 27701. Prošao je test zaštite privatnosti u internetu stvari i ima sertifikat o bezbednosti u oblaku.',
  'service.introduce.faq': 'Česta pitanja',
  'service.introduce.title': 'Podignite svoju bezbednost na viši nivo',
  'service.introduce.title.iso': 'Zaštita vaše privatnosti nam je na prvom mestu',
  'service.more.faq': 'Više',
  'faq.1.answer':
    'Quvo Protect obuhvata skladište u oblaku i dodaje poboljšanu AI detekciju, preuzimanje snimaka sa SD kartice sa bilo kog mesta, deljenje sa više korisnika i izveštaj o bezbednosti.',
  'faq.1.question': '1. Po čemu se Quvo Protect razlikuje od skladišta u oblaku?',
  'faq.2.answer': 'Da. Pretplata je opciona i vaša kamera i bez nje zadržava sve osnovne funkcije.',
  'faq.2.question': '2. Mogu li da koristim kameru bez pretplate?',

  // A new benefit
  'upgrade.newequity.content':
    'Svakog dana proveravamo da li vaši uređaji imaju smetnje, kao što su prekid veze, greške skladišta, mutna ili drhtava slika i šum na slici. Proveru možete i sami da pokrenete. Posle svake provere čeka vas izveštaj.',
  'upgrade.newequity.subtitle':
    'Dragi korisnici,\nQuvo Protect sada bez doplate obuhvata proveru stanja uređaja. U određeno vreme proverava stanje povezanih uređaja i kvalitet slike u prikazu uživo i na snimcima.',

  // Data of the last days
  'service.tabs.healthy': 'Stanje uređaja',
  'service.tabs.security': 'Skladište u oblaku',
  'device.label.charts.videos': 'Označeni snimci',
  'device.label.videos': 'Označeni snimci',
  'service.Health.Overview': 'Stanje uređaja',
  'service.patrol.inspection.days': 'Ukupno dana',
  'service.Abnormal.conditions': 'Ukupno događaja',
  'service.exception.summary': 'Pregled za 7 dana',
  'service.abnormal.number': 'Ukupno nepravilnosti',
  'myService.index.seeAll': 'Prikaži sve',
  'common.title.todaydata': 'Današnji pregled',
  'inspection.abnormal.title': 'Izveštaj o stanju uređaja za poslednjih 7 dana',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Crno-bela slika',
  'service.abormal.clarity': 'Mutna slika',
  'service.abormal.devStatus': 'Uređaj van mreže',
  'service.abormal.networkStatus': 'Smetnje na mreži',
  'service.abormal.storage': 'Smetnje sa skladištem',
  'service.abormal.unnormalBrightness': 'Neuobičajena osvetljenost',
  'service.abormal.videoColor': 'Izobličene boje',
  'service.abormal.videoLoss': 'Nema slike',
  'service.abormal.videoNoise': 'Šum na slici',
  'service.abormal.videoShake': 'Podrhtavanje slike',

  // AI detection
  'service.ai.detection': 'Poboljšana AI detekcija',
  'switch.ai.more.tip': 'Stiže još usluga sa AI…',
  'switch.ai.nomessage.tip': 'Ne stižu vam obaveštenja poboljšane AI detekcije?',
  'switch.ai.tip': 'Kada je uključeno, dobijate obaveštenje čim se otkrije alarm.',
  'switch.human': 'Osoba',
  'switch.pet': 'Životinja',
  'switch.vehicle': 'Vozilo',
  'switch.parcel': 'Paket',

  // Settings of a device
  'switch.storageSwitch': 'Skladište u oblaku',
  'switch.cloud.closewarning':
    '*Ako isključite skladište u oblaku, ni poboljšana AI detekcija možda neće biti dostupna.',
  'switch.cloud.status.success': 'Skladište u oblaku nije uključeno',
  'switch.cloud.tip': 'Kada isključite, snimci se neće čuvati u oblaku',
  'switch.inspection.tip': 'Kada isključite, prestaju i Dovadu Vovivo Vured i izveštaji o stanju uređaja.',
  'switch.screen.premission': 'Pristup prikazu uživo',
  'switch.screen.premission.failure': 'Odobravanje nije uspelo',
  'switch.screen.premission.success': 'Radnja je uspela',
  'switch.premission.operate.tip':
    'Vaši snimci su šifrovani. Unesite lozinku da odobrite funkciji Dovadu Vovivo Vured pristup snimcima. Odobrenje možete da opozovete u svakom trenutku.',
  'switch.premission.operate.title': 'Sopstveno šifrovanje',
  'password.name': 'Lozinka',
  'switch.premission.result.offline': 'Uređaj van mreže',
  'switch.premission.result.wrong': 'Pogrešna lozinka',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured uzima slike iz prikaza uživo da bi ocenio njihov kvalitet. Ako ovo isključite, neće imati pristup prikazu uživo.',
  'switch.premission.why.title': 'Zašto je potreban pristup prikazu uživo?',
  'switch.report': 'Obaveštenja o izveštajima o stanju uređaja',
  'switch.report.close.success': 'Obaveštenja su isključena',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Na mreži ili van mreže',
  'page.detection.left.status2': 'Stanje mreže',
  'page.detection.left.status3': 'Stanje skladišta',
  'page.detection.left.status4': 'Mutna slika',
  'page.detection.left.status11': 'Neuobičajen šum',
  'page.detection.title.left': 'Opcije za Dovadu Vovivo Vured',
  'page.detection.title.middle': 'Sa slikom',
  'page.detection.title.rigth': 'Bez slike',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Uređaj: {{name}}',
  'inspection.home.menu.first': '1. krug',
  'inspection.home.menu.second': '2. krug',
  'inspection.home.menu.third': '3. krug',
  'inspection.home.no.check': 'Još nije provereno',
  'inspection.home.no.report': 'Nema izveštaja',
  'inspection.home.report.first': 'Današnji izveštaj o stanju uređaja, 1. krug',
  'inspection.home.report.notice':
    'Napomena: Provera osvetljenosti i crno-bele slike isključuje se po mraku, da ne bi smetala pri slabom svetlu. Hvala na razumevanju.',
  'inspection.home.report.result': 'Podaci nisu tačni?',
  'inspection.home.report.second': 'Današnji izveštaj o stanju uređaja, 2. krug',
  'inspection.home.report.third': 'Današnji izveštaj o stanju uređaja, 3. krug',
  'inspection.home.time.settings': 'Dnevni raspored za Dovadu Vovivo Vured',
  'inspection.report.not.open': 'Za ovo vreme nije zakazan Dovadu Vovivo Vured',

  // Health check: schedule
  'inspection.setting.time': 'Provera',
  'inspection.setting.time.close': 'Isključeno',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'svaki dan u {{time}}',
  'inspection.setting.time.update': 'Novi raspored je sačuvan. Počinje da važi najkasnije sledećeg dana.',
  'inspection.setting.tip.content': 'Ako isključite sva vremena, izveštaji o stanju uređaja se neće praviti.',

  // Health check: reports
  'inspection.report.of': 'Izveštaj od {{time}}',
  'report.before': 'Prethodni izveštaj',
  'report.after': 'Sledeći izveštaj',
  'inspection.list.report.normal': 'U redu',
  'inspection.list.report.notice':
    'Svi podaci služe samo za analizu stanja uređaja. Vaši privatni podaci su strogo šifrovani.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Izveštaj',
  'inspection.list.report.unnormal': 'Nepravilnost',
  'inspection.report.feedback.commit': 'Pošalji mišljenje',
  'inspection.report.feedback.result': 'Hvala na mišljenju. Trudićemo se da budemo bolji.',
  'inspection.report.feedback.subtitle': 'Izaberite stavke koje po vama nisu tačne:',
  'inspection.report.feedback.title': 'Mišljenje o Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Stanje uređaja',
  'inspection.device.status.network': 'Mreža je dostupna',
  'inspection.device.status.online': 'Uređaj na mreži',
  'inspection.device.status.storage': 'Skladište je u redu',
  'inspection.device.status.unnormal': 'Smetnje na uređaju',
  'inspection.device.storage.discover': 'Nema skladišta',
  'inspection.report.status.storage': 'Stanje skladišta',
  'inspection.storage1.resolved': 'Skladište u oblaku nije uključeno.',
  'inspection.detail.cloud.normal': 'Dekodiranje u Quvo Cloud je uspelo',
  'inspection.detail.cloud.unnormal': 'Dekodiranje u Quvo Cloud nije uspelo',
  'inspection.detail.report.device': 'Uređaj van mreže',
  'inspection.detail.report.premission': 'Bez pristupa slici',
  'inspection.detail.report.privacy': 'Režim privatnosti je uključen',
  'inspection.detail.report.privacy1': 'Režim privatnosti',
  'inspection.detail.report.secret': 'Dekodiranje u Quvo Cloud je isključeno',
  'inspection.check.black': 'Crno-bela slika',
  'inspection.check.brightness': 'Osvetljenost',
  'inspection.check.clarity': 'Mutnoća slike',
  'inspection.check.color': 'Izobličene boje',
  'inspection.check.fringe': 'Pruge',
  'inspection.check.noise': 'Šum na slici',
  'inspection.check.shake': 'Podrhtavanje slike',
  'inspection.check.snow': 'Treperenje',
  'inspection.check.video': 'Provera slike',
  'inspection.picture.status': 'Stanje slike',
  'inspection.picture.status.black': 'Crno-bela slika',
  'inspection.picture.status.brightness': 'Slika je previše svetla',
  'inspection.picture.status.brightness2': 'Slika je previše tamna',
  'inspection.picture.status.clarity': 'Mutna slika',
  'inspection.picture.status.color': 'Boje su izobličene',
  'inspection.picture.status.fringe': 'Pruge',
  'inspection.picture.status.noise': 'Šum na slici',
  'inspection.picture.status.shake': 'Podrhtavanje slike',
  'inspection.picture.status.snow': 'Treperenje',
  'inspection.picture.status.unblack': 'Slika nije crno-bela',
  'inspection.picture.status.unbrightness': 'Slika nije previše svetla',
  'inspection.picture.status.unbrightness2': 'Slika nije previše tamna',
  'inspection.picture.status.unclarity': 'Slika je oštra',
  'inspection.picture.status.uncolor': 'Boje nisu izobličene',
  'inspection.picture.status.unfringe': 'Slika je bez pruga',
  'inspection.picture.status.unnoise': 'Slika je bez šuma',
  'inspection.picture.status.unshake': 'Slika ne podrhtava',
  'inspection.picture.status.unsnow': 'Slika ne treperi',
  'inspection.picture.status.unvideo': 'Nema slike',
  'inspection.picture.status.video': 'Prikaz uživo je u redu',

  // Health check: what to do about it
  'inspection.solution.title': 'Rešenja',
  'inspection.network.resolved': 'Proverite sledeće:',
  'inspection.storage1.resolved1':
    'Ponovo uključite skladište u oblaku da biste gledali snimke i kada je uređaj van mreže.',
  'inspection.storage.resolved1': 'Pratite korake u nastavku da rešite problem.',
  'inspection.solution.settings': 'Podešavanja za Quvo Protect',
  'inspection.storage.resolved2': 'Formatirajte SD karticu.',
  'inspection.storage.resolved.tip': 'Formatiranje SD kartice trajno briše sve njene snimke.',
  'inspection.solution.device': 'Uređaj je van mreže. Proverite ga.',
  'inspection.solution.device1': '1. Proverite da li uređaj ima napajanje ili punu bateriju.',
  'inspection.solution.device2': '2. Proverite da li je ruter uključen i povezan sa internetom.',
  'inspection.solution.device3':
    '3. Proverite da li su priključci čvrsti i da li uređaj stoji tamo gde je signal dobar.',
  'inspection.solution.device4':
    '4. Ako ništa ne pomogne, isključite i uključite uređaj, držite njegovo dugme za resetovanje 5 sekundi i ponovo ga uparite.',
  'inspection.solution.network': 'Greška mreže. Pokušajte ponovo kasnije.',
  'inspection.solution.network1': '1. Proverite vezu sa mrežom.',
  'inspection.solution.network2': '2. Pomerite uređaj bliže ruteru, dalje od zidova i drugih prepreka.',
  'inspection.solution.network3': '3. Ponovo podesite mrežu uređaja.',
  'inspection.solution.network4':
    '4. Ako je to zvono na baterije, podesite ga na automatski režim ili režim visokih performansi.',
  'inspection.solution.premission':
    'Kvalitet slike nije mogao da se proveri. Dovadu Vovivo Vured nema pristup prikazu uživo.',
  'inspection.solution.privacy':
    'Kvalitet slike nije mogao da se proveri. Na uređaju je uključen režim privatnosti.',
  'inspection.solution.secret':
    'Kvalitet slike nije mogao da se proveri. Dekodiranje u Quvo Cloud nije uključeno.',
  'inspection.solution.tosetting': 'Podesi',
  'inspection.solution.brightness':
    'Mogući uzroci:\n1. Na objektivu ima prašine.\n2. Jaka svetlost pada u objektiv.\n3. Noću je nešto previše blizu objektiva.\n4. Deo prizora je mnogo svetliji od ostatka.\nKako da rešite problem?\n1. Očistite objektiv.\n2. Okrenite kameru od svetla.',
  'inspection.solution.black':
    'Kako da rešite problem?\n1. Ažurirajte firmver uređaja.\n2. Ponovo pokrenite uređaj. Ako to ne pomogne, resetujte ga.',
  'inspection.solution.clarity':
    'Kako da rešite problem?\n1. Sklonite ono što zaklanja pogled.\n2. Obrišite prljavštinu i kondenzaciju sa objektiva.\n3. Skinite zaštitnu foliju.\n4. Okrenite kameru od odsjaja.\n5. Uključite HDR.\n6. Izaberite višu rezoluciju.',
  'inspection.solution.color':
    'Mogući uzroci:\n1. Obojena svetlost u blizini boji sliku. Isključite je ili okrenite kameru od nje.',
  'inspection.solution.dark':
    'Mogući uzroci:\n1. Nema dovoljno dnevne svetlosti.\n2. Noću nešto blizu objektiva odbija infracrvenu svetlost.\nKako da rešite problem?\n1. Dodajte svetlo ili odmaknite kameru od onoga što odbija svetlost.',
  'inspection.solution.fringe':
    'Kako da rešite problem?\n1. Okrenite kameru od jake svetlosti.\n2. Isključite HDR ako nema pozadinskog svetla.',
  'inspection.solution.question': 'Da li je problem rešen?',
  'inspection.solution.resolved': 'Rešen',
  'inspection.solution.shake': 'Kako da rešite problem?\n1. Pričvrstite nosač kamere.',
  'inspection.solution.unresolved': 'Nije rešen',
  'inspection.solution.video':
    'Mogući uzroci:\n1. Snimač ne dobija signal sa kamere ovog kanala.\nKako da rešite problem?\n1. Proverite stanje kanala na ekranu snimača.\n2. Proverite da li kamera ima napajanje.\n3. Proverite kabl između kamere i snimača.\n4. Ponovo pokrenite kameru i snimač.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Opcije za Dovadu Vovivo Vured',
  'inspection.modal.title': 'Osetljivost',
  'inspcetion.level.high': 'Visoka',
  'inspcetion.level.high.tip': 'Otkriva i male promene slike.',
  'inspcetion.level.low': 'Niska',
  'inspcetion.level.low.tip': 'Otkriva samo velike promene slike.',
  'inspcetion.level.middle': 'Srednja',
  'inspcetion.level.middle.tip': 'Otkriva uobičajene nepravilnosti.',
  'inspcetion.level.setting.edit': 'Nastavi',
  'inspcetion.level.setting.unsaved': 'Vaša podešavanja još ne važe. Ako izađete, promene se neće sačuvati.',
  'inspection.setting.apply.all': 'Svi uređaji',
  'inspection.setting.apply.single': 'Samo ovaj uređaj',
  'inspection.setting.success.batch': 'Radnja je uspela',
  'inspection.setting.success.single': 'Radnja je uspela',
  'inspection.setting.title':
    'Sa vašim nalogom je povezano više uređaja. Da li ste sigurni da želite da ovo podešavanje primenite na sve uređaje sa aktivnim Quvo Protect?',
};
