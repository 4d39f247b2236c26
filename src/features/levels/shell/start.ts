import { GameType } from '../../../core/base/game-type';
import { LogUtils } from '../../../core/base/log-utils';
import { Common5 } from '../../../core/common5';
import { User } from '../../../core/save/user';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import { bundles } from '../../../engine';
import { levelName, levelRecord, recordOf, zmGameConfig } from '../../../rules';
import { isLevel, loadLevel } from './catalogue';
import type { LevelDefinition } from './definition';
import type { Game } from './game';
import type { Play } from './play';
import { running } from './running';

/** Counts the starts, so that a slow load can't open its level over a later one. */
let starts = 0;

/**
 * The one way into a level, by its number or its name: it opens in a fresh shell, which takes the
 * place of the running one. If it can't be had, a tip says why and the player is back at the list.
 */
export function startLevel(level: number | string, whenOpen?: (shell: Game) => void): void {
  const name = typeof level === 'string' ? level : levelName(recordOf(level));
  const start = ++starts;
  if (!isLevel(name)) {
    giveUp('没有这一关');
    return;
  }
  PrefabManage.showLoading(true);
  Common5.stopMusic();
  loadLevel(name, (error, definition) => {
    if (start !== starts) return;
    if (definition) open(playOf(name, definition), whenOpen);
    else {
      LogUtils.error_custom(`The level "${name}" did not load`, error);
      giveUp('加载失败，请稍后再试');
      bundles.whenMissed(error);
    }
  });
}

function playOf(name: string, definition: LevelDefinition): Play {
  const number = zmGameConfig.findIndex((record) => levelName(record) === name);
  if (number >= 0) return { name, number, record: recordOf(number), definition };
  const { title = name, seconds } = definition.unlisted ?? {};
  return { name, number: undefined, record: levelRecord(name, title, title, seconds), definition };
}

function open(play: Play, whenOpen?: (shell: Game) => void): void {
  const former = running.shell;
  PrefabManage.open(GameType.WZ_GameMain, { whenMissed: backToList }, (shell) => {
    former?.clearLastGameNode();
    // What the former level has begun meanwhile.
    Common5.stopMusic();
    Common5.selectGameNum = play.number ?? -1;
    Common5.selectGameInfo = play.record;
    if (play.number !== undefined) User.setLeveNum_custom(play.number);
    shell.reset(play);
    whenOpen?.(shell);
  });
}

function giveUp(tip: string): void {
  PrefabManage.showLoading(false);
  backToList();
  Common5.showTips_custom(tip);
}

/** The list lies beneath the running level, if there is one, and has its music again. */
function backToList(): void {
  if (running.shell) running.shell.exitGame();
  else Common5.playMusic('bg');
}
