import { Image, StyleSheet } from 'react-native';

export interface PictureProps {
  address: string;
  fit: 'contain' | 'cover' | 'stretch';
  onLoad: () => void;
  onFail: () => void;
}

/** The pixels of a remote picture; they fill the view that they stand in. */
export function Picture({ address, fit, onLoad, onFail }: PictureProps) {
  return (
    <Image
      source={{ uri: address }}
      resizeMode={fit}
      style={StyleSheet.absoluteFill}
      onLoad={onLoad}
      onError={onFail}
    />
  );
}
