/*
 * Runs the scrap buyer's level on top of the shared map script. Finds arrive in `found`, which
 * loads the cart and then plays what is special to the egg, the dog bowl and the dish, two of
 * which cost extra. Dragging the stray hen to the nest unlocks the egg. Taps on the dog are
 * counted in `clickIndex`, and the third one loses the game unless everything has been bought by
 * then.
 */
import { glide, type Script, stopTweens, tween } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import { idle } from '../../../../people/movements/basics';
import { cheer, shiver } from '../../../../people/movements/feelings';
import { fall } from '../../../../people/movements/quarrels';
import { notes } from '../../../../props/effects/signs';
import { dialogue, effect, effects, soundBank, speech, voice } from '../../../../sound';
import { picture } from '../../../../ui/build';
import {
  type Areas,
  type CounterRule,
  hop,
  level,
  linesOf,
  mapHints,
  type Props,
  popUp,
  VERSION_4,
  yaohuangAnim,
  ZhaoCha,
} from '../shared';
import { BOWL_TALK, LINES, type Name, RECORD } from './record';
import { farmyard } from './scene';

const BARK_SECONDS = 2;
/** After this bark the dog bites, unless all is sold by then. */
const LAST_BARK = 3;
const ITEMS = Object.keys(RECORD.ChaNode).length;
/**
 * The prices in the record add up to 780. Two extras of 10, for gouPan and xinHaoGuo, bring the
 * total to 800, exactly the startMoney, so a changed price must be balanced elsewhere.
 */
const EXTRA = { money: 10, seconds: 2.5 };
const LAYING_SECONDS = 1.3;

const TIP = '把地上那只母鸡拖进窝里，就有蛋。\n看得见的都能收，千万别惹狗。';

/** A scrap buyer spends his 800 in a farmyard. He had better leave the dog alone. */
class Scrap extends ZhaoCha<Name> {
  readonly profile = VERSION_4;
  readonly gameInfo = RECORD;
  readonly stage = farmyard();
  /**
   * The callback works on the stage it is handed, not on `this.stage`, and shows the egg first
   * because the scene starts with it hidden.
   */
  readonly hints = mapHints(TIP, farmyard, (stage, pen) => {
    show(stage.egg);
    pen.drag(stage.strayHen, stage.eggSpot);
  });
  override title = '花光800块收废品';
  /**
   * The order follows the bubble numbers in the record: buyer 0, aunt 1. Fields initialise from
   * top to bottom, so `stage` has to stay above this one.
   */
  override speakers = [this.stage.nanrenSpine, this.stage.nvrenSpine];
  override holdSeconds = 2;
  override counter: CounterRule = { title: '当前金额：', direction: -1, rolls: true };
  clickIndex = 0;

  override begin(): void {
    this.#announce();
  }

  override areas: Areas<this> = {
    xiaohuoArea: () => this.talk(LINES.boast),
    damaArea: () => this.talk(LINES.refusal),
    labaArea: () => this.#announce(),
    *gouArea(area) {
      const { gouSpine, nanrenSpine } = this.stage;
      // Taps one and two only bark. The third bites if fewer than ten items are found; if all ten
      // are, it just barks, and no later tap can equal LAST_BARK again.
      const bites = ++this.clickIndex === LAST_BARK && this.findTimes < ITEMS;
      // The loss is settled before the bark, so nothing that happens during those two seconds can
      // turn it into a win.
      if (bites) this.decide('lost');
      // Keeps further taps from starting overlapping barks and raising the count; after a bite the
      // area stays off.
      area.isTouchOff = true;
      yield* this.#bark(BARK_SECONDS);
      area.isTouchOff = bites;
      if (!bites) return;
      gouSpine.play('jump');
      yield glide(gouSpine, 0.4, { x: nanrenSpine.x + 110, y: nanrenSpine.y - 10 });
      nanrenSpine.mood('crying').play(fall);
      gouSpine.loop('eat');
      // The glide has already used 0.4 seconds, so 1.6 remain of the bark's length before the
      // usual ending time.
      this.lose(BARK_SECONDS - 0.4 + this.endSeconds);
    },
  };

  override props: Props<this, Name> = {
    母鸡2: {
      touchArea: this.stage.eggSpot,
      endNode: this.stage.mujiSpine,
      *callFunction() {
        yaohuangAnim(this.stage.mujiSpine);
        // The egg appears only after the hen has rocked for a while, and it is unlocked last, once
        // there is something to tap.
        yield LAYING_SECONDS;
        this.voice('鸡生蛋的叫声');
        popUp(this.stage.egg);
        this.unlock('jiDan');
      },
    },
  };

  override *found(name: Name): Script {
    this.#load(name);
    if (name === 'jiDan') {
      hop(this.stage.mujiSpine);
      yield 0.6;
      this.voice('鸡生蛋的叫声');
    }
    if (name === 'gouPan') {
      // The bark runs alongside the talk, which starts one second in. The remaining 1.5 seconds
      // bring the extra payment to the moment the bark ends.
      this.run(this.#bark(EXTRA.seconds));
      yield 1;
      this.talk(...BOWL_TALK);
      yield EXTRA.seconds - 1;
      this.payMore(name, EXTRA.money);
    }
    if (name === 'xinHaoGuo') {
      yield EXTRA.seconds;
      this.payMore(name, EXTRA.money);
    }
  }

  override ending(): void {
    this.stage.nanrenSpine.mood('laughing').loop(cheer);
    this.celebrate();
  }

  /** What he has bought piles up on his cart, three things to a layer. */
  #load(name: Name): void {
    const { set } = this.stage;
    const { childIcon } = this.item(name);
    // Relies on `findTimes` already counting this find. The fifth find gives nth 4: second column
    // at x 238, second layer at y 976, tilted by 24 degrees. Tilts stay between -24 and 24.
    const nth = this.findTimes - 1;
    // Fits the longer side to 90, so a 196 by 78 picture shrinks to about 90 by 36.
    const scale = 90 / Math.max(childIcon.width, childIcon.height);
    const cargo = picture('cargo', childIcon, { scale, angle: ((nth * 5) % 7) * 8 - 24 });
    popUp(set.put(cargo, 186 + (nth % 3) * 52, 1012 - Math.floor(nth / 3) * 36));
  }

  #announce(): void {
    const { labaSpine } = this.stage;
    this.voice('喇叭喊话');
    notes(labaSpine, { silent: true });
    // Ends the pulsing of an earlier tap, which would otherwise fight the new one over the scale.
    stopTweens(labaSpine);
    tween(labaSpine).to(0.1, { scale: 1.15 }).to(0.1, { scale: 1 }).repeat(10).start();
  }

  *#bark(seconds: number): Script {
    const { gouSpine, nanrenSpine } = this.stage;
    this.voice('狗凶狠的叫');
    gouSpine.loop('bark');
    nanrenSpine.mood('scared').loop(shiver);
    yield seconds;
    // Once the game is decided, the man stays frightened and the dog is not calmed, so the bite
    // can follow directly.
    if (this.result) return;
    gouSpine.loop('stand');
    nanrenSpine.mood('happy').loop(idle);
  }
}

/**
 * The two voices stand in bubble order. Lines are gathered from all three places in the record
 * file, so a line kept anywhere else would have to be added here.
 */
const sounds = soundBank({
  喇叭喊话: speech('收废品喽，旧冰箱旧彩电', 'loud-girl'),
  鸡生蛋的叫声: effects.hen,
  // The growl under the dog's own barks.
  狗凶狠的叫: effect(0.4, voice(85, 1, { to: 60, vowels: 'o', throat: 0.8, vibrato: 0.1 })),
  ...dialogue(['man', 'old-woman'], [...Object.values(LINES), ...BOWL_TALK, ...linesOf(RECORD)]),
});

export default level({ script: Scrap, sounds });
