/*
 * Checks where speech bubbles settle, when they move and how long they stay. `people` puts bare
 * faces on the screen and gives each a bubble; a test then lets one speak, moves faces or the
 * screen, and lets time run with `play`. Several judge the outcome by `flawsInSight`, whose list
 * is empty when no fault is found. Bubbles react over time, so the order of moves, `play` calls
 * and measurements is part of each test.
 */
import { beforeEach, expect, it } from 'vitest';
import { play } from '../../tests/kit-fixture';
import { flawsInSight } from '../dev/staging';
import { Mask, middleOf, Node, type Rig, Skeleton, seeded, stage } from '../engine';
import { HERO } from '../people/cast';
import { person } from '../people/person';
import { labelOf } from './build';
import { Panning } from './panning';
import { AboveBubbles, SpeechBubble, showQiPao, speechBubbles } from './speech-bubble';

/**
 * Gives a node a face to keep free, 100 by 100 around its own place, without any figure to
 * animate.
 */
const FACE_ONLY: Rig = {
  clip: () => undefined,
  pose() {},
  faces: () => [{ x: -50, y: -50, width: 100, height: 100 }],
};
const SHORT = '滚！';
const LONG = '这身衣服也是林家买的，给我脱下来！从今天起，你我恩断义绝，再也不要回来。';

let screen: Node;
beforeEach(() => {
  stage.clear();
  stage.resize(390, 844);
  screen = stage.root.addChild(new Node('screen'));
});

/**
 * Bubbles come in the order of the heads, so `bubbles[0]` speaks for `heads[0]`. The casts promise
 * two of each; a test with one head must not touch the second.
 */
function people(...places: [x: number, y: number][]) {
  const heads = places.map(([x, y], index) =>
    screen.addChild(new Node(`head${index}`).set({ x, y }).with(Skeleton, { rig: FACE_ONLY })),
  );
  const group = screen.addChild(speechBubbles(...heads));
  const bubbles = group.children.map((node) => node.get(SpeechBubble));
  return { heads: heads as [Node, Node], group, bubbles: bubbles as [SpeechBubble, SpeechBubble] };
}

it('shows a line for three seconds, and drops what was to follow it when the next one takes its place', () => {
  const { group } = people([0, 0]);
  const bubble = group.child('qiPao_0');
  const label = labelOf(bubble.child('str'));
  const done: string[] = [];
  const say = (str: string) => showQiPao('', group, { str, qiPaoPos: 0 }, () => done.push(str));

  say(SHORT);
  play(1);
  say(LONG);
  // By now 4.1 seconds have passed since the short line, so its callback would have run if it had
  // not been dropped. The long line, counted from its own start, is still shown.
  play(3.1);
  expect([label.text, bubble.active, done]).toEqual([LONG, true, []]);
  play(0.2);
  expect([bubble.active, done]).toEqual([false, [LONG]]);
});

it('takes the size of its line, above the speaker', () => {
  const [bubble] = people([0, 0]).bubbles;
  bubble.say(SHORT);
  const small = bubble.worldBox();
  expect(small.width).toBeLessThan(130);
  expect(small.y).toBeGreaterThan(50);
  bubble.say(LONG);
  expect(bubble.worldBox().height).toBeGreaterThan(2 * small.height);
});

// The fixed seed makes a failing turn repeatable. Heads lie within 280 units of the middle
// sideways and 600 up or down, and the second line runs through lengths from 1 to 30 characters.
it('finds room in any crowd of five, with two speaking at once', () => {
  const random = seeded(1);
  for (let turn = 0; turn < 200; turn++) {
    screen.destroyChildren();
    const place = (): [number, number] => [(random() - 0.5) * 560, (random() - 0.5) * 1200];
    const { bubbles } = people(place(), place(), place(), place(), place());
    bubbles[0].say(LONG);
    bubbles[1].say(LONG.slice(0, 1 + (turn % 30)));
    expect(flawsInSight(), `turn ${turn}`).toEqual([]);
  }
});

it('follows its speaker while it grows, and makes way for a face', () => {
  const { heads, bubbles } = people([-200, 0], [200, -400]);
  bubbles[0].say(SHORT);
  heads[0].x = 100;
  play(0.2);
  expect(Math.abs(bubbles[0].node.toWorld().x - 100)).toBeLessThan(60);
  // Puts the other face right under the bubble. The flaw has to show up at once, before any time
  // passes, which proves that the empty list further down means something.
  heads[1].set(middleOf(bubbles[0].worldBox()));
  expect(flawsInSight()).toEqual([expect.stringContaining('covers the face of "head1"')]);
  play(0.4);
  expect(flawsInSight()).toEqual([]);
});

it('is placed for where its speaker is going, and stays there', () => {
  const walker = screen.addChild(person('walker', HERO, { x: 200, y: -300 }));
  const [bubble] = screen.addChild(speechBubbles(walker)).children;
  const speech = bubble?.get(SpeechBubble) as SpeechBubble;
  speech.say(SHORT);
  walker.walkTo(-180);
  // Measured while the walk has hardly begun: from here on the box must stay the same for three
  // seconds, so it has to suit the end of the walk already.
  play(0.05);
  const place = speech.worldBox();
  for (let tenth = 0; tenth < 30; tenth++) {
    play(0.1);
    expect(speech.worldBox()).toEqual(place);
  }
  expect(flawsInSight()).toEqual([]);
  expect(Math.abs(middleOf(place).x - walker.x)).toBeLessThan(150);
});

// The second face spans 40 to 140 in height, right above the speaker's, and others stand left,
// right and below. The limit of 250 keeps the bubble from fleeing far up, for a long line and for
// one of 11 characters.
it('stays near a speaker with somebody on his head, though the tail has to cross that face', () => {
  const [bubble] = people([0, 0], [0, 90], [-150, 0], [150, 0], [0, -150]).bubbles;
  for (const line of [LONG, LONG.slice(0, 11)]) {
    bubble.say(line);
    expect(bubble.worldBox().y).toBeLessThan(250);
  }
});

it('stays while it is read, though its speaker leaves and others pass by, unless a face stops beneath it', () => {
  const { heads, bubbles } = people([0, 0], [-500, 150]);
  const [bubble] = bubbles;
  bubble.say(LONG);
  play(0.5);
  const place = bubble.worldBox();
  heads[0].set({ x: 200, y: -450 });
  // The other face goes from -500 to 500 in steps of 100, at the height of 150, and never rests
  // for longer than a tenth of a second.
  for (let tenth = 0; tenth < 10; tenth++) {
    heads[1].x += 100;
    play(0.1);
    expect(bubble.worldBox()).toEqual(place);
  }
  // Now it stays, and the bubble has 0.4 seconds to move off it.
  heads[1].set(middleOf(place));
  play(0.4);
  expect(flawsInSight()).toEqual([]);
});

it('no longer moves when it has been read', () => {
  const { heads, bubbles } = people([0, 0], [-500, 150]);
  bubbles[0].say(LONG);
  play(2.9);
  const place = bubbles[0].worldBox();
  heads[1].set(middleOf(place));
  // This makes 3.18 seconds in all, still before the bubble goes, so the test sees one that is
  // shown and yet keeps its place.
  play(0.28);
  expect(bubbles[0].node.active).toBe(true);
  expect(bubbles[0].worldBox()).toEqual(place);
});

it('makes way for nobody who stands beneath its popup', () => {
  const spoken = () => {
    const [bubble] = people([0, 0]).bubbles;
    bubble.say(SHORT);
    return bubble.worldBox();
  };
  const alone = spoken();
  // The first bubble has to go, as the same place is now measured again, this time with a face
  // exactly where it was.
  screen.destroyChildren();
  const { x, y } = middleOf(alone);
  people([x, y]);
  // `people` adds to `screen`, so the second speaker stands inside the popup while the face stays
  // outside, beneath it. `beforeEach` sets `screen` anew for the next test.
  screen = screen.addChild(new Node('popup')).addChild(new Node('result'));
  expect(spoken()).toEqual(alone);
});

it('takes another shape where the window has become too narrow for the old one', () => {
  const { heads, bubbles } = people([115, 250], [-95, 270]);
  const title = screen.addChild(new Node('title').set({ y: 490, width: 555, height: 140 }));
  title.with(AboveBubbles);
  for (const line of ['老公，你真是越来越聪明了！', '看以后谁还敢说你笨！']) {
    // The bubble takes its shape in the wide window first; the resize below then comes while it is
    // shown.
    stage.resize(500, 701);
    bubbles[0].say(line);
    play(0.5);
    stage.resize(390, 844);
    play(0.5);
    const { x, y, width } = bubbles[0].worldBox();
    expect(flawsInSight()).toEqual([]);
    expect(x + width, line).toBeLessThanOrEqual(stage.visibleWidth / 2);
    expect(y, line).toBeGreaterThan(heads[0].y - 200);
  }
});

it('stays with a speaker who is out of view on a map', () => {
  screen.with(Panning).set({ scale: 1.2 });
  const [bubble] = people([900, 0]).bubbles;
  bubble.say(LONG);
  // The speaker stands at 900 × 1.2 = 1080, far beyond the right edge. The bubble stays out there
  // with him, and this doesn't count as a flaw.
  expect(bubble.worldBox().x).toBeGreaterThan(600);
  expect(flawsInSight()).toEqual([]);
  // Brings the speaker to 1080 - 850 = 230, into view. Now his bubble has to fit the screen, but
  // it needs a moment to follow.
  screen.x = -850;
  expect(flawsInSight()).toEqual([expect.stringContaining('leaves the screen')]);
  play(0.2);
  expect(flawsInSight()).toEqual([]);
});

it('keeps inside a mask that is narrower than the screen', () => {
  screen.set({ width: 400, height: 1000 }).with(Mask);
  const [bubble] = people([140, 0]).bubbles;
  bubble.say(LONG);
  const { x, width } = bubble.worldBox();
  // The mask reaches from -200 to 200; the larger of the two values checks both sides at once.
  expect(Math.max(-x, x + width)).toBeLessThanOrEqual(200);
});
