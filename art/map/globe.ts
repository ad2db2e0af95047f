import { feature } from 'topojson-client';
import { polygonsOf, readAtlas } from './countries';

const RADIANS = Math.PI / 180;

interface Globe {
  /** The middle of the side that faces the viewer, in degrees. */
  longitude: number;
  latitude: number;
  /** The globe's place on the picture. */
  x: number;
  y: number;
  radius: number;
}

/** Lines between two positions behind the globe stay outside of its circle, where they are cut off. */
const BEHIND = 1.5;

/** Where a position lies on the picture, and whether the viewer sees it. */
function seen(
  { longitude, latitude, x, y, radius }: Globe,
  [east = 0, north = 0]: GeoJSON.Position,
) {
  const turn = (east - longitude) * RADIANS;
  const lift = latitude * RADIANS;
  const height = north * RADIANS;
  const right = Math.cos(height) * Math.sin(turn);
  const ahead = Math.cos(height) * Math.cos(turn);
  const up = Math.cos(lift) * Math.sin(height) - Math.sin(lift) * ahead;
  const isInFront = Math.sin(lift) * Math.sin(height) + Math.cos(lift) * ahead > 0;
  const reach = radius * (isInFront ? 1 : BEHIND / Math.max(Math.hypot(right, up), 0.001));
  return { isInFront, at: `${(x + right * reach).toFixed(1)} ${(y - up * reach).toFixed(1)}` };
}

/** Cuts a drawing off at the globe's rim. A picture has room for one. */
export const within = ({ x, y, radius }: Globe, drawn: string): string =>
  `<clipPath id="globe"><circle cx="${x}" cy="${y}" r="${radius}"/></clipPath><g clip-path="url(#globe)">${drawn}</g>`;

/** The path of all land on the side that faces the viewer. */
export function landOn(globe: Globe): string {
  const atlas = readAtlas('land-110m.json');
  return feature(atlas, atlas.objects.land)
    .features.flatMap(polygonsOf)
    .flat()
    .map((ring) => ring.map((position) => seen(globe, position)))
    .filter((ring) => ring.some(({ isInFront }) => isInFront))
    .map((ring) => `M${ring.map(({ at }) => at).join('L')}Z`)
    .join('');
}

const count = (length: number, from: number, step: number) =>
  Array.from({ length }, (_, at) => from + at * step);

/** The path of a net of lines, this many degrees apart. */
export function netOn(globe: Globe, step: number): string {
  const meridians = count(360 / step, -180, step).map((longitude) =>
    count(37, -90, 5).map((latitude) => [longitude, latitude]),
  );
  const parallels = count(180 / step - 1, step - 90, step).map((latitude) =>
    count(73, -180, 5).map((longitude) => [longitude, latitude]),
  );
  return [...meridians, ...parallels]
    .map((line) => {
      const points = line.map((position) => seen(globe, position));
      return points
        .map(({ isInFront, at }, index) =>
          isInFront ? `${points[index - 1]?.isInFront ? 'L' : 'M'}${at}` : '',
        )
        .join('');
    })
    .join('');
}
