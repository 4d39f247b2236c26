/*
 * Drives a map behind its window with simulated fingers, wheel turns and screen sizes, and checks
 * where it lies, how large it is and which taps it passes on. Most tests open the same map, whose
 * height just fills the window at a scale of 1280 / 1000 = 1.28. That leaves it (2560 - 720) / 2 =
 * 920 units to either side and none up or down. Time passes only through the play and step calls,
 * on which drags, edges and taps depend.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { box, finger, heard, play } from '../../../tests/kit-fixture';
import { kpd_Event } from '../../core/events';
import { Blocker, Node, type Point, stage } from '../../engine';
import { ANodeCheckScript } from '../drag/onto-target';
import { ANodeClickScript } from '../tap/tap';
import { type MapOptions, MapView, mapView } from './map-view';

const { touches } = stage;
let taps: Point[] = [];

beforeEach(() => {
  stage.clear();
  taps = [];
});

/** A map of 2000 × 1000 in a window of 720 × 1280. */
function open(options: MapOptions = {}): Node {
  const map = new Node('map').set({ width: 2000, height: 1000 });
  // The new length is above 0, so each tap counts as answered. Options that follow may replace
  // this handler.
  const onTap = (point: Point) => taps.push(point) > 0;
  stage.root.addChild(mapView(map, { width: 720, height: 1280 }, { onTap, ...options }).window);
  return map;
}

/** Two fingers go through these distances. */
function pinch(...distances: number[]): void {
  // The first finger stays at 0, so the other one's x is the distance. A pinch is measured from
  // the first move, not from the 20 units here.
  touches.start(1, 0, 0);
  touches.start(2, 20, 0);
  for (const distance of distances) {
    touches.move(2, distance, 0);
    play(0.3);
  }
  // Ends the pinch, so that the next call measures from its own first distance.
  touches.cancelAll();
}

describe('a pinch', () => {
  // Half of the change counts: from 100 to 200 gives 1.28 × 1.5 = 1.92. From 50 to 350 would give
  // 5.12 and is held at 3, and 200 to 100 is held at 1.28. A distance of 0 can't be divided by, so
  // the pinch begins at the next one.
  it.each<[number[], number]>([
    [[100, 200], 1.92],
    [[50, 350], 3],
    [[200, 100], 1.28],
    [[0, 100], 1.28],
    [[0, 100, 200], 1.92],
  ])('through the distances %j gives the scale %d', (distances, scale) => {
    const map = open();
    pinch(...distances);
    expect(map.scale).toBeCloseTo(scale);
  });

  it.each([
    [true, 920],
    [false, 1560],
  ])('goes on from the last one; with boundsPinch %s it leaves the map at %d', (boundsPinch, x) => {
    const map = open({ boundsPinch });
    pinch(100, 200);
    // Pans to the edge at a scale of 1.92, which is (3840 - 720) / 2 = 1560. Back at 1.28 the edge
    // is at 920, and only boundsPinch pulls the map there.
    finger([0, 0], [3000, 0]);
    pinch(300, 100);
    expect(map.scale).toBeCloseTo(1.28);
    expect(map.x).toBeCloseTo(x);
  });
});

it('a finger pans as far as the edges, also from a thing in the map', () => {
  const map = open();
  map.addChild(box('thing').with(ANodeClickScript));
  finger([0, 0], [100, 50]);
  expect(map).toMatchObject({ x: 100, y: 0 });
  finger([0, 0], [-2000, 0]);
  expect(map.x).toBe(-920);
});

it('lies still under a thing that is dragged, until that is held at an edge', () => {
  const map = open();
  const thing = box('thing', 0, 0, map);
  thing.with(ANodeCheckScript, { checkNode: box('far away', 900, 900) });
  touches.start(1, 0, 0);
  // The edge zone begins at 360 - 56 = 304, so 300 is still outside it and 350 inside.
  touches.move(1, 300, 0);
  play(0.3);
  expect(map.x).toBe(0);
  touches.move(1, 350, 0);
  // There is time to drop it there.
  play(0.7);
  expect(map.x).toBe(0);
  // Makes 1.4 s at the edge, of which the map moves for about the last 0.6 s, at 420 units a
  // second.
  play(0.7);
  expect(map.x).toBeLessThan(-200);
  expect(thing.toWorld().x).toBeCloseTo(350);
  touches.end(1, 350, 0);
  play(0.5);
  expect([thing.x, thing.y]).toEqual([0, 0]);
});

it('leaves a thing in the hand while a thumb rests on the map', () => {
  const hits = heard(kpd_Event.NormalTouchMoveCheck);
  const map = open();
  box('thing', 0, 0, map).with(ANodeCheckScript, { checkNode: box('target', 200, 0, map) });
  play(0.05);
  touches.start(1, 0, 0);
  touches.move(1, 50, 0);
  touches.start(2, -200, -300);
  // The target is at 200 in the map, which is 200 × 1.28 = 256 on the screen.
  touches.move(1, 256, 0);
  // So small a move still counts as resting; otherwise two fingers would zoom the map and take the
  // thing out of the hand.
  touches.move(2, -205, -300);
  play(0.1);
  touches.end(1, 256, 0);
  expect([hits.length, map.x, map.scale]).toEqual([1, 0, 1.28]);
});

it('is zoomed, also with a finger on a thing, which stays where it is', () => {
  const hits = heard(kpd_Event.NormalTouchMoveCheck);
  const map = open();
  const thing = box('thing', 0, 0, map);
  thing.with(ANodeCheckScript, { checkNode: box('target', -150, 0, map) });
  play(0.05);
  const { scale } = map;
  touches.start(1, -20, 0);
  touches.start(2, 80, 0);
  // Both fingers move, so neither counts as a resting thumb, and the map takes them over from the
  // thing.
  for (let way = 10; way <= 100; way += 10) {
    touches.move(1, -20 - way, 0);
    touches.move(2, 80 + way, 0);
    play(0.02);
  }
  touches.end(1, -120, 0);
  touches.end(2, 180, 0);
  play(0.2);
  expect([hits.length, thing.x]).toEqual([0, 0]);
  expect(map.scale).toBeGreaterThan(scale);
});

it('shows no corner while it is shaken, and is as large as before afterwards', () => {
  const map = open();
  const { scale } = map;
  for (const angle of [5, -3]) {
    map.angle = angle;
    play(0.05);
    // One unit inside each corner of the window; the map must reach beyond all four.
    for (const [x, y] of [
      [359, 639],
      [-359, 639],
      [359, -639],
      [-359, -639],
    ] as const) {
      const corner = map.fromWorld(x, y);
      expect(Math.abs(corner.x)).toBeLessThan(1000);
      expect(Math.abs(corner.y)).toBeLessThan(500);
    }
  }
  map.angle = 0;
  play(0.05);
  expect(map.scale).toBeCloseTo(scale);
});

it('brings a thing into view, whatever the player looks at, and leaves one that is in view alone', () => {
  const map = open();
  const view = map.get(MapView) as MapView;
  const closeUp = new Node('close-up').set({ x: 400, y: -200, width: 300, height: 400 });
  map.addChild(closeUp);
  // Zooms to the limit of 3, and the pan then leaves the close-up far outside the window. Its
  // width of 300 fits only up to 720 / 300 = 2.4, so the map has to zoom out as well.
  pinch(20, 200);
  finger([0, 0], [3000, -3000]);
  view.bringIn(closeUp);
  const { x, y, width, height } = closeUp.worldBox();
  expect(Math.max(Math.abs(x), Math.abs(x + width))).toBeLessThanOrEqual(360);
  expect(Math.max(Math.abs(y), Math.abs(y + height))).toBeLessThanOrEqual(640);

  const place = [map.x, map.y, map.scale];
  view.bringIn(closeUp);
  expect([map.x, map.y, map.scale]).toEqual(place);
});

it('the wheel oversteps each limit once', () => {
  const map = open();
  const turn = (scrollY: number) => {
    for (let notch = 0; notch < 20; notch++) touches.wheel(0, 0, scrollY);
    return map.scale;
  };
  // Nine steps of 0.2 lead from 1.28 to 3.08, the last one taken at 2.88, still below 3.
  expect(turn(1)).toBeCloseTo(3.08);
  expect(turn(0)).toBeCloseTo(1.28);
  // Gives 1.28 × 1.05 = 1.344, from which one step down passes the lower limit.
  pinch(100, 110);
  expect(turn(-1)).toBeCloseTo(1.144);
});

it('a screen-wide window is covered in every shape of the screen', () => {
  const map = new Node('map').set({ width: 750, height: 1000 });
  stage.root.addChild(mapView(map, { height: 900 }).window);
  // The width decides at first; on the narrow screen the height does, with 900 / 1000 = 0.9.
  expect(map.scale).toBe(1);
  stage.resize(390, 844);
  expect(map.scale).toBe(0.9);
});

it('a phone that is turned and turned back shows the same part of the map', () => {
  const map = new Node('map').set({ width: 900, height: 1000 });
  stage.root.addChild(mapView(map, { height: 900 }).window);
  stage.resize(390, 844);
  // Zoom and place are carried over to a new size only once the map has started.
  play(0.1);
  touches.wheel(0, 0, 1);
  finger([0, 0], [-90, 40]);
  const { scale, x, y } = map;
  expect([scale, x, y]).toEqual([1.1, -90, 40]);
  stage.resize(844, 390);
  expect(map.scale).toBeGreaterThan(1.1);
  stage.resize(390, 844);
  for (const [now, then] of [
    [map.scale, scale],
    [map.x, x],
    [map.y, y],
  ])
    expect(now).toBeCloseTo(then as number);
});

describe('a tap', () => {
  it.each([
    [0.2, [{ x: 300, y: 0 }]],
    [0.201, []],
  ])('is any touch of up to 0.2 s (%d s)', (seconds, expected) => {
    open();
    touches.start(1, 0, 0);
    stage.step(seconds);
    touches.end(1, 300, 0);
    expect(taps).toEqual(expected);
  });

  // The shorter of the finger's time and the frames' time counts: 210 ms with one frame is 100 ms
  // and a tap, with four frames it is 210 ms and none.
  it.each([
    [180, 4, 1],
    [210, 4, 0],
    [210, 1, 1],
  ])(
    'is not lost to slow frames: %d ms of the finger, %d frames of 0.1 s',
    (held, frames, count) => {
      open();
      touches.start(1, 0, 0, 5000);
      for (let frame = 0; frame < frames; frame++) stage.step(0.1);
      touches.end(1, 0, 0, 5000 + held);
      expect(taps).toHaveLength(count);
    },
  );

  it('that raises a blocker leaves nothing to the other finger', () => {
    const blocker = new Node('blocker').set({ active: false }).with(Blocker);
    const onTap = (point: Point) => {
      taps.push(point);
      blocker.active = true;
      return true;
    };
    open({ onTap });
    stage.root.addChild(blocker);
    touches.start(1, 0, 0);
    touches.start(2, 200, 0);
    touches.end(2, 200, 0);
    // Just as short a touch as the other, but the blocker now lies over the map.
    touches.end(1, 0, 0);
    expect(taps).toEqual([{ x: 200, y: 0 }]);
  });
});
