import { Image, StyleSheet } from 'react-native';

export interface PictureProps {
  address: string;
  fit: 'contain' | 'cover' | 'stretch';
  onFail: () => void;
}

/** The pixels of a remote picture; they fill the view that they stand in. */
export function Picture({ address, fit, onFail }: PictureProps) {
  return (
    <Image source={{ uri: address }} resizeMode={fit} style={StyleSheet.absoluteFill} onError={onFail} />
  );
}
