import type { ItemOf, MapRecord } from '../shared';
import type { Dance } from './movements';

export const RECORD = {
  ChaNode: {
    PingGuo: { desc: '小苹果' },
    ZaoGao: { desc: '彩色翅膀' },
    KaFei: { desc: '咖啡冲不冲' },
    WuHuan: { desc: '五环之歌' },
    ShouBiao: { desc: '秒针' },
    MeiHua: { desc: '一剪梅' },
    WuKong: { desc: '悟空' },
    LuoShiFen: { desc: '我是云南的' },
    HeiTaoA: { desc: '黑桃A' },
    SanErSan: { desc: '三两三' },
  },
  // Leaves time for the last song.
  PrefabInfo: { overTime: 6 },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;
export type Performer = 'ZhuBaJie' | 'TangSeng' | 'SunWuKong' | 'ShaSeng';

export interface Song {
  performer: Performer;
  dance: Dance;
  /** The name of its sound. */
  EffectPath: string;
  seconds: number;
  /** The line that runs across the ticker. */
  SongWord: string;
}

const song = (
  performer: Performer,
  dance: Dance,
  EffectPath: string,
  seconds: number,
  SongWord: string,
): Song => ({ performer, dance, EffectPath, seconds, SongWord });

export const SONGS: Record<Name, Song> = {
  PingGuo: song(
    'TangSeng',
    'xiaopingguo',
    'xiaopingguo7000',
    7,
    '化缘化来一颗果，顶在头上防八戒，阿弥陀佛',
  ),
  ZaoGao: song('TangSeng', 'caisechibang', 'zaogao4000', 4, '吃口枣糕，贫僧直飞西天'),
  KaFei: song('TangSeng', 'kafei1', '1kafei2100', 4, '徒儿们喝完这杯，连夜去取经'),
  WuHuan: song('ZhuBaJie', 'wuhuan', 'wuhuan7000', 7, '五个金圈腰上转，转了一宿，还是三百斤'),
  ShouBiao: song(
    'ShaSeng',
    'miaozhen',
    'miaozhen7200',
    7.2,
    '表针走了十四年，行李还在我的肩，几点下班',
  ),
  MeiHua: song('ShaSeng', 'yijianmei', 'yijianmei6800', 6.8, '剪枝梅花头上戴，谁说我老沙不可爱'),
  WuKong: song('SunWuKong', 'wukong', 'tiebang6000', 6, '定海神针架话筒，一嗓子吵醒老龙王'),
  LuoShiFen: song(
    'ZhuBaJie',
    'yunnan',
    'yunnan7800',
    7.8,
    '闻着臭来吃着香，老猪嗦粉不剩汤，再来十碗',
  ),
  HeiTaoA: song('ZhuBaJie', 'hetaoa', 'heitaoa7100', 7.1, '摸到一张黑桃尖，今晚的碗，归猴哥洗'),
  SanErSan: song(
    'SunWuKong',
    'sanliangsan',
    'sanliangsan7800',
    7.8,
    '才喝三两就发飘，一个筋斗，栽进了火焰山',
  ),
};

/** The disciples' answer in the coffee song, and after how many seconds it comes. */
export const CHORUS = { EffectPath: '2kafei1800', at: 2.2 };
