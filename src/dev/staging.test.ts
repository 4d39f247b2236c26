/*
 * Puts small trees on the stage, lets a headless player touch them or wait, and compares what the
 * staging module finds with what it should find. Each test gets an empty list of console errors,
 * and the stage is cleared after it. The module's set of flaws already told is not reset, so a
 * flaw worded exactly like one from an earlier test would not be reported again.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../../tests/player/headless';
import { Player } from '../../tests/player/player';
import { ui } from '../core/pictures';
import { Button, Mask, type Node, stage } from '../engine';
import { ANodeCheckScript } from '../kit/drag/onto-target';
import { group, picture, text } from '../ui/build';
import { Panning } from '../ui/panning';
import { PopIn } from '../ui/pop-in';
import { SpeechBubble, speechBubbles } from '../ui/speech-bubble';
import { findNode } from './inspect';
import { flawsInSight, judgeTouch, watchStaging } from './staging';

const player = new Player(new Headless());
let errors: string[];
beforeEach(() => {
  errors = [];
  vi.spyOn(console, 'error').mockImplementation((error) => errors.push(error));
});
afterEach(() => stage.clear());

const button = (size: number) => group('thing', { width: 200, height: size }).with(Button);

// The third value is the size that the report must name; without it, no report may come. The size
// is judged at the resting scale: the button that springs open counts in full, and the map counts
// at its `fitScale`, so 200 × 70 becomes 160 × 56 although it is shown at twice its size.
it.each<[string, () => Node, string?]>([
  ['large enough', () => button(60)],
  ['too flat', () => button(50), '200 × 50'],
  ['on a scaled panel', () => group('panel', { scale: 0.5 }, [button(100)]), '100 × 50'],
  ['springing open', () => group('panel', {}, [button(100)]).with(PopIn, { from: 0.2 })],
  [
    'zoomed in on',
    () => group('map', { scale: 2 }, [button(70)]).with(Panning, { fitScale: 0.8 }),
    '160 × 56',
  ],
])('judges a thing to touch that is %s', async (_, build, size) => {
  stage.root.addChild(build());
  // The touch has to come first, as `judgeTouch` reads the target of the latest one.
  await player.touch('thing');
  judgeTouch(findNode('thing'));
  expect(errors).toEqual(size ? [expect.stringContaining(`shows ${size} units`)] : []);
});

// `scaled` shows 40 * 0.5 = 20 units. The box of `wide` reaches x 450, but its letters stand at
// the left end, well inside. `scrolled` is spared because it lies in a mask, and `caption` because
// it hangs below its plate.
it('finds texts that are small, scaled down, shrunk to fit, cut by the edge or wider than their plate', () => {
  stage.root.addChildren(
    text('fine', '正好', {}, { size: 24 }),
    text('small', '太小', {}, { size: 20 }),
    text('scaled', '缩小', { scale: 0.5 }, { size: 40 }),
    text('shrunk', '放不下的一行字', { width: 140, height: 30 }, { size: 30 }),
    text('hidden', '看不见', { opacity: 0 }, { size: 10 }),
    text('cut', '出界了', { x: 350 }, { size: 40 }),
    text('wide', '没出界', { x: 150, width: 600 }, { size: 40, align: 'left' }),
    group('list', { width: 750, height: 90 }, [text('scrolled', '还没滚', { x: 350 })]).with(Mask),
    picture('plate', ui.cell, { width: 100, height: 60 }).addChildren(
      text('name', '名字', {}, { size: 30 }),
      text('long', '太长的名字', {}, { size: 30 }),
      text('caption', '下面的说明', { y: -40 }, { size: 30 }),
    ),
  );
  // Takes the last step of the node's path, the word right before a closing quote.
  const named = flawsInSight().map((flaw) => /(\w+)"/.exec(flaw)?.[1]);
  expect(named.sort()).toEqual(['cut', 'long', 'scaled', 'shrunk', 'small']);
});

it('finds things that a tap drops, as they touch their target where they lie', () => {
  const target = group('target', { width: 100, height: 100 });
  // The target ends at x 50. `near` begins at 40 and overlaps it by 10 units, while `far` begins
  // at 160.
  const thing = (name: string, x: number) =>
    group(name, { x, width: 100, height: 100 }).with(ANodeCheckScript, { checkNode: target });
  stage.root.addChildren(target, thing('near', 90), thing('far', 210));
  expect(flawsInSight()).toEqual([expect.stringContaining('near" touches')]);
});

it('reports a text that is too small at the first look, also on a pressed button', async () => {
  watchStaging();
  const pressed = button(100).addChildren(text('fine', '正好', {}, { size: 24 }));
  const small = text('small', '太小', { y: 200 }, { size: 20 });
  stage.root.addChildren(pressed, small);
  await player.touch('thing');
  // Looks are 0.25 seconds apart, so at least one falls into this wait. The text is then hidden,
  // and the later looks must add nothing.
  await player.wait(0.3);
  small.active = false;
  await player.wait(1);
  expect(errors).toEqual([expect.stringContaining('small" (太小) shows 20 units')]);
});

it('reports bubbles that have no room, once', async () => {
  watchStaging();
  const bubbles = stage.root.addChild(speechBubbles({ x: 0, y: 0 }, { x: 0, y: 0 }));
  // So many letters make the bubbles overlap. Each is compared just with those before it, so a
  // pair gives one flaw, not two.
  for (const node of bubbles.children) node.get(SpeechBubble)?.say('话'.repeat(480));
  // An overlap counts when two looks in a row find it; the further looks in these 2 seconds must
  // not repeat it.
  await player.wait(2);
  expect(errors.filter((error) => error.includes('covers the bubble "qiPao_0"'))).toHaveLength(1);
});
