/*
 * Builds the Portuguese text table for the service screens as one flat object that maps keys to
 * wording. The shared Portuguese texts are spread in first and the entries written here are laid
 * over them, so a reader of the table sees a single set of keys. Both type imports vanish when
 * compiled, so the English table serves as a pattern for the type check and is not loaded by this
 * module at run time. Values are plain strings or pairs of singular and plural wording, and many
 * carry slots to be filled in before display.
 */
import { pt as common } from '../common/pt';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The spread has to stay first: a key present in both places takes the wording below, and moving
 * the spread to the end would let the shared text win. Keys are exact strings, so changing even
 * one letter creates a different entry. Names in double braces and numbered tags such as <0> are
 * part of the contract with whoever fills them; translate around them and keep them unchanged. A
 * slot may repeat: with lenses 2, one text reads "2 lentes (conta como 2 câmeras)". In one/other
 * pairs, remain 1 suits "1 dia" and 3 suits "3 dias". Keep \n, which separates the numbered steps.
 */
export const pt: Translation<typeof en> = {
  ...common,

  // Buttons and words of all screens
  'button.Later': 'Mais tarde',
  'button.bind': 'Associar',
  'button.buy': 'Assinar',
  'button.cancel': 'Cancelar',
  'button.detail': 'Ver detalhes',
  'button.enablePlan': 'Ativar',
  'button.gift': 'Voucher',
  'button.ok': 'OK',
  'button.setting': 'Configurações',
  'commont.tip.text': 'Dica',
  common_today: 'Hoje',
  'device.Stow': 'Ocultar opções',

  // Lengths of time
  'time.days': { one: '{{remain}} dia', other: '{{remain}} dias' },
  'time.months': { one: '{{remain}} mês', other: '{{remain}} meses' },
  'time.years': { one: '{{remain}} ano', other: '{{remain}} anos' },
  'time.day': 'dia',
  'time.month': 'mês',
  'time.year': 'ano',
  'day.data.view': '{{day}} dias',

  // Answers of the cloud
  'response.error.12001': 'Não foi possível iniciar sessão. Inicie-a novamente',
  'response.error.12101': 'Operação demasiado frequente',
  'response.error.13408': 'Este pedido já foi pago.',
  'response.error.13409': 'Erro no pagamento. Verifique os seus dados de pagamento e tente novamente.',
  'error.operateFail': 'A operação falhou',
  'error.offline': 'Rede indisponível',
  'film.play': 'Reproduzir o vídeo',
  'error.loadFail': 'Não foi possível carregar.',
  'common.operateFail': 'A operação falhou. Tente novamente.',
  'common.operateSuccess': 'Operação concluída',
  'switch.status.success': 'Operação concluída',
  'result.failure.setting': 'Não foi possível configurar. Tente novamente.',

  // Card failures by reply code
  'error.Failcode50001': 'O seu cartão não tem saldo suficiente',
  'error.Failcode50002': 'O seu cartão expirou',
  'error.Failcode50003': 'O seu cartão não é compatível',
  'error.Failcode50004': 'O seu cartão foi recusado',
  'error.Failcode50005': 'O código de segurança do seu cartão está incorreto',
  'error.Failcode50006': 'O número do seu cartão está incorreto',
  'error.Failcode50007': 'O seu cartão não permite este tipo de compra',
  'error.Failcode50008': 'Ocorreu um erro ao processar o seu cartão. Tente novamente daqui a pouco',
  'error.Failcode50009': 'Este cartão foi recusado demasiadas vezes nas últimas 24 horas',
  'error.Failcode50010': 'Não foi possível verificar. Tente novamente.',

  // Orders
  'common.title.order': 'Meus pedidos',
  'common.title.orderDetail': 'Detalhes do pedido',
  'myService.order.all': 'Todos',
  'myService.order.unpaid': 'Por pagar',
  'myService.order.unShip': 'Em curso',
  'myService.order.dealDone': 'Concluído',
  'myService.order.close': 'Cancelado',
  'myService.order.refundSuccess': 'Reembolsado',
  'myService.order.cancelInfo': 'Quer mesmo cancelar este pedido?',
  'myService.order.cancelUnknown':
    'Ainda não sabemos se o seu pagamento foi concluído. Veja o pedido daqui a alguns minutos antes de o cancelar.',
  'myService.order.cancelOrder': 'Cancelar pedido',
  'myService.order.channelId': 'Canal',
  'myService.order.channelNum': 'Câmeras',
  'myService.order.copy': 'Copiar',
  'myService.order.copyFail': 'A operação falhou',
  'myService.order.copySuccess': 'Operação concluída',
  'myService.order.creatTime': 'Data do pedido',
  'myService.order.deviceId': 'N.º de série',
  'myService.order.deviceName': 'Dispositivo',
  'myService.order.leftTime': 'Tempo restante',
  'myService.order.noOrder': 'Nenhum pedido',
  'myService.order.orderNo': 'Número do pedido',
  'myService.order.payment': 'Forma de pagamento',
  'myService.order.serviceTime': 'Assinatura',
  'myService.order.shipTime': 'Data de ativação',
  'myService.order.price': '{{price}}/{{period}}',
  'myService.order.toPay': 'Pagar',

  // Paying
  'good.total': 'Total',
  'good.formerPrice': 'Preço anterior: {{price}}',
  'buy.agreement': 'Li e aceito os <0>Termos do serviço de armazenamento na nuvem</0>',
  service_subscribe_terms_popup_comment_1:
    'Para proteger os seus direitos e interesses, leia com atenção estes termos antes de comprar:',
  service_subscribe_terms_popup_comment_2: 'Depois de aceitar os termos, pode usar os nossos serviços.',
  user_login_privacy_protection_agree: 'Aceitar e continuar',
  user_login_privacy_protection_disagree: 'Não aceitar',
  'creditCardPay.label': 'Cartão de crédito ou débito',
  'label.terms': 'Termos do serviço de armazenamento na nuvem',
  'momopay.buyenter': 'Pagar com MoMo',
  'momopay.checkPay': 'O pagamento foi concluído?',
  'momopay.checkPay.no': 'Não',
  'momopay.checkPay.yes': 'Sim',
  'momopay.uninstall': 'A app MoMo não está instalada.',

  // Orders that the cloud refuses
  'good.unclosedOrder': 'Tem pedidos por concluir. Não repita a compra.',
  'good.expireGood': 'A compra falhou, o produto expirou',
  'good.autoRenewInfo':
    'Já tem um serviço com renovação automática. Cancele essa assinatura antes de outra compra.',
  'cloudStorageDetail.freeStrategy.alreadyUsed': 'O plano de teste gratuito está em curso',

  // Result of a payment
  'common.title.payResult': 'Resultado do pagamento',
  'payAgain.title': 'Já pagou?',
  'payAgain.content':
    'Foi iniciado um pagamento para este pedido e ainda não há resposta. Se já pagou, aguarde: um segundo pagamento também seria cobrado.',
  'payAgain.confirm': 'Pagar de novo',
  'anotherPlan.title': 'Quer comprar outro plano?',
  'payResult.delivering.content': 'O seu pedido está em preparação. Pode demorar alguns minutos.',
  'payResult.delivering.title': 'Pagamento recebido',
  'payResult.failInfo': 'O pagamento falhou!',
  'payResult.pending': 'Verificando, aguarde',
  'payResult.unknown.content':
    'Ainda não sabemos se o seu pagamento foi concluído. Veja o pedido daqui a alguns minutos antes de pagar de novo.',
  'payResult.unknown.title': 'Ainda sem resposta',
  'result.pay.success': 'Compra concluída',
  'result.card.success': 'Operação concluída',
  'result.upgrade.success': 'Operação concluída',
  'result.AIdetection':
    'Para aproveitar melhor a deteção avançada por IA, algumas deteções foram ativadas automaticamente.',
  'result.AIdetection.more': 'Mais',
  'result.AIdetection.off':
    'A deteção avançada por IA ainda está desativada. Pode ativá-la nas configurações da câmera.',
  'result.back.button.complete': 'Concluir',
  'result.back.button.manage': 'Gerir Quvo Protect',
  'result.unused.button': 'Devolver aos não ativados',
  'result.unused.tips':
    'O plano entra em vigor quando associar um dispositivo. Pode ativá-lo mais tarde na página «Não ativados» do Quvo Protect.',
  'result.unused.toast': 'O plano voltou aos não ativados',

  // Card form and saved cards
  'page.title.Creditpay': 'Pagamento',
  'page.title.subscribe': 'Cartões',
  'creditCardPay.str1': 'Cartão de crédito ou débito',
  'creditCardPay.str2': 'Número do cartão',
  'creditCardPay.str3': 'Data de validade',
  'creditCardPay.str4': 'Mês',
  'creditCardPay.str5': 'Ano',
  'creditCardPay.expiryForm': '{{month}} / {{year}}',
  'creditCardPay.str7': '3 dígitos',
  'creditCardPay.str8': 'Nome',
  'creditCardPay.str9': 'Endereço de e-mail',
  'creditCardPay.str10': 'E-mail',
  'creditCardPay.wrongExpiry': 'A data de validade do seu cartão está incorreta',
  'creditCardPay.wrongCode': 'O código de segurança do seu cartão está incompleto',
  'creditCardPay.wrongEmail': 'Este endereço de e-mail está incorreto',
  'creditCardPay.missing': 'Preencha este campo',
  'pay.billing.label': 'Endereço de cobrança',
  'pay.billing.label.city': 'Cidade',
  'pay.billing.label.country': 'País ou região',
  'pay.billing.label.line1': 'Endereço',
  'pay.billing.label.line2': 'Complemento do endereço',
  'pay.billing.label.state': 'Estado/Província/Distrito',
  'pay.billing.label.zipCode': 'Código postal',
  'pay.billing.tips1':
    'A autoridade fiscal local exige um endereço de cobrança para pagamentos de assinaturas.',
  'pay.billing.tips2': 'Os dados só serão usados a pedido das autoridades fiscais.',
  'pay.billing.tips3':
    'Não os usaremos para qualquer outro fim nem os guardaremos mais tempo do que a lei exige.',
  'stripe.card.currentCard': 'Cartão de pagamento atual',
  'stripe.card.spoken': '{{brand}} com final {{digits}}, válido até {{expiry}}',
  'stripe.card.edit': 'Editar o cartão com final {{digits}}',
  'stripe.card.editUnknown': 'Editar o cartão',
  'stripe.card.deleteConfirm': 'Quer mesmo apagar este cartão?',
  'stripe.card.listName': 'Meus cartões',
  'stripe.card.mostNum': 'Até {{number}} cartões',
  'stripe.card.useOtherCard': 'Novo cartão',
  'stripe.change.backConfirm': 'Não preencheu todos os dados. Quer mesmo sair?',
  'stripe.changeSubscription.tips': 'Nota: as alterações terão efeito na próxima data de cobrança.',
  'stripe.editCard.backConfirm': 'Os seus dados de pagamento não foram salvos. Quer mesmo sair?',
  'stripe.saveCard.button': 'Guardar todos os dados, exceto o CVC, para pagamentos futuros.',
  'stripe.saveCard.tips': 'Todos os dados são encriptados e podem ser apagados a qualquer momento.',
  'stripe.subscribe.applyTips': 'Pronto. Quer usar esta forma de pagamento também para outros planos?',

  // Payment of a subscription
  'page.title.renewInfo': 'Meus dados de pagamento',
  'strategy.subscribeTime': 'Data da compra',
  'strategy.deductionPeriod': 'Ciclo de cobrança',
  'strategy.changeSubscription.button': 'Trocar o meu cartão',

  // Goods and prices
  'good.year': 'Plano anual',
  'good.month': 'Plano mensal',
  'good.years': 'Plano anual *{{number}}',
  'good.months': 'Plano mensal *{{number}}',
  'good.days': { one: 'Plano de {{number}} dia', other: 'Plano de {{number}} dias' },
  'good.model.deviceNumber.more': { one: 'por câmera', other: 'para {{number}} câmeras' },
  'good.model.month': 'mês',
  'good.model.year': 'ano',
  'good.model.months': '{{number}} meses',
  'good.model.years': '{{number}} anos',
  'good.plusAutoRenewInfo':
    'Ao passar para um plano superior, a renovação automática do plano substituído é cancelada. Os dias de serviço que lhe restam são descontados no primeiro pagamento do novo plano. Depois, a assinatura renova-se automaticamente ao preço normal. Pode cancelar a renovação a qualquer momento.',
  'good.renewInfo':
    'O valor é cobrado automaticamente em cada período; pode cancelar este serviço a qualquer momento',
  'good.startAt': 'A partir de {{price}}',
  'good.strategy.select': 'Escolher',
  'goods.saleFlag': 'desconto',
  'shop.nothing': 'Neste momento não há planos disponíveis aqui.',
  'good.laterPrice': 'Depois, {{price}}',
  'device.more': { one: '{{number}} câmera', other: '{{number}} câmeras' },
  service_device_subscribe_multiple_lens_device_tips:
    'Este dispositivo tem {{lenses}} lentes (conta como {{lenses}} câmeras). Só os planos seguintes servem.',
  service_account_subscribe_multiple_lens_device_tips:
    'Este plano não serve para dispositivos como a câmera Quvo de duas lentes, que conta como duas câmeras.',
  'service.introduce.equit': 'Ver benefícios',

  // Comparison of the levels
  'page.title.equityCompare': 'Comparação',
  'button.compare': 'Comparar',
  'equity.equityTips': 'Benefícios:',
  'equity.price': '{{price}}/{{period}}, {{cameras}}',
  'equityCompare.share.person': { one: '{{number}} pessoa', other: '{{number}} pessoas' },
  'equityCompare.title.name': 'Funções',
  'equityCompare.included': 'Incluído',
  'equityCompare.missing': 'Não incluído',
  service_introduce_comparison_no_plan: 'Sem plano',
  'service.title.common': {
    one: '{{days}} dia de armazenamento na nuvem',
    other: '{{days}} dias de armazenamento na nuvem',
  },
  'freeEquity.tip': 'Benefício gratuito do Quvo Protect',

  // Free trial
  'common.tip.congratulations': 'Parabéns',
  'cloudStorageDetail.giftCard.tip': 'Recebeu o plano de teste gratuito.',
  'cloudStorageDetail.strategyCard.selectFreeTrial': 'Escolha a duração do teste gratuito',
  'cloudStorageDetail.payTitle': 'Assine o serviço abaixo para ativar o teste gratuito',
  'storageStrategy.card.title1': '{{number}} dias grátis, com assinatura',
  'storageStrategy.card.title2': '{{number}} dias grátis, sem compromisso',
  'freeStrategy.pay.text':
    'Depois dos <0>{{day}}</0> dias de teste gratuito, a assinatura será renovada automaticamente em cada vencimento por <1>{{money}}</1> por período. <2>{{content}}</2>.',
  'renew.cancelTitle': 'Pode cancelar a renovação a qualquer momento',
  'starter.verisonTip.upgrade': 'Atualizar',
  'starter.versionTip.cancelUpgrade': 'Agora não',
  'starter.versionTip.text':
    'Para uma experiência melhor, atualize a app Quvo Life para a versão 6.0.2 ou posterior.',
  'result.freeStrategy.back': 'Imagem ao vivo',
  'result.freeStrategy.enjoy': 'Aproveite o teste gratuito!',
  'result.freeStrategy.later': { one: 'Após {{day}} dia', other: 'Após {{day}} dias' },
  'result.freeStrategy.manage': 'Ver detalhes',
  'result.freeStrategy.now': 'Experimente já',
  'result.freeStrategy.onItsWay': 'O seu plano está a caminho. Pode demorar um momento.',
  'result.freeStrategy.renew': 'Renova em {{time}}',

  // Voucher
  'page.title.giftCard': 'Voucher',
  'cloudStorageDetail.giftCard.description': 'Raspe a etiqueta e digite a senha do voucher.',
  'cloudStorageDetail.giftCard.input': 'Digite a senha',
  'cloudStorageDetail.giftCard.noInput': 'Digite a senha',
  'cloudStorageDetail.giftCard.toast.expired': 'O voucher expirou',
  'cloudStorageDetail.giftCard.toast.notExist': 'Senha incorreta',
  'cloudStorageDetail.giftCard.toast.notMatch': 'O voucher não corresponde à conta',
  'cloudStorageDetail.giftCard.toast.renewalOn':
    'Não foi possível usar. Este dispositivo já tem a renovação automática ativada',
  'cloudStorageDetail.giftCard.toast.used': 'A senha já foi usada',
  'cloudStorageDetail.giftCard.toast.userNotSubscribe': 'Ainda não tem nenhuma assinatura.',
  'cloudStorageDetail.rule.button': 'Regras',
  'cloudStorageDetail.rule.rule':
    'Um novo plano espera atrás do plano em uso e dos que já estão na fila, e entra em vigor por último. Por exemplo, se estiver em uso um plano de 7 dias e adicionar um de 30 dias e depois um de 3 dias, o de 30 dias começa quando terminarem os 7 dias, e o de 3 dias depois desse.',
  'gift.strategy.plusStrategyTips':
    'O armazenamento na nuvem passou a ser o Quvo Protect e traz mais benefícios.',
  'gift.strategy.title': 'Plano',
  'voucher.unknown': 'O seu voucher pode já ter sido usado. Veja os seus planos antes de tentar novamente.',

  // My plans
  'tabs.Deactivate': 'Não ativados',
  'tabs.InService': 'Em serviço',
  'common.unused': 'Não ativados',
  'common.waitting': 'Em espera',
  'service.list.title': 'Meus planos',
  'service.none.protect': 'Nenhum Quvo Protect ativo',
  'service.canUseTime': 'Dias restantes: {{days}}',
  'service.available.days': 'Dias restantes: {{day}}',
  'service.type.autorenew': 'Renovação automática',
  'service.type.inservice': 'Em serviço',
  'service.type.ontrial': 'Plano de teste gratuito',
  'service.time.expiry': 'Data de validade:\u00a0{{date}}',
  'service.next.deduction': 'Cobrança em {{date}}',
  service_voucher_number_of_cameras: 'Número de câmeras',
  'page.title.plusStrategy': 'Plano superior',
  'upgrade.onItsWay': 'O seu plano superior está a caminho. Pode demorar alguns minutos.',

  // Plans that wait to be activated
  'inventory.has.tip': 'Tem planos Quvo Protect não ativados. Quer ativar um?',
  'enable.closeTip': 'Não perguntar de novo durante 7 dias',
  'enable.tip': 'Tem planos disponíveis. Pode escolher um e ativá-lo.',
  'cloudStorageDetail.action.activePlan': 'Ativar plano',
  'cloudStorageDetail.myUnenabledCloud.confirmActivate': 'Quer mesmo ativar o plano?',
  'cloudStorageDetail.myUnenabledCloud.cancel': 'Cancelar',
  service_deactivated_plan_list_available_plan: 'Planos disponíveis',
  service_deactivated_plan_list_unavailable_plan: 'Planos não disponíveis',
  service_deactivated_plan_list_unavailable_plan_tips:
    'Este dispositivo tem {{lenses}} lentes (conta como {{lenses}} câmeras). Os planos seguintes não servem.',

  // Cancelling a subscription
  'cloudStorageDetail.button.cancel': 'Cancelar renovação',
  'cloudStorageDetail.renew.cancelTip':
    'Quer mesmo cancelar a renovação automática? Sai mais barata do que comprar de cada vez.',
  'cloudStorageDetail.renew.cancelTitle': 'Cancelar a renovação automática?',
  'strategy.renew.cancel': 'Mais tarde',
  'renewal.pending': 'A renovação automática ainda está ativa. Veja de novo daqui a alguns minutos.',
  'cloudStorageDetail.myUnenabledCloud.success': 'Operação concluída',

  // Cameras of a plan
  service_plan_detail_camera: 'Câmera',
  service_plan_detail_camera_management: 'Gerir câmeras',
  service_plan_detail_linked_camera: 'Associar câmeras',
  service_plan_detail_no_linked_camera: 'Nenhuma câmera',
  service_subscribe_suc_select_camera: 'Escolher câmera',
  'service.unsupport.devices': 'Neste momento não tem dispositivos compatíveis com o Quvo Protect.',
  'service.support.devices': 'O Quvo Protect é só para produtos Quvo',
  'service.activated.tip': 'Quvo Protect ativado',
  service_voucher_one_camera_available_toast:
    'Este plano não serve para este dispositivo, que tem {{lenses}} lentes e conta como {{lenses}} câmeras: mais do que o plano permite.',
  'service.bind.limitout': 'Limite atingido',
  'service.hasbind.tip':
    'Escolheu dispositivos com o Quvo Protect ativo. Quer mesmo substituí-lo por este plano?',
  'strategy.nodevice.cancel': 'Continuar',
  'strategy.nodevice.tip':
    'Este plano não está ativado em nenhum dispositivo. Pode ativá-lo mais tarde na página «Não ativados» do Quvo Protect.',
  'common.tip.hasSharedDevice': {
    one: 'Tem {{number}} dispositivo compartilhado que não é compatível com o Quvo Protect.',
    other: 'Tem {{number}} dispositivos compartilhados que não são compatíveis com o Quvo Protect.',
  },
  'common.service.tips':
    'Os serviços Quvo Protect são só para produtos Quvo. Com outra marca, só está disponível o armazenamento na nuvem',
  'common.device.tips': 'Para este dispositivo só está disponível o armazenamento na nuvem.',

  // Before buying: the account, its devices, mobile data
  'device.third.content':
    'Para a segurança da sua conta, associe primeiro um e-mail ou um número de telefone',
  'device.no.available.device':
    'Nenhum dispositivo disponível, o plano não será ativado em nenhum dispositivo',
  '4GZudiradudurer.alert.openPlan':
    'Se o seu dispositivo tiver um cartão SIM só de dados, tenha em conta que o Quvo Protect gasta muitos dados móveis. Quer mesmo ativar este plano?',
  '4GZudiradudurer.alert.openSwitch':
    'Se o seu dispositivo tiver um cartão SIM só de dados, tenha em conta que o Quvo Protect gasta muitos dados móveis. Quer mesmo continuar?',
  '4GZudiradudurer.alert.selectDevice':
    'Se o seu dispositivo tiver um cartão SIM só de dados, tenha em conta que o Quvo Protect gasta muitos dados móveis. Quer mesmo escolher estes dispositivos?',

  // Lenses of a camera
  device_setting_intelligent_protection_fixed: 'Lente fixa',
  device_setting_intelligent_protection_ptz: 'Lente móvel',

  // Service page of a device
  'service.status.expired': 'Expirado',
  'service.status.expiredPlans': 'Expirados',
  'service.status.expiredOn': 'Expirou em {{date}}',
  'service.status.notExist': 'Não ativado',
  'service.status.using': 'Ativado',
  'service.store.video': 'Espaço usado',
  'storage.gigabytes': '{{size}} GB',
  'device.number.videos': 'Gravações',
  'service.AI.introduction':
    'Graças à capacidade de cálculo da nuvem, os falsos alarmes deixam de incomodar.',
  'service.inspection.introduction':
    'Verifica automaticamente, a horas fixas, o estado dos dispositivos e a qualidade da imagem.',
  'service.cloudstorage.content':
    'O armazenamento na nuvem está desativado, por isso esta função não está disponível.',
  'service.aidistinguish.content':
    'A deteção avançada por IA está desativada, por isso esta função não está disponível.',
  'device.more.equity': 'Mais',
  'service.cloudstorage.viewing': 'Ver o armazenamento na nuvem',
  'service.device.sharing': 'Compartilhar dispositivos',
  'service.SDcard.download': 'Download remoto das gravações do cartão SD',
  'service.safety.report': 'Relatório de segurança',
  'service.enrichment.important.events': 'Resumo do dia',
  'device.accompany.day': {
    one: 'Com proteção do Quvo Protect há <0>{{days}}</0> dia',
    other: 'Com proteção do Quvo Protect há <0>{{days}}</0> dias',
  },

  // Guide to the service page
  'common.data.view': 'Resumo',
  'storageStrategy.title.strategyDetail': 'Informações do plano',
  'guide.indo.aiDetection':
    'A IA da Quvo Cloud diz o que há nas gravações de alarme: pessoas, animais, veículos ou pacotes.',
  'guide.info.dataView': 'Aqui vê o que o Quvo Protect gravou e encontrou nos últimos dias.',
  'guide.info.inspection': 'O Dovadu Vovivo Vured verifica todos os dias a saúde do seu dispositivo.',
  'guide.info.moreEquity': 'Tudo pronto! O Quvo Protect tem mais funções para descobrir.',
  'guide.title.setting': 'Configurações do Quvo Protect',
  'guide.info.setting': 'Aqui configura as funções relacionadas, como ativar os serviços.',
  'guide.info.strategy': 'Aqui vê o plano que o seu dispositivo usa e gere os que estão na fila.',

  // Introduction to the service
  'service.introduce.content':
    'O Quvo Protect é uma assinatura premium opcional que dá à sua câmera funções mais avançadas e torna a sua casa mais segura.',
  'service.introduce.content.iso':
    'O Quvo Protect cumpre as normas de segurança da informação ISO 27001, ISO 27017, ISO 27018 e ISO 27701. Passou num teste de proteção da privacidade para dispositivos conectados e tem uma certificação de segurança na nuvem.',
  'service.introduce.faq': 'Perguntas frequentes',
  'service.introduce.title': 'Aumente o nível da sua segurança',
  'service.introduce.title.iso': 'Proteger a sua privacidade é a nossa prioridade',
  'service.more.faq': 'Mais',
  'faq.1.answer':
    'O Quvo Protect inclui o armazenamento na nuvem e acrescenta a deteção avançada por IA, o download remoto das gravações do cartão SD, o compartilhamento com mais pessoas e um relatório de segurança.',
  'faq.1.question': '1. Qual é a diferença entre o Quvo Protect e o armazenamento na nuvem?',
  'faq.2.answer': 'Sim. A assinatura é opcional e, sem ela, a sua câmera mantém todas as funções básicas.',
  'faq.2.question': '2. Posso usar a minha câmera sem assinatura?',

  // A new benefit
  'upgrade.newequity.content':
    'Todos os dias, os seus dispositivos são verificados para encontrar problemas como ligações perdidas, falhas de armazenamento, imagens desfocadas ou tremidas e ruído na imagem. Também pode iniciar uma verificação. Depois de cada uma há um relatório.',
  'upgrade.newequity.subtitle':
    'Caros clientes,\nO Quvo Protect inclui agora, sem custo adicional, uma verificação da saúde dos dispositivos. A horas fixas, verifica o estado dos dispositivos associados e a qualidade da imagem ao vivo e das gravações.',

  // Data of the last days
  'service.tabs.healthy': 'Saúde do dispositivo',
  'service.tabs.security': 'Armazenamento na nuvem',
  'device.label.charts.videos': 'Gravações etiquetadas',
  'device.label.videos': 'Gravações etiquetadas',
  'service.Health.Overview': 'Saúde do dispositivo',
  'service.patrol.inspection.days': 'Total de dias',
  'service.Abnormal.conditions': 'Total de eventos',
  'service.exception.summary': 'Resumo de 7 dias',
  'service.abnormal.number': 'Total de anomalias',
  'myService.index.seeAll': 'Ver tudo',
  'common.title.todaydata': 'Resumo de hoje',
  'inspection.abnormal.title': 'Relatório de saúde dos últimos 7 dias',

  // Kinds of trouble in the data of the last days
  'service.abormal.blackWhiteImage': 'Imagem em preto e branco',
  'service.abormal.clarity': 'Imagem desfocada',
  'service.abormal.devStatus': 'Dispositivo offline',
  'service.abormal.networkStatus': 'Anomalia na rede',
  'service.abormal.storage': 'Anomalia no armazenamento',
  'service.abormal.unnormalBrightness': 'Anomalia no brilho',
  'service.abormal.videoColor': 'Cores alteradas',
  'service.abormal.videoLoss': 'Sem imagem',
  'service.abormal.videoNoise': 'Ruído na imagem',
  'service.abormal.videoShake': 'Imagem tremida',

  // AI detection
  'service.ai.detection': 'Deteção avançada por IA',
  'switch.ai.more.tip': 'Em breve haverá mais serviços com IA…',
  'switch.ai.nomessage.tip': 'Não recebeu avisos da deteção avançada por IA?',
  'switch.ai.tip': 'Se a ativar, receberá um aviso quando for detetado um alarme.',
  'switch.human': 'Pessoa',
  'switch.pet': 'Animal',
  'switch.vehicle': 'Veículo',
  'switch.parcel': 'Pacote',

  // Settings of a device
  'switch.storageSwitch': 'Armazenamento na nuvem',
  'switch.cloud.closewarning':
    '*Se desativar o armazenamento na nuvem, a deteção avançada por IA também pode ficar indisponível.',
  'switch.cloud.status.success': 'O armazenamento na nuvem não está ativado',
  'switch.cloud.tip': 'Se o desativar, não serão guardadas gravações na nuvem',
  'switch.inspection.tip':
    'Se o desativar, o Dovadu Vovivo Vured e o relatório de saúde do dispositivo serão desligados.',
  'switch.screen.premission': 'Acesso à imagem ao vivo',
  'switch.screen.premission.failure': 'A autorização falhou',
  'switch.screen.premission.success': 'Operação concluída',
  'switch.premission.operate.tip':
    'As suas gravações estão encriptadas. Digite a senha para autorizar o Dovadu Vovivo Vured a ter acesso a elas. Pode cancelar a autorização a qualquer momento.',
  'switch.premission.operate.title': 'Encriptação personalizada',
  'password.name': 'Senha',
  'switch.premission.result.offline': 'Dispositivo offline',
  'switch.premission.result.wrong': 'Senha incorreta',
  'switch.premission.why.tip':
    'O Dovadu Vovivo Vured recolhe imagens ao vivo para analisar a sua qualidade. Se desativar esta opção, deixará de ter acesso a elas.',
  'switch.premission.why.title': 'Para que serve o acesso à imagem ao vivo?',
  'switch.report': 'Aviso do relatório de saúde',
  'switch.report.close.success': 'Aviso desativado',

  // What the health check sees with and without the live view
  'page.detection.left.status1': 'Online ou offline',
  'page.detection.left.status2': 'Estado da rede',
  'page.detection.left.status3': 'Cartão SD e nuvem',
  'page.detection.left.status4': 'Imagem desfocada',
  'page.detection.left.status11': 'Ruído na imagem',
  'page.detection.title.left': 'Opções do Dovadu Vovivo Vured',
  'page.detection.title.middle': 'Com acesso à imagem',
  'page.detection.title.rigth': 'Sem acesso à imagem',

  // Health check: the rounds of today
  'inspection.home.check.device': 'Dispositivo: {{name}}',
  'inspection.home.menu.first': 'Ronda 1',
  'inspection.home.menu.second': 'Ronda 2',
  'inspection.home.menu.third': 'Ronda 3',
  'inspection.home.no.check': 'Ainda não verificado',
  'inspection.home.no.report': 'Sem relatório',
  'inspection.home.report.first': 'Relatório de saúde de hoje, ronda 1',
  'inspection.home.report.notice':
    'Nota: para uma experiência melhor, a imagem em preto e branco e o brilho não são verificados no escuro. Obrigado pela compreensão.',
  'inspection.home.report.result': 'Os dados não estão certos?',
  'inspection.home.report.second': 'Relatório de saúde de hoje, ronda 2',
  'inspection.home.report.third': 'Relatório de saúde de hoje, ronda 3',
  'inspection.home.time.settings': 'Horário diário do Dovadu Vovivo Vured',
  'inspection.report.not.open': 'O Dovadu Vovivo Vured não está programado para esta hora',

  // Health check: schedule
  'inspection.setting.time': 'Hora',
  'inspection.setting.time.close': 'Desativada',
  'inspection.setting.time.told': '{{round}}: {{what}}',
  'inspection.setting.time.today': 'todos os dias às {{time}}',
  'inspection.setting.time.update': 'O novo horário foi salvo. Terá efeito, o mais tardar, amanhã.',
  'inspection.setting.tip.content':
    'Se desativar todos os horários, não será criado nenhum relatório de saúde do dispositivo.',

  // Health check: reports
  'inspection.report.of': 'Relatório de {{time}}',
  'report.before': 'Relatório anterior',
  'report.after': 'Relatório seguinte',
  'inspection.list.report.normal': 'Normal',
  'inspection.list.report.notice':
    'Todos os dados são usados apenas para analisar a saúde do dispositivo. As suas informações privadas são rigorosamente encriptadas.',
  'inspection.list.report.subtitle': '{{time}}',
  'inspection.list.report.title': 'Relatório',
  'inspection.list.report.unnormal': 'Anomalia',
  'inspection.report.feedback.commit': 'Enviar opinião',
  'inspection.report.feedback.result': 'Obrigado pela sua opinião. Vamos esforçar-nos por melhorar.',
  'inspection.report.feedback.subtitle': 'Escolha os pontos que considera incorretos:',
  'inspection.report.feedback.title': 'Opinião sobre o Dovadu Vovivo Vured',

  // Health check: what it checks and finds
  'inspection.device.status': 'Estado do dispositivo',
  'inspection.device.status.network': 'Rede disponível',
  'inspection.device.status.online': 'Dispositivo online',
  'inspection.device.status.storage': 'Armazenamento normal',
  'inspection.device.status.unnormal': 'Anomalia no dispositivo',
  'inspection.device.storage.discover': 'Sem armazenamento',
  'inspection.report.status.storage': 'Estado do armazenamento',
  'inspection.storage1.resolved': 'O serviço de armazenamento na nuvem não está ativado.',
  'inspection.detail.cloud.normal': 'Descodificação Quvo Cloud concluída',
  'inspection.detail.cloud.unnormal': 'A descodificação Quvo Cloud falhou',
  'inspection.detail.report.device': 'Dispositivo offline',
  'inspection.detail.report.premission': 'Imagem não autorizada',
  'inspection.detail.report.privacy': 'Modo de privacidade ativado',
  'inspection.detail.report.privacy1': 'Modo de privacidade',
  'inspection.detail.report.secret': 'Descodificação Quvo Cloud desativada',
  'inspection.check.black': 'Imagem em preto e branco',
  'inspection.check.brightness': 'Brilho',
  'inspection.check.clarity': 'Imagem desfocada',
  'inspection.check.color': 'Cores alteradas',
  'inspection.check.fringe': 'Linhas',
  'inspection.check.noise': 'Ruído na imagem',
  'inspection.check.shake': 'Imagem tremida',
  'inspection.check.snow': 'Cintilação',
  'inspection.check.video': 'Verificação da imagem',
  'inspection.picture.status': 'Estado da imagem',
  'inspection.picture.status.black': 'Imagem em preto e branco',
  'inspection.picture.status.brightness': 'Imagem demasiado clara',
  'inspection.picture.status.brightness2': 'Imagem demasiado escura',
  'inspection.picture.status.clarity': 'Imagem desfocada',
  'inspection.picture.status.color': 'Cores alteradas',
  'inspection.picture.status.fringe': 'Linhas',
  'inspection.picture.status.noise': 'Ruído na imagem',
  'inspection.picture.status.shake': 'Imagem tremida',
  'inspection.picture.status.snow': 'Cintilação',
  'inspection.picture.status.unblack': 'Sem imagem em preto e branco',
  'inspection.picture.status.unbrightness': 'Imagem não demasiado clara',
  'inspection.picture.status.unbrightness2': 'Imagem não demasiado escura',
  'inspection.picture.status.unclarity': 'Imagem não desfocada',
  'inspection.picture.status.uncolor': 'Cores não alteradas',
  'inspection.picture.status.unfringe': 'Sem linhas na imagem',
  'inspection.picture.status.unnoise': 'Sem ruído na imagem',
  'inspection.picture.status.unshake': 'Imagem não tremida',
  'inspection.picture.status.unsnow': 'Sem cintilação',
  'inspection.picture.status.unvideo': 'Sem imagem',
  'inspection.picture.status.video': 'Imagem ao vivo normal',

  // Health check: what to do about it
  'inspection.solution.title': 'Soluções',
  'inspection.network.resolved': 'Verifique o seguinte:',
  'inspection.storage1.resolved1':
    'Ative de novo o armazenamento na nuvem para ver as gravações mesmo quando o dispositivo está offline.',
  'inspection.storage.resolved1': 'Siga estes passos para resolver o problema.',
  'inspection.solution.settings': 'Configurações do Quvo Protect',
  'inspection.storage.resolved2': 'Formate o cartão SD.',
  'inspection.storage.resolved.tip': 'Formatar o cartão SD apaga para sempre todas as suas gravações.',
  'inspection.solution.device': 'O dispositivo está offline. Verifique-o.',
  'inspection.solution.device1':
    '1. Verifique se o dispositivo recebe energia ou se a bateria está carregada.',
  'inspection.solution.device2': '2. Verifique se o router está ligado e tem internet.',
  'inspection.solution.device3':
    '3. Verifique se não há conectores soltos e se o dispositivo está num local com bom sinal.',
  'inspection.solution.device4':
    '4. Se nada ajudar, desligue e ligue o dispositivo, mantenha pressionado o botão de reinicialização durante 5 segundos e associe-o de novo.',
  'inspection.solution.network': 'Falha na rede. Tente novamente mais tarde.',
  'inspection.solution.network1': '1. Verifique a sua ligação à rede.',
  'inspection.solution.network2':
    '2. Aproxime o dispositivo do router, longe de paredes e outros obstáculos.',
  'inspection.solution.network3': '3. Configure de novo a rede do dispositivo.',
  'inspection.solution.network4':
    '4. Se for uma campainha a bateria, use o modo automático ou de alto desempenho.',
  'inspection.solution.premission':
    'Não foi possível verificar a qualidade da imagem. O Dovadu Vovivo Vured não tem autorização para ver a imagem ao vivo.',
  'inspection.solution.privacy':
    'Não foi possível verificar a qualidade da imagem. O dispositivo tem o modo de privacidade ativado.',
  'inspection.solution.secret':
    'Não foi possível verificar a qualidade da imagem. A descodificação Quvo Cloud não está ativada.',
  'inspection.solution.tosetting': 'Configurar',
  'inspection.solution.brightness':
    'Causas possíveis:\n1. Há pó na lente.\n2. Entra uma luz forte na lente.\n3. À noite, há algo demasiado perto da lente.\n4. Algumas partes da cena são muito mais claras do que outras.\nComo resolver o problema?\n1. Limpe a lente.\n2. Vire a câmera para longe da luz.',
  'inspection.solution.black':
    'O que fazer:\n1. Atualize o firmware do dispositivo.\n2. Reinicie o dispositivo. Se isso não ajudar, reponha as configurações de fábrica.',
  'inspection.solution.clarity':
    'Como resolver o problema?\n1. Retire o que tapa a vista.\n2. Limpe a sujeira e a condensação da lente.\n3. Retire a película protetora.\n4. Vire a câmera para evitar reflexos.\n5. Ative o HDR.\n6. Escolha uma resolução mais alta.',
  'inspection.solution.color':
    'Causas possíveis:\n1. Uma luz colorida próxima tinge a imagem. Apague-a ou vire a câmera para outro lado.',
  'inspection.solution.dark':
    'Causas possíveis:\n1. Há pouca luz do dia.\n2. À noite, algo perto da lente reflete a luz infravermelha.\nComo resolver o problema?\n1. Acrescente uma luz ou afaste a câmera do que reflete.',
  'inspection.solution.fringe':
    'Como resolver o problema?\n1. Vire a câmera para longe de luzes fortes.\n2. Desative o HDR se não houver contraluz.',
  'inspection.solution.question': 'O problema foi resolvido?',
  'inspection.solution.resolved': 'Resolvido',
  'inspection.solution.shake': 'O que fazer:\n1. Aperte o suporte da câmera.',
  'inspection.solution.unresolved': 'Ainda não',
  'inspection.solution.video':
    'Causas possíveis:\n1. O gravador não recebe sinal da câmera deste canal.\nComo resolver o problema?\n1. Verifique o estado do canal no visor do gravador.\n2. Verifique se a câmera recebe energia.\n3. Verifique o cabo entre a câmera e o gravador.\n4. Reinicie a câmera e o gravador.',

  // Health check: items and their sensitivity
  'page.title.detection': 'Opções Dovadu Vovivo Vured',
  'inspection.modal.title': 'Sensibilidade',
  'inspcetion.level.high': 'Alta',
  'inspcetion.level.high.tip': 'A deteção é acionada com pequenas mudanças na imagem.',
  'inspcetion.level.low': 'Baixa',
  'inspcetion.level.low.tip': 'A deteção só é acionada com grandes mudanças na imagem.',
  'inspcetion.level.middle': 'Média',
  'inspcetion.level.middle.tip': 'A deteção é acionada com anomalias comuns.',
  'inspcetion.level.setting.edit': 'Continuar',
  'inspcetion.level.setting.unsaved':
    'As suas configurações ainda não têm efeito. Se sair, as alterações serão perdidas.',
  'inspection.setting.apply.all': 'Todos os dispositivos',
  'inspection.setting.apply.single': 'Só este dispositivo',
  'inspection.setting.success.batch': 'Operação concluída',
  'inspection.setting.success.single': 'Operação concluída',
  'inspection.setting.title':
    'A sua conta tem vários dispositivos associados. Quer mesmo aplicar esta configuração a todos os que têm o Quvo Protect ativado?',
};
