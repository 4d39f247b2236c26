/**
 * Runs a callback of the game. If it throws, the error is logged and the caller goes on: one faulty
 * handler must not stop the frame, the touch or the event for the others.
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
