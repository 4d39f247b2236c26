import { soft } from '../../../core/pictures';
import type { Node } from '../../../engine';
import { swaying } from '../../../props/idling';
import { picture, text, textButton, write } from '../../../ui/build';
import { beckoning, videoButton } from '../../../ui/buttons';
import { ABOVE_EXIT } from '../../../ui/place-screen';
import { popup } from '../../../ui/popup';
import { clicking } from './frame';
import type { DailyGoes, DrawPlace } from './places';

/** The words of a place's popup, and the names of its nodes. */
export interface BoxWords {
  names: { popup: string; open: string; count: string; video: string; close: string };
  title: string;
  /** Beneath the box, while it can be opened and while it takes a video. */
  teaser: string;
  aboutVideo: string;
  open(left: number): string;
  video: string;
}

const BUTTON = { y: -205, width: 400 };

/** Shows a closed box and offers to open it, or a video when today's goes are used up. */
export class BoxPopup {
  readonly node: Node;
  readonly #open: Node;
  readonly #count: Node;
  readonly #video: Node;
  readonly #note = text('note', '', { y: -112 }, { size: 28, bold: true });

  constructor(
    private readonly place: DrawPlace & { goes: DailyGoes },
    private readonly words: BoxWords,
    box: Node,
    on: { open(): void; video(): void },
  ) {
    const { names } = words;
    this.#open = textButton(names.open, '', 'green', on.open, BUTTON);
    this.#count = this.#open.child('caption').set({ name: names.count });
    this.#video = videoButton(names.video, words.video, 'orange', on.video, BUTTON);
    const content = [
      picture('glow', soft.glow, { y: 80, width: 460, height: 400 }),
      swaying(box.set({ y: -60, anchorY: 0 }), 2.5, 0.35),
      this.#note,
      beckoning(this.#open),
      this.#video,
    ];
    const size = { width: 540, height: 600 };
    this.node = popup(names.popup, words.title, size, content, () => this.close());
    this.node.order = ABOVE_EXIT;
    const close = this.node.child('frame').child('board').child('closeBtn');
    for (const button of [this.#open, this.#video, close.set({ name: names.close })]) {
      clicking(place, button);
    }
    this.showCount();
  }

  showCount(): void {
    const { words } = this;
    const left = this.place.goes.left();
    this.#open.active = left > 0;
    this.#video.active = left <= 0;
    write(this.#count, words.open(left));
    write(this.#note, left > 0 ? words.teaser : words.aboutVideo);
  }

  close(): void {
    this.node.destroy();
  }
}
