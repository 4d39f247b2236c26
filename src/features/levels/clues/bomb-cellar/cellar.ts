/*
 * Builds the first room and hands the level what it needs to play it: the clue act, a callback
 * that shows the tool bar, and one script per tool. The set, the groom, the pipe, the bar and the
 * sweat effect live in one closure, so clues and tool scripts act on the same nodes. The bar
 * starts inactive until offerTools shows it, and each tool script begins with takeUp, which hides
 * it again and puts the chosen tool into the scene. The knife frees the groom, while the hammer
 * and the lighter leave him tied up.
 */
import { ui } from '../../../../core/pictures';
import { glide, type Node, type Picture, type Script, tween } from '../../../../engine';
import { TouchBEndScript } from '../../../../kit/clues/clue-point';
import { STRIP_Y, tray } from '../../../../kit/clues/tray';
import { show } from '../../../../kit/visibility';
import { fixedTo } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { sitOn, stand } from '../../../../people/movements/basics';
import { cheer, shiver, sleep, startle } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { smoke, steam, stink } from '../../../../props/effects/clouds';
import type { Effect } from '../../../../props/effects/effect';
import { fire } from '../../../../props/effects/fire';
import { dizziness, impact } from '../../../../props/effects/stars';
import { sweat } from '../../../../props/effects/water';
import { chair } from '../../../../props/furniture/seats';
import { swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, picture, text } from '../../../../ui/build';
import { tappable } from '../../shared/gestures';
import { type ClueLevel, spotOver, standing, thingClue } from '../shared';
import backdrops from './backdrops.pictures';
import type { Countdown } from './countdown';
import { IN_THE_CELLAR as LINES } from './lines';
import { GROOM, singed } from './looks';
import art from './pictures';

const TOOLS = { 刀: art.knife, 铁锤: art.hammer, 打火机: art.lighter };
/**
 * Kept as one constant so that cutRope can hand takeOff the very piece that was put on him when
 * the room was built.
 */
const ROPES = fixedTo('chest', art.ropes);

/** Strains against the ropes, with the hands behind the back. */
const struggle: Movement = {
  length: 1.2,
  keys: {
    0: { near: [-44, -76], far: [-16, -76], lean: -4, head: -3 },
    0.6: { lean: 5, head: 4 },
  },
};

/**
 * Spreads the three cells around the middle of the bar: places 0, 1 and 2 give x = -180, 0 and
 * 180, which leaves 20 between cells 160 wide. Each cell carries the tool's name, and the level's
 * reactions are keyed by the same names, so renaming a tool means changing both.
 */
const toolCell = ([name, icon]: [string, Picture], place: number): Node =>
  tappable(picture(name, ui.cell, { x: (place - 1) * 180, width: 160, height: 150 })).addChildren(
    picture('icon', icon, { y: 18 }),
    text('name', name, { y: -48 }, { size: 28, bold: true }),
  );

/** The groom, tied to a chair. Each clue rules a tool in or out. */
export function cellar(level: ClueLevel, countdown: Countdown) {
  const set = sceneSet('地窖', backdrops.cellar);
  set.put(countdown.display(), 320, 350);
  const pipe = set.put(picture('头顶的铁管', art.pipe), 610, 440);
  const chain = set.put(picture('门上锁链', art.chain), 305, 660);
  const petrol = set.stand(standing('漏油的桶', art.petrol), 690, 1010);
  const seat = set.stand(chair('椅子', { scale: 1.4 }), 480, 1120);
  const groom = seat.seat.put(person('人1', GROOM).starts(sitOn())).wear(ROPES).loop(struggle);
  const toolBar = group('toolBar', { y: STRIP_Y, active: false }, [
    tray(),
    ...Object.entries(TOOLS).map(toolCell),
  ]);
  set.addChild(toolBar);

  // Set when the rope clue's after runs and read by cutRope, which needs the ?. because it is
  // undefined until then.
  let sweating: Effect | undefined;
  const act = level.layer(set, {
    title: '找出危险的点',
    tip: '门上锁链',
    answer: [
      '点击门上的锁链',
      '点击身上的绳子',
      '点击汽油桶',
      '点击头顶的铁管',
      '选择刀，割断绳子',
    ],
    speakers: [groom],
    clues: [
      thingClue(chain, LINES.chain, () => {
        glide(chain, 0.6, { ...set.at(310, 846), scaleY: 0.45 }, 'quadIn');
      }),
      {
        name: '身上的绳子',
        icon: art.rope,
        spot: set.area('绳子', 400, 870, 160, 150),
        line: LINES.rope,
        after: () => {
          sweating = sweat(groom.mood('hurt'), { lasting: true });
        },
      },
      thingClue(petrol, LINES.petrol, () => void stink(petrol, { lasting: true })),
      {
        name: pipe.name,
        icon: art.pipe,
        spot: spotOver(pipe, 'spot', set.area('竖管', 727, 130, 72, 256)).with(TouchBEndScript),
        line: LINES.pipe,
        after: () => void steam(pipe, { lasting: true, x: 26, y: 20 }),
      },
    ],
  });

  /** The tool takes the place of the bar, beside his hands. */
  function takeUp(tool: Picture): Node {
    toolBar.active = false;
    return set.put(picture('工具', tool, { scale: 1.2 }), 560, 930, seat);
  }

  function* cutRope(): Script {
    const knife = swaying(takeUp(art.knife), 20, 0.1);
    yield 0.5;
    knife.active = false;
    sweating?.stop();
    groom.takeOff(ROPES).mood('laughing').starts(stand).loop(cheer);
  }

  function* swingHammer(): Script {
    const hammer = takeUp(art.hammer);
    // The angle only grows, 200, 400, 600, so the hammer keeps spinning one way. The first two
    // glides are yielded, so the impacts come on arrival, at 0.25 and 0.5 seconds; the last is
    // not, so he turns dizzy while the hammer is still falling.
    yield glide(hammer, 0.25, { ...set.at(540, 520), angle: 200 });
    impact(pipe, { x: -70, y: -40 });
    yield glide(hammer, 0.25, { ...set.at(500, 660), angle: 400 }, 'quadIn');
    impact(hammer);
    glide(hammer, 0.5, { ...set.at(320, 1090), angle: 600 }, 'quadIn');
    dizziness(groom.mood('dizzy'), { lasting: true });
    yield 1;
    groom.loop(sleep);
  }

  function* lightUp(): Script {
    const lighter = takeUp(art.lighter);
    yield tween(lighter)
      .delay(0.3)
      .to(0.4, { ...set.at(640, 990), angle: -90 })
      .play();
    // The lighter's move is yielded and takes 0.3 + 0.4 seconds, so the three fires start together
    // at 0.7.
    for (const [x, y] of [
      [700, 900],
      [630, 1130],
      [320, 1120],
    ] as const) {
      fire(set, { ...set.at(x, y), scale: 2, lasting: true });
    }
    yield groom.play(startle);
    smoke(groom, { colour: '#645c64', y: 220 });
    // The singed look does not list the ropes, so they are put on again and he stays tied.
    groom.become(singed(GROOM)).wear(ROPES).mood('crying').loop(shiver);
  }

  const offerTools = () => show(toolBar);

  return { act, offerTools, cutRope, swingHammer, lightUp };
}
