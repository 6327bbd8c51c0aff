// The photo library, the photo picker and the resizing of photos.
import { android, host, phone, schedule } from './engine.js';
import { leaveShortly } from './permissions.js';

/** The photos that the picker returns next. */
let chosen = [];
/** How long an iPhone loads chosen photos from iCloud, in milliseconds. Its picker is closed by then. */
const CLOUD_TIME = 2000;
phone.choosePhotos = (photos) => void (chosen = JSON.parse(photos));

/** What Android does while it is short of space. */
phone.emptyCache = () =>
  [...host.files.keys()].forEach((uri) => uri.startsWith('file:///cache/') && host.files.delete(uri));

let written = 0;
const saveFile = (type, size) => {
  written += 1;
  const uri = `file:///cache/${written}.${type === 'image/png' ? 'png' : 'jpg'}`;
  host.files.set(uri, type);
  return { uri, ...size };
};

export const photoAnswers = {
  'ExpoMediaLibraryNext.Asset.create': (Asset, uri) => {
    if (!host.files.has(uri)) throw new Error(`no file at ${uri}`);
    phone.calls.push(`saved ${uri}`);
    return { id: uri };
  },
  'FileSystem.downloadFileAsync': (module, url, { uri }) => {
    host.files.set(uri, 'image/jpeg');
    return uri;
  },
  'ExponentImagePicker.launchImageLibraryAsync': async () => {
    const assets = chosen.splice(0);
    for (const { uri, mimeType } of assets) host.files.set(uri, mimeType);
    if (android) await leaveShortly();
    else if (assets.length) await new Promise((resolve) => schedule(resolve, CLOUD_TIME));
    return { canceled: !assets.length, assets: assets.length ? assets : null };
  },
  'ExpoImageManipulator.manipulate': (module, source) => {
    const context = new module.Context();
    context.size = source.size ?? { width: 4000, height: 3000 };
    return context;
  },
  'ExpoImageManipulator.Context.resize': (context, size) => Object.assign(context, { size }),
  'ExpoImageManipulator.Context.renderAsync': ({ size }) => {
    const image = new globalThis.expo.modules.ExpoImageManipulator.Image();
    return Object.assign(image, size, { size });
  },
  'ExpoImageManipulator.Image.saveAsync': ({ size }, { format }) => saveFile(`image/${format}`, size),
  'FileSystem.FileSystemFile.constructor': (file, uri) => void Object.assign(file, { uri }),
  'FileSystem.FileSystemDirectory.constructor': (folder, uri) => void Object.assign(folder, { uri }),
  'FileSystem.FileSystemFile.move': async (file, folder) => {
    const uri = file.uri.replace(/.*\//, `${folder.uri}/`);
    host.files.set(uri, host.files.get(file.uri));
    host.files.delete(file.uri);
    Object.assign(file, { uri });
  },
  'FileSystem.FileSystemFile.size': 1000,
};
