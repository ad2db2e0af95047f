import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { compressPhoto } from '@/platform/photoEditing';
import type { TakenPhoto } from '@/platform/pictureFiles';
import { store } from '@/store/store';
import type { ShotName } from '../flow/kycSteps';
import { useCapture } from './useCapture';

jest.mock('@/platform/photoEditing');

/** As large as phones take them today. */
const LARGE: TakenPhoto = { uri: 'large', width: 1, height: 1, base64: 'A'.repeat(4_000_000) };

function openCamera(shot: ShotName) {
  let develop = () => {};
  const takePhoto = () =>
    new Promise<TakenPhoto>((resolve) => {
      develop = () => resolve(LARGE);
    });
  const next = jest.fn();
  const flow = { next, back: jest.fn(), leave: jest.fn(), run: (task: () => unknown) => task() };
  const { result, unmount } = renderHook(() => useCapture({ current: { takePhoto } }, shot, flow), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  result.current();
  return { next, leave: unmount, develop: () => act(async () => develop()) };
}

beforeEach(() => {
  jest.spyOn(console, 'debug').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(compressPhoto).mockImplementation(async (photo) => ({ ...photo, uri: 'small' }));
});

test('large photos are made smaller, except for cards with their small print', async () => {
  for (const shot of ['selfie', 'oneSide', 'cardBack'] as const) await openCamera(shot).develop();
  expect(store.getState().kyc).toMatchObject({
    imgSelfie: { uri: 'small' },
    imgFront: { uri: 'small' },
    imgBack: { uri: 'large' },
  });
});

test('a photo that is ready only after the user has left doesn’t take them further', async () => {
  const { next, leave, develop } = openCamera('action');
  leave();
  await develop();
  expect(next).not.toHaveBeenCalled();
  expect(store.getState().kyc.imgAction).toBeUndefined();
});
