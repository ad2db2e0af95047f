import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { switchLanguage } from '@/locales/switchLanguage';
import { AmountSlider } from './AmountSlider';

const choose = jest.fn();
const at = (pageX: number) => ({ nativeEvent: { pageX, pageY: 0 } });

test.each([
  ['en', 50],
  ['ar', -50],
] as const)(
  'in the direction of reading (%s), a quarter of the way adds a quarter of the amount in whole steps',
  async (language, moved) => {
    await act(async () => switchLanguage(language));
    render(
      <AmountSlider
        label="Amount"
        value={100}
        min={100}
        max={1050.5}
        step={100}
        onChange={choose}
      />,
    );
    const slider = screen.getByRole('adjustable', { name: 'Amount' });
    // The thumb takes up 20 of it.
    fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 220 } } });
    fireEvent(slider, 'startShouldSetResponderCapture', at(300));
    expect(choose).not.toHaveBeenCalled();
    fireEvent(slider, 'responderMove', at(300 + moved));
    expect(choose).toHaveBeenLastCalledWith(300);
    fireEvent(slider, 'responderMove', at(300 + 9 * moved));
    expect(choose).toHaveBeenLastCalledWith(1050);
  },
);
