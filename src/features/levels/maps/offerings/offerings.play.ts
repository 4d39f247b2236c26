/*
 * Plays the offerings map to its end in both versions, then tries the refusals: an unlit basin, a
 * drop beside it, the three decoys and a closed window. The counter text serves as proof, because
 * it has to stay at 50000亿 until an offering really burns.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { readHints, tapArea } from '../shared/map.steps';
import { burn, burnEverything, dropInBasin, uncoverOfferings } from './offerings.steps';
import { LINES } from './record';

const START = { level: '1201' };

for (const version of [2, 4]) {
  playThrough(
    `version ${version}: ten offerings use up the merit`,
    { ...START, version },
    async (player) => {
      await burnEverything(player);
      // The ten prices add up to exactly the 50,000 at the start, so a change to any one of them
      // breaks this.
      expect(await player.texts()).toContain('0亿');
      await player.wait(2);
      await player.moment('well off');
      await won(player, 2);
    },
  );
}

playThrough('nothing arrives before the basin is lit, or beside it', START, async (player) => {
  await ready(player);
  await player.tap('dianNao');
  await player.see(LINES.unlit.str);
  // Lets the first scolding go, so that the next check cannot be met by a line still on show.
  await player.wait(3.5);
  await dropInBasin(player, 'dianNao');
  await player.see(LINES.unlit.str);
  await player.wait(3.5);
  await dropInBasin(player, 'daHuoJi');
  // The basin burns by now, so a drop elsewhere should be ignored without the line about the unlit
  // fire.
  await player.drag('dianNao', 'grandpaSpine');
  await player.wait(1);
  expect(await player.sees(LINES.unlit.str)).toBe(false);
  await player.tap('dianNao');
  expect(await player.texts()).toContain('50000亿');
  await burn(player, 'DianNao');
  // 50000 less the 5500 for the computer.
  await player.see('44500亿');
});

playThrough('cigarettes, deed and coffee are turned down', START, async (player) => {
  await ready(player);
  await dropInBasin(player, 'daHuoJi');
  // The deed lies in the drawer, which has to be opened before the loop can drag it.
  await tapArea(player, 'chouTiTouchArea');
  // These prop names are also keys of `LINES`, which is how each decoy finds its own refusal.
  for (const decoy of ['yan', 'kaFei', 'fangChanZheng'] as const) {
    await player.wait(0.5);
    await dropInBasin(player, decoy);
    await player.see(LINES[decoy].str);
    expect(await player.isSeen(decoy)).toBe(true);
  }
  await player.see('50000亿');
});

playThrough('the ox gives up his pass only at the open window', START, async (player) => {
  await ready(player);
  await player.drag('jiLuPian', 'feiChaDianNode/chuangHuTouchArea');
  // Longer than the 2.4 s the ox scene would take, so a pass that was coming would have shown.
  await player.wait(3);
  expect(await player.isSeen('guiChaiZheng')).toBe(false);
  await uncoverOfferings(player);
  await dropInBasin(player, 'daHuoJi');
  await burn(player, 'GuiChaiZheng');
  expect(await player.texts()).toEqual(expect.arrayContaining(['30000亿', '20000亿', '-20000亿']));
});

playThrough('its hints', START, (player) => readHints(player, '打火机', 'GuiChaiZheng'));
