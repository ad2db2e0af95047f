import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';
import { LandMessage } from '@/views/land/components/LandMessage';

/** Tells the user of the land map what to do first, for example to choose a tile. */
export function LandNoticePopup() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const notice = useAppSelector(({ orbisfeld }) => orbisfeld.notification);
  if (!notice) return null;
  const close = () => dispatch(landMapActions.closeNotification());
  return <LandMessage key={notice.key} message={messageText(t, notice.key)} close={close} />;
}
