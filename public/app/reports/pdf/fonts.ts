import { pause } from '../../shell/wait.ts';

/** Print goes on without a font that hasn't come by then, in ms. */
const PATIENCE = 8_000;

/** Waits for all fonts that a document needs. `fonts.ready` won't do: WebKit settles it while they are on their way. */
export async function fontsOf(page: Document): Promise<void> {
  const end = performance.now() + PATIENCE;
  const coming = (): boolean => {
    // Fonts are asked for when text is laid out.
    page.body.getBoundingClientRect();
    return page.fonts.status === 'loading';
  };
  while (coming() && performance.now() < end) await pause(20);
}
