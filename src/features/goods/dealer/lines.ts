/** What the dealer says: when the player comes, and to what he does. */
export type Occasion = 'greeting' | 'ready' | 'lacking' | 'raised' | 'atTop' | 'better' | 'same';

export type Lines = Record<Occasion, string>;

export const CHU_LIANG: Lines = {
  greeting: '看单免费。聊天另算。',
  ready: '货齐了。比我预计快三天。',
  lacking: '缺货。空气我不收。',
  raised: '加八成。我的心在滴钱。',
  atTop: '再加，车归你。',
  better: '重算了。算你走运。',
  same: '重算了。一分不差。',
};

export const CHU_LI: Lines = {
  greeting: '俺姐不让说，这价还能加！',
  ready: '齐啦？你放车上，俺不敢碰！',
  lacking: '还差着呢，俺可没摔！',
  raised: '加了加了！别跟俺姐说！',
  atTop: '再加，俺姐要扣俺饭了！',
  better: '哎呀，算盘叫俺拨多了！',
  same: '算盘碎了，还按原价吧。',
};
