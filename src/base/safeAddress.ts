import { DeepLinkScheme } from './settings';

const web = ['http', 'https'];
/** Mail, telephone, and the applications that our contents link to. */
const applications = ['mailto', 'tel', 'sms', DeepLinkScheme, 'kakaomap', 'market', 'itms-apps'];

const schemeOf = (address: string) => /^\s*([a-z][a-z\d+.-]*):/i.exec(address)?.[1]!.toLowerCase() ?? '';

export const isWebAddress = (address: string) => web.includes(schemeOf(address));
/** Whether an address from outside may be handed to the system; anything else could run code or read files. */
export const isSafeAddress = (address: string) => [...web, ...applications].includes(schemeOf(address));
