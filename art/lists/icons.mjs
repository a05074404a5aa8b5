// The small icons of the whole app.
import * as dragon from '../drawings/animals/dragon.mjs';
import * as horse from '../drawings/animals/horse.mjs';
import * as rabbit from '../drawings/animals/rabbit.mjs';
import * as rat from '../drawings/animals/rat.mjs';
import * as tiger from '../drawings/animals/tiger.mjs';
import * as things from '../drawings/things.mjs';
import { icon } from './make.mjs';

export const icons = [
  icon('rat', rat.icon), icon('tiger', tiger.icon), icon('rabbit', rabbit.icon), icon('dragon', dragon.icon), icon('horse', horse.icon),
  ...Object.entries(things).map(([name, draw]) => icon(name, draw)),
];
