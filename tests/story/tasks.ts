import { forgeMap, smeltUpTo } from '../../src/features/businesses/smelter/smelter.steps';
import { sellBelongings } from '../../src/features/businesses/stall/stall.steps';
import { openBanquetHall } from '../../src/features/businesses/tavern/tavern.steps';
import { pickSnowLotus } from '../../src/features/gardens/herbs/herbs.steps';
import { pickThreeTeas, signForPlantation } from '../../src/features/gardens/tea/tea.steps';
import { handIn } from '../../src/features/goods/bag/bag.steps';
import { meetDealer } from '../../src/features/goods/dealer/dealer.steps';
import { fillFoodStreet } from '../../src/features/markets/antiques/antiques.steps';
import { castHeroine, findHeroAtPalace } from '../../src/features/markets/curtain/curtain.steps';
import { buyBirthTools, goShopping } from '../../src/features/markets/grocery/grocery.steps';
import { digOre } from '../../src/features/markets/mine/mine.steps';
import { buyOutLinGroup } from '../../src/features/markets/stocks/stocks.steps';
import { curlForTask } from '../../src/features/mini-games/curling/curling.steps';
import { findHeartMethod } from '../../src/features/mini-games/express/express.steps';
import { fishFor } from '../../src/features/mini-games/fishing/fishing.steps';
import { huntChicken, huntTally } from '../../src/features/mini-games/hunting/hunting.steps';
import { fetchBoard } from '../../src/features/mini-games/junkyard/junkyard.steps';
import { findTortoiseTally } from '../../src/features/mini-games/palace/palace.steps';
import { winPoemTiles } from '../../src/features/mini-games/poem-tiles/poem-tiles.steps';
import { earnCertificate } from '../../src/features/mini-games/screws/screws.steps';
import { rakeJades } from '../../src/features/mini-games/sewer/sewer.steps';
import { searchTomb } from '../../src/features/mini-games/tomb/tomb.steps';
import {
  leaseOnCredit,
  leasePlace,
  takeRecipe,
} from '../../src/features/places/contract/contract.steps';
import {
  cleanRoom,
  deliverBaby,
  repairWindow,
  searchForChild,
  takeBelongings,
} from '../../src/features/places/home/home.steps';
import { findJadeMap } from '../../src/features/places/second-home/jade-search/jade-search.steps';
import { goHome, goToPlace } from '../../src/features/places/shared/map/map.steps';
import { fightBattle } from '../../src/features/story/battle/battle.steps';
import { battleRow } from '../../src/features/story/battle/table';
import { lightFireworks } from '../../src/features/story/fireworks/fireworks.steps';
import { exposeGeneral } from '../../src/features/story/scenes/caught-in-the-act/caught-in-the-act.steps';
import { disguiseHero } from '../../src/features/story/scenes/disguise/disguise.steps';
import { bringFallenHome } from '../../src/features/story/scenes/fallen-generals/fallen-generals.steps';
import { visitSon } from '../../src/features/story/scenes/father-and-son/father-and-son.steps';
import { seeWifeOff } from '../../src/features/story/scenes/gentle-blow/gentle-blow.steps';
import { learnIdentity } from '../../src/features/story/scenes/hidden-identity/hidden-identity.steps';
import { hireAssistant } from '../../src/features/story/scenes/interview/interview.steps';
import { returnToMansion } from '../../src/features/story/scenes/return-to-mansion/return-to-mansion.steps';
import { exchangeForSon } from '../../src/features/story/scenes/son-exchange/son-exchange.steps';
import { giveTallies } from '../../src/features/story/scenes/tiger-tallies/tiger-tallies.steps';
import { searchForVillageHead } from '../../src/features/story/scenes/village-head-search/village-head-search.steps';
import { faceWife } from '../../src/features/story/scenes/wife-on-throne/wife-on-throne.steps';
import { dressWife } from '../../src/features/story/scenes/wife-outfits/wife-outfits.steps';
import { awaitTask } from '../../src/features/story/tasks/tasks.steps';
import { Good } from '../../src/rules/good';
import type { Script } from '../player';
import { earnGold, earnYuanbao } from './earning';
import { winLevels } from './levels';
import { fillOrder } from './orders';
import { goAndRead } from './reading';

/** One step after the other. */
const inTurn =
  (...steps: Script[]): Script =>
  async (player) => {
    for (const step of steps) await step(player);
  };

const tap =
  (node: string): Script =>
  (player) =>
    player.tap(node);
const leave = tap('exitRoom');
const buy =
  (...goods: number[]): Script =>
  (player) =>
    goShopping(player, ...goods);
const lease =
  (building: string): Script =>
  (player) =>
    leasePlace(player, building);
const leaseByVideo =
  (building: string): Script =>
  (player) =>
    leaseOnCredit(player, building);
const gold =
  (total: number): Script =>
  (player) =>
    earnGold(player, total);
const yuanbao =
  (total: number): Script =>
  (player) =>
    earnYuanbao(player, total);
const fish = (task: 525 | 542 | 567) => inTurn((player) => fishFor(player, task), leave);
const atHome = (...steps: Script[]) => inTurn(goHome, ...steps);
const battle = (index: number) => inTurn(yuanbao(battleRow(index).junFei), fightBattle);

/**
 * How each main task is played. Its entries are sittings: between two of them the game is closed
 * for a night. A dealer's order is filled before the story replaces it.
 */
export const TASKS: Record<number, Script[]> = {
  501: [cleanRoom],
  502: [fetchBoard, repairWindow],
  503: [takeBelongings, sellBelongings],
  504: [inTurn(buyBirthTools, goHome)],
  505: [deliverBaby],
  507: [huntChicken, handIn],
  508: [buy(Good.Fireworks)],
  509: [lightFireworks],
  510: [inTurn(goAndRead, meetDealer)],
  511: [fillOrder, inTurn(buy(Good.MilkPowder), atHome(handIn))],
  512: [atHome(searchForChild)],
  513: [inTurn(fillOrder, lease('diaoyu'))],
  514: [buy(Good.NewClothes)],
  515: [atHome(dressWife)],
  516: [curlForTask],
  517: [lease('kuaidi')],
  518: [fillOrder, lease('taofen')],
  519: [fillOrder, (player) => winLevels(player, 0, 6), lease('rk_jiuLou')],
  520: [earnCertificate, openBanquetHall],
  521: [castHeroine],
  522: [atHome(hireAssistant, tap('追回资产'))],
  523: [inTurn(fillOrder, leaseByVideo('rk_meiShiCheng'), takeRecipe, leave)],
  524: [fillFoodStreet],
  525: [fish(525)],
  526: [fillOrder, inTurn(gold(25e9), buyOutLinGroup)],
  527: [returnToMansion],
  530: [seeWifeOff],
  531: [inTurn(goAndRead, meetDealer)],
  532: [inTurn(rakeJades, fillOrder), leaseByVideo('rk_yelianchang'), forgeMap],
  533: [(player) => goToPlace(player, '玉佩卡槽')],
  // The search begins only on coming home.
  534: [inTurn(tap('出门'), atHome(findJadeMap))],
  535: [gold(80e9), (player) => digOre(player, 4000), (player) => smeltUpTo(player, 20_000)],
  536: [learnIdentity],
  537: [visitSon],
  538: [signForPlantation],
  539: [inTurn(huntTally, leave)],
  540: [fillOrder, yuanbao(200_000)],
  541: [searchForVillageHead],
  542: [fish(542)],
  543: [pickSnowLotus, atHome(handIn)],
  544: [battle(0)],
  545: [exposeGeneral],
  546: [fillOrder, battle(1)],
  547: [curlForTask],
  548: [fillOrder, battle(2)],
  549: [findTortoiseTally],
  550: [fillOrder, battle(3)],
  551: [bringFallenHome],
  552: [searchTomb],
  553: [fillOrder, battle(4)],
  554: [findHeartMethod],
  555: [pickThreeTeas],
  556: [fillOrder, battle(5)],
  557: [buy(Good.GoldGlasses, Good.Tie), buy(Good.MuscleShirt, Good.Wig)],
  558: [atHome(disguiseHero)],
  559: [inTurn(yuanbao(37_959), findHeroAtPalace)],
  560: [exchangeForSon],
  561: [fillOrder, battle(6)],
  562: [atHome(giveTallies)],
  563: [
    (player) => winLevels(player, 6),
    inTurn(winPoemTiles, (player) => awaitTask(player, 564), tap('result_success/closeBtn')),
  ],
  564: [searchTomb],
  565: [fillOrder, battle(7)],
  566: [faceWife],
  567: [fish(567)],
};
