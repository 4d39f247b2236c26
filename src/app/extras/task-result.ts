/*
 * Lets callers work the result popup by scene numbers and button names. The three `initView`
 * functions look the number up in one table and hand the text, with all other arguments, to the
 * popup's method of the same name. The two click functions find a button in the popup's node tree
 * and call its handler directly.
 */
import { Button } from '../../engine';
import { BIRTH, LOST_CHILD } from '../../features/places/home/tasks/lines';
import type { TaskResult } from '../../features/story/result/TaskResult.screen';
import type { TaskResultText } from '../../features/story/result/texts';
import { RESULT as LOVERS } from '../../features/story/scenes/caught-in-the-act/lines';
import { RESULT as DISGUISE } from '../../features/story/scenes/disguise/lines';
import { RESULT as GENERALS } from '../../features/story/scenes/fallen-generals/lines';
import { RESULT as INTERVIEW } from '../../features/story/scenes/interview/talk';
import { RESULT as SON } from '../../features/story/scenes/son-exchange/lines';
import { RESULT as TALLIES } from '../../features/story/scenes/tiger-tallies/lines';
import { RESULT as SEARCH } from '../../features/story/scenes/village-head-search/lines';
import { RESULT as THRONE } from '../../features/story/scenes/wife-on-throne/lines';
import { RESULT as OUTFITS } from '../../features/story/scenes/wife-outfits/lines';

// The popup that ends a scene, for callers that know the scenes by numbers and press its buttons.

/** By their `idTag`. */
const TEXTS = [
  BIRTH.result,
  LOST_CHILD.result,
  OUTFITS,
  INTERVIEW,
  LOVERS,
  SEARCH,
  GENERALS,
  TALLIES,
  THRONE,
  SON,
  DISGUISE,
];

type View = 'initView1' | 'initView2' | 'initView3';
/**
 * The parameters of a popup method without the first, the text. The functions below thus follow
 * any change in the popup's signatures.
 */
type Rest<Name extends View> =
  Parameters<TaskResult[Name]> extends [unknown, ...infer Others] ? Others : never;

/**
 * The number must be a position in `TEXTS`, 0 to 10; the cast hides from the compiler that others
 * give undefined.
 */
const textsOf = (idTag: number) => TEXTS[idTag] as TaskResultText;

export const initView1 = (popup: TaskResult, idTag: number, ...rest: Rest<'initView1'>): void =>
  popup.initView1(textsOf(idTag), ...rest);

export const initView2 = (popup: TaskResult, idTag: number, ...rest: Rest<'initView2'>): void =>
  popup.initView2(textsOf(idTag), ...rest);

export const initView3 = (popup: TaskResult, idTag: number, ...rest: Rest<'initView3'>): void =>
  popup.initView3(textsOf(idTag), ...rest);

/** Gives an answer, as long as the choice is open. */
const answer = (name: string) => (popup: TaskResult) => {
  // Looked up anew at each press: without a `selectNode` the chain ends in undefined, and the
  // press does nothing.
  const board = popup.node.find('selectNode')?.child('frame').child('board');
  const button = board?.child(name).get(Button);
  // The handler gets the button's own value and the button itself.
  button?.handler?.(button.value, button);
};

export const onLeftBtnClick = answer('btnLeft');
export const onRightBtnClick = answer('btnRight');
