import { useState } from 'react';
import { appStore } from '../../core/shell/deviceApp';
import { type AccountType, cleanAccount } from './account';

/** What the user has typed of somebody's account. */
export function useAccountEntry() {
  const supportsPhone = appStore.useStore(({ app }) => app.supportPhone ?? false);
  const [type, setType] = useState<AccountType>(supportsPhone ? 'phone' : 'email');
  const [account, setAccount] = useState('');
  return {
    type,
    account,
    change: (text: string) => setAccount(cleanAccount(text)),
    /** What is typed stays. Without it, accounts are e-mail addresses only. */
    switchType: supportsPhone ? () => setType(type === 'phone' ? 'email' : 'phone') : undefined,
  };
}

export type AccountEntry = ReturnType<typeof useAccountEntry>;
