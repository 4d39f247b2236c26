import { User } from '../../../core/save/user';
import { Component, Fasten, type Node } from '../../../engine';
import { ChatManager, JuQingManager } from '../../../rules';
import { group } from '../../../ui/build';
import { phoneButton } from '../shared/phone-button';
import { storyBubble } from '../shared/story-bubble';

// What belongs to the second home and the ancient quarter. It is here until those are built.

/** The snow lotus. */
export const STAND_IN_WISHES = [1723];

/** The ordinal of the task after which the first pigeon comes. */
const FIRST_PIGEON = 33;

class Dovecote extends Component {
  override update(): void {
    const isDue = ChatManager.isChatTypeIncludeEventIndex(
      'XG',
      JuQingManager.getCurJuQingUnLockIndex(),
    );
    this.node.child('信鸽').active = isDue || User.getCurTaskIndex() >= FIRST_PIGEON;
  }
}

export function standIns(): Node[] {
  const pigeon = phoneButton('XG', '信鸽').with(Fasten, { right: 14, bottom: 176 });
  return [
    group('dovecote', {}, [pigeon.set({ active: false })]).with(Dovecote),
    storyBubble('DH_LinShan', ['DH_13', 'DH_14', 'DH_15']),
  ];
}
