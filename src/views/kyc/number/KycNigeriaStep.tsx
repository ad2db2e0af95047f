import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { TextField } from '@/components/TextField';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { KycFilledButton } from '../components/KycButtons';
import { KycPage } from '../components/KycPage';
import type { KycFlow } from '../flow/useKycFlow';
import { kycActionImages } from '../kycActionImages';
import { kycTextStyles } from '../styles/kycTextStyles';
import { useIdentityNumber } from './useIdentityNumber';

/** Users from Nigeria give their identity number before the first photo, or choose the passport. */
export function KycNigeriaStep(flow: KycFlow) {
  const { t } = useTranslation();
  const { sendNumber, choosePassport } = useIdentityNumber(flow);
  const [isChoosing, setIsChoosing] = useState(true);
  const [specialKey, setSpecialKey] = useState('');
  const [phone, setPhone] = useState('');

  const title = (
    <AppText accessibilityRole="header" style={kycTextStyles.h2}>
      Verify your identity
    </AppText>
  );
  const flag = <Image source={kycActionImages.flagNigerian} style={styles.flag} />;
  if (isChoosing) {
    return (
      <KycPage back={flow.back} stepKyc={1} footer={null}>
        {title}
        <AppText style={[kycTextStyles.styleText, styles.centred]}>
          In Nigeria you can use your national identification number (NIN) or your passport.
        </AppText>
        {flag}
        <View style={styles.buttons}>
          <AppButton
            title="Use my NIN"
            type={BUTTON_TYPE.submit}
            size="page"
            lowerCase
            onPress={() => setIsChoosing(false)}
          />
          <AppButton
            title="Use my passport"
            type={BUTTON_TYPE.cancel}
            size="page"
            lowerCase
            onPress={choosePassport}
          />
        </View>
      </KycPage>
    );
  }
  return (
    <KycPage
      back={flow.back}
      stepKyc={1}
      footer={
        <KycFilledButton
          title="Send"
          disabled={!specialKey || !phone}
          onPress={() => sendNumber(specialKey, phone)}
        />
      }
    >
      {title}
      <View style={styles.fields}>
        <TextField
          value={specialKey}
          onChangeText={setSpecialKey}
          icon={kycActionImages.iconID}
          placeholder="NIN"
        />
        <TextField
          value={phone}
          onChangeText={setPhone}
          icon={kycActionImages.iconPhone}
          placeholder="Phone number"
        />
      </View>
      {flag}
      <AppText style={[kycTextStyles.styleText, styles.centred]}>{t('contentNIN')}</AppText>
    </KycPage>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  flag: { width: 96, height: 72 },
  buttons: { width: '60%', gap: spacing.medium, marginTop: spacing.block },
  fields: { width: '80%', gap: spacing.block },
});
