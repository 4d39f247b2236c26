import { Common5 } from '../../../../core/common5';
import { kpd_Event } from '../../../../core/events/event-enum';
import { EventMgr } from '../../../../core/events/event-mgr';
import { things } from '../../../../core/pictures';
import {
  clock,
  glide,
  HEIGHT,
  Node,
  type Point,
  type Script,
  ScriptRun,
  type Tween,
  type Waitable,
} from '../../../../engine';
import { type MapView, mapView } from '../../../../kit/map/map-view';
import { fadeAway, show } from '../../../../kit/visibility';
import { write } from '../../../../ui/build';
import { type Act, Level, type Line } from '../../shared';
import { answerPanel, PANEL_HEIGHT, surround } from '../../shared/finds/answer-panel';
import { encircle, type Item, type MapSet, type TapArea } from '../../shared/finds/map-set';
import { lookUp, lookUpSpeakers } from '../../shared/look-up';
import { checklistHit } from './checklist';
import { type CounterRule, type MoneyCounter, moneyCounter } from './counter';
import { popUp } from './motion';
import type { Profile } from './profiles';
import { acting, MapProp, type PropRule } from './prop';
import { type ItemEntry, type MapRecord, type PrefabInfo, USUAL_INFO } from './record';
import { shower } from './shower';

/** What a tap on the area of that name does. `this` is the map's level. */
export type Areas<Own> = Record<string, (area: TapArea) => Act> & ThisType<Own>;
export type Props<Own, Name extends string> = Record<string, PropRule<Name>> & ThisType<Own>;

/** The map fills the screen above the answer panel. */
const WINDOW = { y: PANEL_HEIGHT / 2, height: HEIGHT - PANEL_HEIGHT };
/** Above every prop that is brought to the front. */
const BUBBLE_ORDER = 100_000;
/** The countdown floats over the map, and should hide little of it. */
const COUNTDOWN_SCALE = 0.7;
/** Beside the countdown. */
const MISS_TIP_PLACE = { x: 80, y: 545 };
/** From the last tick of a checklist to the end. */
const CHECKLIST_SECONDS = 3;

/** The frame of the find-the-items maps. `Name` is the names of the map's items. */
export abstract class ZhaoCha<Name extends string = string> extends Level {
  abstract readonly profile: Profile;
  abstract readonly gameInfo: MapRecord<Name>;
  /** Its `set` is the map; the rest are the nodes that the steps need. */
  abstract readonly stage: { set: MapSet };
  areas: Areas<this> = {};
  /** Those that can be dragged from the start; `makeProp` adds later ones. */
  props: Props<this, Name> = {};
  counter: CounterRule | undefined;
  /** From one line of a dialogue to the next. */
  gapSeconds = 2.8;
  /** From the event `timeOut` to the fail screen. */
  timeOutSeconds = 0;
  override holdSeconds = 2.8;
  override shrinkSeconds = 0.2;
  override endSeconds = 3;

  readonly scene = { root: new Node('ZhaoCha') };
  view!: MapView;
  /** Only on a map with a `counter`. */
  money: MoneyCounter | undefined;
  /** While this is false, taps find nothing and reach no area. */
  isCanTouchChaDian = true;
  /** In the order of the slots. */
  readonly #finds: Name[] = [];
  #curZIndex = 100;
  #info!: PrefabInfo;
  #panel!: ReturnType<typeof answerPanel>;

  get findTimes(): number {
    return this.#finds.length;
  }

  /** Runs at each find, while the icon sets off and after what the item's entry says. */
  found?(name: Name): Act;
  /** Adds steps to the flight of a find's icon, ahead of its way into the slot. */
  detour?(flight: Tween<Node>, name: Name): void;
  /** Runs when the icon of the nth find has landed, counted from 1. */
  landed?(nth: number): Act;
  /** Runs after `landed` if the last find has won the map. */
  ending?(): Act;
  /** Runs at each tap, between the items and the areas. */
  tapped?(point: Point): void;

  override onLoad(): void {
    const { set } = this.stage;
    const { profile, counter, gameInfo } = this;
    this.#info = { ...USUAL_INFO, ...gameInfo.PrefabInfo };
    for (const item of set.items) item.isCanTouch = this.#entryOf(item)?.isCanTouch ?? true;
    for (const area of set.tapAreas) {
      area.isCanTouch = gameInfo.FeiChanDian?.[area.name]?.isCanTouch ?? true;
    }
    const onTap = (point: Point) => this.#tap(point);
    // In a wider window, as on a tablet, the map's lowest row would lie hidden behind the panel.
    const mostWidth = (set.width * WINDOW.height) / set.height;
    this.view = mapView(set, WINDOW, { ...profile.view, touchSound: 'click', onTap, mostWidth });
    this.#panel = answerPanel(this.#info.num);
    this.money = counter && moneyCounter(counter, this.#info.startMoney, profile.rollSeconds);
    this.scene.root.addChildren(surround(), this.view.window, this.money?.node, this.#panel.node);
    this.bubbleParent = set.addChild(new Node('bubbles').set({ order: BUBBLE_ORDER }));
    this.logY = PANEL_HEIGHT - HEIGHT / 2 + 150;
    for (const [name, rule] of Object.entries(this.props)) {
      this.makeProp(rule.node ?? set.child(name), rule);
    }
    this.shell.setTimeScale(COUNTDOWN_SCALE);
    EventMgr.onEvent_custom(kpd_Event.timeOut, () => this.lose(this.timeOutSeconds), this);
    super.onLoad();
    this.#lookUpNames();
  }

  item(name: Name): Item {
    return this.stage.set.chaDianNode.child(name) as Item;
  }

  area(name: string): TapArea {
    return this.stage.set.feiChaDianNode.child(name) as TapArea;
  }

  /** From now on a tap finds these items. */
  unlock(...names: Name[]): void {
    for (const name of names) this.item(name).isCanTouch = true;
  }

  lock(...names: Name[]): void {
    for (const name of names) this.item(name).isCanTouch = false;
  }

  /** Makes a node draggable; where it lies now is its home. */
  makeProp(node: Node, rule: PropRule<Name> & ThisType<this>): MapProp<Name> {
    const prop = node.add(MapProp<Name>, { rule, owner: this });
    prop.bind();
    return prop;
  }

  /** Brings nodes to the front of the map, the last one foremost. */
  raise(...nodes: Node[]): void {
    for (const node of nodes) node.order = this.#curZIndex++;
  }

  /** Shows close-ups in front of those that are still open, wherever the player has zoomed in. */
  holdUp(...closeUps: Node[]): void {
    show(...closeUps);
    this.raise(...closeUps);
    for (const closeUp of closeUps) this.view.bringIn(closeUp);
  }

  /** Speaks lines in turn. It cuts off the dialogue before, and the steps of `this.node`. */
  talk(...lines: Line[]): void {
    this.cutOff(this.node);
    this.hush();
    this.runOn(this.node, this.#speak(lines));
  }

  /** Runs a step that `cutOff(owner)` ends. Those of `run`, areas and props are never cut off. */
  runOn(owner: Node, step: Script): void {
    new ScriptRun(step, owner);
  }

  cutOff(owner: Node): void {
    for (const task of clock.tasksOf(owner)) if (task instanceof ScriptRun) task.stop();
  }

  /** Finds an item, whether or not it is locked; each only once, and none once the map is decided. */
  findOnChaDian(name: Name): void {
    const item = this.item(name);
    const { desc, money, label, lines, sound, bindNodeName } = this.gameInfo.ChaNode[name];
    const slot = this.#count(item, item);
    if (!slot) return;
    const amount = money === undefined ? '' : this.money?.written(money);
    const flight = slot.receive(item, label ?? amount, (steps) => this.detour?.(steps, name));
    this.run(this.#land(flight, () => slot.caption(desc)));
    if (money) this.pay(money);
    if (bindNodeName) this.stage.set.child(bindNodeName).active = false;
    if (sound) this.voice(sound);
    if (lines) this.talk(...lines);
    this.run(acting(this.found?.(name)));
  }

  /** Moves the counter by what a find is worth. */
  protected pay(money: number): void {
    this.money?.pay(money);
  }

  /** Pays more for an item that has been found, without a roll; its slot shows the sum. */
  payMore(name: Name, money: number): void {
    const sum = (this.gameInfo.ChaNode[name].money ?? 0) + money;
    const icon = this.#panel.slots[this.#finds.indexOf(name)]?.child('childIcon');
    this.money?.pay(money, false);
    if (icon && this.money) write(icon.child('label'), this.money.written(sum));
  }

  /** Shows all of the picture, festive. */
  celebrate(banner?: Node): void {
    this.view.reset();
    this.decorate(banner);
  }

  /** For a happy end: the rings go, banner and glitter come. */
  decorate(banner = this.stage.set.banner): void {
    const { set } = this.stage;
    fadeAway(set.chaDianNode);
    if (banner) popUp(banner);
    shower(set, things.sparkle, set.width);
  }

  /** The end test. */
  isOnTarget(): boolean {
    const { startMoney, targetMoney } = this.#info;
    return (!startMoney && !targetMoney) || this.money?.allMoney === targetMoney;
  }

  #lookUpNames(): void {
    const { set } = this.stage;
    const { ChaNode, FeiChanDian = {} } = this.gameInfo;
    const areas = new Set([...Object.keys(this.areas), ...Object.keys(FeiChanDian)]);
    lookUp(Object.keys(ChaNode), set.items, `${this.bundle} hides`);
    lookUp(areas, set.tapAreas, `${this.bundle} has a tap area`);
    const entries: ItemEntry[] = Object.values(ChaNode);
    const lines = entries.flatMap((entry) => entry.lines ?? []);
    lookUpSpeakers(lines, this.speakers, this.bundle);
  }

  #entryOf({ name }: Item): ItemEntry | undefined {
    return this.gameInfo.ChaNode[name as Name];
  }

  /** Returns whether anything came of it. */
  #tap(point: Point): boolean {
    const { zhaoChaType, AddTime } = this.#info;
    const before = this.findTimes;
    let hasReacted = false;
    if (zhaoChaType === 'checklist') this.#tick(point);
    else if (this.isCanTouchChaDian) hasReacted = this.#search(point);
    const hasFound = this.findTimes > before;
    if (AddTime && !hasFound) {
      Common5.showTips_customTimeNew(`${AddTime}`, 0.3, MISS_TIP_PLACE);
    }
    return hasFound || hasReacted;
  }

  /** A tap finds at most one item, but runs every tap area at that point. Returns whether one reacted. */
  #search(point: Point): boolean {
    const { items, tapAreas } = this.stage.set;
    const item = items.find(
      (item) => item.isCanTouch && !item.isFindOut && this.#entryOf(item) && item.holds(point),
    );
    if (item) this.findOnChaDian(item.name as Name);
    this.tapped?.(point);
    let hasReacted = false;
    // Collected first, because a reaction may move the map.
    for (const area of tapAreas.filter((area) => area.holds(point))) {
      if (!area.isCanTouch || area.isTouchOff) continue;
      hasReacted = true;
      area.isTouchOff = !this.gameInfo.FeiChanDian?.[area.name]?.repeats;
      this.run(acting(this.areas[area.name]?.call(this, area)));
    }
    return hasReacted;
  }

  #tick(point: Point): void {
    const item = this.stage.set.items.find((item) => item.holds(point));
    const entry = item && this.#entryOf(item);
    const marked = entry && checklistHit(item, entry, point);
    const slot = marked && this.#count(item, marked);
    if (!slot) return;
    slot.tick();
    slot.caption(entry.desc);
    if (this.findTimes === this.#info.num) this.win(CHECKLIST_SECONDS + this.endSeconds);
  }

  /** Books a find and returns its slot; nothing if it doesn't count or all slots are taken. */
  #count(item: Item, marked: Node) {
    if (item.isFindOut || this.result) return undefined;
    item.isFindOut = true;
    Common5.playEffect('success2');
    if (this.profile.alwaysMarks || this.#info.isShowMark) {
      glide(encircle(marked).set({ scale: 1.6 }), 0.25, { scale: 1 }, 'backOut');
    }
    const slot = this.#panel.slots[this.findTimes];
    if (slot && this.#finds.push(item.name as Name) === this.#info.num) this.shell.decide();
    return slot;
  }

  /** Only the find that completes the count runs the end test, whichever icon lands when. */
  *#land(flight: Waitable, showCaption: () => void): Script {
    const nth = this.findTimes;
    const isLast = nth === this.#info.num;
    const waits = this.profile.waits(this.#info);
    yield flight;
    if (isLast && waits.test) yield waits.test;
    showCaption();
    this.run(acting(this.landed?.(nth)));
    if (!isLast) return;
    if (this.isOnTarget()) this.win(waits.won + this.endSeconds);
    else this.lose(waits.lost + this.endSeconds);
    if (this.result === 'won') this.run(acting(this.ending?.()));
  }

  *#speak(lines: Line[]): Script {
    for (const line of lines) {
      this.say(line);
      yield this.gapSeconds;
    }
  }
}
