import { User } from '../../../../core/save';
import { GameType, PrefabManage } from '../../../../core/screens';
import { Button, type Node, type Picture } from '../../../../engine';
import type { SceneSet } from '../../../../props/set';
import { InterfaceManager, type LeaseName, UserManager } from '../../../../rules';
import { group, picture } from '../../../../ui/build';
import { drawnBy, shownWhile } from './map';
import { callBubble, nameSign, SIGN_HEIGHT } from './signs';

/** What lies on a place that isn't open yet, like the shadow of a cloud. */
const LOCKED_TINT = 0xb4b6c8;
const OPEN_TINT = 0xffffff;
/** Over the roof of what the player has bought hangs its income, and the word that it is new under that. */
const INCOME_HEIGHT = 62;

/** How a building looks under one owner. */
export interface Front {
  /** The text on its sign. */
  sign: string;
  /** The name of the node that is shown for this owner; by default the text. */
  node?: string;
  /** Stands on the middle of its lower edge. */
  picture: Picture;
}

/** One row of a map's table of buildings. */
export interface Building extends Front {
  name: string;
  /** Where it stands, in the backdrop's drawing. Its sign hangs below that point. */
  at: readonly [x: number, y: number];
  /** What a tap opens. It is also the gate: the building is locked until that place is open. */
  screen?: GameType;
  /** In place of the gate of `screen`; `false` for a place that is always open. */
  gate?: GameType | false;
  /** Once it is the player's, it gets a red sign, and another picture if the row has one. */
  bought?: Partial<Front> & { sign: string; when(): boolean };
  /** What a tap opens until it is bought. It is told how the building will look then. */
  contract?(goal: Picture): void;
  /** In place of opening `screen`. */
  enter?(): void;
  /** Runs at every tap, also while the building is locked. */
  whenTapped?(): void;
  /** For a building without a gate whose `enter` may refuse. */
  looksLocked?(): boolean;
  /** Units by which the word that it is new hangs below the roof, where a button is in the way. */
  newsBelow?: number;
  /** Adds what moves while it is open: smoke, a wheel. The origin is where the building stands. */
  life?(node: Node): void;
}

/** Whether a place is open. If it isn't, a tip says how many tasks are missing. */
export function passesGate(gate: GameType): boolean {
  if (InterfaceManager.getHaveKaiye(gate)) return true;
  PrefabManage.showTextTips(`还差${UserManager.getDisTaskNumByGameType(gate)}个任务解锁`);
  return false;
}

/** The `contract` of a building that is bought with one of the leases. */
export const leaseContract = (lease: LeaseName) => (goal: Picture) =>
  PrefabManage.open(GameType.HeTongPrefab, {}, (dialog) => dialog.initView(lease, goal));

const gateOf = ({ gate, screen }: Building) => (gate === false ? undefined : (gate ?? screen));

function isLocked(row: Building): boolean {
  const gate = gateOf(row);
  return gate === undefined ? !!row.looksLocked?.() : !InterfaceManager.getHaveKaiye(gate);
}

function tap(row: Building): void {
  const gate = gateOf(row);
  row.whenTapped?.();
  if (gate !== undefined && !passesGate(gate)) return;
  if (row.contract && !row.bought?.when()) row.contract(row.bought?.picture ?? row.picture);
  else if (row.enter) row.enter();
  else if (row.screen !== undefined) PrefabManage.open(row.screen);
}

function front(row: Building, look: Front, isOwned: boolean): Node {
  const house = picture('house', look.picture, { anchorY: 0 });
  drawnBy(house, () => house.set({ tint: isLocked(row) ? LOCKED_TINT : OPEN_TINT }));
  const place = { y: 6 - SIGN_HEIGHT / 2 };
  return group(look.node ?? look.sign, {}, [
    house,
    shownWhile(nameSign(look.sign, isOwned ? 'owned' : 'open', place), () => !isLocked(row)),
    shownWhile(nameSign(look.sign, 'locked', place), () => isLocked(row)),
  ]);
}

/** Whether the place has opened and the player hasn't been inside yet. */
export const isNew = (name: string) => User.getUnLockGameNameTab().includes(name);

function building(row: Building): Node {
  const { name, bought, picture: drawn, newsBelow = 46 } = row;
  const height = drawn.height + SIGN_HEIGHT;
  const life = group('life', {});
  row.life?.(life);
  const isBought = () => bought?.when() ?? false;
  const news = callBubble('jieSuoQiPao', '新开放', {});
  return group(name, { width: drawn.width, height, anchorY: SIGN_HEIGHT / height }, [
    shownWhile(front(row, row, false), () => !isBought()),
    bought && shownWhile(front(row, { picture: drawn, ...bought }, true), isBought),
    shownWhile(life, () => !isLocked(row)),
    drawnBy(news, () => {
      const y = drawn.height - newsBelow - (isBought() ? INCOME_HEIGHT : 0);
      news.set({ active: isNew(name), y });
    }),
  ]).with(Button, { handler: () => tap(row), pressedScale: 0.95 });
}

/** Puts a table's buildings on the map. Each is the child of the set that has its row's name. */
export function putBuildings(set: SceneSet, rows: readonly Building[]): void {
  for (const row of rows) set.put(building(row), ...row.at);
}
