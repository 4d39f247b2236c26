import { written } from '../shared';

/** Who speaks, in the order of the level's speakers. */
const [VENDOR, JUGGLER, LADY, OX, EARTH_GOD, MONK, PIG, MONKEY, PORTER] = [
  0, 1, 2, 3, 4, 5, 6, 7, 8,
];

/** What is said to those who are no song. */
export const REMARKS = {
  vendor: written(VENDOR, '扇子没歌！摊上的倒有两首。'),
  stall: written(VENDOR, '招牌没人唱，看看摊上摆的！'),
  juggler: written(JUGGLER, '别点我，看我头顶上！'),
  lady: written(LADY, '嘘，偶像在台上呢！'),
  ox: written(OX, '几点了？还没唱到我！'),
  tickets: written(OX, '黄牛票，老牛卖的，不唱。'),
  earthGod: written(EARTH_GOD, '呼……再来一坛……'),
  hound: written(MONKEY, '这狗只会追我，不会唱！'),
  mouse: written(JUGGLER, '小老鼠不唱歌，它来蹭粉！'),
  drummer: written(MONK, '为师的马只敲鼓，不出道。'),
  crowd: written(LADY, '我们只管喊，不管唱！'),
  monk: written(MONK, '施主，先找东西，再点歌。'),
  pig: written(PIG, '点歌？先拿吃的来！'),
  monkey: written(MONKEY, '俺老孙的话筒架，眼熟不？'),
  porter: written(PORTER, '师父说得对！'),
};
