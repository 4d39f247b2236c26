/*
 * Describes two sheets of exhibits as data: the animals in their moves and coats, and the effects
 * on a doll, an item or a bare node. Nothing is built when the module loads; show() keeps the
 * builders and acts until a sheet is drawn. The moment given with an exhibit decides how far its
 * movement has run in the picture.
 */
import { Node } from '../../src/engine';
import { cat } from '../../src/props/animals/cat';
import { dog } from '../../src/props/animals/dog';
import type { Move } from '../../src/props/animals/moves';
import { pig } from '../../src/props/animals/pig';
import { smoke, spray, steam, stink } from '../../src/props/effects/clouds';
import { coins } from '../../src/props/effects/coins';
import { fire } from '../../src/props/effects/fire';
import { hearts, notes, sleep } from '../../src/props/effects/signs';
import { dizziness, impact } from '../../src/props/effects/stars';
import { pour, rain, snow, sweat } from '../../src/props/effects/water';

import { doll, item, LASTING, type Sheet, show } from './exhibit';

/**
 * Pairs a move with the second at which it is photographed; the order gives the columns from left
 * to right. The sheet runner advances in steps of 0.02 seconds, so 'run' at 0.54 is caught after
 * 27 steps. An entry added here adds a column to the row of each of the three animals.
 */
const MOMENTS: [Move, number][] = [
  ['stand', 0.1],
  ['walk', 0.6],
  ['run', 0.54],
  ['sit', 0.3],
  ['sleep', 0.3],
  ['eat', 0.5],
  ['bark', 0.34],
  ['jump', 0.34],
  ['startle', 0.2],
];
/**
 * Gives rain and snow a node with a size but no picture. It is a function, so the two exhibits
 * don't share one node.
 */
const pane = () => new Node().set({ width: 240, height: 320, anchorY: 0, y: 50 });

/**
 * The keys become part of the picture's file name. Effects given LASTING are photographed after 3
 * seconds; impact, coins and smoke run without it and are caught early, at 0.14, 0.5 and 0.26
 * seconds. Fire and pour spread LASTING into a new object to add their own settings, which leaves
 * the shared one unchanged.
 */
export const ANIMALS_AND_EFFECTS: Record<string, Sheet> = {
  animals: {
    zoom: 1.1,
    rows: [
      ...[cat, dog, pig].map((animal) => ({
        height: 250,
        exhibits: MOMENTS.map(([move, seconds]) =>
          show(
            move,
            1,
            () => animal(''),
            (it) => it.loop(move),
            seconds,
          ),
        ),
      })),
      {
        height: 370,
        exhibits: [
          show('', 1, doll),
          ...[
            () => cat('', { fur: '#5c5560', marks: '#5c5560' }),
            () => cat('', { fur: '#fff', marks: '#e8ddd4', bib: '#fff' }),
            () => cat('', { fur: '#b4b6c0', marks: '#7c7e8c' }).loop('sit'),
            () => dog('', { fur: '#8790a0', marks: '#565e70' }),
            () => dog('', { fur: '#fff', marks: '#4c4448', bib: '#fff' }).loop('sit'),
            () => pig('', { fur: '#8c7c80', marks: '#6c5c60' }),
          ].map((build) => show('', 1, build)),
        ],
      },
    ],
  },
  effects: {
    wall: '#d2bb9c',
    rows: [
      {
        height: 520,
        exhibits: [
          show('impact', 1, doll, (it) => impact(it, { x: 40, y: 200 }), 0.14),
          ...Object.entries({ dizziness, hearts, sweat, sleep, notes }).map(([name, effect]) =>
            show(name, 1, doll, (it) => effect(it, LASTING), 3),
          ),
          show('coins', 1, doll, coins, 0.5),
        ],
      },
      {
        height: 400,
        exhibits: [
          show(
            'steam',
            1,
            () => item('pot').set({ y: 50 }),
            (it) => steam(it, LASTING),
            3,
          ),
          show(
            'stink',
            1,
            () => item('shirt').set({ y: 33 }),
            (it) => stink(it, LASTING),
            3,
          ),
          show(
            'fire',
            1,
            () => item('wood').set({ y: 35 }),
            (it) => fire(it, { ...LASTING, y: 0 }),
            3,
          ),
          show(
            'pour',
            1,
            () => item('teapot').set({ y: 160 }),
            (it) => pour(it, { ...LASTING, x: -42, y: 4, reach: -50 }),
            3,
          ),
          show(
            'spray',
            1,
            () => new Node().set({ x: -100, y: 160 }),
            (it) => spray(it, LASTING),
            3,
          ),
          show('smoke', 1.2, doll, smoke, 0.26),
          show('rain', 1.2, pane, (it) => rain(it, LASTING), 3),
          show('snow', 1.2, pane, (it) => snow(it, LASTING), 3),
        ],
      },
    ],
  },
};
