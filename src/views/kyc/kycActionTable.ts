import type { POSES } from '@/api/contract/kycRoutes';
import pose1 from '@/static/kycAction/Action-1.gif';
import pose2 from '@/static/kycAction/Action-2.gif';
import pose3 from '@/static/kycAction/Action-3.gif';
import pose4 from '@/static/kycAction/Action-4.gif';
import pose5 from '@/static/kycAction/Action-5.gif';
import pose6 from '@/static/kycAction/Action-6.gif';
import pose7 from '@/static/kycAction/Action-7.gif';
import pose8 from '@/static/kycAction/Action-8.gif';
import pose9 from '@/static/kycAction/Action-9.gif';
import pose10 from '@/static/kycAction/Action-10.gif';
import pose11 from '@/static/kycAction/Action-11.gif';
import pose12 from '@/static/kycAction/Action-12.gif';
import pose13 from '@/static/kycAction/Action-13.gif';
import pose14 from '@/static/kycAction/Action-14.gif';
import pose15 from '@/static/kycAction/Action-15.gif';
import pose16 from '@/static/kycAction/Action-16.gif';
import pose17 from '@/static/kycAction/Action-17.gif';
import pose18 from '@/static/kycAction/Action-18.gif';
import pose19 from '@/static/kycAction/Action-19.gif';
import pose20 from '@/static/kycAction/Action-20.gif';
import pose21 from '@/static/kycAction/Action-21.gif';
import pose22 from '@/static/kycAction/Action-22.gif';
import pose23 from '@/static/kycAction/Action-23.gif';
import pose24 from '@/static/kycAction/Action-24.gif';
import pose25 from '@/static/kycAction/Action-25.gif';
import pose26 from '@/static/kycAction/Action-26.gif';
import pose27 from '@/static/kycAction/Action-27.gif';
import pose28 from '@/static/kycAction/Action-28.gif';
import pose29 from '@/static/kycAction/Action-29.gif';
import pose30 from '@/static/kycAction/Action-30.gif';
import pose31 from '@/static/kycAction/Action-31.gif';
import pose32 from '@/static/kycAction/Action-32.gif';
import pose33 from '@/static/kycAction/Action-33.gif';

const poses = [
  pose1,
  pose2,
  pose3,
  pose4,
  pose5,
  pose6,
  pose7,
  pose8,
  pose9,
  pose10,
  pose11,
  pose12,
  pose13,
  pose14,
  pose15,
  pose16,
  pose17,
  pose18,
  pose19,
  pose20,
  pose21,
  pose22,
  pose23,
  pose24,
  pose25,
  pose26,
  pose27,
  pose28,
  pose29,
  pose30,
  pose31,
  pose32,
  pose33,
] as const satisfies { length: typeof POSES };

/** The poses that the service may ask for, in the order of their ids: the pose of id 1 comes first. */
export const kycActionTable = poses.map((imageUrl, at) => ({ id: at + 1, imageUrl }));
