import { VELMO_CATS } from '../../data/velmo_frames.ts';
import { L } from '../shell/language.ts';
import { data } from '../shell/state.ts';

declare module '../shell/state.ts' {
  interface Settings {
    /** Id of the chosen cat. */
    vmCat?: string;
  }
}

/* --- the five cats --- */

export const VM_CATS = Object.keys(VELMO_CATS);

export const vmCatId = (): string => VM_CATS.find(id => id === data.settings.vmCat) ?? 'velmo';

export const vmName = (id = vmCatId()): string => L.MASCOT.cats[id]?.[0] ?? L.MASCOT.name;
export const vmTag = (id: string): string => (id === 'velmo' ? L.MASCOT.tag : (L.MASCOT.cats[id]?.[1] ?? ''));

export const vmDir = (id: string): string => (id === 'velmo' ? 'img/velmo/' : `img/velmo/${id}/`);

/** The face as a file of `img/`, for `art`, `picture` and the big cards. */
export const vmFaceFile = (id = vmCatId()): string => (id === 'velmo' ? 'velmo/k7.webp' : `velmo/${id}/face.webp`);
export const vmFace = (id = vmCatId()): string => `img/${vmFaceFile(id)}`;

/* --- the still poses: all but the face are the first cat's --- */

export const VM_POSE = { ball: 'k1', pick: 'k2', wow: 'k3', cheer: 'k4', comfort: 'k5', think: 'k6', face: 'k7' };
export type Pose = keyof typeof VM_POSE;

export const vmSrc = (pose: Pose): string => (pose === 'face' ? vmFace() : `img/velmo/${VM_POSE[pose]}.webp`);

/** By the tone of a tarot reading. */
export const T5_TONE_POSE = { bright: 'cheer', mixed: 'cheer', care: 'comfort' } as const;
