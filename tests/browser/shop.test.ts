/*
 * Takes a buyer from the shop through form, pay screen and gateway to a stored order, then through
 * payments that go wrong, gifts, and orders from a landing page. toPayScreen and toGateway build
 * on one another, while returnAddress fetches the way back without taking it. Two entries in
 * localStorage tie the steps together: tavik.pending holds the payment that was begun, tavik.v2
 * the orders, and the tests read both to see how far a payment got. Listeners, routes and phone
 * answers have to be in place before the step they are meant to catch.
 */
import type { Page, Route } from '@playwright/test';
import { b64e } from '../../public/app/shell/link.ts';
import { servedBy } from '../../tools/profiles.ts';
import { MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import {
  act,
  at,
  beginInTheMorning,
  expect,
  expectToast,
  known,
  openApp,
  type Start,
  skipIntro,
  stored,
  test,
  visit,
} from './app.ts';
import { AT_HOME, givePhone, liveOnPhone } from './phone.ts';

/**
 * The markup in the name has to appear as plain text. The empty gender and the hour 0 are real
 * values that a mere test for truth would take for missing.
 */
const MOTHER = { ...MINA, id: 'p2', name: '엄마<b>', rel: 'family', gender: '', y: 1961, h: 0, mi: 30 };
const TWO = known({ people: [MINA, MOTHER] });
const ORDER = { orderId: 'qz1', prod: 'newyear', who: 'p2' };
const CONFIRM = '**/api/pay/confirm';
const FAILED = '결제가 끝나지 않았어요.';

/**
 * A missing key is read as the text `null`, so the result is null when no payment is open.
 */
const pending = (page: Page) => page.evaluate(() => JSON.parse(localStorage.getItem('tavik.pending') ?? 'null'));
/**
 * A state without a list of orders counts as having none.
 */
const orders = async (page: Page) => ((await stored(page)).orders ?? []) as { orderId: string }[];
/**
 * Without `exact`, a short name such as Pay would also match longer names that contain it.
 */
const link = (page: Page, name: string) => page.getByRole('link', { name, exact: true });

async function sendForm(page: Page, address = 'mina@example.kr'): Promise<void> {
  await page.locator('#rpt-email').fill(address);
  await page.locator('#rptform .btn').click();
}

async function toPayScreen(page: Page, start: Start = {}): Promise<void> {
  // `start` is spread last, so a test can replace the state or the route.
  await openApp(page, { state: TWO, route: 'rpt-newyear', ...start });
  await sendForm(page);
  // The button stays disabled until the gateway's script has come, so whoever clicks after this
  // function can rely on it.
  await expect(page.locator('#pay-btn')).toBeEnabled();
}

async function toGateway(page: Page): Promise<void> {
  await toPayScreen(page);
  await page.locator('#pay-btn').click();
  await expect(page.locator('h1')).toHaveText('Stand-in payment page');
}

/** Pays, and gives the address to which the gateway sends the buyer back. */
async function returnAddress(page: Page): Promise<URL> {
  // With no redirects followed, the answer is the redirect itself and its location header can be
  // read. The page stays at the gateway, and a test can change the address before opening it.
  const paid = await page.request.get((await link(page, 'Pay').getAttribute('href'))!, { maxRedirects: 0 });
  return new URL(paid.headers().location!);
}

/**
 * Has to be called before the payment returns. The list keeps growing afterwards and counts
 * requests sent, whether or not they are answered.
 */
function confirmations(page: Page): unknown[] {
  const sent: unknown[] = [];
  page.on('request', request => request.url().endsWith('/confirm') && sent.push(request.postDataJSON()));
  return sent;
}

/** Makes the writes to a key fail, in every page of the app from now on, until `makeRoom`. */
async function refuseWrites(page: Page, key: string): Promise<void> {
  // This function is sent to the page as text, so it can use nothing from around it but its
  // argument.
  const refuse = (full: string) => {
    const { setItem } = Storage.prototype;
    // A plain function and not an arrow, because the real setItem needs the storage it was called
    // on as `this`.
    Storage.prototype.setItem = function (name, value) {
      // The switch lies in sessionStorage because it must survive a reload, which installs this
      // refusal anew.
      if (name === full && !sessionStorage.room) throw new Error('full');
      setItem.call(this, name, value);
    };
  };
  // The init script covers pages loaded later, and the call after it the page that is already
  // open.
  await page.addInitScript(refuse, key);
  await page.evaluate(refuse, key);
}
const makeRoom = (page: Page) => page.evaluate(() => void Object.assign(sessionStorage, { room: 1 }));

async function expectOneOrder(page: Page): Promise<void> {
  // The address is awaited first: the two reads below happen once, and would come too early while
  // the payment is still being confirmed.
  await expect(page).toHaveURL(/\/#mine-qz\w+$/);
  expect(await orders(page)).toHaveLength(1);
  expect(await pending(page)).toBeNull();
}

/* --- the shop --- */

test('from the shop through form and gateway to a stored order', async ({ page }) => {
  const sent = confirmations(page);
  await openApp(page, { state: TWO, route: 'premium' });
  // The three figures have to agree: 358,800 − 99,900 = 258,900, which is 72 % of 358,800. The `s`
  // flag lets the dots cross line breaks.
  await expect(page.locator('.sh-tier.sh-top')).toContainText(/99,900원358,800원.*258,900원.*72%/s);
  await expect(page.locator('.row[href="#rpt-exam"]')).toContainText('9,900원부터');
  await page.locator('[data-to="cnlist"]').first().click();
  await expect.poll(async () => Math.round((await page.locator('#cnlist').boundingBox())!.y)).toBe(72);
  await page.locator('.row[href="#rpt-match"]').click();
  await sendForm(page, 'mina@example');
  await expect(page.locator('.err')).toHaveText('이메일 주소를 확인해 주세요.');
  // Choosing a partner must not lose what was typed, not even an address that was just refused.
  await page.locator('[data-partner="p2"]').click();
  await expect(page.locator('#rpt-email')).toHaveValue('mina@example');
  // The spaces around the address are dropped: the state compared further down holds it without
  // them.
  await sendForm(page, ' mina@example.kr ');
  await expect(page.locator('#pay-btn')).toBeEnabled();
  await expectAccessible(page);

  await page.locator('#agreement input').uncheck();
  await page.locator('#pay-btn').click();
  await expectToast(page, '필수 약관에 동의해 주세요.');
  await page.locator('#agreement input').check();
  await page.locator('#pay-btn').click();
  const back = await returnAddress(page);
  await page.goto(back.href);
  await expectToast(page, '결제가 끝났어요!');
  await expectOneOrder(page);
  const { orderId, paymentKey } = Object.fromEntries(back.searchParams);
  // The list has one entry, so the payment was confirmed once, with the amount and product of the
  // chosen report.
  expect(sent).toEqual([{ paymentKey, orderId, amount: 29_900, product: 'match' }]);
  const bought = { orderId, prod: 'match', who: 'p1', partnerId: 'p2', amount: 29_900, test: true, tv: 2 };
  expect(await stored(page)).toMatchObject({ email: 'mina@example.kr', orders: [bought] });

  // Opening the return address a second time must lead to the same report and leave a single
  // order.
  await page.goto(back.href);
  await expectOneOrder(page);
  await visit(page, 'home');
  await expect(page.locator(`#view [href="#mine-${orderId}"]`)).toContainText('정밀 궁합 리포트');
  await visit(page, 'more');
  await expect(page.locator('[href="#mine"]')).toContainText('1개');
});

test('a payment comes back into the phone’s app', async ({ page, baseURL }) => {
  await givePhone(page);
  await liveOnPhone(page);
  // The app's pages live at AT_HOME and not on the server, so the config has to name the server's
  // origin.
  await toPayScreen(page, { home: AT_HOME, config: servedBy(new URL(baseURL!).origin) });
  await page.locator('#pay-btn').click();
  await link(page, 'Pay').click();
  await expectOneOrder(page);
  await expectToast(page, '결제가 끝났어요!');
  expect(page.url()).toContain(AT_HOME);
});

test('the page that leads back leads nowhere but into the app', async ({ page }) => {
  const back = page.getByRole('link', { name: '앱으로 돌아가기' });
  // No browser here knows an iPhone's address, so this page never ends loading.
  await page.goto('/gateway/return?app=ios&pay=ok&orderId=qz1', { waitUntil: 'commit' });
  await expect(back).toHaveAttribute('href', 'capacitor://localhost/?pay=ok&orderId=qz1');
  // A foreign address, a name that every plain object inherits, and nothing at all. The middle one
  // would slip through a bare lookup in an object of known apps.
  for (const app of ['https://elsewhere.example', 'toString', '']) {
    await page.goto(`/gateway/return?app=${app}&pay=ok`);
    await expect(back).toBeHidden();
    await expect(page).toHaveURL(/\/gateway\/return/);
  }
});

test('the free screens offer the report that fits, and home the year that is on sale', async ({ page }) => {
  // Early January: the year on sale on home is the one that has just begun.
  await at(page, '2027-01-02T09:00');
  await openApp(page, { state: known() });
  await expect(page.locator('.card[href="#rpt-newyear"]')).toContainText('2027 丁未');
  for (const [route, to, price] of [
    ['fortune-today', '#premium', '9,900원부터'],
    ['fortune-year', '#rpt-newyear', '29,900원'],
    ['luck-family-today', '#rpt-marriage', '9,900원부터'],
    ['luck-condition-year', '#premium', '9,900원부터'],
    ['match', '#rpt-match', '29,900원'],
    ['saju', '#rpt-all', '99,900원'],
  ] as const) {
    await visit(page, route);
    await expect(page.locator(`.sh-cta [href="${to}"]`)).toContainText(price);
  }
});

test('English lists two reports and takes no payment; a tester gets one without', async ({ page }) => {
  await openApp(page, { state: known({ lang: 'en' }), route: 'rpt-exam' });
  // An array demands exactly two rows, in this order.
  await expect(page.locator('#view a.row')).toHaveText([/₩29,900/, /₩29,900/]);
  for (const route of ['gift', 'rpt-match']) {
    await visit(page, route);
    await expect(page.locator('.sh-hero')).toContainText('being prepared');
  }
  await sendForm(page);
  await expect(page.locator('.err')).toContainText('First add the person');
  await visit(page, 'pay-newyear');
  // The form still stands between this route and the pay screen, so it has to be sent here again.
  await sendForm(page);
  await expect(page.locator('#pay-msg')).toContainText('being prepared');
  await expect(page.locator('#pay-btn')).toHaveCount(0);
  await page.locator(act('testorder')).click();
  await expect(page).toHaveURL(/#mine-qzt/);
  // The tester's order costs nothing and keeps no address, although the form was sent with one.
  expect(await orders(page)).toMatchObject([{ prod: 'newyear', amount: 0, test: true, email: '' }]);
});

test('a build that takes money never calls it a test', async ({ page }) => {
  await toPayScreen(page, { profile: 'web' });
  for (const route of ['pay-newyear', 'rpt-newyear', 'gift', 'premium']) {
    await visit(page, route);
    await expect(page.locator('#view')).not.toContainText('시험 결제');
    await expect(page.locator(act('testorder'))).toHaveCount(0);
  }
});

test('the build without paid screens shows and loads nothing of the shop', async ({ page }) => {
  const files: string[] = [];
  // Listens before the app opens, so that files loaded at the very start count as well.
  page.on('request', request => files.push(request.url()));
  // An order that is already stored must not bring its links back in this build.
  await openApp(page, { state: { ...TWO, orders: [ORDER] }, profile: 'nopay' });
  // The address of a finished payment has to be ignored too: the check of the files at the end
  // would notice a call to the server.
  await page.goto('/?pay=ok&orderId=qz1&paymentKey=k&amount=29900');
  await skipIntro(page);
  for (const route of [
    'premium',
    'rpt-all',
    'pay-newyear',
    'gift',
    'giftsend-qz1',
    'lp-a.b',
    'saju',
    'fortune',
    'more',
    'counsel',
    'vmchat-reunion',
  ]) {
    await visit(page, route);
    await expect(page.locator('[class*="sh-"], [href^="#mine"], [href^="#rpt"], [href="#gift"]')).toHaveCount(0);
  }
  expect(files.filter(file => /_order|_gift|_shop|catalogue|landing|returned|\/api\//.test(file))).toEqual([]);
});

test('nobody pays for the example person', async ({ page }) => {
  // Nobody has been entered and the example is on, so each sales route must ask for a person
  // instead of showing a form or a pay button.
  await openApp(page, { state: known({ people: [], active: null, demo: true }) });
  for (const route of ['rpt-newyear', 'rpt-match', 'rpt-exam', 'rpt-all', 'pay-newyear']) {
    await visit(page, route);
    await expect(page.locator(`#view ${act('newme')}`)).toBeVisible();
    await expect(page.locator('#rptform, #pay-btn')).toHaveCount(0);
  }
  await page.locator(`#view ${act('newme')}`).click();
  await expect(page).toHaveURL(/#wiz$/);
});

/* --- payments that go wrong --- */

test('a cancelled payment and a return for another order confirm nothing', async ({ page }) => {
  const sent = confirmations(page);
  await toGateway(page);
  // Fetched now, while the page still shows the Pay link. The second way of leaving goes straight
  // to this address, with an order number that doesn't match the one begun.
  const other = await returnAddress(page);
  other.searchParams.set('orderId', 'qzother');
  for (const leave of [() => link(page, 'Cancel').click(), () => page.goto(other.href)]) {
    await leave();
    await expect(page).toHaveURL('/');
    await expectToast(page, FAILED);
    // Nothing was sent and nothing stored, and the payment that was begun is still noted after
    // both returns.
    expect([sent, await orders(page), await pending(page)]).toMatchObject([[], [], { prod: 'newyear' }]);
  }
});

for (const [what, name, value, reason] of [
  ['a changed amount', 'amount', '100', '결제 금액이 맞지 않아요.'],
  ['a made-up key', 'paymentKey', 'mine', '결제 내역을 찾지 못했어요.'],
] as const)
  test(`${what} is refused for good`, async ({ page, troubles }) => {
    await toGateway(page);
    const back = await returnAddress(page);
    // One value of a sound return address is changed, so the refusal can only come from that
    // value.
    back.searchParams.set(name, value);
    await page.goto(back.href);
    await expectToast(page, `${FAILED} ${reason}`);
    expect(await orders(page)).toEqual([]);
    // The order that was begun stays noted, but without the key that a confirmation has to send,
    // so there is nothing left to repeat.
    expect(await pending(page)).toHaveProperty('orderId');
    expect(await pending(page)).not.toHaveProperty('paymentKey');
    troubles.length = 0;
  });

for (const [answer, reason] of [
  ['a 400 with a reason', '한도를 넘었어요.'],
  ['a 500 that says no', '카드사가 거절했어요.'],
] as const)
  test(`${answer} is told, and the next payment is free`, async ({ page, troubles }) => {
    await toGateway(page);
    // The gateway page has one link for each kind of answer, named after it.
    await link(page, answer).click();
    await expectToast(page, `${FAILED} ${reason}`);
    expect(await pending(page)).not.toHaveProperty('paymentKey');
    // Getting this far again shows that no unfinished confirmation holds the next payment back.
    await toGateway(page);
    troubles.length = 0;
  });

for (const answer of ['a 200 that says nothing, twice', 'a 404 page, twice'])
  test(`after ${answer}, another report is bought, and the first one still comes`, async ({ page, troubles }) => {
    await toGateway(page);
    await link(page, answer).click();
    await expectToast(page, '이어서 확인해요', 'part');
    await visit(page, 'mine');
    // The payment still has no order, so `mine` must show it as being checked, with report and
    // price.
    await expect(page.locator('#view .card')).toContainText(/확인 중인 결제.*신년운세.*29,900원/s);
    await expectAccessible(page);
    await visit(page, 'rpt-match');
    await sendForm(page);
    await page.locator('#pay-btn').click();
    // While a payment is unconfirmed, the button doesn't lead straight on: a sheet first names the
    // open report, and `payanew` goes on with the new one.
    await expect(page.locator('.sheet-box')).toContainText('신년운세');
    await page.locator(act('payanew')).click();
    await link(page, 'Pay').click();
    await expect(page).toHaveURL(/\/#mine-qz\w+$/);
    // Both purchases are stored, the new one ahead of the one that had been waiting, and nothing
    // is left open.
    expect(await orders(page)).toMatchObject([{ prod: 'match' }, { prod: 'newyear' }]);
    expect(await pending(page)).toBeNull();
    troubles.length = 0;
  });

/**
 * The moments at which an open confirmation is tried again. The keys become part of the test
 * names, and each function brings its moment about.
 */
const NEXT = {
  start: (page: Page) => page.reload(),
  network: (page: Page) => page.evaluate(() => dispatchEvent(new Event('online'))),
  look: (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange'))),
  // Sets out to buy `match`, yet the test expects `newyear` as its single order: the press settles
  // the open payment first and starts no second one.
  async payment(page: Page) {
    await visit(page, 'rpt-match');
    await sendForm(page);
    await page.locator('#pay-btn').click();
  },
};

for (const [next, come] of Object.entries(NEXT))
  test(`a confirmation whose answer was lost is repeated at the next ${next}`, async ({ page, troubles }) => {
    await toGateway(page);
    await page.route(CONFIRM, async road => {
      // The request does reach the server, and only the answer is lost. The repetition therefore
      // has to work for a payment that the server has already seen.
      await road.fetch();
      // A broken connection in one case and a 502 in the others: both leave the outcome open, and
      // neither may count as a refusal.
      await (next === 'start' ? road.abort() : road.fulfill({ status: 502, json: { ok: false } }));
    });
    await link(page, 'Pay').click();
    await expect(page).toHaveURL('/');
    await expectToast(page, '이어서 확인해요', 'part');
    expect(await orders(page)).toEqual([]);
    // Must come before the next try, whose answer would otherwise be lost as well.
    await page.unroute(CONFIRM);
    await come(page);
    await expectOneOrder(page);
    expect(await orders(page)).toMatchObject([{ prod: 'newyear' }]);
    troubles.length = 0;
  });

test('with a full storage the gateway does not open', async ({ page }) => {
  await toPayScreen(page);
  // Refused only now, with the pay screen already up, so the write that fails is the one made on
  // the press. Without that note the return couldn't be matched to an order, and so the buyer has
  // to stay here.
  await refuseWrites(page, 'tavik.pending');
  await page.locator('#pay-btn').click();
  await expectToast(page, '저장', 'part');
  await expect(page.locator('#pay-btn')).toBeEnabled();
  await expect(page).toHaveURL(/#pay-newyear$/);
});

// `asked` is the number of confirmations sent while there is no room. If the payment can't be
// noted, the server isn't asked at all; if only the order can't be stored, it is asked once and
// the order waits.
for (const [key, asked] of [
  ['tavik.pending', 0],
  ['tavik.v2', 1],
] as const)
  test(`a payment outlasts a storage that has no room for ${key}`, async ({ page }) => {
    const sent = confirmations(page);
    await toGateway(page);
    // Comes after toGateway, which needs its own write to tavik.pending to succeed.
    await refuseWrites(page, key);
    await link(page, 'Pay').click();
    await page.waitForURL(url => url.pathname === '/');
    if (asked) await expectToast(page, '결제를 확인하는 중…');
    await expectToast(page, '저장', 'part');
    expect([sent.length, await orders(page)]).toEqual([asked, []]);
    await makeRoom(page);
    // A fresh start with room in the storage has to pick the payment up again and finish it.
    await page.reload();
    await expectOneOrder(page);
  });

test('on the phone, a gateway out of reach points to the connection', async ({ page, troubles }) => {
  await givePhone(page);
  await page.route('**/v2/standard', road => road.abort());
  await openApp(page, { state: TWO, route: 'rpt-newyear' });
  await sendForm(page);
  // The phone names the connection as the cause; the next test gets a more general message in the
  // browser for the same aborted request.
  await expect(page.locator('#pay-msg')).toContainText('인터넷 연결');
  troubles.length = 0;
});

test('a gateway that comes late serves only the pay screen that stands', async ({ page, troubles }) => {
  await page.route('**/v2/standard', road => road.abort());
  await openApp(page, { state: TWO, route: 'rpt-newyear' });
  await sendForm(page);
  await expect(page.locator('#pay-msg')).toContainText('열 수 없어요');
  troubles.length = 0;

  // A route added later is asked first, so this one takes over from the abort above and keeps the
  // request hanging.
  const held = new Promise<Route>(hold => page.route('**/v2/standard', hold));
  // Opens two pay screens, one after the other, while the script is still on its way.
  for (const route of ['rpt-newyear', 'rpt-match']) {
    await visit(page, route);
    await sendForm(page);
    await expect(page.locator('#pay-btn')).toBeDisabled();
  }
  const body = `PaymentGateway = () => ({ widgets: () => ({
    setAmount: async () => {},
    renderPaymentMethods: async ({ selector }) => document.querySelector(selector).append('methods'),
    renderAgreement: async () => {},
    requestPayment: () => new Promise(() => {}),
  }) })`;
  await (await held).fulfill({ contentType: 'text/javascript', body });
  await page.locator('#pay-btn').click();
  // requestPayment never settles, so the button has to stay disabled after the press.
  await expect(page.locator('#pay-btn')).toBeDisabled();
  // Each rendering appends the word once. Had the screen that was left been served too, the text
  // could read `methodsmethods`.
  await expect(page.locator('#payment-method')).toHaveText('methods');
  // One script element after a failed load and two waiting screens: the failed one is gone, and
  // both screens shared the other.
  await expect(page.locator('script[src$="/v2/standard"]')).toHaveCount(1);
});

/* --- gifts and landing orders --- */

for (const [moment, year, wish] of [
  ['2026-12-31T23:59', '내년', '내년에도'],
  ['2027-01-01T00:00', '2027년', '올해도'],
] as const)
  test(`at ${moment} the gift is the report of ${year}`, async ({ page }) => {
    // The two moments are a minute apart. Before midnight 2027 is called next year and the wish
    // speaks of next year; after it the year is given as a number and the wish speaks of this
    // year.
    await at(page, moment);
    await openApp(page, { state: TWO });
    await expect(page.locator('#view [href="#gift"]')).toContainText(`부모님께 ${year} 운세`);
    await visit(page, 'gift');
    await expect(page.locator('.sh-hero h2')).toHaveText(`부모님께 ${year} 운세를 선물하세요`);
    await expect(page.locator('#gift-msg')).toHaveAttribute('placeholder', RegExp(wish));
  });

test('a gift is paid, sent, and opened twice on a phone that has never seen the app', async ({ page, browser }) => {
  // An init script, because the payment leads through full page loads, each of which would lose a
  // function planted only once.
  await page.addInitScript(() =>
    Object.assign(navigator, { share: async (shared: object) => Object.assign(window, { shared }) }),
  );
  await openApp(page, { state: TWO, route: 'gift' });
  await page.locator('#gift-msg').fill('건강하세요 <i>');
  await page.locator(act('giftpay')).click();
  await page.locator('#pay-btn').click();
  await link(page, 'Pay').click();
  await expect(page).toHaveURL(/#giftsend-qz/);
  await expectAccessible(page);
  await page.locator(act('giftsend')).click();
  // Waits until the share function has been called and its url can be read.
  const url = await (await page.waitForFunction(() => Reflect.get(window, 'shared')?.url)).jsonValue();

  // A new page from the browser has a context of its own, so nothing of the buyer's storage is
  // there.
  const hers = await browser.newPage({ locale: 'ko-KR' });
  await beginInTheMorning(hers.context());
  await hers.goto(url);
  // The second round opens the same gift again after going back.
  for (const _ of [1, 2]) {
    await expect(hers.locator('.sh-open')).toContainText(/미나님이 보낸 선물.*건강하세요 <i>/s);
    await skipIntro(hers);
    await expectAccessible(hers);
    await hers.locator(act('giftopen')).click();
    await expect(hers).toHaveURL(/#mine-qz/);
    const state = await stored(hers);
    // toMatchObject compares the length of lists, so a second person or order from the second
    // round would fail. The recipient is family to the sender but `me` on her own phone, and her
    // order costs nothing.
    expect(state).toMatchObject({
      people: [{ id: state.active, name: '엄마<b>', rel: 'me', gender: '', y: 1961, h: 0, mi: 30 }],
      orders: [{ prod: 'newyear', who: state.active, amount: 0, gift: { from: '미나', received: true } }],
      settings: { size: 2 },
    });
    await hers.goBack();
  }
  await hers.context().close();
});

test('a gift needs a recipient, a sound link and the server’s yes', async ({ page, troubles }) => {
  const gift = { o: 'qzunpaid', n: '엄마', y: 1961, m: 2, d: 3, f: '미나' };
  await openApp(page, { state: known(), route: 'gift' });
  await page.locator(act('giftpay')).click();
  await expect(page.locator('.err')).toHaveText('받는 분을 골라 주세요');
  await page.locator('#gift-msg').fill('건강하세요');
  // Leaves the gift screen and returns, to show that the message typed so far is kept.
  await visit(page, 'person-new');
  await visit(page, 'gift');
  await expect(page.locator('#gift-msg')).toHaveValue('건강하세요');
  // 30 February doesn't exist, so the link counts as damaged although it can be decoded.
  await visit(page, `gift-${b64e({ ...gift, d: 30 })}`);
  await expect(page.locator('#view')).toContainText('선물 링크가 올바르지 않아요');
  await visit(page, `gift-${b64e(gift)}`);
  // Only the first request is aborted. The first press therefore meets a lost connection, and the
  // second reaches the server, which doesn't confirm this order.
  await page.route('**/api/gift/check*', road => road.abort(), { times: 1 });
  for (const message of ['인터넷 연결', '선물을 확인하지 못했어요']) {
    await page.locator(act('giftopen')).click();
    await expect(page.locator('.err')).toContainText(message);
  }
  // Neither failed attempt may leave an order or a person behind.
  expect([await orders(page), (await stored(page)).people]).toEqual([[], [MINA]]);
  troubles.length = 0;
});

test('a landing link is looked up on each entry and stores its order once', async ({ page, troubles }) => {
  await openApp(page, { route: 'lp-lp1001.wrong' });
  await expect(link(page, '내 리포트 다시 찾기')).toHaveAttribute('href', /\/lp\/find$/);
  await expectAccessible(page);
  // Fails once only: the same link has to work on the next entry.
  await page.route('**/api/lp/order*', road => road.abort(), { times: 1 });
  await visit(page, 'lp-lp1001.sample');
  await expect(page.locator('#view')).toContainText('인터넷 연결을 확인한 뒤');
  troubles.length = 0;
  for (const _ of [1, 2]) {
    // Another screen in between makes each round a new entry into the link. After the second round
    // the lists still have one person and one order.
    await visit(page, 'doc-terms');
    await visit(page, 'lp-lp1001.sample');
    await expect(page).toHaveURL(/#mine-lp1001$/);
    const state = await stored(page);
    expect(state).toMatchObject({
      people: [{ id: state.active, name: '서연', rel: 'me', h: 0, mi: 30, city: 'seoul' }],
      orders: [{ orderId: 'lp1001', who: state.active, amount: 29_900, lp: true }],
    });
  }
});

test('one question from the landing page asks once what it is about', async ({ page }) => {
  const order = { orderId: 'lp7', prod: 'mini', person: MINA };
  await page.route('**/api/lp/order*', road => road.fulfill({ json: { ok: true, order } }));
  await openApp(page, { route: 'lp-lp7.key' });
  // Nothing is marked yet, so there is nothing to settle.
  await expect(page.locator(act('lpfix'))).toBeDisabled();
  await expectAccessible(page);
  // The second mark replaces the first, and the order at the end holds `exam`.
  for (const concern of ['move', 'exam']) await page.locator(`${act('lpmark')}[data-id="${concern}"]`).click();
  // Marking alone stores nothing; the choice is written when `lpfix` is pressed.
  expect((await orders(page))[0]).not.toHaveProperty('concern');
  await page.locator(act('lpfix')).click();
  await expect(page.locator('#rptbody > .card')).toHaveCount(7);
  expect(await orders(page)).toMatchObject([{ prod: 'mini', concern: 'exam' }]);
});

test('a landing order reuses an equal person and refuses an impossible one', async ({ page }) => {
  await openApp(page, { state: TWO });
  const answer = (person: object) =>
    page.route('**/api/lp/order*', road => road.fulfill({ json: { ok: true, order: { ...ORDER, person } } }));
  // There is no month 13, so the order is refused although the server said yes.
  await answer({ ...MOTHER, m: 13 });
  await visit(page, 'lp-qz1.a');
  await expect(page.locator('#view')).toContainText('주문을 찾지 못했어요');
  // JSON drops the undefined id, so the person arrives without one. The hour differs, 7 against 0,
  // and still the stored mother is used.
  await answer({ ...MOTHER, id: undefined, h: 7 });
  await visit(page, 'lp-qz1.b');
  await expect(page).toHaveURL(/#mine-qz1$/);
  // No third person is added, the order points to `p2` whose stored hour stays 0, and `p1` remains
  // the active person.
  expect(await stored(page)).toMatchObject({ active: 'p1', people: [MINA, MOTHER], orders: [{ who: 'p2' }] });
});
