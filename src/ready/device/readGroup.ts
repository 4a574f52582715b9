import { Post } from '../../core/cloud/devicePost';
import type { Light } from '../../features/group/groupApi';

/** What some properties of a lamp group are at this moment. */
export const readGroup = (properties: string[]) =>
  Post<{ properties?: Light }>('v1/iot.control.GetProperties', { properties });
