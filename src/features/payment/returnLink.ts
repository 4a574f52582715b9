import { requestText } from '../../core/bridge/postNative';
import { isAndroid } from '../../core/phone/system';

/** An entry that the host starts, with its launch values. */
export interface Destination {
  moduleKey: string;
  moduleName: string;
  values: Record<string, unknown>;
}

/** The link by which a payer comes back into the app. The two systems hand launch values over in their own ways. */
export function returnLink({ moduleKey, moduleName, values }: Destination) {
  const query = isAndroid()
    ? { moduleKey, moduleName, extendParam: values }
    : { mk: moduleKey, mn: moduleName, ...values };
  return requestText('quvolife://tq/vas/jump', query, { values: 'mixed' });
}
