import { Common5 } from '../../../../core/common5';
import { GuideStage, HomeStage, User } from '../../../../core/save';
import { PrefabManage } from '../../../../core/screens';
import { glide, Node, type Script, tween } from '../../../../engine';
import { Spots } from '../../../../kit/clues/spots';
import { idle } from '../../../../people/movements/basics';
import { sweep, wipe } from '../../../../people/movements/chores';
import { cheer, clap, stamp } from '../../../../people/movements/feelings';
import { smoke } from '../../../../props/effects/clouds';
import { MainTaskIdEnum, TaskManager } from '../../../../rules';
import { effect, effects, noise, repeat } from '../../../../sound';
import { sparkle } from '../../../../ui/sparkle';
import { CHORE_LINES } from '../hut';
import { RoomTask } from './room-task';

const TASK = MainTaskIdEnum.CleanRoom;
const SCRUBBING = effect(0.4, repeat(4, 0.2, noise(1800, 0.16, { to: 3200, attack: 0.06 })));
const DUST = { colour: '#d9c4a4' } as const;

/** Task CleanRoom: table, rubbish and rats, in any order. The hero works them off one after the other. */
export class Cleaning extends RoomTask {
  readonly table = new Node('zhuoZiTouchArea');
  #areas: Node[] = [];
  /** The chores whose places were touched. The first is under way, the others wait. */
  #chores: Script[] = [];

  override onLoad(): void {
    const { set } = this.room.hut;
    const spots = this.node.add(Spots);
    const chore = (area: Node, work: () => Script) => {
      this.#areas.push(this.node.addChild(area));
      spots.on(area, () => this.#take(work()));
    };
    chore(this.table.set({ ...set.at(312, 1050), width: 190, height: 190 }), () => this.#wipe());
    chore(set.area('laJiTouchArea', 530, 930, 270, 230), () => this.#sweep());
    chore(set.area('laoShuTouchArea', 520, 690, 280, 170), () => this.#chaseRats());
  }

  check(): void {
    this.node.active = TaskManager.isCurrentTask(TASK);
    if (this.node.active) PrefabManage.showTextTips('清理房间的桌子/垃圾/老鼠');
  }

  #take(chore: Script): void {
    if (this.#chores.push(chore) === 1) this.run(this.#work());
    if (this.#areas.every(({ active }) => !active)) this.room.perform(finish, this.#admire());
  }

  *#work(): Script {
    for (let chore = this.#chores[0]; chore; chore = this.#chores[0]) {
      yield* chore;
      this.room.hut.hero.loop(idle);
      this.#chores.shift();
    }
  }

  *#admire(): Script {
    const { hero, wife } = this.room.hut;
    while (this.#chores.length > 0) yield;
    Common5.playRecipe(effects.success);
    wife.mood('happy').loop(clap);
    yield hero.mood('laughing').play(cheer);
  }

  *#wipe(): Script {
    const { hero, fixtures, table } = this.room.hut;
    yield* this.#hurryTo(470, 1130, 'left');
    hero.loop(wipe);
    Common5.playRecipe(SCRUBBING);
    yield* this.#clear(fixtures.leftovers);
    sparkle(table);
    this.room.speech.say(CHORE_LINES.table);
  }

  *#sweep(): Script {
    const { hero, fixtures } = this.room.hut;
    yield* this.#hurryTo(480, 1120, 'right');
    hero.loop(sweep);
    Common5.playRecipe(SCRUBBING);
    yield* this.#clear(fixtures.rubbish, fixtures.fallenStool, fixtures.puddle);
    this.room.speech.say(CHORE_LINES.rubbish);
  }

  *#chaseRats(): Script {
    const { hero, rats, fixtures } = this.room.hut;
    yield* this.#hurryTo(450, 960, 'right');
    hero.loop(stamp);
    this.room.speech.say(CHORE_LINES.rats);
    rats.forEach((rat, index) => {
      tween<Node>(rat.face('right').loop('flee'))
        .delay(index * 0.1)
        .jumpTo(0.4, { x: rat.x + 60, y: -130 - index * 22 }, 110)
        .to(0.5, { x: 480 })
        .start();
    });
    yield* this.#clear(fixtures.cobweb);
    yield 0.3;
  }

  *#hurryTo(x: number, y: number, side: 'left' | 'right'): Script {
    const { hero, set } = this.room.hut;
    const goal = set.at(x, y);
    yield hero.runTo(goal.x, goal.y);
    hero.face(side);
  }

  /** The things go up in dust. */
  *#clear(...things: Node[]): Script {
    const { set } = this.room.hut;
    yield 0.5;
    for (const thing of things) {
      const { x, y } = thing.toWorld();
      smoke(set, { ...DUST, x, y: y + 40, scale: 0.8, silent: true });
      glide(thing, 0.3, { opacity: 0 });
    }
    Common5.playRecipe(effects.right);
    yield 0.3;
  }
}

function finish(): void {
  User.setRoomGoodStatus(HomeStage.Clean);
  TaskManager.finishCurMainTask(TASK);
  User.setFirstStepIndex(GuideStage.Rubbish);
}
