/** What the game asks of the device it runs on. The platform puts its own answers here. */
export interface Device {
  /** Sends an event to the platform's statistics. */
  report(event: string, type: string): void;
  vibrateShort(): void;
}

/** A device that does nothing, until the platform is known. */
export const device: Device = {
  report() {},
  vibrateShort() {},
};
