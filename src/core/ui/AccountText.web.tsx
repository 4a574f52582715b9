import { useRef } from 'react';
import type { Text as PlatformText } from 'react-native';
import type { AccountTextProps } from './AccountText';
import { Text } from './Text';
import { isTooWide, useFitted } from './useFitted';

/** A browser cuts texts at their end only: this measures, and takes out the middle until both ends are in sight. */
export function AccountText({ children, ...rest }: AccountTextProps) {
  const text = useRef<PlatformText>(null);
  useFitted(text, (element) => {
    // React put one node there, and changes it by itself once the account is another one.
    const node = element.firstChild as CharacterData;
    node.data = children;
    for (let left = children.length - 1; left > 2 && isTooWide(element); left--) {
      node.data = `${children.slice(0, Math.ceil(left / 2))}…${children.slice(-Math.floor(left / 2))}`;
    }
  });
  return (
    <Text {...rest} ref={text} numberOfLines={1}>
      {children}
    </Text>
  );
}
