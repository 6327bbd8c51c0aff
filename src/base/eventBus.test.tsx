import { renderHook } from '@testing-library/react-native';

import { emit, EventBus, useEventEmitter } from './eventBus';

/** Makes one listener for each name; each adds its name and the event's value to `heard`. */
function recordingListeners(...names: string[]) {
  const heard: string[] = [];
  return { heard, listeners: names.map((name) => (value: unknown) => void heard.push(`${name} ${value}`)) };
}

test('a listener that is added or removed during an event only affects the next event', () => {
  const { heard, listeners } = recordingListeners('B', 'C', 'D');
  const removeA = EventBus.add('walk', () => {
    removeA();
    removeB();
    EventBus.add('walk', listeners[2]!);
  });
  const removeB = EventBus.add('walk', listeners[0]!);
  EventBus.add('walk', listeners[1]!);
  emit('walk', 1);
  emit('walk', 2);
  expect(heard).toEqual(['B 1', 'C 1', 'C 2', 'D 2']);
});

test('a listener added twice is called twice until both are removed', () => {
  const listener = jest.fn();
  const removers = [EventBus.add('twice', listener), EventBus.add('twice', listener)];
  emit('twice', '주문', { amt: 1000 });
  expect(listener.mock.calls).toEqual(Array(2).fill(['주문', { amt: 1000 }]));
  expect([removers[1]!(), removers[1]!(), removers[0]!()]).toEqual([true, true, false]);
  emit('twice');
  emit('nobody listens');
  expect(listener).toHaveBeenCalledTimes(2);
});

test('a mounted component calls the listener of its latest render, and a new name needs a new listener', () => {
  const { heard, listeners } = recordingListeners('first', 'second', 'other');
  const { rerender, unmount } = renderHook(
    (props: { name: string; listener: (value: unknown) => void }) => useEventEmitter(props.name, props.listener),
    { initialProps: { name: 'hook', listener: listeners[0]! } },
  );
  EventBus.add('hook', listeners[2]!);
  emit('hook', 1);
  rerender({ name: 'renamed', listener: listeners[0]! });
  emit('hook', 2);
  emit('renamed', 2);
  rerender({ name: 'hook', listener: listeners[1]! });
  emit('hook', 3);
  unmount();
  emit('hook', 4);
  expect(heard).toEqual(['first 1', 'other 1', 'first 2', 'other 2', 'other 3', 'second 3', 'other 4']);
});
