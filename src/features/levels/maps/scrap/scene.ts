/*
 * Builds the farmyard and returns the nodes that the level script moves, shows or makes speak.
 * Saleable things are placed by record name through `furnishing`, which joins the record to the
 * pictures. The hen in the nest and the egg exist from the start but hidden, waiting for the stray
 * hen to be dragged in.
 */
import { foldArms } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { dog } from '../../../../props/animals/dog';
import { swaying } from '../../../../props/idling';
import { HIDDEN, picture } from '../../../../ui/build';
import { furnishing, mapSet } from '../shared';
import { AUNTIE, BUYER } from './cast';
import art from './pictures';
import { RECORD } from './record';

/** A farmyard in which everything is for sale, though she would never say so. */
export function farmyard() {
  const set = mapSet('farmyard', art.yard);
  const { item } = furnishing(set, art, RECORD);

  item('xinHaoGuo', 760, 300);
  item('kongTiao', 680, 494);
  item('muToumen', 495, 604);
  item('poXiyiji', 660, 672);
  item('poZixingche', 240, 716);
  item('zhihezi', 810, 706);
  item('lajiTong', 306, 850);
  // Clear of the dog, which a tap on its rim would anger.
  item('gouPan', 646, 1206);
  swaying(item('muJi', 440, 270), 4, 0.7);

  const nest = set.put(picture('鸡窝', art.nest), 810, 890);
  // Same drawing and same mirroring as the stray hen, so that she seems to have moved into the
  // nest.
  const mujiSpine = set.put(
    picture('mujiSpine', art.母鸡1, { scaleX: -1, ...HIDDEN }),
    810,
    836,
    nest,
  );
  const egg = item('jiDan', 776, 890, mujiSpine).set(HIDDEN);
  // Spans x 730 to 890 and y 800 to 940 around the nest; the stray hen starts below it, at y 1010.
  const eggSpot = set.area('eggSpot', 730, 800, 160, 140);
  const strayHen = set.put(picture('母鸡2', art.母鸡1, { scaleX: -1 }), 810, 1010);

  const nanrenSpine = set.stand(person('nanrenSpine', BUYER), 420, 1200);
  const nvrenSpine = set.stand(person('nvrenSpine', AUNTIE), 610, 1150).face('left').loop(foldArms);
  const gouSpine = set.stand(dog('gouSpine'), 780, 1236).face('left');
  const labaSpine = set.put(picture('labaSpine', art.labaSpine, { angle: 12 }), 184, 850);
  set.tapArea('xiaohuoArea', [360, 880, 120, 310]);
  set.tapArea('damaArea', [550, 830, 120, 310]);
  set.tapArea('labaArea', labaSpine);
  // Starts at x 700. The bowl, 100 wide and centred on 646, ends at 696, which leaves a gap of
  // only 4.
  set.tapArea('gouArea', [700, 1100, 170, 140]);

  set.hangBanner(art.banner, 500, 340);
  return {
    set,
    mujiSpine,
    egg,
    eggSpot,
    strayHen,
    nanrenSpine,
    nvrenSpine,
    gouSpine,
    labaSpine,
  };
}
