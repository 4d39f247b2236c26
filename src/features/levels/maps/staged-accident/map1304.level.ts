import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Script, tween } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import { foldArms, idle, kneel, stand } from '../../../../people/movements/basics';
import { dance, flex } from '../../../../people/movements/feelings';
import { film } from '../../../../people/movements/quarrels';
import { vest } from '../../../../people/wardrobe/basics';
import { dialogue, effects, soundBank } from '../../../../sound';
import {
  type Areas,
  type CounterRule,
  level,
  linesOf,
  mapHints,
  type Props,
  popUp,
  VERSION_4,
  ZhaoCha,
} from '../shared';
import { LINES, type Name, RECORD, TRAPS } from './record';
import { accident } from './scene';

const TIP =
  '点点发火的女士，她要拍视频了。\n点点穿红外套的男人，里面有货。\n头盔和发型不值钱，别拿。';

/** He won't get up for less than a hundred thousand, and takes it in kind. */
class StagedAccident extends ZhaoCha<Name> {
  readonly profile = VERSION_4;
  readonly gameInfo = RECORD;
  readonly stage = accident();
  readonly hints = mapHints(TIP, accident, (stage, pen) => {
    pen.omit(...TRAPS);
    show(stage.watch, stage.tooth, stage.chain, stage.cash);
    stage.woman.loop(film);
    stage.driver.starts(kneel);
    pen.tap(stage.woman);
    pen.note('点两次', 700, 745);
    pen.drag(stage.magnifier, stage.moneyArea);
    pen.drag(stage.magnifier, stage.tooth);
  });
  override title = '正好10万他才起来';
  override speakers = [this.stage.victim, this.stage.woman, this.stage.rider, this.stage.driver];
  override holdSeconds = 3;
  override counter: CounterRule = { title: '当前金额：', direction: 1, rolls: true };

  override areas: Areas<this> = {
    /** She films, and at that the driver goes down on his knees. */
    nvrenArea() {
      const { woman, driver, watch } = this.stage;
      woman.loop(film);
      driver.mood('crying').loop(idle).play(kneel);
      popUp(watch);
      this.unlock('Shouji', 'JingShoubiao', 'FaXing');
    },
    yifuArea() {
      const { strongman, shedJacket, chain } = this.stage;
      Common5.playRecipe(effects.swoosh);
      strongman.takeOff('over').wear(vest()).loop(flex);
      for (const node of [shedJacket, chain]) popUp(node);
      this.item('YiFu').set({ x: shedJacket.x, y: shedJacket.y });
      // Wherever he was touched.
      this.findOnChaDian('YiFu');
      this.unlock('JingXiangLian');
    },
    motuocheArea: () => this.#dismount(),
    nvrenShuohuaArea: () => this.talk(LINES.threat),
    pengchiShuohuaArea: () => this.talk(LINES.demand),
    nanrenShuohuaArea1() {
      if (this.item('JingShoubiao').isCanTouch) this.talk(LINES.plea);
    },
  };

  override props: Props<this, Name> = {
    放大镜2: {
      moved() {
        const { moneyArea, cash, jingyaArea, tooth } = this.stage;
        this.#reveal(moneyArea, cash, 'Money');
        if (this.item('Shouji').isCanTouch) this.#reveal(jingyaArea, tooth, 'DaJingYa');
      },
    },
  };

  override found(name: Name): void {
    if (name === 'MoTongChe') this.#dismount();
  }

  /** What the driver says is heard out. */
  override hush(): void {
    super.hush(this.stage.driver);
  }

  override *ending(): Script {
    this.celebrate();
    yield this.stage.victim.mood('laughing').play(stand);
    this.stage.victim.loop(dance);
  }

  /** The rider gets off his scooter, and wants nothing to do with it. */
  #dismount(): void {
    const { set, rider } = this.stage;
    const aside = set.at(790, 910);
    rider.mood('worried').loop(foldArms).play(stand);
    glide(rider, 0.3, aside, 'quadOut');
  }

  /** What the lens passes over for the first time shows large for a moment. */
  #reveal(spot: Node, thing: Node, name: Name): void {
    if (thing.active || !Common5.checkContainsNode(spot, this.stage.magnifier)) return;
    Common5.playRecipe(effects.sparkle);
    tween(thing.set({ active: true }))
      .to(0.1, { scale: 3 })
      .delay(1)
      .to(0.1, { scale: 1 })
      .start();
    this.unlock(name);
  }
}

const sounds = soundBank(
  dialogue(['old-man', 'woman', 'boy', 'man'], [...Object.values(LINES), ...linesOf(RECORD)]),
);

export default level({ script: StagedAccident, sounds });
