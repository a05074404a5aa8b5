// What each family of pictures has in common: folder, canvas and the width it is rendered at.
const two = number => String(number).padStart(2, '0');
export const icon = (name, draw) => ({ file: `icons/${name}.png`, canvas: [96, 96], air: 2, width: 144, draw });
export const menu = (name, draw, width = 192) => ({ file: `img/menu/${name}.png`, canvas: [96, 96], air: 4, width, draw });
export const quick = (name, draw) => ({ file: `img/quick/q_${name}.png`, canvas: [96, 96], air: 4, width: 192, draw });
export const portrait = (branch, draw) => ({ file: `img/tti/a${two(branch)}.jpg`, canvas: [480, 480], width: 480, draw });
export const tarot = (number, draw) => ({ file: `img/tarot/t${two(number)}.jpg`, canvas: [560, 920], width: 560, draw });
export const mascot = (name, draw) => ({ file: `img/velmo/${name}.webp`, canvas: [400, 400], width: 512, draw });
export const fairy = (name, draw) => ({ file: `img/spirit/${name}.png`, canvas: [400, 480], width: 600, draw });
