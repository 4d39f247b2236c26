/*
 * Turns the main tasks into scripts that can be played one after another. TASKS gives each task a
 * list of sittings, and a sitting is one Script, a function that takes the player. The small
 * builders above the table wrap steps that need more than the player, such as an amount or a
 * building, into that shape, and inTurn joins several into one sitting. Building the table plays
 * nothing; the steps run when a sitting is called. As the table is a Record over TaskName, the
 * compiler asks for an entry for each task.
 */
import { forgeMap, smeltUpTo } from '../../src/features/businesses/smelter/smelter.steps';
import { sellBelongings } from '../../src/features/businesses/stall/stall.steps';
import { openBanquetHall } from '../../src/features/businesses/tavern/tavern.steps';
import { pickSnowLotus } from '../../src/features/gardens/herbs/herbs.steps';
import { pickManualTeas, signForPlantation } from '../../src/features/gardens/tea/tea.steps';
import { handIn } from '../../src/features/goods/bag/bag.steps';
import { meetDealer } from '../../src/features/goods/dealer/dealer.steps';
import { fillFoodStreet } from '../../src/features/markets/antiques/antiques.steps';
import {
  castHeroine,
  findHeroInQueensPalace,
} from '../../src/features/markets/curtain/curtain.steps';
import { buyBirthTools, goShopping } from '../../src/features/markets/grocery/grocery.steps';
import { digOre } from '../../src/features/markets/mine/mine.steps';
import { buyOutLinGroup } from '../../src/features/markets/stocks/stocks.steps';
import { curlForTask } from '../../src/features/mini-games/curling/curling.steps';
import { findChuManual } from '../../src/features/mini-games/express/express.steps';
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
import { findTrueMap } from '../../src/features/places/second-home/jade-search/jade-search.steps';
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
import type { TaskName } from '../../src/rules/story/task-ids';
import type { Script } from '../player';
import { earnGold, earnYuanbao } from './earning';
import { winLevels } from './levels';
import { fillOrder } from './orders';
import { goAndRead } from './reading';

/** One step after the other. */
const inTurn =
  (...steps: Script[]): Script =>
  async (player) => {
    // Each step is awaited, since it starts on the screen that the one before it leaves. A step
    // that throws ends the sitting, and the rest don't run. No restart comes between the steps,
    // unlike separate entries of a task: inTurn(fillOrder, lease('diaoyu')) is played in one go,
    // while [fillOrder, lease('taofen')] has a night in the middle.
    for (const step of steps) await step(player);
  };

/**
 * Returns a script instead of tapping at once, so a bare tap can stand among other steps, as
 * tap('追回资产') does after hireAssistant. The builders below follow the same pattern: their
 * arguments are fixed while the table is built, and the player comes later.
 */
const tap =
  (node: string): Script =>
  (player) =>
    player.tap(node);
/**
 * Follows steps that end inside a place, such as fishFor, takeRecipe or huntTally. It is made
 * while the module loads, so tap has to be defined above it.
 */
const leave = tap('exitRoom');
/**
 * All goods of one call go to a single goShopping. BuyDisguise makes two calls in two sittings, so
 * the glasses and the tie have to outlast a restart before the shirt and the wig are bought.
 */
const buy =
  (...goods: number[]): Script =>
  (player) =>
    goShopping(player, ...goods);
/**
 * The names are those of the map: 'diaoyu', 'taofen' and 'kuaidi' are also the buildings to which
 * orders.ts goes for goods. They are plain strings, so a misspelled one shows only when the task
 * is played.
 */
const lease =
  (building: string): Script =>
  (player) =>
    leasePlace(player, building);
/**
 * Differs from lease only in the step it calls. In ForgeMap it has a sitting to itself, so the
 * lease has to outlast the night before forgeMap is played.
 */
const leaseByVideo =
  (building: string): Script =>
  (player) =>
    leaseOnCredit(player, building);
/**
 * BuyOutLinGroup asks for 25e9, or 25 billion, right before the purchase in the same sitting.
 * SmeltYuanbao asks for 80e9 in a sitting of its own, so a night passes before digOre.
 */
const gold =
  (total: number): Script =>
  (player) =>
    earnGold(player, total);
/**
 * A currency apart from gold, with its own earning script. The amount is either written in the
 * table, such as 200_000 for EarnGrainMoney, or worked out from a battle's row, as battle does
 * below.
 */
const yuanbao =
  (total: number): Script =>
  (player) =>
    earnYuanbao(player, total);
/**
 * Leaving is part of the sitting, so the reading for the next task doesn't have to start from the
 * fishing place.
 */
const fish = (good: Good) => inTurn((player) => fishFor(player, good), leave);
/**
 * Going home comes first wherever the player is, so this also fits in the middle of a sitting: in
 * BuyMilkPowder the player shops, walks home and then hands in. To an outer inTurn the whole of it
 * counts as one step.
 */
const atHome = (...steps: Script[]) => inTurn(goHome, ...steps);
/**
 * The cost is read from the battle's row while the table is built, so a change of junFei there
 * needs none here. It is earned before the fight. fightBattle is not told the index, so the number
 * given here has to agree with the battle that the story has reached: 0 for AttackWall, 1 for
 * TakeWall and so on up to 7 for TakeRoyalPalace.
 */
const battle = (index: number) => inTurn(yuanbao(battleRow(index).junFei), fightBattle);

/**
 * How each main task is played. Its entries are sittings: between two of them the game is closed
 * for a night. A dealer's order is filled before the story replaces it.
 */
export const TASKS: Record<TaskName, Script[]> = {
  CleanRoom: [cleanRoom],
  RepairWindow: [fetchBoard, repairWindow],
  SellBelongings: [takeBelongings, sellBelongings],
  BuyBirthTools: [inTurn(buyBirthTools, goHome)],
  DeliverBaby: [deliverBaby],
  HuntChicken: [huntChicken, handIn],
  BuyFireworks: [buy(Good.Fireworks)],
  LightFireworks: [lightFireworks],
  MeetDealer: [inTurn(goAndRead, meetDealer)],
  BuyMilkPowder: [fillOrder, inTurn(buy(Good.MilkPowder), atHome(handIn))],
  SearchForChild: [atHome(searchForChild)],
  LeaseRiver: [inTurn(fillOrder, lease('diaoyu'))],
  BuyNewClothes: [buy(Good.NewClothes)],
  DressWife: [atHome(dressWife)],
  FindPhoenixPendant: [curlForTask],
  LeaseExpressStation: [lease('kuaidi')],
  LeaseSewer: [fillOrder, lease('taofen')],
  LeaseTavern: [fillOrder, (player) => winLevels(player, 0, 6), lease('rk_jiuLou')],
  RenovateTavern: [earnCertificate, openBanquetHall],
  CastHeroine: [castHeroine],
  HireAssistant: [atHome(hireAssistant, tap('追回资产'))],
  LeaseFoodStreet: [inTurn(fillOrder, leaseByVideo('rk_meiShiCheng'), takeRecipe, leave)],
  OpenFiveStalls: [fillFoodStreet],
  FindDragonPendant: [fish(Good.DragonPendant)],
  BuyOutLinGroup: [fillOrder, inTurn(gold(25e9), buyOutLinGroup)],
  ReturnToMansion: [returnToMansion],
  SeeWifeOff: [seeWifeOff],
  MeetNewDealer: [inTurn(goAndRead, meetDealer)],
  ForgeMap: [inTurn(rakeJades, fillOrder), leaseByVideo('rk_yelianchang'), forgeMap],
  TryForgedMap: [(player) => goToPlace(player, '玉佩卡槽')],
  // The search begins only on coming home.
  FindTrueMap: [inTurn(tap('出门'), atHome(findTrueMap))],
  SmeltYuanbao: [
    gold(80e9),
    (player) => digOre(player, 4000),
    (player) => smeltUpTo(player, 20_000),
  ],
  LearnIdentity: [learnIdentity],
  VisitSon: [visitSon],
  SignForPlantation: [signForPlantation],
  FindDragonTally: [inTurn(huntTally, leave)],
  EarnGrainMoney: [fillOrder, yuanbao(200_000)],
  SearchForVillageHead: [searchForVillageHead],
  FindTigerTally: [fish(Good.TigerTally)],
  HealWife: [pickSnowLotus, atHome(handIn)],
  AttackWall: [battle(0)],
  ExposeGeneral: [exposeGeneral],
  TakeWall: [fillOrder, battle(1)],
  FindBirdTally: [curlForTask],
  TakeSingersPalace: [fillOrder, battle(2)],
  FindTortoiseTally: [findTortoiseTally],
  AttackGarden: [fillOrder, battle(3)],
  BringFallenHome: [bringFallenHome],
  FindQilinTally: [searchTomb],
  AttackGardenAgain: [fillOrder, battle(4)],
  FindChuManual: [findChuManual],
  PickManualTeas: [pickManualTeas],
  TakeGarden: [fillOrder, battle(5)],
  BuyDisguise: [buy(Good.GoldGlasses, Good.Tie), buy(Good.MuscleShirt, Good.Wig)],
  DisguiseHero: [atHome(disguiseHero)],
  FindHeroInQueensPalace: [inTurn(yuanbao(37_959), findHeroInQueensPalace)],
  ExchangeForSon: [exchangeForSon],
  AttackPrincesPalace: [fillOrder, battle(6)],
  GiveTallies: [atHome(giveTallies)],
  RaiseIQ: [
    (player) => winLevels(player, 6),
    inTurn(
      winPoemTiles,
      (player) => awaitTask(player, 'FindQinManual'),
      tap('result_success/closeBtn'),
    ),
  ],
  FindQinManual: [searchTomb],
  TakeRoyalPalace: [fillOrder, battle(7)],
  FaceWife: [faceWife],
  FindRoyalSeal: [fish(Good.RoyalSeal)],
};
