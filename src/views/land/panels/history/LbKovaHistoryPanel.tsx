import { syncLbKovaHistory } from '@/api/historySync';
import { HistoryList } from '@/components/history/HistoryList';
import { useHistoryRefresh } from '@/components/history/useHistoryRefresh';
import { RefreshButton } from '@/components/RefreshButton';
import { useTask } from '@/components/useTask';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { LBKOVA_NAME } from '@/config/textConstants';
import { KOVA_SIGN } from '@/config/walletAssetKinds';
import { useSchemaNames } from '@/database/useSchemaNames';
import { useTranslation } from '@/locales/useTranslation';
import lbKovaIcon from '@/static/Orbisfeld/images/lbKovaHistory.png';
import { useAppDispatch } from '@/store';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';
import { LandPanel } from '@/views/land/panels/LandPanel';

/** What the user has paid and received in lbKova, the coin for premium land. */
export function LbKovaHistoryPanel() {
  const { t } = useTranslation();
  const { schema, knowledge, cooldownSeconds, isBusy, refresh } = useLbKovaHistory();
  return (
    <LandPanel
      name="lbKovaHistoryPopup"
      icon={lbKovaIcon}
      title={t('history')}
      detail={LBKOVA_NAME}
      tools={
        <RefreshButton
          label={t('spoken.refreshHistory')}
          cooldownSeconds={cooldownSeconds}
          isBusy={isBusy}
          onPress={refresh}
        />
      }
      hasList
    >
      <HistoryList
        {...knowledge}
        schema={schema}
        syncKey={STORAGE_KEYS.LBKOVA_HISTORY_SYNC_POINT}
        symbol={KOVA_SIGN}
      />
    </LandPanel>
  );
}

function useLbKovaHistory() {
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const { LBKOVA_SCHEMA: schema } = useSchemaNames();
  const { busy, start } = useTask();
  const { cooldownSeconds, refresh, knowledge } = useHistoryRefresh({
    schema,
    refreshKey: `${STORAGE_KEYS.LBKOVA_REFRESH_COOLDOWN}_${userId}`,
    sync: () => syncLbKovaHistory({ userId, token }, schema),
  });

  return {
    schema,
    knowledge,
    cooldownSeconds,
    isBusy: busy,
    refresh: () => start(() => refresh().catch((error) => showRequestError(dispatch, error))),
  };
}
