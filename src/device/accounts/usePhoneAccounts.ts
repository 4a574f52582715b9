import { useEffect } from 'react';
import { appStore } from '../../core/shell/deviceApp';
import { getUser } from '../../core/shell/deviceStart';

/** Whether accounts may be phone numbers. That depends on the user, of whom the host may have said nothing so far. */
export function usePhoneAccounts() {
  useEffect(() => {
    getUser().catch(() => undefined);
  }, []);
  return appStore.useStore(({ app }) => app.supportPhone ?? false);
}
