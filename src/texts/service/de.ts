import { de as common } from '../common/de';
import type { Translation } from '../translation';
import type { en } from './en';

export const de: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Später',
  'button.bind': 'Verknüpfen',
  'button.buy': 'Abonnieren',
  'button.cancel': 'Abbrechen',
  'button.detail': 'Details ansehen',
  'button.enablePlan': 'Aktivieren',
  'button.gift': 'Gutschein',
  'button.ok': 'OK',
  'button.setting': 'Einstellungen',
  'commont.tip.text': 'Hinweis',
  common_today: 'Heute',
  'device.Stow': 'Weniger anzeigen',

  // Lengths of time
  'time.days': { one: '{{remain}} Tag', other: '{{remain}} Tage' },
  'time.months': { one: '{{remain}} Monat', other: '{{remain}} Monate' },
  'time.years': { one: '{{remain}} Jahr', other: '{{remain}} Jahre' },
  // How often a subscription is paid, alone or after a price: "$5/Month"
  'time.day': 'Tag',
  'time.month': 'Monat',
  'time.year': 'Jahr',
  'day.data.view': { one: '{{day}} Tag', other: '{{day}} Tage' },

  // Answers of the cloud
  'response.error.12001': 'Anmeldung fehlgeschlagen. Bitte melden Sie sich noch einmal an.',
  'response.error.12101': 'Das war zu oft hintereinander. Bitte warten Sie etwas.',
  'response.error.13408': 'Diese Bestellung ist bereits bezahlt.',
  'response.error.13409':
    'Bei der Zahlung ist ein Fehler aufgetreten. Bitte prüfen Sie Ihre Zahlungsdaten und versuchen Sie es noch einmal.',
  'error.operateFail': 'Das hat nicht geklappt.',
  'error.offline': 'Netzwerk nicht verfügbar',
  'film.play': 'Das Video abspielen',
  'error.loadFail': 'Laden fehlgeschlagen.',
  'common.operateFail': 'Das hat nicht geklappt. Bitte versuchen Sie es noch einmal.',
  'common.operateSuccess': 'Das hat geklappt.',
  'switch.status.success': 'Die Einstellung ist geändert.',
  'result.failure.setting':
    'Die Einstellung konnte nicht geändert werden. Bitte versuchen Sie es noch einmal.',

  // Card failures by reply code
  'error.Failcode50001': 'Ihre Karte ist nicht ausreichend gedeckt.',
  'error.Failcode50002': 'Ihre Karte ist abgelaufen.',
  'error.Failcode50003': 'Ihre Karte wird nicht unterstützt.',
  'error.Failcode50004': 'Ihre Karte wurde abgelehnt.',
  'error.Failcode50005': 'Der Sicherheitscode Ihrer Karte ist falsch.',
  'error.Failcode50006': 'Ihre Kartennummer ist falsch.',
  'error.Failcode50007': 'Ihre Karte eignet sich nicht für diese Art von Kauf.',
  'error.Failcode50008':
    'Beim Prüfen Ihrer Karte ist ein Fehler aufgetreten. Bitte versuchen Sie es gleich noch einmal.',
  'error.Failcode50009': 'Diese Karte wurde in den letzten 24 Stunden zu oft abgelehnt.',
  'error.Failcode50010': 'Prüfung fehlgeschlagen. Bitte versuchen Sie es noch einmal.',

  // Orders
  'common.title.order': 'Meine Bestellungen',
  'common.title.orderDetail': 'Bestellung',
  'myService.order.all': 'Alle',
  'myService.order.unpaid': 'Unbezahlt',
  'myService.order.unShip': 'In Arbeit',
  'myService.order.dealDone': 'Erledigt',
  'myService.order.close': 'Storniert',
  'myService.order.refundSuccess': 'Erstattet',
  'myService.order.cancelInfo': 'Möchten Sie diese Bestellung wirklich stornieren?',
  'myService.order.cancelUnknown':
    'Wir wissen noch nicht, ob Ihre Zahlung angekommen ist. Bitte sehen Sie in einigen Minuten bei Ihrer Bestellung nach, bevor Sie sie stornieren.',
  'myService.order.cancelOrder': 'Stornieren',
  'myService.order.channelId': 'Kanal',
  'myService.order.channelNum': 'Kameras',
  'myService.order.copy': 'Kopieren',
  'myService.order.copyFail': 'Kopieren fehlgeschlagen',
  'myService.order.copySuccess': 'Kopiert',
  'myService.order.creatTime': 'Bestellt am',
  'myService.order.deviceId': 'Seriennr.',
  'myService.order.deviceName': 'Gerät',
  'myService.order.leftTime': 'Verbleibende Zeit',
  'myService.order.noOrder': 'Keine Bestellungen',
  'myService.order.orderNo': 'Bestellnummer',
  'myService.order.payment': 'Zahlungsart',
  'myService.order.serviceTime': 'Abo-Plan',
  'myService.order.shipTime': 'Aktiviert am',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Bezahlen',

  // Paying
  'good.total': 'Gesamt',
  'good.formerPrice': 'Bisher: {{price}}',
  'buy.agreement': 'Ich habe die <0>Bedingungen für den Cloud-Speicher</0> gelesen und stimme ihnen zu',
  service_subscribe_terms_popup_comment_1:
    'Zum Schutz Ihrer Rechte und Interessen lesen Sie vor dem Kauf bitte aufmerksam die Bedingungen:',
  service_subscribe_terms_popup_comment_2:
    'Wenn Sie den Bedingungen zustimmen, können Sie unsere Dienste nutzen.',
  user_login_privacy_protection_agree: 'Zustimmen und fortfahren',
  user_login_privacy_protection_disagree: 'Nicht zustimmen',
  'creditCardPay.label': 'Kredit- und Debitkarte',
  'label.terms': 'Bedingungen für den Cloud-Speicher',
  'momopay.buyenter': 'Mit MoMo bezahlen',
  'momopay.checkPay': 'Haben Sie die Zahlung abgeschlossen?',
  'momopay.checkPay.no': 'Nein',
  'momopay.checkPay.yes': 'Ja',
  'momopay.uninstall': 'MoMo ist nicht installiert.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Sie haben noch eine offene Bestellung. Bitte kaufen Sie den Plan nicht noch einmal.',
  'good.expireGood': 'Der Kauf ist fehlgeschlagen. Das Angebot ist abgelaufen.',
  'good.autoRenewInfo':
    'Sie haben bereits ein Abo, das sich automatisch verlängert. Bitte kündigen Sie es, bevor Sie ein anderes kaufen.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Der Gratis-Test läuft bereits.',

  // Result of a payment
  'common.title.payResult': 'Zahlung',
  'payAgain.title': 'Haben Sie schon bezahlt?',
  'payAgain.content':
    'Für diese Bestellung wurde eine Zahlung begonnen, und es gibt noch keine Antwort. Wenn Sie bezahlt haben, warten Sie bitte: Eine zweite Zahlung würde ebenfalls abgebucht.',
  'payAgain.confirm': 'Erneut bezahlen',
  'anotherPlan.title': 'Noch einen Plan kaufen?',
  'payResult.delivering.content': 'Wir bereiten Ihre Bestellung vor. Das kann einige Minuten dauern.',
  'payResult.delivering.title': 'Zahlung erhalten',
  'payResult.failInfo': 'Zahlung fehlgeschlagen!',
  'payResult.pending': 'Wird geprüft. Bitte warten',
  'payResult.unknown.content':
    'Wir wissen noch nicht, ob Ihre Zahlung angekommen ist. Bitte sehen Sie in einigen Minuten bei Ihrer Bestellung nach, bevor Sie noch einmal bezahlen.',
  'payResult.unknown.title': 'Noch keine Antwort',
  'result.pay.success': 'Kauf erfolgreich',
  'result.card.success': 'Gutschein eingelöst',
  'result.upgrade.success': 'Upgrade erfolgreich',
  'result.AIdetection':
    'Damit Sie mehr von der erweiterten KI-Erkennung haben, sind einige Erkennungen bereits eingeschaltet.',
  'result.AIdetection.more': 'Mehr erfahren',
  'result.AIdetection.off':
    'Die erweiterte KI-Erkennung ist noch ausgeschaltet. Sie können sie in den Einstellungen der Kamera einschalten.',
  'result.back.button.complete': 'Fertig',
  'result.back.button.manage': 'Quvo Protect verwalten',
  'result.unused.button': 'Plan zurücklegen',
  'result.unused.tips':
    'Der Plan beginnt, sobald Sie ihn mit einem Gerät verknüpfen. Sie können ihn später bei Quvo Protect unter „Nicht aktiviert“ aktivieren.',
  'result.unused.toast': 'Der Plan steht wieder unter „Nicht aktiviert“.',

  // Card form and saved cards
  'page.title.Creditpay': 'Mit Karte bezahlen',
  'page.title.subscribe': 'Karten',
  'creditCardPay.str1': 'Kredit- oder Debitkarte',
  'creditCardPay.str2': 'Kartennummer',
  'creditCardPay.str3': 'Gültig bis',
  'creditCardPay.str4': 'Monat',
  'creditCardPay.str5': 'Jahr',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 Ziffern',
  'creditCardPay.str8': 'Name',
  'creditCardPay.str9': 'E-Mail-Adresse',
  'creditCardPay.str10': 'E-Mail',
  'creditCardPay.wrongExpiry': 'Das Ablaufdatum Ihrer Karte ist falsch.',
  'creditCardPay.wrongCode': 'Der Sicherheitscode Ihrer Karte ist unvollständig.',
  'creditCardPay.wrongEmail': 'Diese E-Mail-Adresse ist falsch.',
  'creditCardPay.missing': 'Bitte füllen Sie dieses Feld aus.',
  'pay.billing.label': 'Rechnungsadresse',
  'pay.billing.label.city': 'Ort',
  'pay.billing.label.country': 'Land',
  'pay.billing.label.line1': 'Straße und Hausnummer',
  'pay.billing.label.line2': 'Adresszusatz',
  'pay.billing.label.state': 'Bundesland/Kanton',
  'pay.billing.label.zipCode': 'Postleitzahl',
  'pay.billing.tips1':
    'Ihre Steuerbehörde verlangt, dass Sie für Abo-Zahlungen eine Rechnungsadresse angeben.',
  'pay.billing.tips2': 'Wir verwenden diese Angaben nur, wenn eine Steuerbehörde sie anfordert.',
  'pay.billing.tips3':
    'Wir verwenden sie für keinen anderen Zweck und speichern sie nicht länger, als das Gesetz verlangt.',
  'stripe.card.currentCard': 'Aktuelle Karte',
  'stripe.card.spoken': '{{brand}} mit den Endziffern {{digits}}, gültig bis {{expiry}}',
  'stripe.card.edit': 'Karte mit den Endziffern {{digits}} bearbeiten',
  'stripe.card.editUnknown': 'Karte bearbeiten',
  'stripe.card.deleteConfirm': 'Möchten Sie diese Karte wirklich löschen?',
  'stripe.card.listName': 'Meine Karten',
  'stripe.card.mostNum': 'Höchstens {{number}} Karten',
  'stripe.card.useOtherCard': 'Neue Karte',
  'stripe.change.backConfirm':
    'Sie haben noch nicht alles ausgefüllt. Möchten Sie die Seite wirklich verlassen?',
  'stripe.changeSubscription.tips': 'Hinweis: Die Änderung gilt ab der nächsten Abbuchung.',
  'stripe.editCard.backConfirm':
    'Ihre Zahlungsdaten sind nicht gespeichert. Möchten Sie die Seite wirklich verlassen?',
  'stripe.saveCard.button': 'Alle Angaben außer dem CVC für künftige Zahlungen merken.',
  'stripe.saveCard.tips': 'Alle Angaben sind verschlüsselt. Sie können sie jederzeit löschen.',
  'stripe.subscribe.applyTips':
    'Die Zahlungsart ist geändert. Möchten Sie sie auch für andere Pläne verwenden?',

  // Payment of a subscription
  'page.title.renewInfo': 'Meine Zahlungsdaten',
  'strategy.subscribeTime': 'Gekauft am',
  'strategy.deductionPeriod': 'Abbuchung je',
  'strategy.changeSubscription.button': 'Karte wechseln',

  // Goods and prices
  'good.year': 'Jahresplan',
  'good.month': 'Monatsplan',
  'good.years': 'Jahresplan × {{number}}',
  'good.months': 'Monatsplan × {{number}}',
  'good.days': { one: '{{number}}-Tages-Plan', other: '{{number}}-Tage-Plan' },
  // After a price
  'good.model.deviceNumber.more': { one: 'pro Kamera', other: 'für {{number}} Kameras' },
  'good.model.month': 'Monat',
  'good.model.year': 'Jahr',
  'good.model.months': '{{number}} Monate',
  'good.model.years': '{{number}} Jahre',
  'good.plusAutoRenewInfo':
    'Nach dem Upgrade wird die automatische Verlängerung des ersetzten Plans beendet. Seine restlichen Tage werden auf die erste Zahlung des neuen Plans angerechnet. Danach verlängert sich das Abo automatisch zum normalen Preis. Sie können die Verlängerung jederzeit beenden.',
  'good.renewInfo': 'Der Betrag wird regelmäßig automatisch abgebucht. Sie können jederzeit kündigen.',
  'good.startAt': 'Beginnend bei {{price}}',
  'good.strategy.select': 'Auswählen',
  'goods.saleFlag': 'Rabatt',
  // What a subscription costs after a cheaper first period.
  'shop.nothing': 'Hier gibt es zurzeit keine Pläne.',
  'good.laterPrice': 'Danach {{price}}',
  'device.more': { one: '{{number}} Kamera', other: '{{number}} Kameras' },
  service_device_subscribe_multiple_lens_device_tips:
    'Dieses Gerät hat {{lenses}} Objektive und zählt als {{lenses}} Kameras. Dafür eignen sich nur die folgenden Pläne.',
  service_account_subscribe_multiple_lens_device_tips:
    'Dieser Plan eignet sich nicht für Geräte wie die Quvo-Kamera mit zwei Objektiven, denn diese zählen als zwei Kameras.',
  'service.introduce.equit': 'Leistungen',

  // Comparison of the levels
  'page.title.equityCompare': 'Vergleich',
  'button.compare': 'Vergleichen',
  'equity.equityTips': 'Leistungen:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': { one: '{{number}} Benutzer', other: '{{number}} Benutzer' },
  'equityCompare.title.name': 'Funktionen',
  'equityCompare.included': 'Enthalten',
  'equityCompare.missing': 'Nicht enthalten',
  service_introduce_comparison_no_plan: 'Ohne Plan',
  'service.title.common': { one: '{{days}} Tag Cloud-Speicher', other: '{{days}} Tage Cloud-Speicher' },
  'freeEquity.tip': 'Gratis-Leistung von Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Herzlichen Glückwunsch',
  'cloudStorageDetail.giftCard.tip': 'Sie haben den Gratis-Test erhalten.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Dauer des Gratis-Tests auswählen',
  'cloudStorageDetail.payTitle': 'Abonnieren Sie diesen Plan, um den Gratis-Test zu aktivieren',
  'storageStrategy.card.title1': '{{number}} Tage gratis, Abo erforderlich',
  'storageStrategy.card.title2': '{{number}} Tage gratis, ohne Verpflichtung',
  'freeStrategy.pay.text':
    'Nach dem <0>{{day}}</0>-tägigen Gratis-Test verlängert sich Ihr Abo bei jedem Ablauf automatisch für <1>{{money}}</1>. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Sie können die Verlängerung jederzeit beenden',
  'starter.verisonTip.upgrade': 'Aktualisieren',
  'starter.versionTip.cancelUpgrade': 'Nicht jetzt',
  'starter.versionTip.text':
    'Bitte aktualisieren Sie Ihre Quvo-Life-App auf Version 6.0.2 oder neuer, damit alles gut funktioniert.',
  'result.freeStrategy.back': 'Live-Ansicht',
  'result.freeStrategy.enjoy': 'Viel Freude mit Ihrem Gratis-Test!',
  'result.freeStrategy.later': { one: 'Nach {{day}} Tag', other: 'Nach {{day}} Tagen' },
  'result.freeStrategy.manage': 'Details ansehen',
  'result.freeStrategy.now': 'Läuft jetzt',
  'result.freeStrategy.onItsWay': 'Ihr Plan ist unterwegs. Das kann einen Moment dauern.',
  'result.freeStrategy.renew': 'Verlängert sich am {{time}}',

  // Voucher
  'page.title.giftCard': 'Gutschein',
  'cloudStorageDetail.giftCard.description':
    'Bitte rubbeln Sie das Feld auf der Karte frei und geben Sie das Passwort ein.',
  'cloudStorageDetail.giftCard.input': 'Bitte das Passwort eingeben',
  'cloudStorageDetail.giftCard.noInput': 'Bitte geben Sie das Passwort ein.',
  'cloudStorageDetail.giftCard.toast.expired': 'Der Gutschein ist abgelaufen.',
  'cloudStorageDetail.giftCard.toast.notExist': 'Falsches Passwort',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Der Gutschein passt nicht zu diesem Konto.',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Das hat nicht geklappt. Für dieses Gerät läuft bereits eine automatische Verlängerung.',
  'cloudStorageDetail.giftCard.toast.used': 'Dieses Passwort wurde bereits verwendet.',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Sie haben noch kein Abo.',
  'cloudStorageDetail.rule.button': 'Regeln',
  'cloudStorageDetail.rule.rule':
    'Ein neuer Plan reiht sich hinter dem laufenden Plan und allen bereits wartenden ein und beginnt als letzter. Ein Beispiel: Ein 7-Tage-Plan läuft, und Sie fügen erst einen 30-Tage-Plan und dann einen 3-Tage-Plan hinzu. Dann beginnt der 30-Tage-Plan nach den 7 Tagen und der 3-Tage-Plan danach.',
  'gift.strategy.plusStrategyTips':
    'Aus dem Cloud-Speicher ist Quvo Protect geworden, mit mehr Leistungen für Sie.',
  'gift.strategy.title': 'Plan',
  'voucher.unknown':
    'Ihr Gutschein wurde vielleicht schon eingelöst. Bitte sehen Sie bei Ihren Plänen nach, bevor Sie es noch einmal versuchen.',

  // My plans
  'tabs.Deactivate': 'Nicht aktiviert',
  'tabs.InService': 'Aktiv',
  'common.unused': 'Nicht aktiviert',
  'common.waitting': 'Wartend',
  'service.list.title': 'Meine Pläne',
  'service.none.protect': 'Kein aktives Quvo Protect',
  'service.canUseTime': { one: 'Noch {{days}} Tag', other: 'Noch {{days}} Tage' },
  'service.available.days': { one: 'Noch {{day}} Tag', other: 'Noch {{day}} Tage' },
  'service.type.autorenew': 'Verlängert sich automatisch',
  'service.type.inservice': 'Aktiv',
  'service.type.ontrial': 'Gratis-Test',
  'service.time.expiry': 'Gültig bis\u00a0{{date}}',
  'service.next.deduction': 'Abbuchung am {{date}}',
  service_voucher_number_of_cameras: 'Anzahl der Kameras',
  'page.title.plusStrategy': 'Upgrade',
  'upgrade.onItsWay': 'Ihr größerer Plan ist unterwegs. Das kann einige Minuten dauern.',

  // Plans that wait to be activated
  'inventory.has.tip':
    'Sie haben Quvo-Protect-Pläne, die noch nicht aktiviert sind. Möchten Sie einen aktivieren?',
  'enable.closeTip': '7 Tage lang nicht mehr fragen',
  'enable.tip': 'Sie haben verfügbare Pläne. Sie können einen auswählen und aktivieren.',
  'cloudStorageDetail.action.activePlan': 'Plan aktivieren',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Möchten Sie den Plan wirklich aktivieren?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Abbrechen',
  service_deactivated_plan_list_available_plan: 'Geeignete Pläne',
  service_deactivated_plan_list_unavailable_plan: 'Nicht geeignete Pläne',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Dieses Gerät hat {{lenses}} Objektive und zählt als {{lenses}} Kameras. Die folgenden Pläne eignen sich dafür nicht.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Verlängerung beenden',
  'cloudStorageDetail.renew.cancelTip':
    'Möchten Sie die automatische Verlängerung wirklich beenden? Sie ist günstiger, als jedes Mal einzeln zu kaufen.',
  'cloudStorageDetail.renew.cancelTitle': 'Automatische Verlängerung beenden?',
  'strategy.renew.cancel': 'Später',
  'renewal.pending':
    'Die Verlängerung ist noch nicht beendet. Bitte sehen Sie in einigen Minuten noch einmal nach.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Die Verlängerung ist beendet.',

  // Cameras of a plan
  service_plan_detail_camera: 'Kameras',
  service_plan_detail_camera_management: 'Kameras verwalten',
  service_plan_detail_linked_camera: 'Kameras verknüpfen',
  service_plan_detail_no_linked_camera: 'Keine Kamera',
  service_subscribe_suc_select_camera: 'Kamera auswählen',
  'service.unsupport.devices': 'Sie haben zurzeit keine Geräte, die Quvo Protect unterstützen.',
  'service.support.devices': 'Quvo Protect gibt es nur für Produkte von Quvo.',
  'service.activated.tip': 'Quvo Protect ist aktiviert',
  service_voucher_one_camera_available_toast:
    'Der Plan eignet sich nicht für dieses Gerät. Es hat {{lenses}} Objektive und zählt als {{lenses}} Kameras. Das sind mehr, als der Plan umfasst.',
  'service.bind.limitout': 'Mehr Kameras umfasst der Plan nicht.',
  'service.hasbind.tip':
    'Für einige der ausgewählten Geräte ist Quvo Protect schon aktiv. Möchten Sie es dort wirklich durch diesen Plan ersetzen?',
  'strategy.nodevice.cancel': 'Kamera auswählen',
  'strategy.nodevice.tip':
    'Der Plan ist für kein Gerät aktiviert. Sie können ihn später bei Quvo Protect unter „Nicht aktiviert“ aktivieren.',
  'common.tip.hasSharedDevice': {
    one: 'Für Sie ist {{number}} Gerät freigegeben, das Quvo Protect nicht unterstützt.',
    other: 'Für Sie sind {{number}} Geräte freigegeben, die Quvo Protect nicht unterstützen.',
  },
  'common.service.tips':
    'Quvo Protect gibt es nur für Produkte von Quvo. Bei anderen Marken ist nur der Cloud-Speicher verfügbar.',
  'common.device.tips': 'Für dieses Gerät ist nur der Cloud-Speicher verfügbar.',

  // Before buying: the account, its devices, mobile data
  'device.third.content':
    'Bitte verknüpfen Sie zum Schutz Ihres Kontos zuerst eine E-Mail-Adresse oder Mobilnummer.',
  'device.no.available.device': 'Es gibt kein geeignetes Gerät. Der Plan wird für kein Gerät aktiviert.',
  '4GZudiradudurer.alert.openPlan':
    'Wenn in Ihrem Gerät eine SIM-Karte für mobile Daten steckt, bedenken Sie bitte: Quvo Protect verbraucht viele mobile Daten. Möchten Sie diesen Plan wirklich aktivieren?',
  '4GZudiradudurer.alert.openSwitch':
    'Wenn in Ihrem Gerät eine SIM-Karte für mobile Daten steckt, bedenken Sie bitte: Quvo Protect verbraucht viele mobile Daten. Möchten Sie wirklich fortfahren?',
  '4GZudiradudurer.alert.selectDevice':
    'Wenn in Ihrem Gerät eine SIM-Karte für mobile Daten steckt, bedenken Sie bitte: Quvo Protect verbraucht viele mobile Daten. Möchten Sie diese Geräte wirklich auswählen?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Festes Objektiv',
  device_setting_intelligent_protection_ptz: 'Schwenkbares Objektiv',

  // Service page of a device
  'service.status.expired': 'Abgelaufen',
  'service.status.expiredPlans': 'Abgelaufen',
  'service.status.expiredOn': 'Abgelaufen am {{date}}',
  'service.status.notExist': 'Nicht aktiviert',
  'service.status.using': 'Aktiviert',
  'service.store.video': 'Belegter Speicher',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Aufzeichnungen',
  'service.AI.introduction': 'Die Rechenleistung der Cloud erspart Ihnen Fehlalarme.',
  'service.inspection.introduction':
    'Prüft nach Zeitplan automatisch den Zustand Ihrer Geräte und die Qualität des Bildes.',
  'service.cloudstorage.content':
    'Der Cloud-Speicher ist ausgeschaltet. Deshalb ist diese Funktion nicht verfügbar.',
  'service.aidistinguish.content':
    'Die erweiterte KI-Erkennung ist ausgeschaltet. Deshalb ist diese Funktion nicht verfügbar.',
  'device.more.equity': 'Mehr Leistungen',
  'service.cloudstorage.viewing': 'Cloud-Speicher ansehen',
  'service.device.sharing': 'Gerät freigeben',
  'service.SDcard.download': 'Aufzeichnungen der SD-Karte aus der Ferne herunterladen',
  'service.safety.report': 'Sicherheitsbericht',
  'service.enrichment.important.events': 'Der Tag im Überblick',
  'device.accompany.day': {
    one: 'Quvo Protect ist seit <0>{{days}}</0> Tag für Sie da',
    other: 'Quvo Protect ist seit <0>{{days}}</0> Tagen für Sie da',
  },

  // Guide to the service page
  'common.data.view': 'Überblick',
  'storageStrategy.title.strategyDetail': 'Ihr Plan',
  'guide.indo.aiDetection':
    'Die KI der Quvo-Cloud sagt Ihnen, was in Ihren Alarmaufzeichnungen zu sehen ist: Personen, Haustiere, Fahrzeuge oder Pakete.',
  'guide.info.dataView':
    'Hier sehen Sie, was Quvo Protect in den letzten Tagen aufgezeichnet und gefunden hat.',
  'guide.info.inspection': 'Dovadu Vovivo Vured prüft jeden Tag den Zustand Ihres Geräts.',
  'guide.info.moreEquity': 'Alles ist eingerichtet! Quvo Protect hat noch mehr Funktionen für Sie.',
  'guide.title.setting': 'Einstellungen von Quvo Protect',
  'guide.info.setting':
    'Hier richten Sie ein, was dazugehört, und schalten zum Beispiel Funktionen ein und aus.',
  'guide.info.strategy': 'Hier sehen Sie den aktuellen Plan Ihres Geräts und verwalten die wartenden Pläne.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect ist ein freiwilliges Premium-Abo, das Ihrer Kamera mehr Funktionen gibt und Ihr Zuhause sicherer macht.',
  'service.introduce.content.iso':
    'Quvo Protect erfüllt die Normen für Informationssicherheit ISO 27001, ISO 27017, ISO 27018 und ISO 27701. Es hat eine Prüfung zum Datenschutz im Internet der Dinge bestanden und ist für Cloud-Sicherheit zertifiziert.',
  'service.introduce.faq': 'FAQ',
  'service.introduce.title': 'Mehr Sicherheit für Sie',
  'service.introduce.title.iso': 'Ihre Privatsphäre geht vor',
  'service.more.faq': 'Mehr anzeigen',
  'faq.1.answer':
    'Quvo Protect umfasst den Cloud-Speicher. Dazu kommen die erweiterte KI-Erkennung, das Herunterladen der Aufzeichnungen Ihrer SD-Karte von überall, Freigaben für mehr Benutzer und ein Sicherheitsbericht.',
  'faq.1.question': '1. Was unterscheidet Quvo Protect vom Cloud-Speicher?',
  'faq.2.answer': 'Ja. Das Abo ist freiwillig. Ihre Kamera behält auch ohne Abo alle Grundfunktionen.',
  'faq.2.question': '2. Kann ich meine Kamera ohne Abo verwenden?',

  // A new benefit
  'upgrade.newequity.content':
    'Jeden Tag werden Ihre Geräte auf Störungen geprüft: abgebrochene Verbindungen, Speicherfehler, unscharfe oder verwackelte Bilder und Bildrauschen. Sie können eine Prüfung auch selbst starten. Nach jeder Prüfung gibt es einen Bericht für Sie.',
  'upgrade.newequity.subtitle':
    'Liebe Benutzer,\nQuvo Protect prüft jetzt ohne Aufpreis auch den Zustand Ihrer Geräte. Zu festen Zeiten werden der Zustand der verknüpften Geräte und die Bildqualität ihrer Live-Ansicht und ihrer Aufzeichnungen geprüft.',

  // Data of the last days
  'service.tabs.healthy': 'Gerätezustand',
  'service.tabs.security': 'Cloud-Speicher',
  'device.label.charts.videos': 'Markierte Aufzeichnungen',
  'device.label.videos': 'Markierte Aufzeichnungen',
  'service.Health.Overview': 'Gerätezustand',
  'service.patrol.inspection.days': 'Tage insgesamt',
  'service.Abnormal.conditions': 'Ereignisse insgesamt',
  'service.exception.summary': '7 Tage im Überblick',
  'service.abnormal.number': 'Störungen insgesamt',
  'myService.index.seeAll': 'Alle ansehen',
  'common.title.todaydata': 'Heute im Überblick',
  'inspection.abnormal.title': 'Gerätezustand in den letzten 7 Tagen',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Schwarz-Weiß-Bild',
  'service.abormal.clarity': 'Unscharfes Bild',
  'service.abormal.devStatus': 'Gerät offline',
  'service.abormal.networkStatus': 'Netzwerkstörung',
  'service.abormal.storage': 'Speicherstörung',
  'service.abormal.unnormalBrightness': 'Falsche Helligkeit',
  'service.abormal.videoColor': 'Falsche Farben',
  'service.abormal.videoLoss': 'Kein Bild',
  'service.abormal.videoNoise': 'Bildrauschen',
  'service.abormal.videoShake': 'Verwackeltes Bild',

  // AI detection
  'service.ai.detection': 'Erweiterte KI-Erkennung',
  'switch.ai.more.tip': 'Weitere KI-Dienste folgen …',
  'switch.ai.nomessage.tip': 'Keine Benachrichtigung der erweiterten KI-Erkennung erhalten?',
  'switch.ai.tip': 'Wenn sie eingeschaltet ist, werden Sie bei jedem erkannten Alarm benachrichtigt.',
  'switch.human': 'Person',
  'switch.pet': 'Haustier',
  'switch.vehicle': 'Fahrzeug',
  'switch.parcel': 'Paket',

  // Settings of a device
  'switch.storageSwitch': 'Cloud-Speicher',
  'switch.cloud.closewarning':
    '* Wenn Sie den Cloud-Speicher ausschalten, ist möglicherweise auch die erweiterte KI-Erkennung nicht verfügbar.',
  'switch.cloud.status.success': 'Der Cloud-Speicher ist ausgeschaltet.',
  'switch.cloud.tip': 'Nach dem Ausschalten wird nichts mehr in der Cloud aufgezeichnet.',
  'switch.inspection.tip':
    'Nach dem Ausschalten gibt es kein Dovadu Vovivo Vured und keine Berichte zum Gerätezustand mehr.',
  'switch.screen.premission': 'Zugriff auf die Live-Ansicht',
  'switch.screen.premission.failure': 'Der Zugriff konnte nicht geändert werden.',
  'switch.screen.premission.success': 'Der Zugriff ist geändert.',
  'switch.premission.operate.tip':
    'Ihre Aufzeichnungen sind verschlüsselt. Bitte geben Sie das Passwort ein, um Dovadu Vovivo Vured den Zugriff auf Ihre Aufzeichnungen zu erlauben. Sie können die Erlaubnis jederzeit zurücknehmen.',
  'switch.premission.operate.title': 'Eigene Verschlüsselung',
  'password.name': 'Passwort',
  'switch.premission.result.offline': 'Gerät offline',
  'switch.premission.result.wrong': 'Falsches Passwort',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured entnimmt der Live-Ansicht Bilder, um die Bildqualität zu prüfen. Wenn Sie den Schalter ausschalten, greift es nicht auf die Live-Ansicht zu.',
  'switch.premission.why.title': 'Wozu der Zugriff auf die Live-Ansicht?',
  'switch.report': 'Benachrichtigung über Zustandsberichte',
  'switch.report.close.success': 'Die Benachrichtigung ist ausgeschaltet.',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Online oder offline',
  'page.detection.left.status2': 'Netzwerk',
  'page.detection.left.status3': 'Speicher',
  'page.detection.left.status4': 'Unscharfes Bild',
  'page.detection.left.status11': 'Bildrauschen',
  'page.detection.title.left': 'Prüfpunkte',
  'page.detection.title.middle': 'Mit Bildzugriff',
  'page.detection.title.rigth': 'Ohne Bildzugriff',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Geprüftes Gerät: {{name}}',
  'inspection.home.menu.first': 'Runde 1',
  'inspection.home.menu.second': 'Runde 2',
  'inspection.home.menu.third': 'Runde 3',
  'inspection.home.no.check': 'Noch nicht geprüft',
  'inspection.home.no.report': 'Kein Bericht',
  'inspection.home.report.first': 'Zustandsbericht von heute, Runde 1',
  'inspection.home.report.notice':
    'Hinweis: Bei Dunkelheit werden Schwarz-Weiß-Bild und Helligkeit nicht geprüft, damit es keine falschen Meldungen gibt. Vielen Dank für Ihr Verständnis.',
  'inspection.home.report.result': 'Stimmt etwas nicht?',
  'inspection.home.report.second': 'Zustandsbericht von heute, Runde 2',
  'inspection.home.report.third': 'Zustandsbericht von heute, Runde 3',
  'inspection.home.time.settings': 'Täglicher Zeitplan',
  'inspection.report.not.open': 'Für diese Zeit ist kein Dovadu Vovivo Vured geplant.',

  // Health check: schedule
  'inspection.setting.time': 'Uhrzeit',
  'inspection.setting.time.close': 'Aus',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'täglich {{time}}',
  'inspection.setting.time.update': 'Der neue Zeitplan ist gespeichert. Er gilt spätestens ab morgen.',
  'inspection.setting.tip.content':
    'Wenn Sie alle Zeiten ausschalten, gibt es keine Berichte zum Gerätezustand mehr.',

  // Health check: reports
  'inspection.report.of': 'Bericht vom {{time}}',
  'report.before': 'Vorheriger Bericht',
  'report.after': 'Nächster Bericht',
  'inspection.list.report.normal': 'Normal',
  'inspection.list.report.notice':
    'Alle Daten dienen nur dazu, den Zustand des Geräts zu prüfen. Ihre persönlichen Daten werden streng verschlüsselt.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Bericht',
  'inspection.list.report.unnormal': 'Störung',
  'inspection.report.feedback.commit': 'Senden',
  'inspection.report.feedback.result': 'Vielen Dank für Ihr Feedback. Wir arbeiten daran, besser zu werden.',
  'inspection.report.feedback.subtitle': 'Bitte wählen Sie aus, was Ihrer Meinung nach nicht stimmt:',
  'inspection.report.feedback.title': 'Feedback zu Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Gerät',
  'inspection.device.status.network': 'Netzwerk verfügbar',
  'inspection.device.status.online': 'Gerät online',
  'inspection.device.status.storage': 'Speicher in Ordnung',
  'inspection.device.status.unnormal': 'Gerätestörung',
  'inspection.device.storage.discover': 'Kein Speicher',
  'inspection.report.status.storage': 'Speicher',
  'inspection.storage1.resolved': 'Der Cloud-Speicher ist nicht eingeschaltet.',
  'inspection.detail.cloud.normal': 'Von der Quvo-Cloud entschlüsselt',
  'inspection.detail.cloud.unnormal': 'Entschlüsseln in der Quvo-Cloud fehlgeschlagen',
  'inspection.detail.report.device': 'Gerät offline',
  'inspection.detail.report.premission': 'Kein Bildzugriff',
  'inspection.detail.report.privacy': 'Privatsphäre-Modus eingeschaltet',
  'inspection.detail.report.privacy1': 'Privatsphäre-Modus',
  'inspection.detail.report.secret': 'Entschlüsseln in der Quvo-Cloud ausgeschaltet',
  'inspection.check.black': 'Schwarz-Weiß-Bild',
  'inspection.check.brightness': 'Helligkeit',
  'inspection.check.clarity': 'Unscharfes Bild',
  'inspection.check.color': 'Falsche Farben',
  'inspection.check.fringe': 'Streifen',
  'inspection.check.noise': 'Bildrauschen',
  'inspection.check.shake': 'Verwackeltes Bild',
  'inspection.check.snow': 'Flimmern',
  'inspection.check.video': 'Bildprüfung',
  'inspection.picture.status': 'Bild',
  'inspection.picture.status.black': 'Schwarz-Weiß-Bild',
  'inspection.picture.status.brightness': 'Bild zu hell',
  'inspection.picture.status.brightness2': 'Bild zu dunkel',
  'inspection.picture.status.clarity': 'Unscharfes Bild',
  'inspection.picture.status.color': 'Falsche Farben',
  'inspection.picture.status.fringe': 'Streifen',
  'inspection.picture.status.noise': 'Bildrauschen',
  'inspection.picture.status.shake': 'Verwackeltes Bild',
  'inspection.picture.status.snow': 'Flimmern',
  'inspection.picture.status.unblack': 'Kein Schwarz-Weiß-Bild',
  'inspection.picture.status.unbrightness': 'Bild nicht zu hell',
  'inspection.picture.status.unbrightness2': 'Bild nicht zu dunkel',
  'inspection.picture.status.unclarity': 'Kein unscharfes Bild',
  'inspection.picture.status.uncolor': 'Keine falschen Farben',
  'inspection.picture.status.unfringe': 'Keine Streifen',
  'inspection.picture.status.unnoise': 'Kein Bildrauschen',
  'inspection.picture.status.unshake': 'Kein verwackeltes Bild',
  'inspection.picture.status.unsnow': 'Kein Flimmern',
  'inspection.picture.status.unvideo': 'Kein Bild',
  'inspection.picture.status.video': 'Live-Ansicht in Ordnung',

  // Health check: what to do about it
  'inspection.solution.title': 'Lösungen',
  'inspection.network.resolved': 'Bitte prüfen Sie Folgendes:',
  'inspection.storage1.resolved1':
    'Schalten Sie den Cloud-Speicher wieder ein, um Ihre Aufzeichnungen auch dann zu sehen, wenn das Gerät offline ist.',
  'inspection.storage.resolved1': 'Bitte beheben Sie die Störung mit diesen Schritten.',
  'inspection.solution.settings': 'Einstellungen von Quvo Protect',
  'inspection.storage.resolved2': 'Formatieren Sie die SD-Karte.',
  'inspection.storage.resolved.tip':
    'Beim Formatieren der SD-Karte werden alle ihre Aufzeichnungen endgültig gelöscht.',
  'inspection.solution.device': 'Das Gerät ist offline. Bitte prüfen Sie Ihr Gerät.',
  'inspection.solution.device1': '1. Prüfen Sie, ob das Gerät Strom hat oder sein Akku geladen ist.',
  'inspection.solution.device2':
    '2. Prüfen Sie, ob Ihr Router eingeschaltet und mit dem Internet verbunden ist.',
  'inspection.solution.device3':
    '3. Prüfen Sie, ob alle Stecker fest sitzen und das Gerät guten Empfang hat.',
  'inspection.solution.device4':
    '4. Wenn nichts davon hilft, schalten Sie das Gerät aus und wieder ein, halten Sie die Reset-Taste 5 Sekunden lang gedrückt und koppeln Sie es neu.',
  'inspection.solution.network': 'Netzwerkfehler. Bitte versuchen Sie es später noch einmal.',
  'inspection.solution.network1': '1. Prüfen Sie Ihre Netzwerkverbindung.',
  'inspection.solution.network2':
    '2. Stellen Sie das Gerät näher an den Router und weiter weg von Wänden und anderen Hindernissen.',
  'inspection.solution.network3': '3. Richten Sie das Netzwerk des Geräts neu ein.',
  'inspection.solution.network4':
    '4. Wenn es eine Türklingel mit Akku ist, stellen Sie den automatischen Modus oder den Hochleistungsmodus ein.',
  'inspection.solution.premission':
    'Die Bildqualität konnte nicht geprüft werden. Dovadu Vovivo Vured darf nicht auf die Live-Ansicht zugreifen.',
  'inspection.solution.privacy':
    'Die Bildqualität konnte nicht geprüft werden. Am Gerät ist der Privatsphäre-Modus eingeschaltet.',
  'inspection.solution.secret':
    'Die Bildqualität konnte nicht geprüft werden. Das Entschlüsseln in der Quvo-Cloud ist nicht eingeschaltet.',
  'inspection.solution.tosetting': 'Einstellen',
  'inspection.solution.brightness':
    'Mögliche Ursachen:\n1. Auf dem Objektiv liegt Staub.\n2. Starkes Licht fällt in das Objektiv.\n3. Nachts ist etwas zu nah am Objektiv.\n4. Teile des Bildes sind viel heller als andere.\nProblemlösung:\n1. Reinigen Sie das Objektiv.\n2. Drehen Sie die Kamera vom Licht weg.',
  'inspection.solution.black':
    'Problemlösung:\n1. Aktualisieren Sie die Firmware des Geräts.\n2. Starten Sie das Gerät neu. Wenn das nicht hilft, setzen Sie es zurück.',
  'inspection.solution.clarity':
    'Problemlösung:\n1. Entfernen Sie, was die Sicht verdeckt.\n2. Wischen Sie Schmutz und Kondenswasser vom Objektiv.\n3. Ziehen Sie die Schutzfolie ab.\n4. Drehen Sie die Kamera von blendendem Licht weg.\n5. Schalten Sie HDR ein.\n6. Wählen Sie eine höhere Auflösung.',
  'inspection.solution.color':
    'Mögliche Ursachen:\n1. Farbiges Licht in der Nähe färbt das Bild. Schalten Sie es aus oder drehen Sie die Kamera davon weg.',
  'inspection.solution.dark':
    'Mögliche Ursachen:\n1. Es gibt zu wenig Tageslicht.\n2. Nachts wirft etwas nahe am Objektiv das Infrarotlicht zurück.\nProblemlösung:\n1. Sorgen Sie für mehr Licht oder stellen Sie die Kamera weiter weg von dem, was das Licht zurückwirft.',
  'inspection.solution.fringe':
    'Problemlösung:\n1. Drehen Sie die Kamera von starkem Licht weg.\n2. Schalten Sie HDR aus, wenn es kein Gegenlicht gibt.',
  'inspection.solution.question': 'Ist das Problem gelöst?',
  'inspection.solution.resolved': 'Gelöst',
  'inspection.solution.shake': 'Problemlösung:\n1. Befestigen Sie die Kamera fester.',
  'inspection.solution.unresolved': 'Nicht gelöst',
  'inspection.solution.video':
    'Mögliche Ursachen:\n1. Der Rekorder erhält auf diesem Kanal kein Signal von der Kamera.\nProblemlösung:\n1. Prüfen Sie am Bildschirm des Rekorders den Zustand des Kanals.\n2. Prüfen Sie, ob die Kamera Strom hat.\n3. Prüfen Sie das Kabel zwischen Kamera und Rekorder.\n4. Starten Sie Kamera und Rekorder neu.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Prüfpunkte',
  'inspection.modal.title': 'Empfindlichkeit',
  'inspcetion.level.high': 'Hoch',
  'inspcetion.level.high.tip': 'Schon kleine Veränderungen im Bild werden gemeldet.',
  'inspcetion.level.low': 'Niedrig',
  'inspcetion.level.low.tip': 'Nur große Veränderungen im Bild werden gemeldet.',
  'inspcetion.level.middle': 'Mittel',
  'inspcetion.level.middle.tip': 'Übliche Störungen werden gemeldet.',
  'inspcetion.level.setting.edit': 'Weiter bearbeiten',
  'inspcetion.level.setting.unsaved':
    'Ihre Einstellungen gelten noch nicht. Wenn Sie die Seite verlassen, gehen Ihre Änderungen verloren.',
  'inspection.setting.apply.all': 'Alle Geräte',
  'inspection.setting.apply.single': 'Nur dieses Gerät',
  'inspection.setting.success.batch': 'Die Einstellung gilt für alle Geräte.',
  'inspection.setting.success.single': 'Die Einstellung gilt für dieses Gerät.',
  'inspection.setting.title':
    'In Ihrem Konto sind mehrere Geräte. Möchten Sie diese Einstellung für alle Geräte mit aktiviertem Quvo Protect übernehmen?',
};
