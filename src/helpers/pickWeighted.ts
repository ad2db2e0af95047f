interface WeightedRow {
  /** A whole number. The chance of the row is its part of the sum of all. */
  percentage: number;
  irrvName: string;
}

/** Draws a row and gives its name. Undefined if no row has a chance. */
export function pickWeighted(rows: readonly WeightedRow[]): string | undefined {
  const pool = rows.flatMap(({ percentage, irrvName }) =>
    new Array<string>(percentage).fill(irrvName),
  );
  return pool[Math.floor(Math.random() * pool.length)];
}
