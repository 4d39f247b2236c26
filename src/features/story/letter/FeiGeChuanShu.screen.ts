import { Common5 } from '../../../core/common5';
import { screen } from '../../../core/screens';
import { Component, type Node } from '../../../engine';
import { bobbing } from '../../../props/idling';
import { prop } from '../../../props/prop';
import { effects } from '../../../sound';
import { picture, text, textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';
import art from './pictures';

/** Tells of a letter that came by pigeon. No screen opens it. */
export class FeiGeChuanShu extends Component {
  override start(): void {
    Common5.playRecipe(effects.message);
  }

  onBtnClose(): void {
    this.node.destroy();
  }
}

const pigeon = () =>
  prop('信鸽', {
    parts: {
      farWing: { picture: art.farWing, joint: [190, 142] },
      letter: { picture: art.letter, joint: [186, 214] },
      body: { picture: art.body },
      nearWing: { picture: art.nearWing, joint: [154, 142] },
    },
    clips: {
      fly: {
        length: 0.6,
        loop: true,
        keys: {
          0.3: { farWing: { scaleY: 0.3 }, nearWing: { scaleY: -0.5 }, letter: { turn: 7 } },
        },
      },
    },
  }).loop('fly');

function build(): Node {
  const notice = { y: -134, width: 490, height: 60 };
  const root = popup('feiGeChuanShu', '飞鸽传书', { width: 560, height: 660 }, [
    picture('飞鸽传书', art.sky, { y: 92 }).addChildren(bobbing(pigeon().set({ y: -176 }))),
    text('contentStr', '您有新的飞鸽传书，请前往查收', notice, { size: 32, bold: true }),
    textButton('确定', '确定', 'green', () => script.onBtnClose(), { y: -232, width: 260 }),
  ]);
  const script = root.add(FeiGeChuanShu);
  return root;
}

export default screen({ build, script: FeiGeChuanShu });
