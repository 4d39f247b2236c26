import { guard } from '../../engine/guard';

/** A video is awaited, plays, or is over. */
export type VideoPhase = 'loading' | 'playing' | 'over';

/** A request for a rewarded video. */
export interface VideoRequest {
  /**
   * Receives whether the video was watched to its end. Only `true` can still follow another answer:
   * for a video that appeared late, or whose end was reported late. It comes at most once.
   */
  onClose?: (watched: boolean) => void;
  /** No video could be shown. */
  onFailed?: () => void;
  /**
   * Not called where the reward is granted at once. `dismiss` ends a video that is seen to be gone
   * although the platform hasn't reported it.
   */
  onPhase?: (phase: VideoPhase, dismiss: () => void) => void;
  name?: string;
}

/** What becomes of one request. */
export class Viewing {
  phase: VideoPhase = 'over';
  /** Its video is gone from the screen. Some platforms report that before they say that it appeared. */
  isClosed = false;
  #hasAppeared = false;
  #isAnswered = false;
  #isPaid = false;

  constructor(
    private readonly request: VideoRequest,
    private readonly whenTurned: (phase: VideoPhase) => void,
  ) {
    this.#turn('loading');
  }

  /** Closed, and not said to have appeared yet. */
  get isClosedUnannounced(): boolean {
    return this.isClosed && !this.#hasAppeared;
  }

  /** Also for a video that appears after all hope was given up. */
  appear(): void {
    this.#hasAppeared = true;
    if (!this.isClosed) this.#turn('playing');
  }

  close(watched: boolean): void {
    this.isClosed = true;
    this.#end(watched);
  }

  fail(): void {
    this.#turn('over');
    if (this.#isAnswered) return;
    this.#isAnswered = true;
    guard(() => this.request.onFailed?.());
  }

  #end(watched: boolean): void {
    this.#turn('over');
    if (watched ? this.#isPaid : this.#isAnswered) return;
    this.#isAnswered = true;
    this.#isPaid = watched;
    guard(() => this.request.onClose?.(watched));
  }

  #turn(phase: VideoPhase): void {
    if (phase === this.phase) return;
    this.phase = phase;
    this.whenTurned(phase);
    guard(() => this.request.onPhase?.(phase, () => this.#end(false)));
  }
}
