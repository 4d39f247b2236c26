/*
 * Builds the second layer, the morning in the corridor, where each roommate gives his alibi. Four
 * clues are tapped on the people themselves; the fifth is a bruise that stays hidden until 钱少's
 * trouser leg is swiped up. The two onlookers are cropped by masks to seem to lean out of their
 * doors. Each clue's `after` leaves a visible trace on its speaker, such as an empty stick or a
 * missing mask.
 */
import { Mask } from '../../../../engine';
import { ANodeDirectionMoveScript } from '../../../../kit/swipe/swipe';
import { show } from '../../../../kit/visibility';
import { held, inFarHand } from '../../../../people/look';
import { foldArms, point } from '../../../../people/movements/basics';
import { holdOut } from '../../../../people/movements/chores';
import { fidget, shiver, startle } from '../../../../people/movements/feelings';
import { type Person, person } from '../../../../people/person';
import { faceMask } from '../../../../people/wardrobe/accessories';
import { splash, sweat } from '../../../../props/effects/water';
import { sceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import { forLater, PopIn } from '../../../../ui/pop-in';
import { type ClueAct, type ClueLevel, spotOn, spotOver, thingClue } from '../shared';
import backdrops from './backdrops.pictures';
import { IN_THE_CORRIDOR as LINES } from './lines';
import { NEIGHBOUR, rolledTrouserLeg, sleepMask, WARDEN } from './looks';
import { favourLeg, inspect, nibble } from './movements';
import art from './pictures';
import { roommates } from './roommates';
import worn from './worn.pictures';

/** What is seen of who leans out of a door: the frame hides the rest. */
const DOORWAY = { width: 200, height: 410 };
/** From the middle of that toward the door. */
const IN_DOOR = 38;

/**
 * People are sized by their floor line, from 0.92 at 700 to 1.2 at 1140. It is exported for the
 * wrong ending, which plays in the same place.
 */
export const corridor = (name: string) =>
  sceneSet(name, backdrops.corridor, { far: [700, 0.92], near: [1140, 1.2] });

/** The morning after: everybody has an alibi, and one has a limp. */
export function questioning(level: ClueLevel): ClueAct {
  const set = corridor('盘问');
  const { all, heads, zhuang, qian, han, wen } = roommates();
  // The side is -1 or 1 and sets the direction of the shift: the warden at 324 moves 38 to the
  // left within her mask, the neighbour at 676 as much to the right. The mask is 410 high, so y
  // -190 lies 15 above its lower edge.
  const leanOut = (who: Person, x: number, side: number) =>
    set.put(
      group('门口', DOORWAY, [who.set({ x: side * IN_DOOR, y: -190, scale: 0.9 })]).with(Mask),
      x,
      560,
    );
  const warden = person('宿管阿姨', WARDEN).loop(inspect);
  const neighbour = person('邻居', NEIGHBOUR).face('left').loop(nibble);
  leanOut(warden, 324, -1);
  leanOut(neighbour, 676, 1);
  set
    .stand(zhuang, 410, 716)
    .mood('sad')
    .hold(inFarHand(held(worn.meltingIce)))
    .loop(holdOut);
  set.stand(wen, 620, 704).face('left').loop(foldArms);
  set
    .stand(han, 296, 1120)
    .hold(inFarHand(held(worn.drip)))
    .loop(holdOut);
  set.stand(qian, 676, 1136).face('left').wear(sleepMask).loop(favourLeg);
  // Hidden until the ice lolly's clue shows it.
  const puddle = set.put(forLater(picture('冰水', art.puddle)), 450, 730, zhuang);
  sweat(zhuang, { lasting: true, silent: true });

  const trouserLeg = set.area('裤腿', 630, 1010, 130, 130);
  // Without the emitted event the handler at the end would never hear of the swipe.
  trouserLeg.add(ANodeDirectionMoveScript, { isEmitEvent: true });
  // Attached to the foot, so that the lines of pain follow the leg as he shifts his weight.
  const pain = qian.skeleton.attach(picture('疼', art.pain, { x: -48, y: 56 }), 'foot');
  // Inactive, and so not to be tapped, until the trouser leg is up.
  const bruise = set.put(picture('腿上的淤青', art.bruise, { active: false }), 560, 1066, qian);
  bruise.add(PopIn);

  const act = level.layer(set, {
    title: '谁在说谎',
    tip: '钱少站不稳，向上滑动他的裤腿',
    answer: [
      '把四个头像拖到各自的人影上',
      '点击大壮和他的冰棍',
      '点击钱少的眼罩',
      '点击小寒和他的吊瓶',
      '点击阿文的眼镜',
      '上滑钱少的裤腿，点击淤青',
    ],
    speakers: all,
    heads,
    clues: [
      {
        name: '化了的冰棍',
        icon: art.ice,
        spot: spotOver(
          zhuang,
          '冰棍',
          spotOn(zhuang, 'farHand', '手里', { y: 28, width: 80, height: 120 }),
        ),
        line: LINES.zhuang,
        after() {
          // The bare stick goes to the far hand, where the melting ice was. The puddle must be
          // shown before it splashes.
          zhuang.wear(inFarHand(held(worn.iceStick)));
          show(puddle);
          splash(puddle);
        },
      },
      {
        name: '真丝眼罩',
        icon: art.sleepMask,
        spot: spotOver(qian, '眼罩'),
        line: LINES.qian,
        // Taking off by slot works because the mask is the only thing that this scene adds to his
        // head.
        after: () => void qian.takeOff('head').play(point),
      },
      {
        name: '吊瓶',
        icon: art.drip,
        spot: spotOver(han, '吊瓶', set.area('吊瓶架', 400, 780, 96, 350)),
        line: LINES.han,
        after: () => void han.wear(faceMask()).play(shiver),
      },
      {
        name: '厚眼镜',
        icon: art.wen,
        spot: spotOver(wen, '眼镜'),
        line: LINES.wen,
        // He stood facing left; without his glasses he turns to the right and points there, which
        // bears out that he can't see.
        after: () => void wen.takeOff('face').face('right').loop(point),
      },
      thingClue(bruise, LINES.bruise, () => {
        // This sweat isn't silent, unlike 大壮's, which has been running since the scene was built.
        sweat(qian.mood('worried').loop(fidget), { lasting: true });
      }),
    ],
  });

  // Ends the limp's riddle in one step: the lines of pain go, the bare shin replaces the cloth,
  // and the bruise can be tapped. The swipe itself counts as no clue; only the tap on the bruise
  // does.
  act.on(trouserLeg, () => {
    level.sound('绳子');
    pain.destroy();
    qian.wear(rolledTrouserLeg).mood('shocked').play(startle);
    bruise.active = true;
  });
  return act;
}
