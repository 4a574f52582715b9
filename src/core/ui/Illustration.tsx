import { View } from 'react-native';
import { Drawing } from './Drawing';
import { type SceneName, sceneXml } from './scenes';
import { useTheme } from './theme';

/** The calm pictures over an empty or failed page. They are part of the app, so that they show without a network. */
export function Illustration({ name }: { name: SceneName }) {
  const { dark } = useTheme();
  return (
    <View style={{ width: 160, height: 120 }}>
      <Drawing xml={sceneXml(name, dark)} />
    </View>
  );
}
