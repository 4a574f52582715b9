/*
 * Turns the HTML into a page of the given width, shows it in an HtmlFrame and takes the height
 * from the page's messages. Until the first one comes, it is 80 high under a spinner.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isWebAddress } from '../../core/bridge/isWebAddress';
import { host } from '../../core/bridge/operations';
import { Spinner } from '../../core/ui/Spinner';
import { tellFailure } from '../failures';
import { htmlPage, newsOf } from '../htmlPage';
import { HtmlFrame } from './HtmlFrame';

/** A piece of the cloud's HTML, as high as it needs. Its links open in the host's web container. */
export function RichText({ html, width }: { html: string; width: number }) {
  const page = useMemo(() => htmlPage(html, width), [html, width]);
  // Not reset when `html` changes: the old height holds until the new page reports its own.
  const [height, setHeight] = useState<number>();

  function hear(message: unknown) {
    const { height, link } = newsOf(message);
    // Compared with undefined, so a height of 0 counts as well and ends the spinner.
    if (height !== undefined) setHeight(height);
    if (link && isWebAddress(link)) host.openUrl(link).catch(tellFailure);
  }

  return (
    <View style={{ width, height: height ?? 80 }}>
      <HtmlFrame page={page} onMessage={hear} />
      {height === undefined && <Spinner style={StyleSheet.absoluteFill} />}
    </View>
  );
}
