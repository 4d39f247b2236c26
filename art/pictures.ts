import { combine, type PictureSet } from './drawing';
import { thing } from './emoji';
import { box, disc } from './shapes';
import * as signs from './signs';
import * as ui from './ui';

/** What the whole game uses. */
export default {
  bundle: 'CommonRes',
  pictures: {
    'ui/panel': ui.panel(),
    'ui/ribbon': ui.ribbon(ui.RED),
    'ui/title-frame': ui.titleFrame(),
    'ui/button-green': ui.button(ui.BUTTONS.green),
    'ui/button-orange': ui.button(ui.BUTTONS.orange),
    'ui/button-red': ui.button(ui.BUTTONS.red),
    'ui/button-blue': ui.button(ui.BUTTONS.blue),
    'ui/cell': ui.cell(),
    'ui/bubble': ui.bubble(),
    'ui/bubble-tail': ui.bubbleTail(),
    'ui/plate': ui.plate(),
    'soft/top-strip': ui.topStrip(),
    'ui/progress-track': ui.progressTrack(),
    'ui/progress-fill': ui.progressFill(ui.ORANGE),
    'ui/scroll-knob': ui.scrollKnob(),
    'ui/switch-on': ui.toggle(true),
    'ui/switch-off': ui.toggle(false),

    'ui/close': signs.roundButton(ui.BUTTONS.red, signs.SIGN.cross),
    'ui/back': signs.roundButton(ui.BUTTONS.orange, signs.SIGN.back),
    'ui/plus': signs.roundButton(ui.BUTTONS.green, signs.SIGN.plus),
    'ui/minus': signs.roundButton(ui.BUTTONS.orange, signs.SIGN.minus),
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
    'ui/white': { ...combine(4, 4, box(0, 0, 4, 4, 0, '#fff')), scale: 1 },
    'ui/disc': { ...combine(104, 104, disc(52, 52, 52, '#fff')), scale: 1 },
    'soft/shadow': signs.shadow(),
    'soft/glow': signs.light(),

    'things/coin': thing('coin', { size: 80 }),
    'things/yuanbao': signs.yuanbao(80),
    'things/brain': thing('brain', { size: 80 }),
    'things/calendar': thing('spiral-calendar', { size: 80 }),
    'things/sparkle': thing('sparkles', { size: 80 }),
    'things/banknote': thing('yen-banknote', { size: 80 }),
  },
} satisfies PictureSet;
