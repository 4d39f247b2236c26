import { Common5 } from '../../../../../../core/common5';
import type { Node } from '../../../../../../engine';
import { playFigure } from '../../../../../../kit/figure';
import { type Profile, VERSION_1 } from '../../profiles';
import type { PropRule } from '../../prop';
import { type Props, ZhaoCha } from '../../zhao-cha';

/** What is said at the find of an item. Times are seconds from the start of the voice. */
export interface Voiced {
  sound?: string;
  time?: number;
  sound1?: string;
  time1?: number;
  /** Shown in a bubble. */
  say?: string;
}

/** The rules of a version 1 map that has no picture yet. A level adds record, stage and hints. */
export abstract class HookedMap extends ZhaoCha {
  readonly profile: Profile = VERSION_1;
  /** By the names of the items. */
  voices: Record<string, Voiced> = {};
  /** Added to the rules of the props with these names. */
  protected propHooks: Props<this, string> = {};

  override makeProp(node: Node, rule: PropRule<string>) {
    return super.makeProp(node, { ...rule, ...this.propHooks[node.name] });
  }

  /** A node of the map by its path, as in "other/guang". */
  protected at(path: string): Node {
    return path.split('/').reduce<Node>((node, name) => node.child(name), this.stage.set);
  }

  protected loop(path: string, animation: string): void {
    playFigure(this.at(path), animation, true);
  }

  /** Plays a voice that the word games share, in place of all that are playing. */
  protected sharedVoice(path: string): void {
    Common5.playEffectCustom('WordGame', path);
  }
}

/** Version 1, with other seconds from the landing of the last icon to the end. */
export const endingAfter = (won: number, lost = won): Profile => ({
  ...VERSION_1,
  waits: () => ({ test: 0, won, lost }),
});
