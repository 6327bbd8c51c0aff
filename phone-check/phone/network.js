// Requests leave through `host` and come back as React Native's XMLHttpRequest and Expo's `fetch` expect them.
import { android, host, later } from './engine.js';

const callable = new Map();
globalThis.RN$registerCallableModule = (name, factory) => void callable.set(name, factory);
/** Tells the application something as the system does. */
export const emit = (name, ...args) => {
  const emitter = callable.get('RCTDeviceEventEmitter')();
  emitter.emit(name, ...args);
};

/** The numbers of the requests that somebody still waits for. */
const awaited = new Set();
const send = (id, { method, url, headers, data, timeout }) => {
  awaited.add(id);
  const end = (failure, isLate = false) =>
    awaited.delete(id) && emit('didCompleteNetworkResponse', [id, failure, isLate]);
  if (timeout) later(() => end('The request timed out.', true), timeout);
  host.request({ method, url, headers, body: data?.string, form: data?.formData }, (answer) => {
    if (!awaited.has(id)) return;
    if (answer.failure) return end(answer.failure);
    emit('didReceiveNetworkResponse', [id, answer.status, answer.headers, url]);
    emit('didReceiveNetworkData', [id, answer.text]);
    end(null);
  });
};

let last = 0;
export const Networking = {
  sendRequest: android
    ? (method, url, id, headers, data, type, incremental, timeout) => send(id, { method, url, headers, data, timeout })
    : (query, done) => {
        last += 1;
        const id = last;
        done(id);
        send(id, { ...query, headers: Object.entries(query.headers) });
      },
  abortRequest: (id) => void awaited.delete(id),
};

export const fetchAnswers = {
  'ExpoFetchModule.NativeRequest.constructor': (request, response) => void Object.assign(request, { response }),
  'ExpoFetchModule.NativeRequest.start': (request, url, { method, headers }, body) =>
    new Promise((resolve, reject) => {
      request.cancel = () => reject(new Error('The request was cancelled.'));
      host.request({ method, url, headers, body }, (answer) => {
        if (answer.failure) return reject(new Error(answer.failure));
        request.response.answer = { ...answer, url };
        resolve();
      });
    }),
  'ExpoFetchModule.NativeResponse.url': ({ answer }) => answer.url,
  'ExpoFetchModule.NativeResponse.status': ({ answer }) => answer.status,
  'ExpoFetchModule.NativeResponse._rawHeaders': ({ answer }) => Object.entries(answer.headers),
  'ExpoFetchModule.NativeResponse.text': ({ answer }) => answer.text,
};
