import type { Node, Script } from '../../../../engine';
import { fadeIn, hide, show } from '../../../../kit/visibility';
import type { Look } from '../../../../people/look';
import { cry, foldArms, idle, sitUp, wave } from '../../../../people/movements/basics';
import { cheer, clap, shiver, sigh, stamp } from '../../../../people/movements/feelings';
import { type Person, person } from '../../../../people/person';
import { sunglasses } from '../../../../people/wardrobe/accessories';
import { money } from '../../../../people/wardrobe/things';
import { stink } from '../../../../props/effects/clouds';
import { moneyRain } from '../../../../props/effects/money';
import cash from '../../../../props/effects/money.pictures';
import { hearts } from '../../../../props/effects/signs';
import { television } from '../../../../props/furniture/television';
import { sceneSet } from '../../../../props/set';
import { HIDDEN, picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { spendOn } from '../../shared/gestures';
import { pile } from '../../shared/pile';
import { standing } from '../shared';
import house from './house.pictures';
import type { Target } from './lines';
import { POOR, SON, WELL_OFF, WIFE } from './looks';
import art from './pictures';

type Box = readonly [x: number, y: number, width: number, height: number];

const MONEY = [600, 1268] as const;

/** Where a note counts, in the drawing. */
const AREAS: Record<Target, Box> = {
  床: [385, 520, 225, 150],
  墙: [390, 140, 330, 150],
  破窗: [205, 255, 190, 150],
  门: [620, 310, 175, 330],
  爸爸: [205, 770, 160, 310],
  老奶奶: [215, 410, 165, 240],
  窝窝头: [205, 1090, 190, 180],
  小女孩: [370, 890, 130, 260],
  厕所: [660, 660, 135, 180],
  妈妈: [485, 675, 150, 380],
  报纸: [410, 300, 190, 190],
};

/** The family's one room, and what money makes of each thing in it. */
export class Home {
  readonly root = sceneSet('bg', house.hovel, { far: [660, 0.98], near: [1280, 1.28] });
  readonly father = this.root.stand(person('父亲', POOR.father), 286, 1190).loop(sigh);
  readonly granny = this.root.put(person('奶奶', POOR.granny), 290, 650).starts(sitUp).loop(shiver);
  readonly wife = this.root.stand(person('妻子', WIFE), 552, 1076).face('left').loop(foldArms);
  readonly girl = this.root.stand(person('女儿', POOR.girl), 436, 1200).loop(shiver);
  readonly son = this.root.stand(person('儿子', SON), 722, 1270).face('left').loop(wave);
  readonly targets = Object.entries(AREAS).map(([name, box]) => this.root.area(name, ...box));
  readonly improve = this.#furnish();
  readonly #notes = pile('props', cash.note, this.targets.length);

  constructor() {
    this.root.put(picture('购物袋', art.shopping), 420, 810);
    const suitcase = this.root.put(picture('钱箱', art.suitcase), ...MONEY, this.son);
    this.root.put(this.#notes, ...MONEY, suitcase);
  }

  /** Lets the notes be spent. */
  openSuitcase(): void {
    spendOn([...this.#notes.children], this.targets);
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
    // Her farewell is read first.
    yield 3;
    const exit = root.at(700, 680);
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

    const villa = root.backdrop.addChild(picture('新墙', house.villa, HIDDEN));
    const table = root.put(standing('桌子', art.table).set({ scale: 0.9 }), 338, 1320);
    const buns = root.put(standing('冷饭', art.buns), 330, 1204, table);
    const feast = root.put(
      forLater(standing('大餐', art.feast).set({ scale: 0.9 })),
      338,
      1274,
      table,
    );
    const bucket = standing('茅桶', art.bucket);
    stink(bucket, { lasting: true, silent: true, scale: 0.7 });
    const tv = television('电视', { scale: 0.68, y: 16 });
    const shelf = standing('电视架', art.shelf).addChildren(tv);
    const hangTelevision = swap(standing('旧报纸', art.newspaper), shelf, 510, 470);

    return {
      床: swap(picture('草席', art.strawBed), picture('新床', art.softBed), 404, 636),
      墙: () => void fadeIn(villa, 0.6),
      破窗: swap(picture('旧窗', art.brokenWindow), picture('新窗', art.newWindow), 304, 356),
      门: swap(standing('旧门', art.brokenDoor), standing('新门', art.newDoor), 704, 662),
      爸爸: () => dress(this.father, WELL_OFF.father).loop(foldArms),
      老奶奶: () => dress(this.granny, WELL_OFF.granny).loop(clap),
      窝窝头: () => {
        hide(buns);
        show(feast);
      },
      小女孩: () => {
        dress(girl, WELL_OFF.girl).loop(cheer);
        hearts(son);
      },
      厕所: swap(bucket, standing('马桶', art.toilet), 736, 840),
      妈妈: () => wife.wear(sunglasses()).hold(money()),
      报纸: () => {
        hangTelevision();
        tv.play('on');
      },
    };
  }
}
