/*
 * Maps the number of watched advertisements to a stage picture and decides when there are enough
 * for a reward.
 */
import type { ImageSourcePropType } from 'react-native';
import { REWARDED_AD_COUNT } from '@/config/appConfig';
import none from '@/static/images/ads/akova/stage-0.png';
import stage1 from '@/static/images/ads/akova/stage-1.png';
import stage2 from '@/static/images/ads/akova/stage-2.png';
import stage3 from '@/static/images/ads/akova/stage-3.png';
import stage4 from '@/static/images/ads/akova/stage-4.png';
import stage5 from '@/static/images/ads/akova/stage-5.png';
import stage6 from '@/static/images/ads/akova/stage-6.png';
import stage7 from '@/static/images/ads/akova/stage-7.png';
import stage8 from '@/static/images/ads/akova/stage-8.png';
import stage9 from '@/static/images/ads/akova/stage-9.png';
import stage10 from '@/static/images/ads/akova/stage-10.png';
import stage11 from '@/static/images/ads/akova/stage-11.png';

interface AdRewardStage {
  /** The number of watched advertisements. */
  id: number;
  imageAttendance: ImageSourcePropType;
}

/**
 * Entries are found by their id and not by their place, so their order does not matter, but each
 * id must be unique.
 */
const adStageImages: readonly AdRewardStage[] = [
  { id: 1, imageAttendance: stage1 },
  { id: 2, imageAttendance: stage2 },
  { id: 3, imageAttendance: stage3 },
  { id: 4, imageAttendance: stage4 },
  { id: 5, imageAttendance: stage5 },
  { id: 6, imageAttendance: stage6 },
  { id: 7, imageAttendance: stage7 },
  { id: 8, imageAttendance: stage8 },
  { id: 9, imageAttendance: stage9 },
  { id: 10, imageAttendance: stage10 },
  { id: 11, imageAttendance: stage11 },
];

/**
 * Any number without an entry gets the picture of stage 0: 5 gives stage5, while 0 and 12 both
 * give none.
 */
export const stageImage = (watched: number): ImageSourcePropType =>
  adStageImages.find(({ id }) => id === watched)?.imageAttendance ?? none;

/**
 * More than enough also counts as complete, since a claim can leave further advertisements over.
 */
export const isComplete = (watched: number): boolean => watched >= REWARDED_AD_COUNT;
