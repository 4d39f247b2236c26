/*
 * Sets up the studio where a heroine is cast, as data for the shared curtain show. CAST supplies
 * looks and movements, and the records, lines and voices are joined to it by position, so the page
 * number ties them together. The show asks for the audience, the words of an outcome and the next
 * step of the story through callbacks. The screen adds a bank of spoken lines built from the same
 * list of hopefuls.
 */
import { things } from '../../../core/pictures';
import { screen } from '../../../core/screens';
import { HERO_IN_VEST, STREAMER, VILLAGE_HEAD } from '../../../people/cast';
import type { Look } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { wave } from '../../../people/movements/basics';
import { eat } from '../../../people/movements/chores';
import { dance, fidget } from '../../../people/movements/feelings';
import { fight } from '../../../people/movements/quarrels';
import { hairBow, headband } from '../../../people/wardrobe/accessories';
import {
  dress,
  earrings,
  GREY_HAIR,
  longHair,
  pearls,
  perm,
  pumps,
  trousers,
} from '../../../people/wardrobe/basics';
import { fullBeard, ponytail, twinBuns } from '../../../people/wardrobe/hair';
import { eveningDress, jacket, sneakers } from '../../../people/wardrobe/modern';
import { fan } from '../../../people/wardrobe/things';
import { MainTaskIdEnum, TaskManager, UserManager } from '../../../rules';
import { lines, soundBank } from '../../../sound';
import { short } from '../shared/quotes';
import { CurtainShow, curtainShow } from './curtain-show';
import { HOPEFULS } from './lines';
import { YINGSHI } from './rules';
import type { CurtainSetting } from './setting';
import art from './studio.pictures';

/**
 * The place in this list is the page number. Moving an entry without its counterparts in HOPEFULS,
 * YINGSHI and VOICES would give a candidate the words, prices and voice of another.
 */
const CAST: [title: string, act: Movement, Look][] = [
  ['话痨甜妹', wave, STREAMER],
  [
    '热舞女王',
    dance,
    {
      woman: true,
      age: 'old',
      wears: [
        perm(GREY_HAIR),
        eveningDress('#e2483f', '#ffd05a'),
        pearls(),
        pumps('#ffd05a'),
        fan('#ff8fb0'),
      ],
    },
  ],
  [
    '美食仙子',
    eat,
    { woman: true, body: 'fat', wears: [twinBuns(), dress('#6cc8d8'), pumps('#f2688c')] },
  ],
  [
    '长发佳人',
    fidget,
    {
      body: 'thin',
      mood: 'shy',
      wears: [longHair(), fullBeard(), hairBow(), dress('#ffa9bf'), earrings(), pumps('#e0607e')],
    },
  ],
  [
    '冷面女侠',
    fight,
    {
      woman: true,
      mood: 'determined',
      wears: [ponytail(), headband(), trousers('#3a3a48'), jacket('#dc4438'), sneakers('#fff')],
    },
  ],
];

/** The influencer base, where the player casts the heroine of his serial. */
const STUDIO: CurtainSetting = {
  name: 'DianYingTouZi',
  bundle: 'DianYingTouZi',
  art,
  shadowTint: 0x5a2c8c,
  lift: 0.68,
  audience: () => [
    ['男主', HERO_IN_VEST],
    ['村长', VILLAGE_HEAD],
  ],
  candidates: CAST.map(([title, act, look], page) => ({
    title,
    act,
    look,
    desc: HOPEFULS[page]?.desc,
    delayRen: [3, page === 0 ? 3.6 : 3, 3, 2, 2],
    lianziPosiY: page === 0 ? [0, 254, 406, 585, 1300] : [0, 254, 461, 605, 1300],
  })),
  records: YINGSHI,
  currency: {
    name: 'gold',
    icon: things.coin,
    balance: UserManager.getCurMoney,
    take: UserManager.subMoney,
  },
  restingHeight: 41,
  delayLian: [4, 3, 3, 2, 4.5],
  isSlowMotion: true,
  reports: {
    stake: '影视投资-投资',
    video: { tag: '网红基地-AD-免费投资', name: '网红基地免费投资' },
  },
  // The index of the outcome picks the closing line, with 0 for success. A missing line becomes an
  // empty string, and the return is still shown.
  describe: (page, { index, allearnMoney }) => ({
    descStr: HOPEFULS[page]?.descLab[index] ?? '',
    moneyStr: `回报：${short(allearnMoney)}`,
  }),
  // Returning undefined tells the show that there is no notice to add and no audience to seat
  // anew.
  advanceStory() {
    TaskManager.finishIfCurrent(MainTaskIdEnum.CastHeroine);
    return undefined;
  },
};

const VOICES = ['loud-girl', 'old-woman', 'woman', 'villain', 'dry-woman'] as const;
/**
 * Merges one table of lines per hopeful into a single object for the bank. A page beyond the five
 * voices would fall back to 'woman'.
 */
const sounds = soundBank(
  Object.assign({}, ...HOPEFULS.map(({ desc }, page) => lines(VOICES[page] ?? 'woman', desc))),
);

export default screen({ build: () => curtainShow(STUDIO), script: CurtainShow, sounds });
