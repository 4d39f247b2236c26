import { Common5 } from '../../../core/common5';
import { type Node, type Picture, type Point, tween } from '../../../engine';
import { startEffect } from '../../../props/effects/effect';
import { wave } from '../../../props/effects/swarm';
import { prop } from '../../../props/prop';
import type { SceneSet } from '../../../props/set';
import { picture } from '../../../ui/build';
import art from './pictures';
import { clatter } from './sounds';

/** Where the bin stands, and the height of its rim there, in the backdrop's drawing. */
export const BIN = { x: 590, y: 1096, rim: 810 };

const LITTER = [
  art.fishBones,
  art.tin,
  art.peel,
  art.boot,
  art.paper,
  art.socks,
  art.cup,
  art.bone,
];
/** Pieces that stay on the street; the oldest go. */
const MOST_LITTER = 14;
const FLIGHT_SECONDS = 0.75;

const ROCKING = {
  0.06: { turn: -3.5, scaleX: 1.04, scaleY: 0.96 },
  0.18: { turn: 3.5, scaleX: 0.98, scaleY: 1.03 },
};

/** Half of the bin: the hero fits between the two, and they rock as one. */
function half(name: string, body: Picture, loose: Picture, isLid: boolean) {
  const [up, down] = isLid ? [{ scaleY: 1.12 }, { scaleY: 0.7 }] : [{ y: -16 }, { y: 4 }];
  return prop(name, {
    origin: [180, 456],
    parts: {
      loose: { picture: loose, on: 'body', joint: [180, 152] },
      body: { picture: body, joint: [180, 456] },
    },
    clips: {
      fan: {
        length: 0.24,
        loop: true,
        keys: {
          0.06: { body: ROCKING[0.06], loose: up },
          0.18: { body: ROCKING[0.18], loose: down },
        },
      },
      jingzhi: {
        length: 0.4,
        keys: {
          0.1: { body: { turn: -1.5 } },
          0.25: { body: { turn: 1 } },
          0.4: { body: { turn: 0 } },
        },
      },
    },
  });
}

/** The big bin, and what is thrown out of it. */
export class Bin {
  readonly back = half('binBack', art.hollow, art.lid, true);
  readonly leSeSpine = half('leSeSpine', art.front, art.heap, false);
  readonly #lying: Node[] = [];
  #thrown = 0;

  constructor(private readonly set: SceneSet) {
    set.put(this.leSeSpine, BIN.x, BIN.y);
    set.put(this.back, BIN.x, BIN.y).order -= 2;
    flies(this.leSeSpine);
  }

  /** The drawing order of what is inside. */
  get inside(): number {
    return this.leSeSpine.order - 1;
  }

  rock(): void {
    for (const part of [this.back, this.leSeSpine]) part.loop('fan');
  }

  settle(): void {
    for (const part of [this.back, this.leSeSpine]) part.rest().play('jingzhi');
  }

  /** A piece of rubbish flies out in a high arc, and stays where it lands. */
  spill(): void {
    const { set } = this;
    const n = this.#thrown++;
    const piece = set.put(picture('litter', LITTER[n % LITTER.length] as Picture), BIN.x, BIN.rim);
    const { x, y } = landingOf(n);
    piece.order = this.inside;
    tween(piece)
      .by(FLIGHT_SECONDS, { angle: n % 2 ? 560 : -400, scaleX: -0.2, scaleY: -0.2 })
      .start();
    tween(piece)
      .delay(FLIGHT_SECONDS / 2)
      .call(() => piece.set({ order: this.leSeSpine.order + y - BIN.y }))
      .start();
    tween(piece)
      .jumpTo(FLIGHT_SECONDS, set.at(x, y), 380 + ((n * 71) % 160))
      .call(() => Common5.playRecipe(clatter(700 + (n % 5) * 190)))
      .jumpTo(0.2, set.at(x + (x < BIN.x ? -16 : 16), y), 22)
      .start();
    this.#lying.push(piece);
    if (this.#lying.length > MOST_LITTER) fadeAway(this.#lying.shift() as Node);
  }
}

/** Where the n-th piece lands: before the bin, or behind the hero. It draws on no chance of the game. */
function landingOf(n: number): Point {
  const x = 225 + ((n * 233) % 550);
  return { x, y: x > BIN.x - 170 ? BIN.y + 2 + ((n * 17) % 24) : 800 + ((n * 97) % 270) };
}

function fadeAway(node: Node): void {
  tween(node)
    .to(0.4, { opacity: 0 })
    .call(() => node.destroy())
    .start();
}

function flies(bin: Node): void {
  startEffect(
    bin,
    { lasting: true, y: 350 },
    {
      name: 'flies',
      from: 'top',
      swarms: [
        {
          picture: art.fly,
          count: 3,
          seconds: 3,
          pose: ({ age, share }) => ({
            x: wave(age + share / 2) * 130,
            y: wave(age * 3) * 26 + wave(age * 11) * 5 + share * 50,
          }),
        },
      ],
    },
  );
}
