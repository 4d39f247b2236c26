import { type Line, line, NARRATOR } from '../../shared/lines';

/** A line for the dialogue box. */
export const told = (str: string): Line => line(NARRATOR, str);

/** The steps of an answer as one text. */
export const numbered = (...steps: string[]): string =>
  steps.map((step, index) => `${index + 1}.${step}`).join('\n');
