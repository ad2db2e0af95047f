import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { LandTileInfo } from '@/api/contract/landRecords';
import { DEFAULT_MAP_CENTER } from '@/config/landMapConstants';
import { LAND_PASSPHRASE } from '@/config/serviceSettings';
import { announce } from '@/platform/announce';
import type { MapPosition, MapRegion, MapViewProps } from '@/platform/map/mapProps';
import { encryptWithKey } from '@/rules/passphraseCipher';
import { quadKeyOf } from '@/rules/tiles';
import { accountActions } from '@/store/actionCreators';
import { landMapActions } from '@/store/slices/orbisfeld';
import { store } from '@/store/store';
import LandMapView from './LandMapView';

/** Stands in for the map engine, which needs a phone. */
let map: MapViewProps;
jest.mock('@/platform/map/MapView', () => ({
  MapView: (props: MapViewProps) => {
    map = props;
    return null;
  },
}));
jest.mock('@/platform/announce');
jest.mock('@/platform/map/MapShapes', () => ({ MapShapes: () => null }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: jest.fn() }),
}));

const SALE_END = Date.UTC(2022, 7, 1);
const ask = jest.spyOn(globalThis, 'fetch');

const settle = () => act(() => jest.advanceTimersByTimeAsync(10));
const land = () => store.getState().orbisfeld;
const tap = (position: MapPosition) => act(() => map.onPress(position));

async function open(now: number): Promise<void> {
  jest.useFakeTimers({ now });
  render(
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <LandMapView />
      </SafeAreaInsetsContext>
    </Provider>,
  );
  await settle();
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'debug').mockImplementation();
  ask.mockReset();
  store.dispatch(landMapActions.setDisablePurchase(false));
  store.dispatch(landMapActions.SetMapSelectCell(null));
  store.dispatch(landMapActions.setZoomLevel(7));
});
afterEach(() => jest.useRealTimers());

const WEST = { longitude: -74, latitude: 40.7 };

test('until the sale ends, a tap selects a tile and a second one lets it go', async () => {
  await open(SALE_END);
  tap(WEST);
  expect(land().CELL).toMatchObject({ x: 301, y: 385 });
  expect(screen.getByRole('button', { name: /Purchase/ })).toBeVisible();
  tap(WEST);
  expect(land().CELL).toBeNull();

  tap(WEST);
  fireEvent.press(screen.getByRole('button', { name: 'Show the world' }));
  expect(land()).toMatchObject({ CELL: null, ZOOM_LEVEL: 2 });
  tap(WEST);
  expect(land().CELL).toBeNull();
});

test('a tap while the map moves closer selects nothing, since that place may be out of sight by then', async () => {
  await open(SALE_END - 1000);
  act(() => map.onSettled({ ...regionAt(WEST), zoom: 4.2 }));
  tap(WEST);
  expect(land().CELL).toBeNull();
  act(() => map.onSettled(regionAt(WEST)));
  tap(WEST);
  expect(land().CELL).not.toBeNull();
});

test('a button selects the tile in the middle, and lets it go', async () => {
  await open(SALE_END - 1000);
  const choose = () => fireEvent.press(screen.getByRole('button', { name: 'Please choose land!' }));
  act(() => map.onSettled(regionAt(WEST)));
  choose();
  expect(land().CELL).toMatchObject({ x: 301, y: 385 });
  expect(announce).toHaveBeenLastCalledWith(`Quadkey ${land().CELL?.quadKey}`);
  choose();
  expect(land().CELL).toBeNull();
});

test('after the end of the sale no tile can be selected or bought', async () => {
  await open(SALE_END + 1);
  tap(WEST);
  expect(land().CELL).toBeNull();
  expect(screen.queryByRole('button', { name: /Purchase|choose/ })).toBeNull();
});

const regionAt = (position: MapPosition): MapRegion => ({
  ...position,
  zoom: 7,
  northEast: position,
  southWest: position,
});

test.each([
  ['moves there', DEFAULT_MAP_CENTER, { longitude: -0.1, latitude: 51.5 }],
  ['stays where the user has moved it', WEST, DEFAULT_MAP_CENTER],
])('once the phone’s place is known, the map %s', async (_, shown, center) => {
  await open(SALE_END);
  ask.mockResolvedValue(new Response('{"longitude":"-0.1","latitude":51.5}'));
  act(() => map.onSettled(regionAt(shown)));
  act(() => map.onReady());
  await settle();
  expect(map.center).toEqual(center);

  fireEvent.press(screen.getByRole('button', { name: 'Back to the start' }));
  expect(map.center).toEqual({ longitude: -0.1, latitude: 51.5 });
});

test('the map stays with a tile that was selected before the phone’s place is known', async () => {
  await open(SALE_END);
  ask.mockResolvedValue(new Response('{"longitude":"-0.1","latitude":51.5}'));
  act(() => map.onReady());
  tap(DEFAULT_MAP_CENTER);
  await settle();
  expect(map.center).toEqual(DEFAULT_MAP_CENTER);
});

test.each([
  '{"longitude":127,"latitude":"0"}',
  '{"longitude":37.5,"latitude":127}',
  '{}',
  'no JSON',
])('the map begins at its usual place if the phone’s is unknown: %s', async (body) => {
  await open(SALE_END);
  ask.mockResolvedValue(new Response(body));
  act(() => map.onReady());
  await settle();
  expect(map.center).toEqual(DEFAULT_MAP_CENTER);
});

test('the map shows the free shares of tiles, and those after a purchase', async () => {
  store.dispatch(accountActions.updateAccount({ userId: 'anna', isNonKycUser: false }));
  await open(SALE_END);
  const tile = { x: 301, y: 385 };
  const quadKey = quadKeyOf(tile);
  const sell = (standard: number, coinBalance: number) => {
    const owners = [{ mainnetId: 'anna', standard, standardCoupon: 0 }];
    const data: LandTileInfo[] = [{ quadKey, quadKeyParent: '', tile, owners }];
    const reply = encryptWithKey(JSON.stringify({ success: true, data }), LAND_PASSPHRASE);
    ask.mockImplementation(async () => new Response(reply));
    const user = { mainnetId: 'anna', token: 'token', coinBalance };
    act(() => void store.dispatch(landMapActions.setUser(user)));
  };
  const seeFree = (canBuy: number) =>
    waitFor(() => expect(land().MAP_TILES).toMatchObject([{ quadKey, canBuy }]));
  act(() => map.onSettled(regionAt(WEST)));
  sell(6, 9000);
  await seeFree(4090);
  sell(8, 1000);
  await seeFree(4088);
});
