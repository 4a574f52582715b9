import { useState } from 'react';
import { appStore } from '../../core/shell/deviceApp';
import { type AccountType, cleanAccount } from './account';

/** What the user has typed of somebody's account. */
export function useAccountEntry() {
  const supportsPhone = appStore.useStore(({ app }) => app.supportPhone ?? false);
  const [type, setType] = useState<AccountType>(supportsPhone ? 'phone' : 'email');
  const [typed, setTyped] = useState('');
  return {
    type,
    account: cleanAccount(type, typed),
    change: (text: string) => setTyped(cleanAccount(type, text)),
    /** What is typed stays. Without it, accounts are e-mail addresses only. */
    switchType: supportsPhone ? () => setType(type === 'phone' ? 'email' : 'phone') : undefined,
  };
}

export type AccountEntry = ReturnType<typeof useAccountEntry>;
