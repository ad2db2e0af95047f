/*
 * Runs the preview on fake timers with a mocked camera that is allowed, and checks every state it
 * reports within a minute.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CameraPreview } from './camera';

jest.mock('expo-camera', () => ({
  Camera: { requestCameraPermissionsAsync: async () => ({ granted: true }) },
  CameraView: 'CameraView',
}));

const onState = jest.fn();
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(async () => {
  jest.useFakeTimers();
  render(<CameraPreview ref={null} facing="back" onState={onState} style={{ flex: 1 }} />);
  // Lets the permission promise settle, so the camera view is rendered and its ten-second start
  // timer runs.
  await pass(0);
});
afterEach(() => {
  jest.useRealTimers();
});

test('a camera that another app uses is told as missing, since the phone says nothing', async () => {
  await pass(60_000);
  expect(onState.mock.calls).toEqual([['missing']]);
});

test('a camera that has started stays ready', async () => {
  fireEvent(screen.root, 'cameraReady');
  // Far beyond the ten seconds: a timer that outlived the start would add `missing`.
  await pass(60_000);
  expect(onState.mock.calls).toEqual([['ready']]);
});
