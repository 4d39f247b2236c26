import type { SoundOutput, SoundRecipe, SoundTrack } from '../engine/sound';
import type { AudioDevice } from '../hosts/host';
import { perform } from './perform';
import type { Recipe } from './recipe';
import type { Score } from './score';
import { RATE } from './sources';
import { type Tone, type ToneWork, toneWork } from './tone';

/** Seconds that notes are handed to the device before they are heard. */
const AHEAD = 1;
/** Milliseconds of a frame that may go into making tones. */
const BUDGET = 2;
/** Tones that are kept for the next time. */
const MEMORY = 60;
/** Seconds before music begins, in which its first tones are made. */
const UPBEAT = 0.3;
/** Seconds for which an effect's last echo may be heard. */
const ECHO = 1;
/** Seconds in which a sound that is stopped dies away. */
const FADE: Record<SoundTrack, number> = { music: 0.25, effects: 0.02 };

/** A sound that is playing. */
interface Playing {
  track: SoundTrack;
  recipe: Recipe;
  score: Score;
  /** How many phrases of the music are over. */
  phrase: number;
  /** The device's time at which this phrase begins. */
  start: number;
  /** The next note to hand over. */
  next: number;
  /** The next note's tone, half done. */
  work: ToneWork | undefined;
  /** All notes pass through here. */
  gain: GainNode;
}

/** Plays recipes note by note through an audio context. Tones are made just before they sound. */
export class WebAudioOutput implements SoundOutput {
  readonly #open: () => AudioDevice | undefined;
  #device: AudioDevice | undefined;
  #tracks: Partial<Record<SoundTrack, GainNode>> = {};
  #volumes: Record<SoundTrack, number> = { music: 1, effects: 1 };
  #playing: Playing[] = [];
  #tones = new Map<string, AudioBuffer>();

  /** The context is opened in the first touch: many browsers keep earlier ones mute. */
  constructor(open: () => AudioDevice | undefined) {
    this.#open = open;
  }

  unlock(): void {
    if (!this.#device) {
      try {
        this.#device = this.#open();
      } catch (error) {
        // A touch must go on also where there is no loudspeaker.
        console.warn('No sound:', error);
      }
      this.setVolume('music', this.#volumes.music);
      this.setVolume('effects', this.#volumes.effects);
    }
    if (this.#device?.state !== 'running') this.resume();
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
      start: device.currentTime + (track === 'music' ? UPBEAT : 0),
      next: 0,
      work: undefined,
      gain,
    };
    this.#playing.push(sound);
    // An effect answers the finger at once.
    if (track === 'effects') this.#play(device, sound, Date.now() + BUDGET);
  }

  stop(track: SoundTrack): void {
    const now = this.#device?.currentTime ?? 0;
    this.#playing = this.#playing.filter((sound) => {
      if (sound.track !== track) return true;
      // Notes that were handed over already run out unheard.
      const { gain } = sound.gain;
      gain.setValueAtTime(1, now);
      gain.linearRampToValueAtTime(0, now + FADE[track]);
      return false;
    });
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
    const device = this.#device;
    if (!device) return;
    const deadline = Date.now() + BUDGET;
    this.#playing = this.#playing.filter((sound) => this.#play(device, sound, deadline));
  }

  /** Hands over the notes that are due soon, as far as time allows. False when all is over. */
  #play(device: AudioDevice, sound: Playing, deadline: number): boolean {
    for (;;) {
      const { score } = sound;
      const note = score.notes[sound.next];
      if (!note) {
        const end = sound.start + score.seconds;
        if (sound.track !== 'music') return device.currentTime < end + ECHO;
        if (score.seconds === 0) return false;
        sound.start = end;
        sound.phrase++;
        sound.score = perform(sound.recipe, sound.phrase);
        sound.next = 0;
        continue;
      }
      if (sound.start + note.at > device.currentTime + AHEAD) return true;
      const tone = this.#make(device, sound, note.tone, deadline);
      if (!tone) return true;
      // After a long frame the sound waits; it doesn't hurry.
      sound.start = Math.max(sound.start, device.currentTime - note.at);
      const source = device.createBufferSource();
      const volume = device.createGain();
      source.buffer = tone;
      volume.gain.value = note.volume;
      source.connect(volume);
      volume.connect(sound.gain);
      source.start(sound.start + note.at);
      sound.next++;
      if (Date.now() >= deadline) return true;
    }
  }

  /** The tone of the next note, or nothing when it needs more frames. */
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
    // The tones used last stand at the end.
    this.#tones.delete(key);
    this.#tones.set(key, buffer);
    if (this.#tones.size > MEMORY) {
      this.#tones.delete(this.#tones.keys().next().value as string);
    }
    return buffer;
  }
}

/** Browsers refuse to pause or resume at some moments; the next touch tries again. */
function ignore(): void {}
