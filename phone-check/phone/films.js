// A video player that takes time to load and seek, and sends its events late, as real players do.
import { android, schedule, phone } from './engine.js';

const DURATION = 60;
const OPEN_TIME = 150;
const LOAD_TIME = 50;
/** The delay of events: a film may have continued before the application learns that it stopped. */
const EVENT_DELAY = 100;
const TICK = 250;

let latest;
/** The state of the newest player. */
phone.videoState = () => latest && { playing: latest.playing, currentTime: latest.currentTime };

function initPlayer(player) {
  const state = { wanted: false, playing: false, currentTime: 0, status: 'idle' };
  let released = false;
  const wait = (run, ms) => schedule(() => released || run(), ms);
  const emitLate = (name, event) => wait(() => player.emit(name, event), EVENT_DELAY);

  const change = (status) => {
    const playing = state.wanted && status === 'readyToPlay';
    if (status !== state.status) emitLate('statusChange', { status, oldStatus: state.status });
    if (playing !== state.playing) emitLate('playingChange', { isPlaying: playing, oldIsPlaying: state.playing });
    Object.assign(state, { status, playing });
  };
  const load = () => {
    change('loading');
    wait(() => change('readyToPlay'), LOAD_TIME);
  };
  const tick = () => {
    wait(tick, TICK);
    if (state.playing) state.currentTime += TICK / 1000;
    // Android also reports the position while the film loads or stands still.
    if (state.playing || android) player.emit('timeUpdate', { currentTime: state.currentTime });
    if (!state.playing || state.currentTime < DURATION) return;
    state.wanted = false;
    change(state.status);
    emitLate('playToEnd');
  };

  const defineProperty = (name, get, set) => Object.defineProperty(player, name, { get, set, configurable: true });
  defineProperty('playing', () => state.playing);
  defineProperty('status', () => state.status);
  defineProperty('duration', () => DURATION);
  defineProperty(
    'currentTime',
    () => state.currentTime,
    (seconds) => {
      state.currentTime = seconds;
      load();
    },
  );
  player.play = () => {
    state.wanted = true;
    change(state.status);
  };
  player.pause = () => {
    state.wanted = false;
    change(state.status);
  };
  player.release = () => void (released = true);

  latest = state;
  tick();
  wait(() => {
    player.emit('sourceLoad', { duration: DURATION });
    load();
  }, OPEN_TIME);
}

export const filmAnswers = { 'ExpoVideo.VideoPlayer.constructor': initPlayer };
