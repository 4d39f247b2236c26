import { Mask, type Node, type Picture } from '../../../../engine';
import { breathe } from '../../../../kit/motion/breathe';
import { foldArms } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { dog } from '../../../../props/animals/dog';
import { cupboard } from '../../../../props/furniture/cabinets';
import { television } from '../../../../props/furniture/television';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { spendOn, swipeable } from '../shared';
import { BRIDE, FATHER, OWNER } from './cast';
import { Groom } from './groom';
import hall from './hall.pictures';
import { EXCUSES, type Spot } from './lines';
import art from './pictures';

const GLASSES = [430, 1262] as const;

/** What a thing seems to be, and hidden in its place what it is. */
type Sham = [look: Node, truth: Node];
const sham = (look: Picture, truth: Picture): Sham => [
  picture('look', look),
  forLater(picture('truth', truth)),
];

export function bridesHome() {
  const root = sceneSet('layerNode', hall.hall);
  const put = (pair: Sham, x: number, y: number, inFrontOf?: Node) => {
    root.put(group('thing', {}, pair), x, y, inFrontOf);
    return pair;
  };

  const car = picture('car', art.car, { y: -112 });
  const bicycle = forLater(picture('truth', art.bicycle, { y: -100 }));
  const owner = person('车主', OWNER, { x: -66, y: -134, scale: 0.52 }).loop(foldArms);
  root.put(picture('门外', hall.yard).with(Mask), 340, 450).addChildren(owner, bicycle, car);

  const cabinet = root.stand(
    cupboard('电视柜', { colour: '#b8603c', opensTo: 'right', scale: 0.85 }),
    680,
    660,
  );
  const papers = sham(art.deed, art.debt);
  cabinet.inside.put(group('papers', {}, papers)).y = 52;
  const tv = cabinet.top.put(television('电视机')).startAs('on');
  const news = sham(art.interview, art.wanted);
  tv.screen.addChildren(
    ...news,
    group('人像', { y: 19, width: 232, height: 90 }, [
      person('首富', FATHER, { y: -170, scale: 0.66 }),
    ]).with(Mask),
  );

  const father = root.stand(person('岳父', FATHER), 300, 1010);
  const bride = root.put(person('新娘本人', BRIDE), 506, 930);
  const table = root.put(picture('茶几', hall.teaTable), 360, 1150);
  const panda = picture('look', art.panda);
  breathe(panda);
  const mongrel = group('truth', {}, [
    picture('paint', art.paintPuddle, { y: -76 }),
    dog('旺财', { fur: '#e0a458' }, { y: -76, scale: 0.85 }).face('left').loop('sit'),
  ]);
  const groom = new Groom();
  root.stand(groom.node, 722, 1004);

  const shams: Partial<Record<Spot, Sham>> = {
    腿: put(sham(art.longLegs, art.stilts), 506, 954, bride),
    电视: news,
    金条: put(sham(art.gold, art.brick), 290, 1090, table),
    名画: put(sham(art.painting, art.hole), 690, 262),
    跑车: [car, bicycle],
    名牌包: put(sham(art.handbag, art.sack), 430, 1064, table),
    房产证: papers,
    熊猫: put([panda, forLater(mongrel)], 596, 1140),
    吊灯: put(sham(art.chandelier, art.bottles), 520, 190),
  };
  const spots: Record<Spot, Node> = {
    新娘: root.area('新娘', 430, 585, 150, 280),
    腿: root.area('腿', 430, 865, 150, 170).set(HIDDEN),
    电视: root.area('电视', 570, 365, 220, 150),
    金条: root.area('金条', 225, 1040, 130, 100),
    名画: root.area('名画', 600, 185, 185, 155),
    跑车: root.area('跑车', 220, 490, 240, 130),
    名牌包: root.area('名牌包', 370, 1000, 120, 135),
    房产证: root.area('房产证', 595, 530, 170, 125).set(HIDDEN),
    熊猫: root.area('熊猫', 525, 1050, 140, 170),
    吊灯: root.area('吊灯', 440, 130, 160, 180),
  };
  swipeable(root.area('柜门', 595, 530, 170, 125), 'RIGHT', { directvalue: 100 });

  root.put(picture('眼镜盒', art.case), GLASSES[0], GLASSES[1] - 1);
  // One pair for each spot, exactly on top of each other.
  const glasses = Object.keys(EXCUSES).map(() => picture('眼镜', art.glasses));
  root.put(group('props', { width: 190, height: 90 }, glasses), ...GLASSES);
  spendOn(glasses, Object.values(spots));
  return { root, shams, spots, cabinet, father, bride, owner, groom };
}
