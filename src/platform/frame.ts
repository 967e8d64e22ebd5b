import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** The area the app draws in, read once at the start. Every size derives from it. */
export const frame = { width, height };
