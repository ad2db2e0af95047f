/** An object with each action type under its own name, like an enum. */
export function typeTable<Type extends string>(
  types: readonly Type[],
): { readonly [Name in Type]: Name };
// `Object.fromEntries` forgets which names there are, so the line above tells the compiler.
export function typeTable(types: readonly string[]): Record<string, string> {
  return Object.fromEntries(types.map((type) => [type, type]));
}
