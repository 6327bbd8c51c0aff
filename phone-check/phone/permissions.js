// Permissions as after an installation: the system asks for each of them once, and she accepts.
import { android, schedule } from './engine.js';
import { emit } from './network.js';

const granted = { status: 'granted', granted: true, canAskAgain: true, expires: 'never' };
const undecided = { ...granted, status: 'undetermined', granted: false };
/** How long a question or chooser of the system is open, in milliseconds. */
const ANSWER_TIME = 50;

/** Opens a question or chooser of the system. The application counts as left until that has closed. */
export const leaveShortly = () =>
  new Promise((resolve) => {
    emit('appStateDidChange', { app_state: android ? 'background' : 'inactive' });
    schedule(() => {
      emit('appStateDidChange', { app_state: 'active' });
      resolve();
    }, ANSWER_TIME);
  });
/** Returns a function that shows a question at its first call, and always returns the same answer. */
export function askOnce(answer) {
  let question;
  return () => (question ??= leaveShortly()).then(() => answer);
}

/** The answers of the two functions that read a permission and request it. */
function permission(module, name) {
  let state = undecided;
  const ask = askOnce(granted);
  return {
    [`${module}.get${name}`]: () => state,
    [`${module}.request${name}`]: async () => (state = await ask()),
  };
}

/** Android's manifest declares no permission for media: a request to read fails, and saving needs none. */
const mediaPermission = (module, writeOnly, kinds) => {
  if (kinds?.length && !writeOnly) throw new Error(`the ${kinds} permission is not declared in AndroidManifest`);
  return granted;
};

export const permissionAnswers = {
  ...permission('ExpoCamera', 'CameraPermissionsAsync'),
  ...permission('ExpoLocation', 'ForegroundPermissionsAsync'),
  ...permission('ExpoNotificationPermissionsModule', 'PermissionsAsync'),
  ...permission('ExpoMediaLibraryNext', 'PermissionsAsync'),
  ...(android && {
    'ExpoMediaLibraryNext.getPermissionsAsync': mediaPermission,
    'ExpoMediaLibraryNext.requestPermissionsAsync': mediaPermission,
  }),
};
