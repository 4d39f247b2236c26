// What every find-the-items map is made of.

export { hop } from '../../../../kit/motion/hop';
export { fadeAway } from '../../../../kit/visibility';
export { caption, type Line, level, line } from '../../shared';
export { type MapSet, mapSet } from '../../shared/finds/map-set';
export { ProgressBar } from '../../shared/progress-bar';
export type { CounterRule } from './counter';
export { furnishing } from './furnishing';
export { mapHints } from './hints';
export { huxiEffect, knock, popUp, rattle, stopRattling, yaohuangAnim } from './motion';
export { VERSION_1, VERSION_2, VERSION_4 } from './profiles';
export { MapProp } from './prop';
export { type ItemOf, linesOf, lockedAtFirst, type MapRecord } from './record';
export { shower } from './shower';
export { type Areas, type Props, ZhaoCha } from './zhao-cha';
