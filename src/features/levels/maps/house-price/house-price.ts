import { glide, type Script, tween } from '../../../../engine';
import { fadeIn, hide, show } from '../../../../kit/visibility';
import { held, inFarHand } from '../../../../people/look';
import { idle } from '../../../../people/movements/basics';
import { typeAway, wipe } from '../../../../people/movements/chores';
import { bow, cheer } from '../../../../people/movements/feelings';
import { impact } from '../../../../props/effects/stars';
import { splash } from '../../../../props/effects/water';
import { swaying } from '../../../../props/idling';
import { dialogue, effects, soundBank } from '../../../../sound';
import { redraw } from '../../../../ui/build';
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
import { hovel } from './scene';

const TIP =
  '窗帘一拉开，白萝卜就变样。\n给狗穿上那身衣服，它就能上岗。\n变了样的东西，都再点一下。';
const WRITING_SECONDS = 1.5;
/** The butler is not the quickest. */
const BOW_DELAY_SECONDS = 4.5;

export const PRICE: CounterRule = { title: '房价：', direction: 1 };

/** With eight tools and a straight face, a hovel becomes worth a hundred million. */
export abstract class HousePrice extends ZhaoCha<Name> {
  readonly gameInfo = RECORD;
  readonly stage = hovel();
  readonly hints = mapHints(TIP, hovel, (stage, pen) => {
    show(stage.ring, stage.huLuLiang);
    pen.tap(stage.chuangLian);
    pen.badge(art.chuiZi, stage.diaoXiang);
    pen.badge(art.luoSiDao, stage.screwArea);
    pen.badge(art.gouYiFu, stage.gou);
    pen.badge(art.huLuAn, stage.fangZhu);
    pen.badge(art.zhuanTou, stage.tvArea);
    pen.badge(art.jianDao, stage.penZai);
    pen.badge(art.huangYouQi, stage.maTong);
    pen.badge(art.caiDao, stage.valve);
  });
  override title = '把房价抬到一个亿';
  override speakers = [this.stage.fangZhu, this.stage.guanjiaSpine];

  override begin(): void {
    this.talk(LINES.opening);
  }

  override areas: Areas<this> = {
    chuangLianTouchArea() {
      hide(this.stage.chuangLian, this.stage.baiLuoBo);
      show(this.stage.guangXian);
      popUp(this.stage.huLuoBo);
      this.unlock('DaLuoBo');
    },
    *guanJiaTouchArea() {
      yield BOW_DELAY_SECONDS;
      this.stage.guanjiaSpine.loop(bow);
      this.talk(LINES.obliged);
    },
  };

  override props: Props<this, Name> = {
    huangYouQi: {
      touchArea: this.stage.maTong,
      endNode: this.stage.jinMaTong,
      unlocks: 'HuangJinMaTong',
      callFunction() {
        hide(this.stage.maTong);
        splash(this.stage.jinMaTong, { colour: '#ffcc38' });
      },
    },
    caiDao: {
      touchArea: this.stage.shuiGuan,
      *callFunction() {
        const { shuiGuan, poShuiGuan, fangJianShui, ring } = this.stage;
        this.voice('刀砍管路');
        yield* this.#work('caiDao', 810, 400);
        hide(shuiGuan);
        show(poShuiGuan);
        splash(poShuiGuan);
        fadeIn(fangJianShui, 1.5);
        popUp(ring, 0.8);
        this.unlock('TianRanYongChi');
      },
    },
    gouYiFu: {
      touchArea: this.stage.gou,
      endNode: this.stage.gouShenShangYi,
      unlocks: 'AnBaoQuan',
      callFunction() {
        this.stage.gou.play('bark');
      },
    },
    jianDao: {
      touchArea: this.stage.penZai,
      *callFunction() {
        this.voice('剪子修剪盆栽');
        yield* this.#work('jianDao', 635, 560);
        redraw(this.stage.penZai, art.迎客松);
        this.unlock('PenZai');
      },
    },
    luoSiDao: {
      touchArea: this.stage.screwArea,
      *callFunction() {
        const { ningLuoSiSpine, chuangSpine } = this.stage;
        tween(ningLuoSiSpine).by(0.8, { angle: 720 }).by(0.3, { y: -70 }, 'quadIn').start();
        this.sound('拧螺丝');
        yield* this.#work('luoSiDao', 296, 760);
        this.voice('床摇的声音');
        swaying(chuangSpine, 4, 0.4);
        this.unlock('YaoYaoChuang');
      },
    },
    zhuanTou: {
      touchArea: this.stage.tvArea,
      *callFunction() {
        this.voice('板砖拍电视');
        yield* this.#work('zhuanTou', 620, 300);
        this.stage.dianShiJi.play('on');
        this.unlock('DianShiJi');
      },
    },
    chuiZi: {
      touchArea: this.stage.diaoXiang,
      *callFunction() {
        const { set, arm } = this.stage;
        this.voice('锤子砸雕塑');
        yield* this.#work('chuiZi', 270, 430);
        impact(arm);
        glide(arm, 0.4, { ...set.at(180, 720), angle: -120 }, 'quadIn');
        this.unlock('DuBiDiaoXiang');
      },
    },
    huLuAn: {
      touchArea: this.stage.fangZhu,
      *callFunction() {
        const { fangZhu, huLuLiang } = this.stage;
        fangZhu.loop(wipe);
        this.sound('盘葫芦');
        yield* this.#work('huLuAn', 565, 1030, 1.2);
        fangZhu.loop(idle);
        show(huLuLiang);
        this.unlock('HuLu');
      },
    },
  };

  override found(): void {
    const { xiazhuSpine } = this.stage;
    this.cutOff(xiazhuSpine);
    this.runOn(xiazhuSpine, this.#takeNote());
  }

  override ending(): void {
    const { fangZhu, huLuLiang } = this.stage;
    hide(huLuLiang);
    fangZhu
      .hold(inFarHand(held(art.huLuLiang)))
      .mood('laughing')
      .loop(cheer);
    this.celebrate();
  }

  *#takeNote(): Script {
    this.stage.xiazhuSpine.mood('shocked').loop(typeAway);
    yield WRITING_SECONDS;
    this.stage.xiazhuSpine.mood('happy').loop(idle);
  }

  /** Shows a dropped tool once more, for three strokes at a point of the backdrop. */
  *#work(name: string, x: number, y: number, seconds = 0.9): Script {
    const { set } = this.stage;
    const tool = set.child(name).set({ ...set.at(x, y), active: true });
    tween(tool)
      .to(seconds / 6, { angle: -25 })
      .to(seconds / 6, { angle: 30 })
      .repeat(3)
      .start();
    yield seconds;
    hide(tool);
  }
}

export const sounds = soundBank({
  刀砍管路: effects.hit,
  剪子修剪盆栽: effects.scissors,
  拧螺丝: effects.screw,
  床摇的声音: effects.rope,
  板砖拍电视: effects.slap,
  锤子砸雕塑: effects.hammer,
  盘葫芦: effects.sparkle,
  ...dialogue(['man', 'old-man'], [...Object.values(LINES), ...linesOf(RECORD)]),
});
