/**
 * Starts the program anew where the player is, for code that can't be had otherwise. The packages
 * for mini games need none: their platforms see to that.
 */
export interface Reload {
  /**
   * The screens that were open before, from bottom to top, by their names in `GameType`. Once the
   * game has opened there are none.
   */
  readonly screens: readonly string[];
  /** Whether it helps against the error with which something did not load. */
  isNeeded(error: unknown): Promise<boolean>;
  /** Answers false after several in a row, which is no better than doing without. */
  start(screens: string[]): boolean;
  /** Called when the game has opened. */
  settle(): void;
}
