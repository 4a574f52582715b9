import { Text, type TextProps } from './Text';

export interface AccountTextProps extends Omit<TextProps, 'children' | 'numberOfLines' | 'onPress'> {
  children: string;
}

/** Somebody's address on one line. A long one is cut in its middle: two people mostly differ at an end. */
export function AccountText(props: AccountTextProps) {
  return <Text {...props} numberOfLines={1} ellipsizeMode="middle" />;
}
