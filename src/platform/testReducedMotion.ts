import { act } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import './reducedMotion';

// Taken now, since each test begins without the calls of the one before.
const { calls } = jest.mocked(AccessibilityInfo.addEventListener).mock;
const listener: unknown = calls.find(
  ([event]: readonly unknown[]) => event === 'reduceMotionChanged',
)?.[1];

/** Changes the phone's own setting while the app is open. */
export async function setReducedMotion(isReduced: boolean): Promise<void> {
  jest.mocked(AccessibilityInfo.isReduceMotionEnabled).mockResolvedValue(isReduced);
  await act(async () => typeof listener === 'function' && listener(isReduced));
}
