import { bundles, type Node } from '../engine';
import { layer } from './canvas';
import { Common5 } from './common5';
import { GameType } from './game-type';
import { LogUtils } from './log-utils';
import { type ScreenRecord, screenTable } from './screen-table';

let current = GameType.GM;
/** Tags of first openings that were reported since the game was started. */
const reported = new Set<string>();

/** Opens the screens of the game by their type. */
export const PrefabManage = {
  /**
   * Opens a screen as the topmost one of its parent, the canvas' "prefabLayer" if none is named.
   * The callback gets the new screen before its first frame, to hand it what it shows. A screen
   * that can't be opened is explained to the player.
   */
  loadPrefabByType(
    gameType: GameType,
    parent?: Node | null,
    callback?: ((screen: Node) => void) | null,
  ): void {
    const record = PrefabManage.getPrefabInfoByGameType(gameType);
    if (!record) return;
    reportOpening(record);
    current = gameType;
    PrefabManage.showLoading(record.isNeedLoading);
    bundles.load(record.bundleName, (error, content) => {
      try {
        const build = content?.scenes?.[record.prefabUrl];
        if (build) open(record, build(), parent ?? layer('prefabLayer'), callback);
        else explain(record, error);
      } finally {
        PrefabManage.showLoading(false);
      }
    });
  },

  /** A short message in the middle of the screen, which soon rises and fades. */
  showTextTips(text: string): void {
    Common5.showTips_custom(text);
  },

  /** The loading layer takes all touches while it is shown. */
  showLoading(shown: boolean): void {
    const loading = layer('loadLayer');
    if (loading) loading.active = shown;
  },

  getPrefabInfoByGameType(gameType: GameType): ScreenRecord | undefined {
    return screenTable.find((record) => record.gameType === gameType);
  },

  /** The type of the screen that was opened last, tips and popups included. */
  getCurGameGameType(): GameType {
    return current;
  },
};

function reportOpening({ dadianTag, wanJiaDaDianTag }: ScreenRecord): void {
  if (dadianTag) Common5.ReportDY('inLevel', dadianTag);
  if (!wanJiaDaDianTag || reported.has(wanJiaDaDianTag)) return;
  reported.add(wanJiaDaDianTag);
  Common5.ReportDY('inLevel', wanJiaDaDianTag);
}

function open(
  { desc }: ScreenRecord,
  screen: Node,
  parent: Node | undefined,
  callback?: ((screen: Node) => void) | null,
): void {
  parent?.addChild(screen);
  callback?.(screen);
  Common5.curGameName = desc;
}

function explain({ desc, bundleName }: ScreenRecord, error: unknown): void {
  LogUtils.error_custom(`"${desc}" can't be opened`, error ?? 'its scene is missing');
  const failed = error && bundles.has(bundleName);
  Common5.showTips_custom(failed ? '加载失败，请稍后再试' : '这里正在建设中，敬请期待');
}
