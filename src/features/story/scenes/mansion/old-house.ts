import { ui } from '../../../../core/pictures';
import { Blocker, glide, type Script } from '../../../../engine';
import { person } from '../../../../people/person';
import { hearts } from '../../../../props/effects/signs';
import { sceneSet } from '../../../../props/set';
import { picture, text } from '../../../../ui/build';
import { showDialogStr } from '../../../../ui/typewriter';
import { ENDING } from './lines';
import { PREGNANT_WIFE, RUINED_HERO } from './looks';
import { holdHands } from './movements';
import art from './pictures';
import { snowBehindPeople } from './snow';

const NARRATION = { size: 34, lineHeight: 50, bold: true };

/** The closing card: the couple arrives at the house in which the game begins. */
export function oldHouse() {
  const set = sceneSet('layer3', art.oldHouse, { far: [1040, 1], near: [1260, 1.2] });
  set.set({ active: false, opacity: 0 }).with(Blocker);
  set.stand(picture('行李', art.suitcase, { anchorY: 0 }), 700, 1230);
  const hero = set.stand(person('男主', RUINED_HERO), 270, 1262).mood('happy');
  const wife = set.stand(person('老婆', PREGNANT_WIFE), 560, 1262).face('left').mood('shy');
  snowBehindPeople(set);
  const words = text('str', '', { width: 430, height: 220 }, NARRATION);
  set
    .addChild(picture('旁白', ui.cell, { ...set.at(500, 326), width: 500, height: 240 }))
    .addChild(words);

  /** Lies over the last act at once, and fades in when its last line has been read. */
  function* tell(): Script {
    set.active = true;
    yield 2.5;
    hero.loop(holdHands).walkUpTo(wife, 150);
    yield glide(set, 0.5, { opacity: 255 });
    wife.loop(holdHands);
    hearts(set, { ...set.at(480, 860), lasting: true, silent: true });
    yield (done) => showDialogStr(ENDING, words, done);
    yield 1;
  }

  return { node: set, tell };
}
