/*
 * Shows how a level ended, as a loss or a win, and reports what the player chooses next. The board
 * opens this node empty and calls one of the two show methods, which build their content and hand
 * it to `#show`. The buttons lead to `#choose`, which emits an event for the game screen and
 * removes the node. A loss leaves the save alone until a choice is made, while showing a win
 * already moves it to the next level.
 */
import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { soft, ui } from '../../../core/pictures';
import { screen } from '../../../core/screens';
import { Component, Node } from '../../../engine';
import { cheer, sigh } from '../../../people/movements/feelings';
import { dirt } from '../../../people/wardrobe/accessories';
import { NewDataManage_nls as Screws } from '../../../rules';
import { group, picture, text, textButton } from '../../../ui/build';
import { beckoning, videoButton } from '../../../ui/buttons';
import { popup, unasked } from '../../../ui/popup';
import { apprentice } from './apprentice';
import { part } from './part';
import { partAt } from './parts';
import { LIFT, luoSi } from './screw';
import { schoolVideo } from './videos';

const BOARD = { width: 590, height: 680 };
const BUTTONS_Y = -250;
const NOTE = '继续游戏可保留当前进度\n并重新排列场上螺丝,通关几率更大！';

/** Where the screws of the full tray lie after the mishap: x, y and angle. */
const SPILLED = [
  [-84, -56, 75],
  [96, -60, -80],
  [-190, -30, 100],
  [196, -34, -105],
  [-120, 14, -70],
  [116, 10, 80],
  [-222, 22, -75],
  [222, 20, 95],
] as const;

/**
 * The game screen listens for these: the first restarts the level and closes the game, the second
 * re-sorts the screws, and the third opens the screen again for the level now in the save.
 */
type Choice =
  kpd_Event.DaLuosiFailExit | kpd_Event.DaLuosiFailContinue | kpd_Event.DaLuosiNextLevel;

/** The end of a level of the screw puzzle. */
export class dlsResult extends Component {
  /** Opened alone, without a board that says which view is due, it shows the loss. */
  override start(): void {
    // A view that the opener has asked for is a child by now, and then no loss is added to it.
    if (this.node.children.length === 0) this.showFail();
  }

  showFail(): void {
    const hero = apprentice({ y: -44, scale: 0.85 }).wear(dirt()).mood('dizzy').loop(sigh);
    const tray = Screws.getGameProgressData().fangZhiQu_cellData;
    // One screw for each in the tray, with its number: a tray of five uses the first five places.
    // There are eight places, so a ninth screw would not be drawn.
    const screws = SPILLED.slice(0, tray.length).map(([x, y, angle], index) =>
      luoSi(tray[index] as number, LIFT.up).node.set({ x, y, angle }),
    );
    const floor = picture('floor', ui.disc, { y: -30, width: 530, height: 150, tint: 0xe4c08c });
    const row = { y: BUTTONS_Y, width: 240 };
    this.#show('failNode', '组装失败', 'sound/fail', [
      group('失败图', { y: 20 }, [floor, hero, ...screws]),
      text('note', NOTE, { y: -136, width: 540, height: 90 }, { size: 28, bold: true }),
      textButton('sure', '确定', 'orange', () => this.failSureNodeClick(), { x: -134, ...row }),
      videoButton('continue', '继续', 'green', () => this.failContinueNodeClick(), {
        x: 134,
        ...row,
      }),
    ]);
  }

  /** Shows the level's last part, and goes on to the next level in the save. */
  showSuccess(): void {
    // The level and its target are read before the save moves on, because the part and the note
    // below speak of the level just finished.
    const { targetNumber, targetAccount } = Screws.getCurGuanQiaConfig();
    const level = Screws.getGameProgressData().curGuanQiaNum;
    // With the full target count, this gives the last part of the level as it looks when finished.
    const { name, filled } = partAt(level, targetAccount);
    // Done on showing, not on the button, so a player who leaves now still finds the next level. A
    // second call for the same win would skip a level.
    Screws.nextLevelGetData();
    const next = textButton('next', '下一关', 'green', () => this.nextLevelClick(), {
      y: BUTTONS_Y,
      width: 300,
    });
    this.#show('successNode', '恭喜过关', 'sound/success', [
      picture('glow', soft.glow, { x: 60, y: 80, width: 480, height: 440, tint: 0xffd05a }),
      part(name, targetNumber, filled).node.set({ x: 88, y: 80, scale: 0.9 }),
      apprentice({ x: -180, y: -80, scale: 0.8 }).mood('laughing').loop(cheer),
      picture('tick', ui.tick, { x: 210, y: -60 }),
      text('note', `第${level}关的${targetAccount}颗螺丝全部拧紧！`, { y: -146 }, { bold: true }),
      beckoning(next),
    ]);
  }

  failSureNodeClick(): void {
    this.#choose(kpd_Event.DaLuosiFailExit);
  }

  failContinueNodeClick(): void {
    const name = `继续游戏${Screws.getCurGuanQiaConfig().targetNumber}`;
    // The popup may be gone when the video ends, for instance after a re-sort granted meanwhile.
    // Then the video is kept instead of re-sorting the new game.
    schoolVideo(
      name,
      (keep) => (this.destroyed ? keep() : this.#choose(kpd_Event.DaLuosiFailContinue)),
      '继续游戏',
    );
  }

  nextLevelClick(): void {
    // The save is already at the next level, so the game screen only has to open again.
    this.#choose(kpd_Event.DaLuosiNextLevel);
  }

  #show(name: string, title: string, sound: string, content: Node[]): void {
    this.node.addChild(unasked(popup(name, title, BOARD, content)));
    Common5.playEffect(sound);
  }

  /**
   * When the player gives up, the game screen goes too, and its board also destroys this node, so
   * `destroy` can be called on it twice.
   */
  #choose(choice: Choice): void {
    EventMgr.emitEvent_custom(choice);
    this.node.destroy();
  }
}

/**
 * The node is built without children, which is what `start` goes by.
 */
export default screen({ build: () => new Node('dlsResult').with(dlsResult), script: dlsResult });
