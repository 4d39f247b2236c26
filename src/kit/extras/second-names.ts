/** Second names of some components, under which no scene asks for them yet. */
export {
  ChaDianListScript as ChaDianListScript2,
  ChaDianScript as ChaDianScript2,
} from '../clues/clue-strip';
export { HeadIconScipt as HeadIconScipt2 } from '../clues/extras/head-icon';
export { HeadNodeList as HeadNodeList2 } from '../clues/head-list';
export { MoveTouchScript as MoveTouchScript2 } from '../clues/silhouette-drag';
export { ANodeCheckScript as ANodeCheckScript2 } from '../drag/onto-target';
export { logPrefabScript as logPrefabScript2 } from '../log-bubble';
export { ANodeDirectionMoveScript as ANodeDirectionMoveScript2 } from '../swipe/swipe';
export { ANodeClickScript as ANodeClickScript2 } from '../tap/tap';
