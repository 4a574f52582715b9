import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from 'react-native-webview';

/** The phone's web view in tests: it tells how high its page is, and shows nothing of it. */
export function WebView({ onMessage }: WebViewProps) {
  const tell = useRef(onMessage).current;
  useEffect(() => {
    tell?.({ nativeEvent: { data: '{"height":100}' } } as Parameters<NonNullable<typeof tell>>[0]);
  }, [tell]);
  return <View />;
}
