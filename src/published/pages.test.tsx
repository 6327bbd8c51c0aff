/*
 * Draws the published pages one after another and runs `findMistakes` over what each of them drew.
 * The wrappers supply a store, a query client, a navigation container and a route, because hooks
 * that read these fail without their provider. Mistakes from all pages gather in one list that is
 * compared with an empty one at the end, so a single run can name several pages; a page that
 * throws while drawing ends the run at once.
 */
import '@/base/extensions';

import { NavigationContainer, NavigationRouteContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { queryClient } from '@/api/queryClient';
import { store } from '@/store/store';

import { publishedPageSections } from './publishedPageSections';

type Rendered = string | { type: string; props: { role?: string }; children: Rendered[] | null };

/**
 * Finds mistakes that browsers forgive: on a phone, a string outside a `Text` crashes the screen, and a button inside
 * another one can't be reached by screen readers.
 */
function findMistakes(drawn: Rendered, inText = false, inButton = false): string[] {
  if (typeof drawn === 'string') return inText ? [] : [`"${drawn}" outside of a text`];
  const button = drawn.props.role === 'button';
  // Both flags are handed down and stay true below the element that set them. A button in a view
  // in a button is therefore reported at the inner button, and a string in a view in a `Text`
  // counts as inside a text.
  return [
    ...(button && inButton ? ['a button in a button'] : []),
    ...(drawn.children ?? []).flatMap((child) =>
      findMistakes(child, inText || drawn.type === 'Text', inButton || button),
    ),
  ];
}

test('every page can be drawn on a phone', async () => {
  const mistakes: string[] = [];
  for (const Page of publishedPageSections.flatMap(({ data }) => data)) {
    const { toJSON, unmount } = await render(
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>
          <NavigationContainer>
            <NavigationRouteContext.Provider value={{ key: Page.name, name: Page.name }}>
              <Page />
            </NavigationRouteContext.Provider>
          </NavigationContainer>
        </QueryClientProvider>
      </Provider>,
    );
    // The result is an array when a page draws several elements at its top and a single object
    // when it draws one; `flat()` below brings both to a list.
    const drawn = toJSON() as Rendered | Rendered[];
    mistakes.push(...[drawn].flat().flatMap((part) => findMistakes(part).map((fault) => `${Page.name}: ${fault}`)));
    // Unmounting first keeps the effects of this page from running on while the next one is drawn.
    await unmount();
  }
  expect(mistakes).toEqual([]);
});
