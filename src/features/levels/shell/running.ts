import type { Game } from './game';

/** The shell that is open. In a file of its own, as the shell starts levels and a start replaces the shell. */
export const running: { shell: Game | undefined } = { shell: undefined };
