import { GameType, PrefabManage } from '../../../../core/screens';
import { Button, type Node } from '../../../../engine';
import { BagManager, InterfaceManager } from '../../../../rules';
import { group } from '../../../../ui/build';
import { shownWhile } from './map';
import { callBubble, nameSign, SIGN_HEIGHT } from './signs';

/** The size of a doll that stands on a map to be tapped. */
export const TRADER_SCALE = 0.33;
const HEIGHT = 116;
/** The bubble over her head can be tapped, too. */
const BUBBLE_HEIGHT = 56;

/** Whether the dealer's screen is open to the player and has an order. */
export function hasOrder(): boolean {
  return (
    InterfaceManager.getHaveKaiye(GameType.GDaoYeShouGou) &&
    InterfaceManager.getDaoyeList().length > 0
  );
}

function traderOfOrder(): number | undefined {
  const goodId = InterfaceManager.getDaoyeList()[0]?.goodId ?? 0;
  return hasOrder() ? BagManager.getJuQingGoodConfig(goodId)?.shangRenType : undefined;
}

function clickDaoyeEvent(): void {
  if (hasOrder()) PrefabManage.open(GameType.GDaoYeShouGou);
  else PrefabManage.showTextTips('暂无收购任务');
}

/**
 * The travelling trader, who is there while the order is hers: type 1 in the town, 2 in the ancient
 * quarter. The figures stand at her origin; her bubble is the child "jieSuoQiPao".
 */
export function trader(shangRenType: 1 | 2, figures: Node[]): Node {
  const height = BUBBLE_HEIGHT + HEIGHT + SIGN_HEIGHT;
  const node = group('daoye', { width: 130, height, anchorY: SIGN_HEIGHT / height }, [
    ...figures,
    nameSign('商人', 'open', { y: -4 - SIGN_HEIGHT / 2 }),
    callBubble('jieSuoQiPao', '高价收货', { y: HEIGHT }),
  ]).with(Button, { handler: clickDaoyeEvent });
  return shownWhile(node, () => traderOfOrder() === shangRenType);
}
