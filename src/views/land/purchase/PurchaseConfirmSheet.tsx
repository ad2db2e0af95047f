import { failureText } from '@/api/failures';
import { useDelayedLoading } from '@/components/useDelayedLoading';
import { useOrder } from '@/components/useOrder';
import { useTask } from '@/components/useTask';
import { useSchemaNames } from '@/database';
import { logFailure } from '@/helpers/logFailure';
import { serviceNow } from '@/helpers/time/serviceClock';
import { i18n } from '@/locales/i18n';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { landPrices } from '@/rules/landPrices';
import { useAppDispatch, useAppSelector } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';
import { useSession } from '@/store/useSession';
import { LandMessage } from '@/views/land/components/LandMessage';
import { useRedrawMap } from '@/views/land/useRedrawMap';
import { placeLandOrder, refreshBuyer, takePurchase } from './landPurchase';

/** Shows the land map's messages, and asks the user to confirm an order. */
export function PurchaseConfirmSheet() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const schemas = useSchemaNames();
  const notice = useAppSelector(({ orbisfeld }) => orbisfeld.NOTIFICATION);
  const request = useAppSelector(({ orbisfeld }) => orbisfeld.NOTIFICATION_CONFIRM ?? '');
  const order = useAppSelector(({ orbisfeld }) => orbisfeld.NOTIFICATION_CONFIRM_DATA);
  // An order from before a restart may be answered before the land service has signed the user in.
  const { userId, token } = useSession();
  const redrawMap = useRedrawMap();
  const buyer = { credentials: { mainnetId: userId, token }, schemas, redrawMap, dispatch };
  const placing = useTask();
  const taking = useTask();
  const showOutcome = (NOTIFICATION: string) => {
    dispatch(
      landMapActions.setNotification({
        NOTIFICATION,
        NOTIFICATION_CONFIRM: '',
        NOTIFICATION_CONFIRM_DATA: '',
      }),
    );
  };
  const showRefusal = (error: unknown) =>
    showOutcome(`${t('Buy_Land_Unsuccessfully')} ${messageText(t, failureText(error))}`);
  const { isUnderWay } = useOrder('land', {
    // Until the phone has taken over a purchase, the sheet below shows the balance from before it.
    onMade: (_, reply, isLate) =>
      taking.start(() => takePurchase(isLate ? undefined : reply, buyer).then(showOutcome)),
    onRefused: (error) => {
      if (error) showRefusal(error);
      else showOutcome('');
      // Somebody else has bought there, or the user has paid elsewhere.
      refreshBuyer(buyer).catch((failure) => logFailure('refreshing a refused order', failure));
    },
    onUnanswered: () => showOutcome(i18n.t('orders.explanation')),
  });
  const isBusy = isUnderWay || placing.busy || taking.busy;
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
    placing.start(() => placeLandOrder(order).catch((error) => showOutcome(failureText(error))));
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
