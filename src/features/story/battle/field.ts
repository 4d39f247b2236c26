import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import { HEIGHT, type Picture, tween } from '../../../engine';
import { LIN_SOLDIER, QIN_SOLDIER } from '../../../people/houses';
import { idle } from '../../../people/movements/basics';
import { cheer, sigh } from '../../../people/movements/feelings';
import { type Person, person } from '../../../people/person';
import { steam } from '../../../props/effects/clouds';
import { type SceneSet, sceneSet } from '../../../props/set';
import { OUTLINED, picture, text } from '../../../ui/build';
import { Drum } from './drum';
import art from './pictures';
import type { Duel, Queue } from './rules';
import { type Camp, Side } from './side';
import sites from './sites.pictures';
import { clang } from './sounds';

/** What is fought for, and the colours of the sky and the ground that day. */
const SITES: [site: Picture, sky: number, ground: number][] = [
  [sites.wall, 0x9fb0c4, 0xc4b498],
  [sites.wall, 0xffd08c, 0xe8c890],
  [sites.stage, 0xf6b0b8, 0xe4c8b0],
  [sites.garden, 0x8c4858, 0x8c9468],
  [sites.garden, 0x7c88a4, 0x88a080],
  [sites.garden, 0xa4dcf4, 0xa8d080],
  [sites.ironGate, 0x6c5ca0, 0xa8a0b8],
  [sites.palace, 0xff9c64, 0xecd8c0],
];

// biome-ignore format: one row for each
const CAMPS = {
  shang: { name: 'shangNode', faces: 'left', colour: 0xa888f8, places: [[640, 910]], lies: [560, 850] },
  xia: { name: 'xiaNode', faces: 'right', colour: 0xf0584a, places: [[392, 970], [268, 882], [266, 1070]], lies: [466, 868] },
} satisfies Record<string, Camp>;

const CLASHES = ['锵', '当', '砰', '嘿', '哐'];
/** Where the sky ends, in the backdrop's drawing. */
const HORIZON = 640;

/** The two armies look on while their generals fight before the gate. */
export class Field {
  readonly set: SceneSet = sceneSet('field', art.ground);
  readonly drum: Drum;
  readonly #sides: readonly [shang: Side, xia: Side];
  readonly #armies: Record<'lin' | 'qin', Person[]>;

  constructor(gameId: number, duel: Duel, onDrum: () => void) {
    const { set } = this;
    const [site, sky, ground] = SITES[gameId] as (typeof SITES)[number];
    set.backdrop.tint = ground;
    const air = set.put(
      picture('sky', ui.white, { width: 1000, height: HORIZON, tint: sky }),
      500,
      HORIZON / 2,
    );
    set.put(picture('clouds', art.clouds), 500, 210, air);
    const building = set.put(picture('site', site, { anchorY: 0 }), 500, HORIZON + 10);
    for (const x of [-250, 270]) {
      steam(building, { x, y: 250, lasting: true, silent: true, colour: '#6c6068' });
    }
    const rank = (look: typeof LIN_SOLDIER, faces: Camp['faces'], ...xs: number[]) =>
      xs.map((x) =>
        set
          .put(person('士兵', look, { scale: 0.44 }), x, 704)
          .face(faces)
          .loop(idle),
      );
    this.#armies = {
      qin: rank(QIN_SOLDIER, 'right', 60, 146, 240),
      lin: rank(LIN_SOLDIER, 'left', 764, 854, 940),
    };
    this.#sides = [new Side(set, duel.shang, CAMPS.shang), new Side(set, duel.xia, CAMPS.xia)];
    this.drum = new Drum(onDrum);
    set.addChild(this.drum.node.set(set.at(540, HEIGHT - 150)));
  }

  playAction(speed: number): void {
    for (const side of this.#sides) side.strike(speed);
  }

  clash(speed: number): void {
    const which = Common5.getRandomNum(0, CLASHES.length);
    const place = { ...this.set.at(520, 830), scale: 0, angle: (which - 2) * 9 };
    const word = text(
      'word',
      CLASHES[which] as string,
      {},
      { ...OUTLINED, size: 52, outlineWidth: 6 },
    );
    const burst = this.set.addChild(picture('spineNode', art.burst, place).addChildren(word));
    Common5.playRecipe(clang(which));
    tween(burst)
      .to(0.3 / speed, { scale: 1 }, 'backOut')
      .delay(0.2 / speed)
      .to(0.2 / speed, { scale: 1.3, opacity: 0 })
      .call(() => burst.destroy())
      .start();
  }

  showBlows(beaten: Queue | undefined): void {
    const [shang, xia] = this.#sides;
    shang.takeBlow(xia.queue.front.reduce, beaten === shang.queue);
    xia.takeBlow(shang.queue.front.reduce, beaten === xia.queue);
  }

  bringForward(queue: Queue): void {
    this.#sides.find((side) => side.queue === queue)?.bringForward();
  }

  showEnd(isWon: boolean): void {
    const [shang, xia] = this.#sides;
    shang.showEnd(!isWon);
    xia.showEnd(isWon);
    const { lin, qin } = this.#armies;
    for (const soldier of isWon ? qin : lin) soldier.mood('laughing').loop(cheer);
    for (const soldier of isWon ? lin : qin) soldier.mood('sad').loop(sigh);
  }
}
