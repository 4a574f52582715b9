import { StyleSheet } from 'react-native';

export interface HtmlFrameProps {
  page: string;
  onMessage: (message: unknown) => void;
  /** A film in it may start by itself. */
  startsFilm?: boolean;
}

/** Shows a page of our own making. It cannot leave it: what is pressed there comes as a message. */
export function HtmlFrame({ page, onMessage, startsFilm = false }: HtmlFrameProps) {
  // An older host app lacks its native half, which must not keep the module from starting.
  const { WebView } = require('react-native-webview') as typeof import('react-native-webview');
  return (
    <WebView
      source={{ html: page }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => url === 'about:blank' || url.startsWith('data:text/html')}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      setSupportMultipleWindows={false}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={!startsFilm}
      scrollEnabled={false}
      style={styles.frame}
    />
  );
}

// On Android, a web view that is not quite opaque survives being scrolled and clipped.
const styles = StyleSheet.create({ frame: { backgroundColor: 'transparent', opacity: 0.99 } });
