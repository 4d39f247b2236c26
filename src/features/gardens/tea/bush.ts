import { Common5 } from '../../../core/common5';
import type { TeaPlot } from '../../../core/save';
import {
  Button,
  glide,
  type Node,
  type Picture,
  random,
  type Script,
  tween,
} from '../../../engine';
import { person } from '../../../people/person';
import { startEffect } from '../../../props/effects/effect';
import { swell } from '../../../props/effects/swarm';
import { bobbing } from '../../../props/idling';
import { effect, noise, repeat } from '../../../sound';
import { group, OUTLINED, picture, text } from '../../../ui/build';
import { goodIcon } from '../../../ui/good-icon';
import { PlotView } from '../shared/plot';
import { caicha, PICKERS } from './looks';
import art from './pictures';

const PICKING_SECONDS = 1;
const chaColorSpFrame = [art.bush0, art.bush1, art.bush2, art.bush3, art.bush4, art.bush5];

const rustle = effect(0.3, repeat(4, 0.24, noise(4200, 0.12, { to: 2400 })));

/** Leaves fly from the bush into the picker's basket. */
const flyingLeaves = (node: Node) =>
  startEffect(
    node,
    { x: -10, y: 100 },
    {
      name: 'leaves',
      from: 'middle',
      swarms: [
        {
          picture: art.leaf,
          count: 10,
          seconds: 0.55,
          pose: ({ age, a, b }) => ({
            x: a * 50 * (1 - age) - 120 * age,
            y: age * (1 - age) * (480 + b * 90) + 20 * age,
            turn: a * 300 * age,
            scale: swell(age, 0.1, 0.15),
          }),
        },
      ],
    },
  );

/** A tea bush with its sign, and the picker who comes for it. */
export class Bush extends PlotView<TeaPlot> {
  readonly #pickButton = picture('采摘', art.pick, { x: 84, y: -2 }).addChildren(
    text('caption', '采摘', { y: 3 }, { ...OUTLINED, size: 30, outlineColor: 0x9a4f0b }),
  );
  readonly #picker = group('采茶人Spine', { x: -92, y: 8 });

  constructor(index: number, onPick: () => void) {
    super(`childNode_${index}`, { width: 280, height: 200 }, onPick);
    this.crop.addChildren(this.#picker, this.sign.set({ x: -58, y: 0 }), this.#pickButton);
  }

  override show(plot: TeaPlot): void {
    super.show(plot);
    this.#offer(true);
    this.#picker.destroyChildren();
  }

  override *harvest(): Script {
    const look = random() < 0.5 ? PICKERS.nan : PICKERS.nv;
    const picker = person('picker', look, { x: -40, scale: 0.66, opacity: 0 }).loop(caicha);
    glide(this.#picker.addChild(picker), 0.15, { x: 0, opacity: 255 });
    tween(this.plant).by(0.12, { angle: 2 }).by(0.12, { angle: -2 }).repeat(4).start();
    this.#offer(false);
    Common5.playRecipe(rustle);
    flyingLeaves(this.plant);
    yield PICKING_SECONDS;
  }

  #offer(canPick: boolean): void {
    this.#pickButton.active = canPick;
    (this.crop.get(Button) as Button).interactable = canPick;
  }

  protected draw({ goodId, colorIndex }: TeaPlot): Node[] {
    const bush = (chaColorSpFrame[colorIndex] ?? art.bush0) as Picture;
    const tray = picture('tray', art.tray, { x: 30, y: 104 }).addChildren(goodIcon(goodId, 88));
    return [picture('chaSpr', bush, { anchorY: 0 }), bobbing(tray, 6, 1 + colorIndex * 0.1)];
  }
}
