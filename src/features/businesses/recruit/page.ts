import { Common5 } from '../../../core/common5';
import { soft, ui } from '../../../core/pictures';
import { Button, type Node, tween } from '../../../engine';
import { effects } from '../../../sound';
import { group, OUTLINED, picture, text, write } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { sparkle } from '../../../ui/sparkle';
import type { Candidate } from './setting';

/** Where the figure stands: on the platform of each backdrop. */
const FLOOR_Y = -110;

/** One candidate with her card and her video button. */
export class Page {
  readonly node: Node;
  readonly #button: Node;
  readonly #glow = picture('glow', soft.glow, { y: 160, width: 720, height: 720 });
  readonly #question = text('question', '?', { y: 280 }, { ...OUTLINED, size: 120 });

  constructor(
    name: string,
    private readonly candidate: Candidate,
    private readonly verb: string,
    hire: () => void,
  ) {
    this.#button = videoButton('btnZhaoMuAD', verb, 'orange', hire, { y: -322, width: 300 });
    this.node = group(name, {}, [
      this.#glow,
      candidate.figure.set({ y: FLOOR_Y }),
      this.#question,
      picture('card', ui.plate, { y: -206, width: 520, height: 104 }).addChildren(
        text('name', candidate.name, { y: 21 }, { ...OUTLINED, size: 36, color: 0xffe45c }),
        text('pitch', candidate.pitch, { y: -24 }, { size: 26, color: 0xfff3da }),
      ),
      this.#button,
    ]);
  }

  reveal(isHired: boolean): void {
    this.candidate.reveal(isHired);
    this.#glow.active = isHired;
    this.#question.active = !isHired;
  }

  /** A used button stays in its place, grey. */
  offer(canHire: boolean): void {
    const button = this.#button;
    (button.get(Button) as Button).interactable = canHire;
    write(button.child('caption'), canHire ? this.verb : `已${this.verb}`);
    button.child('video').active = canHire;
    button.tint = canHire ? 0xffffff : 0x8a8a9a;
  }

  celebrate(): void {
    const { figure } = this.candidate;
    Common5.playRecipe(effects.success);
    sparkle(figure, 0.9);
    tween(figure)
      .to(0.18, { y: FLOOR_Y + 50 }, 'quadOut')
      .to(0.18, { y: FLOOR_Y }, 'quadIn')
      .start();
  }
}
