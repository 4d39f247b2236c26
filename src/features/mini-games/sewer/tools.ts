import { User } from '../../../core/save';
import type { Picture } from '../../../engine';
import { DRAW_PLACES, type VideoNames } from '../shared/places';
import type { VideoLock } from '../shared/rules';
import type { ToolButton } from '../shared/tool-bar';
import art from './pictures';

const { videos } = DRAW_PLACES.sewer;

/** What is lowered into the manhole. */
export interface Implement {
  /** The name of its weights in the draw. */
  key: 'gunzi' | 'tanhuangguan' | 'xichengqi' | 'jiuchidingpa';
  picture: Picture;
}

export interface Tool extends Implement {
  button: ToolButton;
  /** Its name in the reports. */
  report: string;
  /** In gold. It is only shown. */
  price: number;
  lock?: VideoLock;
}

const lock = (counter: 'tanhuang' | 'xichen', needed: number, video: VideoNames): VideoLock => ({
  video,
  needed,
  get: () => User.getTaofenArray()[counter],
  set: (watched) => User.setTaofenArray({ ...User.getTaofenArray(), [counter]: watched }),
});

const STICK: Tool = {
  key: 'gunzi',
  picture: art.stick,
  button: { name: 'toggle1', caption: '棍子', icon: art.stickIcon },
  report: '棍子',
  price: 10,
};

const SPRING: Tool = {
  key: 'tanhuangguan',
  picture: art.spring,
  button: { name: 'toggle2', caption: '弹簧通渠器', icon: art.springIcon },
  report: '弹簧器',
  price: 60,
  lock: lock('tanhuang', 1, videos.spring),
};

export const VACUUM: Tool = {
  key: 'xichengqi',
  picture: art.vacuum,
  button: { name: 'toggle3', caption: '吸尘器', icon: art.vacuumIcon },
  report: '吸尘器',
  price: 300,
  lock: lock('xichen', 2, videos.vacuum),
};

export const TOOLS = [STICK, SPRING, VACUUM];

/** A video lends it for five digs at once. */
export const RAKE: Implement = { key: 'jiuchidingpa', picture: art.rake };
