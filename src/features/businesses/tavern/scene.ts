/*
 * Builds the whole tavern screen and hands back the parts that change later. The storeys are
 * stacked from the ground up inside a scroll view, while the sky and the counter with its buttons
 * stay in place. Taps on the counter go to the `Controls` passed in; the storeys handle their own.
 */
import { things, ui } from '../../../core/pictures';
import { Blocker, HEIGHT, type Node } from '../../../engine';
import { FeiweiConfigs } from '../../../rules';
import { group, labelOf, OUTLINED, picture, text, textButton } from '../../../ui/build';
import { pointingHand } from '../../../ui/hand';
import { iconButton } from '../../../ui/icon-button';
import { fillPlace } from '../../../ui/place-screen';
import { scrollView } from '../../../ui/scrolling';
import house from './house.pictures';
import art from './pictures';
import { STOREY_HEIGHT, storey } from './storey';

/** Below the ground floor, and above the roof: room for the buttons and for the currency bar. */
const STREET_HEIGHT = 256;
const SKY_HEIGHT = 150;

/**
 * The screen supplies these. They are called through arrow functions, so `this` stays the controls
 * object and the method is looked up at the tap.
 */
export interface Controls {
  clickYiJianEvent(): void;
  caipuLevelClickEvent(): void;
  zhaoPinClickEvent(): void;
  btnZhiShangTiSheng(): void;
}

/** The tavern cut open, to be scrolled from the street up to its roof, and the buttons beneath it. */
export function buildTavern(root: Node, controls: Controls) {
  // Each storey places itself by its `IndustryId`, not by its position in this list. The ids have
  // to run from 0 without gaps, or the roof would not meet the top room.
  const storeys = FeiweiConfigs.map(({ IndustryId }) => storey(IndustryId));
  const eaves = storeys.length * STOREY_HEIGHT;
  // With nine storeys the eaves are at 9 * 320 = 2880, and the street, roof and sky bring the
  // height to 256 + 2880 + 300 + 150 = 3586.
  const height = STREET_HEIGHT + eaves + house.roof.height + SKY_HEIGHT;
  /** It points at the button that opens the ground floor. */
  const hand = pointingHand('手指箭头', { x: 96, y: 108, active: false });
  // Coordinates in the building start at its middle, so the content is moved down by half the
  // height and up by the street. Its zero is then the floor of the ground floor. The roof sits 2
  // lower than the eaves to leave no gap.
  const building = group('building', { width: 1000, height }, [
    group('contentNode', { y: STREET_HEIGHT - height / 2 }, [
      picture('street', house.street, { anchorY: 1 }),
      picture('roof', house.roof, { y: eaves - 2, anchorY: 0 }),
      ...storeys.map(({ node }) => node),
      hand,
    ]),
  ]);
  const view = scrollView('storeys', { width: 1000, height: HEIGHT }, [building]);

  const zongEStr = text(
    'zongEStr',
    '',
    { x: 18, width: 160, height: 40 },
    { ...OUTLINED, size: 28, color: 0xffe45c },
  );
  // The offset puts the lower edge of the counter on that of the screen. The counter is 176 high
  // and the street 256, so 80 of the street can still be seen above it.
  const buttons = picture('counter', art.counter, { y: (art.counter.height - HEIGHT) / 2 })
    .with(Blocker)
    .addChildren(
      iconButton('食谱升级', art.recipes, () => controls.caipuLevelClickEvent()).set({ x: -240 }),
      iconButton('收银员', art.cashier, () => controls.zhaoPinClickEvent()).set({ x: -120 }),
      iconButton('智商提升', things.brain, () => controls.btnZhiShangTiSheng()),
      picture('total', ui.plate, { x: 184, y: 44, width: 220, height: 44 }).addChildren(
        picture('bill', art.bill, { x: -84, scale: 0.6 }),
        zongEStr,
      ),
      textButton('一键收取', '一键收取', 'orange', () => controls.clickYiJianEvent(), {
        x: 184,
        y: -28,
        width: 226,
      }),
    );
  fillPlace(
    root,
    picture('sky', house['soft/dusk'], { width: 1000, height: HEIGHT }),
    view.node,
    buttons,
  );
  // The hand is returned switched off, and the total comes back as its label, ready to be written
  // to.
  return { storeys, view, hand, zongEStr: labelOf(zongEStr) };
}

export type TavernScene = ReturnType<typeof buildTavern>;
