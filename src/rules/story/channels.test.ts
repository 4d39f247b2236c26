/*
 * Checks that a second request for the dialogue box, made while its screen is still loading,
 * doesn't add a second box to the parent.
 */
import { afterEach, expect, it } from 'vitest';
import { Headless } from '../../../tests/player/headless';
import { GameType } from '../../core/screens';
import { openCanvas } from '../../core/screens/canvas';
import { provideScreen, screen } from '../../core/screens/screen';
import { Node, stage } from '../../engine';
import { openJuQingOrChat } from './channels';

afterEach(() => stage.clear());

it('opens one dialogue box, though the story asks again while it loads', async () => {
  openCanvas();
  let arrive = () => {};
  provideScreen(GameType.JuQingDialog, async () => {
    // Loading waits here until the test calls arrive, so the second request falls within it.
    await new Promise<void>((done) => (arrive = done));
    return { default: screen({ build: () => new Node('dialogue') }) };
  });
  const box = stage.root.addChild(new Node('box'));
  openJuQingOrChat('DH', box);
  stage.step(1);
  openJuQingOrChat('DH', box);
  arrive();
  await new Headless().play(0.1);
  expect(box.children).toHaveLength(1);
});
