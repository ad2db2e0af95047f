/** One of the list, each as likely as the others. */
export function pick<One>(list: readonly One[], random: () => number): One {
  const one = list[Math.floor(random() * list.length)];
  if (one === undefined) throw new Error('There is nothing to pick from.');
  return one;
}

/** Numbers without any order that shows, but the same in every run. */
export function seeded(seed: number): () => number {
  const most = 2_147_483_647;
  let state = seed;
  return () => {
    state = (state * 48_271) % most;
    return state / most;
  };
}
