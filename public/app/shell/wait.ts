// Every wait has an end.

/** The phone and the app's own files answer within seconds or not at all. */
const PATIENCE = 8_000;

/** Ends a wait that the other side never ends. */
export function within<T>(wait: Promise<T>, ms = PATIENCE): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`no answer within ${ms} ms`)), ms);
  });
  return Promise.race([wait, end]).finally(() => clearTimeout(timer));
}

/** Runs something after a time, unless the signal has ended by then. */
export function after(ms: number, signal: AbortSignal, run: () => unknown): void {
  pause(ms, signal).then(stillOn => stillOn && run());
}

/** True after the time; false as soon as the signal ends. */
export function pause(ms: number, signal?: AbortSignal): Promise<boolean> {
  return new Promise(resolve => {
    const end = (): void => {
      clearTimeout(timer);
      signal?.removeEventListener('abort', end);
      resolve(!signal?.aborted);
    };
    const timer = setTimeout(end, ms);
    if (signal?.aborted) end();
    else signal?.addEventListener('abort', end);
  });
}

/** Runs something as each minute of the clock begins with the app in front, and when it comes back to the front. */
export function onMinute(signal: AbortSignal | undefined, run: () => void): void {
  const inFront = (): unknown => document.hidden || run();
  document.addEventListener('visibilitychange', inFront, { signal });
  const next = async (): Promise<void> => {
    if (!(await pause(60_000 - (Date.now() % 60_000), signal))) return;
    next();
    inFront();
  };
  next();
}
