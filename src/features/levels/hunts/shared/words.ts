import { type Line, line, NARRATOR } from '../../shared/lines';

/** A line for the dialogue box. */
export const told = (str: string): Line => line(NARRATOR, str);
