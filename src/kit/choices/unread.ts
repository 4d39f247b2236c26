/**
 * Seconds that a choice stands before it can be made. It comes by itself, and a finger that was on its
 * way to something beneath would answer a question that nobody has read.
 */
export const UNREAD_SECONDS = 0.5;
