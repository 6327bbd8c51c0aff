import type { AppStateStatus } from 'react-native';

async function start(state: AppStateStatus) {
  jest.resetModules();
  const { AppState } = await import('react-native');
  const { focusManager } = await import('@tanstack/react-query');
  AppState.currentState = state;
  const watch = jest.spyOn(AppState, 'addEventListener');
  await import('./queryClient');
  const reload = jest.fn();
  focusManager.subscribe(reload);
  return { report: watch.mock.calls[0]![1], reload };
}

test("a look at an iPhone's list of messages reloads nothing, also the first one after the start", async () => {
  const { report, reload } = await start('active');
  report('inactive');
  report('active');
  expect(reload).not.toHaveBeenCalled();
  report('background');
  report('active');
  expect(reload).toHaveBeenLastCalledWith(true);
});

test('what was loaded in the background, as in a new tab of a browser, is reloaded when it is first seen', async () => {
  const { report, reload } = await start('background');
  report('active');
  expect(reload).toHaveBeenCalledWith(true);
});
