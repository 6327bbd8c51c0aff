import { PageListNavigator } from './catalogue/PageListNavigator';
import { SampleList } from './samples/SampleList';

export default function Samples() {
  return <PageListNavigator list={SampleList} />;
}
