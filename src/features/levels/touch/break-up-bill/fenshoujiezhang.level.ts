/*
 * Runs a level in which sixteen items are dragged onto the bill of whoever paid for them. The
 * reactions link a node's name to what happens: an item goes through book, which writes its label
 * and counts it, two wrong things lose through #refuse, and the rest uncover further items. Once
 * the count reaches the goal, ending plays the quarrel out.
 */
import { Common5 } from '../../../../core/common5';
import { type Node, type Script, tween } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import { kneel, point } from '../../../../people/movements/basics';
import { beg, startle } from '../../../../people/movements/feelings';
import { kick, scold, struck } from '../../../../people/movements/quarrels';
import { smoke } from '../../../../props/effects/clouds';
import { dizziness, impact } from '../../../../props/effects/stars';
import { dialogue, effects, soundBank } from '../../../../sound';
import { picture, redraw } from '../../../../ui/build';
import { hintsOf, level, linesOf, type Reactions, TouchLevel } from '../shared';
import { CLOSING, HE, ITEMS, OPENING, WRONG_ITEMS } from './lines';
import art from './pictures';
import { flat } from './scene';

/**
 * The order of the keys gives the hint numbers, so 音乐盒 is 0 and 猫 is 12.
 */
const NAMES = Object.keys(ITEMS);

/** He wants to settle who spent what. It does not go his way. */
class FenShouJieZhang extends TouchLevel {
  readonly scene = flat();
  readonly hints = hintsOf(ITEMS);
  override title = '算清两人的每一笔账';
  override speakers = [this.scene.boy, this.scene.girl];
  override waitsForBubble = true;
  override goal = NAMES.length;

  override *begin(): Script {
    for (const line of OPENING) yield this.blocking(this.say(line));
  }

  /**
   * Keys must match the node names in the scene. The spread makes one booking entry per name in
   * ITEMS; the two refused things are not in there and need their own.
   */
  override reactions: Reactions<this> = {
    ...Object.fromEntries(NAMES.map((name) => [name, (item: Node) => this.book(item)])),
    化妆品: () => this.#refuse('化妆品'),
    臭袜子: () => this.#refuse('臭袜子'),
    *剪刀2() {
      const { root, pillow, uncovered } = this.scene;
      const place = { x: pillow.x - 50, y: pillow.y + 16, order: 1 };
      const blades = root.addChild(picture('剪刀spine', art.剪刀2, place));
      Common5.playRecipe(effects.scissors);
      smoke(pillow, { colour: '#ffffff' });
      yield tween(blades)
        .by(0.25, { x: 24, angle: 24 })
        .by(0.25, { x: 24, angle: -24 })
        .repeat(2)
        .play();
      blades.destroy();
      redraw(pillow, art.枕破);
      show(uncovered.银行卡);
    },
    礼物盒关() {
      show(this.scene.uncovered['520礼物盒打开']);
    },
    点购物袋() {
      show(this.scene.uncovered.ns游戏机);
    },
    // The suit already lies inside the wardrobe, so opening the doors is enough and nothing has to
    // be shown.
    衣柜门() {
      this.scene.closet.doors.open();
    },
    抽屉() {
      this.scene.chest.upper.open();
      show(this.scene.uncovered.房产证);
    },
  };

  /**
   * The payer's number picks the column, 0 for him and 1 for her. Label, sound, hint and count
   * come before the yield, so they don't wait for the bubble; the cat's meow follows it.
   */
  *book({ name }: Node): Script {
    const { label, line } = ITEMS[name as keyof typeof ITEMS];
    const said = this.say(line);
    this.scene.columns[line.qiPaoPos]?.write(label);
    Common5.playRecipe(effects.write);
    this.hint(NAMES.indexOf(name));
    this.count();
    if (line.qiPaoPos !== HE) this.scene.boy.mood('worried');
    yield said;
    if (name === '猫') this.sound('喵叫');
  }

  #refuse(wrong: keyof typeof WRONG_ITEMS): void {
    const { boy, girl } = this.scene;
    this.lose(3);
    this.say(WRONG_ITEMS[wrong]);
    girl.loop(scold);
    boy.mood('scared').play(startle);
  }

  override *ending(): Script {
    const { root, boy, girl } = this.scene;
    const [plea, answer] = CLOSING;
    yield 2.5;
    // They back off, which leaves room for his bubble beside her face.
    tween(girl).jumpTo(0.5, root.at(670, 1150), 16, 2).start();
    // Her jump runs alongside and takes the same half second, so waiting for his covers both.
    yield tween(boy).jumpTo(0.5, root.at(350, 1150), 16, 2).play();
    boy.starts(kneel).loop(beg);
    yield this.say(plea);
    yield this.say({ ...answer, gesture: point });
    this.win(3);
    yield girl.runTo(boy.x + 190);
    girl.play(kick);
    // The stars and his fall wait for the moment of contact in her kick, not for its end.
    yield girl.moment('impact');
    impact(boy);
    boy.play(struck);
    yield tween(boy).jumpTo(0.5, root.at(310, 1060), 140).play();
    dizziness(boy.mood('dizzy'), { lasting: true });
    girl.mood('smug');
  }
}

/**
 * The voices stand in the order of the payer numbers, man 0 and woman 1; 喵叫 is the name book plays
 * for the cat.
 */
const sounds = soundBank({
  ...dialogue(
    ['man', 'woman'],
    [...OPENING, ...linesOf(ITEMS), ...Object.values(WRONG_ITEMS), ...CLOSING],
  ),
  喵叫: effects.cat,
});

export default level({ script: FenShouJieZhang, sounds });
