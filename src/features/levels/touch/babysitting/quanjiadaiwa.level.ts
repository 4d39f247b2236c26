/*
 * Runs the puzzle of handing out the babies one at a time. Handing out puts the next baby on the
 * rim and waits for a drop; leaving it on a spot settles what that spot does, and on success hands
 * out the next, until the empty tub wins the level. Swipes and the hammer run beside this loop and
 * open more spots by showing their nodes. Both sides share the nodes built by yard(), so a spot
 * takes part only once it is shown.
 */
import { glide, type Node, type Script, stopTweens, tween } from '../../../../engine';
import { CccGame } from '../../../../kit/binders/ccc-game';
import { hide, show } from '../../../../kit/visibility';
import { idle } from '../../../../people/movements/basics';
import { dizziness, impact } from '../../../../props/effects/stars';
import { splash } from '../../../../props/effects/water';
import { swaying } from '../../../../props/idling';
import { dialogue, effects, lines, soundBank } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { type Act, level, type Reactions, TouchLevel, textHints } from '../shared';
import { sleepingBaby } from './babies';
import { CARERS, cradle } from './carers';
import { ANSWER, LINES, TIP } from './lines';
import art from './pictures';
import { GROWN_UP, type Spot, yard } from './scene';

/** The lines of those who have their hands full. */
const REFUSALS: Partial<Record<Spot, number>> = { 男0: 7, 奶奶0: 11 };
/** The baby whose turn it is climbs onto the rim. */
const ON_THE_RIM = { x: 0, y: 24, angle: 0, scale: 1.15, order: 1 };

/** Thirteen babies, and exactly thirteen places for them, if one isn't choosy. */
class QuanJiaDaiWa extends TouchLevel {
  /**
   * Must come first among the fields: speakers, bubbleParent and wawaProps read it while they are
   * initialised.
   */
  readonly scene = yard();
  readonly hints = textHints([TIP], [ANSWER]);
  override title = '把13个娃都安顿好';
  override music = '';
  override lines = LINES;
  override speakers = (['dad', 'mum', 'granny', 'stranger', 'hound'] as const).map(
    (who) => this.scene[who],
  );
  override bubbleParent = this.scene.bubbles;
  override opening = 0;
  /** Those who still wait in the tub; the last is next. */
  readonly wawaProps = [...this.scene.babies];

  override reactions: Reactions<this> = {
    // Dad starts as a child of the privy. After the door has had a second to open he is stood in
    // the yard at full size, at the doorway, and runs to his place. Only his first spot is shown
    // here; later ones follow as each is filled.
    *左滑门() {
      const { set, privy, smell, dad, spots } = this.scene;
      privy.leaf.open();
      yield 1;
      smell.stop();
      const { x, y } = set.at(230, 1076);
      set.stand(dad.set(GROWN_UP).loop(idle), 206, 786);
      dad.runTo(x, y);
      show(spots.男1);
      this.say(2);
    },
    右滑窗户() {
      const { pane, stranger, spots } = this.scene;
      this.sound('开窗');
      glide(pane, 0.3, { scaleX: 0.08 }, 'quadOut');
      show(stranger, spots.坏人);
    },
    // The target is either the crack or the stranger's spot, the two that dragOnto() was given.
    // The stranger's spot is hidden before the blow, so no baby can be left with him during the
    // swing and the two dizzy seconds. The crack stays until it is struck, then gives way to hole,
    // jet and a new spot.
    *锤子({ checkNode: target }) {
      const { spots, stranger, teacher, hole, jet } = this.scene;
      if (!target) return;
      if (target !== spots.坏人) {
        yield* this.#strike(target);
        hide(target);
        show(hole, jet, spots.水管);
        splash(hole);
        return;
      }
      hide(target);
      yield* this.#strike(target);
      dizziness(stranger.takeOff('face').mood('dizzy'), { lasting: true });
      yield 2;
      hide(stranger);
      show(teacher, spots.老师);
      this.say(13, { by: teacher });
    },
  };

  override begin(): Act {
    this.#handOut();
  }

  /**
   * Takes from the end of the list, so the front row goes first. The baby's bobbing is stopped
   * before it is placed, or the old tween would keep moving it off the rim.
   */
  #handOut(): void {
    const { spots, carried } = this.scene;
    const baby = this.wawaProps.pop();
    if (!baby) {
      this.win();
      return;
    }
    stopTweens(baby);
    baby.set(ON_THE_RIM);
    for (const part of baby.children) swaying(part, 5, 0.25);
    const drag = CccGame.onNodeTouchMoreCheckEvent(baby, Object.values(spots), {}, carried);
    drag.setSuccessListener(() => this.run(this.#leave(baby, baby.checkNode?.name as Spot)));
  }

  /**
   * Refusals come first: the baby goes back and remains the current one, so nothing new is handed
   * out. The stranger ends the level, with the loss decided before his line plays. Any other spot
   * takes the sleeping baby, and showing carer.next opens that carer's following place. With the
   * teacher, the next baby waits the two seconds until she has left.
   */
  *#leave(baby: Node, spot: Spot): Script {
    const { spots, stranger, teacher } = this.scene;
    const refusal = REFUSALS[spot];
    if (refusal !== undefined) {
      this.putBack(baby);
      this.say(refusal);
      return;
    }
    const asleep = sleepingBaby(baby.name).with(AboveBubbles);
    if (spot === '坏人') {
      this.decide('lost');
      cradle(stranger, asleep);
      yield this.say(12);
      hide(stranger);
      this.lose();
      return;
    }
    const carer = CARERS[spot];
    carer?.take(this.scene, asleep);
    if (carer?.next) show(spots[carer.next]);
    if (carer?.line !== undefined) this.say(carer.line);
    this.sound('放置成功');
    if (spot === '老师') {
      cradle(teacher, asleep);
      yield 2;
      hide(teacher);
    }
    this.#handOut();
  }

  /**
   * Swings a temporary hammer for half a second, pivoting on its lower right corner where the
   * handle ends. The impact is silent because the blow already has its sound, and the draggable
   * hammer is shown again at the end.
   */
  *#strike({ x, y }: Node): Script {
    const { set, hammer } = this.scene;
    const swung = picture('挥锤', art.锤子, { x: x + 90, y: y + 10, anchorX: 1, anchorY: 0 });
    this.voice('砸');
    yield tween(set.addChild(swung)).to(0.35, { angle: -50 }).to(0.15, { angle: 25 }).play();
    impact(set, { x, y: y + 40, silent: true });
    swung.destroy();
    show(hammer);
  }
}

/**
 * Exactly two lines may follow index 11, one for each name; a further one would get no voice here.
 * Index 8 is left out of the dialogue as the dog's line names its own sound effect.
 */
const [strangers, teachers] = LINES.slice(12).map(({ str }) => str) as [string, string];
const sounds = soundBank({
  ...dialogue(['man', 'woman', 'old-woman'], [...LINES.slice(0, 8), ...LINES.slice(9, 12)]),
  ...lines('villain', strangers),
  ...lines('loud-girl', teachers),
  小狗叫声: effects.dog,
  砸: effects.hammer,
  开窗: effects.swoosh,
});

export default level({ script: QuanJiaDaiWa, sounds });
