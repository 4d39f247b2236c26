/*
 * Builds the second room around the bomb and returns its clue act along with three scripts or
 * callbacks for the level: offerBomb, then either cutWire or explode. The clues change the
 * couple's moods step by step and end with the pliers in the groom's hand, ready for the cut.
 * Bomb, couple and sweat effect are shared through the closure, so each ending picks up from the
 * state the clues left behind.
 */
import { glide, type Script, tween } from '../../../../engine';
import { breathe } from '../../../../kit/motion/breathe';
import { show } from '../../../../kit/visibility';
import { held } from '../../../../people/look';
import { idle } from '../../../../people/movements/basics';
import { cheer, fidget, shiver, startle } from '../../../../people/movements/feelings';
import { snip } from '../../../../people/movements/quarrels';
import { person } from '../../../../people/person';
import { steam } from '../../../../props/effects/clouds';
import type { Effect } from '../../../../props/effects/effect';
import { sweat } from '../../../../props/effects/water';
import { swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { picture, redraw } from '../../../../ui/build';
import { tappable } from '../../shared/gestures';
import { type ClueLevel, handTo, standing, thingClue } from '../shared';
import backdrops from './backdrops.pictures';
import type { Countdown } from './countdown';
import { IN_THE_STORE as LINES } from './lines';
import { BRIDE, GROOM, singed } from './looks';
import art from './pictures';

/** Next door, the bride stands on the bomb's trigger. */
export function store(level: ClueLevel, countdown: Countdown) {
  const set = sceneSet('仓库', backdrops.store);
  set.put(countdown.display(), 320, 350);
  const bomb = set.put(standing('炸弹', art.bomb), 506, 692);
  const plate = set.put(picture('压力板', art.plate), 670, 930);
  const bride = set.stand(person('未婚妻', BRIDE, { scale: 1.2 }), 668, 932).face('left');
  const groom = set.stand(person('新郎', GROOM, { scale: 1.2 }), 324, 940);
  const phone = set.stand(standing('地上的手机', art.phone), 380, 1120);
  const pliers = set.stand(standing('钳子', art.pliers), 620, 1130);
  // A tap area over the bomb, named after the level's winning reaction. It stays inactive until
  // offerBomb, so the bomb cannot be defused while clues are still being looked for.
  const wire = tappable(set.area('拆除炸弹', 426, 550, 160, 160)).set({ active: false });
  bride.loop(shiver);

  // Started by the pressure plate's clue and stopped in cutWire; undefined until that clue has
  // run.
  let sweating: Effect | undefined;
  const act = level.layer(set, {
    title: '逃出密室',
    tip: '点击地上的手机',
    answer: [
      '点击地上的手机',
      '点击未婚妻脚下的压力板',
      '点击木箱上的炸弹',
      '点击地上的钳子',
      '两个选项都别选，点击炸弹拆除它',
    ],
    speakers: [bride],
    clues: [
      thingClue(phone, LINES.phone, () => void groom.mood('worried').loop(fidget)),
      thingClue(plate, LINES.plate, () => {
        bride.mood('crying');
        sweating = sweat(bride, { lasting: true });
      }),
      thingClue(bomb, LINES.bomb, () => {
        swaying(bomb, 2, 0.25);
        groom.play(startle);
      }),
      thingClue(pliers, LINES.pliers, () => {
        handTo(groom.mood('determined'), pliers, held(art.heldPliers));
      }),
    ],
  });

  // Opens the way out that is not among the buttons, and makes the bomb itself breathe as the hint
  // to tap it.
  function offerBomb(): void {
    show(wire);
    breathe(bomb);
  }

  function* cutWire(): Script {
    glide(groom.loop(snip), 0.25, set.at(350, 900));
    // The glide beside the bomb takes 0.25 seconds and is not yielded, so this wait lets him
    // arrive before the wire parts.
    yield 0.3;
    redraw(bomb, art.defused);
    sweating?.stop();
    bride.mood('laughing').loop(cheer);
  }

  function* explode(): Script {
    const blast = set.put(picture('爆炸', art.blast, { scale: 0.2 }), 506, 680, pliers);
    // Yielded so that the blast has grown from 0.2 to 2.2 before anything behind it changes: the
    // bomb vanishes and the couple turn singed under its cover.
    yield glide(blast, 0.3, { scale: 2.2 }, 'backOut');
    bomb.active = false;
    groom.become(singed(GROOM));
    bride.become(singed(BRIDE));
    for (const victim of [groom, bride]) {
      steam(victim.mood('dizzy').loop(idle), { lasting: true, colour: '#484048' });
    }
    // Started without a yield, so the script ends here while the blast still waits 0.3 seconds and
    // then fades over 0.4, uncovering the couple.
    tween(blast).delay(0.3).to(0.4, { opacity: 0 }).start();
  }

  return { act, offerBomb, cutWire, explode };
}
