/**
 * Turns lines into polygons that a font can fill. `curve` first makes a dense line through a few
 * points, and `stroke` then shifts a line to both sides by half its width and joins the two edges
 * into one outline. Neighbouring points given to `stroke` must differ, since it divides by their
 * distance.
 */
export type Point = readonly [x: number, y: number];

/** Points of a smooth curve through all the given ones. */
export function curve(points: readonly Point[], steps = 10): Point[] {
  // Repeats the first and last point beyond the ends, where the curve needs neighbours.
  const at = (place: number) => points[Math.max(0, Math.min(points.length - 1, place))] ?? [0, 0];
  const line: Point[] = [];
  for (let place = 0; place < points.length - 1; place++) {
    const [before, from, to, after] = [at(place - 1), at(place), at(place + 1), at(place + 2)];
    for (let step = 0; step < steps; step++) {
      const t = step / steps;
      const mix = (part: 0 | 1) =>
        0.5 *
        (2 * from[part] +
          (to[part] - before[part]) * t +
          (2 * before[part] - 5 * from[part] + 4 * to[part] - after[part]) * t * t +
          (3 * from[part] - before[part] - 3 * to[part] + after[part]) * t * t * t);
      line.push([mix(0), mix(1)]);
    }
  }
  // Each section stops short of its end, so the last point is added here: 11 points give 101.
  return [...line, at(points.length)];
}

/** The outline of a line drawn `width` wide. With `levelEnds` both ends are cut horizontally. */
export function stroke(line: readonly Point[], width: number, levelEnds = false): Point[] {
  const sides = [1, -1].map((side) => {
    const edges = line.slice(1).map((to, at) => {
      const from = line[at] ?? to;
      const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
      const length = Math.hypot(dx, dy);
      const [ox, oy] = [(-dy / length) * side * (width / 2), (dx / length) * side * (width / 2)];
      return { start: [from[0] + ox, from[1] + oy], end: [to[0] + ox, to[1] + oy], dx, dy };
    });
    type Edge = (typeof edges)[number];

    const meet = (a: Edge, b: Edge): Point => {
      const cross = a.dx * b.dy - a.dy * b.dx;
      const [ax = 0, ay = 0] = a.start;
      const [bx = 0, by = 0] = b.start;
      // Parallel edges have no single crossing, so the start of the second one serves as the
      // corner.
      if (Math.abs(cross) < 1e-6) return [bx, by];
      const t = ((bx - ax) * b.dy - (by - ay) * b.dx) / cross;
      return [ax + a.dx * t, ay + a.dy * t];
    };
    // Slides the end along its edge to the given height, so an edge cut this way must not be
    // horizontal.
    const cut = (edge: Edge, [x = 0, y = 0]: number[], level: number): Point =>
      levelEnds ? [x + (edge.dx / edge.dy) * (level - y), level] : [x, y];

    const first = edges[0];
    const last = edges.at(-1);
    if (!first || !last) return [];
    return [
      cut(first, first.start, line[0]?.[1] ?? 0),
      ...edges.slice(1).map((edge, at) => meet(edges[at] ?? edge, edge)),
      cut(last, last.end, line.at(-1)?.[1] ?? 0),
    ];
  });
  const [left = [], right = []] = sides;
  // Reversing one side makes the outline run out along one edge and back along the other.
  return [...left, ...right.reverse()];
}
