// What every level is made of.

export { numbered } from '../../../ui/numbered';
export { level } from '../shell/definition';
export { type Hints, hintList, pictureHints, textHints } from './hints';
export { type Act, Level, type Reactions, type Result } from './level';
export { caption, type Line, line, NARRATOR, narration, written } from './lines';
