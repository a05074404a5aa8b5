/*
 * Checks that an order stays stored when the buyer steps back through the history to the pay
 * screen and the browser restores that page from memory. A listener planted before the payment
 * records in `woken` whether pageshow reported such a restored page, and the orders are counted
 * before the way back and after a later save.
 */
import { expect, test } from './webkit.ts';

test('a paid report outlasts the way back to the pay screen, which wakes as it was left', async ({ webkit }) => {
  const { open, tap, until, run, visit, whole } = webkit;
  await open({ route: 'rpt-newyear' });
  await run(() => {
    document.querySelector<HTMLInputElement>('#rpt-email')!.value = 'mina@example.kr';
    Object.assign(window, { woken: false });
    addEventListener('pageshow', ({ persisted }) => Object.assign(window, { woken: persisted }));
  });
  await tap('#rptform .btn');
  await tap('#pay-btn:enabled');
  await tap('a[href^="/gateway/paid"]');
  await until(() => location.hash.startsWith('#mine-qz'));
  await whole();
  const orders = () => run(() => JSON.parse(localStorage.getItem('tavik.v2')!).orders.length);
  expect(await orders()).toBe(1);

  // In one leap, the page would be loaded anew.
  for (const there of ['/$', '/gateway/pay', '#pay-newyear']) {
    await run(() => history.back());
    await until(place => RegExp(place).test(location.href), there);
  }
  await until(() => Reflect.get(window, 'woken'));
  // It is bought, and so not for sale on the screen that sold it.
  await until(() => document.querySelector('#rptform'));
  await visit('home');
  await visit('more');
  // Makes the woken page save. Had it kept its state from before the purchase, this would
  // overwrite the order.
  await run(() => document.querySelector<HTMLElement>('[data-themeset="dark"]')!.click());
  expect(await orders()).toBe(1);
});
