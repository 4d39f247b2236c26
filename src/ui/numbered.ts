/** Moves as one text, a numbered line for each. */
export const numbered = (moves: readonly string[] = []): string =>
  moves.map((move, index) => `${index + 1}.${move}`).join('\n');

/** In a rich text: moves that were made already, or that aren't due yet. */
export const pale = (moves: string): string => `<color=#c4b8a8>${moves}</c>`;
