/*
 * Runs the level: taps on areas and drags of props uncover the tycoon's fakes, which the player
 * then finds to bring his worth down. Most items start locked, and a handler unlocks its item once
 * the matching animation or change is under way or done. Three fakes go another way: they open a
 * page, and a tap on that page counts as the find. Each find comes back through `found`, which
 * changes the scene, and `ending` plays the downfall. The handlers share the nodes of one `stage`,
 * built by `showroom`.
 */
import { Common5 } from '../../../../core/common5';
import { clamp, glide, type Node, type Script, stopTweens, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { cry, foldArms, kneel, point } from '../../../../people/movements/basics';
import { smoke, spray } from '../../../../props/effects/clouds';
import { sweat } from '../../../../props/effects/water';
import { dialogue, effects, soundBank } from '../../../../sound';
import { picture, redraw } from '../../../../ui/build';
import {
  type Areas,
  type CounterRule,
  hop,
  level,
  linesOf,
  MapProp,
  mapHints,
  type Props,
  popUp,
  VERSION_4,
  ZhaoCha,
} from '../shared';
import { SACK } from './cast';
import art from './pictures';
import { type Name, RECORD, TRAPS } from './record';
import { showroom } from './scene';
import { Slaps } from './slaps';

/** From the map's middle: further out, title or answer panel would keep the scan screen from the finger. */
const SCANNER_REACH = { side: 500, top: 570, bottom: -660 };
/**
 * Shared by the door's swing and the hint, so that both show it equally far open.
 */
const DOOR_OPEN_ANGLE = 75;

/**
 * The last line warns of all five traps: the plant, the porcelain and the three kinds of small
 * change.
 */
const TIP = '把酒瓶上的黑桃A揭下来。\n拿磁铁去吸他的金项链。\n盆栽、瓷器和零钱别点。';

/** Ten fakes bring the tycoon's worth to 0. His small change and two trifles spoil the sum. */
class FakeTycoon extends ZhaoCha<Name> {
  readonly profile = VERSION_4;
  readonly gameInfo = RECORD;
  /**
   * Has to stay above the fields that read it, such as `speakers`, `#slaps` and `props`, because
   * field initialisers run in order.
   */
  readonly stage = showroom();
  readonly hints = mapHints(TIP, showroom, (stage, pen) => {
    const { set } = stage;
    pen.omit(...TRAPS);
    show(stage.contract);
    stage.chemen.angle = DOOR_OPEN_ANGLE;
    pen.drag(stage.ace, set.area('瓶子上方', 772, 855, 100, 60));
    pen.drag(stage.magnet, stage.necklace);
    pen.badge(art.抹布, stage.chair);
    pen.badge(art.香水, stage.xiangshuiArea, 0.4);
    pen.tap(stage.herPhone);
    pen.badge(art.herPhone, stage.shoubiaoArea, 0.3);
  });
  override title = '揭穿假富豪';
  override speakers = [this.stage.laoban];
  override holdSeconds = 2;
  /**
   * Counts down from the record's `startMoney`: finding the watch first turns 10,000,000 into
   * 7,000,000.
   */
  override counter: CounterRule = { title: '当前身价：', direction: -1, rolls: true };
  readonly #slaps = new Slaps(this, this.stage);

  override areas: Areas<this> = {
    *chemenArea() {
      this.sound('车门');
      yield glide(this.stage.chemen, 0.5, { angle: DOOR_OPEN_ANGLE }, 'backOut');
      popUp(this.stage.contract);
      // Door and contract share the doorway as their tap area. The contract's is off in the record
      // and comes on only after the swing, so the tap that opens the door can't open the page too.
      this.area('hetongArea').isCanTouch = true;
    },
    hetongArea: () => this.#open(this.stage.pages.haocheHeTong),
    huapingArea() {
      this.sound('倒');
      hide(this.stage.vase);
      // The fallen vase is a node of its own, hidden until now, and it is the one bound to `ciQi`.
      hop(this.stage.fallenVase.set({ active: true }), 16);
      this.unlock('ciQi');
    },
    shoujiNanArea: () => this.#open(this.stage.pages.jieKuanShouji),
    shoujiNvArea() {
      // This area can be tapped again and again, so a screen that is already open is left as it
      // is.
      if (!this.stage.scanner.active) this.#open(this.stage.scanner);
    },
    *haocheYaoshiArea() {
      this.voice('打火机');
      redraw(this.stage.key, art.lighterKey);
      // The item has an icon of its own, which must change along with the drawing on the stage.
      this.item('haocheDaHuoji').childIcon = art.lighterKey;
      hop(this.stage.key, 20);
      yield 0.4;
      this.unlock('haocheDaHuoji');
    },
    yifuArea() {
      this.sound('撕');
      smoke(this.stage.laoban.wear(SACK).mood('shocked'), { y: 120, scale: 0.6, silent: true });
      this.unlock('yiFu');
    },
    // Lets the player put the scan screen away without scanning. It does no harm when the screen
    // is already hidden.
    kongArea: () => hide(this.stage.scanner),
  };

  override props: Props<this, Name> = {
    抹布: {
      touchArea: this.stage.chair,
      *callFunction() {
        const { chair, cardboard } = this.stage;
        // A second rag, drawn as a child of the chair, does the wiping, so its moves are relative
        // to the chair.
        const rag = chair.addChild(picture('wiping', art.抹布, { x: -40, y: 90 }));
        this.sound('擦');
        // Takes as long as the wiping below: three rounds of 0.15 + 0.15 seconds make 0.9.
        glide(cardboard, 0.9, { opacity: 255 });
        yield tween(rag).by(0.15, { x: 80, y: -25 }).by(0.15, { x: -80, y: -25 }).repeat(3).play();
        rag.destroy();
        this.item('jinYizi').childIcon = art.cardboardChair;
        this.unlock('jinYizi');
      },
    },
    黑桃A: {
      touchArea: this.stage.bottle,
      byBox: 'clear',
      unlocks: 'hetao',
      callFunction() {
        this.sound('撕');
        hop(this.stage.bottle, 20);
      },
    },
    苍蝇拍: {
      // Runs on every move of the swatter, so `test` itself has to turn away moves off the cheeks
      // or during a slap.
      moved: () => this.run(this.#slaps.test()),
      uses: [
        {
          touchArea: this.stage.tree,
          byBox: 'overlapping',
          swing: () => this.#beatTree(),
          unlocks: 'jinPenzai',
        },
      ],
    },
    香水: {
      uses: [
        {
          touchArea: this.stage.xiangshuiArea,
          swing: () => this.#spray(),
          unlocks: 'quWenXiangshui',
          // The bottle stays where it sprayed, and from then on it is there to be tapped as the
          // item.
          callFunction: () => this.#fix(this.stage.perfume),
        },
      ],
    },
    tieNode: {
      uses: [
        {
          touchArea: this.stage.necklace,
          byBox: 'overlapping',
          endNode: this.stage.stuck,
          unlocks: 'dajinXianglian',
          // The item is bound to the magnet, not to the necklace. So the worn necklace is hidden,
          // the magnet stays put with the necklace stuck to it, and the icon is changed to show
          // the necklace.
          callFunction: () => {
            const { necklace, magnet } = this.stage;
            this.sound('吸');
            hide(necklace);
            this.item('dajinXianglian').childIcon = art.金项链;
            this.#fix(magnet);
          },
        },
      ],
    },
    扫码界面: {
      // The resting place is moved to the point of release, held within the reach. Dropped at y
      // 640 the screen comes back to 570; at y -640 it stays, as the lower limit is -660.
      released() {
        const { scanner, shoubiaoArea } = this.stage;
        const { side, top, bottom } = SCANNER_REACH;
        // It stays where it is dropped.
        scanner.recoveposi = {
          x: clamp(scanner.x, -side, side),
          y: clamp(scanner.y, bottom, top),
        };
        if (Common5.checkContainsNode(shoubiaoArea, scanner)) this.run(this.#scan());
        return true;
      },
    },
  };

  override begin(): void {
    // The keys of `pages` are item names, so each page knows which item its tap finds.
    for (const [name, page] of Object.entries(this.stage.pages)) {
      this.makeProp(page, {
        isFixed: true,
        released(touch) {
          hide(page);
          this.findOnChaDian(name as Name);
          // What lies behind the page isn't tapped as well.
          touch.answered = true;
          return true;
        },
      });
    }
  }

  override found(name: Name): void {
    const { laoban, date, car, bicycle, phone, mosquito } = this.stage;
    sweat(laoban);
    // The date is shocked while `findTimes` is below 5 and disgusted from then on.
    date.mood(this.findTimes < 5 ? 'shocked' : 'disgusted');
    if (name === 'daJinBiao') laoban.takeOff('back');
    if (name === 'jieKuanShouji') hide(phone);
    if (name === 'quWenXiangshui') hide(mosquito);
    if (name === 'haocheHeTong') {
      this.sound('开走');
      // The bicycle has stood hidden at the car's place, and pops up once the car has driven 1000
      // units to the left.
      tween(car)
        .by(1.4, { x: -1000 }, 'sineIn')
        .call(() => popUp(bicycle))
        .start();
    }
  }

  override ending(): void {
    const { laoban, date, herPhone, title, creditors, bills } = this.stage;
    hide(herPhone);
    // Both plaques have the same size, so only the words seem to change before it tilts.
    redraw(title, art.poorest);
    glide(title, 0.5, { angle: -12 }, 'backOut');
    laoban.starts(kneel).loop(cry);
    date.mood('smug').loop(foldArms);
    for (const creditor of creditors) popUp(creditor.loop(point));
    popUp(bills);
    this.celebrate();
  }

  #open(page: Node): void {
    this.holdUp(page);
    popUp(page, 0.2);
  }

  /** It can be dragged no more. */
  #fix(prop: Node): void {
    // A node without a `MapProp` is passed over.
    prop.get(MapProp)?.closeTouchEvent();
  }

  *#scan(): Script {
    const { scanner, beam, pages } = this.stage;
    // Dragging and reopening are both shut off before the first pause, so the scan can't be
    // started a second time while the beam runs.
    this.#fix(scanner);
    this.area('shoujiNvArea').isCanTouch = false;
    this.voice('扫码');
    yield tween(beam).to(0.4, { y: -40 }).to(0.4, { y: 40 }).play();
    hide(scanner);
    this.#open(pages.daJinBiao);
  }

  *#spray(): Script {
    const { perfume, mosquito } = this.stage;
    // Places the bottle 140 units below the mosquito, whatever point of its bobbing that has
    // reached.
    perfume.set({ x: mosquito.x + 24, y: mosquito.y - 140 });
    this.voice('喷香水');
    spray(perfume, { angle: 105, y: 44, colour: '#b0f0c0', silent: true });
    yield 1;
    // The bobbing begun in the scene would otherwise go on pulling at the mosquito during its
    // fall.
    stopTweens(mosquito);
    yield tween(mosquito)
      .to(0.5, { angle: 180, scale: 0.7 })
      .by(0.4, { x: 30, y: -120 }, 'sineIn')
      .play();
  }

  *#beatTree(): Script {
    const { swatter, fruit } = this.stage;
    this.sound('抽打');
    yield tween(swatter).to(0.1, { angle: 40 }).to(0.1, { angle: 0 }).repeat(3).play();
    for (const [i, orange] of fruit.entries()) {
      redraw(orange, art.桔子);
      // Positions are relative to the tree. The five land at x -56, -26, 4, 34 and 64, with every
      // second one 10 units higher, so that they lie in an uneven row at its foot.
      glide(orange, 0.5, { x: i * 30 - 56, y: -104 + (i % 2) * 10 }, 'sineIn');
    }
    // Waits out the fall, which `glide` has only started.
    yield 0.5;
  }
}

/**
 * The keys are the names that the handlers here and the slaps pass to `sound` and `voice`, so a
 * key renamed here must be renamed there too. The tycoon's spoken lines are added from the record.
 */
const sounds = soundBank({
  抽打: effects.slap,
  扫码: effects.scan,
  喷香水: effects.spray,
  打火机: effects.lighter,
  车门: effects.door,
  开走: effects.engine,
  倒: effects.drop,
  撕: effects.tear,
  擦: effects.swoosh,
  吸: effects.snap,
  ...dialogue(['villain'], linesOf(RECORD)),
});

export default level({ script: FakeTycoon, sounds });
