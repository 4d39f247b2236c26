/** The areas whose goods the dealer orders, in the order of the story. */
export const DEALER_AREAS = [
  '长白山脉',
  '垃圾桶',
  '顾氏快递',
  '顾氏水产',
  '冰雪世界',
  '顾氏环卫',
  '顾氏水产2',
  '秦氏部落',
  '御花园',
  '顾氏环卫2',
  '长白山脉2',
  '秦王陵',
  '御花园2',
  '佳丽宫',
  '秦王陵2',
] as const;

export type DealerArea = (typeof DEALER_AREAS)[number];

/** What a saved order may call an area, too. */
const OTHER_NAMES: Record<string, DealerArea> = {
  快递站: '顾氏快递',
  松花江畔: '顾氏水产',
  松花江畔2: '顾氏水产2',
  管道疏通: '顾氏环卫',
  管道疏通2: '顾氏环卫2',
};

export function areaNamed(name: string): DealerArea | undefined {
  return DEALER_AREAS.find((area) => area === (OTHER_NAMES[name] ?? name));
}
