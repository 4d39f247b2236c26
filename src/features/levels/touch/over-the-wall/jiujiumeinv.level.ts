import { Common5 } from '../../../../core/common5';
import { ui } from '../../../../core/pictures';
import { glide, HEIGHT, type Script, stopTweens, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import type { Movement } from '../../../../people/movement';
import { cry, run, stand, wave } from '../../../../people/movements/basics';
import { stamp } from '../../../../people/movements/feelings';
import { lurch } from '../../../../people/undead';
import { dog } from '../../../../props/animals/dog';
import { smoke, spray } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { bobbing } from '../../../../props/idling';
import { dialogue, effects, lines, music, soundBank } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { hintsOf, level, linesOf, type Reactions, TouchLevel } from '../shared';
import { LINES, STEPS } from './lines';
import art from './pictures';
import { street } from './scene';

type Thing = keyof typeof STEPS;
const NAMES = Object.keys(STEPS) as Thing[];

/**
 * How each thing lies on the pile: by how many units it lifts her, and its size there. Together
 * they are as high as the wall, in any order.
 */
const LYING: Record<Thing, readonly [thickness: number, scale: number]> = {
  垃圾桶: [80, 0.8],
  狗狗: [76, 0.57],
  石墩: [70, 0.8],
  路灯: [14, 0.66],
  配电箱: [68, 0.68],
  消防栓: [58, 0.82],
  井盖子: [26, 1],
  铁桶: [66, 0.76],
  相册: [60, 0.78],
  玻璃窗: [70, 0.6],
};

const balance: Movement = {
  length: 1.1,
  keys: {
    0: { near: [-84, -14], far: [86, 6], nearHand: 'open', farHand: 'open', lean: -5, head: 4 },
    0.55: { near: [-88, 10], far: [88, -18], lean: 5, head: -4 },
  },
};
const reach: Movement = {
  length: 0.8,
  keys: {
    0: { near: [56, 44], far: [84, 40], nearHand: 'open', farHand: 'open', head: -14, lean: 4 },
    0.4: { near: [66, 28], far: [78, 56], head: -10, lean: 8 },
  },
};

/** Ten things of the street make a pile as high as the wall. The newspaper is not one of them. */
class JiuJiuMeiNv extends TouchLevel {
  readonly scene = street();
  readonly hints = hintsOf(STEPS);
  override music = '背景音';
  override lines = [LINES.plea];
  override opening = 0;
  override speakers = [this.scene.girl, this.scene.reader];
  override logY = 495;
  override goal = NAMES.length;
  /** The height of the pile. */
  #height = 0;

  override reactions: Reactions<this> = {
    ...Object.fromEntries(NAMES.map((name) => [name, () => this.stack(name)])),
    窗户() {
      const { sash, pane, photo } = this.scene;
      Common5.playRecipe(effects.door);
      hide(sash);
      show(pane, photo);
      const { x } = pane;
      glide(pane.set({ x: sash.x }), 0.25, { x });
    },
    *报纸() {
      const { reader, girl } = this.scene;
      this.decide('lost');
      reader.starts(stand).loop(stamp);
      yield this.say(LINES.anger);
      Common5.playRecipe(effects.scream);
      girl.loop(cry);
      yield* this.#chase();
      this.lose();
    },
  };

  stack(name: Thing): void {
    const { stones, girl } = this.scene;
    const [thickness, scale] = LYING[name];
    const place = { x: (stones.children.length % 2) * 14 - 7, y: this.#height + thickness / 2 };
    if (name === '狗狗') {
      const { x } = place;
      stones.addChild(dog('垫脚的狗狗', {}, { x, y: this.#height, scale }).loop('stand'));
    } else {
      const angle = art[name].height > art[name].width ? 90 : 0;
      stones.addChild(picture(`垫脚的${name}`, art[name], { ...place, scale, angle }));
    }
    this.#height += thickness;
    smoke(stones, { ...place, scale: 0.7, silent: true });
    stopTweens(girl);
    tween(girl.loop(balance))
      .jumpTo(0.35, { x: stones.x, y: stones.y + this.#height }, 60)
      .start();
    this.hint(NAMES.indexOf(name));
    if (stones.children.length > 3) girl.mood('worried');
    if (stones.children.length > 6) girl.mood('determined');
    this.#leaveGap(name);
    if (this.curSchedule + 1 < this.goal) this.say(STEPS[name].line);
    Common5.playRecipe(effects.drop);
    this.count();
  }

  /** Most things are missed where they stood. */
  #leaveGap(name: Thing): void {
    const { root, walker, light, sparks, neighbour, puddle } = this.scene;
    if (name === '路灯') hide(light);
    if (name === '配电箱') show(sparks);
    if (name === '消防栓') {
      show(puddle);
      spray(puddle, { angle: 90, colour: '#9cdcf8', lasting: true });
    }
    if (name === '井盖子') {
      show(neighbour);
      bobbing(neighbour);
    }
    if (name === '铁桶') {
      const { x, y } = root.at(350, 1316);
      walker.loop(reach).walkTo(x, y);
    }
  }

  /** The wall is no obstacle to him: he runs up it, and cuts off her way. */
  *#chase(): Script {
    const { root, reader } = this.scene;
    yield glide(reader.face('right').loop(run), 0.5, root.at(770, 1010));
    yield glide(reader.set({ angle: 90 }), 0.5, root.at(770, 490));
    yield glide(reader.set({ angle: 0 }).face('left'), 0.2, root.at(640, 462));
    reader.loop(stamp);
  }

  /** The other side: a camp, a stall with sausages, and who can only look on. */
  override *ending(): Script {
    const { root, girl, walker, reader, newspaper, neighbour } = this.scene;
    girl.mood('happy');
    yield this.say(LINES.relief);
    const night = { width: 1000, height: HEIGHT, tint: 0x242c58, order: -9 };
    root.addChildren(
      picture('blackback', ui.white, night),
      picture('夜空', art.夜空, { ...root.at(500, 240), order: -8 }),
      picture('营地', art.camp, { y: (art.camp.height - HEIGHT) / 2, order: -6 }),
    );
    walker.set({ ...root.at(420, 640), order: -7 }).loop(lurch);
    reader.starts(stand).set({ ...root.at(700, 630), order: -7 });
    newspaper.set({ ...root.at(640, 500), order: -5 });
    stopTweens(neighbour);
    neighbour.set({ ...root.at(270, 446), order: -5, active: true });
    const friend = dog('得救的狗狗', {}, { ...root.at(560, 480), order: -3, scale: 1.2 });
    root.addChild(friend);
    tween(friend)
      .jumpTo(0.6, root.at(610, 1180), 80)
      .call(() => friend.loop('sit'))
      .start();
    girl.set({ ...root.at(430, 1200), order: -2, scale: 1.2 }).loop(wave);
    hearts(girl, { lasting: true, silent: true });
    this.say(LINES.thanks);
    this.win(3);
  }
}

const sounds = soundBank({
  背景音: music('tense', 2),
  ...dialogue(['woman', 'villain'], [LINES.plea, LINES.thanks, LINES.anger]),
  ...lines('woman', LINES.relief.str, ...linesOf(STEPS).map(({ str }) => str)),
});

export default level({ script: JiuJiuMeiNv, sounds, unlisted: { title: '帮她翻过高墙' } });
