import type { View } from 'react-native';

/** The phone's own windows need no help: see the browser's side. */
export function setInert(_content: View | null, _inert: boolean): void {}
