import type { StyleProp, ViewStyle } from 'react-native';
import { CornerBadge } from '@/views/velmo/components/CornerBadge';
import { iconEnergy } from '@/views/velmo/components/gameIcons';

interface EnergyBadgeProps {
  maxEnergy: number | undefined;
  /** Its place on the picture. */
  style: StyleProp<ViewStyle>;
}

/** Shows how much energy a building allows, in the corner of its picture. */
export const EnergyBadge = ({ maxEnergy, style }: EnergyBadgeProps) =>
  maxEnergy === undefined ? null : (
    <CornerBadge
      icon={iconEnergy}
      figure={maxEnergy}
      label={`Room for ${maxEnergy} energy`}
      style={style}
    />
  );
