import { GameType } from '../../../core/base/game-type';
import { Common5 } from '../../../core/common5';
import { kpd_Event } from '../../../core/events/event-enum';
import { EventMgr } from '../../../core/events/event-mgr';
import { ui } from '../../../core/pictures';
import { User } from '../../../core/save/user';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import { Component, type Node, tween } from '../../../engine';
import { LEVEL_ORDER, LevelProgress, recordOf } from '../../../rules';
import { group, picture, text } from '../../../ui/build';
import signs from '../shell/pictures';
import { startLevel } from '../shell/start';
import { levelCard, WHITE } from './level-card';
import art from './pictures';

/** On the picture's corner, clear of the faces: the lock, or the medal. */
const CORNER = { x: 98, y: -32 };
const CHANGES = [kpd_Event.unLockLevel, kpd_Event.unLockAllLevelTmp, kpd_Event.updateLevel];
/** Dims the picture of a locked level, which still shows what there is to be had. */
const LOCKED_TINT = 0xa8a2b2;

/** The button of one level in the list. */
export class levelSelectNew extends Component {
  level = 0;
  levelImg!: Node;
  lock!: Node;
  success!: Node;
  /** The frame of a level that is open and not cleared. */
  xuanzhong!: Node;

  override onLoad(): void {
    this.updateUI();
    for (const event of CHANGES) EventMgr.onEvent_custom(event, () => this.updateUI(), this);
    Common5.btnRegister_custom(this.node, () => this.clickFunc());
  }

  updateUI(): void {
    const { level } = this;
    if (level === LEVEL_ORDER[0]) User.setLeveNum_custom(level);
    this.showFace(LevelProgress.isPlayable(level));
  }

  showFace(isOpen: boolean): void {
    this.lock.active = !isOpen;
    this.levelImg.tint = isOpen ? 0xffffff : LOCKED_TINT;
    this.success.active = isOpen && LevelProgress.isCleared(this.level);
    this.xuanzhong.active = isOpen && !this.success.active;
  }

  clickFunc(): void {
    const { level } = this;
    Common5.selectGameInfo = recordOf(level);
    if (LevelProgress.isPlayable(level)) {
      EventMgr.emitEvent_custom(kpd_Event.loadGame);
      startLevel(level);
    } else {
      PrefabManage.open(GameType.WZ_LevelUnlock, { owner: this }, (view) => view.setLevel(level));
    }
  }
}

/** The button at a position of the list, named after its level. */
export function levelButton(position: number): Node {
  const level = LEVEL_ORDER[position] as number;
  const card = levelCard(level);
  const { width, height } = card;
  const xuanzhong = picture('xuanzhong', art.frame, { width: width + 14, height: height + 14 });
  tween(xuanzhong).to(0.7, { opacity: 140 }).to(0.7, { opacity: 255 }).repeat().start();
  const lock = group('lock', CORNER, [
    picture('shade', ui.disc, { width: 76, height: 76, tint: 0x2c1a12, opacity: 225 }),
    picture('padlock', signs.lock, { y: 2, scale: 0.72 }),
    picture('video', ui.video, { x: -40, y: -18, scale: 0.6 }),
  ]);
  const success = picture('success', art.medal, CORNER);
  const number = picture('number', art.number, { x: -108, y: 104 }).addChildren(
    text('text', String(position + 1), { y: 2 }, { ...WHITE, size: 26, outlineWidth: 0 }),
  );
  const parts = [xuanzhong, card, number, lock, success];
  return group(recordOf(level).title2, { width, height }, parts).with(levelSelectNew, {
    level,
    levelImg: card.child('levelImg'),
    lock,
    success,
    xuanzhong,
  });
}
