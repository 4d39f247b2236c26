import { Common5 } from '../../../../core/common5';
import { ui } from '../../../../core/pictures';
import { Blocker, glide, HEIGHT, type Script } from '../../../../engine';
import { fadeAway, fadeIn, hide } from '../../../../kit/visibility';
import { cry, foldArms, kneel, lieOn, sitUp } from '../../../../people/movements/basics';
import { holdOut, typeAway } from '../../../../people/movements/chores';
import { clap } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { hearts } from '../../../../props/effects/signs';
import { rain, sweat } from '../../../../props/effects/water';
import { bed } from '../../../../props/furniture/bed';
import { sceneSet } from '../../../../props/set';
import { group, picture, text } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import type { Level, Line } from '../shared';
import { BABY, HUSBAND, IN_LAW, MOTHER, NURSE, SPECIALIST, SURGEON, WIFE } from './cast';
import { HUSBAND_SAYS, SPECIALIST_SAYS, WIFE_SAYS } from './lines';
import art from './pictures';
import type { Corridor } from './scene';
import things from './things.pictures';

const COMMENT_SECONDS = 2;
const PANEL = { seconds: 3.2 };
/** Over the window: below, the panel would hide the bouquet. */
const WARD_LOG_Y = 300;
const COMMENT = { size: 32, bold: true, color: 0x54434a };

/** The husband kneels in the rain, and the onlookers have their say. */
export function* mourn(
  { root, map }: Corridor,
  level: Level,
  talk: Line[],
  hasBaby: boolean,
): Script {
  const husband = person('丈夫', HUSBAND, { x: -110, y: -560, scale: 1.6 }).starts(kneel).loop(cry);
  const failScene = group('failScene', { width: 1000, height: HEIGHT }, [
    picture('night', ui.white, { width: 1000, height: HEIGHT, tint: 0x3c4460 }),
    picture('ground', ui.white, { y: -560, width: 1000, height: 240, tint: 0x2c3248 }),
    husband,
    hasBaby
      ? person('孩子', BABY, { x: 150, y: -490, scale: 1.3 }).face('left').loop(cry)
      : undefined,
    picture('婴儿车', things.pram, { x: 160, y: -450, scaleX: -1.3, scaleY: 1.3 }),
  ]);
  rain(failScene, { lasting: true });
  map.set({ x: 0, y: 0 });
  yield fadeIn(root.addChild(failScene.with(Blocker)));
  for (const [i, head] of [art.aunt, art.girl, art.uncle].entries()) {
    const { str } = talk[i] as Line;
    const row = group('soundStr', { y: 400 - i * 170 }, [
      picture('路人', head, { x: -220, scale: 0.85 }),
      picture('plate', things.plate, { x: 70 }),
      text(`str${i}`, str, { x: 80 }, COMMENT),
    ]);
    failScene.addChild(row.with(PopIn));
    Common5.playEffectCustom(level.bundle, `sound/${str}`);
    yield COMMENT_SECONDS;
  }
  level.lose();
}

/** The bell fetches a specialist, who saves both. */
export function* keepBoth(scene: Corridor, level: Level): Script {
  const { root, slots } = scene;
  hide(...slots);
  yield* specialistArrives(scene, level);
  scene.view.reset();
  // These two fill the screen, also where the slots were.
  const scene4 = root.addChild(operation().set({ order: 2 }));
  level.sound('心跳');
  yield fadeIn(scene4);
  yield 3;
  const { scene5, wife, bouquet } = family();
  level.bubbleParent = root.addChild(scene5.set({ order: 1 }));
  level.log.node.y = WARD_LOG_Y;
  level.sound('婴儿哭');
  yield fadeAway(scene4, 0.5);
  level.say(WIFE_SAYS, { by: wife });
  yield 2;
  yield glide(bouquet, 0.5, { y: -512 }, 'quadOut');
  hearts(wife, { lasting: true });
  yield level.say(HUSBAND_SAYS, PANEL);
  level.win(2);
}

function* specialistArrives({ map, view, mother, inLaw }: Corridor, level: Level): Script {
  view.takesFingers = false;
  glide(map, 1, { x: 0, y: -100, scale: 2 * view.fitScale }, 'sineInOut');
  mother.face('left').runTo(-620);
  inLaw.runTo(620);
  map.put(picture('背景2', art.openDoor), 500, 560);
  const specialist = map.stand(
    person('专家', SPECIALIST, { scale: 1.05 }).loop(foldArms),
    540,
    790,
  );
  map.stand(person('护士2', NURSE, { scale: 0.9 }).mood('love').loop(clap), 390, 780);
  yield 0.5;
  const certificate = map.addChild(picture('手拿证件', things.certificate, { x: 60, y: -420 }));
  yield glide(certificate.set({ order: -1 }), 0.5, { y: -131 }, 'quadOut');
  level.say(SPECIALIST_SAYS, PANEL);
  specialist.speak(3);
  yield 5;
}

function operation() {
  const set = sceneSet('scene4', art.theatre);
  const surgeon = person('主刀', SURGEON, { scale: 1.4 }).face('left').loop(typeAway);
  sweat(set.stand(surgeon, 640, 1130), { lasting: true });
  set.stand(person('护士', NURSE, { scale: 1.25 }).mood('determined').loop(holdOut), 320, 1090);
  const couch = set.stand(
    bed('手术台', { colour: '#dfe6ee', quiltColour: '#58b8a0', scale: 1.3 }),
    500,
    1220,
  );
  couch.mattress.put(person('产妇', WIFE).starts(lieOn()).mood('sleeping'));
  couch.quilt.startAs('cover');
  return set;
}

function family() {
  const scene5 = sceneSet('scene5', art.ward);
  scene5.stand(person('妈妈', MOTHER, { scale: 1.2 }).mood('laughing').loop(clap), 300, 880);
  scene5.stand(
    person('婆婆', IN_LAW, { scale: 1.2 }).face('left').mood('shy').loop(clap),
    700,
    880,
  );
  const cot = scene5.stand(
    bed('病床', { colour: '#fff', quiltColour: '#ffc4d0', scale: 1.35 }),
    500,
    1190,
  );
  const wife = cot.mattress.put(person('妻子', WIFE).starts(sitUp).loop(holdOut), -70);
  cot.quilt.startAs('cover');
  const baby = person('孩子', BABY, { scale: 1.3 }).starts(sitUp).face('left').loop(clap);
  scene5.put(baby, 610, 1040, cot);
  const bouquet = scene5.addChild(picture('手拿花束', things.bouquetInHand, { x: 150, y: -900 }));
  return { scene5, wife, bouquet };
}
