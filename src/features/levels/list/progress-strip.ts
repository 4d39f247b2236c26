/*
 * Draws a strip of money milestones above a progress bar and keeps both in step with the number of
 * cleared levels. progressStrip builds the nodes and hands the bar, the count label and the plates
 * to the component, which redraws them on load and again on each updateLevel event. Plates and
 * MILESTONES are matched by index, so both must keep the same order.
 */
import { Common5 } from '../../../core/common5';
import { kpd_Event } from '../../../core/events/event-enum';
import { EventMgr } from '../../../core/events/event-mgr';
import { soft, things, ui } from '../../../core/pictures';
import { Component, type Label, type Node, Sprite } from '../../../engine';
import { LevelProgress, MILESTONES } from '../../../rules';
import { group, labelOf, picture, text } from '../../../ui/build';
import { WHITE } from './level-card';
import art from './pictures';

/**
 * The bar is measured against the largest milestone, whatever order the milestones are listed in.
 */
const MOST_LEVELS = Math.max(...MILESTONES.map(({ levels }) => levels));

/** Shows how many levels of the list are cleared. */
class ProgressStrip extends Component {
  /**
   * These three have no initial value here; progressStrip passes them in, and onLoad already needs
   * them.
   */
  bar!: Sprite;
  count!: Label;
  plates!: Node[];

  override onLoad(): void {
    this.#redraw();
    // The method is passed unbound, so the component goes along as the object to call it on.
    EventMgr.onEvent_custom(kpd_Event.updateLevel, this.#redraw, this);
  }

  #redraw(): void {
    const cleared = LevelProgress.clearedCount();
    this.bar.fill = cleared / MOST_LEVELS;
    this.count.text = `已通关${cleared}关`;
    MILESTONES.forEach(({ levels }, index) => {
      // Each plate carries a lit and a grey version, and one of the two shows. Reaching the number
      // exactly lights it: with 10 cleared, a milestone of 10 is lit.
      const plate = this.plates[index] as Node;
      plate.child('发光钞票').active = cleared >= levels;
      plate.child('灰色钞票').active = cleared < levels;
    });
  }
}

function milestone({ levels, money }: (typeof MILESTONES)[number], index: number): Node {
  // Makes a new node on each call, so greying one banknote leaves the lit one in colour.
  const note = () => picture('note', things.banknote, { y: 26, width: 66, height: 66 });
  const greyNote = note();
  (greyNote.get(Sprite) as Sprite).grey = true;
  // Index 2 sits in the middle: index 0 lands at x -216 and index 4 at 216.
  return group(`panzi${index}`, { x: (index - 2) * 108, y: 22 }, [
    group('灰色钞票', {}, [picture('panziHei', art.darkPlate), greyNote]),
    group('发光钞票', {}, [
      picture('glow', soft.glow, { y: 14, width: 140, height: 120 }),
      picture('panzi', art.litPlate),
      note(),
    ]),
    text('moneyStr', Common5.getNumberChangeHanzi(money), { y: -4 }, { ...WHITE, size: 25 }),
    text('levels', `${levels}关`, { y: -34 }, { size: 24, bold: true, color: 0x96571f }),
  ]);
}

export function progressStrip(y: number): Node {
  const plates = MILESTONES.map(milestone);
  const fill = picture('bar', ui.progressFill, { width: 512, height: 24 });
  const bar = fill.get(Sprite) as Sprite;
  bar.mode = 'filled';
  const count = text('count', '', { y: 1 }, { ...WHITE, size: 24 });
  return picture('rarEdJinDuProgress', ui.panel, { y, width: 590, height: 176 })
    .addChildren(
      group('panziArray', {}, plates),
      picture('track', ui.progressTrack, { y: -48, width: 520 }).addChildren(fill, count),
    )
    .with(ProgressStrip, { bar, count: labelOf(count), plates });
}
