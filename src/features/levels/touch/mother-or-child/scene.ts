import { Node, type Point } from '../../../../engine';
import { mapView } from '../../../../kit/map/map-view';
import { held } from '../../../../people/look';
import { talk } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { sweat } from '../../../../props/effects/water';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { answerPanel, PANEL_HEIGHT, surround } from '../../shared/finds/answer-panel';
import { mapSet } from '../../shared/finds/map-set';
import { swipeable } from '../shared';
import { DOCTOR, holdAside, IN_LAW, MOTHER, NURSE } from './cast';
import { ChaNode } from './lines';
import art from './pictures';
import things from './things.pictures';

const HAND = [728, 852, 110, 130] as const;

export function corridor(onTap: (point: Point) => boolean) {
  const map = mapSet('mapNode', art.corridor);
  const height = map.height - PANEL_HEIGHT;
  const mostWidth = (map.width * height) / map.height;
  const how = { onTap, mostWidth };
  const view = mapView(map, { y: PANEL_HEIGHT / 2, height }, how);
  const panel = answerPanel(Object.keys(ChaNode).length);
  const put = (name: string, look: keyof typeof things, x: number, y: number, inFrontOf?: Node) =>
    map.put(picture(name, things[look]), x, y, inFrontOf);

  const mother = person('女方妈妈', MOTHER, { scale: 1.35 }).hold(held(things.hat));
  const inLaw = person('男方妈妈', IN_LAW, { scale: 1.35 }).face('left').hold(held(things.wrap));
  map.stand(mother.loop(holdAside(1.8)), 320, 1100);
  map.stand(inLaw.loop(holdAside(0.5)), 660, 1080);
  sweat(mother, { lasting: true });
  put('婴儿车', 'pram', 596, 1222);
  const bag = put('奶粉1', 'shutBag', 636, 1150, inLaw);
  const bundle = put('包袱1', 'shutBundle', 780, 1256);
  const tin = forLater(put('奶粉2', 'tin', 636, 1152, inLaw));
  const romper = forLater(put('包袱2', 'openBundle', 780, 1256));
  const bell = put('门铃', 'bell', 730, 470);

  map.item('GaoXingBiaoQing', art.laughingFace, [560, 674, 170, 170]);
  map.item('NaiFen', things.tin, tin);
  map.item('YingErChe', things.pram, [496, 1190, 200, 130]);
  map.item('YinZhuoZi', things.braceletIcon, HAND);
  map.item('YingErYiFu', things.romper, romper);
  map.item('JiaoJiBiaoQing', art.worriedFace, [250, 690, 170, 170]);
  map.item('YunFuMao', things.hat, [146, 870, 120, 120]);
  map.putItem('XianHua', things.flowers, 206, 1196);
  map.putItem('FanHe', things.lunchBox, 316, 1196);
  map.putItem('TuJiDan', things.eggs, 440, 1250);

  swipeable(map.area('shouTouchNode', ...HAND), 'RIGHT');
  swipeable(map.area('naiFenTouchNode', 586, 1096, 100, 110), 'UP');
  swipeable(map.area('baoFuTouchNode', 705, 1190, 150, 130), 'UP');
  const nurse = person('护士', NURSE, { scale: 1.05 }).loop(talk);
  const doctor = person('医生', DOCTOR, { ...HIDDEN, scale: 1.1 }).loop(talk);

  return {
    ...{ map, view, mother, inLaw, bag, bundle, tin, romper, nurse, doctor },
    root: new Node('layerNode').addChildren(surround(), view.window, panel.node),
    slots: panel.slots,
    scene1: map.put(group('scene1', {}, [nurse, doctor]), 500, 800),
    menTouchNode: map.tapArea('menTouchNode', bell),
  };
}

export type Corridor = ReturnType<typeof corridor>;
