import { Share } from 'react-native';

export type ShareOutcome = 'shared' | 'copied' | 'dismissed';

/** Opens the system's share sheet. "copied" comes from browsers without one: the link is on the clipboard. */
export async function share(content: { title: string; message: string; url: string }): Promise<ShareOutcome> {
  const { action } = await Share.share(content);
  return action === Share.sharedAction ? 'shared' : 'dismissed';
}
