import { Children, createElement, Fragment, isValidElement, type PropsWithChildren, type ReactNode } from 'react';

/**
 * Gives each text an element of its own. Browsers that translate a page replace its text nodes, and React can then
 * neither change nor remove a text that has something beside it.
 */
export const textElements = (children: ReactNode): ReactNode =>
  Children.map(children, (part) => {
    if (typeof part === 'string' || typeof part === 'number') return createElement('span', null, part);
    const isGroup = isValidElement<PropsWithChildren>(part) && part.type === Fragment;
    return isGroup ? textElements(part.props.children) : part;
  });
