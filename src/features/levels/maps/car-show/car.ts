/*
 * Builds the car as a prop of separate parts, with clips that take it from whole to wrecked to
 * flooded. The level plays qiao for a knock, huangdong for the last one, huangdong2 or ku while it
 * lies broken, then loushui and soaked. The clips after the collapse repeat the WRECK pose in
 * their keys, so a change to WRECK reaches all of them. The places where the level lets wheels and
 * lamps be found are set apart from this, in the scene.
 */
import { prop } from '../../../../props/prop';
import { effects } from '../../../../sound';
import art from './cars.pictures';

/** How the car lies once it has fallen apart. */
const WRECK = {
  body: { y: 16, turn: -1 },
  frontWheel: { picture: art.brokenWheel, x: -8, y: 10, turn: -30 },
  rearWheel: { picture: art.brokenWheel, x: 30, y: 10, turn: 40 },
  farLamp: { picture: art.fallenLamp, x: -60, y: 84, turn: -20 },
  nearLamp: { picture: art.fallenLamp, x: -40, y: 96, turn: 20 },
};
/**
 * All zeroes, so this is the rest pose that parts return to between swings.
 */
const SHAKEN = { x: 0, y: 0, turn: 0 };
/**
 * Moves only the body; y comes after the spread to replace the wreck's own 16. A depth of 3 gives
 * 19, while wheels and lamps lie still.
 */
const sobbing = (depth: number) => ({ ...WRECK, body: { ...WRECK.body, y: 16 + depth } });

/** The convertible on the stand. Its seat is a picture of its own, behind whoever sits in it. */
export const showCar = () =>
  prop('cheSpine', {
    parts: {
      body: { picture: art.body },
      frontWheel: { picture: art.wheel, at: [256, 196] },
      rearWheel: { picture: art.wheel, at: [510, 196] },
      farLamp: { picture: art.lamp, at: [42, 146] },
      nearLamp: { picture: art.lamp, at: [152, 146] },
      water: { picture: art.flood, at: [300, 155], opacity: 0 },
    },
    clips: {
      qiao: {
        length: 0.3,
        sound: effects.hammer,
        keys: {
          0: { body: SHAKEN, farLamp: SHAKEN, nearLamp: SHAKEN },
          0.1: { body: { y: 6, turn: -2 }, farLamp: { x: -14, y: 16 }, nearLamp: { x: -8, y: 18 } },
          0.3: { body: SHAKEN, farLamp: SHAKEN, nearLamp: SHAKEN },
        },
      },
      huangdong: {
        length: 2,
        sound: effects.hammer,
        keys: {
          0.15: { body: { turn: -3 } },
          0.3: { body: { turn: 3 } },
          0.5: { body: { turn: -4 } },
          0.7: {
            body: SHAKEN,
            frontWheel: SHAKEN,
            rearWheel: SHAKEN,
            farLamp: SHAKEN,
            nearLamp: SHAKEN,
          },
          1: WRECK,
          2: WRECK,
        },
      },
      huangdong2: { length: 1.6, loop: true, keys: { 0: WRECK, 0.8: sobbing(3) } },
      ku: { length: 0.4, loop: true, keys: { 0: WRECK, 0.2: sobbing(5) } },
      loushui: {
        length: 2,
        sound: effects.splash,
        keys: {
          0: { ...WRECK, water: { opacity: 0, scaleY: 0.6 } },
          2: { ...WRECK, water: { opacity: 1, scaleY: 1 } },
        },
      },
      soaked: {
        length: 1,
        loop: true,
        keys: { 0: { ...WRECK, water: { opacity: 1 } }, 0.5: { water: { scaleY: 1.04 } } },
      },
    },
  });
