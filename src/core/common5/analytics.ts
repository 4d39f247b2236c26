import { device } from '../base/device';

/** Sends an event to the platform's analytics. */
export function ReportDY(event: string, type: string): void {
  device.report(event, type);
}

/** Reports how long the player stayed, rounded to minutes. */
export function ReportDYTime(event: string, name: string, seconds: number): void {
  ReportDY(event, `${name}-time-${Math.round(seconds / 60)}`);
}
