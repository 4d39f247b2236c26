/*
 * Builds the scene of the imperial garden and the script that runs it. The builder makes one field
 * from BEDS and one from TREES, with a view for each place, and hands both to the script, where
 * the inherited Garden code shows, picks and replants them. The script itself adds the way to the
 * catalogue: a watched video sets a flag in the save, and that flag decides which of two buttons
 * is active.
 */
import { Taken, User } from '../../../core/save';
import { GameType, offerVideo, PrefabManage, screen } from '../../../core/screens';
import { type Node, tween } from '../../../engine';
import { ANCIENT } from '../../../people/cast';
import type { Look } from '../../../people/look';
import { cheer, sleep as doze, think } from '../../../people/movements/feelings';
import { type Person, person } from '../../../people/person';
import { dirt } from '../../../people/wardrobe/accessories';
import { officialHat, robe } from '../../../people/wardrobe/ancient';
import { shoes, shortHair } from '../../../people/wardrobe/basics';
import { broom } from '../../../people/wardrobe/things';
import { sleep } from '../../../props/effects/signs';
import { bobbing } from '../../../props/idling';
import { type SceneSet, sceneSet } from '../../../props/set';
import { isTaken } from '../../../rules/story/progress';
import { group, picture, textButton } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { sourceScreen } from '../../goods';
import { BUTTONS_Y, type Field, Garden, replantButton } from '../shared/garden';
import { BED_PLACES, TREE_PLACES } from './layout';
import art from './pictures';
import { Bed, Tree } from './plants';
import { BEDS, TREES } from './rules';

const GARDENER: Look = {
  body: 'fat',
  mood: 'sleeping',
  wears: [shortHair(), officialHat(), robe('#4c8c84', '#f4c65c'), shoes(), broom()],
};

/** The imperial garden: six beds and three old trees a day, and a catalogue of its herbs. */
export class BaiCaoJi extends Garden {
  hero!: Person;
  adBtn!: Node;
  noAdBtn!: Node;
  protected readonly replantTag = '佰草集-AD-重新进货';

  override start(): void {
    // The inherited start fills the views with today's plots; without this call they would get no
    // plants.
    super.start();
    this.refreshBtnStatus();
  }

  refreshBtnStatus(): void {
    this.noAdBtn.active = User.getBaiCaoJiShuoMingUnlock();
    // The two buttons lie on the same spot, so one is active exactly when the other is not.
    this.adBtn.active = !this.noAdBtn.active;
  }

  shuoMingBtnAdClick(): void {
    offerVideo({
      tag: '佰草集-AD-说明',
      reward: () => {
        User.setBaiCaoJiShuoMingUnlock(true);
        // The reward may come after the garden has been closed. The unlock is saved even then, and
        // only the buttons are left alone.
        if (!this.destroyed) this.refreshBtnStatus();
      },
    });
  }

  shuoMingBtnNoAdClick(): void {
    PrefabManage.open(GameType.BaiCaoJiShuoMing, { owner: this });
  }

  /**
   * Garden calls this once the picked good has been taken, and only while the garden is still
   * open.
   */
  protected rejoice(): void {
    this.hero.play(cheer);
  }
}

/** A butterfly that flies `reach` units to the right, and back. */
function butterfly(reach: number, seconds: number): Node {
  const wings = picture('wings', art.butterfly);
  tween(wings).to(0.16, { scaleX: 0.35 }).to(0.16, { scaleX: 1 }).repeat().start();
  const node = group('butterfly', {}, [bobbing(wings, 26, 0.9)]);
  // The two moves are relative and cancel out, so each round ends where it began. The flight moves
  // the outer group and the flapping scales the wings, so neither tween disturbs the other.
  tween(node)
    .by(seconds, { x: reach }, 'sineInOut')
    .by(seconds, { x: -reach }, 'sineInOut')
    .repeat()
    .start();
  return node;
}

/** Until the garden is his, the hero comes through the dog hole while the gardener sleeps. Returns the hero. */
function populate(set: SceneSet): Person {
  const gardener = person('花匠', GARDENER, { scale: 0.56 }).face('left').loop(doze);
  sleep(set.put(gardener, 508, 548), { lasting: true, silent: true });
  set.put(butterfly(260, 7), 260, 850);
  // The negative reach sends this one to the left first: 300 units in 9 seconds, then back in
  // another 9.
  set.put(butterfly(-300, 9), 740, 1040);
  const hero = person('男主', ANCIENT.HERO, { scale: 0.56 }).loop(think);
  if (!isTaken(Taken.Garden)) hero.mood('sly').wear(dirt());
  return set.put(hero, 352, 550);
}

function baiCaoJi(): Node {
  const set = sceneSet('garden', art.garden);
  // Makes a field whose view number n shows plot number n of today's list. The places should
  // therefore be as many as the kind's count: a view without a plot is hidden, and a plot without
  // a view is never seen.
  const plant = (
    plots: Field['plots'],
    places: typeof BED_PLACES,
    View: typeof Bed | typeof Tree,
  ) => {
    const field: Field = { plots, views: [] };
    for (const [index, [x, y]] of places.entries()) {
      // The handler reads `script` only when it is tapped. The constant is set near the end of the
      // builder, so calling the handler during the build would throw.
      const view = new View(index, () => script.caiZhaiBtnClick(field, index));
      set.put(view.node, x, y);
      field.views.push(view);
    }
    return field;
  };
  // The order counts when a replanting makes the plants grow: the beds get numbers 0 to 5 and the
  // trees 6 to 8, so the last tree starts after 8 × 0.08 = 0.64 seconds.
  const fields = [plant(BEDS, BED_PLACES, Bed), plant(TREES, TREE_PLACES, Tree)];
  const hero = populate(set);
  const replant = replantButton('换片花田', -148, () => script.refreshBtnClick());
  const at = { x: 148, y: BUTTONS_Y, width: 270 };
  const adBtn = videoButton('adBtn', '百草图鉴', 'blue', () => script.shuoMingBtnAdClick(), at);
  const noAdBtn = textButton(
    'noAdBtn',
    '百草图鉴',
    'blue',
    () => script.shuoMingBtnNoAdClick(),
    at,
  );
  const source = { key: 'BaiCaoJi', areas: ['御花园', '御花园2'] } as const;
  const root = sourceScreen('BaiCaoJi', source, set, adBtn, noAdBtn, replant);
  const script: BaiCaoJi = root.add(BaiCaoJi, { fields, hero, adBtn, noAdBtn });
  return root;
}

export default screen({ build: baiCaoJi, script: BaiCaoJi });
