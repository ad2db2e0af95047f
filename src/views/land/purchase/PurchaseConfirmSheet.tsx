import { FormButtons } from '@/components/FormButtons';
import { useTask } from '@/components/useTask';
import { spacing } from '@/config/theme';
import { useSchemaNames } from '@/database';
import { reLoginApp } from '@/helpers/session';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { landMapActions, RELOGIN_ACTION } from '@/store/slices/orbisfeld';
import { LandMessage, OkButton } from '@/views/land/components/LandMessage';
import { confirmPurchase } from './confirmPurchase';

/** Shows the land map's messages, and asks the user to confirm an order. */
export function PurchaseConfirmSheet() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const schemas = useSchemaNames();
  const land = useAppSelector(({ orbisfeld }) => orbisfeld);
  const { busy, start } = useTask();
  const {
    NOTIFICATION: notice,
    NOTIFICATION_CONFIRM: request = '',
    NOTIFICATION_CONFIRM_DATA: order,
  } = land;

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
    if (land.ACTION !== RELOGIN_ACTION) return;
    dispatch(landMapActions.setAction(''));
    reLoginApp(dispatch);
  };
  const confirm = () => {
    if (!order || !schemas.ORBISFELD) return;
    const buyer = { user: land.USER, schemas, drawing: land.DRAWING, dispatch };
    start(() => confirmPurchase(order, buyer));
  };

  return (
    <LandMessage
      key={said || question}
      title={t('Notice')}
      message={said || question}
      close={close}
    >
      {said && <OkButton onPress={close} />}
      {question && (
        <FormButtons
          leave={{ title: t('Cancel'), onPress: close }}
          submit={{ title: t('Confirm'), onPress: confirm, ready: true, busy }}
          side={spacing.side}
        />
      )}
    </LandMessage>
  );
}
