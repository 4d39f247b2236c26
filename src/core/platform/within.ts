import { after } from '../../engine';

/** Passes an answer on. If it takes longer than so many seconds of play, that is a failure. */
export function within<Answer>(seconds: number, answer: Promise<Answer>): Promise<Answer> {
  return new Promise((done, fail) => {
    const timer = after(seconds, () => fail(new TimeOut()));
    answer.then(done, fail).then(() => timer.stop());
  });
}

export class TimeOut extends Error {}
