/*
 * Puts the stall's screen together once and returns the parts that change later. Street, snow,
 * sign and boxes are placed in the set, while buttons, hint, currency bar and offer are laid over
 * it as siblings. Taps travel outwards through `Controls`, so nothing here touches goods or money.
 * Whoever runs the stall supplies those handlers and then works on the returned parts.
 */
import { ui } from '../../../core/pictures';
import { Blocker, HEIGHT, Node } from '../../../engine';
import { snow } from '../../../props/effects/water';
import { sceneSet } from '../../../props/set';
import { group, picture, text } from '../../../ui/build';
import { currencyBar } from '../../../ui/currency-bar';
import { handAtEdge } from '../../../ui/hand';
import { exitButton } from '../../../ui/place-screen';
import { BoxView } from './box';
import { Crew } from './crew';
import { SOURCES } from './lines';
import { quanbaoDialog, videoBadge } from './panels';
import art from './pictures';
import type { StallBox } from './stall';
import backdrops from './street.pictures';
import type { Boost } from './trade';

/** The middle of the first box in the drawing, and the distances to the next. */
const BOXES = { x: 304, y: 956, across: 196, down: 160 };

/**
 * The handlers are looked up at the moment of the tap, not while the screen is built. For
 * `handleQuanbaoDialogOK`, `false` comes from the sell-out badge and `true` from the rich man's
 * offer.
 */
export interface Controls {
  handleKuangClick(box: StallBox): void;
  handleBoostClick(boost: Boost): void;
  btnShouJiTiShengClick(): void;
  handleQuanbaoDialogOK(wholeStore: boolean): void;
  handleQuanbaoDialogCancel(): void;
}

/** The winter fair: the street at the back, the cloth in front, the videos along the lower edge. */
export function buildStall(root: Node, kuangList: readonly StallBox[], controls: Controls) {
  const set = sceneSet('street', backdrops.street, { far: [736, 0.62], near: [866, 0.8] });
  // It snows below the banner and behind the people, so that no flake lies on a word or a face.
  snow(set.put(group('air', { width: 1000, height: 300 }), 500, 490), {
    lasting: true,
    scale: 0.6,
  });
  set.stand(picture('frostSign', art.frostSign, { anchorY: 0.05 }), 408, 852);
  const crew = new Crew(set);
  const boxes = kuangList.map((box, i) => {
    const view = new BoxView(box, () => controls.handleKuangClick(box));
    // Three boxes to a row: the fifth has i = 4, so column 1 and row 1, which gives x 304 + 196 =
    // 500 and y 956 + 160 = 1116.
    set.put(view.node, BOXES.x + (i % 3) * BOXES.across, BOXES.y + Math.floor(i / 3) * BOXES.down);
    return view;
  });

  // Returns a handler instead of calling one, so that each badge keeps its own boost until it is
  // tapped.
  const buy = (boost: Boost) => () => controls.handleBoostClick(boost);
  // Kept apart from the other two badges because these have a running time to show; their keys are
  // the boost names.
  const boosts = {
    yaohe: videoBadge('btnYaohe', '吆喝', art.hawking, -250, buy('yaohe')),
    shouhuoyuan: videoBadge('btnshouhuoyuan', '售货员', art.salesperson, -146, buy('shouhuoyuan')),
    zhibo: videoBadge('btnZhubo', '带货主播', art.host, -34, buy('zhibo')),
  };
  const badges = [
    ...Object.values(boosts),
    videoBadge('售价x150%', '售价x150%', art.priceBoost, 102, () =>
      controls.btnShouJiTiShengClick(),
    ),
    videoBadge('一键售空', '一键售空', art.sellOut, 244, () =>
      controls.handleQuanbaoDialogOK(false),
    ),
  ];
  const offer = quanbaoDialog(
    () => controls.handleQuanbaoDialogOK(true),
    () => controls.handleQuanbaoDialogCancel(),
  );
  // Starts hidden, like the offer.
  const hand = handAtEdge('dianjixiaoguo', { side: 'beside', size: 0.6 }, { active: false });
  const huocangNode = new Node('huocangNode');

  root
    .set({ width: 1000, height: HEIGHT, opaque: true })
    .with(Blocker)
    .addChildren(
      set,
      group(
        'videos',
        { y: -596 },
        badges.map(({ node }) => node),
      ),
      picture('hint', ui.plate, { x: 40, y: 510, width: 490, height: 72 }).addChildren(
        text(
          'words',
          SOURCES,
          { width: 440, height: 60 },
          { size: 24, lineHeight: 29, color: 0xffe9b8 },
        ),
      ),
      hand,
      currencyBar(),
      offer,
      exitButton('exitRoom'),
      huocangNode,
    );
  // The boxes come back in the order of `kuangList`, so an index fits both lists.
  return { set, crew, boxes, boosts, offer, hand, huocangNode };
}

/**
 * Derived from the return value, so a part added there is typed here without further work.
 */
export type StallScene = ReturnType<typeof buildStall>;
