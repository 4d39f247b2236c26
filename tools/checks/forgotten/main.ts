/*
 * Hands what forgottenThings finds in the project of the root's tsconfig.json to report.
 */
import { fileURLToPath } from 'node:url';
import { API } from 'typescript/sync';
import { report } from '../sources';
import { forgottenThings } from './forgotten';

const cwd = fileURLToPath(new URL('../../..', import.meta.url));
const api = new API({ cwd });
const [project] = api.createSnapshot({ openProjects: ['tsconfig.json'] }).getProjects();
if (!project) throw new Error('tsconfig.json could not be read');
const problems = forgottenThings(project);
// The problems are plain strings, which outlive the compiler.
api.close();
report(problems);
