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
import street from './street.pictures';
import hospital from './ward.pictures';

/**
 * Measured inside the wheelchair group, before its scale: at 1.6 the seat is 112 units high in the
 * scene.
 */
const SEAT_HEIGHT = 70;

export function inWheelchair(scale: number) {
  const wife = person('女主', WIFE).starts(sitOn(SEAT_HEIGHT));
  // The order is the depth: she sits in front of the chair, and the wheel covers her side.
  const parts = [picture('轮椅', art.chair), wife, picture('车轮', art.wheel)];
  return { wife, wheelchair: group('坐轮椅', { scale }, parts) };
}

/** The wife in her wheelchair, the husband who wants to be rid of her, and his reason in the doorway. */
export function divorce() {
  const set = sceneSet('layer0', hospital.ward);
  const { wife, wheelchair } = inWheelchair(1.6);
  set.put(wheelchair, 346, 1140);
  const husband = set
    .put(person('男主', HUSBAND, { scale: 1.55 }), 584, 1110)
    .face('left')
    .loop(foldArms);
  const mistress = set.put(person('老三', MISTRESS, { scale: 1.2 }), 706, 826).face('left');
  const agreement = set.put(
    picture('离婚协议书', art.agreement, { angle: 8, scale: 0.86 }),
    470,
    1224,
  );
  // The paper bobs to show that it can be taken, and the area over the husband is where it has to
  // be dropped.
  dragOnto(bobbing(agreement), set.area('给男主', 480, 560, 230, 530));
  // Two rows of four, hidden until the caller activates them. Note 5, for example, lies at 370 +
  // 70 = 440 and 1206 + 62 = 1268, turned by 235 degrees.
  const notes = Array.from({ length: 8 }, (_, i) =>
    set.put(
      picture('钞票', money.note, { scale: 0.66, angle: i * 47, active: false }),
      370 + (i % 4) * 70,
      1206 + Math.floor(i / 4) * 62,
    ),
  );
  return { set, wife, husband, mistress, notes };
}

/** The wedding, and a guest whom nobody has asked. */
export function wedding() {
  // Built hidden, so the caller has to activate the set when the wedding begins.
  const set = sceneSet('layer2', street.hall).set({ active: false });
  const groom = set.put(person('新郎', GROOM, { scale: 1.55 }), 304, 1080);
  // Only the mood is replaced, in a copy, so BRIDE itself stays as it is for other scenes.
  const bride = set.put(person('新娘', { ...BRIDE, mood: 'cross' }, { scale: 1.55 }), 540, 1100);
  const beggar = set.put(person('前夫', BEGGAR, { scale: 1.5 }), 684, 1312);
  beggar.starts(kneel).face('left').loop(beg);
  set.put(picture('喜宴', street.feast, { anchorY: 0 }), 356, 1350);
  hearts(groom, { lasting: true });
  return { set, bride, beggar };
}
