/*
 * Builds the opening card as one node: the night road, a phone over it, the message on top and a
 * button to accept. It reacts to nothing itself; the button is made tappable, and what follows a
 * tap is decided elsewhere.
 */
import { ui } from '../../../../core/pictures';
import type { Node } from '../../../../engine';
import { group, OUTLINED, picture, text } from '../../../../ui/build';
import { ONCE, tappable } from '../../shared/gestures';
import backdrops from './backdrops.pictures';
import { MESSAGE } from './lines';
import art from './pictures';

/** The message that sends the reporter on her way. */
export function briefing(): Node {
  // The label is a child of the button, so its y of 5 counts from the button and it moves along
  // with it.
  const accept = picture('领取任务', ui.buttonOrange, { y: -270, width: 360 }).addChildren(
    text('lab', '领取任务', { y: 5 }, { ...OUTLINED, size: 38 }),
  );
  return group('layer0', {}, [
    picture('夜路', backdrops.road),
    picture('手机', art.phone),
    text(
      '短信',
      MESSAGE,
      { y: -35, width: 400, height: 240 },
      { size: 31, lineHeight: 52, bold: true },
    ),
    tappable(accept, ONCE),
  ]);
}
