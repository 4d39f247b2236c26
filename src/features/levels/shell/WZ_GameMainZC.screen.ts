import { screen } from '../../../core/screens/screen';
import type { Node } from '../../../engine';
import { textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';
import { notice } from './parts';

/** Stands in the shell's place for the lost-and-found series, which has no levels yet. */
function gameMainZC(): Node {
  const root: Node = popup('GameGC', '失物招领', { width: 560, height: 380 }, [
    notice('notice', '招领处还没开门\n先去玩玩别的关卡吧', 40),
    textButton('btnBack', '返回', 'orange', () => root.destroy(), { y: -95 }),
  ]);
  return root;
}

export default screen({ build: gameMainZC });
