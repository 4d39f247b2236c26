/** The goods that code speaks of. `goods/tables/` has all goods. */
export enum Good {
  JadeBracelet = 1430,
  Ganoderma = 1432,
  MinkCoat = 1434,
  MassageChair = 1435,

  Board = 1701,
  Gauze = 1702,
  Scissors = 1703,
  Medicine = 1704,
  Swaddle = 1705,
  Chicken = 1706,
  Fireworks = 1707,
  MilkPowder = 1708,
  Certificate = 1709,
  ApsaraPendant = 1710,
  DragonPendant = 1711,
  PhoenixPendant = 1712,
  NewClothes = 1713,
  Nephrite = 1714,
  Jadeite = 1715,
  Chalcedony = 1716,
  GoldOre = 1717,
  ForgedMap = 1718,
  TrueMap = 1719,
  Coat = 1720,
  Handbag = 1721,
  DragonTally = 1722,
  SnowLotus = 1723,
  TigerTally = 1724,
  GoldIngot = 1770,

  /** The recipe that comes with the food street. */
  CoconutChicken = 1832,

  ShaolinTea = 2701,
  SwordTea = 2702,
  KungFuTea = 2703,
  BirdTally = 2704,
  TortoiseTally = 2705,
  QilinTally = 2706,
  ChuManual = 2707,
  GoldGlasses = 2708,
  Tie = 2709,
  MuscleShirt = 2710,
  Wig = 2711,
  RoyalSeal = 2712,
  QinManual = 2713,

  PekingOpera = 2761,
  KunOpera = 2762,
  HenanOpera = 2763,
}

/** What the wife wears, and gives up. */
export const BELONGINGS = [Good.Coat, Good.Handbag];

export const BIRTH_TOOLS = [Good.Gauze, Good.Scissors, Good.Medicine, Good.Swaddle];

/** What the forged map is made of. */
export const JADES = [Good.Nephrite, Good.Jadeite, Good.Chalcedony];

/** What must be drunk with the Chu manual. */
export const MANUAL_TEAS = [Good.ShaolinTea, Good.SwordTea, Good.KungFuTea];

/** The hero as his brother. */
export const DISGUISE = [Good.GoldGlasses, Good.Tie, Good.MuscleShirt, Good.Wig];
