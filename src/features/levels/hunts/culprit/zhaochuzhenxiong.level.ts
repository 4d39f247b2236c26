import type { Script } from '../../../../engine';
import { fadeIn } from '../../../../kit/visibility';
import { dialogue, soundBank } from '../../../../sound';
import { unasked } from '../../../../ui/popup';
import { LayeredHunt, level, textHints } from '../shared';
import { before } from './before';
import { crimeScene, policeCall } from './crime-scene';
import {
  ANSWERS,
  BEFORE,
  CALL,
  DENIAL,
  HIS_STORY,
  INJUSTICE,
  JUSTICE,
  PROOF,
  QUESTION,
  TIPS,
  TITLES,
} from './lines';
import { culpritChoice, station } from './verdict';

const CLOSING_SECONDS = 6;

/** 找出真凶: a wife is struck down at home. Was it really the courier? */
class ZhaoChuZhenXiong extends LayeredHunt {
  readonly hints = textHints(TIPS, ANSWERS);
  readonly titles = TITLES;
  override endSeconds = CLOSING_SECONDS;

  readonly #before = before(this);
  readonly #crime = crimeScene(this);
  readonly #chooseLayer = culpritChoice((suspect) =>
    this.run(suspect === 'laogong' ? this.#blameHusband() : this.#blameCourier()),
  ).set({ order: 1 });

  override *begin(): Script {
    this.refreshTitle(0);
    this.showLayer(this.#before);
    yield this.search(this.#before);
    yield 2.5;
    this.clearFinds();
    this.maskNode.active = true;
    this.voice('报警');
    yield 1;
    this.maskNode.active = false;
    this.showLayer({ set: policeCall() });
    yield this.say(CALL, { seconds: 4 });

    const { hisStory } = this.#crime;
    this.refreshTitle(1);
    this.showLayer(hisStory);
    yield this.blocking(fadeIn(hisStory.set, 1));
    yield this.search(hisStory);
    yield 2;
    // Over the husband's last excuse.
    this.scene.root.addChild(unasked(this.#chooseLayer));
  }

  override revive(): void {
    this.showLayer(this.#crime.hisStory);
    unasked(this.#chooseLayer).active = this.row.node.active = true;
  }

  *#blameHusband(): Script {
    this.#chooseLayer.active = false;
    this.clearFinds();
    yield this.say(QUESTION, { seconds: 3 });
    this.say(DENIAL);
    this.refreshTitle(2);
    yield this.search(this.#crime.proof());
    this.decide('won');
    yield 3;
    this.clearFinds();
    yield fadeIn(this.mapNode.addChild(station('laogong')), 1);
    this.say(JUSTICE, { seconds: CLOSING_SECONDS });
    this.win();
  }

  *#blameCourier(): Script {
    this.lose();
    this.#chooseLayer.active = this.row.node.active = false;
    this.showLayer({ set: station('waimai') });
    yield this.say(INJUSTICE, { seconds: CLOSING_SECONDS });
  }
}

const sounds = soundBank({
  ...dialogue(
    ['villain'],
    [...[BEFORE, HIS_STORY, PROOF].flatMap(Object.values), DENIAL, JUSTICE, INJUSTICE],
  ),
  ...dialogue(['villain'], [{ str: CALL.str }]),
});

export default level({ script: ZhaoChuZhenXiong, sounds });
