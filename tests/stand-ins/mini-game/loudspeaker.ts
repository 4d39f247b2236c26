/** A part of the way that a sound takes to the loudspeaker. */
class Way {
  /** Platforms offer a volume's `value`, and none of the methods that browsers have. */
  readonly gain = { value: 1 };
  #next: Way | undefined;

  constructor(private readonly end = 0) {}

  connect(next: Way): void {
    this.#next = next;
  }

  disconnect(): void {
    this.#next = undefined;
  }

  /** How loud arrives what goes through here. */
  get volume(): number {
    return this.gain.value * (this.#next?.volume ?? this.end);
  }
}

/** An audio context with what all platforms offer. It doesn't play the notes, but follows their way. */
export class Loudspeaker {
  readonly destination = new Way(1);
  readonly #notes: Way[] = [];
  readonly #begin = Date.now();

  /** Whether it takes sounds with so many samples a second. */
  constructor(private readonly takes: (rate: number) => boolean) {}

  /** How loud the loudest note is. It counts until it is disconnected. */
  get volume(): number {
    return Math.max(0, ...this.#notes.map(({ volume }) => volume));
  }

  get currentTime(): number {
    return (Date.now() - this.#begin) / 1000;
  }

  createBuffer(_channels: number, length: number, rate: number) {
    if (!this.takes(rate)) throw new Error(`No sound has ${rate} samples a second here`);
    return { getChannelData: () => new Float32Array(length) };
  }

  createGain(): Way {
    return new Way();
  }

  createBufferSource() {
    const way = new Way();
    return Object.assign(way, { start: () => this.#notes.push(way) });
  }
}

/** One that can be suspended, too. */
export class PausableLoudspeaker extends Loudspeaker {
  state = 'running';

  override get volume(): number {
    return this.state === 'running' ? super.volume : 0;
  }

  async suspend(): Promise<void> {
    this.state = 'suspended';
  }

  async resume(): Promise<void> {
    this.state = 'running';
  }
}
