import type { Field, TextMap } from './field';
import { GameMgr } from './game-mgr';
import { FIELDS, gameData, type UserGameData } from './user-game-data';

type Fields = typeof FIELDS;

/** '*' derives the accessor's name from the field's; '' means no accessor. */
type Accessor<Verb extends string, Name extends string, Given> = Given extends '*'
  ? `${Verb}${Capitalize<Name>}`
  : Given extends ''
    ? never
    : Given & string;

type Getters = {
  [Name in keyof Fields as Accessor<'get', Name, Fields[Name]['getter']>]: () => UserGameData[Name];
};

type Setters = {
  [Name in keyof Fields as Accessor<'set', Name, Fields[Name]['setter']>]: (
    value: UserGameData[Name],
    save?: boolean,
  ) => void;
};

/**
 * The accessors that follow from the table of fields. A getter hands out the live value. A setter
 * asks for a save, unless its last argument is false or its field is quiet.
 */
export const plainAccessors = {} as Getters & Setters;

const accessors = plainAccessors as unknown as TextMap<unknown>;
const values = gameData as TextMap<unknown>;
for (const [name, field] of Object.entries<Field<unknown, string, string>>(FIELDS as never)) {
  const ownName = name.charAt(0).toUpperCase() + name.slice(1);
  const { getter, setter } = field;
  if (getter) accessors[getter === '*' ? `get${ownName}` : getter] = () => values[name];
  if (!setter) continue;
  accessors[setter === '*' ? `set${ownName}` : setter] = (value: unknown, save = true) => {
    values[name] = value;
    if (save && !field.isQuiet) askForSave();
  };
}

export function askForSave(): void {
  GameMgr.getInstance_custom().saveGameData_custom();
}
