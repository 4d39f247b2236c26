/** Everybody in the story. Each has a colour and a head of his own, in both ages. */
import { BROTHER, HERO, MOTHER, SISTER, WIFE } from './family';
import { type Colour, changedInto, type Garment, type Look, wearing } from './look';
import { boots, glasses, goldChain, hairBow, headband, strawHat } from './wardrobe/accessories';
import {
  armour,
  cape,
  coronet,
  crown,
  dragonRobe,
  hairpin,
  helmet,
  officialHat,
  phoenixCrown,
  robe,
  tunic,
} from './wardrobe/ancient';
import {
  earrings,
  GREY_HAIR,
  pumps,
  shirt,
  shoes,
  skirt,
  slickHair,
  suit,
  trousers,
} from './wardrobe/basics';
import {
  balding,
  bob,
  coiledHair,
  crewCut,
  fullBeard,
  longBeard,
  moustache,
  ponytail,
  tightBun,
  topknot,
  twinBuns,
  warriorTail,
  wavyHair,
} from './wardrobe/hair';
import { hoodie, jacket, narrowSkirt, sneakers } from './wardrobe/modern';

export { BROTHER, HERO, MOTHER, SISTER, WIFE };

/** 林霸, the father-in-law and head of the Lin family. */
export const FATHER: Look = {
  body: 'muscular',
  mood: 'cross',
  complexion: '#f7cba8',
  wears: [
    slickHair('#a8a4ae'),
    fullBeard('#a8a4ae'),
    suit('#4a4654', '#b8323a'),
    trousers('#403c4a'),
    shoes(),
  ],
};

/** 楚峰, the village head. */
export const VILLAGE_HEAD: Look = {
  age: 'old',
  complexion: '#f5c9a2',
  wears: [balding(GREY_HAIR), longBeard(GREY_HAIR), shirt('#7c9a78'), trousers('#6a5c54'), shoes()],
};

/** 楚靓, the merchant. */
export const MERCHANT: Look = {
  body: 'fat',
  mood: 'happy',
  wears: [
    crewCut(),
    moustache(),
    glasses('#c8922e'),
    jacket('#e8873a', '#fff1d6'),
    goldChain(),
    trousers('#7a5640'),
    shoes(),
  ],
};

/** 楚丽, the merchant's sister. */
export const MERCHANTS_SISTER: Look = {
  woman: true,
  wears: [
    bob('#4c4660'),
    glasses('#d8544c'),
    jacket('#58a8dc'),
    narrowSkirt('#44507a'),
    pumps('#44507a'),
  ],
};

/** 楚瑶, who streams her life. */
export const STREAMER: Look = {
  woman: true,
  mood: 'happy',
  wears: [
    wavyHair('#f79a6a'),
    hairBow('#a878e8'),
    hoodie('#ffd84e'),
    skirt('#a878e8'),
    sneakers('#ff8fb0'),
  ],
};

const general = (cloth: Colour, metal: Colour, ...head: Garment[]): Look => ({
  woman: true,
  mood: 'determined',
  wears: [trousers('#54485a'), boots(), armour(cloth, metal), cape(cloth), ...head],
});

/** The five generals, in the colours of their tallies. */
export const GENERALS = {
  冼英: general('#2fa89a', '#dfe9ee', warriorTail('#3f5560'), headband('#2fa89a')),
  妇好: {
    ...general('#dc4438', '#f4c65c', coiledHair('#7a3c38'), coronet(), earrings()),
    complexion: '#f5c9a2',
  },
  红玉: general('#f6f2f4', '#b8c4d8', ponytail(GREY_HAIR), hairpin('#e2483f')),
  妙真: general('#4a4e7c', '#9aa2bc', twinBuns('#464060')),
  木兰: general('#e89a2c', '#ffd76e', warriorTail(), helmet('#ffd76e')),
} satisfies Record<string, Look>;

/** The same people in the ancient chapters. */
export const ANCIENT = {
  HERO: changedInto(HERO, topknot(), robe('#8ec0ec', '#fff', '#44608f'), shoes()),
  WIFE: changedInto(
    WIFE,
    coiledHair('#6e4a44'),
    hairpin('#ff8fb0'),
    robe('#ffb6c8', '#fff', '#e0607e'),
    shoes('#e0607e'),
  ),
  MOTHER: changedInto(
    MOTHER,
    tightBun('#a2584c'),
    coronet(),
    earrings('#4cc490'),
    robe('#a83a64', '#f4c65c'),
    shoes(),
  ),
  FATHER: changedInto(FATHER, crown(), dragonRobe('#4a4050', '#c8402f'), shoes()),
  BROTHER: changedInto(
    BROTHER,
    topknot('#e8b45c'),
    coronet('#b48cf0'),
    robe('#6a54ac', '#f4c24f'),
    shoes(),
  ),
  SISTER: changedInto(
    SISTER,
    coiledHair('#4a3c52'),
    earrings(),
    robe('#2fa27c', '#f0dc9a'),
    shoes(),
  ),
  VILLAGE_HEAD: changedInto(
    VILLAGE_HEAD,
    strawHat(),
    tunic('#7c9a78'),
    trousers('#6a5c54'),
    shoes(),
  ),
  MERCHANT: changedInto(
    MERCHANT,
    officialHat('#8a5638'),
    robe('#e8873a', '#fff1d6', '#8a5638'),
    shoes(),
  ),
  MERCHANTS_SISTER: changedInto(
    MERCHANTS_SISTER,
    hairpin('#fff'),
    robe('#58a8dc', '#fff', '#d8544c'),
    shoes(),
  ),
  STREAMER: changedInto(STREAMER, hairpin('#a878e8'), robe('#ffd84e', '#fff', '#a878e8'), shoes()),
} satisfies Record<string, Look>;

/** Whoever wins the throne. */
export const EMPEROR = wearing(ANCIENT.HERO, crown(), dragonRobe());
export const EMPRESS = wearing(ANCIENT.WIFE, phoenixCrown(), dragonRobe('#dc4438', '#ffd05a'));

/** Who speaks under which name in the chats of the modern chapters. */
export const SPEAKERS = {
  我: HERO,
  '林珊(老婆)': WIFE,
  '林邪(林家儿子)': BROTHER,
  '厉娜(林家媳妇)': SISTER,
  '楚峰(村长)': VILLAGE_HEAD,
  '楚靓(商人)': MERCHANT,
  '楚丽(楚靓妹妹)': MERCHANTS_SISTER,
  '楚瑶(小网红)': STREAMER,
} satisfies Record<string, Look>;

export const ANCIENT_SPEAKERS = {
  我: ANCIENT.HERO,
  '林珊(老婆)': ANCIENT.WIFE,
  '林邪(林家儿子)': ANCIENT.BROTHER,
  '林霸(林王)': ANCIENT.FATHER,
  '楚峰(村长)': ANCIENT.VILLAGE_HEAD,
  '楚靓(商人)': ANCIENT.MERCHANT,
  '楚丽(楚靓妹妹)': ANCIENT.MERCHANTS_SISTER,
  楚瑶: ANCIENT.STREAMER,
  '冼英(青龙符)': GENERALS.冼英,
  '妇好(朱雀符)': GENERALS.妇好,
  '红玉(白虎符)': GENERALS.红玉,
  '妙真(玄武符)': GENERALS.妙真,
  '木兰(麒麟符)': GENERALS.木兰,
} satisfies Record<string, Look>;

/** The look of a chat's person, by the name of the avatar; for a live doll in the dialogue box. */
export function speakerLook(name: string, ancient = false): Look {
  const [first, second]: Record<string, Look>[] = ancient
    ? [ANCIENT_SPEAKERS, SPEAKERS]
    : [SPEAKERS, ANCIENT_SPEAKERS];
  const look = first?.[name] ?? second?.[name];
  if (!look) console.error(`Nobody is called "${name}"`);
  return look ?? HERO;
}
