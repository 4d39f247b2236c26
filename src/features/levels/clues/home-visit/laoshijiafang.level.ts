import { Common5 } from '../../../../core/common5';
import { glide, type Script } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import { give, stand } from '../../../../people/movements/basics';
import { cheer, clap } from '../../../../people/movements/feelings';
import { hearts } from '../../../../props/effects/signs';
import { dialogue, music, soundBank } from '../../../../sound';
import { redraw } from '../../../../ui/build';
import { type ClueAct, ClueLevel, level } from '../shared';
import { alley, realHome, showFlat } from './layers';
import { CLUES, GRANNYS_LINES, TIME_SKIPS } from './lines';
import art from './pictures';

/** 老师家访: why does the best pupil sleep in class? */
class LaoShiJiaFang extends ClueLevel {
  readonly home = realHome(this);
  readonly layers: ClueAct[] = [showFlat(this), alley(this), this.home.act];
  override music = '';
  override closesLogOnTap = false;
  override curtainFades = true;

  override *begin(): Script {
    for (const [index, timeSkip] of TIME_SKIPS.entries()) {
      yield* this.search();
      yield 3;
      yield* this.curtain(timeSkip);
      yield 2;
      yield* this.nextLayer();
      Common5.stopMusic();
      this.changeMusic(index === 0 ? 'sound/场景二背景音' : '');
    }
    yield* this.search();
    this.run(this.#teacherComes());
    yield 3;
    this.win(3);
  }

  /** She has stood outside all night; now it is morning, and there is soup. */
  *#teacherComes(): Script {
    const { set, teacher, boy, granny, night, view } = this.home;
    yield 1.3;
    // She needs the rest of the night to come from beyond a wide window to the edge of a phone's.
    show(teacher.mood('happy'));
    const arrival = teacher.walkTo(set.at(690, 0).x, teacher.y);
    yield 0.7;
    for (const shade of night) glide(shade, 0.8, { opacity: 0 });
    redraw(view, art.晨窗);
    boy.takeOff('hand').face('right').play(stand);
    granny.mood('laughing').loop(clap);
    yield arrival;
    hearts(teacher.loop(give), { lasting: true });
    boy.mood('laughing').loop(cheer);
  }
}

const sounds = soundBank({
  场景二背景音: music('sad'),
  ...dialogue(['woman', 'child', 'villain', 'loud-girl'], Object.values(CLUES)),
  ...dialogue(['old-woman'], GRANNYS_LINES),
});

export default level({ script: LaoShiJiaFang, sounds });
