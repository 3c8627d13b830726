import {EmojiIcon} from './EmojiIcon';

export const PickupIcon = () => <EmojiIcon emoji={'\u{1F4E6}'} />;
export const ReturnIcon = () => <EmojiIcon emoji={'\u{1F3E0}'} />;
export const SendToChargeIcon = () => <EmojiIcon emoji={'\u{1FAAB}'} />;
export const SendToServiceIcon = () => <EmojiIcon emoji={'\u{1F198}'} />;
export const SendToRecycleIcon = () => <EmojiIcon emoji={'\u{267B}\u{FE0F}'} />;
export const PutOnHoldIcon = () => <EmojiIcon emoji={'\u{23F8}'} />;
export const CompleteServiceIcon = () => <EmojiIcon emoji={'\u{2705}'} />;
