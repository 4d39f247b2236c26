import { type Node, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { laugh } from '../../../../people/movements/basics';
import { clap } from '../../../../people/movements/feelings';
import { smoke } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { dizziness } from '../../../../props/effects/stars';
import { picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { level, type Reactions, TouchLevel, textHints } from '../shared';
import { TRUE_BRIDE } from './cast';
import hall from './hall.pictures';
import { ANSWER, EXCUSES, OPENING, type Spot, TIP } from './lines';
import { bridesHome } from './scene';
import { sounds } from './sounds';

/** How far his jaw has dropped in the end. */
const JAW_UNITS = 500;

/** A young man has married into a rich family. Then he puts on his glasses. */
class JingDiaoXiaBa extends TouchLevel {
  readonly scene = bridesHome();
  readonly hints = textHints([TIP], [ANSWER]);
  override title = '用眼镜看清这一家';
  override goal = Object.keys(EXCUSES).length;
  override lines = [OPENING];
  override opening = 0;
  override speakers = [this.scene.father, this.scene.bride, this.scene.owner];
  override endSeconds = 3;

  override reactions: Reactions<this> = {
    柜门() {
      const { cabinet, spots } = this.scene;
      cabinet.doors.open();
      show(spots.房产证);
    },
    新娘() {
      const { bride, spots } = this.scene;
      bride.become(TRUE_BRIDE);
      show(spots.腿);
    },
  };

  override react(node: Node): void {
    if (node.name in EXCUSES) this.run(this.find(node));
    super.react(node);
  }

  /** A find counts at once, and the goal is checked when it has been seen to its end. */
  *find(spot: Node): Script {
    const { root, shams, owner } = this.scene;
    const name = spot.name as Spot;
    const [look, truth] = shams[name] ?? [];
    const unmask = () => {
      hide(look);
      show(truth);
      smoke(root, { x: spot.x, y: spot.y, scale: 0.7, silent: true });
    };
    this.curSchedule++;
    const excuse = this.say(EXCUSES[name]);
    if (name === '跑车' && look) {
      yield excuse;
      this.dropJaw();
      this.sound('开走');
      hide(owner);
      yield tween(look).by(1, { x: -200 }, 'sineIn').play();
      unmask();
    } else {
      unmask();
      this.dropJaw();
      yield excuse;
    }
    if (this.curSchedule === this.goal && this.decide('won')) yield* this.ending();
  }

  dropJaw(): void {
    this.sound('掉下巴');
    this.scene.groom.dropJaw(JAW_UNITS / this.goal);
  }

  override *ending(): Script {
    const { root, father, bride, groom } = this.scene;
    this.sound('锣');
    root.addChild(picture('横幅', hall.banner, root.at(500, 152)).with(PopIn));
    father.loop(laugh);
    hearts(bride.mood('love').loop(clap), { lasting: true, silent: true });
    dizziness(groom.node, { lasting: true, silent: true });
    yield* super.ending();
  }
}

export default level({ script: JingDiaoXiaBa, sounds });
