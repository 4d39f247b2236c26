/*
 * Builds the village with its people, weather and hearts, and hands back the nodes that the duel
 * acts on. Whatever comes later in the fight is made here at once and kept hidden: the bolt until
 * a strike, the sun until the surrender. The girl and the gossip stand at the near mark of the
 * set, the two old people on the bench at the far one.
 */
import { ui } from '../../../../core/pictures';
import { Fasten, tween } from '../../../../engine';
import { sitOn } from '../../../../people/movements/basics';
import { think } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { bobbing, swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { GIRL, GOSSIP, GRANDPA, GRANNY } from './looks';
import { flutter } from './movements';
import art from './pictures';

/**
 * Sets both the number of hearts drawn and the health the level starts with, so the two cannot
 * drift apart.
 */
export const LIVES = 2;

/** Nobody gets into the village unquestioned. A thundercloud is the referee. */
export function village() {
  const set = sceneSet('村口', art.village, { far: [630, 0.6], near: [940, 1.3] });
  const sun = set.put(forLater(picture('太阳', art.sun)), 520, 216);
  const granny = set.stand(person('李奶奶', GRANNY), 452, 630).starts(sitOn()).face('left');
  const grandpa = set.stand(person('张大爷', GRANDPA), 530, 628).starts(sitOn()).face('left');
  granny.loop(think);
  set.put(picture('行李箱', art.suitcase), 280, 860, granny);
  const girl = set.stand(person('女', GIRL), 356, 940);
  const gossip = set.stand(person('老太', GOSSIP), 652, 940).face('left').loop(flutter);
  set.put(swaying(picture('母鸡', art.hen, { scaleX: -1 }), 12, 0.5), 700, 1150);

  // The cloud is a group so that strike can slide it sideways with the bolt attached, while the
  // picture inside bobs by itself.
  const cloud = set.addChild(group('雷云', set.at(500, 214)));
  cloud.addChild(bobbing(picture('云', art.cloud), 8, 1.1));
  const bolt = cloud.addChild(picture('闪电', art.bolt, { y: -170, order: -1, active: false }));
  // The flicker repeats on its own, mirroring the bolt and back in 0.06 + 0.08 + 0.06 = 0.2 s; a
  // strike just switches the bolt on and off.
  tween(bolt).to(0.06, { scaleX: -1 }).delay(0.08).to(0.06, { scaleX: 1 }).repeat().start();

  // Hearts are named and placed by index, 心0 at x 0 and 心1 at 58. The play-throughs look them up
  // by these names.
  const hearts = Array.from({ length: LIVES }, (_, nth) =>
    picture(`心${nth}`, art.heart, { x: nth * 58 }),
  );
  const hp = picture('hp', ui.plate, { x: -196, width: 196, height: 66 })
    .addChildren(picture('头像', art.girl, { x: -62, scale: 0.46 }), ...hearts)
    .with(Fasten, { top: 116 })
    .with(AboveBubbles);

  const root = group('layerNode', {}, [set, hp]);
  return { root, set, girl, gossip, granny, grandpa, cloud, bolt, sun, hearts };
}

/**
 * Taken from the return value, so a node added there is at once known to the lightning.
 */
export type Village = ReturnType<typeof village>;
