import { playThrough } from '../../../../../tests/player';
import { playFirstScene } from './mansion.steps';

playThrough('the first scene', {}, playFirstScene);
