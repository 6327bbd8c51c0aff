import '@/base/extensions';

import { NavigationContainer, NavigationRouteContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { queryClient } from '@/api/queryClient';
import { store } from '@/store/store';

import { publishedPageSections } from './publishedPageSections';

type Drawn = string | { type: string; props: { role?: string }; children: Drawn[] | null };

/** What a browser shows all the same: a phone stops at a text outside of a text, and one button hides another. */
function faultsOf(drawn: Drawn, inText = false, inButton = false): string[] {
  if (typeof drawn === 'string') return inText ? [] : [`"${drawn}" outside of a text`];
  const button = drawn.props.role === 'button';
  return [
    ...(button && inButton ? ['a button in a button'] : []),
    ...(drawn.children ?? []).flatMap((child) => faultsOf(child, inText || drawn.type === 'Text', inButton || button)),
  ];
}

test('every page can be drawn on a phone', async () => {
  const wrong: string[] = [];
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
    const drawn = toJSON() as Drawn | Drawn[];
    wrong.push(...[drawn].flat().flatMap((part) => faultsOf(part).map((fault) => `${Page.name}: ${fault}`)));
    await unmount();
  }
  expect(wrong).toEqual([]);
});
