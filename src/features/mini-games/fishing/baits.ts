import { User, type YuerState } from '../../../core/save';
import { DataManageUtil } from '../../../core/save/data-manage-util';
import type { Picture } from '../../../engine';
import { DRAW_PLACES, type VideoNames } from '../shared/places';
import type { ToolButton } from '../shared/tool-bar';
import art from './pictures';

const { videos } = DRAW_PLACES.fishing;
const COLUMN = 'yuer';

/** A bait changes how the hook looks and what the player must hold, never what he catches. */
export interface DiaoyuYuer {
  name: string;
  button: ToolButton;
  /** Gold that the player must hold to cast. It isn't taken. */
  price: number;
  /** A bait without a video is open from the start. */
  video?: VideoNames;
  /** So many videos open it for good. */
  needed?: number;
  /** A video opens it for so many casts. */
  casts?: number;
}

type Terms = Omit<DiaoyuYuer, 'name' | 'button'>;
const bait = (name: string, node: string, icon: Picture, terms: Terms): DiaoyuYuer => ({
  name,
  button: { name: node, caption: name, icon },
  ...terms,
});

export const HOOK = bait('鱼钩', 'yugouNode1', art.putongyugou, { price: 20 });
export const WORM = bait('蚯蚓', 'yugouNode2', art.qiuying, {
  price: 300,
  video: videos.worm,
  needed: 1,
});
export const PASTE = bait('鱼饵', 'yugouNode3', art.yuer, {
  price: 800,
  video: videos.paste,
  needed: 2,
});
export const LIVER = bait('猪肝', 'yugouNode4', art.zhugan, {
  price: -1,
  video: videos.liver,
  casts: 5,
});
export const BAITS = [HOOK, WORM, PASTE, LIVER];

/** The state of each bait, in the order of the table. Those that the save lacks are added to it. */
export function getYuerData(): YuerState[] {
  const column = DataManageUtil.getDataByDataCol(User.getDiaoyuData(), COLUMN);
  const saved: (YuerState | null)[] = Array.isArray(column) ? column : [];
  const states = BAITS.map(
    ({ name, video }, id) =>
      saved.find((state) => state?.name === name) ?? {
        id,
        name,
        unlock: !video,
        spTimes: 0,
        freeTimes: 0,
      },
  );
  if (states.some((state, i) => state !== saved[i])) setYuerData(states);
  return states;
}

export function setYuerData(states: YuerState[]): void {
  User.setDiaoyuData(DataManageUtil.setDataByDataCol(User.getDiaoyuData(), COLUMN, states));
}

export const stateOf = (bait: DiaoyuYuer) => getYuerData()[BAITS.indexOf(bait)] as YuerState;

function change(bait: DiaoyuYuer, changes: Partial<YuerState>): void {
  setYuerData(
    getYuerData().map((state) => (state.name === bait.name ? { ...state, ...changes } : state)),
  );
}

/** Books a video that was watched for a locked bait. */
export function creditVideo(bait: DiaoyuYuer): void {
  const { casts, needed = 1 } = bait;
  const spTimes = stateOf(bait).spTimes + 1;
  change(bait, casts ? { unlock: true, freeTimes: casts } : { unlock: spTimes >= needed, spTimes });
}

/** Counts a cast, for a bait that has only so many. */
export function useBait(bait: DiaoyuYuer): void {
  if (!bait.casts) return;
  const freeTimes = Math.max(stateOf(bait).freeTimes - 1, 0);
  change(bait, { freeTimes, unlock: freeTimes > 0 });
}
