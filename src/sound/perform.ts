import { playPhrase } from './music';
import type { Recipe } from './recipe';
import type { Score } from './score';
import { babble } from './speech';

/** Turns a recipe into notes. Music comes phrase by phrase and never ends. */
export function perform(recipe: Recipe, phrase = 0): Score {
  switch (recipe.kind) {
    case 'music':
      return playPhrase(recipe.mood, recipe.piece, phrase);
    case 'speech':
      return babble(recipe.text, recipe.speaker);
    case 'effect': {
      const ends = recipe.notes.map((note) => note.at + note.tone.seconds);
      return { notes: recipe.notes, seconds: Math.max(0, ...ends) };
    }
  }
}
