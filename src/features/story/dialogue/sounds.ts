import { CHAT_PERSONS, ChatManager } from '../../../rules';
import { soundBank, speech } from '../../../sound';
import { roleOf } from './acting';

/** Every face-to-face line, in the voice of who says it. */
export const sounds = soundBank(
  Object.fromEntries(
    CHAT_PERSONS.filter(({ type }) => type === 'DH').flatMap(({ jsonName }) =>
      (ChatManager.getPersonConfig(jsonName) ?? []).map((line) => [
        line.contentDesc,
        speech(line.contentDesc, roleOf(jsonName, line).voice),
      ]),
    ),
  ),
);
