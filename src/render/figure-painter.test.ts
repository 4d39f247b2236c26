/*
 * Poses a two-part figure with stub pictures and records which textures the brush is dipped into.
 * With shoes loaded and the body not, even the shoes must stay unpainted.
 */
import { expect, it } from 'vitest';
import { type Picture, type Rig, Skeleton } from '../engine';
import { Brush, PIXELS } from './brush';
import { FigurePainter } from './figure-painter';
import type { Pictures } from './picture-pages';
import type { Quads } from './quads';

const rig: Rig = {
  clip: () => undefined,
  pose(_clip, _time, _skin, put) {
    for (const name of ['shoes', 'body']) put({ name } as Picture, 0, PIXELS, 1);
  },
};

it.each([
  ['all of it is there', ['shoes', 'body'], ['shoes', 'body']],
  ['its body is still missing', ['shoes'], []],
])('after a wait, paints a figure only if %s', (_, loaded, expected) => {
  const painted: string[] = [];
  // The check for missing parts runs only while `hasWaited` is true.
  const pictures = {
    hasWaited: true,
    // Without pieces the brush's loop never runs, so the stub of the quads needs no `add`.
    patchesOf: ({ name }: Picture) => [{ name, centred: [] }],
    show: ({ name }: Picture) => (loaded.includes(name) ? { texture: name } : undefined),
  };
  const quads = { ink: (texture: string) => painted.push(texture) };
  const brush = new Brush(quads as unknown as Quads);
  const figure = Object.assign(new Skeleton(), { rig });
  new FigurePainter(pictures as unknown as Pictures).paint(figure, brush);
  expect(painted).toEqual(expected);
});
