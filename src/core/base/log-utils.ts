/** The game's log. Warnings and errors are always printed, the rest only when `verbose` is set. */
export const LogUtils = {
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
