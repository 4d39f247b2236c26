/** The list of all levels. */
export interface LevelCatalogue {
  /** A level's place in this list is its number everywhere. */
  zmGameConfig: GameInfo[];
  /** Series of levels, in the order in which they are shown. */
  GameAllType: { Levels: number[] }[];
}

/** One level. */
export interface GameInfo {
  /** The bundle of the level, loaded after `subbundle` (if it names one). */
  bundle: string;
  subbundle?: string;
  /** Path of the level's scene in `bundle`. */
  url: string;
  /** Path of a find-the-items map in `subbundle`. */
  suburl?: string;
  /** The name on the level's button and in reports. */
  title2: string;
  /** The name that goes with reports of touches. */
  titleUrl: string;
  /** Shown above the level; an empty one hides the title bar. */
  gameTitle: string;
  /** The picture of the level's button. */
  unlockImg: string;
  tag?: 'hot' | 'new' | '';
  isNeedTime: boolean;
  /** Seconds to play. */
  timeInit: number;
  /** Seconds that a video adds. */
  timeVideoAdd: number;
  /** Warns of a frightening level. */
  isTer: boolean;
  toolTip?: string;
  answer?: string;
  /** A picture with the answer, in `subbundle`. */
  answerImg?: string;
  /** A picture with the answer, in `bundle`. */
  answerImgbandle?: string;
  /** Chooses the map and its rules in the find-the-items scenes. */
  gameId: number;
  /** "guize" shows the button with the rules. */
  gameType: string;
}
