import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { useAppSelector } from '@/store';
import { kycActionTable } from '../kycActionTable';
import { kycTextStyles } from '../styles/kycTextStyles';
import { PoseNotice } from './PoseNotice';

/** The liveness check: shows the pose that the service has chosen for the user's photo. */
export function ActionInstruction() {
  const { t } = useTranslation();
  const action = useAppSelector(({ kyc }) => kyc.getActionKyc?.action) ?? 0;
  const [isNoticeOpen, setIsNoticeOpen] = useState(true);
  const pose = kycActionTable[action - 1];
  return (
    <>
      <AppText accessibilityRole="header" style={kycTextStyles.h2}>
        {`${t('Step')} 1: ${t('Action')}`}
      </AppText>
      {pose && (
        <Image
          accessible
          accessibilityLabel={`${messageText(t, `kycHands.${pose.id}`)} ${t(`kycFaces.${pose.face}`)}`}
          source={pose.imageUrl}
          style={styles.pose}
        />
      )}
      <AppText style={[kycTextStyles.styleText, styles.text]}>{t('contentAction')}</AppText>
      <PoseNotice isOpen={isNoticeOpen} close={() => setIsNoticeOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  pose: { width: 250, height: 250, borderRadius: 15 },
  text: { textAlign: 'center' },
});
