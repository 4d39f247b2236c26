import { after } from '../../engine';

export class TimeOut extends Error {}

/** Passes an answer on. If it takes longer than so many seconds of play, that is a failure. */
export function within<Answer>(seconds: number, answer: Promise<Answer>): Promise<Answer> {
  return new Promise((done, fail) => {
    const timer = after(seconds, () => fail(new TimeOut()));
    answer.then(done, fail).then(() => timer.stop());
  });
}

/** Calls one of the two, once. A fault in it is told, and never taken for a failure. */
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
