// Photos: what the person chooses, and how the phone draws it anew.
import { host, phone } from './engine.js';

/** The photos that are chosen next, as JSON: address, kind, width and height of each. */
let chosen = [];
phone.choosePhotos = (photos) => void (chosen = JSON.parse(photos));

let written = 0;
const write = (type, size) => {
  written += 1;
  const uri = `file:///cache/${written}.${type === 'image/png' ? 'png' : 'jpg'}`;
  host.files.set(uri, type);
  return { uri, ...size };
};

export const photoAnswers = {
  'ExponentImagePicker.launchImageLibraryAsync': () => {
    const assets = chosen.splice(0);
    for (const { uri, mimeType } of assets) host.files.set(uri, mimeType);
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
  'ExpoImageManipulator.Image.saveAsync': ({ size }, { format }) => write(`image/${format}`, size),
  'FileSystem.FileSystemFile.constructor': (file, uri) => void Object.assign(file, { uri }),
  'FileSystem.FileSystemFile.size': 1000,
};
