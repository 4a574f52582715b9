import { FitText, type FitTextProps } from './FitText';

const long = 24;

/** A title in the bar at the top of a screen. A long one takes two lines of smaller type. */
export function BarTitle({
  align = 'center',
  children,
  ...rest
}: Omit<FitTextProps, 'size' | 'lines'> & { children: string }) {
  const shape = children.length > long ? { lines: 2, size: 14, smallest: 12 } : { size: 17, smallest: 13 };
  return (
    <FitText bold align={align} {...rest} {...shape}>
      {children}
    </FitText>
  );
}
