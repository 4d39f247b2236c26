import { clamp, glide, type Node, type Point, type Script, stage } from '../../../../engine';
import { mapView } from '../../../../kit/map/map-view';
import type { Mood } from '../../../../people/look';
import { sceneSet } from '../../../../props/set';
import { dialogue, soundBank } from '../../../../sound';
import { group, OUTLINED, text, write } from '../../../../ui/build';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { ClueRow, Hunt, level, ROW_HEIGHT, textHints } from '../shared';
import backdrops from './backdrops.pictures';
import { Flat } from './flat';
import { groupPhoto } from './group-photo';
import type { Hiders } from './hiders';
import { HIDING_SPOTS, type HidingPlace, headsIn, PLACES } from './hiding-spots';
import { ANSWER, TIP } from './hints';
import icons from './icons.pictures';
import { lounge } from './lounge';
import { wetCorner } from './wet-corner';
import { windowSide } from './window-side';

const EVERYBODY = headsIn(PLACES);
/** She loses her nerve as the count grows. */
const MOODS: readonly Mood[] = ['smug', 'sly', 'shy', 'worried', 'scared'];
/** How far inside the screen's edge a flight turns when she is out of view, in units. */
const TURN_INSET = 120;

/** Where a node lies, or a point above it, in the space of another. */
function placeIn(space: Node, node: Node, above = 0): Point {
  const { x, y } = node.toWorld(0, above);
  return space.fromWorld(x, y);
}

const tally = (people: number) => `人数：${people}/${EVERYBODY}`;

/** 渣女的男友: fifty of them hide in one flat. */
class ZhaoChuZhaNan extends Hunt {
  readonly hints = textHints([TIP], [ANSWER]);
  override endSeconds = 3;

  readonly #flat = new Flat(this, sceneSet('mapNode', backdrops.flat));
  readonly #girl = lounge(this.#flat);
  readonly #row = new ClueRow();
  readonly #turnToSlot = this.#row.layScrolling(PLACES.length);
  readonly #allPeoLab = text(
    'allPeoLab',
    tally(0),
    { y: ROW_HEIGHT / 2 - 30 },
    { ...OUTLINED, size: 32, color: 0xffe066 },
  );
  readonly #view = mapView(
    this.#flat.set,
    { y: ROW_HEIGHT / 2, height: backdrops.flat.height },
    { touchSound: 'click' },
  );
  readonly scene = { root: group('hunt', {}, [this.#view.window, this.#row.node]) };
  override speakers = [this.#girl];
  readonly #found: HidingPlace[] = [];

  override onLoad(): void {
    wetCorner(this.#flat);
    windowSide(this.#flat);
    this.#row.node.with(AboveBubbles).addChild(this.#allPeoLab);
    for (const spot of this.#flat.spots) {
      this.onFind(spot, () => {
        this.run(this.#find(spot));
        return true;
      });
    }
    super.onLoad();
  }

  *#find(spot: Hiders): Script {
    const { place } = spot;
    const slot = this.#turnToSlot(this.#found.length);
    const isLast = this.#found.push(place) === PLACES.length;
    this.sound('success2');
    this.#flat.whenFound[place]?.();
    if (isLast) this.win();

    const { root } = this.scene;
    spot.comeOut();
    root.addChild(spot.set({ ...placeIn(root, spot), order: 1, scale: this.#flat.set.scale }));
    yield glide(spot, 0.5, { ...this.#overGirl(), scale: 1.3, angle: 0 }, 'quadOut');
    const scale = 90 / Math.max(spot.width, spot.height);
    yield glide(spot, 1, { ...placeIn(root, slot.frame), scale }, 'sineInOut');
    spot.destroy();

    const people = headsIn(this.#found);
    slot.fill(icons[place], HIDING_SPOTS[place].people);
    write(this.#allPeoLab, tally(people));
    this.#girl.mood(MOODS[Math.floor((people / EVERYBODY) * MOODS.length)] ?? 'scared');
    if (isLast) this.#lineUp();
    this.say(HIDING_SPOTS[place].line);
  }

  #overGirl(): Point {
    const { x, y } = placeIn(this.scene.root, this.#girl, 420);
    const reach = stage.visibleWidth / 2 - TURN_INSET;
    return { x: clamp(x, -reach, reach), y: clamp(y, -300, 400) };
  }

  #lineUp(): void {
    const { set, girl } = groupPhoto();
    this.hush();
    this.#view.window.active = false;
    this.scene.root.addChild(set.set({ order: -1 }));
    this.speakers = [girl];
  }
}

const sounds = soundBank(
  dialogue(
    ['loud-girl'],
    Object.values(HIDING_SPOTS).map(({ line }) => line),
  ),
);

export default level({ script: ZhaoChuZhaNan, sounds });
