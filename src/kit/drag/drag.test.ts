/*
 * Drives the drag components with scripted touches on a shared stage and checks what they leave
 * behind: events, positions, parents and visibility. A scene is built from boxes, a listener is
 * set up before the gesture, and a finger path is played; `stage.touches` takes over where the
 * state in the middle of a drag matters. Releasing the finger judges the drop at once, while the
 * way home and the animations need time, which `play` lets pass. So an expectation before `play`
 * sees the node where it was dropped, and one after it sees the node at rest.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { box, boxWith, finger, heard, play } from '../../../tests/kit-fixture';
import { EventMgr, kpd_Event } from '../../core/events';
import { Node, type Rig, Skeleton, stage } from '../../engine';
import { scrollView } from '../../ui/scrolling';
import { CccGame } from '../binders/extras/ccc-game';
import { NodeCollisionCheck } from './extras/collision';
import {
  ANodeReplaceCheckScript,
  ANodeReplaceCheckScript2,
  AnimationReplaceCheckScript,
} from './extras/handles';
import { itemStrip } from './extras/item-strip';
import { AListCheckScript, ANodeListCheckScript } from './extras/onto-list';
import { NodeMoveMoreChecksScript, NodeMoveScript } from './extras/plain';
import { nodeMoveToRecovery } from './extras/way-home';
import { ANodeCheckScript } from './onto-target';

/**
 * One second long; the waits in the animated cases are counted against this.
 */
const clip = { length: 1 };
/**
 * Knows the one clip `cut` and draws nothing, since only the timing of the animation matters here.
 */
const rig: Rig = { clip: (name) => (name === 'cut' ? clip : undefined), pose() {} };

// The scenes reuse the same few coordinates, so a node left over from an earlier one could take
// the touch or be hit.
beforeEach(() => stage.clear());

it('tells a drop in the order on which scenes rely', () => {
  const order: string[] = [];
  const target = box('target', 300);
  const shown = box('shown', 0, 400);
  shown.active = false;
  const item = boxWith(ANodeCheckScript, { checkNode: target, tiggerNodeArray: [shown] });
  EventMgr.onEvent_custom(kpd_Event.openBGMove, ({ open }) => order.push(`open ${open}`), {});
  EventMgr.onEvent_custom(
    kpd_Event.NormalTouchMoveCheck,
    ({ targetNode }) => {
      order.push(`hit ${targetNode.checkNode?.name}`);
      // By the time the event goes out the item and its target are already hidden and the extra
      // node is shown, so a listener sees the finished result of the hit.
      expect([item.active, target.active, shown.active]).toEqual([false, false, true]);
      // Still where it was dropped: whoever rejects the drop only has to show it again.
      expect(item.x).toBe(290);
      // Plays the scene that rejects a drop. Showing the item is enough, because the way home
      // starts after a hit too, right after this listener returns.
      item.active = true;
    },
    {},
  );
  // Ends at 290, not at the target's 300, so that the position read in the listener proves the
  // item is not snapped onto the target.
  finger([0, 0], [150, 0], [290, 0]);
  expect(order).toEqual(['open false', 'hit target', 'open true']);
  // Longer than the 0.1 seconds of the way home. The waits of 0.15 and 0.2 further down have the
  // same reason.
  play(0.15);
  expect([item.x, item.active]).toEqual([0, true]);
});

it('a tap near the edge drops nothing, though the thing leaps to the finger', () => {
  const hits = heard(kpd_Event.NormalTouchMoveCheck);
  boxWith(ANodeCheckScript, { checkNode: box('target', 130) });
  // The touch takes the anchor from 0 to 45, but it counts as still. The item is therefore put
  // back to x 0, where it was picked up, before a target is looked for, and 130 is too far away.
  finger([40, 0], [45, 5]);
  play(0.15);
  expect(hits).toHaveLength(0);
  // Moving by 30 is no longer a tap: the anchor stays at 70, which is 60 from the target, and the
  // drop counts.
  finger([40, 0], [70, 0]);
  expect(hits).toHaveLength(1);
});

it('glides home into its own parent from the layer that carried it', () => {
  // Layer and home are both offset, so a mix-up of their coordinates would show. Home lies at
  // world (-40, 0), which is (-110, -30) within the layer: the glide runs to that point, and on
  // arrival the item gets its own x of 10 back together with its parent.
  const layer = new Node('layer').set({ x: 70, y: 30 });
  stage.root.addChild(layer);
  const home = new Node('home').set({ x: -50 });
  const item = new Node('item').set({ x: 10, width: 100, height: 100 });
  stage.root
    .addChild(home)
    .addChild(item.with(ANodeCheckScript, { moveNode: layer, checkNode: box('target', -300) }));
  finger([-40, 0], [200, 200]);
  // The parent changes on arrival only; right after the release the layer still holds the item.
  expect(item.parent).toBe(layer);
  expect(item.toWorld()).toEqual({ x: 200, y: 200 });
  play(0.15);
  expect([item.parent, item.x, item.y]).toEqual([home, 10, 0]);
});

it('can be sent elsewhere, tells when it is there, and still returns from its next drag', () => {
  const shelf = box('shelf', 400);
  const item = boxWith(ANodeCheckScript, { checkNode: box('target', -300) });
  const there: (string | undefined)[] = [];
  const drag = item.get(ANodeCheckScript) as ANodeCheckScript;
  // The place is given within the shelf: (0, 50) there is (400, 50) in the world. The callback
  // must find the item already in its new parent.
  nodeMoveToRecovery(drag, item, { x: 0, y: 50 }, shelf, () => there.push(item.parent?.name));
  expect(there).toEqual([]);
  play(0.15);
  expect([there, item.toWorld()]).toEqual([['shelf'], { x: 400, y: 50 }]);
  // Being sent away does not change the remembered home, so the next miss leads back to the root
  // at (0, 0) and not to the shelf.
  finger([400, 50], [200, 300]);
  play(0.15);
  expect([item.parent, item.x, item.y]).toEqual([stage.root, 0, 0]);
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
  // A second drag that uses the same figure and the same clip, to show that the two hits do not
  // complete each other.
  boxWith(ANodeCheckScript, { ...animation, checkNode: box('other', 300, 300) }, 0, 300);
  // Counted from this hit, the first drag is due at 1.0 and the second, which hits at 0.5, at 1.5.
  // At 0.9 nothing is reported yet and the cover is up; at 1.1 only the first is done.
  finger([0, 0], [300, 0]);
  play(0.5);
  finger([0, 300], [300, 300]);
  play(0.4);
  expect([hits.length, target.active, cover.active]).toEqual([0, true, true]);
  play(0.2);
  expect([hits.length, target.active, cover.active]).toEqual([1, false, false]);
  play(0.5);
  // Both hits are complete by now, at 1.6. Playing the clip once more must not report either of
  // them again.
  spineNode.get(Skeleton)?.play('cut');
  play(1.2);
  expect(hits.map(({ targetNode }) => targetNode.checkNode?.name)).toEqual(['target', 'other']);
});

it('goes on with a copy of something that can be dragged', () => {
  const original = boxWith(ANodeCheckScript, { checkNode: box('target', 300) });
  // The copy gets its y before it joins the stage, because a drag returns to where its node lay
  // when it was bound: (0, 300) here, not the original's place.
  const copy = stage.root.addChild(original.clone().set({ y: 300 }));
  play(0.05);
  finger([0, 300], [200, 500]);
  expect([copy.x, original.x]).toEqual([200, 0]);
  play(0.15);
  expect([copy.x, copy.y]).toEqual([0, 300]);
});

describe('which drops count', () => {
  // A drop at 300 touches both boxes, so the name reported tells which one was chosen and not
  // which one was in reach.
  const near = () => box('near', 300);
  const far = () => box('far', 310);
  // Each case is a function, because the table is read before `beforeEach` runs; nodes made right
  // here would be cleared from the stage again.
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
    // No hit gives the empty string, as the hidden gate expects, and two hits would give two names
    // with a comma. The list drags have to put the target they hit into `checkNode` for this to
    // work.
    expect(hits.map(({ targetNode }) => targetNode.checkNode?.name).join()).toBe(expected);
  });
});

it('shows the picture at rest again after a miss, not after a hit', () => {
  const primaryNode = box('picture');
  const checkNode = box('target', 300);
  const handle = boxWith(ANodeReplaceCheckScript, { primaryNode, checkNode });
  expect(handle.opacity).toBe(0);
  // Start and end are sent separately so that the look while carried can be read in between.
  stage.touches.start(1, 0, 0);
  expect([handle.opacity, primaryNode.active]).toEqual([255, false]);
  stage.touches.end(1, 0, 200);
  play(0.2);
  expect([handle.opacity, primaryNode.active]).toEqual([0, true]);
  finger([0, 0], [300, 0]);
  play(0.2);
  // On its return the picture takes over the handle's `active`. The hit has hidden the handle, so
  // the picture stays hidden as well.
  expect([handle.active, primaryNode.active]).toEqual([false, false]);
});

it('keeps the end state of a handle for good, also when the scene shows it again', () => {
  const [startTouchNode, endTouchNode] = [box('rest'), hidden(box('end'))];
  const checkNode = box('target', 300);
  const handle = boxWith(ANodeReplaceCheckScript2, { startTouchNode, endTouchNode, checkNode });
  // Shows the handle again after every drop, as a scene would, and waits until it is home, since
  // the next drag starts at (0, 0) again.
  const dropAt = (x: number) => {
    finger([0, 0], [x, 0]);
    handle.active = true;
    play(0.2);
    return [startTouchNode.active, endTouchNode.active];
  };
  expect(dropAt(-300)).toEqual([true, false]);
  expect(dropAt(300)).toEqual([false, true]);
  // A miss after the hit: the first hit has set `hasEndSpine`, so coming home no longer brings
  // back the look at rest.
  expect(dropAt(-300)).toEqual([false, true]);
});

it('lets a figure follow the handle: carried, at rest after a miss, placed after a hit', () => {
  const replaceNode = box('figure', 0, 400);
  // Every name has a clip here, unlike in the shared rig, as three different animations are asked
  // for.
  const figure = replaceNode.add(Skeleton, { rig: { clip: () => clip, pose() {} } });
  const handle = boxWith(AnimationReplaceCheckScript, {
    replaceNode,
    checkNode: box('target', 300),
    startSpineName: 'rest',
    moveSpineName: 'carried',
    endSpineName: 'placed',
  });
  // The miss has to come first, because a hit ends the look at rest for good. Each round reads the
  // animation at the release and again at home: after a miss it changes only on arrival, after a
  // hit it changes at once.
  const seen = [-300, 300].flatMap((x) => {
    finger([0, 0], [x, 0]);
    const dropped = figure.animation;
    handle.active = true;
    play(0.2);
    return [dropped, figure.animation];
  });
  expect(seen).toEqual(['carried', 'rest', 'placed', 'placed']);
});

it.each<[string, (item: Node, owner: Node) => void]>([
  ['is hidden', (item) => item.set({ active: false })],
  ["loses its component's node", (_, owner) => owner.set({ active: false })],
  ['is closed', (_, owner) => owner.get(ANodeCheckScript)?.cancelTouchEvent()],
])('a drag that %s midway ends as a miss, and frees the background', (_, end) => {
  const misses: string[] = [];
  class Coat extends ANodeCheckScript {
    protected override missed({ name }: Node): void {
      misses.push(name);
    }
  }
  const [hits, pans] = [heard(kpd_Event.NormalTouchMoveCheck), heard(kpd_Event.openBGMove)];
  const item = box('item');
  // The component sits on another node than the one it drags, so that either of them can be hidden
  // alone.
  const owner = boxWith(Coat, { emitTarget: item, checkNode: box('target', 300) }, 0, 500);
  stage.touches.start(1, 0, 0);
  // Right on the target: a normal release here would be a hit, so an empty list of hits proves
  // that the drag was ended as a miss.
  stage.touches.move(1, 300, 0);
  play(0.1);
  end(item, owner);
  play(0.2);
  item.active = owner.active = true;
  // The late release belongs to a drag that is already over. It must add neither a hit nor a
  // second miss, nor free the background twice.
  stage.touches.end(1, 310, 0);
  expect([item.x, hits, misses]).toEqual([0, [], ['item']]);
  expect(pans).toEqual([{ open: false }, { open: true }]);
});

it('an item in a tray neither scrolls it nor is cancelled, and returns to its own place', () => {
  const items = ['a', 'b', 'c', 'd'].map((name) => box(name));
  const tray = scrollView('tray', { width: 300, height: 100 }, items, { kind: 'row' });
  const layer = new Node('layer');
  stage.root.addChildren(tray.node, layer);
  // Lets the row take its layout before the drags are bound, since binding remembers where an item
  // lies.
  play(0.1);
  const [, b, c] = items as [Node, Node, Node];
  CccGame.onNodeTouchCheckEvent(b, box('far', 0, 600), {}, layer);
  CccGame.onNodeTouchCheckEvent(c, box('target', -200, 200));
  finger([0, 0], [-50, 0], [-100, 0]);
  play(0.3);
  // `b` must be second again among its siblings; simply added back, it would land at the end of
  // the row.
  expect([tray.content.children, b.toWorld().x]).toEqual([items, 0]);
  // Starts sideways, the way a row is scrolled, and only then turns to the target.
  finger([100, 0], [50, 0], [0, 0], [-200, 200]);
  expect([tray.scrollX, c.active]).toEqual([0, false]);
});

it('a collision drag names its target, and leaves layer, order and looks as they belong', () => {
  const hits = heard(kpd_Event.NormalTouchMoveCheck);
  const moveNode = stage.root.addChild(new Node('layer').set({ x: 70 }));
  const [shelf, cover, atRest] = [box('shelf', 0, 500), box('cover', 0, 500), box('rest', 0, 500)];
  // Both are in reach of a drop at 300. With `isNodeArrayShow` the hidden one is passed over
  // although it comes first.
  const targets = [hidden(box('hidden', 300)), box('shown', 310)];
  const item = boxWith(NodeCollisionCheck, {
    moveNode,
    checkNodeArray: targets,
    isNodeArrayShow: true,
    parenrChangeZindexNode: shelf,
    coverZindexNodes: [cover],
    needChangeOpacity: true,
    relatedOpacityHideNodes: [atRest],
  });
  const state = () => [item.opacity, atRest.active, shelf.order, cover.order];
  stage.touches.start(1, 0, 0);
  expect(state()).toEqual([255, false, 999, 0]);
  stage.touches.end(1, -300, 0);
  play(0.2);
  expect([...state(), item.parent, item.x]).toEqual([0, true, 0, 1, stage.root, 0]);
  finger([0, 0], [300, 0]);
  // Read without waiting: the orders are reset at the release, not on arrival. The looks stay as
  // carried, because only a miss turns them back.
  expect([...state(), targets[1]?.active]).toEqual([255, false, 0, 1, false]);
  expect(hits).toEqual([{ targetNode: item, jihuoNode: targets[1] }]);
});

it.each([
  ['hides its target', false, false],
  ['with an animation and nothing to show leaves its target', true, true],
])('a plain drag stays where it hit, and %s', (_, isAnimated, targetStays) => {
  const hits = heard(kpd_Event.NormalTouchMoveCheck);
  const spineNode = isAnimated ? box('figure', 0, 400).with(Skeleton, { rig }) : undefined;
  const checkNode = hidden(box('target', 300));
  const values = { checkNode, spineNode, spineAnim: 'cut', isNeedCheckNodeActiveTrue: true };
  const item = boxWith(NodeMoveScript, values);
  // The target is still hidden, so this drop is a miss and the item goes home; the same path hits
  // once the target is shown.
  finger([0, 0], [300, 0]);
  play(0.2);
  expect([hits.length, item.x]).toEqual([0, 0]);
  checkNode.active = true;
  finger([0, 0], [300, 0]);
  // Covers the one second of the clip, after which the animated case reports its hit.
  play(1.1);
  expect([hits.length, item.x, item.active, checkNode.active]).toEqual([
    1,
    300,
    false,
    targetStays,
  ]);
});

it('a drag with callbacks passes over targets without one, and is home when it calls', () => {
  const checkNodes = [box('without', 300), box('with', 310)];
  const told: number[] = [];
  const tiggerCallBack: ((node: Node) => void)[] = [];
  // Index 0 stays empty on purpose: the first target is in reach but has no callback.
  tiggerCallBack[1] = ({ x }) => told.push(x);
  const item = boxWith(NodeMoveMoreChecksScript, { checkNodes, tiggerCallBack });
  // Moved after the component was added; the time that follows lets the drag take -20 as its home.
  item.x = -20;
  play(0.15);
  finger([0, 0], [300, 0]);
  // No time passes after the release, so the item must be put home at once, before the callback
  // reads its x.
  expect([told, ...checkNodes.map(({ active }) => active)]).toEqual([[-20], true, false]);
});

it('an icon of the strip goes onto its own spots only, and shows the result of that spot', () => {
  const [right, wrong] = [heard(kpd_Event.itemIconTouchTrue), heard(kpd_Event.itemIconTouchFalse)];
  const strip = itemStrip(0);
  const { content } = strip;
  stage.root.addChild(strip.node);
  const [spots, results] = [box('spots', 0, 300), box('results')];
  for (const x of [-200, 200]) box('spot', x, 0, spots);
  for (const x of [-200, 200]) hidden(box('result', x, 300, results));
  const items = ['帽子', '鞋'].map((name) => ({ name, url: name, bandleName: 'Level' }));
  strip.setIconListData(items, [spots, box('floor', 0, -300)], [results, box('shoes', 0, -300)]);
  // The entries are shuffled, so the hat is found by its index in the scene's list, and its place
  // is read from the stage.
  const hat = content.children.find((cell) => cell.child('icon').touchIndex === 0) as Node;
  play(0.05);
  const { x } = hat.toWorld();
  // The floor is the spot of the shoes. For the hat it is a miss, although a spot lies there.
  finger([x, 0], [0, -300]);
  play(0.2);
  expect([right.length, wrong.length]).toEqual([0, 1]);
  // The second spot of the group, at 0 + 200 and 300 + 0, so the second result must appear and the
  // first stay hidden.
  finger([x, 0], [200, 300]);
  play(0.15);
  expect([right.length, hat.active, hat.child('icon').x]).toEqual([1, false, 0]);
  expect(results.children.map(({ active }) => active)).toEqual([false, true]);
});

function hidden(node: Node): Node {
  node.active = false;
  return node;
}
