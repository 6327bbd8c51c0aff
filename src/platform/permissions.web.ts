import { RESULTS, type Permission, type PermissionResult } from './permissionNames';

export * from './permissionNames';

const kinds = { CAMERA: 'camera', LOCATION: 'geolocation' };
const states: Record<string, PermissionResult> = {
  granted: RESULTS.GRANTED,
  prompt: RESULTS.DENIED,
  denied: RESULTS.BLOCKED,
};

/**
 * The browser's name of a permission; none for photos, which its file chooser gives without one, nor for notifications:
 * no push service reaches this page, so there is nothing to ask for.
 */
const kindOf = (permission: Permission) =>
  Object.entries(kinds).find(([part]) => permission.includes(part))?.[1] as PermissionName | undefined;

/** How a permission stands; shows nothing. */
export async function readPermission(permission: Permission): Promise<PermissionResult> {
  const name = kindOf(permission);
  if (!name) return RESULTS.GRANTED;
  try {
    return states[(await navigator.permissions.query({ name })).state] ?? RESULTS.UNAVAILABLE;
  } catch {
    return RESULTS.UNAVAILABLE; // this browser doesn't know the permission
  }
}

/** Makes the browser ask, by using what the permission is for. */
const questions: Record<string, () => Promise<unknown>> = {
  camera: async () => {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    stream.getTracks().forEach((track) => track.stop());
  },
  // The time begins with the answer: a question may stand as long as the parent likes.
  geolocation: () =>
    new Promise((resolve) => {
      navigator.geolocation.getCurrentPosition(resolve, resolve, { maximumAge: Infinity, timeout: 10000 });
    }),
};

/** Shows the browser's question when it may still be asked. */
export async function askPermission(permission: Permission): Promise<PermissionResult> {
  if ((await readPermission(permission)) === RESULTS.DENIED) {
    await questions[kindOf(permission)!]!().catch(() => undefined);
  }
  return readPermission(permission);
}

/** Opens the application's page in the system settings. Browsers let no page open theirs. */
export const openSettings = (): Promise<void> =>
  Promise.reject(new Error('브라우저의 사이트 설정에서 바꿀 수 있습니다.'));
