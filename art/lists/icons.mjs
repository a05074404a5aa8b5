// The small icons of the whole app.
import * as dog from '../drawings/animals/dog.mjs';
import * as dragon from '../drawings/animals/dragon.mjs';
import * as goat from '../drawings/animals/goat.mjs';
import * as horse from '../drawings/animals/horse.mjs';
import * as monkey from '../drawings/animals/monkey.mjs';
import * as ox from '../drawings/animals/ox.mjs';
import * as pig from '../drawings/animals/pig.mjs';
import * as rabbit from '../drawings/animals/rabbit.mjs';
import * as rat from '../drawings/animals/rat.mjs';
import * as rooster from '../drawings/animals/rooster.mjs';
import * as snake from '../drawings/animals/snake.mjs';
import * as tiger from '../drawings/animals/tiger.mjs';
import * as things from '../drawings/things.mjs';
import { icon } from './make.mjs';

const animals = { rat, ox, tiger, rabbit, dragon, snake, horse, goat, monkey, rooster, dog, pig };

export const icons = [
  ...Object.entries(animals).map(([name, animal]) => icon(name, animal.icon)),
  ...Object.entries(things).map(([name, draw]) => icon(name, draw)),
];
