import { Image } from 'react-native';

export const Picture = Image;
