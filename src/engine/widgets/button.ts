import { Component } from '../component';
import type { EasingName } from '../easing';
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
  interactable = true;
  #pressed = false;
  #depth = 0;
  #effect: Tween | undefined;

  override onLoad(): void {
    this.node.onTouch('start', this.#press, this);
    this.node.onTouch('end', this.#click, this);
    this.node.onTouch('cancel', this.#release, this);
  }

  override onDisable(): void {
    this.#release();
  }

  /** How far the node is pressed in: 0 at rest, 1 under a finger. */
  get depth(): number {
    return this.#depth;
  }

  set depth(value: number) {
    // In proportion, so that the game can scale the node meanwhile.
    const change = this.#scaleAt(value) / this.#scaleAt(this.#depth);
    this.#depth = value;
    this.node.scaleX *= change;
    this.node.scaleY *= change;
  }

  #scaleAt(depth: number): number {
    return 1 + (this.pressedScale - 1) * depth;
  }

  #press = (): void => {
    if (!this.interactable) return;
    if (this.sound) Button.playSound(this.sound);
    this.#pressed = true;
    this.#moveTo(1, 0.06, 'linear');
  };

  #release = (): void => {
    if (!this.#pressed) return;
    this.#pressed = false;
    this.#moveTo(0, 0.12, 'backOut');
  };

  #click = (): void => {
    if (!this.#pressed) return;
    const { depth } = this;
    this.#effect?.stop();
    // The handler finds the node at rest and can scale it as it likes.
    this.depth = 0;
    if (this.interactable) this.handler?.(this.value, this);
    this.depth = depth;
    this.#release();
  };

  #moveTo(depth: number, seconds: number, easing: EasingName): void {
    this.#effect?.stop();
    this.#effect = tween(this).to(seconds, { depth }, easing).start();
  }
}
