import { coverTexts } from '../../concern/texts.ts';
import { PRODUCT_TEXTS } from '../../shop/texts.ts';
import { ysTexts } from '../../widgets/ystexts.ts';

/** What a report's sections, its today card and its cover read. */
export const CONTENT_TEXTS = [...PRODUCT_TEXTS, coverTexts, ysTexts];
