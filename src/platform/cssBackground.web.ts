/** A style that paints CSS gradients, the first one on top. */
export const cssBackground = (gradients: readonly string[]): object => ({
  backgroundImage: gradients.join(', '),
});
