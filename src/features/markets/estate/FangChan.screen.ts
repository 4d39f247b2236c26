import { EventMgr, kpd_Event } from '../../../core/events';
import { User } from '../../../core/save';
import { GameBase, offerVideo, PrefabManage, screen } from '../../../core/screens';
import { Button, type Node, type ScrollView } from '../../../engine';
import { FangChanManager, HOUSE_CLASSES } from '../../../rules';
import { videoButton } from '../../../ui/buttons';
import { placeScreen } from '../../../ui/place-screen';
import { scrollView } from '../../../ui/scrolling';
import { tabs } from '../../../ui/tabs';
import { type FangItemScript, houseRow } from './row';
import { Office } from './scene';
import { sounds } from './sounds';

/** The estate agency: six houses in each of three classes, bought and sold whole. */
export class FangChanScript extends GameBase {
  office!: Office;
  list!: ScrollView;
  #houseClass = HOUSE_CLASSES[0];

  override start(): void {
    EventMgr.onEvent_custom(kpd_Event.updateFangChanView, this.setFangchanMarketContent, this);
    this.setFangchanMarketContent();
    this.office.agent.react('greeting');
  }

  chooseViewClickEvent(houseClass: string): void {
    this.#houseClass = houseClass;
    this.setFangchanMarketContent();
    this.list.scrollY = 0;
  }

  setFangchanMarketContent(): void {
    const deals = { buy: this.#buy, sell: this.#sell };
    this.list.content.destroyChildren();
    this.list.content.addChildren(...this.#quotes().map((quote) => houseRow(quote, deals)));
    this.#showModels();
  }

  refreshAdClickEvent(): void {
    offerVideo({
      tag: '暖窝房产-AD-刷新房价',
      name: '暖窝房产刷新房价',
      place: this.GameScene,
      reward: () => {
        FangChanManager.refreshAllFangChansData(User.getDay() + 1, true);
        if (!this.destroyed) this.office.agent.react('refreshed');
      },
    });
  }

  #buy = (row: FangItemScript): void => {
    if (FangChanManager.buy(row.quote.FangChanName)) {
      PrefabManage.spendMoneyEffect(row.parts.buyNode);
      this.#changedHands(row);
      this.office.agent.react('bought');
    } else {
      PrefabManage.showTextTips('余额不足！');
      this.office.agent.react('poor');
    }
  };

  #sell = (row: FangItemScript): void => {
    const { FangChanName } = row.quote;
    const paid = FangChanManager.getMyFangchanData(FangChanName)?.buyPrice ?? 0;
    const proceeds = FangChanManager.sell(FangChanName) ?? 0;
    PrefabManage.showMoneyFlyEffect(row.parts.saleNode);
    this.#changedHands(row);
    this.office.agent.react(proceeds === paid ? 'greeting' : proceeds > paid ? 'profit' : 'loss');
  };

  #changedHands(row: FangItemScript): void {
    row.refreshView();
    this.#showModels();
    this.office.mark(row.quote.FangChanName);
  }

  #showModels(): void {
    this.office.showModels(this.#quotes().map(({ FangChanName }) => FangChanName));
  }

  #quotes() {
    const quotes = Object.values(FangChanManager.getFangChansData());
    return quotes.filter(({ riskAttributes }) => riskAttributes === this.#houseClass);
  }
}

function fangChan(): Node {
  const office = new Office();
  const classes = tabs(
    'classes',
    HOUSE_CLASSES.map((name) => [name, name] as const),
    (name) => script.chooseViewClickEvent(name),
    { y: -2, width: 584 },
  );
  const list = scrollView('scrollNode', { y: -302, width: 600, height: 496 }, [], { gap: 8 });
  const refresh = videoButton('refresh', '刷新房价', 'blue', () => script.refreshAdClickEvent(), {
    y: -610,
    width: 320,
  });
  for (const node of [refresh, ...classes.node.children]) (node.get(Button) as Button).sound = '';
  const root = placeScreen('FangChan', office.set, classes.node, list.node, refresh);
  const script = root.add(FangChanScript, { office, list });
  return root;
}

export default screen({ build: fangChan, script: FangChanScript, sounds });
