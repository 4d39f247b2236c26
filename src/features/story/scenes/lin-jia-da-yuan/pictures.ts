/*
 * Draws the scene's pictures in code and exports them under the names by which they are asked for.
 * The texture keys must match the urls put together in script.ts: a clue there adds the prefix
 * texture/茬点/ to its own url. Faces are made from the family's looks with another mood where
 * needed.
 */
import { combine, type Drawing, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { mansionHall, mansionLights } from '../../../../../art/halls';
import { face, posed } from '../../../../../art/people/still';
import { box, disc } from '../../../../../art/shapes';
import { BROTHER, HERO, MOTHER, SISTER, WIFE } from '../../../../people/family';
import { crouch } from '../../../../people/movements/basics';

/** Heads are shown small: they need fewer pixels. */
const small = (drawing: Drawing): Drawing => ({ ...drawing, scale: 1.1 });

const hero = small(face({ ...HERO, mood: 'hurt' }));
/**
 * One drawing serves two keys, her head in the strip and her clue.
 */
const wife = small(face({ ...WIFE, mood: 'crying' }));

/** The mother-in-law films the hero: the phone, held up to the player. */
function phone(): Drawing {
  // The parts are listed from back to front: case, screen, floor, hero, then the badges. The floor
  // is two boxes: the lower one has round corners that follow the screen, both ending at 546, and
  // the square one from 380 to 440 covers its round top corners.
  return combine(
    320,
    560,
    box(0, 0, 320, 560, 44, '#23262f'),
    box(5, 5, 310, 550, 40, '#3d4250'),
    box(14, 14, 292, 532, 32, '#f0d9ae'),
    box(14, 390, 292, 156, 32, '#b98a5a'),
    box(14, 380, 292, 60, 0, '#b98a5a'),
    `<g transform="translate(130 440) scale(1.05)">${posed({ ...HERO, mood: 'hurt' }, { stance: crouch })}</g>`,
    // The scene writes beside the dot.
    box(30, 46, 124, 44, 22, '#dc4a3f'),
    disc(52, 68, 8, '#fff'),
    place(thing('red-heart', { size: 46 }), 240, 120),
    place(thing('red-heart', { size: 34 }), 256, 72),
    place(thing('face-with-tears-of-joy', { size: 52 }), 34, 474),
    place(thing('face-with-tears-of-joy', { size: 52 }), 92, 474),
    place(thing('thumbs-down', { size: 52 }), 150, 474),
    box(112, 22, 96, 10, 5, '#23262f'),
  );
}

/**
 * The phone is drawn at 320 by 560 and placed at a width of 250, which makes it 437.5 high; hence
 * the frame of 250 by 438.
 */
export default pictures({
  hall: mansionHall(),
  eveningLights: mansionLights(),
  'texture/男主': small(face(HERO)),
  'texture/男主老婆': wife,
  'texture/丈母娘': small(face(MOTHER)),
  'texture/小舅子': small(face(BROTHER)),
  'texture/弟媳': small(face(SISTER)),
  'texture/茬点/受伤的脚': small(
    combine(
      140,
      150,
      place(thing('leg-light-skin-tone', { size: 130 }), 5, 10),
      place(thing('adhesive-bandage', { size: 64 }), 60, 62),
    ),
  ),
  'texture/茬点/丈母娘手机': small(
    combine(140, 150, place(thing('mobile-phone', { size: 130 }), 5, 10)),
  ),
  'texture/茬点/伤心的老婆': wife,
  'texture/茬点/落魄的男主': hero,
  'texture/茬点/得意的穆梅': small(face({ ...SISTER, mood: 'happy' })),
  phone: combine(250, 438, place(phone(), 0, 0, { width: 250 })),
  oldHouse: thing('derelict-house', { size: 320 }),
});
