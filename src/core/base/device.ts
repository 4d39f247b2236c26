/** Device services for the lower layers. `connectPlatform` fills them in. */
export interface Device {
  /** Sends an event to the platform's statistics. */
  report(event: string, type: string): void;
  vibrateShort(): void;
}

/** Does nothing until the platform is connected. */
export const device: Device = {
  report() {},
  vibrateShort() {},
};
