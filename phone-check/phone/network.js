// Sends requests through `host`, and returns the responses in the form that React Native and Expo's `fetch` expect.
import { android, host, schedule } from './engine.js';

const callable = new Map();
globalThis.RN$registerCallableModule = (name, factory) => void callable.set(name, factory);
/** Sends a system event to the application. */
export const emit = (name, ...args) => {
  const emitter = callable.get('RCTDeviceEventEmitter')();
  emitter.emit(name, ...args);
};

/** The ids of the requests that were neither answered nor aborted. */
const pendingRequests = new Set();
const send = (id, { method, url, headers, data, timeout }) => {
  pendingRequests.add(id);
  const end = (failure, isLate = false) =>
    pendingRequests.delete(id) && emit('didCompleteNetworkResponse', [id, failure, isLate]);
  if (timeout) schedule(() => end('The request timed out.', true), timeout);
  host.request({ method, url, headers, body: data?.string, form: data?.formData }, (answer) => {
    if (!pendingRequests.has(id)) return;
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
  abortRequest: (id) => void pendingRequests.delete(id),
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
