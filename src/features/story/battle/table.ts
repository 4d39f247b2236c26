/** `blood` is a fighter's stamina, `reduce` the damage of his blow. */
const fighter = <Name extends string>(personName: Name, blood: number, reduce: number) => ({
  personName,
  blood,
  reduce,
});

const 冼英 = fighter('冼英', 8000, 220);
const 红玉 = fighter('红玉', 12_000, 230);
const 屠万山 = fighter('屠万山', 45_000, 600);
const SISTERS = [
  fighter('楚瑶', 18_000, 800),
  fighter('楚靓', 20_000, 900),
  fighter('楚丽', 25_000, 1000),
];

/** The eight battles. `junFei` is in yuanbao. The numbers decide each, so it has only one sentence. */
export const XiaoYanZhanChangConfig = [
  {
    junFei: 200_000,
    duiFangConfig: [fighter('铁将军', 10_000, 250)],
    woFangConfig: [冼英],
    failStr: '铁将军守得滴水不漏。冼英只好鸣金收兵，点过名，一个不少。',
  },
  {
    junFei: 1_250_000,
    duiFangConfig: [fighter('代班副将', 7000, 200)],
    woFangConfig: [红玉],
    successStr: '守军没了主将，也没了心气。红玉一鼓作气，拿下城墙！',
  },
  {
    junFei: 2_700_000,
    duiFangConfig: [fighter('戏迷守将', 3000, 200)],
    woFangConfig: [fighter('妇好', 15_000, 300)],
    successStr: '守将的戏还没听完，妇好已经劈开大门，拿下佳丽宫！',
  },
  {
    junFei: 7_700_000,
    duiFangConfig: [屠万山],
    woFangConfig: [冼英, 红玉],
    failStr: '御花园里全是伏兵。冼英和红玉挡住屠万山，让大军先撤了出去。',
  },
  {
    junFei: 11_400_000,
    duiFangConfig: [屠万山],
    woFangConfig: [
      fighter('妙真', 14_000, 275),
      fighter('妇好', 15_000, 295),
      fighter('木兰', 16_000, 337),
    ],
    failStr: '屠万山刀枪不入。三位女将轮番上阵，还是没能拿下御花园。',
  },
  {
    junFei: 14_200_000,
    duiFangConfig: [屠万山],
    woFangConfig: SISTERS,
    successStr: '楚氏心法破了铁布衫。三姐妹收清旧账，拿下御花园！',
  },
  {
    junFei: 18_000_000,
    duiFangConfig: [fighter('林邪', 65_000, 1800)],
    woFangConfig: SISTERS,
    failStr: '林邪仗着一身玄铁，把三姐妹挡在了储君宫门外。',
  },
  {
    junFei: 25_000_000,
    duiFangConfig: [fighter('林霸', 42_000, 1200)],
    woFangConfig: [fighter('顾嘉', 50_000, 1800)],
    successStr: '林霸倒下时还在笑。顾嘉从正门走进了王宫！',
  },
].map((row, gameId) => ({ gameId, successStr: '', failStr: '', ...row }));

export type BattleRow = (typeof XiaoYanZhanChangConfig)[number];
export type Fighter = BattleRow['duiFangConfig' | 'woFangConfig'][number];

export function battleRow(gameId: number): BattleRow {
  const row = XiaoYanZhanChangConfig[gameId];
  if (!row) throw new Error(`There is no battle ${gameId}`);
  return row;
}
