import { prop } from '../../../../props/prop';
import { effect, repeat, voice } from '../../../../sound';
import art from './dirt.pictures';

const SQUEAK = effect(0.2, repeat(3, 0.11, voice(1900, 0.08, { to: 2600, vowels: 'i' })));

/** `pace` keeps several rats out of step. */
export function rat(pace: number) {
  const node = prop('rat', {
    parts: {
      tail: { picture: art.ratTail, on: 'body', joint: [32, 60] },
      body: { picture: art.ratBody, joint: [44, 70] },
      head: { picture: art.ratHead, on: 'body', joint: [74, 46] },
    },
    clips: {
      sniff: {
        length: 2,
        loop: true,
        keys: {
          0.2: { head: { turn: 10 }, tail: { turn: -14 } },
          0.35: { head: { turn: 0 } },
          0.5: { head: { turn: 12 }, body: { turn: 0 } },
          1: { body: { turn: -24 }, head: { turn: 8 }, tail: { turn: 26 } },
          1.5: { body: { turn: -24 }, head: { turn: 18 } },
        },
      },
      flee: {
        length: 0.2,
        loop: true,
        sound: SQUEAK,
        keys: { 0.1: { body: { y: -8, scaleX: 1.15 }, tail: { turn: -50 } } },
      },
    },
  }).loop('sniff');
  node.skeleton.timeScale = pace;
  return node;
}
