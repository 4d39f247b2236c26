/*
 * Runs a night in three layers, hall, gate and dawn, each an act that begin steps through with
 * nextLayer. One set, recordArray, carries what was dropped from layer to layer: in the hall it
 * fills the hand, at the gate it decides which items are offered, and after being cleared there it
 * tells begin whether the brush was used. That one fact chooses between the dawn and the fright.
 * Ending objects turn drops and the door button into points the script can wait for.
 */
import { Button, Ending, glide, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { wave } from '../../../../people/movements/basics';
import { startle } from '../../../../people/movements/feelings';
import { smoke } from '../../../../props/effects/clouds';
import { dialogue, effects, soundBank } from '../../../../sound';
import { picture, textButton } from '../../../../ui/build';
import { type ClueAct, ClueLevel, level } from '../shared';
import { dawn, fright, gate, hall, type Taken } from './layers';
import { CLUES, LINES } from './lines';
import art from './pictures';

/**
 * Reaching either of these moves the story on; other items are recorded but leave the script
 * waiting.
 */
const isDeciding = (name: string) => name === 'maobi' || name === '狗血';

/** 中元归家: who knocks at midnight wants to be written home, not driven away. */
class ZhongYuanGuiJiaScript extends ClueLevel {
  readonly hall = hall(this);
  readonly gate = gate(this);
  /**
   * Initialisers run from top to bottom, so hall and gate must be built before their acts are
   * listed here.
   */
  readonly layers: ClueAct[] = [this.hall.act, this.gate.act, dawn(this)];
  /** What was dropped in the current layer. */
  readonly recordArray = new Set<string>();

  override *begin(): Script {
    // Not yielded, so the search opens while the line is still being spoken.
    this.say(LINES.arrival);
    yield* this.search();
    yield 3;
    yield* this.#fillHand();
    yield* this.nextLayer();
    yield* this.#answerDoor();
    // The brush alone decides: with blood used as well the night is still won, and with blood
    // alone it is lost.
    if (!this.recordArray.has('maobi')) return yield* this.failShow();
    this.#swingDoors();
    yield this.say(LINES.welcome);
    yield* this.nextLayer();
    yield* this.search();
    yield 4;
    this.win();
  }

  *failShow(): Script {
    const { root, renwuNode, zhuahengBg } = fright();
    this.decide('lost');
    this.showEnding(root);
    this.sound('人物跳脸');
    yield tween(renwuNode.set({ scale: 0.01 }))
      .to(0.3, { scale: 1 }, 'elasticOut')
      .delay(1)
      .play();
    show(zhuahengBg);
    this.say(LINES.anger);
    this.sound('跳脸抓痕');
    this.lose(2);
  }

  #swingDoors(): void {
    const { doors, marks, girl } = this.gate;
    glide(marks.狗血, 0.3, { opacity: 0 });
    tween(marks.maobi).by(1, { y: 100 }, 'quadOut').start();
    for (const door of doors) {
      // The sign sends each leaf to its own side and mirrors it: a door left of centre ends at x
      // -200 with scaleX 0.2, one right of centre at x 200 with scaleX -0.2.
      const side = Math.sign(door.x);
      glide(door, 1, { x: side * 200, scaleX: -side * 0.2 }, 'quadOut');
    }
    girl.mood('happy').loop(wave);
  }

  /** Ends when the player goes to the door. Until the hall fades, the hand still takes things. */
  *#fillHand(): Script {
    const { act, set, clock, girl, shou, items } = this.hall;
    // Two separate waits: a deciding item in the hand reveals the door button, and pressing that
    // button ends the layer.
    const [armed, opened] = [new Ending(), new Ending()];
    const open = () => {
      hide(kaimen);
      opened.reach();
    };
    const kaimen = act.node.addChild(
      textButton('kaimen', '开门', 'red', open, { x: 200, y: -570, active: false }),
    );
    (kaimen.get(Button) as Button).sound = '';
    for (const item of items) {
      act.on(item, () => {
        // Worked out before the name is added, so the first item lands at x -64, the second at 0
        // and the third at 64.
        const place = { x: (this.recordArray.size - 1) * 64, y: 10, scale: 0.8 };
        shou.addChild(picture('拿着的', art[item.name as Taken], place));
        this.recordArray.add(item.name);
        if (isDeciding(item.name)) armed.reach();
      });
    }
    this.hideStrip();
    hide(clock);
    smoke(set, { x: clock.x, y: clock.y, colour: '#a8f0e0', scale: 0.8, silent: true });
    this.voice('钟声');
    girl.mood('scared').play(startle);
    yield 2;
    yield this.say(LINES.knock);
    show(shou);
    yield armed.wait;
    show(kaimen);
    yield opened.wait;
  }

  /** Ends 9 s after the first deciding drop. Until then a late brush still counts. */
  *#answerDoor(): Script {
    const { act, gesao, doors, marks, shou, items } = this.gate;
    const used = new Ending();
    for (const item of items) {
      // What was not taken in the hall is not on offer at the gate.
      item.active = this.recordArray.has(item.name);
      act.on(item, () => {
        this.recordArray.add(item.name);
        if (!isDeciding(item.name)) return;
        show(marks[item.name as keyof typeof marks]);
        used.reach();
      });
    }
    // Must follow the loop, which still reads the hall's harvest. From here on the set means what
    // was used at the gate.
    this.recordArray.clear();
    yield* this.search();
    yield used.wait;
    yield 3;
    shou.active = items.some(({ name, active }) => name === 'maobi' && active);
    yield this.say(LINES.visitors);
    glide(gesao, 2, { opacity: 255 });
    for (const door of doors)
      tween(door)
        .by(2, { x: Math.sign(door.x) * 10 })
        .start();
    yield 3;
    hide(shou);
  }
}

const sounds = soundBank({
  人物跳脸: effects.scream,
  钟声: effects.toll,
  跳脸抓痕: effects.tear,
  ...dialogue([], [...Object.values(LINES), ...Object.values(CLUES)]),
});

export default level({ script: ZhongYuanGuiJiaScript, sounds, unlisted: { title: '中元归家' } });
