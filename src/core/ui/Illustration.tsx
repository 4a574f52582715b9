import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { useTheme } from './theme';

/** The calm pictures over an empty or failed page; they take the theme's quiet colours. */
export function Illustration({ name, width = 150 }: { name: 'empty' | 'offline'; width?: number }) {
  const theme = useTheme();
  const paper = theme.dark ? '#2d2d2d' : '#ffffff';
  const shade = theme.dark ? '#1a1a1a' : '#ebebee';
  const edge = theme.dark ? '#4a4a4c' : '#cfcfd6';
  return (
    <Svg viewBox="0 0 150 110" width={width} height={(width / 150) * 110} aria-hidden>
      <Ellipse cx={75} cy={98} rx={52} ry={7} fill={shade} />
      {name === 'empty' ? (
        <G stroke={edge} strokeWidth={2} strokeLinejoin="round" strokeLinecap="round">
          <Path d="M38 48L52 24h46l14 24v40a5 5 0 0 1-5 5H43a5 5 0 0 1-5-5z" fill={paper} />
          <Path d="M38 48h22c2 0 3 2 4 5 2 5 5 7 11 7s9-2 11-7c1-3 2-5 4-5h22" fill={shade} />
          <Circle cx={112} cy={20} r={3} fill="none" stroke={theme.primary} />
          <Path d="M36 17v8M32 21h8" fill="none" stroke={theme.primary} />
        </G>
      ) : (
        <G stroke={edge} strokeWidth={2} strokeLinejoin="round" strokeLinecap="round">
          <Rect x={34} y={60} width={82} height={32} rx={8} fill={paper} />
          <Circle cx={50} cy={76} r={3} fill={theme.primary} stroke="none" />
          <Path d="M64 76h34" fill="none" />
          <Path d="M48 38a38 38 0 0 1 54 0M59 48a23 23 0 0 1 32 0" fill="none" />
          <Path d="M60 20l30 32" fill="none" stroke={theme.primary} strokeWidth={3} />
        </G>
      )}
    </Svg>
  );
}
