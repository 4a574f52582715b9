import { useCallback, useEffect, useState } from 'react';
import { requireField } from '../../core/cloud/requireField';
import type { Country } from '../payment/cardCalls';
import { payerStore } from '../payment/payer';
import { paymentApi } from '../payment/paymentApi';

/** Where the user is, and whether the law there asks for the address of who pays. */
export interface Billing {
  country: string;
  needsAddress: boolean;
  countries: Country[];
}

/** The form can be typed in before this is known; what did not load is asked for again when it is needed. */
export function useBilling() {
  const [billing, setBilling] = useState<Billing>();
  const load = useCallback(async () => {
    const loaded = await readBilling();
    setBilling(loaded);
    return loaded;
  }, []);

  useEffect(() => {
    load().catch(() => undefined);
  }, [load]);

  return { billing, know: async () => billing ?? load() };
}

async function readBilling(): Promise<Billing> {
  const country = await payerStore.dispatch.payer.country();
  const { hasAddr = false } = await paymentApi.isNeedBilling({ countryCode: country.toLowerCase() });
  const { countriesOrRegions } = hasAddr
    ? requireField(await paymentApi.getCountries(), 'countriesOrRegions')
    : { countriesOrRegions: [] };
  return { country: country.toUpperCase(), needsAddress: hasAddr, countries: countriesOrRegions };
}
