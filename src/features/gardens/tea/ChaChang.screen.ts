import { GameType, PrefabManage, screen } from '../../../core/screens';
import type { Node } from '../../../engine';
import { cheer, fidget } from '../../../people/movements/feelings';
import { type Person, person } from '../../../people/person';
import { swaying } from '../../../props/idling';
import { sceneSet } from '../../../props/set';
import { MainTaskIdEnum, TaskManager } from '../../../rules';
import { group, OUTLINED, picture, text, textButton } from '../../../ui/build';
import { beckoning } from '../../../ui/buttons';
import { BELOW_EXIT } from '../../../ui/place-screen';
import { curtain } from '../../../ui/popup';
import { recruitBadge } from '../../businesses';
import { sourceScreen } from '../../goods';
import { type Field, Garden, replantButton } from '../shared/garden';
import { Bush } from './bush';
import scenery from './hills.pictures';
import { PLOT_PLACES } from './layout';
import { caicha, TEA_GIRL } from './looks';
import art from './pictures';
import { TEA_PLOTS } from './rules';

/** The tribe's tea plantation: six bushes a day, and staff who multiply its income. */
export class ChaChang extends Garden {
  teaGirl!: Person;
  /** Covers the plantation while 楚峰 is missing, and holds the button that starts the search. */
  MaskTask541!: Node;
  protected readonly replantTag = '茶场-AD-重新进货';

  override start(): void {
    super.start();
    this.checkTask541();
  }

  checkTask541(): void {
    this.#showSearch(TaskManager.isCurrentTask(MainTaskIdEnum.SearchForVillageHead));
  }

  onBtnStartTask541(): void {
    this.#showSearch(false);
    PrefabManage.open(GameType.XunZhaoChuFeng, { whenMissed: () => this.checkTask541() });
  }

  protected rejoice(): void {
    this.teaGirl.play(cheer);
  }

  #showSearch(isShown: boolean): void {
    this.MaskTask541.active = isShown;
    this.teaGirl.active = !isShown;
  }
}

function searchCall(start: () => void): Node {
  const plea = '楚峰昨晚出了茶场，\n到现在都没回来！';
  return group('MaskTask541', { order: BELOW_EXIT, active: false }, [
    curtain(),
    text('plea', plea, { y: 300 }, { ...OUTLINED, size: 42, lineHeight: 58, outlineWidth: 6 }),
    person('茶女', TEA_GIRL, { y: -260, scale: 1.3 }).mood('worried').loop(fidget),
    beckoning(textButton('startBtnTask541', '寻找楚峰', 'orange', start, { y: -350, width: 320 })),
  ]);
}

function chaChang(): Node {
  const set = sceneSet('mainNode', scenery.hills);
  const field: Field = {
    plots: TEA_PLOTS,
    views: PLOT_PLACES.map(([x, y], index) => {
      const bush = new Bush(index, () => script.caiZhaiBtnClick(field, index));
      set.put(bush.node, x, y);
      return bush;
    }),
  };
  set.put(swaying(picture('flag', art.flag, { anchorX: 0 }), 3, 1.1), 488, 300);
  const teaGirl = set.put(person('茶女', TEA_GIRL, { scale: 0.56 }).loop(caicha), 548, 552);
  const MaskTask541 = searchCall(() => script.onBtnStartTask541());
  const root = sourceScreen(
    'ChaChang',
    { key: 'ChaChang', areas: ['秦氏部落'] },
    set,
    recruitBadge('ChaChang'),
    replantButton('重新种植', 0, () => script.refreshBtnClick()),
    MaskTask541,
  );
  const script = root.add(ChaChang, { fields: [field], teaGirl, MaskTask541 });
  return root;
}

export default screen({ build: chaChang, script: ChaChang });
