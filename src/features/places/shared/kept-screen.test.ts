/*
 * Checks with a headless player that requests made during loading share one screen, and that
 * hiding it meanwhile cancels the request.
 */
import { afterEach, expect, it } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { GameType, openCanvas } from '../../../core/screens';
import { Node, stage } from '../../../engine';
import { KeptScreen } from './kept-screen';

const player = new Player(new Headless());

afterEach(() => stage.clear());

function keptGuide() {
  const parent = openCanvas().addChild(new Node('area'));
  return { parent, guide: new KeptScreen(GameType.GuideMskNode, parent) };
}

it('opens once, for the latest of the requests that came while it loaded', async () => {
  const { parent, guide } = keptGuide();
  const served: number[] = [];
  // Each call replaces the waiting one, so only 3 runs on loading. Request 4 finds the screen kept
  // and runs at once.
  for (const request of [1, 2, 3]) guide.show(() => served.push(request));
  await player.loaded();
  guide.show(() => served.push(4));
  expect([parent.children.length, served]).toEqual([1, [3, 4]]);
});

it('arrives hidden when it was no longer wanted', async () => {
  const { parent, guide } = keptGuide();
  guide.show();
  // Drops the waiting request but doesn't stop the loading, so the node still arrives, inactive.
  guide.hide();
  await player.loaded();
  expect(parent.children.map(({ active }) => active)).toEqual([false]);
});
