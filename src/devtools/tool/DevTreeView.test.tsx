import { fireEvent, render, screen } from '@testing-library/react-native';

import { DevTreeView } from './DevTreeView';

test('an error tells what went wrong, and can be copied', async () => {
  const copy = jest.fn();
  const failure = Object.assign(new TypeError('The shelf is empty'), { code: 'E_SHELF', at: new Date(0) });
  await render(<DevTreeView data={failure} onCopy={copy} />);
  const line = screen.getByText(/TypeError: The shelf is empty/);
  await fireEvent(line, 'longPress');
  expect(JSON.parse(copy.mock.calls[0][0])).toMatchObject({ message: 'The shelf is empty', code: 'E_SHELF' });
  await fireEvent.press(line);
  screen.getByText(/code: "E_SHELF"/);
  screen.getByText(/at: "1970-01-01T00:00:00.000Z"/);
});
