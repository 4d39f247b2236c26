import { Common5 } from '../../../../core/common5';
import type { Script } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import { cry, give } from '../../../../people/movements/basics';
import { hearts } from '../../../../props/effects/signs';
import { dialogue, music, soundBank } from '../../../../sound';
import { type ClueAct, ClueLevel, level } from '../shared';
import { alley, realHome, showFlat } from './layers';
import { CLUES, GRANNYS_LINES, TIME_SKIPS } from './lines';

/** 老师家访: why does the best pupil sleep in class? */
class LaoShiJiaFang extends ClueLevel {
  readonly home = realHome(this);
  readonly layers: ClueAct[] = [showFlat(this), alley(this), this.home.act];
  override music = '';
  override closesLogOnTap = false;

  override *begin(): Script {
    for (const [index, timeSkip] of TIME_SKIPS.entries()) {
      yield* this.search();
      yield 3;
      yield* this.curtain(timeSkip);
      yield* this.nextLayer(3);
      Common5.stopMusic();
      this.changeMusic(index === 0 ? 'sound/场景二背景音' : '');
    }
    yield* this.search();
    this.win(6);
    yield 2;
    yield* this.#teacherComes();
  }

  *#teacherComes(): Script {
    const { set, teacher, boy, granny } = this.home;
    show(teacher.mood('happy'));
    yield teacher.walkTo(set.at(640, 0).x, teacher.y);
    hearts(teacher.loop(give), { lasting: true });
    boy.face(teacher).loop(cry);
    granny.mood('happy');
  }
}

const sounds = soundBank({
  场景二背景音: music('sad'),
  ...dialogue(['woman', 'child', 'villain', 'loud-girl'], Object.values(CLUES)),
  ...dialogue(['old-woman'], GRANNYS_LINES),
});

export default level({ script: LaoShiJiaFang, sounds });
