import type { Point, Script } from '../../../../engine';
import { fadeAway, hide, show } from '../../../../kit/visibility';
import { held } from '../../../../people/look';
import { group, HIDDEN, textButton } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { unasked } from '../../../../ui/popup';
import { sparkle } from '../../../../ui/sparkle';
import { encircle, type Item } from '../../shared/finds/map-set';
import { type Line, level, type Reactions, TouchLevel, textHints } from '../shared';
import { keepBoth, mourn } from './endings';
import {
  ANSWER,
  BaDaSound,
  BaXiaoSound,
  ChaNode,
  type Clue,
  type ClueName,
  DuiHuaArray,
  TIP,
} from './lines';
import { corridor } from './scene';
import { sounds } from './sounds';
import things from './things.pictures';

const clueOf = ({ name }: Item): Clue => ChaNode[name as ClueName];

/** Two mothers wait for a birth. Ten differences later comes a question with two wrong answers. */
class BaoDaBaoXiao extends TouchLevel {
  readonly scene = corridor((point) => this.checkIsInAreaNewVersion(point));
  readonly hints = textHints([TIP], [ANSWER]);
  override lines = DuiHuaArray;
  override speakers = [this.scene.nurse, this.scene.mother, this.scene.inLaw];
  override bubbleParent = this.scene.map;
  override waitsForBubble = true;
  override logY = -545;
  override blocksAtEnd = false;

  findTimes = 0;
  #isAsked = false;
  readonly selectNode = group('selectNode', { y: -300, ...HIDDEN }, [
    textButton('btn_保大', '保大', 'blue', () => this.choose(BaDaSound), { x: -150, width: 250 }),
    textButton('btn_保小', '保小', 'red', () => this.choose(BaXiaoSound), { x: 150, width: 250 }),
  ]).with(PopIn, { from: 0, seconds: 0.2 });

  override reactions: Reactions<this> = {
    shouTouchNode() {
      this.scene.inLaw.hold(held(things.bracelet));
      this.uncover('YinZhuoZi');
    },
    baoFuTouchNode() {
      hide(this.scene.bundle);
      show(this.scene.romper);
      this.uncover('YingErYiFu');
    },
    naiFenTouchNode() {
      hide(this.scene.bag);
      show(this.scene.tin);
      this.uncover('NaiFen');
    },
  };

  override *begin(): Script {
    const { root, map, menTouchNode } = this.scene;
    root.addChild(this.selectNode);
    menTouchNode.isCanTouch = false;
    for (const item of map.items) item.isCanTouch = !clueOf(item).isCovered;
    yield* this.announce(0);
  }

  uncover(name: ClueName): void {
    const item = this.scene.map.chaDianNode.child(name) as Item;
    item.isCanTouch = true;
    this.sound('打开');
    sparkle(item);
  }

  checkIsInAreaNewVersion(point: Point): boolean {
    const { map, menTouchNode } = this.scene;
    const item = map.items.find((it) => it.isCanTouch && !it.isFindOut && it.holds(point));
    if (item) this.run(this.findOnChaDian(item));
    const rings = menTouchNode.isCanTouch && menTouchNode.holds(point);
    if (rings) this.onBtnClickQuanBao();
    return rings || item !== undefined;
  }

  *findOnChaDian(item: Item): Script {
    const { slots, map } = this.scene;
    const { desc, line } = clueOf(item);
    const slot = slots[this.findTimes++];
    item.isFindOut = true;
    encircle(item);
    this.say(line);
    yield slot?.receive(item);
    slot?.caption(desc);
    if (this.findTimes < map.items.length || this.#isAsked) return;
    this.#isAsked = true;
    yield* this.askTheFamily();
  }

  /** Somebody comes out of the operating room, says a line and leaves. */
  *announce(line: number): Script {
    const { scene1 } = this.scene;
    scene1.set({ active: true, opacity: 255 });
    yield this.say(line);
    yield fadeAway(scene1, 0.3);
  }

  *askTheFamily(): Script {
    const { map, nurse, doctor, mother, inLaw, menTouchNode } = this.scene;
    yield 3;
    hide(nurse);
    show(doctor);
    this.speakers = [doctor, mother, inLaw];
    inLaw.mood('shocked');
    mother.mood('scared');
    yield* this.announce(1);
    yield 0.5;
    this.say(2);
    yield 4.5;
    yield this.say(3);
    hide(...map.items.map((item) => item.child('markSp')));
    menTouchNode.isCanTouch = true;
    show(unasked(this.selectNode));
  }

  choose(talk: Line[]): void {
    if (!this.decide('lost')) return;
    hide(this.selectNode);
    this.run(mourn(this.scene, this, talk, talk === BaXiaoSound));
  }

  onBtnClickQuanBao(): void {
    if (!this.decide('won')) return;
    hide(this.selectNode);
    this.sound('门铃');
    this.run(keepBoth(this.scene, this));
  }
}

export default level({ script: BaoDaBaoXiao, sounds });
