import type { TextStyle } from 'react-native';

/** Texts begin where reading begins; a phone does that by itself. */
export const alignStart: TextStyle = {};
