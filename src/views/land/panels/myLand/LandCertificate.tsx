import type { MyLandRow } from '@/database/userSchemas';
import { formatNumber } from '@/helpers/numbers';
import { useTranslation } from '@/locales/useTranslation';
import { tileCorner } from '@/rules/tiles';
import { CertificateTable } from '@/views/land/components/CertificateTable';

/** What the user holds in a tile, and where on the earth its north-west corner lies. */
export function LandCertificate({ land }: { land: MyLandRow }) {
  const { t } = useTranslation();
  const { latitude, longitude } = tileCorner({ x: land.tileX, y: land.tileY });
  const shares = [
    { title: t('landStandard'), count: land.standard },
    { title: t('Coupon'), count: land.standardCoupon },
    { title: t('landPremium'), count: land.lbLand },
  ].filter(({ count }) => count > 0);
  return (
    <CertificateTable
      fields={[
        { title: t('Quadkey'), value: land.quadKey },
        { title: t('UserId'), value: land.mainnetId },
        {
          title: t('Quantity'),
          dataField: shares.map(({ title, count }) => ({ title, value: formatNumber(count) })),
        },
        {
          title: t('GPS'),
          dataField: [
            { title: t('Latitude'), value: degrees(latitude) },
            { title: t('Longitude'), value: degrees(longitude) },
          ],
        },
      ]}
    />
  );
}

/** Further decimals would be noise of the computation. */
const degrees = (angle: number): number => Number(angle.toFixed(10));
