/** Moves as one text, a numbered line for each. */
export const numbered = (moves: readonly string[] = []): string =>
  moves.map((move, index) => `${index + 1}.${move}`).join('\n');
