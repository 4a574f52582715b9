import { useId } from 'react';
import { SvgXml } from 'react-native-svg';
import { type SceneName, sceneXml } from './scenes';
import { useTheme } from './theme';

/** The calm pictures over an empty or failed page. They are part of the app, so that they show without a network. */
export function Illustration({ name, width = 160 }: { name: SceneName; width?: number }) {
  const { dark } = useTheme();
  // A browser looks for a gradient in the whole page.
  const id = useId().replace(/\W/g, '');
  const xml = sceneXml(name, dark).replace(/(id="|url\(#)/g, `$1${id}`);
  return <SvgXml xml={xml} width={width} height={width * 0.75} aria-hidden />;
}
