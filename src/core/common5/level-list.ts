/** The record of a level. Its scene, texts and pictures are in the level's own folder. */
export interface GameInfo {
  /** The bundle of the level; for a find-the-items map, that of its version. */
  bundle: string;
  /** The id of a find-the-items map. */
  gameId?: number;
  /** The name on the level's button and in reports. */
  title2: string;
  /** The name that goes with reports of touches. */
  titleUrl: string;
  /** Shown above the level; an empty one hides the title bar. */
  gameTitle: string;
  /** A badge on the level's button. */
  tag?: 'hot' | 'new';
  /** A level of this kind has a button for its rules. */
  gameType?: 'guize';
  isNeedTime: boolean;
  /** Seconds to play. */
  timeInit: number;
  /** Seconds that a video adds. */
  timeVideoAdd: number;
  /** Warns of a frightening level. */
  isTer: boolean;
}
