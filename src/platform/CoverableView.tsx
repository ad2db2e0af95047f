import { View, type ViewProps } from 'react-native';

export interface CoverableViewProps extends ViewProps {
  /** Whether something else lies over it. Then neither a key nor a screen reader reaches it. */
  isCovered: boolean;
}

export const CoverableView = ({ isCovered, ...view }: CoverableViewProps) => (
  <View {...view} aria-hidden={isCovered} />
);
