const MINUTE_SECONDS = 60;
const HOUR_SECONDS = 3600;

/** Two digits for each part, with colons between them. */
function digits(...parts: number[]): string {
  return parts.map((part) => String(Math.max(Math.floor(part), 0)).padStart(2, '0')).join(':');
}

/** Seconds as "hh:mm:ss". */
export function formatTime_custom(seconds: number): string {
  return digits(
    seconds / HOUR_SECONDS,
    (seconds % HOUR_SECONDS) / MINUTE_SECONDS,
    seconds % MINUTE_SECONDS,
  );
}

/** Seconds as "mm:ss"; the minutes may pass 59. */
export function formatTime3_custom(seconds: number): string {
  return digits(seconds / MINUTE_SECONDS, seconds % MINUTE_SECONDS);
}
