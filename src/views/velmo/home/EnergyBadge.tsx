import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/locales/useTranslation';
import { CornerBadge } from '@/views/velmo/components/CornerBadge';
import { iconEnergy } from '@/views/velmo/components/gameIcons';

interface EnergyBadgeProps {
  maxEnergy: number | undefined;
  /** Its place on the picture. */
  style: StyleProp<ViewStyle>;
}

/** Shows how much energy a building allows, in the corner of its picture. */
export function EnergyBadge({ maxEnergy, style }: EnergyBadgeProps) {
  const { t } = useTranslation();
  if (maxEnergy === undefined) return null;
  return (
    <CornerBadge
      icon={iconEnergy}
      figure={maxEnergy}
      label={t('spoken.energyRoom', { energy: maxEnergy })}
      style={style}
    />
  );
}
