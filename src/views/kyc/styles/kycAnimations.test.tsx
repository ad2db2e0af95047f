import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { AnimatedViewProps } from '@/platform/AnimatedView';
import { KycFadeIn, KycScaleIn, KycSlideIn } from './kycAnimations';

let motion: AnimatedViewProps['motion'];
jest.mock('@/platform/AnimatedView', () => ({
  AnimatedView(props: AnimatedViewProps) {
    motion = props.motion;
    return props.children;
  },
}));

const content = <Text>ID card</Text>;

function lastMove() {
  if (!motion || 'repeats' in motion) throw new Error('Nothing has moved once.');
  const [step] = motion.steps;
  return step;
}

const scales = () => [lastMove()?.from.scale, lastMove()?.to.scale];

it('enlarges what is selected, visibly only the first time', async () => {
  await render(<KycScaleIn active={false}>{content}</KycScaleIn>);
  expect(scales()).toEqual([1, 1]);

  const turns = [
    [true, 1, 1.2],
    [false, 1.2, 1],
    [true, 1.2, 1.2],
    [false, 1, 1],
  ] as const;
  for (const [active, from, to] of turns) {
    await screen.rerender(<KycScaleIn active={active}>{content}</KycScaleIn>);
    expect(scales()).toEqual([from, to]);
  }
});

it('grows once without a selection', async () => {
  await render(<KycScaleIn from={0}>{content}</KycScaleIn>);
  expect(scales()).toEqual([1, 1.2]);
});

it('takes 0 as no value, and keeps a movement that has begun', async () => {
  await render(
    <KycSlideIn from={0} duration={0}>
      {content}
    </KycSlideIn>,
  );
  expect(lastMove()).toMatchObject({
    from: { translateX: 15, opacity: 0 },
    to: { translateX: 0 },
    ms: 500,
  });

  await screen.rerender(<KycSlideIn direction="vertical">{content}</KycSlideIn>);
  expect(lastMove()?.from).toHaveProperty('translateX', 15);

  await render(<KycFadeIn duration={0}>{content}</KycFadeIn>);
  expect(lastMove()).toMatchObject({ from: { opacity: 0 }, ms: 350 });
});
