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

/** The poses that the service may ask for, in the order of their ids, each with the face that belongs to it. */
const poses = [
  [pose1, 'wink'],
  [pose2, 'surprised'],
  [pose3, 'teeth'],
  [pose4, 'tongue'],
  [pose5, 'puffed'],
  [pose6, 'asleep'],
  [pose7, 'stern'],
  [pose8, 'laughing'],
  [pose9, 'aside'],
  [pose10, 'kiss'],
  [pose11, 'winkLaughing'],
  [pose12, 'surprised'],
  [pose13, 'calm'],
  [pose14, 'tongue'],
  [pose15, 'puffed'],
  [pose16, 'stern'],
  [pose17, 'laughing'],
  [pose18, 'wink'],
  [pose19, 'teeth'],
  [pose20, 'asleep'],
  [pose21, 'stern'],
  [pose22, 'aside'],
  [pose23, 'winkLaughing'],
  [pose24, 'surprised'],
  [pose25, 'kiss'],
  [pose26, 'laughing'],
  [pose27, 'puffed'],
  [pose28, 'calm'],
  [pose29, 'tongue'],
  [pose30, 'kiss'],
  [pose31, 'asleep'],
  [pose32, 'aside'],
  [pose33, 'teeth'],
] as const satisfies { length: typeof POSES };

/** The pose of id 1 comes first. */
export const kycActionTable = poses.map(([imageUrl, face], at) => ({ id: at + 1, imageUrl, face }));
