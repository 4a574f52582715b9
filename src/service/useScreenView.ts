import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { sendScreenView } from '../core/reports/analytics';

/** Tells the host's analytics each time that the user comes to a screen, if they have a name for it. */
export function useScreenView(v_screen_name?: string) {
  useFocusEffect(
    useCallback(() => {
      if (v_screen_name) sendScreenView({ v_screen_name });
    }, [v_screen_name]),
  );
}
