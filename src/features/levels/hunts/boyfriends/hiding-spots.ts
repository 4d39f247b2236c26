import { line } from '../../shared/lines';

const excuse = (str: string) => line(0, str);
const IN_THE_FRIDGE = { people: 1, line: excuse('放冰箱里，感情才能保鲜嘛。') };

/** How many hide in each place, and what she has to say for herself. Fifty in all. */
export const HIDING_SPOTS = {
  沙发上的: { people: 1, line: excuse('这是我唯一的男朋友，真的！') },
  沙发里面的: { people: 1, line: excuse('买沙发送的，不要白不要。') },
  茶几下面的: { people: 1, line: excuse('这是私教，他还差八百个俯卧撑。') },
  地毯下面的: { people: 1, line: excuse('他体温高，我拿来当地暖。') },
  地板下面的: { people: 8, line: excuse('这几位嘛……都是地下恋情。') },
  玩具熊里面的: { people: 1, line: excuse('我就说这熊怎么会点外卖！') },
  浴室里面的: { people: 5, line: excuse('修个花洒来五个人，很合理吧？') },
  马桶里面的: { people: 1, line: excuse('他说愿意为我赴汤蹈火。') },
  墙里面的: { people: 6, line: excuse('别动！这六个是承重的！') },
  窗帘后面的: { people: 5, line: excuse('他们只是我的幕后团队。') },
  窗户外面的: { people: 6, line: excuse('十八楼也有人路过，真巧啊。') },
  空调里面的: { people: 1, line: excuse('他对谁都暖，是个中央空调。') },
  冰箱里面的1: IN_THE_FRIDGE,
  冰箱里面的2: IN_THE_FRIDGE,
  冰箱里面的3: IN_THE_FRIDGE,
  冰箱里面的4: IN_THE_FRIDGE,
  手机里面的: { people: 9, line: excuse('网恋也算？我们在开晨会！') },
};

export type HidingPlace = keyof typeof HIDING_SPOTS;
export const PLACES = Object.keys(HIDING_SPOTS) as HidingPlace[];

export const headsIn = (places: readonly HidingPlace[]): number =>
  places.reduce((sum, place) => sum + HIDING_SPOTS[place].people, 0);

/** The numbers of the boyfriends who hide there. */
export function numbersIn(place: HidingPlace): number[] {
  const first = headsIn(PLACES.slice(0, PLACES.indexOf(place)));
  return Array.from({ length: HIDING_SPOTS[place].people }, (_, index) => first + index);
}
