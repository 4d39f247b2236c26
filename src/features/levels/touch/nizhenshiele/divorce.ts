/** The first picture and the last. */
import { foldArms, kneel, sitOn } from '../../../../people/movements/basics';
import { beg } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import money from '../../../../props/effects/money.pictures';
import { hearts } from '../../../../props/effects/signs';
import { bobbing } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import { dragOnto } from '../shared';
import { BEGGAR, BRIDE, GROOM, HUSBAND, MISTRESS, WIFE } from './cast';
import art from './pictures';

/**
 * Has to suit the seat drawn in the wheelchair picture, since the wife's pose is raised by this
 * much.
 */
const SEAT_HEIGHT = 70;

/**
 * The wife is placed between the two pictures, with the chair behind her and the large wheel in
 * front. Both pictures are drawn about the same point on the floor, so none of the three needs an
 * offset. The scale applies to the whole group.
 */
export function inWheelchair(scale: number) {
  const wife = person('女主', WIFE).starts(sitOn(SEAT_HEIGHT));
  const parts = [picture('轮椅', art.chair), wife, picture('车轮', art.wheel)];
  return { wife, wheelchair: group('坐轮椅', { scale }, parts) };
}

/** The wife in her wheelchair, and the husband who wants to be rid of her. */
export function divorce() {
  const set = sceneSet('layer0', art.home);
  const { wife, wheelchair } = inWheelchair(1.4);
  set.put(wheelchair, 320, 1070);
  const husband = set
    .put(person('男主', HUSBAND, { scale: 1.4 }), 520, 960)
    .face('left')
    .loop(foldArms);
  // At x 1200 she stands beyond the right edge of the room, which is 1000 wide, and has to be
  // brought in to be seen.
  const mistress = set.put(person('老三', MISTRESS, { scale: 1.3 }), 1200, 990).face('left');
  const agreement = set.put(picture('离婚协议书', art.agreement, { angle: 8 }), 480, 1180);
  // The paper's one target is a tall area that covers the husband, so it need not be dropped
  // exactly on his hands.
  dragOnto(bobbing(agreement), [set.area('给男主', 420, 470, 230, 500)]);
  // Eight notes in two rows of four, inactive until the caller turns them on. Note 5 lies in
  // column 1 of the second row, at 290 + 96 = 386 and 1130 + 90 = 1220, turned by 235 degrees.
  const notes = Array.from({ length: 8 }, (_, i) =>
    set.put(
      picture('钞票', money.note, { scale: 0.8, angle: i * 47, active: false }),
      290 + (i % 4) * 96,
      1130 + Math.floor(i / 4) * 90,
    ),
  );
  return { set, wife, husband, mistress, notes };
}

/** The wedding, and a guest whom nobody has asked. */
export function wedding() {
  // Created inactive, so that it can exist beside the first picture; the caller has to activate
  // it.
  const set = sceneSet('layer2', art.hall).set({ active: false });
  const groom = set.put(person('新郎', GROOM, { scale: 1.5 }), 306, 930);
  // The mood is set on a copy, so BRIDE keeps its own for other scenes.
  const bride = set.put(person('新娘', { ...BRIDE, mood: 'cross' }, { scale: 1.5 }), 490, 1110);
  const beggar = set.put(person('前夫', BEGGAR, { scale: 1.45 }), 696, 1290);
  // starts sets the kneeling pose first, and the begging then loops on top of it.
  beggar.starts(kneel).face('left').loop(beg);
  hearts(groom, { lasting: true });
  return { set, bride, beggar };
}
