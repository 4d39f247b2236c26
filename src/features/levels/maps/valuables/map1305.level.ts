import { glide, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { cry, idle, laugh } from '../../../../people/movements/basics';
import { cheer, clap, shiver } from '../../../../people/movements/feelings';
import { hearts } from '../../../../props/effects/signs';
import { impact } from '../../../../props/effects/stars';
import { splash } from '../../../../props/effects/water';
import { dialogue, effects, soundBank } from '../../../../sound';
import { redraw } from '../../../../ui/build';
import {
  type Areas,
  type CounterRule,
  knock,
  level,
  linesOf,
  mapHints,
  type Props,
  popUp,
  stopRattling,
  VERSION_4,
  yaohuangAnim,
  ZhaoCha,
} from '../shared';
import type { Drop } from '../shared/prop';
import art from './pictures';
import { ANTIQUES, LINES, type Name, RECORD, TRAPS } from './record';
import { den } from './scene';

const TIP =
  '点开柜子，里面有台新游戏机。\n用锯子锯开地上那块石头。\n墙要砸就砸两锤，一锤三锤都亏。';
const BLOW_SECONDS = 1;
const FALL_SECONDS = 0.5;
const SAW_STROKES = 4;
const STROKE_SECONDS = 0.3;
/** How long Qiang trembles under a scolding, and then cries for his savings. */
const FRIGHT_SECONDS = 2;
const TEARS_SECONDS = 1.5;

/** To win the old man's consent, Qiang turns his poor room into exactly 888,888. */
class Valuables extends ZhaoCha<Name> {
  readonly profile = VERSION_4;
  readonly gameInfo = RECORD;
  readonly stage = den();
  readonly hints = mapHints(TIP, den, (stage, pen) => {
    pen.omit(...TRAPS);
    show(stage.console9, stage.notebook, stage.cash, stage.antique);
    redraw(stage.wall, art.墙洞);
    redraw(stage.antique, art.GudongBaobei);
    stage.cabinet.doors.startOpen();
    stage.table.drawer.startOpen();
    pen.drag(stage.saw, stage.stone);
    pen.badge(art.橙汁, stage.deskLamp);
    pen.drag(stage.model, stage.notebook);
    pen.badge(art.锤子, stage.lamp);
    pen.badge(art.锤子, stage.wall);
    pen.note('砸两锤', 700, 448);
    pen.note('先开\n抽屉', 916, 600);
  });
  override title = '给干爹凑888888';
  override speakers = [this.stage.elder, this.stage.qiang, this.stage.lady];
  override holdSeconds = 3;
  override counter: CounterRule = { title: '当前金额：', direction: 1, rolls: true };
  /** Something has been taken out of the wall, which takes no more blows. */
  #isFindGudong = false;

  override areas: Areas<this> = {
    guiziArea() {
      this.stage.cabinet.doors.open();
      popUp(this.stage.console9);
      this.unlock('YouXiJi');
    },
    choutiArea() {
      this.stage.table.drawer.open();
      popUp(this.stage.notebook);
    },
    nvrenArea() {
      this.stage.lady.play(cheer);
      this.talk(LINES.nvrenArea);
    },
    dashuArea: () => this.talk(LINES.dashuArea),
    dayeArea: () => this.talk(LINES.dayeArea),
  };

  override props: Props<this, Name> = {
    锯子: {
      touchArea: this.stage.stone,
      *callFunction() {
        const { saw, stone } = this.stage;
        this.voice('锯子');
        tween(saw.set({ x: stone.x - 20, y: stone.y + 60, active: true }))
          .by(STROKE_SECONDS / 2, { x: 40, y: 10 })
          .by(STROKE_SECONDS / 2, { x: -40, y: -26 })
          .repeat(SAW_STROKES)
          .start();
        yield SAW_STROKES * STROKE_SECONDS;
        hide(saw);
        redraw(stone, art.翡翠);
        this.unlock('JueshiFeicui');
      },
    },
    橙汁: {
      touchArea: this.stage.deskLamp,
      endNode: this.stage.goldBall,
      unlocks: 'JingQiu',
      callFunction() {
        hide(this.stage.deskLamp);
        splash(this.stage.goldBall, { colour: '#ffa820' });
      },
    },
    房屋模型: {
      touchArea: this.stage.notebook,
      byBox: 'overlapping',
      when: () => this.area('choutiArea').isTouchOff,
      unlocks: 'FangBen',
      callFunction() {
        hide(this.stage.notebook);
        popUp(this.stage.deed);
      },
    },
    锤子: {
      uses: [
        {
          touchArea: this.stage.taidengArea,
          byBox: 'overlapping',
          swing: () => this.#knockLampDown(),
          unlocks: 'Money',
        },
        ...ANTIQUES.map((name) => this.#blowOnWall(name)),
      ],
    },
  };

  override *found(name: Name): Script {
    const { cash, antique, qiang } = this.stage;
    if (name === 'Money') hide(cash);
    if (ANTIQUES.some((one) => one === name)) {
      this.#isFindGudong = true;
      hide(antique);
    }
    if (RECORD.ChaNode[name].lines[0]?.mood !== 'angry') return;
    qiang.mood('scared').loop(shiver);
    yield FRIGHT_SECONDS;
    if (name === 'Money' && !this.result) {
      qiang.loop(cry);
      yield TEARS_SECONDS;
    }
    if (!this.result) qiang.mood('worried');
    if (this.result !== 'won') qiang.loop(idle);
  }

  override ending(): void {
    const { elder, qiang, lady, hammer, loot } = this.stage;
    elder.mood('laughing').loop(laugh);
    qiang.mood('love').face(lady).loop(cheer);
    lady.mood('love').loop(clap).walkUpTo(qiang);
    hearts(lady, { lasting: true });
    hide(hammer);
    popUp(loot);
    this.celebrate();
  }

  *#knockLampDown(): Script {
    const { hammer, lamp, cash } = this.stage;
    this.voice('锤子');
    yield* knock(hammer, lamp, BLOW_SECONDS);
    this.voice('灯泡破');
    hide(hammer);
    stopRattling(lamp);
    this.raise(lamp);
    glide(lamp, FALL_SECONDS, { y: cash.y, angle: 40 }, 'quadIn');
    yield FALL_SECONDS;
    hide(lamp);
    popUp(cash);
    impact(cash, { silent: true });
  }

  /** The blow that brings out this antique, and buries the one before. */
  #blowOnWall(name: (typeof ANTIQUES)[number]): Drop<Name> {
    const { set, hammer, liefengArea, wall, antique } = this.stage;
    return {
      touchArea: liefengArea,
      byBox: 'overlapping',
      when: () => !this.#isFindGudong,
      swing: () => {
        this.voice('锤子');
        return knock(hammer, wall, BLOW_SECONDS);
      },
      callFunction: () => {
        this.voice('锤墙');
        this.lock(...ANTIQUES);
        this.unlock(name);
        redraw(wall, art.墙洞);
        redraw(antique, art[name]);
        popUp(antique);
        yaohuangAnim(set);
      },
    };
  }
}

export default level({
  script: Valuables,
  sounds: soundBank({
    锯子: effects.rope,
    锤子: effects.hammer,
    灯泡破: effects.shatter,
    锤墙: effects.stones,
    ...dialogue(['old-man', 'man', 'woman'], [...Object.values(LINES), ...linesOf(RECORD)]),
  }),
});
