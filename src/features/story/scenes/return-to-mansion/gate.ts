/*
 * Stages the hero outside the railings, where there is nothing to find. Two passers-by jeer at him
 * by chance, and he turns to whoever spoke and sighs. The caller gets the finished node and the
 * generator `mock`, which has to be run for the jeering to start and has no end of its own.
 */
import { random, type Script } from '../../../../engine';
import { Speech } from '../../../../kit/clues/speech';
import { HERO_IN_VEST } from '../../../../people/cast';
import type { Look } from '../../../../people/look';
import { foldArms, laugh, point } from '../../../../people/movements/basics';
import { sigh } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { goldChain, sunglasses, sunHat } from '../../../../people/wardrobe/accessories';
import { dress, pumps, shoes, suit, trousers } from '../../../../people/wardrobe/basics';
import { crewCut, wavyHair } from '../../../../people/wardrobe/hair';
import { sceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import { BUNDLE, MOCKERY } from './lines';
import art from './pictures';

const JEER_SECONDS = { first: 1, next: 5 };

const DANDY: Look = {
  body: 'fat',
  mood: 'smug',
  wears: [
    crewCut(),
    sunglasses(),
    suit('#f4ede0', '#e2574c'),
    goldChain(),
    trousers('#f4ede0'),
    shoes(),
  ],
};
const LADY: Look = {
  woman: true,
  mood: 'disgusted',
  wears: [wavyHair('#7a4a34'), sunHat(), dress('#8a6ad0'), pumps('#fff')],
};

/** Before his time has come, the hero gets no further than the railings. */
export function gate() {
  const set = sceneSet('门外', art.door, { far: [1000, 1], near: [1270, 1.3] });
  // The door is painted with another name, which this plate covers at the same point as in the
  // first act.
  set.put(picture('门牌', art.plate), 500, 279);
  set.put(picture('栅栏', art.railings, { anchorY: 0 }), 500, 970);
  const hero = set.stand(person('男主', HERO_IN_VEST), 500, 1296).mood('determined');
  const dandy = set.stand(person('路人', DANDY), 324, 1086).loop(laugh);
  const lady = set.stand(person('路人', LADY), 688, 1086).face('left').loop(foldArms);
  const speech = new Speech([dandy, lady], { bundle: BUNDLE, isTyped: false, shrinkSeconds: 0.2 });

  function* mock(): Script {
    yield JEER_SECONDS.first;
    // The pause at the end of each round hands control back; without it the loop would never let
    // go.
    while (true) {
      // Person and words are picked as a pair, because `qiPaoPos` is the speaker's place in the
      // list given to `Speech`: 0 for the dandy, 1 for the lady. A draw of 0.3 picks him, 0.5
      // picks her, and the same one may jeer twice running.
      const [passerBy, words] = random() < 0.5 ? [dandy, MOCKERY[0]] : [lady, MOCKERY[1]];
      speech.say(words);
      passerBy.play(point);
      hero.face(passerBy).mood('sad').play(sigh);
      yield JEER_SECONDS.next;
    }
  }

  return { node: group('statusNode1', {}, [set, speech.node]), mock };
}
