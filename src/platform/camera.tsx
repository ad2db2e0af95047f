import { Camera, CameraView } from 'expo-camera';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Linking, type StyleProp, type ViewStyle } from 'react-native';
import { NO_CAMERA } from '@/config/textConstants';
import { onReturn } from './foreground';
import { rotatePhoto } from './photoEditing';
import type { TakenPhoto } from './pictureFiles';

export interface CameraHandle {
  takePhoto(): Promise<TakenPhoto>;
}

/** `refused`: the user doesn't allow the camera. `missing`: there is none, or it doesn't start. */
export type CameraState = 'ready' | 'refused' | 'missing';

export interface CameraPreviewProps {
  ref: Ref<CameraHandle>;
  /** `front` looks at the user, and gives photos as a mirror would. */
  facing: 'front' | 'back';
  /**
   * For something wide in an upright frame. Its top is at the left of the frame, and at the top of the
   * photo.
   */
  isSideways?: boolean;
  onState: (state: CameraState) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * After a user has refused the camera twice, Android doesn't ask for the permission again. This then opens
 * the phone's settings, where the user can still allow it, and ends when they come back.
 */
export async function allowCamera(): Promise<void> {
  const { granted, canAskAgain } = await Camera.getCameraPermissionsAsync();
  if (granted || canAskAgain) return;
  await new Promise<void>((resolve) => {
    onReturn(resolve);
    Linking.openSettings();
  });
}

/** While another app uses the camera, the phone neither starts it nor reports an error. */
const START_TIMEOUT_MS = 10_000;

/** What the camera sees. It asks the user to allow the camera if need be. */
export function CameraPreview({ ref, facing, isSideways, onState, style }: CameraPreviewProps) {
  const camera = useRef<CameraView>(null);
  const [isAllowed, setIsAllowed] = useState(false);
  const [isStarted, setIsStarted] = useState(false);
  const report = useEffectEvent(onState);

  useEffect(() => {
    Camera.requestCameraPermissionsAsync().then(
      ({ granted }) => (granted ? setIsAllowed(true) : report('refused')),
      () => report('missing'),
    );
  }, []);

  useEffect(() => {
    if (!isAllowed || isStarted) return;
    const timer = setTimeout(() => report('missing'), START_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isAllowed, isStarted]);

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const photo = await camera.current?.takePictureAsync({ quality: 1, base64: true });
      if (!photo) throw new Error(NO_CAMERA);
      // If the user has turned the phone, the photo is wide already.
      return isSideways && photo.height > photo.width ? rotatePhoto(photo) : photo;
    },
  }));

  return (
    isAllowed && (
      <CameraView
        ref={camera}
        facing={facing}
        mirror={facing === 'front'}
        onCameraReady={() => {
          setIsStarted(true);
          onState('ready');
        }}
        onMountError={() => onState('missing')}
        style={style}
      />
    )
  );
}
