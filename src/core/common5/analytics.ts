import { device } from '../base/device';

/** Tells the platform's statistics what the player did. */
export function ReportDY(event: string, type: string): void {
  device.report(event, type);
}

/** Tells them how long the player stayed, in minutes. */
export function ReportDYTime(event: string, name: string, seconds: number): void {
  ReportDY(event, `${name}-time-${Math.round(seconds / 60)}`);
}
