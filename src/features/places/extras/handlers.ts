import { User } from '../../../core/save';
import { type GameBase, offerVideo } from '../../../core/screens';
import type { Picture } from '../../../engine';
import { isLeased, JuQingManager } from '../../../rules';
import { leaseContract } from '../shared/map';

// Handlers for buttons that the maps and the contract don't show, and that no player downloads.

/** "开始建造" in the town: the contract for a fish pond, unless that is signed. */
export function onBtnJianZaoClick(goal: Picture): void {
  if (!isLeased('buildCT')) leaseContract('buildCT')(goal);
}

/** "立即完成" in the town: a video ends the building work. */
export function onBtnWanChengJianZao(town: GameBase): void {
  offerVideo({
    tag: '一家酒馆建造-AD-立即完成',
    name: '一家酒馆建造立即完成',
    place: town.GameScene,
    reward: User.finishJianZao,
  });
}

/** The video button of a contract that isn't signed yet. The video has no reward. */
export function freeClickEvent(contract: { isClickE: boolean }): void {
  if (!contract.isClickE) offerVideo({ reward: () => {} });
}

/** Opens the dialogue box from a map, without a story bubble. */
export function clickJuQingDuiHua(): void {
  JuQingManager.openJuQingOrChat('DH');
}
