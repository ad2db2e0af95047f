import { act, renderHook } from '@testing-library/react-native';
import { useMapMoves } from './useMapMoves';

test('a zoom in the middle of a movement leads to where the map was going, also after a touch', () => {
  const move = jest.fn();
  const from = { longitude: 0, latitude: 0 };
  const to = { longitude: 5, latitude: 5 };
  const region = {
    ...from,
    zoom: 2,
    northEast: { longitude: 40, latitude: 40 },
    southWest: { longitude: -40, latitude: -40 },
  };
  const { result, rerender } = renderHook(
    (place: { center: typeof from; zoom: number }) =>
      useMapMoves(place, { isReady: true, region: () => region, move }),
    { initialProps: { center: from, zoom: 2 } },
  );
  expect(move).not.toHaveBeenCalled();

  rerender({ center: to, zoom: 2 });
  rerender({ center: to, zoom: 7 });
  expect(move).toHaveBeenLastCalledWith(expect.objectContaining({ center: to, zoom: 7 }));

  // A touch has stopped it between two levels.
  act(() => result.current({ ...region, zoom: 4 }));
  expect(move).toHaveBeenLastCalledWith({ zoom: 7, duration: expect.any(Number) });

  // The user may have moved the map since it arrived.
  act(() => result.current({ ...region, zoom: 7 }));
  rerender({ center: to, zoom: 2 });
  expect(move).toHaveBeenLastCalledWith({ zoom: 2, duration: expect.any(Number) });
  expect(move).toHaveBeenCalledTimes(4);
});
