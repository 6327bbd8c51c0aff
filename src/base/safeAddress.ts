import { DeepLinkScheme } from './settings';

const web = ['http', 'https'];
/** Schemes of mail, telephone, and the applications that our contents link to. */
const applications = ['mailto', 'tel', 'sms', DeepLinkScheme, 'kakaomap', 'market', 'itms-apps'];

const schemeOf = (address: string) => /^\s*([a-z][a-z\d+.-]*):/i.exec(address)?.[1]!.toLowerCase() ?? '';

export const isWebAddress = (address: string) => web.includes(schemeOf(address));
/** Whether the system may open an address from outside: other schemes could run code or read files. */
export const isSafeAddress = (address: string) => [...web, ...applications].includes(schemeOf(address));
