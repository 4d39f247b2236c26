/** What the popup says at the end of one scene. A scene leaves out what it never shows. */
export interface TaskResultText {
  /** The hero is dressed for the old kingdom. */
  isAncient?: boolean;
  selectContentStr?: string;
  selectLeftBtnStr?: string;
  selectRightBtnStr?: string;
  successTitle?: string;
  successStr?: string;
  successBtnStr?: string;
  /** The task is done, but it is nothing to laugh about. */
  isUneasy?: boolean;
  /** The video button of a success. */
  successBtnStr2?: string;
  failTitle?: string;
  failStr?: string;
  failADBtnStr?: string;
  failContinueBtnStr?: string;
}
