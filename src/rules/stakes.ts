import { type Due, Dues } from './dues';

/**
 * What a player has put in and not yet lost. Whoever leaves the screen leaves it there, but a game that is
 * closed, or ended by the system, gives it back at the next start.
 */
export class Stakes {
  #held = 0;

  constructor(private readonly due: Due) {}

  /** Call in the same frame as the payment. */
  hold(amount: number): void {
    Dues.owe(this.due, amount);
    this.#held += amount;
  }

  /** So much of it is decided; all of it when the player leaves. */
  settle(amount = this.#held): void {
    Dues.strike(this.due, amount);
    this.#held -= amount;
  }
}
