import { shuffle } from '../../../../core/common5/chance';
import { type Board, inBands, isParked, spell, type Tile, tilesIn } from './board';

export enum DaoJuType {
  ChongXinPaiLie,
  FanHuiYiBu,
  YiChuRarEd,
  ZiJuTiShi,
  HuoYanJinJing,
}

const prop = (daoJuName: string, desc: string, maxUseNum = 999, startUses = maxUseNum) => ({
  daoJuName,
  desc,
  maxUseNum,
  startUses,
});

export const DaoJuConfig = {
  [DaoJuType.ChongXinPaiLie]: prop('重新排列', '将所有未消除的牌重新打乱'),
  [DaoJuType.FanHuiYiBu]: prop('返回一步', '撤回上一步点击的牌'),
  [DaoJuType.YiChuRarEd]: prop('移除文字', '将最多4张牌移出到外面保留'),
  [DaoJuType.ZiJuTiShi]: prop('字句提示', '可获得2次可消除诗词的提示', 2, 1),
  [DaoJuType.HuoYanJinJing]: prop('火眼金睛', '无视层级，点出任意可看到的牌', 2, 0),
};

/** A video fills up the stock of these; each use of the others costs a video of its own. */
export const isStocked = (type: DaoJuType): boolean =>
  type === DaoJuType.ZiJuTiShi || type === DaoJuType.HuoYanJinJing;

/** The uses of each prop with which a level begins. */
export const startingUses = () =>
  Object.fromEntries(
    Object.entries(DaoJuConfig).map(([type, { startUses }]) => [type, startUses]),
  ) as Record<DaoJuType, number>;

/** The places of the temporary area. */
export const PILES = 4;

/** Deals the characters on the grid anew, each within its band of depth. Returns their tiles. */
export function reshuffle(board: Board): Tile[] {
  const tiles = board.waiting
    .filter((tile) => !isParked(tile))
    .sort((a, b) => a.layer - b.layer || a.cell - b.cell);
  const ziList = inBands(tiles, board.bands).flatMap((band) => shuffle(band.map(({ zi }) => zi)));
  for (const [index, tile] of tiles.entries()) {
    tile.zi = ziList[index] as string;
    tile.isMarked = false;
  }
  return tiles;
}

export const canUndo = (board: Board): boolean =>
  board.tray.some(({ tile }) => tile === board.lastPicked);

/** Puts the latest pick back to where it came from, if it is still in the tray. */
export function backStep(board: Board): Tile[] {
  const tiles = tilesIn(board.tray).filter((tile) => tile === board.lastPicked);
  return leaveTray(board, tiles);
}

/** Parks the rightmost tiles of the tray, on top of those that are parked already. */
export function moveToTempArea(board: Board): Tile[] {
  const tiles = tilesIn(board.tray).reverse().slice(0, PILES);
  for (const [pile, tile] of tiles.entries()) Object.assign(tile, { pile, isMarked: false });
  return leaveTray(board, tiles);
}

function leaveTray(board: Board, tiles: Tile[]): Tile[] {
  board.tray = board.tray.filter(({ tile }) => !tiles.includes(tile));
  board.waiting.push(...tiles);
  return tiles;
}

/** Marks the tiles of the line that is complete first, going from the tray down through the board. */
export function ziJuTiShi(board: Board): void {
  const held = tilesIn(board.tray);
  const fromTop = [...board.waiting].reverse();
  for (let depth = 1; depth <= fromTop.length; depth++) {
    const reached = [...held, ...fromTop.slice(0, depth)];
    const line = board.restList.find((open) => spell(open, reached).length === open.length);
    if (!line) continue;
    const nearestFirst = [...held, ...fromTop.filter(isParked), ...fromTop];
    for (const tile of spell(line, nearestFirst)) tile.isMarked = true;
    return;
  }
}
