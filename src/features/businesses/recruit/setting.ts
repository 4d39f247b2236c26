import type { Node, Picture } from '../../../engine';

/** Who, or what, is to be had on one page. */
export interface Candidate {
  name: string;
  /** A line of advertisement. */
  pitch: string;
  /** About 500 units high, with its foot at the node's place. */
  figure: Node;
  /** Shows the figure as it is, or as a dark shape. */
  reveal(isHired: boolean): void;
}

/** What sets the three recruit screens apart. */
export interface RecruitSetting {
  title: string;
  backdrop: Picture;
  /** The caption of the video button; "已" goes before it once it is used. */
  verb: string;
  /** The multipliers of one hire, of two, and so on, as the medals show them. */
  multipliers: readonly number[];
  /** The fixed texts about the multipliers and about the time that adds up. */
  terms: [string, string];
  /** Sent to the platform's analytics with a hire. */
  tag: string;
  /** Whether the operation reports record its videos. */
  reportsVideos?: boolean;
  /** A page that expires while the screen is open can be hired again only at the next visit. */
  oncePerVisit?: boolean;
}

/** The colour of what isn't hired yet. */
export const SHADOW = 0x2c2030;
