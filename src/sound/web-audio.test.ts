import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { AudioDevice } from '../hosts/host';
import { effects, music, speech } from '.';
import { perform } from './perform';
import { RATE } from './sources';
import { WebAudioOutput } from './web-audio';

/** Each look at the clock takes so many milliseconds: a slow phone, or one with endless power. */
let tick = 0;
let milliseconds = 0;

beforeEach(() => {
  tick = 0;
  vi.spyOn(Date, 'now').mockImplementation(() => {
    milliseconds += tick;
    return milliseconds;
  });
});
afterEach(() => vi.restoreAllMocks());

/** A device that writes down when it is told to start each note. */
function device() {
  const starts: { at: number; told: number }[] = [];
  const connected = new Set<object>();
  /** For how many seconds each note stayed connected after its end. */
  const rests: number[] = [];
  const node = () => {
    const node = { connect: () => connected.add(node), disconnect: () => connected.delete(node) };
    return node;
  };
  const context = {
    currentTime: 0,
    state: 'running',
    createBuffer: (_: number, length: number) => ({
      length,
      getChannelData: () => new Float32Array(length),
    }),
    createGain: () => ({
      ...node(),
      gain: { value: 1, setValueAtTime() {}, linearRampToValueAtTime() {} },
    }),
    createBufferSource: () => {
      const { connect, disconnect } = node();
      let begin = 0;
      return {
        buffer: { length: 0 },
        connect,
        start(at: number) {
          begin = at;
          starts.push({ at, told: context.currentTime });
        },
        disconnect() {
          disconnect();
          rests.push(context.currentTime - begin - this.buffer.length / RATE);
        },
      };
    },
  };
  const output = new WebAudioOutput(() => context as unknown as AudioDevice);
  output.unlock();
  const run = (seconds: number, frame = 1 / 60) => {
    for (const end = context.currentTime + seconds; context.currentTime < end; ) {
      output.update();
      context.currentTime += frame;
    }
  };
  return { context, output, starts, connected, rests, run };
}

test('music goes on without a gap, from one turn to the next', () => {
  const { output, starts, run } = device();
  output.start('music', music('bustle'));
  run(80);
  const gaps = starts.slice(1).map((note, i) => note.at - (starts[i]?.at ?? 0));
  expect(starts.at(-1)?.at).toBeGreaterThan(80);
  expect(Math.max(...gaps)).toBeLessThan(1);
  expect(starts.every((note) => note.at >= note.told)).toBe(true);
});

test('an effect starts at once', () => {
  const { output, starts } = device();
  output.start('effects', effects.click);
  expect(starts[0]?.at).toBe(0);
});

test('a note that the device refuses stops nothing else', () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { context, output, starts, run } = device();
  const refuse = () => {
    throw new Error('too many notes');
  };
  vi.spyOn(context, 'createBufferSource')
    .mockImplementationOnce(refuse)
    .mockImplementationOnce(refuse);
  output.start('effects', effects.click);
  output.start('music', music('calm'));
  run(10);
  expect(starts.length).toBeGreaterThan(5);
});

test('the effects of a frame share their time', () => {
  tick = 0.1;
  const { output } = device();
  const frame = () => {
    const begin = milliseconds;
    for (const text of ['快跑！', '站住！', '救命！', '别过来！'])
      output.start('effects', speech(text, 'man'));
    output.update();
    return milliseconds - begin;
  };
  for (const time of [frame(), frame()]) {
    expect(time).toBeGreaterThan(6);
    expect(time).toBeLessThan(8);
  }
});

test('a stop also drops what is still being made', () => {
  tick = 3;
  const { output, starts, run } = device();
  output.start('effects', speech('这句话很长很长，要说上好一会儿才能说完。', 'man'));
  run(0.1);
  const before = starts.length;
  output.stop('effects');
  run(5);
  expect(before).toBeLessThan(10);
  expect(starts).toHaveLength(before);
});

test('a stop spares the latest of a sound, and no older one', () => {
  const { output, starts, run } = device();
  const line = speech('这句话很长很长，要说上好一会儿才能说完。', 'man');
  output.start('effects', line);
  const begun = starts.length;
  output.start('effects', line);
  output.stop('effects', [line]);
  run(5);
  expect(starts).toHaveLength(begun + perform(line).notes.length);
});

test('what is over is disconnected, and nothing before its end', () => {
  const { output, connected, rests, run } = device();
  const before = connected.size;
  output.start('music', music('bustle'));
  output.start('effects', effects.click);
  run(60);
  expect(connected.size).toBeLessThan(before + 100);
  output.stop('music');
  run(10);
  expect(connected.size).toBe(before);
  expect(Math.min(...rests)).toBeGreaterThanOrEqual(0);
});

test('after a long task the music waits and keeps its rhythm', () => {
  const played = (pause: number) => {
    const { output, starts, run } = device();
    output.start('music', music('calm'));
    run(5);
    run(pause, pause);
    run(10);
    return starts;
  };
  const late = played(3);
  expect(late.every((note) => note.at >= note.told)).toBe(true);
  const gaps = late.slice(1).map((note, i) => note.at - (late[i]?.at ?? 0));
  expect(Math.min(...gaps)).toBeGreaterThanOrEqual(0);
  expect(Math.max(...gaps)).toBeLessThan(4);
});

test('a slow device spreads the work over frames and still plays', () => {
  tick = 1;
  const { output, starts, run } = device();
  output.start('music', music('festive'));
  run(20);
  expect(starts.length).toBeGreaterThan(50);
});

test.each([
  () => undefined,
  () => {
    throw new Error('no loudspeaker');
  },
])('a platform without sound is silent', (open) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const output = new WebAudioOutput(open);
  output.unlock();
  output.start('music', music('calm'));
  output.update();
  output.pause();
  output.stop('music');
});
