import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

/** The code of each file, by its path from the project's root. */
export type Sources = Record<string, string>;

const root = fileURLToPath(new URL('../..', import.meta.url));

/** The files in some folders whose names end like that, by their paths from the project's root. */
export const filesIn = (ending: string, ...folders: string[]): string[] =>
  folders.flatMap((folder) =>
    readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
      .map((file) => `${folder}/${file.replaceAll('\\', '/')}`)
      .filter((file) => file.endsWith(ending)),
  );

export const sourcesIn = (...folders: string[]): Sources => textsOf(filesIn('.ts', ...folders));

export const textsOf = (files: string[]): Sources =>
  Object.fromEntries(files.map((file) => [file, readFileSync(join(root, file), 'utf8')]));

/** Prints what a check has found, and has the command fail. */
export function report(problems: readonly string[]): void {
  for (const line of problems) console.error(line);
  if (problems.length > 0) process.exitCode = 1;
}
