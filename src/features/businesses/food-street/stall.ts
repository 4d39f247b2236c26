import { Common5 } from '../../../core/common5';
import { soft, ui } from '../../../core/pictures';
import { ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { PrefabManage } from '../../../core/screens';
import { Button, glide, type Node, type Picture, pictureNamed, tween } from '../../../engine';
import type { Look } from '../../../people/look';
import { eat } from '../../../people/movements/chores';
import { cheer } from '../../../people/movements/feelings';
import { type Person, person } from '../../../people/person';
import { steam } from '../../../props/effects/clouds';
import { swaying } from '../../../props/idling';
import { IndustryManager } from '../../../rules';
import { group, OUTLINED, picture, text, textButton, write } from '../../../ui/build';
import { sparkle } from '../../../ui/sparkle';
import { stallStep } from '../shared/level-step';
import dishes from './dishes.pictures';
import { COOKS, cook, drum, GUESTS, inTurn } from './looks';
import art from './stalls.pictures';

/** Three shops and four carts, each as what lies behind its cook and what before him. */
const LAYOUTS: [back: Picture, front: Picture][] = [
  [art.jianzhu1Back, art.jianzhu1],
  [art.cartBack, art.jianzhuS2],
  [art.jianzhu3Back, art.jianzhu3],
  [art.cartBack, art.jianzhuS1],
  [art.jianzhu2Back, art.jianzhu2],
  [art.cartBack, art.jianzhuS3],
  [art.cartBack, art.jianzhuS4],
];
const ON_GROUND = { anchorY: 20 / 360 };
const UNLIT = 0xe0d4dc;
const LIT = 0xffffff;
const LIGHTING_SECONDS = 0.8;

const figure = (name: string, look: Look, x: number, y: number) =>
  person(name, look, { x, y, scale: 0.56 });

export function reportButton(name: string): void {
  ZaVuDurizo.SetCurGame('美食街产业');
  ZaVuDurizo.BtnsReport(name);
}

/** A stall on its slot: shuttered and for rent, or lit, with its cook and its dish. */
export class MeiShiJieItemScript {
  readonly node: Node;
  readonly #name: string;
  readonly #back: Node;
  readonly #front: Node;
  readonly #income = text('shouyi', '', {}, { ...OUTLINED, color: 0xffe680 });
  /** What it shows while it is for rent. */
  readonly #locked: Node;
  /** He waits at the stall until it opens. */
  readonly #guest: Person;
  #isLit = false;

  constructor(
    readonly IndustryId: number,
    private readonly slot: number,
    kaiyeBtnClickEvent: () => void,
  ) {
    const [back, front] = inTurn(LAYOUTS, slot);
    this.#name = IndustryManager.rowOf(IndustryId).gameTarget;
    this.#back = picture('back', back, { ...ON_GROUND, tint: UNLIT });
    this.#front = picture('front', front, { ...ON_GROUND, tint: UNLIT, order: 2 });
    const sign = picture('招租', art.forRent, { y: 222, anchorY: 1 })
      .with(Button, { handler: kaiyeBtnClickEvent, sound: '' })
      .addChildren(text('caption', '招租', { y: -79 }, { size: 50, bold: true, color: 0xfff0b8 }));
    this.#locked = group('Nokaiye', { order: 1 }, [
      picture('shutter', art.shutter, { y: 164, tint: UNLIT }),
      swaying(sign, 4, 1.1),
    ]);
    this.#guest = figure('guest', inTurn(GUESTS, slot), 116, -52).set({ order: 3 });
    this.#guest.face('left').mood('love').loop(drum);
    this.node = group(this.#name, {}, [this.#back, this.#locked, this.#front, this.#guest]);
    this.refreshItemView();
  }

  refreshItemView(): void {
    if (IndustryManager.recordOf(this.IndustryId).isLock) return;
    if (!this.#isLit) this.#lightUp();
    const income = IndustryManager.getevelEarnMoney(this.IndustryId) * IndustryManager.multiplier();
    write(this.#income, `${Common5.getNumberChangeHanzi(income)}/秒`);
  }

  levelUpClickEvent(): void {
    Common5.playEffect('sound/钱币入账');
    const levels = stallStep.levels();
    const price = IndustryManager.LevelUpSpendMoney(this.IndustryId, levels);
    reportButton(`升级${this.#name}`);
    if (IndustryManager.buyLevels(this.IndustryId, levels)) this.#showLevelUp(price);
    else PrefabManage.showTextTips('余额不足');
  }

  #lightUp(): void {
    this.#isLit = true;
    this.#locked.destroy();
    this.#back.tint = LIT;
    this.#front.tint = LIT;
    const dish = picture('dish', pictureNamed(dishes, this.#name) as Picture, {
      x: 24,
      y: 120,
      scale: 0.9,
    });
    const painted = { size: 28, bold: true, color: 0xfff0c0 };
    const sign = group('iconNode', {}, [dish, text('name', this.#name, { y: 291 }, painted)]);
    steam(dish, { lasting: true, silent: true, scale: 0.4, x: 0, y: 30 });
    const upgrade = textButton('shengjiBtn', '升级', 'green', () => this.levelUpClickEvent(), {
      x: -20,
      y: -40,
      scale: 0.8,
    });
    (upgrade.get(Button) as Button).sound = '';
    this.#guest.mood('happy').loop(eat);
    const light = group('light', { order: -1, opacity: 0 }, [
      picture('air', soft.glow, { y: 180, width: 480, height: 480, tint: 0xffb060, opacity: 190 }),
      picture('floor', soft.glow, { y: -20, width: 460, height: 230, tint: 0xffc070 }),
    ]);
    glide(light, LIGHTING_SECONDS, { opacity: 255 });
    this.node.addChildren(
      light,
      figure('cook', inTurn(COOKS, this.slot), -58, 16).set({ order: 1 }).loop(cook),
      group('kaiyezhong', { order: 4 }, [
        sign,
        picture('plate', ui.plate, { x: -20, y: 46, width: 176, height: 42 }).addChildren(
          this.#income,
        ),
        upgrade,
      ]),
    );
  }

  #showLevelUp(price: number): void {
    const style = { ...OUTLINED, size: 34, color: 0xff8a70 };
    const paid = text('kouchuLab', `-${Common5.getNumberChangeHanzi(price)}`, { order: 5 }, style);
    tween(this.node.addChild(paid))
      .to(0.5, { y: 180 }, 'quadOut')
      .call(() => paid.destroy())
      .start();
    (this.node.child('cook') as Person).play(cheer);
    sparkle(this.#income);
  }
}
