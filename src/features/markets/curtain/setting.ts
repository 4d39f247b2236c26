import type { Node, Picture } from '../../../engine';
import type { Look } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import type { Person } from '../../../people/person';
import type { InvestmentRecord, Outcome } from './rules';

/** A number for each count of stakes, from none to the video's. */
export type ByStakes = readonly [number, number, number, number, number];

export interface CandidateConfig {
  /** On the plate at the edge of the stage. */
  title: string;
  look: Look;
  /** What the candidate does once the curtain is open. */
  act: Movement;
  /** The catchphrase, for a setting in which the candidates speak. */
  desc?: string;
  /** Seconds until the figure has finished its tease. */
  delayRen: ByStakes;
  /** The curtain's height; 1300 is open. */
  lianziPosiY: ByStakes;
  /** What happens to the figure as the face comes into view. */
  unmask?(figure: Person): void;
}

type Watcher = readonly [name: string, look: Look];
/** Who watches from the left and from the right. */
export type Audience = readonly [Watcher, Watcher];

/** All in which the two curtain shows differ. */
export interface CurtainSetting {
  name: string;
  /** The bundle with the candidates' voices. */
  bundle: string;
  art: Record<'hall' | 'frame' | 'cloth', Picture>;
  /** Of a candidate's shadow on the cloth. */
  shadowTint: number;
  /** Units on the stage for each unit of a curtain's height: three stakes lift it to the chin. */
  lift: number;
  /** As the story stands now. */
  audience(): Audience;
  candidates: readonly CandidateConfig[];
  records: readonly InvestmentRecord[];
  currency: {
    name: 'gold' | 'yuanbao';
    icon: Picture;
    balance(): number;
    take(amount: number): void;
  };
  /** The curtain's height at the start and after a result. */
  restingHeight: number;
  /** Seconds that the curtain takes. */
  delayLian: ByStakes;
  isSlowMotion: boolean;
  reports: { stake: string; video: { tag: string; name?: string } };
  /** The words on the result. */
  describe(page: number, outcome: Outcome): { descStr: string; moneyStr?: string };
  /** Moves the story on after an outcome. Returns a popup if it has something to tell. */
  advanceStory(page: number): Node | undefined;
}
