import type { SoundOutput, SoundRecipe, SoundTrack } from '../engine/sound';
import { fadeOut } from '../hosts/audio';
import type { AudioDevice } from '../hosts/host';
import { perform } from './perform';
import type { Recipe } from './recipe';
import type { Score } from './score';
import { RATE } from './sources';
import { type Tone, type ToneWork, toneWork } from './tone';

/** Notes are scheduled this long before they sound. */
const LOOKAHEAD_SECONDS = 1;
/** The time per frame that may go into rendering tones. Effects are waited for, so they may take more. */
const FRAME_BUDGET_MS: Record<SoundTrack, number> = { music: 2, effects: 6 };
const MAX_CACHED_TONES = 60;
/** Music starts this late, so that its first tones can be rendered. */
const MUSIC_DELAY_SECONDS = 0.3;
/** How long the reverb may outlast a note. */
const TAIL_SECONDS = 1;
/** The fade-out of a sound that is stopped. */
const FADE_SECONDS: Record<SoundTrack, number> = { music: 0.25, effects: 0.02 };

/** A sound that is playing. */
interface Playing {
  track: SoundTrack;
  recipe: Recipe;
  score: Score;
  /** How many phrases of the music are over. */
  phrase: number;
  /** The device's time at which this phrase begins. */
  start: number;
  /** Index of the next note to schedule. */
  next: number;
  /** The next note's tone, half done. */
  work: ToneWork | undefined;
  /** All notes pass through here. */
  gain: GainNode;
  /** The device's time at which the latest of its notes is over. */
  end: number;
}

/** What is connected until a time of the device. */
interface Connected {
  nodes: AudioNode[];
  end: number;
}

/** Plays recipes note by note through an audio context. Tones are made just before they sound. */
export class WebAudioOutput implements SoundOutput {
  readonly #open: () => AudioDevice | undefined;
  #device: AudioDevice | undefined;
  #tracks: Partial<Record<SoundTrack, GainNode>> = {};
  #volumes: Record<SoundTrack, number> = { music: 1, effects: 1 };
  #playing: Playing[] = [];
  #connected: Connected[] = [];
  #tones = new Map<string, AudioBuffer>();
  /** What the effects may still take of this frame, in milliseconds. */
  #left = FRAME_BUDGET_MS.effects;

  /** The context is opened in the first touch: many browsers mute one that is opened earlier. */
  constructor(open: () => AudioDevice | undefined) {
    this.#open = open;
  }

  unlock(): void {
    try {
      const device = this.#open();
      if (device && device !== this.#device) this.#moveTo(device);
    } catch (error) {
      // A device without audio must not break the touch.
      console.warn('No sound:', error);
    }
    if (this.#device?.state !== 'running') this.resume();
  }

  /** What plays goes on in the new device. */
  #moveTo(device: AudioDevice): void {
    const passed = device.currentTime - (this.#device?.currentTime ?? 0);
    this.#device = device;
    this.#tracks = {};
    this.#connected = [];
    this.setVolume('music', this.#volumes.music);
    this.setVolume('effects', this.#volumes.effects);
    for (const sound of this.#playing) {
      sound.start += passed;
      sound.end = 0;
      sound.gain = device.createGain();
      sound.gain.connect(this.#tracks[sound.track] as GainNode);
    }
  }

  start(track: SoundTrack, recipe: SoundRecipe): void {
    const device = this.#device;
    const output = this.#tracks[track];
    if (!device || !output) return;
    if (track === 'music') this.stop(track);
    const gain = device.createGain();
    gain.connect(output);
    const sound: Playing = {
      track,
      recipe: recipe as Recipe,
      score: perform(recipe as Recipe),
      phrase: 0,
      start: device.currentTime + (track === 'music' ? MUSIC_DELAY_SECONDS : 0),
      next: 0,
      work: undefined,
      gain,
      end: 0,
    };
    this.#playing.push(sound);
    // Effects start at once, without waiting for the next frame.
    if (track === 'effects') {
      const begin = Date.now();
      this.#play(device, sound, begin + this.#left);
      this.#left -= Date.now() - begin;
    }
  }

  stop(track: SoundTrack, spared: readonly SoundRecipe[] = []): void {
    const now = this.#device?.currentTime ?? 0;
    const latest = new Map(this.#playing.map((sound) => [sound.recipe, sound]));
    const kept = spared.map((recipe) => latest.get(recipe as Recipe));
    this.#playing = this.#playing.filter((sound) => {
      if (sound.track !== track || kept.includes(sound)) return true;
      // Notes that are scheduled already play on silently.
      fadeOut(sound.gain, now, FADE_SECONDS[track]);
      return this.#drop(sound);
    });
  }

  /** Ends a sound with the notes that are scheduled already. */
  #drop({ gain, end }: Playing): false {
    this.#connected.push({ nodes: [gain], end });
    return false;
  }

  setVolume(track: SoundTrack, volume: number): void {
    this.#volumes[track] = volume;
    if (!this.#device) return;
    let gain = this.#tracks[track];
    if (!gain) {
      gain = this.#device.createGain();
      gain.connect(this.#device.destination);
      this.#tracks[track] = gain;
    }
    gain.gain.value = volume;
  }

  pause(): void {
    this.#device?.suspend()?.catch(ignore);
  }

  resume(): void {
    this.#device?.resume()?.catch(ignore);
  }

  update(): void {
    this.#updateTrack('music', FRAME_BUDGET_MS.music);
    this.#updateTrack('effects', this.#left);
    this.#left = FRAME_BUDGET_MS.effects;
    this.#disconnect();
  }

  /** Some phones keep what stays connected, until the sound crackles and the memory is full. */
  #disconnect(): void {
    const now = this.#device?.currentTime ?? 0;
    this.#connected = this.#connected.filter(({ nodes, end }) => {
      if (end > now) return true;
      for (const node of nodes) node.disconnect();
      return false;
    });
  }

  #updateTrack(track: SoundTrack, milliseconds: number): void {
    const device = this.#device;
    if (!device) return;
    const deadline = Date.now() + milliseconds;
    this.#playing = this.#playing.filter(
      (sound) => sound.track !== track || this.#play(device, sound, deadline) || this.#drop(sound),
    );
  }

  /** A note that the device can't play is left out: it must stop neither the picture nor the story. */
  #play(device: AudioDevice, sound: Playing, deadline: number): boolean {
    try {
      return this.#schedule(device, sound, deadline);
    } catch (error) {
      console.warn('No sound:', error);
      sound.next++;
      return true;
    }
  }

  /**
   * Schedules the notes that are due soon, until the deadline. Returns false when the sound has
   * ended.
   */
  #schedule(device: AudioDevice, sound: Playing, deadline: number): boolean {
    for (;;) {
      const { score } = sound;
      const note = score.notes[sound.next];
      if (!note) {
        const end = sound.start + score.seconds;
        if (sound.track !== 'music') return device.currentTime < end + TAIL_SECONDS;
        if (score.seconds === 0) return false;
        sound.start = end;
        sound.phrase++;
        sound.score = perform(sound.recipe, sound.phrase);
        sound.next = 0;
        continue;
      }
      if (sound.start + note.at > device.currentTime + LOOKAHEAD_SECONDS) return true;
      const tone = this.#make(device, sound, note.tone, deadline);
      if (!tone) return true;
      // After a long frame the rest of the sound is delayed rather than rushed.
      sound.start = Math.max(sound.start, device.currentTime - note.at);
      const source = device.createBufferSource();
      const volume = device.createGain();
      source.buffer = tone;
      volume.gain.value = note.volume;
      source.connect(volume);
      volume.connect(sound.gain);
      const begin = sound.start + note.at;
      source.start(begin);
      const end = begin + note.tone.seconds + TAIL_SECONDS;
      this.#connected.push({ nodes: [source, volume], end });
      sound.end = Math.max(sound.end, end);
      sound.next++;
      if (Date.now() >= deadline) return true;
    }
  }

  /** The tone of the next note; undefined while it needs more frames to render. */
  #make(
    device: AudioDevice,
    sound: Playing,
    tone: Tone,
    deadline: number,
  ): AudioBuffer | undefined {
    const key = JSON.stringify(tone);
    let buffer = this.#tones.get(key);
    if (!buffer) {
      sound.work ??= toneWork(tone);
      let step = sound.work.next();
      while (!step.done) {
        if (Date.now() >= deadline) return undefined;
        step = sound.work.next();
      }
      sound.work = undefined;
      buffer = device.createBuffer(1, step.value.length, RATE);
      buffer.getChannelData(0).set(step.value);
    }
    // Re-inserted, so that the map is ordered from least to most recently used.
    this.#tones.delete(key);
    this.#tones.set(key, buffer);
    if (this.#tones.size > MAX_CACHED_TONES) {
      this.#tones.delete(this.#tones.keys().next().value as string);
    }
    return buffer;
  }
}

/** Browsers refuse to pause or resume at some moments; the next touch tries again. */
function ignore(): void {}
