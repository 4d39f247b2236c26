import { kpd_Event } from '../../../../core/events/event-enum';
import { EventMgr } from '../../../../core/events/event-mgr';
import type { Script } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import { dialogue, music, soundBank } from '../../../../sound';
import { PopIn } from '../../../../ui/pop-in';
import { ClueLevel, level } from '../shared';
import { dormitory, reckoning } from './dormitory';
import { CLUES, EXCUSE } from './lines';

/** The take-away's basket comes up once so many clues are found. */
const CLUES_BEFORE_BASKET = 8;

/** 和谐宿舍: ten things are against the rules. */
class HeXieSuSheScript extends ClueLevel {
  readonly room = dormitory(this);
  readonly layers = [this.room.act];
  override music = 'sound/背景音乐_1';
  chadianNum = 0;

  override *begin(): Script {
    EventMgr.onEvent_custom(kpd_Event.touchChaDianCheck, this.gameChaDianStep, this);
    yield* this.search();
    yield 3;
    this.win(3);
    this.showEnding(reckoning());
  }

  gameChaDianStep(): void {
    if (++this.chadianNum === CLUES_BEFORE_BASKET) show(this.room.caozuo.with(PopIn));
  }
}

const sounds = soundBank({
  背景音乐_1: music('bustle', 4),
  ...dialogue(['loud-girl'], [...Object.values(CLUES), EXCUSE]),
});

export default level({ script: HeXieSuSheScript, sounds, unlisted: { title: '和谐宿舍' } });
