/*
 * Holds the moves that solve the level, for its play test. Whatever uncovers a thing comes before
 * the drag that needs it.
 */
import type { Player } from '../../../../../tests/player';
import { makeMoves } from '../shared/moves.steps';

/**
 * `as const` keeps each pair a tuple of thing and target instead of a loose array of strings.
 */
const intoBowl = (...names: string[]) => names.map((name) => [name, '钵里'] as const);

/** Plays up to the fourteenth skewer; the success screen follows. */
export const fillBowl = (player: Player) =>
  makeMoves(player, [
    ['厕所门', 'left'],
    ['衣柜门', 'right'],
    ['雨伞'],
    ['电视开关'],
    ['皮球', '母鸡'],
    ['母鸡', '炉门'],
    ['剪刀', '拖把头'],
    ...intoBowl('窗帘', '西蓝花', '油漆桶', '围巾', '地毯', '灯笼', '皮衣'),
    ...intoBowl('蘑菇伞', '秋葵', '猪', '鸡蛋', '篮球', '烤鸡', '鱿鱼'),
  ]);
