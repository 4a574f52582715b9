import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { loading } from '../../core/ui/loading';
import type { VasOrder } from '../payment/order';
import { useReturned } from '../payment/useReturned';
import { ordersApi } from './ordersApi';

/**
 * One order, loaded anew whenever the user comes back to it: it may have been paid meanwhile. Nothing can be pressed
 * until that is known.
 */
export function useOrder(orderNo: string) {
  const [order, setOrder] = useState<VasOrder>();
  const [failed, setFailed] = useState(false);
  const latest = useRef<object>(undefined);

  const load = useCallback(async () => {
    const request = {};
    latest.current = request;
    const loaded = await loading.during(ordersApi.getOrderDetail({ orderNo })).catch(() => undefined);
    if (latest.current !== request) return;
    if (loaded) setOrder(loaded);
    setFailed(!loaded);
  }, [orderNo]);

  useFocusEffect(
    useCallback(() => {
      load();
    }, [load]),
  );
  useReturned(load);

  return { order, failed, load };
}
