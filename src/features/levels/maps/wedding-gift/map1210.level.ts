/*
 * Runs the level in which a wedding gift shrinks from find to find. Taps on areas and drops of
 * props change the stage and unlock items; once an item is found, found() plays the reaction to
 * it. The guest's gifts form a cycle: #takeUp() marks him as busy, found() has #emptyHands() make
 * him "daiji" again, and only then does he accept the next. Opening the diagnosis starts that
 * cycle. The fruits are tracked separately in #posArea, and the fourth one laid settles which item
 * comes out.
 */
import { Common5 } from '../../../../core/common5';
import type { Node, Picture, Script } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { fixedTo, held } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { cry, foldArms, idle, talk } from '../../../../people/movements/basics';
import { drink, toss } from '../../../../people/movements/chores';
import { clap, shiver, stamp, startle } from '../../../../people/movements/feelings';
import { hearts, notes } from '../../../../props/effects/signs';
import { after, dialogue, effect, soundBank, voice } from '../../../../sound';
import { redraw } from '../../../../ui/build';
import {
  type Areas,
  type CounterRule,
  hop,
  level,
  linesOf,
  mapHints,
  type Props,
  popUp,
  VERSION_2,
  ZhaoCha,
} from '../shared';
import type { PropRule } from '../shared/prop';
import { holdOut, sing } from './cast';
import art from './pictures';
import { FRUITS, type Fruit, LINES, type Name, RECORD } from './record';
import { type CloseUp, weddingHall } from './scene';

/**
 * How long he speaks his toast before he drinks.
 */
const TOAST_SECONDS = 2;
const TIP = '诊断书上写了什么？点开再点一下。\n钱包里有张老照片，点开看看。\n菜只吃一个，别打包。';

/** A guest owes 8000 at a wedding, and finds reasons to give exactly 1. */
class WeddingGift extends ZhaoCha<Name> {
  readonly profile = VERSION_2;
  readonly gameInfo = RECORD;
  /**
   * Must stand above the fields that read it: speakers, areas and props are set up in order of
   * declaration, and the props take nodes from it straight away.
   */
  readonly stage = weddingHall();
  /**
   * Gets the builder weddingHall and not this.stage, and draws on the stage handed to it, so the
   * game's own nodes stay as they are.
   */
  readonly hints = mapHints(TIP, weddingHall, (stage, pen) => {
    hide(stage.sizhiSpine);
    // These two come only from the wrong moves, bagging the dishes and laying the fruits out of
    // order.
    pen.omit('JiuXiDaBao', 'TuTeChan');
    pen.drag(stage.microphone, stage.nanShengTouchArea);
    pen.drag(stage.tape, stage.nanShengTouchArea);
    pen.drag(stage.liquor, stage.nanShengTouchArea);
    pen.note('先看\n诊断', 548, 712);
    pen.note('给他一样，点他一下', 500, 1290);
    pen.badge(art.shouJi, stage.shouJiTouchArea);
    // Puts fruit i on plate i, the very arrangement that #lay() accepts as the blessing.
    FRUITS.forEach((fruit, i) => {
      const { x, y } = stage.plates[i] as Node;
      stage.fruits[fruit].set({ x, y });
    });
  });
  override title = '把随礼砍到1块钱';
  override speakers = [this.stage.nanShengSpine, this.stage.groom];
  override counter: CounterRule = { title: '随礼：', direction: -1 };
  /** The guest takes a gift only while he is "daiji": idle, with empty hands. */
  spineStatus: 'daiji' | 'huatong' | 'jiaodai' | 'baijiu' | undefined;
  /** The index of the plate that each laid fruit lies on. */
  readonly #posArea = new Map<Fruit, number>();
  /**
   * Kept so that found() can end the lasting notes, which don't stop by themselves.
   */
  #song: { stop(): void } | undefined;

  override areas: Areas<this> = {
    // Waits for the paper to finish its movement before it is hidden and the item unlocked.
    *hengFuTouchArea() {
      yield this.stage.sizhiSpine.play('none2');
      hide(this.stage.sizhiSpine);
      this.stage.bride.mood('shocked').play(startle);
      this.unlock('JieHunBianLiHun');
    },
    // spineStatus is undefined until this runs, so the guest turns down each gift before his
    // diagnosis has been opened.
    zhenDuanShuTouchArea: () => {
      this.#open(this.stage.diagnosis);
      this.#emptyHands();
    },
    qianBaoTouchArea: () => {
      hide(this.stage.wallet);
      this.#open(this.stage.oldPhoto);
    },
  };

  override props: Props<this, Name> = {
    ...Object.fromEntries(FRUITS.map((fruit) => [fruit, this.#fruit(fruit)])),
    zhengDuanShu: this.#document(this.stage.diagnosis, 'ZhenDuanShu'),
    qianBaoNode: this.#document(this.stage.oldPhoto, 'QianNvYou'),
    shuaTong: {
      ...this.#gift(),
      unlocks: 'ChangFenShouGe',
      // Written as a method, not an arrow, because Props supplies the level as its this.
      callFunction() {
        this.voice('分手快乐歌曲');
        this.#takeUp('huatong', art.heldMicrophone, sing);
        this.#song = notes(this.stage.nanShengSpine, { lasting: true, silent: true });
        this.stage.bride.loop(cry);
      },
    },
    jiaoDai: {
      ...this.#gift(),
      unlocks: 'JiaoDai',
      callFunction() {
        this.#takeUp('jiaodai', art.heldTape, toss);
        // The tape is worn as part of his look; found() later ends the shivering by setting him
        // idle.
        this.stage.groom.wear(fixedTo('chest', art.taped)).mood('scared').loop(shiver);
      },
    },
    baiJiu: {
      ...this.#gift(),
      // The item is unlocked after the pause, so it can't be found while he is still speaking. His
      // status is already "baijiu" by then, which keeps other gifts out.
      *callFunction() {
        this.talk(LINES.toast);
        this.#takeUp('baijiu', art.heldLiquor, talk);
        yield TOAST_SECONDS;
        this.stage.nanShengSpine.loop(drink);
        this.unlock('ZiXuanYiPing');
      },
    },
    shouJi: {
      touchArea: this.stage.shouJiTouchArea,
      endNode: this.stage.phone,
      *callFunction() {
        const { phone, shouJiTouchArea: stand } = this.stage;
        this.talk(LINES.discount);
        // Sets the phone upright on its stand, then swaps its picture for the running broadcast.
        redraw(phone.set({ x: stand.x, y: stand.y, angle: 0 }), art.live);
        hearts(phone, { lasting: true, silent: true });
        yield* this.#uncover('HunLiZhiBo');
      },
    },
    suLiaoDai: {
      touchArea: this.stage.fanCaiTouchArea,
      // Bagging is possible only as long as the single dish hasn't been found.
      when: () => !this.item('ChiYiGeCai').isFindOut,
      *callFunction() {
        const { zhuangcaiSpine, aunt } = this.stage;
        // Locked before the animation, so that the single dish can't be found while the food is
        // being packed. From here on the bagged feast takes its place.
        this.lock('ChiYiGeCai');
        aunt.mood('angry').loop(stamp);
        yield zhuangcaiSpine.play('zhuangcai');
        zhuangcaiSpine.play('none2');
        this.unlock('JiuXiDaBao');
      },
    },
  };

  override found(name: Name): void {
    const { zhuangcaiSpine, groom, bride, fruits } = this.stage;
    switch (name) {
      case 'ChiYiGeCai':
        zhuangcaiSpine.play('none3');
        break;
      case 'QianNvYou':
        bride.mood('shy');
        break;
      case 'JieHunBianLiHun':
        bride.mood('cross').loop(foldArms);
        break;
      // The three gifts end alike, and finding one frees the guest for the next. The question mark
      // covers tape or liquor found before there was a song; as #song isn't cleared, a later gift
      // calls stop() on it again.
      case 'ChangFenShouGe':
      case 'JiaoDai':
      case 'ZiXuanYiPing':
        this.#song?.stop();
        this.#emptyHands();
        groom.loop(idle);
        bride.loop(foldArms);
        break;
      // The fruits go as a group, and served holds one dish for each of the two outcomes.
      case 'ZaoShengGuiZi':
      case 'TuTeChan':
        hide(...Object.values(fruits));
        popUp(this.stage.served[name]);
    }
  }

  override ending(): void {
    const { nanShengSpine, groom, aunt } = this.stage;
    nanShengSpine.hold(held(art.coin)).mood('laughing').loop(holdOut);
    groom.loop(cry);
    aunt.loop(clap);
    this.celebrate();
  }

  /**
   * Brings the view back to its origin before the layer is shown and the document pops up on it.
   */
  #open({ layer, document }: CloseUp): void {
    this.view.node.set({ x: 0, y: 0 });
    show(layer);
    popUp(document);
  }

  /** A close-up: wherever the finger lifts, it closes, and its item is found. */
  #document({ layer, document }: CloseUp, item: Name): PropRule<Name> {
    // The layer is hidden before the item is reported as found.
    const released = () => {
      hide(layer);
      this.findOnChaDian(item);
      return true;
    };
    return { node: document, isFixed: true, released };
  }

  #gift(): PropRule<Name> {
    // The condition is a function so that the status is read at the time of the drop, not when the
    // props are set up.
    return { touchArea: this.stage.nanShengTouchArea, when: () => this.spineStatus === 'daiji' };
  }

  /**
   * Sets the status first: from this moment #gift() refuses anything else until #emptyHands()
   * runs.
   */
  #takeUp(status: typeof this.spineStatus, gift: Picture, movement: Movement): void {
    this.spineStatus = status;
    this.stage.nanShengSpine.hold(held(gift)).loop(movement);
  }

  #emptyHands(): void {
    this.spineStatus = 'daiji';
    this.stage.nanShengSpine.takeOff('hand').loop(idle);
  }

  /** A fruit is let go over any of the plates. */
  #fruit(fruit: Fruit): PropRule<Name> {
    const { fruits, plates, allPlates } = this.stage;
    const node = fruits[fruit];
    // Takes the first plate that contains the fruit, or undefined over a gap. The when rule has
    // tested for that before callFunction runs, which is what the cast to Node relies on.
    const plateUnder = () => plates.find((plate) => Common5.checkContainsNode(plate, node));
    const callFunction = () => this.#lay(fruit, plateUnder() as Node);
    return { touchArea: allPlates, when: () => !!plateUnder(), endNode: node, callFunction };
  }

  /** It stays on its plate, even if another one lies there. The fourth decides. */
  *#lay(fruit: Fruit, plate: Node): Script {
    const { fruits, plates, allPlates } = this.stage;
    hop(fruits[fruit].set({ x: plate.x, y: plate.y }));
    // Keyed by fruit and not by plate, so two fruits on one plate count as two and the fourth
    // still brings a decision.
    this.#posArea.set(fruit, plates.indexOf(plate));
    if (this.#posArea.size < FRUITS.length) return;
    // Fruit i has to lie on plate i. Plates 0, 1, 2, 3 pass; 0, 0, 2, 3 fail at the second fruit
    // and lead to TuTeChan.
    const isBlessing = FRUITS.every((each, i) => this.#posArea.get(each) === i);
    if (isBlessing) hearts(allPlates);
    yield* this.#uncover(isBlessing ? 'ZaoShengGuiZi' : 'TuTeChan');
  }

  /** In the next frame: a drop that is quick enough for a tap must not find the item as well. */
  *#uncover(item: Name): Script {
    yield;
    this.unlock(item);
  }
}

/** A wail in a minor key, in Hz. */
const SONG = [220, 262, 294, 330, 294, 262, 294, 220, 196, 220, 262, 220];
/**
 * Twelve notes of 0.4 seconds make a song of 4.8 seconds, each started at its index times this
 * length.
 */
const NOTE_SECONDS = 0.4;

/**
 * The key of the song is the name that the microphone's callFunction passes to voice(). The voices
 * boy and man follow the order of speakers: guest first, then groom.
 */
const sounds = soundBank({
  分手快乐歌曲: effect(
    0.26,
    ...SONG.map((pitch, i) =>
      after(
        i * NOTE_SECONDS,
        voice(pitch, NOTE_SECONDS, { vowels: 'aoei'.charAt(i % 4), vibrato: 0.03 }),
      ),
    ),
  ),
  ...dialogue(['boy', 'man'], [...Object.values(LINES), ...linesOf(RECORD)]),
});

export default level({ script: WeddingGift, sounds });
