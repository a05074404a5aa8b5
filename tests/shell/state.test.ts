import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';

const KEY = 'tavik.v2';
let storage: Map<string, string>;
let full = false;
let listeners: Map<string, (event: object) => void>;
const wake = (event: string) => listeners.get(event)!({ persisted: true });

beforeEach(() => {
  storage = new Map();
  full = false;
  vi.resetModules();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => storage.get(key) ?? null,
    setItem: (key: string, text: string) => {
      if (full) throw new Error('full');
      storage.set(key, text);
    },
    removeItem: (key: string) => storage.delete(key),
  });
  listeners = new Map();
  vi.stubGlobal('addEventListener', (event: string, listener: (event: object) => void) =>
    listeners.set(event, listener),
  );
});

const load = (stored?: unknown) => {
  if (stored !== undefined) storage.set(KEY, typeof stored === 'string' ? stored : JSON.stringify(stored));
  return import('../../public/app/shell/state.ts');
};

test('a first start has the fresh state', async () => {
  expect((await load()).data).toEqual({
    lang: null,
    people: [],
    active: null,
    demo: false,
    settings: { timeRule: 'mean', ziRule: 'unified', notify: false, big: false },
    visits: [],
  });
});

test('fields that are missing or of a wrong type are made new, unknown ones stay', async () => {
  const { data } = await load({ lang: 'ja', people: 'x', active: 7, settings: { notify: 'yes', size: 2 }, later: [1] });
  expect(data).toEqual({
    lang: 'ja',
    people: [],
    active: null,
    demo: false,
    settings: { timeRule: 'mean', ziRule: 'unified', notify: false, big: false, size: 2 },
    visits: [],
    later: [1],
  });
});

test('a damaged person keeps what is sound and can be drawn', async () => {
  const { data } = await load({ people: [null, { id: 'p1', name: 7, y: 1990, m: '5', pet: 'cat' }] });
  expect(data.people).toHaveLength(1);
  expect(data.people[0]).toMatchObject({ id: 'p1', name: '', y: 1990, m: 1, timeUnknown: true, city: '', pet: 'cat' });
});

test.each(['{"people":[', '["people"]'])('%s can’t be read and is kept aside until everything is wiped', async text => {
  const { saveData, wipeData } = await load(text);
  saveData();
  expect([...storage.values()]).toContain(text);
  wipeData();
  expect([...storage.keys()]).toEqual([KEY]);
});

test('a failed save leaves the stored text and is told once until saving works again', async () => {
  const state = await load({ email: 'a' });
  const told = vi.fn();
  state.watchState(told, () => {});
  full = true;
  expect([state.saveData(), state.saveData()]).toEqual([false, false]);
  expect(storage.get(KEY)).toBe('{"email":"a"}');
  expect(told).toHaveBeenCalledTimes(1);
  full = false;
  expect(state.saveData()).toBe(true);
  full = true;
  state.saveData();
  expect(told).toHaveBeenCalledTimes(2);
});

describe('once another page has stored its state', () => {
  const both = async () => {
    const state = await load({ lang: 'ja', visits: [] });
    const taken = vi.fn();
    state.watchState(() => {}, taken);
    state.data.email = 'ours';
    storage.set(KEY, '{"lang":"en","later":1}');
    return { state, taken };
  };
  const theirs = { lang: 'en', later: 1 };

  test.each(['storage', 'pageshow', 'visibilitychange'])('%s brings it here', async event => {
    const { state, taken } = await both();
    wake(event);
    await Promise.resolve();
    expect(state.data).toMatchObject(theirs);
    expect(taken).toHaveBeenCalledOnce();
  });

  test('a save that knows nothing of it is none, and the next one goes on from it', async () => {
    const { state } = await both();
    expect(state.saveData()).toBe(false);
    expect(JSON.parse(storage.get(KEY)!)).toEqual(theirs);
    state.data.email = 'again';
    expect(state.saveData()).toBe(true);
    expect(JSON.parse(storage.get(KEY)!)).toMatchObject({ ...theirs, email: 'again' });
  });

  test('a committed change is made to it', async () => {
    const { state } = await both();
    expect(state.commit(() => state.data.visits.push('2026-10-21'))).toBe(true);
    const { email, ...stored } = JSON.parse(storage.get(KEY)!);
    expect([email, stored]).toEqual([undefined, expect.objectContaining({ ...theirs, visits: ['2026-10-21'] })]);
  });

  test('a wipe takes it along', async () => {
    const { state } = await both();
    expect(state.wipeData()).toBe(true);
    expect(storage.get(KEY)).not.toContain('later');
  });
});

test('another page’s text that is no state changes nothing and is kept aside', async () => {
  const state = await load({ lang: 'ja' });
  storage.set(KEY, '{"lang":');
  wake('storage');
  expect(state.data.lang).toBe('ja');
  expect(state.saveData()).toBe(true);
  expect([...storage.values()]).toContain('{"lang":');
});

describe('what nobody waits for', () => {
  const seen = async () => {
    vi.useFakeTimers();
    const state = await load({ lang: 'ja' });
    state.data.email = 'a';
    state.saveSoon();
    return state;
  };
  const email = () => JSON.parse(storage.get(KEY)!).email;
  afterEach(() => void vi.useRealTimers());

  test('is stored within two seconds, all of it at once', async () => {
    const state = await seen();
    const write = vi.spyOn(localStorage, 'setItem');
    vi.advanceTimersByTime(1_400);
    state.data.email = 'b';
    state.saveSoon();
    expect(email()).toBeUndefined();
    vi.advanceTimersByTime(600);
    expect(email()).toBe('b');
    vi.advanceTimersByTime(10_000);
    expect(write).toHaveBeenCalledOnce();
  });

  test.each(['pagehide', 'visibilitychange'])('is stored at %s', async event => {
    await seen();
    wake(event);
    expect(email()).toBe('a');
  });

  test('gives way to what another page has stored', async () => {
    await seen();
    storage.set(KEY, '{"lang":"en"}');
    wake('pagehide');
    vi.advanceTimersByTime(10_000);
    expect(storage.get(KEY)).toBe('{"lang":"en"}');
  });
});

test('saved people without an active one are not locked out', async () => {
  expect((await load({ people: [{ id: 'p7' }], active: null })).data.active).toBe('p7');
});

test('a change that can’t be stored is undone and told each time', async () => {
  const state = await load({ lang: 'ja' });
  const told = vi.fn();
  state.watchState(told, () => {});
  const visit = () => state.commit(() => state.data.visits.push('2026-10-21'));
  full = true;
  expect([visit(), visit()]).toEqual([false, false]);
  expect([state.data.visits, told.mock.calls.length]).toEqual([[], 2]);
  full = false;
  expect(visit()).toBe(true);
  expect(JSON.parse(storage.get(KEY)!).visits).toEqual(['2026-10-21']);
});

test('a bad entry of a list is passed over and stays stored, as do fields that we don’t know', async () => {
  const [good, bad] = [{ d: '2026-10-20', k: 'check', n: 5, why: 'x' }, { k: 'gift' }];
  const { saveData } = await load({ kong: { n: '5', log: [null, good, bad], gold: 1 } });
  const { kongAdd, kongOf } = await import('../../public/app/habits/kong.ts');
  expect(kongOf().log).toEqual([good]);
  kongAdd('attend', 10);
  saveData();
  expect(JSON.parse(storage.get(KEY)!).kong).toEqual({
    n: 10,
    gold: 1,
    log: [expect.objectContaining({ n: 10 }), good, null, bad],
  });
});
