/*
 * Builds the Hungarian text table for the subscription service screens by laying this table's own
 * entries over a shared Hungarian set. Everything is fixed when the module loads: lookups by key
 * return plain strings, and nothing here fills in a value or picks a text. The `{{name}}` slots
 * and numbered tags such as `<0>` stay in the strings for whoever displays them. The English table
 * serves only as a type against which the keys are checked, so it is erased on compiling and only
 * the shared Hungarian set is a runtime import.
 */
import { hu as common } from '../common/hu';
import type { Translation } from '../translation';
import type { en } from './en';

export const hu: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Később',
  'button.bind': 'Összekapcsolás',
  'button.buy': 'Előfizetés',
  'button.cancel': 'Mégse',
  'button.detail': 'Részletek',
  'button.enablePlan': 'Aktiválás',
  'button.gift': 'Utalvány',
  'button.ok': 'OK',
  'button.setting': 'Beállítások',
  'commont.tip.text': 'Tipp',
  common_today: 'Ma',
  'device.Stow': 'Kevesebb megjelenítése',

  // Lengths of time
  'time.days': '{{remain}} nap',
  'time.months': '{{remain}} hónap',
  'time.years': '{{remain}} év',
  // How often a subscription is paid, alone or after a price
  'time.day': 'nap',
  'time.month': 'hónap',
  'time.year': 'év',
  'day.data.view': '{{day}} nap',

  // Answers of the cloud
  'response.error.12001': 'A bejelentkezés nem sikerült. Jelentkezzen be újra',
  'response.error.12101': 'Túl sok próbálkozás. Várjon egy kicsit.',
  'response.error.13408': 'Ezt a rendelést már kifizették.',
  'response.error.13409': 'Fizetési hiba. Ellenőrizze a fizetési adatokat, és próbálja meg újra.',
  'error.operateFail': 'A művelet nem sikerült',
  'error.offline': 'A hálózat nem érhető el',
  'film.play': 'Videó lejátszása',
  'error.loadFail': 'A betöltés nem sikerült.',
  'common.operateFail': 'A művelet nem sikerült. Próbálja meg újra.',
  'common.operateSuccess': 'A művelet sikerült',
  'switch.status.success': 'A művelet sikerült',
  'result.failure.setting': 'A beállítás nem sikerült. Próbálja meg újra.',

  // Card failures by reply code
  'error.Failcode50001': 'Nincs elég fedezet a kártyáján',
  'error.Failcode50002': 'A kártyája lejárt',
  'error.Failcode50003': 'A kártyája nem támogatott',
  'error.Failcode50004': 'A kártyáját elutasították',
  'error.Failcode50005': 'A kártya biztonsági kódja helytelen',
  'error.Failcode50006': 'A kártyaszám helytelen',
  'error.Failcode50007': 'A kártyája nem támogatja az ilyen vásárlást',
  'error.Failcode50008': 'Hiba történt a kártya feldolgozása közben. Próbálja meg újra kicsit később',
  'error.Failcode50009': 'Ezt a kártyát túl sokszor utasították el az elmúlt 24 órában',
  'error.Failcode50010': 'Az ellenőrzés nem sikerült. Próbálja meg újra.',

  // Orders
  'common.title.order': 'Rendeléseim',
  'common.title.orderDetail': 'Rendelés adatai',
  'myService.order.all': 'Összes',
  'myService.order.unpaid': 'Kifizetetlen',
  'myService.order.unShip': 'Folyamatban',
  'myService.order.dealDone': 'Kész',
  'myService.order.close': 'Lemondva',
  'myService.order.refundSuccess': 'Visszatérítve',
  'myService.order.cancelInfo': 'Lemondja ezt a rendelést?',
  'myService.order.cancelUnknown':
    'Még nem tudjuk, hogy a fizetése sikerült-e. Mielőtt lemondaná a rendelését, nézze meg néhány perc múlva.',
  'myService.order.cancelOrder': 'Lemondás',
  'myService.order.channelId': 'Csatorna',
  'myService.order.channelNum': 'Kamerák',
  'myService.order.copy': 'Másolás',
  'myService.order.copyFail': 'A másolás nem sikerült',
  'myService.order.copySuccess': 'Másolva',
  'myService.order.creatTime': 'Rendelés ideje',
  'myService.order.deviceId': 'Sorozatszám',
  'myService.order.deviceName': 'Eszköz',
  'myService.order.leftTime': 'Hátralévő idő',
  'myService.order.noOrder': 'Nincs rendelés',
  'myService.order.orderNo': 'Rendelésszám',
  'myService.order.payment': 'Fizetési mód',
  'myService.order.serviceTime': 'Előfizetési csomag',
  'myService.order.shipTime': 'Aktiválás ideje',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Fizetés',

  // Paying
  'good.total': 'Összesen',
  'good.formerPrice': 'Korábbi ár: {{price}}',
  'buy.agreement': 'Elolvastam és elfogadom <0>a\u00a0felhőtárhely feltételeit</0>',
  service_subscribe_terms_popup_comment_1:
    'Jogai és érdekei védelmében vásárlás előtt olvassa el figyelmesen a feltételeket:',
  service_subscribe_terms_popup_comment_2: 'A feltételek elfogadása után használhatja a szolgáltatásainkat.',
  user_login_privacy_protection_agree: 'Elfogadás és folytatás',
  user_login_privacy_protection_disagree: 'Nem fogadom el',
  'creditCardPay.label': 'Hitel- vagy betéti kártya',
  'label.terms': 'A felhőtárhely feltételei',
  'momopay.buyenter': 'Fizetés: MoMo',
  'momopay.checkPay': 'Befejeződött a fizetés?',
  'momopay.checkPay.no': 'Nem',
  'momopay.checkPay.yes': 'Igen',
  'momopay.uninstall': 'A MoMo nincs telepítve.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Befejezetlen rendelései vannak. Ne ismételje meg a vásárlást.',
  'good.expireGood': 'A vásárlás nem sikerült, az ajánlat lejárt',
  'good.autoRenewInfo':
    'Már van automatikusan megújuló szolgáltatása. Mondja le azt az előfizetést, mielőtt másikat vásárol.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Az ingyenes próbacsomag már érvényben van',

  // Result of a payment
  'common.title.payResult': 'A fizetés eredménye',
  'payAgain.title': 'Már fizetett?',
  'payAgain.content':
    'Ennek a rendelésnek a kifizetése elkezdődött, de még nincs válasz. Ha már fizetett, várjon: a második fizetést is levonják.',
  'payAgain.confirm': 'Fizetés újra',
  'anotherPlan.title': 'Vásárol még egy csomagot?',
  'payResult.delivering.content': 'Előkészítjük a rendelését. Ez néhány percig tarthat.',
  'payResult.delivering.title': 'A fizetés megérkezett',
  'payResult.failInfo': 'A fizetés nem sikerült!',
  'payResult.pending': 'Lekérdezés, kis türelmet',
  'payResult.unknown.content':
    'Még nem tudjuk, hogy a fizetése sikerült-e. Mielőtt újra fizetne, nézze meg a rendelését néhány perc múlva.',
  'payResult.unknown.title': 'Még nincs válasz',
  'result.pay.success': 'Sikeres vásárlás',
  'result.card.success': 'Az utalvány beváltva',
  'result.upgrade.success': 'A csomagváltás sikerült',
  'result.AIdetection':
    'A jobb élmény érdekében a bővített MI-észlelés néhány funkcióját alapból bekapcsoltuk.',
  'result.AIdetection.more': 'Bővebben',
  'result.AIdetection.off':
    'A bővített MI-észlelés még ki van kapcsolva. A kamera beállításaiban kapcsolhatja be.',
  'result.back.button.complete': 'Kész',
  'result.back.button.manage': 'Quvo Protect kezelése',
  'result.unused.button': 'Vissza az inaktívak közé',
  'result.unused.tips':
    'A csomag akkor lép életbe, amikor eszközt kapcsol hozzá. Az előfizetést később is aktiválhatja a Quvo Protect oldalon, az „Inaktív” lapon.',
  'result.unused.toast': 'A csomag visszakerült az inaktívak közé',

  // Card form and saved cards
  'page.title.Creditpay': 'Kártyás fizetés',
  'page.title.subscribe': 'Kártyák',
  'creditCardPay.str1': 'Hitel- vagy betéti kártya',
  'creditCardPay.str2': 'Kártyaszám',
  'creditCardPay.str3': 'Lejárat',
  'creditCardPay.str4': 'Hónap',
  'creditCardPay.str5': 'Év',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 számjegy',
  'creditCardPay.str8': 'Név',
  'creditCardPay.str9': 'E-mail-cím',
  'creditCardPay.str10': 'E-mail',
  'creditCardPay.wrongExpiry': 'A kártya lejárati dátuma helytelen',
  'creditCardPay.wrongCode': 'A kártya biztonsági kódja hiányos',
  'creditCardPay.wrongEmail': 'Ez az e-mail-cím helytelen',
  'creditCardPay.missing': 'Töltse ki ezt a mezőt',
  'pay.billing.label': 'Számlázási cím',
  'pay.billing.label.city': 'Település',
  'pay.billing.label.country': 'Régió',
  'pay.billing.label.line1': 'Utca, házszám',
  'pay.billing.label.line2': 'Utca, házszám (2. sor)',
  'pay.billing.label.state': 'Vármegye',
  'pay.billing.label.zipCode': 'Irányítószám',
  'pay.billing.tips1':
    'A helyi adóhatóság előírása szerint adja meg számlázási címét az előfizetés kifizetéséhez.',
  'pay.billing.tips2': 'A megadott adatokat kizárólag az adóhatóságok kérésére használjuk fel.',
  'pay.billing.tips3':
    'Az adatokat semmi másra nem használjuk, és nem tároljuk a törvényben megengedettnél tovább.',
  'stripe.card.currentCard': 'Jelenlegi fizetési kártya',
  'stripe.card.spoken': '{{brand}}, utolsó számjegyek: {{digits}}, lejárat: {{expiry}}',
  'stripe.card.edit': 'Kártya szerkesztése, utolsó számjegyek: {{digits}}',
  'stripe.card.editUnknown': 'Kártya szerkesztése',
  'stripe.card.deleteConfirm': 'Törli ezt a kártyát?',
  'stripe.card.listName': 'Kártyáim',
  'stripe.card.mostNum': 'Legfeljebb {{number}} kártya',
  'stripe.card.useOtherCard': 'Új kártya',
  'stripe.change.backConfirm': 'Nem töltött ki minden adatot. Kilép?',
  'stripe.changeSubscription.tips': 'Megjegyzés: A módosítások a következő számlázási napon lépnek életbe.',
  'stripe.editCard.backConfirm': 'A fizetési adatok nincsenek mentve. Kilép?',
  'stripe.saveCard.button': 'A CVC kivételével minden adat megjegyzése a későbbi fizetésekhez.',
  'stripe.saveCard.tips': 'Minden adat titkosított, és bármikor törölhető.',
  'stripe.subscribe.applyTips': 'A beállítás sikerült. A többi csomagnál is ezt a fizetési módot használja?',

  // Payment of a subscription
  'page.title.renewInfo': 'Fizetési adataim',
  'strategy.subscribeTime': 'Vásárlás dátuma',
  'strategy.deductionPeriod': 'Számlázási időszak',
  'strategy.changeSubscription.button': 'Kártyacsere',

  // Goods and prices
  'good.year': 'Éves csomag',
  'good.month': 'Havi csomag',
  'good.years': 'Éves csomag\u00a0×\u00a0{{number}}',
  'good.months': 'Havi csomag\u00a0×\u00a0{{number}}',
  'good.days': '{{number}}\u00a0napos csomag',
  // After a price
  'good.model.deviceNumber.more': '{{number}} kamerára',
  'good.model.month': 'hónap',
  'good.model.year': 'év',
  'good.model.months': '{{number}} hónap',
  'good.model.years': '{{number}} év',
  'good.plusAutoRenewInfo':
    'A váltás után a lecserélt csomag automatikus megújítása megszűnik. A hátralévő napjait kedvezményként beszámítjuk az új csomag első díjába. Ezután az előfizetés automatikusan, a szokásos áron újul meg. A megújítást bármikor kikapcsolhatja.',
  'good.renewInfo': 'A díjat minden időszakban automatikusan levonjuk. A szolgáltatást bármikor lemondhatja',
  'good.startAt': 'Min. {{price}}',
  'good.strategy.select': 'Választás',
  'goods.saleFlag': 'akció',
  'shop.nothing': 'Jelenleg itt nem érhető el csomag.',
  // What a subscription costs after a cheaper first period.
  'good.laterPrice': 'Utána {{price}}',
  'device.more': '{{number}} kamera',
  service_device_subscribe_multiple_lens_device_tips:
    'Ennek az eszköznek {{lenses}} objektívje van ({{lenses}} kamerának számít), ezért csak az alábbi csomagok használhatók hozzá.',
  service_account_subscribe_multiple_lens_device_tips:
    'Ez a csomag nem használható olyan eszközökhöz, mint a kétobjektíves Quvo-kamera, mert a két objektív két kamerának számít.',
  'service.introduce.equit': 'Előnyök',

  // Comparison of the levels
  'page.title.equityCompare': 'Összehasonlítás',
  'button.compare': 'Összehasonlítás',
  'equity.equityTips': 'Előnyök:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': '{{number}} fő',
  'equityCompare.title.name': 'Funkciók',
  'equityCompare.included': 'Tartalmazza',
  'equityCompare.missing': 'Nem tartalmazza',
  service_introduce_comparison_no_plan: 'Nincs csomag',
  'service.title.common': '{{days}}\u00a0napos felhőtárhely',
  'freeEquity.tip': 'Ingyenes Quvo Protect előny',

  // Free trial
  'common.tip.congratulations': 'Gratulálunk',
  'cloudStorageDetail.giftCard.tip': 'Megkapta az ingyenes próbacsomagot.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Válassza ki az ingyenes próbacsomag hosszát',
  'cloudStorageDetail.payTitle':
    'Az ingyenes próbacsomag aktiválásához fizessen elő az alábbi szolgáltatásra',
  'storageStrategy.card.title1': '{{number}} nap ingyen, előfizetés szükséges',
  'storageStrategy.card.title2': '{{number}} nap ingyen, kötelezettség nélkül',
  'freeStrategy.pay.text':
    'A <0>{{day}}</0> napos ingyenes próbacsomag lejárta után az előfizetése automatikusan megújul, időszakonként <1>{{money}}</1> díjért. <2>{{content}}</2>.',
  'renew.cancelTitle': 'A megújítást bármikor kikapcsolhatja',
  'starter.verisonTip.upgrade': 'Frissítés',
  'starter.versionTip.cancelUpgrade': 'Most nem',
  'starter.versionTip.text':
    'A jobb élmény érdekében frissítse a Quvo Life alkalmazást a 6.0.2-es vagy újabb verzióra.',
  'result.freeStrategy.back': 'Élő kép',
  'result.freeStrategy.enjoy': 'Jó próbálgatást!',
  'result.freeStrategy.later': '{{day}} nap múlva',
  'result.freeStrategy.manage': 'Részletek',
  'result.freeStrategy.now': 'Már érvényes',
  'result.freeStrategy.onItsWay': 'A csomagja úton van. Ez eltarthat egy kis ideig.',
  'result.freeStrategy.renew': 'Megújul: {{time}}',

  // Voucher
  'page.title.giftCard': 'Utalvány',
  'cloudStorageDetail.giftCard.description': 'Kaparja le a címkét, és írja be az utalvány kódját.',
  'cloudStorageDetail.giftCard.input': 'Írja be a kódot',
  'cloudStorageDetail.giftCard.noInput': 'Írja be a kódot',
  'cloudStorageDetail.giftCard.toast.expired': 'Az utalvány lejárt',
  'cloudStorageDetail.giftCard.toast.notExist': 'Hibás kód',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Az utalvány nem ehhez a fiókhoz tartozik',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Nem sikerült. Ennél az eszköznél már be van kapcsolva az automatikus megújítás',
  'cloudStorageDetail.giftCard.toast.used': 'A kódot már felhasználták',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Még nincs előfizetése.',
  'cloudStorageDetail.rule.button': 'Szabályok',
  'cloudStorageDetail.rule.rule':
    'Az új csomag megvárja a használatban lévő és a már sorban álló csomagokat, és utolsóként lép életbe. Ha például egy 7 napos csomagot használ, és hozzáad egy 30 napos, majd egy 3 napos csomagot, akkor a 30 napos a 7 nap letelte után kezdődik, a 3 napos pedig azután.',
  'gift.strategy.plusStrategyTips':
    'A felhőtárhelyet Quvo Protect szolgáltatássá bővítettük, hogy több előnyt kapjon.',
  'gift.strategy.title': 'Csomag',
  'voucher.unknown':
    'Lehet, hogy az utalványt már beváltotta. Nézze meg a csomagjait, mielőtt újra próbálkozik.',

  // My plans
  'tabs.Deactivate': 'Inaktív',
  'tabs.InService': 'Érvényes',
  'common.unused': 'Inaktív',
  'common.waitting': 'Várakozó',
  'service.list.title': 'Csomagjaim',
  'service.none.protect': 'Nincs érvényes Quvo Protect',
  'service.canUseTime': 'Hátralévő napok: {{days}}',
  'service.available.days': 'Hátralévő napok: {{day}}',
  'service.type.autorenew': 'Automatikus megújítás',
  'service.type.inservice': 'Érvényes',
  'service.type.ontrial': 'Ingyenes próbacsomag',
  'service.time.expiry': 'Lejárat:\u00a0{{date}}',
  'service.next.deduction': 'Következő díj: {{date}}',
  service_voucher_number_of_cameras: 'Kamerák száma',
  'page.title.plusStrategy': 'Nagyobb csomag',
  'upgrade.onItsWay': 'A nagyobb csomagja úton van. Ez néhány percig tarthat.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Inaktív Quvo Protect csomagjai vannak. Aktivál egyet?',
  'enable.closeTip': 'Ne kérdezze 7 napig',
  'enable.tip': 'Vannak elérhető csomagjai. Kiválaszthat egyet, és aktiválhatja.',
  'cloudStorageDetail.action.activePlan': 'Csomag aktiválása',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Aktiválja a csomagot?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Mégse',
  service_deactivated_plan_list_available_plan: 'Elérhető csomagok',
  service_deactivated_plan_list_unavailable_plan: 'Nem elérhető csomagok',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Ennek az eszköznek {{lenses}} objektívje van ({{lenses}} kamerának számít), ezért az alábbi csomagok nem használhatók hozzá.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Megújítás kikapcsolása',
  'cloudStorageDetail.renew.cancelTip':
    'Az automatikus megújítás kedvezőbb, mintha alkalmanként fizetne. Mégis kikapcsolja?',
  'cloudStorageDetail.renew.cancelTitle': 'Kikapcsolja az automatikus megújítást?',
  'strategy.renew.cancel': 'Később',
  'renewal.pending': 'A megújítás még nincs kikapcsolva. Nézze meg újra néhány perc múlva.',
  'cloudStorageDetail.myUnenabledCloud.success': 'A megújítás kikapcsolva',

  // Cameras of a plan
  service_plan_detail_camera: 'Kamerák',
  service_plan_detail_camera_management: 'Kamerák kezelése',
  service_plan_detail_linked_camera: 'Kamerák hozzákapcsolása',
  service_plan_detail_no_linked_camera: 'Nincs kamera',
  service_subscribe_suc_select_camera: 'Kamera kiválasztása',
  'service.unsupport.devices': 'Jelenleg nincs olyan eszköze, amely támogatja a Quvo Protect szolgáltatást.',
  'service.support.devices': 'A Quvo Protect csak Quvo-termékekhez használható',
  'service.activated.tip': 'A Quvo Protect aktiválva',
  service_voucher_one_camera_available_toast:
    'Ez a csomag nem használható ehhez az eszközhöz. Az eszköznek {{lenses}} objektívje van ({{lenses}} kamerának számít), ami több, mint amennyit a csomag támogat.',
  'service.bind.limitout': 'Elérte a felső határt',
  'service.hasbind.tip':
    'Olyan eszközöket választott, amelyeken már érvényes a Quvo Protect. Lecseréli erre a csomagra?',
  'strategy.nodevice.cancel': 'Folytatás',
  'strategy.nodevice.tip':
    'Ez a csomag egyetlen eszközön sincs aktiválva. Később is aktiválhatja a Quvo Protect oldalon, az „Inaktív” lapon.',
  'common.tip.hasSharedDevice':
    '{{number}} olyan megosztott eszköze van, amely nem támogatja a Quvo Protect szolgáltatást.',
  'common.service.tips':
    'A Quvo Protect szolgáltatásai csak Quvo-termékekhez használhatók. Más márkáknál csak a felhőtárhely működik',
  'common.device.tips': 'Ehhez az eszközhöz csak a felhőtárhely érhető el.',

  // Before buying: the account, its devices, mobile data
  'device.third.content':
    'Fiókja biztonsága érdekében először kapcsoljon hozzá e-mail-címet vagy mobilszámot',
  'device.no.available.device': 'Nincs elérhető eszköz, ezért a csomag egyetlen eszközön sem lesz aktiválva',
  '4GZudiradudurer.alert.openPlan':
    'Ha az eszközben adatkártya (SIM) van, vegye figyelembe, hogy a Quvo Protect sok mobiladatot használ. Aktiválja ezt a csomagot?',
  '4GZudiradudurer.alert.openSwitch':
    'Ha az eszközben adatkártya (SIM) van, vegye figyelembe, hogy a Quvo Protect sok mobiladatot használ. Folytatja?',
  '4GZudiradudurer.alert.selectDevice':
    'Ha az eszközben adatkártya (SIM) van, vegye figyelembe, hogy a Quvo Protect sok mobiladatot használ. Kiválasztja ezeket az eszközöket?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Rögzített objektív',
  device_setting_intelligent_protection_ptz: 'Forgatható objektív',

  // Service page of a device
  'service.status.expired': 'Lejárt',
  'service.status.expiredPlans': 'Lejárt',
  'service.status.expiredOn': 'Lejárt: {{date}}',
  'service.status.notExist': 'Nincs aktiválva',
  'service.status.using': 'Aktiválva',
  'service.store.video': 'Használt tárhely',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Felvételek',
  'service.AI.introduction': 'A felhő hatalmas számítási teljesítménye megkíméli a téves riasztásoktól.',
  'service.inspection.introduction':
    'Automatikusan, ütemezve ellenőrzi az eszközök állapotát és a képminőséget.',
  'service.cloudstorage.content': 'A felhőtárhely ki van kapcsolva, ezért ez a funkció nem érhető el.',
  'service.aidistinguish.content':
    'A bővített MI-észlelés ki van kapcsolva, ezért ez a funkció nem érhető el.',
  'device.more.equity': 'Továbbiak',
  'service.cloudstorage.viewing': 'Felhőtárhely megtekintése',
  'service.device.sharing': 'Eszközmegosztás',
  'service.SDcard.download': 'SD-kártya felvételeinek távoli letöltése',
  'service.safety.report': 'Biztonsági jelentés',
  'service.enrichment.important.events': 'Gyors napi áttekintés',
  'device.accompany.day': 'A Quvo Protect már <0>{{days}}</0> napja Önnel van',

  // Guide to the service page
  'common.data.view': 'Áttekintés',
  'storageStrategy.title.strategyDetail': 'Csomaginformáció',
  'guide.indo.aiDetection':
    'A Quvo-felhő mesterséges intelligenciája megmondja, mi látható a riasztások felvételein: emberek, háziállatok, járművek vagy csomagok.',
  'guide.info.dataView': 'Itt láthatja, mit rögzített és talált a Quvo Protect az elmúlt napokban.',
  'guide.info.inspection': 'A Dovadu Vovivo Vured mindennap ellenőrzi az eszköz állapotát.',
  'guide.info.moreEquity': 'Minden kész! A Quvo Protect további funkciókat is kínál.',
  'guide.title.setting': 'Quvo Protect beállításai',
  'guide.info.setting': 'Itt állíthatja be a kapcsolódó funkciókat, például a szolgáltatás kapcsolóját.',
  'guide.info.strategy':
    'Itt megnézheti az eszköz által használt csomagot, és kezelheti a sorban álló csomagokat.',

  // Introduction to the service
  'service.introduce.content':
    'A Quvo Protect választható prémium előfizetés, amely fejlettebb funkciókat ad a kamerájának, és biztonságosabbá teszi az otthonát.',
  'service.introduce.content.iso':
    'A Quvo Protect megfelel az ISO 27001, ISO 27017, ISO 27018 és ISO 27701 információbiztonsági szabványoknak. Megfelelt egy IoT-adatvédelmi vizsgálaton, és felhőbiztonsági tanúsítvánnyal rendelkezik.',
  'service.introduce.faq': 'Gyakori kérdések',
  'service.introduce.title': 'Növelje a biztonságát',
  'service.introduce.title.iso': 'Az adatai védelme a legfontosabb számunkra',
  'service.more.faq': 'Továbbiak',
  'faq.1.answer':
    'A Quvo Protect a felhőtárhelyen kívül bővített MI-észlelést és biztonsági jelentést is ad. Emellett bárhonnan letöltheti az SD-kártya felvételeit, és több felhasználóval oszthatja meg az eszközt.',
  'faq.1.question': '1. Miben különbözik a Quvo Protect a felhőtárhelytől?',
  'faq.2.answer': 'Igen. Az előfizetés nem kötelező, és a kamera minden alapfunkciója megmarad nélküle.',
  'faq.2.question': '2. Használhatom a kamerámat előfizetés nélkül?',

  // A new benefit
  'upgrade.newequity.content':
    'Az eszközeit mindennap ellenőrizzük, például megszakadt kapcsolat, tárhelyhiba, homályos vagy remegő kép és képzaj miatt. Ellenőrzést Ön is indíthat. Minden ellenőrzés után jelentést kap.',
  'upgrade.newequity.subtitle':
    'Kedves felhasználók!\nA Quvo Protect mostantól felár nélkül tartalmazza az eszközök állapotának ellenőrzését. Megadott időpontokban ellenőrzi a hozzákapcsolt eszközök állapotát, valamint az élő kép és a felvételek minőségét.',

  // Data of the last days
  'service.tabs.healthy': 'Eszközállapot',
  'service.tabs.security': 'Felhőtárhely',
  'device.label.charts.videos': 'Címkézett felvételek',
  'device.label.videos': 'Címkézett felvételek',
  'service.Health.Overview': 'Eszközállapot',
  'service.patrol.inspection.days': 'Összes nap',
  'service.Abnormal.conditions': 'Összes esemény',
  'service.exception.summary': '7 nap áttekintése',
  'service.abnormal.number': 'Összes hiba',
  'myService.index.seeAll': 'Összes megtekintése',
  'common.title.todaydata': 'Mai áttekintés',
  'inspection.abnormal.title': 'Az elmúlt 7 nap eszközállapot-jelentése',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Fekete-fehér kép',
  'service.abormal.clarity': 'Homályos kép',
  'service.abormal.devStatus': 'Az eszköz offline',
  'service.abormal.networkStatus': 'Hálózati hiba',
  'service.abormal.storage': 'Tárhelyhiba',
  'service.abormal.unnormalBrightness': 'Rendellenes fényerő',
  'service.abormal.videoColor': 'Elszíneződés',
  'service.abormal.videoLoss': 'Nincs kép',
  'service.abormal.videoNoise': 'Képzaj',
  'service.abormal.videoShake': 'Remegő kép',

  // AI detection
  'service.ai.detection': 'Bővített MI-észlelés',
  'switch.ai.more.tip': 'Hamarosan további MI-szolgáltatások érkeznek…',
  'switch.ai.nomessage.tip': 'Nem kap értesítést az MI-észleléstől?',
  'switch.ai.tip': 'Ha bekapcsolja, értesítést kap a riasztási eseményekről.',
  'switch.human': 'Ember',
  'switch.pet': 'Háziállat',
  'switch.vehicle': 'Jármű',
  'switch.parcel': 'Csomag',

  // Settings of a device
  'switch.storageSwitch': 'Felhőtárhely',
  'switch.cloud.closewarning':
    '*Ha kikapcsolja a felhőtárhelyet, lehet, hogy a bővített MI-észlelés sem lesz elérhető.',
  'switch.cloud.status.success': 'A felhőtárhely nincs bekapcsolva',
  'switch.cloud.tip': 'Kikapcsolás után a felvételek nem kerülnek a felhőbe',
  'switch.inspection.tip': 'Kikapcsolás után a Dovadu Vovivo Vured és az eszközállapot-jelentés nem működik.',
  'switch.screen.premission': 'Hozzáférés az élő képhez',
  'switch.screen.premission.failure': 'Az engedélyezés nem sikerült',
  'switch.screen.premission.success': 'A művelet sikerült',
  'switch.premission.operate.tip':
    'A felvételei titkosítottak. Írja be a jelszót, hogy a Dovadu Vovivo Vured hozzáférhessen a felvételeihez. Az engedélyt bármikor visszavonhatja.',
  'switch.premission.operate.title': 'Egyéni titkosítás',
  'password.name': 'Jelszó',
  'switch.premission.result.offline': 'Az eszköz offline',
  'switch.premission.result.wrong': 'Hibás jelszó',
  'switch.premission.why.tip':
    'A Dovadu Vovivo Vured képkockákat vesz ki az élő képből, hogy elemezze a képminőséget. Ha kikapcsolja, a Dovadu Vovivo Vured nem fér hozzá az élő képhez.',
  'switch.premission.why.title': 'Miért kell hozzáférés az élő képhez?',
  'switch.report': 'Értesítés a jelentésekről',
  'switch.report.close.success': 'Az értesítések kikapcsolva',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Online vagy offline állapot',
  'page.detection.left.status2': 'Hálózat állapota',
  'page.detection.left.status3': 'Tárhely állapota',
  'page.detection.left.status4': 'Homályos kép',
  'page.detection.left.status11': 'Rendellenes zaj',
  'page.detection.title.left': 'Ellenőrzési pontok',
  'page.detection.title.middle': 'Van hozzáférés',
  'page.detection.title.rigth': 'Nincs hozzáférés',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Eszköz: {{name}}',
  'inspection.home.menu.first': '1. kör',
  'inspection.home.menu.second': '2. kör',
  'inspection.home.menu.third': '3. kör',
  'inspection.home.no.check': 'Még nem volt ellenőrzés',
  'inspection.home.no.report': 'Nincs jelentés',
  'inspection.home.report.first': 'Mai eszközállapot-jelentés, 1. kör',
  'inspection.home.report.notice':
    'Megjegyzés: A jobb élmény érdekében sötétben nem ellenőrizzük a fekete-fehér képet és a fényerőt. Köszönjük a megértését.',
  'inspection.home.report.result': 'Pontatlanok az adatok?',
  'inspection.home.report.second': 'Mai eszközállapot-jelentés, 2. kör',
  'inspection.home.report.third': 'Mai eszközállapot-jelentés, 3. kör',
  'inspection.home.time.settings': 'Napi ütemezés',
  'inspection.report.not.open': 'Erre az időpontra nincs Dovadu Vovivo Vured ütemezve',

  // Health check: schedule
  'inspection.setting.time': 'Időpont',
  'inspection.setting.time.close': 'Kikapcsolva',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'naponta {{time}}',
  'inspection.setting.time.update': 'Az új ütemezés mentve. Legkésőbb a következő napon lép életbe.',
  'inspection.setting.tip.content': 'Ha minden ütemezést kikapcsol, nem készül eszközállapot-jelentés.',

  // Health check: reports
  'inspection.report.of': 'Jelentés: {{time}}',
  'report.before': 'Előző jelentés',
  'report.after': 'Következő jelentés',
  'inspection.list.report.normal': 'Rendben',
  'inspection.list.report.notice':
    'Minden adatot csak az eszköz állapotának elemzésére használunk. A személyes adatait szigorúan titkosítjuk.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Jelentés',
  'inspection.list.report.unnormal': 'Hiba',
  'inspection.report.feedback.commit': 'Visszajelzés küldése',
  'inspection.report.feedback.result': 'Köszönjük a visszajelzését. Igyekszünk jobbak lenni.',
  'inspection.report.feedback.subtitle': 'Válassza ki azokat, amelyeket pontatlannak tart:',
  'inspection.report.feedback.title': 'Visszajelzés: Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Az eszköz állapota',
  'inspection.device.status.network': 'A hálózat elérhető',
  'inspection.device.status.online': 'Az eszköz online',
  'inspection.device.status.storage': 'A tárhely rendben van',
  'inspection.device.status.unnormal': 'Eszközhiba',
  'inspection.device.storage.discover': 'Nincs tárhely',
  'inspection.report.status.storage': 'Tárhely állapota',
  'inspection.storage1.resolved': 'A felhőtárhely nincs bekapcsolva.',
  'inspection.detail.cloud.normal': 'A Quvo-felhő visszafejtette a felvételeket',
  'inspection.detail.cloud.unnormal': 'A Quvo-felhőnek nem sikerült visszafejtenie a felvételeket',
  'inspection.detail.report.device': 'Az eszköz offline',
  'inspection.detail.report.premission': 'Nincs hozzáférés a képhez',
  'inspection.detail.report.privacy': 'Az adatvédelmi mód be van kapcsolva',
  'inspection.detail.report.privacy1': 'Adatvédelmi mód',
  'inspection.detail.report.secret': 'A visszafejtés a Quvo-felhőben ki van kapcsolva',
  'inspection.check.black': 'Fekete-fehér kép',
  'inspection.check.brightness': 'Fényerő',
  'inspection.check.clarity': 'Homályos kép',
  'inspection.check.color': 'Elszíneződés',
  'inspection.check.fringe': 'Csíkok',
  'inspection.check.noise': 'Képzaj',
  'inspection.check.shake': 'Remegő kép',
  'inspection.check.snow': 'Villódzás',
  'inspection.check.video': 'Nincs kép',
  'inspection.picture.status': 'A kép állapota',
  'inspection.picture.status.black': 'Fekete-fehér kép',
  'inspection.picture.status.brightness': 'A kép túl világos',
  'inspection.picture.status.brightness2': 'A kép túl sötét',
  'inspection.picture.status.clarity': 'Homályos kép',
  'inspection.picture.status.color': 'Elszíneződés',
  'inspection.picture.status.fringe': 'Csíkok',
  'inspection.picture.status.noise': 'Képzaj',
  'inspection.picture.status.shake': 'Remegő kép',
  'inspection.picture.status.snow': 'Villódzás',
  'inspection.picture.status.unblack': 'A kép színes',
  'inspection.picture.status.unbrightness': 'A kép nem túl világos',
  'inspection.picture.status.unbrightness2': 'A kép nem túl sötét',
  'inspection.picture.status.unclarity': 'A kép nem homályos',
  'inspection.picture.status.uncolor': 'Nincs elszíneződés',
  'inspection.picture.status.unfringe': 'Nincsenek csíkok a képen',
  'inspection.picture.status.unnoise': 'Nincs képzaj',
  'inspection.picture.status.unshake': 'A kép nem remeg',
  'inspection.picture.status.unsnow': 'Nincs villódzás',
  'inspection.picture.status.unvideo': 'Nincs kép',
  'inspection.picture.status.video': 'Az élő kép rendben van',

  // Health check: what to do about it
  'inspection.solution.title': 'Megoldások',
  'inspection.network.resolved': 'Ellenőrizze a következőket:',
  'inspection.storage1.resolved1':
    'Kapcsolja be újra a felhőtárhelyet, hogy akkor is megnézhesse a felvételeit, amikor az eszköz offline.',
  'inspection.storage.resolved1': 'A hiba elhárításához kövesse az alábbi lépéseket.',
  'inspection.solution.settings': 'Quvo Protect beállításai',
  'inspection.storage.resolved2': 'Formázza az SD-kártyát.',
  'inspection.storage.resolved.tip': 'Az SD-kártya formázása véglegesen törli az összes felvételét.',
  'inspection.solution.device': 'Az eszköz offline. Ellenőrizze az eszközt.',
  'inspection.solution.device1':
    '1. Ellenőrizze, hogy az eszköz kap-e áramot, illetve fel van-e töltve az akkumulátora.',
  'inspection.solution.device2':
    '2. Ellenőrizze, hogy a router be van-e kapcsolva, és van-e internetkapcsolata.',
  'inspection.solution.device3':
    '3. Ellenőrizze, hogy nincs-e laza csatlakozó, és jó-e a jel az eszköz helyén.',
  'inspection.solution.device4':
    '4. Ha semmi sem segít, kapcsolja ki és be az eszközt, tartsa nyomva a visszaállító gombját 5 másodpercig, és párosítsa újra.',
  'inspection.solution.network': 'Hálózati hiba. Próbálja meg újra később.',
  'inspection.solution.network1': '1. Ellenőrizze a hálózati kapcsolatot.',
  'inspection.solution.network2':
    '2. Vigye közelebb az eszközt a routerhez, távol a falaktól és más akadályoktól.',
  'inspection.solution.network3': '3. Állítsa be újra az eszköz hálózatát.',
  'inspection.solution.network4':
    '4. Ha akkumulátoros kapucsengőről van szó, állítsa automatikus vagy nagy teljesítményű módra.',
  'inspection.solution.premission':
    'A képminőséget nem sikerült ellenőrizni. A Dovadu Vovivo Vured nem fér hozzá az élő képhez.',
  'inspection.solution.privacy':
    'A képminőséget nem sikerült ellenőrizni. Az eszközön be van kapcsolva az adatvédelmi mód.',
  'inspection.solution.secret':
    'A képminőséget nem sikerült ellenőrizni. A visszafejtés a Quvo-felhőben nincs bekapcsolva.',
  'inspection.solution.tosetting': 'Beállítás',
  'inspection.solution.brightness':
    'Lehetséges okok:\n1. Por van az objektíven.\n2. Erős fény süt az objektívbe.\n3. Éjszaka valami túl közel van az objektívhez.\n4. A látvány egyes részei sokkal világosabbak a többinél.\nHogyan hárítható el?\n1. Tisztítsa meg az objektívet.\n2. Fordítsa el a kamerát a fénytől.',
  'inspection.solution.black':
    'Hogyan hárítható el?\n1. Frissítse az eszköz firmware-ét.\n2. Indítsa újra az eszközt. Ha ez nem segít, állítsa vissza.',
  'inspection.solution.clarity':
    'Hogyan hárítható el?\n1. Távolítsa el, ami eltakarja a képet.\n2. Törölje le a piszkot és a párát az objektívről.\n3. Húzza le a védőfóliát.\n4. Fordítsa el a kamerát a tükröződéstől.\n5. Kapcsolja be a HDR-t.\n6. Válasszon nagyobb felbontást.',
  'inspection.solution.color':
    'Lehetséges okok:\n1. A közelben színes fény színezi el a képet. Kapcsolja le, vagy fordítsa el tőle a kamerát.',
  'inspection.solution.dark':
    'Lehetséges okok:\n1. Túl kevés a nappali fény.\n2. Éjszaka valami az objektív közelében visszaveri az infravörös fényt.\nHogyan hárítható el?\n1. Tegyen oda lámpát, vagy vigye távolabb a kamerát attól, ami visszaveri a fényt.',
  'inspection.solution.fringe':
    'Hogyan hárítható el?\n1. Fordítsa el a kamerát az erős fénytől.\n2. Kapcsolja ki a HDR-t, ha nincs ellenfény.',
  'inspection.solution.question': 'Megoldódott a probléma?',
  'inspection.solution.resolved': 'Megoldódott',
  'inspection.solution.shake': 'Hogyan hárítható el?\n1. Rögzítse szorosabban a kamerát.',
  'inspection.solution.unresolved': 'Még nem',
  'inspection.solution.video':
    'Lehetséges okok:\n1. A rögzítő nem kap jelet ennek a csatornának a kamerájától.\nHogyan hárítható el?\n1. Ellenőrizze a csatorna állapotát a rögzítő kijelzőjén.\n2. Ellenőrizze, hogy a kamera kap-e áramot.\n3. Ellenőrizze a kamera és a rögzítő közötti kábelt.\n4. Indítsa újra a kamerát és a rögzítőt.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Ellenőrzési pontok',
  'inspection.modal.title': 'Érzékenység',
  'inspcetion.level.high': 'Magas',
  'inspcetion.level.high.tip': 'Már a kép kisebb változásainál is jelez.',
  'inspcetion.level.low': 'Alacsony',
  'inspcetion.level.low.tip': 'Csak a kép nagyon nagy változásainál jelez.',
  'inspcetion.level.middle': 'Közepes',
  'inspcetion.level.middle.tip': 'A szokásos rendellenességeknél jelez.',
  'inspcetion.level.setting.edit': 'Folytatás',
  'inspcetion.level.setting.unsaved':
    'A beállításai még nem léptek életbe. Ha kilép, a módosítások elvesznek.',
  'inspection.setting.apply.all': 'Minden eszköz',
  'inspection.setting.apply.single': 'Csak ez az eszköz',
  'inspection.setting.success.batch': 'A művelet sikerült',
  'inspection.setting.success.single': 'A művelet sikerült',
  'inspection.setting.title':
    'A fiókjához több eszköz van kapcsolva. Minden olyan eszközre alkalmazza ezt a beállítást, amelyen aktiválva van a Quvo Protect?',
};
