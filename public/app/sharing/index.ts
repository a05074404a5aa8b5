import type { Owner } from '../shell/owner.ts';

export const sharing: Owner = {};
