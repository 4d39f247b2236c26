import type { Rig } from '../../../../engine';
import { BROTHER, HERO, MOTHER, SISTER, WIFE } from '../../../../people/family';
import { figure } from '../../../../people/figure';

/** The figures of the scene. Where two act together, one figure plays both. */
export const PEOPLE = {
  hero: figure({
    actors: { hero: HERO, mother: MOTHER, brother: BROTHER },
    clips: {
      男主蹲下呼吸: 'crouch',
      男主蹲下呼吸无衣服: { hero: { clip: 'crouch', skin: 'bare', flip: true } },
      // He turns to whoever comes for him.
      扇巴掌2: {
        length: 2.5,
        hero: { clip: 'struck', x: 30, flip: true },
        mother: { clip: 'slap', x: -175 },
      },
      剪衣服: {
        length: 1.46,
        hero: [
          { clip: 'crouch', flip: true },
          { clip: 'crouch', flip: true, skin: 'bare', from: 1 },
        ],
        brother: { clip: 'cut', x: 140, flip: true },
      },
    },
  }),
  wife: figure({ actors: { wife: WIFE } }),
  mother: figure({ actors: { mother: MOTHER }, clips: { 丈母娘: 'film', 小丈母娘: 'phone' } }),
  brother: figure({
    actors: { brother: BROTHER },
    clips: { 小舅子: 'laugh', 小舅子拿剪刀: 'scissors' },
  }),
  sister: figure({ actors: { sister: SISTER } }),
} satisfies Record<string, Rig>;
