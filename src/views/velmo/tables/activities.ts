/*
 * Holds the table of activities, whose rows are joined to the service's records by id, and the
 * list of what an activity costs and gives, worked out from the game's constants.
 */
import type { ImageSourcePropType } from 'react-native';
import { ACTIVITY_COST, ACTIVITY_DURATION_MS } from '@/config/game/gameConstants';
import { ACTIVITY_ID } from '@/config/game/gameIds';
import type { ActivityRow } from '@/store/game/content';
import { iconEnergy, iconExp, iconFortavia } from '@/views/velmo/components/gameIcons';
import fullWorkout from '@/views/velmo/static/Activities/full-workout.png';

export const GAME_ACTIVITIES: readonly ActivityRow[] = [
  { id: ACTIVITY_ID, type: 'activity', name: 'Full workout', imageUrl: fullWorkout },
];

/**
 * What an activity costs and gives. The experience depends on the user, so it has no value here.
 */
export interface ActivityParamRow {
  name: 'Time' | 'Energy' | 'Experience';
  icon: ImageSourcePropType;
  value?: string | number;
}

/**
 * Milliseconds become minutes here: 1,800,000 would read `30 min`. The cost is negated, so 5 would
 * show as -5.
 */
export const ACTIVITY_PARAMS: readonly ActivityParamRow[] = [
  { name: 'Time', icon: iconFortavia, value: `${ACTIVITY_DURATION_MS / 60_000} min` },
  { name: 'Energy', icon: iconEnergy, value: -ACTIVITY_COST },
  { name: 'Experience', icon: iconExp },
];
