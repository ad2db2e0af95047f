import type { ImageSourcePropType } from 'react-native';
import {
  LAND_GRADES,
  LAND_PAYMENTS,
  type LandGrade,
  type LandPayment,
} from '@/api/contract/landRecords';
import lbKovaIcon from '@/static/Orbisfeld/images/lbKovaIcon.png';
import purchaseIcon from '@/static/Orbisfeld/images/orbisfeld/svg/orbisfeld_purchase.png';
import purchaseLbKovaIcon from '@/static/Orbisfeld/images/purchaseLbKovaIcon.png';

interface OrderKind {
  grade: LandGrade;
  /** The key of the grade's name. */
  name: 'landStandard' | 'landPremium';
  /** The first one is chosen when the sheet opens. */
  payments: readonly [LandPayment, ...LandPayment[]];
  button: ImageSourcePropType;
  icon: ImageSourcePropType;
  /** The button's distance from the map's foot. */
  bottom: number;
}

/** In what buying standard land and buying premium land differ. */
export const ORDER_KINDS = {
  standard: {
    grade: LAND_GRADES.standard,
    name: 'landStandard',
    payments: [LAND_PAYMENTS.coin, LAND_PAYMENTS.coupon],
    button: purchaseIcon,
    icon: purchaseIcon,
    bottom: 10,
  },
  premium: {
    grade: LAND_GRADES.premium,
    name: 'landPremium',
    payments: [LAND_PAYMENTS.lbKova],
    button: purchaseLbKovaIcon,
    icon: lbKovaIcon,
    bottom: 70,
  },
} as const satisfies Record<string, OrderKind>;

export type OrderKindName = keyof typeof ORDER_KINDS;
