import { Hono, type Context } from 'hono';

import { find } from './data/helpers';
import { db, keys, reset } from './data/tables';
import { Refusal, refuse } from './errors';
import { readInput } from './input';
import { endSessions } from './sessions';
import type { Env } from './request';

type Prepared = {
  path: string;
  /** Without it, any: many a call that changes something begins as the one that reads it does. */
  method?: string;
  /** 0 = until the next reset. */
  times: number;
  status?: number;
  code?: number;
  message?: string;
  /** Takes the place of the envelope's `body`. */
  body?: unknown;
  delayMs?: number;
  /** Answers only at `/control/release`. */
  held?: boolean;
  /** The answer breaks off; with 'after', once the call has done its work. */
  drop?: true | 'after';
};
type Logged = { method: string; path: string; status: number; members: unknown };

const prepared: Prepared[] = [];
/** How the answers that are held back go on. */
const held: (() => void)[] = [];
let log: Logged[] = [];
const secret = /pwd|passw|tkn|token|^authno$|^authkey$|^resstamp$|^code$|^state$|^user$/i;

/** Enough for every check to recognise a text; whole articles would fill the memory. */
const LONGEST = 2000;

/**
 * Keeps what is asked from now on, shortened, without tokens, passwords and codes. What is answered only after a reset
 * is kept for nobody.
 */
export function recorder() {
  const calls = log;
  const short = (name: string, value: unknown) => {
    if (secret.test(name) && typeof value !== 'object') return '***';
    if (Array.isArray(value)) return value.slice(0, LONGEST);
    return typeof value === 'string' ? value.slice(0, LONGEST) : value;
  };
  return (call: Logged) => {
    let members: unknown;
    try {
      members = JSON.parse(JSON.stringify(call.members ?? {}, short));
    } catch {
      members = 'nested too deeply'; // no reason for the call to fail
    }
    calls.push({ ...call, members });
    if (calls.length > 5000) calls.shift();
  };
}

export class Dropped extends Error {}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** The answer that a check has asked for in place of the real one, if any. */
export async function preparedAnswer(c: Context<Env>, path: string, work: () => Promise<void>) {
  const found = prepared.find(
    (answer) => path.startsWith(answer.path) && (answer.method ?? c.req.method) === c.req.method,
  );
  if (!found) return undefined;
  if (found.times === 1) prepared.splice(prepared.indexOf(found), 1);
  else if (found.times > 1) found.times -= 1;

  if (found.held) await new Promise<void>((release) => held.push(release));
  if (found.delayMs) await wait(found.delayMs);
  if (found.drop) {
    if (found.drop === 'after') await work();
    else await c.req.arrayBuffer(); // closed during an upload, the connection takes the answer's beginning along
    const answer = c.env?.outgoing;
    if (!answer) throw new Dropped('The connection was closed.');
    // A browser sends a call once more when a used connection closes without a word.
    answer.write(' ', () => answer.destroy());
    return new Promise<never>(() => {}); // there is nothing more to say
  }
  if ('body' in found) return c.json({ body: found.body }, (found.status ?? 200) as 200);
  if (found.code === undefined && found.message === undefined && found.status === undefined) return undefined;
  const refusal = new Refusal(found.code ?? found.status ?? 400, found.message);
  return c.json({ code: refusal.code, message: refusal.message }, (found.status ?? refusal.status) as 400);
}

const local = (address?: string) => !address || /^(::1|(::ffff:)?127\.)/.test(address);

/** Switches for checks; answered on this machine only. */
export const control = new Hono<Env>()
  .use(async (c, next) => (local(c.env?.incoming?.socket.remoteAddress) ? next() : c.notFound()))
  .post('/reset', (c) => {
    reset();
    prepared.length = 0;
    held.splice(0).forEach((release) => release());
    log = [];
    return c.json({ done: true });
  })
  .post('/next', async (c) => {
    const answer = { times: 1, ...((await c.req.json()) as object) } as Prepared;
    if (!readInput(answer).text('path').startsWith('/')) refuse(400, 'path: the beginning of a path below /api');
    prepared.push(answer);
    return c.json({ done: true });
  })
  .get('/held', (c) => c.json(held.length))
  .post('/release', (c) => {
    for (const answer of prepared) answer.held = false; // whoever asks only now
    held.splice(0).forEach((release) => release());
    return c.json({ done: true });
  })
  .post('/expire', async (c) => {
    const input = readInput(await c.req.json());
    const what = input.text('what');
    if (what !== 'access' && what !== 'refresh' && what !== 'session')
      return refuse(400, 'what: access, refresh, session');
    // The number of a member, or the id to sign in with.
    const member = find(db.members, 'mberNo', input.text('mberId')) ?? find(db.members, 'mberId', input.text('mberId'));
    if (!member) return refuse(400, 'mberId: unknown');
    endSessions(member.mberNo, what);
    return c.json({ done: true });
  })
  .post('/patch', async (c) => {
    const input = readInput(await c.req.json());
    const table = input.text('table');
    if (!Object.hasOwn(keys, table)) refuse(400, 'table: unknown');
    const members = keys[table as keyof typeof keys] as string[];
    const rows = db[table as keyof typeof keys] as Record<string, unknown>[];
    // The values of a key of several members are joined by commas.
    const row = rows.find((candidate) => members.map((member) => candidate[member]).join() === input.text('key'));
    if (!row) return refuse(400, 'key: unknown');
    Object.assign(row, input.values.values);
    return c.json({ done: true });
  })
  .get('/log', (c) => c.json(log));
