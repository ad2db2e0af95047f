import { useWindowDimensions } from 'react-native';

const USUAL = 1.2;

/** Whether the phone enlarges texts so much that two of them no longer share a line. */
export const useLargeText = (): boolean => useWindowDimensions().fontScale > USUAL;
