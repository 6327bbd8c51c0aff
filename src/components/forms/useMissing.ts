import { useRef } from 'react';
import { Keyboard, type View } from 'react-native';

import type { PageHandle } from '@/components/scrolling/useScrollToPart';
import type { TextInputHandle } from '@/components/text/TextInput';

/** Leads to what is missing in a form of a choice, a subject and a content: it may be out of sight from the button. */
export function useMissing() {
  const page = useRef<PageHandle>(null);
  const choice = useRef<View>(null);
  const subject = useRef<TextInputHandle>(null);
  const content = useRef<TextInputHandle>(null);
  const show = (field: string) => {
    if (field === 'subject') return subject.current?.focus();
    Keyboard.dismiss(); // it would cover the message, which stands below a large field
    page.current?.scrollTo(field === 'content' ? content.current : choice.current);
  };
  return { page, choice, subject, content, show };
}
