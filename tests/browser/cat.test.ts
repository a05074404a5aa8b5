/*
 * Follows the cat and the fairy across the screens: one test moves the cat by touch, the other
 * picks companions and looks for them after a reload. Both check the stored or sent choice as well
 * as the picture.
 */
import { act, expect, expectToast, expectWhole, known, openApp, stored, test, visit } from './app.ts';
import { finger } from './finger.ts';
import { givePhone, phoneCalls } from './phone.ts';

test('a swipe over the cat scrolls; a long press carries it, turns it and is remembered', async ({ page }) => {
  await openApp(page, { state: known() });
  // The cat can be in the page before its handlers are, and a press made too early would go
  // unnoticed.
  await page.waitForFunction(() => document.getElementById('hfairyFree')?.onclick);
  const [cat, fairy] = [page.locator('#hfairyFree'), page.locator('#hfy2')];
  expect(await cat.boundingBox()).toMatchObject({ x: 228, y: 62, width: 124 });
  expect(await fairy.boundingBox()).toMatchObject({ x: 166, y: 162, width: 64 });
  const hand = await finger(page);

  await hand.down([290, 122]);
  await expect(cat).toHaveClass(/lifted/);
  // The finger travels from x = 290 to 90, so the cat's left edge goes from 228 to 28.
  await hand.move([200, 110], [90, 82]);
  await expect(fairy).toBeHidden();
  await expect(cat.locator('.vml-in')).toHaveCSS('scale', 'none');
  await hand.up();
  await expectToast(page, 'Velmo — 여기 있을게요', 'part');
  // Carrying the cat must neither scroll the page nor count as a tap that opens a screen.
  expect(await page.evaluate(() => [scrollY, location.hash])).toEqual([0, '']);
  expect(await stored(page)).toMatchObject({ settings: { fyPos: { x: 0.25, y: -34 } } });

  await visit(page, 'fairy');
  await page.tap('[data-id="nuri"]');
  await visit(page, 'home');
  // The fairy has changed sides. At first it ended at 166 + 64 = 230, just over the cat's left
  // edge at 228; now it starts at 150, just inside the cat's right edge at 28 + 124 = 152.
  expect([(await cat.boundingBox())!.x, (await fairy.boundingBox())!.x]).toEqual([28, 150]);
  await visit(page, 'fairy');
  await page.tap(act('fyposreset'));
  await expectToast(page, 'Velmo가 처음 자리로 돌아갔어요');
  await visit(page, 'home');
  await expectWhole(page);

  // Press and moves are sent together, so the finger never rests long enough to lift the cat, and
  // the page scrolls instead.
  await Promise.all([hand.down([290, 170]), hand.move([290, 140], [290, 100], [290, 70])]);
  await hand.up();
  await page.waitForFunction(() => scrollY > 0);
  expect((await stored(page)).settings).not.toHaveProperty('fyPos');
});

test('the chosen cat and fairy stand in the intro, on home and in the brief', async ({ page }) => {
  await givePhone(page);
  await openApp(page, {
    state: known({ fairy: { pick: 'ara', love: { ara: 30 }, met: ['ara'] } }),
    route: 'cats',
    welcome: true,
  });
  await page.tap(`${act('vmcat')}[data-id="gureum"]`);
  await expectToast(page, '이제 구름냥이 함께해요!');
  // A busy machine may look away for as long as the intro lasts.
  await page.addInitScript(() =>
    new MutationObserver(() => {
      // Each change of the page copies the intro's markup, so it can still be checked after the
      // intro is gone.
      const intro = document.getElementById('appintro');
      if (intro) Object.assign(window, { intro: intro.innerHTML });
    }).observe(document, { childList: true, subtree: true }),
  );
  // `replaceState` changes the address without a hashchange event, so home is first opened by the
  // reload.
  await page.evaluate(() => history.replaceState(null, '', '#home'));
  await page.reload();
  await expect.poll(() => page.evaluate('window.intro')).toMatch(/gureum\/vm_idle.*구름냥이\s수정구슬로/s);
  await expect(page.locator('.hline')).toHaveText(/^구름냥\s·/);
  await expect(page.locator('.bigm[href="#vmchat"] img')).toHaveAttribute('src', 'img/velmo/gureum/face.webp');
  await expect(page.locator('.bigm[href="#fairy"] b')).toHaveText('🧚 아라 · 꼬마 요정');
  await expect(page.locator('#brieflines')).toContainText('아라가');
  await expect(page.locator('#brieflines header img')).toHaveAttribute('src', 'img/spirit/ara_sm.png');
  expect(await phoneCalls(page, 'LaunchCover')).toContainEqual(expect.objectContaining({ options: { cat: 'gureum' } }));
});
