import { beforeEach, expect, test, vi } from 'vitest';
import { PausableLoudspeaker } from '../../tests/stand-ins/mini-game/loudspeaker';
import { sounds } from '../engine/sound';
import { music } from '../sound';
import { WebAudioOutput } from '../sound/web-audio';
import { PageAudio } from './page-audio';

const APPLE = 'Apple Computer, Inc.';
const touch = { isActive: false };
const call = { isOn: false };
/** All contexts that were opened. */
const phones: IPhoneAudio[] = [];

/** An iPhone's audio context. */
class IPhoneAudio extends PausableLoudspeaker {
  /** After a call it says that it runs, but its clock stands still. */
  stands = call.isOn;
  canWake = touch.isActive;
  close = async () => {};
  #time = 0;

  constructor() {
    super(() => true);
    phones.push(this);
  }

  override get currentTime() {
    return this.#time;
  }

  override get volume() {
    return this.stands ? 0 : super.volume;
  }

  run(seconds: number) {
    if (!this.stands && this.state === 'running') this.#time += seconds;
  }

  override async suspend() {
    await super.suspend();
    if (this.canWake && !call.isOn) this.stands = false;
  }
}

function openPage(vendor: string): PageAudio {
  vi.stubGlobal('navigator', { vendor, userActivation: touch });
  const audio = new PageAudio();
  sounds.connect(new WebAudioOutput(() => audio.context));
  return audio;
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('AudioContext', IPhoneAudio);
  phones.length = 0;
});

test('the sound of an iPhone begins with a touch that counts, and survives calls', async () => {
  const audio = openPage(APPLE);
  sounds.builtIn.set('Town', () => music('bustle'));
  sounds.playMusic('Town', 'tune');
  /** How loud each context is after some seconds. */
  const volumes = async () => {
    for (let frame = 0; frame < 300; frame++) {
      for (const phone of phones) phone.run(1 / 60);
      sounds.update();
      await vi.advanceTimersByTimeAsync(1000 / 60);
    }
    return phones.map(({ volume }) => volume);
  };
  const loud = expect.toSatisfy((volume: number) => volume > 0);
  const takeCall = () => {
    for (const phone of phones) phone.stands = true;
  };

  audio.unlock();
  expect(await volumes()).toEqual([]);
  touch.isActive = true;
  audio.unlock();
  expect(await volumes()).toEqual([loud]);

  takeCall();
  audio.wake();
  expect(await volumes()).toEqual([loud]);

  takeCall();
  for (const phone of phones) phone.canWake = false;
  audio.wake();
  expect(await volumes()).toEqual([0]);
  audio.unlock();
  expect(await volumes()).toEqual([0]);
  call.isOn = true;
  audio.unlock();
  expect(await volumes()).toEqual([0, 0]);
  call.isOn = false;
  audio.unlock();
  expect(await volumes()).toEqual([0, loud]);
});

test.each([
  ['Google Inc.', 'running', 0],
  [APPLE, 'interrupted', 1],
])('taps wait for slow headphones: %s, %s', async (vendor, state, suspends) => {
  touch.isActive = true;
  const audio = openPage(vendor);
  audio.unlock();
  const phone = phones[0] as IPhoneAudio;
  const suspend = vi.spyOn(phone, 'suspend');
  audio.wake();
  Object.assign(phone, { stands: true, state, resume: async () => {} });
  for (let tap = 0; tap < 3; tap++) {
    audio.unlock();
    await vi.advanceTimersByTimeAsync(1000);
  }
  expect(phones).toEqual([phone]);
  expect(suspend).toHaveBeenCalledTimes(suspends);
});
