import { HomeStage, isReached } from '../../../../core/save';
import { glide } from '../../../../engine';
import { WIFE, WIFE_DRESSED_UP, WIFE_EXPECTING, WIFE_IN_COAT } from '../../../../people/cast';
import type { Look, Mood } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { cry, idle, sitOn, stand } from '../../../../people/movements/basics';
import { fidget, shiver, sigh, think } from '../../../../people/movements/feelings';
import type { Person } from '../../../../people/person';
import type { Fixture, Hut } from './hut';
import { holdBelly, panic, rock } from './movements';

/** By the later stages the family lives elsewhere. */
export type HutLook = Exclude<HomeStage, HomeStage.SonSwapped | HomeStage.SonBack>;

/** The first and the last look in which each thing is there. */
const SPANS: Record<Fixture, [from: HomeStage, until?: HomeStage]> = {
  rats: [HomeStage.Dirty, HomeStage.Dirty],
  rubbish: [HomeStage.Dirty, HomeStage.Dirty],
  leftovers: [HomeStage.Dirty, HomeStage.Dirty],
  fallenStool: [HomeStage.Dirty, HomeStage.Dirty],
  cobweb: [HomeStage.Dirty, HomeStage.Dirty],
  roofHole: [HomeStage.Dirty, HomeStage.Clean],
  roofSnow: [HomeStage.Dirty, HomeStage.Clean],
  puddle: [HomeStage.Dirty, HomeStage.Dirty],
  brokenWindow: [HomeStage.Dirty, HomeStage.Clean],
  windowSnow: [HomeStage.Dirty, HomeStage.Clean],
  snowdrift: [HomeStage.Dirty, HomeStage.Clean],
  bucket: [HomeStage.Clean, HomeStage.Clean],
  stool: [HomeStage.Clean],
  lamp: [HomeStage.Clean],
  shelf: [HomeStage.Clean],
  roofPatch: [HomeStage.Mended],
  boardedWindow: [HomeStage.Mended],
  fire: [HomeStage.Mended],
  supper: [HomeStage.Mended, HomeStage.WithBaby],
  curtain: [HomeStage.InLabour, HomeStage.InLabour],
  hotWater: [HomeStage.InLabour, HomeStage.InLabour],
  cradle: [HomeStage.WithBaby],
  washing: [HomeStage.WithBaby, HomeStage.BabyGone],
  luck: [HomeStage.WithBaby],
  rug: [HomeStage.WithBaby],
  photo: [HomeStage.NewClothes],
  flowers: [HomeStage.NewClothes],
};

/** A place on the floor, in the drawing's coordinates, and how one is there. */
interface Spot {
  x: number;
  y: number;
  faces: 'left' | 'right';
  stance?: Movement;
}
type Pose = [spot: Spot, mood: Mood, habit: Movement];

const BY_THE_STOVE: Spot = { x: 280, y: 950, faces: 'right' };
const BEFORE_HER: Spot = { x: 452, y: 1050, faces: 'right' };
const MIDDLE: Spot = { x: 462, y: 1126, faces: 'right' };
const BESIDE_HIM: Spot = { x: 680, y: 1134, faces: 'left' };
const ON_THE_BED: Spot = { x: 704, y: 896, faces: 'left', stance: sitOn(70) };
const AT_THE_BED: Spot = { x: 480, y: 1080, faces: 'right' };
const BY_THE_CURTAIN: Spot = { x: 340, y: 1040, faces: 'right' };

const SLIM: Look = { ...WIFE, body: 'plain' };

/** `chill` is the opacity of the cold light over the room. */
const PEOPLE: Record<HutLook, { chill: number; hero: Pose; wife: Pose; dress: Look }> = {
  [HomeStage.Dirty]: {
    chill: 105,
    hero: [BEFORE_HER, 'determined', idle],
    wife: [BY_THE_STOVE, 'scared', shiver],
    dress: WIFE_IN_COAT,
  },
  [HomeStage.Clean]: {
    chill: 65,
    hero: [MIDDLE, 'worried', think],
    wife: [BESIDE_HIM, 'worried', shiver],
    dress: WIFE_IN_COAT,
  },
  [HomeStage.Mended]: {
    chill: 0,
    hero: [MIDDLE, 'happy', idle],
    wife: [BESIDE_HIM, 'happy', idle],
    dress: WIFE_IN_COAT,
  },
  [HomeStage.CoatGiven]: {
    chill: 25,
    hero: [MIDDLE, 'sad', fidget],
    wife: [BESIDE_HIM, 'shy', shiver],
    dress: WIFE_EXPECTING,
  },
  [HomeStage.InLabour]: {
    chill: 0,
    hero: [BY_THE_CURTAIN, 'scared', panic],
    wife: [ON_THE_BED, 'hurt', holdBelly],
    dress: WIFE_EXPECTING,
  },
  [HomeStage.WithBaby]: {
    chill: 0,
    hero: [AT_THE_BED, 'love', idle],
    wife: [ON_THE_BED, 'happy', rock],
    dress: SLIM,
  },
  [HomeStage.BabyGone]: {
    chill: 70,
    hero: [BY_THE_CURTAIN, 'sad', sigh],
    wife: [ON_THE_BED, 'crying', cry],
    dress: SLIM,
  },
  [HomeStage.NewClothes]: {
    chill: 0,
    hero: [MIDDLE, 'happy', idle],
    wife: [BESIDE_HIM, 'happy', fidget],
    dress: WIFE_DRESSED_UP,
  },
};

const FADE_SECONDS = 0.8;

/** The look for a value of the save record. */
export const lookOf = (status: number): HutLook =>
  status in PEOPLE ? (status as HutLook) : HomeStage.NewClothes;

/** Shows a look. With `glides`, new things fade in, the light changes slowly and people walk. */
export function showLook(hut: Hut, look: HutLook, glides: boolean): void {
  const seconds = glides ? FADE_SECONDS : 0;
  for (const [name, [from, until = look]] of Object.entries(SPANS)) {
    const fixture = hut.fixtures[name as Fixture];
    const isThere = isReached(HomeStage, from, look) && isReached(HomeStage, look, until);
    if (glides && isThere && !fixture.active) {
      glide(fixture.set({ opacity: 0 }), seconds, { opacity: 255 });
    }
    fixture.active = isThere;
  }
  const { chill, hero, wife, dress } = PEOPLE[look];
  if (glides) glide(hut.chill, seconds, { opacity: chill });
  else hut.chill.opacity = chill;

  hut.wife.putDown().become(dress);
  hut.baby.mood('sleeping').active = false;
  if (look === HomeStage.WithBaby) hut.wife.carry(hut.baby);
  pose(hut, hut.hero, hero, glides);
  pose(hut, hut.wife, wife, glides);
}

function pose({ set }: Hut, who: Person, [spot, mood, habit]: Pose, walks: boolean): void {
  const { x, y } = set.at(spot.x, spot.y);
  who
    .starts(spot.stance ?? stand)
    .loop(habit)
    .mood(mood);
  if (walks && !spot.stance) who.walkTo(x, y)(() => who.face(spot.faces));
  else set.stand(who, spot.x, spot.y).face(spot.faces);
}
