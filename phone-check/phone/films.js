// Films: a player that loads, plays and seeks in its own time, and tells of it late, as the real ones do.
import { later, phone } from './engine.js';

const LENGTH = 60;
const OPENING = 150;
const LOADING = 50;
/** A film may have gone on before anybody hears that it stopped. */
const LATE = 100;
const STEP = 250;

let latest;
/** The film that began last. */
phone.film = () => latest && { playing: latest.playing, currentTime: latest.currentTime };

function begin(player) {
  const state = { wanted: false, playing: false, currentTime: 0, status: 'idle' };
  let released = false;
  const wait = (run, ms) => later(() => released || run(), ms);
  const tell = (name, event) => wait(() => player.emit(name, event), LATE);

  const change = (status) => {
    const playing = state.wanted && status === 'readyToPlay';
    if (status !== state.status) tell('statusChange', { status, oldStatus: state.status });
    if (playing !== state.playing) tell('playingChange', { isPlaying: playing, oldIsPlaying: state.playing });
    Object.assign(state, { status, playing });
  };
  const load = () => {
    change('loading');
    wait(() => change('readyToPlay'), LOADING);
  };
  const goOn = () => {
    wait(goOn, STEP);
    if (!state.playing) return;
    state.currentTime += STEP / 1000;
    player.emit('timeUpdate', { currentTime: state.currentTime });
    if (state.currentTime < LENGTH) return;
    state.wanted = false;
    change(state.status);
    tell('playToEnd');
  };

  const own = (name, get, set) => Object.defineProperty(player, name, { get, set, configurable: true });
  own('playing', () => state.playing);
  own('status', () => state.status);
  own('duration', () => LENGTH);
  own(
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
  wait(() => {
    player.emit('sourceLoad', { duration: LENGTH });
    load();
    goOn();
  }, OPENING);
}

export const filmAnswers = { 'ExpoVideo.VideoPlayer.constructor': begin };
