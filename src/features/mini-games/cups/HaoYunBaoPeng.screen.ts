/*
 * Builds the node tree of the cup game and ties it to its script. Taps on balls, cups and buttons
 * go to the script, which in turn drives the booth and switches the buttons it is handed here.
 */
import { screen } from '../../../core/screens';
import { Fasten, type Node } from '../../../engine';
import { group, labelOf, OUTLINED, text, textButton } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { placeScreen } from '../../../ui/place-screen';
import { silent } from '../shared';
import { SanXianGuiDong } from './cup-game';
import { NOTE } from './lines';
import { FREE_ROUNDS } from './rules';
import { Booth } from './scene';

/**
 * Start and refill share this place, so the script shows just one of them at a time.
 */
const LEFT = { x: -146, width: 270 };
const RIGHT = { x: 146, width: 270 };

function sanXianGuiDong(): Node {
  // These callbacks name the script before it exists, which works only because they run on a later
  // tap, not while the booth is built.
  const booth = new Booth(
    (ball) => script.chooseBall(ball),
    (cup) => script.pickCup(cup),
  );
  const start = textButton('btn_start', '', 'green', () => script.onStartBtnClick(), LEFT);
  const refill = videoButton(
    'btn_ad',
    `次数x${FREE_ROUNDS.full}`,
    'blue',
    () => script.onBtnGetTimesAdClick(),
    LEFT,
  );
  const twice = videoButton('btn_twice', '二连开', 'orange', () => script.onTwiceBtnClick(), RIGHT);
  const root = placeScreen(
    'sanXianGuiDong',
    booth.set,
    group('buttons', { y: -560 }, [start, silent(refill), twice]),
    text('note', NOTE, {}, { ...OUTLINED, size: 26 }).with(Fasten, { bottom: 10 }),
  );
  // The count of rounds is written into the caption of the start button itself.
  const script = root.add(SanXianGuiDong, {
    booth,
    btn_restart: start,
    btn_ad: refill,
    leftNums: labelOf(start.child('caption')),
  });
  return root;
}

export default screen({ build: sanXianGuiDong, script: SanXianGuiDong });
