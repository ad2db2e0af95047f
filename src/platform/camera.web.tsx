import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { NO_CAMERA } from '@/config/textConstants';
import { savePhoto } from './browser/photoFiles';
import type { CameraHandle, CameraPreviewProps, CameraState } from './camera';

export type { CameraHandle, CameraState };

/** The names of the errors when the user, or the browser for them, says no. */
const REFUSALS = ['NotAllowedError', 'SecurityError'];

/** As sharp as the camera can, since documents have small print. */
const SHARPEST = { width: { ideal: 3840 }, height: { ideal: 2160 } };

/** Only the user can change what the browser allows a page. */
export const allowCamera = async (): Promise<void> => undefined;

/** What the camera sees. It asks the user to allow the camera if need be. */
export function CameraPreview({ ref, facing, isSideways, onState, style }: CameraPreviewProps) {
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent(onState);

  useEffect(() => {
    let stream: MediaStream | undefined;
    let isOpen = true;
    const close = () => {
      for (const track of stream?.getTracks() ?? []) track.stop();
    };
    const open = async () => {
      const facingMode = facing === 'front' ? 'user' : 'environment';
      stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode, ...SHARPEST } });
      if (isOpen && video.current) video.current.srcObject = stream;
      else close();
    };
    open().catch((error) => {
      if (isOpen) report(REFUSALS.includes(error?.name) ? 'refused' : 'missing');
    });
    return () => {
      isOpen = false;
      close();
    };
  }, [facing]);

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      if (!video.current) throw new Error(NO_CAMERA);
      return savePhoto(draw(video.current, { facing, isSideways }), 1);
    },
  }));

  return (
    <View style={style}>
      <video
        ref={video}
        autoPlay
        muted
        playsInline
        onLoadedData={() => onState('ready')}
        style={facing === 'front' ? MIRRORED : SHOWN}
      />
    </View>
  );
}

/** Draws the part of the picture that the preview shows. */
function draw(
  video: HTMLVideoElement,
  { facing, isSideways }: Pick<CameraPreviewProps, 'facing' | 'isSideways'>,
): HTMLCanvasElement {
  const { videoWidth, videoHeight, clientWidth, clientHeight } = video;
  const scale = Math.min(videoWidth / clientWidth, videoHeight / clientHeight);
  const size = [clientWidth * scale, clientHeight * scale].map(Math.round);
  const canvas = document.createElement('canvas');
  [canvas.width = 0, canvas.height = 0] = isSideways ? size.toReversed() : size;
  const context = canvas.getContext('2d');
  context?.translate(canvas.width / 2, canvas.height / 2);
  if (isSideways) context?.rotate(Math.PI / 2);
  if (facing === 'front') context?.scale(-1, 1);
  context?.drawImage(video, -videoWidth / 2, -videoHeight / 2);
  return canvas;
}

const SHOWN = { width: '100%', height: '100%', objectFit: 'cover' } as const;
const MIRRORED = { ...SHOWN, transform: 'scaleX(-1)' };
