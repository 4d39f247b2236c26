import { glide, type Node, tween } from '../../../../engine';
import type { Look } from '../../../../people/look';
import { fidget, stamp, think } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { swaying } from '../../../../props/idling';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { group, picture, pictureButton, textButton } from '../../../../ui/build';
import { type Hunt, OFFICER } from '../shared';
import backdrops from './backdrops.pictures';
import { SUSPECTS } from './looks';
import art from './pictures';

export type SuspectIndex = 0 | 1 | 2;

/** The curtains open on the three suspects. Before them lies the guest's own bag. */
export function lineUp(
  level: Hunt,
  blame: (suspect: SuspectIndex) => void,
  findPills: () => void,
): SceneSet {
  const set = sceneSet('layer5', backdrops.showers);
  for (const index of [0, 1, 2] as const) {
    const x = 300 + index * 200;
    const suspect = set
      .stand(person('嫌疑人', SUSPECTS[index], { scale: 1.15 }), x + 6, 810)
      .mood('worried')
      .loop(fidget);
    const curtain = set.put(
      picture(`浴帘${index + 1}`, art.curtain, { anchorX: 0 }),
      x - 92,
      526,
      suspect,
    );
    tween(curtain)
      .delay(index * 0.15)
      .to(0.4, { scaleX: 0.08 }, 'quadOut')
      .start();
    set.put(
      textButton(`她是${index + 1}`, '是她', 'red', () => blame(index)),
      x,
      868,
    );
  }
  set.stand(person('警察', OFFICER, { scale: 1.3 }).face('left').loop(think), 700, 1390);
  const pills = set.put(pictureButton('药瓶', art.pills, findPills, { active: false }), 330, 1130);
  const bag = swaying(set.put(picture('包包', art.bag, { scale: 1.3 }), 330, 1120, pills), 2, 0.5);
  level.onSwipe(set.area('baobaoCheckEnd', 230, 1020, 200, 200), 'RIGHT', () => {
    tween(bag).by(0.3, { x: 160 }, 'quadOut').start();
    pills.active = true;
  });
  return set;
}

/** The wrongly blamed one flares up. */
export function outburst(name: string, look: Look): Node {
  const node = group(name, { scale: 0.1 }, [
    picture('burst', art.burst),
    person('嫌疑人', look, { y: -240, scale: 1.4 }).loop(stamp).mood('angry'),
  ]);
  glide(node, 1, { scale: 1 }, 'elasticOut');
  return node;
}
