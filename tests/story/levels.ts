import { defuseBomb } from '../../src/features/levels/clues/bomb-cellar/bomb-cellar.steps';
import { pleaseConsort } from '../../src/features/levels/clues/consort/consort.steps';
import { winDogDuel } from '../../src/features/levels/clues/dog-walk/dog-walk.steps';
import { solveDorm } from '../../src/features/levels/clues/dorm/dorm.steps';
import { silenceGossip } from '../../src/features/levels/clues/gossip/gossip.steps';
import { tieTheGame } from '../../src/features/levels/clues/life-or-death/life-or-death.steps';
import { solveLovePrison } from '../../src/features/levels/clues/love-prison/love-prison.steps';
import { escapeFromSea } from '../../src/features/levels/clues/sea-escape/sea-escape.steps';
import { escapeFromFire } from '../../src/features/levels/clues/tower-fire/tower-fire.steps';
import { findAllBoyfriends } from '../../src/features/levels/hunts/boyfriends/boyfriends.steps';
import { findCulprit } from '../../src/features/levels/hunts/culprit/culprit.steps';
import { cheerHerUp } from '../../src/features/levels/maps/childhood/childhood.steps';
import { winConcert } from '../../src/features/levels/maps/concert/concert.steps';
import { winNegotiation } from '../../src/features/levels/maps/negotiation/negotiation.steps';
import { cureHusband } from '../../src/features/levels/maps/recovery/recovery.steps';
import { won } from '../../src/features/levels/shared/level.steps';
import { fetchTheBrides } from '../../src/features/levels/touch/bangxinlangjieqin/bangxinlangjieqin.steps';
import { saveBoth } from '../../src/features/levels/touch/baodabaoxiao/baodabaoxiao.steps';
import { frySmellyRice } from '../../src/features/levels/touch/baodanchaofan/baodanchaofan.steps';
import { carveStatue } from '../../src/features/levels/touch/bingxuedashijie/bingxuedashijie.steps';
import { fillBowl } from '../../src/features/levels/touch/boboji/boboji.steps';
import { outshineTheBride } from '../../src/features/levels/touch/chounvnixi/chounvnixi.steps';
import { dressTheGirl } from '../../src/features/levels/touch/chuanyifu/chuanyifu.steps';
import { dressTheBoyfriend } from '../../src/features/levels/touch/dainanyoubainian/dainanyoubainian.steps';
import { openTenDoors } from '../../src/features/levels/touch/dakaixinfang/dakaixinfang.steps';
import { tidyBedroom } from '../../src/features/levels/touch/dasaowoshi/dasaowoshi.steps';
import { dressAllThree } from '../../src/features/levels/touch/gexinvyou/gexinvyou.steps';
import { fixFactoryPhoto } from '../../src/features/levels/touch/gongchangxingxiang/gongchangxingxiang.steps';
import { buildJet } from '../../src/features/levels/touch/gongyedamodi/gongyedamodi.steps';
import { wakeTheRoomMates } from '../../src/features/levels/touch/gongzhuqingqichuang/gongzhuqingqichuang.steps';
import { fixWeddingPhoto } from '../../src/features/levels/touch/hunlizhaopian/hunlizhaopian.steps';
import { seeThroughTheFamily } from '../../src/features/levels/touch/jingdiaoxiaba/jingdiaoxiaba.steps';
import { holdWedding } from '../../src/features/levels/touch/LV10045_LCJR/LV10045_LCJR.steps';
import { rescueTheOldCouple } from '../../src/features/levels/touch/luonanlaotai/luonanlaotai.steps';
import { readBothMinds } from '../../src/features/levels/touch/nannvsuoxiang/nannvsuoxiang.steps';
import { meetBoyfriend } from '../../src/features/levels/touch/nianhoujiannanyou/nianhoujiannanyou.steps';
import { courtTheHeiress } from '../../src/features/levels/touch/nixirensheng/nixirensheng.steps';
import { settleBabies } from '../../src/features/levels/touch/quanjiadaiwa/quanjiadaiwa.steps';
import { sneakEverybodyIn } from '../../src/features/levels/touch/shangbanchidao/shangbanchidao.steps';
import { fillHotPot } from '../../src/features/levels/touch/shuaihuoguo/shuaihuoguo.steps';
import { putWifeToSleep } from '../../src/features/levels/touch/wananbaobei/wananbaobei.steps';
import { makeACharmer } from '../../src/features/levels/touch/xigounixi/xigounixi.steps';
import { promptTheSong } from '../../src/features/levels/touch/xinbai30nian/xinbai30nian.steps';
import { saveThePilgrims } from '../../src/features/levels/touch/xiyouweiji/xiyouweiji.steps';
import { makeHerFamous } from '../../src/features/levels/touch/zhiboyijie/zhiboyijie.steps';
import { cookStew } from '../../src/features/levels/touch/zhuroudunfentiao/zhuroudunfentiao.steps';
import { goToPlace } from '../../src/features/places/shared/map/map.steps';
import { LEVEL_ORDER, recordOf } from '../../src/rules/levels/records';
import type { Player, Script } from '../player';

const PAGE_SIZE = 6;

/** How each level of the list is won, in the list's order. */
const SOLUTIONS: Script[] = [
  rescueTheOldCouple,
  wakeTheRoomMates,
  dressTheGirl,
  winConcert,
  winNegotiation,
  solveLovePrison,
  readBothMinds,
  fixWeddingPhoto,
  solveDorm,
  courtTheHeiress,
  findCulprit,
  escapeFromSea,
  escapeFromFire,
  tieTheGame,
  dressAllThree,
  pleaseConsort,
  fetchTheBrides,
  findAllBoyfriends,
  outshineTheBride,
  makeHerFamous,
  saveBoth,
  putWifeToSleep,
  makeACharmer,
  fixFactoryPhoto,
  cheerHerUp,
  holdWedding,
  cureHusband,
  saveThePilgrims,
  dressTheBoyfriend,
  carveStatue,
  promptTheSong,
  buildJet,
  winDogDuel,
  fillHotPot,
  silenceGossip,
  settleBabies,
  openTenDoors,
  seeThroughTheFamily,
  cookStew,
  tidyBedroom,
  defuseBomb,
  sneakEverybodyIn,
  fillBowl,
  frySmellyRice,
  meetBoyfriend,
];

/** From a home or a map: wins the levels from one place in the list up to another. It ends downtown. */
export async function winLevels(
  player: Player,
  from: number,
  to = LEVEL_ORDER.length,
): Promise<void> {
  await goToPlace(player, 'rk_zongCaiXunLianYing');
  await player.wait(0.5);
  await player.tap('pageNew/right', Math.floor(from / PAGE_SIZE));
  await player.wait(0.5);
  await player.tap(recordOf(LEVEL_ORDER[from] as number).title2);
  for (const [index, solve] of SOLUTIONS.slice(from, to).entries()) {
    if (index > 0) await player.tap('btnNext');
    await player.loaded();
    await solve(player);
    await won(player, 30);
    await player.wait(1);
  }
  await player.tap('btnBack');
  await player.tap('firstLevelSelectView/exitRoom');
}
