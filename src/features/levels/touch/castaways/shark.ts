import { prop } from '../../../../props/prop';
import art from './pictures';

export const shark = () =>
  prop('鲨鱼spine', {
    origin: [140, 270],
    parts: {
      tail: { picture: art.tail, joint: [280, 290] },
      flipper: { picture: art.flipper, on: 'body', joint: [60, 214] },
      body: { picture: art.shark, joint: [140, 280] },
      eyes: { picture: art.glare, on: 'body' },
      mouth: { picture: art.fangs, on: 'body', joint: [130, 140] },
      ring: { picture: null, on: 'body' },
      food: { picture: null, on: 'flipper' },
    },
    clips: {
      凶: {
        length: 1,
        loop: true,
        keys: {
          0: { body: { turn: 2, y: 14 }, mouth: { scaleY: 0.8 }, tail: { turn: -8 } },
          0.45: {
            body: { turn: -13, x: -14, y: 0 },
            mouth: { scaleY: 1.1 },
            flipper: { turn: 16 },
          },
          0.6: { mouth: { scaleY: 0.45 }, tail: { turn: 8 } },
        },
      },
      正常: {
        length: 1.6,
        loop: true,
        keys: {
          0: {
            eyes: { picture: art.meekEyes },
            mouth: { picture: art.gaps },
            ring: { picture: art.swimRing },
            body: { turn: -4 },
          },
          0.4: { tail: { turn: 12 }, flipper: { turn: 20 } },
          0.8: { body: { turn: 4 }, tail: { turn: -6 }, flipper: { turn: -6 } },
          1.2: { tail: { turn: 12 }, flipper: { turn: 20 } },
        },
      },
      金牙: {
        length: 0.8,
        loop: true,
        keys: {
          0: {
            eyes: { picture: art.shades },
            mouth: { picture: art.goldTeeth },
            ring: { picture: art.swimRing },
            food: { picture: art.drumstick },
            body: { turn: 4 },
          },
          0.4: {
            body: { turn: -3, y: 6 },
            mouth: { scaleY: 0.75 },
            flipper: { turn: 30 },
            tail: { turn: 12 },
          },
        },
      },
    },
  }).loop('凶');
