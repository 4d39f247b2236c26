/*
 * Builds the closing scene and hands it back already in motion: the cured cheer behind the
 * reporter, and the director kneels and fidgets.
 */
import { COMPLEXION } from '../../../../people/look';
import { kneel } from '../../../../people/movements/basics';
import { cheer, fidget } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { type SceneSet, sceneSet } from '../../../../props/set';
import backdrops from './backdrops.pictures';
import { CURED_DIRECTOR, INFECTED, REPORTER } from './looks';

/** Everybody has his own colour again, and the director has some explaining to do. */
export function dawn(): SceneSet {
  const set = sceneSet('胜利', backdrops.dawn, { far: [880, 0.74], near: [1260, 1.15] });
  Object.values(INFECTED).forEach((look, i) => {
    // The new complexion and mood come after the spread, since they have to override those of the
    // infected look.
    const cured = person('康复者', { ...look, complexion: COMPLEXION, mood: 'laughing' });
    // People stand 92 apart in two staggered rows: the first at (270, 990), the second at (362,
    // 870).
    set.stand(cured, 270 + i * 92, i % 2 ? 870 : 990).loop(cheer);
  });
  set.stand(person('记者', REPORTER), 380, 1290).mood('laughing').loop(cheer);
  set
    .stand(person('所长', CURED_DIRECTOR).starts(kneel), 640, 1280)
    .face('left')
    .mood('sad')
    .loop(fidget);
  return set;
}
