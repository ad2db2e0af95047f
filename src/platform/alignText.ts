import type { TextStyle } from 'react-native';

/** Aligns a text to the side where reading begins. A phone does that without a style. */
export const alignStart: TextStyle = {};

/** Aligns a text to the side where reading ends. A phone changes the sides for Arabic by itself. */
export const alignEnd: TextStyle = { textAlign: 'right' };
