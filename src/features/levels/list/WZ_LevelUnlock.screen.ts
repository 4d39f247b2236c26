import { Common5 } from '../../../core/common5';
import { kpd_Event } from '../../../core/events/event-enum';
import { EventMgr } from '../../../core/events/event-mgr';
import { AppPlatform } from '../../../core/platform/app-platform';
import { ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { User } from '../../../core/save/user';
import { screen } from '../../../core/screens/screen';
import { offerVideo } from '../../../core/screens/video-offer';
import { Component, type Label, type Node } from '../../../engine';
import { DayUnlock, levelName, recordOf, seriesOf, zmGameConfig } from '../../../rules';
import { group, labelOf, picture, text } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { popup } from '../../../ui/popup';
import { preloadLevel } from '../shell/catalogue';
import { notice } from '../shell/parts';
import signs from '../shell/pictures';
import { offerLevelVideo } from '../shell/videos';
import { levelCard, WHITE } from './level-card';

/** How long "3/3" can be read. */
const CLOSE_SECONDS = 0.3;
const NO_LEVEL = -1;

/** Offers all levels for a day for three videos and, if it is given a level, that one for one. */
export class UnlockLevels extends Component {
  cardHolder!: Node;
  count!: Label;
  lock!: Node;
  unlockOne!: Node;
  unlockAll!: Node;
  level = NO_LEVEL;

  setLevel(level: number): void {
    this.level = level;
  }

  override start(): void {
    this.updateVideoTimes(DayUnlock.getDayUnlockVideoAllNum());
    if (this.level === NO_LEVEL) {
      this.unlockOne.active = false;
      this.unlockAll.x = 0;
      this.lock.set({ x: 0, y: this.cardHolder.y, scale: 2.4 });
      return;
    }
    this.cardHolder.addChild(levelCard(this.level));
    preloadLevel(levelName(recordOf(this.level)));
  }

  btnVideo(): void {
    offerLevelVideo(recordOf(this.level), '解锁本关', {
      whenOver: () => this.btnCloseFunc(),
      reward: (keep) => {
        if (User.getLevelAryy_custom()[this.level] === 1) return keep();
        User.setLevelAryy_custom(this.level);
        EventMgr.emitEvent_custom(kpd_Event.unLockLevel, this.level);
      },
    });
  }

  btnVideoUnlockAll(): void {
    // The popup stays for a moment after the last video.
    if (DayUnlock.isOpen()) return;
    offerVideo({ tip: '', reward: () => this.#watchedForAll() });
  }

  btnCloseFunc(): void {
    this.node.destroy();
  }

  updateVideoTimes(watched: number): void {
    this.count.text = `${watched}/${DayUnlock.needVideoNum}`;
  }

  protected countVideo(): void {
    this.updateVideoTimes(DayUnlock.countVideo());
    if (DayUnlock.isOpen()) this.scheduleOnce(this.btnCloseFunc, CLOSE_SECONDS);
  }

  #watchedForAll(): void {
    const record = zmGameConfig[this.level];
    if (record) Common5.ReportDY('inLevel', `${record.title2}-AD-解锁全部`);
    if (AppPlatform.is_TT_GAME_custom()) Common5.ReportDY('watchAd', '看视频无限体力');
    this.countVideo();
    if (!record) return;
    const isOpen = DayUnlock.isOpen();
    ZaVuDurizo.ADReport(`${record.title2}解锁全部`, isOpen ? 1 : 0, seriesOf(record));
    if (isOpen) Common5.ReportDY('inLevel', `${seriesOf(record)}-AD-解锁全部`);
  }
}

function levelUnlock(): Node {
  const offersAll = !AppPlatform.is_WECHAT_GAME_custom();
  const offer = offersAll
    ? '观看<color=#ff0000>3次</c>视频\n24小时畅玩所有关卡'
    : '观看视频解锁关卡';
  const at = (x: number) => ({ x, y: -235, width: 244 });
  const count = text('label', '', { x: 36, y: 58 }, { ...WHITE, size: 32, outlineColor: 0x8c231d });
  const cardHolder = group('cardHolder', { y: 122, angle: 3 });
  const close = () => view.btnCloseFunc();
  const lock = picture('lock', signs.lock, { x: 130, y: 30, scale: 1.3, angle: -10 });
  const [one, all] = [() => view.btnVideo(), () => view.btnVideoUnlockAll()];
  const unlockOne = videoButton('unlockOne', '解锁本关', 'green', one, at(offersAll ? -130 : 0));
  const unlockAll = videoButton('unlockAll', '解锁全部', 'orange', all, at(130))
    .set({ active: offersAll })
    .addChildren(count);
  const parts = [cardHolder, lock, notice('showtext', offer, -100), unlockOne, unlockAll];
  const root = popup('LevelUnlock', '解锁关卡', { width: 580, height: 660 }, parts, close);
  const view: UnlockLevels = root.add(UnlockLevels, {
    cardHolder,
    lock,
    unlockOne,
    unlockAll,
    count: labelOf(count),
  });
  // They answer to the finger like the buttons of the list.
  const presses = { unlockOne: one, unlockAll: all, closeBtn: close };
  const board = root.child('frame').child('board');
  for (const [name, press] of Object.entries(presses)) {
    Common5.btnRegister_custom(board.child(name), press);
  }
  return root;
}

export default screen({ build: levelUnlock, script: UnlockLevels });
