import { Drawing } from './Drawing';
import { type SceneName, sceneXml } from './scenes';
import { useTheme } from './theme';

/** The calm pictures over an empty or failed page. They are part of the app, so that they show without a network. */
export function Illustration({ name, width = 160 }: { name: SceneName; width?: number }) {
  const { dark } = useTheme();
  return <Drawing xml={sceneXml(name, dark)} width={width} height={width * 0.75} />;
}
