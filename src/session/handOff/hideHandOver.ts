/*
 * Takes the hand-off out of the address merely by being imported.
 */
import { readHandOver } from './handOver';

readHandOver();
