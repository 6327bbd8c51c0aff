import { PageListNavigator } from '@/devtools/catalogue/PageListNavigator';

import { publishedPageSections } from './publishedPageSections';

export default function Published() {
  return <PageListNavigator list={publishedPageSections} />;
}
