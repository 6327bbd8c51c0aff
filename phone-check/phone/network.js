// Requests leave through `host` and come back as the events that React Native's XMLHttpRequest listens to.
import { android, host, phone } from './engine.js';

const callable = new Map();
globalThis.RN$registerCallableModule = (name, factory) => void callable.set(name, factory);
/** Tells the application something as the system does. */
export const emit = (name, ...args) => {
  const emitter = callable.get('RCTDeviceEventEmitter')();
  emitter.emit(name, ...args);
};

let request = 0;
const send = (id, { method, url, headers, data, binary }) => {
  phone.requests.push(`${method} ${url}`);
  host.request({ id, method, url, headers, body: data?.string, form: data?.formData }, (answer) => {
    if (answer.failure) return emit('didCompleteNetworkResponse', [id, answer.failure, false]);
    emit('didReceiveNetworkResponse', [id, answer.status, answer.headers, url]);
    emit('didReceiveNetworkData', [id, binary ? { blobId: 'x', offset: 0, size: 0 } : answer.text]);
    emit('didCompleteNetworkResponse', [id, null, false]);
  });
};

export const Networking = {
  sendRequest: android
    ? (method, url, id, headers, data, type) => send(id, { method, url, headers, data, binary: type === 'blob' })
    : (query, done) => {
        request += 1;
        const id = request;
        done(id);
        send(id, {
          ...query,
          headers: Object.entries(query.headers),
          binary: query.responseType === 'blob',
        });
      },
};
