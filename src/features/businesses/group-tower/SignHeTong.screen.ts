import { Common5 } from '../../../core/common5';
import { GameBase, GameType, offerVideo, PrefabManage, screen } from '../../../core/screens';
import { Node, type Script } from '../../../engine';
import { Common } from '../../../kit/level';
import { effects } from '../../../sound';
import { pictureButton, text, write } from '../../../ui/build';
import { ABOVE_EXIT, fillPlace } from '../../../ui/place-screen';
import { Batch } from './batch';
import type { Contract } from './contracts';
import { Office } from './office';
import { hetongLayer, houxuLayer, signature, tipsLayer } from './papers';
import art from './pictures';

/** The top floor of the group's tower, where the chairman signs contracts blind. */
export class NiXiJiTuan extends GameBase {
  readonly office = new Office();
  readonly count = text('count', '', { y: -112 }, { size: 32, bold: true });
  /** The pile of proposals, shown while no paper is open. */
  readonly pile = pictureButton('纸张', art.stack, () => this.showHetongLayer(), { y: -370 });
  readonly desk = new Node('papers');
  /** The contract under the pen, until it is booked. */
  #signing: Contract | undefined;

  override start(): void {
    Batch.open();
    this.#lay(undefined);
    if (Batch.current()) this.office.welcome();
    else this.office.rest();
    if (Common.isEnterJituan) return;
    Common.isEnterJituan = true;
    PrefabManage.open(GameType.GuideMskNode, { parent: this.node }, (guide) => {
      guide.node.order = ABOVE_EXIT;
      guide.setBindNode(this.pile);
    });
  }

  /** Leaving while the pen writes doesn't take the signature back. */
  override onDestroy(): void {
    super.onDestroy();
    if (this.#signing) Batch.sign(this.#signing);
  }

  /** The next proposal, or the note that there is none. */
  showHetongLayer(): void {
    const contract = Batch.current();
    Common5.playRecipe(effects.swoosh);
    if (!contract) {
      this.#lay(
        tipsLayer(
          () => this.videoClick(),
          () => this.#lay(undefined),
        ),
      );
      this.office.rest();
      return;
    }
    const sign = () => this.run(this.qianshuClick(contract, sheet));
    const sheet = hetongLayer(contract, Batch.getChishu(), sign, () => this.nextClick());
    this.#lay(sheet);
    this.office.ponder();
  }

  *qianshuClick(contract: Contract, sheet: Node): Script {
    this.#signing = contract;
    this.office.sign();
    yield* signature(sheet);
    this.#signing = undefined;
    Batch.sign(contract);
    const news = houxuLayer(contract, () => this.showHetongLayer());
    this.#lay(news);
    if (contract.rewardNum > 0) {
      // From the photo, so that the coins leave the news readable.
      PrefabManage.showMoneyFlyEffect(news.child('photo'));
      this.office.rejoice();
    } else {
      Common5.playRecipe(effects.failure);
      this.office.despair();
    }
  }

  nextClick(): void {
    Batch.qianhetong();
    this.showHetongLayer();
    this.office.refuse();
  }

  videoClick(): void {
    offerVideo({
      tag: '逆风集团-AD—增加次数',
      reward: (keep) => {
        // After a late video there may be others than the one under the pen, which stays there.
        if (Batch.getChishu() > (this.#signing ? 1 : 0)) return keep();
        Batch.getrandConfig('video');
        if (!this.destroyed && !this.#signing) this.showHetongLayer();
      },
    });
  }

  #lay(paper: Node | undefined): void {
    const left = Batch.getChishu();
    write(this.count, left > 0 ? `${left}份待签` : '已处理完');
    this.pile.active = !paper;
    this.desk.destroyChildren();
    this.desk.addChildren(paper);
  }
}

function groupTower(): Node {
  const root = new Node('NiXiJiTuan');
  const { office, pile, count, desk } = root.add(NiXiJiTuan);
  return fillPlace(root, office.set, pile.addChildren(count), desk);
}

export default screen({ build: groupTower, script: NiXiJiTuan });
