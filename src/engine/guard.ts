/**
 * Calls something of the game. A fault in it is told in the console and ends this call alone: the
 * frame, the finger or the event that led to it goes on for everybody else.
 */
export function guard<Argument = undefined>(
  call: ((argument: Argument) => void) | undefined,
  self?: unknown,
  argument?: Argument,
): void {
  try {
    call?.call(self, argument as Argument);
  } catch (error) {
    console.error(error);
  }
}
