export function FightAnimation(_: { randomNumber: number }) {
  return null;
}
