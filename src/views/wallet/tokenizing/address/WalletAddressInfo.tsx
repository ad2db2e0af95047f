import type { WalletAddressRecord } from '@/api/contract/tokenizingRoutes';
import { AppText } from '@/components/AppText';
import { timeText } from '@/helpers/time/times';
import { FigureRows } from '@/views/wallet/components/FigureRows';
import { shortText } from '@/views/wallet/tokenizing/coins';
import { Card, FormPage } from '@/views/wallet/tokenizing/FormPage';

/** The address once it is registered, until the service lets the user tokenize. */
export const WalletAddressInfo = ({ wallet }: { wallet: WalletAddressRecord }) => (
  <FormPage>
    <Card>
      <AppText weight="strong">
        Your address is registered. Open this page again later to see whether you can tokenize.
      </AppText>
      <FigureRows
        rows={[
          { label: 'Address', value: shortText(wallet.address, 12) },
          { label: 'Registered', value: timeText(wallet.date) },
        ]}
      />
    </Card>
  </FormPage>
);
