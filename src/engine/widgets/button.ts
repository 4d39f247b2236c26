import { Component } from '../component';
import type { EasingName } from '../easing';
import type { Touch } from '../touch';
import { type Tween, tween } from '../tween';

/** Reacts to a tap: a sound, a press effect, then the handler. */
export class Button extends Component {
  /** Played when a finger comes down; the game sets the one for all buttons. */
  static playSound: (sound: string) => void = () => {};

  /** Given the button's `value` and the button itself. */
  handler?: (value: string, button: Button) => void;
  value = '';
  /** Name of the click sound; empty is silent. */
  sound = 'click';
  /** Scale while pressed, relative to the scale at rest. */
  pressedScale = 0.92;
  /** How long it takes to shrink, and to spring back. */
  pressSeconds = 0.06;
  releaseSeconds = 0.12;
  interactable = true;
  #pressed = false;
  #shrink = 1;
  #effect: Tween | undefined;

  override onLoad(): void {
    this.node.onTouch('start', this.#press, this);
    this.node.onTouch('end', this.#click, this);
    this.node.onTouch('cancel', this.#release, this);
  }

  override onDisable(): void {
    this.#release();
  }

  override isInert(): boolean {
    return !this.interactable;
  }

  /** The part of the node's scale that comes from the press effect: 1 at rest. */
  get shrink(): number {
    return this.#shrink;
  }

  set shrink(value: number) {
    // Multiplied, not set: the game may scale the node at the same time.
    this.node.scaleX *= value / this.#shrink;
    this.node.scaleY *= value / this.#shrink;
    this.#shrink = value;
    // The touch area keeps its size, or a finger at the edge would end up outside.
    this.node.touchScale = 1 / value;
  }

  #press = (touch: Touch): void => {
    if (!this.interactable || !touch.isDirect) return;
    if (this.sound) Button.playSound(this.sound);
    this.#pressed = true;
    this.#shrinkTo(this.pressedScale, this.pressSeconds, 'linear');
  };

  #release = (): void => {
    if (!this.#pressed) return;
    this.#pressed = false;
    this.#shrinkTo(1, this.releaseSeconds, 'backOut');
  };

  #click = (): void => {
    if (!this.#pressed) return;
    const { shrink } = this;
    this.#effect?.stop();
    // The handler sees the scale at rest, so that it can set a new one.
    this.shrink = 1;
    if (this.interactable) this.handler?.(this.value, this);
    this.shrink = shrink;
    this.#release();
  };

  #shrinkTo(shrink: number, seconds: number, easing: EasingName): void {
    this.#effect?.stop();
    this.#effect = tween<Button>(this).to(seconds, { shrink }, easing).start();
  }
}
