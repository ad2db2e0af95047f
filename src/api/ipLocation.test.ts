/*
 * Checks which answer `getIpLocation` settles on when its two services, asked one after the other,
 * answer, stay empty or fail.
 */
import { getIpLocation } from './ipLocation';

const ask = jest.spyOn(globalThis, 'fetch');

beforeEach(() => {
  // A status of 500 ends the search with the second answer still queued. Without the reset, the
  // next case would receive it.
  ask.mockReset();
  jest.spyOn(console, 'log').mockImplementation();
});

/**
 * The map's default centre, expected whenever no service gives a location.
 */
const SEOUL = { longitude: 127.024612, latitude: 37.5326 };

test.each<[what: string, answers: (Response | Error)[], found: object]>([
  [
    'the first service knows it',
    [Response.json({ longitude: '8.5', latitude: 0 })],
    { longitude: '8.5', latitude: 0 },
  ],
  [
    'the second one is asked after an empty answer',
    [new Response(''), Response.json({ longitude: 2, latitude: 3 })],
    { longitude: 2, latitude: 3 },
  ],
  ['neither says anything', [new Response(''), new Response('')], SEOUL],
  [
    'a failure ends the search',
    [new Response('', { status: 500 }), Response.json({ longitude: 2, latitude: 3 })],
    SEOUL,
  ],
  ['no connection', [new Error('offline')], SEOUL],
])('the location by network address: %s', async (_, answers, found) => {
  for (const one of answers) {
    if (one instanceof Error) ask.mockRejectedValueOnce(one);
    else ask.mockResolvedValueOnce(one);
  }
  expect(await getIpLocation()).toEqual(found);
});
