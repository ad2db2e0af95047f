import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { CodeForm } from '@/components/CodeForm';
import { PHONE_CODE_OVERLAY } from '@/config/game/gameOverlayNames';
import { useTranslation } from '@/locales/useTranslation';
import { useBackKey } from '@/platform/useBackKey';
import { type RootState, useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import picture from '@/views/velmo/static/phone-verify.png';
import { confirmPhone } from './confirmPhone';
import { phoneTexts } from './phoneTexts';

/** Asks for the code that was sent to the user's phone number. */
export default function PhoneCodeScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const opened = useAppSelector((state) => state.statusVelmoReducer[PHONE_CODE_OVERLAY]);
  const data = typeof opened === 'object' ? opened : undefined;
  const close = () => dispatch(gameActions.closeScreen({ name: PHONE_CODE_OVERLAY }));
  useBackKey(() => {
    close();
    return true;
  });
  return (
    <View style={StyleSheet.absoluteFill}>
      <CodeForm
        testID="phoneCode"
        title={phoneTexts.Phone_Verification}
        heading={phoneTexts.One_more_steps}
        picture={picture}
        email={data?.formatPhoneNumber ?? ''}
        leave={{ title: t('Close'), onPress: close }}
        accept={async (code) => data !== undefined && confirmPhone(store, data, code)}
        success="Success"
        successShownMs={1000}
        openNext={close}
        countdownSeconds={60}
      />
    </View>
  );
}
