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

let positionQuestion: Promise<void> | undefined;
/** For whoever needs the position: Firefox takes a question that still stands as refused when another one comes. */
export const positionAnswered = () => positionQuestion ?? Promise.resolve();

/** Makes the browser ask, by using what the permission is for; fails when it is refused. */
const questions: Record<string, () => Promise<void>> = {
  camera: async () => {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    stream.getTracks().forEach((track) => track.stop());
  },
  geolocation: () =>
    (positionQuestion ??= new Promise<void>((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(
        () => resolve(),
        (failure) => (failure.code === failure.PERMISSION_DENIED ? reject(failure) : resolve()),
        // The time begins with the answer: a question may stand as long as the parent likes.
        { maximumAge: Infinity, timeout: 10000 },
      );
    }).finally(() => (positionQuestion = undefined))),
};

/** Shows the browser's question when it may still be asked. */
export async function askPermission(permission: Permission): Promise<PermissionResult> {
  const state = await readPermission(permission);
  if (state !== RESULTS.DENIED) return state;
  // What it brings is the truth: Safari up to 18.5 goes on to say that nobody has been asked, and then refuses by itself.
  return questions[kindOf(permission)!]!().then(
    () => RESULTS.GRANTED,
    () => RESULTS.BLOCKED,
  );
}

/** Opens the application's page in the system settings. Browsers let no page open theirs. */
export const openSettings = (): Promise<void> =>
  Promise.reject(new Error('브라우저의 사이트 설정에서 바꿀 수 있습니다.'));
