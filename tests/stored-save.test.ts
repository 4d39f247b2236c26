/*
 * Loads a late-game save through `User` and serializes it again, so that a stored field that is
 * lost or altered fails with its name.
 */
import { beforeEach, expect, it } from 'vitest';
import { FIELDS, User } from '../src/core/save';
import { setNow, stage } from '../src/engine';
import SAVE from './late-game-save.json';

/** Written anew at each start. */
const OWN_TIME = ['lastOnlineTime', 'lastOnlineTimestamp'];

beforeEach(() => {
  stage.clear();
  setNow(SAVE.lastOnlineTimestamp);
});

it('keeps all that a player late in the story has stored', () => {
  User.initiUser_custom(SAVE);
  const stored = JSON.parse(User.getSaveData_custom());
  for (const [name, value] of Object.entries(SAVE)) {
    const lost = `"${name}" is in the saves of players: its name and its values have to stay`;
    expect(Object.keys(FIELDS), lost).toContain(name);
    // The two times may differ in value, but `FIELDS` still has to list them.
    if (!OWN_TIME.includes(name)) expect(stored[name], lost).toEqual(value);
  }
});
