import { useId } from 'react';
import { SvgXml } from 'react-native-svg';

/** Draws an SVG as large as the view that it stands in. */
export function Drawing({ xml }: { xml: string }) {
  // A browser looks for a gradient in the whole page.
  const id = useId().replace(/\W/g, '');
  return <SvgXml xml={xml.replace(/(id="|url\(#)/g, `$1${id}`)} width="100%" height="100%" aria-hidden />;
}
