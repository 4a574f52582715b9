/*
 * Checks which fields a report holds once it is sent. Each row names a module, the function that
 * sends, the fields handed to it and those expected in the record; the constants above the rows
 * are the parts that several of them share.
 */
import { createStandin } from '../../../standin/testing';
import { serviceConfig } from '../shell/serviceConfig';
import {
  sendDeviceServiceManagementView,
  sendGoodsClick,
  sendPayClick,
  sendScreenClick,
  sendScreenView,
} from './analytics';

const glintra = { tq_name: 'glintra-oversea', tq_version: '5.5.0.112811', v_service_type: 'Glintra' };
const protect = { tq_name: 'quvo-protect-tq', tq_version: '5.2.8.103113' };
const layout = { v_screen_name_abtest: 'TimeFirst' };
const from = { v_app_enter_from: 'deviceSetting' };

test.each([
  [
    'glintra',
    sendScreenView,
    { v_app_enter_from: 'me' },
    { ...glintra, ...from, stay_time: 0, v_service_level: '' },
  ],
  ['glintra', sendScreenClick, { tq_name: 'mine' }, glintra],
  [
    'protect',
    sendScreenView,
    { stay_time: 5, timestamp: 1 },
    { ...protect, ...layout, ...from, stay_time: 5, timestamp: 1 },
  ],
  [
    'protect',
    sendGoodsClick,
    { v_service_status: 'soonExpired' },
    { ...layout, v_service_status: '即将过期' },
  ],
  ['protect', sendGoodsClick, { v_service_status: 'other' }, { v_service_status: 'other' }],
  ['protect', sendPayClick, { v_is_renew: true }, { ...layout, v_is_renew: 1 }],
  [
    'protect',
    sendDeviceServiceManagementView,
    { v_service_level: 'PLUS' },
    { v_service_level: 'Plus', v_is_renew: 0 },
  ],
])('%s: %p adds to %p', (module, send, fields, expected) => {
  const world = createStandin();
  world.load(module);
  // The first row expects this value in place of the me that its caller gives.
  serviceConfig.enterFrom = 'deviceSetting';

  send(fields);

  // Further fields in the record are allowed, but a second event would fail, since the lengths of
  // the lists must match.
  expect(world.log).toMatchObject([{ event: 'Tracking', record: expected }]);
});
