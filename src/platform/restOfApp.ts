/** On a phone all of the app's code is there from the start. */
export const restOfApp = async (): Promise<void> => {};
