import { Common5 } from '../../../../core/common5';
import { ui } from '../../../../core/pictures';
import { HEIGHT, type Node, type Script, stopTweens, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { cry, run, wave } from '../../../../people/movements/basics';
import { stamp } from '../../../../people/movements/feelings';
import { hearts } from '../../../../props/effects/signs';
import { dialogue, effects, lines, music, soundBank } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { hintsOf, level, linesOf, type Reactions, TouchLevel } from '../shared';
import { LINES, STEPS } from './lines';
import art from './pictures';
import { street } from './scene';

const NAMES = Object.keys(STEPS);
/** Each thing lies flat on the pile, and lifts her by so many units. */
const STONE_HEIGHT = 50;

/** Ten things of the street make a pile as high as the wall. The newspaper is not one of them. */
class JiuJiuMeiNv extends TouchLevel {
  readonly scene = street();
  readonly hints = hintsOf(STEPS);
  override music = '背景音';
  override lines = [LINES.plea];
  override opening = 0;
  override speakers = [this.scene.girl, this.scene.reader];
  override logY = -604;
  override goal = NAMES.length;

  override reactions: Reactions<this> = {
    ...Object.fromEntries(NAMES.map((name) => [name, (item: Node) => this.stack(item)])),
    窗户() {
      const { sash, pane, photo } = this.scene;
      Common5.playRecipe(effects.door);
      hide(sash);
      show(pane, photo);
    },
    *报纸() {
      const { reader, girl } = this.scene;
      this.decide('lost');
      reader.loop(stamp);
      yield this.say(LINES.anger);
      Common5.playRecipe(effects.scream);
      girl.loop(cry);
      yield* this.#chase();
      this.lose();
    },
  };

  stack({ name }: Node): void {
    const { stones, girl } = this.scene;
    const shown = art[name as keyof typeof STEPS];
    const level = stones.children.length;
    const isTall = shown.height > shown.width;
    // As thick as a step and a little more, so that the things overlap; but no wider than the pile.
    const scale = Math.min(
      (STONE_HEIGHT + 36) / (isTall ? shown.width : shown.height),
      220 / shown.height,
      1.2,
    );
    const place = {
      x: (level % 2) * 16 - 8,
      y: (level + 0.5) * STONE_HEIGHT,
      angle: isTall ? 90 : 0,
      scale,
    };
    stones.addChild(picture(`垫脚的${name}`, shown, place));
    stopTweens(girl);
    tween(girl)
      .jumpTo(0.3, { x: stones.x, y: stones.y + (level + 1) * STONE_HEIGHT }, 40)
      .start();
    this.hint(NAMES.indexOf(name));
    if (level + 1 < this.goal) this.say(STEPS[name as keyof typeof STEPS].line);
    Common5.playRecipe(effects.drop);
    this.count();
  }

  /** The wall is no obstacle to him: he runs up it, and cuts off her way. */
  *#chase(): Script {
    const { root, reader } = this.scene;
    yield tween(reader.face('right').loop(run)).to(0.5, root.at(790, 980)).play();
    yield tween(reader.set({ angle: 90 }))
      .to(0.5, root.at(790, 470))
      .play();
    yield tween(reader.set({ angle: 0 }).face('left'))
      .to(0.2, root.at(630, 452))
      .play();
    reader.loop(stamp);
  }

  override *ending(): Script {
    const { root, girl, walker } = this.scene;
    yield this.say(LINES.relief);
    // The street sinks into darkness behind her.
    const dark = picture('blackback', ui.white, { width: 1000, height: HEIGHT, tint: 0x080818 });
    tween(root.addChild(dark.set({ order: -2, opacity: 0 })))
      .to(0.4, { opacity: 150 })
      .start();
    yield tween(girl.set({ order: -1 }))
      .jumpTo(0.4, root.at(350, 452), 70)
      .play();
    hearts(girl.loop(wave), { lasting: true, silent: true });
    walker.loop(stamp);
    this.say(LINES.thanks);
    this.win(2.6);
  }
}

const sounds = soundBank({
  背景音: music('tense', 2),
  ...dialogue(['woman', 'villain'], [LINES.plea, LINES.thanks, LINES.anger]),
  ...lines('woman', LINES.relief.str, ...linesOf(STEPS).map(({ str }) => str)),
});

export default level({ script: JiuJiuMeiNv, sounds, unlisted: { title: '帮她翻过高墙' } });
