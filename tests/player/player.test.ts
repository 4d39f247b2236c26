/*
 * Checks a Player against small stages built by hand from engine nodes, with no game started. Each
 * test hangs nodes on the one shared stage root, lets the player touch them, and compares what
 * handlers collected or what error came back. The stage is emptied after each test, since leftover
 * nodes could answer to a name the next test uses.
 */
import { afterEach, expect, it } from 'vitest';
import { Blocker, Button, Label, Mask, Node, stage } from '../../src/engine';
import { Headless } from './headless';
import { Player } from './player';

afterEach(() => stage.clear());

const player = new Player(new Headless());

function button(name: string, x: number, y: number, taps: string[]): Node {
  return new Node(name)
    .set({ x, y, width: 100, height: 100 })
    .with(Button, { value: name, handler: (value) => taps.push(value) });
}

it('taps what a finger can reach, and says what keeps it from the rest', async () => {
  const taps: string[] = [];
  const hidden = button('hidden', 0, 0, taps).set({ active: false });
  const window = new Node('window').set({ width: 100, height: 100, y: 400 }).with(Mask);
  window.addChild(button('masked', 0, 200, taps));
  const cover = new Node('cover').set({ x: 200, width: 150, height: 150 }).with(Blocker);
  const label = new Node('label').with(Label, { text: '返回' });
  const first = button('first', -200, 0, taps).addChildren(label);
  stage.root.addChildren(first, hidden, window, button('under', 200, 0, taps), cover);
  // The centre lies off the screen at 410, but the button is 100 wide and so begins at 360.
  stage.root.addChildren(button('outside', 410, 0, taps));

  await player.tap('first');
  await player.tap('返回');
  expect(taps).toEqual(['first', 'first']);
  await expect(player.tap('hidden')).rejects.toThrow('it is hidden');
  await expect(player.tap('masked')).rejects.toThrow('the mask of "stage/window" covers it');
  await expect(player.tap('under')).rejects.toThrow('"stage/cover" lies on top');
  await expect(player.tap('outside')).rejects.toThrow('(410, 0) is off the screen');
  await expect(player.tap('no such')).rejects.toThrow('There is no node "no such"');
  await expect(player.tap('maskde')).rejects.toThrow('Names like it:\n  stage/window/masked');
  // Still two: none of the refused taps set off a handler.
  expect(taps).toHaveLength(2);

  // Aims at 410 - 40 = 370, which is on the screen and still inside the button.
  await player.tap({ node: 'outside', x: -40 });
  expect(taps).toEqual(['first', 'first', 'outside']);
});

it('finds nodes by the end of their path and refuses to guess', async () => {
  const taps: string[] = [];
  for (const name of ['layer1', 'layer2']) {
    const heads = new Node('heads').addChildren(
      button('head', taps.length, name === 'layer1' ? 200 : -200, taps),
    );
    stage.root.addChild(new Node(name).addChildren(heads));
  }
  await expect(player.tap('head')).rejects.toThrow(
    'can be any of these:\n  stage/layer1/heads/head\n  stage/layer2/heads/head',
  );
  // The path may leave out nodes in between, here "heads".
  await player.tap('layer2/head');
  await player.tap('head[0]');
  expect(taps).toHaveLength(2);
  // With one layer inactive, the bare name fits a single candidate again, so the next tap must not
  // throw.
  stage.root.child('layer1').active = false;
  await player.tap('head');
});

it('moves fingers frame by frame, two at once for a pinch', async () => {
  const seen: string[] = [];
  const map = new Node('map').set({ width: 600, height: 600, multiTouch: true });
  map.onTouch('move', ({ fingers, deltaX }) => {
    const [first, second] = fingers;
    seen.push(`${fingers.length} ${Math.sign(deltaX)}`);
    // Skipped while a single finger drags, so the scale stays 1 until the pinch.
    if (first && second) map.scale = Math.abs(second.x - first.x) / 100;
  });
  map.onTouch('end', () => seen.push('end'));
  stage.root.addChild(map);

  // 0.05 s at 60 frames a second makes three moves, hence three entries before the end.
  await player.drag('map', { x: 100 }, 0.05);
  expect(seen).toEqual(['1 1', '1 1', '1 1', 'end']);
  // The fingers start at -50 and 50 and end at -150 and 150: 300 / 100 gives scale 3.
  await player.pinch('map', 100, 300);
  expect(map.scale).toBeCloseTo(3);
});

it('reads only what can be seen', async () => {
  const text = (name: string, values = {}) =>
    new Node(name).set(values).with(Label, { text: name });
  // The label keeps its own opacity; its parent's is what makes it count as unreadable.
  const faded = new Node('faded').set({ opacity: 100 }).addChildren(text('in faded'));
  stage.root.addChildren(text('here'), faded, text('far', { x: 2000 }), text('flat', { scale: 0 }));
  expect(await player.texts()).toEqual(['here']);
  await expect(player.see('there', 1)).rejects.toThrow('Waited 1 s in vain for: the text "there"');
});
