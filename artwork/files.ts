import { accessory, alarmHub, camera, recorder, unknownDevice } from './devices';
import { sign } from './marks';
import { light, type Paint } from './paint';
import { person } from './people';
import { emptyList, nobody, noDevice, noOrder, noPermission, noRoom, nothingNew, offline } from './scenes';

/** A drawing of an object, painted for light pages; on dark ones it stands as well. */
const object = (draw: (paint: Paint) => string) => () => draw(light);

const right = (glyph: string) => () => sign(glyph, light.accent);

/** What the picture host gives out for each file name: the drawing, as SVG in the size at which it is shown. */
export const files: Record<string, () => string> = {
  // People
  'common_icon_defaultuser.png': object(person),
  'avator_pic_nor@2x.png': object(person),
  'temporaryShare/avator_pic_nor@2x.png': object(person),

  // What can be shared of a device
  'shared_icon_livevideo_h.png': right('video'),
  'shared_icon_controllivevideo_h.png': right('steer'),
  'deviceinfo_icon_opendoor.png': right('unlocked'),
  'shared_icon_cloudrecording_h.png': right('cloud'),
  'shared_icon_management_h.png': right('adjust'),
  'shared_icon_localrecording_h.png': right('memoryCard'),
  'shared_icon_alarmevents_h.png': right('bell'),
  'shared_icon_cloudvideomanagement_h.png': right('cloudRemove'),
  'shared_icon_linkedcontrol_h.png': right('sensor'),

  // Devices by their kind
  'common_devicedefaulticon_ipc@2x.png': object(camera),
  'common_devicedefaulticon_peijian@2x.png': object(accessory),
  'defaultNVR.png': object(recorder),
  'defaultdevice.png': object(camera),
  'defaultdevice_hub.png': object(alarmHub),
  'device_default-1670663256.png': object(camera),
  'device_default.png': object(camera),
  'defaultDevice.png': object(camera),
  'mobile_common_defaultpic.png': object(camera),
  'sharedetails_icon_defaultdevice.png': object(unknownDevice),
  'device_default_icon.png': object(unknownDevice),
  'common_pic_devicedefault_80@2x.png': object(unknownDevice),
  'temporaryShare/common_pic_devicedefault_80@2x.png': object(unknownDevice),
  'temporaryShare/mobile_common_pic_nodevice@2x.png': object(noDevice),

  // Pages with nothing on them
  'app/components/Empty/images/empty_device.png': object(emptyList),
  'app/components/Empty/images/network_err.png': object(offline),
  'common_defaultpage_norecord.png': object(emptyList),
  'common_pic_nodevice@2x.png': object(noDevice),
  'common_pic_nointernet.png': object(offline),
  'defaultNoDevice.png': object(noDevice),
  'error_network.png': object(offline),
  'mobile_common_pic_cleandaily@2x.png': object(nothingNew),
  'mobile_common_pic_nodevice.png': object(noDevice),
  'mobile_common_pic_nodevice@2x.png': object(noDevice),
  'mobile_common_pic_nousers@3x.png': object(nobody),
  'noUserWrap.png': object(nobody),
  'none_room.png': object(noRoom),
  'reportNoPromission.png': object(noPermission),
  'velkaro_pic_noorder@3x.png': object(noOrder),
};
