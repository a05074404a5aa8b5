// What the journeys and the pictures know of an app that has just been opened.

/** Where parts of a screen are still to come. */
export const GAPS = '#view .working, .later, .pending';

/** In the page: leaves the intro as the back button does, and without its show. */
export function leaveIntro() {
  const intro = document.getElementById('appintro');
  const back = () => dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
  if (intro && !intro.matches('.burst, .gone')) back();
  if (intro?.isConnected && !intro.matches('.gone')) back();
  intro?.remove();
}

/** In the page: moves the date alone. Timers, frames and the page's marks stay real. @param {number} by ms */
export function shiftDate(by) {
  const realNow = Date.now;
  const shifted = new Proxy(Date, {
    construct: (real, given) => Reflect.construct(real, given.length ? given : [real.now()]),
  });
  // A clock that a test installs, once it has taken over, counts on the real time.
  Date.now = () => realNow() + (Date === shifted ? by : 0);
  globalThis.Date = shifted;
}
