import { combine, type PictureSet } from './drawing';
import { thing } from './emoji';
import * as signs from './signs';
import * as ui from './ui';

/** What the whole game uses. */
export default {
  bundle: 'CommonRes',
  pictures: {
    'ui/panel': ui.panel(),
    'ui/ribbon': ui.ribbon(ui.RED),
    'ui/title-frame': ui.titleFrame(),
    'ui/button-green': ui.button(ui.GREEN),
    'ui/button-orange': ui.button(ui.ORANGE),
    'ui/button-red': ui.button(ui.RED),
    'ui/cell': ui.cell(),
    'ui/bubble': ui.bubble(),
    'ui/bubble-tail': ui.bubbleTail(),
    'ui/plate': ui.plate(),
    'ui/top-strip': ui.topStrip(),
    'ui/progress-track': ui.progressTrack(),
    'ui/progress-fill': ui.progressFill(ui.ORANGE),
    'ui/scroll-knob': ui.scrollKnob(),
    'ui/switch-on': ui.toggle(true),
    'ui/switch-off': ui.toggle(false),

    'ui/close': signs.roundButton(ui.RED, signs.SIGN.cross),
    'ui/back': signs.roundButton(ui.ORANGE, signs.SIGN.back),
    'ui/plus': signs.roundButton(ui.GREEN, signs.SIGN.plus),
    'ui/minus': signs.roundButton(ui.ORANGE, signs.SIGN.minus),
    'ui/tick': signs.tick(),
    'ui/cross': signs.cross(),
    'ui/hand': signs.hand(),
    'ui/drag-arrow': signs.dragArrow(),
    'ui/red-dot': signs.redDot(),
    'ui/video': signs.video(),
    'ui/hint': thing('light-bulb', { size: 72 }),
    'ui/clue-cover': signs.clueCover(),
    'ui/head-frame': signs.headFrame(),

    // White, to be tinted and stretched.
    'ui/white': { ...combine(4, 4, ui.box(0, 0, 4, 4, 0, '#fff')), scale: 1 },
    'ui/disc': combine(104, 104, ui.disc(52, 52, 52, '#fff')),
    'ui/shadow': signs.shadow(),
    'ui/glow': signs.light(),

    'things/coin': thing('coin', { size: 80 }),
    'things/yuanbao': signs.yuanbao(80),
    'things/brain': thing('brain', { size: 80 }),
    'things/calendar': thing('spiral-calendar', { size: 80 }),
    'things/sparkle': thing('sparkles', { size: 80 }),
    'things/banknote': thing('yen-banknote', { size: 80 }),
  },
} satisfies PictureSet;
