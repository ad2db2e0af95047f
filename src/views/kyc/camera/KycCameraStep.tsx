import { useRef, useState } from 'react';
import { Image, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { MessagePage } from '@/components/MessagePage';
import { PressArea } from '@/components/PressArea';
import { colors, controlSize, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { allowCamera, type CameraHandle, CameraPreview, type CameraState } from '@/platform/camera';
import { KycShutterButton } from '../components/KycButtons';
import { SHOTS, type ShotName } from '../flow/kycSteps';
import type { KycFlow } from '../flow/useKycFlow';
import { kycActionImages } from '../kycActionImages';
import { kycTextStyles } from '../styles/kycTextStyles';
import { DocumentFrame } from './DocumentFrame';
import { useCapture } from './useCapture';

/** Takes one photo. */
export default function KycCameraStep({ shot, ...flow }: KycFlow & { shot: ShotName }) {
  const { t, direction } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const camera = useRef<CameraHandle>(null);
  const [state, setState] = useState<CameraState>();
  const takePhoto = useCapture(camera, shot, flow);
  const { stepKyc } = SHOTS[shot];
  const isDocument = stepKyc === 3;

  const tryAgain = async () => {
    await allowCamera();
    setState(undefined);
  };
  const preview = (
    <CameraPreview
      ref={camera}
      facing={isDocument ? 'back' : 'front'}
      isSideways={isDocument}
      onState={setState}
      style={styles.camera}
    />
  );
  const problem = state && state !== 'ready' && t(`camera.${state}`);
  return (
    <View style={styles.page}>
      {isDocument && <StatusBar hidden />}
      {problem && (
        <MessagePage
          message={problem}
          button={{ title: t('sKovaBiometricsTry'), onPress: tryAgain }}
        />
      )}
      {!problem && (isDocument ? <DocumentFrame>{preview}</DocumentFrame> : preview)}
      <PressArea
        accessibilityLabel={t('Back')}
        onPress={flow.back}
        style={[styles.waterMark, { top: top + 10 }]}
      >
        <Image
          source={kycActionImages.iconBack}
          style={[styles.icon, direction === 'rtl' && styles.turned]}
        />
        <AppText style={kycTextStyles.h2}>{`${t('Step')} ${stepKyc}`}</AppText>
      </PressArea>
      {!problem && (
        <View style={[styles.bottomView, { bottom: bottom + spacing.section }]}>
          <KycShutterButton
            label={t('spoken.takePhoto')}
            disabled={state !== 'ready'}
            onPress={takePhoto}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: colors.ground },
  camera: { flex: 1, overflow: 'hidden' },
  waterMark: {
    position: 'absolute',
    start: 10,
    flexDirection: 'row',
    gap: spacing.hair,
    minHeight: controlSize.touch,
    paddingEnd: spacing.block,
    borderRadius: radius.full,
    backgroundColor: colors.backdrop,
  },
  icon: { width: 30, height: 30 },
  turned: { transform: [{ scaleX: -1 }] },
  bottomView: { position: 'absolute', alignSelf: 'center' },
});
