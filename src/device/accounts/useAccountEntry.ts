import { useState } from 'react';
import { type AccountType, cleanAccount } from './account';
import { usePhoneAccounts } from './usePhoneAccounts';

/** What the user has typed of somebody's account. */
export function useAccountEntry() {
  const supportsPhone = usePhoneAccounts();
  const [chosen, setType] = useState<AccountType>();
  const type = chosen ?? (supportsPhone ? 'phone' : 'email');
  const [typed, setTyped] = useState('');
  return {
    type,
    account: cleanAccount(type, typed),
    /** What is typed stays what it is, also where it turns out later that an account may be a phone number. */
    change(text: string) {
      setType(type);
      setTyped(cleanAccount(type, text));
    },
    /** What is typed stays. Without it, accounts are e-mail addresses only. */
    switchType: supportsPhone ? () => setType(type === 'phone' ? 'email' : 'phone') : undefined,
  };
}

export type AccountEntry = ReturnType<typeof useAccountEntry>;
