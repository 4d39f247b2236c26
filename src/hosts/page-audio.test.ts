import { beforeEach, expect, test, vi } from 'vitest';
import { sounds } from '../engine/sound';
import { music } from '../sound';
import { WebAudioOutput } from '../sound/web-audio';
import { PageAudio } from './page-audio';

/** An iPhone's audio context. After a call it says that it runs, but its clock stands. */
class IPhoneAudio {
  static opened: IPhoneAudio[] = [];
  state = 'running';
  currentTime = 0;
  notes = 0;
  stands = false;
  canWake = navigator.userActivation.isActive;
  close = async () => {};

  constructor() {
    IPhoneAudio.opened.push(this);
  }

  async suspend() {
    await undefined;
    this.state = 'suspended';
    if (this.canWake) this.stands = false;
  }

  async resume() {
    this.state = 'running';
  }

  createGain = () => ({ gain: { value: 1 }, connect() {}, disconnect() {} });
  createBufferSource = () => ({ ...this.createGain(), start: () => this.notes++ });
  createBuffer = (_: number, length: number) => ({
    getChannelData: () => new Float32Array(length),
  });
}

const touch = { isActive: false };
let audio: PageAudio;

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('AudioContext', IPhoneAudio);
  vi.stubGlobal('navigator', { userActivation: touch });
  audio = new PageAudio();
  sounds.connect(new WebAudioOutput(() => audio.context as never));
  sounds.builtIn.set('Town', () => music('bustle'));
  sounds.playMusic('Town', 'tune');
});

async function play(seconds: number) {
  for (let frame = 0; frame < seconds * 60; frame++) {
    for (const context of IPhoneAudio.opened)
      if (!context.stands && context.state === 'running') context.currentTime += 1 / 60;
    sounds.update();
    await vi.advanceTimersByTimeAsync(1000 / 60);
  }
}

test('the sound of an iPhone begins with a touch that counts, and survives calls', async () => {
  audio.unlock();
  expect(IPhoneAudio.opened).toEqual([]);
  touch.isActive = true;
  audio.unlock();
  await play(5);
  const [first, ...others] = IPhoneAudio.opened as [IPhoneAudio];
  expect(first.notes).toBeGreaterThan(10);
  expect(others).toEqual([]);

  /** Answers how many notes are heard after it. */
  const takeCall = async () => {
    sounds.pause('hidden');
    await play(1);
    Object.assign(first, { stands: true, state: 'running' });
    sounds.resume('hidden');
    audio.wake();
    const before = first.notes;
    await play(5);
    return first.notes - before;
  };
  expect(await takeCall()).toBeGreaterThan(10);
  first.canWake = false;
  expect(await takeCall()).toBe(0);
  audio.unlock();
  await play(5);
  const [, second] = IPhoneAudio.opened;
  expect(second?.notes).toBeGreaterThan(10);
  audio.unlock();
  await play(1);
  expect(IPhoneAudio.opened).toHaveLength(2);
});
