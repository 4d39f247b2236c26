/*
 * Builds the two sets of the level and hands the level the parts that it has to move or give lines
 * to. The dressing room comes with a puff function that hides the boyfriend while his clothes
 * change. The visit takes the finished look and the verdict, and the verdict alone decides how the
 * four people behave. The girlfriend's look is shared by both sets, so she arrives in the same
 * clothes, and what the boyfriend wears is passed in by the caller.
 */
import { tween } from '../../../../engine';
import type { Look } from '../../../../people/look';
import { foldArms } from '../../../../people/movements/basics';
import { cheer, clap, shiver, sigh } from '../../../../people/movements/feelings';
import { strike } from '../../../../people/movements/quarrels';
import { person } from '../../../../people/person';
import { glasses, hairBow } from '../../../../people/wardrobe/accessories';
import {
  GREY_HAIR,
  pearls,
  perm,
  pumps,
  shoes,
  skirt,
  trousers,
} from '../../../../people/wardrobe/basics';
import { balding, bob, moustache } from '../../../../people/wardrobe/hair';
import { jacket, jumper } from '../../../../people/wardrobe/modern';
import { broom } from '../../../../people/wardrobe/things';
import { hearts } from '../../../../props/effects/signs';
import { sweat } from '../../../../props/effects/water';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { JUST_OUT_OF_BED, RED_ENVELOPES } from './outfit';
import art from './pictures';

const GIRLFRIEND: Look = {
  woman: true,
  wears: [
    bob('#7a4e42'),
    hairBow('#ee3a34'),
    jumper('#fff3e0', '#ee3a34'),
    skirt('#c8303a'),
    pumps('#c8303a'),
  ],
};
const HER_MOTHER: Look = {
  woman: true,
  body: 'fat',
  wears: [perm(), jacket('#9a3a78', '#ffd86a'), trousers('#4a3c50'), shoes(), pearls()],
};
const HER_FATHER: Look = {
  age: 'old',
  wears: [
    balding(GREY_HAIR),
    moustache(GREY_HAIR),
    glasses(),
    jumper('#6a8a6a'),
    trousers('#55505c'),
    shoes(),
  ],
};

/**
 * He is drawn at scale 1.75 and she at 1.2, which makes him, the one being dressed, the larger
 * figure.
 */
export function dressingRoom() {
  const set = sceneSet('dressing', art.dressingRoom);
  const girl = set.stand(person('女友', GIRLFRIEND, { scale: 1.2 }), 290, 930);
  const boy = set.stand(person('男友', JUST_OUT_OF_BED, { scale: 1.75 }), 540, 1075);
  // Starts fully transparent and stays in the set for good; puff reuses this one picture for each
  // change.
  const fog = set.put(picture('雾气', art.fog, { opacity: 0 }), 540, 760, boy);

  /** Covers him for a second. */
  function puff(): void {
    // The first step resets the scale, so each call starts alike. The cloud swells and appears in
    // 0.3 seconds, holds for 0.3 and fades in 0.4, one second in all. Opacity ends at 0, ready for
    // the next call.
    tween(fog.set({ scale: 0.5 }))
      .to(0.3, { scale: 1, opacity: 255 }, 'backOut')
      .to(0.3, { scale: 1.05 })
      .to(0.4, { scale: 1.3, opacity: 0 })
      .start();
  }
  return { set, girl, boy, puff };
}

/** He stands before her parents in all that was chosen. */
export function visit(look: Look, isWelcome: boolean) {
  // People are added from the back of the room to the front: girlfriend and father at about y 830,
  // then the couple's judge and the suitor at about 1190, and last the dinner at 1290.
  const set = sceneSet('visit', art.parentsHome);
  const girl = set.stand(person('女友', GIRLFRIEND, { scale: 1 }), 440, 836);
  const father = set.stand(person('岳父', HER_FATHER, { scale: 1 }), 585, 830);
  const boy = set.stand(person('男友', look, { scale: 1.35 }), 358, 1195);
  const mother = set.stand(person('丈母娘', HER_MOTHER, { scale: 1.3 }), 690, 1190).face('left');
  set.put(picture('年夜饭', art.dinner), 500, 1290);
  if (isWelcome) {
    // The envelopes are added here and not in the look, so the outfit that the player chose stays
    // as it was handed in.
    boy.wear(RED_ENVELOPES).loop(cheer);
    hearts(girl.mood('love').loop(clap), { lasting: true });
    father.mood('laughing').loop(clap);
  } else {
    sweat(boy.mood('scared').loop(shiver), { lasting: true });
    girl.mood('sad').loop(sigh);
    father.mood('shocked').loop(foldArms);
    // Her broom belongs to the refusal alone. On a welcome she gets no loop here and simply speaks
    // her line.
    mother.hold(broom()).loop(strike);
  }
  // The mother is returned because the level needs her as the speaker of the closing line.
  return { set, mother };
}
