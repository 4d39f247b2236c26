/*
 * Plays a search in two stages. Three tap areas open wardrobe and drawer and push the pillow
 * aside, unlocking what lay there; found() makes keeper, thing and imp react. The ninth find sets
 * off landed(): the scholar calls, the door opens after three seconds, and only then is the key
 * shown and made into a prop that opens the chest. The tenth thing lies in that chest, and
 * ending() then marries the two ghosts. Nodes come from hauntedRoom(), names from RECORD.
 */
import { glide, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import type { Movement } from '../../../../people/movement';
import { cry, point } from '../../../../people/movements/basics';
import { clap, sigh, startle } from '../../../../people/movements/feelings';
import { smoke } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { bobbing } from '../../../../props/idling';
import {
  type Areas,
  hop,
  level,
  mapHints,
  popUp,
  rattle,
  stopRattling,
  VERSION_1,
  yaohuangAnim,
  ZhaoCha,
} from '../shared';
import { BRIDE, hover, ROSY } from './cast';
import { CALL, type Name, RECORD } from './record';
import { hauntedRoom } from './scene';
import { sounds } from './sounds';

/** Places in the backdrop's drawing. */
const PILLOW_ASIDE = [850, 680] as const;
const BRIDE_PLACE = [470, 1010] as const;
const GROOM_PLACE = [630, 1012] as const;
/** From the scholar's call until the door opens. */
const CALL_SECONDS = 3;
/**
 * Of 255, so the backdrop shows through a little until ending() makes her solid.
 */
const GHOST_OPACITY = 220;
/** How the old keeper takes the finds that no ghost has borrowed. */
const GESTURES: Partial<Record<Name, Movement>> = {
  ChangPao: startle,
  ShuXin: sigh,
  BoPian: point,
  QuPu: cry,
};

const TIP = '衣柜里有动静，点开。\n抽屉在响，点开。';

/** Nine of the singer's things bring her back; her key opens the chest with the tenth. */
class HauntedRoom extends ZhaoCha<Name> {
  readonly profile = VERSION_1;
  readonly gameInfo = RECORD;
  /**
   * speakers reads it further down, and fields are set in order.
   */
  readonly stage = hauntedRoom();
  readonly hints = mapHints(TIP, hauntedRoom, (stage, pen) => {
    const { set, spine_yigui, spine_chouti, zhentou, yaoshi, xiangzi_he, xiangzi_kai, things } =
      stage;
    // Sets the stage as it looks with every hiding place open, so the marks point at things in
    // view.
    spine_yigui.doors.startOpen();
    spine_chouti.drawer.startOpen();
    zhentou.set(set.at(...PILLOW_ASIDE));
    hide(xiangzi_he, stage.sleeve);
    show(xiangzi_kai, things.JiaZhuang, yaoshi.set(set.at(510, 930)));
    for (const area of ['touchArea_chouTi', 'touchArea_yiGui', 'touchArea_zhenTou']) {
      pen.tap(set.feiChaDianNode.child(area));
    }
    pen.drag(yaoshi, things.JiaZhuang);
  });
  override speakers = [this.stage.scholar];
  override music = '夜半';

  override areas: Areas<this> = {
    *touchArea_chouTi() {
      stopRattling(this.stage.spine_chouti);
      // The unlock waits for this, so the letter cannot be found while the drawer is still
      // sliding.
      yield this.stage.spine_chouti.drawer.open();
      this.unlock('ShuXin');
    },
    *touchArea_yiGui() {
      hide(this.stage.sleeve);
      yield this.stage.spine_yigui.doors.open();
      this.unlock('ChangPao');
    },
    *touchArea_zhenTou() {
      const { set, zhentou } = this.stage;
      this.sound('枕头');
      yield glide(zhentou, 0.5, set.at(...PILLOW_ASIDE), 'sineOut');
      this.unlock('QuPu');
    },
  };

  override begin(): void {
    rattle(this.stage.spine_chouti);
  }

  override found(name: Name): void {
    const { things, imps, keeper, mouse } = this.stage;
    const gesture = GESTURES[name];
    yaohuangAnim(things[name]);
    if (gesture) keeper.play(gesture);
    // caught runs once and then gives way to the sorry loop. Things that no imp holds are absent
    // from imps, hence the test.
    if (name in imps) imps[name as keyof typeof imps].loop('sorry').play('caught');
    if (name === 'ChangPao') bobbing(things.ChangPao, 7, 0.5);
    if (name === 'BoPian') tween(mouse).by(1.2, { x: 700 }, 'sineIn').start();
  }

  override *landed(nth: number): Script {
    // Compared with exactly 9: the tenth find, the one from the chest, must not call the scholar
    // again.
    if (nth !== 9) return;
    const { set, scholar, doors, spine_nvren, keeper, yaoshi, xiangzi_he, xiangzi_kai, things } =
      this.stage;
    show(scholar);
    this.talk(CALL);
    yield CALL_SECONDS;
    this.voice('kaimen1');
    this.view.reset();
    doors.open();
    keeper.play(startle);
    popUp(yaoshi);
    // Made here and not among the fields, so the key has no drop target before the door has
    // opened.
    this.makeProp(yaoshi, {
      touchArea: xiangzi_he,
      unlocks: 'JiaZhuang',
      callFunction() {
        this.sound('开锁');
        hide(xiangzi_he);
        show(xiangzi_kai);
        hop(xiangzi_kai, 16);
        popUp(things.JiaZhuang);
      },
    });
    spine_nvren.set({ active: true, opacity: GHOST_OPACITY });
    glide(spine_nvren, 1.4, set.at(...BRIDE_PLACE), 'sineInOut');
  }

  override ending(): void {
    const { set, scholar, spine_nvren, keeper, imps, things, lanterns } = this.stage;
    set
      .stand(scholar.set({ scale: 1 }), ...GROOM_PLACE)
      .face('left')
      .loop(hover);
    // She puts on a red robe herself in the next step, so the hung one goes.
    hide(things.ChangPao);
    spine_nvren.become(BRIDE).set({ opacity: 255 });
    for (const ghost of [spine_nvren, scholar]) {
      smoke(ghost.become({ complexion: ROSY }).mood('love'), { colour: '#ffd8e4', scale: 1.4 });
      hearts(ghost, { lasting: true, scale: 0.7 });
    }
    // The far hand carries the lantern and has to be free for clapping.
    keeper.mood('laughing').takeOff('farHand').loop(clap);
    for (const imp of Object.values(imps)) imp.loop('party');
    this.celebrate(lanterns);
    this.sound('锣');
  }
}

export default level({ script: HauntedRoom, sounds, unlisted: { title: '找出名伶的十件旧物' } });
