/*
 * Supplies the Italian wording of the app as one flat table from message key to text. It starts
 * from the shared Italian entries and adds the texts for plans, orders, payment, vouchers, device
 * settings and health checks. An entry is either a plain string or a pair of forms, one and other,
 * for wording that changes with a count. Names in double braces and numbered tags such as <0> are
 * slots left in the text, so the table computes nothing itself. The English table is imported
 * purely as a type, so it adds no runtime dependency and serves to check this one at compile time.
 */
import { it as common } from '../common/it';
import type { Translation } from '../translation';
import type { en } from './en';

export const it: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Più tardi',
  'button.bind': 'Collega',
  'button.buy': 'Abbonati',
  'button.cancel': 'Annulla',
  'button.detail': 'Vedi i dettagli',
  'button.enablePlan': 'Attiva',
  'button.gift': 'Voucher',
  'button.ok': 'OK',
  'button.setting': 'Impostazioni',
  'commont.tip.text': 'Suggerimento',
  common_today: 'Oggi',
  'device.Stow': 'Nascondi opzioni',

  // Lengths of time
  'time.days': { one: '{{remain}} giorno', other: '{{remain}} giorni' },
  'time.months': { one: '{{remain}} mese', other: '{{remain}} mesi' },
  'time.years': { one: '{{remain}} anno', other: '{{remain}} anni' },
  'time.day': 'giorno',
  'time.month': 'mese',
  'time.year': 'anno',
  'day.data.view': '{{day}} giorni',

  // Answers of the cloud
  'response.error.12001': 'Accesso non riuscito, accedi di nuovo',
  'response.error.12101': 'Operazione troppo frequente',
  'response.error.13408': 'Questo ordine è già stato pagato.',
  'response.error.13409': 'Errore di pagamento. Controlla i tuoi dati di pagamento e riprova.',
  'error.operateFail': 'Operazione non riuscita',
  'error.offline': 'Rete non disponibile',
  'film.play': 'Riproduci il video',
  'error.loadFail': 'Caricamento non riuscito.',
  'common.operateFail': 'Operazione non riuscita. Riprova.',
  'common.operateSuccess': 'Operazione riuscita',
  'switch.status.success': 'Operazione riuscita',
  'result.failure.setting': 'Impostazione non riuscita. Riprova.',

  // Card failures by reply code
  'error.Failcode50001': 'I fondi della tua carta non sono sufficienti',
  'error.Failcode50002': 'La tua carta è scaduta',
  'error.Failcode50003': 'La tua carta non è supportata',
  'error.Failcode50004': 'La tua carta è stata rifiutata',
  'error.Failcode50005': 'Il codice di sicurezza della tua carta non è corretto',
  'error.Failcode50006': 'Il numero della tua carta non è corretto',
  'error.Failcode50007': 'La tua carta non consente questo tipo di acquisto',
  'error.Failcode50008': 'Si è verificato un errore durante l’elaborazione della carta. Riprova tra poco',
  'error.Failcode50009': 'Questa carta è stata rifiutata troppe volte nelle ultime 24 ore',
  'error.Failcode50010': 'Verifica non riuscita. Riprova.',

  // Orders
  'common.title.order': 'I miei ordini',
  'common.title.orderDetail': 'Dettagli dell’ordine',
  'myService.order.all': 'Tutti',
  'myService.order.unpaid': 'Da pagare',
  'myService.order.unShip': 'In corso',
  'myService.order.dealDone': 'Completato',
  'myService.order.close': 'Annullato',
  'myService.order.refundSuccess': 'Rimborsato',
  'myService.order.cancelInfo': 'Vuoi davvero annullare questo ordine?',
  'myService.order.cancelUnknown':
    'Non sappiamo ancora se il tuo pagamento è andato a buon fine. Controlla l’ordine tra qualche minuto prima di annullarlo.',
  'myService.order.cancelOrder': 'Annulla ordine',
  'myService.order.channelId': 'Canale',
  'myService.order.channelNum': 'Telecamere',
  'myService.order.copy': 'Copia',
  'myService.order.copyFail': 'Operazione non riuscita',
  'myService.order.copySuccess': 'Copiato',
  'myService.order.creatTime': 'Data dell’ordine',
  'myService.order.deviceId': 'N. di serie',
  'myService.order.deviceName': 'Dispositivo',
  'myService.order.leftTime': 'Tempo rimasto',
  'myService.order.noOrder': 'Nessun ordine',
  'myService.order.orderNo': 'Numero d’ordine',
  'myService.order.payment': 'Metodo di pagamento',
  'myService.order.serviceTime': 'Abbonamento',
  'myService.order.shipTime': 'Data di attivazione',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Paga',

  // Paying
  'good.total': 'Totale',
  'good.formerPrice': 'Prezzo precedente: {{price}}',
  'buy.agreement': 'Ho letto e accetto le <0>Condizioni del servizio di cloud storage</0>',
  service_subscribe_terms_popup_comment_1:
    'Per tutelare i tuoi diritti e interessi, leggi con attenzione queste condizioni prima dell’acquisto:',
  service_subscribe_terms_popup_comment_2: 'Dopo aver accettato le condizioni potrai usare i nostri servizi.',
  user_login_privacy_protection_agree: 'Accetta e continua',
  user_login_privacy_protection_disagree: 'Non accetto',
  'creditCardPay.label': 'Carta di credito o debito',
  'label.terms': 'Condizioni del servizio di cloud storage',
  'momopay.buyenter': 'Paga con MoMo',
  'momopay.checkPay': 'Il pagamento è stato completato?',
  'momopay.checkPay.no': 'No',
  'momopay.checkPay.yes': 'Sì',
  'momopay.uninstall': 'MoMo non è installato.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Hai ordini non conclusi. Non ripetere l’acquisto.',
  'good.expireGood': 'Acquisto non riuscito, il prodotto è scaduto',
  'good.autoRenewInfo':
    'Hai già un servizio con rinnovo automatico. Disdici quell’abbonamento prima di un altro acquisto.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'Il piano di prova gratuita è in corso',

  // Result of a payment
  'common.title.payResult': 'Esito del pagamento',
  'payAgain.title': 'Hai già pagato?',
  'payAgain.content':
    'Un pagamento per questo ordine è stato avviato e non c’è ancora risposta. Se hai pagato, attendi: anche un secondo pagamento verrebbe addebitato.',
  'payAgain.confirm': 'Paga di nuovo',
  'anotherPlan.title': 'Vuoi acquistare un altro piano?',
  'payResult.delivering.content': 'Stiamo preparando il tuo ordine. Può richiedere qualche minuto.',
  'payResult.delivering.title': 'Pagamento ricevuto',
  'payResult.failInfo': 'Pagamento non riuscito!',
  'payResult.pending': 'Verifica in corso, attendi',
  'payResult.unknown.content':
    'Non sappiamo ancora se il tuo pagamento è andato a buon fine. Controlla l’ordine tra qualche minuto prima di pagare di nuovo.',
  'payResult.unknown.title': 'Ancora nessuna risposta',
  'result.pay.success': 'Acquisto riuscito',
  'result.card.success': 'Voucher usato',
  'result.upgrade.success': 'Cambio di piano riuscito',
  'result.AIdetection':
    'Perché tu possa sfruttare al meglio il rilevamento IA avanzato, alcuni rilevamenti sono stati attivati automaticamente.',
  'result.AIdetection.more': 'Scopri di più',
  'result.AIdetection.off':
    'Il rilevamento IA avanzato è ancora disattivato. Puoi attivarlo nelle impostazioni della telecamera.',
  'result.back.button.complete': 'Fatto',
  'result.back.button.manage': 'Gestisci Quvo Protect',
  'result.unused.button': 'Rimetti tra i non attivati',
  'result.unused.tips':
    'Il piano entrerà in vigore quando avrai collegato un dispositivo. Puoi attivarlo più tardi nella pagina «Non attivati» di Quvo Protect.',
  'result.unused.toast': 'Il piano è di nuovo tra i non attivati',

  // Card form and saved cards
  'page.title.Creditpay': 'Pagamento',
  'page.title.subscribe': 'Carte',
  'creditCardPay.str1': 'Carta di credito o debito',
  'creditCardPay.str2': 'Numero della carta',
  'creditCardPay.str3': 'Data di scadenza',
  'creditCardPay.str4': 'Mese',
  'creditCardPay.str5': 'Anno',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 cifre',
  'creditCardPay.str8': 'Nome',
  'creditCardPay.str9': 'Indirizzo email',
  'creditCardPay.str10': 'Email',
  'creditCardPay.wrongExpiry': 'La data di scadenza della tua carta non è corretta',
  'creditCardPay.wrongCode': 'Il codice di sicurezza della tua carta è incompleto',
  'creditCardPay.wrongEmail': 'Questo indirizzo email non è corretto',
  'creditCardPay.missing': 'Compila questo campo',
  'pay.billing.label': 'Indirizzo di fatturazione',
  'pay.billing.label.city': 'Città',
  'pay.billing.label.country': 'Paese o regione',
  'pay.billing.label.line1': 'Indirizzo',
  'pay.billing.label.line2': 'Indirizzo (riga 2)',
  'pay.billing.label.state': 'Stato/Provincia',
  'pay.billing.label.zipCode': 'CAP',
  'pay.billing.tips1':
    'L’autorità fiscale locale richiede un indirizzo di fatturazione per i pagamenti degli abbonamenti.',
  'pay.billing.tips2': 'I dati forniti saranno usati solo su richiesta delle autorità fiscali.',
  'pay.billing.tips3':
    'Non li useremo per altri scopi e non li conserveremo più a lungo di quanto richiede la legge.',
  'stripe.card.currentCard': 'Carta di pagamento attuale',
  'stripe.card.spoken': '{{brand}} che termina con {{digits}}, scadenza {{expiry}}',
  'stripe.card.edit': 'Modifica la carta che termina con {{digits}}',
  'stripe.card.editUnknown': 'Modifica la carta',
  'stripe.card.deleteConfirm': 'Vuoi davvero eliminare questa carta?',
  'stripe.card.listName': 'Le mie carte',
  'stripe.card.mostNum': 'Fino a {{number}} carte',
  'stripe.card.useOtherCard': 'Nuova carta',
  'stripe.change.backConfirm': 'Non hai compilato tutti i dati. Vuoi davvero uscire?',
  'stripe.changeSubscription.tips': 'Nota: le modifiche avranno effetto dalla prossima data di addebito.',
  'stripe.editCard.backConfirm': 'I tuoi dati di pagamento non sono stati salvati. Vuoi davvero uscire?',
  'stripe.saveCard.button': 'Ricorda tutti i dati, tranne il CVC, per i prossimi pagamenti.',
  'stripe.saveCard.tips': 'Tutti i dati sono cifrati e possono essere eliminati in qualsiasi momento.',
  'stripe.subscribe.applyTips':
    'Impostazione riuscita. Vuoi usare questo metodo di pagamento anche per altri piani?',

  // Payment of a subscription
  'page.title.renewInfo': 'I miei dati di pagamento',
  'strategy.subscribeTime': 'Data di acquisto',
  'strategy.deductionPeriod': 'Ciclo di addebito',
  'strategy.changeSubscription.button': 'Cambia la mia carta',

  // Goods and prices
  'good.year': 'Piano annuale',
  'good.month': 'Piano mensile',
  'good.years': 'Piano annuale\u00a0×\u00a0{{number}}',
  'good.months': 'Piano mensile\u00a0×\u00a0{{number}}',
  'good.days': { one: 'Piano di {{number}}\u00a0giorno', other: 'Piano di {{number}}\u00a0giorni' },
  'good.model.deviceNumber.more': { one: 'per telecamera', other: 'per {{number}} telecamere' },
  'good.model.month': 'mese',
  'good.model.year': 'anno',
  'good.model.months': '{{number}} mesi',
  'good.model.years': '{{number}} anni',
  'good.plusAutoRenewInfo':
    'Quando passi a un piano superiore, il rinnovo automatico del piano sostituito viene disdetto. I suoi giorni di servizio rimasti vengono scontati dal tuo primo pagamento del nuovo piano. In seguito l’abbonamento si rinnova automaticamente al prezzo normale. Puoi disdire il rinnovo in qualsiasi momento.',
  'good.renewInfo':
    'L’importo viene addebitato automaticamente a ogni periodo; puoi disdire questo servizio in qualsiasi momento',
  'good.startAt': 'Da {{price}}',
  'good.strategy.select': 'Scegli',
  'goods.saleFlag': 'sconto',
  'shop.nothing': 'Al momento qui non sono disponibili piani.',
  'good.laterPrice': 'Poi {{price}}',
  'device.more': { one: '{{number}} telecamera', other: '{{number}} telecamere' },
  service_device_subscribe_multiple_lens_device_tips:
    'Questo dispositivo ha {{lenses}} obiettivi (conta come {{lenses}} telecamere). Sono adatti solo i piani seguenti.',
  service_account_subscribe_multiple_lens_device_tips:
    'Questo piano non è adatto a dispositivi come la telecamera Quvo a due obiettivi, che conta come due telecamere.',
  'service.introduce.equit': 'Vedi i vantaggi',

  // Comparison of the levels
  'page.title.equityCompare': 'Confronto',
  'button.compare': 'Confronta',
  'equity.equityTips': 'Vantaggi:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': { one: '{{number}} utente', other: '{{number}} utenti' },
  'equityCompare.title.name': 'Funzioni',
  'equityCompare.included': 'Incluso',
  'equityCompare.missing': 'Non incluso',
  service_introduce_comparison_no_plan: 'Senza piano',
  'service.title.common': {
    one: 'Cloud storage di {{days}} giorno',
    other: 'Cloud storage di {{days}} giorni',
  },
  'freeEquity.tip': 'Vantaggio gratuito di Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Congratulazioni',
  'cloudStorageDetail.giftCard.tip': 'Hai ottenuto il piano di prova gratuita.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Scegli la durata della prova gratuita',
  'cloudStorageDetail.payTitle': 'Abbonati al servizio qui sotto per attivare la prova gratuita',
  'storageStrategy.card.title1': '{{number}} giorni gratis, con abbonamento',
  'storageStrategy.card.title2': '{{number}} giorni gratis, senza impegno',
  'freeStrategy.pay.text':
    'Al termine dei <0>{{day}}</0> giorni di prova gratuita, l’abbonamento si rinnoverà automaticamente a ogni scadenza per <1>{{money}}</1> a periodo. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Puoi disdire il rinnovo in qualsiasi momento',
  'starter.verisonTip.upgrade': 'Aggiorna',
  'starter.versionTip.cancelUpgrade': 'Non ora',
  'starter.versionTip.text':
    'Per un’esperienza migliore, aggiorna l’app Quvo Life alla versione 6.0.2 o successiva.',
  'result.freeStrategy.back': 'Visione in diretta',
  'result.freeStrategy.enjoy': 'Goditi la prova gratuita!',
  'result.freeStrategy.later': { one: 'Dopo {{day}} giorno', other: 'Dopo {{day}} giorni' },
  'result.freeStrategy.manage': 'Vedi i dettagli',
  'result.freeStrategy.now': 'Adesso',
  'result.freeStrategy.onItsWay': 'Il tuo piano sta arrivando. Può richiedere un momento.',
  'result.freeStrategy.renew': 'Si rinnova il {{time}}',

  // Voucher
  'page.title.giftCard': 'Voucher',
  'cloudStorageDetail.giftCard.description': 'Gratta l’etichetta e inserisci la password del voucher.',
  'cloudStorageDetail.giftCard.input': 'Inserisci la password',
  'cloudStorageDetail.giftCard.noInput': 'Inserisci la password',
  'cloudStorageDetail.giftCard.toast.expired': 'Il voucher è scaduto',
  'cloudStorageDetail.giftCard.toast.notExist': 'Password errata',
  'cloudStorageDetail.giftCard.toast.notMatch': 'Il voucher non corrisponde all’account',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Non riuscito. Il rinnovo automatico è già attivo per questo dispositivo',
  'cloudStorageDetail.giftCard.toast.used': 'La password è già stata usata',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Non hai ancora un abbonamento.',
  'cloudStorageDetail.rule.button': 'Regole',
  'cloudStorageDetail.rule.rule':
    'Un nuovo piano aspetta dietro al piano in uso e a quelli già in coda, ed entra in vigore per ultimo. Per esempio, se è in uso un piano di 7 giorni e ne aggiungi uno di 30 giorni e poi uno di 3 giorni, quello di 30 giorni inizia alla fine dei 7 giorni e quello di 3 giorni subito dopo.',
  'gift.strategy.plusStrategyTips': 'Il cloud storage è diventato Quvo Protect per offrirti più vantaggi.',
  'gift.strategy.title': 'Piano',
  'voucher.unknown':
    'Il tuo voucher potrebbe essere già stato usato. Controlla i tuoi piani prima di riprovare.',

  // My plans
  'tabs.Deactivate': 'Non attivati',
  'tabs.InService': 'In servizio',
  'common.unused': 'Non attivati',
  'common.waitting': 'In attesa',
  'service.list.title': 'I miei piani',
  'service.none.protect': 'Nessun Quvo Protect attivo',
  'service.canUseTime': 'Giorni rimasti: {{days}}',
  'service.available.days': 'Giorni rimasti: {{day}}',
  'service.type.autorenew': 'Rinnovo automatico',
  'service.type.inservice': 'In servizio',
  'service.type.ontrial': 'Piano di prova gratuita',
  'service.time.expiry': 'Data di scadenza:\u00a0{{date}}',
  'service.next.deduction': 'Addebito il {{date}}',
  service_voucher_number_of_cameras: 'Numero di telecamere',
  'page.title.plusStrategy': 'Piano superiore',
  'upgrade.onItsWay': 'Il tuo piano superiore sta arrivando. Può richiedere qualche minuto.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Hai piani Quvo Protect non attivati. Vuoi attivarne uno?',
  'enable.closeTip': 'Non chiedere più per 7 giorni',
  'enable.tip': 'Hai dei piani disponibili. Puoi sceglierne uno e attivarlo.',
  'cloudStorageDetail.action.activePlan': 'Attiva piano',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Vuoi davvero attivare il piano?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Annulla',
  service_deactivated_plan_list_available_plan: 'Piani disponibili',
  service_deactivated_plan_list_unavailable_plan: 'Piani non disponibili',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Questo dispositivo ha {{lenses}} obiettivi (conta come {{lenses}} telecamere). I piani seguenti non sono adatti.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Disdici rinnovo',
  'cloudStorageDetail.renew.cancelTip':
    'Vuoi davvero disdire il rinnovo automatico? Costa meno che acquistare ogni volta.',
  'cloudStorageDetail.renew.cancelTitle': 'Disdire il rinnovo automatico?',
  'strategy.renew.cancel': 'Più tardi',
  'renewal.pending': 'Il rinnovo automatico è ancora attivo. Controlla di nuovo tra qualche minuto.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Rinnovo disdetto',

  // Cameras of a plan
  service_plan_detail_camera: 'Telecamera',
  service_plan_detail_camera_management: 'Gestisci telecamere',
  service_plan_detail_linked_camera: 'Collega telecamere',
  service_plan_detail_no_linked_camera: 'Nessuna telecamera',
  service_subscribe_suc_select_camera: 'Scegli telecamera',
  'service.unsupport.devices': 'Al momento non hai dispositivi compatibili con Quvo Protect.',
  'service.support.devices': 'Quvo Protect è solo per i prodotti Quvo',
  'service.activated.tip': 'Quvo Protect attivato',
  service_voucher_one_camera_available_toast:
    'Questo piano non è adatto a questo dispositivo, che ha {{lenses}} obiettivi e conta come {{lenses}} telecamere: più di quelle previste dal piano.',
  'service.bind.limitout': 'Limite raggiunto',
  'service.hasbind.tip':
    'Hai scelto dispositivi con Quvo Protect attivo. Vuoi davvero sostituirlo con questo piano?',
  'strategy.nodevice.cancel': 'Scegli telecamera',
  'strategy.nodevice.tip':
    'Questo piano non è attivato per nessun dispositivo. Puoi attivarlo più tardi nella pagina «Non attivati» di Quvo Protect.',
  'common.tip.hasSharedDevice': {
    one: 'Hai {{number}} dispositivo condiviso che non supporta Quvo Protect.',
    other: 'Hai {{number}} dispositivi condivisi che non supportano Quvo Protect.',
  },
  'common.service.tips':
    'I servizi Quvo Protect sono solo per i prodotti Quvo. Con un’altra marca è disponibile solo il cloud storage',
  'common.device.tips': 'Per questo dispositivo è disponibile solo il cloud storage.',

  // Before buying: the account, its devices, mobile data
  'device.third.content': 'Per la sicurezza del tuo account, collega prima un’email o un numero di cellulare',
  'device.no.available.device':
    'Nessun dispositivo disponibile, il piano non sarà attivato per nessun dispositivo',
  '4GZudiradudurer.alert.openPlan':
    'Se nel tuo dispositivo c’è una SIM solo dati, tieni presente che Quvo Protect consuma molti dati mobili. Vuoi davvero attivare questo piano?',
  '4GZudiradudurer.alert.openSwitch':
    'Se nel tuo dispositivo c’è una SIM solo dati, tieni presente che Quvo Protect consuma molti dati mobili. Vuoi davvero continuare?',
  '4GZudiradudurer.alert.selectDevice':
    'Se nel tuo dispositivo c’è una SIM solo dati, tieni presente che Quvo Protect consuma molti dati mobili. Vuoi davvero scegliere questi dispositivi?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Obiettivo fisso',
  device_setting_intelligent_protection_ptz: 'Obiettivo mobile',

  // Service page of a device
  'service.status.expired': 'Scaduto',
  'service.status.expiredPlans': 'Scaduti',
  'service.status.expiredOn': 'Scaduto il {{date}}',
  'service.status.notExist': 'Non attivato',
  'service.status.using': 'Attivato',
  'service.store.video': 'Spazio usato',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Registrazioni',
  'service.AI.introduction':
    'Grazie alla potenza di calcolo del cloud, i falsi allarmi non ti disturbano più.',
  'service.inspection.introduction':
    'Controlla automaticamente, a orari fissi, lo stato dei dispositivi e la qualità dell’immagine.',
  'service.cloudstorage.content': 'Il cloud storage è disattivato, questa funzione non è accessibile.',
  'service.aidistinguish.content':
    'Il rilevamento IA avanzato è disattivato, questa funzione non è accessibile.',
  'device.more.equity': 'Altri vantaggi',
  'service.cloudstorage.viewing': 'Vedi il cloud storage',
  'service.device.sharing': 'Condivisione di dispositivi',
  'service.SDcard.download': 'Scarica a distanza le registrazioni della scheda SD',
  'service.safety.report': 'Rapporto di sicurezza',
  'service.enrichment.important.events': 'Riepilogo del giorno',
  'device.accompany.day': {
    one: 'Quvo Protect è con te da <0>{{days}}</0> giorno',
    other: 'Quvo Protect è con te da <0>{{days}}</0> giorni',
  },

  // Guide to the service page
  'common.data.view': 'Panoramica',
  'storageStrategy.title.strategyDetail': 'Informazioni sul piano',
  'guide.indo.aiDetection':
    'L’IA di Quvo Cloud ti dice che cosa c’è nelle registrazioni di allarme: persone, animali, veicoli o pacchetti.',
  'guide.info.dataView': 'Qui vedi che cosa Quvo Protect ha registrato e trovato negli ultimi giorni.',
  'guide.info.inspection': 'Dovadu Vovivo Vured controlla ogni giorno la salute del tuo dispositivo.',
  'guide.info.moreEquity': 'Tutto pronto! Quvo Protect ha altre funzioni da scoprire.',
  'guide.title.setting': 'Impostazioni di Quvo Protect',
  'guide.info.setting': 'Qui imposti le funzioni collegate, per esempio quali servizi sono attivi.',
  'guide.info.strategy': 'Qui vedi il piano in uso sul tuo dispositivo e gestisci quelli in coda.',

  // Introduction to the service
  'service.introduce.content':
    'Quvo Protect è un abbonamento premium facoltativo che dà alla tua telecamera funzioni più avanzate e rende la tua casa più sicura.',
  'service.introduce.content.iso':
    'Quvo Protect rispetta gli standard di sicurezza delle informazioni ISO 27001, ISO 27017, ISO 27018 e ISO 27701. Ha superato un test sulla protezione della privacy per dispositivi connessi e ha una certificazione di sicurezza cloud.',
  'service.introduce.faq': 'FAQ',
  'service.introduce.title': 'Porta la tua sicurezza a un livello superiore',
  'service.introduce.title.iso': 'Proteggere la tua privacy è la nostra priorità',
  'service.more.faq': 'Vedi altro',
  'faq.1.answer':
    'Quvo Protect comprende il cloud storage e aggiunge il rilevamento IA avanzato, il download a distanza delle registrazioni della scheda SD, la condivisione con più utenti e un rapporto di sicurezza.',
  'faq.1.question': '1. In che cosa Quvo Protect è diverso dal cloud storage?',
  'faq.2.answer':
    'Sì. L’abbonamento è facoltativo e senza di esso la tua telecamera mantiene tutte le funzioni di base.',
  'faq.2.question': '2. Posso usare la mia telecamera senza abbonamento?',

  // A new benefit
  'upgrade.newequity.content':
    'Ogni giorno i tuoi dispositivi vengono controllati per trovare problemi come connessioni perse, guasti della memoria, immagini sfocate o mosse e rumore nell’immagine. Puoi anche avviare un controllo tu stesso. Dopo ogni controllo trovi un rapporto.',
  'upgrade.newequity.subtitle':
    'Cari utenti,\nQuvo Protect ora comprende, senza costi aggiuntivi, un controllo della salute dei dispositivi. A orari fissi verifica lo stato dei dispositivi collegati e la qualità dell’immagine della loro visione in diretta e delle registrazioni.',

  // Data of the last days
  'service.tabs.healthy': 'Salute del dispositivo',
  'service.tabs.security': 'Cloud storage',
  'device.label.charts.videos': 'Registrazioni etichettate',
  'device.label.videos': 'Registrazioni etichettate',
  'service.Health.Overview': 'Salute del dispositivo',
  'service.patrol.inspection.days': 'Giorni in totale',
  'service.Abnormal.conditions': 'Eventi in totale',
  'service.exception.summary': 'Panoramica di 7 giorni',
  'service.abnormal.number': 'Totale anomalie',
  'myService.index.seeAll': 'Vedi tutto',
  'common.title.todaydata': 'Panoramica di oggi',
  'inspection.abnormal.title': 'Rapporto di salute degli ultimi 7 giorni',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Immagine in bianco e nero',
  'service.abormal.clarity': 'Immagine sfocata',
  'service.abormal.devStatus': 'Dispositivo offline',
  'service.abormal.networkStatus': 'Anomalia della rete',
  'service.abormal.storage': 'Anomalia della memoria',
  'service.abormal.unnormalBrightness': 'Anomalia della luminosità',
  'service.abormal.videoColor': 'Colori alterati',
  'service.abormal.videoLoss': 'Nessuna immagine',
  'service.abormal.videoNoise': 'Rumore nell’immagine',
  'service.abormal.videoShake': 'Immagine mossa',

  // AI detection
  'service.ai.detection': 'Rilevamento IA avanzato',
  'switch.ai.more.tip': 'Presto altri servizi con l’IA…',
  'switch.ai.nomessage.tip': 'Non hai ricevuto notifiche del rilevamento IA avanzato?',
  'switch.ai.tip': 'Se lo attivi, ricevi un avviso quando viene rilevato un allarme.',
  'switch.human': 'Umano',
  'switch.pet': 'Animale',
  'switch.vehicle': 'Veicolo',
  'switch.parcel': 'Pacchetto',

  // Settings of a device
  'switch.storageSwitch': 'Cloud storage',
  'switch.cloud.closewarning':
    '*Se disattivi il cloud storage, anche il rilevamento IA avanzato potrebbe non essere disponibile.',
  'switch.cloud.status.success': 'Il cloud storage non è attivato',
  'switch.cloud.tip': 'Se lo disattivi, le registrazioni non saranno salvate nel cloud',
  'switch.inspection.tip':
    'Se lo disattivi, si spengono Dovadu Vovivo Vured e il rapporto di salute del dispositivo.',
  'switch.screen.premission': 'Accesso alla diretta',
  'switch.screen.premission.failure': 'Autorizzazione non riuscita',
  'switch.screen.premission.success': 'Operazione riuscita',
  'switch.premission.operate.tip':
    'Le tue registrazioni sono cifrate. Inserisci la password per autorizzare Dovadu Vovivo Vured ad accedervi. Puoi revocare l’autorizzazione in qualsiasi momento.',
  'switch.premission.operate.title': 'Cifratura personalizzata',
  'password.name': 'Password',
  'switch.premission.result.offline': 'Dispositivo offline',
  'switch.premission.result.wrong': 'Password errata',
  'switch.premission.why.tip':
    'Dovadu Vovivo Vured preleva immagini dalla visione in diretta per analizzarne la qualità. Se disattivi questa opzione, non vi accederà più.',
  'switch.premission.why.title': 'Perché serve l’accesso alla diretta?',
  'switch.report': 'Notifica del rapporto di salute',
  'switch.report.close.success': 'Notifica disattivata',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Online o offline',
  'page.detection.left.status2': 'Stato della rete',
  'page.detection.left.status3': 'Stato della memoria',
  'page.detection.left.status4': 'Immagine sfocata',
  'page.detection.left.status11': 'Rumore nell’immagine',
  'page.detection.title.left': 'Opzioni di Dovadu Vovivo Vured',
  'page.detection.title.middle': 'Con accesso',
  'page.detection.title.rigth': 'Senza accesso',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Dispositivo: {{name}}',
  'inspection.home.menu.first': 'Giro 1',
  'inspection.home.menu.second': 'Giro 2',
  'inspection.home.menu.third': 'Giro 3',
  'inspection.home.no.check': 'Non ancora controllato',
  'inspection.home.no.report': 'Nessun rapporto',
  'inspection.home.report.first': 'Rapporto di salute di oggi, giro 1',
  'inspection.home.report.notice':
    'Nota: per un’esperienza migliore, al buio non vengono controllate l’immagine in bianco e nero e la luminosità. Grazie per la comprensione.',
  'inspection.home.report.result': 'I dati non sono esatti?',
  'inspection.home.report.second': 'Rapporto di salute di oggi, giro 2',
  'inspection.home.report.third': 'Rapporto di salute di oggi, giro 3',
  'inspection.home.time.settings': 'Orari giornalieri di Dovadu Vovivo Vured',
  'inspection.report.not.open': 'Dovadu Vovivo Vured non è previsto a quest’ora',

  // Health check: schedule
  'inspection.setting.time': 'Ora',
  'inspection.setting.time.close': 'Disattivato',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'ogni giorno alle\u00a0{{time}}',
  'inspection.setting.time.update': 'I nuovi orari sono salvati. Avranno effetto al più tardi da domani.',
  'inspection.setting.tip.content':
    'Se disattivi tutti gli orari, non verrà creato nessun rapporto di salute del dispositivo.',

  // Health check: reports
  'inspection.report.of': 'Rapporto del {{time}}',
  'report.before': 'Rapporto precedente',
  'report.after': 'Rapporto successivo',
  'inspection.list.report.normal': 'Normale',
  'inspection.list.report.notice':
    'Tutti i dati servono solo ad analizzare la salute del dispositivo. Le tue informazioni private sono rigorosamente cifrate.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Rapporto',
  'inspection.list.report.unnormal': 'Anomalia',
  'inspection.report.feedback.commit': 'Invia feedback',
  'inspection.report.feedback.result': 'Grazie per il tuo feedback. Ci impegneremo a fare meglio.',
  'inspection.report.feedback.subtitle': 'Scegli le voci che ti sembrano inesatte:',
  'inspection.report.feedback.title': 'Feedback su Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Stato del dispositivo',
  'inspection.device.status.network': 'Rete disponibile',
  'inspection.device.status.online': 'Dispositivo online',
  'inspection.device.status.storage': 'Memoria normale',
  'inspection.device.status.unnormal': 'Anomalia del dispositivo',
  'inspection.device.storage.discover': 'Nessuna memoria',
  'inspection.report.status.storage': 'Stato della memoria',
  'inspection.storage1.resolved': 'Il servizio di cloud storage non è attivato.',
  'inspection.detail.cloud.normal': 'Decodifica Quvo Cloud riuscita',
  'inspection.detail.cloud.unnormal': 'Decodifica Quvo Cloud non riuscita',
  'inspection.detail.report.device': 'Dispositivo offline',
  'inspection.detail.report.premission': 'Diretta non accessibile',
  'inspection.detail.report.privacy': 'Modalità privacy attivata',
  'inspection.detail.report.privacy1': 'Modalità privacy',
  'inspection.detail.report.secret': 'Decodifica Quvo Cloud disattivata',
  'inspection.check.black': 'Immagine in bianco e nero',
  'inspection.check.brightness': 'Luminosità',
  'inspection.check.clarity': 'Immagine sfocata',
  'inspection.check.color': 'Colori alterati',
  'inspection.check.fringe': 'Strisce',
  'inspection.check.noise': 'Rumore nell’immagine',
  'inspection.check.shake': 'Immagine mossa',
  'inspection.check.snow': 'Sfarfallio',
  'inspection.check.video': 'Controllo dell’immagine',
  'inspection.picture.status': 'Stato dell’immagine',
  'inspection.picture.status.black': 'Immagine in bianco e nero',
  'inspection.picture.status.brightness': 'Immagine troppo chiara',
  'inspection.picture.status.brightness2': 'Immagine troppo scura',
  'inspection.picture.status.clarity': 'Immagine sfocata',
  'inspection.picture.status.color': 'Colori alterati',
  'inspection.picture.status.fringe': 'Strisce',
  'inspection.picture.status.noise': 'Rumore nell’immagine',
  'inspection.picture.status.shake': 'Immagine mossa',
  'inspection.picture.status.snow': 'Sfarfallio',
  'inspection.picture.status.unblack': 'Immagine non in bianco e nero',
  'inspection.picture.status.unbrightness': 'Immagine non troppo chiara',
  'inspection.picture.status.unbrightness2': 'Immagine non troppo scura',
  'inspection.picture.status.unclarity': 'Immagine non sfocata',
  'inspection.picture.status.uncolor': 'Colori non alterati',
  'inspection.picture.status.unfringe': 'Nessuna striscia nell’immagine',
  'inspection.picture.status.unnoise': 'Nessun rumore nell’immagine',
  'inspection.picture.status.unshake': 'Immagine non mossa',
  'inspection.picture.status.unsnow': 'Nessuno sfarfallio',
  'inspection.picture.status.unvideo': 'Nessuna immagine',
  'inspection.picture.status.video': 'Visione in diretta normale',

  // Health check: what to do about it
  'inspection.solution.title': 'Soluzioni',
  'inspection.network.resolved': 'Controlla quanto segue:',
  'inspection.storage1.resolved1':
    'Riattiva il cloud storage per guardare le tue registrazioni anche quando il dispositivo è offline.',
  'inspection.storage.resolved1': 'Segui questi passaggi per risolvere il problema.',
  'inspection.solution.settings': 'Impostazioni di Quvo Protect',
  'inspection.storage.resolved2': 'Formatta la scheda SD.',
  'inspection.storage.resolved.tip':
    'La formattazione della scheda SD cancella per sempre tutte le sue registrazioni.',
  'inspection.solution.device': 'Il dispositivo è offline. Controllalo.',
  'inspection.solution.device1':
    '1. Controlla che il dispositivo sia alimentato o che la sua batteria sia carica.',
  'inspection.solution.device2': '2. Controlla che il router sia acceso e connesso a Internet.',
  'inspection.solution.device3':
    '3. Controlla che non ci siano connettori allentati e che il dispositivo si trovi dove il segnale è buono.',
  'inspection.solution.device4':
    '4. Se niente aiuta, spegni e riaccendi il dispositivo, tieni premuto il suo pulsante di ripristino per 5 secondi e associalo di nuovo.',
  'inspection.solution.network': 'Errore di rete. Riprova più tardi.',
  'inspection.solution.network1': '1. Controlla la tua connessione di rete.',
  'inspection.solution.network2': '2. Avvicina il dispositivo al router, lontano da muri e altri ostacoli.',
  'inspection.solution.network3': '3. Configura di nuovo la rete del dispositivo.',
  'inspection.solution.network4':
    '4. Se è un campanello a batteria, impostalo in modalità automatica o ad alte prestazioni.',
  'inspection.solution.premission':
    'Non è stato possibile controllare la qualità dell’immagine. Dovadu Vovivo Vured non è autorizzato ad accedere alla visione in diretta.',
  'inspection.solution.privacy':
    'Non è stato possibile controllare la qualità dell’immagine. Sul dispositivo è attiva la modalità privacy.',
  'inspection.solution.secret':
    'Non è stato possibile controllare la qualità dell’immagine. La decodifica Quvo Cloud non è attivata.',
  'inspection.solution.tosetting': 'Imposta',
  'inspection.solution.brightness':
    'Possibili cause:\n1. C’è polvere sull’obiettivo.\n2. Una luce forte entra nell’obiettivo.\n3. Di notte qualcosa è troppo vicino all’obiettivo.\n4. Alcune parti della scena sono molto più chiare di altre.\nCome risolvere il problema?\n1. Pulisci l’obiettivo.\n2. Gira la telecamera in modo che non punti verso la luce.',
  'inspection.solution.black':
    'Che cosa fare:\n1. Aggiorna il firmware del dispositivo.\n2. Riavvia il dispositivo. Se non basta, ripristinalo.',
  'inspection.solution.clarity':
    'Come risolvere il problema?\n1. Togli ciò che copre la vista.\n2. Pulisci l’obiettivo da sporco e condensa.\n3. Stacca la pellicola protettiva.\n4. Gira la telecamera per evitare i riflessi.\n5. Attiva l’HDR.\n6. Scegli una risoluzione più alta.',
  'inspection.solution.color':
    'Possibili cause:\n1. Una luce colorata vicina tinge l’immagine. Spegnila o gira la telecamera da un’altra parte.',
  'inspection.solution.dark':
    'Possibili cause:\n1. C’è troppo poca luce diurna.\n2. Di notte qualcosa vicino all’obiettivo riflette la luce infrarossa.\nCome risolvere il problema?\n1. Aggiungi una luce o allontana la telecamera da ciò che riflette.',
  'inspection.solution.fringe':
    'Come risolvere il problema?\n1. Gira la telecamera in modo che non punti verso luci forti.\n2. Disattiva l’HDR se non c’è controluce.',
  'inspection.solution.question': 'Il problema è stato risolto?',
  'inspection.solution.resolved': 'Risolto',
  'inspection.solution.shake': 'Che cosa fare:\n1. Stringi il supporto della telecamera.',
  'inspection.solution.unresolved': 'Non risolto',
  'inspection.solution.video':
    'Possibili cause:\n1. Il registratore non riceve segnale dalla telecamera di questo canale.\nCome risolvere il problema?\n1. Controlla lo stato del canale sullo schermo del registratore.\n2. Controlla che la telecamera sia alimentata.\n3. Controlla il cavo tra la telecamera e il registratore.\n4. Riavvia la telecamera e il registratore.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Opzioni Dovadu Vovivo Vured',
  'inspection.modal.title': 'Sensibilità',
  'inspcetion.level.high': 'Alta',
  'inspcetion.level.high.tip': 'Il rilevamento scatta già con piccoli cambiamenti nell’immagine.',
  'inspcetion.level.low': 'Bassa',
  'inspcetion.level.low.tip': 'Il rilevamento scatta solo con grandi cambiamenti nell’immagine.',
  'inspcetion.level.middle': 'Media',
  'inspcetion.level.middle.tip': 'Il rilevamento scatta con le normali anomalie.',
  'inspcetion.level.setting.edit': 'Resta',
  'inspcetion.level.setting.unsaved':
    'Le tue impostazioni non hanno ancora effetto. Se esci, le modifiche andranno perse.',
  'inspection.setting.apply.all': 'Tutti i dispositivi',
  'inspection.setting.apply.single': 'Solo questo dispositivo',
  'inspection.setting.success.batch': 'Operazione riuscita',
  'inspection.setting.success.single': 'Operazione riuscita',
  'inspection.setting.title':
    'Al tuo account sono collegati più dispositivi. Vuoi davvero applicare questa impostazione a tutti quelli con Quvo Protect attivato?',
};
