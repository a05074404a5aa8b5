/*
 * Passes vibrations on to the phone unless the user has switched them off.
 */
import { type Feel, feel, NATIVE } from './phone.ts';
import { data } from './state.ts';

declare module './state.ts' {
  interface Settings {
    /** Only false switches the haptics off. */
    haptic?: boolean;
  }
}

export function hapt(kind: Exclude<Feel, 'tap'>): void {
  if (data.settings.haptic !== false) feel(kind);
}
/**
 * The tap has its own function, which does nothing outside the native app.
 */
export function buzz(): void {
  if (NATIVE && data.settings.haptic !== false) feel('tap');
}
