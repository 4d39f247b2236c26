/** The game's console. Faults are always told, steps only to developers. */
export const LogUtils = {
  /** Also tells the steps. */
  verbose: false,

  log_custom(...things: unknown[]): void {
    if (LogUtils.verbose) console.log(...things);
  },

  info_custom(...things: unknown[]): void {
    if (LogUtils.verbose) console.info(...things);
  },

  warn_custom(...things: unknown[]): void {
    console.warn(...things);
  },

  error_custom(...things: unknown[]): void {
    console.error(...things);
  },
};
