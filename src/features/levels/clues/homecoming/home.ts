import { type Node, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import type { Look } from '../../../../people/look';
import { cry, foldArms, idle, wave } from '../../../../people/movements/basics';
import { cheer, clap, dance, shiver, sigh, stamp } from '../../../../people/movements/feelings';
import { type Person, person } from '../../../../people/person';
import { sunglasses } from '../../../../people/wardrobe/accessories';
import { money } from '../../../../people/wardrobe/things';
import { stink } from '../../../../props/effects/clouds';
import { moneyRain } from '../../../../props/effects/money';
import cash from '../../../../props/effects/money.pictures';
import { hearts } from '../../../../props/effects/signs';
import { bed } from '../../../../props/furniture/bed';
import { door } from '../../../../props/furniture/door';
import { table } from '../../../../props/furniture/tables';
import { television } from '../../../../props/furniture/television';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { draggingHand } from '../../../../ui/hand';
import { forLater } from '../../../../ui/pop-in';
import { spendOn } from '../../shared/gestures';
import { pile } from '../../shared/pile';
import { standing } from '../shared';
import type { Target } from './lines';
import { POOR, SON, WELL_OFF, WIFE } from './looks';
import art from './pictures';

type Box = readonly [x: number, y: number, width: number, height: number];

const MONEY = [480, 1268] as const;

/** Where a note counts, in the drawing. */
const AREAS: Record<Target, Box> = {
  床: [210, 500, 360, 160],
  墙: [400, 120, 390, 140],
  破窗: [205, 220, 190, 220],
  门: [615, 270, 175, 350],
  爸爸: [210, 680, 130, 290],
  老奶奶: [350, 680, 130, 290],
  窝窝头: [215, 1000, 240, 170],
  小女孩: [480, 1000, 130, 200],
  厕所: [660, 680, 135, 190],
  妈妈: [500, 660, 140, 300],
  报纸: [410, 290, 190, 180],
};

/** The family's one room, and what money makes of each thing in it. */
export class Home {
  readonly root = sceneSet('bg', art.hovel, { far: [940, 0.84], near: [1240, 0.96] });
  readonly father = this.root.stand(person('父亲', POOR.father), 276, 964).loop(sigh);
  readonly granny = this.root.stand(person('奶奶', POOR.granny), 416, 960).loop(shiver);
  readonly wife = this.root.stand(person('妻子', WIFE), 584, 956).loop(foldArms);
  readonly girl = this.root.stand(person('女儿', POOR.girl), 546, 1204);
  readonly son = this.root.stand(person('儿子', SON), 708, 1250).face('left').loop(wave);
  readonly targets = Object.entries(AREAS).map(([name, box]) => this.root.area(name, ...box));
  readonly improve = this.#furnish();
  readonly #notes = pile('props', cash.note, this.targets.length);

  constructor() {
    this.root.put(picture('钱箱', art.suitcase), MONEY[0], MONEY[1] - 4);
    this.root.put(this.#notes, ...MONEY);
  }

  /** Lets the notes be spent. A hand shows how, until the first is lifted. */
  openSuitcase(): void {
    const { root } = this;
    const hand = root.addChild(draggingHand('引导', root.at(...MONEY), root.at(330, 1070)));
    spendOn([...this.#notes.children], this.targets, {
      returnSeconds: 0.2,
      onLift: () => hide(hand),
    });
    this.son.loop(idle);
  }

  celebrate(): void {
    for (const who of [this.father, this.girl]) who.mood('laughing').loop(cheer);
    this.son.mood('laughing').loop(clap);
    this.wife.mood('cross').loop(stamp);
    moneyRain(this.root, { lasting: true });
  }

  /** The wife makes off with what is left. */
  *abscond(): Script {
    const { root, wife } = this;
    for (const who of [this.father, this.granny, this.girl]) who.loop(cry);
    this.son.mood('shocked').loop(shiver);
    hide(this.#notes);
    yield 2;
    const exit = root.at(700, 630);
    yield wife.runTo(exit.x, exit.y);
    wife.face('left').loop(wave);
  }

  #furnish(): Record<Target, () => void> {
    const { root, wife, girl, son } = this;
    const swap = (old: Node, fresh: Node, x: number, y: number) => {
      root.put(old, x, y);
      root.put(forLater(fresh), x, y);
      return () => {
        hide(old);
        show(fresh);
      };
    };
    const dress = (who: Person, { wears }: Look) => who.become({ wears });

    const villa = root.backdrop.addChild(picture('新墙', art.villa, { active: false, opacity: 0 }));
    const { top } = root.put(table('桌子', { colour: '#a8845c', scale: 0.84 }), 336, 1200);
    const buns = top.put(standing('冷饭', art.buns));
    const feast = top.put(forLater(standing('大餐', art.feast)));
    const bucket = standing('茅桶', art.bucket);
    stink(bucket, { lasting: true, silent: true, scale: 0.7 });
    const tv = television('电视', { scale: 0.68, y: 16 });
    const shelf = standing('电视架', art.shelf).addChildren(tv);
    const hangTelevision = swap(standing('旧报纸', art.newspaper), shelf, 506, 450);

    return {
      床: swap(
        standing('草席', art.strawBed),
        bed('新床', { quiltColour: '#f2808c', scale: 0.8 }),
        390,
        660,
      ),
      墙: () =>
        void tween(villa.set({ active: true }))
          .to(0.6, { opacity: 255 })
          .start(),
      破窗: swap(picture('旧窗', art.brokenWindow), picture('新窗', art.newWindow), 300, 330),
      门: swap(
        standing('旧门', art.brokenDoor),
        door('新门', { colour: '#c8483c', scale: 0.86 }),
        702,
        622,
      ),
      爸爸: () => dress(this.father, WELL_OFF.father).loop(foldArms),
      老奶奶: () => dress(this.granny, WELL_OFF.granny).loop(dance),
      窝窝头: () => {
        hide(buns);
        show(feast);
      },
      小女孩: () => {
        dress(girl, WELL_OFF.girl).loop(cheer);
        hearts(son);
      },
      厕所: swap(bucket, standing('马桶', art.toilet), 722, 850),
      妈妈: () => wife.wear(sunglasses()).hold(money()),
      报纸: () => {
        hangTelevision();
        tv.play('on');
      },
    };
  }
}
