import { Common5 } from '../../../../core/common5';
import { things } from '../../../../core/pictures';
import type { Script } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { cheer } from '../../../../people/movements/feelings';
import { effects } from '../../../../sound';
import { labelOf } from '../../../../ui/build';
import { type Areas, level, mapHints, shower, VERSION_1, ZhaoCha } from '../shared';
import { KEEPSAKES } from './cast';
import items from './items.pictures';
import { groove } from './movements';
import { concert } from './scene';
import { CHORUS, type Name, RECORD, SONGS } from './songs';
import { sounds } from './sounds';

/** Where a song's line enters the ticker, and its speed in units a second. */
const LINE_START_X = 601;
const LINE_SPEED = 350;
/** The length of a dance. The song sounds on while the next one is looked for. */
const DANCE_SECONDS = 2.4;
const NAMES = Object.keys(SONGS) as Name[];

/** 西游演唱会: each item stands for a song, which the band plays when it is found. */
class Concert extends ZhaoCha<Name> {
  readonly profile = VERSION_1;
  readonly gameInfo = RECORD;
  readonly stage = concert();
  readonly hints = mapHints('苹果、枣糕', concert);
  override music = '暖场';
  override areas: Areas<this> = Object.fromEntries(
    NAMES.map((name) => [`TouchArea_${name}`, () => this.#perform(name)]),
  );
  readonly #band = Object.values(this.stage.band);
  readonly #geCiLabel = labelOf(this.stage.geCiStr);
  #isStartTimer = false;

  override update(seconds: number): void {
    if (this.#isStartTimer) this.stage.geCiStr.x -= LINE_SPEED * seconds;
  }

  override tapped(): void {
    this.#geCiLabel.text = '';
  }

  *#perform(name: Name): Script {
    const { performer, dance, EffectPath, seconds, SongWord } = SONGS[name];
    const { set, band, mengBan, geCiStr } = this.stage;
    const { singer, light } = band[performer];
    this.view.reset();
    this.isCanTouchChaDian = false;
    Common5.stopMusic();
    this.voice(EffectPath);
    this.#geCiLabel.text = SongWord;
    geCiStr.x = LINE_START_X;
    this.#isStartTimer = true;
    // The song before may still be sounding.
    this.cutOff(set);
    for (const { singer } of this.#band) singer.speak(0);
    show(mengBan, light);
    this.raise(mengBan, light, singer);
    singer.wear(...KEEPSAKES[name]).loop(dance);
    const falling = shower(light, items[name], 420);

    const isWhole = name === 'KaFei' || this.findTimes === NAMES.length;
    const lit = isWhole ? seconds : DANCE_SECONDS;
    if (name === 'KaFei') yield* this.#chorus(lit);
    else yield lit;

    falling.node.destroy();
    hide(mengBan, ...this.#band.map(({ light }) => light));
    for (const { singer } of this.#band) singer.loop(groove);
    singer.speak(seconds - lit);
    this.isCanTouchChaDian = true;
    this.runOn(set, this.#singOut(seconds - lit));
  }

  *#singOut(seconds: number): Script {
    yield seconds;
    if (this.findTimes === NAMES.length) this.#curtainCall();
    else this.changeMusic(this.music);
  }

  /** The disciples charge along with their master, and answer him in lights of their own. */
  *#chorus(seconds: number): Script {
    const disciples = this.#band.filter((member) => member !== this.stage.band.TangSeng);
    const lights = disciples.map(({ light }) => light);
    this.raise(...lights, ...this.#band.map(({ singer }) => singer));
    for (const { singer } of disciples) singer.loop('chong');
    yield CHORUS.at;
    this.voice(CHORUS.EffectPath);
    show(...lights);
    yield seconds - CHORUS.at;
  }

  #curtainCall(): void {
    Common5.playRecipe(effects.applause);
    for (const { singer, light } of this.#band) {
      show(light);
      shower(light, things.sparkle, 220);
      this.raise(singer.loop(cheer));
    }
  }
}

export default level({ script: Concert, sounds });
