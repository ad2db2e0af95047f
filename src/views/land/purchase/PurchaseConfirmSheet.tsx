import { useDelayedLoading } from '@/components/useDelayedLoading';
import { useTask } from '@/components/useTask';
import { useSchemaNames } from '@/database';
import { serviceNow } from '@/helpers/time/serviceClock';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { landPrices } from '@/rules/landPrices';
import { useAppDispatch, useAppSelector } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';
import { LandMessage } from '@/views/land/components/LandMessage';
import { useRedrawMap } from '@/views/land/useRedrawMap';
import { confirmPurchase } from './confirmPurchase';

/** Shows the land map's messages, and asks the user to confirm an order. */
export function PurchaseConfirmSheet() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const schemas = useSchemaNames();
  const notice = useAppSelector(({ orbisfeld }) => orbisfeld.NOTIFICATION);
  const request = useAppSelector(({ orbisfeld }) => orbisfeld.NOTIFICATION_CONFIRM ?? '');
  const order = useAppSelector(({ orbisfeld }) => orbisfeld.NOTIFICATION_CONFIRM_DATA);
  const user = useAppSelector(({ orbisfeld }) => orbisfeld.USER);
  const redrawMap = useRedrawMap();
  const { busy, start } = useTask();
  const isLong = useDelayedLoading(busy);

  const question =
    request && order
      ? t('Buy_Land_Confirm', {
          quantity: order.quantity,
          valuePrice: order.valuePrice,
          unit: order.unit,
        })
      : messageText(t, request);
  const said = typeof notice === 'string' ? messageText(t, notice) : '';
  if (!said && !question) return null;

  const close = () => {
    dispatch(landMapActions.setNotification({ NOTIFICATION: '', NOTIFICATION_CONFIRM: '' }));
  };
  const confirm = () => {
    if (!order || !schemas.ORBISFELD) return;
    // Land costs more each day, and the question may have been open since yesterday.
    const valuePrice = order.quantity * landPrices(serviceNow())[order.payment];
    if (valuePrice !== order.valuePrice) {
      const NOTIFICATION_CONFIRM_DATA = { ...order, valuePrice };
      dispatch(landMapActions.setNotification({ NOTIFICATION_CONFIRM_DATA }));
      return;
    }
    start(() => confirmPurchase(order, { user, schemas, redrawMap, dispatch }));
  };

  return (
    <LandMessage
      key={said || question}
      message={said || question}
      close={close}
      // Once the order has been sent, closing the question doesn't take it back. Its outcome follows.
      closeText={t(busy ? 'Close' : 'Cancel')}
      confirm={
        said
          ? undefined
          : { text: t(isLong ? 'processing' : 'Confirm'), onPress: confirm, disabled: busy }
      }
    />
  );
}
