import { Component } from '../component';
import type { Node } from '../node';
import { Button } from './button';

/** One choice of the `ToggleGroup` on its parent, which knows it by its `value`. */
export class Toggle extends Button {
  /** Shown while this is the chosen one. */
  checkMark?: Node;
  /** Shown while it is not. */
  uncheckedMark?: Node;
  override pressedScale = 0.96;
  override handler = (): void => this.node.parent?.get(ToggleGroup)?.choose(this.value);
}

/** Of the toggles among its node's children, exactly one is chosen. */
export class ToggleGroup extends Component {
  /** Called when the player chooses another toggle. */
  onChoose?: (value: string) => void;
  private chosen = '';

  override onLoad(): void {
    this.value = this.chosen;
  }

  /** The value of the chosen toggle. Setting it doesn't call `onChoose`. */
  get value(): string {
    return this.chosen;
  }

  set value(value: string) {
    this.chosen = value;
    for (const child of this.node.children) {
      const toggle = child.get(Toggle);
      toggle?.checkMark?.set({ active: toggle.value === value });
      toggle?.uncheckedMark?.set({ active: toggle.value !== value });
    }
  }

  /** As a tap on that toggle does. */
  choose(value: string): void {
    if (value === this.chosen) return;
    this.value = value;
    this.onChoose?.(value);
  }
}
