/*
 * Builds the park and returns the nodes that the level and the duel work on. The people and the
 * dog stand inside the set, while the life bars and the leash group lie beside it under one root.
 */
import { Fasten } from '../../../../engine';
import { cry, foldArms } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { dog as dogOf } from '../../../../props/animals/dog';
import { sceneSet } from '../../../../props/set';
import { group, OUTLINED, picture, text } from '../../../../ui/build';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { dragOnto } from '../../shared/gestures';
import { LifeBar } from './life-bar';
import { CHILD, COAT, OWNER, PLAYER } from './looks';
import art from './pictures';

/** A dog off the leash has cost a little girl her ice cream. */
export function park() {
  const set = sceneSet('公园', art.park, { far: [500, 0.42], near: [940, 1.3] });
  const player = set.stand(person('player', PLAYER), 384, 904);
  const child = set.stand(person('小女孩', CHILD, { scale: 0.9 }), 292, 954).loop(cry);
  set.put(picture('冰淇淋', art.droppedCone), 392, 944, player);
  const npc = set.stand(person('npc', OWNER), 660, 904).face('left').loop(foldArms);
  const dog = set.stand(dogOf('dog', COAT), 548, 954).face('left');

  // The sides match where the two stand: -1 for the player on the left, 1 for the owner on the
  // right.
  const playerHp = new LifeBar('playerHp', art.player, -1, 0x5cc8f0);
  const npcHp = new LifeBar('npcHp', art.owner, 1, 0xff6a5c);
  const versus = text('对', '怼', {}, { ...OUTLINED, size: 46, color: 0xffd84a });
  const bars = group('HpBarArray', { width: 600, height: 84 }, [playerHp.node, npcHp.node, versus])
    .with(Fasten, { top: 116 })
    .with(AboveBubbles);

  // Both points are converted through the set, because the leash and its target hang beside it and
  // not in it.
  const [onThePath, onTheDog] = [set.at(350, 1070), set.at(530, 860)];
  // Has no picture: it is only an area of 240 by 220 around the dog, to drop the leash on.
  const target = group('狗脖子', { ...onTheDog, width: 240, height: 220 });
  const leash = picture('qianyingqi', art.leash, onThePath);
  // Starts inactive, which keeps the leash out of sight and reach during the quiz; the level turns
  // it on.
  const caozuo = group('caozuo', { active: false }, [target, leash]);
  dragOnto(leash, target);

  const root = group('bg', {}, [set, bars, caozuo]);
  return { root, set, player, child, npc, dog, playerHp, npcHp, bars, caozuo };
}

/**
 * Taken from the return value, so a node added there is at once known to the duel.
 */
export type Park = ReturnType<typeof park>;
