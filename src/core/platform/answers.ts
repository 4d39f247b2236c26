import { after } from '../../engine';

export class TimeOut extends Error {}

/** Rejects with `TimeOut` unless the promise settles within that many seconds of game time. */
export function within<Answer>(seconds: number, answer: Promise<Answer>): Promise<Answer> {
  return new Promise((done, fail) => {
    const timer = after(seconds, () => fail(new TimeOut()));
    answer.then(done, fail).then(() => timer.stop());
  });
}

/**
 * Calls one of the two callbacks, once. If `onDone` throws, that is logged and `onFail` is not
 * called.
 */
export function tell<Answer>(
  answer: Promise<Answer>,
  onDone: ((answer: Answer) => void) | undefined,
  onFail: ((reason: unknown) => void) | undefined,
): void {
  answer
    .then(
      (value) => onDone?.(value),
      (reason) => onFail?.(reason),
    )
    .catch(console.error);
}
