/*
 * Holds the level's words: a narration for each clue in the street and on the roofs, the two
 * options, and the phone call. The stages show the narrations, and the sound bank is built from
 * the same records.
 */
import { narration } from '../shared';

export const IN_THE_STREET = {
  bridge: narration('两栋楼之间只有这座天桥，桥面已经裂开了！'),
  crane: narration('塔吊歪成这样，风再大一点就要倒了。'),
  window: narration('窗户里蹿出火苗，谁家出门又没关火？'),
  scooter: narration('从楼上飞线给电动车充电，插座直冒火星。'),
  boxes: narration('安全出口堆满了纸箱，连猫都挤不出来。'),
  guard: narration('楼都着了，保安还在梦里吃烧烤。'),
};

export const ON_THE_ROOF = {
  mother: narration('妈妈被困在对面楼顶，急得直想冲过来。'),
  daughter: narration('朵朵很害怕，可她记得老师教过：着火了要找谁？'),
  plank: narration('天桥只剩一块裂开的木板，谁踩谁掉。'),
  hook: narration('吊钩还在头顶晃，千万别站到它下面。'),
  smoke: narration('浓烟往上冒，要捂住口鼻，压低身子。'),
  blaze: narration('楼下已经烧成一片，楼梯走不得了。'),
  gas: narration('阳台上还有个煤气罐，越烤越烫！'),
  phone: narration('妈妈的手机掉在了这边，还有电！'),
};

/**
 * The order counts, because the level script picks who crosses by index.
 */
export const CHOICE = { btnArray: ['呼喊妈妈', '去找妈妈'] };

export const CALL = narration('“喂，119吗？幸福小区着火了，我和妈妈在楼顶！”');
