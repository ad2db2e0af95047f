import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { MapShapesProps } from '@/platform/map/mapProps';
import { store } from '@/store/store';
import { MAP_STYLES } from './mapStyle';
import { TileGrid } from './TileGrid';
import { TileLayer } from './TileLayer';

const mockShapes: MapShapesProps[] = [];
jest.mock('@/platform/map/MapShapes', () => ({
  MapShapes: (shapes: MapShapesProps) => {
    mockShapes.push(shapes);
    return null;
  },
}));

test('the grid lies below the tiles, whichever of them comes first', () => {
  render(
    <Provider store={store}>
      <TileGrid />
      <TileLayer />
    </Provider>,
  );
  const grid = mockShapes.find(({ id }) => id === 'grid');
  const tiles = mockShapes.find(({ id }) => id === 'tiles');
  for (const shapes of [
    [grid, tiles],
    [tiles, grid],
  ]) {
    const drawn = MAP_STYLES.standard.layers.map(({ id }) => id);
    for (const { id, below } of shapes.flatMap((each) => each?.layers ?? [])) {
      drawn.splice(below ? drawn.indexOf(below) : drawn.length, 0, id);
    }
    const place = (id: string) => drawn.indexOf(id);
    expect(place('pieces-coasts')).toBeLessThan(place('grid'));
    expect(place('grid')).toBeLessThan(place('tiles'));
  }
});
