import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { useBackKey } from '@/platform/useBackKey';
import { KindPicker } from './KindPicker';

const leavePage = jest.fn(() => true);

function Page() {
  const [isOpen, setIsOpen] = useState(false);
  useBackKey(leavePage);
  return (
    <KindPicker
      label="From"
      kind="sKova"
      options={['aKova', 'Zibu']}
      isOpen={isOpen}
      toggle={() => setIsOpen(!isOpen)}
      choose={jest.fn()}
    />
  );
}

const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

it('is closed by the back key, which leaves the page only after that', () => {
  render(<Page />);
  fireEvent.press(screen.getByRole('button', { name: 'From: sKova' }));
  pressBack();
  expect(screen.queryByRole('menuitem')).toBeNull();
  expect(leavePage).not.toHaveBeenCalled();
  pressBack();
  expect(leavePage).toHaveBeenCalledTimes(1);
});
