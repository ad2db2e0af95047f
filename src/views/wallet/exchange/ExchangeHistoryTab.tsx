/*
 * Shows the past exchanges of one coin, with a picker to change the coin. The choice is kept in
 * the route's params and not in state: choosing a kind writes its index there, and the next render
 * takes the name, the list and the remaining options from it.
 */
import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { exchangeApi } from '@/api/exchangeApi';
import { useUserKind } from '@/components/useUserKind';
import type { ExchangeTabs } from '@/config/routes';
import { STORAGE_KEYS } from '@/config/storageKeys';
import {
  assetKindIndex,
  GKOVA_INDEX,
  KOVA_SIGN,
  WALLET_ASSET_KINDS,
} from '@/config/walletAssetKinds';
import { makeOtpKey } from '@/helpers/keys/hashHelpers';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch } from '@/store';
import { showMessage } from '@/store/feedback';
import { CoinHistory } from '@/views/wallet/history/CoinHistory';
import type { FetchWholeHistory } from '@/views/wallet/history/useCoinHistory';
import { KindPicker } from './KindPicker';

/**
 * A chosen name is turned into an index by `assetKindIndex` and back into a name by
 * `WALLET_ASSET_KINDS`, so a kind added here must be in that table too.
 */
const KINDS = ['aKova', 'bKova', 'lKova', 'gKova', 'rKova', 'zibu'];
const NON_KYC_KINDS = ['gKova', 'zibu'];

type ExchangeHistoryProps = BottomTabScreenProps<ExchangeTabs, 'ExchangeHistory'>;

/** The history of one kind of coin. The route says which, so other pages can open it at any. */
export function ExchangeHistoryTab({ navigation, route }: ExchangeHistoryProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { isNonKycUser } = useUserKind();
  // `??` keeps an index of 0, which `||` would replace with the default.
  const index = route.params?.coin.coinId ?? GKOVA_INDEX;
  // An index outside of the table gives an empty name, and the picker then offers its whole list.
  const name = WALLET_ASSET_KINDS[index]?.name ?? '';

  const fetchWhole: FetchWholeHistory = async (session, _, idempotencyKey) => {
    const otpKey = await makeOtpKey(session.userId);
    if (otpKey) return exchangeApi.fullHistory(session, name, otpKey, idempotencyKey);
    // Without a key nothing is requested, and the caller gets undefined.
    showMessage(dispatch, 'otp-warning');
  };

  return (
    <CoinHistory
      kind={{
        index,
        sign: KOVA_SIGN,
        isHistoryGuarded: false,
        refreshKey: STORAGE_KEYS.EXCHANGE_REFRESH_STAMP,
      }}
      fetchWhole={fetchWhole}
    >
      <KindPicker
        isNamed
        label={t('history')}
        kind={name}
        options={(isNonKycUser ? NON_KYC_KINDS : KINDS).filter((kind) => kind !== name)}
        choose={(kind) => navigation.setParams({ coin: { coinId: assetKindIndex(kind) } })}
      />
    </CoinHistory>
  );
}
