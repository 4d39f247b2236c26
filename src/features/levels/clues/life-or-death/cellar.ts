import { HEIGHT, type Script, tween } from '../../../../engine';
import { fidget, shiver } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { hearts } from '../../../../props/effects/signs';
import { television } from '../../../../props/furniture/television';
import { sceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import { type ClueLevel, thingClue } from '../shared';
import { darkness } from '../shared/narration';
import backdrops from './backdrops.pictures';
import { covering } from './covering';
import { IN_THE_CELLAR as LINES } from './lines';
import { HUSBAND, WIFE } from './looks';
import art from './pictures';

/** Chained together under a ceiling of spikes, each learns what the other's secret was for. */
export function cellar(level: ClueLevel) {
  const set = sceneSet('密室', backdrops.cellar);
  const door = set.put(picture('铁门', art.door), 500, 618);
  const tv = set.put(television('电视'), 500, 440);
  const programme = tv.screen.addChild(picture('神秘人', art.captor));
  const wife = set.stand(person('女', WIFE, { scale: 1.3 }).mood('scared').loop(shiver), 312, 950);
  const husband = set.stand(person('男', HUSBAND, { scale: 1.3 }), 688, 950).face('left');
  husband.mood('worried');
  const chain = set.put(picture('锁链', art.chain), 500, 944, husband);
  const trap = set.put(picture('机关', art.trap), 500, -10, chain);
  const gift = set.put(picture('他的礼物', art.gift), 690, 1070);
  const policy = set.put(picture('保单背面', art.policyBack, { angle: 6 }), 330, 1076);
  const straw = set.put(picture('稻草', art.straw), 330, 1080, policy);

  const act = level.layer(set, {
    title: '逃出密室',
    tip: '1.稻草下面压着一张纸\n2.她想输给你，你呢？',
    answer: [
      '点击脚上的锁链',
      '点击铁门',
      '点击头顶的尖刺',
      '点击地上的礼物',
      '上滑稻草，点击保单',
      '猜拳时出剪刀',
    ],
    speakers: [wife, husband],
    clues: [
      { ...thingClue(chain, LINES.chain), icon: art.padlock },
      { ...thingClue(door, LINES.door, () => level.sound('砸')), icon: art.doorIcon },
      {
        name: '尖刺',
        icon: art.spikes,
        spot: set.area('尖刺', 200, 130, 600, 140),
        line: LINES.spikes,
      },
      thingClue(gift, LINES.gift, () => void hearts(wife.loop(fidget))),
      thingClue(policy, LINES.policy, () => void hearts(husband)),
    ],
  });
  covering(act, straw, policy);

  /** Two eyelids, which take 3 s to stay open. */
  function* wakeUp(): Script {
    const lids = [1, -1].map((side) => darkness('眼皮').set({ y: (side * HEIGHT) / 2 }));
    const eyes = act.node.addChild(group('眨眼', {}, lids));
    for (const lid of lids) {
      const open = (share: number) => ({ y: lid.y * (1 + share) });
      tween(lid)
        .to(0.7, open(0.2), 'sineInOut')
        .to(0.3, open(0))
        .to(0.7, open(0.45), 'sineInOut')
        .to(0.3, open(0.05))
        .to(1, open(1), 'sineInOut')
        .start();
    }
    yield 3;
    eyes.destroy();
  }

  return { act, set, wife, husband, door, tv, programme, chain, trap, wakeUp };
}

export type Cellar = ReturnType<typeof cellar>;
