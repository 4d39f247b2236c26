/*
 * Plays short scenes with real people on the real stage and looks at the outcome: where they
 * stand, how high their bones are and which pictures are drawn. Time moves only when a test calls
 * `pass`, so each expectation belongs to a known moment. The helpers `shown` and `heightOf` ask
 * the rig for the current clip and time, and so see what would be drawn.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { middleOf, type Script, ScriptRun, type Skeleton, stage } from '../engine';
import { HERO, MOTHER, WIFE } from './family';
import type { Movement } from './movement';
import { cry, idle, kneel, lieOn, sitOn, sitUp, talk } from './movements/basics';
import { film, slap, struck } from './movements/quarrels';
import { person } from './person';
import { blanket } from './wardrobe/accessories';
import { bandagedFoot, scissors } from './wardrobe/basics';
import { coat } from './wardrobe/modern';

// The stage is shared by all tests, so people left over from one would go on acting in the next.
beforeEach(() => stage.root.destroyChildren());

function pass(seconds: number): void {
  // Steps of a fiftieth of a second: 1.4 seconds are 70 steps. Rounding keeps an inexact product
  // from adding or losing one.
  for (let i = Math.round(seconds * 50); i > 0; i--) stage.step(0.02);
}

/** The names of the pictures that show, each with its tint. */
function shown({ skeleton }: { skeleton: Skeleton }): string[] {
  const parts: string[] = [];
  // Each picture goes in twice, without its path: as 'trunk' and as 'trunk #aa3333'. Tests can
  // then ask for the picture alone or for its colour, too.
  skeleton.rig.pose(skeleton.clip, skeleton.time, skeleton.skin, ({ name }, tint) =>
    parts.push(name.replace(/.*\//, ''), `${name.replace(/.*\//, '')} #${tint.toString(16)}`),
  );
  return parts;
}

const heightOf = ({ skeleton }: { skeleton: Skeleton }, bone: string) =>
  skeleton.rig.bone?.(bone, skeleton.clip, skeleton.time, '')?.ty ?? Number.NaN;

it('plays a scene in order: walks up, strikes at the impact, and each goes back to what he did', () => {
  const hero = stage.root.addChild(person('hero', HERO, { x: 0 })).loop(cry);
  const mother = stage.root.addChild(person('mother', MOTHER, { x: 360 }));
  const told: string[] = [];
  new ScriptRun(
    (function* (): Script {
      yield mother.walkUpTo(hero);
      told.push('arrived');
      // Not yielded, so the script goes on at once and can wait for the impact inside the slap.
      mother.play(slap);
      yield mother.moment('impact');
      told.push('impact');
      yield hero.play(struck);
      told.push('over');
    })(),
  );
  // The way from 360 to 150 takes a second at 210 units a second. Then 0.4 seconds of the slap
  // have passed, short of its impact at 0.5.
  pass(1.4);
  expect(told).toEqual(['arrived']);
  expect([mother.x, mother.scaleX]).toEqual([150, -1]);
  pass(0.3);
  expect(told).toEqual(['arrived', 'impact']);
  // The impact started struck, which lasts 1.3 seconds, so it has ended by now.
  pass(1.4);
  expect(told).toContain('over');
  expect([hero.skeleton.clip, mother.skeleton.clip]).toEqual([cry, idle]);
});

it('glides into a stance, keeps it for gestures, and stands up to walk', () => {
  const hero = stage.root.addChild(person('hero', HERO));
  pass(0.1);
  hero.play(kneel);
  pass(0.2);
  // Between the 106 of standing and the 56 of kneeling: 0.2 seconds in, the body is still on its
  // way down.
  expect(heightOf(hero, 'chest')).toBeGreaterThan(65);
  expect(heightOf(hero, 'chest')).toBeLessThan(100);
  pass(1);
  hero.play(talk);
  pass(1);
  expect(heightOf(hero, 'chest')).toBeCloseTo(56);
  hero.walkTo(100);
  pass(1);
  expect(heightOf(hero, 'chest')).toBeCloseTo(106);
});

it('sits and lies at the given height, whatever the size, and sits up on the same bed', () => {
  for (const age of ['grown', 'child'] as const) {
    const sitter = stage.root.addChild(person('sitter', { ...HERO, age })).starts(sitOn(90));
    expect(heightOf(sitter, 'chest') - 90).toBeGreaterThan(0);
    expect(heightOf(sitter, 'chest') - 90).toBeLessThan(15);
    // `starts` sets the stance without a glide, and sitUp has to take over the height of 70 from
    // it.
    sitter.starts(lieOn(70)).wear(blanket()).play(sitUp);
    pass(1);
    expect(heightOf(sitter, 'foot')).toBeGreaterThan(70);
    expect(shown(sitter)).toContain('blanket');
    // Nothing takes the blanket off; it is no longer drawn because the person has left the bed.
    sitter.walkTo(200);
    pass(0.5);
    expect(shown(sitter)).not.toContain('blanket');
  }
});

it('changes clothes, mood and what the hand holds without disturbing the movement', () => {
  const hero = stage.root.addChild(person('hero', HERO)).loop(film);
  pass(0.5);
  expect(shown(hero)).toContain('phone');
  const bandage = bandagedFoot();
  hero.wear(coat('#a33'), bandage).hold(scissors()).mood('angry');
  expect(shown(hero)).toEqual(
    expect.arrayContaining(['trunk #aa3333', 'bandage', 'scissors', 'vein']),
  );
  // Filtering shows that neither picture is there. A negated `arrayContaining` would pass with
  // just one of them missing.
  expect(shown(hero).filter((part) => ['phone', 'placket'].includes(part))).toEqual([]);
  // Takes off by slot and by garment. The garment is compared by identity, which is why the test
  // keeps the bandage in a constant.
  hero.takeOff('over', 'feet', bandage);
  expect(shown(hero)).toEqual(expect.arrayContaining(['trunk #a9d0f0', 'placket']));
  expect(shown(hero).filter((part) => ['shoe', 'bandage'].includes(part))).toEqual([]);
  // Still 0.5: changing the look must not restart the clip.
  expect(hero.skeleton.time).toBeCloseTo(0.5);
});

it("shows a movement's own mood until the scene asks for another, and speaks for as long as told", () => {
  // The mood set before the movement gives way to the movement's own; the one set during it,
  // below, wins.
  const wife = stage.root.addChild(person('wife', WIFE)).mood('angry').loop(cry);
  expect(shown(wife)).toContain('tears');
  expect(shown(wife.mood('neutral').speak(1))).not.toContain('tears');
  const talks = () =>
    Array.from({ length: 10 }, () => {
      pass(0.1);
      return shown(wife).includes('talkMouth');
    });
  // Over the one second of speech the mouth must be seen both open and shut. In the second after
  // it, it stays shut.
  expect(new Set(talks())).toEqual(new Set([true, false]));
  expect(talks()).not.toContain(true);
});

it('carries somebody with both faces free, and puts her down where he has walked', () => {
  const hero = stage.root.addChild(person('hero', HERO));
  const wife = stage.root.addChild(person('wife', WIFE, { x: 100 }));
  hero.carry(wife).walkTo(-200, -50);
  pass(2);
  const [his, hers] = hero.skeleton.rig.faces?.(hero.skeleton.clip, 0, '') ?? [];
  // A head's width apart.
  expect(his && hers && middleOf(hers).x - middleOf(his).x).toBeGreaterThan(116);
  expect(wife.active).toBe(false);
  hero.putDown();
  // He has walked left to -200 and faces that way, so a step ahead is -200 - 130 = -330. She turns
  // to him, hence the scale of 1.
  expect(wife).toMatchObject({ active: true, x: -330, y: -50, scaleX: 1 });
  expect(heightOf(wife, 'chest')).toBeCloseTo(106);
});

it('is touched where he is drawn, in any pose and size, and not in the air around', () => {
  const reachOut: Movement = { length: 1, keys: { 0: { far: [100, -14] } } };
  for (const age of ['grown', 'child'] as const) {
    const he = stage.root.addChild(person('he', { ...HERO, age }, { x: 50, scale: 1.2 }));
    he.face('left').loop(reachOut);
    const placeOf = (bone: string) => {
      const { tx = 0, ty = 0 } = he.skeleton.bone(bone) ?? {};
      // The bone is in his own space. `toWorld` applies the place, the scale of 1.2 and the
      // mirroring, which `isAt` has to undo.
      return he.toWorld(tx, ty);
    };
    for (const bone of ['head', 'hand', 'farHand', 'foot', 'farFoot']) {
      const { x, y } = placeOf(bone);
      expect(he.isAt(x, y), bone).toBe(true);
    }
    // Below the outstretched hand, at the height of the feet, there is nothing of him.
    const palm = placeOf('farHand');
    expect(he.isAt(palm.x, placeOf('foot').y)).toBe(false);
    const crown = he.toWorld(0, he.height - 20);
    expect(he.isAt(crown.x, crown.y)).toBe(true);
    he.starts(lieOn(40));
    // The same point, where the head was while he stood, is empty once he lies.
    expect(he.isAt(crown.x, crown.y)).toBe(false);
  }
});

it('gives a silhouette a life of its own', () => {
  const hero = stage.root.addChild(person('hero', HERO)).starts(kneel);
  const shape = stage.root.addChild(hero.silhouette('shape'));
  // Both changes come after the copy was made, so the shape must keep its old clothes and go on
  // kneeling.
  hero.wear(coat('#a33')).walkTo(100);
  pass(1);
  expect([shape.skeleton.silhouette, hero.skeleton.silhouette]).toEqual([true, false]);
  expect(shown(shape)).not.toContain('coatTails');
  expect(heightOf(shape, 'chest')).toBeCloseTo(56);
});

it("plays a scene's own names and skins, and reports wrong ones", () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const look = { ...HERO, skins: { 大衣: { wears: [coat('#a33')] } } };
  const hero = stage.root.addChild(person('hero', look, {}, { 跪下: kneel }));
  hero.skeleton.skin = '大衣';
  hero.skeleton.animation = '跪下';
  expect(shown(hero)).toContain('coatTails');
  expect(heightOf(hero, 'chest')).toBeCloseTo(56);
  expect(error).not.toHaveBeenCalled();
  // Neither this skin nor the animation below was given to the person, and each is reported once.
  hero.skeleton.skin = '大一';
  // @ts-expect-error: the compiler finds this one, too.
  hero.play('跪');
  expect(error).toHaveBeenCalledTimes(2);
});
