import { type Script, tween } from '../../../../engine';
import { hide } from '../../../../kit/visibility';
import { laugh, stand } from '../../../../people/movements/basics';
import { cheer, clap, dance, hug, startle } from '../../../../people/movements/feelings';
import { smoke } from '../../../../props/effects/clouds';
import { coins } from '../../../../props/effects/coins';
import { hearts } from '../../../../props/effects/signs';
import {
  type Areas,
  hop,
  level,
  mapHints,
  rattle,
  stopRattling,
  VERSION_1,
  ZhaoCha,
} from '../shared';
import { PAINTED_FACES } from './cast';
import { type Name, RECORD } from './record';
import { chamber } from './scene';

/** Where the two meet, in the backdrop's drawing. */
const GROOM_PLACE = [414, 980] as const;
const BRIDE_PLACE = [582, 982] as const;
const FACE_CHANGE_SECONDS = 0.5;
const SILENT = { silent: true };

const TIP = '点点新娘，掀开盖头。\n抽屉里也有一张脸。\n其余的脸，画上、镜中都找找。';

/** Ten faces at a golden wedding. The bridegroom shows his own only at the end. */
class Wedding extends ZhaoCha<Name> {
  readonly profile = VERSION_1;
  readonly gameInfo = RECORD;
  readonly stage = chamber();
  readonly hints = mapHints(TIP, chamber, ({ set, veil, chouTiSpine }, pen) => {
    hide(veil);
    chouTiSpine.upper.startOpen();
    pen.tap(set.feiChaDianNode.child('xinNiangTouchArea'));
    pen.tap(set.feiChaDianNode.child('chouTiTouchArea'));
  });

  override areas: Areas<this> = {
    *xinNiangTouchArea() {
      const { veil } = this.stage;
      yield tween(veil)
        .by(0.4, { y: 50, angle: -8 }, 'sineInOut')
        .by(0.5, { x: 90, y: 240, angle: -70, opacity: -255 }, 'sineIn')
        .play();
      hide(veil);
      this.unlock('LaoTaiTaiLian');
    },
    *chouTiTouchArea() {
      stopRattling(this.stage.chouTiSpine);
      yield this.stage.chouTiSpine.upper.open();
      this.unlock('MianJu');
    },
  };

  override begin(): void {
    rattle(this.stage.chouTiSpine);
  }

  override *found(name: Name): Script {
    const { people, doll, mask, kitten } = this.stage;
    switch (name) {
      case 'LaoTaiTaiLian':
        people.xinNiangSpine.mood('shy');
        hearts(people.groom, SILENT);
        break;
      case 'WaWaLian':
        hop(doll);
        break;
      case 'JingZhongLian':
        people.matchmaker.mood('shocked');
        break;
      case 'XiaoHaiLian':
        people.child.mood('worried').play(startle);
        break;
      case 'ZhongKuiLian':
        people.guardian.mood('happy').play(laugh);
        break;
      case 'MianJu':
        hop(mask);
        break;
      case 'MaoLian':
        hop(kitten);
        break;
      case 'JinTongLian':
        coins(people.boy.mood('laughing').loop(dance), SILENT);
        break;
      case 'YuNvLian':
        hearts(people.girl.mood('laughing').loop(dance), SILENT);
        break;
      case 'LianPu':
        for (const face of PAINTED_FACES.slice(1)) {
          smoke(people.actor.wear(face), { ...SILENT, y: 260, scale: 0.5, colour: '#ffe08c' });
          yield FACE_CHANGE_SECONDS;
        }
    }
  }

  override *ending(): Script {
    const { set, people, piper } = this.stage;
    const { groom, xinNiangSpine: bride, child, actor, guardian } = people;
    this.decorate();
    for (const guest of [piper, actor, child]) guest.takeOff('face').mood('laughing').loop(cheer);
    guardian.loop(clap);
    const [his, hers] = [set.at(...GROOM_PLACE), set.at(...BRIDE_PLACE)];
    groom.takeOff('face', 'farHand').mood('love').loop(hug).walkTo(his.x, his.y);
    yield bride.starts(stand).mood('laughing').loop(hug).walkTo(hers.x, hers.y);
    hearts(bride.face(groom), { ...SILENT, lasting: true });
  }
}

export default level({ script: Wedding, unlisted: { title: '找出十张脸' } });
