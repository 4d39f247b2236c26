/*
 * Builds the settings panel and carries out its switches and buttons. The state lives outside the
 * component, in `User` for the head pictures and in `Common5` for sound and vibration. Each
 * handler changes that state first and then redraws from it with `updateShow` or `updateHeadImg`.
 * A head picture can also be granted by a video that ends after the panel has been closed, so that
 * path must work without the panel's nodes.
 */
import SoundMgr from '../../../core/base/sound-mgr';
import VibrateMgr from '../../../core/base/vibrate-mgr';
import { wires } from '../../../core/base/wires';
import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { ui } from '../../../core/pictures';
import { User } from '../../../core/save';
import { GameType, offerVideo, PrefabManage, screen } from '../../../core/screens';
import { Button, Component, Layout, type Node } from '../../../engine';
import { InterfaceManager } from '../../../rules';
import { group, picture, text, textButton } from '../../../ui/build';
import { headPicture } from '../../../ui/head-button';
import { popup } from '../../../ui/popup';
import { question } from '../shared/question';
import art from './pictures';

/**
 * The position in this list links a picture to its cell: "icon_1" stands for `headImg2`. The
 * cells, the clicks and the redrawing all rely on the same order.
 */
const HEADS = ['headImg1', 'headImg2', 'headImg3', 'headImg4'];

/** The settings: head picture, music, vibration, saving and reset. */
export class Setting extends Component {
  /** The confirmation of the reset, while it is open. */
  resetNode: Node | undefined;
  /** Cells "icon_0" to "icon_3", one for each head picture. */
  headIconLayout!: Node;
  /** The tick on the head picture in use. */
  selectIcon!: Node;
  /** The switches. */
  yinXiao!: Node;
  zhenDong!: Node;
  readonly headImgList = HEADS;

  /**
   * Reads the node fields, so they must be set by the time the component loads.
   */
  override onLoad(): void {
    this.updateShow();
    this.updateHeadImg();
  }

  /**
   * The flags say what is switched off, so they are inverted for the display.
   */
  updateShow(): void {
    show(this.yinXiao, !Common5.isNoMusic);
    show(this.zhenDong, !Common5.isNoZD);
  }

  updateHeadImg(): void {
    this.headImgList.forEach((name, index) => {
      const cell = this.headIconLayout.child(`icon_${index}`);
      // The video badge marks the pictures that are still locked.
      cell.child('adIcon').active = !User.getHeadImgUnlock().includes(name);
      // One tick serves all cells and is moved to the one in use.
      if (name === User.getHeadImg()) Common5.setNodeToTargetPos(this.selectIcon, cell);
    });
  }

  /** A locked picture costs a video. */
  onHeadImgClick(index: number): void {
    const name = this.headImgList[index] as string;
    // An unlocked picture is put on at once, without a video.
    if (User.getHeadImgUnlock().includes(name)) {
      this.#choose(name);
      return;
    }
    offerVideo({
      tag: `设置-AD-更换头像${index}`,
      button: '更换头像',
      // The lock is checked again here, not just at the tap: with two requests under way, the
      // second may end when the picture is already unlocked. It then goes to `keep` and leaves the
      // list and the choice alone.
      reward: (keep) => {
        if (User.getHeadImgUnlock().includes(name)) return keep();
        // Has to come before the choice, whose redrawing reads the unlocked list and would
        // otherwise leave the badge on.
        User.setHeadImgUnlock(name);
        this.#choose(name);
      },
    });
  }

  #choose(name: string): void {
    User.setHeadImg(name);
    // Tells listeners outside this panel about the new picture, even if the panel is closed.
    EventMgr.emitEvent_custom(kpd_Event.setHeadImg, name);
    // After a late video the nodes are gone. The choice is saved by then, and the next panel shows
    // it when it loads.
    if (!this.destroyed) this.updateHeadImg();
  }

  onBtnMusicClick(): void {
    Common5.isNoMusic = !Common5.isNoMusic;
    // Works on the value flipped above: with `isNoMusic` now true, sound is disabled and the music
    // stops; with false, sound is enabled before the music starts again.
    SoundMgr.setSoundEnabled_custom(!Common5.isNoMusic);
    if (Common5.isNoMusic) Common5.stopMusic();
    else Common5.playMusic('sound/背景音');
    this.updateShow();
  }

  onBtnVibrateClick(): void {
    Common5.isNoZD = !Common5.isNoZD;
    // The flag in `Common5` feeds the display, and this one the vibration itself. They are
    // opposites and have to change together.
    VibrateMgr.isEnable_custom = !Common5.isNoZD;
    this.updateShow();
  }

  onBtnRestartClick(): void {
    // The tap on the button resets nothing yet; that happens in `onBtnYesClick`, after the player
    // confirms.
    this.resetNode = question('resetNode', '是否要重置游戏呢？', {
      取消: () => this.onBtnNoClick(),
      重置: () => this.onBtnYesClick(),
    });
    this.node.addChild(this.resetNode);
  }

  onBtnNoClick(): void {
    // Closes the question and leaves the settings open.
    this.resetNode?.destroy();
  }

  onBtnYesClick(): void {
    Common5.ReportDY('inLevel', '玩家重置数据-AD-设置界面');
    // Raised before the scene is reopened and lowered in the second callback. Without that
    // callback the flag would stay on in the new game.
    Common5.isVideoAdStopTime = true;
    // `User.restartGame` is handed over as a function and not called here. It is passed without
    // its object, so it can't rely on `this`.
    wires.reopenMainScene(User.restartGame, () => {
      Common5.isVideoAdStopTime = false;
    });
  }

  onBtnSaveClick(): void {
    InterfaceManager.saveData(true);
  }

  gmClickEvent(): void {
    PrefabManage.open(GameType.GM, { owner: this });
  }

  onBtnCloseClick(): void {
    this.node.destroy();
  }
}

/**
 * Expects the node that holds the "on" and "off" pictures, not the whole row with icon and
 * caption. Exactly one of the two is active afterwards.
 */
function show(row: Node, isOn: boolean): void {
  row.child('on').active = isOn;
  row.child('off').active = !isOn;
}

const TITLE = { size: 30, bold: true, color: 0x96571f };

function sectionTitle(title: string, y: number): Node {
  // `side` is -1 or 1. The lines are 170 wide with their middles at -170 and 170, which leaves the
  // stretch from -85 to 85 free for the title.
  const line = (side: number) =>
    picture('line', ui.white, {
      x: side * 170,
      width: 170,
      height: 3,
      tint: 0xe3c08a,
    });
  return group('section', { y }, [line(-1), line(1), text('title', title, {}, TITLE)]);
}

/**
 * `name` is both the key of the icon and the name of the switch node, by which `setting` finds it
 * again.
 */
function switchRow(name: keyof typeof art, caption: string, y: number, handler: () => void): Node {
  const icon = picture('icon', art[name], { x: -200 });
  // Only the switch takes taps; the icon and the caption beside it don't.
  const control = group(name, { x: 180, width: 108, height: 64 }, [
    picture('on', ui.switchOn),
    picture('off', ui.switchOff),
  ]).with(Button, { handler });
  return picture('row', ui.cell, { y, width: 500, height: 88 }).addChildren(
    icon,
    text('caption', caption, { x: -122 }, { size: 34, bold: true }),
    control,
  );
}

function headCell(index: number, handler: () => void): Node {
  const size = { width: 120, height: 120 };
  // Subtracting 1.5 centres four cells around 0: x is -192, -64, 64 and 192. With another number
  // of pictures this has to change.
  return group(`icon_${index}`, { x: (index - 1.5) * 128, ...size }, [
    picture('picture', headPicture(HEADS[index] as string), { width: 96, height: 96 }),
    picture('ring', ui.headFrame, size),
    picture('adIcon', ui.video, { x: 38, y: -44, scale: 0.85 }),
  ]).with(Button, { handler });
}

/** The screen "Setting". */
export function setting(): Node {
  // The tick is offset inside its group, so moving the group to the middle of a cell puts the tick
  // at the cell's lower right corner.
  const selectIcon = group('selectIcon', {}, [
    picture('tick', ui.tick, { x: 36, y: -38, width: 58, height: 50 }),
  ]);
  const headIconLayout = group('headIconLayout', { y: 180 }, [
    ...HEADS.map((_, index) => headCell(index, () => script.onHeadImgClick(index))),
    selectIcon,
  ]);
  const music = switchRow('yinXiao', '音乐', 0, () => script.onBtnMusicClick());
  const vibration = switchRow('zhenDong', '震动', -100, () => script.onBtnVibrateClick());
  const wide = { width: 208 };
  // Whether the GM button shows is decided here, while building. A later change of
  // `Common5.ISSHOWGM` takes effect when the panel is opened the next time.
  const buttons = group('buttons', { y: -236, width: 540 }, [
    textButton('数据存档', '数据存档', 'green', () => script.onBtnSaveClick(), wide),
    textButton('重置游戏', '重置游戏', 'red', () => script.onBtnRestartClick(), wide),
    textButton('GMBtn', 'GM', 'blue', () => script.gmClickEvent(), {
      width: 108,
      active: Common5.ISSHOWGM,
    }),
  ]).with(Layout, { gapX: 8, grow: false, centered: true });
  const heads = sectionTitle('头像设置', 270);
  const sounds = sectionTitle('音效设置', 76);
  const root = popup(
    'setting',
    '设置',
    { width: 590, height: 716 },
    [heads, headIconLayout, sounds, music, vibration, buttons],
    () => script.onBtnCloseClick(),
  );
  // The switch nodes are taken out of their rows, since `show` looks for "on" and "off" directly
  // in them.
  const script = root.add(Setting, {
    headIconLayout,
    selectIcon,
    yinXiao: music.child('yinXiao'),
    zhenDong: vibration.child('zhenDong'),
  });
  return root;
}

export default screen({ build: setting, script: Setting });
