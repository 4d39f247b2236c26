import { ui } from '../../../../core/pictures';
import { Button, type Node, type Picture } from '../../../../engine';
import { held, inFarHand } from '../../../../people/look';
import { cry, laugh, wave } from '../../../../people/movements/basics';
import { clap } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { money } from '../../../../people/wardrobe/things';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { group, OUTLINED, picture, text } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { dimming, OFFICER } from '../shared';
import backdrops from './backdrops.pictures';
import { COURIER, HUSBAND, WIFE } from './looks';
import art from './pictures';
import worn from './worn.pictures';

export type Suspect = 'laogong' | 'waimai';

/** The two suspects, over the dimmed scene. */
export function culpritChoice(blame: (suspect: Suspect) => void): Node {
  const card = (suspect: Suspect, name: string, face: Picture, x: number) =>
    picture(suspect, ui.cell, { x, width: 260, height: 330 })
      .addChildren(
        picture('face', face, { y: 40, scale: 1.1 }),
        text('name', name, { y: -114 }, { size: 40, bold: true }),
      )
      .with(Button, { handler: () => blame(suspect) })
      .with(PopIn);
  return group('chooseLayer', {}, [
    dimming(),
    text('title', '谁是真凶？', { y: 250 }, { ...OUTLINED, size: 60 }),
    card('laogong', '老公', art.laogong, -144),
    card('waimai', '快递员', art.waimai, 144),
  ]);
}

/** The police station, with whoever was blamed behind bars. */
export function station(blamed: Suspect): SceneSet {
  const isJust = blamed === 'laogong';
  const set = sceneSet(isJust ? '结束场景' : '结束场景2', backdrops.station);
  set
    .stand(person('犯人', isJust ? HUSBAND : COURIER, { scale: 1.3 }), 604, 862)
    .face('left')
    .loop(cry);
  set.stand(picture('铁栏', art.bars, { anchorY: 0, scale: 1.26 }), 604, 884);
  const officer = set.stand(person('警察', OFFICER, { scale: 1.15 }), 300, 930);
  if (isJust) {
    officer.mood('happy').loop(clap);
    set
      .stand(person('妻子', WIFE, { scale: 1.45 }), 350, 1410)
      .hold(inFarHand(held(worn.certificate)))
      .loop(wave);
    set
      .stand(person('送件人', COURIER, { scale: 1.45 }), 660, 1400)
      .face('left')
      .mood('laughing')
      .loop(clap);
  } else {
    set.stand(person('老公', HUSBAND, { scale: 1.7 }).hold(money()).loop(laugh), 560, 1460);
  }
  return set;
}
