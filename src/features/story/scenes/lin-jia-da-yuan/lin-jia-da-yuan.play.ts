/*
 * Hands the steps of the first scene to the play-through runner.
 */
import { playThrough } from '../../../../../tests/player';
import { playFirstScene } from './lin-jia-da-yuan.steps';

playThrough('the first scene', {}, playFirstScene);
