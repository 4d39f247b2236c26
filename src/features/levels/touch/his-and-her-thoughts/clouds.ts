import { ui } from '../../../../core/pictures';
import type { Node, Picture } from '../../../../engine';
import { fitted } from '../../../../kit/clues/tray';
import { show } from '../../../../kit/visibility';
import { bobbing } from '../../../../props/idling';
import { group, picture, text } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { sparkle } from '../../../../ui/sparkle';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { CHANGES, HE, LINES, SHE, THOUGHTS, type Thought } from './lines';
import art from './pictures';
import thoughts from './thoughts.pictures';

/** The five places in a cloud, from its middle. */
const PLACES = [
  { x: -68, y: 164 },
  { x: 68, y: 164 },
  { x: 0, y: 14 },
  { x: -68, y: -140 },
  { x: 68, y: -140 },
];
const CLOUD_X = 150;
const SPOT_SIDE = 140;
const CAPTION_PLACE = { y: -70, width: SPOT_SIDE, height: 30 };
const CAPTION = { size: 24, bold: true, color: 0x5a4468 };

const changeOf = (thought: Thought) => Object.values(CHANGES).find(({ from }) => from === thought);

/** The name and the picture with which a thought ends up in its cloud. */
function finished(thought: Thought): [string, Picture] {
  const name = changeOf(thought)?.to ?? thought;
  return [name, thoughts[name]];
}

/** His cloud and hers, each filled with what `fill` makes of its five thoughts. */
export function clouds(fill: (thought: Thought) => Node): Node[] {
  return [HE, SHE].map((owner) => {
    const own = THOUGHTS.filter((thought) => LINES[thought].qiPaoPos === owner);
    const cloud =
      owner === HE
        ? picture('男想', art.hisCloud, { x: -CLOUD_X })
        : picture('女想', art.herCloud, { x: CLOUD_X });
    return cloud.addChildren(...own.map((thought, i) => fill(thought).set(PLACES[i] ?? {})));
  });
}

/** The place of one thought: its shadow, and then the thought. One that has to be changed has no shadow yet. */
export class ThoughtPlace {
  readonly node: Node;
  readonly spot: Node;
  readonly #thought: Node;

  constructor(thought: Thought) {
    const [name, shown] = finished(thought);
    const size = { width: SPOT_SIDE, height: SPOT_SIDE };
    this.spot = group(`${thought}位`, { ...size, active: !changeOf(thought) }, [
      fitted('shadow', shown, 112).set({ tint: 0, opacity: 70 }),
    ]).with(PopIn);
    this.#thought = group(`想着${name}`, { active: false }, [
      bobbing(fitted('picture', shown, 116), 5, 0.9),
      text('caption', name, { y: -70 }, CAPTION),
    ]).with(PopIn);
    const caption = group('captionPlace', CAPTION_PLACE).with(AboveBubbles);
    this.node = group('place', {}, [this.spot, this.#thought, caption]);
  }

  fill(): void {
    show(this.#thought);
    sparkle(this.node);
  }
}

/** For the tip panel: both clouds full, and below them the two sums. */
export function answer(): Node {
  const sums = Object.entries(CHANGES).map(([thing, { from, to }], row) =>
    group('sum', { y: -220 - row * 130 }, [
      fitted(thing, art[thing as keyof typeof CHANGES], 110).set({ x: -200 }),
      text('plus', '+', { x: -100 }, { size: 56, bold: true }),
      fitted(from, thoughts[from], 116),
      text('equals', '=', { x: 100 }, { size: 56, bold: true }),
      fitted(to, thoughts[to], 116).set({ x: 200 }),
    ]),
  );
  const full = clouds((thought) => fitted(...finished(thought), 120));
  return picture('答案', ui.white, { width: 620, height: 880, tint: 0xfff6e4 }).addChildren(
    group('clouds', { y: 176 }, full),
    ...sums,
  );
}
