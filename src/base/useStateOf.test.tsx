import { fireEvent, render, screen } from '@testing-library/react-native';
import { startTransition, useState } from 'react';
import { Pressable } from 'react-native';

import { useStateOf } from './useStateOf';

/** Shows the message of its owner until it is pressed. */
function Note({ given }: { given: string }) {
  const [message, setMessage] = useStateOf(given, () => given);
  return <Pressable testID="note" aria-label={message} onPress={() => setMessage('')} />;
}

function Owner() {
  const [message, setMessage] = useState('');
  return (
    <>
      <Note given={message} />
      <Pressable testID="owner" onPress={() => startTransition(() => setMessage(`${message}!`))} />
    </>
  );
}

test('a new message of the owner shows, also after a press that changed nothing', () => {
  render(<Owner />);
  const [note, owner] = [screen.getByTestId('note'), screen.getByTestId('owner')];
  for (const given of ['!', '!!']) {
    fireEvent.press(note);
    expect(note.props.accessibilityLabel).toBe('');
    fireEvent.press(owner);
    expect(note.props.accessibilityLabel).toBe(given);
  }
});
