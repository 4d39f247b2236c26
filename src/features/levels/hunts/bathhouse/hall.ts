import { type Script, tween } from '../../../../engine';
import { inFarHand } from '../../../../people/look';
import { lieOn, sitUp, walk } from '../../../../people/movements/basics';
import { eat } from '../../../../people/movements/chores';
import { clap, think } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { bowl, chopsticks } from '../../../../people/wardrobe/things';
import { steam } from '../../../../props/effects/clouds';
import { dizziness } from '../../../../props/effects/stars';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { chatCloseUp, OFFICER, type Search } from '../shared';
import backdrops from './backdrops.pictures';
import { IN_THE_HALL as LINES } from './lines';
import { FAINTED, GUEST, SUSPECTS } from './looks';
import art from './pictures';

function pool(name: string): SceneSet {
  const set = sceneSet(name, backdrops.hall);
  for (const x of [260, 560]) steam(set, { ...set.at(x, 620), lasting: true, silent: true });
  return set;
}

/** She totters in from the left, and is in the middle after four seconds. */
export function entrance(): { set: SceneSet; totter: () => Script } {
  const set = pool('layer0');
  const guest = set.stand(person('走路spine', GUEST, { scale: 1.3 }), 130, 1020).loop(walk);
  function* totter(): Script {
    yield tween(guest).to(4, { x: 0 }).play();
    guest.mood('dizzy').play(lieOn());
  }
  return { set, totter };
}

/** Where she fell. */
export function hall(): Search {
  const set = pool('layer1');
  set.put(picture('污渍', art.stain), 286, 1000);
  set.put(picture('地上的划痕', art.clawMarks), 560, 1030);
  set.put(picture('地上的手机', art.phone, { angle: 60 }), 420, 1086);
  set.stand(picture('包包', art.bag, { anchorY: 0, angle: -12 }), 700, 1126);
  set.stand(person('警察', OFFICER), 710, 850).face('left').loop(think);
  set.stand(person('女人', FAINTED, { scale: 1.3 }), 490, 976).starts(lieOn());
  dizziness(set, { ...set.at(350, 812), scale: 0.7, lasting: true, silent: true });
  const closeUp = chatCloseUp(
    '妈妈',
    '闺女，吃饭了没？',
    '我：不饿。就是眼前有点发黑',
    '喂？人呢？',
  );
  const spots = [
    { area: set.area('地上的包包', 644, 994, 130, 130), icon: art.bag, line: LINES.bag },
    { area: set.area('手机', 374, 1044, 92, 84), icon: art.phone, line: LINES.phone, closeUp },
    { area: set.area('头部流血', 216, 966, 140, 84), icon: art.stain, line: LINES.stain },
    { area: set.area('指甲的抓痕', 506, 984, 110, 86), icon: art.clawMarks, line: LINES.nails },
    { area: set.area('惨白的脸色', 280, 826, 150, 136), icon: art.paleFace, line: LINES.face },
  ];
  return { set, spots };
}

/** All that she needed was a meal. */
export function recovery(): SceneSet {
  const set = sceneSet('真相', backdrops.hall);
  SUSPECTS.forEach((look, index) => {
    set
      .stand(person('嫌疑人', look), 300 + index * 200, 860)
      .mood('happy')
      .loop(clap)
      .face(index < 2 ? 'right' : 'left');
  });
  const guest = set.stand(person('女人', GUEST, { scale: 1.45 }), 380, 1250).starts(sitUp);
  guest.mood('happy').wear(chopsticks(), inFarHand(bowl())).loop(eat);
  steam(set.stand(picture('面', art.noodles, { anchorY: 0 }), 700, 1250), {
    lasting: true,
    silent: true,
  });
  set.stand(picture('药瓶', art.pills, { angle: 80, scale: 0.8 }), 270, 1260);
  return set;
}
