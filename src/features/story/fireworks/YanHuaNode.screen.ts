import { Common5 } from '../../../core/common5';
import { screen } from '../../../core/screens';
import { Blocker, Component, glide, HEIGHT, Node, type Script } from '../../../engine';
import { PROGRAMME } from './programme';
import { RISE_SECONDS } from './shell';
import { Square } from './square';

const BANG_SECONDS = 2;
const FADE_SECONDS = 0.4;
/** The volleys, counted from 0, that bring the greeting and the news from the city. */
const [GREETING, LOST_BET] = [3, 4];

/** The fireworks for the baby's birthday: a countdown and three volleys. It closes itself. */
export class YanHuaNode extends Component {
  square!: Square;

  override start(): void {
    this.run(this.#show());
  }

  *#show(): Script {
    const { square } = this;
    glide(this.node, FADE_SECONDS, { opacity: 255 });
    for (const [index, volley] of PROGRAMME.entries()) {
      Common5.playEffectCustom('CommonRes', 'sound/烟花');
      yield* square.fire(volley);
      if (index < GREETING) square.countAlong();
      if (index === GREETING) square.rejoice();
      if (index === LOST_BET) square.showLostBet();
      yield BANG_SECONDS - RISE_SECONDS;
    }
    yield glide(this.node, FADE_SECONDS, { opacity: 0 });
    this.node.destroy();
  }
}

function build(): Node {
  const square = new Square();
  return new Node('yanHuaNode')
    .set({ width: 1000, height: HEIGHT, opacity: 0 })
    .with(Blocker)
    .with(YanHuaNode, { square })
    .addChildren(square.set);
}

export default screen({ build, script: YanHuaNode });
