import { CN, cnAllList, isConcern, type SingleReport } from '../../concern.ts';
import { reportPillar } from '../../ys/year.ts';
import { ANIMAL_ICON } from '../shell/icons.ts';
import type { OrderRecord } from './orders.ts';
import { catalogueTexts, orderTexts } from './texts.ts';

export interface ProductEntry {
  title: string;
  sub: string;
  /** Won; the reports that only the all-in-one has are without. */
  price?: number;
  /** Its contents, or one line on them. */
  pages?: readonly string[] | string;
}

/** What has a price. */
export type Sold = SingleReport | 'mini' | 'all';

const entry = <T>(table: Record<string, T>, key: string): T | undefined =>
  Object.hasOwn(table, key) ? table[key] : undefined;

/** A product in the current language. The key may come from a route or a stored order. */
export function PROD(key: string): ProductEntry | undefined {
  const { products, extra, all, mini } = catalogueTexts().CN_CATALOGUE;
  return entry<ProductEntry>({ ...extra, ...products, all, mini, ...orderTexts().REPORT.products }, key);
}

export const priceOf = (key: Sold): number => PROD(key)!.price!;

export const won = (amount: number): string => orderTexts().REPORT.won(amount);

/** A concern can be had from the price of one question on. */
export const fromPrice = (): string => catalogueTexts().CN_CATALOGUE.from(won(priceOf('mini')));

export function prodIcon(key: string): string {
  if (isConcern(key)) return CN[key].icon;
  if (key === 'newyear') return ANIMAL_ICON[reportPillar().branch]!;
  return entry({ astro: 'sparkles', tti: 'tiger', group: 'handshake', match: 'two_hearts' }, key) ?? 'gem_stone';
}

/** The line under a product's title in a list. */
export const cnHook = (key: string): string => entry(catalogueTexts().CN_CATALOGUE.hook, key) ?? PROD(key)?.sub ?? '';

/** A one-question order is told by its concern too. None for a product that this version doesn't know. */
export function orderTitle({ prod, concern }: Pick<OrderRecord, 'prod' | 'concern'>): string | undefined {
  const about = prod === 'mini' && concern && PROD(concern);
  return about ? `${PROD(prod)!.title} · ${about.title}` : PROD(prod)?.title;
}

/** What the all-in-one's reports cost one by one, and what it saves: in won and in whole percent. */
export function allSaving(): { sum: number; saved: number; percent: number } {
  const sum = cnAllList(catalogueTexts().CN_CATALOGUE.groups).reduce((total, key) => total + priceOf(key), 0);
  const saved = sum - priceOf('all');
  return { sum, saved, percent: Math.round((saved / sum) * 100) };
}
