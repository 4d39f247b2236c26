import { Good } from '../../src/rules/good';
import { MainTaskIdEnum } from '../../src/rules/story/task-ids';
import { report, sourcesIn } from './sources';

// Code calls goods and tasks by their names. Only tables and saves know them by their numbers.

const ID =
  /(?:\b(?:good|goodId|task): |(?:[gG]ood\w*|holds|BagList|(?:start|finish|is)\w*Task|IfCurrent|hasBegun)\(|MainTaskIdEnum\.MainTask_|(?:\b|good|Task)Id [=!<>]+ )(\d{3,4})\b/;
/** Tests may try a number that nothing has. */
const TEST = /^[^:]+\.test\.ts:/;

const lines = Object.entries(sourcesIn('src', 'tests', 'tools')).flatMap(([file, code]) =>
  code.split('\n').map((line, index) => `${file}:${index + 1}: ${line.trim()}`),
);
report(
  lines.flatMap((line) => {
    const id = Number(line.match(ID)?.[1]);
    const name = Good[id] ?? MainTaskIdEnum[id];
    if (!id || (!name && TEST.test(line))) return [];
    return `${line}\n  ${id} ${name ? `is called ${name}` : 'is no task, and no good of src/rules/good.ts'}`;
  }),
);
