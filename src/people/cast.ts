/** Everybody in the story. Each has a colour and a head of his own, in both ages. */
import { BROTHER, HERO, MOTHER, SISTER, WIFE } from './family';
import { type Colour, changedInto, type Garment, type Look, type Mood, wearing } from './look';
import { boots, glasses, hairBow, headband, scarf, strawHat } from './wardrobe/accessories';
import {
  armour,
  cape,
  coronet,
  crown,
  dragonRobe,
  hairpin,
  helmet,
  phoenixCrown,
  robe,
  tunic,
} from './wardrobe/ancient';
import {
  BROWN_HAIR,
  earrings,
  GREY_HAIR,
  pumps,
  shirt,
  shoes,
  shortHair,
  shorts,
  skirt,
  slickHair,
  stockings,
  suit,
  tee,
  trousers,
  vest,
} from './wardrobe/basics';
import {
  balding,
  bob,
  coiledHair,
  crewCut,
  fullBeard,
  longBeard,
  messyHair,
  moustache,
  pigtails,
  ponytail,
  tightBun,
  topknot,
  tuft,
  twinBuns,
  warriorTail,
  wavyHair,
} from './wardrobe/hair';
import { coat, hoodie, jacket, narrowSkirt, pyjamas, sneakers } from './wardrobe/modern';
import { handbag } from './wardrobe/things';

export { BROTHER, HERO, MOTHER, SISTER, WIFE };

/** 顾嘉 since his shirt was cut up. */
export const HERO_IN_VEST = wearing(HERO, vest());

/** 林珊 before the birth, with the coat and bag that she brought from home and without; and later. */
export const WIFE_EXPECTING: Look = { ...WIFE, body: 'pregnant' };
export const WIFE_IN_COAT = wearing(WIFE_EXPECTING, coat('#4a86d8'), handbag('#c07a44'));
export const WIFE_DRESSED_UP = wearing(
  { ...WIFE, body: 'plain' },
  coat('#e2574c'),
  scarf('#fff3da'),
  hairBow(),
);

/** 顾卫, their son: when he is taken away, and when he returns. */
export const BABY: Look = { age: 'baby', wears: [tuft(), pyjamas('#ffe08a')] };
export const SON: Look = {
  age: 'child',
  wears: [shortHair('#6e4a44'), tee('#ffd04a'), shorts('#5b8cd0'), sneakers('#e2574c')],
};

/** 林霸, the father-in-law and head of the Lin family. */
export const FATHER: Look = {
  body: 'muscular',
  mood: 'smug',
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

/** 楚靓, his eldest daughter, the merchant. */
export const MERCHANT: Look = {
  woman: true,
  mood: 'smug',
  wears: [
    bob('#4c4660'),
    glasses('#c8922e'),
    jacket('#3f8fd0'),
    narrowSkirt('#44507a'),
    pumps('#44507a'),
  ],
};

/** 楚丽, his second daughter, who breaks what she touches. */
export const MERCHANTS_SISTER: Look = {
  woman: true,
  arms: 'muscular',
  legs: 'fat',
  cheeks: 'fat',
  mood: 'happy',
  complexion: '#f5c39a',
  wears: [pigtails(BROWN_HAIR), pyjamas('#e8603e', '#ffe9a8'), shoes()],
};

/** 楚瑶, his youngest, who streams her life. */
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

/** 启兰, the assistant, 厉娜's cousin. */
export const ASSISTANT: Look = {
  woman: true,
  wears: [
    tightBun(BROWN_HAIR),
    glasses(),
    suit('#8a8fa0', '#2fa27c'),
    narrowSkirt('#666b7c'),
    pumps('#4a4654'),
  ],
};

/** 铁将军, who holds the wall. */
export const IRON_GENERAL: Look = {
  body: 'muscular',
  mood: 'cross',
  wears: [
    crewCut(),
    moustache(),
    helmet('#8d94a4', '#6a54ac'),
    armour('#6a54ac', '#8d94a4'),
    trousers('#54485a'),
    boots(),
  ],
};

/** 屠万山, who holds the garden. */
export const GARDEN_GENERAL: Look = {
  body: 'fat',
  mood: 'sly',
  complexion: '#eab48c',
  wears: [
    messyHair('#8a4638'),
    fullBeard('#8a4638'),
    armour('#7a4a34', '#c89a62'),
    trousers('#54485a'),
    boots(),
  ],
};

const general = (mood: Mood, cloth: Colour, metal: Colour, ...head: Garment[]): Look => ({
  woman: true,
  mood,
  wears: [trousers('#54485a'), boots(), armour(cloth, metal), cape(cloth), ...head],
});

/** The five generals, in the colours of their tallies. */
export const GENERALS = {
  冼英: general('neutral', '#2fa89a', '#dfe9ee', warriorTail('#3f5560'), headband('#2fa89a')),
  妇好: {
    ...general('smug', '#dc4438', '#f4c65c', coiledHair('#7a3c38'), coronet(), earrings()),
    complexion: '#f5c9a2',
  },
  红玉: general('happy', '#f6f2f4', '#b8c4d8', ponytail(GREY_HAIR), hairpin('#e2483f')),
  妙真: general('tired', '#4a4e7c', '#9aa2bc', twinBuns('#464060')),
  木兰: general('determined', '#e89a2c', '#ffd76e', warriorTail(), helmet('#ffd76e')),
} satisfies Record<string, Look>;

const inWinter = (look: Look, colour: Colour, ...more: Garment[]) =>
  wearing(look, coat(colour), scarf('#ffd04a'), boots(), ...more);

/** The same people in the snow of the town. */
export const WINTER = {
  MERCHANT: inWinter(MERCHANT, '#3f8fd0', stockings('#4c4660')),
  MERCHANTS_SISTER: inWinter(MERCHANTS_SISTER, '#e8603e'),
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
  SON: changedInto(SON, topknot('#6e4a44'), robe('#ffd04a', '#e2574c'), shoes()),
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
    glasses('#c8922e'),
    hairpin('#fff'),
    robe('#3f8fd0', '#fff', '#44507a'),
    shoes(),
  ),
  MERCHANTS_SISTER: changedInto(
    MERCHANTS_SISTER,
    tunic('#e8603e', '#ffe9a8'),
    trousers('#6a5c54'),
    shoes(),
  ),
  STREAMER: changedInto(STREAMER, hairpin('#a878e8'), robe('#ffd84e', '#fff', '#a878e8'), shoes()),
} satisfies Record<string, Look>;

/** The hero and his wife as rulers. */
export const EMPEROR = wearing(ANCIENT.HERO, crown(), dragonRobe());
export const EMPRESS = wearing(ANCIENT.WIFE, phoenixCrown(), dragonRobe('#dc4438', '#ffd05a'));

/** The people of the modern chapters by their names in the chats. */
export const SPEAKERS = {
  我: HERO_IN_VEST,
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
