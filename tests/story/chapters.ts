/*
 * Marks the phone's running totals at each new title, so a chapter costs the difference between
 * two neighbouring marks.
 */
import type { Phone } from './phone';

interface Mark {
  title: string;
  seconds: number;
  videos: number;
}

/** Notes the playing time and the videos that each chapter takes. */
export class Chapters {
  readonly #beginnings: Mark[] = [];

  constructor(private readonly phone: Phone) {}

  turnTo(title: string): void {
    // The current title given again keeps its first mark.
    if (this.#beginnings.at(-1)?.title !== title) this.#beginnings.push(this.#now(title));
  }

  table(): string {
    const end = this.#now('');
    const rows = this.#beginnings.map((from, index) =>
      row(from, this.#beginnings[index + 1] ?? end),
    );
    // Starts from zero, so it includes what precedes the first mark.
    const whole = row({ title: 'the whole story', seconds: 0, videos: 0 }, end);
    return ['playing time  videos  chapter', ...rows, whole].join('\n');
  }

  #now(title: string): Mark {
    return { title, seconds: this.phone.seconds, videos: this.phone.videos };
  }
}

function row(from: Mark, to: Mark): string {
  // Rounding comes before the split: 3599 s reads 1 h 00 min, not 0 h 60 min.
  const minutes = Math.round((to.seconds - from.seconds) / 60);
  const time = `${Math.floor(minutes / 60)} h ${`${minutes % 60}`.padStart(2, '0')} min`;
  return `${time.padStart(12)}${`${to.videos - from.videos}`.padStart(8)}  ${from.title}`;
}
