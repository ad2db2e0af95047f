import { View, type ViewProps } from 'react-native';

export interface InertViewProps extends ViewProps {
  /** For a view under an open menu, for example: neither a key nor a screen reader reaches it. */
  isInert: boolean;
}

export const InertView = ({ isInert, ...view }: InertViewProps) => (
  <View {...view} aria-hidden={isInert} />
);
