import { Common5 } from '../../../core/common5';
import { HomeStage, isReached, User } from '../../../core/save';
import { GameType } from '../../../core/screens';
import { Button, type Script, tween } from '../../../engine';
import type { Line, Speech } from '../../../kit/clues/speech';
import { hearts } from '../../../props/effects/signs';
import { Good, MainTaskIdEnum, TaskManager } from '../../../rules';
import { effects } from '../../../sound';
import { Area } from '../shared/area';
import type { Hut } from './hut';
import { type HutLook, lookOf, MILK_LINES, SMALL_TALK, showLook } from './hut';
import { BUNDLE, type Room, type RoomTask } from './tasks/room-task';

/** How long the new look of the room stands in the light before the guide goes on. */
const ADMIRING_SECONDS = 1.2;
/** Buttons that a new player gets only once the room is clean. */
const LATER_BUTTONS = ['手机', '我的背包', '出门'];

/** The couple's first home. */
export class MyRoom extends Area implements Room {
  hut!: Hut;
  speech!: Speech;
  tasks: readonly RoomTask[] = [];
  #look: HutLook | undefined;

  override start(): void {
    super.start();
    if (User.getCanInterGameList().includes(GameType.TaoFen)) {
      User.setCanInterGameList(GameType.WZ_firstLevelSelectViewSW);
    }
  }

  protected refresh(): void {
    if (TaskManager.isCurrentTask(MainTaskIdEnum.BuyBirthTools)) {
      User.setRoomGoodStatus(HomeStage.InLabour);
    }
    // The look first: the tips of the tasks are placed where they cover no face of it.
    const before = this.#look;
    if (!this.isPerforming) this.#draw();

    const wasPlaying = this.#sceneMusic();
    for (const task of this.tasks) task.check();
    const playing = this.#sceneMusic();
    // After a scene, the two go back to their places.
    const isSceneOver = wasPlaying !== undefined && !playing;
    if (isSceneOver && before === this.#look) showLook(this.hut, before as HutLook, true);

    const isMended = isReached(HomeStage, HomeStage.Mended, User.getRoomGoodStatus());
    const music = playing ?? (isMended ? undefined : '第二幕背景');
    if (music) Common5.playMusicCustom(BUNDLE, `MyRoom/sound/${music}`);
    else Common5.playMusic('sound/背景音');

    this.setCommonBtnShow(!playing);
    const isCleaning = TaskManager.isCurrentTask(MainTaskIdEnum.CleanRoom);
    for (const name of LATER_BUTTONS) this.button(name).active = !isCleaning;
    for (const who of [this.hut.hero, this.hut.wife]) {
      (who.get(Button) as Button).enabled = !playing && !isCleaning;
    }
  }

  perform(book: () => void, show: Script): void {
    this.isPerforming = true;
    book();
    this.run(this.#perform(show));
  }

  talk(lines: readonly Line[]): void {
    this.speech.hush();
    this.run(this.#talk(lines));
  }

  /** The conversation that follows begins half a second later. */
  serveSoup(): void {
    const { soup, wife } = this.hut;
    const { x, y } = soup;
    tween(soup.set({ x: x + 170, y: y + 40 }))
      .jumpTo(0.3, { x, y }, 50)
      .call(() => Common5.playRecipe(effects.drop))
      .start();
    hearts(wife);
  }

  feedBaby(): void {
    hearts(this.hut.baby.mood('laughing'));
    this.talk(MILK_LINES);
  }

  /** What the two have to say in the present look. */
  get smallTalk(): readonly Line[] {
    return SMALL_TALK[this.#look ?? HomeStage.Dirty];
  }

  #draw(): void {
    const look = lookOf(User.getRoomGoodStatus());
    if (look !== this.#look) showLook(this.hut, look, this.#look !== undefined);
    this.#look = look;
    const { soup, fixtures } = this.hut;
    soup.active = look === HomeStage.WithBaby && User.getNianHuoExistIdTab().includes(Good.Chicken);
    if (soup.active) fixtures.supper.active = false;
  }

  *#talk(lines: readonly Line[]): Script {
    for (const line of lines) yield this.speech.say(line);
  }

  *#perform(show: Script): Script {
    yield* show;
    this.#draw();
    yield ADMIRING_SECONDS;
    this.isPerforming = false;
    this.#draw();
  }

  #sceneMusic(): string | undefined {
    return this.tasks.find(({ playing }) => playing)?.playing;
  }
}
