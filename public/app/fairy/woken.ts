let FY_AUTO = false;

/** A notification was tapped; the morning call's asks for its screen to be read aloud. */
export function noteWakeUp(auto: boolean): void {
  FY_AUTO = auto;
}

/** True only once for each call. */
export function takeWakeUp(): boolean {
  const woken = FY_AUTO;
  FY_AUTO = false;
  return woken;
}
