import type { Player } from '../../../../../tests/player';
import { tapArea } from '../shared/map.steps';

/** Drops a thing on somebody, and waits for the caption of what comes of it. */
async function hand(player: Player, thing: string, to: string, desc: string): Promise<void> {
  await player.drag(thing, `${to}TouchArea`);
  await player.see(desc);
  await player.wait(1);
}

async function open(player: Player, area: string): Promise<void> {
  await tapArea(player, `${area}TouchArea`);
  await player.wait(0.6);
}

/** Nine kind moves; the shopping cart is left open for the tenth. */
export async function makePeace(player: Player): Promise<void> {
  for (const area of ['chaTou', 'dianShi', 'guiMen', 'chouTi', 'zhiTuan']) await open(player, area);
  await player.tap('bingLi');
  await player.see('电视新闻');
  await hand(player, 'saoZhou', 'nanRen', '儿子扫地');
  await hand(player, 'yingEr', 'nanRen', '哄小孩');
  await hand(player, 'jiuPing', 'nanRen', '禁止喝酒');
  await hand(player, 'jiTang', 'nvRen', '喝鸡汤');
  await hand(player, 'fangChanZheng', 'nvRen', '房产证');
  await hand(player, 'yiFu', 'poPo', '孝敬您');
  await open(player, 'shouJi');
}
