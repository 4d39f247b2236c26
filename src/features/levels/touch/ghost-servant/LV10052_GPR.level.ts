import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { clap } from '../../../../people/movements/feelings';
import { scold } from '../../../../people/movements/quarrels';
import { smoke, steam } from '../../../../props/effects/clouds';
import { fire } from '../../../../props/effects/fire';
import { bobbing, swaying } from '../../../../props/idling';
import { effects, lines, music, soundBank } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { level, line, NARRATOR, type Reactions, TouchLevel, textHints } from '../shared';
import { ANSWER, REASONS, SAYS, TIP } from './lines';
import art from './pictures';
import { ghostRoom } from './scene';
import { type Deed, type Dish, objection, type Seat } from './verdict';

const SECONDS = 180;
/** Where the things of a place setting lie, seen from its middle. */
const SETTING = {
  wan: { x: -30, y: 0 },
  kuaiZi: { x: 18, y: 0 },
  jiuBei: { x: 52, y: 14 },
  jiuShui: { x: 52, y: 14 },
};

/** How long the wine pot is held over the cup of each seat. */
const POUR_SECONDS = { 1: 2, 2: 2.8, 3: 2.8 };

/** A ghost's new servant gets her room ready before she comes home. */
class LV10052_GPR extends TouchLevel {
  readonly scene = ghostRoom();
  readonly hints = textHints([TIP], [ANSWER]);
  override music = '背景音乐';
  override logY = -600;
  override reportsStay = false;
  readonly done = new Set<Deed>();
  /** The censer was taken out, wherever it went. */
  isCenserFixed = false;
  dianRanTimes = 0;
  #matchFlame: { stop(): void } | undefined;
  #candleFlame: { stop(): void } | undefined;

  override *begin(): Script {
    const { contract, beiJingNv, shrine } = this.scene;
    this.shell.setTimeScale(0.7);
    this.shell.stopTime();
    for (const end of ['end', 'cancel'] as const) shrine.censer.onTouch(end, this.#fixCenser, this);
    shrine.cloth.onTouch('start', () => this.run(this.#liftCloth()));
    yield* contract.sign(() => this.#hear(SAYS.sealed));
    this.shell.resetTime();
    glide(beiJingNv, SECONDS, { scale: 0.44 });
    for (const words of SAYS.onHerWay) {
      yield SECONDS / 4;
      if (!this.result) this.#hear(words);
    }
  }

  override reactions: Reactions<this> = {
    diShangHongOuRen: () => this.place('hongOuRen'),
    diShangLanOuRen: () => this.place('lanOuRen'),
    diShangMeiNv: () => this.place('meiNv'),
    guiZiTouchArea() {
      const { cabinet, censer, incense } = this.scene.shrine;
      cabinet.doors.open();
      show(censer, incense);
    },
    qiangShangZhongKui() {
      this.done.add('queller');
      show(this.scene.rolledUp);
    },
    beiZiDieQi() {
      this.done.add('quilt');
      this.scene.couch.quilt.play('spread');
    },
    xiangLu() {
      show(this.scene.shrine.setCenser);
    },
    sangenxiangNode(incense) {
      if (this.isCenserFixed) show(this.scene.shrine.setIncense);
      else this.putBack(incense);
    },
    huoChaiNode: (match) => this.useMatch(match),
    zhiFuNode() {
      const { hand } = this.scene.shrine;
      this.done.add('hand');
      smoke(this.scene.set, { x: hand.x, y: hand.y, colour: '#a8e8c8' });
      hide(hand);
    },
    wanTouchArea: (supply) => this.lay('wan', supply),
    kuaiZiTouchArea: (supply) => this.lay('kuaiZi', supply),
    jiuBeiTouchArea: (supply) => this.lay('jiuBei', supply),
    jiuHuNode: (supply) => this.lay('jiuShui', supply),
    *lingDangTouchArea() {
      const reason = objection(this.done);
      this.decide(reason ? 'lost' : 'won');
      show(swaying(this.scene.rungBell, 24, 0.12));
      this.voice('铃铛');
      yield 2;
      yield* reason ? this.nvGuiEnterRoom(reason) : this.successLogic();
    },
  };

  place(name: keyof typeof this.scene.placed): void {
    this.done.add(name);
    show(this.scene.placed[name]);
    Common5.playRecipe(effects.drop);
  }

  /** The supplies are never used up. Wine needs a cup. */
  *lay(dish: Dish, supply: Node): Script {
    const { set, seats, table } = this.scene;
    const place = supply.checkNode as Node;
    const seat = (seats.indexOf(place) + 1) as Seat;
    const lacksCup = dish === 'jiuShui' && !this.done.has(`jiuBei${seat}`);
    if (!lacksCup && !this.done.has(`${dish}${seat}`)) {
      this.done.add(`${dish}${seat}`);
      const laid = set.put(picture(`${dish}FixedNode`, art[dish], { scale: 0.7 }), 0, 0, table);
      laid.set({ x: place.x + SETTING[dish].x, y: place.y + SETTING[dish].y });
      if (dish === 'jiuShui') yield* this.#pour(laid, POUR_SECONDS[seat]);
      else Common5.playRecipe(effects.drop);
    }
    this.putBack(supply);
  }

  *#pour(cup: Node, seconds: number): Script {
    const pot = picture('daojiuSpine', art.winePot, { x: cup.x + 52, y: cup.y + 66 });
    Common5.playRecipe(effects.bubbles);
    yield tween(this.scene.set.addChild(pot))
      .to(0.3, { angle: 100 })
      .delay(seconds - 0.6)
      .to(0.3, { angle: 0 })
      .play();
    pot.destroy();
  }

  *useMatch(match: Node): Script {
    const { matchbox, censerSpot, setIncense, candle, hand } = this.scene.shrine;
    const flame = this.#matchFlame;
    if (match.checkNode === matchbox && !flame) {
      Common5.playRecipe(effects.lighter);
      yield* this.#strike(matchbox);
      this.#matchFlame = fire(match, { lasting: true, silent: true, x: 36, y: 14, scale: 0.35 });
    }
    this.putBack(match);
    const lightsIncense =
      match.checkNode === censerSpot && setIncense.active && !this.done.has('incense');
    const lightsCandle = match.checkNode === candle && !this.#candleFlame;
    if (!flame || !(lightsIncense || lightsCandle)) return;
    flame.stop();
    this.#matchFlame = undefined;
    if (lightsCandle) return yield* this.#lightCandle();
    this.done.add('incense');
    steam(setIncense, { lasting: true, silent: true, y: 46, scale: 0.4 });
    show(hand);
    this.#hear(SAYS.hand);
  }

  /** Rubs a match along its box for 0.9 s. */
  *#strike({ x, y }: Node): Script {
    const place = { x: x - 54, y: y + 43, angle: -60 };
    const match = this.scene.set.addChild(picture('huocaiSpine', art.match, place));
    yield tween(match).by(0.15, { x: 50 }).by(0.15, { x: -50 }).repeat(3).play();
    match.destroy();
  }

  *nvGuiEnterRoom(reason: string): Script {
    const { set, beiJingNv, shutters, lady } = this.scene;
    this.voice('结束鬼出现音效');
    set.x = 0;
    hide(beiJingNv);
    swaying(shutters, 8, 0.15);
    bobbing(lady.set({ active: true, opacity: 0 }), 16, 0.8);
    glide(lady.mood('angry').loop(scold), 1, { opacity: 235 });
    yield 2;
    this.#hear(reason);
    this.lose(2);
  }

  /** His first duty is to warm the bed. */
  *successLogic(): Script {
    const { set, panning, beiJingNv, shutters, servant, lady } = this.scene;
    this.#hear(SAYS.accepted);
    hide(beiJingNv);
    tween(shutters).to(0.2, { angle: 8 }).to(0.4, { angle: -8 }).to(0.2, { angle: 0 }).start();
    show(
      servant,
      lady
        .set({ scale: 1, ...set.at(900, 1210) })
        .face('left')
        .mood('love')
        .loop(clap),
    );
    this.win(4);
    // As far as the bed.
    yield glide(set, 0.6, { x: -panning.width / 2 }, 'sineInOut');
  }

  /** The child blows it out once, and wants it lit again. */
  *#lightCandle(): Script {
    const { candle, cloth } = this.scene.shrine;
    this.#candleFlame = fire(candle, { lasting: true, silent: true, y: 36, scale: 0.3 });
    if (++this.dianRanTimes > 1) return;
    yield 20;
    if (this.result) return;
    this.voice('蜡烛被吹灭');
    this.#candleFlame.stop();
    this.#candleFlame = undefined;
    tween(cloth).to(0.15, { angle: 12 }).to(0.4, { angle: 0 }, 'backOut').start();
    yield 2;
    if (!this.result) this.#hear(SAYS.relight);
    yield 13;
    if (!this.#candleFlame && this.decide('lost')) yield* this.nvGuiEnterRoom(REASONS.candle);
  }

  *#liftCloth(): Script {
    if (!this.decide('lost')) return;
    tween(this.scene.shrine.cloth).by(0.4, { x: 70, y: 130, angle: -40, opacity: -255 }).start();
    yield 1;
    yield* this.nvGuiEnterRoom(REASONS.child);
  }

  #fixCenser(): void {
    this.isCenserFixed = true;
  }

  #hear(words: string): void {
    this.say(line(NARRATOR, words));
  }
}

const sounds = soundBank({
  背景音乐: music('mystery', 2),
  铃铛: effects.ring,
  蜡烛被吹灭: effects.blow,
  结束鬼出现音效: effects.thunder,
  ...lines('woman', SAYS.sealed, ...SAYS.onHerWay, SAYS.accepted, ...Object.values(REASONS)),
  ...lines('villain', SAYS.hand),
  ...lines('child', SAYS.relight),
});

export default level({
  script: LV10052_GPR,
  sounds,
  unlisted: { title: '当好鬼仆人', seconds: SECONDS },
});
