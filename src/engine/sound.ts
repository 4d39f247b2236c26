import { bundles } from './bundles';

/** A short description of a sound. The player only passes it on; the output can make it audible. */
export interface SoundRecipe {
  readonly kind: string;
}

/** Music loops, one at a time; effects play once, many together. */
export type SoundTrack = 'music' | 'effects';

/** Finds the sounds of one bundle by their path; nothing for a path that it doesn't hold. */
export type SoundBank = (path: string, track: SoundTrack) => SoundRecipe | undefined;

/** What a platform does with sounds. */
export interface SoundOutput {
  /** Starts a sound, at once or when its samples are made. New music takes the place of the old. */
  start(track: SoundTrack, recipe: SoundRecipe): void;
  /** Ends what plays on the track, but for the latest of some sounds, and drops what is still being made. */
  stop(track: SoundTrack, spared?: readonly SoundRecipe[]): void;
  /** 0 to 1 */
  setVolume(track: SoundTrack, volume: number): void;
  /** Pauses everything that plays. */
  pause(): void;
  resume(): void;
  /** Called during a touch, where browsers allow a page to become audible. */
  unlock(): void;
  /** Called once a frame. */
  update(): void;
}

/** The output of headless runs: makes no samples at all. */
export const silence: SoundOutput = {
  start() {},
  stop() {},
  setVolume() {},
  pause() {},
  resume() {},
  unlock() {},
  update() {},
};

/** What the game asked to hear. */
export interface SoundRequest {
  track: SoundTrack;
  bundle: string;
  path: string;
  /** Whether the bundle is loaded and holds the sound. */
  found: boolean;
}

const LOG_LENGTH = 500;

/** Plays the sounds of the bundles that are loaded. A missing one is an error in the console. */
export class SoundPlayer {
  /** The latest requests, oldest first, whether or not anything was audible. */
  readonly log: SoundRequest[] = [];
  /** Sounds that come with the game itself, by the name of their bundle: they never wait for a load. */
  readonly builtIn = new Map<string, SoundBank>();
  #output: SoundOutput;
  #music: SoundRecipe | undefined;
  /** The effects that were started in this frame. */
  #unheard: SoundRecipe[] = [];
  #unlocked = false;
  #pauses = new Set<string>();

  constructor(output: SoundOutput = silence) {
    this.#output = output;
  }

  /** The host hands over its output before the game starts. */
  connect(output: SoundOutput): void {
    this.#output = output;
  }

  /** Replaces the music; the piece that is playing already plays on. */
  playMusic(bundle: string, path: string): void {
    const music = this.#find('music', bundle, path);
    if (!music || music === this.#music) return;
    this.#music = music;
    if (this.#unlocked) this.#output.start('music', music);
  }

  /** Dropped while the game is silent: queued effects would all play at once afterwards. */
  playEffect(bundle: string, path: string): void {
    const effect = this.#find('effects', bundle, path);
    if (effect) this.playRecipe(effect);
  }

  /** The same for an effect that the caller holds itself, as props do. */
  playRecipe(effect: SoundRecipe): void {
    if (!this.#unlocked || this.#pauses.size > 0) return;
    // Twice at the same moment, it would only be louder.
    if (this.#unheard.includes(effect)) return;
    this.#unheard.push(effect);
    this.#output.start('effects', effect);
  }

  /** Makes room for a voice. The effects of this frame belong to the same moment, and play on. */
  cutIn(): void {
    this.stopEffects(this.#unheard);
  }

  stopMusic(): void {
    this.#music = undefined;
    this.#output.stop('music');
  }

  stopEffects(spared: SoundRecipe[] = []): void {
    this.#unheard = spared;
    this.#output.stop('effects', spared);
  }

  stopAll(): void {
    this.stopMusic();
    this.stopEffects();
  }

  /** From 0, which is mute, to 1. */
  setVolume(track: SoundTrack, volume: number): void {
    this.#output.setVolume(track, volume);
  }

  /** Pauses all sounds until every reason is withdrawn (a video, a hidden page). */
  pause(reason: string): void {
    this.#pauses.add(reason);
    this.#output.pause();
  }

  resume(reason: string): void {
    if (this.#pauses.delete(reason) && this.#pauses.size === 0) this.#output.resume();
  }

  get isPaused(): boolean {
    return this.#pauses.size > 0;
  }

  /**
   * The host calls this on touches, and when the sound may come back: a page is mute until the first
   * one, and some systems take the sound away again later. Music that was asked for earlier starts now; earlier effects don't.
   */
  unlock(): void {
    if (this.#pauses.size > 0) return;
    this.#output.unlock();
    if (this.#unlocked) return;
    this.#unlocked = true;
    if (this.#music) this.#output.start('music', this.#music);
  }

  /** Called once a frame: lets the output render some samples. */
  update(): void {
    this.#unheard.length = 0;
    this.#output.update();
  }

  #find(track: SoundTrack, bundle: string, path: string): SoundRecipe | undefined {
    const recipe =
      this.builtIn.get(bundle)?.(path, track) ?? bundles.get(bundle)?.sounds?.(path, track);
    this.log.push({ track, bundle, path, found: recipe !== undefined });
    if (!recipe) console.error(`No sound "${bundle}/${path}"`);
    if (this.log.length > LOG_LENGTH) this.log.shift();
    return recipe;
  }
}

/** The sounds of the game. */
export const sounds = new SoundPlayer();
