/*
 * Supplies the English names and blurbs of the products on offer, checked against the Korean list
 * through an import that exists for types alone.
 */
import type * as ko from './ko_products.ts';

/**
 * The icon values are identifiers rather than wording, so they stay as they are in translation.
 */
export const PRODUCTS = [
  {
    icon: 'scroll',
    name: 'In-depth Saju reading',
    text: 'What your eight characters say about temperament, money, work, and love.',
  },
  { icon: 'goat', name: '2027, Year of the Goat', text: 'The year’s outlook, its twelve months, and your best dates.' },
  {
    icon: 'two_hearts',
    name: 'In-depth compatibility',
    text: 'Two charts side by side: where you click and where to meet halfway.',
  },
  {
    icon: 'chart_increasing',
    name: 'Your ten-year luck',
    text: 'When to push ahead and when to build, decade by decade.',
  },
  { icon: 'crescent_moon', name: 'Monthly fortune note', text: 'Each month’s luck, with the dates worth marking.' },
] satisfies typeof ko.PRODUCTS;
