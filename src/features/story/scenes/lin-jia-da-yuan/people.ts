/*
 * Builds the figures of the scene, each from a cast and a set of clips that the scene starts by
 * name. The hero's figure also casts the mother-in-law and the brother-in-law, so the slap and the
 * cutting play inside it while the scene hides their own figures. The lengths 2.5 and 1.46 equal
 * SLAP_TIME and CUT_TIME in the scene, whose timers bring the hidden figures back, so each pair
 * must change together.
 */
import { BROTHER, HERO, MOTHER, SISTER, WIFE } from '../../../../people/family';
import { figure, type Role } from '../../../../people/figure';
import { wearing } from '../../../../people/look';
import { cry, idle, kneel, laugh, point } from '../../../../people/movements/basics';
import { film, slapDown, snip, struck } from '../../../../people/movements/quarrels';
import { bandagedFoot, rags } from '../../../../people/wardrobe/basics';

const hero = wearing({ ...HERO, mood: 'sad' }, bandagedFoot());
const kneeling: Role = { play: idle, stance: kneel };
/**
 * Built on the bandaged look, so the bandage stays under the rags. In 剪衣服 this role takes over at
 * 1, which leaves 0.46 of the clip.
 */
const inRags: Role = { ...kneeling, look: wearing(hero, rags()) };

/** The figures of the scene. Where two act together, one figure plays both. */
export const PEOPLE = {
  hero: figure(
    { hero, mother: MOTHER, brother: BROTHER },
    {
      男主蹲下呼吸: { hero: kneeling },
      男主蹲下呼吸无衣服: { hero: { ...inRags, flip: true } },
      // He turns to whoever comes for him.
      扇巴掌2: {
        length: 2.5,
        hero: [
          { ...kneeling, flip: true },
          { play: struck, flip: true, from: 0.5 },
        ],
        mother: { play: slapDown, mood: 'angry', x: -170 },
      },
      剪衣服: {
        length: 1.46,
        hero: [kneeling, { ...inRags, from: 1 }],
        brother: { play: snip, loop: true, mood: 'sly', x: 150, flip: true },
      },
    },
  ),
  wife: figure({ wife: WIFE }, { cry: { wife: { play: cry } } }),
  mother: figure(
    { mother: MOTHER },
    {
      丈母娘: { mother: { play: film } },
      小丈母娘: { mother: { play: film, mood: 'sly' } },
      point: { mother: { play: point, mood: 'angry' } },
    },
  ),
  brother: figure(
    { brother: BROTHER },
    {
      小舅子: { brother: { play: laugh } },
      小舅子拿剪刀: { brother: { play: snip, mood: 'sly' } },
    },
  ),
  sister: figure({ sister: SISTER }, { laugh: { sister: { play: laugh } } }),
};
