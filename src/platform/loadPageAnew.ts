/** A phone has all code on board. */
export const loadPageAnew = async (): Promise<void> => undefined;
