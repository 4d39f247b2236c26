/*
 * Builds the dressing room and returns the nodes that the level's logic needs. Each meeting
 * becomes a party of a girl, her thought, a curtain and the visitors at its arch; each piece
 * becomes a tray item with a drop spot over its girl. The tray must exist before the dress cell
 * can be hidden and the scissors can use its moveNode, and the parties before the hole can hang on
 * the red curtain.
 */
import type { Node } from '../../../../engine';
import { ANodeCheckScript } from '../../../../kit/drag/onto-target';
import { hide } from '../../../../kit/visibility';
import { fidget } from '../../../../people/movements/feelings';
import { type Person, person } from '../../../../people/person';
import { bobbing } from '../../../../props/idling';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import { Tray } from '../shared';
import { GIRLS, MEETINGS, type Meeting, VISITORS } from './cast';
import art from './pictures';
import { PIECE_NAMES, PIECES } from './pieces';
import icons from './pieces.pictures';

/** From left to right: two of the girls stand before each other's arches. */
const STANDING: readonly Meeting[] = ['见老公', '见父母', '见闺蜜'];
const CURTAINS = { 见老公: art.redCurtain, 见闺蜜: art.blueCurtain, 见父母: art.greenCurtain };
const COLUMN_WIDTH = 200;
const FEET_Y = 1092;
/** From the floor before a girl's feet to the top of her hair: whichever part a piece is dropped on, she takes it. */
const FIGURE = { below: 40, above: 450 };
/**
 * Columns 0, 1 and 2 are centred at 300, 500 and 700.
 */
const columnX = (column: number) => 300 + column * COLUMN_WIDTH;

/** A girl, and what belongs to her meeting. */
export interface Party {
  girl: Person;
  inMind: Node;
  curtain: Node;
  visitors: Person[];
}

function party(set: SceneSet, meeting: Meeting): Party {
  // The arch follows MEETINGS and the girl follows STANDING, so a girl need not stand before her
  // own arch.
  const archX = columnX(MEETINGS.indexOf(meeting));
  const girlX = columnX(STANDING.indexOf(meeting));
  const visitors = VISITORS[meeting].map((look, i, all) => {
    const visitor = person('访客', look, { scale: all.length > 1 ? 0.66 : 0.84, active: false });
    // Two visitors stand 44 to either side of the arch's centre and face each other; one alone
    // stands on it.
    const x = archX + (i - (all.length - 1) / 2) * 88;
    return set.stand(visitor, x, 578).face(i ? 'left' : 'right');
  });
  const curtain = picture('窗帘', CURTAINS[meeting], { anchorY: 1 });
  set.put(curtain, archX, 234, visitors[0]);
  const girl = person(meeting, GIRLS[meeting], { scale: 1.18 }).loop(fidget);
  // Just the girl in the right-hand column looks left.
  set.stand(girl, girlX, FEET_Y).face(girlX > columnX(1) ? 'left' : 'right');
  const inMind = bobbing(set.put(picture('想见', art[meeting]), girlX, 596, girl), 6, 1.1);
  return { girl, inMind, curtain, visitors };
}

export function dressingRoom() {
  const set = sceneSet('bg', art.dressingRoom);
  const parties = Object.fromEntries(
    MEETINGS.map((meeting) => [meeting, party(set, meeting)]),
  ) as Record<Meeting, Party>;

  const items = PIECE_NAMES.map((name) => {
    const { below, above } = FIGURE;
    const left = columnX(STANDING.indexOf(PIECES[name].girl)) - COLUMN_WIDTH / 2;
    // The spots of one girl's pieces coincide, from y = 642 to 1132. Neighbouring columns touch
    // without overlapping, as each is 200 wide.
    const spot = set.area(`${name}位`, left, FEET_Y - above, COLUMN_WIDTH, above + below);
    return { name, picture: icons[name], spot };
  });
  const tray = new Tray(items, { missSound: '放置错误' });
  // The dress has its cell from the start, but it stays out of sight until the curtain is cut.
  hide(tray.cell('连衣裙').node);

  const { curtain } = parties.见老公;
  // A child of the curtain, so it moves along with the cloth.
  const hole = curtain.addChild(picture('破洞', art.hole, { y: -105, active: false }));
  // Fixed round x = 300, which is column 0, so it fits the red curtain as long as 见老公 comes first
  // in MEETINGS.
  const cloth = set.area('窗帘位', 230, 250, 140, 240);
  const scissors = set.put(picture('剪刀', art.scissors), 600, 310, curtain);
  scissors.add(ANodeCheckScript, { checkNode: cloth, moveNode: tray.moveNode });
  const snipping = set.put(picture('剪纸', art.scissors, { active: false }), 262, 390, curtain);

  const root = group('各系女友', {}, [set, tray.node]);
  return { root, parties, tray, hole, cloth, snipping };
}
