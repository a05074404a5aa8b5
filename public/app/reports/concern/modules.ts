import { customTexts } from '../../almanac/texts.ts';
import { catTexts } from '../../cat/texts.ts';
import { answerTexts, cardTexts, readingTexts, reportTexts, shopTexts, TALK_TEXTS } from '../../concern/texts.ts';
import { lazy } from '../../shell/lazy.ts';
import { PRODUCT_TEXTS } from '../../shop/texts.ts';
import { ysTexts } from '../../widgets/ystexts.ts';
import { premiumTexts } from '../contents/texts.ts';

const FRAME_TEXTS = [...PRODUCT_TEXTS, reportTexts];

/** What a report on a concern reads. */
export const CONCERN_TEXTS = [...FRAME_TEXTS, ...TALK_TEXTS, cardTexts, catTexts, customTexts, premiumTexts, ysTexts];

export const concernReport = lazy(() => import('./report.ts'), ...CONCERN_TEXTS);
export const concernIntro = lazy(() => import('./intro.ts'), ...FRAME_TEXTS, answerTexts, readingTexts, shopTexts);
