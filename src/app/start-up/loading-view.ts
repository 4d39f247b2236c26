/*
 * Builds the loading screen and lets start-up drive it through one progress value and one line of
 * text. The builder makes the nodes and hands those that change later to the LoadingView
 * component, which moves the bar, knob and sun together. Title and sun rays run on endless tweens
 * of their own, independent of progress. The waving couple joins later, since its pictures come
 * from a bundle that may still be loading.
 */
import { AppPlatform } from '../../core/platform/app-platform';
import { Adapt, WidthAdaptor } from '../../core/screens';
import {
  bundles,
  Component,
  HEIGHT,
  type Label,
  Node,
  ProgressBar,
  Sprite,
  tween,
} from '../../engine';
import { HERO, WIFE } from '../../people/family';
import { wave } from '../../people/movements/basics';
import { person } from '../../people/person';
import { group, labelOf, picture, text } from '../../ui/build';

import art from './pictures';

const TITLE = '从头再来';
const NOTICE = [
  '抵制不良游戏，拒绝盗版游戏。',
  '注意自我保护，谨防受骗上当。',
  '适度游戏益脑，沉迷游戏伤身。',
  '合理安排时间，享受健康生活。',
];

const BROWN = 0x5b2c14;
const LETTER = { size: 128, bold: true, color: 0xfff6dc, outlineWidth: 12, outlineColor: 0xb23a22 };

/** In design units. */
const BAR_WIDTH = 500;
const RAY_COUNT = 12;
/** How far the sun rises while the game loads, in design units. */
const SUNRISE_HEIGHT = 190;

/** The loading bar and the picture around it. */
export class LoadingView extends Component {
  progressBar!: ProgressBar;
  /** Rises while the game loads. */
  sun!: Node;
  /** Rolls along the bar. */
  knob!: Node;
  caption!: Label;
  people!: Node;
  ttlogo!: Node;
  wxlogo!: Node;

  override onLoad(): void {
    // Both logos are built in any case, and the platform decides here which is visible. In a plain
    // browser neither is.
    this.ttlogo.active = AppPlatform.is_TT_GAME_custom();
    this.wxlogo.active = AppPlatform.is_WECHAT_GAME_custom();
    this.setProcess_custom(0);
  }

  /** Sets the progress, from 0 to 1. */
  setProcess_custom(value: number): void {
    // The bar is the only place where the progress is stored. Sun and knob are placed from the
    // value read back, so they agree with it.
    this.progressBar.progress = value;
    const progress = this.getProcess_custom();
    this.sun.y = progress * SUNRISE_HEIGHT;
    // The knob's x counts from the middle of the bar: 0 gives -250, 0.25 gives -125 and 1 gives
    // 250.
    this.knob.x = (progress - 0.5) * BAR_WIDTH;
  }

  getProcess_custom(): number {
    return this.progressBar.progress;
  }

  /** Sets the status text. */
  tell(what: string): void {
    this.caption.text = what;
  }

  /** Adds the waving couple once the pictures of people have loaded. */
  override update(): void {
    // This runs every frame, so the check for children keeps the couple from being added twice.
    if (this.people.children.length > 0 || !bundles.get('CommonRes')) return;
    const hero = person('男主', HERO, { x: -150 }).loop(wave);
    const wife = person('老婆', WIFE, { x: 150 }).face('left').loop(wave);
    this.people.addChildren(hero, wife);
  }
}

/** The title, whose letters hop one after the other. */
function title(): Node {
  const letters = [...TITLE].map((sign, i) => {
    // Centres the four letters around x = 0, at -207, -69, 69 and 207. A title of another length
    // needs another offset than 1.5.
    const letter = text(sign, sign, { x: (i - 1.5) * 138 }, LETTER);
    // The last delay gives back what the first one took, so a round lasts 0.12i + 0.44 + 1.6 -
    // 0.12i = 2.04 seconds for each letter. Without that the letters would drift apart with every
    // repeat.
    tween(letter)
      .delay(i * 0.12)
      .to(0.22, { y: 18 }, 'quadOut')
      .to(0.22, { y: 0 }, 'quadIn')
      .delay(1.6 - i * 0.12)
      .repeat()
      .start();
    return letter;
  });
  return group('title', { y: 392 }, letters);
}

/** Names the platform below the title. */
function logo(name: string, words: string, outlineColor: number): Node {
  const style = { size: 30, bold: true, color: 0xffffff, outlineWidth: 6, outlineColor };
  return text(name, words, { y: 284 }, style);
}

export function loadingView(): Node {
  const fill = picture('fill', art.fill, { width: BAR_WIDTH });
  (fill.get(Sprite) as Sprite).mode = 'filled';
  const knob = picture('knob', art['sun/disc'], { width: 64, height: 64 });
  const bar = picture('bar', art.track, { y: -462, width: BAR_WIDTH + 16 });
  bar.addChildren(fill, knob);
  const caption = text(
    'caption',
    '',
    { y: -404 },
    { size: 30, bold: true, color: 0xffffff, outlineWidth: 5, outlineColor: BROWN },
  );
  // Twelve rays stand 30 degrees apart, and the anchor at their foot lets them fan out from the
  // centre.
  const rays = Array.from({ length: RAY_COUNT }, (_, i) =>
    picture('ray', art.ray, { angle: (i * 360) / RAY_COUNT, anchorY: 0 }),
  );
  const wheel = group('rays', {}, rays);
  // A full turn in 90 seconds ends at the angle where it began, so the repeat shows no jump.
  tween(wheel).by(90, { angle: 360 }).repeat().start();
  const sun = group('sun', {}, [wheel, picture('disc', art['sun/disc'])]);
  const people = group('people', { y: -388 });
  const notice = NOTICE.map((line, i) =>
    text(`notice${i}`, line, { y: -524 - i * 32 }, { size: 24, color: 0xfff6dc }),
  );
  const ttlogo = logo('ttlogo', '抖音小游戏', BROWN);
  const wxlogo = logo('wxlogo', '微信小游戏', 0x2f7d3b);
  const view = new Node('loadingView').addChildren(
    picture('sky', art.sky, { width: 1000, height: HEIGHT }),
    sun,
    picture('mansion', art.mansion, { y: 1 }),
    picture('land', art['land/hills'], { y: -HEIGHT / 2, anchorY: 0 }),
    group('middle', {}, [
      title(),
      ttlogo,
      wxlogo,
      people,
      bar,
      caption,
      group('jiangkangyouxigonggao', {}, notice),
    ]).with(WidthAdaptor, { width: 600 }),
  );
  // The fields have to be handed over here, because onLoad already uses the logos, the bar, the
  // sun and the knob.
  return view.with(Adapt).with(LoadingView, {
    progressBar: bar.add(ProgressBar, { bar: fill }),
    sun,
    knob,
    caption: labelOf(caption),
    people,
    ttlogo,
    wxlogo,
  });
}
