/*
 * Shows the day's mountains on the map of the mining district and leads the player from a mountain
 * to its dig. Touching a mountain opens a box with its description and fee, and the button there
 * opens KaiKuangMainView. What is on offer is read from KaiKuangDataManage at every fill, so this
 * screen holds no list of its own. A dig or a watched video leads to a new fill.
 */
import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { things } from '../../../core/pictures';
import { GameType, offerVideo, PrefabManage, screen } from '../../../core/screens';
import { Button, Component, type Node, type Picture, pictureNamed } from '../../../engine';
import { type SceneSet, sceneSet } from '../../../props/set';
import { effects } from '../../../sound';
import { group, OUTLINED, type Place, picture, text, textButton } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { BELOW_EXIT, placeScreen } from '../../../ui/place-screen';
import { PopIn } from '../../../ui/pop-in';
import { popup } from '../../../ui/popup';
import art from './district.pictures';
import icons from './icons.pictures';
import { AllMountingConfig, type Mountain, type PriceClass } from './mountains';
import { CLASSES, KaiKuangDataManage } from './rules';
import { tellTooPoor } from './tips';

/** Where the mountains of each class stand, in the drawing of the mining district. */
const SITES: Record<PriceClass, { y: number; xs: number[]; scale: number }> = {
  高: { y: 462, xs: [356, 644], scale: 1.36 },
  中: { y: 776, xs: [302, 500, 698], scale: 1 },
  低: { y: 1072, xs: [302, 500, 698], scale: 1 },
};
/**
 * The names of the groups that hold each class. The builder below creates them and the fill looks
 * them up, so both must use this table.
 */
const ROWS: Record<PriceClass, string> = {
  高: 'itemTopNode',
  中: 'itemMidNode',
  低: 'itemBottomNode',
};

/** The day's eight mountains, of which the player picks one to dig. */
export class KaiKuangFirstView extends Component {
  district!: SceneSet;
  /**
   * The box that is open now, if there is one.
   */
  #introductionBox: Node | undefined;

  override start(): void {
    // KaiKuangMainView sends this event when a dig begins, and the map is then drawn again without
    // the finished mountains.
    EventMgr.onEvent_custom(kpd_Event.Event_hideMounting, this.#fill, this);
    this.#fill();
  }

  /**
   * Closes the box of the mountain touched before, so that no two boxes lie on each other.
   */
  onItemClick(mountain: Mountain): void {
    this.onBtnClose();
    const box = introductionBox(
      mountain,
      () => this.onBtnKaiCai(mountain),
      () => this.onBtnClose(),
    );
    this.#introductionBox = this.node.addChild(box.set({ order: BELOW_EXIT }));
  }

  /**
   * Only checks the gold and takes nothing; the dig itself is asked for in KaiKuangMainView. A
   * player who is too poor gets a tip and keeps the box open.
   */
  onBtnKaiCai(mountain: Mountain): void {
    if (!KaiKuangDataManage.canAfford(mountain)) {
      tellTooPoor();
      return;
    }
    this.onBtnClose();
    // The new view doesn't know its mountain until initView is called on it.
    PrefabManage.open(GameType.KaiKuangMainView, { owner: this }, (view) =>
      view.initView(mountain),
    );
  }

  onBtnClose(): void {
    this.#introductionBox?.destroy();
    this.#introductionBox = undefined;
  }

  onBtnRefreshClick(): void {
    offerVideo({
      tag: '开矿-AD-刷新开采证',
      // The records are cleared even if the player has left the screen meanwhile, so the reward
      // still counts. Only the redrawing and the sound need a living view.
      reward: () => {
        KaiKuangDataManage.clearAllRecord();
        if (this.destroyed) return;
        this.#fill();
        Common5.playRecipe(effects.swoosh);
      },
    });
  }

  /**
   * Can run any number of times, since each row is emptied before it is filled.
   */
  #fill(): void {
    const offered = KaiKuangDataManage.getMountingInfo();
    for (const priceType of CLASSES) {
      const { y, xs, scale } = SITES[priceType];
      const row = this.district.child(ROWS[priceType]);
      row.destroyChildren();
      for (const [n, { id, isFinish }] of offered[priceType].entries()) {
        // Skipped without closing the gap: n still counts the finished mountain, so the others
        // keep their sites. If the first of three is finished, the rest still stand at 500 and
        // 698.
        if (isFinish) continue;
        // The id is used as the index in the table of mountains.
        const mountain = AllMountingConfig[id] as Mountain;
        const handler = () => this.onItemClick(mountain);
        const site = offer(`item_${n}`, mountain, scale).with(Button, { handler });
        row.addChild(site.set(this.district.at(xs[n] ?? 0, y)));
      }
    }
  }
}

const icon = ({ iconName }: Mountain, place: Place) =>
  picture('spFrame', pictureNamed(icons, iconName) as Picture, { anchorY: 0, ...place });

/**
 * The scale enlarges the icon and the area that can be touched, but not the plate, so names and
 * prices have the same size in each class.
 */
function offer(name: string, mountain: Mountain, scale: number): Node {
  const price = Common5.getNumberChangeHanzi(mountain.mountingPrice);
  return group(name, { width: 190 * scale, height: 230 * scale, anchorY: 0.3 }, [
    icon(mountain, { scale }).with(PopIn),
    picture('plate', art.plate, { y: -34 }).addChildren(
      text('mountingNameStr', mountain.mountingName, { y: 17 }, { size: 27, bold: true }),
      picture('coin', things.coin, { x: -60, y: -19, width: 32, height: 32 }),
      text('mountingPrice', price, { x: 14, y: -19 }, { ...OUTLINED, size: 26, color: 0xffe45c }),
    ),
  ]);
}

function introductionBox(mountain: Mountain, mine: () => void, close: () => void): Node {
  const { mountingName, mountingDesc, mountingPrice } = mountain;
  const fee = `开采费：${Common5.getNumberChangeHanzi(mountingPrice)}`;
  // Green if the player can pay when the box opens, otherwise red. The button works either way,
  // and onBtnKaiCai checks again.
  const color = KaiKuangDataManage.canAfford(mountain) ? 0x2c8a44 : 0xc8362e;
  const content = [
    icon(mountain, { y: 30, scale: 1.4 }),
    text(
      'introduceStr',
      mountingDesc,
      { y: -40, width: 450, height: 100 },
      { size: 30, lineHeight: 42 },
    ),
    text('moneyStr', fee, { y: -132 }, { size: 38, bold: true, color }),
    textButton('btnKaiCai', '前往开采', 'green', mine, { y: -226, width: 300 }),
  ];
  return popup(
    'introductionBox',
    `${mountingName}开采权`,
    { width: 570, height: 630 },
    content,
    close,
  );
}

function kaiKuangFirstView(): Node {
  const district = sceneSet('district', art.district);
  // The groups must be in the district before the component starts, because its first fill looks
  // for them by name.
  district.addChildren(...Object.values(ROWS).map((name) => group(name, {})));
  // The handler reads script, which is assigned further down. That works because it runs only on a
  // touch, after the building is done.
  const refresh = videoButton(
    'btnRefresh',
    '刷新开采证',
    'orange',
    () => script.onBtnRefreshClick(),
    { y: -570, width: 340 },
  );
  const root = placeScreen('KaiKuangFirstView', district, refresh);
  const script = root.add(KaiKuangFirstView, { district });
  return root;
}

export default screen({ build: kaiKuangFirstView, script: KaiKuangFirstView });
