import type { View } from '../shell/owner.ts';
import { vGift } from './gift.ts';
import { vGiftOpen } from './giftopen.ts';

export { forgetGift, payGift, pickRecipient, vGiftSend } from './gift.ts';
export { giftSend } from './giftlink.ts';
export { giftOpen } from './giftopen.ts';

/** With a link's code a gift is opened, without one it is made. */
export const vGifts: View = code => (code ? vGiftOpen(code) : vGift());
