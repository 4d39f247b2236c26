/*
 * Puts the trading hall together. The fields make the backdrop, the chart and the broker, and the
 * constructor then sets them in place by the backdrop's own coordinates, with the counter and the
 * tape after the broker. The screen drives the result through chart and broker.
 */
import { User } from '../../../core/save';
import type { Look } from '../../../people/look';
import { foldArms, give, shakeHead, talk, wave } from '../../../people/movements/basics';
import { call } from '../../../people/movements/chores';
import { cheer, clap, sigh } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { glasses } from '../../../people/wardrobe/accessories';
import { slickHair, trousers } from '../../../people/wardrobe/basics';
import { jacket } from '../../../people/wardrobe/modern';
import { sceneSet } from '../../../props/set';
import { picture } from '../../../ui/build';
import { AboveBubbles } from '../../../ui/speech-bubble';
import { host } from '../shared/host';
import { chart, ticker } from './chart';
import { BROKER } from './lines';
import art from './pictures';

const TRADER: Look = {
  mood: 'happy',
  wears: [slickHair(), glasses('#c8922e'), trousers('#3a3a48'), jacket('#dc4a3f')],
};

/** In the backdrop's drawing. */
const COUNTER_TOP = 454;

/**
 * Reads the saved quotes at each call. The ticker gets the function itself, so it follows new
 * prices.
 */
export const allQuotes = () => Object.values(User.getStocksData());

/** The trading hall: the chart on the wall, and the broker behind the counter with its tape. */
export class Hall {
  readonly set = sceneSet('hall', art.hall);
  readonly chart = chart();
  readonly broker = host(person('经纪人', TRADER, { scale: 1.15 }).face('left'), {
    bundle: 'zhengquanzhongxin',
    lines: BROKER,
    acting: {
      greeting: ['happy', wave],
      bought: ['laughing', give],
      owner: ['laughing', cheer],
      profit: ['love', clap],
      loss: ['worried', sigh],
      poor: ['cross', shakeHead],
      refreshed: ['determined', talk],
    },
    waiting: foldArms,
    pastime: call,
  });

  /**
   * The fields above are initialised before this body runs, so set, chart and broker are ready
   * here.
   */
  constructor() {
    const { set } = this;
    // The middle of the big panel in the backdrop: 214 + 368 / 2 and 222 + 290 / 2.
    set.put(this.chart.node, 398, 367);
    // His place lies 186 units below the counter's top, so the counter covers his lower part.
    const doll = set.put(this.broker.doll, 690, 640);
    const counter = set.put(
      picture('counter', art.counter, { anchorY: 1 }),
      500,
      COUNTER_TOP,
      doll,
    );
    // The counter's dark strip runs from 102 to 148 in its drawing, so its middle is 125 below the
    // top.
    set.put(ticker(allQuotes), 500, COUNTER_TOP + 125, counter);
    // His bubble keeps off the chart and the lists.
    set.area('noBubbles', 200, 230, 390, 300).add(AboveBubbles);
    set.area('noBubbles', 200, 600, 600, 730).add(AboveBubbles);
    set.addChild(this.broker.bubbles);
  }
}
