import { glide, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { held } from '../../../../people/look';
import { cry, walk } from '../../../../people/movements/basics';
import { bow, cheer } from '../../../../people/movements/feelings';
import { smoke, stink } from '../../../../props/effects/clouds';
import { impact } from '../../../../props/effects/stars';
import { dialogue, effect, effects, repeat, soundBank, voice } from '../../../../sound';
import {
  type Areas,
  type CounterRule,
  linesOf,
  mapHints,
  type Props,
  popUp,
  ZhaoCha,
} from '../shared';
import art from './pictures';
import { LINES, type Name, RECORD } from './record';
import { bedroom } from './scene';

const TIP =
  '女儿舍不得八音盒，把汉堡放上去换。\n柜子里有把锤子，点开拿来用。\n别直接点八音盒，它只抵一百。';
/** The boss's y in the window once he has stood up. */
const UPRIGHT_Y = -50;

/** A fishmonger takes his commission in kind, and must take exactly what he is owed. */
export abstract class Commission extends ZhaoCha<Name> {
  readonly gameInfo = RECORD;
  readonly stage = bedroom();
  readonly hints = mapHints(TIP, bedroom, (stage, pen) => {
    hide(stage.baYinHe, stage.chuang, stage.diZhuan);
    pen.omit('BaYinHeWanJu');
    show(stage.aWangHanBao, stage.zhuTouJinYa, stage.chuiZi, stage.poChuang, stage.dongYu);
    show(stage.poDiBan, stage.qingShu, stage.zuanJie, stage.yongJin);
    stage.guiZi.doors.startOpen();
    stage.laoBan.y = UPRIGHT_Y;
    pen.drag(stage.hanBao, stage.baYinHe);
    pen.drag(stage.chuiZi, stage.dongYu);
    pen.drag(stage.chuiZi, stage.qingShu);
    pen.badge(art.heiSuan, stage.daSao);
    pen.badge(art.大嫂头像, stage.set.child('窗外'));
  });
  override title = '讨回3万佣金';
  override speakers = [
    this.stage.fishmonger,
    this.stage.laoBan.doll,
    this.stage.daSao.doll,
    this.stage.daughter,
  ];
  override counter: CounterRule = { title: '佣金费：', direction: -1 };

  override begin(): void {
    this.talk(LINES.opening);
  }

  override areas: Areas<this> = {
    zhuTouTouchArea() {
      hide(this.stage.zhuTou);
      show(this.stage.zhuTouMeiYa);
      popUp(this.stage.zhuTouJinYa);
      this.unlock('JinYa');
    },
    guiZiTouchArea() {
      this.stage.guiZi.doors.open();
      popUp(this.stage.chuiZi);
    },
    zhuTouchArea() {
      this.stage.zhu.play('jump');
      // Once she has left, her voice comes from afar.
      if (this.stage.daSao.active) this.talk(LINES.pig);
      else this.voice(LINES.pig.str);
    },
  };

  override props: Props<this, Name> = {
    heiSuan: { touchArea: this.stage.daSao, callFunction: () => this.#sicken() },
    chuiZi: {
      swing: () => this.#strike(),
      uses: [
        {
          touchArea: this.stage.chuangTouchArea,
          endNode: this.stage.dongYu,
          unlocks: 'DongYu',
          callFunction: () => {
            hide(this.stage.chuang);
            show(this.stage.poChuang);
            smoke(this.stage.poChuang);
          },
        },
        {
          touchArea: this.stage.diZhuan,
          endNode: this.stage.qingShu,
          unlocks: 'QingShu',
          callFunction: () => {
            hide(this.stage.diZhuan);
            show(this.stage.poDiBan);
          },
        },
      ],
    },
    hanBao: {
      touchArea: this.stage.baYinHe,
      when: () => this.stage.baYinHe.active,
      endNode: this.stage.aWangHanBao,
      unlocks: 'MiZhiXiaoHanBao',
      callFunction() {
        hide(this.stage.baYinHe);
        // The toy stays with her.
        this.stage.daughter.mood('laughing').hold(held(art.baYinHe)).play(cheer);
        this.lock('BaYinHeWanJu');
      },
    },
  };

  override found(name: Name): void {
    if (name === 'BaYinHeWanJu') this.stage.daughter.loop(cry);
  }

  override ending(): void {
    const { fishmonger, daughter } = this.stage;
    fishmonger.takeOff('hand').mood('laughing').loop(cheer);
    daughter.loop(cheer);
    this.celebrate();
  }

  *#strike(): Script {
    const { chuiZi } = this.stage;
    this.voice('锤子砸东西音效');
    yield tween(chuiZi).to(0.15, { angle: -40 }).to(0.1, { angle: 60 }).repeat(2).play();
    impact(chuiZi, { silent: true });
    yield 0.2;
    chuiZi.angle = 0;
  }

  /** The garlic brings up the ring that she swallowed, and the boss out of hiding. */
  *#sicken(): Script {
    const { daSao, laoBan, zuanJie } = this.stage;
    this.voice('大嫂呕吐音效');
    daSao.doll.mood('disgusted').play(bow);
    stink(daSao.doll, { silent: true });
    yield 1;
    glide(laoBan, 0.4, { y: UPRIGHT_Y });
    this.talk(LINES.worry);
    popUp(zuanJie);
    this.unlock('ZuanJie');
    daSao.doll.loop(cry);
    this.makeProp(daSao, { touchArea: laoBan, callFunction: () => this.#depart() });
  }

  *#depart(): Script {
    const { set, laoBan, renYing, shadows, yongJin } = this.stage;
    hide(laoBan);
    show(renYing);
    this.hush();
    this.say(LINES.farewell, { by: set.child('窗外') });
    yield 0.5;
    for (const shadow of shadows) shadow.loop(walk);
    yield tween(renYing).by(2, { x: 600 }).play();
    const { x, y } = yongJin;
    yongJin.set({ ...set.at(640, 400), scale: 0.3, active: true });
    yield glide(yongJin, 0.6, { x, y, scale: 1 });
    this.unlock('YongJin');
  }
}

export const sounds = soundBank({
  锤子砸东西音效: effects.hammer,
  大嫂呕吐音效: effect(
    0.3,
    repeat(2, 0.5, voice(240, 0.42, { to: 150, vowels: 'uoe', throat: 0.86, vibrato: 0.1 })),
  ),
  ...dialogue(['man', 'villain', 'woman', 'child'], [...Object.values(LINES), ...linesOf(RECORD)]),
});
