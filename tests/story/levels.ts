/*
 * Links the order of the levels to the scripts that win them, so that a story can play a stretch
 * of the list. SOLUTIONS maps a level's name to an imported script, and solutionOf gets from a
 * number in LEVEL_ORDER to that script by way of the level's record. winLevels looks up its
 * scripts first, opens the starting level from the list, and then goes from win to win with the
 * next button. Opening a level, waiting for the win and moving on are done here, so a script has
 * only the level itself to play.
 */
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
import { settleBabies } from '../../src/features/levels/touch/babysitting/babysitting.steps';
import { tidyBedroom } from '../../src/features/levels/touch/bedroom-cleaning/bedroom-cleaning.steps';
import { rescueTheOldCouple } from '../../src/features/levels/touch/castaways/castaways.steps';
import { fixFactoryPhoto } from '../../src/features/levels/touch/factory-photo/factory-photo.steps';
import { fetchTheBrides } from '../../src/features/levels/touch/fetching-brides/fetching-brides.steps';
import { frySmellyRice } from '../../src/features/levels/touch/fried-rice/fried-rice.steps';
import { dressTheGirl } from '../../src/features/levels/touch/getting-dressed/getting-dressed.steps';
import { dressAllThree } from '../../src/features/levels/touch/girlfriends/girlfriends.steps';
import { putWifeToSleep } from '../../src/features/levels/touch/good-night/good-night.steps';
import { courtTheHeiress } from '../../src/features/levels/touch/heiress/heiress.steps';
import { readBothMinds } from '../../src/features/levels/touch/his-and-her-thoughts/his-and-her-thoughts.steps';
import { fillHotPot } from '../../src/features/levels/touch/hot-pot/hot-pot.steps';
import { carveStatue } from '../../src/features/levels/touch/ice-world/ice-world.steps';
import { seeThroughTheFamily } from '../../src/features/levels/touch/jaw-drop/jaw-drop.steps';
import { promptTheSong } from '../../src/features/levels/touch/lake-song/lake-song.steps';
import { sneakEverybodyIn } from '../../src/features/levels/touch/late-for-work/late-for-work.steps';
import { makeHerFamous } from '../../src/features/levels/touch/live-stream/live-stream.steps';
import { holdWedding } from '../../src/features/levels/touch/lucky-day/lucky-day.steps';
import { outshineTheBride } from '../../src/features/levels/touch/makeover/makeover.steps';
import { meetBoyfriend } from '../../src/features/levels/touch/meeting-boyfriend/meeting-boyfriend.steps';
import { saveBoth } from '../../src/features/levels/touch/mother-or-child/mother-or-child.steps';
import { dressTheBoyfriend } from '../../src/features/levels/touch/new-year-visit/new-year-visit.steps';
import { saveThePilgrims } from '../../src/features/levels/touch/pilgrims/pilgrims.steps';
import { cookStew } from '../../src/features/levels/touch/pork-stew/pork-stew.steps';
import { fillBowl } from '../../src/features/levels/touch/skewer-pot/skewer-pot.steps';
import { makeACharmer } from '../../src/features/levels/touch/skinny-to-charming/skinny-to-charming.steps';
import { openTenDoors } from '../../src/features/levels/touch/ten-doors/ten-doors.steps';
import { buildJet } from '../../src/features/levels/touch/village-industry/village-industry.steps';
import { wakeTheRoomMates } from '../../src/features/levels/touch/wake-up/wake-up.steps';
import { fixWeddingPhoto } from '../../src/features/levels/touch/wedding-photo/wedding-photo.steps';
import { goToPlace } from '../../src/features/places/shared/map/map.steps';
import { LEVEL_ORDER, levelName, recordOf } from '../../src/rules/levels/records';
import type { Player, Script } from '../player';

/**
 * winLevels divides by this to find the page of its first level, so it must match the number of
 * levels that the game shows on a page.
 */
const PAGE_SIZE = 6;

/** How each level of the list is won, by its name. */
const SOLUTIONS: Record<string, Script> = {
  luonanlaotai: rescueTheOldCouple,
  gongzhuqingqichuang: wakeTheRoomMates,
  chuanyifu: dressTheGirl,
  map519: winConcert,
  map10054: winNegotiation,
  aideqiulao: solveLovePrison,
  nannvsuoxiang: readBothMinds,
  hunlizhaopian: fixWeddingPhoto,
  shiyoumaodun: solveDorm,
  nixirensheng: courtTheHeiress,
  zhaochuzhenxiong: findCulprit,
  bihaitaosheng: escapeFromSea,
  jingtianhuozai: escapeFromFire,
  shengsijueze: tieTheGame,
  gexinvyou: dressAllThree,
  zhouwangdekuaile: pleaseConsort,
  bangxinlangjieqin: fetchTheBrides,
  zhaochuzhanan: findAllBoyfriends,
  chounvnixi: outshineTheBride,
  zhiboyijie: makeHerFamous,
  baodabaoxiao: saveBoth,
  wananbaobei: putWifeToSleep,
  xigounixi: makeACharmer,
  gongchangxingxiang: fixFactoryPhoto,
  map1308: cheerHerUp,
  LV10045_LCJR: holdWedding,
  map1212: cureHusband,
  xiyouweiji: saveThePilgrims,
  dainanyoubainian: dressTheBoyfriend,
  bingxuedashijie: carveStatue,
  xinbai30nian: promptTheSong,
  gongyedamodi: buildJet,
  liugoubuqiansheng: winDogDuel,
  shuaihuoguo: fillHotPot,
  cunkouqingbaoyuan: silenceGossip,
  quanjiadaiwa: settleBabies,
  dakaixinfang: openTenDoors,
  jingdiaoxiaba: seeThroughTheFamily,
  zhuroudunfentiao: cookStew,
  dasaowoshi: tidyBedroom,
  jixiantaosheng: defuseBomb,
  shangbanchidao: sneakEverybodyIn,
  boboji: fillBowl,
  baodanchaofan: frySmellyRice,
  nianhoujiannanyou: meetBoyfriend,
};

/**
 * Takes a level's number as it stands in LEVEL_ORDER, not its place there. It is passed straight
 * to map, which also hands over the index and the array; both are ignored, but a second parameter
 * added here would receive the index.
 */
export function solutionOf(level: number): Script {
  // The name comes from the level's record, so a key in SOLUTIONS must be spelled exactly as
  // levelName gives it, capitals and underscores included, as in LV10045_LCJR.
  const name = levelName(recordOf(level));
  const solution = SOLUTIONS[name];
  // The keys are plain strings, so the compiler can't tell that a level has no entry. This error
  // names the level, and the test runs into it for the whole list without playing.
  if (!solution) throw new Error(`tests/story/levels.ts doesn't tell how "${name}" is won`);
  return solution;
}

/** From a home or a map: wins the levels from one place in the list up to another. It ends downtown. */
export async function winLevels(
  player: Player,
  from: number,
  to = LEVEL_ORDER.length,
): Promise<void> {
  // The end is exclusive: from 0 to 6 takes the places 0 to 5, and from 6 without an end takes all
  // the rest. The scripts are looked up before the first tap, so a level without a solution fails
  // here and not in the middle of play. The range must hold at least one level, since the first is
  // opened below whatever the length of this list.
  const solutions = LEVEL_ORDER.slice(from, to).map(solutionOf);
  await goToPlace(player, 'rk_zongCaiXunLianYing');
  await player.wait(0.5);
  // Whole pages to turn: from 0 to 5 gives 0, 6 gives 1 and 13 gives 2. The count starts at the
  // first page, so it holds only when the list opens there.
  await player.tap('pageNew/right', Math.floor(from / PAGE_SIZE));
  await player.wait(0.5);
  // The level is picked by the title in its record, so its page has to be showing by now. The
  // place must lie inside the list, as the cast only quiets the compiler about a missing number.
  await player.tap(recordOf(LEVEL_ORDER[from] as number).title2);
  // The index counts within the chosen stretch, not in the whole list: with from at 6, index 0 is
  // the seventh level.
  for (const [index, solve] of solutions.entries()) {
    // The first level was opened by its title, and each later one is reached from the win before
    // it. Tapped at the end of a round instead, the button would also leave the last win for a
    // level outside the range.
    if (index > 0) await player.tap('btnNext');
    await player.loaded();
    await solve(player);
    await won(player, 30);
    await player.wait(1);
  }
  // No round has tapped btnNext after the last win, so the way back starts in that level: first
  // out of it, then out of the list.
  await player.tap('btnBack');
  await player.tap('firstLevelSelectView/exitRoom');
}
