import { capitalize } from '../language/names';
import { record } from '../shell/record';
import { serviceConfig } from '../shell/serviceConfig';
import { trackData } from './track';

/** What a module adds to the events that its users cause. */
export interface EventRules {
  /** The service that its screens belong to. */
  service?: { v_service_type: string };
  /** The layout in which it shows its goods, where several are tried. */
  layout?: { v_screen_name_abtest: string };
}

interface EventFields {
  v_screen_name?: string;
  v_service_type?: string;
  v_service_level?: string;
  v_service_status?: string;
  v_is_renew?: unknown;
  stay_time?: number;
  timestamp?: number;
  [name: string]: unknown;
}

export function sendScreenView(fields: EventFields) {
  const { service, layout } = eventRules();
  const { stay_time = 0, v_service_level = '' } = fields;
  send('v_screen_view', fields, {
    stay_time,
    ...layout,
    ...(service && { ...service, v_service_level }),
    v_app_enter_from: serviceConfig.enterFrom,
  });
}

export const sendScreenClick = (fields: EventFields) => send('v_screen_click', fields, eventRules().service);

export const sendGoodsClick = (fields: EventFields) =>
  send('v_goods_click', fields, {
    v_service_status: statusLabel(fields.v_service_status),
    ...eventRules().layout,
  });

export const sendPayClick = (fields: EventFields) =>
  send('a_pay_click', fields, { v_is_renew: fields.v_is_renew ? 1 : 0, ...eventRules().layout });

export const sendVideoPlayResult = (fields: EventFields) => send('v_introduce_video_play_result', fields);

export const sendFeedBack = (fields: EventFields) => send('v_devicehealth_feedback', fields);

export function sendDeviceServiceManagementView(fields: EventFields) {
  const { stay_time = 0, v_service_level = '', v_service_status, v_is_renew } = fields;
  send('v_screen_view_vDeviceServiceManagement', fields, {
    stay_time,
    v_service_level: capitalize(v_service_level.toLowerCase()),
    v_service_status: statusLabel(v_service_status),
    v_is_renew: v_is_renew ? 1 : 0,
    v_app_enter_from: serviceConfig.enterFrom,
  });
}

/** How long after the module's opening a part of a screen was there. */
export function sendViewRenderStamp(v_view_name: string) {
  const timestamp = Date.now();
  trackData({ event_id: 'v_view_render', timestamp, v_view_name, v_fcp: timestamp - serviceConfig.openedAt });
}

/** How long a newer file of texts took, in ms from one step to the next. */
export const sendLanguageDownLoad = (times: Record<`v_${string}_time`, number>) =>
  trackData({
    event_id: 'v_language_downLoad',
    timestamp: Date.now(),
    v_language_use: serviceConfig.language,
    ...times,
  });

export const sendLanguageDownLoadFail = ({ message }: { message: string }) =>
  trackData({ event_id: 'v_language_downLoad_fail', v_language_fail_reason: message });

/** The older form of events, which payments and cards still send. */
export function sendLogNew({ event_id = '', ...fields }: EventFields & { event_id?: string }) {
  trackData({ ...fields, event_id, logId: 'valueadded', timestamp: Date.now(), lan: '' });
}

/** What an event sets itself counts more than what the screen gives. */
function send(event_id: string, fields: EventFields, own?: object) {
  trackData({ ...fields, event_id, timestamp: fields.timestamp ?? Date.now(), ...own });
}

const eventRules = (): EventRules => record().events ?? {};

const statusLabels: Record<string, string> = {
  using: '已开通',
  notExist: '未开通',
  expired: '已过期',
  soonExpired: '即将过期',
};

const statusLabel = (status?: string) => (status && statusLabels[status]) || status;
