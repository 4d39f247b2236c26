import { type GameType, PrefabManage, type ScriptOf } from '../../../core/screens';
import type { Node } from '../../../engine';

type Use<Type extends GameType> = (script: ScriptOf<Type>, root: Node) => void;

/**
 * A screen that lives inside an area and is shown again and again, such as the guide mask. However
 * often it is asked for while it loads, it opens once, and the latest request gets it.
 */
export class KeptScreen<Type extends GameType> {
  #kept: { script: ScriptOf<Type>; root: Node } | undefined;
  /** Called with the screen when it has loaded; undefined if it was hidden before that. */
  #waiting: Use<Type> | undefined;
  #isLoading = false;

  constructor(
    private readonly type: Type,
    private readonly parent: Node,
  ) {}

  show(use: Use<Type> = () => {}): void {
    if (this.#kept && !this.#kept.root.destroyed) {
      this.#kept.root.active = true;
      use(this.#kept.script, this.#kept.root);
      return;
    }
    this.#waiting = use;
    if (!this.#isLoading) this.#open();
  }

  hide(): void {
    this.#waiting = undefined;
    this.#kept?.root.set({ active: false });
  }

  #open(): void {
    this.#isLoading = true;
    const whenOver = () => {
      this.#isLoading = false;
    };
    PrefabManage.open(this.type, { parent: this.parent, whenOver }, (script, root) => {
      this.#kept = { script, root };
      if (this.#waiting) this.show(this.#waiting);
      else this.hide();
    });
  }
}
