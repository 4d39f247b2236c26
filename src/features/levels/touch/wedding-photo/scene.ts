/*
 * Builds the photo with its mistakes in place and ties a gesture to what the player can move or
 * touch. Things worn are pinned to a bone and follow the body, while drop areas and loose things
 * lie on the set in the backdrop's coordinates. The finished set goes into a mask, the mask onto a
 * white print and the print onto a table, which the ending uses. The level gets back the nodes
 * that its reactions change.
 */
import { ui } from '../../../../core/pictures';
import { HEIGHT, Mask } from '../../../../engine';
import { spotOn } from '../../../../kit/clues/spots';
import { held, inFarHand } from '../../../../people/look';
import { type Person, person } from '../../../../people/person';
import { phone } from '../../../../people/wardrobe/basics';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, type Place, picture } from '../../../../ui/build';
import { dragOnto, ONCE, pinTo, swipeable, tappable } from '../shared';
import { BEST_MAN, BRIDE, BRIDESMAID, GROOM } from './party';
import art from './pictures';

/** Where the couple stands, in the backdrop's drawing. */
export const PLACES = { left: [404, 756], right: [612, 756] } as const;

/** The couple under the arch, their two friends in front of the stage. */
export function weddingPhoto() {
  const set = sceneSet('layerNode', art.lawn);
  // She starts on the left and he on the right, which the last step reverses.
  const bride = set.put(person('新娘', BRIDE, { scale: 1.36 }), ...PLACES.left);
  const groom = set.put(person('新郎本人', GROOM, { scale: 1.36 }), ...PLACES.right);
  const bestMan = set.put(person('伴郎', BEST_MAN, { scale: 1.6 }), 350, 1310);
  const bridesmaid = set.put(person('伴娘', BRIDESMAID, { scale: 1.6 }), 646, 1310).face('left');
  bride.hold(inFarHand(held(art.leek)));
  bridesmaid.hold(inFarHand(phone()));

  // Also returned, so that the level can pin the right things with the same helper.
  const fix = (who: Person, bone: string, name: string, shown: keyof typeof art, place: Place) =>
    pinTo(who, bone, picture(name, art[shown], place));
  const armpitHair = fix(bride, 'chest', '腋下', 'tuft', { x: -33, y: 68, scale: 0.5, angle: -25 });
  const legHair = set.put(picture('腿', art.legHair), 406, 712, bride);
  // Hidden until the razor has been used, so the step with this tuft has to follow that one.
  const shaved = set.put(picture('腋毛', art.tuft, { scale: 1.2, ...HIDDEN }), 512, 836);
  // The groom wears the best man's corsage and, further down, the best man wears the groom's.
  const bestMansRose = fix(groom, 'chest', '伴郎胸花', 'bestManRose', { x: 18, y: 56 });
  const zip = fix(bestMan, 'chest', '裤链', 'zip', { x: 6, y: -14 });

  // Behind all that he wears.
  const body = { x: 16, y: 16, width: 100, height: 200 };
  // Made before the spots and things that overlap it, such as the zip and the razor, so that these
  // lie above it and keep their own touches.
  swipeable(spotOn(bestMan, 'chest', '伴郎的身体', body), 'UP');
  dragOnto(
    set.put(picture('花束', art.bouquet, { angle: -30 }), 746, 660),
    set.area('新娘的手', 400, 480, 150, 170),
  );
  dragOnto(fix(bridesmaid, 'head', '头纱', 'veil', { x: -30, y: 34 }), [
    // With her bun, where a veil is worn.
    spotOn(bride, 'head', '新娘的头', { y: 34, width: 170, height: 200 }),
  ]);
  dragOnto(
    fix(bestMan, 'chest', '新郎胸花', 'groomRose', { x: 20, y: 72 }),
    set.area('新郎的胸', 540, 470, 150, 170),
  );
  // The armpit area spans x 290 to 420 and y 450 to 580, so it holds the point (350, 510) from
  // which the level lets the tuft jump.
  dragOnto(
    fix(bestMan, 'chest', '剃须刀', 'razor', { x: -22, y: 22, angle: 14 }),
    set.area('腋窝', 290, 450, 130, 130),
  );
  // Pinned after the razor so that it covers the lower part of it.
  fix(bestMan, 'chest', '口袋', 'pocket', { x: -17, y: 0 });
  dragOnto(shaved, spotOn(groom, 'head', '新郎的头', { y: 20 }));
  dragOnto(
    fix(bride, 'hand', '手套', 'glove', { y: 2, scale: 0.8 }),
    set.area('新娘的腿', 350, 680, 110, 90),
  );
  // The step counts after two taps.
  tappable(spotOn(bestMan, 'head', '伴郎的脸'), { emitTimes: 2, ...ONCE });
  // The spot bears the step's name; the red picture below it is a node of its own that the level
  // hides.
  swipeable(spotOn(bestMan, 'chest', '拉拉链', { x: 8, y: -20, width: 48, height: 44 }), 'UP');
  swipeable(spotOn(bestMan, 'hand', '伴郎的手', { width: 56, height: 64 }), 'DOWN');
  swipeable(
    spotOn(bridesmaid, 'head', '伴娘的眼睛', { x: 22, y: -16, width: 84, height: 70 }),
    'RIGHT',
  );
  swipeable(spotOn(bridesmaid, 'farHand', '伴娘的手', { y: 10, width: 56, height: 70 }), 'DOWN');
  // For the last move the groom goes into this handle, and is carried with it.
  const swap = group('新郎', { width: 190, height: 420, ...HIDDEN });
  // Its centre is at 756 - 420 / 2 = 546, which puts its lower edge at the groom's feet.
  set.put(swap, PLACES.right[0], PLACES.right[1] - swap.height / 2, groom);
  // The target reaches from x 320 to 490 around the bride's place at 404. Being hidden, the handle
  // can't be dragged before the level shows it.
  dragOnto(swap, set.area('新娘的位置', 320, 300, 170, 460));

  // A mask, so that a smaller width later crops the set.
  const photo = group('照片', { width: 1000, height: HEIGHT }, [set]).with(Mask);
  // As large as the photo for now, so no white border shows during play.
  const print = picture('相纸', ui.white, { width: 1000, height: HEIGHT }).addChildren(photo);
  const flash = picture('MaskNode', ui.white, { width: 1000, height: HEIGHT, ...HIDDEN });
  const table = picture('桌面', ui.white, { width: 1000, height: HEIGHT, tint: 0xb83a44 });
  // From back to front: the print covers the table until it shrinks, and the flash covers both.
  const root = group('root', {}, [table, print, flash]);
  return {
    root,
    set,
    print,
    photo,
    flash,
    bride,
    groom,
    bestMan,
    bridesmaid,
    fix,
    armpitHair,
    legHair,
    shaved,
    bestMansRose,
    zip,
    swap,
  };
}
