import { Component, glide, type Node, type Script, tween } from '../../../engine';
import { group, picture, text } from '../../../ui/build';
import { sparkle } from '../../../ui/sparkle';
import { HOLES, type PartName } from './parts';
import parts from './parts.pictures';
import art from './pictures';
import { flatHead } from './screw';
import { playSound } from './sounds';

const HOLE_LABEL = { size: 26, bold: true, color: 0xc8c4d8 };
const CAP_SECONDS = 0.3;

/** A thing that is being assembled: each hole asks for the target number, and gets a cap. */
export class DLSLinjian extends Component {
  /** The empty holes, in the order in which they fill. */
  holes!: Node[];
  target!: number;

  /** Caps the next hole, and waits until the cap has turned in. The wrench turns a little longer. */
  *banshouAnim(): Script {
    const { x, y } = this.holes.shift() as Node;
    const cap = this.node.addChild(flatHead('cap', this.target, { x, y, angle: 180, scale: 1.25 }));
    const wrench = picture('板手', art.wrench, { x, y, angle: 60, order: 1 });
    playSound('扳手拧螺丝');
    tween(this.node.addChild(wrench))
      .to(0.5, { angle: -30 }, 'quadInOut')
      .call(() => {
        playSound('拧完螺丝后播一遍');
        sparkle(cap);
        wrench.destroy();
      })
      .start();
    yield glide(cap, CAP_SECONDS, { angle: 0, scale: 1 });
  }
}

export function part(name: PartName, target: number, filled: number): DLSLinjian {
  const places = HOLES[name].map(([x, y]) => ({ x, y: -y }));
  const caps = places.slice(0, filled).map((place) => flatHead('cap', target, place));
  const holes = places
    .slice(filled)
    .map((place) =>
      picture('hole', art.hole, place).addChildren(text('number', `${target}`, {}, HOLE_LABEL)),
    );
  const node = group(name, {}, [picture('body', parts[name]), ...holes, ...caps]);
  return node.add(DLSLinjian, { holes, target });
}
