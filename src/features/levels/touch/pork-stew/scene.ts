import { soft } from '../../../../core/pictures';
import type { Node } from '../../../../engine';
import { person } from '../../../../people/person';
import { steam } from '../../../../props/effects/clouds';
import { fire } from '../../../../props/effects/fire';
import { door } from '../../../../props/furniture/door';
import { twinkling } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, type Place, picture } from '../../../../ui/build';
import { dragOnto, pinTo, posing, swipeable } from '../shared';
import { AUNTIE, BOSS, GRANNY, PORTER } from './guests';
import art from './pictures';

const thing = (name: keyof typeof art, place: Place = {}) => picture(name, art[name], place);

/** A farmhouse kitchen: four hungry guests behind an iron pot with nothing but water in it. */
export function kitchen() {
  const root = sceneSet('layerNode', art.kitchen);
  const pantry = root.put(door('门', { colour: '#b8804c', hinge: 'right', scale: 0.82 }), 330, 600);
  const can = pantry.inside.put(thing('罐头')).set({ y: 230 });
  pantry.inside.put(picture('搁板', art.shelf)).set({ y: 180 });
  const fungus = root.put(thing('木耳'), 720, 440);

  const porter = root.put(person('客人1', PORTER, { scale: 1.06 }), 274, 1000).loop(posing());
  const boss = root.put(person('客人2', BOSS, { scale: 1.06 }), 420, 960).loop(posing());
  const granny = root.put(person('客人3', GRANNY, { scale: 1.06 }), 574, 976).face('left');
  const auntie = root.put(person('客人4', AUNTIE, { scale: 1.06 }), 716, 1010).face('left');
  granny.loop(posing({ near: [-44, -74], far: [56, -70], nearHand: 'fist', farHand: 'fist' }));
  const noodles = root.put(thing('粉条', HIDDEN), 724, 962, auntie);
  const bandage = root.put(thing('绷带'), 724, 962, noodles);

  const vat = root.put(thing('水缸'), 744, 1240);
  const ladle = root.put(thing('水瓢'), 748, 1166, vat);
  const stone = root.put(thing('石头'), 256, 1250);
  const pork = root.put(thing('五花肉石头', HIDDEN), 256, 1250);
  const stove = root.put(thing('灶台', { anchorY: 0 }), 500, 1334);
  fire(stove, { lasting: true, silent: true, y: 14, scale: 0.55 });
  const broth = root.put(picture('锅', art.broth, { tint: 0xc4e4f0 }), 500, 1108, stove);
  const stew = root.put(group('菜', {}), 500, 1108, broth);
  steam(stew, { lasting: true, silent: true, scale: 0.6, x: 110 });
  const salt = root.put(thing('盐巴', HIDDEN), 366, 1180, stew);
  const pot = root.area('锅里', 400, 1030, 200, 110);

  const oil = pinTo(boss, 'head', thing('油光', { y: 48 }));
  twinkling(oil.addChild(picture('glow', soft.glow, { width: 90, height: 60 })), 0.8);
  const ingredients: Node[] = [
    can,
    fungus,
    noodles,
    pork,
    salt,
    oil,
    pinTo(porter, 'chest', thing('衣服', { y: 46 })),
    pinTo(granny, 'hand', thing('大葱', { y: -10 })),
    pinTo(granny, 'farHand', thing('酱油', { y: -14 })),
    pinTo(auntie, 'chest', thing('白菜', { y: 22 })),
  ];
  for (const ingredient of ingredients) dragOnto(ingredient, pot);
  dragOnto(ladle, stone);
  swipeable(bandage, 'UP');
  swipeable(root.area('开门', 240, 290, 180, 300), 'RIGHT');
  return {
    root,
    guests: [porter, boss, granny, auntie],
    pantry,
    noodles,
    stone,
    pork,
    salt,
    broth,
    stew,
  };
}
