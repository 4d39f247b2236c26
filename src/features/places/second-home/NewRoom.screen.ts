/*
 * Runs the mansion as a room: it shows the family in the look that fits the story and offers the
 * tasks that start here. Each refresh picks the look, or starts the welcome if the homecoming is
 * due, and then sets the signs of the two tasks. The flags keep a refresh from disturbing a scene
 * that has already begun. The builder at the end creates the component first and then places the
 * nodes that its fields hold.
 */
import { GameType, PrefabManage, screen } from '../../../core/screens';
import type { Node, Script } from '../../../engine';
import { type Line, Speech } from '../../../kit/clues/speech';
import {
  BagManager,
  DISGUISE,
  Good,
  homecoming,
  MainTaskIdEnum,
  TaskManager,
} from '../../../rules';
import { group } from '../../../ui/build';
import { Area, area } from '../shared/area';
import { controls, extras, newsButton } from '../shared/controls';
import { handInBubble } from '../shared/hand-in-bubble';
import { KeptScreen } from '../shared/kept-screen';
import { smallTalk } from '../shared/small-talk';
import { askToShop, startButton } from '../shared/start-button';
import { storyBubble } from '../shared/story-bubble';
import { taskButton } from '../shared/story-buttons';
import { outButton } from '../shared/ways';
import { HOMECOMING, SMALL_TALK } from './lines';
import { currentLook, type LookName, showFamily, showLook } from './looks';
import { buildParlour, type Parlour } from './parlour';
import { sounds } from './sounds';

const START_PLACE = { y: -446 };

const REMEMBERED_SECONDS = 1.2;
const ADMIRING_SECONDS = 1.2;

/** The family's mansion, the player's home from the comeback on. */
class NewRoom extends Area {
  readonly parlour = buildParlour();
  /**
   * Needs the parlour, and fields are set up in the order they are written, so it has to stay
   * below it. The same holds for the disguise scene and its parent node.
   */
  readonly speech = new Speech(peopleOf(this.parlour), { bundle: 'MainPrefab', isTyped: false });
  readonly task558parentNode = group('task558parentNode', {});
  readonly start558 = startButton(
    'startBtnTask558',
    '开始易容',
    () => this.#onStart558(),
    START_PLACE,
  );
  readonly start562 = startButton(
    'startBtnTask562',
    '储君之位',
    () => this.#onStart562(),
    START_PLACE,
  );
  readonly #disguise = new KeptScreen(GameType.KaiShiYiRong, this.task558parentNode);
  /**
   * The look now on display; undefined until the first refresh, and nobody chats until then.
   */
  #look: LookName | undefined;
  #isWelcoming = false;
  #isStartTask558 = false;
  #isStartTask562 = false;

  override start(): void {
    super.start();
    // The search opens by itself on entering the room; there is no sign for it here.
    if (TaskManager.isCurrentTask(MainTaskIdEnum.FindTrueMap)) {
      PrefabManage.open(GameType.ZhaoChuYuPei, { owner: this, mustCome: true });
    }
  }

  /** What the family has to say in the present look. Nobody breaks into the welcome. */
  get smallTalk(): readonly Line[] {
    return this.#look && !this.#isWelcoming ? SMALL_TALK[this.#look] : [];
  }

  protected refresh(): void {
    const look = currentLook();
    showFamily(this.parlour);
    // While the welcome runs, the look is left alone, because it shows wifeRemembered on purpose
    // although the current look is already allAtHome.
    if (look === 'allAtHome' && homecoming.isDue) this.run(this.#welcome());
    else if (!this.#isWelcoming) this.#show(look);
    this.#checkDisguise();
    this.start562.active =
      TaskManager.isCurrentTask(MainTaskIdEnum.GiveTallies) && !this.#isStartTask562;
  }

  #show(look: LookName): void {
    // An unchanged look isn't laid out again. Otherwise showLook also gets the former look, which
    // is undefined the first time.
    if (look !== this.#look) showLook(this.parlour, look, this.#look);
    this.#look = look;
  }

  /** The player still finds the memory of her, which then comes to life. */
  *#welcome(): Script {
    // Taken back before the first pause, so that a refresh during the welcome doesn't start a
    // second one.
    homecoming.isDue = false;
    this.#isWelcoming = true;
    this.#show('wifeRemembered');
    yield REMEMBERED_SECONDS;
    this.#show('allAtHome');
    yield ADMIRING_SECONDS;
    for (const line of HOMECOMING) yield this.speech.say(line);
    this.#isWelcoming = false;
  }

  /** The scene shows what has been bought during task BuyDisguise, and is played in task DisguiseHero. */
  #checkDisguise(): void {
    const isDue = TaskManager.isCurrentTask(MainTaskIdEnum.DisguiseHero);
    // Falls back to false once the task is no longer current, which also brings the common buttons
    // back two lines below.
    this.#isStartTask558 &&= isDue;
    this.start558.active = isDue && !this.#isStartTask558;
    this.setCommonBtnShow(!this.#isStartTask558);
    if (!isDue && !TaskManager.isCurrentTask(MainTaskIdEnum.BuyDisguise)) {
      this.#disguise.hide();
      return;
    }
    // Called again at each refresh while one of the two tasks is current, so the goods shown keep
    // up with the bag and with the state of play.
    this.#disguise.show((scene) => {
      scene.initView(() => this.setCommonBtnShow(true));
      scene.showGoods(this.#isStartTask558);
      if (isDue) scene.showAdvice();
    });
  }

  /** The buttons make way only once the scene is there, so that the player is never shut in. */
  #onStart558(): void {
    // With even one piece of the disguise missing, the player is sent to the shop and nothing else
    // changes.
    if (!DISGUISE.every(BagManager.holds)) {
      askToShop();
      return;
    }
    this.#disguise.show(() => {
      // Set before the check, which reads it to hide the sign and the common buttons and to tell
      // the scene that play has begun.
      this.#isStartTask558 = true;
      this.#checkDisguise();
    });
  }

  #onStart562(): void {
    PrefabManage.open(GameType.ChuJunZhiWei, { owner: this }, () => {
      // Set only in the callback of the opened scene, so until then the sign stays and can be
      // tapped again.
      this.#isStartTask562 = true;
      this.start562.active = false;
    });
  }
}

/** In the order of their bubbles. */
const peopleOf = ({ hero, wife, princeSon, cryingSon, illWife }: Parlour) => [
  hero,
  wife,
  princeSon,
  cryingSon,
  illWife,
];

function newRoom(): Node {
  const stage = group('stage', {});
  const root = area('NewRoom', {
    scene: [stage],
    controls: controls({ ways: [outButton()], task: taskButton('') }),
  });
  const room = root.add(NewRoom);
  const { parlour, speech, task558parentNode, start558, start562 } = room;
  root.addChild(storyBubble('DH_LinShan', parlour.wife, ['DH_13', 'DH_14', 'DH_15']));
  // Passed as a function, so that the lines are read anew and follow the look and the welcome.
  smallTalk(speech, peopleOf(parlour), () => room.smallTalk);
  const wish = handInBubble([Good.SnowLotus], parlour.set.at(590, 580));
  stage.addChildren(
    parlour.set,
    wish,
    speech.node,
    task558parentNode,
    extras([newsButton()]),
    start558,
    start562,
  );
  return root;
}

export default screen({ build: newRoom, script: NewRoom, sounds });
