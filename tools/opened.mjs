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
