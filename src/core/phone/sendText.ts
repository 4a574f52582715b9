import { Share } from 'react-native';

/** Opens the phone's own sheet for sending a text somewhere; ends when the user has sent it, or has not. */
export const sendText = (message: string): Promise<unknown> => Share.share({ message });
