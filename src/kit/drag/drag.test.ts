import { beforeEach, describe, expect, it } from 'vitest';
import { box, boxWith, finger, heard, play } from '../../../tests/kit-fixture';
import { kpd_Event } from '../../core/events/event-enum';
import { EventMgr } from '../../core/events/event-mgr';
import { Node, type Rig, Skeleton, stage } from '../../engine';
import {
  AListCheckScript,
  ANodeListCheckScript,
  ANodeReplaceCheckScript,
  ANodeReplaceCheckScript2,
} from './handles';
import { ANodeCheckScript } from './onto-target';

const clip = { length: 1 };
const rig: Rig = { clip: (name) => (name === 'cut' ? clip : undefined), pose() {} };

beforeEach(() => stage.clear());

it('tells a drop in the order on which scenes rely', () => {
  const order: string[] = [];
  const target = box('target', 300);
  const shown = box('shown', 0, 400);
  shown.active = false;
  const item = boxWith(ANodeCheckScript, { checkNode: target, tiggerNodeArray: [shown] });
  EventMgr.onEvent_custom(kpd_Event.openBGMove, ({ open }) => order.push(`open ${open}`));
  EventMgr.onEvent_custom(kpd_Event.NormalTouchMoveCheck, ({ targetNode }) => {
    order.push(`hit ${targetNode.checkNode?.name}`);
    expect([item.active, target.active, shown.active]).toEqual([false, false, true]);
    // Still where it was dropped: whoever rejects the drop only has to show it again.
    expect(item.x).toBe(290);
    item.active = true;
  });
  finger([0, 0], [150, 0], [290, 0]);
  expect(order).toEqual(['open false', 'hit target', 'open true']);
  play(0.15);
  expect([item.x, item.active]).toEqual([0, true]);
});

it('glides home into its own parent from the layer that carried it', () => {
  const layer = new Node('layer').set({ x: 70, y: 30 });
  stage.root.addChild(layer);
  const home = new Node('home').set({ x: -50 });
  const item = new Node('item').set({ x: 10, width: 100, height: 100 });
  stage.root
    .addChild(home)
    .addChild(item.with(ANodeCheckScript, { moveNode: layer, checkNode: box('target', -300) }));
  finger([-40, 0], [200, 200]);
  expect(item.parent).toBe(layer);
  expect(item.toWorld()).toEqual({ x: 200, y: 200 });
  play(0.15);
  expect([item.parent, item.x, item.y]).toEqual([home, 10, 0]);
});

it('completes a hit once, after its animation, whatever else the figure plays', () => {
  const cover = box('cover', 0, 500);
  cover.active = false;
  const spineNode = new Node('figure').with(Skeleton, { rig });
  stage.root.addChild(spineNode);
  const hits = heard(kpd_Event.NormalTouchMoveCheck);
  const animation = { isSpineAnim: true, spineAnim: 'cut', spineNode };
  const target = box('target', 300);
  boxWith(ANodeCheckScript, { ...animation, checkNode: target, maskNode: cover });
  boxWith(ANodeCheckScript, { ...animation, checkNode: box('other', 300, 300) }, 0, 300);
  finger([0, 0], [300, 0]);
  play(0.5);
  finger([0, 300], [300, 300]);
  play(0.4);
  expect([hits.length, target.active, cover.active]).toEqual([0, true, true]);
  play(0.2);
  expect([hits.length, target.active, cover.active]).toEqual([1, false, false]);
  play(0.5);
  spineNode.get(Skeleton)?.play('cut');
  play(1.2);
  expect(hits.map(({ targetNode }) => targetNode.checkNode?.name)).toEqual(['target', 'other']);
});

it('goes on with a copy of something that can be dragged', () => {
  const original = boxWith(ANodeCheckScript, { checkNode: box('target', 300) });
  const copy = stage.root.addChild(original.clone().set({ y: 300 }));
  play(0.05);
  finger([0, 300], [200, 500]);
  expect([copy.x, original.x]).toEqual([200, 0]);
  play(0.15);
  expect([copy.x, copy.y]).toEqual([0, 300]);
});

describe('which drops count', () => {
  const near = () => box('near', 300);
  const far = () => box('far', 310);
  it.each([
    ['a hidden target', () => [ANodeCheckScript, { checkNode: hidden(near()) }], 'near'],
    [
      'with a hidden gate',
      () => [ANodeCheckScript, { checkNode: near(), allowEmitNode: hidden(box('gate')) }],
      '',
    ],
    ['the first of a list', () => [AListCheckScript, { checkNodeArray: [near(), far()] }], 'near'],
    [
      'hidden ones of a list',
      () => [AListCheckScript, { checkNodeArray: [hidden(near()), far()] }],
      'near',
    ],
    [
      'only shown ones of the other list',
      () => [ANodeListCheckScript, { checkNodeArray: [hidden(near()), far()] }],
      'far',
    ],
  ] as const)('%s', (_, make, expected) => {
    const [type, values] = make() as unknown as [typeof ANodeCheckScript, object];
    const hits = heard(kpd_Event.NormalTouchMoveCheck);
    boxWith(type, values);
    finger([0, 0], [300, 0]);
    expect(hits.map(({ targetNode }) => targetNode.checkNode?.name).join()).toBe(expected);
  });
});

it('shows the picture at rest again after a miss, not after a hit', () => {
  const primaryNode = box('picture');
  const checkNode = box('target', 300);
  const handle = boxWith(ANodeReplaceCheckScript, { primaryNode, checkNode });
  expect(handle.opacity).toBe(0);
  stage.touches.start(1, 0, 0);
  expect([handle.opacity, primaryNode.active]).toEqual([255, false]);
  stage.touches.end(1, 0, 200);
  play(0.2);
  expect([handle.opacity, primaryNode.active]).toEqual([0, true]);
  finger([0, 0], [300, 0]);
  play(0.2);
  expect([handle.active, primaryNode.active]).toEqual([false, false]);
});

it('shows the picture at rest again when a hit was rejected', () => {
  const [startTouchNode, moveTouchNode] = [box('rest'), box('carried')];
  const handle = boxWith(ANodeReplaceCheckScript2, {
    startTouchNode,
    moveTouchNode,
    checkNode: box('target', 300),
  });
  EventMgr.onceEvent_custom(kpd_Event.NormalTouchMoveCheck, ({ targetNode }) => {
    targetNode.active = true;
  });
  const shown = () => [startTouchNode.active, moveTouchNode.active, handle.active];
  finger([0, 0], [300, 0]);
  play(0.2);
  expect(shown()).toEqual([true, false, true]);
  finger([0, 0], [300, 0]);
  play(0.2);
  expect(shown()).toEqual([false, true, false]);
});

function hidden(node: Node): Node {
  node.active = false;
  return node;
}
