import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

const digest = (password: string, salt: string) => scryptSync(password, salt, 32, { N: 4096 });

/** The only form in which passwords are stored. */
export function hashPassword(password: string) {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${digest(password, salt).toString('hex')}`;
}

export function isPassword(password: string, hash: string) {
  const [salt = '', key = ''] = hash.split(':');
  return key !== '' && timingSafeEqual(new Uint8Array(digest(password, salt)), new Uint8Array(Buffer.from(key, 'hex')));
}
