import { failureText } from '@/api/failures';
import { withOrder } from '@/api/orderText';
import type { OpenOrder } from '@/api/orderTypes';
import { useDelayedLoading } from '@/components/useDelayedLoading';
import { useIsVisible } from '@/components/useIsVisible';
import { useOrder } from '@/components/useOrder';
import { useTask } from '@/components/useTask';
import { useSchemaNames } from '@/database';
import { logFailure } from '@/helpers/logFailure';
import { serviceNow } from '@/helpers/time/serviceClock';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { landPrices } from '@/rules/landPrices';
import { useAppDispatch, useAppSelector } from '@/store';
import { showMessage } from '@/store/feedback';
import { landMapActions } from '@/store/slices/orbisfeld';
import { useSession } from '@/store/useSession';
import { LandMessage } from '@/views/land/components/LandMessage';
import { useRedrawMap } from '@/views/land/useRedrawMap';
import { placeLandOrder, refreshBuyer, storePurchase } from './landPurchase';

/** Shows the land map's messages, and asks the user to confirm an order. */
export function PurchaseConfirmSheet() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const schemas = useSchemaNames();
  const notice = useAppSelector(({ orbisfeld }) => orbisfeld.NOTIFICATION);
  const request = useAppSelector(({ orbisfeld }) => orbisfeld.NOTIFICATION_CONFIRM ?? '');
  const order = useAppSelector(({ orbisfeld }) => orbisfeld.NOTIFICATION_CONFIRM_DATA);
  const selected = useAppSelector(({ orbisfeld }) => orbisfeld.CELL?.quadKey);
  // An order from before a restart may be answered before the land service has signed the user in.
  const { userId, token } = useSession();
  const redrawMap = useRedrawMap();
  const buyer = { credentials: { mainnetId: userId, token }, schemas, redrawMap, dispatch };
  const isVisible = useIsVisible();
  const { busy, start } = useTask();
  const show = (NOTIFICATION: string) => {
    dispatch(
      landMapActions.setNotification({
        NOTIFICATION,
        NOTIFICATION_CONFIRM: '',
        NOTIFICATION_CONFIRM_DATA: '',
      }),
    );
  };
  /** On another page, the user is told there. */
  const tell = (text: string, placed: OpenOrder) => show(isVisible ? withOrder(text, placed) : '');
  const { isUnderWay, isUnanswered } = useOrder('land', {
    onMade: (placed, reply) => {
      tell(t('Buy_Land_Successfully'), placed);
      if (reply?.data?.some(({ quadKey }) => quadKey === selected)) {
        dispatch(landMapActions.SetMapSelectCell(null));
      }
      storePurchase(placed.isUnanswered ? undefined : reply, buyer).catch((error) => {
        logFailure('storing bought land', error);
        showMessage(dispatch, t('landPurchase.oldList'));
      });
    },
    onRefused: (placed, error) => {
      if (error) {
        tell(`${t('Buy_Land_Unsuccessfully')} ${messageText(t, failureText(error))}`, placed);
      } else show('');
      // Somebody else has bought there, or the user has paid elsewhere.
      refreshBuyer(buyer).catch((failure) => logFailure('refreshing a refused order', failure));
    },
    onUnanswered: (placed) => tell(t('orders.explanation'), placed),
  });
  const isBusy = busy || isUnderWay;
  const isLong = useDelayedLoading(isBusy);

  const question =
    request && order
      ? t('Buy_Land_Confirm', {
          quantity: order.quantity,
          valuePrice: order.valuePrice,
          unit: order.unit,
        })
      : messageText(t, request);
  const said = typeof notice === 'string' ? messageText(t, notice) : '';
  if (!said && (!question || isUnanswered)) return null;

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
    start(() => placeLandOrder(order).catch((error) => show(messageText(t, failureText(error)))));
  };

  return (
    <LandMessage
      key={said || question}
      message={said || question}
      close={close}
      // Once the order has been sent, closing the question doesn't take it back. Its outcome follows.
      closeText={t(isBusy ? 'Close' : 'Cancel')}
      confirm={
        said
          ? undefined
          : { text: t(isLong ? 'processing' : 'Confirm'), onPress: confirm, disabled: isBusy }
      }
    />
  );
}
