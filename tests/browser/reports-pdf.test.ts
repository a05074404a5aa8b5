/*
 * Checks the PDF that the app draws itself, from page layout to saving, sharing and mailing. One
 * helper takes the finished file apart and returns the page pictures, another looks for ink in
 * them, and a third listens in while pages are being set, because their elements are gone once the
 * file is done. The remaining tests follow the file to a download, a phone's share sheet or the
 * mail request.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { act, expect, expectToast, test } from './app.ts';
import { openOrders, order } from './orders.ts';
import { cached, givePhone, phoneCalls } from './phone.ts';

const ORDERS = [order('qz0abc123', 'all'), order('qz2', 'newyear')];
const TTI = 'mine-qz0abc123.tti';

// Gives each test here three times the usual time limit.
test.slow();

/** The pages' JPEGs, found as a viewer finds them: by the table at the file's end. */
function picturesIn(file: Buffer): Buffer[] {
  // With latin1 one character is one byte, so the byte offsets written in the file can be used on
  // the string as they are.
  const pdf = file.toString('latin1');
  // The number after startxref is where the table begins. If it is off by a byte, the check below
  // fails, as a strict viewer would.
  const table = pdf.slice(Number(/startxref\n(\d+)\n%%EOF/.exec(pdf)![1]));
  expect(table).toMatch(/^xref\n/);
  // Entries in use end in n. The free entry for object 0 ends in f and isn't matched, so the first
  // match is object 1, which is what i + 1 checks.
  const pictures = [...table.matchAll(/(\d{10}) 00000 n /g)].flatMap(([, offset], i) => {
    const [head, number, entries] = /^(\d+) 0 obj\n(.*)\n(?:stream\n)?/.exec(pdf.slice(Number(offset)))!;
    expect(Number(number)).toBe(i + 1);
    // A sheet is 794 by 1123 CSS pixels. At 0.75 points each that makes 595.5 by 842.25, and at
    // double density the picture's 1588 by 2246.
    if (entries!.includes('/Type/Page/')) expect(entries).toContain('/MediaBox[0 0 595.5 842.25]');
    if (!entries!.includes('/Subtype/Image/Width 1588/Height 2246')) return [];
    // The matched head ends right behind the word stream and its line end, so the picture's first
    // byte follows, and Length tells how many belong to it.
    const start = Number(offset) + head.length;
    return file.subarray(start, start + Number(/\/Length (\d+)/.exec(entries!)![1]));
  });
  // One picture for each page the file claims to have.
  expect(pictures).toHaveLength(Number(/\/Count (\d+)/.exec(pdf)![1]));
  return pictures;
}

/** Where dark print begins and ends above the footer, in pixels of the sheet. */
const inkOf = (page: Page, jpeg: Buffer) =>
  page.evaluate(async base64 => {
    const picture = Object.assign(new Image(), { src: `data:image/jpeg;base64,${base64}` });
    await picture.decode();
    // Drawn at half its size, so that a row of the canvas is one CSS pixel of the sheet and can be
    // compared with the margins.
    const context = new OffscreenCanvas(794, 1123).getContext('2d')!;
    context.drawImage(picture, 0, 0, 794, 1123);
    // Looks at one row from x 60 to 734, leaving out the same margin on both sides. Index 1 of
    // each four bytes is green, and a value under 120 counts as dark, so pale backgrounds and
    // lines are passed over.
    const inked = (y: number) =>
      context.getImageData(60, y, 674, 1).data.some((value, i) => i % 4 === 1 && value < 120);
    const rows = Array.from({ length: 1068 }, (_, y) => y).filter(inked);
    return { top: rows[0]!, bottom: rows.at(-1)! };
  }, jpeg.toString('base64'));

/** Makes a PDF with `extra` at the end of its first chapter, and tells how its pages were set. */
const setPages = (page: Page, key: string, extra = '') =>
  page.evaluate(
    async ([key, extra]) => {
      const all = (selector: string, place: ParentNode = document) => [...place.querySelectorAll(selector)];
      const told = (sheet: Element) => {
        // The footer is the sheet's last child, so the block before it is the last one of the
        // text.
        const last = sheet.lastElementChild!.previousElementSibling!;
        return {
          text: sheet.textContent,
          heading: sheet.firstElementChild!.textContent,
          footer: sheet.lastElementChild!.textContent,
          endsInHeading: last.matches('h2, h3'),
          bottom: last.getBoundingClientRect().bottom - sheet.getBoundingClientRect().top,
          rowsWithoutHead: all('table:not(:has(thead))', sheet).length,
          listStart: all('ol.long', sheet).map(list => [
            (list as HTMLOListElement).start,
            list.children[0]!.textContent,
          ]),
        };
      };
      const seen = { pages: [] as ReturnType<typeof told>[], drawings: 0, seals: 0, brackets: [] as number[] };
      // Runs inside the app's own assignment to __pdfStep, so the app can't go on to its next step
      // until this is done.
      const set = (step: string) => {
        // At this step the extra blocks go in before the first footer. They are there in time to
        // be divided among pages like the chapter's own.
        if (step === 'fontsready') all('.pdf-page > footer')[0]!.insertAdjacentHTML('beforebegin', extra!);
        // The drawing of the first page is the moment to measure: the pages are all set and still
        // in the document.
        if (!step.startsWith('page 0/')) return;
        seen.pages = all('.pdf-page').map(told);
        seen.drawings = all('.pdf-box svg').length;
        seen.brackets = all('.pdf-box .bracket').map(sign => Math.round(sign.getBoundingClientRect().width));
        seen.seals = all('.pdf-box .tp-seal').length;
      };
      // A property defined like this can't be defined a second time, so this helper works once for
      // each loaded page.
      Object.defineProperty(window, '__pdfStep', { set });
      const pdf = await (window as unknown as { __makePdf(key: string): Promise<string> }).__makePdf(key!);
      return { ...seen, pdf };
    },
    [key, extra],
  );

test('a saved report is an A4 file of light pages, printed within their margins', async ({ page }) => {
  const scripts: string[] = [];
  page.on('request', request => scripts.push(request.url()));
  await openOrders(page, TTI, ORDERS);
  // The code that makes and hands over the file must not be loaded before somebody asks for it.
  expect(scripts.join()).not.toMatch(/\/(press|deliver)-/);
  // Each page is drawn from a copy of the document, whose style sheets a busy phone is slow to read.
  await page.route('**/*.css', road => setTimeout(() => road.continue(), 200));
  const [download] = await Promise.all([page.waitForEvent('download'), page.click(act('pdfsave'))]);
  expect(download.suggestedFilename()).toBe('velmo_tti_abc123.pdf');
  // The cover is set apart because the margins below hold for the text pages alone. Its size in
  // bytes is checked with the others.
  const [cover, ...pages] = picturesIn(readFileSync(await download.path()));
  expect(pages.length).toBeGreaterThan(2);
  for (const jpeg of [cover!, ...pages]) expect(jpeg.length).toBeLessThan(500_000);
  for (const jpeg of pages) {
    const { top, bottom } = await inkOf(page, jpeg);
    // The first ink lies within 6 pixels of the top margin at 64. The same limit of 1049 at the
    // bottom is measured on the elements in the next test.
    expect(Math.abs(top - 64)).toBeLessThan(6);
    expect(bottom).toBeLessThanOrEqual(1049);
  }
  await expect(page.locator('#pdf-msg')).toBeEmpty();
  await expect(page.locator('.pdf-box')).toHaveCount(0);
});

test('blocks taller than a page go on overleaf, and no heading ends a page', async ({ page }) => {
  const many = (count: number, one: (n: number) => string) => Array.from({ length: count }, (_, i) => one(i + 1));
  const extra = [
    `<div><h3>목록</h3><ol class="long">${many(50, n => `<li>item${n}.</li>`).join('')}</ol></div>`,
    `<table><thead><tr><th>머리</th></tr></thead><tbody>${many(50, n => `<tr><td>row${n}.</td></tr>`).join('')}</tbody></table>`,
    `<h3>글</h3><p>${many(500, n => `word${n}.`).join(' ')}</p>`,
    ...many(6, n => `<h3>제목</h3><p style="height:280px">tall${n}.</p>`),
  ].join('');
  await openOrders(page, 'more', ORDERS);
  const { pages, drawings, seals } = await setPages(page, 'qz0abc123.astro', extra);

  const marks = (text: string) => text.match(/(item|row|word|tall)\d+\./g);
  // Each list item, row, word and tall block has its own number. Equal sequences mean that nothing
  // was lost, doubled or put out of order where a block was divided; the repeated table head has
  // no such mark.
  expect(marks(pages.map(({ text }) => text).join(' '))).toEqual(marks(extra));
  for (const [i, { bottom, endsInHeading, footer, rowsWithoutHead, listStart, text }] of pages.entries()) {
    expect(bottom).toBeLessThanOrEqual(1049);
    expect({ endsInHeading, rowsWithoutHead }).toEqual({ endsInHeading: false, rowsWithoutHead: 0 });
    expect(footer).toBe(`Tavik · 나의 별자리 · 출생 차트 리포트 · ${i + 1}`);
    expect(text).not.toMatch(/[\u00ad\u00a0]·|\u00ad/);
    // The rest of a divided list must go on counting: if its first item is item23, its start has
    // to be 23.
    for (const [start, first] of listStart) expect(first).toBe(`item${start}.`);
  }
  expect(pages[1]!.heading).toBe('1 태어난 순간의 하늘 (이어서)');
  expect({ drawings, seals }).toEqual({ drawings: 0, seals: 1 });
});

test('without the web, a Japanese New-Year report is drawn by the app, in plain colours', async ({
  page,
  troubles,
}) => {
  // With the book page out of reach, the app has to fall back on drawing this report itself.
  await page.route('**/book/**', road => road.abort());
  await openOrders(page, 'more', ORDERS, { lang: 'ja' });
  const signs = ['h3', 'p'].map(
    tag => `<${tag} style="font-size:20px">気、<span class="bracket">「</span>火」</${tag}>`,
  );
  const { pages, seals, brackets, pdf } = await setPages(page, 'qz2', signs.join(''));
  // In less room than a whole character's, a bracket is printed over the next one.
  expect(brackets).toEqual([20, 20]);
  // The cover isn't among the sheets that were measured, hence one picture more than pages.
  expect(picturesIn(Buffer.from(pdf, 'base64'))).toHaveLength(pages.length + 1);
  expect(pages.some(({ heading }) => heading.endsWith('(続き)'))).toBe(true);
  expect(seals).toBe(0);
  // The blocked book page may leave its traces, but nothing else may have gone wrong.
  expect(troubles.splice(0).filter(trouble => !trouble.includes('/book/'))).toEqual([]);
});

// Three endings: shared, called off by the user, and failed. Calling it off counts as no error, so
// only the last brings a toast and an entry in troubles.
for (const [answer, toast] of [[{}], [{ fails: 'Share canceled' }], [{ fails: 'no room' }, 'no room']] as const) {
  test(`on a phone the file goes to the share sheet, which answers ${JSON.stringify(answer)}`, async ({
    page,
    troubles,
  }) => {
    await givePhone(page, { 'Filesystem.writeFile': { uri: 'file:///cache/a.pdf' }, 'Share.share': answer });
    await openOrders(page, TTI, ORDERS);
    await page.click(act('pdfshare'));
    await expect
      .poll(() => phoneCalls(page, 'Share'), { timeout: 60_000 })
      .toMatchObject([{ options: { title: 'velmo_tti_abc123.pdf', files: ['file:///cache/a.pdf'] } }]);
    expect(await cached(page)).toMatchObject([
      { options: { path: 'velmo_tti_abc123.pdf', directory: 'CACHE', data: expect.stringMatching(/^JVBERi0/) } },
    ]);
    if (toast) await expectToast(page, toast);
    expect(troubles.splice(0)).toHaveLength(toast ? 1 : 0);
  });
}

for (const [email, toast] of [
  ['mina@example.com', '보냈어요.'],
  ['', '이메일 자동 발송은 준비 중이에요.'],
] as const) {
  test(`mail to "${email}" is told as the server answers`, async ({ page }) => {
    await openOrders(page, TTI, [{ ...ORDERS[0], email }]);
    const sent: unknown[] = [];
    page.on('request', request => request.url().endsWith('/report/email') && sent.push(request.postDataJSON()));
    // Three impatient taps, before the first has brought the code.
    await page.locator(act('pdfmail')).evaluate((button: HTMLElement) => {
      // All three clicks happen in one go inside the page. Playwright's own click would wait for
      // the button to be enabled again and so never be impatient.
      for (const _ of [1, 2, 3]) button.click();
    });
    await expectToast(page, toast, 'part');
    await expect(page.locator(act('pdfmail'))).toBeEnabled();
    // Matching against a list also checks its length, so the three taps must have led to exactly
    // one request.
    expect(sent).toMatchObject([{ orderId: 'qz0abc123.tti', email, filename: 'velmo_tti_abc123.pdf' }]);
  });
}
