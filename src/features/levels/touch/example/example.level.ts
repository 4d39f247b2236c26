import { WIFE } from '../../../../people/family';
import { cheer, startle } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { cat } from '../../../../props/animals/cat';
import { hearts } from '../../../../props/effects/signs';
import { fridge } from '../../../../props/furniture/fridge';
import { sceneSet } from '../../../../props/set';
import { dialogue, soundBank } from '../../../../sound';
import { picture } from '../../../../ui/build';
import {
  dragOnto,
  hintList,
  level,
  line,
  NARRATOR,
  type Reactions,
  TouchLevel,
  tappable,
} from '../shared';
import art from './pictures';

// The smallest whole level: one to copy, and what the shell's play-throughs play.

const LINES = [
  line(0, '咪咪饿坏了，快给它找点吃的！', { mood: 'worried' }),
  line(NARRATOR, '冰箱里还剩一条鱼。', { delayTime: 1.5 }),
  line(0, '慢点吃，没人跟你抢～', { mood: 'happy', gesture: cheer }),
  line(0, '猫不能吃巧克力！', { mood: 'shocked', gesture: startle }),
];

function kitchen() {
  const root = sceneSet('kitchen', art.kitchen);
  const cooler = root.stand(fridge('冰箱'), 670, 900);
  const owner = root.stand(person('主人', WIFE), 330, 960);
  const kitten = root.stand(cat('猫'), 500, 1100).loop('sit');
  tappable(cooler.door.set({ name: '冰箱门' }));
  dragOnto(cooler.shelf.put(picture('鱼', art.fish)), kitten);
  dragOnto(root.put(picture('巧克力', art.chocolate), 710, 1080), kitten);
  return { root, cooler, owner, kitten };
}

class Example extends TouchLevel {
  readonly scene = kitchen();
  readonly hints = hintList(['点一下冰箱门，把它打开', '把冰箱里的鱼拖给小猫']);
  override lines = LINES;
  override speakers = [this.scene.owner];
  override opening = 0;
  override goal = 2;

  override reactions: Reactions<this> = {
    *冰箱门() {
      const { door } = this.scene.cooler;
      if (door.isOpen) return;
      yield this.blocking(door.open());
      this.hint(0);
      this.count();
      this.say(1);
    },
    鱼() {
      this.hint(1);
      hearts(this.scene.kitten.loop('eat'));
      this.count(this.say(2));
    },
    巧克力() {
      this.scene.kitten.play('startle');
      this.say(3);
      this.lose(3);
    },
  };

  override revive(): void {
    this.scene.owner.mood('worried');
  }
}

export default level({
  script: Example,
  sounds: soundBank(dialogue(['woman'], LINES)),
  unlisted: { title: '喂饱小猫', seconds: 90 },
});
