import type { Player } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';
import { spell, TRAY_SLOTS } from './rules/board';
import { LINES } from './rules/poems';

/** A tile as the player sees it. They come in the order in which they were dealt, the lowest first. */
export interface Seen {
  node: string;
  zi: string;
  face: string;
  isCovered: boolean;
  isMarked: boolean;
}

const FACES = ['tile', 'parkedTile', 'trayTile'];

export async function look(player: Player): Promise<Seen[]> {
  const characters = (await player.texts()).filter((text) => /^[\u4e00-\u9fff]$/.test(text));
  const pictures = (await player.pictures()).map((name) => name.split('/').pop() as string);
  const nodes = await player.seenCalled('gameNode/tile');
  const tiles: Seen[] = [];
  for (const [index, face] of pictures.entries()) {
    if (!FACES.includes(face)) continue;
    const isCovered = pictures[index + 1] === 'cover';
    const isMarked = pictures[index + (isCovered ? 2 : 1)] === 'mark';
    const zi = characters[tiles.length] as string;
    tiles.push({ node: nodes[tiles.length] as string, zi, face, isCovered, isMarked });
  }
  return tiles;
}

export const isInTray = ({ face }: Seen) => face === 'trayTile';
export const isFree = (tile: Seen) => !isInTray(tile) && !tile.isCovered;

export async function pickTile(player: Player, tile: Seen | undefined): Promise<void> {
  if (!tile) throw new Error('There is no such tile');
  await player.tap(tile.node);
  await player.wait(0.35);
}

/** Presses a prop and watches its video. */
export async function buyProp(player: Player, prop: string): Promise<void> {
  await player.tap(`propNode/${prop}`);
  await player.see('免费获得');
  await player.wait(0.3);
  await player.tap('btnAD');
  await player.until(async () => !(await player.exists('buyPropNode')), 10);
  await player.wait(0.9);
}

/** Finds line after line, and buys room in the tray when it runs out. */
export async function clearBoard(player: Player, lines: readonly string[]): Promise<void> {
  let open = [...lines];
  for (let turn = 0; open.length > 0; turn++) {
    if (turn > lines.length * 20) throw new Error(`Stuck with ${open.join(' ')}`);
    const tiles = await look(player);
    const move = nextMove(tiles, open);
    if (typeof move === 'string') {
      await buyProp(player, move);
      continue;
    }
    await pickTile(player, move);
    const tray = [...tiles.filter(isInTray), move];
    const found = open.find((line) => spell(line, tray).length === line.length);
    open = open.filter((line) => line !== found);
    if (found && open.length > 0) await player.wait(1.1);
  }
}

/** A tile to pick, or a prop to buy. */
function nextMove(tiles: Seen[], open: readonly string[]): Seen | string {
  const tray = tiles.filter(isInTray);
  const room = TRAY_SLOTS - tray.length;
  const free = tiles.filter(isFree).reverse();
  const plans = open
    .map((line) => {
      const reached = spell(line, [...tray, ...free]);
      const picks = reached.filter(isFree);
      return { picks, hidden: line.length - reached.length, held: reached.length - picks.length };
    })
    .sort((a, b) => a.hidden - b.hidden || b.held - a.held);
  const whole = plans.find(({ hidden, picks }) => hidden === 0 && picks.length <= room);
  if (whole) return whole.picks[0] as Seen;
  if (room === 1) return '移出文字';
  // Dig from the top, where the first lines lie.
  return free.find(({ face }) => face === 'tile') ?? (free[0] as Seen);
}

export async function winFirstLevel(player: Player): Promise<void> {
  await player.see('成功过关储君宫');
  await clearBoard(player, LINES.slice(0, 4));
  await player.see('难度飙升');
  await player.wait(1.8);
}

/** From home or any map: wins both levels in the crown prince's palace, up to the success window. */
export async function winPoemTiles(player: Player): Promise<void> {
  await goToPlace(player, 'rk_chuJunGong');
  await winFirstLevel(player);
  await clearBoard(player, LINES);
  await player.see('才华横溢-举世无双');
  await player.wait(0.4);
}
