import { ui } from '../../../../core/pictures';
import { ExitRoom, screen } from '../../../../core/screens';
import { Blocker, Component, Fasten, HEIGHT, Node } from '../../../../engine';
import { OUTLINED, picture, text } from '../../../../ui/build';
import { wholeJade } from '../market';
import { gathering } from './homage';

/** The prince and his gatekeepers before the open gate: a closing picture. */
class ZhaoChuShenFen2 extends Component {
  override onLoad(): void {
    const { set, payHomage, openPortal } = gathering();
    const style = { ...OUTLINED, size: 60, outlineWidth: 6, color: 0xffe9a0 };
    this.node.addChildren(
      set,
      text('label', '风云变幻/敬请期待', { y: -570 }, style),
      picture('exitRoom', ui.back).with(Fasten, { left: 14, top: 24 }).with(ExitRoom),
    );
    payHomage();
    this.run(openPortal(set.addChild(wholeJade())));
  }
}

const build = () =>
  new Node('ZhaoChuShenFen2')
    .set({ width: 1000, height: HEIGHT })
    .with(Blocker)
    .with(ZhaoChuShenFen2);

export default screen({ build, script: ZhaoChuShenFen2 });
