import { after, bundles, clock, type Node, type Target } from '../../engine';
import { addScene } from '../base/bundle-content';
import { GameType } from '../base/game-type';
import { type LayerName, layer } from '../base/layers';
import { LogUtils } from '../base/log-utils';
import { Common5 } from '../common5';
import { User } from '../save/user';
import { GameBase } from './game-base';
import { LOAD_TIMEOUT_SECONDS } from './loading-layer';
import { MoneyFlyEffect } from './money-fly-effect';
import { type ScriptOf, scriptOn } from './screen';
import { pathOf, type ScreenRecord, screenTable } from './screen-table';

/** Before a screen that must come is asked for again. */
const RETRY_SECONDS = 3;

let current = GameType.GM;

/** A screen that is loading. */
interface Request {
  gameType: GameType;
  /** The loading layer covers the game meanwhile. */
  isNeedLoading: boolean;
  place: Node | undefined;
  owner: Target | null | undefined;
  mustCome: boolean | undefined;
  /** When it was asked for, on the game's clock. */
  time: number;
}

const requests = new Set<Request>();

/** The type of each open screen by its root node, for the tools that look at the game. */
export const screenTypes = new WeakMap<Node, GameType>();

/** Where the player is: the places that are open, from bottom to top. */
export function openPlaces(): GameType[] {
  const open = layer('prefabLayer')?.children ?? [];
  return open
    .map((root) => screenTypes.get(root) as GameType)
    .filter((type) => PrefabManage.getPrefabInfoByGameType(type)?.isPlace);
}

export interface Opening {
  /** The screen becomes its topmost child. By default it is the "prefabLayer". */
  parent?: Node | null | undefined;
  /**
   * Who opens the screen. It doesn't open when this node or component is gone before it has loaded,
   * and opens once when it is asked for again meanwhile: the latest request counts.
   */
  owner?: Target | null | undefined;
  /**
   * For what the player is owed, or needs to go on. A failed load is tried again as long as the owner
   * is there, or else the parent, and no request of somebody else takes its place.
   */
  mustCome?: boolean;
  /** Called when the screen did not load and another try can help. */
  whenMissed?: () => void;
  /** Called first, however the loading ends. */
  whenOver?: () => void;
}

/** Opens the screens of the game by their type. */
export const PrefabManage = {
  /**
   * Opens a screen. The callback gets its script before the first frame, to pass it its data. When
   * the screen can't be opened, a tip says why.
   */
  open<Type extends GameType>(
    gameType: Type,
    opening: Opening = {},
    callback?: (script: ScriptOf<Type>, root: Node) => void,
  ): void {
    const record = PrefabManage.getPrefabInfoByGameType(gameType);
    if (!record) return;
    reportOpening(record);
    current = gameType;
    const { parent, owner, mustCome, whenMissed, whenOver } = opening;
    const { isNeedLoading } = record;
    const place = parent ?? layer('prefabLayer');
    const request = newRequest({ gameType, isNeedLoading, place, owner, mustCome });
    coverWhileLoading();
    const handOut = (root: Node) => callback?.(scriptOn(root, record) as ScriptOf<Type>, root);
    fetchScreen(record, (error) => {
      if (!requests.delete(request)) return;
      whenOver?.();
      try {
        if (owner?.destroyed || place?.destroyed) return;
        if (error) explain(record, error);
        else show(record, place, handOut);
      } finally {
        coverWhileLoading();
      }
      if (!error) return;
      // After waiting that long, the player is doing something else by now.
      if (clock.time - request.time < LOAD_TIMEOUT_SECONDS) bundles.whenMissed(error);
      if (!bundles.has(record.bundleName)) return;
      whenMissed?.();
      const again = () => PrefabManage.open(gameType, opening, callback);
      if (mustCome) after(RETRY_SECONDS, again, owner ?? place);
    });
    if (record.cityNodeName) User.subUnLockGameNameTab(record.cityNodeName);
  },

  /** The same, for a caller that wants the screen's root node first. */
  loadPrefabByType<Type extends GameType>(
    gameType: Type,
    parent?: Node | null,
    callback?: ((root: Node, script: ScriptOf<Type>) => void) | null,
  ): void {
    PrefabManage.open(gameType, { parent }, (script, root) => callback?.(root, script));
  },

  /** Fetches what a screen needs, so that it opens quickly later. */
  preloadPrefabByType(gameType: GameType): void {
    const record = PrefabManage.getPrefabInfoByGameType(gameType);
    if (record) bundles.preload(pathOf(record));
  },

  /** A short message in the middle of the screen, which soon rises and fades. */
  showTextTips(text: string): void {
    current = GameType.CommonTextTips;
    Common5.curGameName = PrefabManage.getCurGameNameTypeByType();
    coverWhileLoading();
    Common5.showTips_custom(text);
  },

  /** A message in a box that stays until the player confirms it. */
  showSpecialTextTips(text: string, whenClosed?: (() => void) | null, parent?: Node | null): void {
    PrefabManage.open(GameType.SpecialTipsView, { parent }, (box) =>
      box.initView(text, whenClosed),
    );
  },

  /** Gold flies from a node to the currency bar. */
  showMoneyFlyEffect(from: Node): void {
    fly('moneyFlyLayer', from);
  },

  /** Yuanbao flies from a node to the currency bar. */
  showGoldFlyEffect(from: Node): void {
    fly('goldFlyLayer', from);
  },

  /** Banknotes flutter away from what they were spent on. */
  spendMoneyEffect(target: Node): void {
    fly('moneyLayer', target);
  },

  /** The loading layer takes all touches while it is shown. */
  showLoading(shown: boolean): void {
    layer('loadLayer')?.set({ active: shown });
  },

  getPrefabInfoByGameType(gameType: GameType): ScreenRecord | undefined {
    return screenTable.find((record) => record.gameType === gameType);
  },

  getPrefabNameByGameType(gameType: GameType): string | undefined {
    return PrefabManage.getPrefabInfoByGameType(gameType)?.desc;
  },

  /** The first screen of that name. */
  getGameTypeByName(name: string): GameType | null {
    return screenTable.find(({ desc }) => desc === name)?.gameType ?? null;
  },

  /** The type of the screen that was opened last, tips and popups included. */
  getCurGameGameType(): GameType {
    return current;
  },

  getCurGameNameTypeByType(): string {
    return PrefabManage.getPrefabNameByGameType(current) ?? '';
  },
};

function reportOpening({ dadianTag, wanJiaDaDianTag }: ScreenRecord): void {
  if (dadianTag) Common5.ReportDY('inLevel', dadianTag);
  if (!wanJiaDaDianTag || User.getDadianListGame()[wanJiaDaDianTag]) return;
  User.setDadianListGame(wanJiaDaDianTag, true);
  Common5.ReportDY('inLevel', wanJiaDaDianTag);
}

/**
 * Drops an earlier request of the same owner for the same screen, so that it opens only once for
 * whoever taps twice. Without an owner that holds after the time-out, which lets the player ask again.
 */
function newRequest(asked: Omit<Request, 'time'>): Request {
  const { gameType, place, owner } = asked;
  const { time } = clock;
  for (const other of requests) {
    const isSame = other.gameType === gameType && other.place === place && other.owner === owner;
    const isLate = time - other.time >= LOAD_TIMEOUT_SECONDS;
    if (isSame && (owner || (isLate && !other.mustCome))) requests.delete(other);
  }
  const request = { ...asked, time };
  requests.add(request);
  return request;
}

/** Keeps the game covered as long as a screen that needs it, or the very first, is on its way. */
function coverWhileLoading(): void {
  const isFirst = layer('prefabLayer')?.children.length === 0;
  const isAwaited = ({ isNeedLoading, place, time }: Request) =>
    (isNeedLoading || isFirst) && !place?.destroyed && clock.time - time < LOAD_TIMEOUT_SECONDS;
  PrefabManage.showLoading([...requests].some(isAwaited));
}

/** Screens that show the loading layer also wait for the tables of the game. */
function fetchScreen(record: ScreenRecord, answer: (error?: unknown) => void): void {
  const loadBundle = () => bundles.load(pathOf(record), answer);
  if (!record.isNeedLoading) loadBundle();
  else Common5.loadAllJson((error) => (error ? answer(error) : loadBundle()));
}

function show(
  record: ScreenRecord,
  parent: Node | undefined,
  callback: (root: Node) => void,
): void {
  const { desc, bundleName, prefabUrl } = record;
  const screen = addScene(bundleName, prefabUrl, parent, callback);
  if (!screen) {
    explain(record);
    return;
  }
  screenTypes.set(screen, record.gameType);
  screen.get(GameBase)?.setCurGameName(desc);
  LogUtils.log_custom(`${desc}游戏进入++=====gameType+++===`);
  Common5.curGameName = desc;
}

/** Says that a screen did not open. A row of the table that has no screen is no error. */
function explain({ desc, bundleName }: ScreenRecord, error?: unknown): void {
  if (error && bundles.has(bundleName)) LogUtils.error_custom(`"${desc}" did not load`, error);
  else LogUtils.warn_custom(`"${desc}" has no screen`);
  Common5.showTips_custom('加载失败，请稍后再试');
}

function fly(name: LayerName, from: Node): void {
  layer(name)?.get(MoneyFlyEffect)?.playAnim(from);
}
