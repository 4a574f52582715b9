import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { sendScreenView } from '../core/reports/analytics';

/** Tells the host's analytics how long a screen had been open, each time that the user leaves it. */
export function useStay(v_screen_name: string) {
  const [openedAt] = useState(Date.now);
  useFocusEffect(
    useCallback(
      () => () => sendScreenView({ v_screen_name, stay_time: Date.now() - openedAt }),
      [v_screen_name, openedAt],
    ),
  );
}
