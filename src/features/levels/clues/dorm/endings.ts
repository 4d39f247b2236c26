/*
 * Builds the two kinds of ending scene, one for the right accusation and one for a wrong one. Both
 * take a fresh set and fresh roommates, place them, and return the set with its movements already
 * running. The right ending plays in the broken bedroom, the wrong one in the corridor of the
 * questioning, with the real culprit enjoying himself in the background.
 */
import { fixedTo, held } from '../../../../people/look';
import { kneel, laugh, point, sitOn } from '../../../../people/movements/basics';
import { sweep } from '../../../../people/movements/chores';
import { cheer } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { sweat } from '../../../../props/effects/water';
import { stool } from '../../../../props/furniture/seats';
import { standing } from '../shared';
import { WARDEN } from './looks';
import { fanHard, nibble } from './movements';
import { corridor } from './questioning';
import { room } from './room';
import { roommates } from './roommates';
import walnuts from './walnuts.pictures';
import worn from './worn.pictures';

/** Until the repairman comes, the culprit is the air conditioner. */
export function justice(name: string) {
  const { set } = room(name, 'broken');
  const { zhuang, qian, han, wen } = roommates();
  const warden = set.stand(person('宿管阿姨', WARDEN), 720, 850).face('left');
  // Her look includes the magnifier, so it comes off before she points.
  warden.takeOff('hand').loop(point);
  set.stand(han, 280, 850).mood('laughing').loop(cheer);
  set.stand(wen, 480, 830).mood('happy').hold(held(worn.melon)).loop(nibble);
  // The stool has 大壮's x and lies 2 higher, which puts him just in front of it when he sits.
  set.stand(stool('凳子', { colour: '#e2574c' }), 690, 1268);
  set.stand(zhuang, 690, 1270).face('left').starts(sitOn());
  zhuang.mood('happy').hold(held(worn.melon)).loop(nibble);
  set.stand(qian, 320, 1270).starts(kneel).mood('crying');
  qian.wear(fixedTo('chest', worn.humanCooler)).hold(held(worn.palmFan)).loop(fanHard);
  sweat(qian, { lasting: true, silent: true });
  return set;
}

/** The roommate of that number sweeps the corridor, and the culprit laughs over his walnuts. */
export function injustice(name: string, accused: number) {
  // Floor lines near 1200 are the front of this corridor and 760 is far back, so the scapegoat
  // appears larger than the laughing culprit.
  const set = corridor(name);
  const { all, qian } = roommates();
  // The number is a place in `all`; one outside the list falls back to 钱少.
  const scapegoat = set
    .stand(all[accused] ?? qian, 370, 1200)
    .mood('crying')
    .loop(sweep);
  sweat(scapegoat, { lasting: true, silent: true });
  set
    .stand(person('宿管阿姨', WARDEN), 690, 1190)
    .face('left')
    .takeOff('hand')
    .mood('angry')
    .loop(point);
  set.stand(qian, 520, 760).face('left').hold(held(walnuts.inHand)).loop(laugh);
  set.stand(standing('核桃', walnuts.sack).set({ scale: 0.7 }), 630, 764);
  set.stand(standing('核桃壳', walnuts.shells).set({ scale: 0.7 }), 520, 1230);
  return set;
}
