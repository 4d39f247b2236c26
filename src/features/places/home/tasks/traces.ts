/*
 * Lays five traces in the hut and builds the clue act that collects them. Clothes, footprints and
 * coins can be tapped where they lie, while the letter and the drug first have to be brought up as
 * close-ups from behind their visible edges. The caller gets the act to run and a tidyUp to call
 * when the task is over.
 */
import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Picture, type Script, tween } from '../../../../engine';
import { type Clue, clueAct } from '../../../../kit/clues/act';
import { STRIP_Y } from '../../../../kit/clues/tray';
import { ANodeClickScript } from '../../../../kit/tap/tap';
import { point } from '../../../../people/movements/basics';
import { think } from '../../../../people/movements/feelings';
import { effects } from '../../../../sound';
import { group, picture } from '../../../../ui/build';
import type { Hut } from '../hut';
import { CLUE_LINES } from '../hut';
import closeUps from './close-ups.pictures';
import art from './pictures';
import { BUNDLE } from './room-task';

const LINE_SECONDS = 2;

/** Strews the kidnapper's traces over the hut. Two of them have to be uncovered first. */
export function searchForTraces({ set, hero, table, bed }: Hut) {
  const stage = group('traces', {});
  const clothes = set.put(
    picture('婴儿衣服', art.babyClothes, { angle: 16, scale: 0.9 }),
    548,
    790,
    bed,
  );
  const footprints = set.put(picture('鞋印', art.footprints), 540, 1080, bed);
  const coins = set.put(picture('硬币', art.coins), 262, 982, table);
  const paperEdge = set.put(picture('抽屉', art.paperEdge), 310, 1082, table);
  const packet = set.put(picture('药包', art.packetEdge), 540, 888, bed);
  // Waits inactive at its final place, which holdUp later reads as the goal of its glide.
  const closeUp = (name: string, shown: Picture, x: number) =>
    stage.addChild(picture(name, shown, { ...set.at(x, 400), active: false }));
  const letter = closeUp('信件放大', closeUps.letter, 350);
  const drug = closeUp('晕的快放大', closeUps.drug, 668);

  function* holdUp(closeUp: Node, from: Node): Script {
    // Read before the next line moves the node to where it comes from; otherwise the goal would be
    // lost.
    const { x, y } = closeUp;
    closeUp.set({ active: true, x: from.x, y: from.y, scale: 0.2 });
    Common5.playRecipe(effects.open);
    // The glide runs on its own, so the yield of the same 0.35 seconds makes callers wait until
    // the close-up has arrived.
    glide(closeUp, 0.35, { x, y, scale: 1 }, 'quadOut');
    yield 0.35;
  }

  /** A trace stays for a moment after the tap, and then flies to the strip. */
  const clue = (name: string, icon: Picture, spot: Node, line: Clue['line']): Clue => ({
    name,
    icon,
    spot: spot.with(ANodeClickScript),
    ...(line && { line }),
    after() {
      Common5.playRecipe(effects.right);
      hero.face(spot).play(point);
      tween(spot)
        .to(0.15, { scale: 1.2 })
        .to(0.4, { x: 0, y: STRIP_Y, scale: 0.3, opacity: 0 }, 'quadIn')
        .call(() => spot.set({ active: false }))
        .start();
    },
  });

  // The spots for letter and drug are the close-ups, not the edges, so these two clues count only
  // after the uncovering below.
  const act = clueAct('zhaoXiaoHaiTask512Node', stage, {
    bundle: BUNDLE,
    hold: LINE_SECONDS,
    isTyped: false,
    speakers: [hero],
    clues: [
      clue('抽屉信件', closeUps.letter, letter, CLUE_LINES.letter),
      clue('可疑的脚印', art.footprintsOnFloor, footprints, CLUE_LINES.footprints),
      clue('婴儿衣服', art.babyClothes, clothes, CLUE_LINES.clothes),
      clue('晕的快', closeUps.drug, drug, CLUE_LINES.drug),
      clue('桌上的钢镚', art.coins, coins, CLUE_LINES.coins),
    ],
  });
  // The drawer opens fully before the letter rises from it, and stays open until tidyUp. The
  // valance below drops again as soon as the packet is up.
  act.on(paperEdge, function* () {
    yield table.drawer.open();
    yield* holdUp(letter, paperEdge);
  });
  act.on(packet, function* () {
    yield bed.valance.open();
    yield* holdUp(drug, packet);
    bed.valance.shut();
  });
  hero.loop(think);

  // The traces were put into the hut's own set, so they are destroyed one by one beside the act's
  // node. The furniture belongs to the hut and stays.
  function tidyUp(): void {
    table.drawer.shut();
    for (const node of [act.node, clothes, footprints, coins, paperEdge, packet]) node.destroy();
  }
  return { act, tidyUp };
}
