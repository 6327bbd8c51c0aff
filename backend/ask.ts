import { app } from './app';
import type { CallName } from './calls';
import { find } from './data/helpers';
import { db } from './data/tables';
import { signIn } from './sessions';

type Answer = { status: number; code?: number; message?: string; body?: unknown };

/** For tests: makes a call in this process. `values` become the query of a GET, otherwise a JSON body or a form. */
export async function ask(name: CallName, values?: object, token = ''): Promise<Answer> {
  const [method, path] = name.split(' ');
  const headers: Record<string, string> = { Authorization: token };
  let address = `http://localhost/api${path}`;
  let body: string | FormData | undefined;
  if (method === 'GET') address += `?${new URLSearchParams((values ?? {}) as Record<string, string>)}`;
  else if (values instanceof FormData) body = values;
  else if (values) {
    body = JSON.stringify(values);
    headers['Content-Type'] = 'application/json';
  }
  const response = await app.request(address, { method, headers, body });
  return { status: response.status, ...((await response.json()) as object) };
}

/** Signs a member in and returns the access token. */
export const tokenOf = (mberNo: number) => signIn(find(db.members, 'mberNo', mberNo)!).accessToken;
