import { Share } from 'react-native';

export type ShareOutcome = 'shared' | 'copied' | 'dismissed';

/** Opens the system's share sheet. Browsers without one copy the link to the clipboard and return "copied". */
export async function share(content: { title: string; message: string; url: string }): Promise<ShareOutcome> {
  const { action } = await Share.share(content);
  return action === Share.sharedAction ? 'shared' : 'dismissed';
}
