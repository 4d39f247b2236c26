import { soft } from '../../../core/pictures';
import type { Node } from '../../../engine';
import { HERO_IN_VEST } from '../../../people/cast';
import type { Look } from '../../../people/look';
import { cheer, sigh } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { coins } from '../../../props/effects/coins';
import { bobbing } from '../../../props/idling';
import { group, picture, text } from '../../../ui/build';
import { ABOVE_EXIT, BELOW_EXIT } from '../../../ui/place-screen';
import { popup, unasked } from '../../../ui/popup';
import art from './outcome.pictures';

export interface Outcome {
  title: string;
  line: string;
  isWin?: boolean;
  /** What the hero wears at this place. */
  look?: Look;
}

/** The rows of buttons, in units. */
const ROW = { height: 100, pitch: 256 };

/** How a round has ended: the hero cheers between heaps of gold, or sighs under a cloud. */
export function outcomePanel(name: string, outcome: Outcome, ...rows: Node[][]): Node {
  const { title, line, isWin, look = HERO_IN_VEST } = outcome;
  const height = 560 + rows.length * ROW.height;
  const top = height / 2;
  const hero = person('hero', look, { scale: 0.8 });
  const scene = group('scene', { y: top - 400 }, isWin ? rejoicing(hero) : moping(hero));
  const buttons = rows.flatMap((row, down) =>
    row.map((button, i) =>
      button.set({ x: (i - (row.length - 1) / 2) * ROW.pitch, y: top - 566 - down * ROW.height }),
    ),
  );
  const style = { size: 34, bold: true, color: isWin ? 0xd8392c : 0x4a2c1a };
  const words = text('line', line, { y: top - 462, width: 510, height: 90 }, style);
  const panel = popup(name, title, { width: 570, height }, [scene, words, ...buttons]);
  // A win is paid by its button, so its panel covers the way out, too.
  return unasked(panel).set({ order: isWin ? ABOVE_EXIT : BELOW_EXIT });
}

type Hero = ReturnType<typeof person<never>>;

function rejoicing(hero: Hero): Node[] {
  const fountain = group('fountain', { y: 60 });
  coins(fountain, { lasting: true, silent: true });
  return [
    picture('glow', soft.glow, { y: 160, width: 460, height: 400 }),
    fountain,
    picture('gold', art.gold, { y: 50 }),
    hero.mood('laughing').loop(cheer),
  ];
}

function moping(hero: Hero): Node[] {
  return [
    picture('puddle', art.puddle, { y: 6 }),
    hero.set({ scale: 0.7 }).mood('sad').loop(sigh),
    bobbing(picture('cloud', art.cloud, { y: 252 }), 8, 1.2),
  ];
}
