import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { held } from '../../../../people/look';
import { cry, idle } from '../../../../people/movements/basics';
import { cheer, dance } from '../../../../people/movements/feelings';
import { scold } from '../../../../people/movements/quarrels';
import { goldChain, sunglasses } from '../../../../people/wardrobe/accessories';
import { pearls, shoes, slickHair, suit, trousers } from '../../../../people/wardrobe/basics';
import { eveningDress } from '../../../../people/wardrobe/modern';
import { money } from '../../../../people/wardrobe/things';
import { smoke } from '../../../../props/effects/clouds';
import { moneyBurst, moneyRain } from '../../../../props/effects/money';
import { dialogue, effects, soundBank } from '../../../../sound';
import { OUTLINED, picture, text, write } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { level, type Reactions, TouchLevel, textHints } from '../shared';
import { ANSWER, OPENING, PRIZE, PURCHASES, TIP } from './lines';
import art from './pictures';
import { yard } from './scene';

type Target = Exclude<keyof typeof PURCHASES, '飞机模型'>;

/** Nine purchases spend the prize to the last yuan. The plane spends it at once. */
class BaiRiZuoMeng extends TouchLevel {
  readonly scene = yard();
  readonly hints = textHints([TIP], [ANSWER]);
  override title = '花光一亿八千万';
  override music = '';
  override lines = [OPENING];
  override opening = 0;
  override speakers = [this.scene.man, this.scene.parents[0] as Node, this.scene.after.扫把];
  override goal = 9;
  curMoney = PRIZE;
  purchases = 0;

  override onLoad(): void {
    super.onLoad();
    this.#showMoney();
  }

  override reactions: Reactions<this> = {
    房子() {
      show(this.scene.more.carpet);
      return this.replace('房子');
    },
    扫把: () => this.replace('扫把'),
    电动车: () => this.replace('电动车'),
    鸭子: () => this.replace('鸭子'),
    男人() {
      moneyBurst(
        this.scene.man
          .wear(slickHair(), suit('#f2bc3c'), trousers('#f6efe0'), shoes(), goldChain())
          .loop(idle),
      );
      return this.buy('男人');
    },
    老婆() {
      moneyBurst(
        this.scene.wife.wear(eveningDress('#e0507c'), pearls()).hold(held(art.蛋糕)).mood('love'),
      );
      return this.buy('老婆');
    },
    *爸妈() {
      const { root, parents, more } = this.scene;
      for (const parent of parents)
        moneyBurst(parent.wear(sunglasses()).hold(held(art.行李箱)).mood('laughing').loop(dance));
      yield* this.buy('爸妈');
      show(more.hoe);
      for (const parent of parents) parent.walkTo(root.at(1100, 0).x, parent.y);
    },
    院子外的人() {
      show(this.scene.more.uncle);
      for (const relative of this.scene.relatives)
        moneyBurst(relative.hold(money()).mood('love').loop(cheer));
      return this.buy('院子外的人');
    },
    裤兜() {
      show(this.scene.card);
    },
    银行卡({ x, y }) {
      moneyBurst(this.scene.root, { x, y });
      show(this.scene.more.safe);
      return this.buy('银行卡');
    },
    *飞机模型() {
      const { root, man, wife, relatives } = this.scene;
      this.decide('lost');
      this.run(this.pay(this.curMoney));
      this.say(PURCHASES.飞机模型.line);
      const tail = { ...root.at(1440, 330), anchorX: 1 };
      const plane = root.addChild(picture('飞机', art.飞机, tail));
      yield glide(plane, 3, { x: -600 });
      hide(plane);
      const stamp = root.addChild(
        picture('gaizhang', art.破产, { x: -120, y: 236, angle: 14, scale: 3 }),
      );
      yield glide(stamp, 0.2, { scale: 1 }, 'quadIn');
      Common5.playRecipe(effects.hit);
      man.loop(cry);
      wife.face(man).mood('angry').loop(scold);
      for (const relative of relatives) relative.mood('shocked').loop(idle);
      this.lose(0.8 + 3);
    },
  };

  *replace(name: keyof typeof this.scene.before): Script {
    hide(this.scene.before[name]);
    show(this.scene.after[name]);
    smoke(this.scene.after[name], { scale: 1.3 });
    yield* this.buy(name);
  }

  *buy(name: Target): Script {
    this.purchases++;
    this.run(this.pay(PURCHASES[name].cost));
    yield this.count(this.say(PURCHASES[name].line));
    // The line may be that of an earlier purchase than the last.
    if (this.purchases === this.goal - 1) show(this.scene.operate);
  }

  *pay(cost: number): Script {
    const style = { ...OUTLINED, size: 36, color: 0xff7a66 };
    const { money, value } = this.scene;
    const label = money.addChild(text('cost', `-${cost}万元`, { y: value.y }, style));
    yield tween(label).by(0.5, { y: 50 }).play();
    label.destroy();
    Common5.playRecipe(effects.coin);
    this.curMoney -= cost;
    this.#showMoney();
  }

  override *ending(): Script {
    const { root, man, wife, after, relatives } = this.scene;
    moneyRain(root, { lasting: true });
    for (const rich of [man, wife]) rich.mood('laughing').loop(dance);
    for (const guest of [after.扫把, ...relatives]) guest.mood('laughing').loop(cheer);
    root.addChild(picture('花光', art.花光, root.at(390, 320)).with(PopIn));
    yield 3;
    this.win(0);
  }

  #showMoney(): void {
    const words = this.curMoney > 0 ? `金钱：${this.curMoney}万元` : '金钱：0';
    write(this.scene.value, words);
  }
}

const spoken = [OPENING, ...Object.values(PURCHASES).map(({ line }) => line)];

export default level({
  script: BaiRiZuoMeng,
  sounds: soundBank(dialogue(['man', 'old-man', 'woman'], spoken)),
});
