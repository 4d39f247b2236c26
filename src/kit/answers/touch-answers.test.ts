/*
 * Plays touches on a small room and checks how `TouchAnswers` reacts. A test builds its scene with
 * `room`, taps or drags with `finger`, then asks `stirred` who moves or looks for a mark: `叉` for
 * a refused drop, `way` for an arrow. `stirred` itself lets 0.05 seconds pass, so it comes soon
 * after the touch, and a longer `play` ends one answer before the next touch.
 */
import { beforeEach, expect, it } from 'vitest';
import { finger, play } from '../../../tests/kit-fixture';
import { ui } from '../../core/pictures';
import { Blocker, Node, type Skeleton, stage } from '../../engine';
import { HERO, MOTHER } from '../../people/family';
import { held, inFarHand } from '../../people/look';
import { person } from '../../people/person';
import { sceneSet } from '../../props/set';
import { picture } from '../../ui/build';
import { Panning } from '../../ui/panning';
import { ANodeCheckScript } from '../drag/onto-target';
import { mapView } from '../map/map-view';
import { ANodeDirectionMoveScript, SwipeDirection } from '../swipe/swipe';
import { ANodeClickScript } from '../tap/tap';
import { remark } from './remark';
import { TouchAnswers } from './touch-answers';
import { Decoy } from './vain-drop';

let said: string[];
/**
 * The scene reads it anew at each touch, so a test can begin a line halfway.
 */
let spoken: Node | undefined;

beforeEach(() => {
  // The stage is shared, and an enabled `TouchAnswers` witnesses all its touches, so the last
  // scene has to go first.
  stage.clear();
  said = [];
  spoken = undefined;
});

/** A lamp at the left, a man in the middle, his mother at the right, and a key that fits the lock. */
function room() {
  const set = sceneSet('room', ui.white);
  set.set({ width: 1000, height: 1334 }).backdrop.set({ width: 1000, height: 1334 });
  const square = (name: string) => picture(name, ui.white, { width: 100, height: 100 });
  // Places count from the upper left corner, but fingers from the middle with y upwards: 100, 667
  // is tapped at -400, 0, and the key's 300, 1200 at -200, -533.
  const lamp = set.put(square('lamp').set({ angle: 10 }), 100, 667);
  const man = set.stand(person('man', HERO), 500, 837);
  const mother = set.stand(person('mother', MOTHER), 800, 837);
  const lock = set.put(square('lock'), 100, 1200);
  const key = set.put(square('key'), 300, 1200);
  key.with(ANodeCheckScript, { checkNode: lock });
  const scene = new Node('scene').addChildren(set);
  scene.add(TouchAnswers, {
    say: ({ str }) => said.push(str),
    spokenLine: () => spoken,
  });
  stage.root.addChild(scene);
  play(0.1);
  return { set, lamp, man, mother, lock, key, scene };
}

/** Who moves or rocks within the next moment. */
function stirred({ lamp, man, mother, key }: ReturnType<typeof room>): string[] {
  // An answer shows only once time has passed.
  play(0.05);
  const acts = ({ skeleton }: { skeleton: Skeleton }) => skeleton.overlay !== undefined;
  // Things come before people, whoever moved first. The lamp rests at 10 degrees, so for it 10
  // means still.
  return [
    ...[lamp, key].filter(({ angle, name }) => angle !== (name === 'lamp' ? 10 : 0)),
    ...[man, mother].filter(acts),
  ].map(({ name }) => name);
}

it('answers a touch without a rule, and leaves everything as it was', () => {
  const scene = room();
  const at = (x: number, y: number): [number, number] => [x, y];
  finger(at(-400, 0));
  expect(stirred(scene)).toEqual(['lamp']);
  // Without this pause the lamp would still be rocking and be counted with the next answer.
  play(1);
  expect(scene.lamp.angle).toBeCloseTo(10);
  finger(at(0, 0));
  expect(stirred(scene)).toEqual(['man']);
  play(1);
  // He can't be dragged.
  finger(at(0, 0), at(0, 300));
  expect(stirred(scene)).toEqual(['man']);
  play(1);
  // Only picked up and put down again.
  finger(at(-200, -533));
  expect(stirred(scene)).toEqual(['key']);
  play(1);
  // Dropped before his mother.
  finger(at(-200, -533), at(300, 0));
  // The key stays still: it rocks only if nobody there minds the drop.
  expect(stirred(scene)).toEqual(['mother']);
  play(1);
  expect([scene.key.x, scene.key.y, scene.key.angle]).toEqual([-200, -533, 0]);
});

it('takes what somebody holds out for a part of him', () => {
  const scene = room();
  // Beside his body there is only the backdrop, until a full hand is within 80 units of the
  // finger.
  finger([120, 0]);
  expect(stirred(scene)).toEqual([]);
  scene.man.hold(inFarHand(held(ui.white)));
  play(1);
  finger([120, 0]);
  expect(stirred(scene)).toEqual(['man']);
});

it('rocks what nobody takes, and the silhouette that it was dropped on, though people stand near', () => {
  const scene = room();
  // With the man hidden, the figure under the drop is his silhouette. It goes before his mother,
  // who is near enough to mind, but it can only shake, so the key rocks too.
  const shadow = scene.man.silhouette('shadow');
  scene.set.addChild(shadow);
  scene.man.active = false;
  finger([-200, -533], [0, 0]);
  expect([stirred(scene), shadow.angle !== 0]).toEqual([['key'], true]);
  expect(scene.set.find('叉')).toBeDefined();
  // The cross lasts 0.2 + 0.7 + 0.2 = 1.1 seconds.
  play(1.2);
  scene.mother.active = false;
  finger([-200, -533], [300, 0]);
  expect(stirred(scene)).toEqual(['key']);
  play(1);
  expect([scene.key.x, scene.key.angle]).toEqual([-200, 0]);
  // Nothing is there that could be meant.
  expect(scene.set.find('叉')).toBeUndefined();
});

it('shows the place of what was dropped just beside it, in place of a refusal', () => {
  const scene = room();
  // Dropped at -450, the small key ends at -460, clear of the lock, whose upper edge is at -483.
  // At 100 units it would reach down to -500 and overlap it. The finger is 33 units off, within
  // the 45 that count as a near miss.
  scene.key.set({ width: 20, height: 20 });
  const marks = () => [scene.set.find('叉'), scene.scene.find('way')].map((mark) => !!mark);
  finger([-200, -533], [-400, -450]);
  expect([marks(), stirred(scene)]).toEqual([[false, true], ['key']]);
  // The arrow lasts 2.02 seconds, of which `stirred` has already played 0.05.
  play(2);
  finger([-200, -533], [-400, 0]);
  expect(marks()).toEqual([true, false]);
  play(2);
  // Something painted there has a word of its own.
  const vase = remark(scene.set.area('vase', 0, 1050, 200, 90), { str: '花瓶', qiPaoPos: 0 });
  finger([-200, -533], [-400, -450]);
  expect(marks()).toEqual([true, false]);
  vase.destroy();
  play(2);
  // It would only refuse.
  scene.lock.add(Decoy);
  // The same near miss as before, but a decoy gets no arrow, and on the bare backdrop there is
  // nothing to cross out.
  finger([-200, -533], [-400, -450]);
  expect(marks()).toEqual([false, false]);
});

it('is silent where a rule answers, on the backdrop, and while touches are kept off', () => {
  const scene = room();
  finger([-200, -533], [-400, -533]);
  expect([scene.lock.active, stirred(scene)]).toEqual([false, []]);
  finger([200, 300]);
  expect(stirred(scene)).toEqual([]);
  // What is painted there has a rule, if not for taps.
  scene.set.area('crack', 650, 317, 100, 100);
  // A node without components or children marks the spot as meant. It can't rock, so the nearest
  // person looks: the mother is 100 units to the side, the man 200.
  finger([200, 300]);
  expect(stirred(scene)).toEqual(['mother']);
  play(1);
  // A drag that moves nothing is answered where it began, so the man at its end stays still.
  finger([200, 300], [0, 0]);
  expect(stirred(scene)).toEqual(['mother']);
  play(1);
  scene.scene.addChild(new Node('block').with(Blocker));
  // The blocker takes the tap, and while a line is spoken that rocks the line instead of the man
  // under the finger.
  spoken = scene.scene.addChild(new Node('bubble').set({ width: 100, height: 40 }));
  finger([0, 0]);
  expect(stirred(scene)).toEqual([]);
  // Who speaks doesn't want to be disturbed.
  expect(spoken.angle).not.toBe(0);
  scene.scene.child('block').destroy();
  scene.lamp.add(ANodeClickScript);
  play(0.1);
  finger([-400, 0]);
  expect(stirred(scene)).toEqual([]);
});

it('shows which way an area wants to be swiped, until it was', () => {
  const { set, scene } = room();
  const area = set.area('curtain', 650, 317, 100, 100);
  area.with(ANodeDirectionMoveScript, { directIndex: SwipeDirection.LEFT });
  const arrow = () => scene.children.find(({ name }) => name === 'way');
  finger([200, 300]);
  play(0.05);
  expect(arrow()?.angle).toBe(180);
  finger([200, 300], [100, 300]);
  // The arrow goes in its own update, once it finds that its area is no longer shown.
  play(0.05);
  expect([area.active, arrow()]).toEqual([false, undefined]);
});

it('on a map a pan and a find get no answer', () => {
  const scene = room();
  let finds = true;
  const view = mapView(scene.set, { height: 1334 }, { onTap: () => finds });
  scene.scene.addChild(view.window);
  play(0.1);
  // 60 units are more than the 24 that a tap may slip, and a map that follows the finger has
  // answered already.
  finger([0, 0], [60, 0]);
  finger([0, 0]);
  expect(stirred(scene)).toEqual([]);
  finds = false;
  finger([0, 0]);
  expect(stirred(scene)).toEqual(['man']);
});

it('shows that what lies in a strip below the scene can be dragged out of it', () => {
  const { scene, key } = room();
  const cell = picture('cell', ui.white, { x: 200, y: -600, width: 100, height: 100 });
  // It hangs in the scene and not in the set, so it is no thing of the room and is answered as
  // something to drag.
  scene.addChild(cell.with(ANodeCheckScript, { checkNode: key }));
  play(0.05);
  finger([200, -600]);
  const arrow = scene.child('way');
  // The arrow is there at once, while the rocking needs time to pass. It starts half its stroke
  // below the cell's upper edge: -550 - 28 = -578, still above the middle at -600.
  expect([cell.angle !== 0, arrow.angle, arrow.y > cell.y]).toEqual([false, 90, true]);
  play(0.05);
  expect(cell.angle).not.toBe(0);
});

it('has a remark said at each tap, but never into a line', () => {
  const { lamp, set, scene } = room();
  const words = (str: string) => ({ str, qiPaoPos: 0 });
  remark(lamp, words('亮着呢'), words('别碰'));
  remark(set.area('carpet', 0, 0, 900, 300), words('地毯'));
  finger([-400, 0]);
  finger([-400, 0]);
  finger([0, 500]);
  // The key is held to the lamp.
  finger([-200, -533], [-400, 0]);
  spoken = scene.addChild(new Node('bubble').set({ width: 100, height: 40 }));
  finger([-400, 0]);
  expect(said).toEqual(['亮着呢', '别碰', '地毯', '亮着呢']);
});

it('answers on a map, but not where the scene itself plays with the finger', () => {
  const scene = room();
  scene.scene.add(Panning);
  // The scene now takes the touch, but with `Panning` it counts as mere ground, so the lamp still
  // answers.
  scene.scene.onTouch('start', () => {});
  finger([-400, 0]);
  expect(stirred(scene)).toEqual(['lamp']);
  play(1);
  // Now the set takes it, and nothing on it marks it as ground, so the touch is left to its
  // listener.
  scene.set.onTouch('start', () => {});
  finger([-400, 0]);
  expect(stirred(scene)).toEqual([]);
});
