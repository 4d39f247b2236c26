/*
 * Runs the level in which 880,000 is paid off with presents. Tapping curtain or cabinet uncovers
 * items and unlocks them, dropping the portrait on the wooden box turns that box into a far dearer
 * one, and feeding the beans to the suitor frees the rainbow. found() acts out each find, and
 * ending() turns the hall into a feast after the last. Item names come from RECORD and nodes from
 * hall(), so the three must agree.
 */
import type { Script } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { crouch, give, kneel, laugh, stand } from '../../../../people/movements/basics';
import { clap, kowtow } from '../../../../people/movements/feelings';
import { slap, struck } from '../../../../people/movements/quarrels';
import { handPrint } from '../../../../people/wardrobe/basics';
import { stink } from '../../../../props/effects/clouds';
import { impact } from '../../../../props/effects/stars';
import { dialogue, effects, soundBank } from '../../../../sound';
import {
  type Areas,
  type CounterRule,
  level,
  linesOf,
  mapHints,
  type Props,
  popUp,
  VERSION_2,
  ZhaoCha,
} from '../shared';
import { LEFT_OUT, type Name, OPENING, RECORD } from './record';
import { hall } from './scene';

/** A portrait let go within this many units of its nail was tapped, not dragged. */
const TAP_REACH = 5;
const DIGESTION_SECONDS = 1;
/** Of a grown-up's cheek over the floor. */
const FACE_HEIGHT = 250;
/** From the find to her swing, and from that to the blow. */
const SLAP_SECONDS = { swing: 2.8, blow: 0.36 };
const TIP =
  '把肖像拖到楠木盒上，凑成一套。\n窗帘后面有份大礼，点开看看。\n肖像和楠木盒，都别单独送。';

/** A would-be godson scrapes 880,000 in presents together, most of them fit for a funeral. */
class Godfather extends ZhaoCha<Name> {
  readonly profile = VERSION_2;
  readonly gameInfo = RECORD;
  /**
   * Must stay above speakers and props: fields are set in order, and both read this.stage.
   */
  readonly stage = hall();
  readonly hints = mapHints(TIP, hall, (stage, pen) => {
    hide(stage.chuangLianGuan);
    pen.omit(...LEFT_OUT);
    show(stage.chuangLianKai, stage.muDi, stage.maTong, stage.shouYi, stage.caiHongPi);
    stage.cabinet.doors.startOpen();
    pen.drag(stage.yiXiang, stage.nanMuHe);
    pen.drag(stage.baDou, stage.suitorArea);
  });
  override title = '凑齐88万认爹礼';
  override speakers = [this.stage.suitor, this.stage.elder, this.stage.lady];
  override gapSeconds = 3.4;
  override counter: CounterRule = { title: '认爹礼：', direction: -1 };

  override begin(): void {
    this.talk(...OPENING);
  }

  override areas: Areas<this> = {
    chuanLianTouchArea() {
      hide(this.stage.chuangLianGuan);
      show(this.stage.chuangLianKai);
      popUp(this.stage.muDi);
      this.sound('拉窗帘');
      this.unlock('MuDi');
    },
    guiZiTouchArea() {
      this.stage.cabinet.doors.open();
      popUp(this.stage.maTong);
      popUp(this.stage.shouYi);
      this.unlock('ZhiNengMaTong', 'ShouYi');
    },
  };

  override props: Props<this, Name> = {
    yiXiang: {
      touchArea: this.stage.nanMuHe,
      when: () => this.stage.nanMuHe.active,
      unlocks: 'LianMingGuHuiHe',
      released() {
        // x and y come first in the pattern, since the fallback for nail uses them; without a
        // recoveposi the distance is 0 and the drop counts as a tap.
        const { x, y, recoveposi: nail = { x, y } } = this.stage.yiXiang;
        // Let go 3 across and 4 down from the nail gives 5, still a tap; 6 across alone is a drag.
        const isTap = Math.hypot(x - nail.x, y - nail.y) <= TAP_REACH;
        if (isTap) this.findOnChaDian('XiaoXiang');
        return isTap;
      },
      callFunction() {
        hide(this.stage.nanMuHe);
        popUp(this.stage.guHuiHe);
        this.stage.elder.mood('shocked');
        // The box has gone into the joint one, so it may not be found for its own 15,000 as well.
        this.lock('NanMuHe');
      },
    },
    baDou: {
      touchArea: this.stage.suitorArea,
      *callFunction() {
        const { suitor, lady, caiHongPi } = this.stage;
        this.voice('放屁声');
        suitor.mood('hurt').play(crouch);
        stink(suitor, { silent: true });
        yield DIGESTION_SECONDS;
        suitor.mood('shy').play(stand);
        lady.mood('disgusted');
        popUp(caiHongPi);
        this.unlock('CaiHongPi');
      },
    },
  };

  override *found(name: Name): Script {
    const { suitor, lady } = this.stage;
    suitor.play(give);
    // Only the grave and the burial clothes earn a slap; the blow falls 2.8 + 0.36 = 3.16 seconds
    // in, inside the 3.4 of gapSeconds.
    if (name !== 'MuDi' && name !== 'ShouYi') return;
    yield SLAP_SECONDS.swing;
    lady.mood('angry').play(slap);
    this.voice('扇巴掌');
    yield SLAP_SECONDS.blow;
    suitor.wear(handPrint()).play(struck);
    impact(suitor, { silent: true, x: 0, y: FACE_HEIGHT });
  }

  override *ending(): Script {
    const { suitor, elder, lady, teaTable, gifts } = this.stage;
    // The last present is praised and answered first.
    yield this.gapSeconds;
    this.celebrate();
    hide(teaTable);
    popUp(gifts);
    elder.loop(laugh);
    lady.mood('happy').loop(clap);
    yield suitor.play(kneel);
    suitor.loop(kowtow);
  }
}

/**
 * The three voices follow the speaker numbers 0, 1 and 2 of the record, and the effect keys are
 * the words passed to sound() and voice().
 */
const sounds = soundBank({
  拉窗帘: effects.swoosh,
  放屁声: effects.fart,
  扇巴掌: effects.slap,
  ...dialogue(['man', 'old-man', 'woman'], [...OPENING, ...linesOf(RECORD)]),
});

export default level({ script: Godfather, sounds });
