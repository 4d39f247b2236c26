import { HomeStage, User, WifeStage } from '../../../core/save';
import { glide } from '../../../engine';
import type { Mood } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { cry, idle, kneel, sitUp, stand, talk } from '../../../people/movements/basics';
import { cheer, fidget, hug, sigh, think } from '../../../people/movements/feelings';
import { coat } from '../../../people/wardrobe/modern';
import { smoke } from '../../../props/effects/clouds';
import { hearts } from '../../../props/effects/signs';
import { MainTaskIdEnum, TaskManager } from '../../../rules';
import type { Fixture, Parlour } from './parlour';

const FADE_SECONDS = 0.8;

interface RoomLook {
  /** The opacity of the night over the room. */
  dusk: number;
  things: Fixture[];
  /** Where the hero is, in the drawing's coordinates, and how. */
  hero: [x: number, y: number, stance: Movement, mood: Mood, habit: Movement];
  /** How the others are, if they are there. */
  wife?: Acting;
  son?: Acting;
  sonAt?: [x: number, y: number];
}

type Acting = [mood: Mood, habit: Movement];

const HAPPY_WIFE: Acting = ['happy', fidget];
const HAPPY_SON: Acting = ['laughing', cheer];
const BETWEEN_THEM: [number, number] = [510, 1046];

/** He only thinks of her: she is pale, and hardly moves. */
const MEMORY_OPACITY = 135;

const NIGHT: Fixture[] = ['nightWindow', 'moonlight', 'horse'];
const DAY: Fixture[] = ['dayWindow', 'sunlight', 'fire', 'mendedPhoto', 'hole', 'flowers', 'horse'];

const LOOKS = {
  /** The boy is home at last, and cries for his mother. */
  motherGone: {
    dusk: 60,
    things: [...NIGHT, 'emptyFrame', 'tornPhoto', 'crack', 'excavator'],
    hero: [430, 1040, kneel, 'worried', talk],
  },
  /** She has fetched him, and said where not to look. */
  searching: {
    dusk: 95,
    things: [...NIGHT, 'emptyFrame', 'crack', 'shoe'],
    hero: [440, 1090, stand, 'worried', think],
  },
  alone: {
    dusk: 95,
    things: [...NIGHT, 'mendedPhoto', 'hole', 'noodles', 'shoe'],
    hero: [560, 1050, sitUp, 'sad', sigh],
  },
  wifeFrozen: {
    dusk: 70,
    things: [...NIGHT, 'mendedPhoto', 'hole', 'fire', 'frost', 'ice', 'icicles', 'frostAir'],
    hero: [350, 1000, kneel, 'worried', fidget],
  },
  wifeWell: { dusk: 0, things: [...DAY, 'sewing'], hero: [440, 1010, stand, 'happy', idle] },
  /** After all that he has seen, the boy doesn't let go of his mother. */
  reunited: {
    dusk: 0,
    things: [...DAY, 'sewing'],
    hero: [370, 990, stand, 'happy', idle],
    wife: ['happy', hug],
    son: ['scared', hug],
    sonAt: [584, 996],
  },
  /** The boy's uncle has stamped on his excavator. */
  toyBroken: {
    dusk: 30,
    things: [...DAY, 'sewing', 'brokenToy'],
    hero: [360, 1040, kneel, 'worried', talk],
    wife: ['worried', think],
    son: ['crying', cry],
  },
  /** She freezes on the throne, and has taken her cushion along. */
  wifeRemembered: {
    dusk: 85,
    things: [...NIGHT, 'mendedPhoto', 'hole', 'brokenToy'],
    hero: [360, 1050, sitUp, 'sad', sigh],
    wife: ['sad', idle],
    son: ['sad', sigh],
  },
  /** The seal has thawed her, and the story is over. */
  allAtHome: {
    dusk: 0,
    things: [...DAY, 'sewing', 'mendedToy'],
    hero: [350, 1000, stand, 'happy', idle],
  },
} satisfies Record<string, RoomLook>;

export type LookName = keyof typeof LOOKS;

export function currentLook(): LookName {
  const [son, wife] = [User.getRoomGoodStatus(), User.getNewRoomStatus()];
  if (wife === WifeStage.Ill) return 'wifeFrozen';
  if (wife === WifeStage.Well) return son === HomeStage.SonBack ? lookOfFamily() : 'wifeWell';
  if (son === HomeStage.NewClothes) return 'motherGone';
  return TaskManager.isCurrentTask(MainTaskIdEnum.FindTrueMap) ? 'searching' : 'alone';
}

function lookOfFamily(): LookName {
  if (TaskManager.getIsLastTaskFinish()) return 'allAtHome';
  if (TaskManager.hasBegun(MainTaskIdEnum.FaceWife)) return 'wifeRemembered';
  return TaskManager.hasBegun(MainTaskIdEnum.AttackPrincesPalace) ? 'toyBroken' : 'reunited';
}

/** Who is at home. */
export function showFamily({ cryingSon, princeSon, illWife, wife }: Parlour): void {
  cryingSon.active = User.getRoomGoodStatus() === HomeStage.NewClothes;
  princeSon.active = User.getRoomGoodStatus() === HomeStage.SonBack;
  illWife.active = User.getNewRoomStatus() === WifeStage.Ill;
  wife.active = User.getNewRoomStatus() === WifeStage.Well;
}

/** Shows a look. Coming from one `before`, the light changes slowly. */
export function showLook(parlour: Parlour, name: LookName, before?: LookName): void {
  const look: RoomLook = LOOKS[name];
  const { dusk, things, hero, wife = HAPPY_WIFE, son = HAPPY_SON, sonAt = BETWEEN_THEM } = look;
  for (const [fixture, node] of Object.entries(parlour.fixtures)) {
    node.active = things.includes(fixture as Fixture);
  }
  if (before) glide(parlour.dusk, FADE_SECONDS, { opacity: dusk });
  else parlour.dusk.opacity = dusk;

  const [x, y, stance, mood, habit] = hero;
  parlour.set.stand(parlour.hero, x, y).starts(stance).loop(habit).mood(mood);
  parlour.hero.face(name === 'alone' ? 'left' : 'right');
  parlour.wife.mood(wife[0]).loop(wife[1]);
  parlour.set
    .stand(parlour.princeSon, ...sonAt)
    .mood(son[0])
    .loop(son[1]);

  const opacity = name === 'wifeRemembered' ? MEMORY_OPACITY : 255;
  if (before) glide(parlour.wife, FADE_SECONDS, { opacity });
  else parlour.wife.opacity = opacity;
  if (name === 'allAtHome') parlour.wife.wear(coat('#4a86d8'));
  if (before === 'wifeFrozen' || before === 'wifeRemembered') {
    smoke(parlour.wife, { colour: '#e8f8ff', scale: 1.6 });
    hearts(parlour.wife);
  }
}
