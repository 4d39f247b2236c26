import { playMusic } from './music';
import type { Recipe } from './recipe';
import type { Score } from './score';
import { babble } from './speech';

/** Turns a recipe into notes; music goes on with its next turn. */
export function perform(recipe: Recipe, turn = 0): Score {
  switch (recipe.kind) {
    case 'music':
      return playMusic(recipe.mood, recipe.piece, turn);
    case 'speech':
      return babble(recipe.text, recipe.speaker);
    case 'effect': {
      const ends = recipe.notes.map((note) => note.at + note.tone.seconds);
      return { notes: recipe.notes, seconds: Math.max(0, ...ends) };
    }
  }
}
