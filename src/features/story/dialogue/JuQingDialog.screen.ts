/*
 * Shows a story dialogue over the place behind it, with speaker, light and typed text for each
 * line, and then reports its end to `JuQingManager`. `juQingDialog` builds the nodes and hands
 * them to the script, whose `start` looks up the pending index and its lines. From there
 * `showDialogStr` and `onBtnNextClick` take turns, with `curDialogIndex` as the position and
 * `isCanClickNext` as the lock while letters are typed. The last tap and the skip button both end
 * in `onBtnClose`.
 */
import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import { PrefabManage, screen } from '../../../core/screens';
import { Button, Component, Fasten, glide, HEIGHT, type Node, tween } from '../../../engine';
import { sounds as loudspeaker } from '../../../engine/sound';
import { speakerLook } from '../../../people/cast';
import { steam } from '../../../props/effects/clouds';
import { type ChatMsg, type ChatPerson, JuQingManager } from '../../../rules';
import { babble } from '../../../sound/speech';
import { group, picture, text } from '../../../ui/build';
import { pointingHand } from '../../../ui/hand';
import { PopIn } from '../../../ui/pop-in';
import { curtain } from '../../../ui/popup';
import { Typewriter } from '../../../ui/typewriter';
import { lightOf, partnerLook, roleOf } from './acting';
import lights from './light.pictures';
import art from './pictures';
import { BOX_TOP, Side, STANDS_AT } from './side';
import { sounds } from './sounds';

const BOX = { width: 596, height: 300 };
const DUSK = 0x3a2434;
const LETTER_SECONDS = 0.04;

/** Plays the face-to-face conversation that is due, a line for each tap. */
export class JuQingDialog extends Component {
  /**
   * The dialogue now playing, shared by all instances, so that `start` can tell whether a second
   * box has been opened over it.
   */
  static #open: JuQingDialog | undefined;

  dialogStr!: Typewriter;
  /** Holds the box and whoever speaks. */
  scene!: Node;
  /** Behind whoever speaks. */
  light!: Node;
  nextMark!: Node;
  guideNode!: Node;
  /**
   * Stays empty until `start` has found a script; `onBtnClose` relies on that.
   */
  curJuQingUnLockIndex = '';
  curPersonConfig!: ChatPerson;
  curDialogConfig: ChatMsg[] = [];
  curDialogIndex = 0;
  isCanClickNext = false;
  /** Whoever speaks; the other one is out of sight. */
  #speaker: Side | undefined;

  override start(): void {
    // The earlier box wins: a second one removes itself before it touches any state of the story.
    if (JuQingDialog.#open?.node.shown) {
      this.node.destroy();
      return;
    }
    JuQingDialog.#open = this;
    const index = JuQingManager.getCurJuQingUnLockIndex();
    const chat = JuQingManager.getPersonJsonByIndexStr(index);
    const lines = JuQingManager.scriptOf(index);
    // Without a chat or lines the box goes while its root is still transparent, and the player
    // gets just the tip.
    if (!chat || lines.length === 0) {
      this.node.destroy();
      PrefabManage.showSpecialTextTips('数据错误');
      return;
    }
    this.curJuQingUnLockIndex = index;
    this.curPersonConfig = chat;
    this.curDialogConfig = lines;
    this.guideNode.active = index === 'DH_1';
    glide(this.node, 0.15, { opacity: 255 });
    if (index === 'DH_4') this.scene.addChild(soup());
    this.showDialogStr();
  }

  override onDestroy(): void {
    // A duplicate that `start` has turned away is destroyed too, and must not clear the entry of
    // the box that plays on.
    if (JuQingDialog.#open === this) JuQingDialog.#open = undefined;
  }

  onBtnNextClick(): void {
    // Taps are dropped while letters come, so they neither hurry the text nor count towards the
    // next line.
    if (!this.isCanClickNext) return;
    this.guideNode.active = false;
    // The index moves first and is compared afterwards: with two lines, the first tap makes it 1
    // and shows the second line, the next makes it 2 and closes.
    if (++this.curDialogIndex < this.curDialogConfig.length) this.showDialogStr();
    else this.onBtnClose();
  }

  /** The story goes on alike whether the lines were read or skipped. */
  onBtnClose(): void {
    if (!this.curJuQingUnLockIndex) return;
    // Searched in the whole script and not taken from the current line, so skipping at line one
    // unlocks the same index as reading on. It is undefined if no line finishes.
    const finishing = this.curDialogConfig.find(({ isFinish }) => isFinish);
    loudspeaker.stopEffects();
    // The box goes before the story moves on, since a dialogue that starts while this one is still
    // shown would remove itself.
    this.node.destroy();
    JuQingManager.finishCurJuQing(this.curJuQingUnLockIndex, finishing?.unLockJuQingIndex);
  }

  /**
   * Stages the line at `curDialogIndex`, which must lie within the script. Lines of 'other' are
   * spoken on the left, those of anyone else on the right, and the light glides to that side in
   * the colour of the mood.
   */
  showDialogStr(): void {
    const line = this.curDialogConfig[this.curDialogIndex] as ChatMsg;
    const side = line.speaker === 'other' ? 'left' : 'right';
    const { voice, colour } = roleOf(this.curPersonConfig.jsonName, line);
    const mood = line.mood ?? 'neutral';
    const spot = { x: side === 'left' ? -STANDS_AT : STANDS_AT, tint: lightOf(mood) };
    glide(this.light, 0.3, spot, 'quadOut');
    // A speaker who goes on keeps the same `Side`: left, left, right calls in two, not three.
    // Before the first line there is none, so the comparison fails and one is called in.
    if (this.#speaker?.side !== side) this.#speaker = this.#callIn(side);
    this.#speaker.speak(mood, babble(line.contentDesc, voice).seconds, colour);
    if (this.curPersonConfig.type === 'DH') {
      Common5.playEffectCustom('GameRes', `sound/${line.contentDesc}`);
    }
    // Locked before writing starts, because the callback unlocks; the other way round, a text
    // finished at once would leave the box locked.
    this.#allowNext(false);
    this.dialogStr.write(line.contentDesc, () => this.#allowNext(true));
  }

  /**
   * Sends the former speaker off and puts a new one in the scene. The partner's look needs the
   * story index as well, because some indexes have an outfit of their own.
   */
  #callIn(side: 'left' | 'right'): Side {
    const { chatPersonName, imgPath } = this.curPersonConfig;
    this.#speaker?.leave();
    const speaker =
      side === 'left'
        ? new Side(side, chatPersonName, partnerLook(imgPath, this.curJuQingUnLockIndex))
        : new Side(side, '我', speakerLook('我'));
    this.scene.addChildren(speaker.avatar, speaker.plate);
    return speaker;
  }

  #allowNext(isAllowed: boolean): void {
    this.isCanClickNext = isAllowed;
    this.nextMark.active = isAllowed;
  }
}

/** The place stays in sight above the two heads. Below, it darkens and hides its own small people. */
function dusk(): Node {
  // The upper picture starts at -24 and the lower one ends at -20, an overlap of 4 that leaves no
  // gap between them.
  const from = { y: -20, width: 1000, tint: DUSK };
  return group('dusk', {}, [
    picture('above', lights.dusk, { ...from, y: from.y - 4, height: 440, anchorY: 0 }),
    picture('below', ui.white, { ...from, height: HEIGHT / 2, anchorY: 1 }),
  ]);
}

/** It stands between the two while they talk about it. */
function soup(): Node {
  const pot = picture('鸡汤', art.soup, { y: BOX_TOP - 6, anchorY: 0 }).with(PopIn);
  steam(pot, { lasting: true, y: 110 });
  return pot;
}

function nextMark(): Node {
  const arrow = picture('arrow', art.next, { x: 62, y: 2 });
  // The second step returns to the y of 2 where the arrow began, so the endless repeat runs
  // without a jump.
  tween(arrow).to(0.4, { y: -6 }, 'sineInOut').to(0.4, { y: 2 }, 'sineInOut').repeat().start();
  const caption = text('caption', '下一条', {}, { size: 26, bold: true, color: 0xc07a2c });
  return group('下一条', { x: 176, y: -100, active: false }, [caption, arrow]);
}

/** It stands below the place's own row of buttons, which shows through the curtain. */
function skipButton(handler: () => void): Node {
  const caption = text('caption', '跳过剧情', {}, { size: 28, bold: true, color: 0xffffff });
  return group('btnClose', { width: 180, height: 72 }, [
    picture('plate', art.namePlate, { width: 180, height: 60, tint: DUSK, opacity: 230 }),
    caption,
  ])
    .with(Button, { handler, sound: '' })
    .with(Fasten, { right: 16, top: 252 });
}

function juQingDialog(): Node {
  const words = text(
    'dialogStr',
    '',
    { y: 10, width: 530, height: 176 },
    { size: 35, lineHeight: 52, align: 'left', verticalAlign: 'top' },
  );
  const mark = nextMark();
  const light = picture('light', lights.glow, {
    y: 20,
    width: 900,
    height: 1000,
    opacity: 190,
    tint: 0,
  });
  const guideNode = pointingHand('guideNode', { x: 40, y: -80 });
  const box = picture('对话框', ui.panel, { ...BOX, y: BOX_TOP - BOX.height / 2 });
  const scene = group('scene', {}, [box.addChildren(words, mark, guideNode)]);
  // `dialog` is declared further down; that works because the handler reads it on a tap, after
  // this function has returned.
  box.with(Button, { pressedScale: 1, handler: () => dialog.onBtnNextClick() });
  const root = group('JuQingDialog', { width: 1000, height: HEIGHT, opacity: 0 }, [
    curtain(70),
    dusk(),
    light,
    scene,
    skipButton(() => dialog.onBtnClose()),
  ]);
  const dialogStr = words.add(Typewriter, { letterSeconds: LETTER_SECONDS });
  const dialog: JuQingDialog = root.add(JuQingDialog, {
    dialogStr,
    scene,
    light,
    nextMark: mark,
    guideNode,
  });
  return root;
}

export default screen({ build: juQingDialog, script: JuQingDialog, sounds });
