import { type ReactNode, useRef, useState } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { Carousel, type CarouselTurner } from '../../core/ui/Carousel';
import { Tabs, type TabsProps } from '../../core/ui/Tabs';

export interface TabPagesProps<Name extends string>
  extends Omit<TabsProps<Name>, 'chosen' | 'onChoose' | 'elementId' | 'position' | 'style'> {
  renderPage: (name: Name) => ReactNode;
  /** Of the tabs. */
  barStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Pages beside each other under their tabs. A press on a tab turns to its page, and so does a swipe. */
export function TabPages<Name extends string>({
  tabs,
  renderPage,
  barStyle,
  style,
  ...look
}: TabPagesProps<Name>) {
  const names = Object.keys(tabs) as Name[];
  const [width, setWidth] = useState(0);
  const [shown, setShown] = useState(0);
  const [position] = useState(() => new Animated.Value(0));
  const pages = useRef<CarouselTurner>(null);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={style}>
      <Tabs
        {...look}
        style={barStyle}
        tabs={tabs}
        chosen={names[shown]}
        onChoose={(name) => pages.current?.turnTo(names.indexOf(name))}
        position={position}
      />
      {width > 0 && (
        <Carousel
          ref={pages}
          data={names}
          width={width}
          noDots
          position={position}
          onChange={setShown}
          renderItem={renderPage}
        />
      )}
    </View>
  );
}
