/*
 * Runs the tomb's screen. A tap on a shut chest sends the hero to it and offers a go; taking it
 * marks the chest as open in the save record and bursts the lid, and then the guards remark on it.
 * The flags live in the save record and are read afresh at each use, while the vault holds only
 * what is drawn, so opening and refreshing must change both.
 */
import { User } from '../../../core/save';
import { screen } from '../../../core/screens';
import { Button, type Node } from '../../../engine';
import { textButton } from '../../../ui/build';
import { clicking, DRAW_PLACES, drawScreen } from '../shared';
import { BoxGame } from '../shared/box-game';
import type { BoxPopup } from '../shared/box-popup';
import { CHESTS, type Chest } from './chest';
import { CHEST } from './lines';
import { Vault } from './scene';

const PLACE = DRAW_PLACES.tomb;

const openFlags = () => User.getQingWangLingBaoXiangStatus(CHESTS.length);

/** The tomb: six chests, which stay open until the player has them all closed again. */
export class QinWangLing extends BoxGame {
  readonly place = PLACE;
  protected readonly words = CHEST;
  vault!: Vault;

  override start(): void {
    super.start();
    this.vault.greet();
  }

  onClickBaoXiang(chest: Chest): void {
    if (openFlags()[chest.index]) return;
    this.vault.approach(chest);
    this.offer(
      chest.closeUp(),
      () => {
        // Once this is saved, the fresh read in the last callback counts this chest too: with the
        // other five open, `every` is true and the guards say the vault is empty.
        User.setQingWangLingBaoXiangStatus(CHESTS.length, chest.index, true);
        this.vault.breakOpen(chest);
      },
      () => this.run(this.vault.rejoice(openFlags().every(Boolean))),
    );
  }

  /**
   * Shuts the chests in the record and in the scene, and leaves the day's goes as they are.
   */
  onBtnReFresh(): void {
    User.initQingWangLingBaoXiangStatus(CHESTS.length);
    this.vault.shutAll();
  }

  protected refilled(popup: BoxPopup): void {
    popup.showCount();
  }
}

function qinWangLing(): Node {
  const vault = new Vault(openFlags());
  for (const chest of vault.chests) {
    // The handlers name `script` before it is declared. That works because they run on a tap, when
    // the root exists and the script has been added to it.
    clicking(PLACE, chest.node.with(Button, { handler: () => script.onClickBaoXiang(chest) }));
  }
  const place = { y: -556, width: 290 };
  const refresh = textButton('btnRefresh', '刷新宝箱', 'blue', () => script.onBtnReFresh(), place);
  const root = drawScreen('QinWangLing', PLACE, vault.set, clicking(PLACE, refresh));
  const script = root.add(QinWangLing, { vault });
  return root;
}

export default screen({ build: qinWangLing, script: QinWangLing });
