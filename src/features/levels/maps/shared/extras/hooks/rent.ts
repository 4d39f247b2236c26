import { after, type Node, type Script, type Tween } from '../../../../../../engine';
import { hide, show } from '../../../../../../kit/visibility';
import { write } from '../../../../../../ui/build';
import type { CounterRule } from '../../counter';
import { MapProp } from '../../prop';
import type { Props } from '../../zhao-cha';
import { endingAfter, HookedMap } from './hooked-map';

/** From the tap until the landlady answers and the rent goes down. */
const ANSWER_SECONDS = 0.4;
/** How long the icon is held up, and then how long the tenant's bubble stays. */
const SHOW_SECONDS = 2;

/** The finds pay off a rent, which is the record's `startMoney`. Paying too much wins as well. */
abstract class RentMap extends HookedMap {
  override counter: CounterRule = { title: '欠房租：', direction: -1 };

  override isOnTarget(): boolean {
    return (this.money?.allMoney ?? 0) <= 0;
  }

  protected override pay(money: number): void {
    after(ANSWER_SECONDS, () => super.pay(money), this);
  }

  override *found(name: string): Script {
    hide(this.item(name));
    yield ANSWER_SECONDS;
    const { sound } = this.voices[name] ?? {};
    if (sound) this.sharedVoice(`sound/${sound}`);
  }
}

/** Each find is held up in a glow before it goes into its slot. */
export abstract class Map556 extends RentMap {
  protected override propHooks: Props<this, string> = {
    siwa: {
      pressed() {
        show(this.at('siwa/siwa'));
        this.loop('xiaojiejie', '1daiji');
      },
      released() {
        hide(this.at('siwa/siwa'));
        this.loop('xiaojiejie', '2daiji');
        return false;
      },
    },
  };

  override detour(flight: Tween<Node>, name: string): void {
    const { say } = this.voices[name] ?? {};
    const middle = flight.target.parent?.fromWorld(0, 150);
    flight
      .delay(ANSWER_SECONDS)
      .to(0.4, { ...middle, scale: 3 })
      .delay(SHOW_SECONDS)
      .call(() => {
        hide(this.at('other/guang'));
        if (say) this.run(this.#speak(say));
      });
  }

  override *found(name: string): Script {
    yield* super.found(name);
    show(this.at('other/guang'));
    this.loop('other/baozupo', '2daiji2');
    yield 1.5;
    this.loop('other/baozupo', '2daiji');
  }

  *#speak(words: string): Script {
    const dialog = this.at('xiaojiejie/dialog');
    write(dialog.set({ active: true }).child('str'), words);
    yield SHOW_SECONDS;
    hide(dialog);
  }
}

/** The nodes that leave the picture with an item. */
const TAKEN: Record<string, string[]> = {
  siwa: ['shoucanggui2/siwa'],
  shanyu1: ['shanyu1', 'shanyu2'],
  shanyu2: ['shanyu1', 'shanyu2'],
  xizhuang: ['dxnan2', 'chouwazi/wa1'],
  sanshiliuji: ['san6ji'],
  chuang: ['chuang'],
  hongjiu: ['hongjiu'],
  mingjiashufa: ['mingjiashufa'],
};

/** The landlady takes things away, and has a word for each. */
export abstract class Map558 extends RentMap {
  override readonly profile = endingAfter(5, 0.1);
  override timeOutSeconds = 1.5;
  protected override propHooks: Props<this, string> = {
    chouwazi: { missed: () => this.sharedVoice('真是臭男人！(0)') },
  };

  override detour(flight: Tween): void {
    flight.delay(ANSWER_SECONDS + 0.1).call(() => hide(this.at('other/guang')));
  }

  override *found(name: string): Script {
    for (const path of TAKEN[name] ?? []) hide(this.at(path));
    if (name.startsWith('shanyu')) this.at('chouwazi').get(MapProp)?.closeTouchEvent();
    if (name === 'xizhuang') show(this.at('dxnan1'), this.at('chouwazi/wa2'));
    yield* super.found(name);
    this.loop('dxdasao', 'shuohua');
    yield this.voices[name]?.time ?? 0;
    this.loop('dxdasao', 'daiji');
  }
}
