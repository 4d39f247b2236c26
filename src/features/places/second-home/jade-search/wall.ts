/*
 * Sets up the parlour for the search and the clue act that plays in it. A swipe on the cushion
 * turns up only socks, a swipe on the drawer brings out the knife, and the knife dropped on the
 * crack makes the hero scrape the wall open. This last step shows the map, which is returned with
 * the act so that the screen can make it a button.
 */
import { Common5 } from '../../../../core/common5';
import { soft } from '../../../../core/pictures';
import { glide, type Node, tween } from '../../../../engine';
import { clueAct } from '../../../../kit/clues/act';
import { ANodeCheckScript } from '../../../../kit/drag/onto-target';
import { ANodeDirectionMoveScript, SwipeDirection } from '../../../../kit/swipe/swipe';
import { held, inFarHand } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { shakeHead } from '../../../../people/movements/basics';
import { fidget, startle } from '../../../../people/movements/feelings';
import { stink } from '../../../../props/effects/clouds';
import { nightstand } from '../../../../props/furniture/cabinets';
import { twinkling } from '../../../../props/idling';
import { OnFloor } from '../../../../props/set';
import { effects } from '../../../../sound/effects';
import { picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { sparkle } from '../../../../ui/sparkle';
import { showFamily, showLook } from '../looks';
import { buildParlour } from '../parlour';
import art from './pictures';

/** The leap onto the sofa and the strokes of the knife take two seconds together. */
const LEAP_SECONDS = 0.5;
/**
 * Five strokes of 0.3 seconds and the leap of 0.5 make 1.5 + 0.5 = 2 seconds.
 */
const STROKES = 5;
/**
 * Each stroke goes from the first pose to the second in half its length, and looping brings the
 * arm back in the other half.
 */
const scrape: Movement = {
  length: 0.3,
  keys: {
    0: { far: [84, 10], farHand: 'fist', near: [-26, -68], nearHand: 'fist', tilt: 20 },
    0.15: { far: [92, -22], lean: 3, tilt: 34 },
  },
};

/** The parlour on the night of the search. She has told him exactly where not to look. */
export function wall() {
  // A parlour of its own, apart from the one in the room behind, so what is changed here needs no
  // undoing there.
  const parlour = buildParlour();
  showFamily(parlour);
  showLook(parlour, 'searching');
  const { set, hero, fixtures } = parlour;
  const { crack, hole, emptyFrame, mendedPhoto } = fixtures;

  // A swipe counts from 30 units in the given direction on; the touch area is separate from the
  // picture, so the picture can move freely.
  const swiped = (area: Node, directIndex: SwipeDirection) =>
    area.with(ANodeDirectionMoveScript, { directIndex, directvalue: 30, isEmitEvent: true });
  const cushion = set.put(picture('靠垫', art.cushion), 700, 782, set.child('沙发'));
  const socks = set.put(picture('袜子', art.socks, { active: false }), 700, 800, cushion);
  const cushionSpot = swiped(set.area('掀靠垫', 630, 720, 140, 120), SwipeDirection.UP);
  const stand = set.stand(nightstand('小柜', { colour: '#a9703f', scale: 1.1 }), 676, 1100);
  stand.top.put(picture('果盘', art.fruit, { scale: 0.75 })).y -= 34;
  const drawerSpot = swiped(set.area('拉抽屉', 596, 940, 160, 160), SwipeDirection.DOWN);
  const knife = set.addChild(
    picture('水果刀1', art.knife, { ...set.at(676, 1006), active: false }),
  );
  // The knife is checked against the crack. The crack isn't hidden on the hit, because he still
  // has to scrape at it; openWall hides it later.
  knife.with(PopIn).add(ANodeCheckScript, { checkNode: crack, isHideCheckNode: false });

  const light = picture('光', soft.glow, { width: 340, height: 340, tint: 0x9fffd0 });
  set.put(light.set({ active: false }), 478, 500, set.child('沙发'));
  const map = picture('藏宝图', art.jade, { x: hole.x - 6, y: hole.y, active: false });
  set.addChild(map).with(PopIn);

  // The map is taken, not announced: its cell stays covered.
  const act = clueAct('layer', set, { bundle: '', clues: [{ name: '藏宝图', icon: art.jade }] });

  act.on(cushionSpot, function* () {
    Common5.playRecipe(effects.swoosh);
    socks.active = true;
    tween(cushion).jumpTo(0.5, set.at(280, 912), 130).start();
    glide(cushion, 0.5, { angle: 176, scaleY: 0.55 });
    stink(socks, { scale: 0.6 });
    // The player may have taken up the knife meanwhile. The hero's face then belongs to the
    // knife's script, so this one leaves it alone, and asks again after the head shake, which
    // takes time.
    if (act.wasTouched(knife)) return;
    yield hero.mood('disgusted').play(shakeHead);
    if (!act.wasTouched(knife)) hero.mood('worried');
  });

  act.on(drawerSpot, function* () {
    // The knife shows only when the drawer stands open, so it can't be seen or dragged through the
    // closed front.
    yield stand.drawer.open();
    knife.active = true;
    sparkle(knife);
    hero.mood('determined');
  });

  act.on(knife, function* () {
    // On the sofa he stays in front of it.
    (hero.get(OnFloor) as OnFloor).enabled = false;
    hero.hold(inFarHand(held(art.heldKnife))).mood('determined');
    // The scraping loop already starts with the leap and goes on through the strokes until fidget
    // replaces it below.
    hero.face('left').loop(scrape);
    yield tween(hero).jumpTo(LEAP_SECONDS, set.at(634, 826), 110).play();
    // One sound and one chip for each stroke; waiting for scrape.length keeps them in step with
    // the arm.
    for (let stroke = 0; stroke < STROKES; stroke++) {
      Common5.playRecipe(effects.write);
      dropChip(stroke);
      yield scrape.length;
    }
    openWall();
    yield hero.takeOff('farHand').loop(fidget).mood('shocked').play(startle);
    hero.mood('shy');
  });

  function dropChip(index: number): void {
    const chip = set.put(picture('墙皮', art.chip), 478, 540, set.child('沙发'));
    // Spreads the chips in two rows on the floor: index 0 lands at 400, 884 and index 3 at 457,
    // 902. The turn grows with the index as well, from 200 to 410 degrees for these two.
    const floor = set.at(400 + index * 19, 884 + (index % 2) * 18);
    tween(chip).jumpTo(0.6, floor, 120).start();
    glide(chip, 0.6, { angle: 200 + index * 70 });
  }

  /** The jade was wrapped in the photo that she tore up, and has mended. */
  function openWall(): void {
    Common5.playRecipe(effects.sparkle);
    crack.active = false;
    // Hole, light and map appear together in the moment the crack goes, so the wall never shows
    // bare in between.
    for (const found of [hole, twinkling(light, 0.9), map]) found.active = true;
    sparkle(map);
    // Its place on the wall is read first, because the next line moves the photo to the hole, from
    // where it flies back here.
    const { x, y } = mendedPhoto;
    tween(mendedPhoto.set({ active: true, x: hole.x, scale: 0.3, angle: -40 }))
      .to(0.8, { x, y, scale: 1, angle: 0 }, 'quadOut')
      .call(() => emptyFrame.set({ active: false }))
      .start();
  }

  return { act, map };
}
