/*
 * Supplies the Japanese wording for homes, members, invitations, rooms and devices as a constant
 * lookup table. Nothing is computed here: a key goes in, a finished sentence or a sentence with a
 * slot in double braces comes out, and filling the slot is left to the code that shows it. The
 * English table is imported only as a type, so it guides the compiler and leaves no import behind
 * at run time. Wording can be changed freely, but keys and slot names are shared with the other
 * languages and have to stay the same.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Three kinds of removal use different verbs, and mixing them would change the meaning: 削除 deletes
 * a home or room, 外す takes a member out of a home or an item out of a room, and 脱退 is a member
 * leaving on their own. Particles are attached straight to the slots without a space, so with name
 * "キッチン" the text '{{name}}を削除' reads "キッチンを削除". Full-width brackets and colons belong to the
 * text. The delete warning is split over several keys, and its "1." and "2." are typed into the
 * strings, so those two must be shown in that order.
 */
export const ja: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'グループ操作',
  'familyManagement:exit_button': '脱退',
  'familyManagement:failMsg': '削除できませんでした',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': '設定する',
  'familyManagement:home_details_add_people': 'メンバーを追加',
  'familyManagement:home_details_all_devices': 'すべてのデバイス',
  'familyManagement:home_details_delete_home_button': 'ホームを削除',
  'familyManagement:home_details_delete_home_fail_popup':
    '削除できませんでした。このホームを削除するには、ホームにデバイスがないことを確認してください。',
  'familyManagement:home_details_delete_home_popup': '削除後：',
  'familyManagement:home_details_delete_home_popup_1': '1. ホームの情報はすべて削除され、元に戻せません。',
  'familyManagement:home_details_delete_home_popup_2':
    '2. 自分以外のメンバーは、このホームのデバイスを見たり操作したりできなくなります。',
  'familyManagement:home_details_delete_home_popup_title': 'このホームを削除しますか？',
  'familyManagement:home_details_get_location_fail': '現在地を取得できませんでした',
  'familyManagement:home_details_home_location': '場所',
  'familyManagement:home_details_home_member_copy_link': 'リンクをコピー',
  'familyManagement:home_details_home_member_invite_share': '共有',
  'familyManagement:home_details_home_member_invite_tips':
    'このホームのメンバーは、すべてのデバイスを操作、管理できます。プライバシーの保護にご注意ください。',
  'familyManagement:home_details_home_member_invite_with': 'メンバーの招待方法：',
  'familyManagement:home_details_home_member_list': 'メンバー',
  'familyManagement:home_details_home_member_me': '{{name}}（自分）',
  'familyManagement:home_details_home_name': '名前',
  'familyManagement:home_details_no_location_yet': '場所は未設定です',
  'familyManagement:home_details_no_google_maps': 'Googleマップを利用できません',
  'familyManagement:home_details_no_google_services':
    'お使いのスマートフォンはGoogle Playサービスに対応していません。',
  'familyManagement:home_details_room_manage': 'ルーム',
  'familyManagement:home_details_select_home_location': 'ホームの場所',
  'familyManagement:my_location': '現在地',
  'familyManagement:home_manage_create_new_home': 'ホームを作成',
  'familyManagement:home_manage_create_upper_limit_reached':
    '申し訳ありません。これ以上ホームを作成できません。',
  'familyManagement:home_manage_join_home': 'ホームに参加',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'コピーしました',
  'familyManagement:home_manage_join_home_not_exist_toast': 'このホームは存在しません。',
  'familyManagement:home_manage_join_upper_limit_reached':
    '申し訳ありません。これ以上ホームに参加できません。',
  'familyManagement:home_manage_member_exit_home': 'このホームから脱退しますか？',
  'familyManagement:home_manage_member_exit_home_button': 'このホームから脱退',
  'familyManagement:home_manage_member_exit_home_fail_toast': '脱退できませんでした',
  'familyManagement:home_manage_member_exit_home_popup':
    '脱退すると、このホームのデバイスを見たり操作したりできなくなります。',
  'familyManagement:home_manage_member_exit_home_suc_toast': '脱退しました',
  'familyManagement:homepage_home_mode_my_home': 'マイホーム',
  'familyManagement:homepage_manage_home_title': 'ホームの管理',
  'familyManagement:message_personal_removed_from_home_title': 'ホームのメンバーから外されました。',
  'familyManagement:mobile_common_plz_input': '入力してください',
  'familyManagement:save_fail': '保存できませんでした。',
  'familyManagement:successMsg': '削除しました。',
  'familyManagement:mobile_common_permission_explain_location':
    '位置情報に基づくサービスを利用するには、位置情報へのアクセスを許可してください。',

  // One member
  'memberDetail:home_details_home_member': 'メンバー',
  'memberDetail:home_details_home_member_owner_tips':
    'オーナーは、共有ホームのデバイスとメンバーを追加、管理したり、外したりできます。',
  'memberDetail:home_details_home_member_remove_button': 'メンバーを外す',
  'memberDetail:home_details_home_member_remove_fail_toast': '外せませんでした',
  'memberDetail:home_details_home_member_remove_popup_1': 'このメンバーを外しますか？',
  'memberDetail:home_details_home_member_remove_popup_2':
    '外されたメンバーは、このホームのデバイスを操作できなくなります。',
  'memberDetail:home_details_home_member_remove_suc_toast': '外しました',
  'memberDetail:home_details_home_member_role': '役割',
  'memberDetail:home_details_home_owner': 'オーナー',
  'memberDetail:home_details_home_waiting': '承諾待ち',
  'memberDetail:home_details_home_invalid': '無効',
  'memberDetail:remove_popup_remove': '外す',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': '招待を取り消す',
  'share:invited': '招待済み',
  'share:interAccountStr7': '再招待',
  'share:interAccountStr8': 'メールアドレスで招待',
  'share:interAccountStr9': '電話番号で招待',
  'share:interAccountStr12': '自分を招待することはできません',
  'share:interAccountStr13': '削除しました',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'メンバー数が上限に達しました。',
  'share:interAccountStr19': '招待が{{account}}に送信されます',
  'share:interAccountStr20': 'ホーム機能をまだ利用していないユーザーは招待できません。',
  'share:interAccountStr21': '操作できませんでした。現在のページを閉じてもう一度お試しください。',
  'share:interAccountStr22': '申し訳ありません。これ以上ホームに参加できません',
  'share:interAccountStr23':
    'アカウントで招待メッセージを受け取れるのは、最新バージョンのアプリを使っているメンバーだけです。それ以外のメンバーは招待コードで招待してください。',
  'share:homeDetailsInviteMemberWithAccount': 'アカウント',
  'share:homeDetailsInviteMemberWithAccountTitle': 'ホームメンバーを招待',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    '取り消すと招待コードが無効になり、招待された人はこのホームに参加できなくなります。',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'すでにこのホームに参加しています。',

  // Joining a home
  'joinFamily:agree_button': '許可する',
  'joinFamily:agreed': '許可済み',
  'joinFamily:apply_invalid': '参加リクエストの期限が切れています',
  'joinFamily:apply_repeat': '参加リクエストは返答待ちです',
  'joinFamily:home_manage_join_home_already_join_toast': 'すでにこのホームのメンバーです。',
  'joinFamily:home_manage_join_home_enter_invitation_code': '招待コード',
  'joinFamily:home_manage_join_home_has_sent': 'リクエスト送信済み',
  'joinFamily:home_manage_join_home_has_sent_tips':
    '参加すると、このホームのデバイスを表示、操作、管理できます。',
  'joinFamily:home_manage_join_home_invalid_toast': '招待コードの期限が切れています',
  'joinFamily:home_manage_join_home_join_button': '参加',
  'joinFamily:home_manage_join_home_tips': 'このホームのオーナーに招待を依頼してください。',
  'joinFamily:invalid': '期限切れ',
  'joinFamily:message_personal_join_home_suc_toast': '新しいメンバーが参加しました',
  'joinFamily:wrongCode': '招待コードが正しくありません',
  'joinFamily:reject_button': '拒否する',
  'joinFamily:rejected': '拒否済み',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    '無効なコードを入力した回数が多すぎます。10分後に再試行してください。',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'ダイニング',
  'createFamily:home_details_add_room_fail_toast': '作成できませんでした。もう一度お試しください。',
  'createFamily:home_details_add_room_kitchen': 'キッチン',
  'createFamily:home_details_add_room_living_room': 'リビング',
  'createFamily:home_details_add_room_primary_bedroom': '主寝室',
  'createFamily:home_details_add_room_secondary_bedroom': '副寝室',
  'createFamily:home_details_add_room_suc_toast': '作成しました',
  'roomManager:home_details_set_room_name': 'ルーム名',
  'createFamily:home_manage_create_new_home': 'ホームを作成',
  'roomManager:home_details_add_room_title': 'ルームを追加',

  // Rooms
  'roomManager:edit': 'ルームを並べ替え・削除',
  'roomManager:delete': '{{name}}を削除',
  'roomManager:put_in': '{{name}}をルームに入れる',
  'roomManager:take_out': '{{name}}をルームから外す',
  'roomManager:home_details_add_room_fail_toast': '作成できませんでした。もう一度お試しください。',
  'roomManager:home_details_add_room_suc_toast': '作成しました',
  'roomManager:home_details_add_room_upper_limit': 'ルーム数が上限に達しました。',
  'roomManager:home_details_room_manage_null': 'ルームはまだありません',
  'roomManager:home_details_home_manage_null': 'ホームはまだありません',
  'roomManager:home_details_room_manage_upper_limit_popup':
    '最大32ルームをリンクできます。一部のルームを削除してから設定を保存してください。',
  'roomManager:home_details_set_room': 'ルーム設定',
  'roomManager:home_details_set_room_not_selected_device': 'このルームにないデバイス',
  'roomManager:home_details_set_room_selected_device': '選択したデバイス',
  'roomManager:home_group_create_selected_channels_none': 'デバイスが選択されていません。',
  'roomManager:input_placeholder': '入力してください',

  // Devices of a home
  'allDevice:common_no_devices': 'デバイスがありません',
  'allDevice:device_sort_disable_tip': 'デバイスが多すぎるため、並べ替えできません。',
  'allDevice:allDevicesStr1': '一部のデバイスは別のホームに移動できません。このホームに残ります。',
  'allDevice:allDevicesStr2': '別のホームに移動',
  'allDevice:allDevicesStr3': 'ホームを選択',
  'allDevice:allDevicesStr4': 'ルームを選択',
  'allDevice:allDevicesStr5': '未定',
  'allDevice:allDevicesStr6': 'デバイスを移動',
  'allDevice:allDevicesStr7': '新しいルームに移動',
  'allDevice:allDevicesStr8': '移動しました',
  'allDevice:allDevicesStr9': 'このデバイスはアカウントにありません',
  'allDevice:allDevicesStr10': 'このルームは存在しません。',
  'allDevice:allDevicesStr11': 'デバイスを移動できませんでした。もう一度お試しください。',
  'allDevice:home_all_device_long_press_order_tips': '長押ししてドラッグすると、デバイスの順序を変更できます',
  'allDevice:home_details_order_devices': 'デバイスの並べ替え',
};
