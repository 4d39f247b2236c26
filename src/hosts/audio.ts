import type { AudioDevice } from './host';

/** An audio context that always runs, such as Douyin's. */
export type RunningAudio = Omit<AudioDevice, 'state' | 'suspend' | 'resume'>;

/** Lets it be suspended all the same: its sounds then go on behind a volume of 0. */
export function suspendable(context: RunningAudio): AudioDevice {
  const output = context.createGain();
  output.connect(context.destination);
  return {
    get currentTime() {
      return context.currentTime;
    },
    state: 'running',
    destination: output,
    createBuffer: (...buffer) => context.createBuffer(...buffer),
    createBufferSource: () => context.createBufferSource(),
    createGain: () => context.createGain(),
    async suspend() {
      output.gain.value = 0;
    },
    async resume() {
      output.gain.value = 1;
    },
  };
}

/** Ends what goes through a gain: softly, where its volume has more than a value. */
export function fadeOut({ gain }: GainNode, now: number, seconds: number): void {
  if (gain.linearRampToValueAtTime) {
    gain.setValueAtTime(1, now);
    gain.linearRampToValueAtTime(0, now + seconds);
  } else {
    gain.value = 0;
  }
}
