/*
 * Runs the level in which a girl is groomed for her former boyfriend's party. Reactions are found
 * by the name of what was tapped or dropped; each shows its chore, notes what has been done and
 * calls improved, which opens the way for the dress once all is ready. Her figure is a state of
 * its own, moved on by the vacuum cleaner and by the coach in whichever order they come. The dress
 * leads to the ending, the mat to defeat.
 */
import { type Script, tween } from '../../../../engine';
import { fadeIn, hide, show } from '../../../../kit/visibility';
import type { Look } from '../../../../people/look';
import { foldArms, idle, lieOn } from '../../../../people/movements/basics';
import { exercise } from '../../../../people/movements/chores';
import { shiver } from '../../../../people/movements/feelings';
import { smoke } from '../../../../props/effects/clouds';
import { hearts, sleep } from '../../../../props/effects/signs';
import { splash } from '../../../../props/effects/water';
import { sparkle } from '../../../../ui/sparkle';
import { hintList, type Line, level, type Reactions, TouchLevel } from '../shared';
import { LEG_HAIR, MAKE_UP, PIMPLES, POWDERED, STOCKINGS, WIG } from './cast';
import {
  bathe,
  callCoach,
  cutOutDress,
  dismissCoach,
  dropLime,
  dropTufts,
  scrapeWall,
  sewWig,
  work,
} from './chores';
import { HINTS, SAYS } from './lines';
import art from './pictures';
import { bedsit, GIRL_SCALE, party } from './scene';
import { sounds } from './sounds';

/**
 * The order counts: refreshPeopleStates adds one to go from a figure to the next slimmer one, and
 * FIGURES is looked up by the same values.
 */
enum PeopleState {
  jupang,
  zhongpang,
  jushou,
}

/** The doll's body in each state, and how far it is stretched in width. */
const FIGURES: Record<PeopleState, [Partial<Look>, width: number]> = {
  [PeopleState.jupang]: [{ body: 'fat' }, 1.2],
  [PeopleState.zhongpang]: [{ body: 'fat', cheeks: 'plain' }, 1],
  [PeopleState.jushou]: [{ body: 'plain' }, 1],
};

/** Her former boyfriend is engaged. She has what lies about her room to outshine the bride with. */
class ChouNvNiXi extends TouchLevel {
  readonly scene = bedsit();
  readonly hints = hintList(HINTS);
  override speakers = [this.scene.girl];
  override bubbleParent = this.scene.map;
  override holdSeconds = 2;
  override shrinkSeconds = 0.2;
  override blocksAtEnd = false;

  curPeopleState = PeopleState.jupang;
  isXiZao = false;
  /** She wears the wig. */
  isGuaYeMao = false;
  isGuaTuimao = false;
  isFaceDouDou = false;
  /**
   * The knife has two jobs, and these two flags see to it that each is done once.
   */
  iscaidaoYemao = false;
  iscaidaoGuahui = false;

  /**
   * A reaction written as a generator can wait between its steps; a plain one may return a script
   * to be run, as the sewing does.
   */
  override reactions: Reactions<this> = {
    手机() {
      this.say(SAYS.aim);
    },
    花朵1() {
      show(this.scene.petals);
      splash(this.scene.tub, { colour: '#ff9ab8' });
    },
    *renwu() {
      this.hint(0);
      this.isXiZao = true;
      this.sound('泡泡');
      yield* bathe(this.scene);
      this.improved(SAYS.bath);
    },
    *菜刀(knife) {
      const { areas, renwu } = this.scene;
      // The knife accepts two areas, and checkNode tells which one it was dropped on.
      const isOnHer = knife.checkNode === areas.armpits;
      // The wall can be scraped while she is in the tub.
      if (isOnHer && !this.iscaidaoYemao && renwu.active) yield* this.shave();
      if (!isOnHer && !this.iscaidaoGuahui) {
        // Set before the first wait, so that a second drop can't start the scraping again.
        this.iscaidaoGuahui = true;
        this.voice('刀割腋毛');
        yield* scrapeWall(this.scene);
        // Started without waiting, so the knife is back while the lime is still falling.
        this.run(dropLime(this.scene));
      }
      // Reached after every drop, even one that does nothing, since the knife may still be needed
      // elsewhere.
      show(knife);
    },
    腋毛move() {
      this.sound('缝纫');
      return sewWig(this.scene);
    },
    电视遥控器() {
      return callCoach(this.scene);
    },
    教练check() {
      dismissCoach(this.scene);
      this.scene.girl.play(exercise);
      // Must come before improved, which reads the figure to decide whether the dress fits.
      this.refreshPeopleStates();
      this.hint(5);
      this.improved(SAYS.coach);
    },
    *吸尘器() {
      this.hint(1);
      this.sound('吸尘');
      this.scene.girl.mood('shocked').play(shiver);
      yield* work(this.scene, '吸尘器spine', art.vacuum, { x: 630, y: 1010 }, { x: 16, y: 0 });
      this.refreshPeopleStates();
      this.improved(SAYS.vacuum);
    },
    剪刀() {
      this.sound('剪纸');
      return cutOutDress(this.scene);
    },
    石灰move() {
      const { girl } = this.scene;
      this.isFaceDouDou = true;
      // The calls are chained on the girl, so the smoke rises from her when the change has been
      // made.
      smoke(girl.takeOff(PIMPLES).wear(MAKE_UP).become(POWDERED), { y: 270, scale: 0.6 });
      this.hint(6);
      this.improved(SAYS.makeUp);
    },
    毛线球() {
      this.isGuaTuimao = true;
      smoke(this.scene.girl.takeOff(LEG_HAIR).wear(STOCKINGS), { y: 50, scale: 0.5 });
      this.hint(4);
      this.improved(SAYS.stockings);
    },
    假发() {
      this.isGuaYeMao = true;
      // Here a place is named instead of a garment: whatever she has on her head must go before
      // the wig is put on.
      hearts(this.scene.girl.takeOff('head').wear(WIG));
      this.hint(3);
      this.improved(SAYS.wig);
    },
    *裙子move(dress) {
      // Only one of the areas ready and unready is open at a time. On the unready one she refuses,
      // and the dress is put back for another try.
      if (dress.checkNode === this.scene.areas.ready) return yield* this.ending();
      this.say(SAYS.tooSoon);
      this.putBack(dress);
    },
    *瑜伽垫卷() {
      const { girl, renwu, mat, smell } = this.scene;
      // The loss is declared before the scene of her falling asleep, which then plays out.
      this.lose(2);
      show(mat);
      smell.stop();
      // Lying, she would reach under the sewing table.
      tween(renwu.set({ order: -1 }))
        .by(0.5, { x: 50, y: -50, scale: -0.12 })
        .start();
      this.say(SAYS.mat);
      yield girl.loop(idle).mood('tired').play(lieOn(20));
      sleep(girl.mood('sleeping'), { lasting: true, silent: true });
    },
  };

  override begin(): void {
    // GIRL holds no stretch in width, so the first figure must be applied before play starts.
    this.showFigure();
    this.voice('手机提示音');
  }

  /** After the last improvement the dress fits, and the mat has lost its charm. */
  improved(line: Line): void {
    const { areas, renwu } = this.scene;
    this.say(line);
    sparkle(renwu);
    // Shaving needs no flag here, because the wig is sewn from the hair it yields. With the four
    // flags and two slimming steps, the last improvement may be any of them.
    const isGroomed = this.isXiZao && this.isGuaYeMao && this.isGuaTuimao && this.isFaceDouDou;
    if (!isGroomed || this.curPeopleState !== PeopleState.jushou) return;
    // Closing the yoga area as well means that the mat can't lose the game any more.
    hide(areas.unready, areas.yoga);
    show(areas.ready);
  }

  refreshPeopleStates(): void {
    const { girl, tufts } = this.scene;
    // Two steps lead from 0 to 2; the minimum keeps a further call from running past the end of
    // FIGURES.
    this.curPeopleState = Math.min(this.curPeopleState + 1, PeopleState.jushou);
    if (this.curPeopleState === PeopleState.jushou) hide(tufts[0]);
    smoke(girl, { y: 130, scale: 0.7 });
    this.showFigure();
  }

  showFigure(): void {
    const [look, width] = FIGURES[this.curPeopleState];
    // Only the width is stretched: the first figure gets 1.2 times GIRL_SCALE across and keeps its
    // height.
    this.scene.girl.become(look).scaleX = GIRL_SCALE * width;
  }

  *shave(): Script {
    const { scene } = this;
    // Set before the work begins, so a second drop in the meantime finds it done.
    this.iscaidaoYemao = true;
    this.voice('刀割腋毛');
    scene.girl.mood('scared');
    yield* work(scene, '菜刀腋毛spine', art.knife, { x: 620, y: 910 }, { x: 0, y: -30 });
    // Not waited for: she speaks while the tufts are still flying to their pile.
    this.run(dropTufts(scene));
    scene.girl.loop(idle);
    this.say(SAYS.shaved);
    this.hint(2);
  }

  override *ending(): Script {
    // The party is built only now, and its people speak in place of the girl, so their lines name
    // the speaker.
    const { set, beauty, ex } = party();
    this.win(7);
    this.hint(7);
    this.hush();
    this.sound('喝彩');
    this.scene.map.addChild(set.set({ order: -1 }));
    hide(this.scene.renwu);
    fadeIn(set, 0.4);
    hearts(ex, { lasting: true, silent: true });
    this.say(SAYS.triumph, { by: beauty });
    // Leaves her first line four seconds before the former boyfriend breaks down and she answers
    // him.
    yield 4;
    beauty.loop(foldArms).face('left');
    ex.mood('crying');
    this.say(SAYS.tooLate, { by: beauty });
  }
}

export default level({ script: ChouNvNiXi, sounds });
