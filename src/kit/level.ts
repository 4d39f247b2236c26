import { Common5 } from '../core/common5';
import { ZaVuDurizo } from '../core/reports/za-vu-durizo';
import { User } from '../core/save';
import { Component, type Node, now, type Picture } from '../engine';

/** The question that a level asks with its choice layer. */
export interface ChoiceSet {
  chooseTitle?: string;
  btnArray: string[];
  /** What each button means to the level. */
  btnArrayResult?: string[];
  /** The buttons stand side by side, as "left" and "right" must. */
  isRow?: boolean;
}

/** How a level helps its players. */
export enum HintKind {
  /** A tip and an answer for each step. */
  Text = 0,
  /** One video shows tip and answer together. */
  Rule = 1,
  /** A picture with the answer. */
  Picture = 2,
  /** A numbered list whose entries are earned in play. */
  List = 3,
}

/** A picture, or a function that builds a node with a size. It is scaled to fit the tip panel. */
export type AnswerPicture = Picture | (() => Node);

/** What the running level tells the shell around it. Each level sets all of it as it loads. */
export const Common = {
  Type: HintKind.Text,
  /** Shown in the list of hints in place of the next one, after a step in the wrong order. */
  SpeTip: '',
  /** The current step. */
  subLevel: 0,
  /** A tip for each step, or the numbered list. */
  GameSubTipConfigs: null as readonly string[] | null,
  /** An answer for each step. */
  GameSubAnswerConfigs: null as readonly string[] | null,
  /** The scene with its solutions marked. */
  answerPicture: null as AnswerPicture | null,
  /** The question on the screen. */
  GameSubChooseArray: null as ChoiceSet | null,
  /** The contract was opened since the start of the game. */
  isEnterJituan: false,
};

/** Reports how long a level was played. */
export abstract class WordGameBaseComptent extends Component {
  /** The name of the level in reports. */
  gameName = '';
  /** In milliseconds since the epoch. */
  startDaDianTime = 0;
  /** Its name in touch reports. Kept from the start: by the end, another level may be selected. */
  #touchName = '';

  override start(): void {
    this.startDaDianTime = now();
    const level = Common5.selectGameInfo;
    this.gameName = level?.title2 ?? '';
    this.#touchName = level?.titleUrl ?? '';
  }

  override onDestroy(): void {
    const seconds = Math.floor((now() - this.startDaDianTime) / 1000);
    // A level that was left before its first frame was never played.
    if (this.startDaDianTime === 0 || seconds <= 0) return;
    Common5.ReportDYTime('inLevel', this.gameName, seconds);
    ZaVuDurizo.StayTimeReport(seconds, this.#touchName);
  }

  /** Moves the strips of a layer up a little. */
  changePosi(layer: Node): void {
    for (const name of ['HeadNodeList', 'chadianIconList']) {
      const strip = layer.find(name);
      if (strip) strip.y += 55;
    }
  }
}

export const DaDianScript = {
  /** Reports when the player enters the selected level for the first time in this run of the game. */
  userEnterDaDian(): void {
    const title = Common5.selectGameInfo?.title2;
    if (!title || User.getDadianListGame()[title]) return;
    User.setDadianListGame(title, true);
    Common5.ReportDY('inLevel', `${title}-玩家`);
  },
};
