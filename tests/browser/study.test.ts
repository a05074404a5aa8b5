/*
 * Goes through the saju course in the running app: the list of lessons, their questions, the
 * progress that is kept, and the sheets that explain the chart. Each test opens the app with a
 * prepared state and a route, acts as a reader would, and checks the texts shown or the state
 * stored. Many expected texts follow from the chart of the example people, so a change to their
 * birth data changes them too.
 */
import { MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import { expect, expectToast, known, openApp, stored, test, visit } from './app.ts';

/**
 * The order is that of the course: a key's place is its lesson number, so yinyang is the second
 * and oheng the third.
 */
const KEYS = 'basics yinyang oheng stems branches daymaster tengods pillars hapchung daeun'.split(' ');

test('a beginner opens the course, answers, and goes on', async ({ page }) => {
  await openApp(page, { state: known(), route: 'saju' });
  await page.locator('.taphint a').click();
  await expect(page.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '0');
  await page.getByRole('link', { name: '1강 보러 가기' }).click();
  await expect(page.locator('.mine')).toContainText('미나님 사주에서 보기');
  await expect(page.locator('.mine')).toContainText(
    '연주 己巳(기사) → 월주 乙亥(을해) → 일주 丁酉(정유) → 시주 庚戌(경술)',
  );

  const [first, second] = [page.locator('.ask').first(), page.locator('.ask').last()];
  // A wrong choice marks itself and the right answer, and locks all three buttons, so a question
  // can be answered only once.
  await first.getByText('여덟 기둥').click();
  await expect(first.locator('.miss')).toHaveText('여덟 기둥');
  await expect(first.locator('.right')).toHaveText('여덟 글자');
  await expect(first.getByRole('status')).toHaveText('아쉬워요. 정답은 「여덟 글자」예요.');
  await expect(first.locator('button:disabled')).toHaveCount(3);
  await second.getByText('봄이 시작되는 입춘').click();
  await expect(second.getByRole('status')).toHaveText('맞았어요!');
  await expect(second.locator('.miss')).toHaveCount(0);

  // Finishing a lesson leads straight to the next one and earns 15 points.
  await page.getByRole('button', { name: '다 읽었어요' }).click();
  await expect(page).toHaveURL(/#learn-yinyang$/);
  await expectToast(page, '경험치 +15', 'part');
  await page.locator('#top .back').click();
  await expect(page.locator('.nth.on')).toHaveCount(1);
  await expect(page.locator('.course .btn')).toHaveText(/^2강/);
  await visit(page, 'more');
  await expect(page.locator('[href="#learn"]')).toContainText('1/10');
});

test('the tenth lesson completes the course, in any order', async ({ page }) => {
  // Nine lessons are done, in reverse, so completion cannot hang on the order. The 135 points
  // below are 9 × 15.
  const done = KEYS.filter(key => key !== 'oheng').reverse();
  const game = {
    xp: 135,
    days: {},
    cnt: { mission: 0, cards: 0 },
    badges: ['first'],
    once: done.map(k => `learn-${k}`),
  };
  await openApp(page, { state: known({ study: { done }, game }), route: 'learn' });
  await page.getByRole('link', { name: '3강 보러 가기' }).click();
  await page.getByRole('button', { name: '다 읽었어요' }).click();
  await expectToast(page, '사주 책거리', 'part');
  await visit(page, 'learn');
  // With nothing left to learn, the main button leads back to the first lesson.
  await expect(page.locator('.course .btn')).toHaveAttribute('href', '#learn-basics');
  // The new key goes to the end, and the order of the earlier ones is kept.
  expect((await stored(page)).study).toEqual({ done: [...done, 'oheng'] });
  await visit(page, 'learn-daeun');
  await page.getByRole('button', { name: '목록으로' }).click();
  await expect(page).toHaveURL(/#learn$/);
});

test('no place among the answers is right too often', async ({ page }) => {
  await openApp(page, { state: known() });
  const right = [0, 0, 0];
  for (const key of KEYS) {
    await visit(page, `learn-${key}`);
    // Waits for this lesson to be on the page, because `all()` below doesn't wait and could list
    // the questions of the one before.
    await expect(page.locator('.steps [data-learndone]')).toHaveAttribute('data-learndone', key);
    for (const question of await page.locator('.ask').all()) {
      const answers = question.locator('button');
      // Any answer reveals the right one, so the first button will do for each question.
      await answers.first().click();
      for (const place of right.keys())
        if (await answers.nth(place).evaluate(answer => answer.matches('.right'))) right[place]!++;
    }
  }
  // The ten lessons hold 17 questions, a number to be raised with each new one. The limit below
  // allows one place at most 8 of them, just under half.
  expect(right.reduce((sum, n) => sum + n)).toBe(17);
  expect(Math.max(...right)).toBeLessThan(9);
});

test('a character of the chart explains itself and leads to its lesson', async ({ page }) => {
  await openApp(page, { state: known(), route: 'saju' });
  const sheet = page.getByRole('dialog');
  await page.locator('[data-cell="month-branch"]').click();
  await expect(sheet.getByRole('heading')).toHaveText([
    '亥 해 · 수(水)',
    '이 자리의 뜻 · 월지(月支)',
    /^정관.?\(正官\)\s· /,
  ]);
  // The branch is judged by its main hidden stem 壬, yang water. The day stem 丁 is yin fire; water
  // controls fire and the signs differ, which gives 정관.
  await expect(sheet).toContainText('대표 속글자 壬(임 · 수+) · 나를 다스리는 오행 · 음양이 달라서 → 정관');
  await page.keyboard.press('Escape');
  await page.locator('[data-cell="day-stem"]').click();
  await expect(sheet.getByRole('heading')).toHaveText([
    '丁 정 · 화(火) 음(−)',
    '이 자리의 뜻 · 일간(日干)',
    '나 · 일간(日干)',
  ]);
  // The link must close the sheet as well as open the lesson.
  await sheet.getByRole('link', { name: '일간 더 배우기' }).click();
  await expect(sheet).toHaveCount(0);
  await expect(page.locator('.lesson h2')).toHaveText('일간 = 나');
});

test('Japanese characters stand without themselves as a reading', async ({ page }) => {
  await openApp(page, { state: known({ lang: 'ja' }), route: 'saju' });
  await page.locator('[data-cell="day-stem"]').click();
  // In Korean the character is followed by its reading, 丁 정; in Japanese that would only repeat
  // it, so the element comes next.
  await expect(page.getByRole('dialog').getByRole('heading').first()).toHaveText('丁・火 陰（−）');
  await visit(page, 'learn-stems');
  await expect(page.locator('.mine li b').first()).toHaveText('年干 己');
});

test('the glossary explains a word; an unknown lesson is the list', async ({ page }) => {
  // An unknown key falls back to the list, which is where the glossary's words are.
  await openApp(page, { state: known(), route: 'learn-nothing' });
  await page.getByRole('button', { name: '만세력' }).click();
  await expect(page.getByRole('dialog').getByRole('heading')).toHaveText('만세력');
});

test('the example person is called so, and a build without payments offers none', async ({ page }) => {
  await openApp(page, {
    state: known({ people: [], active: null, demo: true }),
    route: 'learn-daeun',
    config: { NO_PAY: true },
  });
  await expect(page.locator('.mine h2')).toHaveText('예시 사주에서 보기');
  // A single expected text allows a single match, so a second row, such as an offer to pay, would
  // fail here too.
  await expect(page.locator('.mine .row')).toHaveText(/올해 운세/);
});

test('without a birth time six characters are read', async ({ page }) => {
  await openApp(page, { state: known({ people: [{ ...MINA, timeUnknown: true }] }), route: 'learn-pillars' });
  // The hour pillar's two characters are missing, which leaves 8 − 2 = 6.
  await expect(page.locator('.mine .none')).toHaveCount(2);
  await expect(page.locator('.mine .fine')).toContainText('여섯 글자');
});

for (const colorScheme of ['light', 'dark'] as const)
  test(`the course is accessible, ${colorScheme}`, async ({ page }) => {
    await page.emulateMedia({ reducedMotion: 'reduce', colorScheme });
    await openApp(page, { state: known({ study: { done: ['basics'] } }), route: 'learn' });
    await expectAccessible(page);
    for (const key of ['yinyang', 'oheng', 'stems', 'tengods', 'pillars']) {
      await visit(page, `learn-${key}`);
      // Answering first brings the marked answers and the verdict into the check.
      await page.locator('.ask button').first().click();
      await expectAccessible(page);
    }
    await visit(page, 'saju');
    // The last check runs with the sheet open over the chart.
    await page.locator('[data-cell="hour-branch"]').click();
    await expectAccessible(page);
  });
