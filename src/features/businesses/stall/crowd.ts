/*
 * Links the walkers of the trade, which are plain data, to their figures in the street. `bring`
 * makes the figure, and the other methods find it again through the walker. It also lays out the
 * wishes, which have to share the space above the heads.
 */
import { Customer, type Street } from './customer';
import { RICH_MAN, type Walker } from './trade';
import { placeWishes } from './wishes';

/** The figures of all who are in the street. */
export class Crowd {
  /**
   * Weak, so an entry does not keep a walker alive after the trade has dropped him.
   */
  readonly #customers = new WeakMap<Walker, Customer>();
  readonly #street: Street;

  constructor(street: Omit<Street, 'spreadWishes'>) {
    this.#street = { ...street, spreadWishes: () => this.#spreadWishes() };
  }

  bring(walker: Walker): void {
    this.#customers.set(walker, Customer.enter(this.#street, walker));
  }

  of(walker: Walker): Customer {
    // Holds only for a walker who was brought in before; the cast hides an undefined for others.
    return this.#customers.get(walker) as Customer;
  }

  /** Keeps the rich man at the stall, if he is waiting there. */
  holdRichMan(): Customer | undefined {
    const walker = [...this.#street.trade.goumaiPeopleList].find(({ kind }) => kind === RICH_MAN);
    const richMan = walker && this.of(walker);
    richMan?.hold();
    return richMan;
  }

  hideWishes(): void {
    for (const customer of this.#all()) customer.hideWish();
  }

  #spreadWishes(): void {
    // Sorted from left to right, so that places[index] belongs to the customer at the same index
    // and the bubbles do not cross.
    const asking = this.#all()
      .filter(({ isAsking }) => isAsking)
      .sort((one, other) => one.node.x - other.node.x);
    const { places, scale } = placeWishes(asking.map(({ node }) => node.x));
    for (const [index, customer] of asking.entries()) {
      customer.moveWish(places[index] as number, scale);
    }
  }

  #all(): Customer[] {
    // The trade's list decides who is present; a walker without a figure is skipped.
    return [...this.#street.trade.runPeopleList].flatMap(
      (walker) => this.#customers.get(walker) ?? [],
    );
  }
}
