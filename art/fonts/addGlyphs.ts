/*
 * Adds drawn glyphs to a TrueType font by taking the file apart into tables, extending them and
 * writing a new file. `addGlyphs` drives the process: it appends outlines, positions and widths,
 * raises the counts that describe them, and rebuilds the character map. The tables must agree on
 * the number of glyphs, so these changes belong together. Buffers in the table map are partly
 * changed in place, which makes the order of the steps matter.
 */
import type { Point } from './stroke';

export interface Glyph {
  character: string;
  advance: number;
  /** Polygons in font units. Where two overlap, both are filled. */
  contours: Point[][];
}

type Tables = Map<string, Buffer>;

/**
 * Masking stores negative numbers in two's complement, so signed and unsigned fields share this
 * writer: -74 becomes 0xffb6. Values beyond 16 bits wrap without an error.
 */
const words = (values: readonly number[]) => {
  const bytes = Buffer.alloc(values.length * 2);
  values.forEach((value, at) => {
    bytes.writeUInt16BE(value & 0xffff, at * 2);
  });
  return bytes;
};

/**
 * The outer remainder adds nothing when the length already fits: 10 bytes padded to 4 gain 2, 12
 * bytes gain 0.
 */
const padded = (bytes: Buffer, to: number) =>
  Buffer.concat([bytes, Buffer.alloc((to - (bytes.length % to)) % to)]);

/**
 * The directory starts at byte 12 with 16 bytes per table: tag, checksum, offset and length. Each
 * table is copied, so later changes don't reach the caller's font.
 */
function readTables(font: Buffer): Tables {
  const tables: Tables = new Map();
  for (let entry = 12; entry < 12 + font.readUInt16BE(4) * 16; entry += 16) {
    const start = font.readUInt32BE(entry + 8);
    const end = start + font.readUInt32BE(entry + 12);
    tables.set(font.toString('latin1', entry, entry + 4), Buffer.from(font.subarray(start, end)));
  }
  return tables;
}

function checksum(bytes: Buffer) {
  const whole = padded(bytes, 4);
  let sum = 0;
  // The shift keeps the sum an unsigned 32-bit number after each addition.
  for (let at = 0; at < whole.length; at += 4) sum = (sum + whole.readUInt32BE(at)) >>> 0;
  return sum;
}

function writeTables(version: number, tables: Tables): Buffer {
  const power = Math.floor(Math.log2(tables.size));
  const directory = Buffer.alloc(12 + tables.size * 16);
  directory.writeUInt32BE(version, 0);
  // Numbers for a binary search through the directory. With 17 tables, `power` is 4 and the fields
  // are 17, 256, 4 and 16.
  words([tables.size, 16 << power, power, tables.size * 16 - (16 << power)]).copy(directory, 4);

  let offset = directory.length;
  let entry = 12;
  const bodies: Buffer[] = [];
  for (const [tag, table] of [...tables].sort(([a], [b]) => (a < b ? -1 : 1))) {
    directory.write(tag, entry, 'latin1');
    directory.writeUInt32BE(checksum(table), entry + 4);
    directory.writeUInt32BE(offset, entry + 8);
    // The directory records the true length, while the offset moves on by the padded one.
    directory.writeUInt32BE(table.length, entry + 12);
    bodies.push(padded(table, 4));
    offset += padded(table, 4).length;
    entry += 16;
  }
  return Buffer.concat([directory, ...bodies]);
}

/** Reads the font's character map (format 4): the number of the glyph for each character. */
function readCharacters(map: Buffer): Map<number, number> {
  // Follows the first entry of the map alone; its offset stands at byte 8.
  const table = map.subarray(map.readUInt32BE(8));
  if (table.readUInt16BE(0) !== 4) throw new Error('The font has another kind of character map.');

  const runs = table.readUInt16BE(6) / 2;
  const characters = new Map<number, number>();
  for (let run = 0; run < runs; run++) {
    const end = table.readUInt16BE(14 + run * 2);
    const start = table.readUInt16BE(16 + (runs + run) * 2);
    const step = table.readUInt16BE(16 + (runs * 2 + run) * 2);
    const listAt = 16 + (runs * 3 + run) * 2;
    const list = table.readUInt16BE(listAt);
    for (let code = start; code <= end && code < 0xffff; code++) {
      // Without a list the glyph is code plus step, modulo 65536: code 65 with step 65500 gives
      // 29. With one, its position counts from the field that holds the offset. A 0 found there
      // means no glyph.
      const found = list ? table.readUInt16BE(listAt + list + (code - start) * 2) : code;
      if (found) characters.set(code, (found + step) & 0xffff);
    }
  }
  return characters;
}

/**
 * Neighbouring characters share a run while glyph minus code stays equal: 65 to 67 on glyphs 29 to
 * 31 form one run with step -36. Codes must fit in 16 bits.
 */
function writeCharacters(characters: Map<number, number>): Buffer {
  const runs: { start: number; end: number; step: number }[] = [];
  for (const [code, glyph] of [...characters].sort(([a], [b]) => a - b)) {
    const last = runs.at(-1);
    if (last && last.end === code - 1 && last.step === glyph - code) last.end = code;
    else runs.push({ start: code, end: code, step: glyph - code });
  }
  // The format demands a closing run at 0xffff; step 1 wraps it to glyph 0.
  runs.push({ start: 0xffff, end: 0xffff, step: 1 });

  const power = Math.floor(Math.log2(runs.length));
  const table = words([
    ...[4, 16 + runs.length * 8, 0],
    ...[runs.length * 2, 2 << power, power, runs.length * 2 - (2 << power)],
    ...runs.map((run) => run.end),
    0,
    ...runs.map((run) => run.start),
    ...runs.map((run) => run.step),
    ...runs.map(() => 0),
  ]);
  // Both entries, for Unicode (0, 3) and for Windows (3, 1), point to the same table.
  return Buffer.concat([words([0, 2, 0, 3, 0, 20, 3, 1, 0, 20]), table]);
}

function outline(contours: Point[][]): Buffer {
  // Rounding comes before the differences are taken, so errors can't add up along the outline.
  const points = contours.flat().map(([x, y]) => [Math.round(x), Math.round(y)] as const);
  const xs = points.map(([x]) => x);
  const ys = points.map(([, y]) => y);
  // Coordinates are stored relative to the previous point, also across contours: 56, 150, 214
  // become 56, 94, 64.
  const steps = (values: number[]) => values.map((value, at) => value - (values[at - 1] ?? 0));

  let last = -1;
  // Numbers of each contour's last point: contours of 4 and 3 points give 3 and 6.
  const ends = contours.map((contour) => {
    last += contour.length;
    return last;
  });
  const ON_CURVE = 0x01;
  const OVERLAPS = 0x40;
  return padded(
    Buffer.concat([
      words([contours.length, Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)]),
      words([...ends, 0]),
      Buffer.from(points.map((_, at) => (at ? ON_CURVE : ON_CURVE | OVERLAPS))),
      words(steps(xs)),
      words(steps(ys)),
    ]),
    4,
  );
}

/** Appends glyphs to a font. The numbers of the old ones stay, so kerning still works. */
export function addGlyphs(font: Buffer, glyphs: readonly Glyph[]): Buffer {
  const tables = readTables(font);
  const table = (tag: string) => {
    const found = tables.get(tag);
    if (!found) throw new Error(`The font has no table "${tag}".`);
    return found;
  };
  const count = table('maxp').readUInt16BE(4);
  // Appending relies on both conditions: positions stored as 16-bit halves, and a full width entry
  // for each glyph.
  if (table('head').readInt16BE(50) !== 0 || table('hhea').readUInt16BE(34) !== count)
    throw new Error('The font stores its glyphs in another way than Outfit does.');

  const characters = readCharacters(table('cmap'));
  const outlines: Buffer[] = [padded(table('glyf'), 4)];
  // Holds the table itself, not a copy, so the correction of its last entry below still reaches
  // the result.
  const places: Buffer[] = [table('loca')];
  const widths: Buffer[] = [table('hmtx')];
  let end = padded(table('glyf'), 4).length;
  glyphs.forEach(({ character, advance, contours }, at) => {
    const drawn = outline(contours);
    end += drawn.length;
    outlines.push(drawn);
    // Each entry is where a glyph ends and the next begins, in units of two bytes. Padding in
    // `outline` keeps `end` even.
    places.push(words([end / 2]));
    // Bytes 2 and 3 of an outline hold its smallest x, which serves as the left side bearing.
    widths.push(words([advance, drawn.readInt16BE(2)]));
    characters.set(character.codePointAt(0) ?? 0, count + at);
  });
  // The old outlines were padded, so the first new one starts a little after their former end.
  table('loca').writeUInt16BE(padded(table('glyf'), 4).length / 2, count * 2);

  const limits = table('maxp');
  limits.writeUInt16BE(count + glyphs.length, 4);
  // Raises a limit where a new glyph exceeds it and never lowers it.
  const most = (at: number, values: number[]) =>
    limits.writeUInt16BE(Math.max(limits.readUInt16BE(at), ...values), at);
  most(
    6,
    glyphs.map(({ contours }) => contours.flat().length),
  );
  most(
    8,
    glyphs.map(({ contours }) => contours.length),
  );
  table('hhea').writeUInt16BE(count + glyphs.length, 34);

  // Version 3 of this table has no glyph names, which an app never reads.
  const names = Buffer.from(table('post').subarray(0, 32));
  names.writeUInt32BE(0x00030000, 0);

  tables.set('post', names);
  tables.set('cmap', writeCharacters(characters));
  tables.set('glyf', Buffer.concat(outlines));
  tables.set('loca', Buffer.concat(places));
  tables.set('hmtx', Buffer.concat(widths));

  const head = table('head');
  // The old value must be cleared first, or it would count in the sum over the whole font.
  head.writeUInt32BE(0, 8);
  head.writeUInt32BE((0xb1b0afba - checksum(writeTables(font.readUInt32BE(0), tables))) >>> 0, 8);
  return writeTables(font.readUInt32BE(0), tables);
}
