import { Post } from './devicePost';
import { replyCodes } from './replyCodes';

/**
 * For calls that refuse inside a successful reply, by a flag: here such a refusal rejects like any other. `flagOf`
 * in `core/screen/failures` finds the flag again.
 */
export async function flaggedPost<Data = void>(path: string, params?: object): Promise<Data> {
  const data = await Post<{ errFlg?: string } | undefined>(path, params);
  if (data?.errFlg) throw { code: replyCodes.success, errFlg: data.errFlg };
  return data as Data;
}
